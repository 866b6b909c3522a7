import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { GlobalConfig } from '../../core/GlobalConfig';
import { logError } from '../../core/LogUtils';
import type { News, PendingAction, PendingActionName, PendingActionOf } from '../../model/records/pendingAction';
import type { SliceAction } from '../../state/Action';
import {
  addTellOthersPendingAction,
  markPendingActionAsSent,
  removePendingAction,
  removeSoftPendingAction,
} from '../../state/actions/pendingActions';
import { batchActions } from '../../state/actions/root';
import type { RootState } from '../../state/rootReducer';
import type { AsyncAction } from '../../state/store';
import { isOnline } from '../line/isOnline';
import { isRefusal } from '../line/refusal';
import { writers } from './writers';

/** Answers go after the alarms that they are about. */
function findNext({ pendingActions: { pendingActions, softPendingActions } }: RootState): PendingAction | undefined {
  return pendingActions[0] ?? softPendingActions[0];
}

const write =
  <Name extends PendingActionName>(name: Name, entry: PendingActionOf<Name>): AsyncAction<Promise<News | void>> =>
  async (dispatch) => {
    const writer = writers[name];
    if (!writer) {
      throw new Error(`Unknown pending action ${name}`);
    }
    return dispatch(writer(entry));
  };

const NOT_ANSWERED = 'not answered';

type Run = { uid: string | undefined; done: Promise<void> };

/** The sender at work. */
let run: Run | undefined;

/** What is left of an earlier user must not be written in the name of the next. */
const isCurrent = (own: Run): boolean => run === own && GlobalConfig.uid === own.uid;

/** Tries the change until the backend has accepted or refused it. Gives what others are to hear. */
const settle =
  (entry: PendingAction, own: Run, isLastAttempt = false): AsyncAction<Promise<News | typeof NOT_ANSWERED | void>> =>
  async (dispatch) => {
    try {
      return await dispatch(write(entry.name, entry));
    } catch (error) {
      if (!(await isRefusal(error)) || !isCurrent(own)) {
        return NOT_ANSWERED;
      }
      if (!isLastAttempt) {
        return dispatch(settle(entry, own, true));
      }
      logError(error, 'Unable to handle pending action', entry);
    }
  };

const sendAll =
  (own: Run): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      for (let next = findNext(getState()); next && isOnline(getState()); next = findNext(getState())) {
        const remove = getState().pendingActions.pendingActions.length ? removePendingAction : removeSoftPendingAction;
        dispatch(markPendingActionAsSent(next.id));
        await GlobalConfig.persistor?.written(); // or a phone that dies now would not know that it may have arrived
        const news = isCurrent(own) ? await dispatch(settle(next, own)) : NOT_ANSWERED;
        if (news === NOT_ANSWERED || !isCurrent(own)) {
          return;
        }
        const isWorthTelling = news && news.connect.length + news.pushes.length > 0;
        dispatch(batchActions(remove(next.id), ...(isWorthTelling ? [addTellOthersPendingAction(news)] : [])));
        void logEvent(UserAnalyticsEvents.HANDLE_PENDING_ACTION, {
          [UserAnalyticsEventParameters.ACTION_NAME]: next.name,
        });
      }
    } finally {
      if (run === own) {
        run = undefined; // in the same step as the last look at the queue: nothing is left lying between two runs
      }
    }
  };

/**
 * Sends what waits, oldest first, if the backend can be reached. Settles when nothing can be sent for now. An entry
 * leaves the queue once the backend has accepted or refused it, never because the line was dead.
 */
export const handlePendingActions = (): AsyncAction<Promise<void>> => (dispatch) => {
  const { uid } = GlobalConfig;
  if (run && run.uid === uid) {
    return run.done;
  }
  const own: Run = { uid, done: Promise.resolve() };
  run = own;
  own.done = dispatch(sendAll(own));
  return own.done;
};

/** The one way of a change to the backend: through the queue, which outlives the app and a line that died unnoticed. */
export const send =
  (change: SliceAction): AsyncAction =>
  (dispatch) => {
    dispatch(change);
    void dispatch(handlePendingActions());
  };
