import type { homeTexts as english } from '../en/home.ts';
import type { Translated } from '../TextTable.ts';

export const homeTexts: Translated<typeof english> = {
  initializing: 'Avvio',
  tryAgain: 'Riprova',
  alarms: 'Allarmi',
  checklists: 'Attività',
  contacts: 'Contatti',
  notificationsTab: 'Notifiche',
  settings: 'Impostazioni',
  back: 'Indietro',
  search: 'Cerca',
  clearSearch: 'Cancella',
  refresh: 'Aggiorna',
  more: 'Altro',
  createNewChecklist: 'Nuovo elenco attività',

  // Above the alarm list
  alarmsAreMuted: 'Tutti i tuoi allarmi sono silenziati. Toccare per riattivarli.',
  yourAlarmsMayNotRingTapToFix: 'I tuoi allarmi potrebbero non suonare. Toccare per risolvere.',
  setNotificationsStyle: 'Imposta stile notifiche',
  setNotificationsStyleToDetailed: 'Impostare lo stile delle notifiche su "Dettagliato"',
  setBannerStyle: 'Imposta stile banner',
  setBannerStyleToPersistent: 'Impostare lo stile dei banner su "Persistente"',

  // The menu of the alarm list
  switchToListView: "Passa all'elenco",
  switchToSummaryView: 'Passa al riepilogo',
  muteAlarms: 'Silenzia allarmi',
  unmuteAlarms: 'Riattiva allarmi',
  viewRecentlyDeletedAlarms: 'Vedi allarmi eliminati di recente',
  alarmsHaveBeenMuted: 'I tuoi allarmi sono stati silenziati. Non suoneranno finché non li riattivi.',
  alarmsHaveBeenUnmuted: 'I tuoi allarmi sono stati riattivati. Suoneranno come configurato.',

  // After an update, a journey or a long absence
  summaryView: 'Provare il riepilogo?',
  summaryViewDescription:
    "Vedere gli allarmi ordinati per data e categoria.\n\nSi può tornare all'elenco con il pulsante ⋮ in alto a destra.",
  deviceRestartRequired: "Riavvio dell'app necessario",
  timezoneMismatchDetected:
    "Sembra che ti trovi in un fuso orario diverso da quello dell'ultima volta che hai usato Quorel.\n\nRiavviare Quorel per adattarsi al nuovo fuso orario.",
  restartApp: 'Riavvia app',
  userInactiveTitle: 'Ciao di nuovo!',
  userInactiveMessage: "Da un po' non imposti un allarme. Vuoi crearne uno?",
  createAlarm: 'Crea allarme',

  // On an iPhone, once
  criticalAlertsMessageTitle: 'Far suonare gli allarmi con il telefono in silenzioso',
  criticalAlertsMessageDescription:
    "Quorel può usare gli avvisi critici dell'iPhone per far suonare gli allarmi anche quando il telefono è in silenzioso.\n\nVuoi abilitarli per tutti gli allarmi?\n\nPuoi anche abilitarli per un singolo allarme nelle sue impostazioni audio.",
  enableCriticalAlertsForAllAlarms: 'Sì, per tutti gli allarmi',
  selectivelyEnableCriticalAlerts: 'No, li abiliterò singolarmente',

  // An alarm from somebody else
  respond: 'Rispondi',
  today: 'oggi',
  on: '',
  onWeekdays: 'nei giorni feriali',
  onWeekends: 'nei fine settimana',
  createNewAlarmCategory: 'Creare una nuova categoria toccando il pulsante + in basso a destra',
  editAlarmCategoryTitle: 'Modifica categoria',
  newAlarmCategoryNamePlaceholder: 'Specificare un nome',
  color: 'Colore',
  setValidName: 'Inserire un nome valido',
};
