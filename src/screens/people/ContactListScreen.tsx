import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import {
  ExistingUserRegistrationEntryPoints,
  RefreshContactsEntryPoints,
  UserAnalyticsEvents,
} from '../../core/constants/analytics';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { onAddContact, requestContactsPermissionOrOpenSettings } from '../../device/ContactUtils';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { CountRow } from '../../ui/controls/CountRow';
import { Fab } from '../../ui/controls/Fab';
import { SearchField } from '../../ui/forms/SearchField';
import { ImageWithTextAndButtons } from '../../ui/frames/ImageWithTextAndButtons';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { RowSeparator } from '../../ui/lists/ComponentListView';
import { showExistingUserRegistrationScreen } from '../../ui/navigation/openers';
import { navigate, push, type NavigationHandle } from '../../ui/navigation/stack';
import { InviteFriends } from '../../widgets/memberPicker/NoContacts';
import { ContactList } from './ContactList';
import { tellOfMovedGroups } from './tellOfMovedGroups';
import { useContactsRefresh } from './useContactsRefresh';

const { NAVIGATION_BAR_BUTTON, PULL_DOWN_CONTACT_LIST, FOOTER_BUTTON } = RefreshContactsEntryPoints;

/** Contacts are found by phone number, also by others. */
function RegistrationNeeded({ navigation }: { navigation: NavigationHandle }) {
  const { CONTACT_LIST_SCREEN } = ExistingUserRegistrationEntryPoints;
  const register = () => showExistingUserRegistrationScreen(navigation, CONTACT_LIST_SCREEN);
  return (
    <ImageWithTextAndButtons
      imageSource="quorel_family"
      textLines={[I18n.t('phoneNumberRequiredContactListHeaderText')]}
      bottomButtons={{ text: I18n.t('register'), onPress: register }}
    />
  );
}

function NobodyYet({ navigation }: { navigation: NavigationHandle }) {
  const dispatch = useDispatch<Dispatch>();
  const isAllowed = useSelector(({ appState }: RootState) => appState.contactsPermissionStatus === 'granted');
  return isAllowed ? (
    <InviteFriends />
  ) : (
    <ImageWithTextAndButtons
      imageSource="share_with_friends"
      textLines={[I18n.t('quorelRequiresAccessToContacts')]}
      bottomButtons={[
        { text: I18n.t('giveAccess'), onPress: () => void dispatch(requestContactsPermissionOrOpenSettings()) },
        { text: I18n.t('addContact'), onPress: () => onAddContact(navigation) },
      ]}
    />
  );
}

function YourGroups({ navigation }: { navigation: NavigationHandle }) {
  const count = useSelector(({ groups }: RootState) => groups.groups.length);
  return count > 0 ? (
    <>
      <CountRow label={I18n.t('yourGroups')} count={count} onPress={() => push(navigation, 'GroupListScreen')} />
      <RowSeparator />
    </>
  ) : null;
}

function NewPeopleFab({ navigation }: { navigation: NavigationHandle }) {
  const dispatch = useDispatch<Dispatch>();
  const openNewGroup = () => void dispatch(whenOnline('cantAddNewGroup', () => navigate(navigation, 'NewGroupScreen')));
  return (
    <Fab
      label={I18n.t('addContact')}
      choices={[
        { label: I18n.t('newGroup'), icon: 'ic_group', onPress: openNewGroup },
        { label: I18n.t('newContact'), icon: 'ic_person', onPress: () => onAddContact(navigation) },
      ]}
      onFabStateChange={(isExpanded) => isExpanded && void logEvent(UserAnalyticsEvents.TAP_ADD_CONTACT)}
    />
  );
}

/** The third tab: everybody with whom alarms can be shared. */
export function ContactListScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const hasNumber = useSelector(({ userInfo }: RootState) => userInfo.mobileNumber !== '');
  const hasContacts = useSelector(
    ({ contacts }: RootState) => contacts.contacts.length + contacts.invitedContacts.length > 0,
  );
  const [searchText, setSearchText] = useState<string>();
  const { isRefreshing, refresh } = useContactsRefresh();

  const refreshFromHeader = useEffectEvent(() => void refresh(NAVIGATION_BAR_BUTTON));
  const tellOnce = useEffectEvent(() => void dispatch(tellOfMovedGroups(navigation)));
  useEffect(() => {
    tellOnce();
    const { eventEmitter } = GlobalConfig;
    const toggleSearch = () => setSearchText((text) => (text === undefined ? '' : undefined));
    const listeners = [
      eventEmitter.addListener('toggleContactListSearchBar', toggleSearch),
      eventEmitter.addListener('refreshContactList', refreshFromHeader),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  if (!hasNumber) {
    return <RegistrationNeeded navigation={navigation} />;
  }
  if (!hasContacts) {
    return <NobodyYet navigation={navigation} />;
  }
  return (
    <ScreenContainer>
      {searchText === undefined ? (
        <YourGroups navigation={navigation} />
      ) : (
        <SearchField text={searchText} onChange={setSearchText} onCancel={() => setSearchText(undefined)} />
      )}
      <ContactList
        searchText={searchText}
        isRefreshing={isRefreshing}
        onPullDown={() => void refresh(PULL_DOWN_CONTACT_LIST)}
        onFooterLink={() => refresh(FOOTER_BUTTON)}
      />
      <NewPeopleFab navigation={navigation} />
    </ScreenContainer>
  );
}
