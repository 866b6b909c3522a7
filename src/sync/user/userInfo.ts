import { get } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { GlobalConfig } from '../../core/GlobalConfig';
import { hasForm, isNumber, isOptional, isText, isYesNo, orElse, readForm } from '../../core/guards';
import { logError } from '../../core/LogUtils';
import { hashPhoneId } from '../../core/ciphers/phoneIdHash';
import { readAvatarImages } from '../../model/checks/images';
import { userInfoFieldPath, userPath, type UserInfoField } from '../../model/paths';
import type { AlarmsCount, RateTheAppInfo, UserRecord } from '../../model/records/user';
import { StorageManager } from '../../platform/storage/StorageManager';
import { setOnEarlierPhone } from '../../state/actions/appState';
import {
  deleteUserAvatarImages,
  setAlarmsCount,
  setDeviceOs,
  setJoinDate,
  setRateTheAppUserInfo,
  setUserAvatarImages,
  setUserInfo,
} from '../../state/actions/userInfo';
import type { AsyncAction } from '../../state/store';
import { confirmPhone } from '../account/signIn';
import { getUserId } from '../line/currentUser';
import { followValue } from '../line/listeners';

const readUser = readForm<UserRecord>({
  name: isOptional(isText),
  mobileNumber: isOptional(isText),
  countryCode: isOptional(isText),
  cca2: isOptional(isText),
  email: isOptional(isText),
  phoneId: isOptional(isText),
  shownWelcomeAlarms: isOptional(isYesNo),
});

const readRating = readForm<RateTheAppInfo>({ lastAsked: orElse(isNumber, 0), done: orElse(isYesNo, false) });

const isCount = isOptional(hasForm({ new: isOptional(isNumber), edit: isOptional(isNumber) }));
const readAlarmsCount = readForm<AlarmsCount>({
  ownAlarms: { read: readForm({ Personal: isCount, Group: isCount, Recipient: isCount }) },
});

/** What the phone remembers already stays: a name may be on its way to the backend. */
async function rememberUser(uid: string, { name }: UserRecord): Promise<void> {
  const stored = await StorageManager.retrieveData(['username']);
  if (GlobalConfig.uid !== uid) {
    return;
  }
  if (name && !stored.username) {
    GlobalConfig.username = name;
    await StorageManager.storeData({ username: name });
  }
}

/** Keeps what the backend holds of the signed-in user in the store. `onLost`: it does not know the user. */
export const loadUserInfo =
  (onLost: () => void): AsyncAction =>
  (dispatch) => {
    const uid = getUserId();
    const follow = (field: UserInfoField, onValue: (value: unknown) => void) =>
      followValue(userInfoFieldPath(uid, field), onValue);

    let isRemembered = false;
    followValue(userPath(uid), (value) => {
      if (value === null) {
        onLost();
        return;
      }
      const user = readUser(value);
      if (!user) {
        return;
      }
      dispatch(setUserInfo(user));
      if (!isRemembered) {
        isRemembered = true;
        rememberUser(uid, user).catch((error: unknown) => logError(error, 'Unable to keep the user on the phone'));
      }
      // A project lets this phone go on for up to an hour after another one has taken the account over.
      const { phoneId } = GlobalConfig;
      const isElsewhere = Boolean(user.phoneId && phoneId && ![hashPhoneId(phoneId), phoneId].includes(user.phoneId));
      dispatch(setOnEarlierPhone(isElsewhere));
      if (isElsewhere) {
        void dispatch(confirmPhone());
      }
    });
    follow('rateTheApp', (value) => {
      const rating = readRating(value);
      if (rating) {
        dispatch(setRateTheAppUserInfo(rating));
      }
    });
    follow('alarmsCount', (value) => {
      const count = readAlarmsCount(value);
      if (count) {
        dispatch(setAlarmsCount(count));
      }
    });
    follow('deviceOs', (deviceOs) => {
      if (isText(deviceOs)) {
        dispatch(setDeviceOs(deviceOs));
      }
    });
    follow('images', (value) => {
      const images = readAvatarImages(value);
      dispatch(images ? setUserAvatarImages(images) : deleteUserAvatarImages());
    });
    dispatch(loadJoinDate(uid)).catch((error: unknown) => logError(error, 'Unable to read the join date'));
  };

const loadJoinDate =
  (uid: string): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const joinDate: unknown = (await get(databaseRef(userInfoFieldPath(uid, 'joinDate')))).val();
    if (isNumber(joinDate) && GlobalConfig.uid === uid) {
      dispatch(setJoinDate(joinDate));
    }
  };
