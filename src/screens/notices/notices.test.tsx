import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ALARM_RESPONSE_PENDING } from '../../core/constants/alarm';
import { ANDROID_APP_LINK } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import type { SystemAlert } from '../../model/records/systemAlert';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { StorageManager } from '../../platform/storage/StorageManager';
import type { Action } from '../../state/Action';
import { removeLocalAlarm, updateAlarms } from '../../state/actions/alarms';
import * as appState from '../../state/actions/appState';
import { updateUnseenMessagesForAlarm } from '../../state/actions/conversations';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import { addSystemAlerts, removeSystemAlert, setUserMobileNumber } from '../../state/actions/userInfo';
import { batchActions } from '../../state/actions/root';
import { setAdditionalSetupInstructions } from '../../state/actions/userSettings';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { toasts } from '../../ui/dialogs/toastList';
import { openScreens } from '../../ui/testing/openScreens';
import { AlarmNoticesScreen } from './AlarmNoticesScreen';
import { NotificationsScreen } from './NotificationsScreen';
import { SystemNotificationsScreen } from './SystemNotificationsScreen';

const { os } = phone;
const { asked } = vi.hoisted(() => ({ asked: [] as string[] }));
vi.mock('../../platform/phone', () => {
  const note = (module: string) =>
    new Proxy(
      {},
      {
        get:
          (_, name) =>
          async (...details: unknown[]) =>
            asked.push([module, name, ...details].join(' ')),
      },
    );
  return { modules: { DeviceState: note('phone'), AppUpdateModule: note('store') }, on: () => () => {} };
});
vi.mock('../../platform/permissions', () => ({
  permissions: { check: async () => 'blocked', request: async () => 'blocked' },
}));
vi.mock('../../platform/notifications/plannedNotifications', () => ({
  plannedNotifications: { mayBeCritical: async () => false, askToBeCritical: async () => false },
}));
vi.mock('../../platform/device', () => ({ device: { getBuildNumber: () => 1 } }));
vi.mock('../../platform/share', () => ({ share: { openAddress: async (address: string) => asked.push(address) } }));

beforeEach(() => {
  GlobalConfig.uid = 'anna';
  setWorld('2026-06-10T15:00+02:00');
  asked.splice(0);
  return StorageManager.storeData({ pendingAppUpdate: '{"versionCode":2}' });
});
afterEach(() => {
  vi.restoreAllMocks();
  openDialogs.getItems().forEach(openDialogs.remove);
  toasts.getItems().forEach(toasts.remove);
  phone.os = os;
});

async function open(...changes: Action[]) {
  const { store } = configureStore({ storage: createMemoryStorage() });
  [setUserMobileNumber('1512345678', '49'), ...changes].forEach(store.dispatch);
  const stack = await openScreens(store, {
    HomeTabs: NotificationsScreen,
    MissedAlarmsScreen: AlarmNoticesScreen,
    SystemNotificationsScreen,
    AlarmDetailsScreen: null,
    EnterExistingUserInfoScreen: null,
  });
  return { store, stack, getRoutes: () => stack.getRootState()?.routes.map(({ name }) => name) };
}

const press = (name: string) => fireEvent.press(screen.getByText(name));
const message = (id: string, type: SystemAlert['type'], changes: Partial<SystemAlert> = {}): SystemAlert => ({
  id,
  type,
  message: `About ${id}`,
  ...changes,
});

const ofBen = createTestAlarm({
  id: 'Run',
  creator: 'ben',
  date: Date.parse('2026-06-11T08:00+02:00'),
  backupContacts: [createTestParticipant('anna')],
  responseStatus: ALARM_RESPONSE_PENDING,
});

test('a card shows how many there are, and goes with the last; so does its list', async () => {
  const { store, stack, getRoutes } = await open();
  expect(screen.getByText('You have no new notifications.')).toBeTruthy();

  store.dispatch(updateAlarms(['Tea', 'Milk'].map((id) => createTestAlarm({ id, name: id }))));
  store.dispatch(addBackupAlarm('Run', ofBen));
  store.dispatch(updateUnseenMessagesForAlarm('Run', 3));
  store.dispatch(addSystemAlerts([message('Ben', 'leftGroup'), message('Cleo', 'leftGroup')]));
  await screen.findByText('Missed Alarms');
  expect(screen.getAllByText(/^\D|^\d$/).map(({ props }) => props.children)).toEqual([
    'Missed Alarms',
    2,
    'New Alarms from Others',
    1,
    'Alarms with New Chat',
    1,
    'System Messages',
    2,
  ]);

  await press('Missed Alarms');
  await act(async () => stack.navigate('AlarmDetailsScreen', { alarmId: 'Tea' }));
  await act(async () => ['Tea', 'Milk'].forEach((id) => store.dispatch(removeLocalAlarm(id))));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300))); // screens hear of it a little later
  expect(getRoutes()).toEqual(['HomeTabs', 'MissedAlarmsScreen', 'AlarmDetailsScreen']);
  await act(async () => stack.goBack());
  expect(getRoutes()).toEqual(['HomeTabs']);
  expect(screen.queryByText('Missed Alarms')).toBeNull();

  await press('System Messages');
  await act(async () => stack.navigate('AlarmDetailsScreen', { alarmId: 'Tea' }));
  ['Ben', 'Cleo'].forEach((id) => store.dispatch(removeSystemAlert(id)));
  await vi.waitFor(() => expect(getRoutes()).toEqual(['HomeTabs', 'AlarmDetailsScreen']));
});

const advice = {
  title: 'Your alarms may not ring',
  instructions: 'See www.quorel.com/help.',
  actions: { buttons: [{ buttonName: 'Autostart', componentName: { packageName: 'maker', className: 'Start' } }] },
  isAlreadyDone: false,
};
/** Looked up before the phone spoke English. */
const adviceInGerman = { ...advice, actions: { buttons: [{ buttonName: 'Einstellungen öffnen' }] } };
const impacted = { impactedGroups: ['Band', 'Choir'], impactedAlarms: ['Tea'] };
const inactive = Array.from({ length: 5 }, (_, index) => createTestAlarm({ id: `${index}`, status: false }));
const goodbye = addSystemAlerts([message('Ben', 'memberDeletedAccount', impacted)]);

test.each<[system: 'android' | 'ios', state: Action, button: string, leadsTo: string]>([
  ['android', setAdditionalSetupInstructions(advice), 'Autostart', 'phone startIntentWithComponent maker Start '],
  ['android', setAdditionalSetupInstructions(advice), 'www.quorel.com/help', 'http://www.quorel.com/help'],
  ['ios', setAdditionalSetupInstructions(adviceInGerman), 'Einstellungen öffnen', 'phone openAppSettings'],
  ['android', appState.setNotificationsEnabled(false), 'Enable', 'phone openNotificationSettings'],
  ['ios', appState.setNotificationsEnabled(false), 'Enable', 'phone openNotificationSettings'],
  ['ios', appState.setCriticalAlertsEnabled(false), 'Enable Critical Alerts', 'phone openNotificationSettings'],
  ['android', appState.setBatteryOptimizationDisabled(false), 'Allow', 'phone openBatteryOptimizationSettings false'],
  [
    'android',
    appState.setScheduleExactAlarmsEnabled(false),
    'Allow',
    'phone requestPermissionToScheduleExactAlarm false',
  ],
  ['android', appState.setAlarmLockScreenNotificationEnabled(false), 'Enable', 'phone openNotificationChannelSettings'],
  ['android', setUserMobileNumber('', ''), 'Register Now', 'EnterExistingUserInfoScreen'],
  ['android', appState.setContactsPermissionStatus('blocked'), 'Allow Access', 'phone openAppSettings'],
  ['ios', appState.setBackgroundAppRefreshEnabled(false), 'Enable', 'phone openAppSettings'],
  ['android', appState.setLatestRelease('99.0.0'), 'Update', ANDROID_APP_LINK],
  ['android', appState.setAppUpdateAvailable(true), 'Install', 'store installUpdate'],
  ['android', updateAlarms(inactive), 'Delete', 'Delete inactive alarms older than'],
  ['android', addSystemAlerts([message('Tea', 'subscribedAlarmEdited')]), 'View Alarm', 'AlarmDetailsScreen'],
  ['android', addSystemAlerts([message('Tea', 'subscribedAlarmEdited')]), 'Yes', I18n.t('alarmDoesntExist')],
  ['android', addSystemAlerts([message('Tea', 'subscribedAlarmDeleted')]), 'Yes', I18n.t('unableToDeleteAlarm')],
  ['android', goodbye, 'Groups', 'Impacted groups: Band\nChoir'],
  ['android', goodbye, 'Alarms', 'Impacted alarms: Tea'],
])('on %s, after %o, "%s" leads to %s', async (system, state, button, leadsTo) => {
  phone.os = system;
  const { getRoutes } = await open(state);
  await press('System Messages');
  await press(button);
  await act(async () => {});
  const dialogs = openDialogs.getItems().map(({ title, message: text }) => [title, text].join(' ').trim());
  const told = toasts.getItems().map(({ message: text }) => text);
  expect([...asked, ...dialogs, ...told, getRoutes()?.at(-1)][0]).toBe(leadsTo);
});

test('what was dealt with goes: own messages are remembered, those of others removed', async () => {
  const { store, getRoutes } = await open(
    batchActions(setUserMobileNumber('', ''), setAdditionalSetupInstructions(advice), goodbye),
    appState.setLatestRelease('99.0.0'),
  );
  await press('System Messages');
  const [own, others] = screen.getAllByText('Dismiss');
  const [, update] = screen.getAllByText('Later');
  for (const button of [own, others, update, screen.getByText('Done')]) {
    await (button && fireEvent.press(button));
  }
  await vi.waitFor(() => expect(getRoutes()).toEqual(['HomeTabs']));
  const { userInfo, userSettings } = store.getState();
  expect(userSettings).toMatchObject({
    removedSystemMessages: ['youHaveNotRegistered'],
    hiddenSystemMessages: [{ id: 'updatedAppAvailable' }],
    additionalSetupInstructions: { isAlreadyDone: true },
  });
  expect(userInfo.systemAlerts).toEqual([]);
});
