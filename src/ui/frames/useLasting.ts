import { useState } from 'react';

/** What leaves the store while its page is open stays on it as it was, until the page closes. */
export function useLasting<Item extends { id: string }>(id: string, found: Item | undefined): Item | undefined {
  const [last, setLast] = useState(found);
  if (found && found !== last) {
    setLast(found);
  }
  return found ?? (last?.id === id ? last : undefined);
}
