import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { Touchable } from '../controls/Touchable';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

type PanelButtonsProps = { label: string; disabled?: boolean; onPress: () => void; onCancel: () => void };

/** The two ways out of an overlay that asks for something. */
export function PanelButtons({ label, disabled = false, onPress, onCancel }: PanelButtonsProps) {
  const { primary, mediumTint } = useColorTheme();
  return (
    <View style={styles.buttons}>
      <Touchable onPress={onCancel} style={styles.button}>
        <MyText style={[styles.label, { color: primary }]}>{I18n.t('cancel')}</MyText>
      </Touchable>
      <Touchable disabled={disabled} onPress={onPress} style={styles.button}>
        <MyText style={[styles.label, { color: disabled ? mediumTint : primary }]}>{label}</MyText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { alignSelf: 'flex-end', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  button: { minWidth: 64, minHeight: 48, paddingHorizontal: 10, justifyContent: 'center' },
  label: { fontWeight: 'bold', textAlign: 'center' },
});
