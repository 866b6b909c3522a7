import type { AlarmCategory } from '../../model/records/category.ts';

const countAlarms = ({ alarmIds = [] }: AlarmCategory) => alarmIds.length;

/** The fullest first, by all that was ever filed there; equal ones by name. */
export const sortCategories = (categories: AlarmCategory[]): AlarmCategory[] =>
  [...categories].sort((a, b) => countAlarms(b) - countAlarms(a) || (a.name < b.name ? -1 : Number(a.name > b.name)));
