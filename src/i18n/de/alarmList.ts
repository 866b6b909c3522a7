import type { alarmListTexts as english } from '../en/alarmList.ts';
import type { Translated } from '../TextTable.ts';

export const alarmListTexts: Translated<typeof english> = {
  noUpcomingAlarms: 'Keine anstehenden Alarme',
  showMore: 'Mehr anzeigen',
  retrievingAlarmsFromServer: 'Alarme werden vom Server geladen ...',
  tapToGetStarted: 'Tippen Sie auf "+", um zu beginnen.',
  quickAlarm: 'Schnelle Erinnerung',

  noParticipants: 'Keine Teilnehmer',
  noAlertForBuddyAlarm: 'Sie haben entschieden, für diesen Alarm nicht alarmiert zu werden.',
  responsePending: 'Ihre Antwort?',
  confirmAcceptAlarm: 'Alarm akzeptieren?',
  noAlarmDateSetForAlarm: 'Für diesen Alarm ist kein Enddatum festgelegt.',
  change: 'Ändern',

  firstTimeManagementQuote: '"Verlorene Zeit findet man nie wieder."',
  firstTimeManagementQuoteAuthor: 'Benjamin Franklin',
  secondTimeManagementQuote: '"Du kannst aufschieben, die Zeit tut es nicht."',
  secondTimeManagementQuoteAuthor: 'Benjamin Franklin',
  thirdTimeManagementQuote: '"Besser drei Stunden zu früh als eine Minute zu spät."',
  thirdTimeManagementQuoteAuthor: 'William Shakespeare',
  fourthTimeManagementQuote: '"Nicht wenig Zeit haben wir, sondern viel Zeit, die wir nicht nutzen."',
  fourthTimeManagementQuoteAuthor: 'Seneca',
  fifthTimeManagementQuote: '"Zeit ist das Kostbarste, was ein Mensch ausgeben kann."',
  fifthTimeManagementQuoteAuthor: 'Theophrastus',
  sixthTimeManagementQuote: '"Handle nicht, als würdest du zehntausend Jahre leben."',
  sixthTimeManagementQuoteAuthor: 'Marcus Aurelius',
  hideHourlyAlarms: 'Stündliche Alarme ausblenden',
  noAlarmsForThisDay: 'Keine Alarme für diesen Tag',
  showHourlyAlarms: 'Stündliche Alarme anzeigen',
  selectADate: 'Bitte wählen Sie ein Datum, um die Alarme anzuzeigen',
};
