import { afterEach, expect, test, vi } from 'vitest';
import type { Acknowledgements } from '../alarm/acknowledgements.ts';
import { getCurrentDateForAlarm } from '../alarm/currentOccurrence.ts';
import type { Alarm } from '../records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { sortToday } from './today.ts';

afterEach(() => vi.restoreAllMocks());

const ben = createTestParticipant('ben', { order: 2 });
const kinds = {
  personal: { backupContacts: [ben] }, // ben rings 30 minutes later
  group: { type: 'Group', backupContacts: [ben] },
  buddy: { type: 'Recipient', recipient: ben, recipientAlarmInterval: '30mins' }, // ben rings 30 minutes earlier
} satisfies Record<string, Partial<Alarm>>;

type Row = [kind: keyof typeof kinds, clockTime: string, user: string, now: string, answered: string, shown: string];

// An alarm of Anna's that rings daily. "!" stands where the row has to show the date.
test.each<Row>([
  ['personal', '18:00', 'anna', '10T15:00', '', 'pending 09 18:00 !'],
  ['personal', '18:00', 'anna', '10T15:00', '09', 'pending 10 18:00'],
  ['personal', '18:00', 'anna', '10T19:00', '10', 'doneForToday 11 18:00'],
  ['personal', '00:00', 'anna', '10T23:59', '', 'pending 10 00:00'],
  ['personal', '00:00', 'anna', '10T23:59', '10', 'doneForToday 11 00:00'],
  ['personal', '00:00', 'anna', '11T00:00', '10', 'pending 11 00:00'],
  ['personal', '23:45', 'ben', '10T23:50', '09', 'pending 11 00:15 !'],
  ['personal', '23:45', 'ben', '11T00:20', '09', 'pending 11 00:15'],
  ['personal', '23:45', 'ben', '10T23:50', '10', 'doneForToday 12 00:15'],
  ['group', '22:00', 'anna', '10T23:59', '10', 'doneForToday 10 22:00'],
  ['group', '22:00', 'anna', '11T00:01', '10', 'pending 11 22:00'],
  ['buddy', '00:10', 'ben', '10T23:30', '10', 'pending 10 23:40'],
  ['buddy', '00:10', 'ben', '10T23:50', '10', 'pending 10 23:40'],
  ['buddy', '00:10', 'ben', '10T23:50', '11', 'doneForToday 11 23:40'],
  ['buddy', '00:10', 'ben', '11T00:05', '10', 'pending 10 23:40 !'],
  ['buddy', '00:10', 'anna', '11T00:05', '10', 'pending 11 00:10'],
])('%s alarm at %s, seen by %s on %s, last answered on "%s": %s', (kind, clockTime, user, now, answered, expected) => {
  setWorld(`2026-06-${now}+02:00`, user);
  const alarm = createTestAlarm({ ...kinds[kind], date: Date.parse(`2026-06-01T${clockTime}+02:00`) });
  const timestamp = Date.parse(`2026-06-${answered || '01'}T${clockTime}+02:00`);
  const answer = { timestamp, response: 'Done', rescheduleAlarm: true } as const;
  const givenBy = kind === 'buddy' ? 'ben' : kind === 'group' ? user : 'anna';
  const answers: Acknowledgements = {
    [alarm.id]: answered ? { [`2026-06-${answered} ${clockTime}`]: { [givenBy]: [answer] } } : {},
  };
  const sections = sortToday([{ alarm, occurrence: getCurrentDateForAlarm(alarm, answers) }], answers);
  const shown = sections.flatMap(({ title, alarms }) =>
    alarms.map(({ ring, needsDate }) => {
      const [day, time] = new Date(ring + 2 * 3_600_000).toISOString().slice(8, 16).split('T');
      return `${title} ${day} ${time}${needsDate ? ' !' : ''}`;
    }),
  );
  expect(shown).toEqual([expected]);
});

test('both sections run by the own rings, earliest first', () => {
  setWorld('2026-06-10T12:00+02:00', 'ben');
  const at = (time: string) => Date.parse(`2026-06-10T${time}+02:00`);
  const alarms = [
    createTestAlarm({ id: 'buddy', ...kinds.buddy, date: at('20:00') }),
    createTestAlarm({ id: 'group', ...kinds.group, date: at('19:45') }),
    createTestAlarm({ id: 'personal', ...kinds.personal, date: at('19:05') }),
  ];
  const [section] = sortToday(
    alarms.map((alarm) => ({ alarm, occurrence: alarm.date })),
    {},
  );
  expect(section?.alarms.map(({ alarm }) => alarm.id)).toEqual(['buddy', 'personal', 'group']);
});
