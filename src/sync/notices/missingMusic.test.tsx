import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { getDefaultRingerSettings } from '../../model/alarm/ringerSettings';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { addLocalAlarm } from '../../state/actions/alarms';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import { setUserSettings } from '../../state/actions/userSettings';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { toasts } from '../../ui/dialogs/toastList';
import { replaceMissingMusic, replaceMissingMusicOfAlarm } from './missingMusic';

vi.mock('../../platform/phone', () => {
  const AudioManager = { checkIfFileExists: async (path: string) => path === '/there.mp3' };
  return { modules: { AudioManager }, on: () => () => {} };
});

afterEach(() => {
  GlobalConfig.uid = undefined;
  toasts.getItems().forEach(toasts.remove);
});

test.each([
  ['/there.mp3', '/there.mp3', 0],
  ['/gone.mp3', GlobalConfig.defaultAlarmRingtone.value, 1],
])(
  '%s is looked for, and replaced where it is gone: for all alarms, an own one and one of others',
  async (value, expected, told) => {
    GlobalConfig.uid = 'anna';
    const { store } = configureStore({ storage: createMemoryStorage() });
    const alarmRingtone = { label: 'Song', value, type: 'music' } as const;
    const ringerSettings = { ...getDefaultRingerSettings(), alarmRingtone, volume: 30 };
    const me = createTestParticipant('anna', { ringerSettings });
    store.dispatch(setUserSettings(ringerSettings));
    store.dispatch(addLocalAlarm(createTestAlarm({ id: 'own', creator: 'anna', ringerSettings })));
    store.dispatch(addBackupAlarm('bens', createTestAlarm({ id: 'bens', creator: 'ben', backupContacts: [me] })));

    await store.dispatch(replaceMissingMusic());
    for (const id of ['own', 'bens']) {
      await store.dispatch(replaceMissingMusicOfAlarm(id, ringerSettings));
    }
    const { alarms, backupAlarms, userInfo, userSettings } = store.getState();
    const ringing = [
      userSettings,
      alarms.alarms[0]?.ringerSettings,
      backupAlarms.alarms[0]?.backupContacts?.[0]?.ringerSettings,
    ];
    for (const settings of ringing) {
      expect(settings).toMatchObject({ alarmRingtone: { value: expected }, volume: 30 });
    }
    expect([userInfo.systemAlerts.length, toasts.getItems().length]).toEqual([told, 2 * told]);
  },
);
