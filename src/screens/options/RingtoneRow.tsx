import { StyleSheet, View } from 'react-native';
import { RANDOM_RINGTONE_VALUE } from '../../core/constants/ringing';
import type { AlarmRingtone } from '../../model/records/ringer';
import { Touchable } from '../../ui/controls/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type RingtoneRowProps = AlarmRingtone & { chosen: AlarmRingtone; onChoose: (ringtone: AlarmRingtone) => void };

/** One sound to choose from. */
export function RingtoneRow({ label, value, type, chosen, onChoose }: RingtoneRowProps) {
  const { listItemSelectedColor, darkTint } = useColorTheme();
  const isChosen = value === chosen.value;
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={() => onChoose({ label, value, type })}
      style={[styles.row, isChosen && { backgroundColor: listItemSelectedColor }]}
    >
      <View style={styles.name}>
        <MyText numberOfLines={1} ellipsizeMode="tail" style={styles.label}>
          {label}
        </MyText>
        {type === 'inbuilt' && value === RANDOM_RINGTONE_VALUE && <Icon name="ic_shuffle" size={18} color={darkTint} />}
      </View>
      {isChosen && <Icon name="ic_done" size={15} color={darkTint} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 49, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flexShrink: 1 },
});
