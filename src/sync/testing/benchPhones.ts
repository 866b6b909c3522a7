import { connect, createServer } from 'node:net';
import { expect, test, vi } from 'vitest';
import { MSEC_IN_DAY, MSEC_IN_MINUTE } from '../../core/constants/alarm';
import { getOccurrenceTimeString } from '../../model/alarm/occurrenceKey';
import { createAlarmObject } from '../../model/alarm/storedForm';
import type { Alarm } from '../../model/records/alarm';
import { session } from '../../model/session';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { createAlarm, report } from '../../state/bench';
import { closeBackend, openPhone, startBackend, type TestBackend, type TestPhone } from './phone';

const COUNT = 500;
const ROUNDS = 30;

const idOf = ({ GlobalConfig }: TestPhone) => GlobalConfig.uid ?? '';

/** Asks at every turn: `vi.waitUntil` would add up to its interval. */
async function waitFor(isDone: () => boolean): Promise<void> {
  while (!isDone()) {
    await new Promise(setImmediate);
  }
}

/** In milliseconds, as is all below. `work`: without the time that other programs took, for a limit that always holds. */
type Time = { passed: number; work: number };

async function measure(step: () => Promise<void>): Promise<Time> {
  const start = performance.now();
  const before = process.threadCpuUsage();
  await step();
  const { user, system } = process.threadCpuUsage(before);
  return { passed: performance.now() - start, work: (user + system) / 1000 };
}

/** Reports the median. Gives the median of the work: other programs can hold up a few rounds, but not most. */
async function repeat(what: string, step: (round: number) => Promise<void>): Promise<number> {
  const times: Time[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    times.push(await measure(() => step(round)));
  }
  times.sort((a, b) => a.passed - b.passed);
  report(what, times[ROUNDS / 2]?.passed ?? NaN, 'ms');
  report(`the slowest of ${ROUNDS}`, times.at(-1)?.passed ?? NaN, 'ms');
  return times.map(({ work }) => work).toSorted((a, b) => a - b)[ROUNDS / 2] ?? NaN;
}

function list(creator: string, participant: string): Alarm[] {
  const backupContacts = [createTestParticipant(participant, { order: 1 })];
  return Array.from({ length: COUNT }, (_, place) => createAlarm(`${creator}-${place}`, { creator, backupContacts }));
}

test('two phones with 500 own alarms and 500 of others', { timeout: 120_000 }, async () => {
  const backend = await startBackend();
  const anna = await openPhone(backend);
  await anna.store.dispatch(anna.sync.continueWithoutRegistration());
  const ben = await openPhone(backend);
  await ben.store.dispatch(ben.sync.continueWithoutRegistration());

  for (const [creator, other] of [
    [idOf(anna), idOf(ben)],
    [idOf(ben), idOf(anna)],
  ] as const) {
    const alarms = list(creator, other);
    const index = Object.fromEntries(alarms.map(({ id, date }) => [id, date]));
    await backend.services.db.ref().update({
      ...Object.fromEntries(alarms.map((alarm) => [`alarms/${alarm.id}`, createAlarmObject(alarm)])),
      [`userInfos/${creator}/alarms`]: index,
      [`userInfos/${other}/backupForAlarms`]: index,
      [`userInfos/${creator}/timezone`]: session.timezone(), // they are no new users
      [`connections/${creator}/${other}`]: { name: 'Friend', mobileNumber: '', countryCode: '' },
    });
  }

  const hasAllRings = (phone: TestPhone) => phone.alarmClock.rings.size === 2 * COUNT;
  const first = await measure(async () => {
    void anna.openHome();
    await waitFor(() => hasAllRings(anna));
  });
  report('a new phone opens, until the last of 1,000 rings is set', first.passed, 'ms');
  await vi.waitUntil(() => anna.store.getState().alarms.existingAlarmsLoaded);
  await anna.persistor.written();
  await anna.close();

  const again = await openPhone(backend, { ...anna.storage.texts, uid: idOf(anna) });
  const later = await measure(async () => {
    void again.openHome();
    await waitFor(() => hasAllRings(again));
  });
  report('a phone that has them opens, until the last ring is set', later.passed, 'ms');
  await vi.waitUntil(() => again.store.getState().alarms.existingAlarmsLoaded);
  await ben.openHome();

  const workOfSave = await repeat('"Save" on one phone, until the other has set its ring', async (round) => {
    const id = `-new-${round}`;
    const alarm = createAlarm(id, { creator: idOf(again), backupContacts: [createTestParticipant(idOf(ben))] });
    again.store.dispatch(again.sync.addAlarm(alarm));
    await waitFor(() => ben.alarmClock.rings.has(id));
  });
  await ben.store.dispatch(ben.sync.loadLatestConversationMessagesForAlarm('-new-0'));
  const countMessages = () => ben.store.getState().conversations.alarms['-new-0']?.messages?.length ?? 0;
  await repeat('a chat message, until the other phone has it', async (round) => {
    again.store.dispatch(again.sync.addMessageToAlarmConversation('-new-0', { text: 'On my way' }));
    await waitFor(() => countMessages() > round);
  });
  const settle = async (id: string): Promise<void> => {
    ben.alarmClock.sounding.add(id);
    void again.store.dispatch(again.sync.markAlarmAsAcknowledged(id));
    await waitFor(() => !ben.alarmClock.sounding.has(id));
  };
  const workOfDone = await repeat('"Done" on one phone, until the other is silent', (round) => settle(`-new-${round}`));
  ben.leaveHome();
  const workWhenClosed = await repeat('the same in the background', (round) => settle(`${idOf(again)}-${round}`));
  await closeBackend(backend);

  // Several times what they take: on a busy machine all work is slower, too.
  expect(Math.max(first.work, later.work)).toBeLessThan(5000);
  expect(Math.max(workOfSave, workOfDone, workWhenClosed)).toBeLessThan(300);
});

/** The same backend behind another port, which counts what phones get from its database. */
async function meter({ port, ...backend }: TestBackend) {
  const counted = { bytes: 0 };
  const server = createServer((phone) => {
    const line = connect(port, 'localhost');
    // Signing in goes over HTTP, the database over a line of its own.
    line.on('data', (data) => (counted.bytes += String(data.subarray(0, 12)) === 'HTTP/1.1 200' ? 0 : data.length));
    phone.on('error', () => line.destroy()).pipe(line);
    line.on('error', () => phone.destroy()).pipe(phone);
  }).unref();
  await new Promise<void>((done) => server.listen(0, done));
  const address = server.address();
  return { backend: { ...backend, port: typeof address === 'object' && address ? address.port : 0 }, counted };
}

test('a start after three years of forty daily alarms, each answered daily', { timeout: 120_000 }, async () => {
  const backend = await startBackend();
  const anna = await openPhone(backend);
  await anna.store.dispatch(anna.sync.continueWithoutRegistration());
  const uid = idOf(anna);
  await anna.close();
  const { db } = backend.services;
  const newKey = (): string => db.ref().push().key ?? '';
  for (let place = 1; place <= 40; place += 1) {
    const date = Date.now() - 3 * 365 * MSEC_IN_DAY - place * 20 * MSEC_IN_MINUTE;
    const creatorTimezone = session.timezone();
    const alarm = createTestAlarm({ id: newKey(), creator: uid, date, creatorTimezone, preReminderDuration: 0 });
    const answers = Array.from({ length: 3 * 365 + 1 }, (_, day) => {
      const occurrence = date + day * MSEC_IN_DAY;
      const answer = { timestamp: occurrence + 60_000, response: 'Done' };
      return [getOccurrenceTimeString(occurrence, 0, creatorTimezone), { [uid]: { [newKey()]: answer } }];
    });
    await db.ref().update({
      [`alarms/${alarm.id}`]: createAlarmObject(alarm),
      [`userInfos/${uid}/alarms/${alarm.id}`]: date,
      [`userInfos/${uid}/timezone`]: creatorTimezone,
      [`alarmActions/${alarm.id}/alarmAcknowledgements`]: Object.fromEntries(answers),
    });
  }

  let texts: Record<string, string | undefined> = { deviceUid: anna.storage.texts.deviceUid };
  for (const what of ['a new phone', 'a phone that has them']) {
    const metered = await meter(backend);
    const phone = await openPhone(metered.backend, { ...texts, uid });
    await phone.openHome();
    await vi.waitUntil(phone.sync.isAppDataLoaded, 10_000);
    await phone.store.dispatch(phone.sync.checkLine()); // all that it has asked for has arrived
    expect(phone.alarmClock.rings.size).toBe(40);
    await phone.persistor.written();
    await phone.close();
    texts = phone.storage.texts;
    const size = metered.counted.bytes / 1024;
    report(`three years of forty answers a day: ${what} downloads`, size, 'KB');
    expect(size).toBeLessThan(200);
  }
  await closeBackend(backend);
});
