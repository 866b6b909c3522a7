import type { answersTexts as english } from '../en/answers.ts';
import type { Translated } from '../TextTable.ts';

export const answersTexts: Translated<typeof english> = {
  // Answers, by the stored words
  Done: 'Feito',
  Skip: 'Saltar',
  Confirm: 'Confirmar',
  Decline: 'Recusar',
  Accept: 'Aceitar',
  done: 'Feito',
  skipped: 'Ignorado',
  confirmed: 'confirmado',
  declined: 'recusado',
  takesPart: 'participa',

  // How far an alarm has come to somebody
  sent: 'enviado',
  delivered: 'entregue',
  seen: 'visto',

  // Alarm notifications; the short ones stand below the name of the alarm
  MyAlarmNotification: '{{alarmName}} - Está na hora.',
  MyAlarmNotificationShort: 'Está na hora.',
  ParticipantCascadingAlarmNotification: '{{alarmName}} - Está na hora de lembrar {{alarmCreatorName}}.',
  ParticipantCascadingAlarmNotificationShort: 'Está na hora de lembrar {{alarmCreatorName}}.',
  ParticipantSimultaneousAlarmNotification: '{{alarmName}}. Está na hora de confirmar a sua participação.',
  ParticipantSimultaneousAlarmNotificationShort: 'Está na hora de confirmar a sua participação.',
  InstantAlarmNotification: '{{alarmName}}. É pedida a sua atenção imediata.',
  InstantAlarmNotificationShort: 'É pedida a sua atenção imediata.',
  MyRecipientAlarmNotification: '{{alarmName}} - Está na hora de lembrar {{alarmRecipientName}}.',
  MyRecipientAlarmNotificationShort: 'Está na hora de lembrar {{alarmRecipientName}}.',
  RecipientAlarmNotification: '{{alarmName}} (de {{alarmCreatorName}}) - Está na hora.',
  RecipientAlarmNotificationShort: 'Está na hora - de {{alarmCreatorName}}.',

  // Below the last notification that an iPhone holds for an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    'Esta é a última notificação deste alarme. Mantenha-a premida e responda para agendar a próxima ocorrência do alarme.',
  lastNotificationForOneTimeAlarm: 'Esta é a última notificação deste alarme.',
  missedAt: 'Perdido às {{timeString}}',

  // Past occurrences
  ownAlarmOccurrenceUnacknowledged: 'Sem resposta',
  participantAlarmOccurrenceUnacknowledged: '{{participantName}} não respondeu',
  alarmOccurrenceDisabled: 'Desativado nesta ocorrência',
  noActionAvailableForAlarmOccurrence: 'Não há ações disponíveis para esta ocorrência.',
  computingAlarmHistory: 'A calcular o resumo do histórico do alarme...',
  loadMoreHistory: 'Ver mais',
  dontSeeCompleteHistory: 'Não vê o histórico completo?',
  dontSeeCompleteHistoryExplanation:
    'O histórico de um alarme começa quando o alarme é criado. A parte mostrada de cada vez depende da repetição: 30 dias para um alarme diário.\n\nSe alterar a hora ou a repetição de um alarme, o histórico recomeça.',
  deleteAllAlarmHistoryAlertTitle: 'Eliminar histórico do alarme',
  deleteAllAlarmHistoryAlertMessage:
    'Toque em "Continuar" para eliminar o histórico deste alarme. Esta ação não pode ser anulada.',

  // Answers of a group
  nConfirmed: 'Confirmados: {{count}}',
  nDeclined: 'Recusados: {{count}}',
  nPending: 'Pendentes: {{count}}',
  everyoneConfirmed: 'Todos confirmaram',
  everyoneDeclined: 'Todos recusaram',

  // Details of an alarm whose time has passed
  donePersonalAlarmForCreator: 'Este alarme expirou há {{durationString}}. O alarme está marcado como feito.',
  skippedPersonalAlarmForCreator: 'Este alarme expirou há {{durationString}}. Saltou o alarme.',
  acknowledgedPersonalAlarm: 'Marcou o alarme como "Feito" há {{durationString}}.',
  skippedPersonalAlarm: 'Saltou o alarme há {{durationString}}.',
  expiredPersonalAlarmForParticipant: 'Este alarme expirou há {{durationString}}. Por favor, lembre {{creatorName}}.',
  acknowledgedPersonalAlarmForParticipant: '{{creatorName}} marcou o alarme como "Feito" há {{durationString}}.',
  acknowledgedExpiredPersonalAlarmForParticipant:
    'Este alarme expirou há {{durationString}}. {{creatorName}} marcou o alarme como "Feito".',
  expiredGroupAlarm: 'Este alarme expirou há {{durationString}}. Confirme a sua participação.',
  acknowledgedGroupAlarm: 'Marcou este alarme como {{acknowledgedAsString}} há {{durationString}}.',
  acknowledgedExpiredGroupAlarm:
    'Este alarme expirou há {{durationString}}. Marcou este alarme como {{acknowledgedAsString}}.',
  expiredRecipientAlarm:
    'Este alarme expirou há {{durationString}}. Toque em "Feito" para concluir o alarme e avisar {{creatorName}}.',
  acknowledgedRecipientAlarm: 'Marcou este alarme como "Feito" há {{durationString}}.',
  skippedRecipientAlarm: 'Saltou este alarme há {{durationString}}.',
  acknowledgedExpiredRecipientAlarm: 'Este alarme expirou há {{durationString}}. Marcou este alarme como "Feito".',
  skippedExpiredRecipientAlarm: 'Este alarme expirou há {{durationString}}. Saltou este alarme.',
  expiredRecipientAlarmForCreator: 'Este alarme expirou há {{durationString}}. Por favor, lembre {{recipientName}}.',
  acknowledgedRecipientAlarmForCreator: '{{recipientName}} marcou o alarme como "Feito" há {{durationString}}.',
  acknowledgedExpiredRecipientAlarmForCreator:
    'Este alarme expirou há {{durationString}}. {{recipientName}} marcou o alarme como "Feito".',

  // Further texts, by key
  alarmAlreadyConfirmed: 'Já confirmou.',
  alarmAlreadyDeclined: 'Já recusou.',
  alarmAlreadyInSnooze: 'Será lembrado daqui a {{durationString}}.',
  alarmIsAccepted: '{{alarmName}} foi aceite.',
  alarmIsConfirmed: '{{alarmName}} foi confirmado.',
  alarmIsDeclined: '{{alarmName}} foi recusado.',
  alarmIsMarkedDone: '{{alarmName}} foi marcado como feito.',
  alarmIsRejected: '{{alarmName}} foi recusado.',
  alarmRejectedByOneAnswer: 'A partir de agora, {{alarmName}} deixa de tocar.',
  alarmIsSkipped: '{{alarmName}} foi ignorado.',
  alarmIsSnoozed: '{{alarmName}} foi adiado.',
  alarmMarkedDone: '{{name}} marcou o alarme como "Feito".',
  alarmMarkedSkipped: '{{name}} saltou o alarme.',
  alarmSummaryForHistory:
    'Respostas anteriores a {{alarmName}}.\nRepetição: {{alarmRepetitionString}}\n{{previousOccurrencesString}}',
  alarmSummaryForHistoryRepetitionWeb: 'Repetição: {{alarmRepetitionString}}',
  alarmSummaryForHistoryWeb: 'Respostas anteriores a {{alarmName}}',
  alreadySnoozing: 'Já está em snooze',
  cantDeleteAlarmHistory: 'Não é possível eliminar o histórico do alarme',
  creatorIsNotified: '{{creatorName}} foi avisado(a).',
  expiredPersonalAlarmForCreator: {
    zero: 'Este alarme expirou há {{durationString}}. Toque em "Feito" para concluir o alarme.',
    one: 'Este alarme expirou há {{durationString}}. Toque em "Feito" para concluir o alarme e avisar os participantes.',
    other:
      'Este alarme expirou há {{durationString}}. Toque em "Feito" para concluir o alarme e avisar os participantes.',
  },
  groupAlarmOccurrenceConfirmed: {
    zero: 'Confirmado às {{timeString}}',
    one: 'Confirmado às {{timeString}} em {{dateString}}',
  },
  groupAlarmOccurrenceDeclined: {
    zero: 'Recusado às {{timeString}}',
    one: 'Recusado às {{timeString}} em {{dateString}}',
  },
  markAlarmDoneInAdvanceMessageOneTimeAlarm:
    'O alarme não vai tocar em {{dateTimeString}} se o marcar agora como "Feito".',
  markAlarmDoneInAdvanceMessageRepeatingAlarm:
    'O alarme não vai tocar em {{dateTimeString}} se o marcar agora como "Feito".',
  markAlarmUndone: 'Marcou este alarme como "Feito" há {{durationString}}. Anular?',
  markAlarmUnskipped: 'Saltou este alarme há {{durationString}}. Anular?',
  nMissedOccurrencesOfAlarmInLastNDays: {
    zero: 'Ainda sem histórico do alarme',
    one: 'Perdidos: {{missedAlarmOccurrences}} de {{count}}',
    other: 'Perdidos: {{missedAlarmOccurrences}} dos últimos {{count}}',
  },
  ownAlarmOccurrenceDone: {
    zero: 'Marcado como feito às {{timeString}}',
    one: 'Marcado como feito às {{timeString}} em {{dateString}}',
  },
  ownAlarmOccurrenceSkipped: {
    zero: 'Ignorado às {{timeString}}',
    one: 'Ignorado às {{timeString}} em {{dateString}}',
  },
  participantAlarmOccurrenceDone: {
    zero: 'Marcado como feito por {{participantName}} às {{timeString}}',
    one: 'Marcado como feito por {{participantName}} às {{timeString}} em {{dateString}}',
  },
  participantAlarmOccurrenceSkipped: {
    zero: 'Ignorado por {{participantName}} às {{timeString}}',
    one: 'Ignorado por {{participantName}} às {{timeString}} em {{dateString}}',
  },
  participantsAreNotified: 'Os participantes foram avisados.',
  skipAlarmInAdvanceMessageOneTimeAlarm: 'O alarme não vai tocar em {{dateTimeString}} se o saltar agora.',
  skipAlarmInAdvanceMessageRepeatingAlarm: 'O alarme não vai tocar em {{dateTimeString}} se o saltar agora.',
  skippedExpiredRecipientAlarmForCreator:
    'Este alarme expirou há {{durationString}}. {{recipientName}} saltou o alarme.',
  snoozing: '{{timeString}}',
  unableToMarkAlarmDone: 'Não é possível marcar o alarme como feito neste momento. Tente novamente dentro de momentos.',
  unableToMarkAlarmUndone:
    'Não é possível marcar o alarme como não feito neste momento. Tente novamente dentro de momentos.',
  unableToMarkAlarmUnskipped:
    'Não é possível anular o salto do alarme neste momento. Tente novamente dentro de momentos.',
  unableToSetAlarmResponse: 'Não é possível registar a sua resposta neste momento. Tente novamente dentro de momentos.',
  unableToSetGroupAlarmResponse:
    'Não é possível {{response}} o alarme de grupo neste momento. Tente novamente dentro de momentos.',
  unableToSkipAlarm: 'Não é possível saltar o alarme neste momento. Tente novamente dentro de momentos.',
  unableToSnoozeAlarm: 'Não é possível adiar o alarme.',
  unableToStopSnoozeForAlarm: 'Não é possível parar o snooze do alarme.',
};
