import type { noticesTexts as english } from '../en/notices.ts';
import type { Translated } from '../TextTable.ts';

export const noticesTexts: Translated<typeof english> = {
  noNotifications: "Vous n'avez pas de nouvelles notifications.",

  // Messages of the app
  allowNotificationsToDisplayAlarms:
    'Quorel a besoin de votre autorisation pour afficher des notifications quand les alarmes sonnent.',
  criticalAlertsDisabled:
    'Les alertes critiques sont désactivées. Les alarmes ne sonneront pas quand votre téléphone est en silencieux.',
  disableBatteryOptimizationMessage:
    'Quorel doit fonctionner en arrière-plan pour que les alarmes sonnent de manière fiable.',
  scheduleExactAlarmsMessage: "Quorel a besoin de votre autorisation pour programmer les alarmes à l'heure exacte.",
  youHaveNotRegistered:
    'Vos alarmes ne sont pas sauvegardées.\n\nInscrivez-vous avec votre numéro de téléphone pour les sauvegarder et les restaurer sur un autre téléphone.',
  updatedAppAvailable: "Une nouvelle version de l'application est disponible.",
  installPendingAppUpdate: "La dernière mise à jour de l'application est téléchargée et prête à être installée.",
  deletePastAlarmsNotificationMessage: 'Supprimez des alarmes inactives pour les réutiliser.',

  // Their buttons
  allow: 'Autoriser',
  enableCriticalAlerts: 'Activer les alertes critiques',
  enableAlarmNotificationChannel: 'Activer',
  enableBackgroundAppRefresh: 'Activer',
  registerNow: "S'inscrire maintenant",
  install: 'Installer',
  viewImpactedGroups: 'Les groupes',
  viewImpactedAlarms: 'Alarmes',
  impactedGroups: 'Groupes concernés :',
  impactedAlarms: 'Alarmes concernées :',
};
