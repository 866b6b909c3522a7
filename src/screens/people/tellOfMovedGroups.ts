import { I18n } from '../../core/I18n';
import { StorageManager } from '../../platform/storage/StorageManager';
import type { AsyncAction } from '../../state/store';
import { showTooltip } from '../../ui/dialogs/tooltip';
import type { NavigationHandle } from '../../ui/navigation/stack';

/** Groups once had a tab of their own. Whoever has none when the contacts are first opened never hears of it. */
export const tellOfMovedGroups =
  (navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    const hasGroups = getState().groups.groups.length > 0;
    const { groupsMovedToContactsScreenAlertShown: isKnown } = await StorageManager.retrieveData([
      'groupsMovedToContactsScreenAlertShown',
    ]);
    if (isKnown === 'true') {
      return;
    }
    if (hasGroups) {
      showTooltip(navigation, I18n.t('notice'), I18n.t('groupsMovedToContactsScreen'));
    }
    await StorageManager.storeData({ groupsMovedToContactsScreenAlertShown: 'true' });
  };
