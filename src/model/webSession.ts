/** The browser that a user signs in beside the phone. */
import { open } from '../core/ciphers/cipher.ts';
import { isNumber, isOptional, isText, readForm, type Guard } from '../core/guards.ts';
import { isKey } from './paths.ts';

/** As the browser describes itself. */
export type WebSession = {
  browser?: string;
  /** The system on which it runs. */
  platform?: string;
  lastActive?: string | number;
};

const isTextOrNumber: Guard<string | number> = (value) => isText(value) || isNumber(value);

export const readWebSession = readForm<WebSession>({
  browser: isOptional(isText),
  platform: isOptional(isText),
  lastActive: isOptional(isTextOrNumber),
});

/** By this word a code is known as one of ours. */
export const SESSION_CODE_MARK = 'quorel-web-companion';

/** The session that wants to be signed in, or null when the code names none. Throws when it is not ours at all. */
export function readSessionCode(code: string, secret: string): string | null {
  const [mark, sessionId] = open(code, secret).split(':');
  return mark === SESSION_CODE_MARK && isKey(sessionId) ? sessionId : null;
}
