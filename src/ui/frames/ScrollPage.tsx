import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenContainer } from './ScreenContainer';

/** A page below a header that may be longer than the screen. Buttons act at once while the keyboard is up. */
export function ScrollPage({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScreenContainer>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={{ paddingBottom: bottom + 10 }}
      >
        {children}
      </ScrollView>
    </ScreenContainer>
  );
}
