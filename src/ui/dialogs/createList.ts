import { useSyncExternalStore } from 'react';

/** A list that code beside the screens changes and one component draws. */
export function createList<Item>() {
  let items: readonly Item[] = [];
  const listeners = new Set<() => void>();

  function set(changed: readonly Item[]): void {
    items = changed;
    for (const listener of listeners) {
      listener();
    }
  }

  function subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  }

  const getItems = () => items;

  return {
    getItems,
    useItems: () => useSyncExternalStore(subscribe, getItems, getItems),
    add: (item: Item) => set([...items, item]),
    /** False when the item was not there any more. */
    remove(item: Item): boolean {
      if (!items.includes(item)) {
        return false;
      }
      set(items.filter((other) => other !== item));
      return true;
    },
  };
}
