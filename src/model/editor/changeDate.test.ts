import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AlarmRepetition } from '../records/alarm.ts';
import { createTestAlarm } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { formatDate, getDateFromFormattedDateString } from '../time/texts.ts';
import { changeDate, changeRepetition } from './changeDate.ts';
import { getEndDateChoices, getEndDateOfChoice } from './dateChoices.ts';
import type { AlarmForm } from './form.ts';
import { fillForm } from './fillForm.ts';

beforeEach(() => setWorld('2026-05-31T12:00+02:00'));
afterEach(() => vi.restoreAllMocks());

type RepeatType = AlarmRepetition['repeatType'];

const createForm = (date: string, repeatType: RepeatType, repeat: string): AlarmForm => ({
  ...fillForm(createTestAlarm()),
  ...{ date: getDateFromFormattedDateString(date) ?? 0, repeatType, repeat },
});
const show = (date: number) => formatDate('YYYY-MM-DD HH:mm', date);

// 2026-03-27, 2026-04-24 and 2026-05-29 are the last Fridays of their months.
test.each<[RepeatType, string, from: string, to: string, string, notice?: number]>([
  ['everyNHours', '8:0:20:0:3:every_mon', '05-11 08:00', '05-12 08:00', 'everyNHours 8:0:20:0:3:every_mon'],
  ['everyNHours', '8:0:20:0:3:every_mon', '05-11 08:00', '05-11 09:30', 'everyNHours 9:30:21:30:3:every_mon'],
  [
    'hoursAndMinutes',
    '8:0:18:0:150:every_mon',
    '05-11 08:00',
    '05-11 21:00',
    'hoursAndMinutes 21:0:23:30:150:every_mon',
  ],
  ['hoursAndMinutes', '8:0:18:0:0:every_mon', '05-11 08:00', '05-11 21:00', 'hoursAndMinutes 8:0:18:0:0:every_mon'],
  ['months', 'lastDayOfMonth', '05-31 08:00', '04-30 09:00', 'months lastDayOfMonth'],
  ['months', 'lastDayOfMonth', '05-31 08:00', '04-15 08:00', 'monthly', 5],
  ['months', 'dayOfWeekInMonth:2:tuesday', '05-12 08:00', '04-14 08:00', 'months dayOfWeekInMonth:2:tuesday'],
  ['months', 'dayOfWeekInMonth:2:tuesday', '05-12 08:00', '04-15 08:00', 'months dayOfWeekInMonth:3:wednesday', 5],
  ['months', 'lastDayOfWeekInMonth:friday', '05-29 08:00', '04-24 08:00', 'months lastDayOfWeekInMonth:friday'],
  ['months', 'lastDayOfWeekInMonth:friday', '05-29 08:00', '05-30 08:00', 'months lastDayOfWeekInMonth:saturday', 3],
  ['months', 'lastDayOfWeekInMonth:friday', '05-29 08:00', '05-22 08:00', 'months dayOfWeekInMonth:4:friday', 5],
  ['months', '2', '05-31 08:00', '06-01 08:00', 'months 2'],
  ['years', 'dayOfWeekInMonth:2:tuesday:may', '05-12 08:00', '05-12 09:00', 'years dayOfWeekInMonth:2:tuesday:may'],
  [
    'years',
    'dayOfWeekInMonth:2:tuesday:may',
    '05-12 08:00',
    '04-14 08:00',
    'years dayOfWeekInMonth:2:tuesday:april',
    5,
  ],
  [
    'years',
    'lastDayOfWeekInMonth:friday:march',
    '03-27 08:00',
    '03-27 09:00',
    'years lastDayOfWeekInMonth:friday:march',
  ],
  [
    'years',
    'lastDayOfWeekInMonth:friday:march',
    '03-27 08:00',
    '04-24 08:00',
    'years lastDayOfWeekInMonth:friday:april',
    3,
  ],
  [
    'years',
    'lastDayOfWeekInMonth:friday:march',
    '03-27 08:00',
    '04-17 08:00',
    'years dayOfWeekInMonth:3:friday:april',
    5,
  ],
  ['years', 'lastDayOfMonth:may', '05-31 08:00', '05-31 09:00', 'years lastDayOfMonth:may'],
  ['years', 'lastDayOfMonth:may', '05-31 08:00', '06-30 08:00', 'years lastDayOfMonth:june', 3],
  ['years', 'lastDayOfMonth:may', '05-31 08:00', '06-29 08:00', 'yearly', 5],
  ['daysOfWeek', 'every_mon', '05-11 08:00', '05-12 09:00', 'daysOfWeek every_mon'],
])('%s %s, moved from %s to %s, becomes %s', (repeatType, repeat, from, to, repetition, notice) => {
  const form = createForm(`2026-${from}`, repeatType, repeat);
  const changed = changeDate(form, getDateFromFormattedDateString(`2026-${to}`) ?? 0);
  expect(show(changed.form.date)).toBe(`2026-${to}`);
  expect(`${changed.form.repeatType} ${changed.form.repeat}`.trim()).toBe(repetition);
  expect(changed.noticeDuration).toBe(notice);
});

test.each<[RepeatType, string, string, string]>([
  ['hoursAndMinutes', '8:0:20:0:150:every_mon', '8:0:18:0:150:every_mon', '2026-05-14 08:00'],
  ['everyNHours', '8:30:20:0:5:every_mon', '8:30:18:30:5:every_mon', '2026-05-14 08:30'],
  ['months', 'lastDayOfMonth', 'lastDayOfMonth', '2026-05-31 07:00'],
  ['years', 'lastDayOfMonth:may', 'lastDayOfMonth:may', '2026-05-31 07:00'],
  ['', '', '', '2026-05-14 07:00'],
])('the repetition %s %s is kept as "%s" from %s on', (repeatType, repeat, kept, date) => {
  const form = { ...createForm('2026-05-14 07:00', 'days', '1'), endDate: 5 };
  const changed = changeRepetition(form, { repeatType, repeat });
  expect(changed).toMatchObject({ repeatType, repeat: kept, endDate: 5 });
  expect(show(changed.date)).toBe(date);
});

test('ends are offered by how often an alarm rings, and lie at the end of a day', () => {
  expect(getEndDateChoices('hoursAndMinutes')).toEqual(['noEndDate', 'next7Days', 'next30Days', 'chooseDate']);
  expect(getEndDateChoices('')).toEqual([]);
  setWorld('2028-02-29T23:00+01:00');
  const ends = (['next7Days', 'next12Months', 'next10Years'] as const).map(getEndDateOfChoice);
  expect(ends.map(show)).toEqual(['2028-03-07 23:59', '2029-02-28 23:59', '2038-02-28 23:59']);
  expect(getEndDateOfChoice('noEndDate')).toBe(0);
});
