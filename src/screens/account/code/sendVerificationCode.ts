import { addHttpsCloudTask } from '../../../cloud/TaskManager';
import { getReason } from '../../../cloud/getReason';
import { USER_VERIFICATION_PURPOSES } from '../../../core/constants/account';
import { ProgressStates } from '../../../core/constants/options';
import { GlobalConfig } from '../../../core/GlobalConfig';
import { I18n } from '../../../core/I18n';
import { describeFailure, logError } from '../../../core/LogUtils';
import { phone } from '../../../core/phone';
import type { TextKey } from '../../../i18n/en';
import { modules } from '../../../platform/phone';
import { StorageManager } from '../../../platform/storage/StorageManager';
import { showWhile } from '../../../sync/line/withProgress';
import { showAlert } from '../../../ui/dialogs/alerts';
import { showProgress } from '../../../ui/progress';
import { getFormattedMobileNumber, type EnteredNumber } from '../../../widgets/phoneNumber/enteredNumber';
import { ErrorCodes, getErrorCode } from './failures';

export type VerificationPurpose = (typeof USER_VERIFICATION_PURPOSES)[keyof typeof USER_VERIFICATION_PURPOSES];

/** What the screen that takes the code needs to know. */
export type CodeRequest = { requestId: string; countryCode: string; mobileNumber: string; cca2: string };

/** The account of a number that this phone has verified before. */
export type VerifiedAccount = { uid: string; phoneId: string };

type Answer =
  | { is: 'sent' }
  | { is: 'verifiedBefore'; account: VerifiedAccount }
  /** The user has been told. */
  | { is: 'refused' };

const texts: Record<VerificationPurpose, { noRequest: TextKey; unreadable: TextKey }> = {
  userRegistration: {
    noRequest: 'internalErrorDuringRegistration',
    unreadable: 'unableToRegisterUserWithoutMobileNumber',
  },
  updatePhoneNumber: {
    noRequest: 'internalErrorWhileUpdatingPhoneNumber',
    unreadable: 'unableToUpdatePhoneNumber',
  },
};

/** Only Android hands messages to the app. */
function listenForCode(isListening: boolean): void {
  if (phone.os === 'android') {
    const { startListeningForOtp, stopListeningForOtp } = modules.UserVerificationModule;
    (isListening ? startListeningForOtp : stopListeningForOtp)();
  }
}

/** Lets the backend send a code to the number. The user waits for its answer. */
export function sendVerificationCode(
  { countryCode, mobileNumber, cca2 }: EnteredNumber,
  purpose: VerificationPurpose,
): Promise<Answer> {
  const formattedMobileNumber = getFormattedMobileNumber(countryCode, mobileNumber);
  listenForCode(true);
  return showWhile(I18n.t('sendingVerificationCode', { formattedMobileNumber }), async (tell) => {
    try {
      const { result } = await addHttpsCloudTask('sendVerificationCode', {
        countryCode,
        mobileNumber,
        cca2,
        uid: GlobalConfig.uid ?? null,
        os: phone.os,
        purpose,
      });
      const { preVerified, uid, phoneId, requestId } = result;
      if (preVerified && uid && phoneId) {
        listenForCode(false);
        return { is: 'verifiedBefore', account: { uid, phoneId } };
      }
      await StorageManager.storeData({ userVerificationRequestId: requestId ?? '' });
    } catch (error) {
      if (getErrorCode(error) !== ErrorCodes.CODE_UNDERWAY) {
        logError(error, 'Error sending verification code');
        listenForCode(false);
        tell(I18n.t('unableToSendVerificationCode', { error: getReason(error) }));
        return { is: 'refused' };
      }
    }
    return { is: 'sent' };
  });
}

/** The request for which the backend sent a code last; undefined, after telling the user, when there is none. */
export async function readCodeRequest(
  { countryCode, mobileNumber, cca2 }: EnteredNumber,
  purpose: VerificationPurpose,
): Promise<CodeRequest | undefined> {
  try {
    const { userVerificationRequestId: requestId } = await StorageManager.retrieveData(['userVerificationRequestId']);
    if (requestId) {
      return { requestId, countryCode, mobileNumber, cca2 };
    }
    showAlert(I18n.t('error'), I18n.t(texts[purpose].noRequest));
  } catch (error) {
    logError(error, 'Error getting user id');
    const message = I18n.t(texts[purpose].unreadable, { error: describeFailure(error) });
    showProgress(ProgressStates.ERROR, message, true);
  }
  return undefined;
}
