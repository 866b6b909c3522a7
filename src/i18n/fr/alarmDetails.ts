import type { alarmDetailsTexts as english } from '../en/alarmDetails.ts';
import type { Translated } from '../TextTable.ts';

export const alarmDetailsTexts: Translated<typeof english> = {
  date: 'Date',
  time: 'Heure',
  timeForBuddy: "Heure pour l'ami",
  timeForYou: 'Rappelez-moi à',
  title: 'Titre',
  endDate: "Date de fin de l'alarme",
  cascadingAlarmInterval: 'Délai entre les alertes des participants',
  changeParanthesis: '(modifier)',

  participants: 'Participants',
  creator: 'Créateur',
  recipient: 'Destinataire',
  notAlerted: '(exclu)',
  personNotInContacts: "Cette personne n'est pas dans vos contacts Quorel.",
  chat: 'Discuter',

  alarmDone: 'Alarme marquée Terminé',
  alarmSkipped: 'Alarme passée',
  markAlarmDoneInAdvance: 'Marquer l\'alarme "Terminé" à l\'avance ?',
  skipAlarmInAdvance: '"Passer" l\'alarme à l\'avance ?',
  stillRingGroupAlarmAfterConfirmingInAdvance:
    "Vous confirmez l'alarme de groupe à l'avance. Voulez-vous quand même le rappel à l'heure de l'alarme ?",
  undo: 'Annuler',
  dismiss: 'Ignorer',
  remove: 'Retirer',
  changeSnoozeDuration: 'Changer la durée',
  stopSnooze: 'Arrêter de Rétarder',
  enableAlarm: "Activer l'alarme",
  disableAlarm: "Désactiver l'alarme",
  acceptAlarm: "Accepter l'alarme",
  rejectAlarm: "Rejeter l'alarme",
  alarmCurrentlyRejected: 'Cette alarme est actuellement rejetée',

  viewAlarmHistory: "Voir l'historique de l'alarme",
  alarmFeedbackHeader:
    "Vous allez envoyer une partie des informations de cette alarme pour nous aider à trouver l'erreur. Les données personnelles telles que le nom de l'alarme, les notes ou les participants ne seront pas partagées.",

  calendar: 'Calendrier',
  durationOfEvent: "Durée de l'événement",
  noCalendarsFound: "Aucun calendrier trouvé sur l'appareil.",
  alarmSavedToCalendar: "L'alarme a été sauvegardée dans le calendrier.",
};
