import type { Alarm } from '../records/alarm.ts';

/** What rings and lists call the creator of an alarm: as the user's contacts do, else by number. */
export function resolveAlarmCreatorName(
  { creator, creatorMobileNumber, creatorName }: Alarm,
  contacts: ReadonlyMap<string, { name: string }>,
): string {
  return contacts.get(creator)?.name || creatorMobileNumber || creatorName;
}
