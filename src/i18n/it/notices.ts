import type { noticesTexts as english } from '../en/notices.ts';
import type { Translated } from '../TextTable.ts';

export const noticesTexts: Translated<typeof english> = {
  noNotifications: 'Non ci sono nuove notifiche.',

  // Messages of the app
  allowNotificationsToDisplayAlarms: 'Quorel ha bisogno del permesso di mostrare notifiche quando suonano gli allarmi.',
  criticalAlertsDisabled:
    'Gli avvisi critici sono disabilitati. Gli allarmi non suoneranno quando il telefono è in silenzioso.',
  disableBatteryOptimizationMessage:
    'Quorel deve restare attivo in background perché gli allarmi suonino in modo affidabile.',
  scheduleExactAlarmsMessage: "Quorel ha bisogno del permesso di programmare gli allarmi all'orario esatto.",
  youHaveNotRegistered:
    'I tuoi allarmi non hanno un backup.\n\nRegistrarsi con il numero di telefono per salvarli e poterli ripristinare su un altro telefono.',
  updatedAppAvailable: "È disponibile una nuova versione dell'app.",
  installPendingAppUpdate: "L'ultimo aggiornamento dell'app è stato scaricato ed è pronto per l'installazione.",
  deletePastAlarmsNotificationMessage: 'Eliminare gli allarmi inattivi per crearne altri.',

  // Their buttons
  allow: 'Consenti',
  enableCriticalAlerts: 'Abilita avvisi critici',
  enableAlarmNotificationChannel: 'Abilitazione',
  enableBackgroundAppRefresh: 'Abilitazione',
  registerNow: 'Registrati ora',
  install: 'Installa',
  viewImpactedGroups: 'Gruppi',
  viewImpactedAlarms: 'Allarmi',
  impactedGroups: 'Gruppi interessati:',
  impactedAlarms: 'Allarmi interessati:',
};
