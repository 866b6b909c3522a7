import { MSEC_IN_HOUR } from '../../core/constants/alarm.ts';
import { TimeFormats } from '../../core/constants/options.ts';
import { I18n } from '../../core/I18n.ts';
import { session } from '../session.ts';
import { countHours } from './clocks.ts';
import { getTimezoneAbbreviation, getUsableTimezone } from './timezones.ts';
import { getPlatformName } from './zones.ts';

/* Dates as people of the app's language write them. Without a zone the phone's counts. */

const DAY = { weekday: 'short', day: 'numeric', month: 'short' } as const;
const DAY_AND_YEAR = { ...DAY, year: 'numeric' } as const;
const TIME = { hour: 'numeric', minute: 'numeric' } as const;

export function isTwelveHourFormat(): boolean {
  return session.timeFormat() === TimeFormats.TWELVE_HOUR_FORMAT;
}

/** Making a formatter takes a hundred times as long as using it. */
const formatters = new Map<string, Intl.DateTimeFormat>();

function getFormatter(fields: Intl.DateTimeFormatOptions, timezone: string): Intl.DateTimeFormat {
  const locale = I18n.currentLocale();
  const clock = fields.hour && countHours(locale, isTwelveHourFormat());
  const options = { ...fields, ...clock, timeZone: getPlatformName(timezone) };
  const key = JSON.stringify([locale, options]);
  let formatter = formatters.get(key);
  if (!formatter) {
    formatter = new Intl.DateTimeFormat(locale, options);
    formatters.set(key, formatter);
  }
  return formatter;
}

export function format(fields: Intl.DateTimeFormatOptions, instant: number, timezone?: string): string {
  return Number.isFinite(instant) ? getFormatter(fields, getUsableTimezone(timezone)).format(instant) : '';
}

export function getLocalizedDayDateAsString(instant: number): string {
  return format(DAY_AND_YEAR, instant);
}

export function getLocalizedDayDateWoYearAsString(instant: number): string {
  return format(DAY, instant);
}

export function getLocalizedDayDateAsStringForTimezone(instant: number, timezone: string): string {
  return format(DAY_AND_YEAR, instant, timezone);
}

export function getLocalizedTimeAsString(instant: number): string {
  return format(TIME, instant);
}

export function getLocalizedTimeAsStringWithTimezone(instant: number, timezone: string): string {
  return `${format(TIME, instant, timezone)} ${getTimezoneAbbreviation(instant, getUsableTimezone(timezone))}`;
}

export function getLocalizedDateTimeWoYearAsString(instant: number): string {
  return format({ month: 'short', day: 'numeric', ...TIME }, instant);
}

export function getLocalizedDateAsMonth(instant: number): string {
  return format({ month: 'short' }, instant);
}

/** The year is left out while it is the present one. */
export function getLocalizedDayDateWithYearForLaterDatesAsString(instant: number): string {
  const isThisYear = format({ year: 'numeric' }, instant) === format({ year: 'numeric' }, session.now());
  return format(isThisYear ? DAY : DAY_AND_YEAR, instant);
}

/** What the two halves of a day are called: "AM" and "PM". iPhones do not tell which part of a text says so. */
export const getHalvesOfDay = (): string[] =>
  [0, 12].map((hour) =>
    new Intl.DateTimeFormat(I18n.currentLocale(), { ...TIME, hour12: true, timeZone: 'UTC' })
      .format(hour * MSEC_IN_HOUR)
      .replace(/\p{N}.*\p{N}/u, '')
      .trim()
      .toUpperCase(),
  );
