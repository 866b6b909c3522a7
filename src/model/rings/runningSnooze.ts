import { changeParticipants, findOwnParticipant } from '../alarm/participants.ts';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import { shaveSecondsFromDate } from '../time/days.ts';
import { findOccurrenceNow } from '../writes/timezone.ts';
import { getRingDistance, isRingAnswered, ringsAround, type FindCountingAnswer, type Ring } from './rings.ts';
import { isMoved } from './underWay.ts';

type Snooze = { start: number; end: number; snoozed: Ring; isAutomatic?: boolean | undefined };

export function findOwnSnooze(alarm: Alarm): { start?: number | null; length?: number | null } {
  if (alarm.creator === session.userId()) {
    return { start: alarm.lastSnoozeByCreatorOn, length: alarm.lastSnoozeByCreatorFor };
  }
  const participant = findOwnParticipant(alarm);
  return { start: participant?.lastSnoozeOn, length: participant?.lastSnoozeFor };
}

export function changeOwnSnooze(alarm: Alarm, start: number | null, length: number | null): Alarm {
  const userId = session.userId();
  return alarm.creator === userId
    ? { ...alarm, lastSnoozeByCreatorOn: start, lastSnoozeByCreatorFor: length }
    : changeParticipants(alarm, (participant) =>
        participant.id === userId ? { ...participant, lastSnoozeOn: start, lastSnoozeFor: length } : participant,
      );
}

/** What the backend holds of an alarm, with a snooze that it has refused: the phone rings again all the same. */
export function keepRefusedSnooze(stored: Alarm | undefined, read: Alarm): Alarm {
  const { start, length } = stored ? findOwnSnooze(stored) : {};
  const { snoozed } = stored ?? {};
  return start && length && stored && snoozed?.isRefused && snoozed.start === start && !isMoved(stored, read)
    ? changeOwnSnooze(read, start, length)
    : read;
}

/** The ring that came, wherever the user's place or another interval would put it by now. */
function findSnoozedRing(alarm: Alarm, start: number): Ring | undefined {
  const userId = session.userId();
  if (alarm.snoozed?.start !== start) {
    return ringsAround(alarm, userId, start).last;
  }
  const { occurrence: rung, timezone } = alarm.snoozed;
  const occurrence = timezone === alarm.creatorTimezone ? rung : findOccurrenceNow(alarm, rung, timezone);
  return { date: Math.min(occurrence + getRingDistance(alarm, userId), start), occurrence };
}

/**
 * The signed-in user's snooze, and the ring that was snoozed. An alarm moved since then has no such ring, and its snooze
 * is over, as is one that nobody made once the alarm has rung for the next occurrence.
 */
export function findRunningSnooze(alarm: Alarm): Snooze | undefined {
  const now = session.now();
  const { start, length } = findOwnSnooze(alarm);
  const end = shaveSecondsFromDate((start ?? 0) + (length ?? 0));
  const snoozed = start && end > now ? findSnoozedRing(alarm, start) : undefined;
  if (!start || !snoozed) {
    return undefined;
  }
  const isAutomatic = alarm.snoozed?.start === start && alarm.snoozed.isAutomatic;
  const last = isAutomatic ? ringsAround(alarm, session.userId(), now).last : undefined;
  return last && last.occurrence > snoozed.occurrence ? undefined : { start, end, snoozed, isAutomatic };
}

/** The phone holds what was snoozed on its own alarm screen. What is snoozed in the app begins with a full minute. */
const isFromAlarmScreen = ({ start, isAutomatic }: Snooze): boolean =>
  isAutomatic || start !== shaveSecondsFromDate(start);

/** An alarm with the answers to it, as they are or as they were. */
type AnsweredAlarm = { alarm: Alarm; findCountingAnswer: FindCountingAnswer };

/** An answer to the ring that was snoozed ends the snooze, an answer to another one does not. */
function findOpenSnooze({ alarm, findCountingAnswer }: AnsweredAlarm): Snooze | undefined {
  const snooze = findRunningSnooze(alarm);
  return snooze && !isRingAnswered(findCountingAnswer, snooze.snoozed) ? snooze : undefined;
}

type Change = {
  now: AnsweredAlarm;
  /** Absent if the alarm was not known, or did not ring here. */
  before?: AnsweredAlarm | undefined;
  /** When the alarm rings next, apart from the snooze. */
  nextRing?: number | undefined;
};

/** What a change means for the snooze that the phone holds. Where it says nothing the phone is right already. */
export function snoozeAfterChange({ now, before, nextRing = Infinity }: Change): { set?: Snooze; isOver?: boolean } {
  const snooze = findOpenSnooze(now);
  const held = before && findOpenSnooze(before);
  if (!snooze) {
    return { isOver: held !== undefined };
  }
  const isKnown = before && findRunningSnooze(before.alarm)?.start === snooze.start;
  const isHeld =
    held?.start === snooze.start ? held.end === snooze.end : before && !isKnown && isFromAlarmScreen(snooze);
  return isHeld && (snooze.isAutomatic || snooze.end <= nextRing) ? {} : { set: snooze };
}
