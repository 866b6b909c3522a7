import { afterEach, expect, test, vi } from 'vitest';
import { getStanding } from '../../../model/answers/standing';
import type { AlarmType } from '../../../model/records/alarm';
import type { OccurrenceResponse } from '../../../model/records/alarmActions';
import { createTestAlarm, createTestParticipant } from '../../../model/testing/alarms';
import { setWorld } from '../../../model/testing/world';
import { getRingLine } from './ringLine';

afterEach(() => vi.restoreAllMocks());

const ben = { ...createTestParticipant('ben', { order: 1 }), known: true };
const people = {
  Personal: { backupGroup: null, backupContacts: [ben], recipient: null },
  Group: { backupGroup: { id: 'g', name: 'Band', members: [ben] }, backupContacts: [], recipient: null },
  Recipient: { backupGroup: null, backupContacts: [], recipient: ben },
};

test.each<
  [
    line: string,
    userId: string,
    type: AlarmType,
    answer?: [userId: string, response: OccurrenceResponse],
    came?: string,
  ]
>([
  ["It's time.", 'anna', 'Personal'],
  ['Remind Anna', 'ben', 'Personal', undefined, 'Remind Anna'],
  ['Alarm Marked Done', 'anna', 'Personal', ['anna', 'Done'], 'Remind Anna'],
  ['Anna has skipped the alarm.', 'ben', 'Personal', ['anna', 'Skip']],
  ['Alarm Skipped', 'ben', 'Personal', ['ben', 'Skip']],
  ['Ben has marked the alarm "Done".', 'anna', 'Recipient', ['ben', 'Done']],
  ['Alarm Skipped', 'anna', 'Recipient', ['anna', 'Skip']],
  ["You've already confirmed.", 'ben', 'Group', ['ben', 'Confirm']],
  ["You've already declined.", 'anna', 'Group', ['anna', 'Decline']],
  ["It's time.", 'anna', 'Group', ['ben', 'Confirm']],
])('"%s" for %s, %s alarm answered by %s', (line, userId, type, given, came) => {
  setWorld('2026-06-10T08:30+02:00', userId);
  const alarm = { ...createTestAlarm({ type }), ...people[type] };
  const answers = given && { [given[0]]: [{ timestamp: 1, response: given[1], rescheduleAlarm: true }] };
  const standing = getStanding({
    alarm,
    occurrence: Date.parse('2026-06-10T08:00+02:00'),
    acknowledgements: { [alarm.id]: { '2026-06-10 08:00': answers ?? {} } },
    rangAt: Date.parse('2026-06-10T08:00+02:00'),
  });
  expect(getRingLine({ alarm, standing }, came)).toBe(line);
});
