/** Answers the app's look-ups of its own address and country, so that nothing waits for the internet. */
import type { IncomingMessage } from 'node:http';

const HOME = 'US';

export const addressOf = ({ socket }: IncomingMessage): string => (socket.remoteAddress ?? '').replace(/^::ffff:/, '');

export const isThisComputer = (request: IncomingMessage): boolean => /^(::1$|127\.)/.test(addressOf(request));

/** A local address lies in no country. The region of the browser's first language is the best guess there is. */
export function countryOf({ headers }: IncomingMessage): string {
  return /^[a-z]+(?:-[a-z]{4})?-([a-z]{2})\b/i.exec(headers['accept-language'] ?? '')?.[1]?.toUpperCase() ?? HOME;
}

/** Whoever has one of the long addresses (IPv6) has all that begin with the same half. */
export function networkOf(address: string): string {
  if (!address.includes(':')) return address;
  const [start = [], end = []] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const between = Array.from({ length: Math.max(0, 8 - start.length - end.length) }, () => '0');
  return [...start, ...between, ...end].slice(0, 4).join(':');
}
