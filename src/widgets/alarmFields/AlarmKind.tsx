import { StyleSheet, View } from 'react-native';
import { AlarmCreationModes } from '../../core/constants/alarm';
import type { Alarm, AlarmType } from '../../model/records/alarm';
import { Icon, type IconName } from '../../ui/icons/Icon';
import { useColorTheme } from '../../ui/theme';

const icons: Record<AlarmType, IconName> = {
  Personal: 'ic_personal_alarm_small',
  Group: 'ic_group_alarm_small',
  Recipient: 'ic_buddy_alarm_small',
};

/** The sign of an alarm's kind, on a disc. */
export function AlarmKind({ type, creationMode }: Pick<Alarm, 'type' | 'creationMode'>) {
  const { primary, textBackgroundColor, tileShadowColor } = useColorTheme();
  const icon = creationMode === AlarmCreationModes.INSTANT_ALARM ? 'ic_instant_alarm' : icons[type];
  const ground = { backgroundColor: textBackgroundColor, boxShadow: `0 1px 2px ${tileShadowColor}59` };
  return (
    <View style={[styles.disc, ground]}>
      <Icon name={icon} size={32} color={primary} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { width: 52, height: 52, borderRadius: 26, alignItems: 'center', justifyContent: 'center' },
});
