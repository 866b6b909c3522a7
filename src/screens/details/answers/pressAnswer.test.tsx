import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../../core/GlobalConfig';
import { getOwnNextRing } from '../../../model/alarm/currentOccurrence';
import { getStanding } from '../../../model/answers/standing';
import { createTestAlarm } from '../../../model/testing/alarms';
import { setWorld } from '../../../model/testing/world';
import { updateAlarms } from '../../../state/actions/alarms';
import { configureStore } from '../../../state/store';
import { createMemoryStorage } from '../../../state/testing/memoryStorage';
import { pressAnswer } from './pressAnswer';

vi.mock('../../../platform/network', () => ({ network: { isConnected: async () => false } }));

afterEach(() => {
  GlobalConfig.uid = undefined;
  vi.restoreAllMocks();
});

test('an alarm that a wrong clock rang rings once more if that was put right before the answer', async () => {
  setWorld('2026-06-09T21:00+02:00');
  GlobalConfig.uid = 'anna';
  const { store, persistor } = configureStore({ storage: createMemoryStorage() });
  await persistor.restored;
  const alarm = { ...createTestAlarm(), backupContacts: [], backupGroup: null, recipient: null };
  store.dispatch(updateAlarms([alarm]));
  const occurrence = Date.parse('2026-06-10T08:00+02:00');
  const standing = getStanding({ alarm, occurrence, acknowledgements: {}, rangAt: occurrence });
  store.dispatch(pressAnswer('Done', { alarm, standing, onClose() {} }));
  const { alarmAcknowledgements } = store.getState().alarmActions;
  expect(alarmAcknowledgements[alarm.id]).toMatchObject({ '2026-06-10 08:00': { anna: [{ response: 'Done' }] } });
  expect(getOwnNextRing(alarm, alarmAcknowledgements)?.date).toBe(occurrence);
});
