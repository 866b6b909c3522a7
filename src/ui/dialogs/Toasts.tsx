import { Pressable, StyleSheet, View } from 'react-native';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { toasts, type Toast } from './toastList';
import { TopLayer } from './TopLayer';

function ToastTile({ toast }: { toast: Toast }) {
  const { textColor, textBackgroundColor } = useColorTheme();
  return (
    <Pressable
      role="status"
      onPress={() => toasts.remove(toast)}
      style={[styles.toast, { backgroundColor: textColor }]}
    >
      <MyText style={[styles.text, { color: textBackgroundColor }]}>{toast.message}</MyText>
    </Pressable>
  );
}

/** Toasts that come together stand one above the other. */
export function Toasts() {
  const shown = toasts.useItems();
  if (shown.length === 0) {
    return null;
  }
  const isAtTop = (toast: Toast) => toast.isAtTop;
  const tiles = (list: Toast[]) => list.map((toast) => <ToastTile key={toast.id} toast={toast} />);
  return (
    <TopLayer>
      <View style={[styles.column, styles.top]}>{tiles(shown.filter(isAtTop))}</View>
      <View style={[styles.column, styles.bottom]}>{tiles(shown.filter((toast) => !isAtTop(toast)))}</View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', left: 20, right: 20, alignItems: 'center', gap: 10, pointerEvents: 'box-none' },
  top: { top: 60 },
  bottom: { bottom: 80 },
  toast: { paddingVertical: 12, paddingHorizontal: 18, borderRadius: 10, opacity: 0.9 },
  text: { textAlign: 'center' },
});
