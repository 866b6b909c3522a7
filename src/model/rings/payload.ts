import {
  AlarmCreationModes,
  NO_REMINDER_RECIPIENT_INTERVAL_KEY,
  TIMEZONE_SETTINGS,
} from '../../core/constants/alarm.ts';
import { NotificationTypes } from '../../core/constants/notification.ts';
import { findOwnParticipant } from '../alarm/participants.ts';
import { getAlarmParticipantPreReminderDuration, getDefaultRingerSettings } from '../alarm/ringerSettings.ts';
import type { Alarm } from '../records/alarm.ts';
import type { RingerSettings } from '../records/ringer.ts';
import { session } from '../session.ts';
import { getMyRingTexts, getParticipantRingTexts } from '../texts/ringAlerts.ts';
import { getBuddyInterval, getCascadingInterval } from './distances.ts';
import { getRingDistance } from './rings.ts';

/*
 * What the phone's alarm clock is told of a ring. `alarmDate` is when the signed-in user rings for the occurrence,
 * `defaults` what the user chose for all alarms.
 */

const toText = (yes: boolean): 'true' | 'false' => (yes ? 'true' : 'false');

function getSharedInfo(alarm: Alarm, alarmDate: number, ringer: RingerSettings) {
  const { id, name, creationMode, type, date, endDate } = alarm;
  return {
    alarmId: id,
    alarmName: name,
    alarmCreationMode: creationMode ?? AlarmCreationModes.NORMAL_ALARM,
    alarmType: type,
    alarmDate,
    date,
    occurrenceDate: alarmDate - getRingDistance(alarm, session.userId()),
    alarmEndDate: endDate ?? 0,
    cascadingAlarmInterval: getCascadingInterval(alarm),
    version: session.settings().alarmVersion,
    alarmRingtone: ringer.alarmRingtone,
    vibrate: toText(ringer.vibrate),
    volume: ringer.volume,
    ringtoneDuration: ringer.ringtoneDuration,
    autoSnooze: toText(ringer.autoSnooze),
    autoSnoozeDuration: ringer.autoSnoozeDuration,
    autoSnoozeCount: ringer.autoSnoozeCount,
    ringOnVibrate: toText(ringer.ringOnVibrate),
    announceAlarmName: toText(ringer.announceAlarmName),
    criticalAlerts: toText(ringer.criticalAlerts),
    criticalAlertsVolume: ringer.criticalAlertsVolume || session.settings().defaultCriticalAlertsVolume,
  };
}

/** "In 20 minutes" is no clock time. */
const followsPhone = ({ timezoneSetting, dateString, repeatType, creationMode }: Alarm): boolean =>
  timezoneSetting !== TIMEZONE_SETTINGS.EXPLICIT &&
  Boolean(dateString) &&
  (Boolean(repeatType) || creationMode !== AlarmCreationModes.QUICK_ALARM);

export function getMyAlarmNotificationInfo(alarm: Alarm, alarmDate: number, defaults = getDefaultRingerSettings()) {
  const { recipientAlarmInterval: key } = alarm;
  return {
    ...getSharedInfo(alarm, alarmDate, { ...defaults, ...alarm.ringerSettings }),
    ...getMyRingTexts(alarm),
    type: NotificationTypes.ALARM,
    ...(followsPhone(alarm) && { timezone: alarm.creatorTimezone }),
    recipientAlarmInterval: key === NO_REMINDER_RECIPIENT_INTERVAL_KEY ? key : getBuddyInterval(alarm),
    preReminderDuration: alarm.preReminderDuration || session.settings().defaultPreReminderDuration,
  };
}

/** Somebody else's alarm rings as the user chose, not as its creator did. */
export function getParticipantAlarmNotificationInfo(
  alarm: Alarm,
  alarmDate: number,
  creatorName = '',
  defaults = getDefaultRingerSettings(),
) {
  return {
    ...getSharedInfo(alarm, alarmDate, { ...defaults, ...findOwnParticipant(alarm)?.ringerSettings }),
    ...getParticipantRingTexts(alarm, creatorName),
    type: NotificationTypes.BACKUP_ALARM,
    recipientAlarmInterval: getBuddyInterval(alarm),
    preReminderDuration: getAlarmParticipantPreReminderDuration(alarm),
    creatorName,
  };
}
