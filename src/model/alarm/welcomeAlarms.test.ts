import { afterEach, expect, test, vi } from 'vitest';
import { setWorld } from '../testing/world.ts';
import { beginNow, changeTime, changeWindow } from './changeWelcomeAlarm.ts';
import { getWelcomeAlarms } from './welcomeAlarms.ts';

afterEach(() => vi.restoreAllMocks());

function getDates(storedTemplates: string | null = null): (string | undefined)[] {
  return getWelcomeAlarms(storedTemplates, 'Anna', '+49 30 1234567').map(({ alarm }) => alarm.dateString);
}

test.each([
  ['Saturday morning', '2026-06-13T10:00', ['15 07:00', '13 18:00', '13 11:00'], '07-05'],
  ['a weekday evening', '2026-06-10T19:30', ['11 07:00', '11 18:00', '11 09:00'], '07-05'],
  ['the first of a month', '2026-08-01T10:00', ['03 07:00', '01 18:00', '01 11:00'], '08-02'],
  ['the first of a month, once its Sunday is past', '2026-11-01T12:00', ['02 07:00', '01 18:00', '01 13:00'], '12-06'],
  ['the third, before the first Sunday', '2026-07-03T10:00', ['06 07:00', '03 18:00', '03 11:00'], '08-02'],
])('suggested alarms are due at their next occurrence: %s', (_, now, dates, billDay) => {
  setWorld(`${now}${now < '2026-10-25' ? '+02:00' : '+01:00'}`);
  const month = now.slice(0, 8);
  expect(getDates()).toEqual([...dates.map((date) => month + date), `2026-${billDay} 11:00`]);
});

test('a stored list replaces the suggestions when it can be read', () => {
  setWorld('2026-06-10T09:00+02:00');
  const date = Date.parse('2026-06-01T08:00+02:00');
  const template = { name: 'Walk', date, repeatType: 'days', repeat: '1', selected: true };
  expect(getDates(JSON.stringify([template, { ...template, repeat: '2' }]))).toEqual([
    '2026-06-11 08:00',
    '2026-06-11 08:00',
  ]);
  expect(getDates('[{"name":"Walk"}]')).toHaveLength(4);
  expect(getDates('nonsense')).toHaveLength(4);
});

const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);

/** The suggestions at 10:30 on a Wednesday. */
function suggest(name: string) {
  setWorld('2026-06-10T10:30+02:00');
  const found = getWelcomeAlarms(null, 'Anna', '1').find(({ alarm }) => alarm.name === name);
  return found?.alarm ?? expect.fail(name);
}

test.each([
  ['Wake up', 'still ahead today', '01T11:00', '06-10 11:00'],
  ['Wake up', 'over for today', '20T09:00', '06-11 09:00'],
  ['Exercise', 'still ahead today', '10T10:31', '06-10 10:31'],
  ['Pay bills', 'on its own day', '10T12:00', '07-05 12:00'],
])('"%s" gets a time that is %s', (name, _, picked, date) => {
  const alarm = changeTime(suggest(name), at(picked));
  expect(alarm).toMatchObject({ dateString: `2026-${date}`, firstAlarmDate: alarm.date });
});

test.each([
  ['a start in the past', { start: at('10T08:00') }, '8:0:18:0', '10 12:00'],
  ['a later start', { start: at('10T12:00') }, '12:0:18:0', '10 12:00'],
  ['a start after the end', { start: at('10T20:00') }, '20:0:20:0', '10 20:00'],
  ['an end between two rings', { end: at('10T18:30') }, '9:0:17:0', '10 11:00'],
  ['an end that is over', { end: at('10T10:00') }, '9:0:9:0', '11 09:00'],
])('"Drink water" gets %s', (_, picked, window, date) => {
  const alarm = changeWindow(suggest('Drink water'), picked);
  expect(alarm).toMatchObject({ dateString: `2026-06-${date}`, firstAlarmDate: alarm.date });
  expect(alarm.repeat).toMatch(new RegExp(`^${window}:2:every_sun,.*,every_sat$`));
});

test('a suggestion taken hours later begins with its next ring', () => {
  const water = suggest('Drink water');
  setWorld('2026-06-10T16:00+02:00');
  expect(beginNow(water)).toMatchObject({ dateString: '2026-06-10 17:00' });
});
