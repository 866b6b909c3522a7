import { I18n } from '../core/I18n';
import { phone } from '../core/phone';
import { openActionList } from './dialogs/choices';
import { showTransientAlert } from './dialogs/toastList';

/** Two entries may have the same text: some languages have one word for both. */
export type MenuEntry = { text: string; onPress: () => void };

/** Every list of actions of the app. On iPhones it ends with "Cancel". */
export const ContextMenu = {
  show(entries: readonly MenuEntry[], title?: string): void {
    if (entries.length === 0) {
      showTransientAlert({ message: I18n.t('noActionItems') });
      return;
    }
    const labels = entries.map(({ text }) => text);
    const shown = phone.os === 'ios' ? [...labels, I18n.t('cancel')] : labels;
    openActionList(title, shown, (index) => entries[index]?.onPress());
  },
};
