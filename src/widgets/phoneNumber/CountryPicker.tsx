import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { FlatList, Modal, StyleSheet, View, type ListRenderItem } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { I18n } from '../../core/I18n';
import { useBackKey } from '../../ui/backKey';
import { Touchable } from '../../ui/controls/Touchable';
import { useFocusReturn } from '../../ui/focus';
import { Icon } from '../../ui/icons/Icon';
import { useIsStill } from '../../ui/motion';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { UIUtils, type CountryInfo } from '../../ui/UIUtils';
import { CountryFlag } from './CountryFlag';

const ROW_HEIGHT = 48;
/** Å and other letters with marks stand where people look for them. */
const getInitial = ({ name }: CountryInfo): string => name.common.normalize('NFD').charAt(0);

function getSortedCountries(): CountryInfo[] {
  return Object.values(UIUtils.getAllCountriesObj()).sort((a, b) => a.name.common.localeCompare(b.name.common, 'en'));
}

type CountryPickerProps = {
  /** Two-letter code of the country at which the list opens. */
  selected: string;
  onCountryChange: (country: CountryInfo) => void;
  onClose: () => void;
};

/** All countries in a list of its own above the screen, with the letters of the alphabet to jump to. */
export function CountryPicker({ selected, onCountryChange, onClose }: CountryPickerProps) {
  const { textColor, screenBackgroundColor, statusBarColor, primary } = useColorTheme();
  const insets = useSafeAreaInsets();
  const list = useRef<FlatList<CountryInfo>>(null);
  const isSeen = useIsFocused(); // a ringing alarm may have come
  const isStill = useIsStill();
  useBackKey(isSeen, onClose);
  const opener = useFocusReturn(isSeen);

  const countries = getSortedCountries();
  const letters = [...new Set(countries.map(getInitial))];
  const opening = Math.max(
    0,
    countries.findIndex(({ cca2 }) => cca2 === selected),
  );
  const [start, setStart] = useState(opening);
  const jumpTo = (letter: string) => {
    const index = countries.findIndex((country) => getInitial(country) === letter);
    list.current?.scrollToIndex({ index, animated: false });
    setStart(index);
  };

  // By keyboard the list begins where it was opened: the letters lead to what lies before.
  const renderCountry: ListRenderItem<CountryInfo> = ({ item, index }) => (
    <Touchable
      tabIndex={index < start ? -1 : 0}
      aria-selected={item.cca2 === selected}
      onPress={() => onCountryChange(item)}
      style={styles.country}
    >
      <CountryFlag cca2={item.cca2} />
      <MyText numberOfLines={1} style={[styles.name, item.cca2 === selected && { color: primary, fontWeight: 'bold' }]}>
        {item.name.common}
      </MyText>
    </Touchable>
  );

  return (
    <Modal visible={isSeen} aria-label={opener} animationType={isStill ? 'fade' : 'slide'} onRequestClose={onClose}>
      <View style={[styles.page, { backgroundColor: screenBackgroundColor }]}>
        <View style={{ height: insets.top, backgroundColor: statusBarColor }} />
        <Touchable aria-label={I18n.t('close')} onPress={onClose} style={styles.close}>
          <Icon name="ic_close" color={textColor} />
        </Touchable>
        <View style={styles.lists}>
          <View style={[styles.letters, { paddingBottom: insets.bottom }]}>
            {letters.map((letter) => (
              <Touchable key={letter} hitSlop={0} onPress={() => jumpTo(letter)} style={styles.letter}>
                <MyText maxFontSizeMultiplier={1} style={{ fontSize: 14, color: primary }}>
                  {letter}
                </MyText>
              </Touchable>
            ))}
          </View>
          <FlatList
            ref={list}
            data={countries}
            keyExtractor={({ cca2 }) => cca2}
            renderItem={renderCountry}
            getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
            initialScrollIndex={opening}
            contentContainerStyle={{ paddingBottom: insets.bottom }}
          />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  /** The letters stand on the right, and come first for the keyboard. */
  lists: { flex: 1, flexDirection: 'row-reverse' },
  country: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingLeft: 15 },
  name: { flex: 1 },
  letters: { width: 48 },
  letter: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
