import type { homeTexts as english } from '../en/home.ts';
import type { Translated } from '../TextTable.ts';

export const homeTexts: Translated<typeof english> = {
  initializing: 'Iniciando',
  tryAgain: 'Reintentar',
  alarms: 'Alarmas',
  checklists: 'Tareas',
  contacts: 'Contactos',
  notificationsTab: 'Notificaciones',
  settings: 'Ajustes',
  back: 'Atrás',
  search: 'Buscar',
  clearSearch: 'Borrar',
  refresh: 'Refrescar',
  more: 'Más',
  createNewChecklist: 'Nueva lista de tareas',

  // Above the alarm list
  alarmsAreMuted: 'Todas tus alarmas están silenciadas. Pulsa para que vuelvan a sonar.',
  yourAlarmsMayNotRingTapToFix: 'Puede que tus alarmas no suenen. Pulsa para solucionarlo.',
  setNotificationsStyle: 'Estilo de notificaciones',
  setNotificationsStyleToDetailed: 'Pon el estilo de notificaciones en "Detallado"',
  setBannerStyle: 'Estilo de las tiras',
  setBannerStyleToPersistent: 'Pon el estilo de las tiras en "Persistente"',

  // The menu of the alarm list
  switchToListView: 'Ver como lista',
  switchToSummaryView: 'Ver como resumen',
  muteAlarms: 'Silenciar alarmas',
  unmuteAlarms: 'Dejar de silenciar alarmas',
  viewRecentlyDeletedAlarms: 'Ver alarmas borradas recientemente',
  alarmsHaveBeenMuted: 'Tus alarmas están silenciadas. No llamarán hasta que dejes de silenciarlas.',
  alarmsHaveBeenUnmuted: 'Tus alarmas ya no están silenciadas. Llamarán como las has configurado.',

  // After an update, a journey or a long absence
  summaryView: '¿Probar la vista de resumen?',
  summaryViewDescription:
    'Mira tus alarmas ordenadas por fecha y por categoría.\n\nPuedes volver a la lista con el botón ⋮ de arriba a la derecha.',
  deviceRestartRequired: 'Hay que reiniciar la app',
  timezoneMismatchDetected:
    'Parece que estás en un huso horario distinto al de la última vez que usaste Quorel.\n\nReinicia Quorel para que nos adaptemos al nuevo huso horario.',
  restartApp: 'Reiniciar app',
  userInactiveTitle: '¡Qué bien verte de nuevo!',
  userInactiveMessage: 'Hace tiempo que no pones una alarma. ¿Quieres crear una?',
  createAlarm: 'Crear alarma',

  // On an iPhone, once
  criticalAlertsMessageTitle: 'Alarmas que llaman con el teléfono en silencio',
  criticalAlertsMessageDescription:
    'Quorel puede usar las alertas críticas de tu iPhone para que las alarmas llamen aunque el teléfono esté en silencio.\n\n¿Quieres activarlas para todas las alarmas?\n\nTambién puedes activarlas para una sola alarma en sus ajustes de sonido.',
  enableCriticalAlertsForAllAlarms: 'Sí, para todas las alarmas',
  selectivelyEnableCriticalAlerts: 'No, las activaré una a una',

  // An alarm from somebody else
  respond: 'Responder',
  today: 'hoy',
  on: 'el',
  onWeekdays: 'los días laborables',
  onWeekends: 'los fines de semana',
  createNewAlarmCategory: 'Crea una categoría con el botón + de abajo a la derecha',
  editAlarmCategoryTitle: 'Editar categoría',
  newAlarmCategoryNamePlaceholder: 'Escribe un nombre',
  color: 'Color',
  setValidName: 'Escribe un nombre válido',
};
