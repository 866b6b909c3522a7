import type { editorTexts as english } from '../en/editor.ts';
import type { Translated } from '../TextTable.ts';

export const editorTexts: Translated<typeof english> = {
  defaultPersonalAlarmName: 'Rappel personnel',
  defaultGroupAlarmName: 'Événement de groupe',
  defaultRecipientAlarmName: 'Alarme ami',

  // Choosing what kind of alarm to make
  myself: 'Moi-même',
  group: 'Groupe',
  someoneElse: "Quelqu'un d'autre",
  whatsThis: "Qu'est-ce que c'est ?",
  recipientAlarmDescription:
    "Utilisez une alarme ami pour définir une alarme pour quelqu'un d'autre, votre \"ami\". Vous êtes alerté si votre ami manque l'alarme, afin de la lui rappeler, et vous êtes informé quand il la marque Terminé. L'alarme est créée dans votre fuseau horaire.",

  // Fields of the form
  timezone: 'Fuseau horaire',
  deviceTimezone: "Fuseau horaire de l'appareil",
  alarmCategory: "Catégorie d'alarme",
  backups: 'Soutiens',
  remindMeAfter: 'Rappelez-moi',
  preReminderGroupHelperText:
    "Ce pré-rappel n'est que pour vous. Les autres participants peuvent définir leurs propres pré-rappels quand ils reçoivent l'alarme.",
  speakAlarmTitle: 'Lire le titre à voix haute',
  initializingTts: 'Préparation de la synthèse vocale',
  specifyTimezoneForAlarmMessage:
    "Choisissez un fuseau horaire si l'alarme doit toujours sonner à l'heure d'un même lieu, où que vous soyez. Sinon, elle sonne selon le fuseau horaire de votre appareil.",
  noAlertRecipientIntervalDescription: 'Vous ne serez pas alerté.',

  // Repetition
  moreOptions: "Plus d'options...",
  everySunday: 'Tous les Dimanche',
  everyMonday: 'Tous les Lundi',
  everyTuesday: 'Tous les Mardi',
  everyWednesday: 'Tous les Mercredi',
  everyThursday: 'Tous les Jeudi',
  everyFriday: 'Tous les Vendredi',
  everySaturday: 'Tous les Samedi',

  // End of a repetition
  chooseAlarmEndDate: "Choisir la date de fin de l'alarme",
  noEndDate: 'Pas de date de fin',
  next7Days: "7 jours à partir d'aujourd'hui",
  next30Days: "30 jours à partir d'aujourd'hui",
  next12Months: "12 mois à partir d'aujourd'hui",
  next10Years: "10 ans à partir d'aujourd'hui",
  chooseDate: 'Choisir une date...',

  alarmRepetitionAdjustedBasedOnNewDate: "La répétition de l'alarme a été adaptée à la nouvelle date.",
  alarmRingMessageForSpecificYear: 'Cette alarme ne sonnera que les années bissextiles. Voulez-vous continuer ?',

  // Why an alarm can't be saved
  noOccurrenceForThisAlarmAsPerEndDate: "Avec cette date de fin, l'alarme ne sonnerait jamais.",
  selectAtLeastOneParticipantForGroupAlarm: "Ajoutez au moins un participant à l'alarme",
  selectRecipientForRecipientAlarm: "Sélectionnez un destinataire pour l'alarme",

  // Quick reminder
  remindMeIn: 'Rappelez-moi en',
  quickReminderTitle: 'Titre (facultatif)',

  // Instant alarm
  send: 'Envoyer',
  activeParticipants: 'Participants actifs',

  // Notes and photo
  editNotes: 'Modifier les notes',
  enterNotesForAlarm: "Entrez des notes pour l'alarme",
  notesTooLong: "Ces notes sont trop longues pour être sauvegardées. Veuillez les raccourcir d'environ {{percent}}%.",
  hideKeyboard: 'Afficher ou masquer le clavier',
  bold: 'Gras',
  italic: 'Italique',
  underline: 'Souligné',
  bulletList: 'Liste à puces',
  numberedList: 'Liste numérotée',
  alarmPhotoFeatureTitle: "Photo d'alarme",
  alarmPhotoFeatureDescription:
    "Cette fonction permet d'ajouter une photo à une alarme comme repère visuel : un médicament, la marche à suivre pour une tâche, un objet, etc. La photo s'affiche quand l'alarme sonne.",

  // After the save
  quorelUserTip: 'Le saviez-vous ?',
};
