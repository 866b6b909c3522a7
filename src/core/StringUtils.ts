import { sanitizeName } from './Utils.ts';

/** The name up to its first blank. */
export function getFirstName<T extends string | null | undefined>(name: T): T | string {
  return name ? (name.trim().split(' ')[0] ?? '') : name;
}

/** Letters for an avatar. A name in another script than Latin is shown whole. */
export function getNameInitials(name: string): string {
  if (/[\u0100-\uffff]/.test(name)) {
    return name;
  }
  const words = sanitizeName(name).split(' ').filter(Boolean);
  const initials = words.slice(0, 2).map((word) => word.charAt(0));
  return initials.join('').toUpperCase();
}

const LOCAL_PART = /(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")/;
const HOST = /(?:\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|(?:[a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,})/;
const EMAIL = new RegExp(`^${LOCAL_PART.source}@${HOST.source}$`);

export function isStringAnEmailId(text: string): boolean {
  return EMAIL.test(text.trim());
}

const TELEPHONE_NUMBER = /\+?\(?\d{3}\)?[- .]?\d{3}[- .]?\d{4,7}/g;

/**
 * Makes the telephone numbers of an HTML text links. Numbers inside a link stay as they are, so a text can be
 * converted again.
 */
export function telify(html: string): string {
  return html.replace(TELEPHONE_NUMBER, (number, position: number) => {
    const rest = html.slice(position + number.length);
    const isInsideLink = /^[^<]*<\/a>/.test(rest);
    return isInsideLink ? number : `<a href="tel:${number}">${number}</a>`;
  });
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
