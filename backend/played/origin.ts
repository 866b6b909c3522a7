/** Keeps other web pages out: whatever runs in this computer's browsers can reach a local port. */
import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';

const LOCAL = /^([a-z0-9-]+\.)*localhost$/;

/**
 * `names`: further names of this computer. A foreign name that leads here was made to get past the browser's own
 * checks; a plain address cannot be made to lead elsewhere.
 */
export function isOwnPage({ headers }: IncomingMessage, names: readonly string[]): boolean {
  const host = headers.host ?? '';
  const name = host
    .replace(/:\d+$/, '')
    .replace(/^\[(.*)\]$/, '$1')
    .toLowerCase();
  if (!LOCAL.test(name) && isIP(name) === 0 && !names.includes(name)) return false;
  return headers.origin === undefined || headers.origin.replace(/^https?:\/\//, '') === host;
}
