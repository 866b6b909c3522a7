import { StackRouter } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { configureStore } from '../state/store';
import { createMemoryStorage } from '../state/testing/memoryStorage';
import { closeDialog, openDialogs } from '../ui/dialogs/openDialogs';
import { showPreReminder } from './prompts';
import { receiveRing } from './rings';

const { rung, silence } = vi.hoisted(() => ({ rung: [] as string[], silence: vi.fn() }));
vi.mock('../device/ringSound', () => ({
  startRingSound: ({ alarmId }: { alarmId: string }) => void rung.push(alarmId),
  soundBeforeRing: () => silence,
}));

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
  ringtonePath: 'random',
  ringtoneDuration: 60_000,
  volume: 80,
  vibrate: 'true',
  ringOnVibrate: 'true',
  announceAlarmName: 'false',
};

test('each ringing alarm has one page, and whichever rings is on top; what makes no sense is left to the phone', () => {
  const { store } = configureStore({ storage: createMemoryStorage(), cancelRings: () => {} });
  const stack = createStack();
  const walk = { ...ring, type: 'backupAlarm', alarmId: 'walk' };
  const eggs = { ...ring, alarmCreationMode: 'quickAlarm', alarmId: 'eggs' };
  const nonsense = [undefined, 'ring', {}, { ...ring, alarmId: 'tablets/status' }, { ...ring, volume: 'loud' }];
  const taken = [ring, walk, walk, eggs, ring, ...nonsense].map((each) => store.dispatch(receiveRing(each, stack)));
  expect(taken.map(Number).join('')).toBe('1111100000');
  expect(rung).toEqual(['tablets', 'walk', 'walk', 'eggs', 'tablets']);
  const pages = stack.getState().routes.map(({ name, params }) => [name, Object(params).alarmId]);
  expect(pages.slice(1)).toEqual([
    ['BackupAlarmAlertScreen', 'walk'],
    ['QuickAlarmAlertScreen', 'eggs'],
    ['AlarmAlertScreen', 'tablets'],
  ]);
});

test('the notice before a ring falls silent however it is closed', () => {
  const { store } = configureStore({ storage: createMemoryStorage(), cancelRings: () => {} });
  store.dispatch(showPreReminder({ ...ring, title: 'Tablets', alertBody: 'Soon' }, createStack()));
  expect(silence).not.toHaveBeenCalled();
  openDialogs.getItems().forEach((dialog) => closeDialog(dialog)); // as the back key does
  expect(silence).toHaveBeenCalledOnce();
});
