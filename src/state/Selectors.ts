import * as alarmCounts from './selectors/alarms/alarmCounts.ts';
import * as alarmDetails from './selectors/alarms/alarmDetails.ts';
import * as alarmLists from './selectors/alarms/alarmLists.ts';
import * as answers from './selectors/alarms/answers.ts';
import * as categories from './selectors/alarms/categories.ts';
import * as chats from './selectors/chats.ts';
import * as checklists from './selectors/checklists.ts';
import * as commonAlarms from './selectors/alarms/commonAlarms.ts';
import * as contacts from './selectors/contacts.ts';
import * as groups from './selectors/groups.ts';
import * as missingConnections from './selectors/missingConnections.ts';
import * as notices from './selectors/notices.ts';
import * as oneAlarm from './selectors/alarms/oneAlarm.ts';
import * as participantAlarms from './selectors/alarms/participantAlarms.ts';
import * as settings from './selectors/settings.ts';
import * as storedAlarms from './selectors/alarms/storedAlarms.ts';
import * as systemMessages from './selectors/systemMessages.ts';
import * as upcomingAlarms from './selectors/alarms/upcomingAlarms.ts';

/**
 * All questions to the store. `make...Selector` gives a selector of its own to each screen that asks about one record,
 * so that two screens do not forget each other's answers.
 */
export const Selectors = {
  ...storedAlarms,
  ...alarmLists,
  ...participantAlarms,
  ...upcomingAlarms,
  ...alarmCounts,
  ...oneAlarm,
  ...alarmDetails,
  ...commonAlarms,
  ...categories,
  ...contacts,
  ...groups,
  ...missingConnections,
  ...chats,
  ...answers,
  ...settings,
  ...checklists,
  ...systemMessages,
  ...notices,
};
