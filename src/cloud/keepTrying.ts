import { goOffline, goOnline, onValue, ref, type Database } from 'firebase/database';

const LOOK_INTERVAL = 10_000;
/** Each just short of some looks. Hidden windows look once a minute, and then try each time. */
const FIRST_ATTEMPT = 9_000;
const LONGEST_ATTEMPT = 55_000;
/** More than between two looks of a hidden window. */
const JUMP = 120_000;

let begunAt = Date.now();

/** Begins a new line at once, whatever has become of the old one. */
export function reconnect(database: Database): void {
  begunAt = Date.now();
  goOffline(database);
  goOnline(database);
}

/** Tries at once instead of waiting for the client's next attempt. A line that is there, or being opened, is left alone. */
export const connectNow = (database: Database): void => goOnline(database);

let lastLook = Date.now();

/**
 * Whether the clock was turned since the last look: only a new line tells the right time then. A sleep looks the same, and
 * after that the old line may be dead.
 */
export function hasClockJumped(): boolean {
  const now = Date.now();
  const hasJumped = Math.abs(now - lastLook) > JUMP;
  lastLook = now;
  return hasJumped;
}

/**
 * After some failed attempts, in a hidden window from the first on, the client waits up to five minutes for the next.
 * Each attempt gets more time than the one before: a slow line may need it.
 */
export function keepTrying(database: Database): void {
  let isConnected = false;
  let attempt = FIRST_ATTEMPT;
  onValue(ref(database, '.info/connected'), (snapshot) => {
    isConnected = snapshot.val() === true;
    begunAt = Date.now();
    attempt = isConnected ? FIRST_ATTEMPT : attempt;
  });
  setInterval(() => {
    const isOverdue = !isConnected && Date.now() - begunAt > attempt;
    if (hasClockJumped() || isOverdue) {
      reconnect(database);
      attempt = Math.min(2 * attempt, LONGEST_ATTEMPT);
    }
  }, LOOK_INTERVAL);
}
