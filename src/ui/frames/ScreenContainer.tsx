import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useColorTheme } from '../theme';

type ScreenContainerProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** The ground of a screen. Over a picture its style makes it transparent. */
export function ScreenContainer({ children, style }: ScreenContainerProps) {
  const { screenBackgroundColor } = useColorTheme();
  return <View style={[{ flex: 1, backgroundColor: screenBackgroundColor }, style]}>{children}</View>;
}

type Edge = 'top' | 'left' | 'bottom' | 'right';
type SafeAreaProps = ScreenContainerProps & { edges?: readonly Edge[] };

const ALL_EDGES: readonly Edge[] = ['top', 'left', 'bottom', 'right'];

/** Keeps the content clear of what covers the phone's edges. Below a header only the bottom needs it. */
export function SafeAreaScreenContainer({ children, style, edges = ALL_EDGES }: SafeAreaProps) {
  const insets = useSafeAreaInsets();
  const inset = (edge: Edge) => (edges.includes(edge) ? insets[edge] : 0);
  return (
    <ScreenContainer
      style={[
        {
          paddingTop: inset('top'),
          paddingLeft: inset('left'),
          paddingBottom: inset('bottom'),
          paddingRight: inset('right'),
        },
        style,
      ]}
    >
      {children}
    </ScreenContainer>
  );
}
