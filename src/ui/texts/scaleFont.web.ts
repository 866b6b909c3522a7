import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { phone } from '../../core/phone';

/** A browser knows nothing of the phone's font size: texts are enlarged here, up to their cap. */
export function scaleFont(style: StyleProp<TextStyle>, cap = phone.fontScale): StyleProp<TextStyle> {
  const scale = Math.min(phone.fontScale, cap);
  if (scale === 1) {
    return style;
  }
  const flat = StyleSheet.flatten(style) ?? {};
  return {
    ...flat,
    ...(flat.fontSize && { fontSize: flat.fontSize * scale }),
    ...(flat.lineHeight && { lineHeight: flat.lineHeight * scale }),
  };
}
