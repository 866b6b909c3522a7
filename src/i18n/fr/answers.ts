import type { answersTexts as english } from '../en/answers.ts';
import type { Translated } from '../TextTable.ts';

export const answersTexts: Translated<typeof english> = {
  // Answers, by the stored words
  Done: 'Terminé',
  Skip: 'Passer',
  Confirm: 'Confirmer',
  Decline: 'Refuser',
  Accept: 'Accepter',
  done: 'Terminé',
  skipped: 'Passé',
  confirmed: 'Confirmer',
  declined: 'refusé',
  takesPart: 'participe',

  // How far an alarm has come to somebody
  sent: 'envoyée',
  delivered: 'reçue',
  seen: 'vue',

  // Alarm notifications; the short ones stand below the name of the alarm
  MyAlarmNotification: "{{alarmName}} - C'est l'heure.",
  MyAlarmNotificationShort: "C'est l'heure.",
  ParticipantCascadingAlarmNotification: "{{alarmName}} - C'est l'heure de faire un rappel à {{alarmCreatorName}}.",
  ParticipantCascadingAlarmNotificationShort: "C'est l'heure de faire un rappel à {{alarmCreatorName}}.",
  ParticipantSimultaneousAlarmNotification: "{{alarmName}}. C'est l'heure de confirmer votre participation.",
  ParticipantSimultaneousAlarmNotificationShort: "C'est l'heure de confirmer votre participation.",
  InstantAlarmNotification: '{{alarmName}}. Votre attention immédiate est demandée.',
  InstantAlarmNotificationShort: 'Votre attention immédiate est demandée.',
  MyRecipientAlarmNotification: "{{alarmName}} - C'est l'heure de faire un rappel à {{alarmRecipientName}}.",
  MyRecipientAlarmNotificationShort: "C'est l'heure de faire un rappel à {{alarmRecipientName}}.",
  RecipientAlarmNotification: "{{alarmName}} (de {{alarmCreatorName}}) - C'est l'heure.",
  RecipientAlarmNotificationShort: "C'est l'heure - de {{alarmCreatorName}}.",

  // Below the last notification that an iPhone holds for an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    'Ceci est la dernière notification pour cette alarme. Appuyez longuement sur cette notification et choisissez une action pour prévoir la prochaine occurrence de cette alarme.',
  lastNotificationForOneTimeAlarm: 'Ceci est la dernière notification pour cette alarme.',
  missedAt: 'Manquée à {{timeString}}',

  // Past occurrences
  ownAlarmOccurrenceUnacknowledged: 'Sans réponse',
  participantAlarmOccurrenceUnacknowledged: "{{participantName}} n'a pas répondu",
  alarmOccurrenceDisabled: 'Désactivée pour cette occurrence',
  noActionAvailableForAlarmOccurrence: 'Aucune action disponible pour cette occurrence.',
  computingAlarmHistory: "Calcul du résumé de l'historique de l'alarme...",
  loadMoreHistory: 'Voir plus',
  dontSeeCompleteHistory: "L'historique n'est pas complet ?",
  dontSeeCompleteHistoryExplanation:
    "L'historique d'une alarme commence à sa création. La partie affichée dépend de la répétition : 30 jours pour une alarme quotidienne.\n\nSi vous changez l'heure ou la répétition d'une alarme, son historique recommence à zéro.",
  deleteAllAlarmHistoryAlertTitle: "Supprimer l'historique de l'alarme",
  deleteAllAlarmHistoryAlertMessage:
    'Appuyez sur "Continuer" pour supprimer l\'historique de cette alarme. Cette action est irréversible.',

  // Answers of a group
  nConfirmed: '{{count}} confirmé(s)',
  nDeclined: '{{count}} refusé(s)',
  nPending: '{{count}} en attente',
  everyoneConfirmed: 'Tout le monde a confirmé',
  everyoneDeclined: 'Tout le monde a refusé',

  // Details of an alarm whose time has passed
  donePersonalAlarmForCreator: 'Cette alarme a expiré il y a {{durationString}}. Elle est marquée Terminé.',
  skippedPersonalAlarmForCreator: "Cette alarme a expiré il y a {{durationString}}. Vous avez passé l'alarme.",
  acknowledgedPersonalAlarm: 'Vous avez marqué l\'alarme "Terminé" il y a {{durationString}}.',
  skippedPersonalAlarm: "Vous avez passé l'alarme il y a {{durationString}}.",
  expiredPersonalAlarmForParticipant:
    'Cette alarme a expiré il y a {{durationString}}. Veuillez faire un rappel à {{creatorName}}.',
  acknowledgedPersonalAlarmForParticipant: '{{creatorName}} a marqué l\'alarme "Terminé" il y a {{durationString}}.',
  acknowledgedExpiredPersonalAlarmForParticipant:
    'Cette alarme a expiré il y a {{durationString}}. {{creatorName}} a marqué l\'alarme "Terminé".',
  expiredGroupAlarm: 'Cette alarme a expiré il y a {{durationString}}. Veuillez confirmer votre participation.',
  acknowledgedGroupAlarm: 'Vous avez répondu "{{acknowledgedAsString}}" à cette alarme il y a {{durationString}}.',
  acknowledgedExpiredGroupAlarm:
    'Cette alarme a expiré il y a {{durationString}}. Vous avez répondu "{{acknowledgedAsString}}".',
  expiredRecipientAlarm:
    'Cette alarme a expiré il y a {{durationString}}. Appuyez sur "Terminé" pour terminer l\'alarme et informer {{creatorName}}.',
  acknowledgedRecipientAlarm: 'Vous avez marqué cette alarme "Terminé" il y a {{durationString}}.',
  skippedRecipientAlarm: 'Vous avez passé cette alarme il y a {{durationString}}.',
  acknowledgedExpiredRecipientAlarm:
    'Cette alarme a expiré il y a {{durationString}}. Vous avez marqué cette alarme "Terminé".',
  skippedExpiredRecipientAlarm: 'Cette alarme a expiré il y a {{durationString}}. Vous avez passé cette alarme.',
  expiredRecipientAlarmForCreator:
    'Cette alarme a expiré il y a {{durationString}}. Veuillez faire un rappel à {{recipientName}}.',
  acknowledgedRecipientAlarmForCreator: '{{recipientName}} a marqué l\'alarme "Terminé" il y a {{durationString}}.',
  acknowledgedExpiredRecipientAlarmForCreator:
    'Cette alarme a expiré il y a {{durationString}}. {{recipientName}} a marqué l\'alarme "Terminé".',

  // Further texts, by key
  alarmAlreadyConfirmed: 'Vous avez déjà confirmé.',
  alarmAlreadyDeclined: 'Vous avez déjà refusé.',
  alarmAlreadyInSnooze: 'Un rappel sonnera dans {{durationString}}.',
  alarmIsAccepted: '{{alarmName}} est acceptée.',
  alarmIsConfirmed: '{{alarmName}} est confirmée.',
  alarmIsDeclined: '{{alarmName}} est refusée.',
  alarmIsMarkedDone: '{{alarmName}} est marquée Terminé.',
  alarmIsRejected: '{{alarmName}} est rejetée.',
  alarmRejectedByOneAnswer: 'Désormais, {{alarmName}} ne sonnera plus.',
  alarmIsSkipped: '{{alarmName}} est passée.',
  alarmIsSnoozed: '{{alarmName}} est Rétardée.',
  alarmMarkedDone: '{{name}} a marqué l\'alarme "Terminé".',
  alarmMarkedSkipped: "{{name}} a passé l'alarme.",
  alarmSummaryForHistory:
    'Réponses passées pour {{alarmName}}.\nRépétition : {{alarmRepetitionString}}\n{{previousOccurrencesString}}',
  alarmSummaryForHistoryRepetitionWeb: 'Répétition : {{alarmRepetitionString}}',
  alarmSummaryForHistoryWeb: 'Réponses passées pour {{alarmName}}',
  alreadySnoozing: 'Alarme déjà Rétardée',
  cantDeleteAlarmHistory: "Impossible de supprimer l'historique de l'alarme",
  creatorIsNotified: '{{creatorName}} en est informé.',
  expiredPersonalAlarmForCreator: {
    zero: 'Cette alarme a expiré il y a {{durationString}}. Appuyez sur "Terminé" pour terminer l\'alarme.',
    one: 'Cette alarme a expiré il y a {{durationString}}. Appuyez sur "Terminé" pour terminer l\'alarme et informer les participants.',
    other:
      'Cette alarme a expiré il y a {{durationString}}. Appuyez sur "Terminé" pour terminer l\'alarme et informer les participants.',
  },
  groupAlarmOccurrenceConfirmed: {
    zero: 'Confirmée à {{timeString}}',
    one: 'Confirmée à {{timeString}} le {{dateString}}',
  },
  groupAlarmOccurrenceDeclined: { zero: 'Refusée à {{timeString}}', one: 'Refusée à {{timeString}} le {{dateString}}' },
  markAlarmDoneInAdvanceMessageOneTimeAlarm:
    'L\'alarme ne sonnera pas le {{dateTimeString}} si vous la marquez "Terminé" maintenant.',
  markAlarmDoneInAdvanceMessageRepeatingAlarm:
    'L\'alarme ne sonnera pas le {{dateTimeString}} si vous la marquez "Terminé" maintenant.',
  markAlarmUndone: "Vous avez marqué cette alarme 'Terminé' il y a {{durationString}}. Annuler ?",
  markAlarmUnskipped: 'Vous avez passé cette alarme il y a {{durationString}}. Annuler ?',
  nMissedOccurrencesOfAlarmInLastNDays: {
    zero: "Pas encore d'historique d'alarme",
    one: 'Manquées récemment : {{missedAlarmOccurrences}} sur {{count}}',
    other: 'Manquées récemment : {{missedAlarmOccurrences}} sur {{count}}',
  },
  ownAlarmOccurrenceDone: {
    zero: 'Marquée Terminé à {{timeString}}',
    one: 'Marquée Terminé à {{timeString}} le {{dateString}}',
  },
  ownAlarmOccurrenceSkipped: { zero: 'Passée à {{timeString}}', one: 'Passée à {{timeString}} le {{dateString}}' },
  participantAlarmOccurrenceDone: {
    zero: 'Marquée Terminé par {{participantName}} à {{timeString}}',
    one: 'Marquée Terminé par {{participantName}} à {{timeString}} le {{dateString}}',
  },
  participantAlarmOccurrenceSkipped: {
    zero: 'Passée par {{participantName}} à {{timeString}}',
    one: 'Passée par {{participantName}} à {{timeString}} le {{dateString}}',
  },
  participantsAreNotified: 'Les participants en sont informés.',
  skipAlarmInAdvanceMessageOneTimeAlarm: "L'alarme ne sonnera pas le {{dateTimeString}} si vous la passez maintenant.",
  skipAlarmInAdvanceMessageRepeatingAlarm:
    "L'alarme ne sonnera pas le {{dateTimeString}} si vous la passez maintenant.",
  skippedExpiredRecipientAlarmForCreator:
    "Cette alarme a expiré il y a {{durationString}}. {{recipientName}} a passé l'alarme.",
  snoozing: '{{timeString}}',
  unableToMarkAlarmDone:
    "Impossible de marquer l'alarme Terminé pour le moment. Veuillez réessayer dans quelques instants.",
  unableToMarkAlarmUndone:
    "Impossible de marquer l'alarme comme non terminée pour le moment. Veuillez réessayer dans quelques instants.",
  unableToMarkAlarmUnskipped:
    "Impossible de marquer l'alarme comme non passée pour le moment. Veuillez réessayer dans quelques instants.",
  unableToSetAlarmResponse:
    "Impossible d'enregistrer votre réponse pour le moment. Veuillez réessayer dans quelques instants.",
  unableToSetGroupAlarmResponse:
    "Impossible de {{response}} l'alarme de groupe pour le moment. Veuillez réessayer dans quelques instants.",
  unableToSkipAlarm: "Impossible de passer l'alarme pour le moment. Veuillez réessayer dans quelques instants.",
  unableToSnoozeAlarm: "Impossible de Rétarder l'alarme.",
  unableToStopSnoozeForAlarm: "Impossible d'arrêter de Rétarder l'alarme.",
};
