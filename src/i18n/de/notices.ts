import type { noticesTexts as english } from '../en/notices.ts';
import type { Translated } from '../TextTable.ts';

export const noticesTexts: Translated<typeof english> = {
  noNotifications: 'Sie haben keine neuen Benachrichtigungen.',

  // Messages of the app
  allowNotificationsToDisplayAlarms:
    'Quorel braucht Ihre Erlaubnis, Benachrichtigungen anzuzeigen, wenn Alarme klingeln.',
  criticalAlertsDisabled:
    'Kritische Hinweise sind deaktiviert. Alarme klingeln nicht, wenn Ihr Telefon stumm geschaltet ist.',
  disableBatteryOptimizationMessage: 'Quorel muss im Hintergrund laufen, damit Alarme zuverlässig klingeln.',
  scheduleExactAlarmsMessage: 'Quorel braucht Ihre Erlaubnis, Alarme zur genauen Zeit zu planen.',
  youHaveNotRegistered:
    'Ihre Alarme sind nicht gesichert.\n\nRegistrieren Sie sich mit Ihrer Telefonnummer, um sie zu sichern und auf einem anderen Telefon wiederherzustellen.',
  updatedAppAvailable: 'Eine neue Version der App ist verfügbar.',
  installPendingAppUpdate: 'Die neueste Version der App wurde heruntergeladen und kann installiert werden.',
  deletePastAlarmsNotificationMessage: 'Löschen Sie inaktive Alarme, um Platz für neue zu schaffen.',

  // Their buttons
  allow: 'Zulassen',
  enableCriticalAlerts: 'Kritische Hinweise aktivieren',
  enableAlarmNotificationChannel: 'Aktivieren',
  enableBackgroundAppRefresh: 'Aktivieren',
  registerNow: 'Jetzt registrieren',
  install: 'Installieren',
  viewImpactedGroups: 'Gruppen',
  viewImpactedAlarms: 'Alarme',
  impactedGroups: 'Betroffene Gruppen:',
  impactedAlarms: 'Betroffene Alarme:',
};
