import { sortByOccurrenceAndUser, toAcknowledgement } from '../../model/alarm/storedAnswers.ts';
import type { AlarmActions } from '../../model/records/alarmActions.ts';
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
