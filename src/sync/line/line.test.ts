import { onDisconnect, onValue, ref } from 'firebase/database';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { MSEC_IN_HOUR } from '../../core/constants/alarm';
import { waitForTime } from '../../core/Utils';
import type { Stop } from '../../platform/services';
import { openBadLine } from '../testing/badLine';
import { hurryTime } from '../testing/fastTime';
import { closeBackend, closePhones, openPhone, startBackend, type TestBackend } from '../testing/phone';

let backend: TestBackend;
let slowDown: Stop = () => {};

beforeAll(async () => {
  backend = await startBackend();
});
afterEach(() => slowDown());
afterAll(async () => {
  await closePhones();
  await closeBackend(backend);
});

test.each([2, 4, 12])('who comes back to the app every %i s connects, though each way takes 3 s', async (pause) => {
  slowDown = hurryTime();
  const line = await openBadLine(backend, 3000);
  const { store, database, sync } = await openPhone(line.backend);
  (await import('../../cloud/keepTrying')).keepTrying(database);
  const answers: boolean[] = [];
  for (let time = 0; time < 60 && !answers.includes(true); time += pause) {
    void store.dispatch(sync.checkLine()).then((isThere) => answers.push(isThere));
    await waitForTime(pause * 1000);
  }
  expect(answers).toContain(true);
});

test('a phone whose network does not lead to the backend counts as offline, until it does', async () => {
  slowDown = hurryTime();
  const line = await openBadLine(backend);
  line.cut(60_000);
  const { store, database, sync } = await openPhone(line.backend);
  (await import('../../cloud/keepTrying')).keepTrying(database);
  const seen: boolean[] = [];
  const stop = store.dispatch(sync.watchLine((isConnected) => seen.push(isConnected)));
  await waitForTime(15_000);
  expect(seen).toEqual([]);
  await waitForTime(15_000);
  expect([seen, store.getState().appState.isConnected]).toEqual([[false], false]);
  await waitForTime(90_000);
  expect(seen).toEqual([false, true]);
  stop();
});

test.each(['question', 'look', 'change'])(
  'a %s on a line that dies without a word is answered within a minute',
  async (kind) => {
    slowDown = hurryTime();
    const line = await openBadLine(backend);
    const { sync, database, GlobalConfig } = await openPhone(line.backend);
    (await import('../../cloud/keepTrying')).keepTrying(database);
    const { updateDatabase } = await import('../../cloud/database');
    const { readNow } = await import('../alarms/loading/read');
    GlobalConfig.uid = 'anna';
    await sync.waitForAnswer();
    line.forgetLines();
    const asks: Record<string, () => Promise<unknown>> = {
      question: sync.waitForAnswer,
      look: () => readNow('users/anna', true),
      change: () => updateDatabase({ 'users/anna/name': 'Anna' }),
    };
    const answer = asks[kind]?.().then(
      () => 'answered',
      () => 'answered', // with a refusal
    );
    await expect(Promise.race([answer, waitForTime(60_000)])).resolves.toBe('answered');
  },
);

test('whose clock is turned back while they wait gets an answer, though each way takes 3 s', async () => {
  slowDown = hurryTime();
  const line = await openBadLine(backend, 3000);
  const { sync, database } = await openPhone(line.backend);
  (await import('../../cloud/keepTrying')).keepTrying(database);
  await sync.waitForAnswer();
  const answer = sync.waitForAnswer().then(() => 'answered');
  vi.setSystemTime(Date.now() - MSEC_IN_HOUR);
  await expect(Promise.race([answer, waitForTime(60_000)])).resolves.toBe('answered');
});

/** A signed-in phone that follows records of these sizes, in bytes, over a slow line. */
const openSlowPhone = async (sizes: number[]) => {
  slowDown = hurryTime();
  const line = await openBadLine(backend, 0, 20_000);
  const { store, sync, database, GlobalConfig } = await openPhone(line.backend);
  await store.dispatch(sync.continueWithoutRegistration());
  await store.dispatch(sync.authenticateUser());
  const { followValue } = await import('./listeners');
  const own = `userSettings/${GlobalConfig.uid}`;
  const missing = new Set(sizes.keys());
  for (const [index, size] of sizes.entries()) {
    const record = '⏰🎂'.repeat(size / 7);
    backend.database.write([], { [`${own}/${index}`]: record }, 'backend');
    followValue(`${own}/${index}`, (value) => value === record && missing.delete(index));
  }
  return { line, sync, database, own, missing };
};

test.each([
  { what: 'many records', sizes: Array<number>(200).fill(10_000), isAsked: true, lost: 0 },
  { what: 'a large one', sizes: [10, 2_000_000], isAsked: false, lost: 0 },
  {
    what: 'one for which somebody waits so long that the line seems dead',
    sizes: [10, 800_000],
    isAsked: true,
    lost: 1,
  },
])('a slow line brings $what', async ({ sizes, isAsked, lost }) => {
  const { sync, database, missing } = await openSlowPhone(sizes);
  (await import('../../cloud/keepTrying')).keepTrying(database);
  const seen: boolean[] = [];
  onValue(ref(database, '.info/connected'), (snapshot) => void seen.push(snapshot.val() === true));
  void (isAsked && sync.waitForAnswer());
  await waitForTime(110_000); // a line that the backend has ended still brings what was sent before
  expect([missing.size, seen.filter((isOpen) => !isOpen).length]).toEqual([0, lost]);
});

test('the backend finds a line dead within a minute, also during a long download', async () => {
  const { line, database, own } = await openSlowPhone([2_000_000]);
  void onDisconnect(ref(database, `${own}/end`)).set('gone');
  await waitForTime(5000);
  line.forgetLines();
  await waitForTime(61_000);
  expect(backend.database.read([...own.split('/'), 'end'], 'backend')).toBe('gone');
});

test('who asks a while after somebody else does not take that answer, which is older, for a new one', async () => {
  slowDown = hurryTime();
  const line = await openBadLine(backend, 3000);
  const { sync } = await openPhone(line.backend);
  await sync.waitForAnswer();
  const earlier = sync.waitForAnswer();
  await waitForTime(4000);
  const later = sync.waitForAnswer();
  await earlier;
  const heardAt = Date.now();
  await later;
  expect(Date.now() - heardAt).toBeGreaterThan(3000);
});
