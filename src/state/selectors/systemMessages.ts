import isEqual from 'react-fast-compare';
import { I18n } from '../../core/I18n.ts';
import { isNewerRelease } from '../../core/isNewerRelease.ts';
import { limits } from '../../core/limits.ts';
import { phone } from '../../core/phone.ts';
import type { TextKey } from '../../i18n/en.ts';
import type { TextValues } from '../../i18n/TextTable.ts';
import { isOpenAdvice } from '../../model/checks/setupInstructions.ts';
import type { UserSettings } from '../../model/records/user.ts';
import { session } from '../../model/session.ts';
import {
  createAlertMessage,
  createMessageButtons,
  createSetupMessage,
  type MessageDeed,
  type SystemMessage,
} from '../../model/texts/systemMessages.ts';
import type { RootState } from '../rootReducer.ts';
import { showDeleteInactiveAlarmsMessageSelector } from './alarms/alarmCounts.ts';

type OwnMessage = { id: string; isNeeded: boolean; text: TextKey; values?: TextValues; deeds: MessageDeed[] };

/** What keeps alarms from ringing comes first. */
function getOwnMessages(state: RootState): OwnMessage[] {
  const { appState, userSettings, userInfo } = state;
  const { notificationsEnabled, latestRelease, appUpdateAvailable, iosNumNotificationsScheduled } = appState;
  const isIos = phone.os === 'ios';
  return [
    {
      id: 'notificationsDisabled',
      isNeeded: !notificationsEnabled,
      text: isIos ? 'notificationsDisabledIos' : 'allowNotificationsToDisplayAlarms',
      deeds: ['allowNotifications'],
    },
    {
      id: 'criticalAlertsDisabled',
      isNeeded: isIos && !appState.criticalAlertsEnabled && userSettings.criticalAlerts,
      text: 'criticalAlertsDisabled',
      deeds: ['allowCriticalAlerts'],
    },
    {
      id: 'disableBatteryOptimization',
      isNeeded: !appState.batteryOptimizationDisabled,
      text: 'disableBatteryOptimizationMessage',
      deeds: ['allowBackground'],
    },
    {
      id: 'scheduleExactAlarms',
      isNeeded: !appState.scheduleExactAlarmsEnabled,
      text: 'scheduleExactAlarmsMessage',
      deeds: ['allowExactAlarms'],
    },
    {
      id: 'alarmNotificationChannelDisabled',
      isNeeded: notificationsEnabled && !appState.alarmNotificationChannelPopupEnabled,
      text: 'alarmNotificationChannelDisabled',
      deeds: ['openAlarmChannel'],
    },
    {
      id: 'alarmLockScreenNotificationlDisabled',
      isNeeded: notificationsEnabled && !appState.alarmLockScreenNotificationEnabled,
      text: 'alarmLockScreenNotificationlDisabled',
      deeds: ['openAlarmChannel'],
    },
    {
      id: 'youHaveNotRegistered',
      isNeeded: userInfo.formattedMobileNumberWithCC === '',
      text: 'youHaveNotRegistered',
      deeds: ['putOff', 'remove', 'register'],
    },
    {
      id: 'accessToContactsPermissionRequired',
      isNeeded: Boolean(userInfo.mobileNumber) && appState.contactsPermissionStatus !== 'granted',
      text: `accessToContactsPermissionRequired${isIos ? 'Ios' : 'Android'}`,
      deeds: ['putOff', 'remove', 'allowContacts'],
    },
    {
      id: 'backgroundAppRefreshDisabledPermission',
      isNeeded: !appState.backgroundAppRefreshEnabled,
      text: 'backgroundAppRefreshDisabledPermission',
      deeds: ['putOff', 'allowRefresh'],
    },
    {
      id: 'updatedAppAvailable',
      isNeeded: !appUpdateAvailable && isNewerRelease(latestRelease),
      text: 'updatedAppAvailable',
      deeds: ['putOff', 'openStore'],
    },
    {
      id: 'installPendingAppUpdate',
      isNeeded: appUpdateAvailable,
      text: 'installPendingAppUpdate',
      deeds: ['installUpdate'],
    },
    {
      id: 'inactiveAlarms',
      isNeeded: showDeleteInactiveAlarmsMessageSelector(state),
      text: 'deletePastAlarmsNotificationMessage',
      deeds: ['putOff', 'deleteInactive'],
    },
    {
      id: 'enableEnhancedNotifications',
      isNeeded: isIos && iosNumNotificationsScheduled > limits.iosPendingNotificationsRequestsThreshold,
      text: 'iosCloseToAllowedNumNotificationsScheduled',
      values: {
        numNotifications: iosNumNotificationsScheduled,
        count: iosNumNotificationsScheduled < limits.iosPendingNotificationsRequests ? 1 : 0,
      },
      deeds: ['putOff'],
    },
  ];
}

/** The user wants to hear of it later, or never again. */
function isSilenced(id: string, { removedSystemMessages, hiddenSystemMessages }: UserSettings): boolean {
  const putOff = hiddenSystemMessages.find((message) => message.id === id);
  return (
    removedSystemMessages.includes(id) ||
    (putOff !== undefined &&
      Math.abs(session.now() - putOff.remindMeLaterTime) < limits.maxIntervalBetweenRemindMeLater)
  );
}

function createSystemMessages(state: RootState): SystemMessage[] {
  const setup = state.userSettings.additionalSetupInstructions;
  const messages = [
    ...(isOpenAdvice(setup) ? [createSetupMessage(setup)] : []),
    ...getOwnMessages(state)
      .filter(({ isNeeded }) => isNeeded)
      .map(({ id, text, values, deeds }) => ({
        id,
        text: I18n.lookUp(text, values),
        buttons: createMessageButtons(deeds),
      })),
    ...state.userInfo.systemAlerts.map(createAlertMessage),
  ];
  return messages.filter(({ id }) => !isSilenced(id, state.userSettings));
}

let last: SystemMessage[] = [];

/** Made anew they are the same list as long as they say the same, so that no screen draws them again. */
export function systemMessagesSelector(state: RootState): SystemMessage[] {
  const messages = createSystemMessages(state);
  if (!isEqual(messages, last)) {
    last = messages;
  }
  return last;
}
