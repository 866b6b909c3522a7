import type { contactsTexts as english } from '../en/contacts.ts';
import type { Translated } from '../TextTable.ts';

export const contactsTexts: Translated<typeof english> = {
  // The list
  phoneNumberRequiredContactListHeaderText:
    'Os contactos são pessoas que podem ser adicionadas como participantes aos seus alarmes.\n\nRegiste-se com o seu número de telefone para ver os contactos que estão a utilizar o Quorel.',
  quorelRequiresAccessToContacts:
    'Os contactos são pessoas que podem ser adicionadas como participantes aos seus alarmes.\n\nPode importá-los da lista telefónica do telemóvel, depois de permitir o acesso, ou adicioná-los pelo nome e número de telefone.',
  addContact: 'Adicionar contacto',
  fetchingContacts: 'A verificar que contactos utilizam o Quorel',
  over100Contacts: 'Mais de 100 outros contactos',
  dontSeeAllYourContacts: 'Não vê todos os seus contactos?',
  groupsMovedToContactsScreen:
    'Os grupos passaram para este separador. Encontra-os em cima, em "Os seus grupos". Para criar um novo grupo, toque no botão "+" no canto inferior direito.',

  // One contact
  quorelContact: 'Adicionado manualmente',
  phoneContact: 'Adicionado dos contactos do telemóvel',
  mobileNumber: 'Número de telefone',
  groupsInCommon: 'Grupos em comum',
  deleteContact: 'Remover contacto',
  confirmDeleteContact: 'Deixará de poder adicionar este contacto aos seus alarmes.',
  confirmBlockContactTitle: 'Bloquear contacto?',
  confirmUnblockContactTitle: 'Desbloquear contacto?',
  deletingContact: 'A remover o contacto',
  editingContact: 'A editar o contacto',

  // Invitations
  invite: 'Convidar',
  inviteAgain: 'Convidar de novo',
};
