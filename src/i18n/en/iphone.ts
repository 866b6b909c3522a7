/** What only iPhones have: critical alerts, which ring on a muted phone, and music to fall asleep by. */
export const iphoneTexts = {
  criticalAlerts: 'Critical Alerts',
  criticalAlertsEnabled:
    'Critical Alerts are enabled. Alarms will ring even when your phone is muted or a Focus is on.',
  criticalAlertsDisabledShort: 'Alarm will not ring when your phone is muted.',
  criticalAlertsDisabledShortGlobal: 'Alarms will not ring when your phone is muted.',
  allowCriticalAlerts: 'Allow Critical Alerts',

  // The first question about them
  criticalAlertsMessageTitle: 'Ring alarms when your phone is muted',
  criticalAlertsMessageDescription:
    'Quorel can use Critical Alerts to ring alarms even when your phone is muted.\n\nDo you want to enable them for all alarms? You can also enable them for single alarms, in their sound settings.',
  enableCriticalAlertsForAllAlarms: 'Yes, enable for all alarms',
  selectivelyEnableCriticalAlerts: "No, I'll selectively enable",

  // On the last notification of an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    'This is the last notification for this alarm. Long press this notification and take an action to schedule the next occurrence of this alarm.',
  lastNotificationForOneTimeAlarm: 'This is the last notification for this alarm.',

  // Sleep music
  sleepTimer: 'Sleep Music',
  sleepTimerTitle: 'Play Music for',
  play: 'Play',
  sleepMusicTooltip:
    'Play natural sounds to relax your body and mind. Music stops playing after the specified duration.',
  ongoingSleepTimer: 'Sleep Music Ongoing',
  restartSleepTimer: 'Do you want to stop the current music and start a new one?',
  stopSleepTimer: 'Do you want to stop the current music?',
} as const;
