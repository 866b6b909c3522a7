import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { Touchable } from '../controls/Touchable';
import { OverlayPanel } from '../frames/OverlayPanel';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

type PickerPanelProps = { children: ReactNode; onSelect: () => void; onCancel: () => void };

/** The frame of the pickers on iPhones. */
export function PickerPanel({ children, onSelect, onCancel }: PickerPanelProps) {
  const { primary } = useColorTheme();
  return (
    <OverlayPanel onEscape={onCancel}>
      <View style={styles.picker}>{children}</View>
      <View style={styles.links}>
        <Touchable onPress={onCancel} style={styles.link}>
          <MyText style={{ color: primary }}>{I18n.t('cancel')}</MyText>
        </Touchable>
        <Touchable onPress={onSelect} style={styles.link}>
          <MyText style={{ color: primary, fontWeight: 'bold' }}>{I18n.t('select')}</MyText>
        </Touchable>
      </View>
    </OverlayPanel>
  );
}

const styles = StyleSheet.create({
  picker: { alignSelf: 'stretch' },
  links: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-evenly' },
  link: { minHeight: 48, paddingHorizontal: 20, justifyContent: 'center' },
});
