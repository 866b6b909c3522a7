import type { choosingPeopleTexts as english } from '../en/choosingPeople.ts';
import type { Translated } from '../TextTable.ts';

export const choosingPeopleTexts: Translated<typeof english> = {
  // Who can be chosen
  addFromPhoneBook: 'Convidar da lista telefónica',
  addManualContact: 'Convidar manualmente',
  giveAccess: 'Permitir acesso',
  inviteFriendsToInstallQuorel:
    'Os contactos são pessoas que podem ser adicionadas como participantes aos seus alarmes. Pode convidar contactos:\n\n1. Da sua lista telefónica\n\n2. Indicando manualmente o nome e o número.\n\nToque em Recarregar, no topo do ecrã, para recarregar os contactos Quorel depois de se registarem.',
  noContactsWithAppInstalled: 'Nenhum dos seus contactos está a utilizar o Quorel.',
  noGroupsCreated: 'Ainda não criou nenhum grupo.',
  selectMembers: 'Selecionar membros',

  // Participants of an alarm
  selectParticipantsForPersonalAlarm:
    'Selecione um grupo ou um conjunto de pessoas que sirvam de apoio ao seu alarme pessoal.',
  selectParticipantsForGroupAlarm: 'Selecione um grupo ou um conjunto de pessoas para a sua atividade em grupo.',
  selectedGroupUnselected:
    'Pode selecionar como participantes um grupo ou um conjunto de contactos. O grupo selecionado anteriormente deixará de estar selecionado. Continuar?',
  selectedContactsUnselected:
    'Pode selecionar como participantes um grupo ou um conjunto de contactos. Os contactos selecionados anteriormente deixarão de estar selecionados. Continuar?',
  removeFromSelection: 'Remover {{name}}',
  noMembers: 'Sem membros',

  // Their order
  reorderParticipantsScreenDescription: 'Os participantes serão alertados pela ordem apresentada.',
  changeGroupMemberConfigTextForCascadingAlarm: 'Os participantes ativos serão alertados pela ordem apresentada.',
  changeGroupMemberConfigTextForSimultaneousAlarm: 'Só os participantes ativos serão alertados.',
  useAsDefaultGroupConfiguration: 'Aplicar a alarmes futuros',
  active: 'Ativo',
  moveUp: 'Mover {{name}} para cima',
  moveDown: 'Mover {{name}} para baixo',

  // A new contact
  newContactInfo:
    'Indique o nome e o número de telefone do contacto.\n\nSó os utilizadores registados no Quorel podem ser adicionados como contactos. Os outros são convidados por mensagem de texto. Também pode convidar pessoas no separador Definições, onde se partilha o Quorel.',
  contactName: 'Nome do contacto',
  enterNameForContact: 'Introduza o nome do contacto',
  pickCountryForContact: 'País do contacto',
  contactMobileNumber: 'Telefone do contacto',
  enterMobileNumberForContact: 'Introduza o número',
  addingContact: 'A adicionar o contacto',

  // A new group
  enterNameAndUploadPhotoForGroup: 'Introduza um nome abaixo e, se quiser, carregue uma fotografia do grupo',
  enterNameForGroup: 'Introduza um nome para o grupo',
  members: 'Membros',
  addAtLeastOneMemberToGroup: 'Adicione pelo menos um membro ao grupo',
  addingGroup: 'A adicionar o grupo.',
  noLongerYourContact: '{{name}} já não está nos seus contactos Quorel.',
};
