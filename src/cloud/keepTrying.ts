import { goOffline, goOnline, onValue, ref, type Database } from 'firebase/database';

const RETRY_INTERVAL = 10_000;

/** Tries at once instead of waiting for the client's next attempt. */
export function reconnect(database: Database): void {
  goOffline(database);
  goOnline(database);
}

/** After some failed attempts, in a hidden window from the first on, the client waits up to five minutes for the next. */
export function keepTrying(database: Database): void {
  let isConnected = false;
  onValue(ref(database, '.info/connected'), (snapshot) => {
    isConnected = snapshot.val() === true;
  });
  setInterval(() => {
    if (!isConnected) {
      reconnect(database);
    }
  }, RETRY_INTERVAL);
}
