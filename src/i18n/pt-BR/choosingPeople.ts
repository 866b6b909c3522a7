import type { choosingPeopleTexts as english } from '../en/choosingPeople.ts';
import type { Translated } from '../TextTable.ts';

export const choosingPeopleTexts: Translated<typeof english> = {
  // Who can be chosen
  addFromPhoneBook: 'Convidar da agenda',
  addManualContact: 'Convidar manualmente',
  giveAccess: 'Permitir acesso',
  inviteFriendsToInstallQuorel:
    'Contatos são pessoas que podem ser adicionadas como participantes dos seus alarmes. Você pode convidar contatos:\n\n1. Da sua agenda\n\n2. Informando manualmente o nome e o número.\n\nToque em Recarregar, no alto da tela, para recarregar os contatos do Quorel depois que eles se registrarem.',
  noContactsWithAppInstalled: 'Nenhum dos seus contatos usa o Quorel.',
  noGroupsCreated: 'Você ainda não criou nenhum grupo.',
  selectMembers: 'Selecionar membros',

  // Participants of an alarm
  selectParticipantsForPersonalAlarm:
    'Selecione um grupo ou um conjunto de pessoas que sirvam de apoio ao seu alarme pessoal.',
  selectParticipantsForGroupAlarm: 'Selecione um grupo ou um conjunto de pessoas para sua atividade em grupo.',
  selectedGroupUnselected:
    'Você pode selecionar como participantes um grupo ou um conjunto de contatos. O grupo selecionado antes será desmarcado. Continuar?',
  selectedContactsUnselected:
    'Você pode selecionar como participantes um grupo ou um conjunto de contatos. Os contatos selecionados antes serão desmarcados. Continuar?',
  removeFromSelection: 'Remover {{name}}',
  noMembers: 'Nenhum membro',

  // Their order
  reorderParticipantsScreenDescription: 'Os participantes serão alertados na ordem mostrada.',
  changeGroupMemberConfigTextForCascadingAlarm: 'Os participantes ativos serão alertados na ordem mostrada.',
  changeGroupMemberConfigTextForSimultaneousAlarm: 'Somente os participantes ativos serão alertados.',
  useAsDefaultGroupConfiguration: 'Aplicar a alarmes futuros',
  active: 'Ativo',
  moveUp: 'Mover {{name}} para cima',
  moveDown: 'Mover {{name}} para baixo',

  // A new contact
  newContactInfo:
    'Informe o nome e o número de telefone do contato.\n\nSomente usuários registrados no Quorel podem ser adicionados como contatos. Os outros são convidados por mensagem de texto. Você também pode convidar pessoas na aba Configurações, onde se compartilha o Quorel.',
  contactName: 'Nome do contato',
  enterNameForContact: 'Digite o nome do contato',
  pickCountryForContact: 'País do contato',
  contactMobileNumber: 'Telefone do contato',
  enterMobileNumberForContact: 'Digite o número',
  addingContact: 'Adicionando o contato',

  // A new group
  enterNameAndUploadPhotoForGroup: 'Digite um nome abaixo e, se quiser, envie uma foto do grupo',
  enterNameForGroup: 'Digite um nome para o grupo',
  members: 'Membros',
  addAtLeastOneMemberToGroup: 'Adicione pelo menos um membro ao grupo',
  addingGroup: 'Adicionando o grupo.',
  noLongerYourContact: '{{name}} não está mais nos seus contatos do Quorel.',
};
