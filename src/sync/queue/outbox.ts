import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { GlobalConfig } from '../../core/GlobalConfig';
import type { PendingAction } from '../../model/records/pendingAction';
import type { QueueAction } from '../../state/Action';
import {
  addTellOthersPendingAction,
  markPendingActionAsSent,
  removePendingAction,
  removeSoftPendingAction,
} from '../../state/actions/pendingActions';
import { batchActions } from '../../state/actions/root';
import { concerns } from '../../state/slices/queueRules';
import type { AsyncAction } from '../../state/store';
import type { TransientAlertOptions } from '../../ui/dialogs/options';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { reachBackend } from '../account/reach';
import { isOnline } from '../line/isOnline';
import { waitForAnswer } from '../line/line';
import { findNext, wayOf } from './order';
import { writeChange, type Outcome } from './writeChange';

type Sender = {
  uid: string | undefined;
  underWay: Map<string, Promise<Outcome>>;
  /** Those that wait for another attempt. */
  unanswered: Set<string>;
};

let sender: Sender | undefined;

/** What is left of an earlier user must not be written in the name of the next. */
const isCurrent = (own: Sender): boolean => sender === own && GlobalConfig.uid === own.uid;

function getSender(): Sender {
  const { uid } = GlobalConfig;
  if (sender?.uid !== uid || !sender) {
    sender = { uid, underWay: new Map(), unanswered: new Set() };
  }
  return sender;
}

const sendEntry =
  (entry: PendingAction, own: Sender): AsyncAction<Promise<Outcome>> =>
  async (dispatch, getState) => {
    dispatch(markPendingActionAsSent(entry.id));
    void waitForAnswer(); // most writers need it: asked while the phone writes
    await GlobalConfig.persistor?.written(); // or a phone that dies now would not know that it may have arrived
    const outcome = isCurrent(own) ? await dispatch(writeChange(entry, () => isCurrent(own))) : 'stopped';
    if (!isCurrent(own)) {
      return 'stopped';
    }
    if (outcome === 'unanswered') {
      own.unanswered.add(entry.id);
    }
    if (typeof outcome === 'string') {
      return outcome;
    }
    own.unanswered.delete(entry.id);
    const { news } = outcome;
    const isHard = getState().pendingActions.pendingActions.some(({ id }) => id === entry.id);
    const remove = isHard ? removePendingAction : removeSoftPendingAction;
    const isWorthTelling = news && news.connect.length + news.pushes.length > 0;
    dispatch(batchActions(remove(entry.id), ...(isWorthTelling ? [addTellOthersPendingAction(news)] : [])));
    void logEvent(UserAnalyticsEvents.HANDLE_PENDING_ACTION, {
      [UserAnalyticsEventParameters.ACTION_NAME]: entry.name,
    });
    return outcome;
  };

type Run = {
  /** Settles when no change can be sent for now. */
  changes: Promise<void>;
  /** The same, and nobody is left who could hear of them now. */
  all: Promise<void>;
};

/** Tries each entry once. With an alarm only what was done with that one, and at once. */
const sendAll =
  (alarmId?: string): AsyncAction<Run> =>
  (dispatch, getState) => {
    const own = getSender();
    const { underWay, unanswered } = own;
    const tried = new Set<string>();
    const startNext = (): boolean => {
      const queues = getState().pendingActions;
      const next =
        isCurrent(own) && isOnline(getState()) ? findNext(queues, { underWay, unanswered, tried }, alarmId) : undefined;
      if (next) {
        tried.add(next.id);
        const end = () => underWay.delete(next.id);
        underWay.set(next.id, dispatch(sendEntry(next, own)).finally(end));
      }
      return next !== undefined;
    };
    const findUnderWay = (): PendingAction[] => {
      const { pendingActions, softPendingActions } = getState().pendingActions;
      return [...pendingActions, ...softPendingActions].filter(
        (entry) => underWay.has(entry.id) && (!alarmId || concerns(entry, alarmId)),
      );
    };

    let endChanges = () => {};
    const changes = new Promise<void>((resolve) => (endChanges = resolve));
    const work = async (): Promise<void> => {
      let outcome: Outcome | undefined;
      while (outcome !== 'stopped') {
        while (startNext());
        const entries = findUnderWay();
        if (entries.every((entry) => wayOf(entry, unanswered) === 'beside')) {
          endChanges();
        }
        if (entries.length === 0) {
          return;
        }
        outcome = await Promise.race(entries.flatMap(({ id }) => underWay.get(id) ?? []));
      }
    };
    return { changes, all: work().finally(endChanges) };
  };

/**
 * Sends what waits, as far as the backend can be reached. Settles when no change can be sent for now; others may still
 * have to hear of them. An entry leaves the queue once the backend has accepted or refused it, never because the line
 * was dead.
 */
export const handlePendingActions = (): AsyncAction<Promise<void>> => (dispatch) => dispatch(sendAll()).changes;

/** The same, until others have heard of it, too. */
export const handleAllPendingActions = (): AsyncAction<Promise<void>> => (dispatch) => dispatch(sendAll()).all;

/** Sends what was done with one alarm, ahead of all else. */
export const sendChangesOf =
  (alarmId: string): AsyncAction<Promise<void>> =>
  (dispatch) =>
    dispatch(sendAll(alarmId)).all;

/** Begins at once where there is a line: what the tap has changed on the screen is drawn meanwhile. */
const sendOnceReached = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (isOnline(getState()) || (await dispatch(reachBackend()))) {
    await dispatch(handlePendingActions());
  }
};

const markAsOneOfMany = <Change extends QueueAction>(change: Change): Change => ({
  ...change,
  payload: { ...change.payload, isOneOfMany: true },
});

/** Gathers what is to be sent while many changes are made at once. */
let many: QueueAction[] | undefined;

/**
 * The one way of a change to the backend: through the queue, which outlives the app and a line that died unnoticed. Where
 * the store knows of no line, it is looked for at once.
 */
export const send =
  (change: QueueAction): AsyncAction =>
  (dispatch) => {
    if (many) {
      many.push(change);
      return;
    }
    dispatch(change);
    void dispatch(sendOnceReached());
  };

/**
 * Makes many changes at once. They are sent after all that the user does one by one, and none of them says what it did:
 * whoever makes them has one text for all.
 */
export const changeMany =
  (makeChanges: () => void): AsyncAction =>
  (dispatch) => {
    const gathered: QueueAction[] = [];
    many = gathered;
    try {
      makeChanges();
    } finally {
      many = undefined;
      dispatch(batchActions(...gathered.map(markAsOneOfMany)));
      void dispatch(sendOnceReached());
    }
  };

/** Says what a change did. */
export function tellOfChange(notice: TransientAlertOptions): void {
  if (!many) {
    showTransientAlert(notice);
  }
}
