import { getClockTime, getFirstRing } from './beginning.ts';
import { getBuddyInterval } from './distances.ts';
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

/** An alarm that repeats starts with its next occurrence whenever it is saved, so only its time of day tells. */
export function isMoved(before: AlarmWithPeople, after: AlarmWithPeople): boolean {
  const isOtherDate = !before.repeatType && getFirstRing(before) !== getFirstRing(after);
  return isOtherDate || getClockTime(before) !== getClockTime(after);
}

/** An alarm with the answers to it, as they are or as they were. */
export type AnsweredAlarm = { alarm: AlarmWithPeople; findCountingAnswer: FindCountingAnswer };

type Person = { userId: string | undefined; time: number };

/** The ring that the phone holds for an occurrence that has begun. */
function findRingUnderWay({ alarm, findCountingAnswer }: AnsweredAlarm, { userId, time }: Person): Ring | undefined {
  const next = ringToSet(alarm, userId, findCountingAnswer, time);
  return next && next.occurrence - getBuddyInterval(alarm) <= time ? next : undefined;
}

type Change = Person & {
  now: AnsweredAlarm;
  /** As the phone's ring was set; absent if that did not change, or the alarm did not ring here. */
  before?: AnsweredAlarm;
  /** What the last change left to be remembered. */
  remembered?: Ring;
};

/**
 * The ring that a person's phone should hold after a change. Where the alarm as it is now would say otherwise, that is
 * to be remembered for the next change.
 */
export function ringAfterChange({ now, before, remembered, userId, time }: Change): { ring?: Ring; remembered?: Ring } {
  const { alarm, findCountingAnswer } = now;
  const planned = ringToSet(alarm, userId, findCountingAnswer, time);
  if (before && isMoved(before.alarm, alarm)) {
    return { ring: planned };
  }
  const isAhead = remembered && remembered.date > time;
  const rung = isAhead ? [] : [remembered, before && ringsAround(before.alarm, userId, time).last];
  const last = rung.find((ring) => ring && ring.occurrence === planned?.occurrence);
  if (planned && last) {
    // Who has rung for an occurrence is not woken for it again, wherever the change puts the own ring.
    return { ring: ringToSet(alarm, userId, findCountingAnswer, planned.date), remembered: last };
  }
  const underWay = isAhead ? remembered : before && findRingUnderWay(before, { userId, time });
  if (!underWay || underWay.date === planned?.date || isSettled(findCountingAnswer, underWay.occurrence)) {
    return { ring: planned };
  }
  // A phone holds one ring of an alarm, and goes on to the next occurrence by itself only if the alarm repeats.
  const isAnotherAhead = planned && planned.occurrence !== underWay.occurrence;
  return isAnotherAhead && !alarm.repeatType ? { ring: planned } : { ring: underWay, remembered: underWay };
}
