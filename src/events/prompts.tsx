import { ACCEPT_ALARM, ALARM_RESPONSE_PENDING, REJECT_ALARM } from '../core/constants/alarm';
import { EventSources } from '../core/constants/analytics';
import type { AppEvents } from '../core/GlobalConfig';
import { I18n } from '../core/I18n';
import { soundBeforeRing } from '../device/rings/ringSound';
import type { Alarm } from '../model/records/alarm';
import { session } from '../model/session';
import { isInFront } from '../platform/phone';
import type { AsyncAction } from '../state/store';
import { markBackupAlarmAsSeen } from '../sync/answers/participation';
import { respondToAlarmNow } from '../sync/answers/respondNow';
import { showNews } from '../ui/dialogs/alerts';
import { showTransientAlert } from '../ui/dialogs/toastList';
import type { OwnNavigation } from '../ui/navigation/stack';
import { closeRingPage, isRingShown } from '../ui/routes/ringRoute';
import { findRingAhead, InvitationText, isAnswerAwaited } from './InvitationText';
import { openAlarm } from './openFromOutside';
import { isRingSound } from './rings';

export type PreReminder = { alarmId: string; title: string; alertBody: string; fireDate?: number };

/** An alarm will ring soon. It sounds like itself until the alert goes. */
export const showPreReminder =
  (reminder: PreReminder, stack: OwnNavigation): AsyncAction =>
  (dispatch) => {
    const { alarmId, title, alertBody, fireDate = Infinity } = reminder;
    const buttons = [
      { text: I18n.t('view'), onPress: () => void dispatch(openAlarm(alarmId, stack, EventSources.PRE_REMINDER)) },
      { text: I18n.t('close') },
    ];
    const onClosed = isRingSound(reminder) ? soundBeforeRing(reminder) : undefined;
    showNews({ title, message: alertBody, buttons, onClosed, isOver: () => fireDate <= session.now() });
  };

/** Somebody has made the user a participant. `message` is what the push says. */
export const showInvitation =
  (alarm: Alarm, message: string, stack: OwnNavigation): AsyncAction =>
  (dispatch, getState) => {
    const ring = findRingAhead(alarm, getState());
    dispatch(markBackupAlarmAsSeen(alarm));
    if (ring === undefined || alarm.responseStatus !== ALARM_RESPONSE_PENDING) {
      showTransientAlert({ message });
      return;
    }
    showNews({
      title: I18n.t('respond'),
      content: <InvitationText alarm={alarm} ring={ring} />,
      buttons: [
        { text: I18n.t('later') },
        { text: I18n.t(REJECT_ALARM), onPress: () => dispatch(respondToAlarmNow(alarm, REJECT_ALARM, stack)) },
        { text: I18n.t(ACCEPT_ALARM), onPress: () => dispatch(respondToAlarmNow(alarm, ACCEPT_ALARM, stack)) },
      ],
      isOver: () => !isAnswerAwaited(getState(), alarm.id),
    });
  };

/** The user has answered on an iPhone's notification: the app has nothing left to ask about that ring. */
export function confirmAnswer(
  { alarmId, occurrence, confirmation }: AppEvents['notificationAnswered'][0],
  stack: OwnNavigation,
): void {
  if (occurrence !== undefined && isRingShown(stack, alarmId, occurrence)) {
    closeRingPage(stack, alarmId);
  }
  if (isInFront()) {
    showNews({ title: '', message: confirmation, buttons: [{ text: I18n.t('ok') }] });
  }
}
