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
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { push, type NavigationHandle } from '../../ui/navigation/stack';
import type { ChooseDurationParams } from '../../ui/routes/routeParams';

type Question = Pick<ChooseDurationParams, 'initialDuration' | 'isValidDuration' | 'onSaveDuration'>;

/** Asks how long before its ring at `ringDate` an alarm rings in advance. */
export function askForPreReminder(navigation: NavigationHandle, ringDate: number, question: Question): void {
  push(navigation, 'ChooseDurationScreen', {
    title: I18n.t('preReminder'),
    intervals: PRE_REMINDER_INTERVALS,
    handleInvalidDurationSelection: () =>
      showTransientAlert({
        message: I18n.t('specifyTimeInFutureForPreReminder'),
        duration: AlertDurations.LONG,
      }),
    getDurationAsString: getPreReminderDurationAsString,
    getDisplayTextForDuration: (duration) => getDisplayTextForPreReminderDuration(ringDate, duration),
    additionalHelperText: getPreReminderHelperText,
    ...question,
  });
}

/** Changes it for the signed-in user. `mayHavePassed`: also times are taken for which it is too late. */
export const choosePreReminder =
  (alarm: Alarm, ringDate: number, navigation: NavigationHandle, mayHavePassed = false): AsyncAction =>
  (dispatch) => {
    const isOwn = alarm.creator === session.userId();
    askForPreReminder(navigation, ringDate, {
      initialDuration: isOwn ? alarm.preReminderDuration : getAlarmParticipantPreReminderDuration(alarm),
      // An alarm that repeats has a later ring that is far enough away.
      isValidDuration: (duration) =>
        mayHavePassed || !duration || Boolean(alarm.repeatType) || ringDate - duration >= session.now(),
      onSaveDuration: (duration) => dispatch(updateAlarmPreReminderDuration(alarm.id, duration)),
    });
  };
