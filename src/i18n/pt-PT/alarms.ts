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
  skipAlarm: 'Saltar alarme',
  confirmGroupAlarm: 'Confirmar participação',
  declineGroupAlarm: 'Recusar participação',
  snoozeAlarm: 'Adiar alarme',
  duplicateAlarm: 'Duplicar alarme',
  deleteAlarmQuickAction: 'Eliminar alarme',
  addPreReminder: 'Adicionar pré-lembrete',
  changeAlarmCategory: 'Alterar categoria do alarme',
  shareAlarm: 'Partilhar alarme',
  deleteAlarm: 'Eliminar alarme?',
  sharedAlarm: 'Editar alarme partilhado',
  confirmRejectAlarm: 'Recusar alarme?',
  confirmDisableAlarm: 'Desativar alarme?',
  confirmDisableGroupAlarm:
    'Se desativar o alarme de grupo, desativa-o também para os outros participantes. Continuar?',

  // Too many alarms
  alarmLimitReached: 'Limite de alarmes atingido',
  deletePastAlarms: 'Eliminar alarmes inativos',
  deleteInactiveAlarms: 'Eliminar alarmes inativos',
  deletePastAlarmsTitle: 'Eliminar alarmes inativos há mais de',
  aWeek: 'Uma semana',
  aMonth: 'Um mês',
  allInactiveAlarms: 'Todos os alarmes inativos',

  // The summary of the alarm list
  nextFiveAlarms: 'Próximos 5 alarmes',
  missed: 'Perdidos',
  categories: 'Categorias',
  newAlarmCategoryTitle: 'Nova categoria',

  // Some of the alarms
  viewingAlarmsDueToday: 'A ver os alarmes de hoje',
  noAlarmsDueToday: 'Sem alarmes para hoje',
  viewingAlarmsDueTomorrow: 'A ver os alarmes de amanhã',
  noAlarmsDueTomorrow: 'Sem alarmes para amanhã',
  viewingAllAlarms: 'A ver todos os alarmes',
  viewingExpiredAlarms: 'A ver os alarmes expirados',
  noExpiredAlarms: 'Sem alarmes expirados',
  viewingAlertIncidents: 'A ver os incidentes',
  noAlertIncidents: 'Sem incidentes',
  viewingRecentlyDeletedAlarms: 'A ver os alarmes recentemente eliminados',
  noRecentlyDeletedAlarms: 'Sem alarmes recentemente eliminados',
  markAlarmsAsComplete: 'Marcar alarmes como concluídos',
  markAlarmsAsCompleteExplanation:
    'Os alarmes únicos são marcados como concluídos e passam para a secção de alarmes "Inativos".\n\nOs alarmes repetidos são marcados como concluídos e passam para a ocorrência seguinte.',
  markedAlarmsAsComplete: {
    one: '1 alarme marcado como concluído.',
    other: '{{count}} alarmes marcados como concluídos.',
  },

  // What can be done with a category
  editAlarmCategory: 'Editar categoria',
  deleteAlarmCategory: 'Eliminar categoria',
  editAlarmCategoryColor: 'Editar cor',
  hideCategory: 'Ocultar categoria',
  unhideCategory: 'Mostrar categoria',
  enableAllAlarms: 'Ativar todos os alarmes',
  disableAllAlarms: 'Desativar todos os alarmes',
  deleteAllAlarms: 'Eliminar todos os alarmes',
  deleteCategoryAlertTitle: 'Eliminar categoria?',
  hideCategoryAlertTitle: 'Ocultar categoria?',
  enableAllAlarmsInCategory: 'Ativar todos os alarmes desta categoria?',
  disableAllAlarmsInCategory: 'Desativar todos os alarmes desta categoria?',

  // Durations
  enterDuration: 'Duração',
  chooseDuration: 'Toque numa duração. Pode tocar várias vezes.',
  resetDuration: 'Repor',
  preReminder: 'Pré-lembrete',
  helperTextForPreReminder: 'Toque no botão de repor, em cima, para remover o pré-aviso.',
  specifySnoozeDuration: 'Indique a duração do snooze',
  specifySnoozeUnit: 'Indique a unidade do snooze',
  snoozeUnit: 'Unidade',
  snoozeUnitMinutes: 'Minutos',
  snoozeUnitHours: 'Horas',
  snoozeUnitDays: 'Dias',
  selectMinutes: 'Selecionar minutos',
  selectHours: 'Selecionar horas',
  selectDays: 'Selecionar dias',

  // Further texts, by key
  addedAlarmFromVoiceCommand: 'Alarme {{alarmName}} adicionado para {{dateString}}',
  addedTimerFromVoiceCommand: 'Temporizador de {{duration}} adicionado',
  ageOutInactiveAlarmsMessage:
    'Tem {{count}} alarmes inativos há mais de 60 dias. Muitos alarmes inativos podem afetar o desempenho da aplicação.\n\nPretende eliminar estes alarmes?',
  alarmByCategories: 'Alarmes: {{name}}',
  alarmCategoryDeleteAllAlarmsPrompt: {
    one: '1 alarme pertence a esta categoria. Pretende eliminá-lo?\n\nOs alarmes em que é participante não são eliminados.',
    other:
      '{{count}} alarmes pertencem a esta categoria. Pretende eliminá-los?\n\nOs alarmes em que é participante não são eliminados.',
  },
  alarmCategorySummary: {
    zero: '{{alarmsSummary}}',
    one: '{{alarmsSummary}}, {{count}} perdido',
    other: '{{alarmsSummary}}, {{count}} perdidos',
  },
  alarmCategoryWithSameNameExists: 'Já existe uma categoria com este nome. Indique outro nome.',
  alarmCurrentlyDisabled: 'Este alarme está atualmente desativado',
  alarmDateShouldBeBiggerThanAlarmStartDate: 'A data de fim do alarme tem de ser posterior à data de início.',
  restoreDeletedAlarms: 'Restaurar alarmes eliminados',
  deleteAlarmAlert:
    'Encontra os alarmes eliminados em "Ver alarmes recentemente eliminados", no menu da lista de alarmes. São guardados durante 30 dias.',
  adjustingAlarmsAfterTimezoneChange: 'Detetámos que mudou de fuso horário. Estamos a ajustar os seus alarmes.',
  alarmDoesntExist: 'O alarme não existe.',
  alarmDoesntHaveNextDate: 'O alarme não tem uma próxima data válida.',
  alarmDurationAndroid: 'O alarme toca daqui a {{durationString}}.',
  alarmDurationIos: 'O alarme toca daqui a {{durationString}}.',
  othersNotToldYet: 'Os outros só saberão quando voltar a ter internet.',
  alarmEndDateSetOnAlarm: 'A data de fim do alarme é {{endDateString}}.',
  alarmExistsWithDeepLinkMessage: 'Já existe no seu telemóvel um alarme criado com esta ligação.',
  alarmExistsWithDeepLinkTitle: 'Alarme duplicado',
  alarmLinkRelativeToTimezone: 'Criar o alarme no fuso horário de quem o recebe',
  alarmNotFound: 'Alarme não encontrado',
  alarmNotFoundMessage:
    'Este alarme pode ter sido eliminado recentemente. Toque em "Remover" para desativar as próximas notificações deste alarme.',
  alarmOverAllowedLimit: {
    zero: '\nAtingiu o seu limite de {{limit}} alarmes.\n\nElimine ou reutilize um alarme existente.',
    one: 'Atingiu o seu limite de {{limit}} alarmes.\n\nTem 1 alarme inativo que pode eliminar ou reutilizar.',
    other:
      'Atingiu o seu limite de {{limit}} alarmes.\n\nTem {{count}} alarmes inativos que pode eliminar ou reutilizar.',
  },
  alarmTitleForGoogleVoiceTimerCommand: 'Lembrete de {{durationString}}',
  alarmSubscribers: 'Seguidores do alarme',
  allAlarmsAlreadyDisabled: 'Todos os alarmes desta categoria já estão desativados.',
  allAlarmsAlreadyEnabled: 'Todos os alarmes desta categoria já estão ativados.',
  alreadySharedAlarmDescription: {
    zero: 'Este alarme não tem seguidores.\n\nPode continuar a partilhar este alarme com mais pessoas através de uma ligação. Quando tocarem na ligação, é criada uma cópia deste alarme no telemóvel delas.',
    one: '{{count}} pessoa está a seguir este alarme.\n\nPode continuar a partilhar este alarme com mais pessoas através de uma ligação. Quando tocarem na ligação, é criada uma cópia deste alarme no telemóvel delas.',
    other:
      '{{count}} pessoas estão a seguir este alarme.\n\nPode continuar a partilhar este alarme com mais pessoas através de uma ligação. Quando tocarem na ligação, é criada uma cópia deste alarme no telemóvel delas.',
  },
  cannotDuplicateAlarm: 'Não é possível duplicar o alarme',
  cannotMapRepeatTypeInTheDeviceCalendar:
    'Não é possível "Pôr no calendário" porque a definição "Repetir" do seu alarme não é suportada pelo calendário.',
  cantDeletePastAlarmsInBulk: 'Não é possível eliminar os alarmes inativos em conjunto',
  cantExportToCalendar: 'Não é possível pôr no calendário',
  cantRestoreAlarm: 'Não é possível restaurar o alarme',
  cantRestoreInstantAlarmMessage:
    'Os alarmes instantâneos não podem ser restaurados. Se precisar, pode ver a conversa e outras informações deste alarme. O alarme será removido definitivamente 30 dias após a eliminação.',
  cantSaveAlarm: 'Não é possível guardar o alarme',
  checklistTasks: '{{name}}',
  confirmDeleteTask: 'Eliminar {{taskName}}?',
  createdAlarmFromDeepLinkMessage: 'Será lembrado de "{{alarmName}}" às {{alarmTime}} em {{alarmDate}}',
  createdAlarmFromDeepLinkTitle: 'Está tudo pronto!',
  createdRepeatingAlarmFromDeepLinkMessage: {
    zero: 'Será lembrado de "{{alarmName}}": {{repetitionString}}',
    one: 'Será lembrado de "{{alarmName}}": {{repetitionString}} às {{alarmTime}}, a partir de {{alarmDate}}',
  },
  creatingLink: 'A criar a ligação.',
  creatorTimeForBuddyAlarm: '{{timeString}} ({{remindMeAfter}})',
  deepLinkNoLongerValidMessage: 'O alarme não foi criado. A ligação pode ser antiga ou inválida.',
  deepLinkNoLongerValidTitle: 'Ups!',
  defaultInstantAlarmTitleForContact: 'Alerta de {{creatorName}}',
  defaultInstantAlarmTitleForGroup: '{{groupName}}: alerta de {{creatorName}}',
  deleteCategoryAlertMessage: {
    zero: '',
    one: '1 alarme pertence a esta categoria. Se a eliminar, esse alarme fica sem categoria.',
    other: '{{count}} alarmes pertencem a esta categoria. Se a eliminar, esses alarmes ficam sem categoria.',
  },
  deleteSubscribedAlarm: 'Sim, eliminar',
  deletedOnDate: 'Eliminado em {{alarmDate}}',
  deletePastAlarmsOption: {
    zero: '{{option}} (0 alarmes)',
    one: '{{option}} (1 alarme)',
    other: '{{option}} ({{count}} alarmes)',
  },
  disabledAlarm: 'Alarme {{name}} desativado',
  disabledAlarmsCount: { one: '1 alarme desativado.', other: '{{count}} alarmes desativados.' },
  editAlarmCategoryColorTitle: 'Editar cor de {{name}}',
  editingPublishedAlarm: {
    one: 'Está a editar um alarme que partilhou através de uma ligação. {{count}} pessoa está atualmente a seguir este alarme.\n\nQuando editar este alarme, essa pessoa será avisada das alterações.',
    other:
      'Está a editar um alarme que partilhou através de uma ligação. {{count}} pessoas estão atualmente a seguir este alarme.\n\nQuando editar este alarme, essas pessoas serão avisadas das alterações.',
  },
  editingSubscribedAlarm:
    'Está a seguir este alarme de {{creatorName}}. Depois de o editar, deixa de receber atualizações deste alarme.',
  enabledAlarmsCount: { one: '1 alarme ativado.', other: '{{count}} alarmes ativados.' },
  enabledAndNotEnabledAlarmsCount: {
    one: '1 alarme ativado. Os alarmes sem ocorrências futuras continuam desativados.',
    other: '{{count}} alarmes ativados. Os alarmes sem ocorrências futuras continuam desativados.',
  },
  eventExportedFromQuorel: '"Exportado do Quorel em {{dateString}} às {{timeString}}"',
  eventWillEndAt: 'O evento termina às {{timeString}}',
  groupAlarmDescription:
    'Utilize um alarme de grupo para atividades em grupo, como passeios, festas ou qualquer outro evento. O alarme toca ao mesmo tempo para todos os participantes, que podem confirmar a sua participação.',
  groupAlarmsFeatureDescription:
    'Utilize um alarme de grupo para atividades em grupo, como passeios, festas ou qualquer outro evento. O alarme toca ao mesmo tempo para todos os participantes, que podem confirmar a sua participação.',
  groupAlarmWillRingAtSameTime: 'Todos os participantes serão alertados às {{timeString}}',
  hideCategoryAlertMessage: {
    zero: 'Não poderá utilizar esta categoria no futuro.',
    one: '1 alarme pertence a esta categoria. Se a ocultar, esse alarme fica sem categoria.\n\nNão poderá utilizar esta categoria no futuro.',
    other:
      '{{count}} alarmes pertencem a esta categoria. Se a ocultar, esses alarmes ficam sem categoria.\n\nNão poderá utilizar esta categoria no futuro.',
  },
  ignoreSubscribedAlarm: 'Não, ignorar',
  joinedGroupAlarmFromDeepLinkMessage: 'Será lembrado de "{{alarmName}}" às {{alarmTime}} em {{alarmDate}}',
  joinedRepeatingGroupAlarmFromDeepLinkMessage: {
    zero: 'Será lembrado de "{{alarmName}}": {{repetitionString}}',
    one: 'Será lembrado de "{{alarmName}}": {{repetitionString}} às {{alarmTime}}, a partir de {{alarmDate}}',
  },
  joinGroupAlarmDeepLinkDescription: 'Toque nesta ligação para participar neste evento de grupo em {{dateString}}',
  nMorePastAlarms: { one: 'Mais 1 alarme inativo', other: 'Mais {{count}} alarmes inativos' },
  noNotificationsScheduledAlarmInPast: 'O alarme está no passado. Não há notificações agendadas.',
  nParticipants: { one: '1 outro participante', other: '{{count}} outros participantes' },
  nPeopleFollowingAlarm: {
    zero: 'Este alarme não tem seguidores.',
    one: '{{count}} pessoa está a seguir este alarme.',
    other: '{{count}} pessoas estão a seguir este alarme.',
  },
  numAlarms: { zero: 'Sem alarmes', one: '{{count}} alarme', other: '{{count}} alarmes' },
  numTasks: { zero: 'Sem tarefas', one: '1 tarefa', other: '{{count}} tarefas' },
  numTasksWithCompleted: {
    one: '1 tarefa, {{completed}} concluída(s)',
    other: '{{count}} tarefas, {{completed}} concluída(s)',
  },
  otherSubscribersCount: {
    one: 'Mais 1 seguidor fora dos seus contactos',
    other: 'Mais {{count}} seguidores fora dos seus contactos',
  },
  personalAlarmDescription:
    'Utilize um alarme pessoal para acordar, tomar medicamentos ou qualquer outra tarefa sua. Se quiser, adicione participantes, que são alertados se perder um alarme, para que o possam lembrar. Os participantes também são avisados quando marca o alarme como feito.',
  personalAlarmsFeatureDescription:
    'Utilize um alarme pessoal para acordar, tomar medicamentos ou qualquer outra tarefa sua. Se quiser, adicione participantes, que são alertados se perder um alarme, para que o possam lembrar. Os participantes também são avisados quando marca o alarme como feito.',
  preReminderShortAlert: 'Pré-lembrete: {{duration}}',
  preReminderTitle: '{{alarmName}} às {{date}}',
  preReminderWillRingAt: 'Um pré-aviso deste alarme vai tocar \nàs {{timeString}}',
  quickAlarmName: {
    zero: 'Lembrete de {{minutes}} min',
    one: 'Lembrete de {{hours}} h',
    other: 'Lembrete de {{hours}} h {{minutes}} min',
  },
  quickAlarmWillRingAt: 'O alarme vai tocar às {{timeString}}',
  recentlyDeletedAlarmFooterText: 'Este alarme foi eliminado em {{alarmDate}}',
  respondToOneTimeAlarm: {
    zero: 'Foi adicionado como destinatário ao alarme {{alarmName}} por {{alarmCreatorName}}. Será alertado às {{alarmTimeString}} {{alarmDateString}}',
    one: 'Foi adicionado como participante ao alarme {{alarmName}} por {{alarmCreatorName}}. Será alertado às {{alarmTimeString}} {{alarmDateString}}',
  },
  respondToRepeatingAlarm: {
    zero: 'Foi adicionado como destinatário ao alarme {{alarmName}} por {{alarmCreatorName}}. Será alertado às {{alarmTimeString}}, {{alarmRepetitionString}}, com início {{alarmDateString}}',
    one: 'Foi adicionado como participante ao alarme {{alarmName}} por {{alarmCreatorName}}. Será alertado às {{alarmTimeString}}, {{alarmRepetitionString}}, com início {{alarmDateString}}',
  },
  restoreAlarm: 'Restaurar alarme',
  restoreAlarmConfirmation: 'Restaurar alarme?',
  selectCascadingInterval:
    'Se não marcar o alarme como feito, o primeiro participante será alertado {{firstParticipantDurationString}} após a hora do alarme, o segundo {{secondParticipantDurationString}} após a hora do alarme, e assim sucessivamente.',
  selectRecipientAlarmInterval: {
    zero: 'Será alertado ao mesmo tempo que o destinatário',
    one: 'Será alertado {{durationString}} após a hora do alarme se o destinatário não marcar o alarme como "Feito"',
    other: 'Será alertado {{durationString}} após a hora do alarme se o destinatário não marcar o alarme como "Feito"',
  },
  shareAlarmDescription:
    'Pode partilhar este alarme com outras pessoas através de uma ligação. Quando tocam na ligação, é criada uma cópia deste alarme no telemóvel delas, e passam a seguir este alarme.',
  shareLink: 'Partilhar ligação',
  shareParentAlarmDescription:
    'Está a seguir este alarme de {{creatorName}}.\n\nTambém pode partilhar este alarme com outras pessoas através de uma ligação. Quando tocam na ligação, é criada uma cópia deste alarme no telemóvel delas, e também podem passar a segui-lo.',
  sharePersonalAlarmDeepLinkDescription: 'Toque nesta ligação para criar um alarme para este evento em {{dateString}}.',
  showingAlarmsForDate: 'Alarmes de {{date}}',
  specifyTimeInFutureForAlarm: 'O alarme não pode estar no passado.',
  specifyTimeInFutureForPreReminder: 'O pré-aviso do alarme está no passado.',
  subscribedAlarmDeleted: '{{alarmCreatorName}} eliminou {{alarmName}}. Pretende eliminar o seu alarme?',
  subscribedAlarmDeletedInAlarmDetails: '{{creatorName}} eliminou este alarme.\nEliminar o seu?',
  subscribedAlarmEdited: '{{alarmCreatorName}} atualizou {{alarmName}}. Pretende atualizar o seu alarme?',
  subscribedAlarmEditedInAlarmDetails: '{{creatorName}} alterou este alarme.\nAtualizar o seu?',
  unableToCreateLink: 'Não é possível criar a ligação. {{error}}',
  unableToDeleteAlarm: 'Não é possível eliminar o alarme neste momento. Tente novamente dentro de momentos.',
  unableToExportEventToCalendar:
    'Não é possível pôr o evento no calendário. Certifique-se de que deu permissão para aceder ao calendário do dispositivo. Se o problema persistir, escreva-nos em "Definições > Feedback".',
  unableToShowQuickActions:
    'Não é possível mostrar as ações rápidas neste momento. Tente novamente dentro de momentos.',
  updateSubscribedAlarm: 'Sim, atualizar',
  viewAlarm: 'Ver alarme',
  youHaveSubscribedToThisAlarm: 'Está a seguir este alarme de {{creatorName}}.',
};
