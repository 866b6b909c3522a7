/** The codes that prove who has a phone number. Each is for one number and for the device that asked for it. */
import { randomInt } from 'node:crypto';
import type { Database } from 'firebase-admin/database';
import { newUuid } from '../../../src/core/ciphers/uuid.ts';
import { clock } from '../../clock.ts';
import { networkOf } from '../../played/whereabouts.ts';
import { countForDay, isWithin, ofLastDay } from '../dailyLimit.ts';
import type { AnyCaller } from '../operation.ts';

interface Code {
  requestId: string;
  digits: string;
  sentAt: number;
  wrongTries: number;
}

/** What is kept for one number. */
interface Kept {
  /** By device. A map, as nothing keeps a device from calling itself "constructor". */
  codes: Map<string, Code>;
  /** When a message went there: those of the last day. */
  sent: number[];
  /** The same for each network that asked. */
  sentFor: Map<string, number[]>;
}

interface Stored {
  codes?: Record<string, Code>;
  sent?: number[];
  sentFor?: Record<string, number[]>;
}

const LIFETIME = 5 * 60_000;
/** The app offers to send a code again after 30 seconds. Who asks sooner did not wait for the first. */
const SEND_AGAIN_AFTER = 25_000;
const TRIES_FOR_A_CODE = 3;
/**
 * Whoever asks, since a device can call itself anything. Nobody's phone is flooded, and nobody guesses a code by asking
 * for one after the other.
 */
const CODES_FOR_A_NUMBER_A_DAY = 10;
/** Whoever floods a number leaves some to its owner, who is elsewhere. */
const CODES_FOR_A_NUMBER_AND_ADDRESS_A_DAY = 5;
/** Many people can share an address. */
const CODES_FOR_AN_ADDRESS_A_DAY = 30;

const codesPath = (number: string): string => `verifications/${number}`;
const networkKey = (address: string): string => networkOf(address).replaceAll('.', '-');
const addressPath = (address: string): string => `codesAskedFrom/${networkKey(address)}`;

/** Without what is over. */
const renew = (stored: Stored | null, now: number): Kept => ({
  codes: new Map(
    Object.entries(stored?.codes ?? {}).filter(
      ([, { sentAt, wrongTries }]) => isWithin(LIFETIME, sentAt, now) && wrongTries < TRIES_FOR_A_CODE,
    ),
  ),
  sent: ofLastDay(stored?.sent, now),
  sentFor: new Map(Object.entries(stored?.sentFor ?? {}).map(([network, times]) => [network, ofLastDay(times, now)])),
});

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
    const { codes, sent, sentFor } = kept;
    return { codes: Object.fromEntries(codes), sent, sentFor: Object.fromEntries(sentFor) };
  });
  return last.decision;
}

/** A code to send: the one that is alive once more, so that it does not matter which message comes first. */
export async function askForCode(
  db: Database,
  number: string,
  { deviceUid, address }: AnyCaller,
): Promise<Code | 'underway' | 'too many'> {
  if (address !== null && !(await countForDay(db, addressPath(address), CODES_FOR_AN_ADDRESS_A_DAY))) {
    return 'too many';
  }
  const fresh = { requestId: newUuid(), digits: String(randomInt(10_000)).padStart(4, '0'), wrongTries: 0 };
  return decide<Code | 'underway' | 'too many'>(db, number, 'too many', (kept, now) => {
    const known = kept.codes.get(deviceUid);
    if (known && now - known.sentAt < SEND_AGAIN_AFTER) return 'underway';
    if (kept.sent.length >= CODES_FOR_A_NUMBER_A_DAY) return 'too many';
    if (address !== null) {
      const network = networkKey(address);
      const times = kept.sentFor.get(network) ?? [];
      if (times.length >= CODES_FOR_A_NUMBER_AND_ADDRESS_A_DAY) return 'too many';
      kept.sentFor.set(network, [...times, now]);
    }
    const code = { ...(known ?? fresh), sentAt: now };
    kept.codes.set(deviceUid, code);
    kept.sent.push(now);
    return code;
  });
}

/** "gone": there is no code, or none any more. */
type Outcome = 'right' | 'wrong' | 'gone';

/** A right code is right once. */
export function tryCode(db: Database, number: string, device: string, typed: unknown): Promise<Outcome> {
  return decide<Outcome>(db, number, 'gone', (kept) => {
    const code = kept.codes.get(device);
    if (!code) return 'gone';
    if (code.digits === typed) {
      kept.codes.delete(device);
      return 'right';
    }
    code.wrongTries += 1;
    return code.wrongTries < TRIES_FOR_A_CODE ? 'wrong' : 'gone';
  });
}

export async function forgetCode(db: Database, number: string, device: string): Promise<void> {
  await db.ref(`${codesPath(number)}/codes/${device}`).remove();
}
