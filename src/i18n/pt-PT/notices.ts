import type { noticesTexts as english } from '../en/notices.ts';
import type { Translated } from '../TextTable.ts';

export const noticesTexts: Translated<typeof english> = {
  noNotifications: 'Não tem novas notificações.',

  // Messages of the app
  allowNotificationsToDisplayAlarms:
    'O Quorel precisa da sua permissão para mostrar notificações quando os alarmes tocam.',
  criticalAlertsDisabled: 'Os Alertas críticos estão desativados. Os alarmes não tocam com o telemóvel em silêncio.',
  disableBatteryOptimizationMessage:
    'O Quorel tem de funcionar em segundo plano para que os alarmes toquem de forma fiável.',
  scheduleExactAlarmsMessage: 'O Quorel precisa da sua permissão para agendar alarmes à hora exata.',
  youHaveNotRegistered:
    'Os seus alarmes não têm cópia de segurança.\n\nRegiste-se com o seu número de telefone para os salvaguardar e restaurar noutro telemóvel.',
  updatedAppAvailable: 'Está disponível uma nova versão da aplicação.',
  installPendingAppUpdate: 'A última atualização da aplicação foi transferida e está pronta a instalar.',
  deletePastAlarmsNotificationMessage: 'Elimine alarmes inativos para os reutilizar.',

  // Their buttons
  allow: 'Permitir',
  enableCriticalAlerts: 'Ativar Alertas críticos',
  enableAlarmNotificationChannel: 'Ativar',
  enableBackgroundAppRefresh: 'Ativar',
  registerNow: 'Registar-se agora',
  install: 'Instalar',
  viewImpactedGroups: 'Grupos',
  viewImpactedAlarms: 'Alarmes',
  impactedGroups: 'Grupos afetados:',
  impactedAlarms: 'Alarmes afetados:',
};
