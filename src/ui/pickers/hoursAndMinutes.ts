import { I18n } from '../../core/I18n';

function makeItems(key: 'hours' | 'minutes', values: readonly number[]) {
  return values.map((value) => ({ value, label: I18n.t(key, { count: value }) }));
}

const MINUTES = [3, 5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55];

/** From 1 to 12. */
export function getHourItems() {
  return makeItems('hours', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
}

/** The hours of an interval, from none. */
export function getIntervalHourItems() {
  return [...makeItems('hours', [0]), ...getHourItems()];
}

/** The minutes that make an interval together with the hours: never nothing at all. */
export function getIntervalMinuteItems(hours: number) {
  return makeItems('minutes', hours === 0 ? MINUTES : [0, ...MINUTES]);
}
