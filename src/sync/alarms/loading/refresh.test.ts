import { afterAll, expect, test, vi } from 'vitest';
import { createTestAlarm } from '../../../model/testing/alarms';
import { closeBackend, idOf, openUser, startBackend } from '../../testing/phone';

const MINUTE = 60_000;

const backend = await startBackend();
afterAll(() => closeBackend(backend));

test('a refresh sets what the phone has lost, takes away what is no alarm, and leaves a snooze of which only it knows', async () => {
  const anna = await openUser(backend, 'Anna');
  const { store, sync, alarmClock } = anna;
  const { rings, snoozes } = alarmClock;
  const now = Math.floor(Date.now() / MINUTE) * MINUTE;
  const hasRung = { creator: idOf(anna), date: now - 3 * MINUTE };
  const alarm = createTestAlarm({ id: '-snoozed', ...hasRung });
  store.dispatch(sync.addAlarm(alarm));
  store.dispatch(sync.addAlarm(createTestAlarm({ id: '-untold', ...hasRung })));
  store.dispatch(sync.keepSnooze(alarm, { start: now, length: 9 * MINUTE }));
  await vi.waitUntil(() => store.getState().pendingActions.pendingActions.length === 0);
  const held = { rings: new Map(rings), snoozes: new Map(snoozes) };
  expect([...held.rings.keys(), ...held.snoozes.keys()]).toEqual(['-snoozed', '-untold', '-snoozed']);

  rings.delete('-snoozed');
  snoozes.clear();
  for (const id of ['-untold', '-nowhere']) snoozes.set(id, Object(held.snoozes.get('-snoozed')));
  const taken = [rings, snoozes].flatMap((kept) => [vi.spyOn(kept, 'delete'), vi.spyOn(kept, 'clear')]);
  await store.dispatch(sync.refreshAlarms());

  expect([rings.get('-snoozed'), snoozes.get('-snoozed')]).toEqual([
    held.rings.get('-snoozed'),
    held.snoozes.get('-snoozed'),
  ]);
  await vi.waitUntil(() => !snoozes.has('-nowhere'));
  expect([...snoozes.keys()].toSorted()).toEqual(['-snoozed', '-untold']);
  // Whoever ends the app while something that should ring is away oversleeps.
  expect(new Set(taken.flatMap(({ mock }) => mock.calls.map(([id]) => id)))).toEqual(new Set(['-nowhere']));
});
