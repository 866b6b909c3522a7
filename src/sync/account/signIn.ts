import { signInWithCustomToken, signOut } from 'firebase/auth';
import { auth } from '../../cloud/FirebaseProxy';
import type { CloudReply } from '../../cloud/cloudFunctions';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { Errors } from '../../core/constants/account';
import { GlobalConfig } from '../../core/GlobalConfig';
import { hasForm, isText } from '../../core/guards';
import { phone } from '../../core/phone';
import { StorageManager } from '../../platform/storage/StorageManager';
import { setAuthenticatedWithFirebase } from '../../state/actions/appState';
import type { AsyncAction } from '../../state/store';
import { readNumberRequest, waitForNumberRequest } from './numberRequest';
import { registerPushToken } from './pushToken';

/** The one sign-in under way, so that whoever asks meanwhile waits for the same answer. */
let current: { uid: string; done: Promise<void> } | undefined;

const isRefusal = hasForm({ error: isText });

/** Why the backend has refused a sign-in, in its own words. */
export const getRefusal = (failure: unknown): string => (isRefusal(failure) ? failure.error : '');

/** Null until all rings of the account are set on this phone, 0 until the backend knows of it. */
async function readPhoneSince(): Promise<number | null> {
  const { phoneSince } = await StorageManager.retrieveData(['phoneSince']);
  return phoneSince === null ? null : Number(phoneSince);
}

/** The same by name: the rings are on their way to this phone, all are set here, or the backend knows of it. */
export async function readArrival(): Promise<'coming' | 'ready' | 'known'> {
  const phoneSince = await readPhoneSince();
  if (phoneSince === null) {
    return 'coming';
  }
  return phoneSince ? 'known' : 'ready';
}

type Token = CloudReply<'generateAuthenticationToken'>['result'];

async function requestTokenFor(uid: string, phoneId: string | null): Promise<Token> {
  const { appSecret, release: version } = GlobalConfig;
  const build = { appSecret, version, os: phone.os };
  const phoneSince = await readPhoneSince();
  const { result } = await addHttpsCloudTask('generateAuthenticationToken', { uid, phoneId, ...build, phoneSince });
  return result;
}

/** The phone may have got a new id meanwhile, or without hearing of it. */
async function requestToken(uid: string): Promise<Token> {
  const { phoneId = null } = GlobalConfig;
  try {
    return await requestTokenFor(uid, phoneId);
  } catch (error) {
    await waitForNumberRequest();
    const newId = (await readNumberRequest())?.phoneId ?? GlobalConfig.phoneId;
    if (getRefusal(error) !== Errors.DEVICE_CHANGED || !newId || newId === phoneId) {
      throw error;
    }
    const token = await requestTokenFor(uid, newId);
    if (GlobalConfig.uid === uid) {
      await keepPhoneId(newId);
    }
    return token;
  }
}

/** The backend knows this phone by that id from now on. */
export async function keepPhoneId(phoneId: string): Promise<void> {
  GlobalConfig.phoneId = phoneId;
  await StorageManager.storeData({ phoneId });
}

async function signOutOthers(uid: string | undefined): Promise<void> {
  const user = auth().currentUser;
  if (user && user.uid !== uid) {
    await signOut(auth());
  }
}

async function signInWithToken(uid: string): Promise<void> {
  await signOutOthers(uid);
  const { authToken, phoneSince } = await requestToken(uid);
  if (GlobalConfig.uid === uid) {
    await signInWithCustomToken(auth(), authToken);
  }
  if (GlobalConfig.uid === uid && phoneSince) {
    await StorageManager.storeData({ phoneSince: String(phoneSince) }); // not before the sign-in that proves it holds
  }
  if (GlobalConfig.uid !== uid) {
    await signOutOthers(GlobalConfig.uid);
    throw new Error('The account has changed during the sign-in');
  }
}

/** Whether one under way has succeeded. It may have begun without a line: only a refusal says something about now. */
async function joinSignIn(uid: string): Promise<boolean> {
  if (current?.uid !== uid) {
    return false;
  }
  try {
    await current.done;
    return true;
  } catch (error) {
    if (getRefusal(error) || GlobalConfig.uid !== uid) {
      throw error;
    }
    return false;
  }
}

function beginSignIn(uid: string): Promise<void> {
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
  return current.done;
}

/** Asks the backend anew whether this phone may act for its user, also when somebody is signed in already. */
export const signIn = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const { uid } = GlobalConfig;
  if (!uid) {
    throw new Error('This phone has no user to sign in');
  }
  if (!(await joinSignIn(uid))) {
    await beginSignIn(uid);
  }
  dispatch(setAuthenticatedWithFirebase(true));
};

/**
 * Signs this phone's user in, unless that was done in an earlier run and still holds. With a number the user may have
 * got another account, of which only the backend can tell; and an account that comes from another phone leaves it only
 * with a sign-in that says that it may.
 */
export const authenticateUser = (): AsyncAction<Promise<void>> => async (dispatch) => {
  await auth().authStateReady();
  await waitForNumberRequest();
  const isSure = !(await readNumberRequest()) && (await readArrival()) !== 'ready';
  const { uid } = GlobalConfig;
  if (uid && auth().currentUser?.uid === uid && isSure) {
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

/** Whoever the phone belongs to by now: `stayOnline` signs in anew, and hears of it. */
export const doubtSignIn = (): AsyncAction<Promise<void>> => async (dispatch) => {
  dispatch(setAuthenticatedWithFirebase(true)); // without this mark it would be the end of a session
  await signOutOthers(undefined);
};

/**
 * The user's record names another phone. Either the account comes from there, or it has gone there, or the backend has gone
 * back to an older copy of its data: then this sign-in is what proves whose phone this is, and must not be ended first.
 */
export const confirmPhone = (): AsyncAction<Promise<void>> => async (dispatch) => {
  if ((await readArrival()) === 'coming') {
    return;
  }
  await current?.done.catch(() => {}); // one under way may have asked before there was anything to say
  try {
    await dispatch(signIn());
    void dispatch(registerPushToken()); // the backend may have kept that phone's
  } catch (error) {
    if (getRefusal(error)) {
      await dispatch(doubtSignIn());
    }
  }
};

/** Nobody is signed in afterwards. */
export const signOutUser = (): AsyncAction<Promise<void>> => async (dispatch) => {
  dispatch(setAuthenticatedWithFirebase(false));
  await signOutOthers(undefined);
};
