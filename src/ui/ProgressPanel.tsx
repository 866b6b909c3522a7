import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { I18n } from '../core/I18n';
import type { Progress } from '../model/records/progress';
import { Touchable } from './controls/Touchable';
import { MyText } from './texts/MyText';
import { useColorTheme } from './theme';

type ProgressPanelProps = { progress: Progress; onClose: () => void };

/** Work that the user waits for, or how it ended. */
export function ProgressPanel({ progress, onClose }: ProgressPanelProps) {
  const { primary, textBackgroundColor } = useColorTheme();
  const { state, message, closeable } = progress;
  return (
    <View role="alert" style={[styles.panel, { backgroundColor: textBackgroundColor }]}>
      {state === 'error' && <MyText style={styles.title}>{I18n.t('error')}</MyText>}
      <View style={styles.row}>
        {state === 'inProgress' && <ActivityIndicator color={primary} size="small" />}
        <MyText style={styles.message}>{message}</MyText>
      </View>
      {closeable && (
        <Touchable onPress={onClose} style={styles.close}>
          <MyText style={[styles.closeLabel, { color: primary }]}>{I18n.t('close')}</MyText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { width: 322, maxWidth: '90%', padding: 20, borderRadius: 10, boxShadow: '0 12px 32px #00000059' },
  title: { fontWeight: 'bold', textAlign: 'center', paddingBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  message: { flexShrink: 1 },
  close: { minHeight: 48, marginTop: 5, marginBottom: -10, justifyContent: 'center' },
  closeLabel: { fontWeight: 'bold', textAlign: 'center' },
});
