import type { contactsTexts as english } from '../en/contacts.ts';
import type { Translated } from '../TextTable.ts';

export const contactsTexts: Translated<typeof english> = {
  // The list
  phoneNumberRequiredContactListHeaderText:
    'Los contactos son las personas que puedes añadir como participantes a tus alarmas.\n\nRegístrate con tu número de teléfono para ver qué contactos tuyos usan Quorel.',
  quorelRequiresAccessToContacts:
    'Los contactos son las personas que puedes añadir como participantes a tus alarmas.\n\nPuedes importarlos de la agenda del teléfono si permites el acceso, o añadirlos con su nombre y su número.',
  addContact: 'Añadir contacto',
  fetchingContacts: 'Comprobando qué contactos usan Quorel',
  over100Contacts: 'Más de 100 contactos adicionales',
  dontSeeAllYourContacts: '¿No ves todos tus contactos?',
  groupsMovedToContactsScreen:
    'Los grupos ahora están en esta pestaña. Los encontrarás arriba, en "Tus grupos". Para crear un grupo, pulsa el botón "+" de abajo a la derecha.',

  // One contact
  quorelContact: 'Añadido a mano',
  phoneContact: 'Añadido desde la agenda del teléfono',
  mobileNumber: 'Número de teléfono',
  groupsInCommon: 'Grupos en común',
  deleteContact: 'Quitar contacto',
  confirmDeleteContact: 'Ya no podrás añadir a esta persona a tus alarmas.',
  confirmBlockContactTitle: 'Confirmar bloqueo del contacto',
  confirmUnblockContactTitle: 'Confirmar desbloqueo del contacto',
  deletingContact: 'Quitando contacto',
  editingContact: 'Editando contacto',

  // Invitations
  invite: 'Invitar',
  inviteAgain: 'Invitar de nuevo',
};
