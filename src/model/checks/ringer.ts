import { isNumber, isOneOf, isOptional, isText, isYesNo, readForm, readParts } from '../../core/guards.ts';
import type { AlarmRingtone, RingerSettings } from '../records/ringer.ts';

/** With nothing else in it: the database takes no alarm with a sound that says more. */
export const readRingtone = readForm<AlarmRingtone>({
  label: isText,
  value: isText,
  type: isOneOf(['inbuilt', 'music']),
  duration: isOptional(isNumber),
});

export const ringerSettingsForm = {
  alarmRingtone: { read: readRingtone },
  vibrate: isYesNo,
  volume: isNumber,
  ringtoneDuration: isNumber,
  autoSnooze: isYesNo,
  autoSnoozeDuration: isNumber,
  autoSnoozeCount: isNumber,
  ringOnVibrate: isYesNo,
  announceAlarmName: isYesNo,
  criticalAlerts: isYesNo,
  criticalAlertsVolume: isNumber,
};

export const readRingerSettings = readParts<RingerSettings>(ringerSettingsForm);
