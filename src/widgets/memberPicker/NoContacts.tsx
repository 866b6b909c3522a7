import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import {
  onAddContact,
  onAddPhoneBookContact,
  requestContactsPermissionOrOpenSettings,
} from '../../device/ContactUtils';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { ActionButton } from '../../ui/controls/ActionButton';
import { ImageWithTextAndButtons } from '../../ui/frames/ImageWithTextAndButtons';
import { Message } from './ChoiceList';

/** The page of a picker before there is anybody to pick. */
export function InviteFriends() {
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  return (
    <ImageWithTextAndButtons
      imageSource="share_with_friends"
      textLines={[I18n.t('inviteFriendsToInstallQuorel')]}
      bottomButtons={[
        { text: I18n.t('addFromPhoneBook'), onPress: () => dispatch(onAddPhoneBookContact(navigation)) },
        { text: I18n.t('addManualContact'), onPress: () => onAddContact(navigation) },
      ]}
    />
  );
}

/** Stands in a list from which nobody is left to choose. */
export function NoContacts() {
  const dispatch = useDispatch<Dispatch>();
  const isAllowed = useSelector(({ appState }: RootState) => appState.contactsPermissionStatus === 'granted');
  if (isAllowed) {
    return <Message text={I18n.t('noContactsWithAppInstalled')} />;
  }
  return (
    <>
      <Message text={I18n.t('quorelRequiresAccessToContactsSelectScreen')} />
      <ActionButton
        label={I18n.t('giveAccess')}
        onPress={() => void dispatch(requestContactsPermissionOrOpenSettings())}
      />
    </>
  );
}
