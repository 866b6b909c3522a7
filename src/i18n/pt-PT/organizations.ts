import type { organizationsTexts as english } from '../en/organizations.ts';
import type { Translated } from '../TextTable.ts';

export const organizationsTexts: Translated<typeof english> = {
  alertIncidentAcknowledged: 'Reconhecido por {{memberName}} em {{dateString}}',
  alertIncidentRecovered: 'Recuperado em {{dateString}}',
  assigneeWillBeAlertedAfterDelay: 'O responsável será alertado após {{durationString}}.',
  cantDeleteRotationAssignedToAlerts:
    'A escala faz parte de um monitor. Remova a equipa do monitor antes de a eliminar.\nMonitores: {{alerts}}',
  cantDeleteTeamAssignedToAlerts:
    'A equipa faz parte de um monitor. Remova a equipa do monitor antes de a eliminar.\nMonitores: {{alerts}}',
  cantRemoveMemberAssignedToTeamsOrAlerts:
    'O membro faz parte de uma equipa ou está atribuído a um monitor. Remova-o dessas equipas e monitores antes de o eliminar.\nEquipas: {{teams}}\nMonitores: {{alerts}}',
  escalationForIncidentsForAlert: 'Escalamento do incidente de {{incidentDate}} no monitor {{alertName}}',
  incidentsForAlert: 'Incidentes do monitor {{alertName}}',
  integrateTheAlertInstruction:
    'Consulte em {{link}} as instruções para integrar o monitor com várias ferramentas de monitorização.',
  loggedIntoOrganizationAccount: '(organização: {{organizationName}}, função: {{role}})',
  newIncidentForAlert: 'Novo incidente no monitor {{alertName}}',
  numIncidents: { zero: 'Sem incidentes', one: '{{count}} incidente', other: '{{count}} incidentes' },
  problemWithCreatingApiKey: 'Ocorreu um problema ao criar uma chave de API. Contacte o apoio técnico.',
  problemWithCreatingAuthToken: 'Ocorreu um problema ao criar um token de autenticação. Contacte o apoio técnico.',
  shiftName: 'Turno {{index}}',
  shiftStartEndTime: '{{startTime}} - {{endTime}}',
  slackVerificationCode: 'O seu código de verificação do Slack é {{verificationCode}}.',
  testTheAlertInstruction: 'Consulte em {{link}} as instruções para testar o monitor que acabou de criar.',
  triggerName: 'Acionador {{index}}',
  unableToRefreshEnterpriseAccount: 'Não é possível atualizar a sua conta.',
  urlNotFound: 'O endereço não corresponde a nenhum caminho suportado.',
};
