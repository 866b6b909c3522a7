import type * as alarmActions from './actions/alarmActions.ts';
import type * as alarms from './actions/alarms.ts';
import type * as appState from './actions/appState.ts';
import type * as contacts from './actions/contacts.ts';
import type * as conversations from './actions/conversations.ts';
import type * as groups from './actions/groups.ts';
import type * as participantAlarms from './actions/participantAlarms.ts';
import type * as pendingActions from './actions/pendingActions.ts';
import type * as progress from './actions/progress.ts';
import type * as userInfo from './actions/userInfo.ts';
import type * as userSettings from './actions/userSettings.ts';
import type { PanelAction } from './actions/webPanel.ts';
import type { ActionTypes } from './ActionTypes.ts';

type Creators = typeof alarmActions &
  typeof alarms &
  typeof appState &
  typeof contacts &
  typeof conversations &
  typeof groups &
  typeof participantAlarms &
  typeof pendingActions &
  typeof progress &
  typeof userInfo &
  typeof userSettings;

/** Every change that reaches the slices: what the creators build, so each payload is described in one place. */
export type SliceAction = ReturnType<Creators[keyof Creators]> | PanelAction;

/** A change of the queues. */
export type QueueAction = ReturnType<(typeof pendingActions)[keyof typeof pendingActions]>;

type ByType = { [Change in SliceAction as Change['type']]: Change };

/** The change of one type: `SliceActionOf<'SET_USER_NAME'>`. */
export type SliceActionOf<Type extends keyof ByType = keyof ByType> = {
  [T in Type]: { type: T } & ByType[T];
}[Type];

export type RootAction =
  | { type: typeof ActionTypes.RESET_APP }
  | { type: typeof ActionTypes.BATCH_ACTIONS; actions: SliceAction[] };

export type Action = SliceAction | RootAction;
