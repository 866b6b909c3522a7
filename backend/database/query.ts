/** The order of keys and values in the database, and the queries that rest on it. */
import { createHash } from 'node:crypto';
import { getAt, isBranch, newBranch, split, type Leaf, type Path, type Value } from './tree.ts';

/** A query in the short names that clients send. */
export interface Query {
  /** What orders: ".key", ".value" or a child's path. Without it: by priority, which here is by key. */
  i?: string;
  /** Start: value, key among equal values, whether the start itself belongs to it. */
  sp?: Leaf | null;
  sn?: string;
  sin?: boolean;
  /** The same for the end. */
  ep?: Leaf | null;
  en?: string;
  ein?: boolean;
  /** How many, counted from the left or the right end. */
  l?: number;
  vf?: 'l' | 'r';
}

const LOWEST_KEY = '[MIN_NAME]';
const HIGHEST_KEY = '[MAX_NAME]';
const WHOLE_NUMBER = /^-?0*\d{1,10}$/;

function asInteger(key: string): number | null {
  if (!WHOLE_NUMBER.test(key)) return null;
  const number = Number(key);
  return number >= -(2 ** 31) && number < 2 ** 31 ? number : null;
}

/** 32-bit integers by value, then texts. */
export function compareKeys(a: string, b: string): number {
  if (a === b) return 0;
  if (a === LOWEST_KEY || b === HIGHEST_KEY) return -1;
  if (b === LOWEST_KEY || a === HIGHEST_KEY) return 1;
  const x = asInteger(a);
  const y = asInteger(b);
  if (x !== null && y !== null) return x - y || a.length - b.length;
  if (x !== null) return -1;
  if (y !== null) return 1;
  return a < b ? -1 : 1;
}

function rank(value: Value): number {
  if (value === null) return 0;
  if (value === false) return 1;
  if (value === true) return 2;
  if (typeof value === 'number') return 3;
  return typeof value === 'string' ? 4 : 5;
}

/** Nothing, false, true, numbers, texts, branches. Two branches are equal: their keys decide. */
function compareValues(a: Value, b: Value): number {
  if (typeof a === 'number' && typeof b === 'number') return a - b;
  if (typeof a === 'string' && typeof b === 'string') return a === b ? 0 : a < b ? -1 : 1;
  return rank(a) - rank(b);
}

/** What a query orders by; null when only keys count. */
function orderingPath(query: Query): Path | null {
  if (!query.i || query.i === '.key' || query.i === '.priority') return null;
  return query.i === '.value' ? [] : split(query.i);
}

/** The keys of the children that a query selects, in its order. */
export function select(value: Value, query: Query): string[] {
  if (!isBranch(value)) return [];
  const ordering = orderingPath(query);
  const valueOf = (key: string): Value => (ordering ? getAt(value[key] ?? null, ordering) : null);
  const against = (key: string, bound: Leaf | null, boundKey: string | undefined): number => {
    if (query.i === '.key') return compareKeys(key, String(bound));
    return compareValues(valueOf(key), bound) || (boundKey === undefined ? 0 : compareKeys(key, boundKey));
  };

  let keys = Object.keys(value);
  const { sp: start, ep: end } = query;
  if (start !== undefined) {
    const least = query.sin === false ? 1 : 0;
    keys = keys.filter((key) => Math.sign(against(key, start, query.sn)) >= least);
  }
  if (end !== undefined) {
    const most = query.ein === false ? -1 : 0;
    keys = keys.filter((key) => Math.sign(against(key, end, query.en)) <= most);
  }
  keys.sort(ordering ? (a, b) => compareValues(valueOf(a), valueOf(b)) || compareKeys(a, b) : compareKeys);
  if (query.l === undefined || keys.length <= query.l) return keys;
  return query.vf === 'l' ? keys.slice(0, query.l) : keys.slice(-query.l);
}

export function pick(value: Value, keys: string[]): Value {
  if (!isBranch(value) || keys.length === 0) return null;
  const picked = newBranch();
  for (const key of keys) picked[key] = value[key] ?? null;
  return picked;
}

/** The fingerprint that a client sends with a transaction: of the value from which it worked out the new one. */
export function fingerprint(value: Value): string {
  if (value === null) return '';
  return createHash('sha1').update(describe(value)).digest('base64');
}

function describe(value: Leaf | { [key: string]: Value }): string {
  if (isBranch(value)) {
    const keys = Object.keys(value).sort(compareKeys);
    return keys.map((key) => `:${key}:${fingerprint(value[key] ?? null)}`).join('');
  }
  if (typeof value !== 'number') return `${typeof value}:${value}`;
  const bytes = Buffer.alloc(8);
  bytes.writeDoubleBE(value);
  return `number:${bytes.toString('hex')}`;
}
