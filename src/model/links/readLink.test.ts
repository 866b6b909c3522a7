import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { defaultAlarmRingtone } from '../../core/sounds.ts';
import { makeAlarm } from '../editor/makeAlarm.ts';
import type { Alarm } from '../records/alarm.ts';
import type { RingerSettings } from '../records/ringer.ts';
import { session } from '../session.ts';
import { setWorld } from '../testing/world.ts';
import { readLink } from './readLink.ts';

beforeEach(() => setWorld('2026-06-10T09:00:20+02:00'));
afterEach(() => void vi.restoreAllMocks());

const at = (time: string) => Date.parse(`${time}+02:00`);
const link = (query: string, host = 'https://quorel.example') => `${host}?${query}`;
const newAlarm = (query = '') => link(`command=newAlarm&timestamp=${at('2026-06-12T08:00:30')}${query}`);

function make(address: string): Alarm | undefined {
  const request = readLink(address);
  return request?.command === 'newAlarm'
    ? makeAlarm(request.form, { name: 'Anna', formattedMobileNumberWithCC: '1' })
    : undefined;
}

const defaults = { volume: 80, vibrate: true, autoSnoozeCount: 3, alarmRingtone: defaultAlarmRingtone };

test.each<[what: string, query: string, alarm: Partial<Alarm>, ringerSettings?: Partial<RingerSettings>]>([
  ['nothing but a time', '', { name: 'Personal Reminder', repeatType: '', endDate: 0, notes: '' }],
  [
    'a name, notes and a photo',
    '&name=Tea+%26%20cake&notes=100%&alarmPhotoUrl=https%3A%2F%2Fa%2Fb',
    { name: 'Tea & cake' },
  ],
  [
    'a rule with an end',
    `&repeatType=days&repeat=2&endDate=${at('2026-07-01T00:00')}`,
    { endDate: at('2026-07-01T00:00') },
  ],
  [
    'yes and no',
    '&vibrate=no&autoSnooze=TRUE&criticalAlerts=',
    {},
    { vibrate: false, autoSnooze: true, criticalAlerts: true },
  ],
  ['numbers', '&volume=7x&autoSnoozeCount=-1', {}, { volume: 7, autoSnoozeCount: -1 }],
  ['numbers out of their range', '&volume=101&autoSnoozeCount=99&ringtoneDuration=1e9&endDate=-5', { endDate: 0 }, {}],
  ['a sound', '&ringtoneName=melody', {}, { alarmRingtone: expect.objectContaining({ value: 'melody' }) }],
])('a link makes an alarm of %s', (_, query, alarm, ringerSettings = {}) => {
  expect(make(newAlarm(query))).toMatchObject({
    ...{ date: at('2026-06-12T08:00'), dateString: '2026-06-12 08:00', firstAlarmDate: at('2026-06-12T08:00') },
    ...{ creator: 'anna', creatorName: 'Anna', type: 'Personal', status: true, source: 'createdByDeepLink' },
    ...alarm,
    ringerSettings: { ...defaults, ...ringerSettings },
  });
});

test('a sound that is not known leaves the one that the user has chosen for all alarms', () => {
  const alarmRingtone = { label: 'Own', value: 'own', type: 'music' } as const;
  vi.spyOn(session, 'settings').mockReturnValue({ ...session.settings(), alarmRingtone });
  expect(make(newAlarm('&ringtoneName=unheard'))?.ringerSettings?.alarmRingtone).toEqual(alarmRingtone);
});

test('a rule that began long ago begins with its next ring', () => {
  const timestamp = at('2026-01-01T08:00') + 3_600_000; // in winter
  expect(make(link(`command=newAlarm&timestamp=${timestamp}&repeatType=days&repeat=1`))?.date).toBe(
    at('2026-06-11T08:00'),
  );
});

const command = { subscribe: 'command=subscribeToAlarm&alarmId=-a', join: 'command=joinAlarm&alarmId=-a' };

test.each<[what: string, address: string, request: object | undefined]>([
  ['to follow', link(command.subscribe), { command: 'subscribeToAlarm', alarmId: '-a' }],
  ['to join, from a browser', link(command.join, 'HTTPS://Quorel.example/'), { command: 'joinAlarm', alarmId: '-a' }],
  ['to another host', link(command.join, 'https://www.quorel.example'), undefined],
  ['that only looks like the right host', link(command.join, 'https://quorel.example@evil.example/'), undefined],
  ['that names the host further on', `https://evil.example/?@quorel.example?${command.join}`, undefined],
  ['with an id that leads elsewhere', link('command=joinAlarm&alarmId=a%2Fb'), undefined],
  ['without an id', link('command=subscribeToAlarm'), undefined],
  ['with another command', link('command=deleteAlarm&alarmId=-a'), undefined],
  ['that is none', 'command=joinAlarm', undefined],
  ['without a time', link('command=newAlarm&timestamp=soon'), undefined],
  ['with a time beyond the calendar', link('command=newAlarm&timestamp=999999999999999'), undefined],
  ['to the past', link(`command=newAlarm&timestamp=${at('2026-06-10T08:59')}`), undefined],
  ['with a rule that has ended', newAlarm(`&repeatType=days&repeat=1&endDate=${at('2026-06-11T00:00')}`), undefined],
  ['with a rule beyond the calendar', newAlarm('&repeatType=days&repeat=99999999'), undefined],
  ['with a rule that nobody knows', newAlarm('&repeatType=sometimes'), undefined],
])('a link %s', (_, address, request) => expect(readLink(address)).toEqual(request));
