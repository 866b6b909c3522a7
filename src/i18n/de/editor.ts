import type { editorTexts as english } from '../en/editor.ts';
import type { Translated } from '../TextTable.ts';

export const editorTexts: Translated<typeof english> = {
  defaultPersonalAlarmName: 'Persönliche Erinnerung',
  defaultGroupAlarmName: 'Gruppenereignis',
  defaultRecipientAlarmName: 'Alarm für Freunde',

  // Choosing what kind of alarm to make
  myself: 'Mich selbst',
  group: 'Gruppe',
  someoneElse: 'Jemand anderen',
  whatsThis: 'Was ist das?',
  recipientAlarmDescription:
    'Mit einem Alarm für Freunde stellen Sie einen Alarm für jemand anderen, Ihren "Freund". Verpasst Ihr Freund den Alarm, werden Sie alarmiert und können ihn erinnern. Markiert er ihn als erledigt, werden Sie benachrichtigt. Der Alarm wird in Ihrer Zeitzone erstellt.',

  // Fields of the form
  timezone: 'Zeitzone',
  deviceTimezone: 'Zeitzone des Geräts',
  alarmCategory: 'Alarmkategorie',
  backups: 'Vertretung',
  remindMeAfter: 'Mich erinnern',
  preReminderGroupHelperText:
    'Diese Vorab-Erinnerung ist nur für Sie. Andere Teilnehmer können eigene Vorab-Erinnerungen einstellen, sobald sie den Alarm erhalten haben.',
  speakAlarmTitle: 'Titel vorlesen',
  initializingTts: 'Sprachausgabe wird vorbereitet',
  specifyTimezoneForAlarmMessage:
    'Wählen Sie eine Zeitzone, wenn der Alarm immer nach den Uhren eines Ortes klingeln soll, egal wo Sie sind. Sonst klingelt er nach der Zeitzone Ihres Geräts.',
  noAlertRecipientIntervalDescription: 'Sie werden nicht alarmiert.',

  // Repetition
  moreOptions: 'Weitere Optionen ...',
  everySunday: 'Jeden Sonntag',
  everyMonday: 'Jeden Montag',
  everyTuesday: 'Jeden Dienstag',
  everyWednesday: 'Jeden Mittwoch',
  everyThursday: 'Jeden Donnerstag',
  everyFriday: 'Jeden Freitag',
  everySaturday: 'Jeden Samstag',

  // End of a repetition
  chooseAlarmEndDate: 'Enddatum des Alarms wählen',
  noEndDate: 'Kein Enddatum',
  next7Days: '7 Tage ab heute',
  next30Days: '30 Tage ab heute',
  next12Months: '12 Monate ab heute',
  next10Years: '10 Jahre ab heute',
  chooseDate: 'Datum auswählen ...',

  alarmRepetitionAdjustedBasedOnNewDate: 'Die Wiederholung des Alarms wurde an das neue Datum angepasst.',
  alarmRingMessageForSpecificYear: 'Dieser Alarm klingelt nur in Schaltjahren. Möchten Sie fortfahren?',

  // Why an alarm can't be saved
  noOccurrenceForThisAlarmAsPerEndDate: 'Bei diesem Enddatum klingelt der Alarm nie.',
  selectAtLeastOneParticipantForGroupAlarm: 'Fügen Sie dem Alarm mindestens einen Teilnehmer hinzu',
  selectRecipientForRecipientAlarm: 'Wählen Sie einen Empfänger für den Alarm',

  // Quick reminder
  remindMeIn: 'Erinnern Sie mich in',
  quickReminderTitle: 'Titel (optional)',

  // Instant alarm
  send: 'Senden',
  activeParticipants: 'Aktive Teilnehmer',

  // Notes and photo
  editNotes: 'Notizen bearbeiten',
  enterNotesForAlarm: 'Notizen zum Alarm eingeben',
  notesTooLong: 'Diese Notizen sind zu lang, um gespeichert zu werden. Bitte kürzen Sie sie um etwa {{percent}} %.',
  hideKeyboard: 'Tastatur ein- oder ausblenden',
  bold: 'Fett',
  italic: 'Kursiv',
  underline: 'Unterstrichen',
  bulletList: 'Liste mit Punkten',
  numberedList: 'Nummerierte Liste',
  alarmPhotoFeatureTitle: 'Alarmfoto',
  alarmPhotoFeatureDescription:
    'Mit dieser Funktion geben Sie einem Alarm ein Foto mit, das auf einen Blick zeigt, worum es geht: ein Medikament, eine Anleitung, einen Gegenstand. Das Foto wird angezeigt, wenn der Alarm klingelt.',

  // After the save
  quorelUserTip: 'Wussten Sie schon?',
};
