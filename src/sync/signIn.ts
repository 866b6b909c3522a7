import { signInWithCustomToken, signOut } from 'firebase/auth';
import { auth } from '../cloud/FirebaseProxy';
import { addHttpsCloudTask } from '../cloud/TaskManager';
import { GlobalConfig } from '../core/GlobalConfig';
import { setAuthenticatedWithFirebase } from '../state/actions/appState';
import type { AsyncAction } from '../state/store';

/** The one sign-in under way, so that whoever asks meanwhile waits for the same answer. */
let current: { uid: string; done: Promise<void> } | undefined;

async function requestToken(uid: string): Promise<string> {
  const { phoneId = null, appSecret, release: version } = GlobalConfig;
  const reply = await addHttpsCloudTask('generateAuthenticationToken', { uid, phoneId, appSecret, version });
  return reply.result.authToken;
}

async function signOutOthers(uid: string | undefined): Promise<void> {
  const user = auth().currentUser;
  if (user && user.uid !== uid) {
    await signOut(auth());
  }
}

async function signInWithToken(uid: string): Promise<void> {
  await signOutOthers(uid);
  const token = await requestToken(uid);
  if (GlobalConfig.uid === uid) {
    await signInWithCustomToken(auth(), token);
  }
  if (GlobalConfig.uid !== uid) {
    await signOutOthers(GlobalConfig.uid);
    throw new Error('The account has changed during the sign-in');
  }
}

/** Asks the backend anew whether this phone may act for its user, also when somebody is signed in already. */
export const signIn = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const { uid } = GlobalConfig;
  if (!uid) {
    throw new Error('This phone has no user to sign in');
  }
  if (current?.uid !== uid) {
    const started = { uid, done: signInWithToken(uid) };
    current = started;
    const end = () => {
      if (current === started) {
        current = undefined;
      }
    };
    started.done.then(end, end);
  }
  await current.done;
  dispatch(setAuthenticatedWithFirebase(true));
};

/** Signs this phone's user in, unless that was done in an earlier run and still holds. */
export const authenticateUser = (): AsyncAction<Promise<void>> => async (dispatch) => {
  await auth().authStateReady();
  const { uid } = GlobalConfig;
  if (uid && auth().currentUser?.uid === uid) {
    dispatch(setAuthenticatedWithFirebase(true));
    return;
  }
  await dispatch(signIn());
};

/** For a registration that has not reached the home screen yet: from now on this phone acts for its new user. */
export const signInAs =
  (uid: string): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    GlobalConfig.uid ??= uid;
    if (GlobalConfig.uid !== uid) {
      throw new Error('This phone has another user');
    }
    await dispatch(authenticateUser());
  };

/** Nobody is signed in afterwards. */
export const signOutUser = (): AsyncAction<Promise<void>> => async (dispatch) => {
  dispatch(setAuthenticatedWithFirebase(false));
  await signOutOthers(undefined);
};
