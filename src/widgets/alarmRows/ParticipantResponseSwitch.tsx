import { StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import { ACCEPT_ALARM, REJECT_ALARM } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { Touchable } from '../../ui/controls/Touchable';
import { Icon, type IconName } from '../../ui/icons/Icon';
import { SecondaryText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type ResponseProps = { icon: IconName; label: string; color: string; onPress: () => void };

function ParticipantResponse({ icon, label, color, onPress }: ResponseProps) {
  const { lightTint, tileShadowColor } = useColorTheme();
  const plate = { backgroundColor: lightTint, boxShadow: `0 1px 2px ${tileShadowColor}59` };
  return (
    <Touchable aria-label={label} hitSlop={4} onPress={onPress} style={[styles.plate, plate]}>
      <Icon name={icon} color={color} />
    </Touchable>
  );
}

type ParticipantResponseSwitchProps = {
  /** The alarm is on. One that is off can be answered all the same. */
  isActive: boolean;
  onRespond: (response: typeof ACCEPT_ALARM | typeof REJECT_ALARM) => void;
};

/** Somebody else's alarm asks whether the user takes part. */
export function ParticipantResponseSwitch({ isActive, onRespond }: ParticipantResponseSwitchProps) {
  const { mediumTint } = useColorTheme();
  return (
    <View style={styles.question}>
      <View style={styles.plates}>
        <ParticipantResponse
          icon="ic_alarm_on"
          label={I18n.t('Accept')}
          color={isActive ? colors.green : mediumTint}
          onPress={() => onRespond(ACCEPT_ALARM)}
        />
        <ParticipantResponse
          icon="ic_alarm_off"
          label={I18n.t('Decline')}
          color={isActive ? colors.red : mediumTint}
          onPress={() => onRespond(REJECT_ALARM)}
        />
      </View>
      <SecondaryText>{I18n.t('responsePending')}</SecondaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  question: { alignItems: 'flex-end', gap: 8 },
  plates: { flexDirection: 'row', gap: 10 },
  plate: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
