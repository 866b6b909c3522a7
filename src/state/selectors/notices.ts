import type { RootState } from '../rootReducer.ts';
import { alarmsWithUnreadMessagesSelector, missedAlarmsSelector } from './alarms/alarmLists.ts';
import { alarmsNotRespondedSelector } from './alarms/participantAlarms.ts';
import { systemMessagesSelector } from './systemMessages.ts';

/** What waits for the user: the lists of the notification centre, in its order. */
export const noticeLists = {
  MissedAlarmsScreen: missedAlarmsSelector,
  AlarmsNotRespondedToScreen: alarmsNotRespondedSelector,
  AlarmsWithUnreadChatMessagesScreen: alarmsWithUnreadMessagesSelector,
  SystemNotificationsScreen: systemMessagesSelector,
};

export const noticesCountSelector = (state: RootState): number =>
  Object.values(noticeLists).reduce((sum, select) => sum + select(state).length, 0);
