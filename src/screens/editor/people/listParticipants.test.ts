import { afterEach, expect, test, vi } from 'vitest';
import { findOwnParticipant } from '../../../model/alarm/participants';
import { willParticipantAlarmRing } from '../../../model/alarm/status';
import { createAlarm, createAlarmObject } from '../../../model/alarm/storedForm';
import { isOut } from '../../../model/answers/places';
import type { AlarmForm } from '../../../model/editor/form';
import { makeAlarm } from '../../../model/editor/makeAlarm';
import { fillForm } from '../../../model/editor/fillForm';
import type { Alarm, AlarmParticipant } from '../../../model/records/alarm';
import { getParticipantAlarmDate } from '../../../model/rings/distances';
import { ringsAround } from '../../../model/rings/rings';
import { session } from '../../../model/session';
import { createTestAlarm, createTestParticipant } from '../../../model/testing/alarms';
import { setWorld } from '../../../model/testing/world';
import { formatDate } from '../../../model/time/texts';
import { mergeEdit } from '../../../model/writes/mergeEdit';
import { listParticipants } from './listParticipants';

afterEach(() => vi.restoreAllMocks());

const now = '2026-06-10T07:10+02:00';
const showTime = (time = NaN) => formatDate('HH:mm', time, 'Europe/Berlin');

/** Ben has accepted, Cleo has not answered, and Dora has declined. */
const contacts = [
  createTestParticipant('ben', { order: 1, responseStatus: 'Accept' }),
  createTestParticipant('cleo', { order: 2 }),
  createTestParticipant('dora', { order: 3, responseStatus: 'Decline' }),
];
const leaveOut = (members: AlarmParticipant[], id: string): AlarmParticipant[] =>
  members.map((member) => (member.id === id ? { ...member, state: 'inactive', order: members.length } : member));
const band = (members: AlarmParticipant[]) => ({ id: 'band', name: 'The band', members });
const ofContacts = createTestAlarm({ backupContacts: contacts });
const ofGroup = createTestAlarm({ backupGroup: band(leaveOut(contacts, 'cleo')) });

type Step = (form: AlarmForm) => Partial<AlarmForm>;
/** What pickers hand over: they know nothing of answers, and put whoever is picked at the end. */
const pick =
  (...ids: string[]): Step =>
  ({ backupContacts }) => ({
    backupContacts: [...backupContacts, ...ids.map((id) => createTestParticipant(id))],
    backupGroup: null,
  });
const drop =
  (...ids: string[]): Step =>
  ({ backupContacts }) => ({ backupContacts: backupContacts.filter(({ id }) => !ids.includes(id)) });
const pickBand: Step = () => ({
  backupContacts: [],
  backupGroup: band(['ben', 'cleo', 'dora'].map((id, index) => createTestParticipant(id, { order: index + 1 }))),
});
const switchOff =
  (id: string): Step =>
  ({ backupGroup }) => ({ backupGroup: backupGroup && band(leaveOut(backupGroup.members, id)) });

const takeIn =
  (id: string): Step =>
  ({ backupGroup }) => ({
    backupGroup: backupGroup && band([...backupGroup.members, createTestParticipant(id, { order: 4 })]),
  });

/** What the form says of each, in its order. */
const showForm = (form: AlarmForm, stored: Alarm, shown: AlarmForm): string[] =>
  listParticipants(form, { shown, stored }).map((person) =>
    isOut(person) ? `${person.id} declined` : `${person.id} ${showTime(getParticipantAlarmDate(form, person.order))}`,
  );

/** What becomes of the alarm on each of their phones. */
const findRings = (saved: Alarm, stored: Alarm): string[] =>
  ['ben', 'cleo', 'dora', 'mona'].flatMap((id) => {
    setWorld(now, id);
    const alarm = createAlarm(createAlarmObject(mergeEdit(saved, stored, stored, session.now())));
    const own = alarm && findOwnParticipant(alarm);
    if (!alarm || !own || own.state === 'inactive') {
      return [];
    }
    const ring =
      !own.blocked && willParticipantAlarmRing(alarm) && showTime(ringsAround(alarm, id, session.now()).next?.date);
    return `${id} ${ring || 'declined'}`;
  });

test.each<[what: string, opened: Alarm, steps: Step[], rings: string[], changes?: Partial<Alarm>]>([
  ['contacts stay as they are', ofContacts, [], ['ben 08:15', 'cleo 08:30', 'dora declined']],
  ['one is taken out', ofContacts, [drop('ben')], ['cleo 08:15', 'dora declined']],
  [
    'who has accepted is taken out and picked again',
    ofContacts,
    [drop('ben'), pick('ben')],
    ['cleo 08:15', 'ben 08:30', 'dora declined'],
  ],
  [
    'who has declined is taken out and picked again, before others',
    ofContacts,
    [drop('ben', 'dora'), pick('dora', 'mona', 'ben')],
    ['cleo 08:15', 'mona 08:30', 'ben 08:45', 'dora declined'],
  ],
  [
    'one declines while the form is open',
    ofContacts,
    [pick('mona')],
    ['cleo 08:15', 'mona 08:30', 'ben declined', 'dora declined'],
    { backupContacts: contacts.map((one) => (one.id === 'ben' ? { ...one, responseStatus: 'Decline' } : one)) },
  ],
  [
    'one has blocked the creator',
    createTestAlarm({
      backupContacts: contacts.map((one) => ({ ...one, ...(one.id === 'cleo' && { blocked: true }) })),
    }),
    [drop('ben'), pick('mona')],
    ['mona 08:15', 'cleo declined', 'dora declined'],
  ],
  ['a member is left out', ofGroup, [], ['ben 08:15', 'dora declined']],
  ['another is switched off', ofGroup, [switchOff('ben')], ['dora declined']],
  [
    'one who came into the group since is taken in',
    ofGroup,
    [takeIn('mona')],
    ['ben 08:15', 'mona 08:30', 'dora declined'],
  ],
  ['whom the group leaves out is picked as a contact', ofGroup, [pick('cleo', 'ben')], ['cleo 08:15', 'ben 08:30']],
  ['the group comes in place of contacts', ofContacts, [pickBand], ['ben 08:15', 'cleo 08:30', 'dora declined']],
  [
    'the group is taken out and picked again',
    ofGroup,
    [pick(), pickBand],
    ['ben 08:15', 'cleo 08:30', 'dora declined'],
  ],
])('form, saved alarm and rings agree when %s', (_, opened, steps, rings, changes) => {
  setWorld(now);
  const stored = { ...opened, ...changes };
  const shown = fillForm(opened);
  const form = steps.reduce<AlarmForm>((before, step) => ({ ...before, ...step(before) }), shown);
  expect(showForm(form, stored, shown)).toEqual(rings);
  const saved = makeAlarm(form, { name: 'Anna', formattedMobileNumberWithCC: '' }, { shown, stored });
  expect(findRings(saved, stored)).toEqual(rings.toSorted());
});
