import { GlobalConfig } from '../core/GlobalConfig';
import { isRecord } from '../core/guards';
import { logError } from '../core/LogUtils';
import { waitForTime } from '../core/Utils';
import { followRings } from '../device/followRings';
import { StorageManager } from '../platform/StorageManager';
import type { Dispatch, Persistor, Store } from '../state/store';
import { followPhoneTimezone } from '../sync/alarms/timezone';
import { handlePendingActions } from '../sync/queue/outbox';
import { isConnectedAndAuthenticated } from '../sync/account/reach';
import { loadUserSettings } from '../sync/user/userSettings';
import { handlePush } from './pushes';

/** A phone ends a task after 30 s, whatever it is doing. */
const WORK_LIMIT = 20_000;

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

/** Without a connection the settings that the phone has stored go on counting. */
async function connect(store: Store): Promise<void> {
  const { authenticatedWithFirebase } = store.getState().appState;
  const canUseBackend = await isConnectedAndAuthenticated(false, authenticatedWithFirebase, store.dispatch);
  if (canUseBackend && !authenticatedWithFirebase) {
    await store.dispatch(handlePendingActions()); // or loaded settings would undo what was changed offline
    await store.dispatch(loadUserSettings());
  }
}

/** What a task does. Whoever does not need the backend for it need not wait until it is connected. */
type Work = (dispatch: Dispatch, connect: () => Promise<void>) => Promise<void>;

/** Ends when all that followed from the event is on the phone, in its alarm clock, and with the backend. */
export async function runTask(act: Work): Promise<void> {
  const { store, persistor } = getApp();
  await persistor.restored;
  await restoreUser();
  if (!GlobalConfig.uid) {
    return;
  }
  await followRings({ store, persistor });
  let connected: Promise<void> | undefined;
  const connectOnce = () => (connected ??= connect(store));
  const attempt = async (step: () => Promise<void>): Promise<void> => {
    try {
      await step();
    } catch (error) {
      logError(error, 'Unable to carry out a background task');
    }
  };
  const work = async (): Promise<void> => {
    await attempt(() => act(store.dispatch, connectOnce));
    await attempt(connectOnce);
    await store.dispatch(handlePendingActions());
  };
  await Promise.race([work(), waitForTime(WORK_LIMIT)]);
  await persistor.written();
}

/** A push has reached the phone while the app was not in front. */
export async function handleRemoteNotification(input: unknown): Promise<void> {
  const push = isRecord(input) ? input.notification : undefined;
  await runTask(async (dispatch, connected) => {
    await connected();
    await dispatch(handlePush(push));
  });
}

/** The phone has come to another time zone while the app was closed. */
export const handleNewTimezone = (): Promise<void> => runTask((dispatch) => dispatch(followPhoneTimezone()));
