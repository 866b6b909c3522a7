import { isNumber, isOptional, isText, isYesNo, orElse, readEntries, readForm } from '../../core/guards.ts';
import { isKey } from '../paths.ts';
import type { ChecklistItem, StoredChecklist } from '../records/checklist.ts';
import { isTime } from './times.ts';

const readItem = readForm<ChecklistItem>({
  id: isKey,
  order: orElse(isNumber, 0),
  name: orElse(isText, ''),
  checked: orElse(isYesNo, false),
});

export const readStoredChecklist = readForm<StoredChecklist>({
  id: isKey,
  creator: isKey,
  name: isOptional(isText),
  isDefault: isOptional(isYesNo),
  items: { read: readEntries(readItem) },
  lastUpdatedAt: orElse(isTime, 0),
  showCompletedItems: orElse(isYesNo, true),
});
