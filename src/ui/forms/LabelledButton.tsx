import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { LabelText, MyText } from '../texts/MyText';
import { FieldFrame } from './FieldFrame';
import { WithIcon, type FieldIconProps } from './WithIcon';

type LabelledButtonProps = {
  labelText: string;
  /** The present choice. */
  buttonLabel: ReactNode;
  onPress?: () => void;
  numberOfLines?: number;
  buttonLabelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A form row that opens what changes its value. */
export function LabelledButton({
  labelText,
  buttonLabel,
  onPress,
  numberOfLines,
  buttonLabelStyle,
  style,
}: LabelledButtonProps) {
  return (
    <FieldFrame onPress={onPress} style={style}>
      <LabelText>{labelText}</LabelText>
      <MyText numberOfLines={numberOfLines} ellipsizeMode="tail" style={[{ marginTop: 5 }, buttonLabelStyle]}>
        {buttonLabel}
      </MyText>
    </FieldFrame>
  );
}

export function LabelledButtonWithIcon({
  iconSource,
  iconColor,
  style,
  ...props
}: LabelledButtonProps & FieldIconProps) {
  return (
    <WithIcon iconSource={iconSource} iconColor={iconColor}>
      <LabelledButton {...props} style={[style, { flexGrow: 1, flexShrink: 1 }]} />
    </WithIcon>
  );
}
