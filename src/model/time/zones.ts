import { Temporal } from 'temporal-polyfill';
import { MSEC_IN_DAY } from '../../core/constants/alarm.ts';
import { olderTimezoneNames } from './timezoneNames.ts';

/**
 * Wall time is what the clocks on the wall of a zone show, written as the epoch milliseconds at which a clock in
 * Greenwich shows the same. Days, months and times of day are then plain arithmetic.
 */
export type WallTime = number;

const platformNames = new Map<string, string | undefined>();

function isKnownToPlatform(name: string): boolean {
  try {
    return Boolean(Temporal.Instant.fromEpochMilliseconds(0).toZonedDateTimeISO(name));
  } catch {
    return false;
  }
}

/** The name by which this phone knows a zone: one without updates may know Kyiv as "Europe/Kiev" only. */
export function getPlatformName(timezone: string): string | undefined {
  if (!platformNames.has(timezone)) {
    const olderNames = Object.keys(olderTimezoneNames).filter((name) => olderTimezoneNames[name] === timezone);
    platformNames.set(timezone, [timezone, ...olderNames].find(isKnownToPlatform));
  }
  return platformNames.get(timezone);
}

/** Whether this phone can tell the time in a zone. All else here takes only such zones. */
export function isTimezone(name: string): boolean {
  return getPlatformName(name) !== undefined;
}

/** A stretch of time, up to but not including `to`, in which a zone keeps one offset from UTC. */
type Stretch = { from: number; to: number; offset: number };

/** Asking the platform for an offset is slow on phones, and a lookup of an alarm asks several times. */
const knownStretches = new Map<string, Stretch[]>();

function findStretch(instant: number, timezone: string): Stretch {
  const known = knownStretches.get(timezone) ?? [];
  const found = known.find(({ from, to }) => from <= instant && instant < to);
  if (found) {
    return found;
  }
  const platformName = getPlatformName(timezone) ?? timezone;
  const time = Temporal.Instant.fromEpochMilliseconds(Math.floor(instant)).toZonedDateTimeISO(platformName);
  const to = time.getTimeZoneTransition('next')?.epochMilliseconds ?? Infinity;
  // Not from the change before it: where clocks have not changed for long, phones take thousands of steps back to it.
  const stretch = { from: instant, to, offset: Math.round(time.offsetNanoseconds / 1e6) };
  knownStretches.set(timezone, [...known.filter((later) => later.to !== to), stretch]);
  return stretch;
}

/** Milliseconds east of UTC. */
export function getOffset(instant: number, timezone: string): number {
  return findStretch(instant, timezone).offset;
}

/** Until when the zone keeps the offset that it has at this instant. */
export function getNextOffsetChange(instant: number, timezone: string): number {
  return findStretch(instant, timezone).to;
}

export function getWallTime(instant: number, timezone: string): WallTime {
  return instant + getOffset(instant, timezone);
}

/**
 * The instant at which the clocks of the zone show a wall time. One that a clock change skips moves forward by the
 * length of the gap; of two equal ones the first counts.
 */
export function getInstant(wallTime: WallTime, timezone: string): number {
  const offsetBefore = getOffset(wallTime - MSEC_IN_DAY, timezone);
  const instant = wallTime - offsetBefore;
  if (getOffset(instant, timezone) === offsetBefore) {
    return instant;
  }
  const later = wallTime - getOffset(wallTime + MSEC_IN_DAY, timezone);
  return getWallTime(later, timezone) === wallTime ? later : instant;
}

/** When the clocks of one zone show what those of another show at `instant`. */
export function keepClockTime(instant: number, from: string, to: string): number {
  // Of a clock time that comes twice only the same zone knows which is meant.
  return from === to ? instant : getInstant(getWallTime(instant, from), to);
}
