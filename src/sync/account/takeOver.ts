import { MSEC_IN_DAY } from '../../core/constants/alarm';
import { GlobalConfig } from '../../core/GlobalConfig';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { setAllRings } from '../../device/rings/followRings';
import { whenPlanned } from '../../device/rings/notificationClock';
import { session } from '../../model/session';
import { permissions } from '../../platform/permissions';
import { modules } from '../../platform/phone';
import { StorageManager } from '../../platform/storage/StorageManager';
import type { AsyncAction } from '../../state/store';
import { confirmPhone, readArrival } from './signIn';

/** By hours a clock may be wrong for good, where somebody sets it by hand. By days it will be put right, or rings in vain. */
const MOST_OFF = MSEC_IN_DAY / 2;

export const isDateWrong = (): boolean => Math.abs(session.clockDifference()) > MOST_OFF;

/** A phone on which this is not allowed yet holds its rings in vain. */
async function mayRing(): Promise<boolean> {
  if (isDateWrong()) {
    return false;
  }
  if (phone.os === 'ios') {
    return (await permissions.check('POST_NOTIFICATIONS')) === 'granted';
  }
  const { DeviceState } = modules;
  return (await DeviceState.areNotificationsEnabled()) && (await DeviceState.canScheduleExactAlarm());
}

/**
 * For a phone that holds the rings of all alarms: once it would do so after a restart, too, the one that had the account
 * before may fall silent. Without an answer the next occasion says it again.
 */
export const takeOver = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const { uid, store, persistor } = GlobalConfig;
  try {
    const arrival = await readArrival();
    if (arrival === 'known' || (arrival === 'coming' && !(await mayRing()))) {
      return;
    }
    if (store && persistor) {
      await setAllRings({ store, persistor }); // the clock may have been put right since
      await whenPlanned();
      if (!(await persistor.written())) {
        return;
      }
    }
    if (GlobalConfig.uid === uid) {
      await StorageManager.storeData({ phoneSince: '0' });
      await dispatch(confirmPhone());
    }
  } catch (error) {
    logError(error, 'Unable to say that this phone rings from now on');
  }
};
