import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';
import { I18n } from '../../core/I18n';
import { getAllTimezones } from '../../model/time/timezones';
import { CommonStyles } from '../../ui/CommonStyles';
import { Touchable } from '../../ui/controls/Touchable';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { useSearchHeader } from '../../ui/frames/useSearchHeader';
import { HAIRLINE } from '../../ui/hairline';
import { Icon } from '../../ui/icons/Icon';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type Row = { value: string; label: string; selected: boolean };

const ROW_HEIGHT = 50;

function TimezoneRow({ value, label, selected, onSelect }: Row & { onSelect: (row: Row) => void }) {
  const { mediumTint, darkTint, listItemSelectedColor } = useColorTheme();
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      onPress={() => onSelect({ value, label, selected })}
      style={[styles.row, { borderColor: mediumTint }, selected && { backgroundColor: listItemSelectedColor }]}
    >
      <MyText numberOfLines={1} style={styles.label}>
        {label}
      </MyText>
      {selected && <Icon name="ic_done" size={15} color={darkTint} />}
    </Touchable>
  );
}

/** All time zones from west to east. A tap chooses one, and a tap on the chosen one takes it back. */
export function SelectTimezoneScreen({ navigation, route }: ScreenProps<'SelectTimezoneScreen'>) {
  const { selectedTimezone, onSaveTimezone } = route.params;
  const { searchText, searchField } = useSearchHeader();
  const timezones = useMemo(() => getAllTimezones(), []);
  const list = useRef<FlatList<Row>>(null);

  const wanted = searchText.toLowerCase();
  const rows = timezones
    .filter(({ label }) => label.toLowerCase().includes(wanted))
    .map(({ value, label }) => ({ value, label, selected: value === selectedTimezone }));

  const showSelected = useEffectEvent(() => {
    const index = rows.findIndex(({ selected }) => selected);
    if (index >= 0) {
      list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true });
    }
  });
  useEffect(() => {
    const timer = setTimeout(() => showSelected(), 100);
    return () => clearTimeout(timer);
  }, []);

  const select = ({ value, selected }: Row) => {
    onSaveTimezone(selected ? null : value);
    removeRoute(navigation, route.key);
  };
  return (
    <ScreenContainer>
      {searchField}
      {rows.length > 0 ? (
        <ComponentListView
          component={TimezoneRow}
          data={rows}
          otherProps={{ onSelect: select }}
          keyExtractor={({ value }) => value}
          searchText={wanted}
          getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
          storeRef={(attached) => {
            list.current = attached;
          }}
        />
      ) : (
        <View style={CommonStyles.center}>
          <MyText>{I18n.t('noSearchResultsFound', { type: 'timezones' })}</MyText>
        </View>
      )}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    borderBottomWidth: HAIRLINE,
  },
  label: { flex: 1 },
});
