import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Two fields side by side. One that does not fit into its half gets a line of its own. */
export function FieldPair({ children: [first, second] }: { children: [first: ReactNode, second: ReactNode] }) {
  return (
    <View style={styles.pair}>
      <View style={styles.field}>{first}</View>
      <View style={styles.field}>{second}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap' },
  field: { flexGrow: 1, minWidth: '49%', maxWidth: '100%' },
});
