import { signOut } from 'firebase/auth';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Alarm } from '../../../model/records/alarm';
import { createTestAlarm } from '../../../model/testing/alarms';
import { removeLocalAlarm } from '../../../state/actions/alarms';
import { closeBackend, openPhone, startBackend, type TestBackend, type TestPhone } from '../../testing/phone';

let backend: TestBackend;
let anna: TestPhone;

beforeAll(async () => {
  backend = await startBackend();
  anna = await openPhone(backend);
  await anna.store.dispatch(anna.sync.continueWithoutRegistration());
  await anna.openHome();
});
afterAll(() => closeBackend(backend));

const uid = () => anna.GlobalConfig.uid ?? '';
const ringing = () => [...anna.alarmClock.rings.keys()].toSorted();
const storedIds = () => anna.store.getState().alarms.alarms.map(({ id }) => id);

async function add(changes: Partial<Alarm>): Promise<string> {
  const { store, sync } = anna;
  const alarm = createTestAlarm({ creator: uid(), date: Date.now() + 3_600_000, ...changes });
  store.dispatch(sync.addAlarm(alarm));
  await vi.waitUntil(() => store.getState().pendingActions.pendingActions.length === 0);
  // Until the backend's copy is here the phone takes its own for the only one.
  await vi.waitUntil(() =>
    store.getState().alarms.alarms.some(({ id, persistedOnline }) => id === alarm.id && persistedOnline !== false),
  );
  return alarm.id;
}

/** The phone goes on ringing for an alarm that the store has lost. */
function loseRecord(alarmId: string): void {
  const ring = anna.alarmClock.rings.get(alarmId);
  anna.leaveHome();
  anna.store.dispatch(removeLocalAlarm(alarmId));
  if (ring) {
    anna.alarmClock.rings.set(alarmId, ring);
  }
}

test('after an update that empties the store rings stay, until all alarms are loaded and some are no more', async () => {
  const kept = await add({ id: '-still-there' });
  const gone = await add({ id: '-gone' });
  const rings = new Map(anna.alarmClock.rings);
  await anna.persistor.written();
  await anna.close();
  await backend.services.db.ref().update({ [`alarms/${gone}`]: null, [`userInfos/${uid()}/alarms/${gone}`]: null });

  anna = await openPhone(backend, { ...anna.storage.texts, uid: uid(), reducerVersion: 'earlier' });
  rings.forEach((ring, id) => anna.alarmClock.rings.set(id, ring));
  await anna.receive({ type: 'newAlarmMessage', alarmId: '-another' });
  expect(storedIds()).toEqual([]);
  expect(ringing()).toEqual([...rings.keys()].toSorted());

  await anna.openHome();
  await vi.waitUntil(() => !ringing().includes(gone));
  expect(ringing()).toContain(kept);
  expect(storedIds()).toContain(kept);
  anna.store.dispatch(anna.sync.deleteAlarm(kept));
});

test('a ring without an alarm ends only once the backend does not know the alarm either', async () => {
  const lost = await add({ id: '-lost' });
  const kept = await add({ id: '-kept' });
  const deleted = await add({ id: '-deleted', creationMode: 'quickAlarm' });
  loseRecord(lost);
  const [ring] = anna.alarmClock.rings.values();
  if (ring) {
    anna.alarmClock.rings.set('-nowhere', ring);
  }
  const { db } = backend.services;
  await db
    .ref()
    .update({ [`userInfos/${uid()}/deletedAlarms`]: { [deleted]: 1, [kept]: 1 }, [`alarms/${deleted}`]: null });

  await anna.store.dispatch(anna.sync.removeLeftovers());
  expect(ringing()).toEqual([kept, lost].toSorted());
  expect(storedIds()).toEqual(expect.arrayContaining([kept, lost]));
  expect(storedIds()).not.toContain(deleted);

  loseRecord(lost);
  await signOut(anna.auth); // from now on the backend refuses what it reads
  await anna.store.dispatch(anna.sync.removeLeftovers());
  expect(ringing()).toContain(lost);
});
