/** What clients send, checked where it enters. The short names are the protocol's. */
import type { Query } from '../database/query.ts';
import { BadData, isBranch, type Leaf } from '../database/tree.ts';

interface Request {
  /** Number of the request, repeated in the answer. */
  r: number;
  /** What is asked: "q" listen, "p" set, and so on. */
  a: string;
  /** Its body, not yet checked: a malformed one gets an answer. */
  b: unknown;
}

export interface Body {
  /** Path. */
  p: string;
  /** Data. */
  d: unknown;
  /** Fingerprint of the value from which a transaction started. */
  h: string | undefined;
  q: Query | undefined;
  /** The client's own tag for a query. */
  t: number | undefined;
  /** A token. */
  cred: string;
}

type Types = { string: string; number: number; boolean: boolean };

function optional<T extends keyof Types>(from: Record<string, unknown>, name: string, type: T): Types[T] | undefined {
  const value = from[name];
  if (value === undefined || value === null) return undefined;
  if (!isOfType(value, type)) throw new BadData(`"${name}" is not a ${type}`);
  return value;
}

function isOfType<T extends keyof Types>(value: unknown, type: T): value is Types[T] {
  return typeof value === type;
}

function readBound(from: Record<string, unknown>, name: string): Leaf | null | undefined {
  const value = from[name];
  if (value === undefined || value === null) return value;
  if (typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean') return value;
  throw new BadData(`"${name}" is not a plain value`);
}

function readQuery(sent: unknown): Query | undefined {
  if (sent === undefined) return undefined;
  if (!isBranch(sent)) throw new BadData('malformed query');
  if (Object.keys(sent).length === 0) return undefined;
  return {
    i: optional(sent, 'i', 'string'),
    sp: readBound(sent, 'sp'),
    sn: optional(sent, 'sn', 'string'),
    sin: optional(sent, 'sin', 'boolean'),
    ep: readBound(sent, 'ep'),
    en: optional(sent, 'en', 'string'),
    ein: optional(sent, 'ein', 'boolean'),
    l: optional(sent, 'l', 'number'),
    vf: sent.vf === 'l' || sent.vf === 'r' ? sent.vf : undefined,
  };
}

/** Undefined: not a request at all, so there is nothing to answer. */
export function readRequest(message: unknown): Request | undefined {
  if (!isBranch(message) || message.t !== 'd' || !isBranch(message.d)) return undefined;
  const { r, a, b } = message.d;
  return typeof r === 'number' && typeof a === 'string' ? { r, a, b } : undefined;
}

/** Throws BadData for a malformed body. */
export function readBody(sent: unknown): Body {
  const body = isBranch(sent) ? sent : {};
  return {
    p: optional(body, 'p', 'string') ?? '',
    d: body.d,
    h: optional(body, 'h', 'string'),
    q: readQuery(body.q),
    t: optional(body, 't', 'number'),
    cred: optional(body, 'cred', 'string') ?? '',
  };
}
