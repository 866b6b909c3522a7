import { StyleSheet } from 'react-native';
import { ActionButton } from '../../ui/controls/ActionButton';

/** The one way on from a page. */
export function WideButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <ActionButton
      label={label}
      onPress={onPress}
      outline={false}
      containerStyle={styles.wideButton}
      labelStyle={styles.wideLabel}
    />
  );
}

const styles = StyleSheet.create({
  wideButton: { alignItems: 'stretch', margin: 10 },
  wideLabel: { fontSize: 18, paddingVertical: 14 },
});
