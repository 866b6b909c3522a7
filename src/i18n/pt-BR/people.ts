import type { peopleTexts as english } from '../en/people.ts';
import type { Translated } from '../TextTable.ts';

export const peopleTexts: Translated<typeof english> = {
  accessToContactsPermissionRequiredAndroid:
    'O Quorel não tem permissão para acessar os contatos do telefone.\n\nQuando você permitir o acesso, as pessoas dos contatos do telefone que usam o Quorel aparecerão como contatos do Quorel. Elas podem ser adicionadas como participantes dos alarmes. Toque em "Permitir acesso", selecione "Permissions" (Permissões) e ative "Contacts" (Contatos).\n\nVocê ainda pode adicionar contatos ao Quorel manualmente.',
  accessToContactsPermissionRequiredIos:
    'O Quorel não tem permissão para acessar os contatos do telefone.\n\nQuando você permitir o acesso, as pessoas dos contatos do telefone que usam o Quorel aparecerão como contatos do Quorel. Elas podem ser adicionadas como participantes dos alarmes. Toque em "Permitir acesso" e ative "Contatos".\n\nVocê ainda pode adicionar contatos ao Quorel manualmente.',
  addingMembers: 'Adicionando membros.',
  addNewMembersToExistingAlarms:
    'Você tem os seguintes alarmes com este grupo:\n\n{{alarmNames}}\n\nQuer adicionar os novos membros a esses alarmes?',
  admin: 'Administrador',
  alarmsInCommon: 'Alarmes em comum',
  alertContact: 'Alertar {{name}}',
  alertGroup: 'Alertar {{name}}',
  allowed: 'Permitido',
  atleastOneMemberShouldBeActive: 'Pelo menos um participante deve estar ativo.',
  blockContact: 'Bloquear contato',
  blockingContact: 'Bloqueando {{name}}.',
  cantAddContactToAlarmBecauseBlocked:
    'Você bloqueou {{name}}. Desbloqueie este contato para adicioná-lo como participante do alarme.',
  cantAddContactToGroupBecauseBlocked:
    'Você bloqueou {{name}}. Desbloqueie este contato para adicioná-lo como membro do grupo.',
  cantAddNewContact: 'Não é possível adicionar o contato',
  cantAddNewGroup: 'Não é possível adicionar o grupo',
  cantAddPhoneContactPermissionDenied:
    'O Quorel não tem permissão para acessar os contatos do telefone. Permita o acesso aos contatos.',
  cantBlockContact: 'Não é possível bloquear o contato',
  cantDeleteContact: 'Não é possível excluir o contato',
  cantEditContact: 'Não é possível editar o contato',
  cantEditContactMobileNumber:
    'Você não pode editar o número de telefone. Para alterá-lo, exclua o contato e adicione-o de novo.',
  cantEditGroup: 'Não é possível editar o grupo',
  cantLoadEarlierMessages: 'Não é possível carregar as mensagens anteriores',
  cantMoveMemberDown: 'Não é possível mover {{name}} para baixo',
  cantMoveMemberUp: 'Não é possível mover {{name}} para cima',
  cantPostMessageToPastAlarm: 'Não é possível enviar mensagens em um alarme inativo',
  cantReloadContacts: 'Não é possível recarregar os contatos',
  cantSaveGroup: 'Não é possível salvar o grupo',
  cantSelectContact: 'Não é possível selecionar o contato',
  cantSendMessage: 'Não é possível enviar a mensagem',
  cantUnblockContact: 'Não é possível desbloquear o contato',
  cantUpdateGroupDefaulConfigWhenOffline:
    'A configuração alterada do grupo não será aplicada a alarmes futuros porque o dispositivo está off-line.',
  changeGroupMemberStateText: {
    zero: 'Altere quais membros podem alertar você quando um alarme é criado para o grupo "{{groupName}}".\n\nVocê só será alertado se o alarme for criado por membros permitidos.',
    one: 'Altere quais membros podem alertar {{memberName}} quando um alarme é criado para o grupo "{{groupName}}".\n\n{{memberName}} só receberá o alerta se o alarme for criado por membros permitidos.',
  },
  changeMemberState: 'Alterar quem pode alertar {{memberName}}',
  changeYourGroupState: 'Alterar quem pode alertar você',
  checkInvalidCountryCode:
    'O código do país {{countryCode}} não é válido. Se houver mais de um código do país, edite o campo e deixe somente o correto.',
  checkInvalidPhoneNumber: 'Parece que o número digitado, {{mobileNumber}}, não é válido.',
  confirmBlockContact: 'Você não receberá mais alarmes de {{name}}. Continuar?',
  confirmDeleteContactTitle: 'Remover {{name}}?',
  confirmUnblockContact: 'Desbloquear {{name}} também restaurará os alarmes bloqueados dessa pessoa. Continuar?',
  contactAdded: 'Ótimo! Agora você pode adicionar {{name}} como participante dos seus alarmes.',
  contactInvited: 'Enviamos a {{name}} uma mensagem de texto com um convite para usar o Quorel.',
  contactNotRegistered:
    '{{contactName}} ainda não instalou o Quorel. Você poderá adicionar este contato aos alarmes quando ele instalar o aplicativo e se registrar com o número de telefone.',
  contactsPendingInvitation: { one: '1 convite pendente', other: '{{count}} convites pendentes' },
  createAlarmWithContact: 'Criar um alarme com {{name}}',
  createAlarmWithGroup: 'Criar um alarme com {{name}}',
  createGroup: 'Criar grupo',
  currentlyTypingUsers: {
    one: '{{currentlyTypingUsers}} está digitando...',
    other: '{{currentlyTypingUsers}} estão digitando...',
  },
  groupLeft: 'Você saiu do grupo {{groupName}}.',
  groupName: 'Grupo: {{name}}',
  instantAlarmMovedToFabNotice:
    'Para alertar alguém na hora, toque no botão "+" no canto inferior direito da tela. O ícone no alto desaparecerá em uma versão futura.',
  inviteContactMessage:
    'Olá, {{contactName}}! Quero incluir você nos meus alarmes e lembretes usando o Quorel. Baixe o aplicativo em {{downloadLink}}. Registre-se com este número e comece a compartilhar alarmes.',
  lastActive: 'Última atividade: {{timestamp}}',
  lastContactsSyncedAt: 'Última sincronização: {{dateString}}',
  invitedContactJoined: '{{name}} agora usa o Quorel.',
  leaveGroup: 'Sair do grupo',
  leaveGroupAlert: 'Sair do grupo afetará os seguintes alarmes:\n\n{{alarmNames}}\n\nAinda quer sair do grupo?',
  leaveGroupConfirm: 'Você quer sair deste grupo?',
  leavingGroup: 'Saindo do grupo.',
  loadEarlierMessages: 'Carregar mensagens anteriores',
  memberChangedPhoneNumber:
    '{{memberName}} mudou de número de telefone. Atualize sua agenda para continuar adicionando este contato aos seus alarmes.',
  memberDeletedAccount:
    '{{memberName}} excluiu a própria conta, o que pode ter afetado alguns dos seus alarmes e grupos.',
  memberDstChanged: {
    zero: '{{memberName}} saiu do horário de verão. Os alarmes envolvidos foram atualizados.',
    one: '{{memberName}} entrou no horário de verão. Os alarmes envolvidos foram atualizados.',
  },
  memberIsFirstParticpant: '{{name}} já é o primeiro participante.',
  memberIsLastParticpant: '{{name}} já é o último participante.',
  memberLeftGroup: '{{memberName}} saiu do grupo {{groupName}}, o que pode ter afetado alguns dos seus alarmes.',
  memberMovedToADifferentTimezone:
    '{{memberName}} mudou de fuso horário, o que pode ter afetado alguns dos seus alarmes.',
  memberRemovedFromGroup:
    '{{memberName}} não faz mais parte do grupo {{groupName}}, o que pode ter afetado alguns dos seus alarmes.',
  membersAddedToGroup: {
    one: '{{memberNames}} agora faz parte do grupo {{groupName}}.',
    other: '{{memberNames}} agora fazem parte do grupo {{groupName}}.',
  },
  memberWithEmailAlreadyAdded: 'Um membro com este e-mail já foi adicionado.',
  memberWithPhoneNumberAlreadyAdded: 'Um membro com este número de telefone já foi adicionado.',
  messagesForAlarm: 'Mensagens de {{name}}',
  newAlarmWith: 'Novo alarme com {{name}}',
  newGroupWith: 'Novo grupo com {{name}}',
  noContactsWeb: {
    one: 'Não encontramos nenhum contato que use o Quorel. Ou não temos permissão para acessar seus contatos, ou nenhum deles usa o Quorel. Você pode sincronizar seus contatos pelo aplicativo no telefone.\n\nPara aproveitar melhor o aplicativo, adicione aos seus alarmes contatos que usam o Quorel',
    other: 'Registre-se no aplicativo do telefone para começar a adicionar contatos aos seus alarmes.',
  },
  noGroupsWeb: {
    one: 'Você ainda não criou nenhum grupo.',
    other: 'Registre-se no aplicativo do telefone para começar a criar grupos e adicioná-los aos alarmes.',
  },
  notice: 'Aviso',
  numMembersInGroup: 'Membros: {{count}}',
  noOtherContactsFound: 'Todos os contatos da sua agenda usam o Quorel.',
  otherContacts: { one: '1 outro contato', other: '{{count}} outros contatos' },
  participantMovedToPosition: '{{name}} agora está na posição {{count}}.',
  phoneContactsNotSyncedPermissionDenied:
    'O Quorel não tem permissão para acessar os contatos do telefone. Eles não serão sincronizados.',
  phoneNumberRequiredGroupListHeaderText:
    'Um grupo reúne contatos do Quorel para que você crie alarmes com eles rapidamente.\n\nRegistre-se com seu número de telefone para encontrar os contatos que usam o Quorel. Você pode adicioná-los a grupos.',
  quorelContacts: { one: '1 contato do Quorel', other: '{{count}} Contatos da Quorel' },
  quorelRequiresAccessToContactsSelectScreen:
    'O Quorel não tem permissão para acessar os contatos. Permita o acesso aos contatos se quiser usar este recurso.',
  removeGroup: 'Remover grupo',
  removeGroupMemberAlert:
    'Remover o membro afetará os seguintes alarmes:\n\n{{alarmNames}}\n\nAinda quer remover o membro?',
  removeMember: 'Remover {{memberName}}',
  removeMemberFromGroup: 'Você quer remover {{name}} deste grupo?',
  removingMember: 'Removendo o membro.',
  selectedGroupDescription: {
    zero: 'Participantes: {{numActiveMembers}}',
    one: 'Participantes ativos: {{numActiveMembers}}, inativos: {{numInactiveMembers}}',
    other: 'Participantes ativos: {{numActiveMembers}}, inativos: {{numInactiveMembers}}',
  },
  sendMessageNotAllowedForPastAlarms: 'Não é possível enviar mensagens em alarmes inativos.',
  specifyNameForContact: 'O nome do contato é obrigatório',
  specifyNameForGroup: 'O nome do grupo é obrigatório.',
  specifyValidPhoneNumberForContact: 'É necessário um número de telefone válido',
  typeYourMessage: 'Digite sua mensagem',
  unableToAddGroup: 'Não é possível adicionar o grupo. {{error}}',
  unableToAddMembers: 'Não é possível adicionar membros. {{error}}',
  unableToBlockContact: 'Não é possível bloquear o contato. {{error}}',
  unableToEditGroup: 'Não é possível editar o grupo. {{error}}',
  unableToEditGroupName: 'Não é possível atualizar as informações do grupo. Tente novamente mais tarde.',
  unableToLeaveGroup: 'Não é possível sair do grupo. {{error}}',
  unableToRemoveGroup: 'Não é possível remover o grupo. {{error}}',
  unableToRemoveMember: 'Não é possível remover o membro. {{error}}',
  unableToUnblockContact: 'Não é possível desbloquear o contato. {{error}}',
  unableToUploadGroupAvatar: 'Não é possível enviar a imagem do grupo agora. Tente novamente mais tarde',
  unblockContact: 'Desbloquear contato',
  unblockingContact: 'Desbloqueando {{name}} e restaurando alarmes.',
  updatingGroupName: 'Atualizando as informações do grupo.',
  viewingAlarmsInCommon: 'Alarmes em comum com {{name}}',
  viewingGroupsInCommon: 'Grupos em comum com {{contactName}}',
  viewMember: 'Ver {{memberName}}',
  whyCreateNewGroup:
    'Grupos são conjuntos de contatos que podem ser adicionados como participantes dos seus alarmes.\n\nVocê ainda não criou nenhum grupo.',
  youLeftGroup: 'Você saiu do grupo {{groupName}}, o que pode ter afetado alguns dos seus alarmes.',
  youRemovedFromGroup: 'Você foi removido do grupo {{groupName}}, o que pode ter afetado alguns dos seus alarmes.',
  yourGroups: 'Seus grupos',
};
