import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react';
import { View } from 'react-native';
import { CommonStyles } from '../CommonStyles';
import { useFocusReturn } from '../focusReturn';
import { useColorTheme } from '../theme';

type OverlayPanelProps = {
  children?: ReactNode;
  /** Read out when the panel opens. */
  label?: string;
  /** What the Escape key does in a browser. */
  onEscape?: () => void;
};

/**
 * The frame of overlay screens: a panel in the middle of the dimmed screen that opened it. Content that may grow beyond
 * a small window scrolls, so that the buttons below it stay in reach.
 */
export function OverlayPanel({ children, label, onEscape }: OverlayPanelProps) {
  const { textBackgroundColor } = useColorTheme();
  const panel = useRef<ComponentRef<typeof View>>(null);
  useFocusReturn(true);
  useEffect(() => panel.current?.focus(), []);
  return (
    <View style={CommonStyles.overlayOuterContainer}>
      <View
        ref={panel}
        tabIndex={-1}
        role="dialog"
        aria-label={label}
        onKeyDown={({ nativeEvent }) => nativeEvent.key === 'Escape' && onEscape?.()}
        style={[
          CommonStyles.overlayInnerContainer,
          { maxHeight: '90%', backgroundColor: textBackgroundColor, outlineStyle: 'solid', outlineWidth: 0 },
        ]}
      >
        {children}
      </View>
    </View>
  );
}
