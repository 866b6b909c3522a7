import { UNCATEGORIZED_ALARM_CATEGORY, UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../../core/constants/alarm.ts';
import type { AlarmCategory } from '../../../model/records/category.ts';
import { rememberForEach } from '../rememberForEach.ts';

export type AlarmCategoryMap = Record<string, AlarmCategory>;

/** Of several categories that list the alarm, the last. */
export function getAlarmCategoryForAlarm(categories: AlarmCategoryMap, alarmId: string): AlarmCategory {
  const holdsAlarm = ({ alarmIds }: AlarmCategory) => alarmIds?.includes(alarmId);
  return Object.values(categories).findLast(holdsAlarm) ?? UNCATEGORIZED_ALARM_CATEGORY;
}

const getMembers = rememberForEach(({ alarmIds }: AlarmCategory) => new Set(alarmIds));
const getAllMembers = rememberForEach(
  (categories: AlarmCategoryMap) => new Set(Object.values(categories).flatMap(({ alarmIds = [] }) => alarmIds)),
);

/** The alarms of one category. Those that no category lists belong to the uncategorized one. */
export function filterByCategory<Alarm extends { id: string }>(
  alarms: Alarm[],
  categories: AlarmCategoryMap,
  categoryId: string,
): Alarm[] {
  const category = categories[categoryId];
  if (!category) {
    return [];
  }
  if (categoryId === UNCATEGORIZED_ALARM_CATEGORY_ID) {
    const listed = getAllMembers(categories);
    return alarms.filter(({ id }) => !listed.has(id));
  }
  const members = getMembers(category);
  return alarms.filter(({ id }) => members.has(id));
}
