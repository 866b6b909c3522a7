import { GlobalConfig } from '../core/GlobalConfig.ts';
import type { UserSettings } from '../model/records/user.ts';

/** The settings that rings and texts go by, also where there is no store. */
const MIRRORED = [
  'alarmRingtone',
  'vibrate',
  'volume',
  'ringtoneDuration',
  'autoSnooze',
  'autoSnoozeDuration',
  'autoSnoozeCount',
  'ringOnVibrate',
  'announceAlarmName',
  'criticalAlerts',
  'criticalAlertsVolume',
  'timeFormat',
  'ringParticipantAlarmsByDefault',
  'specifyTimezoneForAlarm',
  'webColorScheme',
] as const satisfies (keyof UserSettings & keyof typeof GlobalConfig)[];

/** Brings the user's choices into the configuration. */
export function mirrorSettings(settings: Partial<UserSettings>): void {
  const known = MIRRORED.filter((name) => settings[name] !== undefined).map((name) => [name, settings[name]]);
  Object.assign(GlobalConfig, Object.fromEntries(known));
}
