// Further away the calendar ends, and with it everything that works out or writes dates.
const LAST_TIME = Date.UTC(9999, 0);

export function isTime(value: unknown): value is number {
  return typeof value === 'number' && value >= 0 && value < LAST_TIME;
}

export function isTimezoneOffset(value: unknown): value is number {
  return typeof value === 'number' && Math.abs(value) < 24 * 60;
}
