import type { alarmsTexts as english } from '../en/alarms.ts';
import type { Translated } from '../TextTable.ts';

export const alarmsTexts: Translated<typeof english> = {
  // Titles of the editors
  newAlarm: 'Nuovo allarme',
  editAlarm: 'Modifica allarme',
  newPersonalAlarm: 'Nuovo allarme personale',
  editPersonalAlarm: 'Modifica allarme personale',
  newGroupAlarm: 'Nuovo allarme di gruppo',
  editGroupAlarm: 'Modifica allarme di gruppo',
  newRecipientAlarm: 'Nuovo allarme compagno',
  editRecipientAlarm: 'Modifica allarme compagno',

  // What can be done with an alarm from a list
  markAlarmDone: 'Contrassegna allarme come Fatto',
  skipAlarm: 'Salta allarme',
  confirmGroupAlarm: 'Conferma partecipazione',
  declineGroupAlarm: 'Declina partecipazione',
  snoozeAlarm: 'Sonnecchiare',
  duplicateAlarm: 'Duplica allarme',
  deleteAlarmQuickAction: 'Elimina allarme',
  addPreReminder: 'Aggiungi promemoria',
  changeAlarmCategory: 'Cambia categoria allarme',
  shareAlarm: 'Condividi allarme',
  deleteAlarm: "Eliminare l'allarme?",
  sharedAlarm: 'Modifica allarme condiviso',
  confirmRejectAlarm: "Declinare l'allarme?",
  confirmDisableAlarm: "Disabilitare l'allarme?",
  confirmDisableGroupAlarm:
    "Disabilitando l'allarme di gruppo, verrà disabilitato anche per gli altri partecipanti. Procedere?",

  // Too many alarms
  alarmLimitReached: 'Limite di allarmi raggiunto',
  deletePastAlarms: 'Elimina allarmi inattivi',
  deleteInactiveAlarms: 'Elimina allarmi inattivi',
  deletePastAlarmsTitle: 'Elimina allarmi inattivi da più di',
  aWeek: 'Una settimana',
  aMonth: 'Un mese',
  allInactiveAlarms: 'Tutti gli allarmi inattivi',

  // The summary of the alarm list
  nextFiveAlarms: 'Prossimi 5 allarmi',
  missed: 'Mancati',
  categories: 'Categorie',
  newAlarmCategoryTitle: 'Nuova categoria',

  // Some of the alarms
  viewingAlarmsDueToday: 'Allarmi previsti per oggi',
  noAlarmsDueToday: 'Nessun allarme previsto per oggi',
  viewingAlarmsDueTomorrow: 'Allarmi previsti per domani',
  noAlarmsDueTomorrow: 'Nessun allarme previsto per domani',
  viewingAllAlarms: 'Tutti gli allarmi',
  viewingExpiredAlarms: 'Allarmi scaduti',
  noExpiredAlarms: 'Nessun allarme scaduto',
  viewingAlertIncidents: 'Incidenti',
  noAlertIncidents: 'Nessun incidente',
  viewingRecentlyDeletedAlarms: 'Allarmi eliminati di recente',
  noRecentlyDeletedAlarms: 'Nessun allarme eliminato di recente',
  markAlarmsAsComplete: 'Contrassegna allarmi come completati',
  markAlarmsAsCompleteExplanation:
    'Gli allarmi che suonano una volta sola verranno contrassegnati come completati e appariranno nella sezione "Inattivi".\n\nGli allarmi che si ripetono verranno contrassegnati come completati e passeranno alla prossima ripetizione.',
  markedAlarmsAsComplete: {
    one: '1 allarme contrassegnato come completato.',
    other: '{{count}} allarmi contrassegnati come completati.',
  },

  // What can be done with a category
  editAlarmCategory: 'Modifica categoria',
  deleteAlarmCategory: 'Elimina categoria',
  editAlarmCategoryColor: 'Modifica colore',
  hideCategory: 'Nascondi categoria',
  unhideCategory: 'Mostra categoria',
  enableAllAlarms: 'Abilita tutti gli allarmi',
  disableAllAlarms: 'Disabilita tutti gli allarmi',
  deleteAllAlarms: 'Elimina tutti gli allarmi',
  deleteCategoryAlertTitle: 'Eliminare la categoria?',
  hideCategoryAlertTitle: 'Nascondere la categoria?',
  enableAllAlarmsInCategory: 'Abilitare tutti gli allarmi di questa categoria?',
  disableAllAlarmsInCategory: 'Disabilitare tutti gli allarmi di questa categoria?',

  // Durations
  enterDuration: 'Durata',
  chooseDuration: 'Toccare una durata. Si può toccare più volte.',
  resetDuration: 'Azzera',
  preReminder: 'Promemoria',
  helperTextForPreReminder: 'Toccare il pulsante per azzerare in alto per rimuovere il preavviso.',
  specifySnoozeDuration: 'Specificare la durata di Sonnecchiare',
  specifySnoozeUnit: "Specificare l'unità di Sonnecchiare",
  snoozeUnit: 'Unità',
  snoozeUnitMinutes: 'Minuti',
  snoozeUnitHours: 'Ore',
  snoozeUnitDays: 'Giorni',
  selectMinutes: 'Selezionare i minuti',
  selectHours: 'Selezionare le ore',
  selectDays: 'Selezionare i giorni',

  // Further texts, by key
  addedAlarmFromVoiceCommand: 'Allarme aggiunto per {{alarmName}}: {{dateString}}',
  addedTimerFromVoiceCommand: 'Timer aggiunto: {{duration}}',
  ageOutInactiveAlarmsMessage:
    "Hai {{count}} allarmi inattivi da più di 60 giorni. Avere molti allarmi inattivi può rallentare l'app.\n\nVuoi eliminare questi allarmi?",
  alarmByCategories: 'Allarmi: {{name}}',
  alarmCategoryDeleteAllAlarmsPrompt: {
    one: '1 allarme appartiene a questa categoria. Vuoi eliminarlo?\n\nGli allarmi a cui partecipi soltanto non vengono eliminati.',
    other:
      '{{count}} allarmi appartengono a questa categoria. Vuoi eliminarli?\n\nGli allarmi a cui partecipi soltanto non vengono eliminati.',
  },
  alarmCategorySummary: {
    zero: '{{alarmsSummary}}',
    one: '{{alarmsSummary}}, {{count}} mancato',
    other: '{{alarmsSummary}}, {{count}} mancati',
  },
  alarmCategoryWithSameNameExists: 'Esiste già una categoria con questo nome. Specificare un nome diverso.',
  alarmCurrentlyDisabled: 'Questo allarme è attualmente disabilitato',
  alarmDateShouldBeBiggerThanAlarmStartDate: 'La data di fine allarme deve essere successiva alla data di inizio.',
  restoreDeletedAlarms: 'Ripristina allarmi eliminati',
  deleteAlarmAlert:
    'Gli allarmi eliminati si trovano in "Vedi allarmi eliminati di recente", nel menu dell\'elenco degli allarmi. Vengono conservati per 30 giorni.',
  adjustingAlarmsAfterTimezoneChange:
    'Abbiamo rilevato che ti trovi in un altro fuso orario. Stiamo adattando i tuoi allarmi.',
  alarmDoesntExist: "L'allarme non esiste.",
  alarmDoesntHaveNextDate: "L'allarme non ha una prossima data valida.",
  alarmDurationAndroid: "L'allarme suonerà tra {{durationString}}.",
  alarmDurationIos: "L'allarme suonerà tra {{durationString}}.",
  othersNotToldYet: 'Gli altri lo sapranno solo quando tornerà la connessione.',
  alarmEndDateSetOnAlarm: 'Data di fine allarme: {{endDateString}}.',
  alarmExistsWithDeepLinkMessage: 'Sul tuo telefono esiste già un allarme creato con questo link.',
  alarmExistsWithDeepLinkTitle: 'Allarme duplicato',
  alarmLinkRelativeToTimezone: "Crea l'allarme nel fuso orario di chi lo riceve",
  alarmNotFound: 'Allarme non trovato',
  alarmNotFoundMessage:
    'Questo allarme potrebbe essere stato eliminato da poco. Toccare "Rimuovi" per non ricevere altre notifiche per questo allarme.',
  alarmOverAllowedLimit: {
    zero: '\nHai raggiunto il limite di {{limit}} allarmi.\n\nEliminare o riutilizzare un allarme esistente.',
    one: 'Hai raggiunto il limite di {{limit}} allarmi.\n\nHai 1 allarme inattivo che puoi eliminare o riutilizzare.',
    other:
      'Hai raggiunto il limite di {{limit}} allarmi.\n\nHai {{count}} allarmi inattivi che puoi eliminare o riutilizzare.',
  },
  alarmTitleForGoogleVoiceTimerCommand: 'Promemoria di {{durationString}}',
  alarmSubscribers: "Follower dell'allarme",
  allAlarmsAlreadyDisabled: 'Tutti gli allarmi di questa categoria sono già disabilitati.',
  allAlarmsAlreadyEnabled: 'Tutti gli allarmi di questa categoria sono già abilitati.',
  alreadySharedAlarmDescription: {
    zero: 'Nessuno segue questo allarme.\n\nPuoi continuare a condividerlo con altre persone tramite un link. Chi tocca il link avrà una copia di questo allarme sul proprio telefono.',
    one: '{{count}} persona segue questo allarme.\n\nPuoi continuare a condividerlo con altre persone tramite un link. Chi tocca il link avrà una copia di questo allarme sul proprio telefono.',
    other:
      '{{count}} persone seguono questo allarme.\n\nPuoi continuare a condividerlo con altre persone tramite un link. Chi tocca il link avrà una copia di questo allarme sul proprio telefono.',
  },
  cannotDuplicateAlarm: "Impossibile duplicare l'allarme",
  cannotMapRepeatTypeInTheDeviceCalendar:
    'Impossibile eseguire "Esporta nel calendario" perché il calendario non supporta l\'impostazione "Ripeti" dell\'allarme.',
  cantDeletePastAlarmsInBulk: 'Impossibile eliminare insieme gli allarmi inattivi',
  cantExportToCalendar: 'Impossibile esportare nel calendario',
  cantRestoreAlarm: "Impossibile ripristinare l'allarme",
  cantRestoreInstantAlarmMessage:
    "Gli allarmi istantanei non si possono ripristinare. Se serve, puoi vedere la chat e le altre informazioni di questo allarme. Verrà rimosso definitivamente 30 giorni dopo l'eliminazione.",
  cantSaveAlarm: "Impossibile salvare l'allarme",
  checklistTasks: '{{name}}',
  confirmDeleteTask: 'Eliminare {{taskName}}?',
  createdAlarmFromDeepLinkMessage: 'Ti ricorderemo "{{alarmName}}" alle {{alarmTime}}, {{alarmDate}}',
  createdAlarmFromDeepLinkTitle: 'Tutto pronto!',
  createdRepeatingAlarmFromDeepLinkMessage: {
    zero: 'Ti ricorderemo "{{alarmName}}". {{repetitionString}}',
    one: 'Ti ricorderemo "{{alarmName}}". {{repetitionString}} alle {{alarmTime}}, inizio: {{alarmDate}}',
  },
  creatingLink: 'Creazione del link.',
  creatorTimeForBuddyAlarm: '{{timeString}} ({{remindMeAfter}})',
  deepLinkNoLongerValidMessage: "L'allarme non è stato creato. Il link potrebbe essere vecchio o non valido.",
  deepLinkNoLongerValidTitle: 'Ops!',
  defaultInstantAlarmTitleForContact: 'Avviso da {{creatorName}}',
  defaultInstantAlarmTitleForGroup: '{{groupName}}: avviso da {{creatorName}}',
  deleteCategoryAlertMessage: {
    zero: '',
    one: "1 allarme appartiene a questa categoria. Eliminandola, quell'allarme resterà senza categoria.",
    other:
      '{{count}} allarmi appartengono a questa categoria. Eliminandola, quegli allarmi resteranno senza categoria.',
  },
  deleteSubscribedAlarm: 'Sì, elimina',
  deletedOnDate: 'Eliminato: {{alarmDate}}',
  deletePastAlarmsOption: {
    zero: '{{option}} (0 allarmi)',
    one: '{{option}} (1 allarme)',
    other: '{{option}} ({{count}} allarmi)',
  },
  disabledAlarm: 'Allarme {{name}} disabilitato',
  disabledAlarmsCount: { one: '1 allarme disabilitato.', other: '{{count}} allarmi disabilitati.' },
  editAlarmCategoryColorTitle: 'Modifica colore di {{name}}',
  editingPublishedAlarm: {
    one: 'Stai modificando un allarme che hai condiviso con un link. {{count}} persona segue questo allarme.\n\nSe cambi qualcosa, riceverà una notifica.',
    other:
      'Stai modificando un allarme che hai condiviso con un link. {{count}} persone seguono questo allarme.\n\nSe cambi qualcosa, riceveranno una notifica.',
  },
  editingSubscribedAlarm:
    'Stai seguendo questo allarme di {{creatorName}}. Dopo averlo modificato, non ne riceverai più gli aggiornamenti.',
  enabledAlarmsCount: { one: '1 allarme abilitato.', other: '{{count}} allarmi abilitati.' },
  enabledAndNotEnabledAlarmsCount: {
    one: '1 allarme abilitato. Gli allarmi che non suoneranno più restano disabilitati.',
    other: '{{count}} allarmi abilitati. Gli allarmi che non suoneranno più restano disabilitati.',
  },
  eventExportedFromQuorel: '"Esportato da Quorel: {{dateString}} alle {{timeString}}."',
  eventWillEndAt: "L'evento terminerà alle {{timeString}}.",
  groupAlarmDescription:
    "Usare un allarme di gruppo per attività comuni come gite, feste o qualsiasi altro evento. L'allarme suona alla stessa ora per tutti i partecipanti, che possono confermare la loro partecipazione.",
  groupAlarmsFeatureDescription:
    "Usare un allarme di gruppo per attività comuni come gite, feste o qualsiasi altro evento. L'allarme suona alla stessa ora per tutti i partecipanti, che possono confermare la loro partecipazione.",
  groupAlarmWillRingAtSameTime: 'Tutti i partecipanti saranno avvisati alle {{timeString}}.',
  hideCategoryAlertMessage: {
    zero: 'Non potrai più usare questa categoria.',
    one: "1 allarme appartiene a questa categoria. Nascondendola, quell'allarme resterà senza categoria.\n  \nNon potrai più usare questa categoria.",
    other:
      '{{count}} allarmi appartengono a questa categoria. Nascondendola, quegli allarmi resteranno senza categoria.\n  \nNon potrai più usare questa categoria.',
  },
  ignoreSubscribedAlarm: 'No, ignora',
  joinedGroupAlarmFromDeepLinkMessage: 'Ti ricorderemo "{{alarmName}}" alle {{alarmTime}}, {{alarmDate}}',
  joinedRepeatingGroupAlarmFromDeepLinkMessage: {
    zero: 'Ti ricorderemo "{{alarmName}}". {{repetitionString}}',
    one: 'Ti ricorderemo "{{alarmName}}". {{repetitionString}} alle {{alarmTime}}, inizio: {{alarmDate}}',
  },
  joinGroupAlarmDeepLinkDescription: 'Toccare questo link per partecipare a questo evento di gruppo: {{dateString}}',
  nMorePastAlarms: { one: '1 altro allarme inattivo', other: '{{count}} altri allarmi inattivi' },
  noNotificationsScheduledAlarmInPast: "L'orario dell'allarme è già passato. Nessuna notifica programmata.",
  nParticipants: { one: '1 altro partecipante', other: '{{count}} altri partecipanti' },
  nPeopleFollowingAlarm: {
    zero: 'Nessuno segue questo allarme.',
    one: '{{count}} persona segue questo allarme.',
    other: '{{count}} persone seguono questo allarme.',
  },
  numAlarms: { zero: 'Nessun allarme', one: '{{count}} allarme', other: '{{count}} allarmi' },
  numTasks: { zero: 'Nessuna attività', one: '1 attività', other: '{{count}} attività' },
  numTasksWithCompleted: {
    one: '1 attività, {{completed}} completata',
    other: '{{count}} attività, {{completed}} completate',
  },
  otherSubscribersCount: {
    one: '1 altro follower non presente nei tuoi contatti',
    other: '{{count}} altri follower non presenti nei tuoi contatti',
  },
  personalAlarmDescription:
    "Usare un allarme personale per svegliarsi, prendere i farmaci o per qualsiasi altra cosa da fare. Se vuoi, puoi aggiungere dei partecipanti: se non rispondi a un allarme vengono avvisati, così possono ricordartelo. Ricevono una notifica anche quando contrassegni l'allarme come Fatto.",
  personalAlarmsFeatureDescription:
    "Usare un allarme personale per svegliarsi, prendere i farmaci o per qualsiasi altra cosa da fare. Se vuoi, puoi aggiungere dei partecipanti: se non rispondi a un allarme vengono avvisati, così possono ricordartelo. Ricevono una notifica anche quando contrassegni l'allarme come Fatto.",
  preReminderShortAlert: 'Promemoria: {{duration}} prima',
  preReminderTitle: '{{alarmName}} alle {{date}}',
  preReminderWillRingAt: 'Un promemoria per questo allarme suonerà \nalle {{timeString}}.',
  quickAlarmName: {
    zero: 'Promemoria di {{minutes}} min',
    one: 'Promemoria di {{hours}} h',
    other: 'Promemoria di {{hours}} h {{minutes}} min',
  },
  quickAlarmWillRingAt: "L'allarme suonerà alle {{timeString}}.",
  recentlyDeletedAlarmFooterText: 'Allarme eliminato: {{alarmDate}}',
  respondToOneTimeAlarm: {
    zero: "Lei è stato aggiunto come destinatario all'allarme {{alarmName}} da {{alarmCreatorName}}. Sarete avvisati alle {{alarmTimeString}}, {{alarmDateString}}",
    one: "Sei stato aggiunto come partecipante all'allarme {{alarmName}} da {{alarmCreatorName}}. Sarete avvisati alle {{alarmTimeString}}, {{alarmDateString}}",
  },
  respondToRepeatingAlarm: {
    zero: "Siete stati aggiunti come destinatari all'allarme {{alarmName}} da {{alarmCreatorName}}. Sarete avvisati alle {{alarmTimeString}} {{alarmRepetitionString}}, inizio: {{alarmDateString}}",
    one: "Lei è stato aggiunto come partecipante all'allarme {{alarmName}} da {{alarmCreatorName}}. Sarete avvisati alle {{alarmTimeString}} {{alarmRepetitionString}}, inizio: {{alarmDateString}}",
  },
  restoreAlarm: 'Ripristina allarme',
  restoreAlarmConfirmation: "Ripristinare l'allarme?",
  selectCascadingInterval:
    "Se non contrassegni l'allarme come Fatto, il primo partecipante sarà avvisato {{firstParticipantDurationString}} dopo l'orario dell'allarme, il secondo {{secondParticipantDurationString}} dopo l'orario dell'allarme e così via.",
  selectRecipientAlarmInterval: {
    zero: "Riceverai l'avviso alla stessa ora del destinatario",
    one: "Riceverai l'avviso {{durationString}} dopo l'orario dell'allarme se il destinatario non lo contrassegna come \"Fatto\"",
    other:
      "Riceverai l'avviso {{durationString}} dopo l'orario dell'allarme se il destinatario non lo contrassegna come \"Fatto\"",
  },
  shareAlarmDescription:
    'Puoi condividere questo allarme con altre persone tramite un link. Chi tocca il link avrà una copia di questo allarme sul proprio telefono e inizierà a seguirlo.',
  shareLink: 'Condividi link',
  shareParentAlarmDescription:
    'Stai seguendo questo allarme di {{creatorName}}.\n\nAnche tu puoi condividerlo con altre persone tramite un link. Chi tocca il link avrà una copia di questo allarme sul proprio telefono e potrà seguirlo a sua volta.',
  sharePersonalAlarmDeepLinkDescription: 'Toccare questo link per creare un allarme per questo evento: {{dateString}}.',
  showingAlarmsForDate: 'Allarmi per {{date}}',
  specifyTimeInFutureForAlarm: "L'allarme non può essere nel passato.",
  specifyTimeInFutureForPreReminder: "Il promemoria dell'allarme è nel passato.",
  subscribedAlarmDeleted: '{{alarmCreatorName}} ha eliminato {{alarmName}}. Vuoi eliminare il tuo allarme?',
  subscribedAlarmDeletedInAlarmDetails: '{{creatorName}} ha eliminato il suo allarme.\nEliminare il tuo?',
  subscribedAlarmEdited: '{{alarmCreatorName}} ha aggiornato {{alarmName}}. Vuoi aggiornare il tuo allarme?',
  subscribedAlarmEditedInAlarmDetails: '{{creatorName}} ha modificato il suo allarme.\nAggiornare il tuo?',
  unableToCreateLink: 'Impossibile creare il link. {{error}}',
  unableToDeleteAlarm: "Impossibile eliminare l'allarme in questo momento. Riprovare tra qualche istante.",
  unableToExportEventToCalendar:
    'Impossibile esportare l\'evento nel calendario. Assicurarsi di aver dato il permesso di accedere al calendario del dispositivo. Se il problema continua, scriverci da "Impostazioni > Feedback".',
  unableToShowQuickActions: 'Impossibile mostrare le azioni rapide in questo momento. Riprovare tra qualche istante.',
  updateSubscribedAlarm: 'Sì, aggiorna',
  viewAlarm: 'Visualizza allarme',
  youHaveSubscribedToThisAlarm: 'Stai seguendo questo allarme di {{creatorName}}.',
};
