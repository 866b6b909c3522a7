import type { alarmListTexts as english } from '../en/alarmList.ts';
import type { Translated } from '../TextTable.ts';

export const alarmListTexts: Translated<typeof english> = {
  noUpcomingAlarms: 'Нет предстоящих сигналов',
  showMore: 'Показать ещё',
  retrievingAlarmsFromServer: 'Получаем сигналы с сервера...',
  tapToGetStarted: 'Нажмите "+", чтобы начать.',
  quickAlarm: 'Быстрое напоминание',

  noParticipants: 'Нет участников',
  noAlertForBuddyAlarm: 'Вы решили не получать оповещение об этом сигнале.',
  responsePending: 'Ваш ответ?',
  confirmAcceptAlarm: 'Принять сигнал?',
  noAlarmDateSetForAlarm: 'Для этого сигнала не задана дата окончания.',
  change: 'Изменить',

  firstTimeManagementQuote: '"Потерянного времени уже не найти."',
  firstTimeManagementQuoteAuthor: 'Benjamin Franklin',
  secondTimeManagementQuote: '"Вы можете медлить, но время ждать не будет."',
  secondTimeManagementQuoteAuthor: 'Benjamin Franklin',
  thirdTimeManagementQuote: '"Лучше на три часа раньше, чем на минуту позже."',
  thirdTimeManagementQuoteAuthor: 'William Shakespeare',
  fourthTimeManagementQuote: '"Не времени у нас мало, а теряем мы его много."',
  fourthTimeManagementQuoteAuthor: 'Seneca',
  fifthTimeManagementQuote: '"Время — самое ценное из всего, что тратит человек."',
  fifthTimeManagementQuoteAuthor: 'Theophrastus',
  sixthTimeManagementQuote: '"Не живите так, будто впереди у вас десять тысяч лет."',
  sixthTimeManagementQuoteAuthor: 'Marcus Aurelius',
  hideHourlyAlarms: 'Скрыть ежечасные сигналы',
  noAlarmsForThisDay: 'В этот день нет сигналов',
  showHourlyAlarms: 'Показать ежечасные сигналы',
  selectADate: 'Пожалуйста, выберите дату для просмотра будильников',
};
