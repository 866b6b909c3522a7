import type { answersTexts as english } from '../en/answers.ts';
import type { Translated } from '../TextTable.ts';

export const answersTexts: Translated<typeof english> = {
  // Answers, by the stored words
  Done: 'Hecho',
  Skip: 'Saltar',
  Confirm: 'Confirmar',
  Decline: 'Rechazar',
  Accept: 'Aceptar',
  done: 'Hecho',
  skipped: 'Saltado',
  confirmed: 'Confirmado',
  declined: 'Rechazado',
  takesPart: 'participa',

  // How far an alarm has come to somebody
  sent: 'enviada',
  delivered: 'entregada',
  seen: 'vista',

  // Alarm notifications; the short ones stand below the name of the alarm
  MyAlarmNotification: '{{alarmName}} - Es la hora.',
  MyAlarmNotificationShort: 'Es la hora.',
  ParticipantCascadingAlarmNotification: '{{alarmName}} - Es hora de recordárselo a {{alarmCreatorName}}.',
  ParticipantCascadingAlarmNotificationShort: 'Es hora de recordárselo a {{alarmCreatorName}}.',
  ParticipantSimultaneousAlarmNotification: '{{alarmName}}. Es hora de confirmar tu participación.',
  ParticipantSimultaneousAlarmNotificationShort: 'Es hora de confirmar tu participación.',
  InstantAlarmNotification: '{{alarmName}}. Se requiere tu atención inmediata.',
  InstantAlarmNotificationShort: 'Se requiere tu atención inmediata.',
  MyRecipientAlarmNotification: '{{alarmName}} - Es hora de recordárselo a {{alarmRecipientName}}.',
  MyRecipientAlarmNotificationShort: 'Es hora de recordárselo a {{alarmRecipientName}}.',
  RecipientAlarmNotification: '{{alarmName}} (de {{alarmCreatorName}}) - Es la hora.',
  RecipientAlarmNotificationShort: 'Es la hora - de {{alarmCreatorName}}.',

  // Below the last notification that an iPhone holds for an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    'Esta es la última notificación de esta alarma. Mantenla pulsada y elige una acción para programar la próxima repetición de la alarma.',
  lastNotificationForOneTimeAlarm: 'Esta es la última notificación de esta alarma.',
  missedAt: 'Perdida a las {{timeString}}',

  // Past occurrences
  ownAlarmOccurrenceUnacknowledged: 'Sin respuesta',
  participantAlarmOccurrenceUnacknowledged: '{{participantName}} no ha respondido',
  alarmOccurrenceDisabled: 'Desactivada esta vez',
  noActionAvailableForAlarmOccurrence: 'No hay acciones disponibles para esta vez.',
  computingAlarmHistory: 'Preparando el resumen del historial de alarmas...',
  loadMoreHistory: 'Ver más',
  dontSeeCompleteHistory: '¿No ve la historia completa?',
  dontSeeCompleteHistoryExplanation:
    'El historial de una alarma empieza cuando se crea. Cuánto se muestra de una vez depende de la repetición: 30 días si la alarma es diaria.\n\nSi cambias la hora o la repetición de una alarma, su historial vuelve a empezar.',
  deleteAllAlarmHistoryAlertTitle: 'Borrar historial de alarmas',
  deleteAllAlarmHistoryAlertMessage:
    'Pulsa "Continuar" para borrar el historial de esta alarma. Esta acción no se puede deshacer.',

  // Answers of a group
  nConfirmed: '{{count}} Confirmado',
  nDeclined: '{{count}} Rechazado',
  nPending: '{{count}} Pendiente',
  everyoneConfirmed: 'Todos han confirmado',
  everyoneDeclined: 'Todos han rechazado',

  // Details of an alarm whose time has passed
  donePersonalAlarmForCreator: 'Esta alarma venció hace {{durationString}}. Está marcada como Hecho.',
  skippedPersonalAlarmForCreator: 'Esta alarma venció hace {{durationString}}. La has saltado.',
  acknowledgedPersonalAlarm: 'Marcaste la alarma como "Hecho" hace {{durationString}}.',
  skippedPersonalAlarm: 'Saltaste la alarma hace {{durationString}}.',
  expiredPersonalAlarmForParticipant: 'Esta alarma venció hace {{durationString}}. Recuérdasela a {{creatorName}}.',
  acknowledgedPersonalAlarmForParticipant: '{{creatorName}} marcó la alarma como "Hecho" hace {{durationString}}.',
  acknowledgedExpiredPersonalAlarmForParticipant:
    'Esta alarma venció hace {{durationString}}. {{creatorName}} la marcó como "Hecho".',
  expiredGroupAlarm: 'Esta alarma venció hace {{durationString}}. Confirma tu participación.',
  acknowledgedGroupAlarm: 'Respondiste "{{acknowledgedAsString}}" a esta alarma hace {{durationString}}.',
  acknowledgedExpiredGroupAlarm: 'Esta alarma venció hace {{durationString}}. Respondiste "{{acknowledgedAsString}}".',
  expiredRecipientAlarm:
    'Esta alarma venció hace {{durationString}}. Pulsa "Hecho" para completarla y avisar a {{creatorName}}.',
  acknowledgedRecipientAlarm: 'Marcaste esta alarma como "Hecho" hace {{durationString}}.',
  skippedRecipientAlarm: 'Saltaste esta alarma hace {{durationString}}.',
  acknowledgedExpiredRecipientAlarm: 'Esta alarma venció hace {{durationString}}. La marcaste como "Hecho".',
  skippedExpiredRecipientAlarm: 'Esta alarma venció hace {{durationString}}. La saltaste.',
  expiredRecipientAlarmForCreator: 'Esta alarma venció hace {{durationString}}. Recuérdasela a {{recipientName}}.',
  acknowledgedRecipientAlarmForCreator: '{{recipientName}} marcó la alarma como "Hecho" hace {{durationString}}.',
  acknowledgedExpiredRecipientAlarmForCreator:
    'Esta alarma venció hace {{durationString}}. {{recipientName}} la marcó como "Hecho".',

  // Further texts, by key
  alarmAlreadyConfirmed: 'Ya has confirmado.',
  alarmAlreadyDeclined: 'Ya has rechazado.',
  alarmAlreadyInSnooze: 'Te lo recordaremos en {{durationString}}.',
  alarmIsAccepted: 'Has aceptado {{alarmName}}.',
  alarmIsConfirmed: 'Has confirmado {{alarmName}}.',
  alarmIsDeclined: 'Has rechazado {{alarmName}}.',
  alarmIsMarkedDone: '{{alarmName}} se ha marcado como Hecho.',
  alarmIsRejected: 'Has rechazado {{alarmName}}.',
  alarmRejectedByOneAnswer: 'A partir de ahora, {{alarmName}} ya no llamará.',
  alarmIsSkipped: 'Has saltado {{alarmName}}.',
  alarmIsSnoozed: 'Has pospuesto {{alarmName}}.',
  alarmMarkedDone: '{{name}} ha marcado la alarma como "Hecho".',
  alarmMarkedSkipped: '{{name}} ha saltado la alarma.',
  alarmSummaryForHistory:
    'Respuestas anteriores a {{alarmName}}.\nSe repite: {{alarmRepetitionString}}\n{{previousOccurrencesString}}',
  alarmSummaryForHistoryRepetitionWeb: 'Se repite: {{alarmRepetitionString}}',
  alarmSummaryForHistoryWeb: 'Respuestas anteriores a {{alarmName}}',
  alreadySnoozing: 'Ya está pospuesta',
  cantDeleteAlarmHistory: 'No se puede borrar el historial de alarmas',
  creatorIsNotified: 'Se avisará a {{creatorName}}.',
  expiredPersonalAlarmForCreator: {
    zero: 'Esta alarma venció hace {{durationString}}. Pulsa "Hecho" para completarla.',
    one: 'Esta alarma venció hace {{durationString}}. Pulsa "Hecho" para completarla y avisar a los participantes.',
    other: 'Esta alarma venció hace {{durationString}}. Pulsa "Hecho" para completarla y avisar a los participantes.',
  },
  groupAlarmOccurrenceConfirmed: {
    zero: 'Confirmado a las {{timeString}}',
    one: 'Confirmado a las {{timeString}} el {{dateString}}',
  },
  groupAlarmOccurrenceDeclined: {
    zero: 'Rechazado a las {{timeString}}',
    one: 'Rechazado a las {{timeString}} el {{dateString}}',
  },
  markAlarmDoneInAdvanceMessageOneTimeAlarm:
    'La alarma del {{dateTimeString}} no llamará si la marcas como "Hecho" ahora.',
  markAlarmDoneInAdvanceMessageRepeatingAlarm:
    'La alarma del {{dateTimeString}} no llamará si la marcas como "Hecho" ahora.',
  markAlarmUndone: 'Marcaste esta alarma como "Hecho" hace {{durationString}}. ¿Deshacer?',
  markAlarmUnskipped: 'Saltaste esta alarma hace {{durationString}}. ¿Deshacer?',
  nMissedOccurrencesOfAlarmInLastNDays: {
    zero: 'Aún no hay historial de alarmas',
    one: 'Perdidas: {{missedAlarmOccurrences}} de {{count}}',
    other: 'Perdidas: {{missedAlarmOccurrences}} de las últimas {{count}}',
  },
  ownAlarmOccurrenceDone: {
    zero: 'Marcada como Hecho a las {{timeString}}',
    one: 'Marcada como Hecho a las {{timeString}} el {{dateString}}',
  },
  ownAlarmOccurrenceSkipped: {
    zero: 'Saltada a las {{timeString}}',
    one: 'Saltada a las {{timeString}} el {{dateString}}',
  },
  participantAlarmOccurrenceDone: {
    zero: '{{participantName}} la marcó como Hecho a las {{timeString}}',
    one: '{{participantName}} la marcó como Hecho a las {{timeString}} el {{dateString}}',
  },
  participantAlarmOccurrenceSkipped: {
    zero: '{{participantName}} la saltó a las {{timeString}}',
    one: '{{participantName}} la saltó a las {{timeString}} el {{dateString}}',
  },
  participantsAreNotified: 'Se avisará a los participantes.',
  skipAlarmInAdvanceMessageOneTimeAlarm: 'La alarma del {{dateTimeString}} no llamará si la saltas ahora.',
  skipAlarmInAdvanceMessageRepeatingAlarm: 'La alarma del {{dateTimeString}} no llamará si la saltas ahora.',
  skippedExpiredRecipientAlarmForCreator: 'Esta alarma venció hace {{durationString}}. {{recipientName}} la saltó.',
  snoozing: '{{timeString}}',
  unableToMarkAlarmDone:
    'No se puede marcar la alarma como Hecho en este momento. Inténtalo de nuevo en unos instantes.',
  unableToMarkAlarmUndone:
    'No se puede quitar la marca de Hecho en este momento. Inténtalo de nuevo en unos instantes.',
  unableToMarkAlarmUnskipped:
    'No se puede deshacer el salto de la alarma en este momento. Inténtalo de nuevo en unos instantes.',
  unableToSetAlarmResponse: 'No se puede guardar tu respuesta en este momento. Inténtalo de nuevo en unos instantes.',
  unableToSetGroupAlarmResponse:
    'No es posible {{response}} la alarma de grupo en este momento. Inténtalo de nuevo en unos instantes.',
  unableToSkipAlarm: 'No se puede saltar la alarma en este momento. Inténtalo de nuevo en unos instantes.',
  unableToSnoozeAlarm: 'No se puede posponer la alarma.',
  unableToStopSnoozeForAlarm: 'No se puede dejar de posponer la alarma.',
};
