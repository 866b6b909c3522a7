import { onValue, ref, type Database } from 'firebase/database';
import { logError } from '../core/LogUtils';
import { session } from '../model/session';
import { StorageManager } from '../platform/storage/StorageManager';

/** So long may the time be on its way. A smaller difference says nothing, and with each new line stamps would jump back. */
const TIME_ON_ITS_WAY = 5000;
/** More than between two looks of a hidden window. */
const JUMP = 120_000;

/** By how much the backend's clock is ahead of the phone's. */
let ahead = 0;
let isSure = false;
let lastLook = session.now();

/**
 * Whether the phone knows the backend's time. Each line tells it as it opens; once the phone's clock was turned, only a new
 * one does. A sleep looks the same, and after that the old line may be dead.
 */
export function isTimeSure(): boolean {
  const now = session.now();
  isSure &&= Math.abs(now - lastLook) < JUMP;
  lastLook = now;
  return isSure;
}

async function recallDifference(): Promise<void> {
  const { serverTimeOffset } = await StorageManager.retrieveData(['serverTimeOffset']);
  ahead = isSure ? ahead : Number(serverTimeOffset ?? 0);
}

function takeTime(sharedTime: number): void {
  const found = sharedTime - session.now();
  if (Math.abs(found - ahead) > TIME_ON_ITS_WAY) {
    ahead = found;
    StorageManager.storeData({ serverTimeOffset: String(found) }).catch((error: unknown) =>
      logError(error, "Unable to keep how wrong the phone's clock is"),
    );
  }
  isSure = true;
  lastLook = session.now();
}

/**
 * Until the first line the difference of an earlier run has to do, though the phone's clock may have been put right since.
 * Settles with that line.
 */
export function followSharedTime(database: Database): Promise<void> {
  session.clockDifference = () => ahead;
  session.isClockDifferenceKnown = isTimeSure;
  recallDifference().catch((error: unknown) => logError(error, "Unable to read how wrong the phone's clock was"));
  let offset = 0;
  onValue(ref(database, '.info/serverTimeOffset'), (snapshot) => {
    offset = Number(snapshot.val());
  });
  return new Promise((resolve) => {
    onValue(ref(database, '.info/connected'), (snapshot) => {
      if (snapshot.val() === true) {
        takeTime(Date.now() + offset);
        resolve();
      }
    });
  });
}
