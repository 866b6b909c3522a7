import type { alarmListTexts as english } from '../en/alarmList.ts';
import type { Translated } from '../TextTable.ts';

export const alarmListTexts: Translated<typeof english> = {
  noUpcomingAlarms: 'Sem próximos alarmes',
  showMore: 'Mostrar mais',
  retrievingAlarmsFromServer: 'A obter os alarmes do servidor...',
  tapToGetStarted: 'Toque em "+" para começar.',
  quickAlarm: 'Lembrete rápido',

  noParticipants: 'Sem participantes',
  noAlertForBuddyAlarm: 'Escolheu não ser alertado neste alarme.',
  responsePending: 'A sua resposta?',
  confirmAcceptAlarm: 'Aceitar alarme?',
  noAlarmDateSetForAlarm: 'Este alarme não tem data de fim.',
  change: 'Alterar',

  firstTimeManagementQuote: '"O tempo perdido nunca mais se encontra."',
  firstTimeManagementQuoteAuthor: 'Benjamin Franklin',
  secondTimeManagementQuote: '"Podemos atrasar-nos, mas o tempo não se atrasa."',
  secondTimeManagementQuoteAuthor: 'Benjamin Franklin',
  thirdTimeManagementQuote: '"Mais vale três horas demasiado cedo do que um minuto demasiado tarde."',
  thirdTimeManagementQuoteAuthor: 'William Shakespeare',
  fourthTimeManagementQuote: '"Não é que tenhamos pouco tempo para viver, é que desperdiçamos muito dele."',
  fourthTimeManagementQuoteAuthor: 'Seneca',
  fifthTimeManagementQuote: '"O tempo é a coisa mais valiosa que um homem pode gastar."',
  fifthTimeManagementQuoteAuthor: 'Theophrastus',
  sixthTimeManagementQuote: '"Não aja como se fosse viver dez mil anos."',
  sixthTimeManagementQuoteAuthor: 'Marcus Aurelius',
  hideHourlyAlarms: 'Ocultar alarmes horários',
  noAlarmsForThisDay: 'Sem alarmes neste dia',
  showHourlyAlarms: 'Mostrar alarmes horários',
  selectADate: 'Por favor, escolha uma data para ver os alarmes',
};
