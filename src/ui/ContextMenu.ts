import { I18n } from '../core/I18n';
import { openActionList } from './dialogs/choices';
import { showTransientAlert } from './dialogs/toastList';

export type ContextMenuOptions = {
  /** Labels in their order. */
  items: string[];
  /** What each label does. A label without a handler only closes the menu. */
  handlers: Readonly<Record<string, () => void>>;
  info?: { title?: string };
};

/** Every list of actions of the app. */
export const ContextMenu = {
  show({ items, handlers, info }: ContextMenuOptions): void {
    if (items.length === 0) {
      showTransientAlert({ message: I18n.t('noActionItems') });
      return;
    }
    openActionList(info?.title, items, (index) => handlers[items[index] ?? '']?.());
  },
};
