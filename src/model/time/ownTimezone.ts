import { MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import { olderTimezoneNames, timezones } from './timezoneNames.ts';
import { getOffset, isTimezone } from './zones.ts';

/** Platforms know some zones by older names. */
export function getMainName(timezone: string): string {
  return olderTimezoneNames[timezone] ?? timezone;
}

/**
 * The zone that a platform says it is in. Some say "Etc/Unknown", and then refuse to tell the time there: a zone with
 * the same time at present stands in, one without clock changes where the offset is whole hours.
 */
export function getOwnTimezone(reported: string, now: Date): string {
  if (isTimezone(reported)) {
    return getMainName(reported);
  }
  const offset = -now.getTimezoneOffset() * MSEC_IN_MINUTE;
  const fitting = ['Etc/UTC', ...timezones.flatMap(({ names }) => names)].filter(
    (name) => isTimezone(name) && getOffset(+now, name) === offset,
  );
  return getMainName(fitting.find((name) => name.startsWith('Etc/')) ?? fitting[0] ?? 'Etc/UTC');
}
