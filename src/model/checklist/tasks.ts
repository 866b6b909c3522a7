import { I18n } from '../../core/I18n.ts';
import type { Checklist, ChecklistItem } from '../records/checklist.ts';

/** As the list shows them, the newest on top. Two tasks have the same place if one before them was removed. */
export function getShownTasks({ items, showCompletedItems }: Checklist): ChecklistItem[] {
  return items
    .filter(({ checked }) => showCompletedItems || !checked)
    .sort((a, b) => b.order - a.order || (a.id < b.id ? 1 : -1));
}

/** A default list has no title, and stands among the others if there is a second one. */
export const getChecklistName = ({ name, isDefault }: Checklist): string =>
  (isDefault ? name || undefined : name) ?? I18n.t('defaultChecklistName');

/** How many tasks there are, also those that are hidden. */
export function countTasks({ items }: Checklist): string {
  const completed = items.filter(({ checked }) => checked).length;
  const count = items.length;
  return completed > 0 ? I18n.t('numTasksWithCompleted', { count, completed }) : I18n.t('numTasks', { count });
}
