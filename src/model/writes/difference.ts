import { isRecord } from '../../core/guards.ts';
import { childPath } from '../paths.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';

/** Compares as the database does, for which null, an absent field and an empty record are the same. */
export function isSameWhenStored(a: unknown, b: unknown): boolean {
  const [one, other] = [a ?? {}, b ?? {}];
  if (one === other || !isRecord(one) || !isRecord(other)) {
    return one === other;
  }
  return [...Object.keys(one), ...Object.keys(other)].every((name) => isSameWhenStored(one[name], other[name]));
}

/** The fields that are not as before. */
export function pickChanges<Fields extends object>(before: Fields, after: Fields): Partial<Fields> {
  const changes: Partial<Fields> = {};
  for (const name in after) {
    if (!isSameWhenStored(before[name], after[name])) {
      changes[name] = after[name];
    }
  }
  return changes;
}

/** What makes `after` of the record at a place, without touching what others write beside it. */
export function createDifference(place: string, before: unknown, after: unknown): DatabaseUpdate {
  if (isSameWhenStored(before, after)) {
    return {};
  }
  if (!isRecord(before) || !isRecord(after)) {
    return { [place]: after ?? null };
  }
  const names = new Set([...Object.keys(before), ...Object.keys(after)]);
  const changed = [...names].filter((name) => !isSameWhenStored(before[name], after[name]));
  return Object.assign(
    {},
    ...changed.map((name) => createDifference(childPath(place, name), before[name], after[name])),
  );
}
