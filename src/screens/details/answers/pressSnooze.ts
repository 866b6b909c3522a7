import { I18n } from '../../../core/I18n';
import { session } from '../../../model/session';
import { getShortDurationTillDateAsString } from '../../../model/time/durations';
import type { AsyncAction } from '../../../state/store';
import { stopSnoozeForCreatorAlarm, stopSnoozeForParticipantAlarm } from '../../../sync/alarms/snoozes/snooze';
import { showAlert } from '../../../ui/dialogs/alerts';
import type { NavigationHandle } from '../../../ui/navigation/stack';
import { snoozeAlarm } from '../../../widgets/rowMenu/alarmActions';
import type { AnswerPage } from './pressAnswer';

/** "Snooze" was pressed: offers times, or what can be done with a snooze that runs. */
export const pressSnooze =
  ({ alarm, standing, onClose }: AnswerPage, navigation: NavigationHandle): AsyncAction =>
  (dispatch) => {
    const { occurrence, snoozedUntil } = standing;
    const choose = () => dispatch(snoozeAlarm(alarm, navigation, onClose, occurrence));
    if (snoozedUntil === undefined) {
      choose();
      return;
    }
    const stop = () => {
      const end = alarm.creator === session.userId() ? stopSnoozeForCreatorAlarm : stopSnoozeForParticipantAlarm;
      dispatch(end(alarm.id));
      onClose();
    };
    const durationString = getShortDurationTillDateAsString(snoozedUntil);
    showAlert(I18n.t('alreadySnoozing'), I18n.t('alarmAlreadyInSnooze', { durationString }), [
      { text: I18n.t('changeSnoozeDuration'), onPress: choose },
      { text: I18n.t('stopSnooze'), onPress: stop },
      { text: I18n.t('ok'), onPress: onClose },
    ]);
  };
