import { goOffline, goOnline, onValue, ref, type Database } from 'firebase/database';
import { isTimeSure } from './sharedTime';

const LOOK_INTERVAL = 10_000;
/** Each just short of some looks. Hidden windows look once a minute, and then try each time. */
const FIRST_ATTEMPT = 9_000;
const LONGEST_ATTEMPT = 55_000;

let begunAt = Date.now();

/** Begins a new line at once, whatever has become of the old one. */
export function reconnect(database: Database): void {
  begunAt = Date.now();
  goOffline(database);
  goOnline(database);
}

/** Tries at once instead of waiting for the client's next attempt. A line that is there, or being opened, is left alone. */
export const connectNow = (database: Database): void => goOnline(database);

/** For somebody who needs the backend's time: only a new line tells it once the phone's clock was turned. */
export function askForTime(database: Database): void {
  if (!isTimeSure() && Math.abs(Date.now() - begunAt) > FIRST_ATTEMPT) {
    reconnect(database); // one that has just been begun will tell it
  }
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
    const isClockTurned = !isTimeSure();
    const isOverdue = Math.abs(Date.now() - begunAt) > attempt;
    if (isConnected ? isClockTurned : isOverdue) {
      reconnect(database);
      attempt = Math.min(2 * attempt, LONGEST_ATTEMPT);
    }
  }, LOOK_INTERVAL);
}
