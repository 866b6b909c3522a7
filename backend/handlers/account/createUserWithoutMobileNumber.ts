import { newUuid } from '../../../src/core/ciphers/uuid.ts';
import { userInfoPath, userPath } from '../../../src/model/paths.ts';
import { clock } from '../../clock.ts';
import { accountPath } from './accounts.ts';
import { success, type Operation } from '../operation.ts';

/** Nothing but the device can show later that it is this user who signs in. */
export const createUserWithoutMobileNumber: Operation = {
  openToAll: true,
  async run({ os }, { deviceUid }, { db }) {
    const uid = newUuid();
    await db.ref().update({
      [accountPath(uid)]: { deviceUid },
      [userPath(uid)]: { name: '', shownWelcomeAlarms: false },
      [userInfoPath(uid)]: { joinDate: clock.now(), deviceOs: os === 'ios' ? 'ios' : 'android' },
    });
    return success({ uid });
  },
};
