import { AlarmTypes } from '../../core/constants/alarm.ts';
import { CascadingAlarmIntervals, RecipientAlarmIntervals } from '../../core/constants/options.ts';
import { limits } from '../../core/limits.ts';
import type { Alarm } from '../records/alarm.ts';

/** What decides how far a person's ring lies from the creator's. */
export type Intervals = Partial<Pick<Alarm, 'type' | 'cascadingAlarmInterval' | 'recipientAlarmInterval'>>;

// Alarms stored without an interval have the default one. An unknown key gives no distance: better to ring with the
// creator than not at all.

/** How long after each other the participants of a personal alarm ring; 0 for alarms that have no such order. */
export function getCascadingInterval({ type, cascadingAlarmInterval }: Intervals): number {
  if (type !== AlarmTypes.CASCADING) {
    return 0;
  }
  return CascadingAlarmIntervals[cascadingAlarmInterval || limits.defaultCascadingAlarmInterval]?.value ?? 0;
}

/** How long before its creator the buddy of an alarm rings; 0 for alarms without a buddy. */
export function getBuddyInterval({ type, recipientAlarmInterval }: Intervals): number {
  if (type !== AlarmTypes.RECIPIENT) {
    return 0;
  }
  return RecipientAlarmIntervals[recipientAlarmInterval || limits.defaultRecipientAlarmInterval]?.value ?? 0;
}

/** From the creator's time to a participant's: later in a cascade, earlier for a buddy. */
export function getParticipantDistance(alarm: Intervals, order: number): number {
  return alarm.type === AlarmTypes.CASCADING ? order * getCascadingInterval(alarm) : -getBuddyInterval(alarm);
}

/** The creator's own ring is the occurrence itself. */
export function getMyAlarmDate(date: number): number {
  return date;
}

/** When a participant rings for the occurrence at `date`. The first participant has order 1. */
export function getParticipantAlarmDate<Time extends number | null | undefined>(
  alarm: Intervals & { date: Time },
  order = 0,
): Time | number {
  return alarm.date ? alarm.date + getParticipantDistance(alarm, order) : alarm.date;
}
