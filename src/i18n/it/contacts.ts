import type { contactsTexts as english } from '../en/contacts.ts';
import type { Translated } from '../TextTable.ts';

export const contactsTexts: Translated<typeof english> = {
  // The list
  phoneNumberRequiredContactListHeaderText:
    'I contatti sono le persone che puoi aggiungere come partecipanti ai tuoi allarmi.\n\nRegistrarsi con il numero di telefono per vedere i contatti che usano Quorel.',
  quorelRequiresAccessToContacts:
    "I contatti sono le persone che puoi aggiungere come partecipanti ai tuoi allarmi.\n\nPuoi importarli dalla rubrica del telefono consentendo l'accesso, oppure aggiungerli con nome e numero di telefono.",
  addContact: 'Aggiungi contatto',
  fetchingContacts: 'Verifica dei contatti che usano Quorel',
  over100Contacts: 'Oltre 100 altri contatti',
  dontSeeAllYourContacts: 'Non vedi tutti i tuoi contatti?',
  groupsMovedToContactsScreen:
    'I gruppi ora sono in questa scheda. Si trovano in alto, in "I tuoi gruppi". Per creare un nuovo gruppo, toccare il pulsante "+" in basso a destra.',

  // One contact
  quorelContact: 'Aggiunto manualmente',
  phoneContact: 'Aggiunto dai contatti del telefono',
  mobileNumber: 'Numero di telefono',
  groupsInCommon: 'Gruppi in comune',
  deleteContact: 'Rimuovi contatto',
  confirmDeleteContact: 'Non potrai più aggiungere questa persona ai tuoi allarmi.',
  confirmBlockContactTitle: 'Conferma blocco del contatto',
  confirmUnblockContactTitle: 'Conferma sblocco del contatto',
  deletingContact: 'Rimozione del contatto',
  editingContact: 'Modifica del contatto',

  // Invitations
  invite: 'Invita',
  inviteAgain: 'Invita di nuovo',
};
