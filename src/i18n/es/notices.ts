import type { noticesTexts as english } from '../en/notices.ts';
import type { Translated } from '../TextTable.ts';

export const noticesTexts: Translated<typeof english> = {
  noNotifications: 'No tienes notificaciones nuevas.',

  // Messages of the app
  allowNotificationsToDisplayAlarms:
    'Quorel necesita tu permiso para mostrar notificaciones cuando llaman las alarmas.',
  criticalAlertsDisabled:
    'Las alertas críticas están desactivadas. Las alarmas no llamarán si el teléfono está en silencio.',
  disableBatteryOptimizationMessage: 'Quorel tiene que funcionar en segundo plano para que las alarmas llamen siempre.',
  scheduleExactAlarmsMessage: 'Quorel necesita tu permiso para programar las alarmas a la hora exacta.',
  youHaveNotRegistered:
    'Tus alarmas no tienen copia de seguridad.\n\nRegístrate con tu número de teléfono para guardarlas y poder recuperarlas en otro teléfono.',
  updatedAppAvailable: 'Hay una versión nueva de la app.',
  installPendingAppUpdate: 'La última actualización de la app se ha descargado y está lista para instalarse.',
  deletePastAlarmsNotificationMessage: 'Borra alarmas inactivas para poder crear otras.',

  // Their buttons
  allow: 'Permitir',
  enableCriticalAlerts: 'Activar alertas críticas',
  enableAlarmNotificationChannel: 'Activar',
  enableBackgroundAppRefresh: 'Activar',
  registerNow: 'Registrarse ahora',
  install: 'Instalar',
  viewImpactedGroups: 'Grupos',
  viewImpactedAlarms: 'Alarmas',
  impactedGroups: 'Grupos afectados:',
  impactedAlarms: 'Alarmas afectadas:',
};
