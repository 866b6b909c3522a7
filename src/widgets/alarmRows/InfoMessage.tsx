import { StyleSheet, View } from 'react-native';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { useTileStyle } from './useTileStyle';

type MessageAction = { text: string; onPress: () => void; color?: string };

export type InfoMessageProps = { message: string; actions?: readonly MessageAction[] };

/** A tile of a list that says something about its alarms. */
export function InfoMessage({ message, actions = [] }: InfoMessageProps) {
  const { darkTint } = useColorTheme();
  return (
    <View style={useTileStyle(styles.tile)}>
      <MyText style={{ color: darkTint }}>{message}</MyText>
      {actions.length > 0 && (
        <View style={styles.actions}>
          {actions.map(({ text, onPress, color = '#29b6f6' }, place) => (
            <MyText key={place} onPress={onPress} style={[styles.action, { color }]}>
              {text}
            </MyText>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flexDirection: 'column', alignItems: 'center', padding: 15 },
  actions: { flexDirection: 'row', gap: 20 },
  action: { padding: 15, paddingBottom: 5 },
});
