import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** On iPhones a modal screen would cover an ordinary view. VoiceOver still reaches the page below: an alarm may ring there. */
export function TopLayer({ children }: { children: ReactNode }) {
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>;
}
