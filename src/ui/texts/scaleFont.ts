import type { StyleProp, TextStyle } from 'react-native';

/** Phones enlarge texts by themselves, up to the cap that each text sets. */
export function scaleFont(style: StyleProp<TextStyle>, _cap?: number): StyleProp<TextStyle> {
  return style;
}
