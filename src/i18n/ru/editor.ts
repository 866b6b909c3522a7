import type { editorTexts as english } from '../en/editor.ts';
import type { Translated } from '../TextTable.ts';

export const editorTexts: Translated<typeof english> = {
  defaultPersonalAlarmName: 'Личное напоминание',
  defaultGroupAlarmName: 'Групповое событие',
  defaultRecipientAlarmName: 'Сигнал для приятеля',

  // Choosing what kind of alarm to make
  myself: 'Себя',
  group: 'Группы',
  someoneElse: 'Другого человека',
  whatsThis: 'Что это?',
  recipientAlarmDescription:
    'Используйте сигнал для приятеля, чтобы поставить сигнал другому человеку. Если он не ответит на сигнал, вы получите оповещение и сможете ему напомнить, а когда он отметит сигнал выполненным, вы получите уведомление. Сигнал создаётся в вашем часовом поясе.',

  // Fields of the form
  timezone: 'Часовой пояс',
  deviceTimezone: 'Часовой пояс устройства',
  alarmCategory: 'Категория сигнала',
  backups: 'Подстраховка',
  remindMeAfter: 'Напомнить мне',
  preReminderGroupHelperText:
    'Это предварительное напоминание только для вас. Другие участники могут задать свои, когда получат сигнал.',
  speakAlarmTitle: 'Произносить название',
  initializingTts: 'Подготовка синтеза речи',
  specifyTimezoneForAlarmMessage:
    'Выберите часовой пояс, если сигнал должен всегда звучать по времени одного места, где бы вы ни были. Иначе он звучит по часовому поясу вашего устройства.',
  noAlertRecipientIntervalDescription: 'Вы не получите оповещения.',

  // Repetition
  moreOptions: 'Другие варианты...',
  everySunday: 'Каждое воскресенье',
  everyMonday: 'Каждый понедельник',
  everyTuesday: 'Каждый вторник',
  everyWednesday: 'Каждую среду',
  everyThursday: 'Каждый четверг',
  everyFriday: 'Каждую пятницу',
  everySaturday: 'Каждую субботу',

  // End of a repetition
  chooseAlarmEndDate: 'Дата окончания сигнала',
  noEndDate: 'Без даты окончания',
  next7Days: 'Через 7 дней',
  next30Days: 'Через 30 дней',
  next12Months: 'Через 12 месяцев',
  next10Years: 'Через 10 лет',
  chooseDate: 'Выбрать дату...',

  alarmRepetitionAdjustedBasedOnNewDate: 'Повтор сигнала изменён в соответствии с новой датой.',
  alarmRingMessageForSpecificYear: 'Этот сигнал будет звучать только в високосные годы. Продолжить?',

  // Why an alarm can't be saved
  noOccurrenceForThisAlarmAsPerEndDate: 'С такой датой окончания сигнал ни разу не прозвучит.',
  selectAtLeastOneParticipantForGroupAlarm: 'Добавьте к сигналу хотя бы одного участника',
  selectRecipientForRecipientAlarm: 'Выберите получателя сигнала',

  // Quick reminder
  remindMeIn: 'Напомнить через',
  quickReminderTitle: 'Название (необязательно)',

  // Instant alarm
  send: 'Отправить',
  activeParticipants: 'Активные участники',

  // Notes and photo
  editNotes: 'Изменить примечания',
  enterNotesForAlarm: 'Введите примечания к сигналу',
  notesTooLong: 'Эти примечания слишком длинные. Пожалуйста, сократите их примерно на {{percent}}%.',
  hideKeyboard: 'Показать или скрыть клавиатуру',
  bold: 'Жирный',
  italic: 'Курсив',
  underline: 'Подчёркнутый',
  bulletList: 'Маркированный список',
  numberedList: 'Нумерованный список',
  alarmPhotoFeatureTitle: 'Фото сигнала',
  alarmPhotoFeatureDescription:
    'К сигналу можно добавить фото как наглядную подсказку: лекарство, инструкцию, нужную вещь и так далее. Фото появится на экране, когда прозвучит сигнал.',

  // After the save
  quorelUserTip: 'Знаете ли вы?',
};
