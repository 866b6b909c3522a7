import { goOffline, goOnline, onValue, ref, type Database } from 'firebase/database';

const LOOK_INTERVAL = 10_000;
/** Each just short of some looks. Hidden windows look once a minute, and then try each time. */
const FIRST_ATTEMPT = 9_000;
const LONGEST_ATTEMPT = 55_000;
/** More than between two looks of a hidden window. */
const JUMP = 120_000;

let triedAt = -Infinity;

/** Tries at once instead of waiting for the client's next attempt. */
export function reconnect(database: Database): void {
  triedAt = Date.now();
  goOffline(database);
  goOnline(database);
}

/** The same for somebody who may ask again and again: a line that opens slowly is left to it. */
export function reconnectUnlessTrying(database: Database): void {
  if (Math.abs(Date.now() - triedAt) > FIRST_ATTEMPT) {
    reconnect(database);
  }
}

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
  let begunAt = Date.now();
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
      begunAt = Date.now();
      attempt = Math.min(2 * attempt, LONGEST_ATTEMPT);
    }
  }, LOOK_INTERVAL);
}
