import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { pressedByKeys, pressedByMenuKey } from '../keyPresses';
import { useMeantPress } from './hurriedTaps';
import { TouchArea } from './TouchArea';

type TouchableProps = Omit<PressableProps, 'children' | 'style'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Colour of the ground while pressed, in place of fading. */
  pressedColor?: string;
};

/**
 * Everything that can be tapped: fades while pressed, and reacts on at least 48 by 48 points. A row with buttons of its
 * own takes the role "link", because a browser allows no button inside another.
 */
export function Touchable({
  children,
  style,
  pressedColor,
  disabled,
  role = 'button',
  onPress,
  ...props
}: TouchableProps) {
  const press = useMeantPress(onPress);
  const pressedStyle = pressedColor ? { backgroundColor: pressedColor } : { opacity: 0.5 };
  return (
    <Pressable
      role={role}
      hitSlop={12}
      {...pressedByKeys}
      {...pressedByMenuKey(disabled ? undefined : props.onLongPress)}
      {...props}
      onPress={press}
      disabled={disabled}
      aria-disabled={disabled ?? undefined}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    >
      {!disabled && <TouchArea />}
      {children}
    </Pressable>
  );
}
