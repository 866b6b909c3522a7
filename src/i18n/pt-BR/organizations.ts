import type { organizationsTexts as english } from '../en/organizations.ts';
import type { Translated } from '../TextTable.ts';

export const organizationsTexts: Translated<typeof english> = {
  alertIncidentAcknowledged: 'Reconhecido por {{memberName}} em {{dateString}}',
  alertIncidentRecovered: 'Recuperado em {{dateString}}',
  assigneeWillBeAlertedAfterDelay: 'O responsável será alertado após {{durationString}}.',
  cantDeleteRotationAssignedToAlerts:
    'A escala faz parte de um monitor. Remova a equipe do monitor antes de excluí-la.\nMonitores: {{alerts}}',
  cantDeleteTeamAssignedToAlerts:
    'A equipe faz parte de um monitor. Remova a equipe do monitor antes de excluí-la.\nMonitores: {{alerts}}',
  cantRemoveMemberAssignedToTeamsOrAlerts:
    'O membro faz parte de uma equipe ou está atribuído a um monitor. Remova-o dessas equipes e monitores antes de excluí-lo.\nEquipes: {{teams}}\nMonitores: {{alerts}}',
  escalationForIncidentsForAlert: 'Escalonamento do incidente de {{incidentDate}} no monitor {{alertName}}',
  incidentsForAlert: 'Incidentes do monitor {{alertName}}',
  integrateTheAlertInstruction:
    'Veja em {{link}} as instruções para integrar o monitor a várias ferramentas de monitoramento.',
  loggedIntoOrganizationAccount: '(organização: {{organizationName}}, função: {{role}})',
  newIncidentForAlert: 'Novo incidente no monitor {{alertName}}',
  numIncidents: { zero: 'Nenhum incidente', one: '{{count}} incidente', other: '{{count}} incidentes' },
  problemWithCreatingApiKey: 'Houve um problema ao criar uma chave de API. Entre em contato com o suporte técnico.',
  problemWithCreatingAuthToken:
    'Houve um problema ao criar um token de autenticação. Entre em contato com o suporte técnico.',
  shiftName: 'Turno {{index}}',
  shiftStartEndTime: '{{startTime}} - {{endTime}}',
  slackVerificationCode: 'Seu código de verificação do Slack é {{verificationCode}}.',
  testTheAlertInstruction: 'Veja em {{link}} as instruções para testar o monitor que você acabou de criar.',
  triggerName: 'Gatilho {{index}}',
  unableToRefreshEnterpriseAccount: 'Não é possível atualizar sua conta.',
  urlNotFound: 'O endereço não corresponde a nenhuma rota disponível.',
};
