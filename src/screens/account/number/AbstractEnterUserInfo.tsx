import { ActivityIndicator, Keyboard } from 'react-native';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../../core/constants/analytics';
import { COUNTRY_CODES_VERIFIED_BY_CALL } from '../../../core/constants/account';
import { I18n } from '../../../core/I18n';
import type { TextKey } from '../../../i18n/en';
import { CommonStyles } from '../../../ui/CommonStyles';
import { ActionButton } from '../../../ui/controls/ActionButton';
import { showAlert } from '../../../ui/dialogs/alerts';
import { ScreenContainer } from '../../../ui/frames/ScreenContainer';
import { MyText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';
import {
  findFault,
  formatTypedNumber,
  getFormattedMobileNumber,
  type EnteredNumber,
} from '../../../widgets/phoneNumber/enteredNumber';
import { PhoneNumberForm } from './PhoneNumberForm';
import {
  readCodeRequest,
  sendVerificationCode,
  type CodeRequest,
  type VerificationPurpose,
  type VerifiedAccount,
} from '../code/sendVerificationCode';
import { useEnteredNumber } from './useEnteredNumber';
import { useOfferedNumber } from './useOfferedNumber';

type EnterUserInfoProps = {
  purpose: VerificationPurpose;
  /** Asked when the screen opens, and again by "Try Again". */
  isOnline: () => Promise<boolean>;
  /** Runs the action once the backend can be used, and else tells the user that it cannot. */
  onEnterUserInfo: (action: () => void) => void;
  goToEnterVerificationCodeScreen: (request: CodeRequest) => void;
  /** Takes the number that the phone offers: false when it needs a code, too. Without this the phone is not asked. */
  registerPreVerifiedUser?: (number: EnteredNumber) => Promise<boolean>;
  /** Goes on with a number for which the backend asks no code. */
  handlePreVerifiedUser?: (number: EnteredNumber, account: VerifiedAccount) => Promise<void>;
};

/** Takes a phone number and has a code sent to it. What a proven number leads to is for each screen to say. */
export function AbstractEnterUserInfo({
  purpose,
  isOnline,
  onEnterUserInfo,
  goToEnterVerificationCodeScreen,
  registerPreVerifiedUser,
  handlePreVerifiedUser,
}: EnterUserInfoProps) {
  const { primary } = useColorTheme();
  const { number, chooseNumber, stage, tryAgain } = useEnteredNumber(isOnline);

  const sendCode = async (to: EnteredNumber): Promise<void> => {
    const answer = await sendVerificationCode(to, purpose);
    if (answer.is === 'verifiedBefore') {
      await handlePreVerifiedUser?.(to, answer.account);
      void logEvent(UserAnalyticsEvents.VERIFICATION_COMPLETE_WITHOUT_OTP, {
        [UserAnalyticsEventParameters.REASON]: 'deviceAlreadyVerified',
      });
    }
    if (answer.is === 'sent') {
      const request = await readCodeRequest(to, purpose);
      if (request) {
        goToEnterVerificationCodeScreen(request);
      }
    }
  };

  const confirmNumber = () => {
    const { countryCode, mobileNumber } = number;
    const formattedMobileNumber = getFormattedMobileNumber(countryCode, mobileNumber);
    const isByCall = COUNTRY_CODES_VERIFIED_BY_CALL.includes(countryCode);
    showAlert(undefined, I18n.t(isByCall ? 'verifyNumberCall' : 'verifyNumberText', { formattedMobileNumber }), [
      {
        text: I18n.t('editNumber'),
        onPress: () => void logEvent(UserAnalyticsEvents.EDIT_NUMBER_AFTER_CONFIRMATION),
      },
      { text: I18n.t('ok'), onPress: () => void sendCode(number) },
    ]);
    void logEvent(UserAnalyticsEvents.CLICK_CONTINUE_AFTER_PROVIDING_PHONE_NUMBER);
  };

  /** The user may know better than the app. */
  const askToProceed = (title: TextKey, message: string, edit: TextKey, log: () => void) => {
    const proceed = () => {
      onEnterUserInfo(confirmNumber);
      log();
    };
    showAlert(I18n.t(title), message, [{ text: I18n.t('proceedAnyway'), onPress: proceed }, { text: I18n.t(edit) }]);
  };

  const onRegister = () => {
    const { cca2, countryCode, mobileNumber } = number;
    const { COUNTRY, COUNTRY_CODE, MOBILE_NUMBER } = UserAnalyticsEventParameters;
    Keyboard.dismiss();
    switch (findFault(number)) {
      case 'missingNumber':
        showAlert(I18n.t('error'), I18n.t('enterValidMobileNumber'));
        break;
      case 'invalidNumber': {
        const parameters = { [COUNTRY]: cca2, [MOBILE_NUMBER]: mobileNumber };
        const message = I18n.t('checkInvalidPhoneNumber', { mobileNumber: formatTypedNumber(number) });
        askToProceed(
          'warning',
          message,
          'editNumber',
          () => void logEvent(UserAnalyticsEvents.INVALID_PHONE_NUMBER_ENTERED, parameters),
        );
        break;
      }
      case 'invalidCountryCode': {
        const message = I18n.t('checkInvalidCountryCode', { countryCode });
        askToProceed(
          'cantSendVerificationCode',
          message,
          'editCountryCode',
          () => void logEvent(UserAnalyticsEvents.INVALID_COUNTRY_CODE_ENTERED, { [COUNTRY_CODE]: countryCode }),
        );
        break;
      }
      default:
        onEnterUserInfo(confirmNumber);
    }
  };

  const registerOfferedNumber = async (offered: EnteredNumber): Promise<void> => {
    if (!(await registerPreVerifiedUser?.(offered))) {
      await sendCode(offered);
    }
  };

  const handlePhoneNumberAutoFilled = (offered: EnteredNumber) => {
    const register = () => {
      onEnterUserInfo(() => void registerOfferedNumber(offered));
      void logEvent(UserAnalyticsEvents.VERIFICATION_COMPLETE_WITHOUT_OTP, {
        [UserAnalyticsEventParameters.REASON]: 'phoneNumberAutoFilled',
      });
    };
    chooseNumber(offered);
    showAlert(I18n.t('verificationCompleted'), I18n.t('phoneNumberAutoFilled'), [
      { text: I18n.t('ok'), onPress: register },
    ]);
  };
  useOfferedNumber(registerPreVerifiedUser !== undefined, handlePhoneNumberAutoFilled);

  if (stage === 'initializing') {
    return (
      <ScreenContainer style={CommonStyles.center}>
        <MyText>{I18n.t('initializing')}</MyText>
        <ActivityIndicator color={primary} />
      </ScreenContainer>
    );
  }
  if (stage === 'offline') {
    return (
      <ScreenContainer style={CommonStyles.center}>
        <MyText style={{ textAlign: 'center', margin: 20 }}>
          {I18n.t('cantContinueWithRegistrationWhenOfflineWithTryAgain')}
        </MyText>
        <ActionButton label={I18n.t('tryAgain')} onPress={tryAgain} />
      </ScreenContainer>
    );
  }
  return <PhoneNumberForm purpose={purpose} number={number} onChange={chooseNumber} onContinue={onRegister} />;
}
