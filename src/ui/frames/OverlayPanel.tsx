import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { CommonStyles } from '../CommonStyles';
import { useFocusReturn } from '../focusReturn';
import { useColorTheme } from '../theme';

type OverlayPanelProps = {
  children?: ReactNode;
  /** Read out when the panel opens. */
  label?: string;
  /** What the Escape key does in a browser. */
  onEscape?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The frame of overlay screens: a panel in the middle of the dimmed screen that opened it. */
export function OverlayPanel({ children, label, onEscape, style }: OverlayPanelProps) {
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
          { backgroundColor: textBackgroundColor, outlineStyle: 'solid', outlineWidth: 0 },
          style,
        ]}
      >
        {children}
      </View>
    </View>
  );
}
