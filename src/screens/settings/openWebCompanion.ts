import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { AsyncAction } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { loadWebSession } from '../../sync/account/webCompanion';
import { showWhile } from '../../sync/line/withProgress';
import { showAlert } from '../../ui/dialogs/alerts';
import { push, type NavigationHandle } from '../../ui/navigation/stack';

async function openPage(navigation: NavigationHandle): Promise<void> {
  try {
    const activeSession = await showWhile(I18n.t('initializing'), loadWebSession);
    if (activeSession) {
      push(navigation, 'ActiveWebSessionScreen', { activeSession });
    } else {
      push(navigation, 'QrCodeScanScreen');
    }
  } catch (error) {
    logError(error, 'Unable to find out which browser is signed in');
    showAlert(I18n.t('quorelWeb'), I18n.t('deviceOffline'));
  }
}

/** Shows the browser that is signed in, or signs one in. */
export const openWebCompanion = (navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  whenOnline('quorelWeb', () => openPage(navigation));
