import { RepeatDayToDayMapping, RepeatDayToShortDayMapping } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';

const names: Readonly<Record<string, string>> = RepeatDayToDayMapping;
const shortNames: Readonly<Record<string, string>> = RepeatDayToShortDayMapping;

export const getDayName = (key: string): string => I18n.lookUp((names[key] ?? '').toLowerCase());

/** "Every Monday": in some languages the first word depends on the day. */
export const getEveryDayName = (key: string): string => (names[key] ? I18n.lookUp(`every${names[key]}`) : '');

/** "Mon, Wed, Fri" */
export const joinShortDayNames = (keys: readonly string[]): string =>
  keys.map((key) => I18n.lookUp((shortNames[key] ?? '').toLowerCase())).join(', ');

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
