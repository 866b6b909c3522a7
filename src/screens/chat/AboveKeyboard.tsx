import { useState, type ReactNode } from 'react';
import { KeyboardAvoidingView, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { phone } from '../../core/phone';

/** Keeps the foot of a page above an iPhone's keyboard. Android makes the page smaller by itself. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(window.height);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={phone.os === 'ios'}
      keyboardVerticalOffset={window.height - height - bottom}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={{ flex: 1 }}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
