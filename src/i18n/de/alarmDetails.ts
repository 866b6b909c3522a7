import type { alarmDetailsTexts as english } from '../en/alarmDetails.ts';
import type { Translated } from '../TextTable.ts';

export const alarmDetailsTexts: Translated<typeof english> = {
  date: 'Datum',
  time: 'Uhrzeit',
  timeForBuddy: 'Zeit für Buddy',
  timeForYou: 'Mich erinnern um',
  title: 'Titel',
  endDate: 'Enddatum des Alarms',
  cascadingAlarmInterval: 'Zeit zwischen den Teilnehmern',
  changeParanthesis: '(ändern)',

  participants: 'Teilnehmer',
  creator: 'Ersteller',
  recipient: 'Empfänger',
  notAlerted: '(ausgenommen)',
  personNotInContacts: 'Diese Person ist nicht unter Ihren Quorel-Kontakten.',
  chat: 'Chat',

  alarmDone: 'Alarm als erledigt markiert',
  alarmSkipped: 'Alarm übersprungen',
  markAlarmDoneInAdvance: 'Alarm vorzeitig als "Erledigt" markieren?',
  skipAlarmInAdvance: 'Alarm vorzeitig überspringen?',
  stillRingGroupAlarmAfterConfirmingInAdvance:
    'Sie bestätigen den Gruppenalarm im Voraus. Möchten Sie zur Alarmzeit trotzdem erinnert werden?',
  undo: 'Rückgängig machen',
  dismiss: 'Ignorieren',
  remove: 'Entfernen',
  changeSnoozeDuration: 'Dauer ändern',
  stopSnooze: 'Schlummern stoppen',
  enableAlarm: 'Alarm aktivieren',
  disableAlarm: 'Alarm deaktivieren',
  acceptAlarm: 'Alarm akzeptieren',
  rejectAlarm: 'Alarm ablehnen',
  alarmCurrentlyRejected: 'Dieser Alarm ist derzeit abgelehnt',

  viewAlarmHistory: 'Alarmverlauf anzeigen',
  alarmFeedbackHeader:
    'Zur Fehlersuche senden Sie einen Teil der Informationen dieses Alarms mit. Persönliche Daten wie Name, Notizen oder Teilnehmer des Alarms werden nicht weitergegeben.',

  calendar: 'Kalender',
  durationOfEvent: 'Dauer des Termins',
  noCalendarsFound: 'Auf dem Gerät wurden keine Kalender gefunden.',
  alarmSavedToCalendar: 'Der Alarm wurde im Kalender gespeichert.',
};
