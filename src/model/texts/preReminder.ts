import { I18n } from '../../core/I18n.ts';
import { getDurationAsString } from '../time/durations.ts';
import { getTimeAsString } from '../time/texts.ts';

export const getPreReminderDurationAsString = (duration: number): string =>
  getDurationAsString(duration, I18n.t('none'));

/** For an alarm that rings at `ringDate`. */
export const getDisplayTextForPreReminderDuration = (ringDate: number, duration: number): string =>
  I18n.t('preReminderWillRingAt', { timeString: getTimeAsString(ringDate - duration) });

export const getPreReminderHelperText = (duration: number): string =>
  duration ? I18n.t('helperTextForPreReminder') : '';
