import { isRecord } from '../../core/guards.ts';
import { childPath, isKey } from '../paths.ts';
import { isSameWhenStored } from '../records/compare.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';

/** What makes `after` of the record at a place, without touching what others write beside it. */
export function createDifference(place: string, before: unknown, after: unknown): DatabaseUpdate {
  if (isSameWhenStored(before, after)) {
    return {};
  }
  if (!isRecord(before) || !isRecord(after)) {
    return { [place]: after ?? null };
  }
  const names = new Set([...Object.keys(before), ...Object.keys(after)]);
  // What strangers have put under other names stays: nobody could write there, nor anything else in the same update.
  const changed = [...names].filter((name) => isKey(name) && !isSameWhenStored(before[name], after[name]));
  return Object.assign(
    {},
    ...changed.map((name) => createDifference(childPath(place, name), before[name], after[name])),
  );
}
