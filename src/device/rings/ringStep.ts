import { logError } from '../../core/LogUtils.ts';
import { findCountingAnswerIn } from '../../model/alarm/currentOccurrence.ts';
import { wasSwitchedOffSince } from '../../model/alarm/status.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import { getMyAlarmNotificationInfo, getParticipantAlarmNotificationInfo } from '../../model/rings/payload.ts';
import {
  getRingDistance,
  isRingAnswered,
  ringsAround,
  type FindCountingAnswer,
  type Ring,
} from '../../model/rings/rings.ts';
import { findOwnSnooze, snoozeAfterChange } from '../../model/rings/runningSnooze.ts';
import { findLastRung, isMoved, ringAfterChange, type RingUnderWay } from '../../model/rings/underWay.ts';
import { session } from '../../model/session.ts';
import { toPhoneTime } from '../../model/time/sharedTime.ts';
import type { RootState } from '../../state/rootReducer.ts';
import { isOwn, isSame, situationsSelector, type Situation, type Situations } from './ringSituations.ts';

const withAnswers = ({ alarm, answers }: Situation) => ({
  alarm,
  findCountingAnswer: findCountingAnswerIn(alarm, answers ? { [alarm.id]: answers } : {}),
});

/**
 * An alarm whose last ring came while it waited to be sent is stored as off. That ring goes on, and its snooze, unless
 * the user has switched the alarm off since.
 */
export function isOffBecauseOver({ alarm, switches }: Situation): boolean {
  if (!isOwn(alarm) || alarm.status) {
    return false;
  }
  const { last, next } = ringsAround(alarm, session.userId(), session.now());
  return !next && last !== undefined && !wasSwitchedOffSince(last.date, switches);
}

function createInfo({ alarm, creatorName, ringer }: Situation, alarmDate: number) {
  return isOwn(alarm)
    ? getMyAlarmNotificationInfo(alarm, alarmDate, ringer)
    : getParticipantAlarmNotificationInfo(alarm, alarmDate, creatorName, ringer);
}

type Info = ReturnType<typeof createInfo>;

/** What the step needs of `AlarmManager`. */
export type AlarmClock = {
  scheduleNotification(date: number | undefined, alarm: Alarm, info: Info, options: { cancelSnooze: boolean }): void;
  scheduleSnoozeNotification(end: number, info: Info): void;
  cancelSnoozeNotification(alarmId: string): void;
  cancelNotifications(alarmId: string): void;
};

export type RingsUnderWay = Record<string, RingUnderWay>;

type Phone = {
  alarmClock: AlarmClock;
  /** Of an earlier run. */
  ringsUnderWay: RingsUnderWay;
  keepRingsUnderWay(rings: RingsUnderWay): void;
};

/** Passes on to the phone's alarm clock what it does not hold yet. `state` is what its rings were set by. */
export function createRingStep({ alarmClock, ringsUnderWay, keepRingsUnderWay }: Phone, state: RootState) {
  let known = situationsSelector(state);
  /** What the phone was last told of each alarm in this run. */
  const told = new Map<string, string>();
  const remembered = new Map(Object.entries(ringsUnderWay));

  function remember(alarmId: string, ring: RingUnderWay | undefined): void {
    const last = remembered.get(alarmId);
    if (last?.date === ring?.date && last?.occurrence === ring?.occurrence) {
      return;
    }
    if (ring) {
      remembered.set(alarmId, ring);
    } else {
      remembered.delete(alarmId);
    }
    keepRingsUnderWay(Object.fromEntries(remembered));
  }

  function tell(alarmId: string, rings: unknown, call: () => void): void {
    const text = JSON.stringify(rings);
    if (told.get(alarmId) !== text) {
      call();
      told.set(alarmId, text);
    }
  }

  function silence(alarmId: string, rung?: Ring): void {
    remember(alarmId, rung);
    tell(alarmId, 'silent', () => alarmClock.cancelNotifications(alarmId));
  }

  /** Somebody has dealt with a ring that has come: it may sound at this moment, or wait to be heard again. */
  function isRingEnded({ alarm }: Situation, now: FindCountingAnswer, before: FindCountingAnswer): boolean {
    const rings = [remembered.get(alarm.id), ringsAround(alarm, session.userId(), session.now()).last];
    return rings.some(
      (ring) => ring && ring.date <= session.now() && isRingAnswered(now, ring) && !isRingAnswered(before, ring),
    );
  }

  function setRings(situation: Situation, before: Situation | undefined, isPhoneEmpty: boolean): void {
    const { alarm } = situation;
    const last = before && withAnswers(before);
    const hasMoved = before !== undefined && isMoved(before.alarm, alarm);
    const change = {
      before: before?.ringsHere && before.alarm !== alarm ? last : undefined,
      remembered: hasMoved ? undefined : remembered.get(alarm.id),
      switchedAt: toPhoneTime(Math.max(0, ...(situation.switches ?? []).map(({ timestamp }) => timestamp))),
      userId: session.userId(),
      time: session.now(),
    };
    if (!situation.ringsHere && !isOffBecauseOver(situation)) {
      // Whoever declines and accepts again is not woken twice, though in a later place by then.
      silence(alarm.id, hasMoved ? undefined : findLastRung(change));
      return;
    }
    const now = withAnswers(situation);
    const hasTravelled = before !== undefined && before.alarm.creatorTimezone !== alarm.creatorTimezone;
    // After its creator's journey the answers belong to other moments: those to what has rung go by the clocks before it.
    const asRung = hasTravelled
      ? withAnswers({ ...situation, alarm: { ...alarm, creatorTimezone: before.alarm.creatorTimezone } })
      : now;
    const isEnded = before && last && isRingEnded(before, asRung.findCountingAnswer, last.findCountingAnswer);
    if (isEnded || hasMoved) {
      alarmClock.cancelNotifications(alarm.id);
      told.delete(alarm.id);
    }
    const { ring, remembered: toRemember } = ringAfterChange({ ...change, now });
    remember(alarm.id, toRemember);

    // The phone finds the following rings by the distance between these two, which a ring under way may not have.
    const info = createInfo(situation, ring ? ring.occurrence + getRingDistance(alarm, change.userId) : alarm.date);
    const { repeatType, repeat, creatorTimezone } = alarm;
    tell(alarm.id, [ring, repeatType, repeat, creatorTimezone, info], () => {
      alarmClock.scheduleNotification(ring?.date, alarm, info, { cancelSnooze: false });
    });

    if (hasTravelled && findOwnSnooze(before.alarm).start === findOwnSnooze(alarm).start) {
      return; // the phone has snoozed it, or is done with it
    }
    const holdsSnooze = before?.ringsHere && !isPhoneEmpty && !isEnded;
    // Another rule clears all answers, and takes none back: whoever had done with the ring sleeps on.
    const answered = withAnswers({ ...situation, answers: situation.answers ?? before?.answers });
    const snooze = snoozeAfterChange({
      now: answered,
      before: holdsSnooze ? last : undefined,
      nextRing: ring?.date,
    });
    if (snooze.set) {
      const { date: alarmDate, occurrence: occurrenceDate } = snooze.set.snoozed;
      alarmClock.scheduleSnoozeNotification(snooze.set.end, { ...info, alarmDate, occurrenceDate });
    } else if (snooze.isOver) {
      alarmClock.cancelSnoozeNotification(alarm.id);
    }
  }

  function forget(alarmId: string): void {
    silence(alarmId);
    told.delete(alarmId);
  }

  /** One alarm that fails must not silence the others, or stop the change of the store. */
  function attempt(step: () => void): void {
    try {
      step();
    } catch (error) {
      logError(error, 'Unable to set the rings of an alarm');
    }
  }

  function compare(next: Situations): void {
    const before = known;
    known = next;
    for (const [alarmId, situation] of next) {
      const last = before.get(alarmId);
      if (!last || !isSame(last, situation)) {
        attempt(() => setRings(situation, last, false));
      }
    }
    for (const alarmId of before.keys()) {
      if (!next.has(alarmId)) {
        attempt(() => forget(alarmId));
      }
    }
  }

  // Without a user nobody can say for whom the phone would ring: its rings stay until there is one, or all are cancelled.
  return {
    /** Something in the store may have changed. */
    update(next: RootState): void {
      const situations = situationsSelector(next);
      if (situations !== known && session.userId()) {
        compare(situations);
      }
    },
    /** Tells the phone of every alarm, whatever it was told before. An empty phone has lost its snoozes, too. */
    updateAll(next: RootState, isPhoneEmpty = false): void {
      told.clear();
      known = new Map();
      if (session.userId()) {
        known = situationsSelector(next);
        known.forEach((situation) => attempt(() => setRings(situation, situation, isPhoneEmpty)));
      } else if (isPhoneEmpty) {
        remembered.clear(); // the session has ended
      }
    },
  };
}
