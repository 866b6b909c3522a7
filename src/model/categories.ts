import { ALARM_CATEGORY_COLORS } from '../core/constants/alarm.ts';
import type { AlarmCategory, AlarmCategoryColor } from './records/category.ts';

/** How many colours a new category may get once all are taken. */
const OFTEN_USED = 6;

/** A colour that no category has yet, as long as there is one. `chance`: from 0 up to, but not including, 1. */
export function suggestColor(categories: readonly AlarmCategory[], chance: number): AlarmCategoryColor {
  const used = new Set(categories.map(({ color }) => color));
  const free = ALARM_CATEGORY_COLORS.find((color) => !used.has(color));
  return free ?? ALARM_CATEGORY_COLORS[Math.floor(chance * OFTEN_USED)] ?? 'pink';
}

/** The key of what is wrong with the new name of a category, which was called `before`. Hidden ones free their names. */
export function findNameProblem(
  name: string,
  before: string,
  categories: readonly AlarmCategory[],
): 'setValidName' | 'alarmCategoryWithSameNameExists' | undefined {
  if (name.trim() === '') {
    return 'setValidName';
  }
  const isTaken = categories.some((category) => !category.disabled && category.name === name.trim());
  return isTaken && name.trim() !== before ? 'alarmCategoryWithSameNameExists' : undefined;
}
