import { RepeatDayToDayMappingI18n, RepeatDayToShortDayMappingI18n } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';

function lookUpName(names: Readonly<Record<string, string>>, key: string): string {
  return names[key] ?? '';
}

export function getDayName(key: string): string {
  return lookUpName(RepeatDayToDayMappingI18n, key);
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
