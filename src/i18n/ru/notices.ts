import type { noticesTexts as english } from '../en/notices.ts';
import type { Translated } from '../TextTable.ts';

export const noticesTexts: Translated<typeof english> = {
  noNotifications: 'У вас нет новых уведомлений.',

  // Messages of the app
  allowNotificationsToDisplayAlarms:
    'Quorel нужно ваше разрешение, чтобы показывать уведомления, когда звучат сигналы.',
  criticalAlertsDisabled: 'Критические предупреждения отключены. Сигналы не прозвучат, если звук телефона выключен.',
  disableBatteryOptimizationMessage: 'Quorel должен работать в фоновом режиме, чтобы сигналы звучали надёжно.',
  scheduleExactAlarmsMessage: 'Quorel нужно ваше разрешение, чтобы планировать сигналы на точное время.',
  youHaveNotRegistered:
    'У ваших сигналов нет резервной копии.\n\nЗарегистрируйтесь с номером телефона, чтобы сохранить их и восстановить на другом телефоне.',
  updatedAppAvailable: 'Доступна новая версия приложения.',
  installPendingAppUpdate: 'Последнее обновление загружено и готово к установке.',
  deletePastAlarmsNotificationMessage: 'Удалите неактивные сигналы, чтобы использовать их заново.',

  // Their buttons
  allow: 'Разрешить',
  enableCriticalAlerts: 'Включить критические предупреждения',
  enableAlarmNotificationChannel: 'Включить',
  enableBackgroundAppRefresh: 'Включить',
  registerNow: 'Зарегистрироваться',
  install: 'Установите',
  viewImpactedGroups: 'Группы',
  viewImpactedAlarms: 'Сигналы',
  impactedGroups: 'Затронутые группы:',
  impactedAlarms: 'Затронутые сигналы:',
};
