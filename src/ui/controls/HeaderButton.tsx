import { StyleSheet } from 'react-native';
import { colors } from '../../core/colorThemes';
import { Icon, type IconName } from '../icons/Icon';
import { MyText } from '../texts/MyText';
import { Touchable } from './Touchable';

export type HeaderButtonProps = { label: string; icon?: IconName | undefined; onPress: () => void };

/** In letters. A longer word would cover the title with large text: "Редактировать". */
const LONGEST_TO_GROW = 10;

/** A button in the header bar of a screen: an icon, or its label in words. */
export function HeaderButton({ label, icon, onPress }: HeaderButtonProps) {
  return icon ? (
    <Touchable aria-label={label} style={styles.icon} onPress={onPress}>
      <Icon name={icon} color={colors.white} />
    </Touchable>
  ) : (
    <Touchable style={styles.word} onPress={onPress}>
      <MyText maxFontSizeMultiplier={label.length > LONGEST_TO_GROW ? 1 : undefined} style={styles.label}>
        {label}
      </MyText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  icon: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  word: { height: 48, justifyContent: 'center', paddingHorizontal: 10 },
  label: { color: colors.white, fontWeight: 'bold' },
});
