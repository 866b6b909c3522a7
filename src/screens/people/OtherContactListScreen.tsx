import { memo, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { findByName } from '../../core/Utils';
import { readPhoneBookEntries } from '../../device/phoneBookEntries';
import type { RootState } from '../../state/rootReducer';
import { makeOtherContactsSelector } from '../../state/selectors/contacts';
import { CommonStyles } from '../../ui/CommonStyles';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { Touchable } from '../../ui/controls/Touchable';
import { SearchField } from '../../ui/forms/SearchField';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { ScreenFooter } from '../../ui/frames/ScreenFooter';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import type { ScreenProps } from '../../ui/navigation/stack';
import { ContactLine } from '../../ui/people/ContactSummary';
import { inviteByTextMessage } from '../../ui/phone/sharing';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type OtherContact = ReturnType<ReturnType<typeof makeOtherContactsSelector>>[number];

const InvitationRow = memo(function InvitationRow({ name, mobileNumber, label }: OtherContact) {
  const { primary } = useColorTheme();
  return (
    <View style={CommonStyles.listItemSummaryContainer}>
      <ContactLine name={name} mobileNumber={label ? `${mobileNumber} (${label})` : mobileNumber} />
      <Touchable onPress={() => inviteByTextMessage(name, mobileNumber)}>
        <MyText style={{ color: primary }}>{I18n.t('invite')}</MyText>
      </Touchable>
    </View>
  );
});

/** The store holds only the beginning of the phone book, which shows until all of it has been read. */
function useOtherContacts(): readonly OtherContact[] {
  const { getState } = useStore<RootState>();
  const [entries, setEntries] = useState(() => getState().contacts.phoneContacts);
  const [selectOthers] = useState(makeOtherContactsSelector);
  useEffect(() => {
    readPhoneBookEntries().then(setEntries, (error: unknown) => logError(error, 'Error accessing contacts'));
  }, []);
  return useSelector((state: RootState) => selectOthers(state, entries));
}

/** Everybody in the phone book who is no contact yet, and can be invited. */
export function OtherContactListScreen({ navigation }: ScreenProps<'OtherContactListScreen'>) {
  const others = useOtherContacts();
  const [searchText, setSearchText] = useState<string>();
  const found = useMemo(() => findByName(others, searchText), [others, searchText]);
  const isSearching = searchText !== undefined;
  useLayoutEffect(() => {
    const toggle = () => setSearchText((text) => (text === undefined ? '' : undefined));
    navigation.setOptions({
      headerRight: () => <HeaderButton icon="ic_find" label={I18n.t('search')} onPress={toggle} />,
    });
  }, [navigation]);
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      {isSearching && (
        <SearchField text={searchText} onChange={setSearchText} onCancel={() => setSearchText(undefined)} />
      )}
      <ComponentListView
        data={found}
        component={InvitationRow}
        searchText={searchText}
        renderSeparator
        separatorStyle={styles.separator}
        emptyView={
          searchText ? (
            <MyText style={styles.message}>{I18n.t('noSearchResultsFound', { type: 'contacts' })}</MyText>
          ) : undefined
        }
        containerStyle={CommonStyles.sceneContainer}
      />
      {!isSearching && others.length > 0 && (
        <ScreenFooter footerText={I18n.t('otherContacts', { count: others.length })} dontUseSafeAreaInsets />
      )}
    </SafeAreaScreenContainer>
  );
}

const styles = StyleSheet.create({
  separator: { marginLeft: 48 },
  message: { textAlign: 'center', margin: 20 },
});
