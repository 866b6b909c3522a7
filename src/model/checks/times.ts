// Further away the calendar ends, and with it everything that works out or writes dates.
const LAST_TIME = Date.UTC(9999, 0);

export function isTime(value: unknown): value is number {
  return typeof value === 'number' && value >= 0 && value < LAST_TIME;
}

/** In milliseconds. Added to a time, a longer one would lead out of the calendar. */
export function isDuration(value: unknown): value is number {
  return isTime(value);
}

export function isTimezoneOffset(value: unknown): value is number {
  return typeof value === 'number' && Math.abs(value) < 24 * 60;
}
