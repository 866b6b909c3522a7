import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getColorForAlarmCategory } from '../../core/colorThemes';
import { AlarmCreationModes, UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import type { Alarm, AlarmType } from '../../model/records/alarm';
import type { RootState } from '../../state/rootReducer';
import { makeAlarmCategoryForAlarmIdSelector } from '../../state/selectors/categories';
import type { Dispatch } from '../../state/store';
import { Touchable } from '../../ui/controls/Touchable';
import { Icon, type IconName } from '../../ui/icons/Icon';
import { PText } from '../../ui/texts/MyText';
import { useColorScheme, useColorTheme } from '../../ui/theme';
import { chooseCategory } from '../../widgets/rowMenu/alarmActions';

const icons: Record<AlarmType, IconName> = {
  Personal: 'ic_personal_alarm_small',
  Group: 'ic_group_alarm_small',
  Recipient: 'ic_buddy_alarm_small',
};

function CategoryChip({ alarmId }: { alarmId: string }) {
  const colorScheme = useColorScheme();
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const [selectCategory] = useState(makeAlarmCategoryForAlarmIdSelector);
  const { id, name, color } = useSelector((state: RootState) => selectCategory(state, { alarmId }));
  return id === UNCATEGORIZED_ALARM_CATEGORY_ID ? null : (
    <Touchable
      onPress={() => dispatch(chooseCategory(alarmId, navigation))}
      style={[styles.chip, { backgroundColor: getColorForAlarmCategory(colorScheme, color) }]}
    >
      <PText numberOfLines={1}>{name}</PText>
    </Touchable>
  );
}

/** The kind of the alarm in the middle, its category at the right. */
export function Heading({ id, type, creationMode }: Alarm) {
  const { primary, textBackgroundColor, tileShadowColor } = useColorTheme();
  const icon = creationMode === AlarmCreationModes.INSTANT_ALARM ? 'ic_instant_alarm' : icons[type];
  const disc = { backgroundColor: textBackgroundColor, boxShadow: `0 1px 2px ${tileShadowColor}59` };
  return (
    <View style={styles.row}>
      <View style={styles.third} />
      <View style={[styles.disc, disc]}>
        <Icon name={icon} size={32} color={primary} />
      </View>
      <View style={styles.third}>
        <CategoryChip alarmId={id} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 7, paddingBottom: 5 },
  third: { flex: 1, alignItems: 'center' },
  disc: { width: 52, height: 52, borderRadius: 26, alignItems: 'center', justifyContent: 'center' },
  chip: { maxWidth: '90%', paddingVertical: 6, paddingHorizontal: 12, borderRadius: 16 },
});
