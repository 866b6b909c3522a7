import type { contactsTexts as english } from '../en/contacts.ts';
import type { Translated } from '../TextTable.ts';

export const contactsTexts: Translated<typeof english> = {
  // The list
  phoneNumberRequiredContactListHeaderText:
    'Kontakte sind Personen, die Sie als Teilnehmer zu Ihren Alarmen hinzufügen können.\n\nBitte registrieren Sie sich mit Ihrer Telefonnummer, um zu sehen, welche Ihrer Kontakte Quorel verwenden.',
  quorelRequiresAccessToContacts:
    'Kontakte sind Personen, die Sie als Teilnehmer zu Ihren Alarmen hinzufügen können.\n\nSie können sie aus Ihrem Telefonbuch übernehmen, wenn Sie den Zugriff darauf erlauben, oder mit Name und Telefonnummer hinzufügen.',
  addContact: 'Kontakt hinzufügen',
  fetchingContacts: 'Es wird geprüft, welche Kontakte Quorel verwenden',
  over100Contacts: 'Über 100 andere Kontakte',
  dontSeeAllYourContacts: 'Sehen Sie nicht alle Ihre Kontakte?',
  groupsMovedToContactsScreen:
    'Die Gruppen sind jetzt Teil dieses Tabs. Sie finden sie oben unter "Ihre Gruppen". Um eine neue Gruppe zu erstellen, tippen Sie unten rechts auf "+".',

  // One contact
  quorelContact: 'Manuell hinzugefügt',
  phoneContact: 'Aus den Telefonkontakten hinzugefügt',
  mobileNumber: 'Telefonnummer',
  groupsInCommon: 'Gemeinsame Gruppen',
  deleteContact: 'Kontakt entfernen',
  confirmDeleteContact: 'Sie können diese Person dann nicht mehr zu Ihren Alarmen hinzufügen.',
  confirmBlockContactTitle: 'Kontakt wirklich blockieren?',
  confirmUnblockContactTitle: 'Blockierung wirklich aufheben?',
  deletingContact: 'Kontakt wird entfernt',
  editingContact: 'Kontakt wird bearbeitet',

  // Invitations
  invite: 'Einladen',
  inviteAgain: 'Erneut einladen',
};
