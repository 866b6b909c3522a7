import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { open, seal } from './cipher.ts';

const LIFETIME = 5 * 60 * 1000;
/** A phone's own clock may be ahead by hours. Further ahead, somebody made a credential to last. */
const MOST_AHEAD = 24 * 60 * 60 * 1000;

function hashOf(deviceUid: string, cipherKey: string): string {
  return bytesToHex(md5(utf8ToBytes(deviceUid + cipherKey)));
}

/** The credential that travels with every call to the backend. It names the device and shows that this app sent it. */
export function createRequestCipher(deviceUid: string, cipherKey: string, now: number): string {
  const hash = hashOf(deviceUid, cipherKey);
  return seal(JSON.stringify({ deviceUid, hash, expiry: now + LIFETIME }), cipherKey);
}

/** The device that a credential names; null when it is not valid, no longer valid, or names no device. */
export function readRequestCipher(cipher: unknown, cipherKey: string, now: number): string | null {
  if (typeof cipher !== 'string') {
    return null;
  }
  try {
    const { deviceUid, hash, expiry }: Record<string, unknown> = JSON.parse(open(cipher, cipherKey));
    const isGenuine = typeof deviceUid === 'string' && deviceUid !== '' && hash === hashOf(deviceUid, cipherKey);
    const isTimely = typeof expiry === 'number' && expiry >= now && expiry <= now + MOST_AHEAD;
    return isGenuine && isTimely ? deviceUid : null;
  } catch {
    return null;
  }
}
