/**
 * What an iPhone has in place of an alarm clock. It keeps account of all rings, plans the notifications that the phone
 * should hold for them, and passes on the difference.
 */
import isEqual from 'react-fast-compare';
import { limits } from '../../core/limits';
import { logError } from '../../core/LogUtils';
import { waitForTime } from '../../core/Utils';
import { getDelay, getRingDate, type HeldRing } from '../../model/rings/plannedNotification';
import { planNotifications } from '../../model/rings/notificationPlan';
import { session } from '../../model/session';
import type { AlarmManagerModule, NotificationInfo, RingRequest } from '../../platform/modules';
import { plannedNotifications } from '../../platform/notifications/plannedNotifications';
import type { PlannedNotification } from '../../platform/services';

/** An alarm clock without a screen of its own, and so without settings for one. */
export type RingClock = Omit<AlarmManagerModule, Extract<keyof AlarmManagerModule, `update${string}`>>;

type Ring = HeldRing<NotificationInfo & { uid: string; username: string }>;

type HeldAlarm = {
  main?: Ring | undefined;
  snooze?: Ring | undefined;
  /** Whatever had rung until then calls no more. */
  settledAt: number;
};

const BURST = 50;

/** What this run of the app was told. The phone may hold notifications of other alarms, too, from an earlier run. */
const alarms = new Map<string, HeldAlarm>();
let emptiedAt = -Infinity;
let isMuted = false;
/** What a muted phone has given back, and gets again unless its time has passed. */
let silenced: PlannedNotification[] = [];

function toRing(request: RingRequest, isForSnooze = false): Ring {
  const { fireDate, repeat, repeatType, creatorTimezone, ringtonePath: _, ...info } = request;
  return { fireDate, repeat, repeatType, creatorTimezone, isForSnooze, info };
}

/** How much later than planned it comes: the phone may have travelled since, and its alarms with it. */
function findDelay(notification: PlannedNotification): number {
  const timezone = alarms.get(notification.data.alarmId)?.main?.creatorTimezone;
  return timezone ? getDelay(notification, timezone) : 0;
}

const findRingDate = (notification: PlannedNotification): number => getRingDate(notification) + findDelay(notification);

/** A ring that has come calls until somebody has dealt with it; an alarm that nobody has spoken of keeps its rings. */
function isStaying(notification: PlannedNotification, time: number): boolean {
  const { alarmId } = notification.data;
  const occurrenceDate = notification.data.occurrenceDate + findDelay(notification);
  const alarm = alarms.get(alarmId);
  const ringDate = findRingDate(notification);
  if (ringDate > time) {
    return !alarm && emptiedAt === -Infinity;
  }
  const { snooze, settledAt = -Infinity } = alarm ?? {};
  const isSnoozed = snooze && snooze.fireDate > time && snooze.info.occurrenceDate >= occurrenceDate;
  return !isSnoozed && ringDate > Math.max(settledAt, emptiedAt);
}

function plan(pending: PlannedNotification[]): PlannedNotification[] {
  const time = session.now();
  const rings = [...alarms.values()].flatMap(({ main, snooze }) => [main, snooze].filter((ring) => ring !== undefined));
  const known = [...pending, ...silenced.filter(({ fireDate }) => fireDate > time)];
  const staying = known.filter((notification) => isStaying(notification, time));
  silenced = isMuted ? staying : [];
  const planned = isMuted ? [] : planNotifications(rings, staying, time);
  return JSON.parse(JSON.stringify(planned)); // as the phone gives them back, without what is undefined
}

/** One notification that fails must not silence the others. */
const attempt = (step: Promise<void>): Promise<void> =>
  step.catch((error: unknown) => logError(error, 'Unable to plan a notification'));

let afterPlan = async (_count: number): Promise<void> => {};

/** Called after each plan with the number of notifications that the phone holds. */
export function afterEachPlan(call: (count: number) => Promise<void>): void {
  afterPlan = call;
}

const remove = async (obsolete: PlannedNotification[]): Promise<void> => {
  if (obsolete.length > 0) {
    await attempt(plannedNotifications.remove(obsolete.map(({ id }) => id)));
  }
};

/**
 * The app may be ended in between. What somebody has dealt with goes first, then an alarm rather rings as it did before
 * than not at all.
 */
async function apply(): Promise<void> {
  const pending = (await plannedNotifications.getPending()).sort((a, b) => a.fireDate - b.fireDate);
  const wanted = plan(pending);
  const held = new Map(pending.map((notification) => [notification.id, notification]));
  const wantedIds = new Set(wanted.map(({ id }) => id));
  const unwanted = pending.filter(({ id }) => !wantedIds.has(id));
  const obsolete = unwanted.filter((notification) => findRingDate(notification) > session.now());
  const answered = unwanted.filter((notification) => !obsolete.includes(notification));
  await remove(answered);
  let count = pending.length - answered.length;
  for (const notification of wanted.filter((each) => !isEqual(each, held.get(each.id)))) {
    if (!held.has(notification.id)) {
      count += 1;
    } else if (notification.fireDate <= session.now()) {
      continue; // it has rung meanwhile
    }
    if (count > limits.iosPendingNotificationsRequests) {
      await remove(obsolete.splice(-1)); // the phone would forget one by itself, perhaps a wanted one
      count -= 1;
    }
    await attempt(plannedNotifications.add(notification));
  }
  await remove(obsolete);
  await afterPlan(wanted.length);
}

let planned = Promise.resolve();
let isWaiting = false;

/** Once for a burst of changes, and never two at a time. */
function planSoon(): void {
  if (isWaiting) {
    return;
  }
  isWaiting = true;
  const run = async () => {
    await waitForTime(BURST);
    isWaiting = false;
    await apply();
  };
  planned = planned.then(run).catch((error: unknown) => logError(error, 'Unable to plan the notifications'));
}

/** Settles once the phone holds what follows from all changes until now. */
export const whenPlanned = (): Promise<void> => planned;

function change(alarmId: string, changes: Partial<HeldAlarm>): void {
  alarms.set(alarmId, { settledAt: -Infinity, ...alarms.get(alarmId), ...changes });
  planSoon();
}

export const notificationClock: RingClock = {
  scheduleAlarm: (ring) => change(ring.alarmId, { main: toRing(ring) }),
  scheduleSnoozeAlarm: (ring) => change(ring.alarmId, { snooze: toRing(ring, true) }),
  /** Before all others, whatever is being planned. */
  ringInstantAlarm(ring) {
    if (isMuted) {
      return;
    }
    const now = session.now();
    const calls = planNotifications([{ ...toRing(ring), fireDate: now, repeatType: '' }], [], now - 1);
    const added = Promise.all(calls.map((notification) => attempt(plannedNotifications.add(notification))));
    planned = planned.then(() => added).then(() => {});
    change(ring.alarmId, { settledAt: -Infinity });
  },
  endRing: (alarmId) => change(alarmId, { settledAt: session.now() }),
  cancelAlarm: (alarmId) => change(alarmId, { main: undefined, snooze: undefined, settledAt: session.now() }),
  cancelOnlyAlarm: (alarmId) => change(alarmId, { main: undefined }),
  cancelSnoozeAlarm: (alarmId) => change(alarmId, { snooze: undefined }),
  cancelAllAlarms() {
    alarms.clear();
    emptiedAt = session.now();
    planSoon();
  },
  removeAlarmSnoozeCounts() {
    // Nothing to do: each ring brings its repeated calls along.
  },
  async getScheduledAlarmIds() {
    await planned;
    return [...new Set((await plannedNotifications.getPending()).map(({ data }) => data.alarmId))];
  },
  areExistingAlarmsScheduled: async () => (await notificationClock.getScheduledAlarmIds()).length > 0,
  scheduleExistingAlarms: planSoon,
  muteAlarms() {
    isMuted = true;
    planSoon();
  },
  unmuteAlarms() {
    isMuted = false;
    planSoon();
  },
};
