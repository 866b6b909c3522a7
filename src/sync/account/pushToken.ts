import { update } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { userInfoPath } from '../../model/paths';
import { session } from '../../model/session';
import { push } from '../../platform/notifications/push';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';

/** From now on what others send to the user arrives on this phone. */
export const registerPushToken = (): AsyncAction<Promise<void>> => async () => {
  const uid = getUserId();
  try {
    const deviceToken = await push.getToken();
    const deviceInfo = { deviceToken, os: phone.os, updatedAt: session.sharedNow() };
    await update(databaseRef(userInfoPath(uid)), { deviceInfo });
  } catch (error) {
    logError(error, 'Unable to register device token');
  }
};
