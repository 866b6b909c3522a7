import { MSEC_IN_DAY } from '../../core/constants/alarm.ts';
import { getOccurrenceTimeString } from '../../model/alarm/occurrenceKey.ts';
import { sortByOccurrenceAndUser, toAcknowledgement } from '../../model/alarm/storedAnswers.ts';
import type { AlarmAcknowledgements, AlarmActions } from '../../model/records/alarmActions.ts';
import { session } from '../../model/session.ts';
import { ActionTypes } from '../ActionTypes.ts';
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

/**
 * The answers of years would fill the phone's storage. The backend has them, and a history reads them there. Not while
 * the app is open: a history may show what was answered just now.
 */
export function forgetOldAnswers(state: AlarmActions): AlarmActions {
  const since = getOccurrenceTimeString(session.now() - KEPT_FOR);
  const shorten = (answers: AlarmAcknowledgements): AlarmAcknowledgements => {
    const latest = Object.keys(answers).sort().at(-NUM_KEPT) ?? '';
    const kept = Object.entries(answers).filter(([occurrence]) => occurrence >= latest || occurrence >= since);
    return kept.length < Object.keys(answers).length ? Object.fromEntries(kept) : answers;
  };
  const shortened = Object.entries(state.alarmAcknowledgements).map(([id, answers]) => [id, shorten(answers)]);
  return { ...state, alarmAcknowledgements: Object.fromEntries(shortened) };
}
