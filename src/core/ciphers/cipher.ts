import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';

const SALT_LENGTH = 8;
const KEY_LENGTH = 32;
const IV_LENGTH = 16;
const HEADER = utf8ToBytes('Salted__');

function deriveKey(passphrase: string, salt: Uint8Array): { key: Uint8Array; iv: Uint8Array } {
  let digest: Uint8Array = new Uint8Array();
  let derived: Uint8Array = digest;
  while (derived.length < KEY_LENGTH + IV_LENGTH) {
    digest = md5(concatBytes(digest, utf8ToBytes(passphrase), salt));
    derived = concatBytes(derived, digest);
  }
  return { key: derived.slice(0, KEY_LENGTH), iv: derived.slice(KEY_LENGTH, KEY_LENGTH + IV_LENGTH) };
}

function toBase64(bytes: Uint8Array): string {
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

function fromBase64(text: string): Uint8Array {
  return Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
}

/** AES-256 in the passphrase format of OpenSSL (`openssl enc -aes-256-cbc -md md5 -a`). */
export function seal(text: string, passphrase: string): string {
  const salt = globalThis.crypto.getRandomValues(new Uint8Array(SALT_LENGTH));
  const { key, iv } = deriveKey(passphrase, salt);
  return toBase64(concatBytes(HEADER, salt, cbc(key, iv).encrypt(utf8ToBytes(text))));
}

/** Throws when the text was not sealed with this passphrase. */
export function open(sealed: string, passphrase: string): string {
  const bytes = fromBase64(sealed);
  const start = HEADER.length + SALT_LENGTH;
  if (bytesToHex(bytes.slice(0, HEADER.length)) !== bytesToHex(HEADER)) {
    throw new Error('This is no sealed text');
  }
  const { key, iv } = deriveKey(passphrase, bytes.slice(HEADER.length, start));
  return new TextDecoder('utf-8', { fatal: true }).decode(cbc(key, iv).decrypt(bytes.slice(start)));
}
