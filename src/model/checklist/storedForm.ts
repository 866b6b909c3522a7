import { debug } from '../../core/debug.ts';
import { readStoredChecklist } from '../checks/checklist.ts';
import type { Checklist, StoredChecklist } from '../records/checklist.ts';
import { omit } from '../records/omit.ts';

/** A checklist as this phone keeps it, from the database's record; nothing when nobody could tell whose it is. */
export function createChecklist(record: unknown): Checklist | undefined {
  const stored = readStoredChecklist(record);
  if (!stored) {
    debug.log('Invalid checklist', record);
    return undefined;
  }
  return { ...stored, items: Object.values(stored.items ?? {}) };
}

/** The database's record of a checklist: everything but what belongs to this phone alone. */
export function createChecklistObj(checklist: Checklist): StoredChecklist {
  return {
    ...omit(checklist, ['items', 'persistedOnline']),
    items: Object.fromEntries(checklist.items.map((item) => [item.id, { ...item }])),
  };
}
