import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CommonStyles } from '../CommonStyles';
import { keepsFocus, useFocusReturn, usePageFocus } from '../focus';
import { useColorTheme } from '../theme';
import { AboveKeyboard } from './AboveKeyboard';
import { usePageFoot } from './pageFoot';

const NO_OUTLINE = { outlineStyle: 'solid', outlineWidth: 0 } as const;

type OverlayPanelProps = {
  children?: ReactNode;
  /** Read out when the panel opens. Without it the panel is called as what opened it. */
  label?: string;
  /** What the Escape key does in a browser. */
  onEscape?: () => void;
};

/**
 * The frame of overlay screens: a panel in the middle of the dimmed screen that opened it. Content that may grow beyond
 * a small window scrolls, so that the buttons below it stay in reach, and gives way to an iPhone's keyboard.
 */
export function OverlayPanel({ children, label, onEscape }: OverlayPanelProps) {
  const { textBackgroundColor, fabBackground: backgroundColor } = useColorTheme();
  const opener = useFocusReturn(true);
  usePageFocus(); // its content may come later than its screen
  return (
    <View {...usePageFoot()} {...keepsFocus(onEscape)} tabIndex={-1} style={[{ flex: 1, backgroundColor }, NO_OUTLINE]}>
      <AboveKeyboard style={CommonStyles.overlayOuterContainer}>
        <View
          role="dialog"
          aria-label={label ?? opener}
          style={[
            CommonStyles.overlayInnerContainer,
            NO_OUTLINE,
            { maxHeight: '90%', backgroundColor: textBackgroundColor },
          ]}
        >
          {children}
        </View>
      </AboveKeyboard>
    </View>
  );
}
