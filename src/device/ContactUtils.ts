import { logEvent } from '../cloud/FirebaseProxy';
import {
  UserAnalyticsEventParameters,
  UserAnalyticsEvents,
  type RefreshContactsEntryPoints,
} from '../core/constants/analytics';
import { AlertDurations, Permissions } from '../core/constants/options';
import { GlobalConfig } from '../core/GlobalConfig';
import { I18n } from '../core/I18n';
import { logError } from '../core/LogUtils';
import { phone } from '../core/phone';
import { permissions } from '../platform/permissions';
import { StorageManager } from '../platform/storage/StorageManager';
import { setContactsPermissionStatus } from '../state/actions/appState';
import { sortedOtherContactListSelector } from '../state/selectors/contacts';
import type { AsyncAction } from '../state/store';
import { showTransientAlert } from '../ui/dialogs/toastList';
import { navigate, type NavigationHandle } from '../ui/navigation/stack';
import { explainContactsPermission } from '../ui/phone/askPermission';
import { requestPermission } from '../ui/phone/permissionRequests';
import { openAppSettings } from '../ui/phone/settings';
import { syncManualContacts, syncPhoneBook } from './phoneBookSync';

/** Somebody new, by name and number. */
export function onAddContact(navigation: NavigationHandle): void {
  void logEvent(UserAnalyticsEvents.TAP_ADD_MANUALLY);
  navigate(navigation, 'NewContactScreen');
}

/** Somebody from the phone book, if anybody is left there to invite. */
export const onAddPhoneBookContact =
  (navigation: NavigationHandle): AsyncAction =>
  (_dispatch, getState) => {
    const state = getState();
    void logEvent(UserAnalyticsEvents.TAP_ADD_CONTACT_FROM_PHONEBOOK);
    const tell = (message: string) => showTransientAlert({ message, duration: AlertDurations.LONG });
    if (state.appState.contactsPermissionStatus !== 'granted') {
      tell(I18n.t('cantAddPhoneContactPermissionDenied'));
    } else if (sortedOtherContactListSelector(state).length === 0) {
      tell(I18n.t('noOtherContactsFound'));
    } else {
      navigate(navigation, 'OtherContactListScreen');
    }
  };

const reportFailure = (error: unknown): void => logError(error, 'Unable to sync contacts');

const requestPermissionAndSync = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const status = await requestPermission(Permissions.CONTACTS);
  dispatch(setContactsPermissionStatus(status));
  void logEvent(UserAnalyticsEvents.CONTACTS_PERMISSION_REQUESTED, { [UserAnalyticsEventParameters.STATUS]: status });
  if (status === 'granted') {
    dispatch(syncPhoneBook()).catch(reportFailure); // the next question does not wait for it
  }
};

/** "Allow Access". Who allows it in the settings comes back to the app, which then looks for contacts. */
export const requestContactsPermissionOrOpenSettings = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const status = await permissions.check(Permissions.CONTACTS);
  await (phone.os === 'android' && status === 'denied' ? dispatch(requestPermissionAndSync()) : openAppSettings());
};

export type RefreshEntryPoint = (typeof RefreshContactsEntryPoints)[keyof typeof RefreshContactsEntryPoints];

/** Looks for contacts anew, also in a phone book that is too large for doing so unasked. */
export const refreshContacts =
  (entryPoint: RefreshEntryPoint): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    void logEvent(UserAnalyticsEvents.FULL_CONTACTS_SYNC_AFTER_MANUAL_REFRESH, {
      [UserAnalyticsEventParameters.ENTRY_POINT]: entryPoint,
    });
    await StorageManager.removeData(['contactsDataV2', 'lastFullContactsSyncPerformedAt']);
    const isAllowed = (await permissions.check(Permissions.CONTACTS)) === 'granted';
    await (isAllowed ? dispatch(syncPhoneBook(true)) : syncManualContacts());
  };

/** Asks for the phone book where it may not be read yet. Others find and are found by their numbers only. */
const syncNow = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (!GlobalConfig.uid || !getState().userInfo.mobileNumber) {
    return;
  }
  const status = await permissions.check(Permissions.CONTACTS);
  if (status === 'granted') {
    await dispatch(syncPhoneBook());
    return;
  }
  void syncManualContacts();
  if (status === 'denied') {
    await explainContactsPermission(() => dispatch(requestPermissionAndSync()));
  }
};

/** The app starts, comes back and gets a number, often all at once. */
const QUIET = 2000;
let waiting: ReturnType<typeof setTimeout> | undefined;

export const cancelContactsSync = (): void => clearTimeout(waiting);

/** Looks for contacts soon, once for all who ask meanwhile. */
export const syncContacts = (): AsyncAction => (dispatch) => {
  cancelContactsSync();
  waiting = setTimeout(() => {
    dispatch(syncNow()).catch(reportFailure);
  }, QUIET);
};
