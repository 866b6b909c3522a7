import { StackRouter } from '@react-navigation/native';
import { afterEach, expect, test, vi } from 'vitest';
import { createTestAlarm } from '../model/testing/alarms';
import { setWorld } from '../model/testing/world';
import { updateAlarms } from '../state/actions/alarms';
import { configureStore } from '../state/store';
import { createMemoryStorage } from '../state/testing/memoryStorage';
import { closeDialog, openDialogs } from '../ui/dialogs/openDialogs';
import { confirmAnswer, showPreReminder } from './prompts';
import { openRingPage, receiveRing } from './rings';

const { rung, silence } = vi.hoisted(() => ({ rung: [] as string[], silence: vi.fn() }));
vi.mock('../device/rings/ringSound', () => ({
  startRingSound: ({ alarmId }: { alarmId: string }) => void rung.push(alarmId),
  soundBeforeRing: () => silence,
}));

vi.mock('../platform/phone', async (load) => ({ ...(await load<object>()), isInFront: () => true }));

afterEach(() => vi.restoreAllMocks());

const routeNames = ['HomeTabs', 'AlarmAlertScreen', 'BackupAlarmAlertScreen', 'QuickAlarmAlertScreen'];

/** A stack without screens. */
function createStack() {
  const router = StackRouter({});
  const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
  let state = router.getInitialState(options);
  return {
    getState: () => state,
    dispatch(action: Parameters<typeof router.getStateForAction>[1]) {
      state = router.getRehydratedState(router.getStateForAction(state, action, options) ?? state, options);
    },
  };
}

const ring = {
  type: 'alarm',
  alarmId: 'tablets',
  alarmName: 'Tablets',
  alarmDate: 2,
  occurrenceDate: 1,
  ringtonePath: 'random',
  ringtoneDuration: 60_000,
  volume: 80,
  vibrate: 'true',
  ringOnVibrate: 'true',
  announceAlarmName: 'false',
};

test('each ringing alarm has one page, and whichever rings is on top; what makes no sense is left to the phone', () => {
  const { store } = configureStore({ storage: createMemoryStorage() });
  const stack = createStack();
  const walk = { ...ring, type: 'backupAlarm', alarmId: 'walk' };
  const eggs = { ...ring, alarmCreationMode: 'quickAlarm', alarmId: 'eggs' };
  const nonsense = [undefined, 'ring', {}, { ...ring, alarmId: 'tablets/status' }, { ...ring, volume: 'loud' }];
  const again = { ...ring, alarmDate: 4, occurrenceDate: 3 };
  const taken = [ring, walk, walk, eggs, again, ...nonsense].map((each) => store.dispatch(receiveRing(each, stack)));
  expect(taken.map(Number).join('')).toBe('1111100000');
  expect(rung).toEqual(['tablets', 'walk', 'walk', 'eggs', 'tablets']);
  const pages = stack.getState().routes.map(({ name, params }) => {
    const { alarmId, ring: shown } = Object(params);
    return [name, alarmId, shown?.date, shown?.occurrence];
  });
  expect(pages.slice(1)).toEqual([
    ['BackupAlarmAlertScreen', 'walk', 2, 1],
    ['QuickAlarmAlertScreen', 'eggs', 2, 1],
    ['AlarmAlertScreen', 'tablets', 4, 3],
  ]);
});

test('a push names no ring: its page is about the last one', () => {
  setWorld('2026-06-10T08:05+02:00');
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(updateAlarms([createTestAlarm()]));
  const stack = createStack();
  store.dispatch(openRingPage({ type: 'alarm', alarmId: 'alarm-1' }, stack));
  const eight = Date.parse('2026-06-10T08:00+02:00');
  expect(stack.getState().routes.at(-1)?.params).toMatchObject({ ring: { date: eight, occurrence: eight } });
});

test('the notice before a ring falls silent however it is closed', () => {
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(showPreReminder({ ...ring, title: 'Tablets', alertBody: 'Soon' }, createStack()));
  expect(silence).not.toHaveBeenCalled();
  openDialogs.getItems().forEach((dialog) => closeDialog(dialog)); // as the back key does
  expect(silence).toHaveBeenCalledOnce();
});

test('what is answered on a notification is confirmed, and its page goes, but not that of a later ring', () => {
  const { store } = configureStore({ storage: createMemoryStorage() });
  const stack = createStack();
  store.dispatch(openRingPage(ring, stack));
  const answer = (occurrence: number) =>
    confirmAnswer({ alarmId: 'tablets', occurrence, confirmation: 'Tablets is skipped.' }, stack);
  answer(0);
  expect(stack.getState().routes).toHaveLength(2);
  answer(1);
  expect(stack.getState().routes).toHaveLength(1);
  expect(openDialogs.getItems().map(({ message }) => message)).toEqual(Array(2).fill('Tablets is skipped.'));
  openDialogs.getItems().forEach((dialog) => closeDialog(dialog));
});
