import type { CloudReply } from '../../cloud/cloudFunctions';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { hasForm, isText } from '../../core/guards';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import type { StorageKey } from '../../core/storageKeys';
import { newUuid } from '../../core/ciphers/uuid';
import { StorageManager } from '../../platform/storage/StorageManager';
import type { AsyncAction } from '../../state/store';
import { showWhile } from '../line/withProgress';
import { openAccount, type Account } from './account';
import type { PhoneNumber } from './numberRequest';

/** The account of a number: a new one, or that which the number had before. */
export type RegisteredAccount = CloudReply<'verifyCode'>['result'];

/** Makes an account without a phone number. Fails, after telling the user, when the backend could not. */
export const continueWithoutRegistration = (): AsyncAction<Promise<void>> => (dispatch) =>
  showWhile(I18n.t('creatingUserProfile'), async (tell) => {
    try {
      const { result } = await addHttpsCloudTask('createUserWithoutMobileNumber', { os: phone.os });
      await dispatch(openAccount({ uid: result.uid }));
    } catch (error) {
      logError(error, 'Unable to create user without mobile number');
      tell(I18n.t('unabeToCreateUserProfile'));
      throw error;
    }
  });

/** By the same id the backend knows who asks again because the answer was lost. Each sign-up that succeeds ends them. */
const phoneIds = new Map<string, string>();

function getPhoneId({ countryCode, mobileNumber }: PhoneNumber): string {
  const number = `${countryCode} ${mobileNumber}`;
  const phoneId = phoneIds.get(number) ?? newUuid();
  phoneIds.set(number, phoneId);
  return phoneId;
}

/** What the backend learns of somebody new, who is called by the number until there is a name. */
const introduce = ({ countryCode, mobileNumber, cca2 }: PhoneNumber) => ({
  name: mobileNumber,
  countryCode,
  mobileNumber,
  cca2,
  phoneId: getPhoneId({ countryCode, mobileNumber, cca2 }),
  os: phone.os,
});

/** A restarted app stands on the home screen of an account that was there before. A new one has no profile yet. */
const openRegistered = (
  { uid, existingUser }: RegisteredAccount,
  rest: Omit<Account, 'uid'>,
  texts?: Partial<Record<StorageKey, string>>,
): AsyncAction<Promise<void>> => openAccount({ uid, ...rest }, existingUser ? { uid } : texts);

/** Opens the account of a number that the phone itself has offered. Fails when the backend wants a code as well. */
export const registerOfferedNumber =
  (number: PhoneNumber): AsyncAction<Promise<RegisteredAccount>> =>
  async (dispatch) => {
    const user = introduce(number);
    const { result } = await addHttpsCloudTask('registerPreVerifiedUser', user);
    await dispatch(openRegistered(result, { phoneId: user.phoneId, number }));
    phoneIds.clear();
    return result;
  };

/** Opens the account of a number that the code proves to be the user's. */
export const registerWithCode =
  (number: PhoneNumber, requestId: string, code: string): AsyncAction<Promise<RegisteredAccount>> =>
  async (dispatch) => {
    const user = introduce(number);
    const { phoneId } = user;
    const { result } = await addHttpsCloudTask('verifyCode', { ...user, requestId, code });
    const userRegistrationProgress = JSON.stringify({ stage: 'userVerified', data: { uid: result.uid, phoneId } });
    await dispatch(openRegistered(result, { phoneId, number }, { userRegistrationProgress }));
    phoneIds.clear();
    await StorageManager.removeData(['userVerificationRequestId']);
    return result;
  };

const isVerified = hasForm({ data: hasForm({ uid: isText }), stage: isText });

/** The user whose number is verified and who has not given a name yet, from what the phone remembers. */
export async function readVerifiedUser(progress: string | null): Promise<string | undefined> {
  if (!progress) {
    return undefined;
  }
  try {
    const record: unknown = JSON.parse(progress);
    return isVerified(record) && record.stage === 'userVerified' ? record.data.uid : undefined;
  } catch (error) {
    logError(error, 'Unable to read how far a registration got');
    await StorageManager.removeData(['userRegistrationProgress']); // nobody will ever be able to read it
    return undefined;
  }
}
