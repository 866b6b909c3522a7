import { I18n } from '../../core/I18n';
import { pop, push, type NavigationHandle } from '../navigation/stack';

/** Explains a setting or a change. */
export function showTooltip(navigation: NavigationHandle, title: string, message: string): void {
  push(navigation, 'AlertWithImageTextAndButtonsScreen', {
    title,
    titleStyle: { textAlign: 'center' },
    isPlainText: true,
    message,
    textStyle: { paddingHorizontal: 20 },
    buttons: { text: I18n.t('ok'), onPress: (_dispatch, overlay) => pop(overlay) },
    buttonLabelStyle: { fontSize: 18 },
  });
}
