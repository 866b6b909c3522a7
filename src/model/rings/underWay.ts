import { RepeatTypes } from '../../core/constants/alarm.ts';
import { getUsableTimezone } from '../time/timezones.ts';
import { getWallTime, keepClockTime } from '../time/zones.ts';
import { getClockTime, getFirstRing } from './beginning.ts';
import { getBuddyInterval } from './distances.ts';
import { previousAndNext } from './occurrences.ts';
import {
  isSettled,
  ringsAround,
  ringToSet,
  type AlarmWithPeople,
  type FindCountingAnswer,
  type Ring,
} from './rings.ts';

/*
 * Once the first person has rung for an occurrence, its rings are under way: each stays where it was set, whoever
 * declines and whatever interval or rule is saved meanwhile, until the occurrence is answered or the alarm is switched
 * off, deleted or moved to another time.
 */

/** An alarm that rings again and again after the same time may begin anew with any of its rings. */
function isOneOfSteps(before: AlarmWithPeople, after: AlarmWithPeople): boolean {
  const date = getFirstRing(after) + getBuddyInterval(before);
  return (
    before.repeatType === RepeatTypes.EVERY_M_HOURS_AND_N_MINUTES &&
    previousAndNext({ ...before, endDate: 0 }, date).prevDate === date
  );
}

/**
 * Whether people see another time. An alarm that repeats starts with its next occurrence whenever it is saved, so only
 * its time of day tells; and whoever flies takes it along.
 */
export function isMoved(before: AlarmWithPeople, after: AlarmWithPeople): boolean {
  if (before.repeatType || after.repeatType) {
    return getClockTime(before) !== getClockTime(after) && !isOneOfSteps(before, after);
  }
  const [from, to] = [before, after].map((alarm) =>
    getWallTime(getFirstRing(alarm), getUsableTimezone(alarm.creatorTimezone)),
  );
  return from !== to && getFirstRing(before) !== getFirstRing(after); // "in 20 minutes" is no clock time
}

/** An alarm with the answers to it, as they are or as they were. */
type AnsweredAlarm = { alarm: AlarmWithPeople; findCountingAnswer: FindCountingAnswer };

type Person = { userId: string | undefined; time: number };

/** `timezone`: where its creator was as it was set. After a journey the creator's answer is filed under its clock time. */
export type RingUnderWay = Ring & { timezone?: string | undefined };

/** The ring that the phone holds for an occurrence that has begun. */
function findRingUnderWay(
  { alarm, findCountingAnswer }: AnsweredAlarm,
  { userId, time }: Person,
): RingUnderWay | undefined {
  const next = ringToSet(alarm, userId, findCountingAnswer, time);
  return next && next.occurrence - getBuddyInterval(alarm) <= time
    ? { ...next, timezone: alarm.creatorTimezone }
    : undefined;
}

type Change = Person & {
  now: AnsweredAlarm;
  /** As the phone's ring was set; absent if that did not change, or the alarm did not ring here. */
  before?: AnsweredAlarm | undefined;
  /** What the last change left to be remembered. */
  remembered?: RingUnderWay | undefined;
  /** When its creator last switched the alarm: between two looks of this phone, it may have been off. */
  switchedAt?: number | undefined;
};

/** The last ring that has come here: it may still sound, or come again after a snooze, until somebody answers it. */
export function findLastRung({ before, remembered, userId, time }: Omit<Change, 'now'>): RingUnderWay | undefined {
  if (remembered && remembered.date > time) {
    return undefined; // the own place may have moved up since, but this is when the phone rings
  }
  const last = before && ringsAround(before.alarm, userId, time).last;
  return last && last.occurrence > (remembered?.occurrence ?? -Infinity)
    ? { ...last, timezone: before.alarm.creatorTimezone }
    : remembered;
}

/**
 * The ring that a person's phone should hold after a change. Where the alarm as it is now would say otherwise, that is
 * to be remembered for the next change.
 */
export function ringAfterChange(change: Change): { ring?: Ring | undefined; remembered?: RingUnderWay | undefined } {
  const { now, before, remembered, switchedAt = -Infinity, userId, time } = change;
  const { alarm, findCountingAnswer } = now;
  const planned = ringToSet(alarm, userId, findCountingAnswer, time);
  if (before && isMoved(before.alarm, alarm)) {
    return { ring: planned };
  }
  const rung = findLastRung(change);
  if (planned && rung?.occurrence === planned.occurrence) {
    // Who has rung for an occurrence is not woken for it again, wherever the change puts the own ring.
    return { ring: ringToSet(alarm, userId, findCountingAnswer, planned.date), remembered: rung };
  }
  const isAhead = remembered && remembered.date > time;
  const underWay = isAhead ? remembered : before && findRingUnderWay(before, { userId, time });
  const isOver = ({ occurrence, timezone = alarm.creatorTimezone }: RingUnderWay) => {
    const there = keepClockTime(occurrence, getUsableTimezone(timezone), getUsableTimezone(alarm.creatorTimezone));
    return (
      occurrence === rung?.occurrence ||
      occurrence - getBuddyInterval(alarm) < switchedAt ||
      [occurrence, there].some((time) => isSettled(findCountingAnswer, time))
    );
  };
  if (!underWay || underWay.date === planned?.date || isOver(underWay)) {
    const { occurrence: known = -Infinity, date } = ringsAround(alarm, userId, time).last ?? {};
    const isOtherwise = rung && (rung.occurrence > known || (rung.occurrence === known && rung.date !== date));
    return { ring: planned, remembered: isOtherwise ? rung : undefined };
  }
  // A phone holds one ring of an alarm, and goes on to the next occurrence by itself only if the alarm repeats.
  const isAnotherAhead = planned && planned.occurrence !== underWay.occurrence;
  return isAnotherAhead && !alarm.repeatType ? { ring: planned } : { ring: underWay, remembered: underWay };
}
