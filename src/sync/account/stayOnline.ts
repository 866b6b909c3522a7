import { onAuthStateChanged } from 'firebase/auth';
import { database } from '../../cloud/firebase';
import { whenRefused } from '../../cloud/FirebaseManager';
import { auth } from '../../cloud/FirebaseProxy';
import { reconnect } from '../../cloud/keepTrying';
import { GlobalConfig } from '../../core/GlobalConfig';
import { waitForTime } from '../../core/Utils';
import { userInfoPath, userPath } from '../../model/paths';
import type { Stop } from '../../platform/services';
import { setAuthenticatedWithFirebase } from '../../state/actions/appState';
import type { AsyncAction } from '../../state/store';
import { takeOverFromAlarmScreen } from '../answers/alarmScreen';
import { isAppDataLoaded, loadAppData, unloadAppData } from '../appData';
import { lookAtDueAlarms } from '../alarms/loading/look';
import { isOnline } from '../line/isOnline';
import { watchLine } from '../line/line';
import { handlePendingActions } from '../queue/outbox';
import { followRefusals, handleKnownAuthenticationFailures, type RefusalHandlers } from './refusedSignIn';
import { authenticateUser, doubtSignIn } from './signIn';
import { sendUserName } from './userName';

const RETRY_INTERVAL = 30_000;

/** After a day without a line the queue may be minutes long: nobody waits longer for what others have done. */
const QUEUE_LIMIT = 3_000;

export type SignedInRun = RefusalHandlers & {
  /** `isFirst`: of this run. The later ones follow each return of the line. */
  onSignedIn?(isFirst: boolean): void;
};

/**
 * Keeps the signed-in user connected until stopped: the store knows of the line, whenever it comes the user is
 * signed in, and the store follows the user's data. The home screen runs it as long as it stands.
 */
export const stayOnline =
  ({ onSignedIn, onSessionEnded, onUnsupportedVersion }: SignedInRun): AsyncAction<Stop> =>
  (dispatch, getState) => {
    let isFirst = true;
    let attempts = 0;
    const refusalHandlers: RefusalHandlers = {
      onSessionEnded,
      onUnsupportedVersion() {
        clearInterval(timer); // the answer would be the same
        onUnsupportedVersion();
      },
    };

    const stopRefusals = followRefusals(refusalHandlers);

    const takeOver = dispatch(takeOverFromAlarmScreen());
    const signIn = async (): Promise<void> => {
      const { uid } = GlobalConfig;
      if (!uid) {
        return;
      }
      const attempt = ++attempts;
      try {
        await dispatch(authenticateUser());
      } catch (error) {
        await dispatch(handleKnownAuthenticationFailures(uid, error, refusalHandlers));
        return;
      }
      void dispatch(sendUserName());
      void dispatch(lookAtDueAlarms()); // a ring may depend on it
      await takeOver;
      // What waits is sent before the backend's older state could take its place. Reads leave alone what still waits then.
      await Promise.race([dispatch(handlePendingActions()), waitForTime(QUEUE_LIMIT)]);
      if (GlobalConfig.uid !== uid || attempt !== attempts || !isOnline(getState())) {
        return; // a later attempt goes on from here
      }
      dispatch(loadAppData());
      onSignedIn?.(isFirst);
      isFirst = false;
    };

    const stopWatching = dispatch(
      watchLine((isConnected) => {
        if (isConnected) {
          void signIn();
        }
      }),
    );
    const timer = setInterval(() => {
      if (!getState().appState.isConnected) {
        return;
      }
      if (isAppDataLoaded()) {
        void dispatch(handlePendingActions());
      } else {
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

    whenRefused((place) => {
      const { uid } = GlobalConfig;
      if (!uid || !isAppDataLoaded()) {
        return;
      }
      if (place.endsWith(userPath(uid)) && auth().currentUser) {
        void dispatch(doubtSignIn()); // another phone has taken the account over while this one was off
      } else if (place.includes(userInfoPath(uid))) {
        // The user may read all of this: the sign-in was void when it was asked for, and the line does not know a new one.
        dispatch(unloadAppData());
        reconnect(database);
      }
    });

    return () => {
      attempts = 0;
      stopRefusals();
      stopWatching();
      clearInterval(timer);
      stopAuth();
      dispatch(unloadAppData());
    };
  };
