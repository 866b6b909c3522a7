import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ColorScheme } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { phone } from '../../core/phone';
import { StorageManager } from '../../platform/storage/StorageManager';
import { setAuthenticatedWithFirebase, setConnectionStatus } from '../../state/actions/appState';
import { batchActions } from '../../state/actions/root';
import { setUserInfo } from '../../state/actions/userInfo';
import { setUserSettings } from '../../state/actions/userSettings';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import type { RouteParams } from '../../ui/routes/routeParams';
import { openScreens } from '../../ui/testing/openScreens';
import { tap } from '../../ui/testing/tap';
import { SelectAdvancedSettingsScreen } from './SelectAdvancedSettingsScreen';
import { SelectNotificationSettingsScreen } from './SelectNotificationSettingsScreen';
import { SettingsScreen } from './SettingsScreen';

const system = vi.hoisted(() => ({ version: 34 }));
vi.mock('../../platform/device', () => ({
  device: { getPackageId: () => 'app', getSystemVersion: () => system.version },
}));
const backKey = vi.hoisted(() => ({ press: (): unknown => undefined }));
vi.mock('../../platform/phone', async (original) => ({
  ...(await original<object>()),
  on(event: string, listener: () => unknown) {
    if (event === 'hardwareBackPress') backKey.press = listener;
    return () => {};
  },
}));
vi.mock('../../platform/network', () => ({ network: { isConnected: async () => false } }));

const loadWebSession = vi.hoisted(() => vi.fn());
vi.mock('../../sync/account/webCompanion', () => ({ loadWebSession }));

async function open() {
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(setUserInfo({ ...store.getState().userInfo, name: 'Anna' }));
  const stack = await openScreens(store, {
    HomeTabs: SettingsScreen,
    SelectAdvancedSettingsScreen,
    SelectNotificationSettingsScreen,
    SelectRingerSettingsScreen: null,
    EnterProfileInfoScreen: null,
    AlarmAlertScreen: null,
    QrCodeScanScreen: null,
    ActiveWebSessionScreen: null,
  });
  const getNames = () => (stack.getRootState()?.routes ?? []).map(({ name }) => name);
  return { store, stack, getNames };
}

const turn = (label: string, isOn: boolean) => fireEvent(screen.getByLabelText(label), 'valueChange', isOn);
const isOn = (label: string): unknown => screen.getByLabelText(label).props.value;

beforeEach(async () => {
  openDialogs.getItems().forEach(openDialogs.remove);
  await StorageManager.removeData(['dontShowRingerSettingsAlert']);
  Object.assign(phone, { os: 'android', dark: false });
  Object.assign(GlobalConfig, { uid: 'anna', colorScheme: 'autoLight' });
  system.version = 34;
});

test.each<[os: typeof phone.os, version: number, hasLanguage: boolean, hasGesture: boolean]>([
  ['android', 32, false, true],
  ['android', 33, true, true],
  ['ios', 17, true, false],
])('what can be set on %s %i', async (os, version, hasLanguage, hasGesture) => {
  phone.os = os;
  system.version = version;
  await open();
  expect(screen.queryByText('App Language') !== null).toBe(hasLanguage);
  await tap('Advanced Settings');
  expect(screen.queryByText('Gesture to dismiss an alarm') !== null).toBe(hasGesture);
  expect(isOn('Ring alarms without accepting')).toBe(true);
});

test.each([
  ['a browser is signed in', async () => ({ browser: 'x' }), 'ActiveWebSessionScreen', false],
  ['none is', async () => null, 'QrCodeScanScreen', false],
  ['nobody answers', () => Promise.reject(new Error('offline')), 'HomeTabs', true],
])('Quorel Web, when %s', async (_, load, page, isTold) => {
  loadWebSession.mockImplementation(load);
  const { store, getNames } = await open();
  store.dispatch(batchActions(setConnectionStatus(true), setAuthenticatedWithFirebase(true)));
  await tap('Quorel Web');
  expect([getNames().at(-1), store.getState().progress.state]).toEqual([page, '']);
  expect(screen.queryByText(/Device is offline/) !== null).toBe(isTold);
});

test('a choice shows at once, also on a page that is opened anew before the store has told of it', async () => {
  const counted: [string, object][] = [];
  phone.countEvent = (...event) => void counted.push(event);
  const { store, getNames } = await open();
  await tap('Advanced Settings');
  await turn('Specify time zone for alarms', true);
  await tap('Gesture to dismiss an alarm', 'Slide');
  await tap('When earphones are connected', 'Ring alarm on earphones only');
  await turn('Gradually increase volume', false);
  await turn('Ring alarms without accepting', false);
  expect(screen.getByText('Alarms from others will not ring unless you accept them.')).toBeTruthy();
  expect(store.getState().userSettings).toMatchObject({
    ...{ specifyTimezoneForAlarm: true, gestureToDismissAnAlarm: 'slide', ringOnEarphoneOnly: true },
    ...{ graduallyIncreaseVolume: false, ringParticipantAlarmsByDefault: false },
  });
  expect(counted).toEqual([
    ['specifyTimezoneForAlarm', {}],
    ['updateGestureToDimissAnAlarm', { gesture: 'slide' }],
    ['ringAlarmOnEarphonesOnly', {}],
    ['disableGraduallyIncreaseVolume', {}],
    ['disableRingParticipantAlarms', {}],
  ]);
  const expectChosen = () => {
    expect(isOn('Specify time zone for alarms')).toBe(true);
    expect(screen.getByText('Slide')).toBeTruthy();
  };
  expectChosen();
  await tap('Done');
  expect(getNames()).toEqual(['HomeTabs']);
  await tap('Advanced Settings');
  expectChosen();
});

test('notices are switched off once that is saved, and nobody is asked about a switch that was turned back', async () => {
  const { store, stack } = await open();
  const isMuted = () => !store.getState().userSettings.notificationSettings.groupNotifications;
  await tap('Advanced Settings', 'All notifications are enabled');
  await turn('Group Notifications', false);
  await act(async () => stack.goBack());
  await tap('No', 'All notifications are enabled');
  expect(isMuted()).toBe(false);
  await turn('Group Notifications', false);
  await turn('Group Notifications', true);
  await act(async () => stack.goBack());
  await tap('All notifications are enabled');
  await turn('Group Notifications', false);
  await act(async () => backKey.press()); // asks nobody, and changes nothing
  await tap('All notifications are enabled');
  await turn('Group Notifications', false);
  const { notificationSettings } = store.getState().userSettings;
  // in the browser, while the page is open
  store.dispatch(setUserSettings({ notificationSettings: { ...notificationSettings, systemNotifications: false } }));
  await tap('Save', 'Some notifications are muted');
  expect(isMuted()).toBe(true);
  expect(store.getState().userSettings.notificationSettings.systemNotifications).toBe(false);
});

test('the notice on sounds comes over their page, until it is not wanted any more', async () => {
  const { store, stack, getNames } = await open();
  for (const answer of ['OK', "Don't Show Again"]) {
    await tap('Sound and Vibration', answer);
    expect(getNames()).toEqual(['HomeTabs', 'SelectRingerSettingsScreen']);
    await act(async () => stack.goBack());
  }
  await tap('Sound and Vibration');
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(openDialogs.getItems()).toEqual([]);
  const { params } = stack.getCurrentRoute() ?? {};
  const { ringerSettings, onSaveRingerSettings } = params as RouteParams['SelectRingerSettingsScreen'];
  store.dispatch(setUserSettings({ vibrate: false })); // in the browser, while the page is open
  await act(async () => onSaveRingerSettings({ ...ringerSettings, volume: 20 }));
  expect(store.getState().userSettings).toMatchObject({ volume: 20, vibrate: false });
});

test('the saved profile closes below an alarm that has begun to ring', async () => {
  const { stack, getNames } = await open();
  await tap('Anna');
  const { params } = stack.getCurrentRoute() ?? {};
  await act(async () => stack.dispatch(StackActions.push('AlarmAlertScreen')));
  await act(async () => (params as RouteParams['EnterProfileInfoScreen']).onDone('anna'));
  expect(getNames()).toEqual(['HomeTabs', 'AlarmAlertScreen']);
});

test.each<[before: ColorScheme, isPhoneDark: boolean, choice: string, after: ColorScheme[]]>([
  ['autoLight', false, 'Dark', ['dark']],
  ['autoDark', true, 'Light', ['light']],
  ['light', true, 'Use Device Setting', ['autoDark']],
  ['dark', false, 'Use Device Setting', ['autoLight']],
  ['autoDark', true, 'Use Device Setting', []],
  ['dark', true, 'Dark', []],
])(
  '%s on a phone that is dark: %s; the choice of "%s" changes the theme to %j',
  async (before, dark, choice, after) => {
    GlobalConfig.colorScheme = before;
    phone.dark = dark;
    const changes: ColorScheme[] = [];
    const listener = GlobalConfig.eventEmitter.addListener('changeTheme', (scheme) => void changes.push(scheme));
    await open();
    await tap('Theme', choice);
    listener.remove();
    expect(changes).toEqual(after);
  },
);
