import { afterEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../../model/records/alarm.ts';
import type { OccurrenceResponse } from '../../model/records/alarmActions.ts';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms.ts';
import { setWorld } from '../../model/testing/world.ts';
import { addAlarmAcknowledgementAction } from '../../state/actions/alarmActions.ts';
import { initialState, rootReducer } from '../../state/rootReducer.ts';
import { getCurrentAlarm } from '../../state/selectors/alarms/currentAlarm.ts';
import { listOwnAlarm, listParticipantAlarm } from '../../state/selectors/alarms/listedAlarm.ts';
import { momentSelector } from '../../state/selectors/alarms/moment.ts';
import { getMenuEntries } from './menuEntries.ts';

afterEach(() => void vi.restoreAllMocks());

const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);

/** Ben takes part, and is asked at 8:15. */
const personal = createTestAlarm({ backupContacts: [createTestParticipant('ben', { order: 1 })], order: 1 });
const group: Alarm = { ...personal, type: 'Group' };
/** Ben rings at 8:00, Anna at 8:30. */
const buddy = createTestAlarm({
  type: 'Recipient',
  date: at('01T08:30'),
  recipient: createTestParticipant('ben'),
  recipientAlarmInterval: '30mins',
});
const once = { repeatType: '', repeat: '', date: at('10T08:00') } as const;
const unreminded = { date: at('01T08:00'), recipientAlarmInterval: 'noReminder' } as const;
const snoozed = { lastSnoozeByCreatorOn: at('10T08:55'), lastSnoozeByCreatorFor: 600_000 };
const bensSnooze = { order: 1, lastSnoozeOn: at('10T08:55'), lastSnoozeFor: 600_000 };
const instant = { ...once, creationMode: 'instantAlarm' } as const;

const OWN = 'editAlarm duplicateAlarm deleteAlarm';
const IN_GROUP = 'confirmGroupAlarm declineGroupAlarm';
const ALWAYS = 'setAlarmCategory saveToCalendar';

type Answer = [userId: string, response: OccurrenceResponse];
type Row = [what: string, userId: string, alarm: Alarm, entries: string, answer?: Answer];

test.each<Row>([
  ['own', 'anna', personal, `markAlarmDone skipAlarm snoozeAlarm ${OWN} addPreReminder ${ALWAYS} shareAlarm`],
  [
    'own, done',
    'anna',
    personal,
    `markAlarmDone skipAlarm ${OWN} addPreReminder ${ALWAYS} shareAlarm`,
    ['anna', 'Done'],
  ],
  [
    'own, snoozed',
    'anna',
    { ...personal, ...snoozed },
    `markAlarmDone skipAlarm ${OWN} addPreReminder ${ALWAYS} shareAlarm`,
  ],
  ['own, off', 'anna', { ...personal, status: false }, `${OWN} ${ALWAYS} shareAlarm`],
  [
    'own, rang once',
    'anna',
    { ...personal, ...once },
    `markAlarmDone skipAlarm snoozeAlarm ${OWN} ${ALWAYS} shareAlarm`,
  ],
  ['own group', 'anna', group, `${IN_GROUP} snoozeAlarm ${OWN} addPreReminder ${ALWAYS}`],
  ['own group, confirmed', 'anna', group, `${OWN} addPreReminder ${ALWAYS}`, ['anna', 'Confirm']],
  ['for a buddy', 'anna', buddy, `skipAlarm snoozeAlarm ${OWN} ${ALWAYS}`],
  ['for a buddy, without a reminder', 'anna', { ...buddy, ...unreminded }, `skipAlarm ${OWN} ${ALWAYS}`],
  ['own instant', 'anna', { ...group, ...instant }, 'deleteAlarm'],

  ['personal', 'ben', personal, `skipAlarm snoozeAlarm ${ALWAYS}`],
  [
    'personal, snoozed',
    'ben',
    { ...personal, backupContacts: [createTestParticipant('ben', bensSnooze)] },
    `skipAlarm ${ALWAYS}`,
  ],
  ['personal, ring ahead', 'ben', { ...personal, cascadingAlarmInterval: '3hr' }, `skipAlarm ${ALWAYS}`],
  ['group', 'ben', group, `${IN_GROUP} snoozeAlarm addPreReminder ${ALWAYS}`],
  ['group, declined', 'ben', { ...group, responseStatus: 'Decline' }, ALWAYS],
  ['group, inactive', 'ben', { ...group, state: 'inactive' }, ALWAYS],
  ['as a buddy', 'ben', buddy, `markAlarmDone skipAlarm snoozeAlarm addPreReminder ${ALWAYS}`],
  ['instant', 'ben', { ...group, ...instant }, 'confirmGroupAlarm snoozeAlarm'],
  ['instant, confirmed', 'ben', { ...group, ...instant }, '', ['ben', 'Confirm']],
  ['deleted', 'anna', { ...personal, isDeleted: true }, ''],
])('the menu of an alarm that rang this morning: %s, for %s', (_, userId, alarm, entries, answer) => {
  setWorld('2026-06-10T09:00+02:00', userId);
  const state = answer
    ? rootReducer(
        initialState,
        addAlarmAcknowledgementAction(alarm, at('10T08:00'), answer[0], at('10T08:30'), answer[1]),
      )
    : initialState;
  const listed = (userId === 'anna' ? listOwnAlarm : listParticipantAlarm)(alarm);
  const { currentDate } = getCurrentAlarm(listed, momentSelector(state));
  expect(getMenuEntries({ alarm: listed, occurrence: currentDate }, state).join(' ')).toBe(entries);
});

test('a row of a later day offers answers for that day, and nothing to snooze', () => {
  setWorld('2026-06-10T09:00+02:00');
  const entries = getMenuEntries({ alarm: listOwnAlarm(personal), occurrence: at('11T08:00') }, initialState);
  expect(entries.slice(0, 3)).toEqual(['markAlarmDone', 'skipAlarm', 'editAlarm']);
});
