import type { alarmListTexts as english } from '../en/alarmList.ts';
import type { Translated } from '../TextTable.ts';

export const alarmListTexts: Translated<typeof english> = {
  noUpcomingAlarms: 'Nessun allarme in arrivo',
  showMore: 'Mostra altro',
  retrievingAlarmsFromServer: 'Recupero degli allarmi dal server...',
  tapToGetStarted: 'Toccare "+" per iniziare.',
  quickAlarm: 'Promemoria veloce',

  noParticipants: 'Nessun partecipante',
  noAlertForBuddyAlarm: 'Hai scelto di non ricevere avvisi per questo allarme.',
  responsePending: 'La vostra risposta?',
  confirmAcceptAlarm: "Accettare l'allarme?",
  noAlarmDateSetForAlarm: 'Per questo allarme non è impostata una data di fine.',
  change: 'Cambia',

  firstTimeManagementQuote: '"Il tempo perso non si ritrova mai più."',
  firstTimeManagementQuoteAuthor: 'Benjamin Franklin',
  secondTimeManagementQuote: '"Tu puoi tardare, ma il tempo non lo farà."',
  secondTimeManagementQuoteAuthor: 'Benjamin Franklin',
  thirdTimeManagementQuote: '"Meglio tre ore troppo presto che un minuto troppo tardi."',
  thirdTimeManagementQuoteAuthor: 'William Shakespeare',
  fourthTimeManagementQuote: '"Non è che abbiamo poco tempo da vivere, è che ne sprechiamo molto."',
  fourthTimeManagementQuoteAuthor: 'Seneca',
  fifthTimeManagementQuote: '"Il tempo è la cosa più preziosa che un uomo possa spendere."',
  fifthTimeManagementQuoteAuthor: 'Theophrastus',
  sixthTimeManagementQuote: '"Non agire come se dovessi vivere diecimila anni."',
  sixthTimeManagementQuoteAuthor: 'Marcus Aurelius',
  hideHourlyAlarms: 'Nascondi allarmi orari',
  noAlarmsForThisDay: 'Nessun allarme per questo giorno',
  showHourlyAlarms: 'Mostra allarmi orari',
  selectADate: 'Si prega di scegliere una data per vedere le sveglie',
};
