import { ProgressStates } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { AsyncAction } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { loadWebSession } from '../../sync/account/webCompanion';
import { showAlert } from '../../ui/dialogs/alerts';
import { push, type NavigationHandle } from '../../ui/navigation/stack';
import { dismissProgress, showProgress } from '../../ui/progress';

async function openPage(navigation: NavigationHandle): Promise<void> {
  showProgress(ProgressStates.IN_PROGRESS, I18n.t('initializing'));
  try {
    const activeSession = await loadWebSession();
    dismissProgress();
    if (activeSession) {
      push(navigation, 'ActiveWebSessionScreen', { activeSession });
    } else {
      push(navigation, 'QrCodeScanScreen');
    }
  } catch (error) {
    logError(error, 'Unable to find out which browser is signed in');
    dismissProgress();
    showAlert(I18n.t('quorelWeb'), I18n.t('deviceOffline'));
  }
}

/** Shows the browser that is signed in, or signs one in. */
export const openWebCompanion = (navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  whenOnline('quorelWeb', () => openPage(navigation));
