import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** What may be read of a phone id, which itself signs its user in. */
export const hashPhoneId = (phoneId: string): string => bytesToHex(sha256(utf8ToBytes(phoneId)));
