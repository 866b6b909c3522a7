import { GlobalConfig } from '../../core/GlobalConfig';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { whenPlanned } from '../../device/requestClock';
import { permissions } from '../../platform/permissions';
import { StorageManager } from '../../platform/StorageManager';
import type { AsyncAction } from '../../state/store';
import { finishRequestingPermissions } from '../../ui/phone/permissionRequests';
import { authenticateUser, readPhoneSince } from './signIn';

/** An iPhone rings nothing before its user has allowed it. */
async function mayRing(): Promise<boolean> {
  if (phone.os !== 'ios') {
    return true;
  }
  await finishRequestingPermissions();
  return (await permissions.check('POST_NOTIFICATIONS')) === 'granted';
}

/**
 * All alarms of the account have arrived: once this phone holds their rings, and would after a restart, the one that had
 * the account before may fall silent. Without an answer the next sign-in says it again.
 */
export const takeOver = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const { uid, persistor } = GlobalConfig;
  try {
    if ((await readPhoneSince()) !== null || !(await mayRing())) {
      return;
    }
    await whenPlanned();
    await persistor?.written();
    if (GlobalConfig.uid === uid) {
      await StorageManager.storeData({ phoneSince: '0' });
      await dispatch(authenticateUser());
    }
  } catch (error) {
    logError(error, 'Unable to say that this phone rings from now on');
  }
};
