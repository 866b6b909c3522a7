import { I18n } from '../../core/I18n';
import type { AsyncAction } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { unblockContact } from '../../sync/people/blocking';
import { showAlert } from '../../ui/dialogs/alerts';

type Purpose = 'cantAddContactToGroupBecauseBlocked' | 'cantAddContactToAlarmBecauseBlocked';

/** Whom the user blocked cannot be chosen, and stays chosen where that happened before. */
export const showBlockedContact =
  (id: string, name: string, purpose: Purpose): AsyncAction =>
  (dispatch) => {
    const unblock = () => dispatch(whenOnline('cantUnblockContact', () => dispatch(unblockContact(id, name))));
    showAlert(I18n.t('cantSelectContact'), I18n.t(purpose, { name }), [
      { text: I18n.t('unblockContact'), onPress: () => void unblock() },
      { text: I18n.t('ok') },
    ]);
  };
