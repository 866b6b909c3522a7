import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { Touchable } from '../controls/Touchable';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

type PanelButtonProps = {
  label: string;
  disabled?: boolean;
  fontSize?: number;
  /** Not the way on. */
  isQuiet?: boolean;
  onPress: () => void;
};

/** A way out of an overlay. */
export function PanelButton({ label, disabled = false, fontSize, isQuiet = false, onPress }: PanelButtonProps) {
  const { primary, mediumTint } = useColorTheme();
  return (
    <Touchable disabled={disabled} onPress={onPress} style={styles.button}>
      <MyText
        style={[
          styles.label,
          { color: disabled ? mediumTint : primary },
          isQuiet && styles.quiet,
          fontSize ? { fontSize } : undefined,
        ]}
      >
        {label}
      </MyText>
    </Touchable>
  );
}

type PanelButtonsProps = Omit<PanelButtonProps, 'fontSize' | 'isQuiet'> & {
  onCancel: () => void;
  /** As the pickers of iPhones have them. */
  isSpread?: boolean;
};

/** The two ways out of an overlay that asks for something. */
export function PanelButtons({ onCancel, isSpread = false, ...button }: PanelButtonsProps) {
  return (
    <View style={[styles.buttons, isSpread && styles.spread]}>
      <PanelButton label={I18n.t('cancel')} isQuiet={isSpread} onPress={onCancel} />
      <PanelButton {...button} />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { alignSelf: 'flex-end', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  spread: { alignSelf: 'stretch', justifyContent: 'space-evenly' },
  button: { minWidth: 64, minHeight: 48, paddingHorizontal: 10, justifyContent: 'center' },
  label: { fontWeight: 'bold', textAlign: 'center' },
  quiet: { fontWeight: 'normal' },
});
