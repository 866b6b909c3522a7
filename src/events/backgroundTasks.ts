import { NotificationTypes } from '../core/constants/notification';
import { GlobalConfig } from '../core/GlobalConfig';
import { isRecord } from '../core/guards';
import { logError } from '../core/LogUtils';
import { waitForTime } from '../core/Utils';
import { scheduleExistingAlarms } from '../device/rings/AlarmManager';
import { phone } from '../core/phone';
import { followRings, setAllRings } from '../device/rings/followRings';
import { changeBadge } from '../device/shownNotifications';
import { whenPlanned } from '../device/rings/notificationClock';
import { readPush } from '../model/checks/push';
import { network } from '../platform/network';
import { StorageManager } from '../platform/storage/StorageManager';
import type { Dispatch, Persistor, Store } from '../state/store';
import { followPhoneTimezone } from '../sync/alarms/timezone';
import { reachBackend } from '../sync/account/reach';
import { handleRefusalInBackground } from '../sync/account/refusedSignIn';
import { getRefusal, signIn } from '../sync/account/signIn';
import { lookAtDueAlarms } from '../sync/alarms/loading/look';
import { giveUpSilentLine } from '../sync/line/line';
import { askForRun } from '../sync/queue/askForRun';
import { handleAllPendingActions, handlePendingActions } from '../sync/queue/outbox';
import { loadUserSettings } from '../sync/user/userSettings';
import { handlePush } from './pushes';

/** A phone ends a task after 30 s, whatever it is doing. */
const WORK_LIMIT = 20_000;

/** Until a task asks a backend again that did not answer. */
const PAUSE = 1000;

type App = { store: Store; persistor: Persistor };

function getApp(): App {
  const { store, persistor } = GlobalConfig;
  if (!store || !persistor) {
    throw new Error('The store has not been opened');
  }
  return { store, persistor };
}

/** A process that was started for a task alone does not know yet whose phone this is. */
async function restoreUser(): Promise<void> {
  if (!GlobalConfig.uid) {
    const { uid, username, phoneId } = await StorageManager.retrieveData(['uid', 'username', 'phoneId']);
    GlobalConfig.uid = uid ?? undefined;
    GlobalConfig.username = username ?? undefined;
    GlobalConfig.phoneId = phoneId ?? undefined;
  }
}

/** What a task does. Whoever does not need the backend for it need not wait until it is connected. */
type Work = (dispatch: Dispatch, connect: () => Promise<boolean>) => Promise<void>;

/**
 * Ends when all that followed from the event is on the phone, in its alarm clock, and with the backend. `cameByNetwork`: so
 * did the event, and a network that has gone since may be back in a moment.
 */
export async function runTask(act: Work, cameByNetwork = false): Promise<void> {
  const { store, persistor } = getApp();
  const { dispatch } = store;
  await persistor.restored;
  await restoreUser();
  const { uid } = GlobalConfig;
  if (!uid) {
    await dispatch(askForRun()); // nobody has left anything over
    return;
  }
  await followRings({ store, persistor });
  const { authenticatedWithFirebase: wasSignedIn } = store.getState().appState;
  let connected: Promise<boolean> | undefined;
  let refusal: unknown;
  const onFailure = (reason: unknown) => (refusal = reason);
  let isOver = false;
  const askAgain = async (): Promise<boolean> => {
    if (!cameByNetwork && !(await network.isConnected())) {
      return false; // that may last
    }
    await waitForTime(PAUSE);
    if (!isOver) {
      giveUpSilentLine();
    }
    return !isOver;
  };
  const connect = () => (connected ??= dispatch(reachBackend({ isFresh: true, onFailure, askAgain })));
  // Whose phone this is by now takes longest to find out, and no ring waits for it: a sign-in of an earlier run does.
  const confirmed = wasSignedIn ? Promise.resolve() : dispatch(signIn());
  confirmed.catch(() => {});
  const confirm = () =>
    confirmed.then(
      () => true,
      () => dispatch(reachBackend({ isSure: true, onFailure, askAgain })),
    );
  const attempt = async (step: () => Promise<unknown>): Promise<void> => {
    try {
      await step();
    } catch (error) {
      logError(error, 'Unable to carry out a background task');
    }
  };
  const work = async (): Promise<void> => {
    if (phone.os === 'ios') {
      await attempt(() => dispatch(followPhoneTimezone())); // nobody tells it of a journey
    }
    await attempt(() => act(dispatch, connect));
    const isReached = await connect();
    if (isReached) {
      await dispatch(lookAtDueAlarms()); // a ring may depend on it, which the rest can wait for
    }
    if (!isReached || !(await confirm())) {
      await attempt(() => dispatch(handleRefusalInBackground(uid, refusal))); // or it would ring on for nobody
      return;
    }
    await dispatch(handlePendingActions());
    if (!wasSignedIn) {
      await attempt(() => dispatch(loadUserSettings())); // sooner they would undo what was changed offline
    }
    await dispatch(handleAllPendingActions());
  };
  await Promise.race([work(), waitForTime(WORK_LIMIT)]);
  isOver = true;
  await persistor.written();
  await whenPlanned();
  await dispatch(askForRun(!getRefusal(refusal))); // last: the phone may end a run that is not wanted any more
}

/** A push has reached the phone while the app was not in front. */
export async function handleRemoteNotification(input: unknown): Promise<void> {
  const content = isRecord(input) ? input.notification : undefined;
  await runTask(async (dispatch, connect) => {
    const push = readPush(content);
    if (push?.type === NotificationTypes.BACKUP_ALARM_ADDED && push.message) {
      await changeBadge(1);
    }
    await dispatch(handlePush(content, connect));
  }, true);
}

/**
 * The phone has come to another time zone while the app was closed, or its clock was turned: what has rung may be ahead
 * once more.
 */
export const handleNewTimezone = (): Promise<void> =>
  runTask(async (dispatch) => {
    await setAllRings(getApp());
    await dispatch(followPhoneTimezone());
  });

/**
 * The phone starts the closed app for what it has left over, an iPhone also from time to time: that one does not tell it of
 * rings that have passed.
 */
export const handleBackgroundFetch = (): Promise<void> =>
  runTask(async (dispatch) => {
    scheduleExistingAlarms();
    await dispatch(followPhoneTimezone()); // an alarm may have waited for a ring that nobody has answered
  });
