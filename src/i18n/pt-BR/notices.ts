import type { noticesTexts as english } from '../en/notices.ts';
import type { Translated } from '../TextTable.ts';

export const noticesTexts: Translated<typeof english> = {
  noNotifications: 'Você não tem novas notificações.',

  // Messages of the app
  allowNotificationsToDisplayAlarms:
    'O Quorel precisa da sua permissão para mostrar notificações quando os alarmes tocam.',
  criticalAlertsDisabled: 'Os Alertas críticos estão desativados. Os alarmes não tocarão com o telefone no silencioso.',
  disableBatteryOptimizationMessage:
    'O Quorel precisa funcionar em segundo plano para que os alarmes toquem de forma confiável.',
  scheduleExactAlarmsMessage: 'O Quorel precisa da sua permissão para programar alarmes na hora exata.',
  youHaveNotRegistered:
    'Seus alarmes não têm backup.\n\nRegistre-se com seu número de telefone para fazer o backup deles e restaurá-los em outro telefone.',
  updatedAppAvailable: 'Uma nova versão do aplicativo está disponível.',
  installPendingAppUpdate: 'A atualização mais recente do aplicativo foi baixada e está pronta para ser instalada.',
  deletePastAlarmsNotificationMessage: 'Exclua alarmes inativos para reutilizá-los.',

  // Their buttons
  allow: 'Permitir',
  enableCriticalAlerts: 'Ativar Alertas críticos',
  enableAlarmNotificationChannel: 'Ativar',
  enableBackgroundAppRefresh: 'Ativar',
  registerNow: 'Registrar-se agora',
  install: 'Instalar',
  viewImpactedGroups: 'Grupos',
  viewImpactedAlarms: 'Alarmes',
  impactedGroups: 'Grupos afetados:',
  impactedAlarms: 'Alarmes afetados:',
};
