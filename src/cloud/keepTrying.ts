import { goOffline, goOnline, onValue, ref, type Database } from 'firebase/database';

const RETRY_INTERVAL = 10_000;
/** Hidden windows look once a minute. */
const TURNED = 120_000;

/** Tries at once instead of waiting for the client's next attempt. */
export function reconnect(database: Database): void {
  goOffline(database);
  goOnline(database);
}

/** After some failed attempts, in a hidden window from the first on, the client waits up to five minutes for the next. */
export function keepTrying(database: Database): void {
  let isConnected = false;
  let lastLook = Date.now();
  onValue(ref(database, '.info/connected'), (snapshot) => {
    isConnected = snapshot.val() === true;
  });
  setInterval(() => {
    // A new line tells the time anew. After a sleep, which looks the same, the old one may be dead.
    const isClockTurned = Math.abs(Date.now() - lastLook) > TURNED;
    lastLook = Date.now();
    if (!isConnected || isClockTurned) {
      reconnect(database);
    }
  }, RETRY_INTERVAL);
}
