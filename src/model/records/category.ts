import type { ALARM_CATEGORY_COLORS, ALARM_CATEGORY_SOURCES } from '../../core/constants/alarm.ts';
import type { ValueOf } from './valueOf.ts';

/** The id of a colour; each palette has its own shade of it. */
export type AlarmCategoryColor = (typeof ALARM_CATEGORY_COLORS)[number] | 'bloodOrange' | 'uncategorized';

export type AlarmCategorySource = ValueOf<typeof ALARM_CATEGORY_SOURCES>;

export type AlarmCategory = {
  id: string;
  name: string;
  color: AlarmCategoryColor;
  source: AlarmCategorySource;
  /** True while the category is hidden. */
  disabled?: boolean | null;
  alarmIds?: string[];
};

/** A category as the database keeps it. */
export type StoredAlarmCategory = Omit<AlarmCategory, 'alarmIds'> & {
  alarmIds?: Record<string, true>;
};

/** Changed fields of a category; null takes a field away. Its alarms come and go one by one, or all go at once. */
export type AlarmCategoryChanges = Partial<Omit<AlarmCategory, 'id' | 'alarmIds'>> & { alarmIds?: null };
