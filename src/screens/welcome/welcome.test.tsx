import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { getWelcomeAlarms, type WelcomeAlarm } from '../../model/alarm/welcomeAlarms';
import { setWorld } from '../../model/testing/world';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import type { RouteParams } from '../../ui/routes/routeParams';
import { openScreens } from '../../ui/testing/openScreens';
import { WelcomeAlarmsListScreen } from './WelcomeAlarmsListScreen';

const { load, logEvent } = vi.hoisted(() => ({ load: vi.fn<() => Promise<WelcomeAlarm[]>>(), logEvent: vi.fn() }));
vi.mock('../../sync/notices/welcomeAlarms', () => ({ loadWelcomeAlarms: () => load }));
vi.mock('../../cloud/FirebaseProxy', async (original) => ({ ...(await original<object>()), logEvent }));

let picked = 0;
vi.mock('../../ui/pickers/showPickers', async (original) => ({
  ...(await original<object>()),
  showTimePicker: (_: unknown, _time: number, onPicked: (time: number) => void) => onPicked(picked),
}));

async function open(params: RouteParams['WelcomeAlarmsListScreen'] = {}) {
  setWorld('2026-06-10T06:00+02:00');
  GlobalConfig.uid = 'anna';
  const { store } = configureStore({ storage: createMemoryStorage() });
  const stack = await openScreens(store, { HomeTabs: null, WelcomeAlarmsListScreen });
  await act(async () => stack.navigate('WelcomeAlarmsListScreen', params));
  return {
    stack,
    getDates: () => store.getState().alarms.alarms.map(({ name, dateString }) => `${name} ${dateString}`),
    getNames: () => store.getState().alarms.alarms.map(({ name }) => name),
    isOpen: () => stack.getCurrentRoute()?.name === 'WelcomeAlarmsListScreen',
  };
}

const suggest = () => load.mockImplementation(async () => getWelcomeAlarms(null, 'Anna', '1'));
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));

afterEach(() => {
  GlobalConfig.uid = undefined;
  logEvent.mockClear();
});

test('what is ticked is made, and all suggestions are counted', async () => {
  suggest();
  const onClose = vi.fn();
  const { getNames, isOpen } = await open({ onClose });
  expect(screen.getByText('7:00 AM')).toBeTruthy();
  await tick('Exercise');
  await tick('Wake up');
  await fireEvent.press(screen.getByText('Save'));
  expect(getNames()).toEqual(['Exercise', 'Drink water']);
  expect(logEvent).toHaveBeenCalledWith('userCreatedWelcomeAlarms', {
    ...{ wakeUp: 0, exercise: 1, drinkWater: 1, payBills: 0 },
  });
  expect(isOpen()).toBe(false);
  expect(onClose).toHaveBeenCalledOnce();
});

test('a picked time shows at once and ticks nothing, and what is saved hours later begins with its next ring', async () => {
  suggest();
  const { getDates } = await open();
  const change = async (shown: string, to: string) => {
    picked = Date.parse(`2026-06-01T${to}+02:00`);
    await fireEvent.press(screen.getAllByText(shown).at(-1) ?? expect.fail(shown));
  };
  await change('7:00 AM', '08:00');
  await change('6:00 PM', '18:30');
  await change('7:00 PM', '16:00'); // the last ring of the day, at 3 PM from now on
  await change('9:00 AM', '15:00');
  await change('3:00 PM', '20:00'); // there are two: the second one ends the day
  for (const time of ['8:00 AM', '6:30 PM', '3:00 PM', '7:00 PM']) {
    expect(screen.getByText(time)).toBeTruthy();
  }
  setWorld('2026-06-10T16:30+02:00');
  await fireEvent.press(screen.getByText('Save'));
  expect(getDates()).toEqual(['Wake up 2026-06-11 08:00', 'Drink water 2026-06-10 17:00']);
});

test('"Save" with nothing ticked is "Skip"', async () => {
  suggest();
  const { getNames, isOpen } = await open({ viewFromSettingsScreen: true });
  expect(screen.getByText('Cancel')).toBeTruthy();
  await tick('Wake up');
  await tick('Drink water');
  await fireEvent.press(screen.getByText('Save'));
  expect(logEvent.mock.calls).toEqual([['userSkippedCreatingWelcomeAlarms']]);
  expect([getNames(), isOpen()]).toEqual([[], false]);
});

test('whoever waits for it hears of the back key, too', async () => {
  suggest();
  const onClose = vi.fn();
  const { stack } = await open({ onClose });
  await act(async () => stack.goBack());
  expect(onClose).toHaveBeenCalledOnce();
});

test.each([
  ['there are none', async () => []],
  ['they cannot be read', () => Promise.reject(new Error('broken'))],
])('the page closes itself where %s', async (_, reply) => {
  load.mockImplementation(reply);
  const onClose = vi.fn();
  const { isOpen } = await open({ onClose });
  await expect.poll(isOpen).toBe(false);
  expect(onClose).toHaveBeenCalledOnce();
});
