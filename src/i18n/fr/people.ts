import type { peopleTexts as english } from '../en/people.ts';
import type { Translated } from '../TextTable.ts';

export const peopleTexts: Translated<typeof english> = {
  accessToContactsPermissionRequiredAndroid:
    'Quorel n\'a pas la permission d\'accéder aux contacts de votre téléphone.\n\nQuand vous autorisez l\'accès, les personnes de vos contacts qui utilisent Quorel apparaissent comme contacts Quorel. Vous pouvez les ajouter comme participants aux alarmes. Appuyez sur "Autoriser l\'accès", sélectionnez "Permission" et activez "Contacts".\n\nVous pouvez toujours ajouter manuellement des contacts à Quorel.',
  accessToContactsPermissionRequiredIos:
    'Quorel n\'a pas la permission d\'accéder aux contacts de votre téléphone.\n\nQuand vous autorisez l\'accès, les personnes de vos contacts qui utilisent Quorel apparaissent comme contacts Quorel. Vous pouvez les ajouter comme participants aux alarmes. Appuyez sur "Autoriser l\'accès" et activez "Contacts".\n\nVous pouvez toujours ajouter manuellement des contacts à Quorel.',
  addingMembers: 'Ajout des membres.',
  addNewMembersToExistingAlarms:
    'Vous avez les alarmes suivantes avec ce groupe :\n\n{{alarmNames}}\n    \nVoulez-vous ajouter les nouveaux membres à ces alarmes ?',
  admin: 'Administrateur',
  alarmsInCommon: 'Alarmes en commun',
  alertContact: 'Alerter {{name}}',
  alertGroup: 'Alerter {{name}}',
  allowed: 'Autorisés',
  atleastOneMemberShouldBeActive: 'Au moins un participant doit être actif.',
  blockContact: 'Bloquer le contact',
  blockingContact: 'Blocage de {{name}}.',
  cantAddContactToAlarmBecauseBlocked:
    "Vous avez bloqué {{name}}. Débloquez ce contact pour l'ajouter comme participant à l'alarme.",
  cantAddContactToGroupBecauseBlocked:
    "Vous avez bloqué {{name}}. Débloquez ce contact pour l'ajouter comme membre du groupe.",
  cantAddNewContact: "Impossible d'ajouter un nouveau contact",
  cantAddNewGroup: "Impossible d'ajouter un nouveau groupe",
  cantAddPhoneContactPermissionDenied:
    "Quorel n'a pas la permission d'accéder aux contacts du téléphone. Autorisez l'accès aux contacts.",
  cantBlockContact: 'Impossible de bloquer le contact',
  cantDeleteContact: 'Impossible de supprimer le contact',
  cantEditContact: 'Impossible de modifier le contact',
  cantEditContactMobileNumber:
    'Vous ne pouvez pas modifier le numéro de téléphone. Pour le changer, supprimez le contact et ajoutez-le de nouveau.',
  cantEditGroup: 'Impossible de modifier le groupe',
  cantLoadEarlierMessages: 'Impossible de charger les messages précédents',
  cantMoveMemberDown: 'Impossible de déplacer {{name}} vers le bas',
  cantMoveMemberUp: 'Impossible de déplacer {{name}} vers le haut',
  cantPostMessageToPastAlarm: "Impossible d'envoyer un message pour une alarme inactive",
  cantReloadContacts: 'Impossible de recharger les contacts',
  cantSaveGroup: 'Impossible de sauvegarder le groupe',
  cantSelectContact: 'Impossible de sélectionner le contact',
  cantSendMessage: "Impossible d'envoyer le message",
  cantUnblockContact: 'Impossible de débloquer le contact',
  cantUpdateGroupDefaulConfigWhenOffline:
    "La nouvelle configuration du groupe ne sera pas appliquée aux futures alarmes car l'appareil est hors ligne.",
  changeGroupMemberStateText: {
    zero: 'Changez les membres qui peuvent vous alerter quand une alarme est créée pour le groupe "{{groupName}}".\n\nVous ne serez alerté que si l\'alarme est créée par des membres autorisés.',
    one: 'Changez les membres qui peuvent alerter {{memberName}} quand une alarme est créée pour le groupe "{{groupName}}".\n\n{{memberName}} ne recevra une alerte que si l\'alarme est créée par des membres autorisés.',
  },
  changeMemberState: 'Changer qui peut alerter {{memberName}}',
  changeYourGroupState: 'Changer qui peut vous alerter',
  checkInvalidCountryCode:
    "L'indicatif de pays {{countryCode}} n'est pas valide. S'il y en a plusieurs, modifiez le champ pour ne garder que le bon.",
  checkInvalidPhoneNumber: 'Le numéro {{mobileNumber}} ne semble pas valide.',
  confirmBlockContact: 'Vous ne recevrez plus aucune alarme de {{name}}. Poursuivre ?',
  confirmDeleteContactTitle: 'Supprimer {{name}}?',
  confirmUnblockContact: 'Si vous débloquez {{name}}, ses alarmes bloquées seront aussi restaurées. Poursuivre ?',
  contactAdded: 'Parfait ! Vous pouvez maintenant ajouter {{name}} comme participant à vos alarmes.',
  contactInvited: 'Un SMS a été envoyé à {{name}} avec une invitation à utiliser Quorel.',
  contactNotRegistered:
    "{{contactName}} n'a pas encore installé Quorel. Vous pourrez l'ajouter à vos alarmes après son installation et son inscription avec un numéro de téléphone.",
  contactsPendingInvitation: { one: '1 invitation en attente', other: '{{count}} invitations en attente' },
  createAlarmWithContact: 'Créer une alarme avec {{name}}',
  createAlarmWithGroup: 'Créer une alarme avec {{name}}',
  createGroup: 'Créer un groupe',
  currentlyTypingUsers: {
    one: "{{currentlyTypingUsers}} est en train d'écrire...",
    other: "{{currentlyTypingUsers}} sont en train d'écrire...",
  },
  groupLeft: 'Vous avez quitté le groupe {{groupName}}.',
  groupName: 'Groupe : {{name}}',
  instantAlarmMovedToFabNotice:
    "Pour alerter quelqu'un immédiatement, appuyez sur le bouton \"+\" en bas à droite de l'écran. L'icône du haut disparaîtra dans une prochaine version.",
  inviteContactMessage:
    "Bonjour {{contactName}}, je voudrais vous inclure dans mes alarmes et rappels avec Quorel. Téléchargez l'application sur {{downloadLink}}. Inscrivez-vous avec ce numéro et commencez à partager des alarmes.",
  lastActive: 'Dernière activité : {{timestamp}}',
  lastContactsSyncedAt: 'Dernière synchronisation : {{dateString}}',
  invitedContactJoined: '{{name}} utilise maintenant Quorel.',
  leaveGroup: 'Quitter le groupe',
  leaveGroupAlert:
    'Si vous quittez le groupe, les alarmes suivantes seront concernées :\n\n{{alarmNames}}\n\nVoulez-vous quand même quitter le groupe ?',
  leaveGroupConfirm: 'Voulez-vous quitter ce groupe ?',
  leavingGroup: 'Départ du groupe.',
  loadEarlierMessages: 'Charger les messages précédents',
  memberChangedPhoneNumber:
    "{{memberName}} a changé de numéro de téléphone. Veuillez mettre à jour votre carnet d'adresses pour pouvoir continuer à l'ajouter à vos alarmes.",
  memberDeletedAccount: '{{memberName}} a supprimé son compte, ce qui a pu toucher certains de vos groupes et alarmes.',
  memberDstChanged: {
    zero: "{{memberName}} n'est plus à l'heure d'été. Les alarmes concernées ont été mises à jour.",
    one: "{{memberName}} est passé à l'heure d'été. Les alarmes concernées ont été mises à jour.",
  },
  memberIsFirstParticpant: '{{name}} est le premier participant.',
  memberIsLastParticpant: '{{name}} est le dernier participant.',
  memberLeftGroup: '{{memberName}} a quitté le groupe {{groupName}}, ce qui a pu toucher certaines de vos alarmes.',
  memberMovedToADifferentTimezone:
    '{{memberName}} a changé de fuseau horaire, ce qui a pu toucher certaines de vos alarmes.',
  memberRemovedFromGroup:
    '{{memberName}} a été retiré du groupe {{groupName}}, ce qui a pu toucher certaines de vos alarmes.',
  membersAddedToGroup: {
    one: '{{memberNames}} a été ajouté au groupe {{groupName}}.',
    other: '{{memberNames}} ont été ajoutés au groupe {{groupName}}.',
  },
  memberWithEmailAlreadyAdded: 'Un membre avec cette adresse e-mail a déjà été ajouté.',
  memberWithPhoneNumberAlreadyAdded: 'Un membre avec ce numéro de téléphone a déjà été ajouté.',
  messagesForAlarm: 'Messages pour {{name}}',
  newAlarmWith: 'Alarme avec {{name}}',
  newGroupWith: 'Groupe avec {{name}}',
  noContactsWeb: {
    one: "Nous n'avons trouvé aucun contact qui utilise Quorel. Soit nous n'avons pas la permission d'accéder à vos contacts, soit personne parmi vos contacts n'utilise Quorel. Vous pouvez synchroniser vos contacts depuis l'application mobile.\n\nVous pouvez ajouter de différentes manières à vos alarmes des contacts qui utilisent Quorel, pour profiter de l'application",
    other: "Veuillez vous inscrire dans l'application mobile pour commencer à ajouter des contacts à vos alarmes.",
  },
  noGroupsWeb: {
    one: "Vous n'avez créé aucun groupe.",
    other:
      "Veuillez vous inscrire dans l'application mobile pour commencer à créer des groupes et à les ajouter à vos alarmes.",
  },
  notice: 'Avis',
  numMembersInGroup: 'Membres : {{count}}',
  noOtherContactsFound: "Tous les contacts de votre carnet d'adresses utilisent Quorel.",
  otherContacts: { one: '1 autre contact', other: '{{count}} autres contacts' },
  participantMovedToPosition: '{{name}} a été déplacé à la position {{count}}.',
  phoneContactsNotSyncedPermissionDenied:
    "Quorel n'a pas la permission d'accéder aux contacts du téléphone. Ils ne seront pas synchronisés.",
  phoneNumberRequiredGroupListHeaderText:
    'Un groupe réunit des contacts Quorel et vous permet de créer rapidement des alarmes avec eux.\n\nVeuillez vous inscrire avec votre numéro de téléphone pour trouver vos contacts qui utilisent Quorel. Vous pourrez les ajouter à des groupes.',
  quorelContacts: { one: '1 contact Quorel', other: '{{count}} Contacts Quorel' },
  quorelRequiresAccessToContactsSelectScreen:
    "Quorel n'a pas la permission d'accéder aux contacts. Veuillez autoriser l'accès aux contacts si vous voulez utiliser cette fonction.",
  removeGroup: 'Supprimer le groupe',
  removeGroupMemberAlert:
    'Si vous retirez ce membre, les alarmes suivantes seront concernées :\n\n{{alarmNames}}\n\nVoulez-vous quand même le retirer ?',
  removeMember: 'Retirer {{memberName}}',
  removeMemberFromGroup: 'Voulez-vous retirer {{name}} de ce groupe ?',
  removingMember: 'Retrait du membre.',
  selectedGroupDescription: {
    zero: '{{numActiveMembers}} participants',
    one: '{{numActiveMembers}} participants actifs et {{numInactiveMembers}} inactif',
    other: '{{numActiveMembers}} participants actifs et {{numInactiveMembers}} inactifs',
  },
  sendMessageNotAllowedForPastAlarms: "Il n'est pas possible d'envoyer des messages pour les alarmes inactives.",
  specifyNameForContact: 'Le nom du contact est requis',
  specifyNameForGroup: 'Le nom du groupe est requis.',
  specifyValidPhoneNumberForContact: 'Un numéro de téléphone valide est requis',
  typeYourMessage: 'Écrivez votre message',
  unableToAddGroup: "Impossible d'ajouter le groupe. {{error}}",
  unableToAddMembers: "Impossible d'ajouter les membres. {{error}}",
  unableToBlockContact: 'Impossible de bloquer le contact. {{error}}',
  unableToEditGroup: 'Impossible de modifier le groupe. {{error}}',
  unableToEditGroupName: 'Impossible de mettre à jour les informations du groupe. Veuillez réessayer plus tard.',
  unableToLeaveGroup: 'Impossible de quitter le groupe. {{error}}',
  unableToRemoveGroup: 'Impossible de supprimer le groupe. {{error}}',
  unableToRemoveMember: 'Impossible de retirer le membre. {{error}}',
  unableToUnblockContact: 'Impossible de débloquer le contact. {{error}}',
  unableToUploadGroupAvatar: "Impossible d'envoyer l'image du groupe maintenant. Veuillez réessayer plus tard",
  unblockContact: 'Débloquer le contact',
  unblockingContact: 'Déblocage de {{name}} et restauration des alarmes.',
  updatingGroupName: 'Mise à jour des informations du groupe.',
  viewingAlarmsInCommon: 'Alarmes en commun avec {{name}}',
  viewingGroupsInCommon: 'Groupes en commun avec {{contactName}}',
  viewMember: 'Voir {{memberName}}',
  whyCreateNewGroup:
    "Les groupes réunissent des contacts que vous pouvez ajouter comme participants à vos alarmes.\n\nVous n'avez créé aucun groupe.",
  youLeftGroup: 'Vous avez quitté le groupe {{groupName}}, ce qui a pu toucher certaines de vos alarmes.',
  youRemovedFromGroup: 'Vous avez été retiré du groupe {{groupName}}, ce qui a pu toucher certaines de vos alarmes.',
  yourGroups: 'Vos groupes',
};
