import type { alarmsTexts as english } from '../en/alarms.ts';
import type { Translated } from '../TextTable.ts';

export const alarmsTexts: Translated<typeof english> = {
  // Titles of the editors
  newAlarm: 'Novo alarme',
  editAlarm: 'Editar alarme',
  newPersonalAlarm: 'Novo alarme pessoal',
  editPersonalAlarm: 'Editar alarme pessoal',
  newGroupAlarm: 'Novo alarme de grupo',
  editGroupAlarm: 'Editar alarme de grupo',
  newRecipientAlarm: 'Novo Alarme Buddy',
  editRecipientAlarm: 'Editar Alarme Buddy',

  // What can be done with an alarm from a list
  markAlarmDone: 'Marcar alarme como feito',
  skipAlarm: 'Pular alarme',
  confirmGroupAlarm: 'Confirmar participação',
  declineGroupAlarm: 'Recusar participação',
  snoozeAlarm: 'Ativar soneca',
  duplicateAlarm: 'Duplicar alarme',
  deleteAlarmQuickAction: 'Excluir alarme',
  addPreReminder: 'Adicionar pré-lembrança',
  changeAlarmCategory: 'Alterar categoria do alarme',
  shareAlarm: 'Compartilhar alarme',
  deleteAlarm: 'Excluir alarme?',
  sharedAlarm: 'Editar alarme compartilhado',
  confirmRejectAlarm: 'Recusar alarme?',
  confirmDisableAlarm: 'Desativar alarme?',
  confirmDisableGroupAlarm: 'Desativar o alarme de grupo também o desativará para os outros participantes. Continuar?',

  // Too many alarms
  alarmLimitReached: 'Limite de alarmes atingido',
  deletePastAlarms: 'Excluir alarmes inativos',
  deleteInactiveAlarms: 'Excluir alarmes inativos',
  deletePastAlarmsTitle: 'Excluir alarmes inativos há mais de',
  aWeek: 'Uma semana',
  aMonth: 'Um mês',
  allInactiveAlarms: 'Todos os alarmes inativos',

  // The summary of the alarm list
  nextFiveAlarms: 'Próximos 5 alarmes',
  missed: 'Perdidos',
  categories: 'Categorias',
  newAlarmCategoryTitle: 'Nova categoria',

  // Some of the alarms
  viewingAlarmsDueToday: 'Exibindo os alarmes de hoje',
  noAlarmsDueToday: 'Nenhum alarme para hoje',
  viewingAlarmsDueTomorrow: 'Exibindo os alarmes de amanhã',
  noAlarmsDueTomorrow: 'Nenhum alarme para amanhã',
  viewingAllAlarms: 'Exibindo todos os alarmes',
  viewingExpiredAlarms: 'Exibindo os alarmes expirados',
  noExpiredAlarms: 'Nenhum alarme expirado',
  viewingAlertIncidents: 'Exibindo os incidentes',
  noAlertIncidents: 'Nenhum incidente',
  viewingRecentlyDeletedAlarms: 'Exibindo os alarmes excluídos recentemente',
  noRecentlyDeletedAlarms: 'Nenhum alarme excluído recentemente',
  markAlarmsAsComplete: 'Marcar alarmes como concluídos',
  markAlarmsAsCompleteExplanation:
    'Os alarmes únicos serão marcados como concluídos e aparecerão na seção de alarmes "Inativos".\n\nOs alarmes com repetição serão marcados como concluídos e passarão para a próxima ocorrência.',
  markedAlarmsAsComplete: {
    one: '1 alarme marcado como concluído.',
    other: '{{count}} alarmes marcados como concluídos.',
  },

  // What can be done with a category
  editAlarmCategory: 'Editar categoria',
  deleteAlarmCategory: 'Excluir categoria',
  editAlarmCategoryColor: 'Editar cor',
  hideCategory: 'Ocultar categoria',
  unhideCategory: 'Reexibir categoria',
  enableAllAlarms: 'Ativar todos os alarmes',
  disableAllAlarms: 'Desativar todos os alarmes',
  deleteAllAlarms: 'Excluir todos os alarmes',
  deleteCategoryAlertTitle: 'Excluir categoria?',
  hideCategoryAlertTitle: 'Ocultar categoria?',
  enableAllAlarmsInCategory: 'Ativar todos os alarmes desta categoria?',
  disableAllAlarmsInCategory: 'Desativar todos os alarmes desta categoria?',

  // Durations
  enterDuration: 'Duração',
  chooseDuration: 'Toque em uma duração. Você pode tocar várias vezes.',
  resetDuration: 'Redefinir',
  preReminder: 'Pré-lembrete',
  helperTextForPreReminder: 'Toque no botão de redefinir no alto para remover o pré-lembrete.',
  specifySnoozeDuration: 'Informe a duração da soneca',
  specifySnoozeUnit: 'Informe a unidade da soneca',
  snoozeUnit: 'Unidade',
  snoozeUnitMinutes: 'Minutos',
  snoozeUnitHours: 'Horas',
  snoozeUnitDays: 'Dias',
  selectMinutes: 'Selecionar minutos',
  selectHours: 'Selecionar horas',
  selectDays: 'Selecionar dias',

  // Further texts, by key
  addedAlarmFromVoiceCommand: 'Alarme {{alarmName}} adicionado para {{dateString}}',
  addedTimerFromVoiceCommand: 'Timer de {{duration}} adicionado',
  ageOutInactiveAlarmsMessage:
    'Você tem {{count}} alarmes inativos há mais de 60 dias. Muitos alarmes inativos podem prejudicar o desempenho do aplicativo.\n\nVocê quer excluir esses alarmes?',
  alarmByCategories: 'Alarmes: {{name}}',
  alarmCategoryDeleteAllAlarmsPrompt: {
    one: '1 alarme pertence a esta categoria. Você quer excluí-lo?\n\nOs alarmes em que você é participante não são excluídos.',
    other:
      '{{count}} alarmes pertencem a esta categoria. Você quer excluí-los?\n\nOs alarmes em que você é participante não são excluídos.',
  },
  alarmCategorySummary: {
    zero: '{{alarmsSummary}}',
    one: '{{alarmsSummary}}, {{count}} perdido',
    other: '{{alarmsSummary}}, {{count}} perdidos',
  },
  alarmCategoryWithSameNameExists: 'Já existe uma categoria com este nome. Escolha outro nome.',
  alarmCurrentlyDisabled: 'Este alarme está desativado no momento',
  alarmDateShouldBeBiggerThanAlarmStartDate: 'A data final do alarme deve ser posterior à data inicial.',
  restoreDeletedAlarms: 'Restaurar alarmes excluídos',
  deleteAlarmAlert:
    'Você encontra os alarmes excluídos em "Ver alarmes excluídos recentemente", no menu da lista de alarmes. Eles são guardados por 30 dias.',
  adjustingAlarmsAfterTimezoneChange: 'Detectamos que você mudou de fuso horário. Estamos ajustando seus alarmes.',
  alarmDoesntExist: 'O alarme não existe.',
  alarmDoesntHaveNextDate: 'O alarme não tem uma próxima data válida.',
  alarmDurationAndroid: 'O alarme tocará daqui a {{durationString}}.',
  alarmDurationIos: 'O alarme tocará daqui a {{durationString}}.',
  othersNotToldYet: 'Os outros só saberão quando a conexão voltar.',
  alarmEndDateSetOnAlarm: 'A data final do alarme é {{endDateString}}.',
  alarmExistsWithDeepLinkMessage: 'Um alarme criado com este link já existe no seu telefone.',
  alarmExistsWithDeepLinkTitle: 'Alarme duplicado',
  alarmLinkRelativeToTimezone: 'Criar o alarme no fuso horário de quem recebe',
  alarmNotFound: 'Alarme não encontrado',
  alarmNotFoundMessage:
    'Este alarme pode ter sido excluído recentemente. Toque em "Remover" para desativar as próximas notificações deste alarme.',
  alarmOverAllowedLimit: {
    zero: '\nVocê atingiu seu limite de {{limit}} alarmes.\n\nExclua ou reutilize um alarme existente.',
    one: 'Você atingiu seu limite de {{limit}} alarmes.\n\nVocê tem 1 alarme inativo que pode excluir ou reutilizar.',
    other:
      'Você atingiu seu limite de {{limit}} alarmes.\n\nVocê tem {{count}} alarmes inativos que pode excluir ou reutilizar.',
  },
  alarmTitleForGoogleVoiceTimerCommand: 'Lembrete de {{durationString}}',
  alarmSubscribers: 'Seguidores do alarme',
  allAlarmsAlreadyDisabled: 'Todos os alarmes desta categoria já estão desativados.',
  allAlarmsAlreadyEnabled: 'Todos os alarmes desta categoria já estão ativados.',
  alreadySharedAlarmDescription: {
    zero: 'Ninguém segue este alarme ainda.\n\nVocê pode continuar a compartilhar este alarme com mais pessoas usando um link. Quando elas tocarem no link, uma cópia deste alarme será criada no telefone delas.',
    one: '{{count}} pessoa segue este alarme.\n\nVocê pode continuar a compartilhar este alarme com mais pessoas usando um link. Quando elas tocarem no link, uma cópia deste alarme será criada no telefone delas.',
    other:
      '{{count}} pessoas seguem este alarme.\n\nVocê pode continuar a compartilhar este alarme com mais pessoas usando um link. Quando elas tocarem no link, uma cópia deste alarme será criada no telefone delas.',
  },
  cannotDuplicateAlarm: 'Não é possível duplicar o alarme',
  cannotMapRepeatTypeInTheDeviceCalendar:
    'Não é possível "Pôr no calendário" porque a configuração "Repetir" do seu alarme não é compatível com o calendário.',
  cantDeletePastAlarmsInBulk: 'Não é possível excluir os alarmes inativos de uma vez',
  cantExportToCalendar: 'Não é possível pôr no calendário',
  cantRestoreAlarm: 'Não é possível restaurar o alarme',
  cantRestoreInstantAlarmMessage:
    'Alarmes instantâneos não podem ser restaurados. Se precisar, você pode ver o bate-papo e outras informações deste alarme. Ele será removido definitivamente 30 dias após a exclusão.',
  cantSaveAlarm: 'Não é possível salvar o alarme',
  checklistTasks: '{{name}}',
  confirmDeleteTask: 'Excluir {{taskName}}?',
  createdAlarmFromDeepLinkMessage: 'Você será lembrado de "{{alarmName}}" às {{alarmTime}} em {{alarmDate}}',
  createdAlarmFromDeepLinkTitle: 'Tudo pronto!',
  createdRepeatingAlarmFromDeepLinkMessage: {
    zero: 'Você será lembrado de "{{alarmName}}": {{repetitionString}}',
    one: 'Você será lembrado de "{{alarmName}}": {{repetitionString}} às {{alarmTime}}, a partir de {{alarmDate}}',
  },
  creatingLink: 'Criando o link.',
  creatorTimeForBuddyAlarm: '{{timeString}} ({{remindMeAfter}})',
  deepLinkNoLongerValidMessage: 'O alarme não foi criado. O link pode ser antigo ou inválido.',
  deepLinkNoLongerValidTitle: 'Ops!',
  defaultInstantAlarmTitleForContact: 'Alerta de {{creatorName}}',
  defaultInstantAlarmTitleForGroup: '{{groupName}}: alerta de {{creatorName}}',
  deleteCategoryAlertMessage: {
    zero: '',
    one: '1 alarme pertence a esta categoria. Se você a excluir, esse alarme ficará sem categoria.',
    other: '{{count}} alarmes pertencem a esta categoria. Se você a excluir, esses alarmes ficarão sem categoria.',
  },
  deleteSubscribedAlarm: 'Sim, excluir',
  deletedOnDate: 'Excluído em {{alarmDate}}',
  deletePastAlarmsOption: {
    zero: '{{option}} (0 alarmes)',
    one: '{{option}} (1 alarme)',
    other: '{{option}} ({{count}} alarmes)',
  },
  disabledAlarm: 'Alarme {{name}} desativado',
  disabledAlarmsCount: { one: '1 alarme desativado.', other: '{{count}} alarmes desativados.' },
  editAlarmCategoryColorTitle: 'Editar cor de {{name}}',
  editingPublishedAlarm: {
    one: 'Você está editando um alarme que compartilhou por um link. {{count}} pessoa segue este alarme no momento.\n\nQuando você editar este alarme, ela será avisada das alterações.',
    other:
      'Você está editando um alarme que compartilhou por um link. {{count}} pessoas seguem este alarme no momento.\n\nQuando você editar este alarme, elas serão avisadas das alterações.',
  },
  editingSubscribedAlarm:
    'Você segue este alarme de {{creatorName}}. Se você o editar, não receberá mais atualizações dele.',
  enabledAlarmsCount: { one: '1 alarme ativado.', other: '{{count}} alarmes ativados.' },
  enabledAndNotEnabledAlarmsCount: {
    one: '1 alarme ativado. Os alarmes sem ocorrências futuras continuam desativados.',
    other: '{{count}} alarmes ativados. Os alarmes sem ocorrências futuras continuam desativados.',
  },
  eventExportedFromQuorel: '"Exportado do Quorel em {{dateString}} às {{timeString}}."',
  eventWillEndAt: 'O evento terminará às {{timeString}}.',
  groupAlarmDescription:
    'Use um alarme de grupo para atividades em grupo, como passeios, festas ou qualquer outro evento. O alarme toca ao mesmo tempo para todos os participantes, e eles podem confirmar a participação.',
  groupAlarmsFeatureDescription:
    'Use um alarme de grupo para atividades em grupo, como passeios, festas ou qualquer outro evento. O alarme toca ao mesmo tempo para todos os participantes, e eles podem confirmar a participação.',
  groupAlarmWillRingAtSameTime: 'Todos os participantes serão alertados às {{timeString}}.',
  hideCategoryAlertMessage: {
    zero: 'Você não poderá mais usar esta categoria.',
    one: '1 alarme pertence a esta categoria. Se você a ocultar, esse alarme ficará sem categoria.\n\nVocê não poderá mais usar esta categoria.',
    other:
      '{{count}} alarmes pertencem a esta categoria. Se você a ocultar, esses alarmes ficarão sem categoria.\n\nVocê não poderá mais usar esta categoria.',
  },
  ignoreSubscribedAlarm: 'Não, ignorar',
  joinedGroupAlarmFromDeepLinkMessage: 'Você será lembrado de "{{alarmName}}" às {{alarmTime}} em {{alarmDate}}',
  joinedRepeatingGroupAlarmFromDeepLinkMessage: {
    zero: 'Você será lembrado de "{{alarmName}}": {{repetitionString}}',
    one: 'Você será lembrado de "{{alarmName}}": {{repetitionString}} às {{alarmTime}}, a partir de {{alarmDate}}',
  },
  joinGroupAlarmDeepLinkDescription: 'Toque neste link para participar deste evento em grupo em {{dateString}}',
  nMorePastAlarms: { one: 'Mais 1 alarme inativo', other: 'Mais {{count}} alarmes inativos' },
  noNotificationsScheduledAlarmInPast: 'O alarme está no passado. Nenhuma notificação foi programada.',
  nParticipants: { one: '1 outro participante', other: '{{count}} outros participantes' },
  nPeopleFollowingAlarm: {
    zero: 'Ninguém segue este alarme ainda.',
    one: '{{count}} pessoa segue este alarme.',
    other: '{{count}} pessoas seguem este alarme.',
  },
  numAlarms: { zero: 'Nenhum alarme', one: '{{count}} alarme', other: '{{count}} alarmes' },
  numTasks: { zero: 'Nenhuma tarefa', one: '1 tarefa', other: '{{count}} tarefas' },
  numTasksWithCompleted: {
    one: '1 tarefa, {{completed}} concluída(s)',
    other: '{{count}} tarefas, {{completed}} concluída(s)',
  },
  otherSubscribersCount: {
    one: 'Mais 1 seguidor que não está nos seus contatos',
    other: 'Mais {{count}} seguidores que não estão nos seus contatos',
  },
  personalAlarmDescription:
    'Use um alarme pessoal para acordar, tomar remédios ou qualquer outra tarefa sua. Se quiser, adicione participantes, que são alertados se você perder o alarme e podem lembrar você. Os participantes também são avisados quando você marca o alarme como feito.',
  personalAlarmsFeatureDescription:
    'Use um alarme pessoal para acordar, tomar remédios ou qualquer outra tarefa sua. Se quiser, adicione participantes, que são alertados se você perder o alarme e podem lembrar você. Os participantes também são avisados quando você marca o alarme como feito.',
  preReminderShortAlert: 'Pré-lembrete: {{duration}}',
  preReminderTitle: '{{alarmName}} às {{date}}',
  preReminderWillRingAt: 'Um lembrete prévio deste alarme tocará \nàs {{timeString}}.',
  quickAlarmName: {
    zero: 'Lembrete de {{minutes}} min',
    one: 'Lembrete de {{hours}} h',
    other: 'Lembrete de {{hours}} h {{minutes}} min',
  },
  quickAlarmWillRingAt: 'O alarme tocará às {{timeString}}.',
  recentlyDeletedAlarmFooterText: 'Este alarme foi excluído em {{alarmDate}}',
  respondToOneTimeAlarm: {
    zero: '{{alarmCreatorName}} adicionou você como beneficiário do alarme {{alarmName}}. Você será alertado às {{alarmTimeString}} {{alarmDateString}}',
    one: '{{alarmCreatorName}} adicionou você como participante do alarme {{alarmName}}. Você será alertado às {{alarmTimeString}} {{alarmDateString}}',
  },
  respondToRepeatingAlarm: {
    zero: '{{alarmCreatorName}} adicionou você como beneficiário do alarme {{alarmName}}. Você será alertado às {{alarmTimeString}}, {{alarmRepetitionString}}, começando {{alarmDateString}}',
    one: '{{alarmCreatorName}} adicionou você como participante do alarme {{alarmName}}. Você será alertado às {{alarmTimeString}}, {{alarmRepetitionString}}, começando {{alarmDateString}}',
  },
  restoreAlarm: 'Restaurar alarme',
  restoreAlarmConfirmation: 'Restaurar alarme?',
  selectCascadingInterval:
    'Se você não marcar o alarme como feito, o primeiro participante será alertado {{firstParticipantDurationString}} após a hora do alarme, o segundo, {{secondParticipantDurationString}} após a hora do alarme, e assim por diante.',
  selectRecipientAlarmInterval: {
    zero: 'Você será alertado ao mesmo tempo que o beneficiário',
    one: 'Você será alertado {{durationString}} após a hora do alarme se o beneficiário não marcar o alarme como "Feito"',
    other:
      'Você será alertado {{durationString}} após a hora do alarme se o beneficiário não marcar o alarme como "Feito"',
  },
  shareAlarmDescription:
    'Você pode compartilhar este alarme com outras pessoas usando um link. Quando elas tocam no link, uma cópia deste alarme é criada no telefone delas, e elas passam a seguir este alarme.',
  shareLink: 'Compartilhar link',
  shareParentAlarmDescription:
    'Você segue este alarme de {{creatorName}}.\n\nVocê também pode compartilhar este alarme com outras pessoas usando um link. Quando elas tocam no link, uma cópia deste alarme é criada no telefone delas, e elas também podem segui-lo.',
  sharePersonalAlarmDeepLinkDescription: 'Toque neste link para criar um alarme para este evento em {{dateString}}.',
  showingAlarmsForDate: 'Alarmes de {{date}}',
  specifyTimeInFutureForAlarm: 'O alarme não pode estar no passado.',
  specifyTimeInFutureForPreReminder: 'O pré-lembrete do alarme está no passado.',
  subscribedAlarmDeleted: '{{alarmCreatorName}} excluiu {{alarmName}}. Você quer excluir seu alarme?',
  subscribedAlarmDeletedInAlarmDetails: '{{creatorName}} excluiu este alarme.\nExcluir o seu?',
  subscribedAlarmEdited: '{{alarmCreatorName}} atualizou {{alarmName}}. Você quer atualizar seu alarme?',
  subscribedAlarmEditedInAlarmDetails: '{{creatorName}} alterou este alarme.\nAtualizar o seu?',
  unableToCreateLink: 'Não é possível criar o link. {{error}}',
  unableToDeleteAlarm: 'Não é possível excluir o alarme no momento. Tente novamente em instantes.',
  unableToExportEventToCalendar:
    'Não é possível pôr o evento no calendário. Verifique se você deu permissão para acessar o calendário do dispositivo. Se o problema continuar, escreva para nós em "Configurações > Feedback".',
  unableToShowQuickActions: 'Não é possível mostrar as ações rápidas no momento. Tente novamente em instantes.',
  updateSubscribedAlarm: 'Sim, atualizar',
  viewAlarm: 'Ver alarme',
  youHaveSubscribedToThisAlarm: 'Você segue este alarme de {{creatorName}}.',
};
