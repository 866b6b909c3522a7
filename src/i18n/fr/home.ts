import type { homeTexts as english } from '../en/home.ts';
import type { Translated } from '../TextTable.ts';

export const homeTexts: Translated<typeof english> = {
  initializing: 'Initialisation',
  tryAgain: 'Réessayer',
  alarms: 'Alarmes',
  checklists: 'Tâches',
  contacts: 'Contacts',
  notificationsTab: 'Notifications',
  settings: 'Réglages',
  back: 'Retour',
  search: 'Rechercher',
  clearSearch: 'Effacer',
  refresh: 'Actualiser',
  more: 'Plus',
  createNewChecklist: 'Nouvelle liste des tâches',

  // Above the alarm list
  alarmsAreMuted: 'Toutes vos alarmes sont actuellement muettes. Appuyez pour réactiver le son.',
  yourAlarmsMayNotRingTapToFix: 'Vos alarmes pourraient ne pas sonner. Appuyez pour corriger.',
  setNotificationsStyle: 'Définir le style des notifications',
  setNotificationsStyleToDetailed: 'Définir le style des notifications sur "Détaillé"',
  setBannerStyle: 'Définir le style de bannière',
  setBannerStyleToPersistent: 'Définir le style de bannière sur "Persistant"',

  // The menu of the alarm list
  switchToListView: 'Passer à la vue en liste',
  switchToSummaryView: 'Passer à la vue résumée',
  muteAlarms: 'Couper le son des alarmes',
  unmuteAlarms: 'Réactiver le son des alarmes',
  viewRecentlyDeletedAlarms: 'Voir les alarmes récemment supprimées',
  alarmsHaveBeenMuted: 'Le son de vos alarmes a été coupé. Elles ne sonneront pas tant que vous ne le réactivez pas.',
  alarmsHaveBeenUnmuted: 'Le son de vos alarmes a été réactivé. Elles devraient sonner comme prévu.',

  // After an update, a journey or a long absence
  summaryView: 'Essayer la vue résumée ?',
  summaryViewDescription:
    'Voyez vos alarmes classées par échéance et par catégorie.\n\nVous pouvez revenir à la vue en liste avec le bouton ⋮ en haut à droite.',
  deviceRestartRequired: "Redémarrage de l'application requis",
  timezoneMismatchDetected:
    'Il semble que vous soyez dans un autre fuseau horaire que la dernière fois que vous avez utilisé Quorel.\n\nVeuillez redémarrer Quorel pour que nous puissions nous adapter au nouveau fuseau horaire.',
  restartApp: "Redémarrer l'application",
  userInactiveTitle: 'Content de vous revoir !',
  userInactiveMessage: "Vous n'avez pas défini d'alarme depuis un certain temps. Voulez-vous en créer une ?",
  createAlarm: 'Créer une alarme',

  // On an iPhone, once
  criticalAlertsMessageTitle: 'Faire sonner les alarmes quand votre téléphone est en silencieux',
  criticalAlertsMessageDescription:
    'Quorel peut utiliser les alertes critiques de votre iPhone pour faire sonner les alarmes même quand votre téléphone est en silencieux.\n\nVoulez-vous les activer pour toutes les alarmes ?\n\nVous pouvez aussi les activer pour une seule alarme dans ses réglages de son.',
  enableCriticalAlertsForAllAlarms: 'Oui, activer pour toutes les alarmes',
  selectivelyEnableCriticalAlerts: "Non, j'activerai au cas par cas",

  // An alarm from somebody else
  respond: 'Répondre',
  today: "aujourd'hui",
  on: 'le',
  onWeekdays: 'en semaine',
  onWeekends: 'le week-end',
  createNewAlarmCategory: 'Créez une nouvelle catégorie en appuyant sur le bouton + en bas à droite',
  editAlarmCategoryTitle: 'Modifier la catégorie',
  newAlarmCategoryNamePlaceholder: 'Indiquez un nom',
  color: 'Couleur',
  setValidName: 'Indiquez un nom valide',
};
