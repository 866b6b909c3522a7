import { act, screen } from '@testing-library/react-native';
import { afterEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../../../model/records/alarm';
import { createTestAlarm } from '../../../model/testing/alarms';
import { setWorld } from '../../../model/testing/world';
import { updateAlarms } from '../../../state/actions/alarms';
import { configureStore } from '../../../state/store';
import { createMemoryStorage } from '../../../state/testing/memoryStorage';
import { toasts } from '../../../ui/dialogs/toastList';
import type { ChooseDurationParams } from '../../../ui/routes/routeParams';
import { openScreens } from '../../../ui/testing/openScreens';
import { tap } from '../../../ui/testing/tap';
import { choosePreReminder } from '../../../widgets/duration/choosePreReminder';
import { ChooseDurationScreen } from './ChooseDurationScreen';

const openHome = ({ store } = configureStore({ storage: createMemoryStorage() })) =>
  openScreens(store, { HomeTabs: null, ChooseDurationScreen });

afterEach(() => vi.restoreAllMocks());

test.each<[taps: string, params: Partial<ChooseDurationParams>, shown: string, saved: number[]]>([
  ['+ 30m, + 30m, + 5m', {}, '1 hour 5 minutes', [3_900_000]],
  ['+ 1m, Reset', {}, '0 minutes', []],
  ['+ 1h', { initialDuration: 23 * 3_600_000 }, '23 hours', [23 * 3_600_000]],
  ['Reset', { initialDuration: 60_000, isValidDuration: () => true }, '0 minutes', [0]],
])('%s with %j', async (taps, params, shown, saved) => {
  const stack = await openHome();
  const onSaveDuration = vi.fn();
  await act(async () => stack.navigate('ChooseDurationScreen', { ...params, onSaveDuration }));
  await tap(...taps.split(', '));
  expect(screen.getByText(shown)).toBeTruthy();
  await tap('Save');
  expect(onSaveDuration.mock.calls.flat()).toEqual(saved);
  expect(stack.getCurrentRoute()?.name).toBe(saved.length ? 'HomeTabs' : 'ChooseDurationScreen');
});

/** Rings at 8:20 in Berlin, where it is 8:00; on the phone it is 15:00. */
const pinned = { creatorTimezone: 'Europe/Berlin', timezoneSetting: 'explicit' } as const;
const once = { date: Date.parse('2026-06-10T08:20+02:00'), repeatType: '', repeat: '' } as const;

test.each<[what: string, Alarm, expected: number, refusals: number]>([
  ['a pre-reminder of an alarm that rings once is still ahead', createTestAlarm({ ...pinned, ...once }), 600_000, 1],
  ['one that repeats takes any', createTestAlarm(pinned), 4_200_000, 0],
])('%s', async (_, alarm, expected, refusals) => {
  setWorld('2026-06-10T08:00+02:00', 'anna', 'Asia/Tokyo');
  const opened = configureStore({ storage: createMemoryStorage() });
  const { store } = opened;
  store.dispatch(updateAlarms([alarm]));
  const stack = await openHome(opened);
  await act(async () => store.dispatch(choosePreReminder(alarm, once.date, stack)));
  const shown = toasts.getItems().length;
  await tap('+ 1h', '+ 10m');
  expect(toasts.getItems().length - shown).toBe(refusals);
  await tap('Save');
  expect(store.getState().alarms.alarms[0]?.preReminderDuration).toBe(expected);
});
