import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { getOccurrenceTimeString } from '../../../model/alarm/occurrenceKey';
import { createAlarmObject } from '../../../model/alarm/storedForm';
import type { Alarm } from '../../../model/records/alarm';
import { createTestAlarm } from '../../../model/testing/alarms';
import {
  closeBackend,
  idOf,
  openPhone,
  openUser,
  startBackend,
  type TestBackend,
  type TestPhone,
} from '../../testing/phone';

const DAY = 86_400_000;
/** Two hours ago, and at the same time on each day before. */
const today = Math.floor(Date.now() / 60_000 - 120) * 60_000;
const daysAgo = (days: number) => getOccurrenceTimeString(today - days * DAY, 0, 'UTC');

let backend: TestBackend;
let anna: TestPhone;
let daily: Alarm;
/** Two years ago. */
let ended: Alarm;

const lastSwitch = { timestamp: 2, status: true };
const write = (changes: object) => backend.services.db.ref().update(changes);
const answer = ({ id, creator }: Alarm, days: number, response = 'Done') => ({
  [`alarmActions/${id}/alarmAcknowledgements/${daysAgo(days)}/${creator}/-k`]: { timestamp: 1, response },
});
const save = (alarm: Alarm) => ({
  [`alarms/${alarm.id}`]: JSON.parse(JSON.stringify(createAlarmObject(alarm))),
  [`userInfos/${alarm.creator}/alarms/${alarm.id}`]: alarm.date,
});
const storedAnswers = ({ id }: Alarm) =>
  Object.keys(anna.store.getState().alarmActions.alarmAcknowledgements[id] ?? {}).toSorted();

/** Anna's phone is switched on again. `texts`: what it has stored. */
async function reopen(texts: Record<string, string | undefined>): Promise<void> {
  await anna.close();
  anna = await openPhone(backend, { ...texts, uid: idOf(anna) });
  await anna.openHome();
}

/** Both alarms have rung each day, and were answered for a year. */
beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  const common = { creator: idOf(anna), date: today - 1200 * DAY, creatorTimezone: 'UTC' };
  daily = createTestAlarm({ ...common, id: '-daily' });
  ended = createTestAlarm({ ...common, id: '-ended', endDate: today - 730 * DAY });
  const answers = Array.from({ length: 365 }, (_, days) => ({
    ...answer(daily, days + 2),
    ...answer(ended, days + 730),
  }));
  anna.leaveHome();
  await write(Object.assign({}, save(daily), save(ended), ...answers));
  await write({ 'alarmActions/-daily/alarmStatusChanges': { b: { timestamp: 1, status: false }, a: lastSwitch } });
});

afterAll(() => closeBackend(backend));

test('a new phone reads the answers of four weeks, or from the last occurrence on, and the last switch', async () => {
  const { deviceUid } = anna.storage.texts;
  await reopen({ deviceUid });
  expect(storedAnswers(ended)).toEqual([daysAgo(731), daysAgo(730)]);
  // It would be left on if its last occurrence was missed.
  await vi.waitUntil(async () => (await backend.services.db.ref('alarms/-ended/status').get()).val() === false);
  expect(storedAnswers(daily)).toEqual(expect.arrayContaining([daysAgo(27), daysAgo(2)]));
  expect(storedAnswers(daily)).not.toContain(daysAgo(30));
  expect(anna.store.getState().alarmActions.alarmStatusChanges).toEqual({ '-daily': [lastSwitch] });
});

test('switches that the phone hears of stay for a history without a line', async () => {
  const off = { timestamp: 3, status: false };
  await write({ 'alarmActions/-daily/alarmStatusChanges/c': off });
  await vi.waitFor(() =>
    expect(anna.store.getState().alarmActions.alarmStatusChanges['-daily']).toEqual([lastSwitch, off]),
  );
});

test('a late answer arrives, and older ones stay on the phone where they were given until it starts anew', async () => {
  const { store, sync } = anna;
  await write(answer(daily, 1));
  await vi.waitUntil(() => storedAnswers(daily).includes(daysAgo(1)));

  store.dispatch(sync.setPastAlarmOccurrenceResponse(daily, today - 500 * DAY, Date.now(), 'Done'));
  await vi.waitUntil(() => store.getState().pendingActions.pendingActions.length === 0);
  await write(answer(daily, 0));
  await vi.waitUntil(() => storedAnswers(daily).includes(daysAgo(0)));
  const kept = storedAnswers(daily);
  expect(kept).toContain(daysAgo(500));

  anna.leaveHome();
  await write(Object.fromEntries(Object.keys(answer(daily, 0)).map((place) => [place, null]))); // taken back elsewhere
  await anna.receive({ type: 'alarmUnacknowledged', alarmId: daily.id });
  expect(storedAnswers(daily)).toEqual(kept.filter((occurrence) => occurrence !== daysAgo(0)));
  await anna.persistor.written();
  await reopen(anna.storage.texts);
  expect(storedAnswers(daily)).toEqual(
    kept.filter((occurrence) => occurrence > daysAgo(35) && occurrence !== daysAgo(0)),
  );
});

test('an alarm that now ended long ago brings the answer to what is its last occurrence', async () => {
  await write({ 'alarms/-daily/endDate': today - 100 * DAY, 'alarms/-daily/lastUpdatedAt': Date.now() });
  await vi.waitUntil(() => storedAnswers(daily).includes(daysAgo(100)));
});
