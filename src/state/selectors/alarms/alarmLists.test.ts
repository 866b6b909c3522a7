import { afterEach, describe, expect, it, test, vi } from 'vitest';
import { MSEC_IN_MINUTE } from '../../../core/constants/alarm.ts';
import type { Alarm } from '../../../model/records/alarm.ts';
import type { OccurrenceResponse } from '../../../model/records/alarmActions.ts';
import { createTestAlarm, createTestParticipant } from '../../../model/testing/alarms.ts';
import { setWorld } from '../../../model/testing/world.ts';
import { addAlarmAcknowledgementAction } from '../../actions/alarmActions.ts';
import { updateAlarms } from '../../actions/alarms.ts';
import { addBackupAlarm } from '../../actions/participantAlarms.ts';
import { setRingParticipantAlarmsByDefault } from '../../actions/userSettings.ts';
import { initialState, rootReducer, type RootState } from '../../rootReducer.ts';
import { Selectors } from '../../Selectors.ts';
import { getCurrentAlarm } from './currentAlarm.ts';
import { currentAlarmsSelector } from './currentAlarms.ts';
import { listOwnAlarm, listParticipantAlarm } from './listedAlarm.ts';
import { momentSelector } from './moment.ts';

const personal = createTestAlarm({ backupContacts: [createTestParticipant('ben', { order: 1 })] });
const group = createTestAlarm({ type: 'Group', backupContacts: [createTestParticipant('ben')] });
const buddy = createTestAlarm({
  type: 'Recipient',
  recipientAlarmInterval: '30mins',
  recipient: createTestParticipant('ben'),
});
const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);

/** Where anna's alarms and those of others stand in the store of a user. */
function createState(userId: string, alarms: Alarm[]): RootState {
  const isOwn = ({ creator }: Alarm) => creator === userId;
  const own = rootReducer(initialState, updateAlarms(alarms.filter(isOwn)));
  return alarms
    .filter((alarm) => !isOwn(alarm))
    .reduce((state, alarm) => rootReducer(state, addBackupAlarm(alarm.id, alarm)), own);
}

const getIds = (alarms: { id: string }[]) => alarms.map(({ id }) => id);

afterEach(() => void vi.restoreAllMocks());

describe('an answer to the occurrence of this morning', () => {
  type Row = [name: string, user: string, alarm: Alarm, answeredBy: string, answer: OccurrenceResponse, moves: boolean];
  const rows: Row[] = [
    ['a personal alarm, done', 'anna', personal, 'anna', 'Done', true],
    ['a personal alarm, seen by its participant', 'ben', personal, 'anna', 'Done', true],
    ['a personal alarm, skipped by its participant', 'ben', personal, 'ben', 'Skip', true],
    ['a group alarm, which stays for a while', 'anna', group, 'anna', 'Confirm', false],
    ['a group alarm, declined by a participant', 'ben', group, 'ben', 'Decline', false],
    ['a buddy alarm, seen by its creator', 'anna', buddy, 'ben', 'Done', true],
    ['a buddy alarm, seen by the buddy', 'ben', buddy, 'ben', 'Done', true],
  ];

  test.each(rows)('%s', (_name, userId, alarm, answeredBy, response, moves) => {
    setWorld('2026-06-10T09:00+02:00', userId);
    const tonight = { id: 'tonight', date: at('10T20:00'), repeatType: '', repeat: '', creator: userId } as const;
    const before = createState(userId, [alarm, createTestAlarm(tonight)]);
    expect(getIds(Selectors.allAlarmsSelector(before))).toEqual(['tonight', 'alarm-1']);
    expect(getIds(Selectors.missedAlarmsSelector(before))).toEqual(['alarm-1']);

    const answer = addAlarmAcknowledgementAction(alarm, at('10T08:00'), answeredBy, at('10T09:00'), response);
    const after = rootReducer(before, answer);
    expect(getIds(Selectors.missedAlarmsSelector(after))).toEqual([]);
    expect(getIds(Selectors.allAlarmsSelector(after))).toEqual(moves ? ['alarm-1', 'tonight'] : ['tonight', 'alarm-1']);
  });

  it('given in advance, leaves the occurrence out of the next rings', () => {
    setWorld('2026-06-10T07:00+02:00');
    const before = createState('anna', [personal]);
    const after = rootReducer(
      before,
      addAlarmAcknowledgementAction(personal, at('10T08:00'), 'anna', at('10T07:00'), 'Skip'),
    );
    const getRing = (state: RootState) => Selectors.nextFiveAlarmsThatShouldRingSelector(state)[0]?.date;
    expect([getRing(before), getRing(after)]).toEqual([at('10T08:00'), at('11T08:00')]);
  });
});

it('the next rings are those of this phone: each alarm comes with the occurrence that it rings for', () => {
  const forBuddy = { ...buddy, id: 'buddy', date: at('01T10:00') }; // Ben rings at 9:30
  const getRings = (userId: string, time: string) => {
    setWorld(`2026-06-${time}+02:00`, userId);
    const rings = Selectors.nextFiveAlarmsThatShouldRingSelector(createState(userId, [forBuddy, personal]));
    return rings.map(({ id, date }) => [id, date]);
  };
  expect(getRings('ben', '10T08:05')).toEqual([
    ['alarm-1', at('10T08:00')],
    ['buddy', at('10T10:00')],
  ]);
  expect(getRings('ben', '10T09:45')).toEqual([
    ['alarm-1', at('11T08:00')],
    ['buddy', at('11T10:00')],
  ]);
  expect(getRings('anna', '10T09:45')).toEqual([
    ['buddy', at('10T10:00')],
    ['alarm-1', at('11T08:00')],
  ]);
});

it('an alarm whose own ring is still ahead is the next one, also after its creator has rung', () => {
  const once: Alarm = { ...personal, date: at('10T08:00'), repeatType: '', repeat: '' };
  const tenPast: Alarm = { ...group, id: 'ten past', date: at('10T08:10') };
  const getNext = (time: string) => {
    setWorld(`2026-06-${time}+02:00`, 'ben');
    const next = Selectors.nextFiveAlarmsSelector(createState('ben', [tenPast, once]));
    return next.map(({ alarm, comingRing }) => [alarm.id, comingRing.date]);
  };
  expect(getNext('10T08:05')).toEqual([
    ['alarm-1', at('10T08:15')],
    ['ten past', at('10T08:10')],
  ]);
  expect(getNext('10T08:15')).toEqual([['ten past', at('11T08:10')]]);
});

describe('when only the clock moves on', () => {
  it('an alarm is missed from its minute on, for a participant from the own ring on', () => {
    const getMissed = (state: RootState, userId: string, time: string) => {
      setWorld(`2026-06-${time}+02:00`, userId);
      return getIds(Selectors.missedAlarmsSelector(state));
    };
    const first = { ...personal, date: at('10T08:00') };
    const annas = createState('anna', [first]);
    const bens = createState('ben', [first]);
    expect(getMissed(annas, 'anna', '10T07:59')).toEqual([]);
    expect(getMissed(annas, 'anna', '10T08:00')).toEqual(['alarm-1']);
    expect(getMissed(bens, 'ben', '10T08:14')).toEqual([]);
    expect(getMissed(bens, 'ben', '10T08:15')).toEqual(['alarm-1']);
  });

  it("drops somebody else's alarm 12 hours after its last ring", () => {
    const once = { repeatType: '', repeat: '', date: at('10T08:00') } as const;
    const fifth = createTestParticipant('ben', { order: 5 }); // rings at 23:00
    const late: Alarm = { ...personal, ...once, id: 'late', cascadingAlarmInterval: '3hr', backupContacts: [fifth] };
    const state = createState('ben', [{ ...group, ...once }, late]);
    const getAll = (time: string) => {
      setWorld(`2026-06-${time}+02:00`, 'ben');
      return getIds(Selectors.allAlarmsSelector(state));
    };
    expect([getAll('10T19:59'), getAll('10T20:00')]).toEqual([['alarm-1', 'late'], ['late']]);
    expect([getAll('11T10:59'), getAll('11T11:00')]).toEqual([['late'], []]);
  });

  it("keeps somebody else's alarm in sight as long as the user snoozes it", () => {
    const ben = createTestParticipant('ben', { lastSnoozeOn: at('10T08:01'), lastSnoozeFor: 24 * 60 * MSEC_IN_MINUTE });
    const date = at('10T08:00');
    const state = createState('ben', [{ ...group, repeatType: '', repeat: '', date, backupContacts: [ben] }]);
    const getAll = (time: string) => {
      setWorld(`2026-06-${time}+02:00`, 'ben');
      return getIds(Selectors.allAlarmsSelector(state));
    };
    expect([getAll('10T23:00'), getAll('11T08:00'), getAll('11T08:01')]).toEqual([['alarm-1'], ['alarm-1'], []]);
  });

  it('shows a buddy the alarm that the own answer has turned off until it would have rung', () => {
    const off: Alarm = { ...buddy, repeatType: '', repeat: '', date: at('10T08:00'), status: false };
    const answer = addAlarmAcknowledgementAction(off, off.date, 'ben', at('10T07:00'), 'Done');
    const state = createState('ben', [off]);
    const getAll = (time: string, shown: RootState) => {
      setWorld(`2026-06-${time}+02:00`, 'ben');
      return getIds(Selectors.allAlarmsSelector(shown));
    };
    const answered = rootReducer(state, answer);
    expect([getAll('10T07:29', answered), getAll('10T07:30', answered)]).toEqual([['alarm-1'], []]);
    expect(getAll('10T07:29', state)).toEqual([]);
  });

  it('what is remembered of an alarm is what would be worked out anew, at any time', () => {
    const alarms = [
      personal,
      group,
      buddy,
      { ...group, repeatType: 'everyMHoursNMinutes', repeat: '1:30' } as const,
      { ...personal, repeatType: '', repeat: '', date: at('10T09:10') + 30_000 } as const,
      { ...buddy, repeatType: 'days', repeat: '2', endDate: at('10T23:00') } as const,
    ];
    for (const userId of ['anna', 'ben']) {
      for (const [index, alarm] of alarms.entries()) {
        const { id } = alarm;
        const listed = userId === 'anna' ? listOwnAlarm(alarm) : listParticipantAlarm(alarm);
        const answer = addAlarmAcknowledgementAction(alarm, at('10T08:00'), 'ben', at('10T07:00'), 'Skip');
        const state = rootReducer(initialState, answer);
        for (let time = at('10T06:00'); time < at('11T09:00'); time += 5 * MSEC_IN_MINUTE) {
          setWorld(new Date(time).toISOString(), userId);
          const moment = momentSelector(state);
          const { alarm: _listed, ...remembered } = getCurrentAlarm(listed, moment);
          const { alarm: _copy, ...anew } = getCurrentAlarm({ ...listed }, moment);
          expect(remembered, `${id} ${index} for ${userId} at ${new Date(time).toISOString()}`).toEqual(anew);
        }
      }
    }
  });
});

it('a changed alarm leaves alone what was derived from the others', () => {
  setWorld('2026-06-10T09:00+02:00');
  const ids = ['a', 'b', 'c'];
  const before = createState('anna', [
    ...ids.map((id) => ({ ...personal, id })),
    ...ids.map((id) => ({ ...group, id: `ben-${id}`, creator: 'ben', responseStatus: 'Accept' as const })),
  ]);
  const changed = { ...personal, id: 'b', name: 'Changed' };
  const after = rootReducer(before, updateAlarms([changed]));
  const known = currentAlarmsSelector(before);
  const derivedAnew = currentAlarmsSelector(after).filter((alarm) => !known.includes(alarm));
  expect(derivedAnew.map(({ alarm }) => alarm.name)).toEqual(['Changed']);

  const answered = rootReducer(
    after,
    addAlarmAcknowledgementAction({ ...personal, id: 'gone' }, at('10T08:00'), 'anna', at('10T09:00'), 'Done'),
  );
  expect(Selectors.allAlarmsSelector(answered)).toBe(Selectors.allAlarmsSelector(after));
});

it("others' alarms are on by their answer and the user's setting", () => {
  setWorld('2026-06-10T09:00+02:00');
  const responses = ['Accept', 'Not Responded', 'Decline'] as const;
  const state = createState('anna', [
    ...responses.map((responseStatus) => ({ ...group, id: responseStatus, creator: 'ben', responseStatus })),
    { ...group, id: 'off', creator: 'ben', status: false, responseStatus: 'Accept' },
    { ...group, id: 'inactive', creator: 'ben', state: 'inactive', responseStatus: 'Accept' },
  ]);
  const ringsUnanswered = (value: boolean) =>
    getIds(Selectors.enabledAlarmsSelector(rootReducer(state, setRingParticipantAlarmsByDefault(value))));
  expect(ringsUnanswered(true)).toEqual(['Accept', 'Not Responded']);
  expect(ringsUnanswered(false)).toEqual(['Accept']);
  expect(getIds(Selectors.allAlarmsSelector(state))).toEqual([...responses]);
});

it("asks for an answer to others' alarms as long as one makes sense", () => {
  const createWaiting = (id: string, changes: Partial<Alarm>, seenOn?: number): Alarm => {
    const participant = createTestParticipant('ben', { order: 1, responseStatus: 'Not Responded', seenOn });
    const own = { responseStatus: participant.responseStatus, order: participant.order };
    return { ...personal, ...own, backupContacts: [participant], id, date: at('10T08:00'), ...changes };
  };
  const state = createState('ben', [
    createWaiting('once', { repeatType: '', repeat: '' }),
    createWaiting('daily', {}),
    createWaiting('seen', {}, 1),
    createWaiting('off', { status: false }),
  ]);
  const getWaiting = (time: string) => {
    setWorld(`2026-06-${time}+02:00`, 'ben');
    return [Selectors.alarmsNotRespondedSelector(state), Selectors.pendingAlarmSelector(state)].map(getIds);
  };
  expect(getWaiting('10T08:15')).toEqual([
    ['once', 'daily', 'seen'],
    ['once', 'daily'],
  ]);
  expect(getWaiting('10T08:16')).toEqual([['daily', 'seen'], []]);
});

it('suggests deleting alarms once five have been off for a week', () => {
  setWorld('2026-06-10T09:00+02:00');
  const createOff = (id: string, changes: Partial<Alarm>) => ({ ...personal, id, status: false, ...changes });
  const old = { repeatType: '', repeat: '', date: at('02T09:00'), lastUpdatedAt: at('10T08:00') } as const;
  const four = ['a', 'b', 'c', 'd'].map((id) => createOff(id, old));
  const suggests = (fifth: Partial<Alarm>) =>
    Selectors.showDeleteInactiveAlarmsMessageSelector(createState('anna', [...four, createOff('e', fifth)]));
  expect(suggests(old)).toBe(true);
  expect(suggests({ date: at('02T09:00'), lastUpdatedAt: at('02T09:00') })).toBe(true);
  expect(suggests({ ...old, date: at('03T09:01') })).toBe(false);
  expect(suggests({ date: at('02T09:00'), lastUpdatedAt: at('10T08:00') })).toBe(false);
  expect(suggests({ ...old, status: true })).toBe(false);
});

it('lists the days by the clock of this phone, midnight with the day that begins', () => {
  setWorld('2026-06-10T10:00+02:00');
  const once = (id: string, time: string) => ({ ...personal, id, date: at(time), repeatType: '', repeat: '' }) as const;
  const state = createState('anna', [
    once('rung', '10T07:00'),
    once('late', '11T23:59'),
    once('midnight', '11T00:00'),
    once('later', '12T00:00'),
  ]);
  const getDays = () => [Selectors.todayAlarmsSelector(state), Selectors.tomorrowAlarmsSelector(state)].map(getIds);
  expect(getDays()).toEqual([['rung'], ['midnight', 'late']]);
  setWorld('2026-06-11T00:00+02:00');
  expect(getDays()).toEqual([['late', 'midnight'], ['later']]);
});

it("lists somebody else's alarm on the day of its occurrence, also when the user rings on another", () => {
  const once = { date: at('11T00:10'), repeatType: '', repeat: '' } as const;
  const state = createState('ben', [
    { ...personal, ...once, id: 'rings tomorrow', date: at('10T23:50') },
    { ...buddy, ...once, id: 'rings today' },
  ]);
  const getDays = (time: string) => {
    setWorld(`2026-06-${time}+02:00`, 'ben');
    return [Selectors.todayAlarmsSelector(state), Selectors.tomorrowAlarmsSelector(state)].map(getIds);
  };
  expect(getDays('10T23:45')).toEqual([['rings tomorrow'], ['rings today']]);
  expect(getDays('11T00:02')).toEqual([['rings today'], []]);
});
