import { AlertDurations, PRE_REMINDER_INTERVALS } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { getAlarmParticipantPreReminderDuration } from '../../model/alarm/ringerSettings';
import type { Alarm } from '../../model/records/alarm';
import { session } from '../../model/session';
import {
  getDisplayTextForPreReminderDuration,
  getPreReminderDurationAsString,
  getPreReminderHelperText,
} from '../../model/texts/preReminder';
import type { AsyncAction } from '../../state/store';
import { updateAlarmPreReminderDuration } from '../../sync/alarms/ownRinging';
import { push, type NavigationHandle } from '../../ui/navigation/stack';
import { NavigationUtils } from '../../ui/NavigationUtils';

/**
 * Asks how long before its ring at `ringDate` an alarm rings for the signed-in user in advance. `mayHavePassed`: also
 * times are taken for which it is too late.
 */
export const choosePreReminder =
  (alarm: Alarm, ringDate: number, navigation: NavigationHandle, mayHavePassed = false): AsyncAction =>
  (dispatch) => {
    const isOwn = alarm.creator === session.userId();
    push(navigation, 'ChooseDurationScreen', {
      title: I18n.t('preReminder'),
      initialDuration: isOwn ? alarm.preReminderDuration : getAlarmParticipantPreReminderDuration(alarm),
      intervals: PRE_REMINDER_INTERVALS,
      // An alarm that repeats has a later ring that is far enough away.
      isValidDuration: (duration) =>
        mayHavePassed || !duration || Boolean(alarm.repeatType) || ringDate - duration >= session.now(),
      handleInvalidDurationSelection: () =>
        NavigationUtils.showTransientAlert({
          message: I18n.t('specifyTimeInFutureForPreReminder'),
          duration: AlertDurations.LONG,
        }),
      getDurationAsString: getPreReminderDurationAsString,
      getDisplayTextForDuration: (duration) => getDisplayTextForPreReminderDuration(ringDate, duration),
      additionalHelperText: getPreReminderHelperText,
      onSaveDuration: (duration) => dispatch(updateAlarmPreReminderDuration(alarm.id, duration)),
    });
  };
