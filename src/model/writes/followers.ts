import { createAlarmObject } from '../alarm/storedForm.ts';
import type { Alarm } from '../records/alarm.ts';
import { omit } from '../records/omit.ts';

function isNoneOrRecord(value: unknown): value is object | null | undefined {
  return value === null || value === undefined || typeof value === 'object';
}

/** Compares as the database does, for which null, an absent field and an empty record are the same. */
function isSameWhenStored(a: unknown, b: unknown): boolean {
  if (a === b) {
    return true;
  }
  if (!isNoneOrRecord(a) || !isNoneOrRecord(b)) {
    return false;
  }
  const fields = new Map<string, unknown>(Object.entries(a ?? {}));
  const others = new Map<string, unknown>(Object.entries(b ?? {}));
  const names = [...fields.keys(), ...others.keys()];
  return names.every((name) => isSameWhenStored(fields.get(name), others.get(name)));
}

/** A follower's alarm has its own people, and every saving leaves its marks. */
function pickWhatIsFollowed(alarm: Alarm): object {
  return omit(createAlarmObject(alarm), ['backups', 'recipient', 'lastUpdatedAt', 'release']);
}

export function isAlarmEditedForSubscribers(previous: Alarm, edited: Alarm): boolean {
  return !isSameWhenStored(pickWhatIsFollowed(previous), pickWhatIsFollowed(edited));
}
