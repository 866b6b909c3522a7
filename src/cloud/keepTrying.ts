import { goOffline, goOnline, onValue, ref, type Database } from 'firebase/database';
import { isTimeSure } from './sharedTime';

const LOOK_INTERVAL = 10_000;
/** Each just short of some looks. Hidden windows look once a minute, and then try each time. */
const FIRST_ATTEMPT = 9_000;
const LONGEST_ATTEMPT = 55_000;
/** So long may an open line be silent while somebody waits for an answer. One long record may take more on a slow line. */
const FIRST_SILENCE = 25_000;
const LONGEST_SILENCE = 200_000;

let begunAt = Date.now();
let heardAt = 0;
let questions = 0;
let silence = FIRST_SILENCE;

/** Something has arrived, perhaps only what the app has just written: the answer may be behind it. */
export function noteSign(): void {
  heardAt = Date.now();
}

/** A line may die without a word, which the client learns only minutes later: meanwhile nothing that is sent arrives. */
export function expectAnswer(answer: Promise<unknown>): void {
  if (questions === 0) {
    noteSign();
  }
  questions += 1;
  const end = (): void => {
    questions -= 1;
    silence = FIRST_SILENCE;
    noteSign();
  };
  answer.then(end, end);
}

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
    noteSign();
    attempt = isConnected ? FIRST_ATTEMPT : attempt;
  });
  setInterval(() => {
    const isClockTurned = !isTimeSure();
    const isOverdue = Math.abs(Date.now() - begunAt) > attempt;
    const isSilent = isConnected && questions > 0 && Math.abs(Date.now() - heardAt) > silence;
    if (isSilent) {
      silence = Math.min(2 * silence, LONGEST_SILENCE);
    }
    if (isConnected ? isClockTurned || isSilent : isOverdue) {
      reconnect(database);
      attempt = Math.min(2 * attempt, LONGEST_ATTEMPT);
    }
  }, LOOK_INTERVAL);
}
