import { MSEC_IN_DAY } from '../../core/constants/alarm.ts';
import { findResponsibleUser } from '../../model/alarm/acknowledgements.ts';
import { getOccurrenceTimeString } from '../../model/alarm/occurrenceKey.ts';
import { sortByOccurrenceAndUser, toAcknowledgement } from '../../model/alarm/storedAnswers.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import type { AlarmAcknowledgements, AlarmActions, OccurrenceKey } from '../../model/records/alarmActions.ts';
import { session } from '../../model/session.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { rememberForEach } from '../selectors/rememberForEach.ts';
import { createReducer } from './createReducer.ts';
import { withChanges, without } from './records.ts';

const initialState: AlarmActions = { alarmAcknowledgements: {}, alarmStatusChanges: {} };

const addUnlessKnown = <Item extends { timestamp: number }>(list: Item[], item: Item): Item[] =>
  list.some(({ timestamp }) => timestamp === item.timestamp) ? list : [...list, item];

export const alarmActions = createReducer(initialState, {
  [ActionTypes.ADD_ALARM_ACKNOWLEDGEMENT]: (state, { payload }) => {
    const { alarmId, occurrenceTimeString, uid } = payload;
    const ofAlarm = state.alarmAcknowledgements[alarmId] ?? {};
    const ofOccurrence = ofAlarm[occurrenceTimeString] ?? {};
    const ofUser = ofOccurrence[uid] ?? [];
    const answers = addUnlessKnown(ofUser, toAcknowledgement(payload));
    if (answers === ofUser) {
      return state;
    }
    const changedAlarm = { ...ofAlarm, [occurrenceTimeString]: { ...ofOccurrence, [uid]: answers } };
    return { ...state, alarmAcknowledgements: { ...state.alarmAcknowledgements, [alarmId]: changedAlarm } };
  },
  [ActionTypes.ADD_ALARM_ACKNOWLEDGEMENTS]: (state, { payload: { alarmId, alarmAcknowledgements } }) => ({
    ...state,
    alarmAcknowledgements: {
      ...state.alarmAcknowledgements,
      [alarmId]: sortByOccurrenceAndUser(alarmAcknowledgements),
    },
  }),
  [ActionTypes.UPDATE_ALARMS_ACKNOWLEDGEMENTS]: (state, { payload: { alarmsAcknowledgements } }) => {
    const alarmAcknowledgements = { ...state.alarmAcknowledgements };
    for (const [alarmId, answers] of Object.entries(alarmsAcknowledgements)) {
      alarmAcknowledgements[alarmId] = sortByOccurrenceAndUser(answers);
    }
    return { ...state, alarmAcknowledgements };
  },
  [ActionTypes.REMOVE_ANSWERS_TO_OCCURRENCE]: (state, { payload: { alarmId, occurrenceTimeString, uid } }) => {
    const ofAlarm = state.alarmAcknowledgements[alarmId];
    const ofOccurrence = ofAlarm?.[occurrenceTimeString];
    if (!ofOccurrence?.[uid]) {
      return state;
    }
    const changedAlarm = { ...ofAlarm, [occurrenceTimeString]: without(ofOccurrence, uid) };
    return { ...state, alarmAcknowledgements: { ...state.alarmAcknowledgements, [alarmId]: changedAlarm } };
  },
  [ActionTypes.REMOVE_ALARM_ACKNOWLEDGEMENTS]: (state, { payload: { alarmId } }) =>
    withChanges(state, { alarmAcknowledgements: without(state.alarmAcknowledgements, alarmId) }),

  [ActionTypes.ADD_ALARM_STATUS_CHANGE]: (state, { payload: { alarmId, timestamp, status } }) => {
    const changes = state.alarmStatusChanges[alarmId] ?? [];
    const added = addUnlessKnown(changes, { timestamp, status });
    return added === changes
      ? state
      : { ...state, alarmStatusChanges: { ...state.alarmStatusChanges, [alarmId]: added } };
  },
  [ActionTypes.ADD_ALARM_STATUS_CHANGES]: (state, { payload: { alarmId, alarmStatusChanges } }) => ({
    ...state,
    alarmStatusChanges: { ...state.alarmStatusChanges, [alarmId]: alarmStatusChanges },
  }),
  [ActionTypes.UPDATE_ALARMS_STATUS_CHANGES]: (state, { payload: { alarmsStatusChanges } }) => ({
    ...state,
    alarmStatusChanges: { ...state.alarmStatusChanges, ...alarmsStatusChanges },
  }),
  [ActionTypes.REMOVE_ALARM_STATUS_CHANGES]: (state, { payload: { alarmId } }) =>
    withChanges(state, { alarmStatusChanges: without(state.alarmStatusChanges, alarmId) }),
});

/** More than the weeks whose answers matter, and the last occurrences of an alarm that rings seldom. */
const KEPT_FOR = 35 * MSEC_IN_DAY;
const NUM_KEPT = 10;
/** Of an alarm that is switched off and on each day more than the weeks. */
const NUM_SWITCHES_KEPT = 100;

type ByUser = AlarmAcknowledgements[OccurrenceKey];

const shorten = rememberForEach(
  (answers: AlarmAcknowledgements, ...deciding: (string | null | undefined)[]): AlarmAcknowledgements => {
    const since = getOccurrenceTimeString(session.now() - KEPT_FOR);
    const latest = Object.keys(answers).sort().at(-NUM_KEPT) ?? '';
    const ofDeciding = (byUser: ByUser): ByUser => {
      const others = Object.keys(byUser).filter((id) => deciding.length > 0 && !deciding.includes(id));
      return others.reduce(without, byUser); // the same where there are none, which saves a write
    };
    return Object.fromEntries(
      Object.entries(answers)
        .filter(([occurrence]) => occurrence >= latest || occurrence >= since)
        .map(([occurrence, byUser]) => [occurrence, occurrence >= latest ? byUser : ofDeciding(byUser)]),
    );
  },
);

/**
 * What the phone stores of what was done with these alarms: the answers of years, or of a large group, would fill it. Of
 * the last weeks it has what a history shows without a line. The backend has the rest.
 */
export function forgetOldAnswers(state: AlarmActions, alarms: readonly Alarm[]): AlarmActions {
  const userId = session.userId();
  const alarmAcknowledgements = { ...state.alarmAcknowledgements };
  for (const alarm of alarms) {
    const answers = alarmAcknowledgements[alarm.id];
    if (answers) {
      alarmAcknowledgements[alarm.id] = shorten(answers, ...(userId ? [userId, findResponsibleUser(alarm)] : []));
    }
  }
  const alarmStatusChanges = Object.fromEntries(
    Object.entries(state.alarmStatusChanges).map(([id, changes]) => [id, changes.slice(-NUM_SWITCHES_KEPT)]),
  );
  return { alarmAcknowledgements, alarmStatusChanges };
}
