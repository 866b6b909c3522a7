import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { coverDialogs, uncoverDialogs } from '../../ui/dialogs/alarmCover';
import { showWelcomeAlarmsIfNeeded } from './welcomeAlarms';

const { get } = vi.hoisted(() => ({ get: vi.fn() }));
vi.mock('firebase/database', async (load) => ({ ...(await load<object>()), get }));

beforeEach(() => {
  GlobalConfig.uid = 'anna';
  vi.useFakeTimers();
});
afterEach(() => {
  GlobalConfig.uid = undefined;
  vi.useRealTimers();
});

const answer = (value: unknown) => async () => ({ val: () => value });

/** Starts the app. `opened`: what closes each page. */
function start() {
  const { store } = configureStore({ storage: createMemoryStorage() });
  const opened: (() => void)[] = [];
  const dispatch = ({ payload }: { payload?: object }) => void opened.push(Object(payload).params.onClose);
  const settled = vi.fn();
  void store.dispatch(showWelcomeAlarmsIfNeeded({ dispatch })).then(settled);
  return { opened, settled };
}

test('the start goes on once a new user has closed the suggestions, which wait for an alarm that rings', async () => {
  get.mockImplementation(answer(false));
  coverDialogs();
  const { opened, settled } = start();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(opened).toHaveLength(0);
  uncoverDialogs();
  await vi.advanceTimersByTimeAsync(1000);
  expect(opened).toHaveLength(1);
  expect(settled).not.toHaveBeenCalled();
  opened[0]?.();
  await vi.advanceTimersByTimeAsync(0);
  expect(settled).toHaveBeenCalled();
});

test.each([
  ['has had them', answer(null)],
  [
    'has left meanwhile',
    async () => {
      GlobalConfig.uid = undefined;
      return { val: () => false };
    },
  ],
  ['cannot be asked about', () => Promise.reject(new Error('refused'))],
  ['cannot be asked about in time', () => new Promise(() => {})],
])('the start goes on for a user who %s', async (_, reply) => {
  get.mockImplementation(reply);
  const { opened, settled } = start();
  await vi.advanceTimersByTimeAsync(6000);
  expect(settled).toHaveBeenCalled();
  expect(opened).toHaveLength(0);
});
