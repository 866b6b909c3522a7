/** Answers the app's look-ups of its own address and country, so that nothing waits for the internet. */
import type { IncomingMessage } from 'node:http';

const HOME = 'US';

export const addressOf = ({ socket }: IncomingMessage): string => (socket.remoteAddress ?? '').replace(/^::ffff:/, '');

/** A local address lies in no country. The region of the browser's first language is the best guess there is. */
export function countryOf({ headers }: IncomingMessage): string {
  return /^[a-z]+(?:-[a-z]{4})?-([a-z]{2})\b/i.exec(headers['accept-language'] ?? '')?.[1]?.toUpperCase() ?? HOME;
}
