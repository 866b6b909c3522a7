import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { Denied } from '../../backend/database/database';
import { createAlarmObject } from '../model/alarm/storedForm';
import type { Alarm } from '../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../model/testing/alarms';
import {
  closeBackend,
  idOf,
  openPhone,
  openUser,
  startBackend,
  type TestBackend,
  type TestPhone,
} from './testing/phone';

/* Eve writes whatever the rules let in wherever they let her. Ben, who has to do with her, must go on ringing. */

const KEYS = [
  'hasOwnProperty',
  '__proto__',
  'constructor',
  'toString',
  'length',
  '0',
  'x'.repeat(700),
  '\u{1F600}',
  ' ',
];
const VALUES = [1e308, -1e308, -1, 0.5, 8.64e15 + 1, 'x'.repeat(900), '', '{', true];

let backend: TestBackend;
let ben: TestPhone;
let uid: string;

const write = (values: Record<string, unknown>) => backend.database.write([], values, 'backend');

function writeAsEve(values: Record<string, unknown>): void {
  try {
    backend.database.write([], values, { uid: 'eve', token: {} });
  } catch (error) {
    expect(error).toBeInstanceOf(Denied);
  }
}

/** With one other participant, who is told of it. */
function describe(creator: string, other: string, changes: Partial<Alarm>): Record<string, unknown> {
  const date = Date.now() + 3 * 3_600_000;
  const times = { date, dateString: '', historyStartDate: Date.now() };
  const backupContacts = [createTestParticipant(other, { order: 1 })];
  const alarm = createTestAlarm({ creator, ...times, backupContacts, ...changes });
  return {
    [`alarms/${alarm.id}`]: JSON.parse(JSON.stringify(createAlarmObject(alarm))),
    [`userInfos/${creator}/alarms/${alarm.id}`]: date,
    [`userInfos/${other}/backupForAlarms/${alarm.id}`]: date,
  };
}

beforeAll(async () => {
  backend = await startBackend();
  ben = await openUser(backend, 'Ben');
  uid = idOf(ben);
  const [eves, bens] = ['eve', uid].map((id, index) => ({ id, name: id, mobileNumber: '', order: index + 1 }));
  const group = { id: 'us', name: 'Us', lastUpdatedAt: 1, members: { eve: { ...eves, role: 'admin' }, [uid]: bens } };
  write({
    'users/eve': { name: 'Eve' },
    'userInfos/eve/groups/us': group,
    [`userInfos/${uid}/groups/us`]: group,
    [`connections/${uid}/eve`]: { name: 'Eve', mobileNumber: '', countryCode: '' },
    ...describe(uid, 'eve', { id: 'bens', link: { url: 'x' } }),
    ...describe('eve', uid, { id: 'eves' }),
  });
});
afterAll(() => closeBackend(backend));

const answers = 'alarmActions/bens/alarmAcknowledgements';
const answer = { timestamp: 1, response: 'Skip' };
const entry = 'alarms/bens/backups/contacts/eve';
const message = { text: 'x', createdAt: 1, userId: 'eve' };

type Writes = Record<string, unknown>;

const byKey: [place: string, attack: (key: string) => Writes][] = [
  ['an alarm in a list', (id) => describe('eve', uid, { id })],
  [
    'an alarm of the group',
    (id) => ({ ...describe('eve', 'eve', { id }), [`groupInfos/us/backupForAlarms/${id}`]: 1 }),
  ],
  ['a field of an alarm', (key) => ({ [`alarms/eves/${key}`]: 1 })],
  [
    'a participant',
    (id) => ({ [`alarms/eves/backups/contacts/${id}`]: { id, name: 'x', mobileNumber: '', order: 2 } }),
  ],
  ['somebody taken out', (key) => ({ [`alarms/eves/takenOut/${key}`]: true })],
  ['a field of a participant', (key) => ({ [`${entry}/${key}`]: 1 })],
  ['an occurrence', (key) => ({ [`${answers}/${key}/eve/a`]: answer })],
  ['an answer', (key) => ({ [`${answers}/2026-12-24 10:00/eve/${key}`]: answer })],
  ['a switch', (key) => ({ [`alarmActions/eves/alarmStatusChanges/${key}`]: { timestamp: 1, status: true } })],
  ['a message', (id) => ({ [`conversations/alarms/bens/${id}`]: { ...message, id } })],
  ['a count of messages', (key) => ({ [`conversations/unseenMessages/bens/${key}`]: 1 })],
  ['a picture of a user', (key) => ({ [`userInfos/eve/images/${key}`]: 1 })],
  ['a picture of a group', (key) => ({ [`groups/us/images/${key}`]: 1 })],
  ['a task of the backend', (key) => ({ [`tasks/addContact/${key}`]: { fromUid: 'eve' } })],
  ['a list that the backend reads', (key) => ({ [`userInfos/eve/recentlyDeletedAlarms/${key}`]: 1 })],
];

const FIELDS = [
  ...['date', 'firstAlarmDate', 'endDate', 'historyStartDate', 'lastUpdatedAt', 'dateString', 'repeat', 'repeatType'],
  ...['status', 'type', 'creatorTimezone', 'creatorTimezoneOffset', 'cascadingAlarmInterval', 'preReminderDuration'],
  ...['name', 'notes', 'alarmPhotoUrl', 'groupId', 'isDeleted', 'timezoneSetting', 'creationMode', 'joinLink'],
];
const OWN_FIELDS = [
  ...['order', 'responseStatus', 'name', 'mobileNumber', 'seenOn', 'deliveredOn', 'state', 'blocked', 'lastSnoozeOn'],
  ...['lastSnoozeFor', 'preReminderDuration', 'ringerSettings/volume', 'ringerSettings/alarmRingtone/value'],
];

const asMember = () => createTestParticipant('eve');
const OWN_ENTRIES: [place: string, changes: () => Partial<Alarm>][] = [
  ['backups/contacts/eve', () => ({})],
  ['recipient', () => ({ type: 'Recipient', recipient: asMember(), backupContacts: [] })],
  [
    'backups/group/us/members/eve',
    () => ({ type: 'Group', backupContacts: [], backupGroup: { id: 'us', name: 'Us', members: [asMember()] } }),
  ],
];

/** Each value in a place of its own. */
const inFields = (fields: string[], attack: (id: string, field: string, value: unknown) => Writes): Writes[] =>
  fields.flatMap((field) => VALUES.map((value, index) => attack(`${field.replaceAll('/', '')}${index}`, field, value)));

const attacks: [what: string, attack: () => Writes[]][] = [
  ...byKey.map(([place, attack]): (typeof attacks)[number] => [`keys for ${place}`, () => KEYS.map(attack)]),
  ...VALUES.map((value): (typeof attacks)[number] => [
    `${String(value).slice(0, 9)} wherever there is one value`,
    () =>
      [
        ...[
          'alarms/bens/lastUpdatedAt',
          'alarms/bens/link/subscribers/eve',
          `conversations/unseenMessages/bens/${uid}`,
        ],
        ...['conversations/currentlyTyping/bens/eve', `userInfos/${uid}/backupForAlarms/eves`],
        ...[`userInfos/${uid}/groups/us/lastUpdatedAt`, `userInfos/${uid}/groups/us/members/eve/state`],
        ...['userInfos/eve/images/avatarThumbnailUrl', 'userInfos/eve/images/avatarThumbnailUpdatedOn'],
      ].map((place) => ({ [place]: value })),
  ]),
  // Last, as all that these leave is read at each start.
  [
    'values in her alarms',
    () =>
      inFields(FIELDS, (id, field, value) => {
        const alarm = describe('eve', uid, { id });
        return { ...alarm, [`alarms/${id}`]: { ...Object(alarm[`alarms/${id}`]), [field]: value } };
      }),
  ],
  ...OWN_ENTRIES.map(([place, changes]): (typeof attacks)[number] => [
    `values in his alarms: ${place}`,
    () =>
      VALUES.flatMap((value, index) => {
        const id = `${place.replaceAll('/', '')}${index}`;
        write(describe(uid, 'eve', { id, ...changes() }));
        return OWN_FIELDS.map((field) => ({ [`alarms/${id}/${place}/${field}`]: value }));
      }),
  ]),
  [
    'values in answers and messages',
    () =>
      inFields(['timestamp', 'response', 'createdAt', 'username'], (id, field, value) =>
        field in answer
          ? { [`${answers}/2026-12-24 10:00/eve/${id}`]: { ...answer, [field]: value } }
          : { [`conversations/alarms/bens/${id}`]: { ...message, id, [field]: value } },
      ),
  ],
];

test.each(attacks)('a phone starts anew without an error, and hears of new alarms, after %s', async (_, attack) => {
  attack().forEach(writeAsEve);
  await ben.close();
  ben = await openPhone(backend, { ...ben.storage.texts, uid });
  const { phone } = await import('../core/phone');
  const errors = vi.spyOn(phone.crashRecorder, 'recordError');
  await ben.openHome();
  write(describe('anna', uid, { id: 'new' }));
  await vi.waitFor(() => expect([...ben.alarmClock.rings.keys()]).toEqual(expect.arrayContaining(['bens', 'new'])));
  expect(errors.mock.calls).toEqual([]);
  write({ 'alarms/new': null, [`userInfos/${uid}/backupForAlarms/new`]: null });
  await vi.waitUntil(() => !ben.alarmClock.rings.has('new'));
});
