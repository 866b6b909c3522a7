import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { OverlayPanel } from '../frames/OverlayPanel';
import { PanelButtons } from '../frames/PanelButtons';

type PickerPanelProps = { children: ReactNode; onSelect: () => void; onCancel: () => void };

/** The frame of the pickers on iPhones. */
export function PickerPanel({ children, onSelect, onCancel }: PickerPanelProps) {
  return (
    <OverlayPanel onEscape={onCancel}>
      <View style={styles.picker}>{children}</View>
      <PanelButtons isSpread label={I18n.t('select')} onPress={onSelect} onCancel={onCancel} />
    </OverlayPanel>
  );
}

const styles = StyleSheet.create({
  picker: { alignSelf: 'stretch' },
});
