import type { contactsTexts as english } from '../en/contacts.ts';
import type { Translated } from '../TextTable.ts';

export const contactsTexts: Translated<typeof english> = {
  // The list
  phoneNumberRequiredContactListHeaderText:
    'Contatos são pessoas que podem ser adicionadas como participantes dos seus alarmes.\n\nRegistre-se com seu número de telefone para ver quais dos seus contatos usam o Quorel.',
  quorelRequiresAccessToContacts:
    'Contatos são pessoas que podem ser adicionadas como participantes dos seus alarmes.\n\nVocê pode importá-los da agenda do telefone depois de permitir o acesso a ela, ou adicioná-los pelo nome e número de telefone.',
  addContact: 'Adicionar contato',
  fetchingContacts: 'Verificando quais contatos usam o Quorel',
  over100Contacts: 'Mais de 100 outros contatos',
  dontSeeAllYourContacts: 'Não vê todos os seus contatos?',
  groupsMovedToContactsScreen:
    'Os grupos agora ficam nesta aba. Você os encontra no alto, em "Seus grupos". Para criar um novo grupo, toque no botão "+" no canto inferior direito.',

  // One contact
  quorelContact: 'Adicionado manualmente',
  phoneContact: 'Adicionado dos contatos do telefone',
  mobileNumber: 'Número de telefone',
  groupsInCommon: 'Grupos em comum',
  deleteContact: 'Remover contato',
  confirmDeleteContact: 'Você não poderá mais adicionar este contato aos seus alarmes.',
  confirmBlockContactTitle: 'Bloquear contato?',
  confirmUnblockContactTitle: 'Desbloquear contato?',
  deletingContact: 'Removendo o contato',
  editingContact: 'Editando o contato',

  // Invitations
  invite: 'Convidar',
  inviteAgain: 'Convidar de novo',
};
