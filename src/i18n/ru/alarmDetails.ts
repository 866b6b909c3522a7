import type { alarmDetailsTexts as english } from '../en/alarmDetails.ts';
import type { Translated } from '../TextTable.ts';

export const alarmDetailsTexts: Translated<typeof english> = {
  date: 'Дата',
  time: 'Время',
  timeForBuddy: 'Время для приятеля',
  timeForYou: 'Напомните мне',
  title: 'Название',
  endDate: 'Дата окончания сигнала',
  cascadingAlarmInterval: 'Время между оповещениями участников',
  changeParanthesis: '(изменить)',

  participants: 'Участники',
  creator: 'Создатель',
  recipient: 'Получатель',
  notAlerted: '(без оповещения)',
  personNotInContacts: 'Этого человека нет в ваших контактах Quorel.',
  chat: 'Чат',

  alarmDone: 'Сигнал выполнен',
  alarmSkipped: 'Сигнал пропущен',
  markAlarmDoneInAdvance: 'Отметить сигнал "Готово" заранее?',
  skipAlarmInAdvance: '"Пропустить" сигнал заранее?',
  stillRingGroupAlarmAfterConfirmingInAdvance:
    'Вы подтверждаете групповой сигнал заранее. Напомнить вам в назначенное время?',
  undo: 'Отменить действие',
  dismiss: 'Скрыть',
  remove: 'Убрать',
  changeSnoozeDuration: 'Изменить время',
  stopSnooze: 'Не откладывать',
  enableAlarm: 'Включить сигнал',
  disableAlarm: 'Отключить сигнал',
  acceptAlarm: 'Принять сигнал',
  rejectAlarm: 'Отклонить сигнал',
  alarmCurrentlyRejected: 'Этот сигнал сейчас отклонён',

  viewAlarmHistory: 'Посмотреть историю сигнала',
  alarmFeedbackHeader:
    'Вы отправите часть сведений об этом сигнале для поиска ошибки. Личные данные, такие как название, примечания и участники, не передаются.',

  calendar: 'Календарь',
  durationOfEvent: 'Длительность события',
  noCalendarsFound: 'На устройстве нет календарей.',
  alarmSavedToCalendar: 'Сигнал сохранён в календаре.',
};
