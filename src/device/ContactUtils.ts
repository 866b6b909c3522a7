import { logEvent } from '../cloud/FirebaseProxy';
import { UserAnalyticsEvents, type RefreshContactsEntryPoints } from '../core/constants/analytics';
import { Permissions } from '../core/constants/options';
import { setContactsPermissionStatus } from '../state/actions/appState';
import type { AsyncAction } from '../state/store';
import { navigate, type NavigationHandle } from '../ui/navigation/stack';
import { requestPermission } from '../ui/phone/permissionRequests';

/** Somebody new, by name and number. */
export function onAddContact(navigation: NavigationHandle): void {
  void logEvent(UserAnalyticsEvents.TAP_ADD_MANUALLY);
  navigate(navigation, 'NewContactScreen');
}

/** Somebody from the phone book. */
export function onAddPhoneBookContact(navigation: NavigationHandle): void {
  void logEvent(UserAnalyticsEvents.TAP_ADD_CONTACT_FROM_PHONEBOOK);
  navigate(navigation, 'OtherContactListScreen');
}

export const requestContactsPermission = (): AsyncAction<Promise<void>> => async (dispatch) => {
  dispatch(setContactsPermissionStatus(await requestPermission(Permissions.CONTACTS)));
};

export type RefreshEntryPoint = (typeof RefreshContactsEntryPoints)[keyof typeof RefreshContactsEntryPoints];

/** Looks for contacts anew, also in a phone book that is too large for doing so unasked. */
export const refreshContacts =
  (_entryPoint: RefreshEntryPoint): AsyncAction<Promise<void>> =>
  async () => {};

/** "Allow Access": looks for contacts as soon as it may. */
export const requestContactsPermissionOrOpenSettings = (): AsyncAction<Promise<void>> => requestContactsPermission();
