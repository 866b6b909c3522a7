import { GlobalConfig } from '../../core/GlobalConfig';
import { logError } from '../../core/LogUtils';
import { accountStorageKeys, type StorageKey } from '../../core/storageKeys';
import { cancelAllNotifications, cancelNotifications } from '../../device/rings/AlarmManager';
import { whenPlanned } from '../../device/rings/notificationClock';
import { device } from '../../platform/device';
import { StorageManager } from '../../platform/storage/StorageManager';
import type { SliceAction } from '../../state/Action';
import { batchActions, resetApp } from '../../state/actions/root';
import { setDeviceManufacturer, setUserMobileNumber } from '../../state/actions/userInfo';
import type { AsyncAction } from '../../state/store';
import { loadAppData, unloadAppData } from '../appData';
import { resetUserSettings } from '../user/userSettings';
import { registerPushToken } from './pushToken';
import { authenticateUser, signOutUser } from './signIn';
import { updateAppEnvInfo } from '../user/userRecord';

export type Account = {
  uid: string;
  /** This installation, as the backend registered it with the number. */
  phoneId?: string;
  /** Absent for an account without a number. */
  number?: { mobileNumber: string; countryCode: string };
};

/** Takes the phone's user away: what will ring, what is stored and what is shown of them. */
const removeUser = (): AsyncAction<Promise<void>> => async (dispatch) => {
  Object.assign(GlobalConfig, { uid: undefined, username: undefined, phoneId: undefined });
  dispatch(unloadAppData());
  cancelAllNotifications();
  dispatch(resetApp());
  dispatch(resetUserSettings());
  await dispatch(signOutUser());
  await GlobalConfig.persistor?.purge();
  await whenPlanned(); // an iPhone whose app is ended first would ring on for nobody
  dispatch(setDeviceManufacturer(device.getMaker())); // of the phone, and looked up only when the app starts
  await StorageManager.removeData(['uid', 'userRegistrationProgress', ...accountStorageKeys]);
};

/** Leaves the phone without a user. Every way out of an account leads through here, after the backend has agreed. */
export const endSession = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const { alarms, backupAlarms } = getState();
  // One that sounds at this moment would go on, and snooze by itself.
  [...alarms.alarms, ...backupAlarms.alarms].forEach(({ id }) => cancelNotifications(id));
  await dispatch(removeUser());
};

/**
 * Makes this the phone's account, after all that was left of another one is gone. `texts` are stored with it: the "uid"
 * once the user may stand on the home screen, or how far the registration got.
 */
export const openAccount =
  ({ uid, phoneId, number }: Account, texts: Partial<Record<StorageKey, string>> = {}): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    await dispatch(removeUser());
    await StorageManager.storeData({ ...texts, phoneId });
    Object.assign(GlobalConfig, { uid, phoneId });
    if (number) {
      dispatch(setUserMobileNumber(number.mobileNumber, number.countryCode));
    }
  };

/** Goes on with another account while the home screen stands. `luggage`: what comes along from the one before. */
export const switchAccount =
  (account: Account, luggage: SliceAction[] = []): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    await dispatch(openAccount(account, { uid: account.uid }));
    dispatch(batchActions(...luggage));
    try {
      await dispatch(authenticateUser());
      dispatch(loadAppData());
      dispatch(updateAppEnvInfo());
      void dispatch(registerPushToken()); // or a closed phone would not hear of others' alarms
    } catch (error) {
      logError(error, 'Unable to sign in to the new account'); // `stayOnline` goes on trying
    }
  };
