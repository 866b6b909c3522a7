/** The app's one way to the phone's alarm clock, which keeps the rings and rings them whether or not the app runs. */
import { AlarmTypes, NO_REMINDER_RECIPIENT_INTERVAL_KEY } from '../../core/constants/alarm';
import { RANDOM_RINGTONE_VALUE } from '../../core/constants/ringing';
import { GlobalConfig } from '../../core/GlobalConfig';
import { phone } from '../../core/phone';
import type { AlarmRingtone } from '../../model/records/ringer';
import type { TimeFormat } from '../../model/records/user';
import { session } from '../../model/session';
import { getPlatformName } from '../../model/time/zones';
import { device } from '../../platform/device';
import type { AlarmManagerModule, NotificationInfo, RingRequest } from '../../platform/modules';
import { modules } from '../../platform/phone';
import { notificationClock, type RingClock } from './notificationClock';

/** iPhones have none: there notifications are planned ahead, without an alarm screen or a list on the home screen. */
const ownClock: AlarmManagerModule | undefined = phone.os === 'ios' ? undefined : modules.AlarmManagerModule;
const alarmClock: RingClock = ownClock ?? notificationClock;

/** How an alarm repeats. The alarm itself will do. */
type Repetition = {
  repeatType: string;
  repeat: string;
  /** The phone's own zone where absent. */
  creatorTimezone?: string;
};

const ONCE: Repetition = { repeatType: '', repeat: '' };

function getSoundAddress(value: string): string {
  return `android.resource://${device.getPackageId()}/raw/${value}`;
}

/** The phone picks a sound by itself where it is told "random". */
function getRingtonePath({ type, value }: AlarmRingtone): string {
  return type === 'music' || value === RANDOM_RINGTONE_VALUE ? value : getSoundAddress(value);
}

function createRingRequest(fireDate: number, repetition: Repetition, info: NotificationInfo): RingRequest {
  const { alarmRingtone, defaultAlarmRingtone, uid = '', username = '' } = GlobalConfig;
  const timezone = repetition.creatorTimezone || session.timezone();
  return {
    ...info,
    fireDate,
    repeat: repetition.repeat,
    repeatType: repetition.repeatType,
    // Android takes a name that it doesn't know for Greenwich.
    creatorTimezone: getPlatformName(timezone) ?? timezone,
    uid,
    username,
    ringtonePath: getRingtonePath(info.alarmRingtone ?? alarmRingtone ?? defaultAlarmRingtone),
  };
}

/** The creator of a buddy alarm may choose not to be reminded at all. */
function isNeverReminded({ alarmType, recipientAlarmInterval }: NotificationInfo): boolean {
  return alarmType === AlarmTypes.RECIPIENT && recipientAlarmInterval === NO_REMINDER_RECIPIENT_INTERVAL_KEY;
}

// Each alarm has one main ring and one snooze ring. Setting a ring replaces what its place held: it is never empty meanwhile.

/** Sets the alarm's main ring. Without a date there is nothing left to ring for, and the ring goes. */
export function scheduleNotification(
  fireDate: number | null | undefined,
  repetition: Repetition,
  info: NotificationInfo,
  { cancelSnooze = true } = {},
): void {
  if (!fireDate) {
    cancelAlarmNotification(info.alarmId);
    if (cancelSnooze) {
      cancelSnoozeNotification(info.alarmId);
    }
    return;
  }
  if (isNeverReminded(info)) {
    cancelNotifications(info.alarmId);
    return;
  }
  if (cancelSnooze) {
    cancelSnoozeNotification(info.alarmId);
  }
  alarmClock.scheduleAlarm(createRingRequest(fireDate, repetition, info));
}

/** Rings once more when the snooze ends; `info` names the occurrence that is snoozed. */
export function scheduleSnoozeNotification(snoozeEnd: number, info: NotificationInfo): void {
  if (isNeverReminded(info)) {
    cancelNotifications(info.alarmId);
    return;
  }
  if (snoozeEnd) {
    alarmClock.scheduleSnoozeAlarm(createRingRequest(snoozeEnd, ONCE, info));
  } else {
    alarmClock.cancelSnoozeAlarm(info.alarmId);
  }
}

/** Rings at once. */
export function ringInstantAlarm(
  fireDate: number | null | undefined,
  repetition: Repetition,
  info: NotificationInfo,
): void {
  if (fireDate) {
    alarmClock.ringInstantAlarm(createRingRequest(fireDate, repetition, info));
  }
}

/** The app has shown the ring, and the user has answered, snoozed or closed it. What is set stays. */
export function endRing(alarmId: string): void {
  alarmClock.endRing(alarmId);
}

let afterCancelling = (_alarmId: string): void => {};

/** Whoever sounds for an alarm learns here that it has nothing to ring for any more. */
export function whenCancelled(call: (alarmId: string) => void): void {
  afterCancelling = call;
}

/** The phone counts an alarm's automatic snoozes by itself: those that were ended must not be missing the next time. */
const forgetSnoozes = (alarmId: string): void => alarmClock.removeAlarmSnoozeCounts(alarmId);

export function cancelNotifications(alarmId: string): void {
  alarmClock.cancelAlarm(alarmId);
  forgetSnoozes(alarmId);
  afterCancelling(alarmId);
}

/** A snooze goes on. */
export function cancelAlarmNotification(alarmId: string): void {
  alarmClock.cancelOnlyAlarm(alarmId);
}

export function cancelSnoozeNotification(alarmId: string): void {
  alarmClock.cancelSnoozeAlarm(alarmId);
  forgetSnoozes(alarmId);
}

let afterCancellingAll = (): void => {};

/** Whoever keeps account of the phone's rings learns here that it holds none any more. */
export function whenAllAreCancelled(call: () => void): void {
  afterCancellingAll = call;
}

/** Nothing rings any more until it is scheduled again. */
export function cancelAllNotifications(): void {
  alarmClock.cancelAllAlarms();
  afterCancellingAll();
}

/** Of all alarms that have a ring ahead, a snooze included. */
export async function getScheduledAlarmIds(): Promise<string[]> {
  return alarmClock.getScheduledAlarmIds();
}

export async function areExistingAlarmsScheduled(): Promise<boolean> {
  return alarmClock.areExistingAlarmsScheduled();
}

export function scheduleExistingAlarms(): void {
  alarmClock.scheduleExistingAlarms();
}

/** No alarm rings until `unmuteAlarms`. */
export function muteAlarms(): void {
  alarmClock.muteAlarms();
}

export function unmuteAlarms(): void {
  alarmClock.unmuteAlarms();
}

/** Draws the list of alarms on the phone's home screen anew. */
export function updateAlarmListWidget(): void {
  ownClock?.updateAlarmListWidget();
}

// What the user chose for all alarms: for the phone's own alarm screen, and for rings that do not say otherwise.

export function updateRingtonePreferences({ type, value }: AlarmRingtone): void {
  ownClock?.updateRingtonePreferences(type === 'music' ? value : getSoundAddress(value));
}

/** Percent. */
export function updateVolumePreferences(volume: number): void {
  ownClock?.updateVolumePreferences(volume);
}

export function updateVibratePreferences(vibrate: boolean): void {
  ownClock?.updateVibratePreferences(vibrate);
}

export function updateRingOnVibratePreferences(ringOnVibrate: boolean): void {
  ownClock?.updateRingOnVibratePreferences(ringOnVibrate);
}

export function updateRingOnEarphoneOnlyPreferences(earphoneOnly: boolean): void {
  ownClock?.updateRingOnEarphoneOnlyPreferences(earphoneOnly);
}

export function updateGraduallyIncreaseVolumePreferences(gradually: boolean): void {
  ownClock?.updateGraduallyIncreaseVolumePreferences(gradually);
}

export function updateAnnounceAlarmNamePreferences(announce: boolean): void {
  ownClock?.updateAnnounceAlarmNamePreferences(announce);
}

export function updateRingtoneDurationPreferences(duration: number): void {
  ownClock?.updateRingtoneDurationPreferences(duration);
}

/** A count of -1 snoozes without end. */
export function updateAutoSnoozePreferences(on: boolean, duration: number, count: number): void {
  ownClock?.updateAutoSnoozePreferences(on, duration, count);
}

export function updateTimeFormatPreferences(format: TimeFormat): void {
  ownClock?.updateTimeFormatPreferences(format);
}

export function updateGestureToDismissAnAlarmPreferences(gesture: 'tap' | 'slide'): void {
  ownClock?.updateGestureToDismissAnAlarmPreferences(gesture);
}
