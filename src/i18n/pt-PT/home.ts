import type { homeTexts as english } from '../en/home.ts';
import type { Translated } from '../TextTable.ts';

export const homeTexts: Translated<typeof english> = {
  initializing: 'A iniciar',
  tryAgain: 'Tentar novamente',
  alarms: 'Alarmes',
  checklists: 'Tarefas',
  contacts: 'Contactos',
  notificationsTab: 'Notificações',
  settings: 'Definições',
  back: 'Voltar',
  search: 'Pesquisar',
  clearSearch: 'Limpar',
  refresh: 'Recarregar',
  more: 'Mais',
  createNewChecklist: 'Nova lista',

  // Above the alarm list
  alarmsAreMuted: 'Todos os seus alarmes estão silenciados. Toque para reativar o som.',
  yourAlarmsMayNotRingTapToFix: 'Os seus alarmes podem não tocar. Toque para corrigir.',
  setNotificationsStyle: 'Definir estilo das notificações',
  setNotificationsStyleToDetailed: 'Defina o estilo das notificações como "Detalhado"',
  setBannerStyle: 'Definir estilo das faixas',
  setBannerStyleToPersistent: 'Defina o estilo das faixas como "Persistente"',

  // The menu of the alarm list
  switchToListView: 'Mudar para a lista',
  switchToSummaryView: 'Mudar para o resumo',
  muteAlarms: 'Silenciar alarmes',
  unmuteAlarms: 'Reativar som dos alarmes',
  viewRecentlyDeletedAlarms: 'Ver alarmes recentemente eliminados',
  alarmsHaveBeenMuted: 'Os seus alarmes foram silenciados. Não vão tocar até que reative o som.',
  alarmsHaveBeenUnmuted: 'O som dos seus alarmes foi reativado. Vão tocar como configurado.',

  // After an update, a journey or a long absence
  summaryView: 'Experimentar o resumo?',
  summaryViewDescription:
    'Veja os alarmes organizados por data e categoria.\n\nPode voltar à lista com o botão ⋮ no canto superior direito.',
  deviceRestartRequired: 'É necessário reiniciar a aplicação',
  timezoneMismatchDetected:
    'Parece que está num fuso horário diferente do da última vez que utilizou o Quorel.\n\nReinicie o Quorel para que se adapte ao novo fuso horário.',
  restartApp: 'Reiniciar aplicação',
  userInactiveTitle: 'Bem-vindo de volta!',
  userInactiveMessage: 'Há algum tempo que não define um alarme. Pretende criar um?',
  createAlarm: 'Criar alarme',

  // On an iPhone, once
  criticalAlertsMessageTitle: 'Tocar alarmes com o telemóvel em silêncio',
  criticalAlertsMessageDescription:
    'O Quorel pode utilizar os Alertas críticos do seu iPhone para tocar alarmes mesmo com o telemóvel em silêncio.\n\nPretende ativá-los para todos os alarmes?\n\nTambém pode ativá-los para um só alarme, nas respetivas definições de som.',
  enableCriticalAlertsForAllAlarms: 'Sim, ativar para todos os alarmes',
  selectivelyEnableCriticalAlerts: 'Não, vou escolher os alarmes',

  // An alarm from somebody else
  respond: 'Responder',
  today: 'hoje',
  on: 'em',
  onWeekdays: 'nos dias úteis',
  onWeekends: 'aos fins de semana',
  createNewAlarmCategory: 'Crie uma nova categoria tocando no botão + no canto inferior direito',
  editAlarmCategoryTitle: 'Editar categoria',
  newAlarmCategoryNamePlaceholder: 'Indique um nome',
  color: 'Cor',
  setValidName: 'Defina um nome válido',
};
