import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createAlarmObject } from '../../model/alarm/storedForm';
import type { UserSettings } from '../../model/records/user';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setConnectionStatus } from '../../state/actions/appState';
import { toggleCategorizedAlarmView } from '../../state/actions/userSettings';
import { ringerSettingsSelector } from '../../state/selectors/settings';
import {
  closeBackend,
  idOf,
  openPhone,
  openUser,
  startBackend,
  type TestBackend,
  type TestPhone,
} from '../testing/phone';

let backend: TestBackend;
let phone: TestPhone;
beforeEach(async () => {
  backend = await startBackend();
  phone = await openPhone(backend);
  await phone.store.dispatch(phone.sync.continueWithoutRegistration());
  await connect(phone);
});
afterEach(() => closeBackend(backend));

async function connect({ store, sync }: TestPhone): Promise<void> {
  store.dispatch(setConnectionStatus(true));
  await store.dispatch(sync.authenticateUser());
}

const chosen = {
  ringParticipantAlarmsByDefault: false,
  ringOnEarphoneOnly: true,
  gestureToDismissAnAlarm: 'slide',
  specifyTimezoneForAlarm: true,
  graduallyIncreaseVolume: false,
  webColorScheme: 'dark',
} as const;
const notificationSettings = {
  alarmsfromOthersNotifications: true,
  alarmAcknowledgementNotifications: false,
  alarmChatNotifictions: true,
  groupNotifications: true,
  sharedAlarmNotifications: true,
  quorelWebNotifications: true,
  systemNotifications: true,
};

const sound = { volume: 20, vibrate: false, autoSnooze: false };

/** What a phone with an empty store learns of the user's settings. */
async function readOnNextPhone(): Promise<UserSettings> {
  const { deviceUid, phoneId } = phone.storage.texts;
  const next = await openPhone(backend, { reducerVersion: '4.0', deviceUid, phoneId, uid: phone.GlobalConfig.uid });
  await connect(next);
  const { loadUserSettings } = await import('./userSettings');
  await next.store.dispatch(loadUserSettings());
  return next.store.getState().userSettings;
}

test.each([[true], [false]])(
  'every setting outlives a restart and, but for the theme, reaches the next phone; changed while connected: %s',
  async (isOnline) => {
    const { store, alarmClock } = phone;
    const { changeSetting } = await import('./settingChanges');
    const { updateGlobalAlarmRingerSettings } = await import('./ringerSettings');
    const { updateColorScheme } = await import('./appearance');
    phone.setNetwork(isOnline);
    store.dispatch(updateColorScheme('dark'));
    store.dispatch(updateGlobalAlarmRingerSettings({ ...ringerSettingsSelector(store.getState()), ...sound }));
    store.dispatch(changeSetting('notificationSettings', notificationSettings));
    for (const name of Object.keys(chosen) as (keyof typeof chosen)[]) {
      store.dispatch(changeSetting(name, chosen[name]));
      store.dispatch(changeSetting(name, chosen[name])); // a second tap on a switch that has not turned yet
    }
    expect(alarmClock.calls).toEqual(
      expect.arrayContaining([
        'updateRingOnEarphoneOnlyPreferences',
        'updateGestureToDismissAnAlarmPreferences',
        'updateGraduallyIncreaseVolumePreferences',
      ]),
    );

    await phone.persistor.written();
    await phone.close();
    const again = await openPhone(backend, { ...phone.storage.texts, uid: phone.GlobalConfig.uid });
    const synced = { ...chosen, ...sound, notificationSettings };
    expect(again.store.getState().userSettings).toMatchObject({ ...synced, colorScheme: 'dark' });
    expect(again.storage.texts.colorScheme).toBe('dark');

    await connect(again);
    await again.store.dispatch(again.sync.handlePendingActions());
    expect(again.store.getState().pendingActions.softPendingActions).toEqual([]);
    expect(await readOnNextPhone()).toMatchObject({ ...synced, colorScheme: 'autoLight' });
  },
);

test('a setting changed while older ones are on their way from the backend stays changed', async () => {
  const { changeSetting } = await import('./settingChanges');
  const { loadUserSettings } = await import('./userSettings');
  await backend.services.db
    .ref(`userSettings/${phone.GlobalConfig.uid}`)
    .set({ ringOnEarphoneOnly: false, volume: 40 });
  const { store } = phone;
  const loading = store.dispatch(loadUserSettings());
  phone.setNetwork(false);
  store.dispatch(changeSetting('ringOnEarphoneOnly', true));
  await loading;
  expect(store.getState().userSettings.ringOnEarphoneOnly).toBe(true);

  phone.setNetwork(true);
  const again = store.dispatch(loadUserSettings());
  store.dispatch(changeSetting('gestureToDismissAnAlarm', 'slide'));
  await again;
  const expected = { ringOnEarphoneOnly: true, gestureToDismissAnAlarm: 'slide', volume: 40 };
  expect(store.getState().userSettings).toMatchObject(expected);
});

test('an open app learns what another client has set as soon as it has a new line', async () => {
  const volume = () => phone.store.getState().userSettings.volume;
  await phone.openHome();
  await backend.services.db.ref(`userSettings/${idOf(phone)}`).update({ volume: 30 });
  phone.setLine(false);
  await vi.waitUntil(() => !phone.store.getState().appState.isConnected);
  phone.setLine(true);
  await vi.waitUntil(() => volume() === 30);
});

test('what is changed offline leaves the settings that were changed in the browser meanwhile', async () => {
  const { changeSetting } = await import('./settingChanges');
  const { updateGlobalAlarmRingerSettings } = await import('./ringerSettings');
  const { store, sync } = phone;
  const sounds = (changes: object) =>
    store.dispatch(updateGlobalAlarmRingerSettings({ ...ringerSettingsSelector(store.getState()), ...changes }));
  const notices = (changes: object) =>
    store.dispatch(
      changeSetting('notificationSettings', { ...store.getState().userSettings.notificationSettings, ...changes }),
    );
  phone.setNetwork(false);
  sounds({ volume: 20 });
  sounds({ autoSnooze: false });
  notices({ groupNotifications: false });
  notices({ systemNotifications: false });
  await backend.services.db.ref(`userSettings/${idOf(phone)}`).update({
    vibrate: false,
    'notificationSettings/alarmChatNotifictions': false,
  });
  await connect(phone);
  await store.dispatch(sync.handlePendingActions());
  expect(await readOnNextPhone()).toMatchObject({
    volume: 20,
    autoSnooze: false,
    vibrate: false,
    notificationSettings: {
      alarmChatNotifictions: false,
      groupNotifications: false,
      systemNotifications: false,
      sharedAlarmNotifications: true,
    },
  });
});

test('an alarm arrives with a sound of which another release has stored more', async () => {
  const { loadUserSettings } = await import('./userSettings');
  const { getDefaultRingerSettings } = await import('../../model/alarm/ringerSettings');
  const { db } = backend.services;
  const alarmRingtone = { label: 'Melody', value: 'melody', type: 'inbuilt' };
  await db.ref(`userSettings/${idOf(phone)}`).set({ alarmRingtone: { ...alarmRingtone, artist: 'x' } });
  await phone.store.dispatch(loadUserSettings());
  const ringerSettings = getDefaultRingerSettings();
  expect(ringerSettings.alarmRingtone).toEqual(alarmRingtone);
  phone.store.dispatch(phone.sync.addAlarm(createTestAlarm({ creator: idOf(phone), ringerSettings })));
  await phone.store.dispatch(phone.sync.handlePendingActions());
  expect((await db.ref('alarms/alarm-1/ringerSettings').get()).val()).toEqual(ringerSettings);
});

test('a second account on a phone that was set to silence hears alarms as on a new one', async () => {
  const used = await openUser(backend, 'Anna');
  const { changeSetting } = await import('./settingChanges');
  const { followTimeFormat } = await import('./timeFormat');
  const { updateGlobalAlarmRingerSettings } = await import('./ringerSettings');
  const { getDefaultRingerSettings } = await import('../../model/alarm/ringerSettings');
  const ofNewAlarms = getDefaultRingerSettings();
  const { store, alarmClock } = used;
  const silence = { vibrate: false, volume: 0, ringtoneDuration: 1000, ringOnVibrate: false, announceAlarmName: true };
  store.dispatch(updateGlobalAlarmRingerSettings({ ...ringerSettingsSelector(store.getState()), ...silence }));
  store.dispatch(changeSetting('ringParticipantAlarmsByDefault', false));
  store.dispatch(changeSetting('ringOnEarphoneOnly', true));
  store.dispatch(toggleCategorizedAlarmView());
  await store.dispatch(used.sync.endSession());
  await store.dispatch(followTimeFormat()); // by the home screen, which goes last
  used.leaveHome();
  expect(getDefaultRingerSettings()).toEqual(ofNewAlarms);
  expect(alarmClock.preferences).toMatchObject({
    Vibrate: [true],
    Volume: [80],
    RingtoneDuration: [60_000],
    RingOnVibrate: [true],
    AnnounceAlarmName: [false],
    RingOnEarphoneOnly: [false],
    TimeFormat: ['12Hour'],
  });
  await store.dispatch(used.sync.continueWithoutRegistration());
  await used.openHome();

  const phones = [used, await openUser(backend, 'Fay')];
  const people = phones.map((one) => createTestParticipant(idOf(one), { order: 1 }));
  const alarm = createTestAlarm({ creator: 'carla', backupContacts: people });
  await backend.services.db.ref().update({
    'alarms/alarm-1': createAlarmObject(alarm),
    ...Object.fromEntries(people.map(({ id }) => [`userInfos/${id}/backupForAlarms/alarm-1`, alarm.date])),
  });
  const hear = () => phones.map((one) => ({ ...one.alarmClock.rings.get('alarm-1'), uid: '', username: '' }));
  await vi.waitUntil(() => hear().every(({ fireDate }) => fireDate));
  const [onUsed, onNew] = hear();
  expect(onUsed).toEqual(onNew);
  const [settings, newSettings] = phones.map((one) => one.store.getState().userSettings);
  expect(settings).toEqual({ ...newSettings, categorizedAlarmView: false });
  phones.forEach((one) => one.leaveHome());
});
