/** The releases of the app that the backend knows, and what it tells users of them. */
import { gt, gte, lte, valid } from 'semver';

export interface Release {
  version: string;
  date: string;
  notes: string[];
}

/** Older ones are asked to update before they go on. */
const OLDEST_SUPPORTED = '8.4.0';

/** Newest first. */
export const releases: Release[] = [
  {
    version: '8.4.0',
    date: '2024-07-03',
    notes: [
      'Start without a phone number, and add yours when you want to set alarms with others.',
      'No text message? Let us call you with the verification code.',
    ],
  },
];

export const isRelease = (version: unknown): version is string =>
  typeof version === 'string' && valid(version) !== null;

export const isSupported = (version: string): boolean => gte(version, OLDEST_SUPPORTED);

/** What came after one release, up to and with another. */
export function newsBetween(before: string, now: string, all = releases): string[] {
  return all.filter(({ version }) => gt(version, before) && lte(version, now)).flatMap(({ notes }) => notes);
}
