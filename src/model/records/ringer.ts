export type AlarmRingtone = {
  label: string;
  /** Name of a built-in sound, or the address of a music file on the phone. */
  value: string;
  type: 'inbuilt' | 'music';
  /** Music files only: the length the phone's music library reports. */
  duration?: number;
};

/** How an alarm rings. Durations are milliseconds, volumes percent. */
export type RingerSettings = {
  alarmRingtone: AlarmRingtone;
  vibrate: boolean;
  volume: number;
  ringtoneDuration: number;
  autoSnooze: boolean;
  autoSnoozeDuration: number;
  /** -1 snoozes without end. */
  autoSnoozeCount: number;
  ringOnVibrate: boolean;
  announceAlarmName: boolean;
  criticalAlerts: boolean;
  criticalAlertsVolume: number;
};
