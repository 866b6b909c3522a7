import { I18n } from '../core/I18n';
import { phone } from '../core/phone';
import { openActionList } from './dialogs/choices';
import { showTransientAlert } from './dialogs/toastList';

/** Two entries may have the same text: some languages have one word for both. */
export type MenuEntry = { text: string; isDestructive?: boolean; onPress: () => void };

/** Every list of actions of the app. On iPhones it ends with "Cancel", and what removes something is red. */
export const ContextMenu = {
  show(entries: readonly MenuEntry[], title?: string): void {
    if (entries.length === 0) {
      showTransientAlert({ message: I18n.t('noActionItems') });
      return;
    }
    const isIos = phone.os === 'ios';
    const labels = entries.map(({ text }) => text);
    const shown = isIos ? [...labels, I18n.t('cancel')] : labels;
    const red = isIos ? entries.findIndex(({ isDestructive }) => isDestructive) : -1;
    openActionList(title, shown, (index) => entries[index]?.onPress(), red);
  },
};
