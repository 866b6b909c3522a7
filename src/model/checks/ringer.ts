import { hasForm, isNumber, isOneOf, isOptional, isText, isYesNo, readParts } from '../../core/guards.ts';
import type { AlarmRingtone, RingerSettings } from '../records/ringer.ts';

export const isRingtone = hasForm<AlarmRingtone>({
  label: isText,
  value: isText,
  type: isOneOf(['inbuilt', 'music']),
  duration: isOptional(isNumber),
});

export const ringerSettingsForm = {
  alarmRingtone: isRingtone,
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
