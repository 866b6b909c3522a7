import * as alarmCounts from './selectors/alarmCounts.ts';
import * as alarmDetails from './selectors/alarmDetails.ts';
import * as alarmLists from './selectors/alarmLists.ts';
import * as answers from './selectors/answers.ts';
import * as categories from './selectors/categories.ts';
import * as chats from './selectors/chats.ts';
import * as checklists from './selectors/checklists.ts';
import * as commonAlarms from './selectors/commonAlarms.ts';
import * as contacts from './selectors/contacts.ts';
import * as groups from './selectors/groups.ts';
import * as missingConnections from './selectors/missingConnections.ts';
import * as notices from './selectors/notices.ts';
import * as oneAlarm from './selectors/oneAlarm.ts';
import * as participantAlarms from './selectors/participantAlarms.ts';
import * as settings from './selectors/settings.ts';
import * as storedAlarms from './selectors/storedAlarms.ts';
import * as systemMessages from './selectors/systemMessages.ts';
import * as upcomingAlarms from './selectors/upcomingAlarms.ts';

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
