import { I18n } from '../../core/I18n';
import { showAlert } from '../../ui/dialogs/alerts';

export function askFirst(question: string, onYes: () => void, onNo?: () => void): void {
  showAlert(I18n.t('confirm'), question, [
    { text: I18n.t('no'), ...(onNo && { onPress: onNo }) },
    { text: I18n.t('yes'), onPress: onYes },
  ]);
}
