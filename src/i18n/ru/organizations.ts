import type { organizationsTexts as english } from '../en/organizations.ts';
import type { Translated } from '../TextTable.ts';

export const organizationsTexts: Translated<typeof english> = {
  alertIncidentAcknowledged: '{{memberName}}: принято {{dateString}}',
  alertIncidentRecovered: 'Восстановлено: {{dateString}}',
  assigneeWillBeAlertedAfterDelay: 'Ответственный получит оповещение с задержкой: {{durationString}}.',
  cantDeleteRotationAssignedToAlerts:
    'Этот график дежурств используется в приёмнике. Прежде чем удалять, уберите команду из приёмника.\nПриёмники: {{alerts}}',
  cantDeleteTeamAssignedToAlerts:
    'Эта команда используется в приёмнике. Прежде чем удалять, уберите команду из приёмника.\nПриёмники: {{alerts}}',
  cantRemoveMemberAssignedToTeamsOrAlerts:
    'Этот участник состоит в команде или назначен приёмнику. Прежде чем удалять, уберите его из этих команд и приёмников.\nКоманды: {{teams}}\nПриёмники: {{alerts}}',
  escalationForIncidentsForAlert: 'Эскалация инцидента ({{incidentDate}}) для приёмника {{alertName}}',
  incidentsForAlert: 'Инциденты приёмника {{alertName}}',
  integrateTheAlertInstruction: 'Как подключить приёмник к системам мониторинга, описано здесь: {{link}}',
  loggedIntoOrganizationAccount: '(организация: {{organizationName}}, роль: {{role}})',
  newIncidentForAlert: 'Новый инцидент приёмника {{alertName}}',
  numIncidents: { zero: 'Нет инцидентов', one: '{{count}} инцидент', other: 'Инцидентов: {{count}}' },
  problemWithCreatingApiKey:
    'При создании ключа API возникла проблема. Пожалуйста, обратитесь в техническую поддержку.',
  problemWithCreatingAuthToken:
    'При создании токена авторизации возникла проблема. Пожалуйста, обратитесь в техническую поддержку.',
  shiftName: 'Смена {{index}}',
  shiftStartEndTime: '{{startTime}} - {{endTime}}',
  slackVerificationCode: 'Ваш код подтверждения для Slack: {{verificationCode}}.',
  testTheAlertInstruction: 'Как проверить созданный приёмник, описано здесь: {{link}}',
  triggerName: 'Триггер {{index}}',
  unableToRefreshEnterpriseAccount: 'Невозможно обновить ваш аккаунт.',
  urlNotFound: 'По этому адресу ничего нет.',
};
