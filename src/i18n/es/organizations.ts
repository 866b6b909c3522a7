import type { organizationsTexts as english } from '../en/organizations.ts';
import type { Translated } from '../TextTable.ts';

export const organizationsTexts: Translated<typeof english> = {
  alertIncidentAcknowledged: 'Atendido por {{memberName}} el {{dateString}}',
  alertIncidentRecovered: 'Resuelto el {{dateString}}',
  assigneeWillBeAlertedAfterDelay: 'La persona asignada recibirá un aviso después de {{durationString}}.',
  cantDeleteRotationAssignedToAlerts:
    'La rotación forma parte de un detector. Quita el equipo del detector antes de borrarla.\nDetectores: {{alerts}}',
  cantDeleteTeamAssignedToAlerts:
    'El equipo forma parte de un detector. Quítalo del detector antes de borrarlo.\nDetectores: {{alerts}}',
  cantRemoveMemberAssignedToTeamsOrAlerts:
    'El miembro forma parte de un equipo o está asignado a un detector. Quítalo de esos equipos o detectores antes de borrarlo.\nEquipos: {{teams}}\nDetectores: {{alerts}}',
  escalationForIncidentsForAlert: 'Escalado del incidente del {{incidentDate}} del detector {{alertName}}',
  incidentsForAlert: 'Incidentes del detector {{alertName}}',
  integrateTheAlertInstruction:
    'En {{link}} encontrarás las instrucciones para integrar el detector con distintas herramientas de supervisión.',
  loggedIntoOrganizationAccount: '(organización: {{organizationName}}, función: {{role}})',
  newIncidentForAlert: 'Nuevo incidente del detector {{alertName}}',
  numIncidents: { zero: 'Sin incidentes', one: '{{count}} incidente', other: '{{count}} incidentes' },
  problemWithCreatingApiKey:
    'Ha habido un problema al crear la clave de API. Ponte en contacto con el servicio técnico.',
  problemWithCreatingAuthToken:
    'Ha habido un problema al crear el token de autenticación. Ponte en contacto con el servicio técnico.',
  shiftName: 'Turno {{index}}',
  shiftStartEndTime: '{{startTime}} - {{endTime}}',
  slackVerificationCode: 'Tu código de verificación de Slack es {{verificationCode}}.',
  testTheAlertInstruction: 'En {{link}} encontrarás las instrucciones para probar el detector que acabas de crear.',
  triggerName: 'Activador {{index}}',
  unableToRefreshEnterpriseAccount: 'No se puede actualizar tu cuenta.',
  urlNotFound: 'La URL no corresponde a ninguna ruta admitida.',
};
