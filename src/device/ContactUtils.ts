import { logEvent } from '../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../core/constants/analytics';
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
