import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { session } from '../session.ts';
import { setWorld } from '../testing/world.ts';
import { makeAlarm } from './makeAlarm.ts';
import { readVoiceRequest } from './voiceRequest.ts';

/** A Wednesday. */
beforeEach(() => setWorld('2026-06-10T08:00:20+02:00'));
afterEach(() => void vi.restoreAllMocks());

function make(asked: unknown) {
  const request = readVoiceRequest(asked);
  return request && makeAlarm(request.form, { name: 'Anna', formattedMobileNumberWithCC: '1' });
}

const timer = (length: unknown, title?: string) => ({ type: 'timer', length, title });
const alarm = (hour: unknown, minute: unknown, more = {}) => ({ hour, minute, ...more });
const everyMonday = { repeatType: 'daysOfWeek', repeat: 'every_mon' };

test.each<[what: string, asked: unknown, name: string, date: string, rule?: string]>([
  ['a timer of seconds', timer(30, ' '), 'Few seconds reminder', '10 08:01'],
  ['a timer of a minute and a half', timer(90), '1 minute reminder', '10 08:02'],
  ['a timer with a name', timer(5400, 'Eggs'), 'Eggs', '10 09:31'],
  ['an alarm of today', alarm(23, 59), 'Personal Reminder', '10 23:59'],
  ['an alarm of this minute', alarm(8, 0), 'Personal Reminder', '11 08:00'],
  ['an alarm of tomorrow', alarm(7, 30, { title: 'Run' }), 'Run', '11 07:30'],
  ['a weekly one of its first day', alarm(7, 0, everyMonday), 'Personal Reminder', '15 07:00', 'daysOfWeek every_mon'],
  ['a monthly one', alarm(9, 0, { repeatType: 'monthly' }), 'Personal Reminder', '10 09:00', 'monthly'],
  ['a rule that nobody knows', alarm(9, 0, { repeatType: 'often', repeat: '1' }), 'Personal Reminder', '10 09:00'],
  ['a rule without days', alarm(9, 0, { ...everyMonday, repeat: 'x' }), 'Personal Reminder', '10 09:00'],
])('%s', (_, asked, name, date, rule = '') => {
  const [repeatType, repeat = ''] = rule.split(' ');
  expect(make(asked)).toMatchObject({
    ...{ name, repeatType, repeat, dateString: `2026-06-${date}`, status: true, source: 'createdFromGoogleAssistant' },
    ...{ creator: 'anna', creatorName: 'Anna', type: 'Personal', creationMode: 'normalAlarm', endDate: 0 },
  });
});

test('an alarm asked for in passing has the built-in sound', () => {
  const builtIn = { vibrate: true, volume: 80, ringtoneDuration: 60_000 };
  const snooze = { autoSnooze: true, autoSnoozeDuration: 600_000, autoSnoozeCount: 3 };
  vi.spyOn(session, 'settings').mockReturnValue({
    ...session.settings(),
    ...{ alarmRingtone: { label: 'Own', value: 'own', type: 'music' }, vibrate: false, volume: 5, ringtoneDuration: 1 },
    ...{ autoSnooze: false, autoSnoozeDuration: 1, autoSnoozeCount: 1 },
  });
  const { ringerSettings } = make(timer(60)) ?? {};
  expect(ringerSettings).toMatchObject({ ...builtIn, ...snooze, alarmRingtone: { value: 'summer_soft' } });
});

test.each([
  timer(0),
  timer(-60),
  timer(NaN),
  timer('60'),
  timer(1e15),
  alarm(24, 0),
  alarm(7, 60),
  alarm(-1, 0),
  alarm(7.5, 0),
  alarm(7, undefined),
  'alarm',
])('nothing is made of %j', (asked) => expect(readVoiceRequest(asked)).toBeUndefined());
