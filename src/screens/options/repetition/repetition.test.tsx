import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { changeRepetition } from '../../../model/editor/changeDate';
import { fillForm } from '../../../model/editor/fillForm';
import type { AlarmRepetition, StoredRepeatType } from '../../../model/records/alarm';
import { findPrevAndNextDates } from '../../../model/repeat/engine';
import { createTestAlarm } from '../../../model/testing/alarms';
import { setWorld } from '../../../model/testing/world';
import { formatDate } from '../../../model/time/texts';
import { configureStore } from '../../../state/store';
import { createMemoryStorage } from '../../../state/testing/memoryStorage';
import { openDialogs } from '../../../ui/dialogs/openDialogs';
import type { RouteName, RouteParams } from '../../../ui/routes/routeParams';
import { openScreens } from '../../../ui/testing/openScreens';
import { CustomRepetitionScreen } from '../CustomRepetitionScreen';
import {
  SelectHourlyRepetitionScreen,
  SelectHoursAndMinutesRepetitionScreen,
} from '../SelectHoursAndMinutesRepetitionScreen';

const picked: number[] = [];
vi.mock('../../../ui/pickers/showPickers', () => {
  const pick = (...options: unknown[]) => {
    const onPicked = options.at(-1);
    return typeof onPicked === 'function' && onPicked(picked.shift());
  };
  return { showTimePicker: pick, showHourPicker: pick, showHoursAndMinutesPicker: pick };
});

async function open<Name extends RouteName>(name: Name, params: RouteParams[Name]) {
  const { store } = configureStore({ storage: createMemoryStorage() });
  const stack = await openScreens(store, {
    HomeTabs: null,
    CustomRepetitionScreen,
    SelectHoursAndMinutesRepetitionScreen,
    SelectHourlyRepetitionScreen,
  });
  await act(async () => stack.dispatch(StackActions.push(name, params)));
  return { isOpen: () => stack.getCurrentRoute()?.name === name };
}

/** "Days" taps, "Hours = 2" types, "(Hours)" taps beside that field. */
async function follow(steps: string): Promise<void> {
  for (const step of steps.split(' > ').filter(Boolean)) {
    const [label = '', typed] = step.split(' = ');
    const beside = /^\((.*)\)$/.exec(label)?.[1];
    if (beside !== undefined) {
      await fireEvent(screen.getByText(beside), 'responderRelease');
    } else if (typed === undefined) {
      await fireEvent.press(screen.queryByText(label) ?? screen.getByLabelText(label));
    } else {
      await fireEvent.changeText(screen.getByLabelText(label), typed);
    }
  }
}

const onSave = vi.fn<(repeatType: StoredRepeatType, repeat: string) => void>();
/** Wednesday, the last of June and its fourth. */
const date = Date.parse('2026-06-24T08:00+02:00');
const openCustom = ({ repeatType, repeat }: AlarmRepetition, ofDate = date) =>
  open('CustomRepetitionScreen', { repeatType, repeat, date: ofDate, onRepeatChange: onSave });
const once: AlarmRepetition = { repeatType: '', repeat: '' };

/** The first rings of an alarm that gets this repetition in the editor. */
function getRings(repetition: AlarmRepetition, count: number): string {
  const form = changeRepetition({ ...fillForm(createTestAlarm()), ...once, date }, repetition);
  const rings: number[] = [];
  for (let after = date - 1_000_000; rings.length < count; after = rings.at(-1) ?? Infinity) {
    const { nextDate = NaN } = findPrevAndNextDates(after, form.date, 0, form.repeatType, form.repeat, 'Europe/Berlin');
    rings.push(nextDate);
  }
  return rings.map((ring) => formatDate('D MMM YYYY H:mm', ring)).join(', ');
}

beforeEach(() => setWorld('2026-06-10T07:10+02:00'));
afterEach(() => {
  openDialogs.getItems().forEach(openDialogs.remove);
  onSave.mockReset();
  vi.restoreAllMocks();
});

/** Everything that is chosen or typed. */
const readPanel = () =>
  [
    ...screen.getAllByRole('radio', { checked: true }),
    ...screen.queryAllByRole('checkbox', { checked: true }),
    ...screen.queryAllByDisplayValue(/\d/),
  ].map((element) => JSON.stringify(element.toJSON()));

const otherDays = 'Sunday > Monday > Tuesday > Wednesday > Thursday > Saturday';

test.each<[steps: string, repeatType: StoredRepeatType, repeat: string, rings: string, preview?: string]>([
  [
    'Hours and Minutes > Hours = 2 > Minutes = 30',
    'everyMHoursNMinutes',
    '2:30',
    '24 Jun 2026 8:00, 24 Jun 2026 10:30, 24 Jun 2026 13:00',
    'Alarm will ring after every 2 hours 30 minutes starting 24 Jun, 8:00 AM. ' +
      'After that, 24 Jun, 10:30 AM; 24 Jun, 1:00 PM; 24 Jun, 3:30 PM and so on.',
  ],
  [
    'Hours and Minutes > Hours = 00x > Minutes = 45',
    'everyMHoursNMinutes',
    '0:45',
    '24 Jun 2026 8:00, 24 Jun 2026 8:45, 24 Jun 2026 9:30',
    'Alarm will ring after every 45 minutes starting 24 Jun, 8:00 AM. ' +
      'After that, 24 Jun, 8:45 AM; 24 Jun, 9:30 AM; 24 Jun, 10:15 AM and so on.',
  ],
  [
    'Days > Repeats every day(s) = 3',
    'days',
    '3',
    '24 Jun 2026 8:00, 27 Jun 2026 8:00, 30 Jun 2026 8:00',
    'Alarm will ring every 3rd day.',
  ],
  [
    `Days > Odd Numbered Dates > ${otherDays} > Monday`,
    'days',
    'oddNumberedDays:every_mon,every_fri',
    '29 Jun 2026 8:00, 3 Jul 2026 8:00, 13 Jul 2026 8:00',
    'Alarm will ring on odd numbered dates that fall on Fri, Mon at the specified time.',
  ],
  [
    `Days > Odd Numbered Dates > ${otherDays} > Repeats every day(s) = 2 > Even Numbered Dates`,
    'days',
    'evenNumberedDays:every_fri',
    '26 Jun 2026 8:00, 10 Jul 2026 8:00, 24 Jul 2026 8:00',
    'Alarm will ring on even numbered dates that fall on Friday at the specified time.',
  ],
  ['Weeks > Repeats every week(s) = 2', 'weeks', '2', '24 Jun 2026 8:00, 8 Jul 2026 8:00, 22 Jul 2026 8:00'],
  ['Months > Repeats every month(s) = 2', 'months', '2', '24 Jun 2026 8:00, 24 Aug 2026 8:00, 24 Oct 2026 8:00'],
  [
    'Months > Last day of every month',
    'months',
    'lastDayOfMonth',
    '30 Jun 2026 8:00, 31 Jul 2026 8:00, 31 Aug 2026 8:00',
  ],
  [
    'Months > 4th Wednesday of every month',
    'months',
    'dayOfWeekInMonth:4:wednesday',
    '24 Jun 2026 8:00, 22 Jul 2026 8:00, 26 Aug 2026 8:00',
  ],
  [
    'Months > Last Wednesday of every month',
    'months',
    'lastDayOfWeekInMonth:wednesday',
    '24 Jun 2026 8:00, 29 Jul 2026 8:00, 26 Aug 2026 8:00',
  ],
  ['Years > Repeats every year(s) = 4', 'years', '4', '24 Jun 2026 8:00, 24 Jun 2030 8:00, 24 Jun 2034 8:00'],
  [
    'Years > 4th Wednesday of June every year',
    'years',
    'dayOfWeekInMonth:4:wednesday:june',
    '24 Jun 2026 8:00, 23 Jun 2027 8:00, 28 Jun 2028 8:00',
  ],
  [
    'Years > Last Wednesday of June every year',
    'years',
    'lastDayOfWeekInMonth:wednesday:june',
    '24 Jun 2026 8:00, 30 Jun 2027 8:00, 28 Jun 2028 8:00',
  ],
  [
    'Years > Last day of June every year',
    'years',
    'lastDayOfMonth:june',
    '30 Jun 2026 8:00, 30 Jun 2027 8:00, 30 Jun 2028 8:00',
  ],
])('%s: rings as it says, and reads back unchanged', async (steps, repeatType, repeat, rings, preview) => {
  const { isOpen } = await openCustom(once);
  await follow(steps);
  expect(preview === undefined || screen.getByText(preview)).toBeTruthy();
  const shown = readPanel();
  expect(shown.join()).toContain(steps.split(/ > | = /).at(-1));
  await follow('Save');
  expect(isOpen()).toBe(false);
  expect(getRings({ repeatType, repeat }, 3)).toBe(rings);

  await openCustom({ repeatType, repeat });
  expect(readPanel()).toEqual(shown);
  await follow('Save');
  expect(onSave.mock.calls).toEqual([
    [repeatType, repeat],
    [repeatType, repeat],
  ]);
});

const allDays = 'every_sun,every_mon,every_tue,every_wed,every_thu,every_fri,every_sat';
const lastWednesday = 'lastDayOfWeekInMonth:wednesday';

test.each<[what: string, repeatType: StoredRepeatType, repeat: string, steps: string, saved: string]>([
  ['a frequency chosen again', 'days', '3', 'Repeats every day(s) = 9 > Weeks > Days', '3'],
  ['an odd rule without days', 'days', 'oddNumberedDays:', '', `oddNumberedDays:${allDays}`],
  ['a rule that the date does not offer', 'months', lastWednesday, '', lastWednesday],
  ['a tap beside the weeks', 'weeks', '2', '(week(s))', '2'],
  ['a long number', 'weeks', '2', 'Repeats every week(s) = 1234567', '12345'],
])('%s is saved as it is shown', async (_, repeatType, repeat, steps, saved) => {
  const secondWednesday = Date.parse('2026-06-10T08:00+02:00');
  await openCustom({ repeatType, repeat }, secondWednesday);
  await follow(`${steps} > Save`);
  expect(onSave.mock.calls).toEqual([[repeatType, saved]]);
});

test.each<[steps: string, refusal?: string, given?: AlarmRepetition]>([
  [''],
  ['Hours and Minutes > Hours = 0', 'Either hours or minutes should be a non-zero value'],
  ['Days > Repeats every day(s) = 5 > (day(s))', 'Please choose a configuration'],
  ['Days > Repeats every day(s) = -5', 'Please choose a configuration'],
  [`Days > Even Numbered Dates > ${otherDays} > Friday`, 'Select days on which this alarm should ring.'],
  ['Weeks > Repeats every week(s) = 0', 'Number of weeks should be at least 1'],
  ['Months > Last day of every month > (month(s))', 'Please choose a configuration.'],
  ['', 'Please choose a configuration.', { repeatType: 'months', repeat: '0' }],
  ['Years > Repeats every year(s) = many', 'Please choose a configuration.'],
])('"%s" is refused with "%s"', async (steps, refusal, given = once) => {
  const { isOpen } = await openCustom(given);
  await follow(`${steps} > Save`);
  const alerts = openDialogs.getItems().map(({ title, message }) => [title, message]);
  expect(alerts).toEqual(refusal ? [[refusal, undefined]] : []);
  expect([isOpen(), onSave.mock.calls]).toEqual([true, []]);
});

const at = (time: string) => Date.parse(`2024-01-15T${time}+01:00`);

test.each<[given: string, steps: string, picks: number[], saved: string, rings: string, refusals?: number]>([
  ['', 'Friday > Monday', [], '8:0:20:0:150:every_mon,every_fri', '8:00 AM, 10:30 AM, 1:00 PM, 3:30 PM, 6:00 PM'],
  ['8:0:12:0:0:every_mon', '', [], '8:0:12:0:150:every_mon', '8:00 AM, 10:30 AM'],
  ['1:0:4:0:60:every_mon', '', [], '1:0:4:0:60:every_mon', '1:00 AM, 2:00 AM, 3:00 AM, 4:00 AM'],
  ['9:15:17:0:120:every_mon', 'Starts at', [at('17:00')], '17:0:17:0:120:every_mon', '5:00 PM'],
  ['8:0:9:0:25:every_mon', 'Rings every', [40], '8:0:9:0:40:every_mon', '8:00 AM, 8:40 AM'],
  [
    '8:0:9:0:25:every_mon',
    'Starts at > Ends at',
    [at('09:01'), at('07:59')],
    '8:0:9:0:25:every_mon',
    '8:00 AM, 8:25 AM, 8:50 AM',
    2,
  ],
])('the window "%s" after %s', async (selectedRepetition, steps, picks, saved, rings, refusals = 0) => {
  setWorld('2026-03-29T00:30+01:00'); // two o'clock is left out today
  picked.push(...picks);
  await open('SelectHoursAndMinutesRepetitionScreen', { selectedRepetition, onSaveAlarmRepetition: onSave });
  await follow(steps);
  expect(openDialogs.getItems()).toHaveLength(refusals);
  const shown = rings.split(', ').map((time, index) => `${index + 1}) ${time}`);
  expect(screen.getByText(new RegExp(` at: ${RegExp.escape(shown.join(' '))}$`))).toBeTruthy();
  await follow('Save');
  expect(onSave.mock.calls).toEqual([['hoursAndMinutes', saved]]);
});

test('the same in whole hours, and with a day at least', async () => {
  const params = { selectedRepetition: '9:0:21:0:3:every_mon', onSaveAlarmRepetition: onSave };
  const { isOpen } = await open('SelectHourlyRepetitionScreen', params);
  picked.push(5);
  await follow('Rings every > Monday > Save');
  expect([isOpen(), openDialogs.getItems()[0]?.title]).toEqual([true, 'Select days on which this alarm should ring.']);
  await follow('Sunday > Save');
  expect(onSave.mock.calls).toEqual([['everyNHours', '9:0:21:0:5:every_sun']]);
});
