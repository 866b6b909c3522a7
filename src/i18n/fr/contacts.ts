import type { contactsTexts as english } from '../en/contacts.ts';
import type { Translated } from '../TextTable.ts';

export const contactsTexts: Translated<typeof english> = {
  // The list
  phoneNumberRequiredContactListHeaderText:
    'Les contacts sont les personnes que vous pouvez ajouter comme participants à vos alarmes.\n\nVeuillez vous inscrire avec votre numéro de téléphone pour voir vos contacts qui utilisent Quorel.',
  quorelRequiresAccessToContacts:
    "Les contacts sont les personnes que vous pouvez ajouter comme participants à vos alarmes.\n\nVous pouvez les importer de votre carnet d'adresses après avoir autorisé l'accès, ou les ajouter avec leur nom et leur numéro de téléphone.",
  addContact: 'Ajouter un contact',
  fetchingContacts: 'Recherche de vos contacts qui utilisent Quorel',
  over100Contacts: 'Plus de 100 autres contacts',
  dontSeeAllYourContacts: 'Vous ne voyez pas tous vos contacts ?',
  groupsMovedToContactsScreen:
    'Les groupes sont maintenant dans cet onglet. Vous les trouvez en haut sous "Vos groupes". Pour créer un nouveau groupe, appuyez sur le bouton "+" en bas à droite.',

  // One contact
  quorelContact: 'Ajouté manuellement',
  phoneContact: 'Ajouté depuis les contacts du téléphone',
  mobileNumber: 'Numéro de téléphone',
  groupsInCommon: 'Groupes en commun',
  deleteContact: 'Supprimer le contact',
  confirmDeleteContact: 'Vous ne pourrez plus ajouter cette personne à vos alarmes.',
  confirmBlockContactTitle: 'Confirmer le blocage du contact',
  confirmUnblockContactTitle: 'Confirmer le déblocage du contact',
  deletingContact: 'Suppression du contact',
  editingContact: 'Modification du contact',

  // Invitations
  invite: 'Inviter',
  inviteAgain: 'Inviter de nouveau',
};
