import type { dialogsTexts as english } from '../en/dialogs.ts';
import type { Translated } from '../TextTable.ts';

export const dialogsTexts: Translated<typeof english> = {
  ok: 'OK',
  cancel: 'Annuler',
  delete: 'Supprimer',
  select: 'Sélectionner',
  name: 'Nom',
  save: 'Sauvegarder',
  next: 'Suivant',
  changesAreLost: 'Vous avez des modifications non sauvegardées.\n\nVoulez-vous les sauvegarder avant de quitter ?',
  edit: 'Éditer',
  update: 'Mise à jour',
  continue: 'Continuer',
  notNow: 'Pas maintenant',
  goBack: 'Retour',
  register: "S'inscrire",
  resend: 'Renvoyer',
  invited: 'Invité',
  warning: 'Attention',
  alreadyDone: 'Terminé',
  changeRefused:
    'Votre modification de "{{name}}" n\'a pas été acceptée et les autres ne la voient pas. Veuillez la vérifier et réessayer.',

  // Times and durations
  chooseHours: 'Choisir les heures',
  chooseMins: 'Choisir les minutes',
  changeHours: 'Changer les heures',
  chooseSnoozeInterval: 'Rappelez-moi en',
  chooseDifferentDuration: 'Choisir une autre durée',

  noActionItems: 'Aucune action à faire.',
  entityAlarm: 'alarme',
  entityGroup: 'groupe',
  entityContact: 'contact',

  // Permissions
  openSettings: 'Ouvrir les réglages',
  enableNotification: 'Activer',
  quorelRequiresAccessToAudioFilesPermission:
    "Certaines alarmes utilisent la musique du téléphone comme sonnerie. Veuillez autoriser l'accès aux fichiers audio de votre appareil pour que ces alarmes sonnent avec la sonnerie choisie.",
  quorelRequiresAccessToContactsPermission:
    "Quorel demande l'autorisation d'accéder à vos contacts. Ces informations sont envoyées à ses serveurs pour trouver vos contacts qui utilisent Quorel. Vous pouvez ajouter ces utilisateurs comme participants à vos alarmes.",
  autoDetectVerificationCode:
    "Pour simplifier l'inscription, Quorel peut détecter automatiquement le code de vérification si vous l'autorisez à lire les SMS.",

  // What needs a phone number
  phoneNumberRequiredParticipantsHeaderText:
    "Les participants veillent sur cette alarme. Ils reçoivent un rappel si vous la manquez.\n\nPour utiliser cette fonction et bien d'autres, veuillez vous inscrire avec votre numéro de téléphone.",
  phoneNumberRequiredGroupAlarmHeaderText:
    "Une alarme de groupe permet de définir un rappel pour un groupe de personnes.\n\nPour utiliser cette fonction et bien d'autres, veuillez vous inscrire avec votre numéro de téléphone.",
  phoneNumberRequiredBuddyAlarmHeaderText:
    "Une alarme ami permet de définir des alarmes pour vos amis et votre famille afin de leur rappeler ce qu'ils ont à faire.\n\nPour utiliser cette fonction et bien d'autres, veuillez vous inscrire avec votre numéro de téléphone.",
};
