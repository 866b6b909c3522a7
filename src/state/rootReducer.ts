import { combineReducers } from 'redux';
import type { Action } from './Action.ts';
import { resetProgress } from './actions/progress.ts';
import { ActionTypes } from './ActionTypes.ts';
import { alarmActions } from './slices/alarmActions.ts';
import { alarms } from './slices/alarms.ts';
import { appState } from './slices/appState.ts';
import { backupAlarms } from './slices/backupAlarms.ts';
import { connections } from './slices/connections.ts';
import { contacts } from './slices/contacts.ts';
import { conversations } from './slices/conversations.ts';
import { groups } from './slices/groups.ts';
import { pendingActions } from './slices/pendingActions.ts';
import { pendingConversationMessages } from './slices/pendingConversationMessages.ts';
import { progress } from './slices/progress.ts';
import { userInfo } from './slices/userInfo.ts';
import { userSettings } from './slices/userSettings.ts';

/** One for each slice of the store but `appState`, which belongs to the run and not to the user. */
export const Reducers = {
  alarms,
  backupAlarms,
  groups,
  contacts,
  pendingActions,
  userInfo,
  progress,
  userSettings,
  conversations,
  pendingConversationMessages,
  connections,
  alarmActions,
};

const slices = combineReducers({ appState, ...Reducers });

export type RootState = ReturnType<typeof slices>;

export const initialState: RootState = slices(undefined, resetProgress());

export function rootReducer(state: RootState = initialState, action: Action): RootState {
  switch (action.type) {
    case ActionTypes.RESET_APP:
      return { ...initialState, appState: state.appState, userSettings: state.userSettings };
    case ActionTypes.BATCH_ACTIONS:
      return action.actions.reduce<RootState>(slices, state);
    default:
      return slices(state, action);
  }
}
