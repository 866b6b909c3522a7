import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { StorageManager } from '../../platform/storage/StorageManager';
import { updateAlarms } from '../../state/actions/alarms';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { Overlays } from '../../ui/Overlays';
import { deletePastAlarms, removeOldInactiveAlarms } from './inactive';
import { canCreateNewAlarm } from './limit';

beforeEach(async () => {
  setWorld('2026-03-31T12:00+02:00');
  await render(<Overlays progress={{ state: '', message: '', closeable: false }} onCloseProgress={() => {}} />);
});
afterEach(async () => {
  vi.restoreAllMocks();
  openDialogs.getItems().forEach(openDialogs.remove);
  await StorageManager.removeData(['ageOutInactiveAlarmsTimestamp']);
});

const on = (day: string) => Date.parse(`2026-${day}T11:00+01:00`);
const once = (date: number) => ({ date, repeatType: '', repeat: '' }) as const;

function createStore(alarms: Partial<Alarm>[]) {
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(
    updateAlarms(alarms.map((changes, index) => createTestAlarm({ id: `${index}`, status: false, ...changes }))),
  );
  return store;
}

test('inactive alarms are deleted by age, which for those that repeat is that of their last change', async () => {
  const store = createStore([
    { lastUpdatedAt: on('03-20') },
    { lastUpdatedAt: on('02-27') }, // a month ago is 28 February
    { lastUpdatedAt: on('03-01') },
    once(on('03-30')),
    { lastUpdatedAt: on('01-01'), status: true },
    { lastUpdatedAt: on('01-01'), creator: 'ben' },
  ]);
  await act(async () => store.dispatch(deletePastAlarms()));
  for (const text of ['A Week (3 alarms)', 'A Month (1 alarm)', 'All Inactive Alarms (4 alarms)']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  await fireEvent.press(screen.getByText('A Month (1 alarm)'));
  expect(store.getState().alarms.alarms.map(({ id }) => id)).toEqual(['0', '2', '3', '4', '5']);
});

test.each([
  ['the menu', deletePastAlarms, 'All Inactive Alarms (11 alarms)'],
  ['the question about old ones', removeOldInactiveAlarms, 'Yes'],
])('%s leaves alone what was switched on while it stood open', async (_name, ask, button) => {
  const store = createStore(Array.from({ length: 11 }, () => once(on('01-29'))));
  await act(async () => store.dispatch(ask()));
  const [first] = store.getState().alarms.alarms;
  await act(async () => first && store.dispatch(updateAlarms([{ ...first, status: true }])));
  await fireEvent.press(screen.getByText(button));
  expect(store.getState().alarms.alarms.map(({ id }) => id)).toEqual(['0']);
});

test('a list offers for deletion only what it holds', async () => {
  const store = createStore([{}, {}, {}]);
  await act(async () => store.dispatch(deletePastAlarms(store.getState().alarms.alarms.slice(0, 2))));
  expect(screen.getByText('All Inactive Alarms (2 alarms)')).toBeTruthy();
});

test('more than ten old ones are offered for deletion, once in four weeks, though the clock was years ahead', async () => {
  const old = Array.from({ length: 11 }, () => once(on('01-29')));
  const isAsked = async (alarms: Partial<Alarm>[], now: string) => {
    setWorld(now);
    await act(async () => createStore(alarms).dispatch(removeOldInactiveAlarms()));
    return openDialogs.getItems().length > 0;
  };
  expect(await isAsked([...old.slice(1), once(on('01-31'))], '2026-03-31T12:00+02:00')).toBe(false);
  expect(await isAsked(old, '2026-04-28T11:59+02:00')).toBe(false);
  expect(await isAsked(old, '2026-04-28T12:01+02:00')).toBe(true);
  openDialogs.getItems().forEach(openDialogs.remove);
  await isAsked([], '2036-04-28T12:00+02:00');
  expect(await isAsked(old, '2026-05-28T12:00+02:00')).toBe(true);
});

test.each([
  [500, 3, undefined],
  [501, 3, ['Delete Inactive Alarms', 'OK']],
  [501, 0, ['OK']],
])('with %d alarms, %d of them off, one more is made or refused', (count, off, buttons) => {
  const dispatch = vi.fn();
  const store = createStore(Array.from({ length: count }, (_, index) => ({ status: index >= off })));
  expect(store.dispatch(canCreateNewAlarm({ dispatch }))).toBe(!buttons);
  const [{ payload } = { payload: undefined }] = dispatch.mock.calls.flat();
  expect(payload && [payload.params.buttons].flat().map(({ text }: { text: string }) => text)).toEqual(buttons);
});
