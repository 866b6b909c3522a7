import { logEvent } from '../../cloud/FirebaseProxy';
import {
  UserAnalyticsEventParameters,
  UserAnalyticsEvents,
  type ExistingUserRegistrationEntryPoints,
} from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import { popToRoot, push, type NavigationHandle } from './stack';

type EntryPoint = (typeof ExistingUserRegistrationEntryPoints)[keyof typeof ExistingUserRegistrationEntryPoints];

/** `onClose` runs once the user is done with the suggested alarms. */
export function showWelcomeAlarms(navigation: NavigationHandle, onClose: () => void): void {
  push(navigation, 'WelcomeAlarmsListScreen', { onClose });
}

/** Lets a user who started without a phone number register one, and comes back to the first screen if not told where. */
export function showExistingUserRegistrationScreen(
  navigation: NavigationHandle,
  entryPoint?: EntryPoint,
  onDismiss = () => popToRoot(navigation),
): void {
  void logEvent(UserAnalyticsEvents.CLICK_REGISTER_BY_EXISTING_USER, {
    [UserAnalyticsEventParameters.ENTRY_POINT]: entryPoint,
  });
  push(navigation, 'EnterExistingUserInfoScreen', { entryPoint, onDismiss });
}

/** Says why a feature needs a phone number, and offers to register one. */
export function showProvidePhoneNumberScreen(
  navigation: NavigationHandle,
  headerTitleKey: TextKey,
  textKeys: readonly TextKey[],
  entryPoint: EntryPoint,
  onDismiss?: () => void,
): void {
  push(navigation, 'PhoneNumberRequiredScreen', {
    headerTitle: I18n.t(headerTitleKey),
    textLines: textKeys.map((key) => I18n.t(key)),
    imageSource: 'quorel_family',
    bottomButtons: {
      text: I18n.t('register'),
      onPress: () => showExistingUserRegistrationScreen(navigation, entryPoint, onDismiss),
    },
  });
}
