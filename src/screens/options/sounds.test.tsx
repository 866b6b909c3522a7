import { act, fireEvent, screen } from '@testing-library/react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { phone as system } from '../../core/phone';
import { endRing } from '../../device/rings/ringSound';
import { receiveRing } from '../../events/rings';
import type { AlarmRingtone, RingerSettings } from '../../model/records/ringer';
import type { SoundSource } from '../../platform/services';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { toasts } from '../../ui/dialogs/toastList';
import { removeRoute, type OwnNavigation, type ScreenProps } from '../../ui/navigation/stack';
import { openScreens } from '../../ui/testing/openScreens';
import { tap } from '../../ui/testing/tap';
import { CriticalAlertsConfigurationScreen } from './CriticalAlertsConfigurationScreen';
import { SelectAlarmRingtoneScreen } from './SelectAlarmRingtoneScreen';
import { SelectCustomAlarmRingtoneScreen } from './SelectCustomAlarmRingtoneScreen';
import { SelectRingerSettingsScreen } from './SelectRingerSettingsScreen';

/** A phone with its speaker, its music, and what it says to the app. */
const phone = vi.hoisted(() => ({
  isInFront: true,
  volume: 0.3,
  /** Holds back what the phone says of its volume. */
  delay: Promise.resolve(),
  playing: new Map<number, string>(),
  permission: 'granted',
  mayBeCritical: false,
  music: {} as Record<string, [number, string]>,
  listeners: new Set<{ event: string; listener: (payload: unknown) => unknown }>(),
  tell(event: string, payload: unknown = null) {
    const heard = [...phone.listeners].filter((each) => each.event === event).toReversed();
    return event === 'hardwareBackPress'
      ? heard.some(({ listener }) => listener(payload) === true)
      : heard.map(({ listener }) => listener(payload));
  },
}));
vi.mock('../../platform/device', () => ({ device: { getPackageId: () => 'app', getSystemVersion: () => 34 } }));
vi.mock('../../platform/permissions', () => ({ permissions: { check: async () => phone.permission } }));
vi.mock('../../platform/notifications/plannedNotifications', () => {
  const mayBeCritical = async () => phone.mayBeCritical;
  return { plannedNotifications: { mayBeCritical, askToBeCritical: mayBeCritical } };
});
vi.mock('../../platform/media/sound', () => ({
  sound: {
    async play({ value }: SoundSource) {
      if (value === '/gone.mp3') {
        return null;
      }
      const id = Math.random();
      phone.playing.set(id, value);
      return id;
    },
    stop: (id: number) => phone.playing.delete(id),
    vibrate() {},
    stopVibration() {},
  },
}));
vi.mock('../../platform/phone', () => ({
  now: () => Date.now(),
  isInFront: () => phone.isInFront,
  on(event: string, listener: (payload: unknown) => unknown) {
    const entry = { event, listener };
    phone.listeners.add(entry);
    return () => phone.listeners.delete(entry);
  },
  modules: {
    AlarmManagerModule: { endRing() {} },
    DeviceState: { getRingerMode: async () => 2 },
    AudioManager: {
      async getMediaVolume() {
        const { volume } = phone;
        await phone.delay;
        return volume;
      },
      setMediaVolume: async (volume: number) => void (phone.volume = volume),
      getAudioFiles: async () => phone.music,
    },
  },
}));

const home: { stack?: OwnNavigation } = {};
function Home({ navigation }: ScreenProps<'HomeTabs'>) {
  home.stack = navigation;
  return null;
}
const { store } = configureStore({ storage: createMemoryStorage() });
GlobalConfig.store = store;

const [, beeps, melody] = ['random', 'beeps', 'melody'].map((value): AlarmRingtone => ({
  label: value,
  value,
  type: 'inbuilt',
})) as [AlarmRingtone, AlarmRingtone, AlarmRingtone];
const walk: AlarmRingtone = { label: 'Walk', value: '/walk.mp3', type: 'music' };
const gone: AlarmRingtone = { label: 'Gone', value: '/gone.mp3', type: 'music' };

const settings: RingerSettings = {
  alarmRingtone: beeps,
  vibrate: true,
  volume: 80,
  ringtoneDuration: 60_000,
  autoSnooze: true,
  autoSnoozeDuration: 600_000,
  autoSnoozeCount: 3,
  ringOnVibrate: true,
  announceAlarmName: false,
  criticalAlerts: true,
  criticalAlertsVolume: 80,
};

async function openStack() {
  const stack = await openScreens(store, {
    HomeTabs: Home,
    SelectRingerSettingsScreen,
    CriticalAlertsConfigurationScreen,
    SelectAlarmRingtoneScreen,
    SelectCustomAlarmRingtoneScreen,
    AlarmAlertScreen: null,
  });
  const getNames = () => home.stack?.getState().routes.map(({ name }) => name) ?? [];
  return { stack, getNames };
}

async function openSettings(given: Partial<RingerSettings> = {}) {
  const opened = await openStack();
  const onSaveRingerSettings = vi.fn<(saved: RingerSettings) => void>();
  const params = { ringerSettings: { ...settings, ...given }, onSaveRingerSettings };
  await act(async () => opened.stack.navigate('SelectRingerSettingsScreen', params));
  return { ...opened, onSaveRingerSettings };
}

const tell = (event: string, payload?: unknown) => act(async () => void phone.tell(event, payload));
const heard = () => [...phone.playing.values()];

beforeEach(() => {
  system.os = 'android';
  endRing('tablets');
  openDialogs.getItems().forEach(openDialogs.remove);
  toasts.getItems().forEach(toasts.remove);
  phone.playing.clear();
  phone.listeners.clear();
  Object.assign(phone, { volume: 0.3, delay: Promise.resolve(), permission: 'granted', music: {} });
});

type Opened = Awaited<ReturnType<typeof openSettings>>;

test.each<[way: string, leave: (opened: Opened) => unknown, saved: number]>([
  ['the arrow', ({ stack }) => act(async () => stack.goBack()), 0],
  ['the header', () => tap('Next'), 1],
  ['the end of a session', ({ stack }) => act(async () => stack.reset({ routes: [{ name: 'HomeTabs' }] })), 0],
  [
    'the back key, which loses the changes',
    async () => {
      await fireEvent(screen.getByLabelText('Announce Alarm Title'), 'valueChange', true);
      await tell('hardwareBackPress');
    },
    0,
  ],
])('the phone has its own volume again, and is quiet, after %s', async (_, leave, saved) => {
  const opened = await openSettings();
  await tap('Play Ringtone');
  expect([phone.volume, heard()]).toEqual([0.8, ['beeps']]);
  await leave(opened);
  expect([phone.volume, heard(), opened.getNames()]).toEqual([0.3, [], ['HomeTabs']]);
  expect(opened.onSaveRingerSettings).toHaveBeenCalledTimes(saved);
});

test('the volume is put back even if the page closes before the phone has told it', async () => {
  let answer = () => {};
  phone.delay = new Promise((resolve) => (answer = resolve));
  const { stack } = await openSettings();
  expect(phone.volume).toBe(0.3);
  await act(async () => stack.goBack());
  await act(async () => answer());
  await expect.poll(() => phone.volume).toBe(0.3);
});

test('in the background the phone has its own volume, which may change there', async () => {
  const { stack } = await openSettings();
  await tap('Play Ringtone');
  await tell('appState', 'background');
  expect([phone.volume, heard()]).toEqual([0.3, []]);
  phone.volume = 0.5;
  await tell('appState', 'active');
  expect(phone.volume).toBe(0.8);
  await act(async () => stack.goBack());
  expect(phone.volume).toBe(0.5);
});

const ring = {
  type: 'alarm',
  alarmId: 'tablets',
  alarmName: 'Tablets',
  ringtonePath: 'android.resource://app/raw/old_school_ring',
  ringtoneDuration: 60_000,
  volume: 100,
  vibrate: 'true',
  ringOnVibrate: 'true',
  announceAlarmName: 'false',
};
const onSaveAlarmRingtone = () => {};

test.each<[page: string, open: (stack: Opened['stack']) => void, preview: string]>([
  ['the settings', () => {}, 'Play Ringtone'],
  [
    'the ringtones',
    (stack) =>
      stack.navigate('SelectAlarmRingtoneScreen', {
        selectedRingtone: beeps,
        ringtones: [beeps, melody],
        onSaveAlarmRingtone,
        isGlobal: false,
      }),
    'melody',
  ],
  [
    'the music',
    (stack) =>
      stack.navigate('SelectCustomAlarmRingtoneScreen', {
        selectedRingtone: beeps,
        onSaveAlarmRingtone,
        customRingtones: [walk],
      }),
    'Walk',
  ],
])('an alarm above %s rings at its own volume, whatever becomes of the page', async (_, open, preview) => {
  const { stack } = await openSettings();
  await act(async () => open(stack));
  await tap(preview);
  expect(heard()).toHaveLength(1);
  const page = stack.getCurrentRoute()?.key ?? '';
  const whole = home.stack!;
  await act(async () => void store.dispatch(receiveRing(ring, whole)));
  expect([phone.volume, heard()]).toEqual([1, ['old_school_ring']]);
  await act(async () => removeRoute(whole, page));
  expect(heard()).toEqual(['old_school_ring']);
});

test('an alarm keeps its volume when it is sent to the background, and the page has its own after it', async () => {
  const { stack } = await openSettings();
  await act(async () => void store.dispatch(receiveRing(ring, home.stack!)));
  for (const state of ['background', 'active']) {
    await tell('appState', state);
    expect(phone.volume).toBe(1);
  }
  endRing('tablets');
  await act(async () => stack.goBack());
  expect(phone.volume).toBe(0.8);

  await act(async () => void store.dispatch(receiveRing(ring, home.stack!)));
  phone.isInFront = false;
  await tell('appState', 'background');
  await act(async () => stack.goBack()); // the phone rings on by itself
  expect(phone.volume).toBe(1);
  phone.isInFront = true;
  await tell('appState', 'active');
  expect(phone.volume).toBe(0.8);
  await act(async () => stack.goBack());
  expect(phone.volume).toBe(0.3);
});

test('settings go back as they were changed, and a title that nobody will hear is asked about', async () => {
  const { onSaveRingerSettings, getNames } = await openSettings({ ringtoneDuration: 90_000, autoSnoozeCount: 7 });
  expect(screen.getByText('1 min 30 sec')).toBeTruthy();
  expect(screen.getByText(/10 minutes, 7 times/)).toBeTruthy();
  await fireEvent(screen.getByLabelText('Snooze Alarm Automatically'), 'valueChange', false);
  await fireEvent(screen.getByLabelText('Volume'), 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  expect(phone.volume).toBe(0.6);
  await fireEvent(screen.getByLabelText('Announce Alarm Title'), 'valueChange', true);
  await tap('Ringtone Duration', '2 seconds', 'Next', 'Cancel');
  expect([getNames().length, onSaveRingerSettings.mock.calls.length]).toEqual([2, 0]);
  await tap('Next', 'OK');
  expect(getNames()).toEqual(['HomeTabs']);
  const changed = {
    volume: 60,
    announceAlarmName: true,
    ringtoneDuration: 2000,
    autoSnooze: false,
    autoSnoozeCount: 7,
  };
  expect(onSaveRingerSettings.mock.calls).toEqual([[{ ...settings, ...changed }]]);
});

test('each ringtone is heard as it is tapped, and random ones are only told of', async () => {
  const { onSaveRingerSettings, getNames } = await openSettings();
  await tap('Alarm Ringtone', 'Melody');
  expect(heard()).toEqual(['melody']);
  await tap('Beeps');
  expect(heard()).toEqual(['beeps']);
  await tap('Random');
  expect(heard()).toEqual([]);
  expect(toasts.getItems()).toMatchObject([{ message: 'A random ringtone will be chosen for the alarm.' }]);
  await tap('Melody', 'Next');
  expect([heard(), getNames().length, toasts.getItems()]).toEqual([[], 2, []]);
  await tap('Next');
  expect(onSaveRingerSettings.mock.calls[0]?.[0].alarmRingtone).toMatchObject({ value: 'melody', type: 'inbuilt' });
});

test('music closes both pages when it is saved; without any only its own page closes', async () => {
  phone.music = { Walk: [1, '/walk.mp3'], Boats: [1, '/boats.mp3'], Gone: [1, '/gone.mp3'] };
  const { onSaveRingerSettings, getNames } = await openSettings();
  await tap('Alarm Ringtone', 'Pick music from phone', 'Save');
  expect(getNames()).toHaveLength(3);

  await tap('Pick music from phone');
  expect(screen.getAllByRole('radio').map((row) => row.props.children)).toHaveLength(3);
  await tap('Walk', 'Search');
  await fireEvent.changeText(screen.getByPlaceholderText('Search'), 'gO');
  expect(screen.queryByText('Boats')).toBeNull();
  await tap('Gone');
  expect(heard()).toEqual([]);
  await tap('Cancel', 'Walk', 'Save');
  expect([heard(), getNames().length]).toEqual([[], 2]);
  await tap('Next');
  expect(onSaveRingerSettings.mock.calls[0]?.[0].alarmRingtone).toEqual({
    label: 'Walk',
    value: '/walk.mp3',
    type: 'music',
  });
});

test.each([
  ['there is none', 'granted', 'No music files found.'],
  ['the phone does not let the app read it', 'blocked', /storage permission is denied/],
])('the page of the ringtones stays when the user wants music and %s', async (_, permission, message) => {
  phone.permission = permission;
  const { getNames } = await openSettings();
  await tap('Alarm Ringtone', 'Pick music from phone');
  expect(store.getState().progress).toEqual({
    state: 'error',
    message: expect.stringMatching(message),
    closeable: true,
  });
  expect(getNames()).toHaveLength(3);
});

test('a button does not go on to offer a pause when its music is gone', async () => {
  await openSettings({ alarmRingtone: gone });
  await tap('Play Ringtone');
  expect(screen.getByLabelText('Play Ringtone')).toBeTruthy();
});

test('an iPhone leaves what it cannot set, and rings although it is muted once it may', async () => {
  system.os = 'ios';
  const { onSaveRingerSettings, getNames } = await openSettings({ criticalAlerts: false, autoSnoozeCount: 5 });
  const turn = (label: string, isOn: boolean) =>
    act(async () => void fireEvent(screen.getByLabelText(label), 'valueChange', isOn));
  const isOn = (label: string): unknown => screen.getByLabelText(label).props.value;
  expect(screen.queryByText(/^(Volume|Vibrate|Ringtone Duration|Announce.*)$/)).toBeNull();
  expect(screen.getByText(/10 minutes, 2 times/)).toBeTruthy();
  await turn('Ring on Silent', true);
  expect(isOn('Ring on Silent')).toBe(false);
  await tap('Cancel', 'Alarm will not ring when your phone is muted.');
  await turn('Critical Alerts', true);
  expect([isOn('Critical Alerts'), screen.queryByLabelText('Volume')]).toEqual([false, null]);
  await tap('Cancel');

  phone.mayBeCritical = true;
  await turn('Critical Alerts', true);
  const move = (actionName: string) =>
    fireEvent(screen.getByLabelText('Volume'), 'accessibilityAction', { nativeEvent: { actionName } });
  for (let steps = 0; steps < 9; steps += 1) {
    await move('decrement');
  }
  await move('increment');
  await tap('Next');
  expect(screen.getByText(/20% volume/)).toBeTruthy();
  await tap('Next');
  expect(getNames()).toEqual(['HomeTabs']);
  const saved = { ...settings, autoSnoozeCount: 5, criticalAlerts: true, criticalAlertsVolume: 20 };
  expect(onSaveRingerSettings.mock.calls).toEqual([[saved]]);
});
