import type { alarmsTexts as english } from '../en/alarms.ts';
import type { Translated } from '../TextTable.ts';

export const alarmsTexts: Translated<typeof english> = {
  // Titles of the editors
  newAlarm: 'Neuer Alarm',
  editAlarm: 'Alarm bearbeiten',
  newPersonalAlarm: 'Neuer persönlicher Alarm',
  editPersonalAlarm: 'Persönlichen Alarm bearbeiten',
  newGroupAlarm: 'Neuer Gruppenalarm',
  editGroupAlarm: 'Gruppenalarm bearbeiten',
  newRecipientAlarm: 'Neuer Alarm für Freunde',
  editRecipientAlarm: 'Alarm für Freunde bearbeiten',

  // What can be done with an alarm from a list
  markAlarmDone: 'Alarm als erledigt markieren',
  skipAlarm: 'Alarm überspringen',
  confirmGroupAlarm: 'Teilnahme bestätigen',
  declineGroupAlarm: 'Teilnahme ablehnen',
  snoozeAlarm: 'Alarm schlummern lassen',
  duplicateAlarm: 'Alarm duplizieren',
  deleteAlarmQuickAction: 'Alarm löschen',
  addPreReminder: 'Vorab-Erinnerung hinzufügen',
  changeAlarmCategory: 'Alarmkategorie ändern',
  shareAlarm: 'Alarm teilen',
  deleteAlarm: 'Alarm löschen?',
  sharedAlarm: 'Geteilten Alarm bearbeiten',
  confirmRejectAlarm: 'Alarm ablehnen?',
  confirmDisableAlarm: 'Alarm deaktivieren?',
  confirmDisableGroupAlarm:
    'Wenn Sie den Gruppenalarm deaktivieren, wird er auch für die anderen Teilnehmer deaktiviert. Fortfahren?',

  // Too many alarms
  alarmLimitReached: 'Alarmlimit erreicht',
  deletePastAlarms: 'Inaktive Alarme löschen',
  deleteInactiveAlarms: 'Inaktive Alarme löschen',
  deletePastAlarmsTitle: 'Inaktive Alarme löschen, die älter sind als',
  aWeek: 'Eine Woche',
  aMonth: 'Ein Monat',
  allInactiveAlarms: 'Alle inaktiven Alarme',

  // The summary of the alarm list
  nextFiveAlarms: 'Nächste 5 Alarme',
  missed: 'Verpasst',
  categories: 'Kategorien',
  newAlarmCategoryTitle: 'Neue Kategorie',

  // Some of the alarms
  viewingAlarmsDueToday: 'Heute fällige Alarme',
  noAlarmsDueToday: 'Heute sind keine Alarme fällig',
  viewingAlarmsDueTomorrow: 'Morgen fällige Alarme',
  noAlarmsDueTomorrow: 'Morgen sind keine Alarme fällig',
  viewingAllAlarms: 'Alle Alarme',
  viewingExpiredAlarms: 'Abgelaufene Alarme',
  noExpiredAlarms: 'Keine abgelaufenen Alarme',
  viewingAlertIncidents: 'Vorfälle',
  noAlertIncidents: 'Keine Vorfälle',
  viewingRecentlyDeletedAlarms: 'Kürzlich gelöschte Alarme',
  noRecentlyDeletedAlarms: 'Keine kürzlich gelöschten Alarme',
  markAlarmsAsComplete: 'Alarme als abgeschlossen markieren',
  markAlarmsAsCompleteExplanation:
    'Einmalige Alarme werden als abgeschlossen markiert und erscheinen im Abschnitt "Inaktiv".\n\nSich wiederholende Alarme werden als abgeschlossen markiert und rücken zum nächsten Termin vor.',
  markedAlarmsAsComplete: {
    one: '1 Alarm als abgeschlossen markiert.',
    other: '{{count}} Alarme als abgeschlossen markiert.',
  },

  // What can be done with a category
  editAlarmCategory: 'Kategorie bearbeiten',
  deleteAlarmCategory: 'Kategorie löschen',
  editAlarmCategoryColor: 'Farbe bearbeiten',
  hideCategory: 'Kategorie ausblenden',
  unhideCategory: 'Kategorie einblenden',
  enableAllAlarms: 'Alle Alarme aktivieren',
  disableAllAlarms: 'Alle Alarme deaktivieren',
  deleteAllAlarms: 'Alle Alarme löschen',
  deleteCategoryAlertTitle: 'Kategorie löschen?',
  hideCategoryAlertTitle: 'Kategorie ausblenden?',
  enableAllAlarmsInCategory: 'Alle Alarme dieser Kategorie aktivieren?',
  disableAllAlarmsInCategory: 'Alle Alarme dieser Kategorie deaktivieren?',

  // Durations
  enterDuration: 'Dauer',
  chooseDuration: 'Tippen Sie auf eine Dauer. Sie können mehrmals tippen.',
  resetDuration: 'Zurücksetzen',
  preReminder: 'Vorab-Erinnerung',
  helperTextForPreReminder: 'Tippen Sie oben auf "Zurücksetzen", um die Vorab-Erinnerung zu entfernen.',
  specifySnoozeDuration: 'Schlummerdauer angeben',
  specifySnoozeUnit: 'Einheit der Schlummerdauer angeben',
  snoozeUnit: 'Einheit',
  snoozeUnitMinutes: 'Minuten',
  snoozeUnitHours: 'Stunden',
  snoozeUnitDays: 'Tage',
  selectMinutes: 'Minuten wählen',
  selectHours: 'Stunden wählen',
  selectDays: 'Tage wählen',

  // Further texts, by key
  addedAlarmFromVoiceCommand: 'Alarm für {{alarmName}} hinzugefügt: {{dateString}}',
  addedTimerFromVoiceCommand: 'Timer hinzugefügt: {{duration}}',
  ageOutInactiveAlarmsMessage:
    'Sie haben {{count}} Alarme, die seit mehr als 60 Tagen inaktiv sind. Viele inaktive Alarme können die App verlangsamen.\n\nMöchten Sie diese Alarme löschen?',
  alarmByCategories: 'Alarme: {{name}}',
  alarmCategoryDeleteAllAlarmsPrompt: {
    one: '1 Alarm gehört zu dieser Kategorie. Möchten Sie ihn löschen?\n\nAlarme, an denen Sie nur teilnehmen, werden nicht gelöscht.',
    other:
      '{{count}} Alarme gehören zu dieser Kategorie. Möchten Sie sie löschen?\n\nAlarme, an denen Sie nur teilnehmen, werden nicht gelöscht.',
  },
  alarmCategorySummary: {
    zero: '{{alarmsSummary}}',
    one: '{{alarmsSummary}}, {{count}} verpasst',
    other: '{{alarmsSummary}}, {{count}} verpasst',
  },
  alarmCategoryWithSameNameExists:
    'Eine Kategorie mit diesem Namen gibt es schon. Bitte geben Sie einen anderen Namen an.',
  alarmCurrentlyDisabled: 'Dieser Alarm ist derzeit deaktiviert',
  alarmDateShouldBeBiggerThanAlarmStartDate: 'Das Enddatum des Alarms muss nach dem Startdatum liegen.',
  restoreDeletedAlarms: 'Gelöschte Alarme wiederherstellen',
  deleteAlarmAlert:
    'Gelöschte Alarme finden Sie im Menü der Alarmliste unter "Kürzlich gelöschte Alarme anzeigen". Sie werden 30 Tage lang aufbewahrt.',
  adjustingAlarmsAfterTimezoneChange:
    'Wir haben bemerkt, dass Sie in einer anderen Zeitzone sind. Ihre Alarme werden angepasst.',
  alarmDoesntExist: 'Den Alarm gibt es nicht.',
  alarmDoesntHaveNextDate: 'Der Alarm hat keinen gültigen nächsten Termin.',
  alarmDurationAndroid: 'Der Alarm klingelt in: {{durationString}}',
  alarmDurationIos: 'Der Alarm klingelt in: {{durationString}}',
  othersNotToldYet: 'Andere erfahren davon erst, wenn wieder eine Verbindung besteht.',
  alarmEndDateSetOnAlarm: 'Das Enddatum des Alarms ist {{endDateString}}.',
  alarmExistsWithDeepLinkMessage: 'Ein mit diesem Link erstellter Alarm ist bereits auf Ihrem Telefon.',
  alarmExistsWithDeepLinkTitle: 'Doppelter Alarm',
  alarmLinkRelativeToTimezone: 'Alarm in der Zeitzone des Empfängers erstellen',
  alarmNotFound: 'Alarm nicht gefunden',
  alarmNotFoundMessage:
    'Dieser Alarm wurde möglicherweise vor Kurzem gelöscht. Tippen Sie auf "Entfernen", um keine weiteren Benachrichtigungen für ihn zu erhalten.',
  alarmOverAllowedLimit: {
    zero: '\nSie haben Ihr Limit von {{limit}} Alarmen erreicht.\n\nBitte löschen Sie einen vorhandenen Alarm oder verwenden Sie ihn neu.',
    one: 'Sie haben Ihr Limit von {{limit}} Alarmen erreicht.\n\nSie haben 1 inaktiven Alarm, den Sie löschen oder neu verwenden können.',
    other:
      'Sie haben Ihr Limit von {{limit}} Alarmen erreicht.\n\nSie haben {{count}} inaktive Alarme, die Sie löschen oder neu verwenden können.',
  },
  alarmTitleForGoogleVoiceTimerCommand: 'Erinnerung: {{durationString}}',
  alarmSubscribers: 'Abonnenten des Alarms',
  allAlarmsAlreadyDisabled: 'Alle Alarme dieser Kategorie sind bereits deaktiviert.',
  allAlarmsAlreadyEnabled: 'Alle Alarme dieser Kategorie sind bereits aktiviert.',
  alreadySharedAlarmDescription: {
    zero: 'Niemand folgt diesem Alarm.\n\nSie können ihn weiterhin über einen Link mit anderen teilen. Wer auf den Link tippt, erhält eine Kopie dieses Alarms auf seinem Telefon.',
    one: '{{count}} Person folgt diesem Alarm.\n\nSie können ihn weiterhin über einen Link mit anderen teilen. Wer auf den Link tippt, erhält eine Kopie dieses Alarms auf seinem Telefon.',
    other:
      '{{count}} Personen folgen diesem Alarm.\n\nSie können ihn weiterhin über einen Link mit anderen teilen. Wer auf den Link tippt, erhält eine Kopie dieses Alarms auf seinem Telefon.',
  },
  cannotDuplicateAlarm: 'Alarm kann nicht dupliziert werden',
  cannotMapRepeatTypeInTheDeviceCalendar:
    '"In Kalender exportieren" ist nicht möglich, weil der Kalender die Einstellung "Wiederholen" Ihres Alarms nicht unterstützt.',
  cantDeletePastAlarmsInBulk: 'Inaktive Alarme können nicht gesammelt gelöscht werden',
  cantExportToCalendar: 'Export in den Kalender nicht möglich',
  cantRestoreAlarm: 'Alarm kann nicht wiederhergestellt werden',
  cantRestoreInstantAlarmMessage:
    'Sofortalarme können nicht wiederhergestellt werden. Bei Bedarf können Sie den Chat und andere Informationen dieses Alarms ansehen. 30 Tage nach dem Löschen wird er endgültig entfernt.',
  cantSaveAlarm: 'Alarm kann nicht gespeichert werden',
  checklistTasks: '{{name}}',
  confirmDeleteTask: '{{taskName}} löschen?',
  createdAlarmFromDeepLinkMessage: 'Sie werden an "{{alarmName}}" um {{alarmTime}} am {{alarmDate}} erinnert',
  createdAlarmFromDeepLinkTitle: 'Alles bereit!',
  createdRepeatingAlarmFromDeepLinkMessage: {
    zero: 'Sie werden an "{{alarmName}}" erinnert: {{repetitionString}}',
    one: 'Sie werden an "{{alarmName}}" erinnert: {{repetitionString}} um {{alarmTime}}, ab {{alarmDate}}',
  },
  creatingLink: 'Link wird erstellt.',
  creatorTimeForBuddyAlarm: '{{timeString}} ({{remindMeAfter}})',
  deepLinkNoLongerValidMessage: 'Der Alarm wurde nicht erstellt. Der Link ist möglicherweise veraltet oder ungültig.',
  deepLinkNoLongerValidTitle: 'Hoppla!',
  defaultInstantAlarmTitleForContact: 'Nachricht von {{creatorName}}',
  defaultInstantAlarmTitleForGroup: '{{groupName}}: Nachricht von {{creatorName}}',
  deleteCategoryAlertMessage: {
    zero: '',
    one: '1 Alarm gehört zu dieser Kategorie. Wenn Sie sie löschen, hat dieser Alarm keine Kategorie mehr.',
    other:
      '{{count}} Alarme gehören zu dieser Kategorie. Wenn Sie sie löschen, haben diese Alarme keine Kategorie mehr.',
  },
  deleteSubscribedAlarm: 'Ja, löschen',
  deletedOnDate: 'Gelöscht am {{alarmDate}}',
  deletePastAlarmsOption: {
    zero: '{{option}} (0 Alarme)',
    one: '{{option}} (1 Alarm)',
    other: '{{option}} ({{count}} Alarme)',
  },
  disabledAlarm: 'Alarm {{name}} deaktiviert',
  disabledAlarmsCount: { one: '1 Alarm deaktiviert.', other: '{{count}} Alarme deaktiviert.' },
  editAlarmCategoryColorTitle: 'Farbe für {{name}} bearbeiten',
  editingPublishedAlarm: {
    one: 'Sie bearbeiten einen Alarm, den Sie über einen Link geteilt haben. {{count}} Person folgt ihm derzeit.\n\nWenn Sie den Alarm ändern, wird sie darüber benachrichtigt.',
    other:
      'Sie bearbeiten einen Alarm, den Sie über einen Link geteilt haben. {{count}} Personen folgen ihm derzeit.\n\nWenn Sie den Alarm ändern, werden sie darüber benachrichtigt.',
  },
  editingSubscribedAlarm:
    'Sie folgen diesem Alarm von {{creatorName}}. Nachdem Sie ihn bearbeitet haben, erhalten Sie keine Änderungen mehr.',
  enabledAlarmsCount: { one: '1 Alarm aktiviert.', other: '{{count}} Alarme aktiviert.' },
  enabledAndNotEnabledAlarmsCount: {
    one: '1 Alarm aktiviert. Alarme ohne künftige Termine bleiben deaktiviert.',
    other: '{{count}} Alarme aktiviert. Alarme ohne künftige Termine bleiben deaktiviert.',
  },
  eventExportedFromQuorel: '"Am {{dateString}} um {{timeString}} aus Quorel exportiert."',
  eventWillEndAt: 'Der Termin endet um {{timeString}}.',
  groupAlarmDescription:
    'Verwenden Sie einen Gruppenalarm für gemeinsame Unternehmungen wie Ausflüge, Feiern oder andere Ereignisse. Der Alarm klingelt bei allen Teilnehmern gleichzeitig, und sie können ihre Teilnahme bestätigen.',
  groupAlarmsFeatureDescription:
    'Verwenden Sie einen Gruppenalarm für gemeinsame Unternehmungen wie Ausflüge, Feiern oder andere Ereignisse. Der Alarm klingelt bei allen Teilnehmern gleichzeitig, und sie können ihre Teilnahme bestätigen.',
  groupAlarmWillRingAtSameTime: 'Alle Teilnehmer werden um {{timeString}} alarmiert.',
  hideCategoryAlertMessage: {
    zero: 'Sie können diese Kategorie künftig nicht mehr verwenden.',
    one: '1 Alarm gehört zu dieser Kategorie. Wenn Sie sie ausblenden, hat dieser Alarm keine Kategorie mehr.\n\nSie können diese Kategorie künftig nicht mehr verwenden.',
    other:
      '{{count}} Alarme gehören zu dieser Kategorie. Wenn Sie sie ausblenden, haben diese Alarme keine Kategorie mehr.\n\nSie können diese Kategorie künftig nicht mehr verwenden.',
  },
  ignoreSubscribedAlarm: 'Nein, ignorieren',
  joinedGroupAlarmFromDeepLinkMessage: 'Sie werden an "{{alarmName}}" um {{alarmTime}} am {{alarmDate}} erinnert',
  joinedRepeatingGroupAlarmFromDeepLinkMessage: {
    zero: 'Sie werden an "{{alarmName}}" erinnert: {{repetitionString}}',
    one: 'Sie werden an "{{alarmName}}" erinnert: {{repetitionString}} um {{alarmTime}}, ab {{alarmDate}}',
  },
  joinGroupAlarmDeepLinkDescription:
    'Tippen Sie auf diesen Link, um an diesem Gruppenereignis teilzunehmen: {{dateString}}',
  nMorePastAlarms: { one: '1 weiterer inaktiver Alarm', other: '{{count}} weitere inaktive Alarme' },
  noNotificationsScheduledAlarmInPast:
    'Der Alarm liegt in der Vergangenheit. Es sind keine Benachrichtigungen geplant.',
  nParticipants: { one: '1 weiterer Teilnehmer', other: '{{count}} weitere Teilnehmer' },
  nPeopleFollowingAlarm: {
    zero: 'Niemand folgt diesem Alarm.',
    one: '{{count}} Person folgt diesem Alarm.',
    other: '{{count}} Personen folgen diesem Alarm.',
  },
  numAlarms: { zero: 'Keine Alarme', one: '{{count}} Alarm', other: '{{count}} Alarme' },
  numTasks: { zero: 'Keine Aufgaben', one: '1 Aufgabe', other: '{{count}} Aufgaben' },
  numTasksWithCompleted: {
    one: '1 Aufgabe, {{completed}} erledigt',
    other: '{{count}} Aufgaben, {{completed}} erledigt',
  },
  otherSubscribersCount: {
    one: '1 weiterer Abonnent, der nicht in Ihren Kontakten ist',
    other: '{{count}} weitere Abonnenten, die nicht in Ihren Kontakten sind',
  },
  personalAlarmDescription:
    'Verwenden Sie einen persönlichen Alarm zum Aufwachen, für Ihre Medikamente oder für andere eigene Aufgaben. Auf Wunsch fügen Sie Teilnehmer hinzu: Verpassen Sie den Alarm, werden sie alarmiert und können Sie erinnern. Sie werden auch benachrichtigt, wenn Sie den Alarm als erledigt markieren.',
  personalAlarmsFeatureDescription:
    'Verwenden Sie einen persönlichen Alarm zum Aufwachen, für Ihre Medikamente oder für andere eigene Aufgaben. Auf Wunsch fügen Sie Teilnehmer hinzu: Verpassen Sie den Alarm, werden sie alarmiert und können Sie erinnern. Sie werden auch benachrichtigt, wenn Sie den Alarm als erledigt markieren.',
  preReminderShortAlert: 'Vorab-Erinnerung: {{duration}}',
  preReminderTitle: '{{alarmName}} um {{date}}',
  preReminderWillRingAt: 'Eine Vorab-Erinnerung für diesen Alarm klingelt\num {{timeString}}.',
  quickAlarmName: {
    zero: '{{minutes}} Min-Erinnerung',
    one: '{{hours}} Std-Erinnerung',
    other: '{{hours}} Std {{minutes}} Min-Erinnerung',
  },
  quickAlarmWillRingAt: 'Der Alarm klingelt um {{timeString}}.',
  recentlyDeletedAlarmFooterText: 'Dieser Alarm wurde am {{alarmDate}} gelöscht',
  respondToOneTimeAlarm: {
    zero: 'Sie wurden zum Alarm {{alarmName}} von {{alarmCreatorName}} als Empfänger hinzugefügt. Sie werden um {{alarmTimeString}} {{alarmDateString}} alarmiert',
    one: 'Sie wurden zum Alarm {{alarmName}} von {{alarmCreatorName}} als Teilnehmer hinzugefügt. Sie werden um {{alarmTimeString}} {{alarmDateString}} alarmiert',
  },
  respondToRepeatingAlarm: {
    zero: '{{alarmCreatorName}} hat Sie zum Alarm {{alarmName}} als Empfänger hinzugefügt. Sie werden um {{alarmTimeString}} {{alarmRepetitionString}} alarmiert, beginnend {{alarmDateString}}',
    one: 'Sie wurden zum Alarm {{alarmName}} von {{alarmCreatorName}} als Teilnehmer hinzugefügt. Sie werden um {{alarmTimeString}} {{alarmRepetitionString}} alarmiert, beginnend {{alarmDateString}}',
  },
  restoreAlarm: 'Alarm wiederherstellen',
  restoreAlarmConfirmation: 'Alarm wiederherstellen?',
  selectCascadingInterval:
    'Wenn Sie den Alarm nicht als erledigt markieren, werden die Teilnehmer nacheinander alarmiert. Zeit nach dem Alarm beim ersten Teilnehmer: {{firstParticipantDurationString}}, beim zweiten: {{secondParticipantDurationString}} und so weiter.',
  selectRecipientAlarmInterval: {
    zero: 'Sie werden zur selben Zeit alarmiert wie der Empfänger',
    one: 'Wenn der Empfänger den Alarm nicht als "Erledigt" markiert, werden Sie {{durationString}} nach der Alarmzeit alarmiert',
    other:
      'Wenn der Empfänger den Alarm nicht als "Erledigt" markiert, werden Sie {{durationString}} nach der Alarmzeit alarmiert',
  },
  shareAlarmDescription:
    'Sie können diesen Alarm über einen Link mit anderen teilen. Wer auf den Link tippt, erhält eine Kopie dieses Alarms auf seinem Telefon und folgt ihm von da an.',
  shareLink: 'Link teilen',
  shareParentAlarmDescription:
    'Sie folgen diesem Alarm von {{creatorName}}.\n\nAuch Sie können ihn über einen Link mit anderen teilen. Wer auf den Link tippt, erhält eine Kopie dieses Alarms auf seinem Telefon und kann ihm ebenfalls folgen.',
  sharePersonalAlarmDeepLinkDescription:
    'Tippen Sie auf diesen Link, um einen Alarm für dieses Ereignis zu erstellen: {{dateString}}.',
  showingAlarmsForDate: 'Alarme für {{date}}',
  specifyTimeInFutureForAlarm: 'Der Alarm darf nicht in der Vergangenheit liegen.',
  specifyTimeInFutureForPreReminder: 'Die Vorab-Erinnerung liegt in der Vergangenheit.',
  subscribedAlarmDeleted: '{{alarmCreatorName}} hat {{alarmName}} gelöscht. Möchten Sie Ihren Alarm löschen?',
  subscribedAlarmDeletedInAlarmDetails: '{{creatorName}} hat den eigenen Alarm gelöscht.\nIhren Alarm löschen?',
  subscribedAlarmEdited: '{{alarmCreatorName}} hat {{alarmName}} geändert. Möchten Sie Ihren Alarm aktualisieren?',
  subscribedAlarmEditedInAlarmDetails: '{{creatorName}} hat den eigenen Alarm geändert.\nIhren Alarm aktualisieren?',
  unableToCreateLink: 'Der Link kann nicht erstellt werden. {{error}}',
  unableToDeleteAlarm: 'Der Alarm kann derzeit nicht gelöscht werden. Bitte versuchen Sie es gleich noch einmal.',
  unableToExportEventToCalendar:
    'Der Termin kann nicht in den Kalender exportiert werden. Bitte stellen Sie sicher, dass Sie den Zugriff auf den Kalender erlaubt haben. Besteht das Problem weiter, schreiben Sie uns über "Einstellungen > Rückmeldung".',
  unableToShowQuickActions:
    'Die Schnellaktionen können derzeit nicht angezeigt werden. Bitte versuchen Sie es gleich noch einmal.',
  updateSubscribedAlarm: 'Ja, aktualisieren',
  viewAlarm: 'Alarm anzeigen',
  youHaveSubscribedToThisAlarm: 'Sie folgen diesem Alarm von {{creatorName}}.',
};
