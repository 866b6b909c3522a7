import { useState } from 'react';

/** Who leaves the store while their page is open stays on it as they were, until it closes. */
export function useLasting<Person extends { id: string }>(id: string, found: Person | undefined): Person | undefined {
  const [last, setLast] = useState(found);
  if (found && found !== last) {
    setLast(found);
  }
  return found ?? (last?.id === id ? last : undefined);
}
