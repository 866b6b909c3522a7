import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { changeParticipants, findOwnParticipant, getPeople } from '../alarm/participants.ts';
import { getPushesForAnswer, getPushesForResponse } from '../pushes/answerPushes.ts';
import type { Alarm, ParticipantResponse } from '../records/alarm.ts';
import { session } from '../session.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { askAgain, carryAnswersOver, putInPlaces } from '../writes/answers.ts';
import { mergeEdit } from '../writes/mergeEdit.ts';
import { moveAlarmToTimezone } from '../writes/timezone.ts';
import { getChangesByAnswer, type NamedAnswer } from './effects.ts';
import { getPlaces } from './places.ts';

beforeEach(() => setWorld('2026-06-10T09:00+02:00', 'ben'));
afterEach(() => vi.restoreAllMocks());

const yesterday = Date.parse('2026-06-09T08:00+02:00');
const today = Date.parse('2026-06-10T08:00+02:00');

const answerTo = (alarm: Alarm, name: NamedAnswer['name'], changes: Partial<NamedAnswer> = {}): NamedAnswer => ({
  name,
  alarm,
  occurrenceTime: today,
  timestamp: today,
  response: 'Done',
  ...changes,
});

const createGroup = (count: number, changes: Partial<Alarm> = {}): Alarm =>
  createTestAlarm({
    type: 'Group',
    backupContacts: ['ben', ...Array.from({ length: count - 1 }, (_, index) => `p${index}`)].map((id) =>
      createTestParticipant(id),
    ),
    ...changes,
  });

test.each<[string, Alarm, string, number]>([
  ["a participant's among 20", createGroup(20), 'ben', 20],
  ["a participant's among 21", createGroup(21), 'ben', 1],
  ["the creator's among 21", createGroup(21), 'anna', 21],
  ["a participant's to an instant alarm", createGroup(3, { creationMode: 'instantAlarm' }), 'ben', 1],
  ["the creator's to an instant alarm", createGroup(3, { creationMode: 'instantAlarm' }), 'anna', 0],
])('of a confirmation hear: %s', (_, alarm, userId, count) => {
  setWorld('2026-06-10T09:00+02:00', userId);
  const answer = answerTo(alarm, 'markParticipantResponseForGroupAlarm', { response: 'Confirm' });
  const receivers = getPushesForAnswer(answer, alarm).map(({ uid }) => uid);
  expect(receivers).toHaveLength(count);
  expect(receivers).not.toContain(userId);
  expect(receivers.includes('anna')).toBe(userId !== 'anna');
});

const daily = createTestAlarm({
  backupContacts: [createTestParticipant('ben'), createTestParticipant('cleo', { responseStatus: 'Decline' })],
});
const forBen: Partial<Alarm> = { type: 'Recipient', recipient: createTestParticipant('ben') };
/** Ben rings at 9:00, which is now. */
const hourly = createTestAlarm({ ...forBen, date: today + 900_000, repeatType: 'everyMHoursNMinutes', repeat: '1:0' });

test.each<[string, Alarm, NamedAnswer['name'], Partial<NamedAnswer>, string[]]>([
  ['done', daily, 'markPersonalAlarmDone', {}, ['ben']],
  ['done, a day late', daily, 'markPersonalAlarmDone', { occurrenceTime: yesterday }, ['ben']],
  ['a skip', daily, 'skipPersonalAlarm', { response: 'Skip' }, ['ben']],
  ['a skip in advance', daily, 'skipPersonalAlarm', { response: 'Skip', timestamp: today - 1 }, ['ben']],
  ['a skip, a day late', daily, 'skipPersonalAlarm', { response: 'Skip', occurrenceTime: yesterday }, []],
  [
    "a buddy's skip as the next ring comes",
    hourly,
    'skipRecipientAlarm',
    { response: 'Skip', occurrenceTime: hourly.date },
    [],
  ],
  ["a buddy's late done", hourly, 'markRecipientAlarmDone', { occurrenceTime: hourly.date }, ['anna']],
])('those who take part hear of %s, if it is news', (_, alarm, name, changes, receivers) => {
  const pushes = getPushesForAnswer(answerTo(alarm, name, changes), alarm);
  expect(pushes.map(({ uid }) => uid)).toEqual(receivers);
});

const once = createTestAlarm({ ...forBen, date: today, repeatType: '', repeat: '' });
const switched = (status: boolean, time: number) => [{ status, timestamp: time }];

test('the creator hears who takes part as long as the alarm will ring', () => {
  const backupContacts = [createTestParticipant('ben', { order: 1, responseStatus: 'Accept' })];
  const countReceivers = (changes: Partial<Alarm>): number => {
    const alarm = createTestAlarm({ backupContacts, ...changes });
    return getPushesForResponse(alarm, alarm).length;
  };
  expect([countReceivers({}), countReceivers({ repeatType: '' }), countReceivers({ status: false })]).toEqual([
    1, 0, 0,
  ]);
});

test.each([
  ['done', once, 'markRecipientAlarmDone', [], false],
  ['taken back', once, 'markRecipientAlarmAsUndone', [], true],
  ['done, and repeats', daily, 'markPersonalAlarmDone', [], undefined],
  ['done for a time that it had before', { ...once, date: today + 1 }, 'markRecipientAlarmDone', [], undefined],
  ['taken back for such a time', { ...once, date: today + 1 }, 'markRecipientAlarmAsUndone', [], undefined],
  ['done, and switched on since', once, 'markRecipientAlarmDone', switched(true, today + 1), undefined],
  ['taken back, and off for another reason', once, 'markRecipientAlarmAsUndone', switched(false, yesterday), undefined],
] as const)('an alarm that is %s is switched accordingly', (_, alarm, name, switches, status) => {
  expect(getChangesByAnswer(answerTo(alarm, name), alarm, [...switches]).status).toBe(status);
});

test.each([
  ['Confirm', 'Decline', 'days', 'Accept'],
  ['Decline', 'Accept', 'days', undefined],
  ['Decline', 'Not Responded', 'days', 'Decline'],
  ['Decline', 'Accept', '', 'Decline'],
] as const)('"%s" by who had answered "%s" to an alarm that repeats "%s"', (response, before, repeatType, expected) => {
  const members = [createTestParticipant('ben', { responseStatus: before })];
  const alarm = createTestAlarm({ type: 'Group', repeatType, backupContacts: members });
  const answer = answerTo(alarm, 'markParticipantResponseForGroupAlarm', { response });
  expect(getChangesByAnswer(answer, alarm).responseStatus).toBe(expected);
});

const later = (alarm: Alarm): Alarm => ({ ...alarm, date: alarm.date + 3_600_000, dateString: '2026-06-01 09:00' });

test.each<[what: string, answer: ParticipantResponse, move: (alarm: Alarm) => Alarm | undefined, expected?: string]>([
  ['its creator has travelled', 'Accept', (alarm) => moveAlarmToTimezone(alarm, 'Asia/Tokyo')?.after],
  ['it got another time', 'Accept', (alarm) => carryAnswersOver(later(alarm), alarm, session.now())],
  ['it was edited without a line', 'Accept', (alarm) => mergeEdit(later(alarm), alarm, alarm, session.now())],
  ['it was switched on at another time', 'Accept', (alarm) => changeParticipants(later(alarm), askAgain)],
  [
    'the same, but for who had declined it',
    'Decline',
    (alarm) => changeParticipants(later(alarm), askAgain),
    'Decline',
  ],
])('who had accepted an alarm before %s declines one ring and no more', (_, responseStatus, move, expected) => {
  const ben = createTestParticipant('ben', { responseStatus });
  const alarm = createTestAlarm({ type: 'Group', dateString: '2026-06-01 08:00', backupContacts: [ben] });
  const moved = move(alarm) ?? alarm;
  expect(findOwnParticipant(moved)?.responseStatus).toBe('Not Responded');
  const answer = answerTo(moved, 'markParticipantResponseForGroupAlarm', { response: 'Decline' });
  expect(getChangesByAnswer(answer, moved).responseStatus).toBe(expected);
});

test('who declines goes to the end, the last one last, and comes back before those who still decline', () => {
  const place = (order: number, declinedOn?: number) =>
    createTestParticipant(
      `p${order}`,
      declinedOn ? { order, responseStatus: 'Decline', seenOn: declinedOn } : { order },
    );
  const inOrder = (...people: ReturnType<typeof place>[]) => [...getPlaces(people).keys()].join(' ');
  expect(inOrder(place(1), place(2, 9), place(3), place(4))).toBe('p1 p3 p4 p2');
  expect(inOrder(place(1), place(2, 9), place(3, 5), place(4))).toBe('p1 p4 p3 p2');
  expect(inOrder(place(3, 5), place(4), place(1), place(2))).toBe('p1 p2 p4 p3');
  expect(inOrder(place(1), { ...place(2), state: 'inactive' }, place(3), place(4, 5))).toBe('p1 p3 p4 p2');

  const members = [{ ...place(1), state: 'inactive' as const }, place(2, 9), place(3)];
  const inGroup = createTestAlarm({ backupGroup: { id: 'family', name: 'Family', members } });
  const withContacts = createTestAlarm({ backupContacts: members });
  const orders = [inGroup, withContacts].map((alarm) => getPeople(putInPlaces(alarm)).map(({ order }) => order));
  expect(orders).toEqual([
    [3, 2, 1],
    [3, 2, 1],
  ]);
});
