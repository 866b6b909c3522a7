import { afterEach, expect, test, vi } from 'vitest';
import { setWorld } from '../testing/world.ts';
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
