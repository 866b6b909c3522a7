import { I18n } from '../../core/I18n';
import { showAlert } from '../../ui/dialogs/alerts';

type Purpose = 'cantAddContactToGroupBecauseBlocked' | 'cantAddContactToAlarmBecauseBlocked';

/** Whom the user blocked cannot be chosen, and stays chosen where that happened before. */
export function showBlockedContact(name: string, purpose: Purpose): void {
  showAlert(I18n.t('cantSelectContact'), I18n.t(purpose, { name }));
}
