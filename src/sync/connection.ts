import { onAuthStateChanged } from 'firebase/auth';
import { onValue } from 'firebase/database';
import { databaseRef } from '../cloud/database';
import { auth } from '../cloud/FirebaseProxy';
import { GlobalConfig } from '../core/GlobalConfig';
import { network } from '../platform/network';
import type { Stop } from '../platform/services';
import { setExistingAlarmsLoaded } from '../state/actions/alarms';
import { setAuthenticatedWithFirebase, setConnectionStatus } from '../state/actions/appState';
import type { AsyncAction } from '../state/store';
import { isAppDataLoaded, loadAppData, unloadAppData } from './appData';
import { handleKnownAuthenticationFailures, type RefusalHandlers } from './refusedSignIn';
import { authenticateUser } from './signIn';
import { sendUserName } from './userName';

const RETRY_INTERVAL = 30_000;
/** So long may a phone with a network take to reach the backend at the start before it counts as offline. */
const FIRST_LINE_LIMIT = 10_000;

/** Tells whether the backend can be reached, once it is known and whenever it changes. */
function watchConnection(tell: (isConnected: boolean) => void): Stop {
  let hasNetwork: boolean | undefined;
  let hasLine: boolean | undefined;
  let told: boolean | undefined;

  const update = (): void => {
    const isConnected = hasNetwork && hasLine;
    if (isConnected !== undefined && isConnected !== told) {
      told = isConnected;
      tell(isConnected);
    }
  };
  const setNetwork = (isConnected: boolean): void => {
    hasNetwork = isConnected;
    update();
  };

  const stopNetwork = network.onChange(setNetwork);
  network.isConnected().then(
    (isConnected) => hasNetwork === undefined && setNetwork(isConnected),
    () => hasNetwork === undefined && setNetwork(false),
  );
  const timer = setTimeout(() => {
    hasLine ??= false;
    update();
  }, FIRST_LINE_LIMIT);
  const stopLine = onValue(databaseRef('.info/connected'), (snapshot) => {
    // The first answer is always "no": the line is still being opened.
    if (snapshot.val() === true || hasLine !== undefined) {
      hasLine = snapshot.val() === true;
      update();
    }
  });
  return () => {
    clearTimeout(timer);
    stopNetwork();
    stopLine();
  };
}

export type SignedInRun = RefusalHandlers & {
  /** `isFirst`: of this run. The later ones follow each return of the connection. */
  onSignedIn?(isFirst: boolean): void;
};

/**
 * Keeps the signed-in user connected until stopped: the store knows of the connection, whenever it comes the user is
 * signed in, and the store follows the user's data. The home screen runs it as long as it stands.
 */
export const startConnection =
  ({ onSignedIn, onSessionEnded, onUnsupportedVersion }: SignedInRun): AsyncAction<Stop> =>
  (dispatch, getState) => {
    let isFirst = true;
    const refusalHandlers: RefusalHandlers = {
      onSessionEnded,
      onUnsupportedVersion() {
        clearInterval(timer); // the answer would be the same
        onUnsupportedVersion();
      },
    };

    const signIn = async (): Promise<void> => {
      const { uid } = GlobalConfig;
      if (!uid) {
        return;
      }
      try {
        await dispatch(authenticateUser());
      } catch (error) {
        await dispatch(handleKnownAuthenticationFailures(uid, error, refusalHandlers));
        return;
      }
      void dispatch(sendUserName());
      dispatch(loadAppData());
      onSignedIn?.(isFirst);
      isFirst = false;
    };

    const stopWatching = watchConnection((isConnected) => {
      dispatch(setConnectionStatus(isConnected));
      if (isConnected) {
        void signIn();
      } else if (isFirst) {
        dispatch(setExistingAlarmsLoaded()); // those on the phone are all there will be for now
      }
    });
    const timer = setInterval(() => {
      if (getState().appState.isConnected && !isAppDataLoaded()) {
        void signIn();
      }
    }, RETRY_INTERVAL);
    const stopAuth = onAuthStateChanged(auth(), (user) => {
      // The backend has voided the sign-in, and with it every listener. Our own sign-out takes the mark away first.
      if (!user && getState().appState.authenticatedWithFirebase) {
        dispatch(setAuthenticatedWithFirebase(false));
        dispatch(unloadAppData());
        void signIn();
      }
    });

    return () => {
      stopWatching();
      clearInterval(timer);
      stopAuth();
      dispatch(unloadAppData());
    };
  };
