import { RepeatDayToDayMappingI18n, RepeatDayToShortDayMappingI18n } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';

function lookUpName(names: Readonly<Record<string, string>>, key: string): string {
  return names[key] ?? '';
}

export function getDayName(key: string): string {
  return lookUpName(RepeatDayToDayMappingI18n, key);
}

const everyDayKeys = {
  every_sun: 'everySunday',
  every_mon: 'everyMonday',
  every_tue: 'everyTuesday',
  every_wed: 'everyWednesday',
  every_thu: 'everyThursday',
  every_fri: 'everyFriday',
  every_sat: 'everySaturday',
} as const;

/** "Every Monday", where "every" may depend on the day. */
export function getEveryDayName(key: string): string {
  return I18n.lookUp(lookUpName(everyDayKeys, key));
}

/** "Mon, Wed, Fri" */
export function joinShortDayNames(keys: readonly string[]): string {
  return keys.map((key) => lookUpName(RepeatDayToShortDayMappingI18n, key)).join(', ');
}

/** What stands after "every": "day", "Monday", "Mon, Wed, Fri". */
export function createSelectedDaysString(selectedDays: readonly string[]): string {
  const [onlyDay = ''] = selectedDays;
  switch (selectedDays.length) {
    case 7:
      return I18n.t('everyDaySmall');
    case 1:
      return I18n.t('everyGivenDay', { day: getDayName(onlyDay) });
    default:
      return I18n.t('everyGivenDays', { days: joinShortDayNames(selectedDays) });
  }
}
