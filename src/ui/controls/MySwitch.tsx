import type { SwitchProps } from 'react-native';
import { colors } from '../../core/colorThemes';
import { phone } from '../../core/phone';
import { useColorTheme } from '../theme';
import { SwitchControl } from './SwitchControl';

/** The dark palette leaves the track of a switch that is on open. */
const DARK_TRACK = '#1f5c55';

/** An on/off switch in the app's colours. */
export function MySwitch(props: SwitchProps) {
  const { lightTint, mediumTint, enabledSwitchTrackColor = DARK_TRACK } = useColorTheme();
  const thumbColor = props.value ? colors.green : lightTint;
  return phone.os === 'ios' ? (
    <SwitchControl
      {...props}
      thumbColor={colors.white}
      trackColor={{ false: mediumTint }}
      ios_backgroundColor={lightTint}
    />
  ) : (
    <SwitchControl
      {...props}
      thumbColor={thumbColor}
      trackColor={{ true: enabledSwitchTrackColor, false: mediumTint }}
    />
  );
}
