import type { homeTexts as english } from '../en/home.ts';
import type { Translated } from '../TextTable.ts';

export const homeTexts: Translated<typeof english> = {
  initializing: 'Wird gestartet',
  tryAgain: 'Erneut versuchen',
  alarms: 'Alarme',
  checklists: 'Aufgaben',
  contacts: 'Kontakte',
  notificationsTab: 'Benachrichtigungen',
  settings: 'Einstellungen',
  back: 'Zurück',
  search: 'Suchen',
  clearSearch: 'Leeren',
  refresh: 'Aktualisieren',
  more: 'Mehr',
  createNewChecklist: 'Neue Aufgabenliste',

  // Above the alarm list
  alarmsAreMuted: 'Alle Ihre Alarme sind derzeit stumm geschaltet. Tippen Sie, um das aufzuheben.',
  yourAlarmsMayNotRingTapToFix: 'Ihre Alarme klingeln möglicherweise nicht. Tippen Sie, um das zu beheben.',
  setNotificationsStyle: 'Benachrichtigungsstil festlegen',
  setNotificationsStyleToDetailed: 'Benachrichtigungsstil auf "Detailliert" stellen',
  setBannerStyle: 'Bannerstil festlegen',
  setBannerStyleToPersistent: 'Bannerstil auf "Dauerhaft" stellen',

  // The menu of the alarm list
  switchToListView: 'Zur Listenansicht wechseln',
  switchToSummaryView: 'Zur Übersicht wechseln',
  muteAlarms: 'Alarme stumm schalten',
  unmuteAlarms: 'Stummschaltung aufheben',
  viewRecentlyDeletedAlarms: 'Kürzlich gelöschte Alarme anzeigen',
  alarmsHaveBeenMuted:
    'Ihre Alarme sind stumm geschaltet. Sie klingeln erst wieder, wenn Sie die Stummschaltung aufheben.',
  alarmsHaveBeenUnmuted: 'Die Stummschaltung Ihrer Alarme ist aufgehoben. Sie klingeln wieder wie eingestellt.',

  // After an update, a journey or a long absence
  summaryView: 'Übersicht ausprobieren?',
  summaryViewDescription:
    'Sehen Sie Ihre Alarme nach Fälligkeit und Kategorien geordnet.\n\nÜber die Schaltfläche ⋮ oben rechts können Sie zur Listenansicht zurückwechseln.',
  deviceRestartRequired: 'Neustart der App erforderlich',
  timezoneMismatchDetected:
    'Sie scheinen in einer anderen Zeitzone zu sein als beim letzten Mal, als Sie Quorel verwendet haben.\n\nBitte starten Sie Quorel neu, damit wir uns an die neue Zeitzone anpassen können.',
  restartApp: 'App neu starten',
  userInactiveTitle: 'Willkommen zurück!',
  userInactiveMessage: 'Sie haben schon eine Weile keinen Alarm gestellt. Möchten Sie einen erstellen?',
  createAlarm: 'Alarm erstellen',

  // On an iPhone, once
  criticalAlertsMessageTitle: 'Alarme klingeln lassen, wenn das Telefon stumm ist',
  criticalAlertsMessageDescription:
    'Quorel kann die kritischen Hinweise Ihres iPhones nutzen, um Alarme auch dann klingeln zu lassen, wenn Ihr Telefon stumm geschaltet ist.\n\nMöchten Sie sie für alle Alarme aktivieren?\n\nSie können sie auch für einen einzelnen Alarm in seinen Klangeinstellungen aktivieren.',
  enableCriticalAlertsForAllAlarms: 'Ja, für alle Alarme aktivieren',
  selectivelyEnableCriticalAlerts: 'Nein, ich wähle selbst aus',

  // An alarm from somebody else
  respond: 'Antworten',
  today: 'heute',
  on: 'am',
  onWeekdays: 'an Wochentagen',
  onWeekends: 'an Wochenenden',
  createNewAlarmCategory: 'Tippen Sie unten rechts auf "+", um eine neue Kategorie zu erstellen',
  editAlarmCategoryTitle: 'Kategorie bearbeiten',
  newAlarmCategoryNamePlaceholder: 'Namen angeben',
  color: 'Farbe',
  setValidName: 'Geben Sie einen gültigen Namen an',
};
