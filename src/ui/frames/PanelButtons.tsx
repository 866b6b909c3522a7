import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { Touchable } from '../controls/Touchable';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

type PanelButtonProps = { label: string; disabled?: boolean; fontSize?: number; onPress: () => void };

/** A way out of an overlay. */
export function PanelButton({ label, disabled = false, fontSize, onPress }: PanelButtonProps) {
  const { primary, mediumTint } = useColorTheme();
  return (
    <Touchable disabled={disabled} onPress={onPress} style={styles.button}>
      <MyText style={[styles.label, { color: disabled ? mediumTint : primary }, fontSize ? { fontSize } : undefined]}>
        {label}
      </MyText>
    </Touchable>
  );
}

type PanelButtonsProps = Omit<PanelButtonProps, 'fontSize'> & { onCancel: () => void };

/** The two ways out of an overlay that asks for something. */
export function PanelButtons({ onCancel, ...button }: PanelButtonsProps) {
  return (
    <View style={styles.buttons}>
      <PanelButton label={I18n.t('cancel')} onPress={onCancel} />
      <PanelButton {...button} />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { alignSelf: 'flex-end', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  button: { minWidth: 64, minHeight: 48, paddingHorizontal: 10, justifyContent: 'center' },
  label: { fontWeight: 'bold', textAlign: 'center' },
});
