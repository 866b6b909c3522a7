/** The codes that prove who has a phone number. Each is for one number and for the device that asked for it. */
import { randomInt } from 'node:crypto';
import type { Database } from 'firebase-admin/database';
import { newUuid } from '../../src/core/uuid.ts';
import { clock } from '../clock.ts';

export interface Code {
  requestId: string;
  digits: string;
  sentAt: number;
  wrongTries: number;
}

/** What is kept for one number. */
interface Kept {
  /** By device. A map, as nothing keeps a device from calling itself "constructor". */
  codes: Map<string, Code>;
  wrongTries: { day: number; count: number };
}

interface Stored {
  codes?: Record<string, Code>;
  wrongTries?: Kept['wrongTries'];
}

const LIFETIME = 5 * 60_000;
const DAY = 24 * 3600_000;
/** The app offers to send a code again after 30 seconds. Who asks sooner did not wait for the first. */
const SEND_AGAIN_AFTER = 25_000;
const TRIES_FOR_A_CODE = 3;
/** Whoever asks for code after code would guess one in the end. */
const TRIES_FOR_A_NUMBER_A_DAY = 30;

const codesPath = (number: string): string => `verifications/${number}`;

/** Without the codes that are no longer alive. */
function renew(stored: Stored | null, now: number): Kept {
  const day = Math.floor(now / DAY);
  // A code from the future was sent before the turned clock was set back: it must not stay in the way for days.
  const isAlive = ({ sentAt, wrongTries }: Code): boolean =>
    Math.abs(now - sentAt) < LIFETIME && wrongTries < TRIES_FOR_A_CODE;
  return {
    codes: new Map(Object.entries(stored?.codes ?? {}).filter(([, code]) => isAlive(code))),
    wrongTries: stored?.wrongTries?.day === day ? stored.wrongTries : { day, count: 0 },
  };
}

const isBlocked = ({ wrongTries }: Kept): boolean => wrongTries.count >= TRIES_FOR_A_NUMBER_A_DAY;

/** Two requests may come at once, so that each decides on what the other has left. */
async function decide<Decision>(
  db: Database,
  number: string,
  first: Decision,
  decision: (kept: Kept, now: number) => Decision,
): Promise<Decision> {
  const last = { decision: first };
  await db.ref(codesPath(number)).transaction((stored: Stored | null) => {
    const now = clock.now();
    const kept = renew(stored, now);
    last.decision = decision(kept, now);
    return { codes: Object.fromEntries(kept.codes), wrongTries: kept.wrongTries.count > 0 ? kept.wrongTries : null };
  });
  return last.decision;
}

/** A code to send: the one that is alive once more, so that it does not matter which message comes first. */
export function askForCode(db: Database, number: string, device: string): Promise<Code | 'underway' | 'blocked'> {
  const fresh = { requestId: newUuid(), digits: String(randomInt(10_000)).padStart(4, '0'), wrongTries: 0 };
  return decide<Code | 'underway' | 'blocked'>(db, number, 'blocked', (kept, now) => {
    if (isBlocked(kept)) return 'blocked';
    const known = kept.codes.get(device);
    if (known && now - known.sentAt < SEND_AGAIN_AFTER) return 'underway';
    const code = { ...(known ?? fresh), sentAt: now };
    kept.codes.set(device, code);
    return code;
  });
}

/** "gone": there is no code, or none any more. */
export type Outcome = 'right' | 'wrong' | 'gone';

/** A right code is right once. */
export function tryCode(db: Database, number: string, device: string, typed: unknown): Promise<Outcome> {
  return decide<Outcome>(db, number, 'gone', (kept) => {
    const code = kept.codes.get(device);
    if (!code || isBlocked(kept)) return 'gone';
    if (code.digits === typed) {
      kept.codes.delete(device);
      return 'right';
    }
    code.wrongTries += 1;
    kept.wrongTries.count += 1;
    return code.wrongTries < TRIES_FOR_A_CODE ? 'wrong' : 'gone';
  });
}

export async function forgetCode(db: Database, number: string, device: string): Promise<void> {
  await db.ref(`${codesPath(number)}/codes/${device}`).remove();
}
