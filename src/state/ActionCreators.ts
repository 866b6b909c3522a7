import { addAlarmAcknowledgementAction } from './actions/alarmActions.ts';
import {
  markAlarmsAsExpired,
  removeLocalAlarms,
  setExistingAlarmsLoaded,
  softUpdateLocalAlarm,
  updateAlarm,
} from './actions/alarms.ts';
import * as appState from './actions/appState.ts';
import { addPhoneContacts, deleteInvitedContact, setContactAvatarImages } from './actions/contacts.ts';
import {
  updatePendingConversationMessageForAlarm,
  updatePendingFeedback,
  updatePendingProblem,
} from './actions/conversations.ts';
import { updateGroupAvatarImages } from './actions/groups.ts';
import {
  addBackupAlarm,
  markParticipantAlarmsAsExpired,
  removeBackupAlarm,
  softUpdateLocalParticipantAlarm,
} from './actions/participantAlarms.ts';
import * as progress from './actions/progress.ts';
import { resetApp } from './actions/root.ts';
import {
  addSystemAlert,
  addSystemAlerts,
  removeSystemAlert,
  setDeviceManufacturer,
  setUserAvatarImages,
  setUserEmail,
  setUserMobileNumber,
  setUserName,
} from './actions/userInfo.ts';
import {
  addHiddenSystemMessage,
  removeSystemMessage,
  setAdditionalSetupInstructions,
  setColorScheme,
  setMuteAlarms,
  setWebColorScheme,
  toggleCategorizedAlarmView,
} from './actions/userSettings.ts';
import { webPanelActions } from './actions/webPanel.ts';

/**
 * The plain changes that any code may dispatch. The others change only half of what belongs together, this phone's
 * copy or its queue: the operations that write to the backend, too, take them from `actions/`.
 */
export const ActionCreators = {
  ...appState,
  ...progress,
  ...webPanelActions,
  resetApp,

  updateAlarm,
  softUpdateLocalAlarm,
  removeLocalAlarms,
  markAlarmsAsExpired,
  setExistingAlarmsLoaded,
  addBackupAlarm,
  removeBackupAlarm,
  softUpdateLocalParticipantAlarm,
  markParticipantAlarmsAsExpired,
  addAlarmAcknowledgementAction,

  updateGroupAvatarImages,
  addPhoneContacts,
  deleteInvitedContact,
  setContactAvatarImages,

  setUserName,
  setUserMobileNumber,
  setUserEmail,
  setUserAvatarImages,
  setDeviceManufacturer,
  addSystemAlerts,
  addSystemAlert,
  removeSystemAlert,

  setColorScheme,
  setWebColorScheme,
  toggleCategorizedAlarmView,
  setMuteAlarms,
  setAdditionalSetupInstructions,
  removeSystemMessage,
  addHiddenSystemMessage,

  updatePendingConversationMessageForAlarm,
  updatePendingFeedback,
  updatePendingProblem,
};
