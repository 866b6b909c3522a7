import { remove, set, update } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import { userFieldPath, userInfoFieldPath, userInfoPath } from '../../model/paths';
import { session } from '../../model/session';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';

// Nobody waits for these writes. The next occasion makes them again.

/** Lets the backend write to this user in the right language. */
export const updateAppEnvInfo = (): AsyncAction => () => {
  const fields = { deviceLocale: I18n.currentLocale(), deviceOs: phone.os };
  update(databaseRef(userInfoPath(getUserId())), fields).catch(() => {});
};

export const updateLastActiveTime = (): AsyncAction => () => {
  set(databaseRef(userInfoFieldPath(getUserId(), 'lastActiveAt')), session.sharedNow()).catch(() => {});
};

/** Where answers and exports reach the user, for the next phone. */
export const saveUserEmail = (uid: string, email: string): void => {
  set(databaseRef(userFieldPath(uid, 'email')), email).catch(() => {});
};

/** The suggestions for a new user are not offered again. */
export const markWelcomeAlarmsAsShown = (): AsyncAction => () => {
  remove(databaseRef(userFieldPath(getUserId(), 'shownWelcomeAlarms'))).catch(() => {});
};
