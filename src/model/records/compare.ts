import { isRecord } from '../../core/guards.ts';

/** Compares as the database does, for which null, an absent field and an empty record are the same. */
export function isSameWhenStored(a: unknown, b: unknown): boolean {
  const [one, other] = [a ?? {}, b ?? {}];
  if (one === other || !isRecord(one) || !isRecord(other)) {
    return one === other;
  }
  // Each name once: twice on each level would take minutes for what somebody has made very deep.
  const names = new Set([...Object.keys(one), ...Object.keys(other)]);
  return [...names].every((name) => isSameWhenStored(one[name], other[name]));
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
