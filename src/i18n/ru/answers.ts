import type { answersTexts as english } from '../en/answers.ts';
import type { Translated } from '../TextTable.ts';

export const answersTexts: Translated<typeof english> = {
  // Answers, by the stored words
  Done: 'Готово',
  Skip: 'Пропустить',
  Confirm: 'Подтвердить',
  Decline: 'Отклонить',
  Accept: 'Принять',
  done: 'Готово',
  skipped: 'Пропущенный',
  confirmed: 'подтверждено',
  declined: 'отклонено',
  takesPart: 'участвует',

  // How far an alarm has come to somebody
  sent: 'отправлено',
  delivered: 'доставлено',
  seen: 'просмотрено',

  // Alarm notifications; the short ones stand below the name of the alarm
  MyAlarmNotification: '{{alarmName}} — пора.',
  MyAlarmNotificationShort: 'Пора.',
  ParticipantCascadingAlarmNotification: '{{alarmName}} — пора напомнить. Кому: {{alarmCreatorName}}.',
  ParticipantCascadingAlarmNotificationShort: 'Пора напомнить. Кому: {{alarmCreatorName}}.',
  ParticipantSimultaneousAlarmNotification: '{{alarmName}}. Пора подтвердить своё участие.',
  ParticipantSimultaneousAlarmNotificationShort: 'Пора подтвердить своё участие.',
  InstantAlarmNotification: '{{alarmName}}. Срочно нужно ваше внимание.',
  InstantAlarmNotificationShort: 'Срочно нужно ваше внимание.',
  MyRecipientAlarmNotification: '{{alarmName}} — пора напомнить. Кому: {{alarmRecipientName}}.',
  MyRecipientAlarmNotificationShort: 'Пора напомнить. Кому: {{alarmRecipientName}}.',
  RecipientAlarmNotification: '{{alarmName}} (создатель: {{alarmCreatorName}}) — пора.',
  RecipientAlarmNotificationShort: 'Пора. Создатель: {{alarmCreatorName}}.',

  // Below the last notification that an iPhone holds for an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    'Это последнее уведомление для этого сигнала. Нажмите на него и удерживайте, затем выберите действие, чтобы запланировать следующий раз.',
  lastNotificationForOneTimeAlarm: 'Это последнее уведомление для этого сигнала.',
  missedAt: 'Без ответа в {{timeString}}',

  // Past occurrences
  ownAlarmOccurrenceUnacknowledged: 'Не ответили',
  participantAlarmOccurrenceUnacknowledged: '{{participantName}}: нет ответа',
  alarmOccurrenceDisabled: 'Отключено для этого случая',
  noActionAvailableForAlarmOccurrence: 'Для этого случая нет доступных действий.',
  computingAlarmHistory: 'Составляем историю сигнала...',
  loadMoreHistory: 'Показать ещё',
  dontSeeCompleteHistory: 'Видна не вся история?',
  dontSeeCompleteHistoryExplanation:
    'История сигнала начинается с его создания. Сколько её видно сразу, зависит от повтора: для ежедневного сигнала это 30 дней.\n\nЕсли изменить время или повтор сигнала, история начнётся заново.',
  deleteAllAlarmHistoryAlertTitle: 'Удалить историю сигнала',
  deleteAllAlarmHistoryAlertMessage:
    'Нажмите "Продолжить", чтобы удалить историю этого сигнала. Это действие нельзя отменить.',

  // Answers of a group
  nConfirmed: 'подтвердили: {{count}}',
  nDeclined: 'отклонили: {{count}}',
  nPending: 'ждём ответа: {{count}}',
  everyoneConfirmed: 'Все подтвердили',
  everyoneDeclined: 'Все отклонили',

  // Details of an alarm whose time has passed
  donePersonalAlarmForCreator: 'Время этого сигнала истекло. Прошло: {{durationString}}. Сигнал отмечен выполненным.',
  skippedPersonalAlarmForCreator: 'Время этого сигнала истекло. Прошло: {{durationString}}. Вы пропустили сигнал.',
  acknowledgedPersonalAlarm: 'Вы отметили сигнал "Готово". Прошло: {{durationString}}.',
  skippedPersonalAlarm: 'Вы пропустили сигнал. Прошло: {{durationString}}.',
  expiredPersonalAlarmForParticipant:
    'Время этого сигнала истекло. Прошло: {{durationString}}. Пожалуйста, напомните о нём. Кому: {{creatorName}}.',
  acknowledgedPersonalAlarmForParticipant: '{{creatorName}}: сигнал отмечен "Готово". Прошло: {{durationString}}.',
  acknowledgedExpiredPersonalAlarmForParticipant:
    'Время этого сигнала истекло. Прошло: {{durationString}}. {{creatorName}}: сигнал отмечен "Готово".',
  expiredGroupAlarm: 'Время этого сигнала истекло. Прошло: {{durationString}}. Пожалуйста, подтвердите своё участие.',
  acknowledgedGroupAlarm: 'Ваш ответ на этот сигнал: {{acknowledgedAsString}}. Прошло: {{durationString}}.',
  acknowledgedExpiredGroupAlarm:
    'Время этого сигнала истекло. Прошло: {{durationString}}. Ваш ответ: {{acknowledgedAsString}}.',
  expiredRecipientAlarm:
    'Время этого сигнала истекло. Прошло: {{durationString}}. Нажмите "Готово", чтобы завершить сигнал. Уведомление получит {{creatorName}}.',
  acknowledgedRecipientAlarm: 'Вы отметили этот сигнал "Готово". Прошло: {{durationString}}.',
  skippedRecipientAlarm: 'Вы пропустили этот сигнал. Прошло: {{durationString}}.',
  acknowledgedExpiredRecipientAlarm:
    'Время этого сигнала истекло. Прошло: {{durationString}}. Вы отметили этот сигнал "Готово".',
  skippedExpiredRecipientAlarm: 'Время этого сигнала истекло. Прошло: {{durationString}}. Вы пропустили этот сигнал.',
  expiredRecipientAlarmForCreator:
    'Время этого сигнала истекло. Прошло: {{durationString}}. Пожалуйста, напомните о нём. Кому: {{recipientName}}.',
  acknowledgedRecipientAlarmForCreator: '{{recipientName}}: сигнал отмечен "Готово". Прошло: {{durationString}}.',
  acknowledgedExpiredRecipientAlarmForCreator:
    'Время этого сигнала истекло. Прошло: {{durationString}}. {{recipientName}}: сигнал отмечен "Готово".',

  // Further texts, by key
  alarmAlreadyConfirmed: 'Вы уже подтвердили.',
  alarmAlreadyDeclined: 'Вы уже отклонили.',
  alarmAlreadyInSnooze: 'До напоминания осталось: {{durationString}}.',
  alarmIsAccepted: 'Сигнал {{alarmName}} принят.',
  alarmIsConfirmed: 'Сигнал {{alarmName}} подтверждён.',
  alarmIsDeclined: 'Сигнал {{alarmName}} отклонён.',
  alarmIsMarkedDone: 'Сигнал {{alarmName}} отмечен выполненным.',
  alarmIsRejected: 'Сигнал {{alarmName}} не принят.',
  alarmRejectedByOneAnswer: 'Теперь {{alarmName}} больше не будет звучать.',
  alarmIsSkipped: 'Сигнал {{alarmName}} пропущен.',
  alarmIsSnoozed: 'Сигнал {{alarmName}} отложен.',
  alarmMarkedDone: '{{name}}: сигнал отмечен "Готово".',
  alarmMarkedSkipped: '{{name}}: сигнал пропущен.',
  alarmSummaryForHistory:
    'Прошлые ответы на {{alarmName}}.\nПовтор: {{alarmRepetitionString}}\n{{previousOccurrencesString}}',
  alarmSummaryForHistoryRepetitionWeb: 'Повтор: {{alarmRepetitionString}}',
  alarmSummaryForHistoryWeb: 'Прошлые ответы на {{alarmName}}',
  alreadySnoozing: 'Уже дремлет',
  cantDeleteAlarmHistory: 'Невозможно удалить историю сигнала',
  creatorIsNotified: '{{creatorName}} получит уведомление.',
  expiredPersonalAlarmForCreator: {
    zero: 'Время этого сигнала истекло. Прошло: {{durationString}}. Нажмите "Готово", чтобы завершить сигнал.',
    one: 'Время этого сигнала истекло. Прошло: {{durationString}}. Нажмите "Готово", чтобы завершить сигнал и уведомить участников.',
    other:
      'Время этого сигнала истекло. Прошло: {{durationString}}. Нажмите "Готово", чтобы завершить сигнал и уведомить участников.',
  },
  groupAlarmOccurrenceConfirmed: {
    zero: 'Подтверждено в {{timeString}}',
    one: 'Подтверждено в {{timeString}}, {{dateString}}',
  },
  groupAlarmOccurrenceDeclined: {
    zero: 'Отклонено в {{timeString}}',
    one: 'Отклонено в {{timeString}}, {{dateString}}',
  },
  markAlarmDoneInAdvanceMessageOneTimeAlarm:
    'Если отметить сигнал "Готово" сейчас, он не прозвучит: {{dateTimeString}}',
  markAlarmDoneInAdvanceMessageRepeatingAlarm:
    'Если отметить сигнал "Готово" сейчас, он не прозвучит: {{dateTimeString}}',
  markAlarmUndone: "Вы отметили этот сигнал 'Выполнено'. Прошло: {{durationString}}. Отменить?",
  markAlarmUnskipped: 'Вы пропустили этот сигнал. Прошло: {{durationString}}. Отменить?',
  nMissedOccurrencesOfAlarmInLastNDays: {
    zero: 'Истории сигнала пока нет',
    one: 'Пропущено {{missedAlarmOccurrences}} из последних {{count}}',
    other: 'Пропущено {{missedAlarmOccurrences}} из последних {{count}}',
  },
  ownAlarmOccurrenceDone: { zero: 'Отмечено в {{timeString}}', one: 'Отмечено в {{timeString}}, {{dateString}}' },
  ownAlarmOccurrenceSkipped: { zero: 'Пропущено в {{timeString}}', one: 'Пропущено в {{timeString}}, {{dateString}}' },
  participantAlarmOccurrenceDone: {
    zero: '{{participantName}}: отмечено в {{timeString}}',
    one: '{{participantName}}: отмечено в {{timeString}}, {{dateString}}',
  },
  participantAlarmOccurrenceSkipped: {
    zero: '{{participantName}}: пропущено в {{timeString}}',
    one: '{{participantName}}: пропущено в {{timeString}}, {{dateString}}',
  },
  participantsAreNotified: 'Участники получат уведомление.',
  skipAlarmInAdvanceMessageOneTimeAlarm: 'Если пропустить сигнал сейчас, он не прозвучит: {{dateTimeString}}',
  skipAlarmInAdvanceMessageRepeatingAlarm: 'Если пропустить сигнал сейчас, он не прозвучит: {{dateTimeString}}',
  skippedExpiredRecipientAlarmForCreator:
    'Время этого сигнала истекло. Прошло: {{durationString}}. {{recipientName}}: сигнал пропущен.',
  snoozing: '{{timeString}}',
  unableToMarkAlarmDone: 'Сейчас невозможно отметить сигнал выполненным. Пожалуйста, повторите попытку чуть позже.',
  unableToMarkAlarmUndone: 'Сейчас невозможно отметить сигнал невыполненным. Пожалуйста, повторите попытку чуть позже.',
  unableToMarkAlarmUnskipped: 'Сейчас невозможно отменить пропуск сигнала. Пожалуйста, повторите попытку чуть позже.',
  unableToSetAlarmResponse: 'Сейчас невозможно сохранить ваш ответ. Пожалуйста, повторите попытку чуть позже.',
  unableToSetGroupAlarmResponse:
    'Сейчас невозможно {{response}} групповой сигнал. Пожалуйста, повторите попытку чуть позже.',
  unableToSkipAlarm: 'Сейчас невозможно пропустить сигнал. Пожалуйста, повторите попытку чуть позже.',
  unableToSnoozeAlarm: 'Невозможно отложить сигнал.',
  unableToStopSnoozeForAlarm: 'Невозможно отменить откладывание сигнала.',
};
