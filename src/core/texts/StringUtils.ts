/** The name up to its first blank. */
export function getFirstName<T extends string | null | undefined>(name: T): T | string {
  return name ? (name.trim().split(' ')[0] ?? '') : name;
}

/** Latin letters with all their accents lie below and between these ranges. */
const OTHER_SCRIPT = /[\u0250-\u1dff\u1f00-\uffff]/;
const NO_LETTERS = /[^a-zA-Z0-9\u00c0-\uffff ]|[\u00d7\u00f7]/g;

/** Letters for an avatar. A name in another script than Latin is shown whole. */
export function getNameInitials(name: string): string {
  const composed = name.normalize('NFC'); // phone books may keep an accent apart from its letter
  if (OTHER_SCRIPT.test(composed)) {
    return name;
  }
  const words = composed.replace(NO_LETTERS, '').split(' ').filter(Boolean);
  const initials = words.slice(0, 2).map((word) => word.charAt(0));
  return initials.join('').toUpperCase();
}

/** The beginning of a text. Half an emoji at its end is left out: nobody can read it, and no push can carry it. */
export const cut = (text: string, longest: number): string => text.slice(0, longest).replace(/[\ud800-\udbff]$/, '');

/** Cuts a text that is longer, three dots included. */
export const shorten = (text: string, longest: number): string =>
  text.length > longest ? `${cut(text, longest - 3)}...` : text;

const LOCAL_PART = /(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|"[^"\r\n]+")/;
const HOST = /(?:\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|(?:[a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,})/;
const EMAIL = new RegExp(`^${LOCAL_PART.source}@${HOST.source}$`);

export function isStringAnEmailId(text: string): boolean {
  return EMAIL.test(text.trim());
}

/** A signed 32-bit number that is the same for the same text everywhere. */
export function getHashCode(text: string): number {
  let hash = 0;
  for (let at = 0; at < text.length; at += 1) {
    hash = (Math.imul(hash, 31) + text.charCodeAt(at)) | 0;
  }
  return hash;
}

/** The sum of the text's character codes. */
export function getCharCode(text: string | null | undefined): number {
  const characters = (text ?? '').split('');
  return characters.reduce((sum, character) => sum + character.charCodeAt(0), 0);
}

export function createDisplayName(first: string, second: string): string {
  return `${first} ${second}`;
}
