import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { SearchField } from '../../ui/forms/SearchField';

/** The search and "Next" of a page on which people are chosen. Both need a contact who uses the app. */
export function usePickerHeader(onNext: () => void) {
  const navigation = useNavigation();
  const hasContacts = useSelector(({ contacts }: RootState) => contacts.contacts.length > 0);
  const [searchText, setSearchText] = useState<string>();

  const toggleSearch = () => setSearchText((text) => (text === undefined ? '' : undefined));
  const next = useEffectEvent(onNext);
  useLayoutEffect(() => {
    const drawButtons = () => (
      <View style={{ flexDirection: 'row' }}>
        <HeaderButton icon="ic_find" label={I18n.t('search')} onPress={toggleSearch} />
        <HeaderButton label={I18n.t('next')} onPress={() => next()} />
      </View>
    );
    navigation.setOptions({ headerRight: hasContacts ? drawButtons : undefined });
  }, [navigation, hasContacts]);

  const searchField = searchText !== undefined && (
    <SearchField text={searchText} onChange={setSearchText} onCancel={() => setSearchText(undefined)} />
  );
  return { searchText: searchText ?? '', searchField };
}
