import { useState, type ComponentRef, type Ref } from 'react';
import type { StyleProp, TextInput, TextStyle } from 'react-native';
import { I18n } from '../../core/I18n';
import { limits } from '../../core/limits';
import { ThemedTextInput } from '../../ui/forms/ThemedTextInput';
import { useColorTheme } from '../../ui/theme';

const MIN_HEIGHT = 40;
const MAX_HEIGHT = 120;

type TaskFieldProps = {
  /** Read out. */
  label?: string;
  text: string;
  onChange: (text: string) => void;
  /** A line was ended at the end of the text. */
  onSubmit: (text: string) => void;
  autoFocus?: boolean;
  ref?: Ref<ComponentRef<typeof TextInput>>;
  style?: StyleProp<TextStyle>;
};

/** What is to be done, in one line or more. */
export function TaskField({
  label = I18n.t('typeToAddTask'),
  text,
  onChange,
  onSubmit,
  style,
  ...props
}: TaskFieldProps) {
  const { textColor } = useColorTheme();
  const [contentHeight, setContentHeight] = useState(0);
  const change = (typed: string) => {
    const isShortened = text.startsWith(typed); // what was deleted may have stood behind a line break
    if (typed.endsWith('\n') && !isShortened) {
      onSubmit(typed.slice(0, -1).slice(0, limits.maxTaskLength));
    } else {
      onChange(typed.slice(0, limits.maxTaskLength));
    }
  };
  return (
    <ThemedTextInput
      {...props}
      aria-label={label}
      placeholder={I18n.t('typeToAddTask')}
      multiline
      submitBehavior="newline"
      maxLength={limits.maxTaskLength + 1} // the line break that submits has to fit in, too
      value={text}
      onChangeText={change}
      onContentSizeChange={({ nativeEvent }) => setContentHeight(nativeEvent.contentSize.height)}
      underlineColorAndroid="transparent"
      style={[
        {
          color: textColor,
          height: Math.min(Math.max(text === '' ? 0 : contentHeight, MIN_HEIGHT), MAX_HEIGHT),
          padding: 10,
          textAlignVertical: 'top',
        },
        style,
      ]}
    />
  );
}
