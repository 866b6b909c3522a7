import type { ViewStyle } from 'react-native';
import { CommonStyles } from '../../ui/CommonStyles';
import { useColorTheme } from '../../ui/theme';

/** The ground of every row. In one piece: a browser draws no shadow whose colour stands apart from its size. */
export function useTileStyle(layout: ViewStyle): ViewStyle {
  const { textBackgroundColor, tileShadowColor } = useColorTheme();
  return {
    ...CommonStyles.tileContainer,
    ...layout,
    backgroundColor: textBackgroundColor,
    shadowColor: tileShadowColor,
  };
}
