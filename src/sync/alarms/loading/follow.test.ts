import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { createTestAlarm } from '../../../model/testing/alarms';
import { closeBackend, idOf, openPhone, openUser, startBackend, type TestBackend } from '../../testing/phone';
import type * as reads from './changesByRead';

vi.mock('./changesByRead', async (load) => {
  const original = await load<typeof reads>();
  const getChangesByRead: typeof original.getChangesByRead = (state, alarmId, ...rest) => {
    if (alarmId === '-odd') {
      throw new Error('Odd');
    }
    return original.getChangesByRead(state, alarmId, ...rest);
  };
  return { ...original, getChangesByRead };
});

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => closeBackend(backend));

test('an alarm that cannot be read keeps no other from ringing on a new phone', async () => {
  const phone = await openUser(backend, 'Anna');
  const creator = idOf(phone);
  for (const id of ['-odd', '-work']) {
    phone.store.dispatch(phone.sync.addAlarm(createTestAlarm({ id, creator })));
  }
  await vi.waitFor(() => expect(phone.store.getState().pendingActions.pendingActions).toEqual([]));
  const { deviceUid } = phone.storage.texts;
  await phone.close();

  const emptied = await openPhone(backend, { deviceUid, uid: creator });
  const areSet = emptied.sync.whenAlarmsAreSet();
  await emptied.openHome();
  await areSet;
  expect([...emptied.alarmClock.rings.keys()]).toEqual(['-work']);
});
