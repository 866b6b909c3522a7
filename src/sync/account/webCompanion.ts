import { get } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { addFirebaseRefValueChanged, unbindFirebaseEventHandlers } from '../../cloud/FirebaseManager';
import { getReason } from '../../cloud/getReason';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { GlobalConfig } from '../../core/GlobalConfig';
import { isRecord } from '../../core/guards';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { isKey, userInfoFieldPath } from '../../model/paths';
import { readSessionCode, readWebSession, type WebSession } from '../../model/webSession';
import type { Stop } from '../../platform/services';
import type { AsyncAction } from '../../state/store';
import { showAlert } from '../../ui/dialogs/alerts';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { getUserId } from '../line/currentUser';
import { answerSoon } from '../line/line';
import { withProgress } from '../line/withProgress';
import { whenOnline } from './NetworkUtils';

const PAGE = 'ActiveWebSessionScreen';

const placeOf = (field: 'activeSessionId' | 'sessions') => databaseRef(userInfoFieldPath(getUserId(), field));

const findSession = (sessions: unknown, id: unknown): WebSession | null =>
  isKey(id) && isRecord(sessions) ? readWebSession(sessions[id]) : null;

/**
 * Null when no browser is signed in. One that does not describe itself can be logged out all the same. Fails when the
 * backend does not answer soon.
 */
export async function loadWebSession(): Promise<WebSession | null> {
  const places = [placeOf('sessions'), placeOf('activeSessionId')];
  const [sessions, id] = await answerSoon(Promise.all(places.map((place) => get(place))));
  return isKey(id?.val()) ? (findSession(sessions?.val(), id?.val()) ?? {}) : null;
}

/** `tell` gets what is known of the browser: one that has just signed in has not described itself yet. */
export function followWebSession(tell: (isActive: boolean, session: WebSession | null) => void): Stop {
  let id: unknown;
  let sessions: unknown;
  addFirebaseRefValueChanged(PAGE, placeOf('sessions'), (snapshot) => {
    sessions = snapshot.val();
    if (isKey(id)) {
      tell(true, findSession(sessions, id));
    }
  });
  addFirebaseRefValueChanged(PAGE, placeOf('activeSessionId'), (snapshot) => {
    id = snapshot.val();
    tell(id !== null, findSession(sessions, id));
  });
  return () => unbindFirebaseEventHandlers(PAGE);
}

function readCode(code: string): string | null {
  try {
    return readSessionCode(code, GlobalConfig.appSecret);
  } catch (error) {
    logError(error, 'Unable to read the code of a browser');
    return null;
  }
}

/** Signs in the browser that shows this code. */
export const pairWebCompanion =
  (code: string): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const sessionId = readCode(code);
    if (sessionId === null) {
      showTransientAlert({ message: I18n.t('invalidQrCodeScanned') });
      return;
    }
    try {
      await dispatch(whenOnline('unableToScanCode', () => addHttpsCloudTask('pairWebCompanion', { sessionId })));
    } catch (error) {
      logError(error, 'Unable to sign in a browser');
      showAlert(I18n.t('unableToScanCode'), getReason(error));
    }
  };

/** Whether the browser is signed out. The user reads why not. */
export const endWebSession = (): AsyncAction<Promise<boolean>> => async (dispatch) => {
  const texts = {
    doing: I18n.t('loggingOut'),
    failed: (error: string) => error,
    context: 'Unable to log a browser out',
  };
  const end = () => withProgress(texts, () => addHttpsCloudTask('endWebSession', {}));
  return (await dispatch(whenOnline('logOut', end))) ?? false;
};
