import { AlarmTypes } from '../../../core/constants/alarm.ts';
import type { Acknowledgements } from '../../../model/alarm/acknowledgements.ts';
import {
  getCurrentDateForAlarm,
  getComingRing,
  getOwnNextRing,
  hasAlarmExpired,
  isCurrentAlarmOccurrenceAcknowledged,
} from '../../../model/alarm/currentOccurrence.ts';
import type { Alarm } from '../../../model/records/alarm.ts';
import type { AlarmAcknowledgements } from '../../../model/records/alarmActions.ts';
import { getBuddyInterval } from '../../../model/rings/distances.ts';
import { getOccurrenceAfter, previousAndNext } from '../../../model/rings/occurrences.ts';
import { getRingDistance, type Ring } from '../../../model/rings/rings.ts';
import { findRunningSnooze } from '../../../model/rings/runningSnooze.ts';
import { session } from '../../../model/session.ts';
import type { ListedAlarm } from './listedAlarm.ts';
import type { Moment } from './moment.ts';

/** A listed alarm and where it stands: all that its answers and the time decide. */
export type CurrentAlarm = {
  alarm: ListedAlarm;
  currentDate: number | undefined;
  /** The next one of the signed-in user, answered or not. */
  comingRing: Ring | undefined;
  /** On this phone, leaving out occurrences answered in advance. */
  nextRing: Ring | undefined;
  /** By the user whose answer decides the current occurrence. */
  isAnswered: boolean;
  hasExpired: boolean;
  /** No occurrence is to come, and no snooze, and the last one is too long ago to matter. */
  isOver: boolean;
};

/** How long an occurrence matters. Late in a cascade the own ring comes many hours after it. */
function getLifespan(alarm: Alarm): number {
  return session.settings().alarmPreviousOccurrenceThreshold + Math.max(0, getRingDistance(alarm, session.userId()));
}

function createCurrentAlarm(alarm: ListedAlarm, acknowledgements: Acknowledgements): CurrentAlarm {
  const now = session.now();
  return {
    alarm,
    currentDate: getCurrentDateForAlarm(alarm, acknowledgements),
    comingRing: getComingRing(alarm),
    nextRing: getOwnNextRing(alarm, acknowledgements),
    isAnswered: isCurrentAlarmOccurrenceAcknowledged(alarm, acknowledgements),
    hasExpired: hasAlarmExpired(alarm, acknowledgements),
    isOver: getOccurrenceAfter(alarm, now - getLifespan(alarm)) === undefined && !findRunningSnooze(alarm),
  };
}

/** When a group alarm lets go of its last occurrence, if the next one comes soon. */
function findHalfway(alarm: Alarm, time: number): number {
  const { prevDate, nextDate } = previousAndNext(alarm, time);
  const halfway = prevDate === undefined || nextDate === undefined ? Infinity : (prevDate + nextDate) / 2;
  return alarm.type === AlarmTypes.SIMULTANEOUS && halfway > time ? halfway : Infinity;
}

/**
 * The next time at which an alarm stands elsewhere without anybody's doing: an occurrence comes, reaches the buddy or
 * the user, or is over.
 */
function findNextChange(alarm: Alarm, time: number): number {
  const distances = new Set([
    0,
    -getBuddyInterval(alarm),
    getRingDistance(alarm, session.userId()),
    getLifespan(alarm),
  ]);
  const changes = [...distances].map((distance) => (getOccurrenceAfter(alarm, time - distance) ?? Infinity) + distance);
  const { date: underWay = 0 } = session.ringUnderWay(alarm.id) ?? {};
  const ring = underWay > time ? underWay : Infinity;
  return Math.min(...changes, ring, findHalfway(alarm, time), findRunningSnooze(alarm)?.end ?? Infinity);
}

type Remembered = {
  current: CurrentAlarm;
  answers: AlarmAcknowledgements | undefined;
  surroundings: string;
  from: number;
  until: number;
};

const remembered = new WeakMap<ListedAlarm, Remembered>();

/** Works out where an alarm stands only when that can have changed: a list asks for a thousand at a time. */
export function getCurrentAlarm(alarm: ListedAlarm, moment: Moment): CurrentAlarm {
  const { time, surroundings } = moment;
  const answers = moment.acknowledgements[alarm.id];
  const last = remembered.get(alarm);
  if (last?.answers === answers && last?.surroundings === surroundings && last.from <= time && time < last.until) {
    return last.current;
  }
  const current = createCurrentAlarm(alarm, answers ? { [alarm.id]: answers } : {});
  remembered.set(alarm, { current, answers, surroundings, from: time, until: findNextChange(alarm, time) });
  return current;
}
