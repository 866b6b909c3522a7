import type { StyleProp, TextStyle } from 'react-native';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { Touchable } from '../controls/Touchable';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

type ConnectionNameProps = {
  id: string;
  name: string;
  /** Whether the person is among the user's contacts. */
  known?: boolean;
  style?: StyleProp<TextStyle>;
  onNamePress?: () => void;
  onNameLongPress?: () => void;
};

/** A person's name as the user knows it: "You", a contact's name, or "~" and the name of anybody else. */
export function ConnectionName({ id, name, known, style, onNamePress, onNameLongPress }: ConnectionNameProps) {
  const { darkTint } = useColorTheme();
  const isUser = id === GlobalConfig.uid;
  const isMarked = !isUser && !known;
  const text = (
    <MyText
      numberOfLines={isMarked ? undefined : 1}
      style={[{ maxWidth: 150 }, isMarked && { color: darkTint }, style]}
    >
      {isUser ? I18n.t('you') : `${isMarked ? '~' : ''}${name}`}
    </MyText>
  );
  return onNamePress || onNameLongPress ? (
    <Touchable onPress={onNamePress} onLongPress={onNameLongPress}>
      {text}
    </Touchable>
  ) : (
    text
  );
}
