import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { I18n } from '../../core/I18n';
import { HeaderButton, type HeaderButtonProps } from '../controls/HeaderButton';
import { SearchField } from '../forms/SearchField';

type Options = {
  /** Stands beside the search. */
  button?: HeaderButtonProps | undefined;
  /** There is nothing to search in. */
  isEmpty?: boolean;
};

/** Gives the header a button that shows a field for a search, and hides it. */
export function useSearchHeader({ button, isEmpty = false }: Options = {}) {
  const navigation = useNavigation();
  const [searchText, setSearchText] = useState<string>();

  const press = useEffectEvent(() => button?.onPress());
  const { label, icon } = button ?? {};
  useLayoutEffect(() => {
    const toggleSearch = () => setSearchText((text) => (text === undefined ? '' : undefined));
    const drawButtons = () => (
      <View style={{ flexDirection: 'row' }}>
        <HeaderButton icon="ic_find" label={I18n.t('search')} onPress={toggleSearch} />
        {label !== undefined && <HeaderButton icon={icon} label={label} onPress={() => press()} />}
      </View>
    );
    navigation.setOptions({ headerRight: isEmpty ? undefined : drawButtons });
  }, [navigation, label, icon, isEmpty]);

  const searchField = searchText !== undefined && (
    <SearchField text={searchText} onChange={setSearchText} onCancel={() => setSearchText(undefined)} />
  );
  return { searchText: searchText ?? '', searchField };
}
