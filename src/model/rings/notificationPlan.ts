import { MSEC_IN_DAY } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import { limits } from '../../core/limits.ts';
import { getNextRingFromPayload } from './nextFromPayload.ts';
import { createNotification, type Call, type HeldRing, type Planned, type RingInfo } from './plannedNotification.ts';

/*
 * An iPhone has no alarm clock for apps. It rings by the notifications that the app has left with it. It keeps only a few
 * of them, and the app seldom runs: so what matters most comes first.
 */

const WEEK = 7 * MSEC_IN_DAY;

const bySoonest = (a: { fireDate: number }, b: { fireDate: number }): number => a.fireDate - b.fireDate;

/** The ring for the next occurrence. A snooze has none. */
function findFollowing<Info extends RingInfo>(ring: HeldRing<Info>, time = 0): HeldRing<Info> | undefined {
  const { info, repeatType, repeat, creatorTimezone, fireDate } = ring;
  const next =
    repeatType && getNextRingFromPayload({ ...info, repeatType, repeat, creatorTimezone }, Math.max(time, fireDate));
  return next ? { ...ring, info: { ...info, ...next }, fireDate: next.alarmDate } : undefined;
}

/** The soonest rings after those that come next. */
function findLater<Info extends RingInfo>(next: HeldRing<Info>[], count: number): HeldRing<Info>[] {
  const later: HeldRing<Info>[] = [];
  let ahead = next.flatMap((ring) => findFollowing(ring) ?? []);
  while (later.length < count && ahead.length > 0) {
    const soonest = ahead.reduce((first, ring) => (ring.fireDate < first.fireDate ? ring : first));
    later.push(soonest);
    ahead = ahead.flatMap((ring) => (ring === soonest ? (findFollowing(ring) ?? []) : ring));
  }
  return later;
}

function getPreReminder<Info extends RingInfo>(ring: HeldRing<Info>): Call<Info>[] {
  const { fireDate, isForSnooze, info } = ring;
  const isWanted = info.preReminderDuration > 0 && !isForSnooze;
  return isWanted ? [{ ring, step: -1, fireDate: fireDate - info.preReminderDuration }] : [];
}

/** Where nobody answers, a ring calls twice more, as long as the alarm does not ring for its next occurrence. */
function getRepeatedCalls<Info extends RingInfo>(ring: HeldRing<Info>, all: HeldRing<Info>[]): Call<Info>[] {
  const { alarmId, autoSnooze, autoSnoozeDuration } = ring.info;
  if (autoSnooze !== 'true') {
    return [];
  }
  const isNext = (other: HeldRing) =>
    other.info.alarmId === alarmId && !other.isForSnooze && other.fireDate > ring.fireDate;
  const end = all.find(isNext)?.fireDate ?? Infinity;
  return [1, 2]
    .map((step) => ({
      ring,
      step,
      fireDate: ring.fireDate + step * (autoSnoozeDuration || limits.defaultSnoozeInterval),
    }))
    .filter(({ fireDate }) => fireDate < end);
}

/** Of so many rings the repeated calls come before all else: the next start of the app, or an answer, plans anew. */
const AT_ONCE = 2;

/**
 * What the phone should hold beside the next rings, by what is missed most: one more ring of each alarm, for a day on which
 * the app does not run; what belongs to the next rings, the soonest first; the others of alarms that ring often; second
 * calls and all rings of a week; and the rest.
 */
function findExtras<Info extends RingInfo>(next: HeldRing<Info>[], places: number, time: number): Call<Info>[] {
  const following = next.flatMap((ring) => findFollowing(ring) ?? []);
  const later = findLater(following, places);
  const ahead = [...following, ...later];
  const callAgain = (ring: HeldRing<Info>) => getRepeatedCalls(ring, [...next, ...ahead]);
  const toCall = (ring: HeldRing<Info>) => ({ ring, step: 0, fireDate: ring.fireDate });
  const isSoon = ({ fireDate }: HeldRing) => fireDate < time + WEEK;
  const isNear = ({ fireDate }: HeldRing) => fireDate < time + 2 * MSEC_IN_DAY;
  const byRing = (a: Call, b: Call) => bySoonest(a.ring, b.ring);
  const calls = next.slice(AT_ONCE).flatMap(callAgain);
  return [
    next.slice(0, AT_ONCE).flatMap(callAgain),
    following.filter(isSoon).map(toCall),
    [...next.flatMap(getPreReminder), ...calls.filter(({ step }) => step === 1)],
    later.filter(isNear).map(toCall),
    [...calls.filter(({ step }) => step > 1), ...later.filter((ring) => isSoon(ring) && !isNear(ring)).map(toCall)],
    ahead.flatMap((ring) => [...(isSoon(ring) ? [] : [toCall(ring)]), ...getPreReminder(ring), ...callAgain(ring)]),
  ]
    .flatMap((some) => some.sort(byRing))
    .filter(({ fireDate }) => fireDate > time)
    .slice(0, places);
}

/** The last notification of an alarm says that it is, unless a one-time alarm has no other. */
function createNotifications<Info extends RingInfo>(calls: Call<Info>[], rings: HeldRing<Info>[]): Planned<Info>[] {
  const repeating = new Set(rings.filter(({ repeatType }) => repeatType).map(({ info }) => info.alarmId));
  const last = new Map<string, { call: Call; isOnly: boolean }>();
  for (const call of calls.filter(({ step }) => step >= 0).sort(bySoonest)) {
    const { alarmId } = call.ring.info;
    last.set(alarmId, { call, isOnly: !last.has(alarmId) });
  }
  const getBody = (call: Call): string => {
    const { alarmId } = call.ring.info;
    const known = last.get(alarmId);
    if (known?.call !== call) {
      return '';
    }
    if (repeating.has(alarmId)) {
      return I18n.t('acknowledgeAlarmToScheduleNextOccurrence');
    }
    return known.isOnly ? '' : I18n.t('lastNotificationForOneTimeAlarm');
  };
  return calls.map((call) => createNotification(call, getBody(call)));
}

/** Whoever snoozes for a day is woken once, by the next occurrence. */
const isNeeded = ({ info, fireDate, isForSnooze }: HeldRing, _place: number, all: HeldRing[]): boolean =>
  !isForSnooze ||
  !all.some((other) => !other.isForSnooze && other.fireDate === fireDate && other.info.alarmId === info.alarmId);

/**
 * The notifications that an iPhone should hold for its rings. `kept` are some that it holds already, and that only the
 * next rings may displace.
 */
export function planNotifications<Info extends RingInfo>(
  rings: HeldRing<Info>[],
  kept: Planned<Info>[],
  time: number,
): Planned<Info>[] {
  const next = rings
    .flatMap((ring) => (ring.fireDate > time ? ring : (findFollowing(ring, time) ?? [])))
    .filter(isNeeded)
    .sort(bySoonest)
    .slice(0, limits.iosPendingNotificationsRequests);
  const staying = [...kept].sort(bySoonest).slice(0, limits.iosPendingNotificationsRequests - next.length);
  const places = limits.iosPendingNotificationsRequestsThreshold - next.length - staying.length;
  const calls = next.map((ring) => ({ ring, step: 0, fireDate: ring.fireDate }));
  const extras = places > 0 ? findExtras(next, places, time) : [];
  return [...staying, ...createNotifications([...calls, ...extras], rings)].sort(bySoonest);
}
