import { UNCATEGORIZED_ALARM_CATEGORY, UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm.ts';
import type { AlarmCategory } from '../../model/records/category.ts';

type Categories = Record<string, AlarmCategory>;

/** Of several categories that list the alarm, the last. */
export function getAlarmCategoryForAlarm(categories: Categories, alarmId: string): AlarmCategory {
  const holdsAlarm = ({ alarmIds }: AlarmCategory) => alarmIds?.includes(alarmId);
  return Object.values(categories).findLast(holdsAlarm) ?? UNCATEGORIZED_ALARM_CATEGORY;
}

/** A test for the alarms of one category; those that no category lists belong to the uncategorized one. */
export function isInCategory(categories: Categories, categoryId: string): (alarm: { id: string }) => boolean {
  if (categoryId === UNCATEGORIZED_ALARM_CATEGORY_ID) {
    const listed = new Set(Object.values(categories).flatMap(({ alarmIds }) => alarmIds ?? []));
    return ({ id }) => !listed.has(id);
  }
  const members = new Set(categories[categoryId]?.alarmIds);
  return ({ id }) => members.has(id);
}
