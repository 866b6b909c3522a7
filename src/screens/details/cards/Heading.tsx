import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getColorForAlarmCategory } from '../../../core/colorThemes';
import { UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../../core/constants/alarm';
import type { Alarm } from '../../../model/records/alarm';
import type { RootState } from '../../../state/rootReducer';
import { makeAlarmCategoryForAlarmIdSelector } from '../../../state/selectors/alarms/categories';
import type { Dispatch } from '../../../state/store';
import { Touchable } from '../../../ui/controls/Touchable';
import { PText } from '../../../ui/texts/MyText';
import { useColorScheme } from '../../../ui/theme';
import { AlarmKind } from '../../../widgets/alarmFields/AlarmKind';
import { chooseCategory } from '../../../widgets/rowMenu/alarmActions';

function CategoryChip({ id: alarmId, isDeleted }: Pick<Alarm, 'id' | 'isDeleted'>) {
  const colorScheme = useColorScheme();
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const [selectCategory] = useState(makeAlarmCategoryForAlarmIdSelector);
  const { id, name, color } = useSelector((state: RootState) => selectCategory(state, { alarmId }));
  if (id === UNCATEGORIZED_ALARM_CATEGORY_ID) {
    return null;
  }
  const style = [styles.chip, { backgroundColor: getColorForAlarmCategory(colorScheme, color) }];
  const label = <PText numberOfLines={1}>{name}</PText>;
  return isDeleted ? (
    <View style={style}>{label}</View>
  ) : (
    <Touchable onPress={() => dispatch(chooseCategory(alarmId, navigation))} style={style}>
      {label}
    </Touchable>
  );
}

/** The kind of the alarm in the middle, its category at the right. */
export function Heading({ type, creationMode, ...alarm }: Alarm) {
  return (
    <View style={styles.row}>
      <View style={styles.third} />
      <AlarmKind type={type} creationMode={creationMode} />
      <View style={styles.third}>
        <CategoryChip {...alarm} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 7, paddingBottom: 5 },
  third: { flex: 1, alignItems: 'center' },
  chip: { maxWidth: '90%', paddingVertical: 6, paddingHorizontal: 12, borderRadius: 16 },
});
