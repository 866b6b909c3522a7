import { AlarmTypes } from '../../core/constants/alarm.ts';
import { findNextOccurrence } from './occurrenceRule.ts';

/** What a ring request tells the phone's own alarm clock about the alarm's repetition. */
export type RepeatingRing = {
  alarmType: string;
  /** The alarm's own date, which starts the repetition. */
  date: number;
  /** When this person rings, and the creator's time of the same occurrence. */
  alarmDate: number;
  occurrenceDate: number;
  /** The last time at which the alarm may occur; 0 means no end. */
  alarmEndDate: number;
  repeatType: string;
  repeat: string;
  creatorTimezone: string;
  recipientAlarmInterval: number | string;
};

/**
 * The ring that follows this one, never in the past: it keeps this ring's distance from the creator's time. The
 * phone's alarm clock moves on by it while the app is closed.
 */
export function getNextRingFromPayload(
  ring: RepeatingRing,
  now: number,
): Pick<RepeatingRing, 'alarmDate' | 'occurrenceDate'> | undefined {
  const { date, alarmDate, occurrenceDate, alarmEndDate, repeatType, repeat, creatorTimezone } = ring;
  const distance = alarmDate - occurrenceDate;
  const buddyInterval = ring.alarmType === AlarmTypes.RECIPIENT ? Number(ring.recipientAlarmInterval) || 0 : 0;
  const next = findNextOccurrence(
    { date, endDate: alarmEndDate, repeatType, repeat, timezone: creatorTimezone, buddyInterval },
    Math.max(now, alarmDate) - distance,
  );
  return next === undefined ? undefined : { alarmDate: next + distance, occurrenceDate: next };
}
