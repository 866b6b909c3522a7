import type { editorTexts as english } from '../en/editor.ts';
import type { Translated } from '../TextTable.ts';

export const editorTexts: Translated<typeof english> = {
  defaultPersonalAlarmName: 'Promemoria personale',
  defaultGroupAlarmName: 'Evento di gruppo',
  defaultRecipientAlarmName: 'Allarme del compagno',

  // Choosing what kind of alarm to make
  myself: 'Per me',
  group: 'Gruppo',
  someoneElse: 'Qualcun altro',
  whatsThis: "Che cos'è?",
  recipientAlarmDescription:
    'Usare un allarme compagno per impostare un allarme per un\'altra persona, il "compagno". Se il compagno non risponde, ricevi un avviso per ricordarglielo, e ricevi una notifica quando lo contrassegna come Fatto. L\'allarme viene creato nel tuo fuso orario.',

  // Fields of the form
  timezone: 'Fuso orario',
  deviceTimezone: 'Fuso orario del dispositivo',
  alarmCategory: 'Categoria allarme',
  backups: 'Riserve',
  remindMeAfter: 'Promemoria',
  preReminderGroupHelperText:
    "Questo promemoria è solo per te. Gli altri partecipanti possono impostare i propri preavvisi quando ricevono l'allarme.",
  speakAlarmTitle: 'Leggi il titolo ad alta voce',
  initializingTts: 'Avvio della sintesi vocale',
  specifyTimezoneForAlarmMessage:
    "Scegliere un fuso orario se l'allarme deve sempre seguire l'ora di un certo luogo, ovunque ti trovi. Altrimenti suona secondo il fuso orario del dispositivo.",
  noAlertRecipientIntervalDescription: 'Non riceverai avvisi.',

  // Repetition
  moreOptions: 'Altre opzioni...',
  everySunday: 'Ogni domenica',
  everyMonday: 'Ogni Lunedì',
  everyTuesday: 'Ogni Martedì',
  everyWednesday: 'Ogni Mercoledì',
  everyThursday: 'Ogni Giovedì',
  everyFriday: 'Ogni Venerdì',
  everySaturday: 'Ogni Sabato',

  // End of a repetition
  chooseAlarmEndDate: 'Scegli data di fine allarme',
  noEndDate: 'Nessuna data di fine',
  next7Days: '7 giorni da oggi',
  next30Days: '30 giorni da oggi',
  next12Months: '12 mesi da oggi',
  next10Years: '10 anni da oggi',
  chooseDate: 'Scegli una data...',

  alarmRepetitionAdjustedBasedOnNewDate: "La ripetizione dell'allarme è stata adattata alla nuova data.",
  alarmRingMessageForSpecificYear: 'Questo allarme suonerà solo negli anni bisestili. Continuare?',

  // Why an alarm can't be saved
  noOccurrenceForThisAlarmAsPerEndDate: "Con questa data di fine l'allarme non suonerebbe mai.",
  selectAtLeastOneParticipantForGroupAlarm: "Aggiungere almeno un partecipante all'allarme",
  selectRecipientForRecipientAlarm: "Selezionare un destinatario per l'allarme",

  // Quick reminder
  remindMeIn: 'Ricordamelo tra',
  quickReminderTitle: 'Titolo (facoltativo)',

  // Instant alarm
  send: 'Invia',
  activeParticipants: 'Partecipanti attivi',

  // Notes and photo
  editNotes: 'Modifica note',
  enterNotesForAlarm: "Inserire le note per l'allarme",
  notesTooLong: 'Queste note sono troppo lunghe per essere salvate. Accorciarle di circa il {{percent}}%.',
  hideKeyboard: 'Mostra o nascondi la tastiera',
  bold: 'Grassetto',
  italic: 'Corsivo',
  underline: 'Sottolineato',
  bulletList: 'Elenco puntato',
  numberedList: 'Elenco numerato',
  alarmPhotoFeatureTitle: 'Foto allarme',
  alarmPhotoFeatureDescription:
    "Con questa funzione si può aggiungere una foto a un allarme per riconoscere a colpo d'occhio un farmaco, le istruzioni per un'attività, un oggetto e così via. La foto viene mostrata quando l'allarme suona.",

  // After the save
  quorelUserTip: 'Lo sapevi?',
};
