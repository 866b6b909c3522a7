import { afterEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../records/alarm.ts';
import type { OccurrenceResponse } from '../records/alarmActions.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { getStanding, getStepBefore, type AnswerWord, type Standing } from './standing.ts';

afterEach(() => vi.restoreAllMocks());

const occurrence = Date.parse('2026-06-10T08:00+02:00');
const at = (time: string) => Date.parse(`2026-06-10T${time}+02:00`);

/** Ben is asked at 8:30. */
const personal = createTestAlarm({ backupContacts: [createTestParticipant('ben', { order: 2 })] });
const group: Alarm = { ...personal, type: 'Group' };
/** Ben rings at 7:30. */
const buddy = createTestAlarm({
  type: 'Recipient',
  recipient: createTestParticipant('ben'),
  recipientAlarmInterval: '30mins',
});
const once = { date: occurrence, repeatType: '', repeat: '' } as const;
const unreminded = { recipientAlarmInterval: 'noReminder' } as const;
const snoozed = { lastSnoozeByCreatorOn: at('08:05'), lastSnoozeByCreatorFor: 600_000 };
/** Nobody was there. */
const snoozedByItself = { ...snoozed, snoozed: { start: at('08:05'), occurrence, isAutomatic: true } };

type Answer = [userId: string, response: OccurrenceResponse, rescheduleAlarm?: boolean];
const annaUndid: Answer = ['anna', 'Undone'];
const benUndid: Answer = ['ben', 'RecipientAlarmUnskip'];

function stand(userId: string, time: string, alarm: Alarm, answers: Answer[], isRinging = false): Standing {
  setWorld(`2026-06-10T${time}+02:00`, userId);
  const given = answers.map(([id, response, rescheduleAlarm = true], index) => [
    id,
    [{ timestamp: at('06:00') + index, response, rescheduleAlarm }],
  ]);
  const acknowledgements = { [alarm.id]: { '2026-06-10 08:00': Object.fromEntries(given) } };
  return getStanding({ alarm, occurrence, acknowledgements, rangAt: isRinging ? occurrence : undefined });
}

/** "8:30 rang expired Done by anna, snoozed, undo" */
function describeState(standing: Standing): string {
  const { ring, isAhead, hasExpired, answer, answeredBy, isSettled, snoozedUntil, canUndo } = standing;
  return [
    new Date(ring + 7_200_000).toISOString().slice(11, 16),
    isAhead ? 'ahead' : 'rang',
    hasExpired && 'expired',
    answer && `${answer.response} by ${answeredBy}`,
    isSettled && 'settled',
    snoozedUntil && 'snoozed',
    canUndo && 'undo',
  ]
    .filter(Boolean)
    .join(' ');
}

type Row = [
  userId: string,
  time: string,
  what: string,
  alarm: Alarm,
  answers: Answer[],
  state: string,
  buttons: string,
];

test.each<Row>([
  ['anna', '07:59', 'personal', personal, [], '08:00 ahead', 'Done Skip'],
  ['anna', '08:00', 'personal', personal, [], '08:00 rang expired', 'Done Skip snooze'],
  ['anna', '08:06', 'personal', { ...personal, ...snoozed }, [], '08:00 rang expired snoozed', 'Done Skip snooze'],
  [
    'anna',
    '08:06',
    'slept on',
    { ...personal, ...snoozedByItself },
    [],
    '08:00 rang expired snoozed',
    'Done Skip snooze',
  ],
  ['anna', '07:00', 'personal', personal, [['anna', 'Skip']], '08:00 ahead Skip by anna settled undo', 'Done Skip'],
  ['anna', '09:00', 'personal', personal, [['anna', 'Done']], '08:00 rang Done by anna settled', 'Done Skip'],
  ['anna', '09:00', 'personal, off', { ...personal, status: false }, [], '08:00 rang', 'enableAlarm'],
  ['ben', '08:29', 'personal', personal, [], '08:30 ahead', 'Skip'],
  ['ben', '08:30', 'personal', personal, [], '08:30 rang expired', 'Skip snooze'],
  ['ben', '08:10', 'personal', personal, [['anna', 'Skip']], '08:30 ahead Skip by anna settled', 'Skip'],
  ['ben', '08:10', 'personal', personal, [['ben', 'Skip']], '08:30 ahead Skip by ben settled', 'Skip'],
  ['ben', '08:10', 'personal', personal, [['ben', 'Skip'], annaUndid], '08:30 ahead Skip by ben settled', 'Skip'],

  ['anna', '08:00', 'group', group, [['ben', 'Confirm']], '08:00 rang expired', 'Confirm Decline snooze'],
  ['ben', '07:00', 'group', group, [['ben', 'Confirm', false]], '08:00 ahead Confirm by ben', 'Confirm Decline'],
  ['ben', '09:00', 'group, declined', { ...group, responseStatus: 'Decline' }, [], '08:00 rang expired', 'acceptAlarm'],

  ['anna', '07:45', 'buddy', buddy, [], '08:00 ahead', 'Skip'],
  ['anna', '08:00', 'buddy', buddy, [], '08:00 rang expired', 'Skip snooze'],
  ['anna', '08:00', 'buddy, unreminded', { ...buddy, ...unreminded }, [], '08:00 rang expired', 'Skip'],
  ['anna', '07:45', 'buddy', buddy, [['ben', 'Skip']], '08:00 ahead Skip by ben settled', 'Skip'],
  ['anna', '07:45', 'buddy', buddy, [['anna', 'Skip'], benUndid], '08:00 ahead Skip by anna settled', 'Skip'],
  ['ben', '07:30', 'buddy', buddy, [], '07:30 rang expired', 'Done Skip snooze'],
  ['ben', '07:00', 'buddy', buddy, [['ben', 'Done']], '07:30 ahead Done by ben settled undo', 'Done Skip'],
])('the details for %s at %s: %s', (userId, time, _, alarm, answers, state, buttons) => {
  const standing = stand(userId, time, alarm, answers);
  expect([describeState(standing), standing.buttons.join(' ')]).toEqual([state, buttons]);
});

const ofCompany = { source: 'createdByEnterpriseAlertApi' } as const;

test.each<[userId: string, what: string, alarm: Alarm, answers: Answer[], buttons: string]>([
  ['anna', 'personal', personal, [], 'Done Skip snooze'],
  ['anna', 'personal, done', personal, [['anna', 'Done']], 'dismiss'],
  ['anna', 'quick, done', { ...personal, creationMode: 'quickAlarm' }, [['anna', 'Done']], 'Done Skip snooze'],
  ['anna', 'group of a company', { ...group, ...ofCompany }, [], 'Confirm Decline snooze'],
  ['ben', 'group of a company', { ...group, ...ofCompany }, [], 'Confirm snooze'],
  ['ben', 'buddy', buddy, [], 'Done Skip snooze'],
  ['ben', 'buddy, once', { ...buddy, ...once }, [], 'Done snooze'],
  ['anna', 'buddy, once', { ...buddy, ...once }, [], 'Skip snooze'],
])('the ringing page for %s: %s', (userId, _, alarm, answers, buttons) => {
  expect(stand(userId, '08:30', alarm, answers, true).buttons.join(' ')).toBe(buttons);
  expect(stand(userId, '07:00', alarm, answers, true).isAhead).toBe(false); // on a clock that is behind
});

test.each<
  [userId: string, word: AnswerWord, time: string, what: string, alarm: Alarm, answers: Answer[], step: string]
>([
  ['anna', 'Done', '07:00', 'personal', personal, [], 'askIfEarly'],
  ['anna', 'Done', '08:00', 'personal', personal, [], 'nothing'],
  ['anna', 'Done', '07:00', 'personal, done', personal, [['anna', 'Done']], 'takeBack'],
  ['anna', 'Done', '08:30', 'personal, skipped', personal, [['anna', 'Skip']], 'nothing'],
  ['ben', 'Skip', '08:00', 'personal', personal, [], 'nothing'],
  ['ben', 'Skip', '08:00', 'personal, skipped by her', personal, [['anna', 'Skip']], 'tellWho'],
  ['ben', 'Skip', '08:00', 'personal, skipped by himself', personal, [['ben', 'Skip']], 'takeBack'],
  ['ben', 'Skip', '08:00', 'personal, undone by her', personal, [['ben', 'Skip'], annaUndid], 'takeBack'],
  ['anna', 'Skip', '07:45', 'buddy', buddy, [], 'askIfEarly'],
  ['anna', 'Skip', '07:45', 'buddy, skipped by him', buddy, [['ben', 'Skip']], 'tellWho'],
  ['ben', 'Done', '07:45', 'buddy', buddy, [], 'nothing'],
  ['ben', 'Confirm', '07:00', 'group', group, [], 'askIfStillRings'],
  ['ben', 'Confirm', '08:00', 'group', group, [], 'nothing'],
  ['ben', 'Confirm', '07:00', 'group, declined', group, [['ben', 'Decline']], 'nothing'],
  ['ben', 'Confirm', '07:00', 'group, confirmed', group, [['ben', 'Confirm']], 'isGiven'],
  ['ben', 'Decline', '07:00', 'group', group, [], 'nothing'],
])('%s presses "%s" at %s: %s', (userId, word, time, _, alarm, answers, step) => {
  expect(getStepBefore(word, alarm, stand(userId, time, alarm, answers))).toBe(step);
});
