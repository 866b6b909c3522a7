import { debug } from '../../core/debug.ts';
import { hasForm, isText } from '../../core/guards.ts';
import type { Checklist, StoredChecklist } from '../records/checklist.ts';
import { omit } from '../records/omit.ts';

const hasId = hasForm({ id: isText });

function isStoredChecklist(value: unknown): value is StoredChecklist {
  return hasId(value);
}

/** A checklist as this phone keeps it, from the database's record; nothing when that record has no id. */
export function createChecklist(record: unknown): Checklist | undefined {
  if (!isStoredChecklist(record)) {
    debug.log('Invalid checklist', record);
    return undefined;
  }
  return { ...record, items: Object.values(record.items ?? {}) };
}

/** The database's record of a checklist: everything but what belongs to this phone alone. */
export function createChecklistObj(checklist: Checklist): StoredChecklist {
  return {
    ...omit(checklist, ['items', 'persistedOnline']),
    items: Object.fromEntries(checklist.items.map((item) => [item.id, { ...item }])),
  };
}
