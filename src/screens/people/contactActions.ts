/** What the page of a contact asks before it acts. */
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import type { AsyncAction } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { blockContact, unblockContact } from '../../sync/people/blocking';
import { removeContact } from '../../sync/people/contactChanges';
import { showAlert } from '../../ui/dialogs/alerts';

type Contact = { id: string; name: string };
type Question = { title: string; message: string; refusal: TextKey };

const ask =
  ({ title, message, refusal }: Question, act: () => unknown): AsyncAction =>
  (dispatch) =>
    showAlert(title, message, [
      { text: I18n.t('no') },
      { text: I18n.t('yes'), onPress: () => void dispatch(whenOnline(refusal, act)) },
    ]);

export const askToRemove =
  ({ id, name }: Contact, close: () => void): AsyncAction =>
  (dispatch) => {
    const question: Question = {
      title: I18n.t('confirmDeleteContactTitle', { name }),
      message: I18n.t('confirmDeleteContact'),
      refusal: 'cantDeleteContact',
    };
    const remove = async () => {
      if (await dispatch(removeContact(id))) {
        close();
      }
    };
    dispatch(ask(question, remove));
  };

export const askToBlock =
  ({ id, name }: Contact): AsyncAction =>
  (dispatch) => {
    const question: Question = {
      title: I18n.t('confirmBlockContactTitle'),
      message: I18n.t('confirmBlockContact', { name }),
      refusal: 'cantBlockContact',
    };
    dispatch(ask(question, () => dispatch(blockContact(id, name))));
  };

export const askToUnblock =
  ({ id, name }: Contact): AsyncAction =>
  (dispatch) => {
    const question: Question = {
      title: I18n.t('confirmUnblockContactTitle'),
      message: I18n.t('confirmUnblockContact', { name }),
      refusal: 'cantUnblockContact',
    };
    dispatch(ask(question, () => dispatch(unblockContact(id, name))));
  };
