import { useNavigation } from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { findByName } from '../../core/Utils';
import type { RootState } from '../../state/rootReducer';
import { sortedContactListSelector, sortedOtherContactListSelector } from '../../state/selectors/contacts';
import { CommonStyles } from '../../ui/CommonStyles';
import { IconWithText } from '../../ui/controls/IconWithText';
import { ScreenFooter } from '../../ui/frames/ScreenFooter';
import { ComponentListView, RowSeparator } from '../../ui/lists/ComponentListView';
import { navigate } from '../../ui/navigation/stack';
import { toAvatarSource } from '../../ui/people/ContactAvatar';
import { ContactSummary } from '../../ui/people/ContactSummary';
import { MyText } from '../../ui/texts/MyText';
import { describeContacts, type Listed } from './describeContacts';
import { useLastSync } from './useLastSync';

const MANY = 100;

const ContactRow = memo(function ContactRow({ id: contactId, name, images, blocked, invitationPending }: Listed) {
  const navigation = useNavigation();
  const page = invitationPending ? 'InvitedContactDetailsScreen' : 'ContactDetailsScreen';
  return (
    <ContactSummary
      name={name}
      avatarSource={toAvatarSource(images)}
      blocked={blocked}
      invitationPending={invitationPending}
      onPress={() => navigate(navigation, page, { contactId, contactName: name })}
    />
  );
});

/** The way to all who could be invited. */
function OtherContacts() {
  const navigation = useNavigation();
  const count = useSelector((state: RootState) => sortedOtherContactListSelector(state).length);
  const isAllowed = useSelector(({ appState }: RootState) => appState.contactsPermissionStatus === 'granted');
  if (count === 0 || !isAllowed) {
    return null;
  }
  const open = () => {
    void logEvent(UserAnalyticsEvents.TAP_N_OTHER_CONTACTS);
    navigate(navigation, 'OtherContactListScreen');
  };
  return (
    <>
      <RowSeparator style={styles.separator} />
      <IconWithText
        imageSource="ic_share"
        label={count > MANY ? I18n.t('over100Contacts') : I18n.t('otherContacts', { count })}
        onPress={open}
      />
    </>
  );
}

type ContactListProps = {
  /** Not there while nobody searches. */
  searchText: string | undefined;
  isRefreshing: boolean;
  onPullDown: () => void;
  /** The link below the list. Settles when the contacts have been looked for. */
  onFooterLink: () => Promise<unknown>;
};

function Footer({ contacts, onLink }: { contacts: readonly Listed[]; onLink: () => Promise<unknown> }) {
  const { lastSync, readAgain } = useLastSync();
  return (
    <>
      <OtherContacts />
      <ScreenFooter
        footerText={describeContacts(contacts, lastSync)}
        footerLinkText={I18n.t('refresh')}
        onFooterLinkClick={() => void onLink().then(readAgain)}
        dontUseSafeAreaInsets
      />
      <View style={styles.roomBelow} />
    </>
  );
}

/** All contacts, then all who were invited. */
export function ContactList({ searchText, isRefreshing, onPullDown, onFooterLink }: ContactListProps) {
  const contacts: readonly Listed[] = useSelector((state: RootState) => sortedContactListSelector(state));
  const wasSynced = useSelector(({ contacts: { contactsLastUpdatedAt } }: RootState) => contactsLastUpdatedAt > 0);
  const found = useMemo(() => findByName(contacts, searchText), [contacts, searchText]);
  if (found.length === 0) {
    const message = wasSynced ? I18n.t('noSearchResultsFound', { type: 'contacts' }) : I18n.t('fetchingContacts');
    return <MyText style={styles.message}>{message}</MyText>;
  }
  return (
    <ComponentListView
      data={found}
      component={ContactRow}
      keyExtractor={({ id }) => id}
      searchText={searchText}
      renderSeparator
      separatorStyle={styles.separator}
      footer={searchText === undefined ? <Footer contacts={contacts} onLink={onFooterLink} /> : undefined}
      containerStyle={CommonStyles.sceneContainer}
      refreshing={isRefreshing}
      onRefresh={onPullDown}
    />
  );
}

const styles = StyleSheet.create({
  separator: { marginLeft: 48 },
  message: { flex: 1, textAlign: 'center', margin: 20 },
  roomBelow: { height: 100 },
});
