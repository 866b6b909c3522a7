import { useSyncExternalStore } from 'react';

/** A list that code beside the screens changes and one component draws. */
export function createList<Item extends object>() {
  let items: readonly Item[] = [];
  const keys = new WeakMap<Item, number>();
  let lastKey = 0;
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
    /** Its own for each item, so that none is drawn with the state of the one before it. */
    getKey: (item: Item) => keys.get(item),
    add(item: Item, isLast = true): void {
      lastKey += 1;
      keys.set(item, lastKey);
      set(isLast ? [...items, item] : [item, ...items]);
    },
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
