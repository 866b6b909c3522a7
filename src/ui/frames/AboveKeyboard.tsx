import { useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { KeyboardAvoidingView, View, type StyleProp, type ViewStyle } from 'react-native';
import { phone } from '../../core/phone';

type AboveKeyboardProps = {
  children: ReactNode;
  /** Of what grows and shrinks. Room that it leaves at its bottom is lost. */
  style?: StyleProp<ViewStyle>;
};

/** Fills its place, but for what an iPhone's keyboard covers of it. Android makes the whole page smaller by itself. */
export function AboveKeyboard({ children, style }: AboveKeyboardProps) {
  const place = useRef<ComponentRef<typeof View>>(null);
  const [top, setTop] = useState(0);
  return (
    <View ref={place} onLayout={() => place.current?.measureInWindow((_x, y) => setTop(y))} style={{ flex: 1 }}>
      <KeyboardAvoidingView
        behavior="padding"
        enabled={phone.os === 'ios'}
        keyboardVerticalOffset={top}
        style={[{ flex: 1 }, style]}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}
