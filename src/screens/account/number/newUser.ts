/** How the sign-up of somebody new goes on. */
import { logEvent } from '../../../cloud/FirebaseProxy';
import { UserAnalyticsEvents, type AnalyticsEvent } from '../../../core/constants/analytics';
import { GlobalConfig } from '../../../core/GlobalConfig';
import { I18n } from '../../../core/I18n';
import type { Dispatch } from '../../../state/store';
import { withConnect } from '../../../sync/account/NetworkUtils';
import { continueWithoutRegistration, type RegisteredAccount } from '../../../sync/account/registration';
import { whenAlarmsAreSet } from '../../../sync/appData';
import { showAlert, showNews } from '../../../ui/dialogs/alerts';
import { navigate, type NavigationHandle } from '../../../ui/navigation/stack';
import { finishRequestingPermissionsAndAddTask } from '../../../ui/phone/permissionRequests';

type OnSuccessfulRegistration = (uid: string) => void;

/** As long as there is no account, a network is all that is needed. `refusal`: counted where there is none. */
export const goOnIfConnected = (action: () => unknown, refusal: AnalyticsEvent): void =>
  void withConnect(action, () => {
    showAlert(I18n.t('error'), I18n.t('cantContinueWithRegistrationWhenOffline'));
    void logEvent(refusal);
  });

/** Makes an account without a phone number and opens its profile. */
export async function startWithoutNumber(
  dispatch: Dispatch,
  navigation: NavigationHandle,
  onSuccessfulRegistration: OnSuccessfulRegistration,
): Promise<void> {
  try {
    await dispatch(continueWithoutRegistration());
  } catch {
    return; // the user has been told and can try again
  }
  if (GlobalConfig.uid) {
    const { uid } = GlobalConfig;
    navigate(navigation, 'EnterProfileInfoScreen', { uid, onDone: onSuccessfulRegistration });
  }
}

/** Back in an account that was there before. Its alarms wait for no button: the message tells that they are set. */
export async function returnToAccount(
  uid: string,
  { title, message }: { title: string; message: string },
  onSuccessfulRegistration: OnSuccessfulRegistration,
): Promise<void> {
  void logEvent(UserAnalyticsEvents.USER_REREGISTRATION);
  onSuccessfulRegistration(uid);
  await whenAlarmsAreSet();
  const done = await finishRequestingPermissionsAndAddTask(); // no question may hide it
  if (GlobalConfig.uid === uid) {
    showNews({ title, message, buttons: [{ text: I18n.t('ok') }], onClosed: done });
  } else {
    done();
  }
}

/** Leads back into an account that the number had before, or on to the profile of a new one. */
export function welcomeRegisteredUser(
  { uid, existingUser, alarms }: RegisteredAccount,
  navigation: NavigationHandle,
  onSuccessfulRegistration: OnSuccessfulRegistration,
): void {
  if (existingUser) {
    const count = Object.keys(alarms ?? {}).length;
    const news = { title: I18n.t('existingAccountFound'), message: I18n.t('existingAccountDataRestored', { count }) };
    void returnToAccount(uid, news, onSuccessfulRegistration);
    return;
  }
  showAlert(I18n.t('noExistingAccountFound'), I18n.t('createdNewAccount'));
  navigate(navigation, 'EnterProfileInfoScreen', { uid, onDone: onSuccessfulRegistration });
  void logEvent(UserAnalyticsEvents.USER_REGISTRATION);
}
