import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getColorForAlarmCategory } from '../../core/colorThemes';
import { I18n } from '../../core/I18n';
import type { AlarmCategory, AlarmCategoryColor } from '../../model/records/category';
import type { RootState } from '../../state/rootReducer';
import {
  enabledAlarmCategoriesSelector,
  makeAlarmCategorySummaryDataSelector,
} from '../../state/selectors/alarms/categories';
import { alertIncidentsSelector } from '../../state/selectors/alarms/participantAlarms';
import type { Dispatch } from '../../state/store';
import { createAlarmCategory } from '../../sync/alarms/categories/alarmCategories';
import { IconWithText } from '../../ui/controls/IconWithText';
import { HorizontalLine } from '../../ui/controls/lines';
import { usePressedTile } from '../../ui/controls/pressedTile';
import { Touchable } from '../../ui/controls/Touchable';
import { navigate, pop, push } from '../../ui/navigation/stack';
import { LabelText, MyText } from '../../ui/texts/MyText';
import { useColorScheme } from '../../ui/theme';
import { useTileStyle } from '../alarmRows/useTileStyle';
import { sortCategories } from './sortCategories';
import { SummaryTitle } from './SummaryTitle';

type RowProps = { color: AlarmCategoryColor; name: string; count: string; onPress: () => void };

function Row({ color, name, count, onPress }: RowProps) {
  const backgroundColor = getColorForAlarmCategory(useColorScheme(), color);
  return (
    <>
      <Touchable onPress={onPress} pressedColor={usePressedTile()} style={styles.row}>
        <View style={[styles.dot, { backgroundColor }]} />
        <MyText numberOfLines={1} style={styles.name}>
          {name}
        </MyText>
        <LabelText>{count}</LabelText>
      </Touchable>
      <HorizontalLine style={styles.line} />
    </>
  );
}

function CategoryRow({ id, name, color }: AlarmCategory) {
  const navigation = useNavigation();
  const [selectSummary] = useState(() => makeAlarmCategorySummaryDataSelector());
  const count = useSelector((state: RootState) => selectSummary(state, { id }).numAlarms);
  const open = () => navigate(navigation, 'CategorizedAlarmListScreen', { id, name });
  return <Row color={color} name={name} count={I18n.t('numAlarms', { count })} onPress={open} />;
}

function IncidentsRow() {
  const navigation = useNavigation();
  const count = useSelector((state: RootState) => alertIncidentsSelector(state).length);
  return count === 0 ? null : (
    <Row
      color="bloodOrange"
      name={I18n.t('alertIncidents')}
      count={I18n.t('numIncidents', { count })}
      onPress={() => navigate(navigation, 'AlertIncidentsScreen')}
    />
  );
}

/** The user's categories, and the way to a new one. */
export function AlarmCategories() {
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const categories = useSelector(enabledAlarmCategoriesSelector);
  const addCategory = () =>
    push(navigation, 'EditAlarmCategoryScreen', {
      onSave: (category) => void dispatch(createAlarmCategory(category)),
      onClose: () => pop(navigation),
    });
  return (
    <View>
      <SummaryTitle>{I18n.t('categories')}</SummaryTitle>
      <View style={useTileStyle(styles.tile)}>
        <IncidentsRow />
        {sortCategories(Object.values(categories)).map((category) => (
          <CategoryRow key={category.id} {...category} />
        ))}
        <View style={styles.newCategory}>
          <IconWithText
            imageSource="ic_add"
            size={26}
            label={I18n.t('newAlarmCategoryTitle')}
            labelStyle={styles.newCategoryLabel}
            onPress={addCategory}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flexDirection: 'column', justifyContent: 'flex-start' },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  dot: { width: 24, height: 24, borderRadius: 5 },
  name: { flex: 1 },
  /** Begins where the names do. */
  line: { marginLeft: 49 },
  newCategory: { marginLeft: 4 },
  newCategoryLabel: { marginLeft: 9, paddingVertical: 4 },
});
