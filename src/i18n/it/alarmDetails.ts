import type { alarmDetailsTexts as english } from '../en/alarmDetails.ts';
import type { Translated } from '../TextTable.ts';

export const alarmDetailsTexts: Translated<typeof english> = {
  date: 'Data',
  time: 'Orario',
  timeForBuddy: 'Orario per il compagno',
  timeForYou: 'Promemoria alle',
  title: 'Titolo',
  endDate: 'Data di fine allarme',
  cascadingAlarmInterval: 'Orario tra gli avvisi ai partecipanti',
  changeParanthesis: '(cambia)',

  participants: 'Partecipanti',
  creator: 'Creatore',
  recipient: 'Destinatario',
  notAlerted: '(escluso)',
  personNotInContacts: 'Questa persona non è nei tuoi contatti Quorel.',
  chat: 'Chat',

  alarmDone: 'Allarme contrassegnato come Fatto',
  alarmSkipped: 'Allarme Salta',
  markAlarmDoneInAdvance: 'Contrassegnare l\'allarme come "Fatto" in anticipo?',
  skipAlarmInAdvance: 'Contrassegnare l\'allarme come "Salta" in anticipo?',
  stillRingGroupAlarmAfterConfirmingInAdvance:
    "Stai confermando l'allarme di gruppo in anticipo. Vuoi comunque il promemoria all'orario dell'allarme?",
  undo: 'Annullamento',
  dismiss: 'Ignora',
  remove: 'Rimuovi',
  changeSnoozeDuration: 'Cambia durata',
  stopSnooze: 'Interrompere lo Sonnecchiare',
  enableAlarm: 'Abilita allarme',
  disableAlarm: 'Disabilita allarme',
  acceptAlarm: 'Accetta allarme',
  rejectAlarm: 'Rifiuta allarme',
  alarmCurrentlyRejected: 'Questo allarme è attualmente rifiutato',

  viewAlarmHistory: 'Visualizza cronologia allarmi',
  alarmFeedbackHeader:
    "Stai per inviare una parte delle informazioni di questo allarme per analizzare il problema. I dati personali, come il nome dell'allarme, le note o i partecipanti, non verranno condivisi.",

  calendar: 'Calendario',
  durationOfEvent: "Durata dell'evento",
  noCalendarsFound: 'Nessun calendario trovato sul dispositivo.',
  alarmSavedToCalendar: "L'allarme è stato salvato nel calendario.",
};
