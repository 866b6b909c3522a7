import type { ShortcutItem, ShortcutModule } from '../../src/platform/modules.ts';
import { ask } from '../screens/dialogs.ts';
import type { Memory } from '../memory.ts';

export type Shortcuts = ReturnType<typeof makeShortcuts>;

/** The entries that the app's icon offers after a long press. */
export function makeShortcuts(memory: Memory, open: (item: ShortcutItem) => void) {
  let items = memory.read<ShortcutItem[]>('shortcuts', []);
  let launching: ShortcutItem | null = null;
  const module: ShortcutModule = {
    async popInitialAction() {
      const item = launching;
      launching = null;
      return item;
    },
    setShortcutItems(changed) {
      items = changed;
      memory.write('shortcuts', items);
    },
  };
  return {
    module,
    launchWith: (item: ShortcutItem) => void (launching = item),
    async choose(): Promise<void> {
      if (items.length === 0) return;
      const title = await ask({ title: 'Quorel', buttons: items.map((item) => item.title) });
      const chosen = items.find((item) => item.title === title);
      if (chosen) open(chosen);
    },
  };
}
