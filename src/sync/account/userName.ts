import { update } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { GlobalConfig } from '../../core/GlobalConfig';
import { logError } from '../../core/LogUtils';
import { userPath } from '../../model/paths';
import { StorageManager } from '../../platform/storage/StorageManager';
import { setUserName } from '../../state/actions/userInfo';
import type { AsyncAction } from '../../state/store';
import { authenticateUser } from './signIn';

/** What is on its way, so that it is not sent twice. */
let beingSent: { uid: string; name: string } | undefined;

async function writeUserName(uid: string, name: string): Promise<void> {
  await update(databaseRef(userPath(uid)), { name });
  const { unsentUsername } = await StorageManager.retrieveData(['unsentUsername']);
  if (GlobalConfig.uid === uid && unsentUsername === name) {
    await StorageManager.removeData(['unsentUsername']);
  }
  addHttpsCloudTask('updateConnections', { uid, name }).catch(() => {});
}

/** Brings a name to the backend that was given while it could not be written. */
export const sendUserName = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const { uid } = GlobalConfig;
  try {
    const { unsentUsername: name } = await StorageManager.retrieveData(['unsentUsername']);
    if (!uid || !name || (beingSent?.uid === uid && beingSent.name === name)) {
      return;
    }
    beingSent = { uid, name };
    await dispatch(authenticateUser());
    await writeUserName(uid, name);
  } catch (error) {
    logError(error, 'Unable to update user name');
  }
  beingSent = undefined;
};

/**
 * Settles once the phone has the name, which it keeps until the backend has it, too. In a registration this is when the
 * new user signs in for the first time.
 */
export const updateUserName =
  (uid: string, name: string): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    GlobalConfig.uid ??= uid;
    dispatch(setUserName(name));
    GlobalConfig.username = name;
    await StorageManager.storeData({ username: name, unsentUsername: name });
    void dispatch(sendUserName());
  };
