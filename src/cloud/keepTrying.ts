import { goOffline, goOnline, onValue, ref, type Database } from 'firebase/database';

const LOOK_INTERVAL = 10_000;
/** In looks. */
const LONGEST_ATTEMPT = 6;
/** Hidden windows look once a minute. */
const TURNED = 120_000;

/** Tries at once instead of waiting for the client's next attempt. */
export function reconnect(database: Database): void {
  goOffline(database);
  goOnline(database);
}

/**
 * After some failed attempts, in a hidden window from the first on, the client waits up to five minutes for the next.
 * Each attempt gets more time than the one before: a slow line may need it.
 */
export function keepTrying(database: Database): void {
  let isConnected = false;
  let attempt = 1;
  let looks = 0;
  let lastLook = Date.now();
  onValue(ref(database, '.info/connected'), (snapshot) => {
    isConnected = snapshot.val() === true;
    if (isConnected) {
      attempt = 1;
    }
  });
  setInterval(() => {
    // A new line tells the time anew. After a sleep, which looks the same, the old one may be dead.
    const isClockTurned = Math.abs(Date.now() - lastLook) > TURNED;
    lastLook = Date.now();
    looks = isConnected ? 0 : looks + 1;
    if (isClockTurned || looks >= attempt) {
      reconnect(database);
      looks = 0;
      attempt = Math.min(2 * attempt, LONGEST_ATTEMPT);
    }
  }, LOOK_INTERVAL);
}
