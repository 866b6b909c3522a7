import type { choosingPeopleTexts as english } from '../en/choosingPeople.ts';
import type { Translated } from '../TextTable.ts';

export const choosingPeopleTexts: Translated<typeof english> = {
  // Who can be chosen
  addFromPhoneBook: "Inviter depuis le carnet d'adresses",
  addManualContact: 'Inviter manuellement',
  giveAccess: "Autoriser l'accès",
  inviteFriendsToInstallQuorel:
    "Les contacts sont les personnes que vous pouvez ajouter comme participants à vos alarmes. Vous pouvez inviter des contacts :\n\n1. Depuis votre carnet d'adresses\n\n2. En indiquant vous-même leur nom et leur numéro.\n\nAppuyez sur Actualiser en haut à gauche pour recharger les contacts Quorel après leur inscription.",
  noContactsWithAppInstalled: "Personne parmi vos contacts n'utilise Quorel.",
  noGroupsCreated: "Vous n'avez créé aucun groupe.",
  selectMembers: 'Les membres',

  // Participants of an alarm
  selectParticipantsForPersonalAlarm:
    'Sélectionnez un groupe ou des personnes qui veillent sur votre alarme personnelle.',
  selectParticipantsForGroupAlarm: 'Sélectionnez un groupe ou des personnes pour votre activité de groupe.',
  selectedGroupUnselected:
    'Vous pouvez sélectionner soit un groupe, soit des contacts comme participants. Le groupe déjà sélectionné sera désélectionné. Poursuivre ?',
  selectedContactsUnselected:
    'Vous pouvez sélectionner soit un groupe, soit des contacts comme participants. Les contacts déjà sélectionnés seront désélectionnés. Poursuivre ?',
  removeFromSelection: 'Retirer {{name}}',
  noMembers: 'Aucun membre',

  // Their order
  reorderParticipantsScreenDescription: "Les participants seront alertés dans l'ordre affiché.",
  changeGroupMemberConfigTextForCascadingAlarm: "Les participants actifs seront alertés dans l'ordre affiché.",
  changeGroupMemberConfigTextForSimultaneousAlarm: 'Seuls les participants actifs seront alertés.',
  useAsDefaultGroupConfiguration: 'Appliquer aux futures alarmes',
  active: 'Actif',
  moveUp: 'Déplacer {{name}} vers le haut',
  moveDown: 'Déplacer {{name}} vers le bas',

  // A new contact
  newContactInfo:
    "Veuillez indiquer le nom et le numéro de téléphone du contact.\n\nSeuls les utilisateurs inscrits dans Quorel peuvent être ajoutés comme contacts. Les autres sont invités par SMS. Vous pouvez aussi inviter des personnes depuis l'onglet Réglages, où vous partagez Quorel.",
  contactName: 'Nom du contact',
  enterNameForContact: 'Entrez le nom du contact',
  pickCountryForContact: 'Pays du contact',
  contactMobileNumber: 'Numéro de téléphone du contact',
  enterMobileNumberForContact: 'Entrez son numéro',
  addingContact: 'Ajout du contact',

  // A new group
  enterNameAndUploadPhotoForGroup: 'Entrez un nom ci-dessous et, si vous le souhaitez, ajoutez une photo de groupe',
  enterNameForGroup: 'Entrez un nom pour le groupe',
  members: 'Membres',
  addAtLeastOneMemberToGroup: 'Ajoutez au moins un membre au groupe',
  addingGroup: 'Ajout du groupe.',
  noLongerYourContact: "{{name}} n'est plus dans vos contacts Quorel.",
};
