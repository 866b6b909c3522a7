import { showAlert, showPrompt } from './dialogs/alerts';
import { showActionBar } from './dialogs/noticeBars';
import { showTooltip } from './dialogs/tooltip';
import { showTransientAlert } from './dialogs/toastList';
import { openUrl, restartApp } from './navigation/links';
import {
  showExistingUserRegistrationScreen,
  showProvidePhoneNumberScreen,
  showWelcomeAlarms,
} from './navigation/openers';
import { goBack, navigate, pop, popBy, popToRoot, push, resetNavigation } from './navigation/stack';
import { showRateThisApp, showRateThisAppOnStore, updateApp } from './phone/appStore';
import { getAudioPermission, getSmsPermission, getStoragePermission } from './phone/askPermission';
import {
  openAppSettings,
  openNotificationChannelSettings,
  openNotificationSettings,
  showNotificationsDisabledAlert,
} from './phone/settings';
import { showContactInviteShareSheet, showShareSheet } from './phone/sharing';
import {
  showDatePicker,
  showHourPicker,
  showHoursAndMinutesPicker,
  showIosDateTimePicker,
  showPicker,
  showTimePicker,
} from './pickers/showPickers';
import { dismissProgress, showProgress } from './progress';

/** A list of how any code moves between screens and reaches the user. Code imports each function from its own file. */
export const NavigationUtils = {
  push,
  pop,
  popBy,
  popToRoot,
  navigate,
  goBack,
  resetNavigation,

  // Overlays and modals are routes of the same stack.
  showOverlay: push,
  dismissOverlay: pop,
  showModal: push,
  dismissModal: pop,
  dismissAllModals: popToRoot,

  showWelcomeAlarms,
  showExistingUserRegistrationScreen,
  showProvidePhoneNumberScreen,

  showProgress,
  dismissProgress,

  showAlert,
  showPrompt,
  showTransientAlert,
  showActionBar,
  showTooltip,

  showPicker,
  showDatePicker,
  showTimePicker,
  showIosDateTimePicker,
  showHourPicker,
  showHoursAndMinutesPicker,

  openUrl,
  restartApp,
  updateApp,
  showShareSheet,
  showContactInviteShareSheet,
  showRateThisApp,
  showRateThisAppOnStore,
  openAppSettings,
  openNotificationSettings,
  openNotificationChannelSettings,
  showNotificationsDisabledAlert,

  getAudioPermission,
  getStoragePermission,
  getSmsPermission,
};
