import { useRef, useState, type ComponentRef } from 'react';
import { View, type StyleProp, type TextInput, type TextStyle, type ViewStyle } from 'react-native';
import { phone } from '../../core/phone';
import { device } from '../../platform/device';
import { LabelText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { FieldFrame } from './FieldFrame';
import { ThemedTextInput, type ThemedTextInputProps } from './ThemedTextInput';
import { WithIcon, type FieldIconProps } from './WithIcon';

type FieldProps = {
  labelText: string;
  value: string;
  onValueChange?: (text: string) => void;
  placeholder?: string;
  autoCapitalize?: ThemedTextInputProps['autoCapitalize'];
  /** Anything else that a text field takes. It wins over the other properties. */
  textInputProps?: ThemedTextInputProps;
  textInputStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

type LabelledTextInputProps = FieldProps & {
  keyboardType?: ThemedTextInputProps['keyboardType'];
  autoFocus?: boolean;
};

/** The field alone is too low to hit well: a tap anywhere in its row reaches it. */
function useFieldRow() {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const row = { onStartShouldSetResponder: () => true, onResponderRelease: () => field.current?.focus() };
  return { field, row };
}

/** A form row with a line to type in. */
export function LabelledTextInput({
  labelText,
  value,
  onValueChange,
  placeholder,
  keyboardType = 'default',
  autoCapitalize = 'sentences',
  autoFocus = false,
  textInputProps,
  textInputStyle,
  style,
}: LabelledTextInputProps) {
  const { textColor } = useColorTheme();
  const { field, row } = useFieldRow();
  return (
    <FieldFrame {...row} style={style}>
      <LabelText>{labelText}</LabelText>
      <ThemedTextInput
        ref={field}
        aria-label={labelText}
        style={[{ height: 25, padding: 0, color: textColor, marginTop: 5 }, textInputStyle]}
        placeholder={placeholder}
        value={value}
        onChangeText={onValueChange}
        underlineColorAndroid="transparent"
        autoCorrect
        autoCapitalize={autoCapitalize}
        autoFocus={autoFocus}
        keyboardType={keyboardType}
        {...textInputProps}
      />
    </FieldFrame>
  );
}

export function LabelledTextInputWithIcon({
  iconSource,
  iconColor,
  style,
  ...props
}: LabelledTextInputProps & FieldIconProps) {
  return (
    <WithIcon iconSource={iconSource} iconColor={iconColor}>
      <LabelledTextInput {...props} style={[style, { flex: 1 }]} />
    </WithIcon>
  );
}

const FIRST_HEIGHT = 25;
const MAX_HEIGHT = 60;

/** Android 5.0 reports less than its text needs. */
const EXTRA_HEIGHT = phone.os === 'android' && device.getSystemVersion() === 21 ? 10 : 0;

/** A field that grows with its text, up to about three lines. */
export function LabelledMultiLineTextInput({
  labelText,
  value,
  onValueChange,
  placeholder,
  autoCapitalize = 'sentences',
  textInputProps,
  textInputStyle,
  style,
}: FieldProps) {
  const { textColor } = useColorTheme();
  const { field, row } = useFieldRow();
  const [contentHeight, setContentHeight] = useState(FIRST_HEIGHT);
  const size =
    phone.os === 'ios'
      ? { height: MAX_HEIGHT }
      : { height: Math.min(contentHeight + EXTRA_HEIGHT, MAX_HEIGHT), marginVertical: 2 };
  return (
    <View {...row} style={[{ margin: 5, paddingVertical: 5 }, style]}>
      <LabelText>{labelText}</LabelText>
      <ThemedTextInput
        ref={field}
        aria-label={labelText}
        multiline
        submitBehavior="newline"
        style={[{ padding: 0, textAlignVertical: 'top', color: textColor }, size, textInputStyle]}
        placeholder={placeholder}
        value={value}
        onChangeText={onValueChange}
        onContentSizeChange={({ nativeEvent }) => setContentHeight(nativeEvent.contentSize.height)}
        underlineColorAndroid="transparent"
        autoCorrect
        autoCapitalize={autoCapitalize}
        {...textInputProps}
      />
    </View>
  );
}
