import { logEvent } from '../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../core/constants/analytics';
import { NotificationTypes } from '../core/constants/notification';
import { AlertDurations } from '../core/constants/options';
import { I18n } from '../core/I18n';
import { phone } from '../core/phone';
import { playNotificationSound } from '../device/rings/ringSound';
import { readPush } from '../model/checks/push';
import type { ReceivedPush } from '../model/records/push';
import { findParticipantAlarm } from '../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../state/store';
import { isCurrentChat } from '../sync/chat/currentChat';
import { isAlarmShown } from '../ui/dialogs/alarmCover';
import { showAlert } from '../ui/dialogs/alerts';
import { showActionBar } from '../ui/dialogs/noticeBars';
import { showTransientAlert } from '../ui/dialogs/toastList';
import { push as open, type OwnNavigation } from '../ui/navigation/stack';
import { beginWay } from '../ui/routes/ringRoute';
import { openAlarm, openChat } from './openFromOutside';
import { showInvitation } from './prompts';
import { handlePush } from './pushes';
import { openRingPage } from './rings';

type Show = (push: ReceivedPush, stack: OwnNavigation) => AsyncAction<void | Promise<void>>;

const showNothing: Show = () => () => {};

const invite: Show =
  ({ alarmId = '', message }, stack) =>
  (dispatch, getState) => {
    const alarm = findParticipantAlarm(getState(), alarmId);
    if (alarm && message) {
      dispatch(showInvitation(alarm, message, stack));
    }
  };

const showChatMessage: Show =
  ({ alarmId = '', message, foreground }, stack) =>
  async (dispatch) => {
    if (!alarmId || isCurrentChat(alarmId)) {
      return;
    }
    const view = () => dispatch(openChat(alarmId, stack));
    if (foreground && isAlarmShown()) {
      showTransientAlert({ message }); // the bar waits until the alarm is answered
    } else if (foreground) {
      const actions = [{ text: I18n.t('view'), onPress: () => void view() }];
      showActionBar({ message, duration: AlertDurations.LONG, actions });
    } else {
      await view();
    }
  };

const openFollower: Show =
  ({ subscriberAlarmId }, stack) =>
  async (dispatch) => {
    if (subscriberAlarmId) {
      await dispatch(openAlarm(subscriberAlarmId, stack));
    }
  };

const welcomeBack: Show =
  ({ alertTitle, alertMessage }, stack) =>
  () => {
    void logEvent(UserAnalyticsEvents.TAP_USER_INACTIVE_NOTIFICAITON);
    showAlert(alertTitle || I18n.t('userInactiveTitle'), alertMessage || I18n.t('userInactiveMessage'), [
      { text: I18n.t('later'), onPress: () => void logEvent(UserAnalyticsEvents.TAP_OK_USER_INACTIVE_NOTIFICAITON) },
      {
        text: I18n.t('createAlarm'),
        onPress() {
          open(stack, 'SelectAlarmTypeScreen', { onClose: beginWay(stack) });
          void logEvent(UserAnalyticsEvents.TAP_CREATE_ALARM_USER_INACTIVE_NOTIFICAITON);
        },
      },
    ]);
  };

const openRing: Show =
  ({ type, alarmId, alarmName, alarmCreationMode }, stack) =>
  (dispatch) => {
    if (alarmId) {
      dispatch(openRingPage({ type, alarmId, alarmName, alarmCreationMode }, stack));
    }
  };

/** All others only show their text. */
const shows = new Map<string, Show>([
  [NotificationTypes.BACKUP_ALARM_ADDED, invite],
  [NotificationTypes.NEW_ALARM_MESSAGE, showChatMessage],
  [NotificationTypes.SUBSCRIBED_ALARM_EDITED, openFollower],
  [NotificationTypes.SUBSCRIBED_ALARM_DELETED, openFollower],
  [NotificationTypes.USER_INACTIVE, welcomeBack],
  [NotificationTypes.ALARM, openRing],
  [NotificationTypes.BACKUP_ALARM, openRing],
  [NotificationTypes.ALARM_ADDED, showNothing],
  [NotificationTypes.ALARM_DELETED, showNothing],
  [NotificationTypes.PARTICIPANT_ALARM_DELETED, showNothing],
  [NotificationTypes.ALARM_SUBSCRIBED, showNothing],
  [NotificationTypes.INTERNAL_NOTIFICATION, showNothing],
]);

/** A push has reached the open app, or the user has tapped on one. */
export const handleNotification =
  (content: unknown, stack: OwnNavigation): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const push = readPush(content);
    if (!push) {
      return;
    }
    const show = shows.get(push.type);
    if (!show && push.foreground && push.message) {
      showTransientAlert({ message: push.message });
    }
    if (phone.os === 'android' && push.foreground && push.message && show !== showNothing) {
      void playNotificationSound();
    }
    // The user may leave the chat, or the app, while the backend is asked: the notice would lie there on return.
    const isRead = push.type === NotificationTypes.NEW_ALARM_MESSAGE && isCurrentChat(push.alarmId ?? '');
    await dispatch(handlePush(content));
    if (show && !isRead) {
      await dispatch(show(push, stack));
    }
  };
