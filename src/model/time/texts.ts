import { MSEC_IN_DAY, RepeatAllDays, RepeatDayToShortDayMapping } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import { session } from '../session.ts';
import { getDay, getWeekday } from './calendar.ts';
import { format, isTwelveHourFormat } from './localeTexts.ts';
import { shortWeekdays, weekdays } from './names.ts';
import { formatOffset, getTimezoneAbbreviation, getUsableTimezone } from './timezones.ts';
import { getInstant, getOffset, getWallTime } from './zones.ts';

/*
 * Dates in fixed patterns with English names: as they are stored, sent and compared, and as people read them in English.
 * Without a zone the phone's counts.
 */

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

function twoDigits(number: number): string {
  return String(number).padStart(2, '0');
}

const tokens: Record<string, (date: Date, instant: number, timezone: string) => string | number> = {
  YYYY: (date) => String(date.getUTCFullYear()).padStart(4, '0'),
  MMM: (date) => MONTHS[date.getUTCMonth()] ?? '',
  MM: (date) => twoDigits(date.getUTCMonth() + 1),
  DD: (date) => twoDigits(date.getUTCDate()),
  D: (date) => date.getUTCDate(),
  ddd: (date) => RepeatDayToShortDayMapping[RepeatAllDays[date.getUTCDay()] ?? 'every_sun'],
  HH: (date) => twoDigits(date.getUTCHours()),
  H: (date) => date.getUTCHours(),
  hh: (date) => twoDigits(date.getUTCHours() % 12 || 12),
  h: (date) => date.getUTCHours() % 12 || 12,
  mm: (date) => twoDigits(date.getUTCMinutes()),
  A: (date) => (date.getUTCHours() < 12 ? 'AM' : 'PM'),
  z: (_, instant, timezone) => getTimezoneAbbreviation(instant, timezone),
  Z: (_, instant, timezone) => formatOffset(getOffset(instant, timezone), ':'),
};

/** An instant that is none gives an empty text. */
export function formatDate(pattern: string, instant: number, timezone?: string): string {
  if (!Number.isFinite(instant)) {
    return '';
  }
  const zone = getUsableTimezone(timezone);
  const date = new Date(getWallTime(instant, zone));
  return pattern.replace(/YYYY|MMM?|DD?|ddd|HH?|hh?|mm|A|z|Z/g, (token) =>
    String(tokens[token]?.(date, instant, zone) ?? token),
  );
}

function getTimePattern(): string {
  return isTwelveHourFormat() ? 'h:mm A' : 'H:mm';
}

const DAY = { day: 'numeric', month: 'short' } as const;
const DATE = { ...DAY, year: 'numeric' } as const;
const TIME = { hour: 'numeric', minute: 'numeric' } as const;

/** For people: in other languages than English as they write it. */
function show(pattern: string, fields: Intl.DateTimeFormatOptions, instant: number, timezone?: string): string {
  const isEnglish = /^en\b/.test(I18n.currentLocale());
  return isEnglish ? formatDate(pattern, instant, timezone) : format(fields, instant, timezone);
}

const withZone = (text: string, instant: number, timezone: string): string =>
  text && `${text} ${getTimezoneAbbreviation(instant, getUsableTimezone(timezone))}`;

export function getDateTimeAsString(instant: number): string {
  return getDateTimeAsStringInTimezone(instant);
}

export function getDateAsString(instant: number): string {
  return getDateAsStringForTimezone(instant);
}

export function getTimeAsString(instant: number): string {
  return getTimeAsStringForTimezone(instant);
}

export function getDateTimeWoYearAsString(instant: number): string {
  return show(`D MMM, ${getTimePattern()}`, { ...DAY, ...TIME }, instant);
}

export function getDayDateAsString(instant: number): string {
  return getDayDateAsStringForTimezone(instant);
}

export function getFormattedDateAsString(instant: number): string {
  return show('YYYY-MM-DD HH:mm', { ...DATE, ...TIME }, instant);
}

/** "2026-01-31 08:00" in every language. */
export function getFormattedDateAsStringInTimezone(instant: number, timezone: string): string {
  return formatDate('YYYY-MM-DD HH:mm', instant, timezone);
}

export function getDateTimeAsStringInTimezone(instant: number, timezone?: string): string {
  return show(`D MMM YYYY, ${getTimePattern()}`, { ...DATE, ...TIME }, instant, timezone);
}

export function getDateTimeAsStringWithTimezone(instant: number, timezone: string): string {
  return withZone(getDateTimeAsStringInTimezone(instant, timezone), instant, timezone);
}

export function getTimeAsStringForTimezone(instant: number, timezone?: string): string {
  return show(getTimePattern(), TIME, instant, timezone);
}

export function getTimeAsStringWithTimezone(instant: number, timezone: string): string {
  return withZone(getTimeAsStringForTimezone(instant, timezone), instant, timezone);
}

export function getDateAsStringForTimezone(instant: number, timezone?: string): string {
  return show('D MMM YYYY', DATE, instant, timezone);
}

export function getDayDateAsStringForTimezone(instant: number, timezone?: string): string {
  return show('ddd, D MMM YYYY', { ...DATE, weekday: 'short' }, instant, timezone);
}

export function getDayOfWeekForDateAsString(instant: number): string {
  return weekdays[getWeekday(getDay(getWallTime(instant, session.timezone())))] ?? '';
}

export function getShortDayOfWeekForDateAsString(instant: number): string {
  return shortWeekdays[getWeekday(getDay(getWallTime(instant, session.timezone())))] ?? '';
}

/** The instant of a wall time, unless the calendar has no such day or the clock no such minute. */
function parse(pattern: string, text: string, wallTime: number, timezone: string): number | undefined {
  const isValid = Number.isFinite(wallTime) && formatDate(pattern, wallTime, 'UTC') === text;
  return isValid ? getInstant(wallTime, timezone) : undefined;
}

/** When the clocks of a zone show "2026-01-31 08:00". */
export function getDateFromFormattedDateString(text: string, timezone?: string): number | undefined {
  const wallTime = Date.parse(`${text.replace(' ', 'T')}Z`);
  return parse('YYYY-MM-DD HH:mm', text, wallTime, getUsableTimezone(timezone));
}

/** The start of the day "31 Jan 2026" on this phone. */
export function getDateFromDateString(text: string): number | undefined {
  const [day, month = '', year] = text.split(' ');
  const wallTime = Date.UTC(Number(year), MONTHS.indexOf(month), Number(day));
  return parse('D MMM YYYY', text, Math.floor(wallTime / MSEC_IN_DAY) * MSEC_IN_DAY, session.timezone());
}
