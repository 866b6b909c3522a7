import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { GlobalConfig } from '../../core/GlobalConfig';
import { phone } from '../../core/phone';
import { newUuid } from '../../core/ciphers/uuid';
import type { AsyncAction } from '../../state/store';
import type { PhoneNumber } from './numberRequest';

/**
 * Moves the account to the number that the code proves to be the user's. The store hears of it like of any other change
 * of the user's record.
 */
export const changeNumberWithCode =
  (
    { countryCode, mobileNumber, cca2 }: PhoneNumber,
    proof: { requestId: string; code: string; username: string },
  ): AsyncAction<Promise<void>> =>
  async () => {
    const user = { uid: GlobalConfig.uid, phoneId: newUuid(), os: phone.os };
    await addHttpsCloudTask('verifyCodeForUpdatingPhoneNumber', { countryCode, mobileNumber, cca2, ...user, ...proof });
  };
