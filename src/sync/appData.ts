import { unbindFirebaseEventHandlers } from '../cloud/FirebaseManager';
import { GlobalConfig } from '../core/GlobalConfig';
import { logError } from '../core/LogUtils';
import type { Stop } from '../platform/services';
import type { AsyncAction } from '../state/store';
import { loadConnections } from './connections';
import { loadContacts } from './contacts';
import { loadGroups } from './groups';
import { APP } from './listeners';
import { addMissingConnections } from './missingConnections';
import { loadUserInfo } from './userInfo';
import { loadUserSettings } from './userSettings';

/** Whose data the store follows. */
let followed: { uid: string; stop?: Stop } | undefined;

export const isAppDataLoaded = (): boolean => followed !== undefined && followed.uid === GlobalConfig.uid;

const report = (error: unknown) => logError(error, 'Unable to load the data of the user');

/** Who is missing is only known once all others are there. */
const loadPeople = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const run = followed;
  await Promise.all([dispatch(loadContacts()), dispatch(loadConnections())]);
  if (run && run === followed) {
    run.stop = dispatch(addMissingConnections());
  }
};

/** From now on the store follows all that the backend holds for the signed-in user. Once is enough. */
export const loadAppData = (): AsyncAction => (dispatch) => {
  if (!GlobalConfig.uid || isAppDataLoaded()) {
    return;
  }
  followed = { uid: GlobalConfig.uid };
  dispatch(loadUserSettings()).catch(report);
  dispatch(loadPeople()).catch(report);
  dispatch(loadGroups());
  dispatch(loadUserInfo());
};

/** What the store holds stays. */
export const unloadAppData = (): AsyncAction => () => {
  followed?.stop?.();
  followed = undefined;
  unbindFirebaseEventHandlers(APP);
  unbindFirebaseEventHandlers('Conversation');
};
