import { MSEC_IN_DAY } from '../core/constants/alarm.ts';
import { session } from './session.ts';

// In the order in which the database sorts them, so that keys sort by the time they were made.
const DIGITS = '-0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ_abcdefghijklmnopqrstuvwxyz';
const DIGITS_OF_TIME = 8;
const DIGITS_OF_CHANCE = 12;

function writeDigits(value: number, count: number): string {
  let text = '';
  for (let rest = value; text.length < count; rest = Math.floor(rest / DIGITS.length)) {
    text = DIGITS.charAt(rest % DIGITS.length) + text;
  }
  return text;
}

let lastTime = 0;
let lastChance: number[] = [];

function countUp(digits: number[]): number[] {
  const next = [...digits];
  for (let place = next.length - 1; place >= 0; place--) {
    const digit = next[place] ?? 0;
    next[place] = (digit + 1) % DIGITS.length;
    if (next[place] !== 0) {
      break;
    }
  }
  return next;
}

/** A key for a new record of the database. Later keys sort after earlier ones, also within one millisecond. */
export function createPushKey(): string {
  const time = session.sharedNow();
  // Changes are sent in the order of their keys, also when the clock turns out to be ahead. Only days are not waited for.
  const now = lastTime - time < MSEC_IN_DAY ? Math.max(time, lastTime) : time;
  lastChance =
    now === lastTime && lastChance.length > 0
      ? countUp(lastChance)
      : Array.from({ length: DIGITS_OF_CHANCE }, () => Math.floor(session.random() * DIGITS.length));
  lastTime = now;
  return writeDigits(now, DIGITS_OF_TIME) + lastChance.map((digit) => DIGITS.charAt(digit)).join('');
}
