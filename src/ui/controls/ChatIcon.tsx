import { StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import { Icon } from '../icons/Icon';
import { useColorTheme } from '../theme';

type ChatIconProps = {
  /** Whether the alarm is on. */
  status?: boolean;
  unseenMessages?: number;
};

/** The sign of an alarm's chat, with a dot while there is something new. */
export function ChatIcon({ status = true, unseenMessages = 0 }: ChatIconProps) {
  const { primary, mediumTint, textBackgroundColor } = useColorTheme();
  const dotColor = status ? colors.red : mediumTint;
  return (
    <View style={styles.box}>
      <Icon name="ic_chat" color={status ? primary : mediumTint} />
      {unseenMessages !== 0 && (
        <View style={[styles.dot, { backgroundColor: dotColor, borderColor: textBackgroundColor }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 2 },
  dot: { position: 'absolute', top: 0, right: 0, width: 10, height: 10, borderRadius: 5, borderWidth: 1 },
});
