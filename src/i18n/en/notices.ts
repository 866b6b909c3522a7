/** The notification centre: what waits for the user, and what keeps alarms from ringing. */
export const noticesTexts = {
  noNotifications: 'You have no new notifications.',

  // Messages of the app
  allowNotificationsToDisplayAlarms: 'Quorel needs your permission to show notifications when alarms ring.',
  criticalAlertsDisabled: 'Critical Alerts are disabled. Alarms will not ring when your phone is muted.',
  disableBatteryOptimizationMessage: 'Quorel needs to run in the background for alarms to ring reliably.',
  scheduleExactAlarmsMessage: 'Quorel needs your permission to schedule alarms at the exact time.',
  youHaveNotRegistered:
    'Your alarms are not backed up.\n\nRegister with your phone number to back them up, and to restore them on another phone.',
  updatedAppAvailable: 'A new version of the app is available.',
  installPendingAppUpdate: 'Latest app update has been downloaded and is ready to be installed.',
  deletePastAlarmsNotificationMessage: 'Delete inactive alarms to reuse them.',

  // Their buttons
  allow: 'Allow',
  enableCriticalAlerts: 'Enable Critical Alerts',
  enableAlarmNotificationChannel: 'Enable',
  enableBackgroundAppRefresh: 'Enable',
  registerNow: 'Register Now',
  install: 'Install',
  viewImpactedGroups: 'Groups',
  viewImpactedAlarms: 'Alarms',
  impactedGroups: 'Impacted groups:',
  impactedAlarms: 'Impacted alarms:',
} as const;
