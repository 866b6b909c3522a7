import type { answersTexts as english } from '../en/answers.ts';
import type { Translated } from '../TextTable.ts';

export const answersTexts: Translated<typeof english> = {
  // Answers, by the stored words
  Done: 'Feito',
  Skip: 'Pular',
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
  ParticipantSimultaneousAlarmNotification: '{{alarmName}}. Está na hora de confirmar sua participação.',
  ParticipantSimultaneousAlarmNotificationShort: 'Está na hora de confirmar sua participação.',
  InstantAlarmNotification: '{{alarmName}}. Sua atenção imediata foi solicitada.',
  InstantAlarmNotificationShort: 'Sua atenção imediata foi solicitada.',
  MyRecipientAlarmNotification: '{{alarmName}} - Está na hora de lembrar {{alarmRecipientName}}.',
  MyRecipientAlarmNotificationShort: 'Está na hora de lembrar {{alarmRecipientName}}.',
  RecipientAlarmNotification: '{{alarmName}} (de {{alarmCreatorName}}) - Está na hora.',
  RecipientAlarmNotificationShort: 'Está na hora - de {{alarmCreatorName}}.',

  // Below the last notification that an iPhone holds for an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    'Esta é a última notificação deste alarme. Mantenha-a pressionada e responda para programar a próxima ocorrência do alarme.',
  lastNotificationForOneTimeAlarm: 'Esta é a última notificação deste alarme.',
  missedAt: 'Perdido às {{timeString}}',

  // Past occurrences
  ownAlarmOccurrenceUnacknowledged: 'Sem resposta',
  participantAlarmOccurrenceUnacknowledged: '{{participantName}} não respondeu',
  alarmOccurrenceDisabled: 'Desativado nesta ocorrência',
  noActionAvailableForAlarmOccurrence: 'Nenhuma ação disponível para esta ocorrência.',
  computingAlarmHistory: 'Calculando o resumo do histórico do alarme...',
  loadMoreHistory: 'Ver mais',
  dontSeeCompleteHistory: 'Não vê o histórico completo?',
  dontSeeCompleteHistoryExplanation:
    'O histórico de um alarme começa quando o alarme é criado. Quanto dele aparece de uma vez depende da repetição: 30 dias para um alarme diário.\n\nSe você alterar a hora ou a repetição de um alarme, o histórico começará de novo.',
  deleteAllAlarmHistoryAlertTitle: 'Excluir histórico do alarme',
  deleteAllAlarmHistoryAlertMessage:
    'Toque em "Continuar" para excluir o histórico deste alarme. Esta ação não pode ser desfeita.',

  // Answers of a group
  nConfirmed: 'Confirmados: {{count}}',
  nDeclined: 'Recusados: {{count}}',
  nPending: 'Pendentes: {{count}}',
  everyoneConfirmed: 'Todos confirmaram',
  everyoneDeclined: 'Todos recusaram',

  // Details of an alarm whose time has passed
  donePersonalAlarmForCreator: 'Este alarme expirou há {{durationString}}. O alarme está marcado como feito.',
  skippedPersonalAlarmForCreator: 'Este alarme expirou há {{durationString}}. Você pulou o alarme.',
  acknowledgedPersonalAlarm: 'Você marcou o alarme como "Feito" há {{durationString}}.',
  skippedPersonalAlarm: 'Você pulou o alarme há {{durationString}}.',
  expiredPersonalAlarmForParticipant: 'Este alarme expirou há {{durationString}}. Lembre {{creatorName}}, por favor.',
  acknowledgedPersonalAlarmForParticipant: '{{creatorName}} marcou o alarme como "Feito" há {{durationString}}.',
  acknowledgedExpiredPersonalAlarmForParticipant:
    'Este alarme expirou há {{durationString}}. {{creatorName}} marcou o alarme como "Feito".',
  expiredGroupAlarm: 'Este alarme expirou há {{durationString}}. Confirme sua participação.',
  acknowledgedGroupAlarm: 'Você marcou este alarme como {{acknowledgedAsString}} há {{durationString}}.',
  acknowledgedExpiredGroupAlarm:
    'Este alarme expirou há {{durationString}}. Você marcou este alarme como {{acknowledgedAsString}}.',
  expiredRecipientAlarm:
    'Este alarme expirou há {{durationString}}. Toque em "Feito" para concluir o alarme e avisar {{creatorName}}.',
  acknowledgedRecipientAlarm: 'Você marcou este alarme como "Feito" há {{durationString}}.',
  skippedRecipientAlarm: 'Você pulou este alarme há {{durationString}}.',
  acknowledgedExpiredRecipientAlarm: 'Este alarme expirou há {{durationString}}. Você marcou este alarme como "Feito".',
  skippedExpiredRecipientAlarm: 'Este alarme expirou há {{durationString}}. Você pulou este alarme.',
  expiredRecipientAlarmForCreator: 'Este alarme expirou há {{durationString}}. Lembre {{recipientName}}, por favor.',
  acknowledgedRecipientAlarmForCreator: '{{recipientName}} marcou o alarme como "Feito" há {{durationString}}.',
  acknowledgedExpiredRecipientAlarmForCreator:
    'Este alarme expirou há {{durationString}}. {{recipientName}} marcou o alarme como "Feito".',

  // Further texts, by key
  alarmAlreadyConfirmed: 'Você já confirmou.',
  alarmAlreadyDeclined: 'Você já recusou.',
  alarmAlreadyInSnooze: 'Você será lembrado daqui a {{durationString}}.',
  alarmIsAccepted: '{{alarmName}} foi aceito.',
  alarmIsConfirmed: '{{alarmName}} foi confirmado.',
  alarmIsDeclined: '{{alarmName}} foi recusado.',
  alarmIsMarkedDone: '{{alarmName}} foi marcado como feito.',
  alarmIsRejected: '{{alarmName}} foi recusado.',
  alarmRejectedByOneAnswer: 'A partir de agora, {{alarmName}} não tocará mais.',
  alarmIsSkipped: '{{alarmName}} foi ignorado.',
  alarmIsSnoozed: 'Soneca ativada para {{alarmName}}.',
  alarmMarkedDone: '{{name}} marcou o alarme como "Feito".',
  alarmMarkedSkipped: '{{name}} pulou o alarme.',
  alarmSummaryForHistory:
    'Respostas anteriores de {{alarmName}}.\nRepetição: {{alarmRepetitionString}}\n{{previousOccurrencesString}}',
  alarmSummaryForHistoryRepetitionWeb: 'Repetição: {{alarmRepetitionString}}',
  alarmSummaryForHistoryWeb: 'Respostas anteriores de {{alarmName}}',
  alreadySnoozing: 'Já está cochilando',
  cantDeleteAlarmHistory: 'Não é possível excluir o histórico do alarme',
  creatorIsNotified: '{{creatorName}} foi avisado(a).',
  expiredPersonalAlarmForCreator: {
    zero: 'Este alarme expirou há {{durationString}}. Toque em "Feito" para concluir o alarme.',
    one: 'Este alarme expirou há {{durationString}}. Toque em "Feito" para concluir o alarme e avisar os participantes.',
    other:
      'Este alarme expirou há {{durationString}}. Toque em "Feito" para concluir o alarme e avisar os participantes.',
  },
  groupAlarmOccurrenceConfirmed: {
    zero: 'Confirmado às {{timeString}}',
    one: 'Confirmado em {{timeString}} em {{dateString}}',
  },
  groupAlarmOccurrenceDeclined: {
    zero: 'Recusado às {{timeString}}',
    one: 'Recusado em {{timeString}} em {{dateString}}',
  },
  markAlarmDoneInAdvanceMessageOneTimeAlarm:
    'O alarme não tocará em {{dateTimeString}} se você o marcar como "Feito" agora.',
  markAlarmDoneInAdvanceMessageRepeatingAlarm:
    'O alarme não tocará em {{dateTimeString}} se você o marcar como "Feito" agora.',
  markAlarmUndone: "Você marcou este alarme como 'Concluído' há {{durationString}}. Desfazer?",
  markAlarmUnskipped: 'Você pulou este alarme há {{durationString}}. Desfazer?',
  nMissedOccurrencesOfAlarmInLastNDays: {
    zero: 'Ainda não há histórico do alarme',
    one: 'Perdidos: {{missedAlarmOccurrences}} de {{count}}',
    other: 'Perdidos: {{missedAlarmOccurrences}} dos últimos {{count}}',
  },
  ownAlarmOccurrenceDone: {
    zero: 'Marcado como feito às {{timeString}}',
    one: 'Marcado como feito em {{timeString}} em {{dateString}}',
  },
  ownAlarmOccurrenceSkipped: {
    zero: 'Ignorado às {{timeString}}',
    one: 'Ignorado em {{timeString}} em {{dateString}}',
  },
  participantAlarmOccurrenceDone: {
    zero: 'Marcado como feito por {{participantName}} às {{timeString}}',
    one: 'Marcado como feito por {{participantName}} em {{timeString}} em {{dateString}}',
  },
  participantAlarmOccurrenceSkipped: {
    zero: 'Ignorado por {{participantName}} às {{timeString}}',
    one: 'Ignorado por {{participantName}} em {{timeString}} em {{dateString}}',
  },
  participantsAreNotified: 'Os participantes foram avisados.',
  skipAlarmInAdvanceMessageOneTimeAlarm: 'O alarme não tocará em {{dateTimeString}} se você o pular agora.',
  skipAlarmInAdvanceMessageRepeatingAlarm: 'O alarme não tocará em {{dateTimeString}} se você o pular agora.',
  skippedExpiredRecipientAlarmForCreator:
    'Este alarme expirou há {{durationString}}. {{recipientName}} pulou o alarme.',
  snoozing: '{{timeString}}',
  unableToMarkAlarmDone: 'Não é possível marcar o alarme como feito no momento. Tente novamente em instantes.',
  unableToMarkAlarmUndone:
    'Não é possível desfazer a marcação do alarme como feito no momento. Tente novamente em instantes.',
  unableToMarkAlarmUnskipped: 'Não é possível desfazer o pulo do alarme no momento. Tente novamente em instantes.',
  unableToSetAlarmResponse: 'Não é possível registrar sua resposta no momento. Tente novamente em instantes.',
  unableToSetGroupAlarmResponse:
    'Não é possível {{response}} o alarme de grupo no momento. Tente novamente em instantes.',
  unableToSkipAlarm: 'Não é possível pular o alarme no momento. Tente novamente em instantes.',
  unableToSnoozeAlarm: 'Não é possível ativar a soneca do alarme.',
  unableToStopSnoozeForAlarm: 'Não é possível parar a soneca do alarme.',
};
