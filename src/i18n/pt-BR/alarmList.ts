import type { alarmListTexts as english } from '../en/alarmList.ts';
import type { Translated } from '../TextTable.ts';

export const alarmListTexts: Translated<typeof english> = {
  noUpcomingAlarms: 'Nenhum alarme próximo',
  showMore: 'Mostrar mais',
  retrievingAlarmsFromServer: 'Buscando alarmes no servidor...',
  tapToGetStarted: 'Toque em "+" para começar.',
  quickAlarm: 'Lembrete rápido',

  noParticipants: 'Nenhum participante',
  noAlertForBuddyAlarm: 'Você escolheu não ser alertado neste alarme.',
  responsePending: 'Sua resposta?',
  confirmAcceptAlarm: 'Aceitar alarme?',
  noAlarmDateSetForAlarm: 'Nenhuma data final definida para este alarme.',
  change: 'Alterar',

  firstTimeManagementQuote: '"Tempo perdido nunca mais se encontra."',
  firstTimeManagementQuoteAuthor: 'Benjamin Franklin',
  secondTimeManagementQuote: '"Você pode se atrasar, mas o tempo não."',
  secondTimeManagementQuoteAuthor: 'Benjamin Franklin',
  thirdTimeManagementQuote: '"Melhor três horas cedo demais do que um minuto tarde demais."',
  thirdTimeManagementQuoteAuthor: 'William Shakespeare',
  fourthTimeManagementQuote: '"Não é que tenhamos pouco tempo para viver, é que desperdiçamos muito dele."',
  fourthTimeManagementQuoteAuthor: 'Seneca',
  fifthTimeManagementQuote: '"O tempo é a coisa mais valiosa que um homem pode gastar."',
  fifthTimeManagementQuoteAuthor: 'Theophrastus',
  sixthTimeManagementQuote: '"Não aja como se fosse viver dez mil anos."',
  sixthTimeManagementQuoteAuthor: 'Marcus Aurelius',
  hideHourlyAlarms: 'Ocultar alarmes horários',
  noAlarmsForThisDay: 'Nenhum alarme neste dia',
  showHourlyAlarms: 'Mostrar alarmes horários',
  selectADate: 'Por favor, escolha uma data para ver os alarmes',
};
