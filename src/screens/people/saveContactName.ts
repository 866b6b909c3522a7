import { I18n } from '../../core/I18n';
import { hasVisibleText } from '../../core/texts/visibleText';
import type { AsyncAction } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { showAlert } from '../../ui/dialogs/alerts';

/** Whether the new name was sent. The user is told why not. */
export const saveContactName =
  (name: string, send: (name: string) => AsyncAction<Promise<boolean>>): AsyncAction<Promise<boolean>> =>
  async (dispatch) => {
    if (!hasVisibleText(name)) {
      showAlert(I18n.t('cantEditContact'), I18n.t('specifyNameForContact'));
      return false;
    }
    return (await dispatch(whenOnline('cantEditContact', () => dispatch(send(name))))) ?? false;
  };
