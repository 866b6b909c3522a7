import type { homeTexts as english } from '../en/home.ts';
import type { Translated } from '../TextTable.ts';

export const homeTexts: Translated<typeof english> = {
  initializing: 'Iniciando',
  tryAgain: 'Tentar novamente',
  alarms: 'Alarmes',
  checklists: 'Tarefas',
  contacts: 'Contatos',
  notificationsTab: 'Notificações',
  settings: 'Configurações',
  back: 'Voltar',
  search: 'Buscar',
  clearSearch: 'Limpar',
  refresh: 'Recarregar',
  more: 'Mais',
  createNewChecklist: 'Nova lista',

  // Above the alarm list
  alarmsAreMuted: 'Todos os seus alarmes estão silenciados. Toque para reativar o som.',
  yourAlarmsMayNotRingTapToFix: 'Seus alarmes podem não tocar. Toque para corrigir.',
  setNotificationsStyle: 'Definir estilo das notificações',
  setNotificationsStyleToDetailed: 'Defina o estilo das notificações como "Detalhado"',
  setBannerStyle: 'Definir estilo de banner',
  setBannerStyleToPersistent: 'Defina o estilo de banner como "Persistente"',

  // The menu of the alarm list
  switchToListView: 'Mudar para a lista',
  switchToSummaryView: 'Mudar para o resumo',
  muteAlarms: 'Silenciar alarmes',
  unmuteAlarms: 'Reativar som dos alarmes',
  viewRecentlyDeletedAlarms: 'Ver alarmes excluídos recentemente',
  alarmsHaveBeenMuted: 'Seus alarmes foram silenciados. Eles não tocarão até que você reative o som.',
  alarmsHaveBeenUnmuted: 'O som dos seus alarmes foi reativado. Eles tocarão como configurado.',

  // After an update, a journey or a long absence
  summaryView: 'Experimentar o resumo?',
  summaryViewDescription:
    'Veja os alarmes organizados por data e categoria.\n\nVocê pode voltar à lista com o botão ⋮ no canto superior direito.',
  deviceRestartRequired: 'É preciso reiniciar o aplicativo',
  timezoneMismatchDetected:
    'Parece que você está em um fuso horário diferente do da última vez em que usou o Quorel.\n\nReinicie o Quorel para que ele se adapte ao novo fuso horário.',
  restartApp: 'Reiniciar aplicativo',
  userInactiveTitle: 'Que bom ver você de novo!',
  userInactiveMessage: 'Faz tempo que você não define um alarme. Quer criar um?',
  createAlarm: 'Criar alarme',

  // On an iPhone, once
  criticalAlertsMessageTitle: 'Tocar alarmes com o telefone no silencioso',
  criticalAlertsMessageDescription:
    'O Quorel pode usar os Alertas críticos do seu iPhone para tocar alarmes mesmo quando o telefone está no silencioso.\n\nVocê quer ativá-los para todos os alarmes?\n\nVocê também pode ativá-los para um único alarme nas configurações de som dele.',
  enableCriticalAlertsForAllAlarms: 'Sim, ativar para todos os alarmes',
  selectivelyEnableCriticalAlerts: 'Não, vou escolher os alarmes',

  // An alarm from somebody else
  respond: 'Responder',
  today: 'hoje',
  on: 'em',
  onWeekdays: 'em dias úteis',
  onWeekends: 'nos fins de semana',
  createNewAlarmCategory: 'Crie uma nova categoria tocando no botão + no canto inferior direito',
  editAlarmCategoryTitle: 'Editar categoria',
  newAlarmCategoryNamePlaceholder: 'Digite um nome',
  color: 'Cor',
  setValidName: 'Defina um nome válido',
};
