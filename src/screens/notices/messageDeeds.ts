import { logEvent } from '../../cloud/FirebaseProxy';
import {
  ADDITIONAL_SETUP_INSTRUCTIONS_DONE_ENTRY_POINTS,
  ExistingUserRegistrationEntryPoints,
  UserAnalyticsEventParameters,
  UserAnalyticsEvents,
} from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { installAppUpdate } from '../../device/appUpdates';
import { requestContactsPermissionOrOpenSettings } from '../../device/ContactUtils';
import { requestPermissions } from '../../device/NotificationManager';
import { readPhoneState } from '../../device/phoneState';
import { isOpenAdvice } from '../../model/checks/setupInstructions';
import type { MessageButton, MessageDeed, SystemMessage } from '../../model/texts/systemMessages';
import { modules } from '../../platform/phone';
import { plannedNotifications } from '../../platform/notifications/plannedNotifications';
import { removeSystemAlert } from '../../state/actions/userInfo';
import { addHiddenSystemMessage, removeSystemMessage } from '../../state/actions/userSettings';
import type { AsyncAction } from '../../state/store';
import { deleteSubscriberAlarm } from '../../sync/alarms/changes';
import { deletePastAlarms } from '../../sync/alarms/inactive';
import { updateSubscriberAlarm } from '../../sync/alarms/links/shared';
import { markSetupAsDone, pressSetupButton } from '../../sync/notices/setupInstructions';
import { showAlert } from '../../ui/dialogs/alerts';
import { showExistingUserRegistrationScreen } from '../../ui/navigation/openers';
import { navigate, type NavigationHandle } from '../../ui/navigation/stack';
import { updateApp } from '../../ui/phone/appStore';
import { openAppSettings, openNotificationChannelSettings, openNotificationSettings } from '../../ui/phone/settings';

const { SYSTEM_MESSAGE } = ADDITIONAL_SETUP_INSTRUCTIONS_DONE_ENTRY_POINTS;

type Deed = (message: SystemMessage, navigation: NavigationHandle) => AsyncAction<unknown>;

const finishSetup = (): AsyncAction => (dispatch, getState) => {
  const advice = getState().userSettings.additionalSetupInstructions;
  if (isOpenAdvice(advice)) {
    dispatch(markSetupAsDone(advice, SYSTEM_MESSAGE));
  }
};

const getCopy = ({ alert }: SystemMessage): string => alert?.subscriberAlarmId ?? '';

const deeds: Record<MessageDeed, Deed> = {
  putOff:
    ({ id }) =>
    (dispatch) =>
      dispatch(addHiddenSystemMessage(id)),
  remove:
    ({ id, alert }) =>
    (dispatch) =>
      dispatch(alert ? removeSystemAlert(id) : removeSystemMessage(id)),
  finishSetup,

  allowNotifications: () => async (dispatch) => {
    await requestPermissions();
    dispatch(readPhoneState()); // for a dialog the app may have stayed in front
  },
  allowCriticalAlerts: () => async (dispatch) => {
    await ((await plannedNotifications.askToBeCritical()) || openNotificationSettings());
    dispatch(readPhoneState());
  },
  allowBackground: () => () => modules.DeviceState.openBatteryOptimizationSettings(false),
  allowExactAlarms: () => () => modules.DeviceState.requestPermissionToScheduleExactAlarm(false),
  openAlarmChannel: () => openNotificationChannelSettings,
  allowContacts: requestContactsPermissionOrOpenSettings,
  allowRefresh: () => openAppSettings,

  register: (_message, navigation) => () =>
    showExistingUserRegistrationScreen(navigation, ExistingUserRegistrationEntryPoints.SETTINGS_SCREEN),
  openStore: () => updateApp,
  installUpdate: installAppUpdate,
  deleteInactive: () => deletePastAlarms(),

  viewAlarm: (message, navigation) => () => navigate(navigation, 'AlarmDetailsScreen', { alarmId: getCopy(message) }),
  updateCopy: (message) => updateSubscriberAlarm(getCopy(message)),
  deleteCopy: (message) => deleteSubscriberAlarm(getCopy(message)),
  viewGroups:
    ({ alert }) =>
    () =>
      showAlert(I18n.t('impactedGroups'), alert?.impactedGroups?.join('\n')),
  viewAlarms:
    ({ alert }) =>
    () =>
      showAlert(I18n.t('impactedAlarms'), alert?.impactedAlarms?.join('\n')),
};

/** Does what a button of a message promises. */
export const pressMessageButton =
  ({ name, deed }: MessageButton, message: SystemMessage, navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    void logEvent(UserAnalyticsEvents.TAP_SYSTEM_MESSAGE_ACTION, {
      [UserAnalyticsEventParameters.SYSTEM_MESSAGE_ACTION_NAME]: name,
    });
    if (typeof deed !== 'string') {
      pressSetupButton(deed, SYSTEM_MESSAGE);
      return;
    }
    try {
      await dispatch(deeds[deed](message, navigation));
    } catch (error) {
      logError(error, 'A button of a system message has failed', deed);
    }
  };
