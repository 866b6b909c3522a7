import type { answersTexts as english } from '../en/answers.ts';
import type { Translated } from '../TextTable.ts';

export const answersTexts: Translated<typeof english> = {
  // Answers, by the stored words
  Done: 'Fatto',
  Skip: 'Salta',
  Confirm: 'Confermare',
  Decline: 'Declinare',
  Accept: 'Accettare',
  done: 'Fatto',
  skipped: 'Salta',
  confirmed: 'Confermato',
  declined: 'declinato',
  takesPart: 'partecipa',

  // How far an alarm has come to somebody
  sent: 'inviato',
  delivered: 'consegnato',
  seen: 'visto',

  // Alarm notifications; the short ones stand below the name of the alarm
  MyAlarmNotification: '{{alarmName}} - È ora.',
  MyAlarmNotificationShort: 'È ora.',
  ParticipantCascadingAlarmNotification: '{{alarmName}} - È ora di ricordarlo a {{alarmCreatorName}}.',
  ParticipantCascadingAlarmNotificationShort: 'È ora di ricordarlo a {{alarmCreatorName}}.',
  ParticipantSimultaneousAlarmNotification: '{{alarmName}}. È ora di confermare la partecipazione.',
  ParticipantSimultaneousAlarmNotificationShort: 'È ora di confermare la partecipazione.',
  InstantAlarmNotification: '{{alarmName}}. È richiesta la tua attenzione immediata.',
  InstantAlarmNotificationShort: 'È richiesta la tua attenzione immediata.',
  MyRecipientAlarmNotification: '{{alarmName}} - È ora di ricordarlo a {{alarmRecipientName}}.',
  MyRecipientAlarmNotificationShort: 'È ora di ricordarlo a {{alarmRecipientName}}.',
  RecipientAlarmNotification: '{{alarmName}} (da {{alarmCreatorName}}) - È ora.',
  RecipientAlarmNotificationShort: 'È ora - da {{alarmCreatorName}}.',

  // Below the last notification that an iPhone holds for an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    "Questa è l'ultima notifica per questo allarme. Tenere premuta la notifica e scegliere un'azione per programmare la prossima ripetizione dell'allarme.",
  lastNotificationForOneTimeAlarm: "Questa è l'ultima notifica per questo allarme.",
  missedAt: 'Mancato alle {{timeString}}',

  // Past occurrences
  ownAlarmOccurrenceUnacknowledged: 'Nessuna risposta',
  participantAlarmOccurrenceUnacknowledged: '{{participantName}} non ha risposto',
  alarmOccurrenceDisabled: 'Disabilitato per questa volta',
  noActionAvailableForAlarmOccurrence: 'Nessuna azione disponibile per questa volta.',
  computingAlarmHistory: 'Preparazione del riepilogo della cronologia allarmi...',
  loadMoreHistory: 'Vedi altro',
  dontSeeCompleteHistory: 'Non vedi la cronologia completa?',
  dontSeeCompleteHistoryExplanation:
    "La cronologia di un allarme comincia quando l'allarme viene creato. Quanta se ne vede in una volta dipende dalla ripetizione: 30 giorni per un allarme quotidiano.\n\nSe cambi l'orario o la ripetizione di un allarme, la sua cronologia ricomincia da capo.",
  deleteAllAlarmHistoryAlertTitle: 'Elimina cronologia allarmi',
  deleteAllAlarmHistoryAlertMessage:
    'Toccare "Continua" per eliminare la cronologia di questo allarme. L\'azione non si può annullare.',

  // Answers of a group
  nConfirmed: 'Confermati: {{count}}',
  nDeclined: 'Declinati: {{count}}',
  nPending: 'In attesa: {{count}}',
  everyoneConfirmed: 'Tutti hanno confermato',
  everyoneDeclined: 'Tutti hanno declinato',

  // Details of an alarm whose time has passed
  donePersonalAlarmForCreator: 'Questo allarme è scaduto {{durationString}} fa. È contrassegnato come Fatto.',
  skippedPersonalAlarmForCreator: "Questo allarme è scaduto {{durationString}} fa. Hai saltato l'allarme.",
  acknowledgedPersonalAlarm: 'Hai contrassegnato l\'allarme come "Fatto" {{durationString}} fa.',
  skippedPersonalAlarm: "Hai saltato l'allarme {{durationString}} fa.",
  expiredPersonalAlarmForParticipant: 'Questo allarme è scaduto {{durationString}} fa. Ricordarlo a {{creatorName}}.',
  acknowledgedPersonalAlarmForParticipant:
    '{{creatorName}} ha contrassegnato l\'allarme come "Fatto" {{durationString}} fa.',
  acknowledgedExpiredPersonalAlarmForParticipant:
    'Questo allarme è scaduto {{durationString}} fa. {{creatorName}} ha contrassegnato l\'allarme come "Fatto".',
  expiredGroupAlarm: 'Questo allarme è scaduto {{durationString}} fa. Confermare la partecipazione.',
  acknowledgedGroupAlarm: 'Hai risposto "{{acknowledgedAsString}}" a questo allarme {{durationString}} fa.',
  acknowledgedExpiredGroupAlarm:
    'Questo allarme è scaduto {{durationString}} fa. Hai risposto "{{acknowledgedAsString}}".',
  expiredRecipientAlarm:
    'Questo allarme è scaduto {{durationString}} fa. Toccare "Fatto" per completare l\'allarme e avvisare {{creatorName}}.',
  acknowledgedRecipientAlarm: 'Hai contrassegnato questo allarme come "Fatto" {{durationString}} fa.',
  skippedRecipientAlarm: 'Hai saltato questo allarme {{durationString}} fa.',
  acknowledgedExpiredRecipientAlarm:
    'Questo allarme è scaduto {{durationString}} fa. Hai contrassegnato questo allarme come "Fatto".',
  skippedExpiredRecipientAlarm: 'Questo allarme è scaduto {{durationString}} fa. Hai saltato questo allarme.',
  expiredRecipientAlarmForCreator: 'Questo allarme è scaduto {{durationString}} fa. Ricordarlo a {{recipientName}}.',
  acknowledgedRecipientAlarmForCreator:
    '{{recipientName}} ha contrassegnato l\'allarme come "Fatto" {{durationString}} fa.',
  acknowledgedExpiredRecipientAlarmForCreator:
    'Questo allarme è scaduto {{durationString}} fa. {{recipientName}} ha contrassegnato l\'allarme come "Fatto".',

  // Further texts, by key
  alarmAlreadyConfirmed: 'Hai già confermato.',
  alarmAlreadyDeclined: 'Hai già declinato.',
  alarmAlreadyInSnooze: 'Riceverai un promemoria tra {{durationString}}.',
  alarmIsAccepted: 'Hai accettato {{alarmName}}.',
  alarmIsConfirmed: 'Hai confermato {{alarmName}}.',
  alarmIsDeclined: 'Hai declinato {{alarmName}}.',
  alarmIsMarkedDone: '{{alarmName}}: contrassegnato come Fatto.',
  alarmIsRejected: 'Hai rifiutato {{alarmName}}.',
  alarmRejectedByOneAnswer: "D'ora in poi {{alarmName}} non suonerà più.",
  alarmIsSkipped: 'Hai saltato {{alarmName}}.',
  alarmIsSnoozed: '{{alarmName}}: Sonnecchiare attivo.',
  alarmMarkedDone: '{{name}} ha contrassegnato l\'allarme come "Fatto".',
  alarmMarkedSkipped: "{{name}} ha saltato l'allarme.",
  alarmSummaryForHistory:
    'Risposte passate per {{alarmName}}.\nSi ripete: {{alarmRepetitionString}}\n{{previousOccurrencesString}}',
  alarmSummaryForHistoryRepetitionWeb: 'Si ripete: {{alarmRepetitionString}}',
  alarmSummaryForHistoryWeb: 'Risposte passate per {{alarmName}}',
  alreadySnoozing: 'Sonnecchiare già attivo',
  cantDeleteAlarmHistory: 'Impossibile eliminare la cronologia allarmi',
  creatorIsNotified: '{{creatorName}} riceve una notifica.',
  expiredPersonalAlarmForCreator: {
    zero: 'Questo allarme è scaduto {{durationString}} fa. Toccare "Fatto" per completare l\'allarme.',
    one: 'Questo allarme è scaduto {{durationString}} fa. Toccare "Fatto" per completare l\'allarme e avvisare i partecipanti.',
    other:
      'Questo allarme è scaduto {{durationString}} fa. Toccare "Fatto" per completare l\'allarme e avvisare i partecipanti.',
  },
  groupAlarmOccurrenceConfirmed: {
    zero: 'Confermato alle {{timeString}}',
    one: 'Confermato alle {{timeString}}, {{dateString}}',
  },
  groupAlarmOccurrenceDeclined: {
    zero: 'Declinato alle {{timeString}}',
    one: 'Declinato alle {{timeString}}, {{dateString}}',
  },
  markAlarmDoneInAdvanceMessageOneTimeAlarm:
    'Se contrassegni ora l\'allarme come "Fatto", non suonerà a quest\'ora: {{dateTimeString}}.',
  markAlarmDoneInAdvanceMessageRepeatingAlarm:
    'Se contrassegni ora l\'allarme come "Fatto", non suonerà a quest\'ora: {{dateTimeString}}.',
  markAlarmUndone: 'Hai contrassegnato questo allarme come "Fatto" {{durationString}} fa. Annullare?',
  markAlarmUnskipped: 'Hai saltato questo allarme {{durationString}} fa. Annullare?',
  nMissedOccurrencesOfAlarmInLastNDays: {
    zero: 'Ancora nessuna cronologia allarmi',
    one: 'Mancati: {{missedAlarmOccurrences}} su {{count}}',
    other: 'Mancati: {{missedAlarmOccurrences}} degli ultimi {{count}}',
  },
  ownAlarmOccurrenceDone: {
    zero: 'Contrassegnato come Fatto alle {{timeString}}',
    one: 'Contrassegnato come Fatto alle {{timeString}}, {{dateString}}',
  },
  ownAlarmOccurrenceSkipped: {
    zero: 'Saltato alle {{timeString}}',
    one: 'Saltato alle {{timeString}}, {{dateString}}',
  },
  participantAlarmOccurrenceDone: {
    zero: 'Contrassegnato come Fatto da {{participantName}} alle {{timeString}}',
    one: 'Contrassegnato come Fatto da {{participantName}} alle {{timeString}}, {{dateString}}',
  },
  participantAlarmOccurrenceSkipped: {
    zero: 'Saltato da {{participantName}} alle {{timeString}}',
    one: 'Saltato da {{participantName}} alle {{timeString}}, {{dateString}}',
  },
  participantsAreNotified: 'I partecipanti ricevono una notifica.',
  skipAlarmInAdvanceMessageOneTimeAlarm: "Se salti ora l'allarme, non suonerà a quest'ora: {{dateTimeString}}.",
  skipAlarmInAdvanceMessageRepeatingAlarm: "Se salti ora l'allarme, non suonerà a quest'ora: {{dateTimeString}}.",
  skippedExpiredRecipientAlarmForCreator:
    "Questo allarme è scaduto {{durationString}} fa. {{recipientName}} ha saltato l'allarme.",
  snoozing: '{{timeString}}',
  unableToMarkAlarmDone:
    "Impossibile contrassegnare l'allarme come Fatto in questo momento. Riprovare tra qualche istante.",
  unableToMarkAlarmUndone:
    'Impossibile togliere il contrassegno Fatto in questo momento. Riprovare tra qualche istante.',
  unableToMarkAlarmUnskipped:
    "Impossibile ripristinare l'allarme saltato in questo momento. Riprovare tra qualche istante.",
  unableToSetAlarmResponse: 'Impossibile salvare la risposta in questo momento. Riprovare tra qualche istante.',
  unableToSetGroupAlarmResponse:
    "Impossibile {{response}} l'allarme di gruppo in questo momento. Riprovare tra qualche istante.",
  unableToSkipAlarm: "Impossibile saltare l'allarme in questo momento. Riprovare tra qualche istante.",
  unableToSnoozeAlarm: "Impossibile attivare Sonnecchiare per l'allarme.",
  unableToStopSnoozeForAlarm: "Impossibile interrompere Sonnecchiare per l'allarme.",
};
