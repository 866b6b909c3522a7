import { MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import { olderTimezoneNames, timezones } from './timezoneNames.ts';
import { getOffset, isTimezone } from './zones.ts';

/** Platforms know some zones by older names. */
export function getMainName(timezone: string): string {
  return olderTimezoneNames[timezone] ?? timezone;
}

/**
 * A zone by its name, or one that stands in for it where this phone can't tell the time there: one with the same time at
 * present, without clock changes where the offset is whole hours. `west`: its minutes west of Greenwich.
 */
export function findTimezone(name: string, west: number, now: number): string {
  if (isTimezone(name)) {
    return getMainName(name);
  }
  const names = timezones.flatMap((group) => group.names);
  // One after another: phones take seconds to look at all of them.
  const fitting = ['Etc/UTC', ...names.filter((other) => other.startsWith('Etc/')), ...names].find(
    (other) => isTimezone(other) && getOffset(now, other) === -west * MSEC_IN_MINUTE,
  );
  return getMainName(fitting ?? 'Etc/UTC');
}

/** The zone that a platform says it is in. Some say "Etc/Unknown", and then refuse to tell the time there. */
export const getOwnTimezone = (reported: string, now: Date): string =>
  findTimezone(reported, now.getTimezoneOffset(), +now);
