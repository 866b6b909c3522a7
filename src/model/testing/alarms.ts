import type { Alarm, AlarmParticipant } from '../records/alarm.ts';

/** Anna's daily personal alarm at 8:00 in Berlin, since 1 June 2026; a test names only what it is about. */
export function createTestAlarm(changes: Partial<Alarm> = {}): Alarm {
  const date = Date.parse('2026-06-01T08:00+02:00');
  return {
    id: 'alarm-1',
    name: 'Medicine',
    date,
    firstAlarmDate: date,
    status: true,
    creator: 'anna',
    creatorName: 'Anna',
    creatorMobileNumber: '+49 30 1234567',
    creatorTimezoneOffset: -120,
    creatorTimezone: 'Europe/Berlin',
    repeatType: 'days',
    repeat: '1',
    type: 'Personal',
    cascadingAlarmInterval: '15mins',
    recipientAlarmInterval: null,
    backupGroup: null,
    backupContacts: [],
    recipient: null,
    lastUpdatedAt: date,
    historyStartDate: Date.parse('2026-05-31T12:00+02:00'),
    endDate: 0,
    ...changes,
  };
}

export function createTestParticipant(id: string, changes: Partial<AlarmParticipant> = {}): AlarmParticipant {
  return { id, name: id.charAt(0).toUpperCase() + id.slice(1), mobileNumber: '+49 30 7654321', ...changes };
}
