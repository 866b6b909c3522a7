import type { organizationsTexts as english } from '../en/organizations.ts';
import type { Translated } from '../TextTable.ts';

export const organizationsTexts: Translated<typeof english> = {
  alertIncidentAcknowledged: 'Preso in carico da {{memberName}}: {{dateString}}',
  alertIncidentRecovered: 'Risolto: {{dateString}}',
  assigneeWillBeAlertedAfterDelay: 'La persona assegnata sarà avvisata dopo {{durationString}}.',
  cantDeleteRotationAssignedToAlerts:
    'La rotazione fa parte di un rilevatore. Rimuovere la squadra dal rilevatore prima di eliminarla.\nRilevatori: {{alerts}}',
  cantDeleteTeamAssignedToAlerts:
    'La squadra fa parte di un rilevatore. Rimuoverla dal rilevatore prima di eliminarla.\nRilevatori: {{alerts}}',
  cantRemoveMemberAssignedToTeamsOrAlerts:
    'Il membro fa parte di una squadra o è assegnato a un rilevatore. Rimuoverlo da quelle squadre o da quei rilevatori prima di eliminarlo.\nSquadre: {{teams}}\nRilevatori: {{alerts}}',
  escalationForIncidentsForAlert: "Escalation dell'incidente ({{incidentDate}}) per il rilevatore {{alertName}}",
  incidentsForAlert: 'Incidenti del rilevatore {{alertName}}',
  integrateTheAlertInstruction:
    'Su {{link}} si trovano le istruzioni per integrare il rilevatore con vari strumenti di monitoraggio.',
  loggedIntoOrganizationAccount: '(organizzazione: {{organizationName}}, ruolo: {{role}})',
  newIncidentForAlert: 'Nuovo incidente per il rilevatore {{alertName}}',
  numIncidents: { zero: 'Nessun incidente', one: '{{count}} incidente', other: '{{count}} incidenti' },
  problemWithCreatingApiKey:
    "Si è verificato un problema durante la creazione della chiave API. Contattare l'assistenza tecnica.",
  problemWithCreatingAuthToken:
    "Si è verificato un problema durante la creazione del token di autenticazione. Contattare l'assistenza tecnica.",
  shiftName: 'Turno {{index}}',
  shiftStartEndTime: '{{startTime}} - {{endTime}}',
  slackVerificationCode: 'Il tuo codice di verifica Slack è {{verificationCode}}.',
  testTheAlertInstruction: 'Su {{link}} si trovano le istruzioni per provare il rilevatore appena creato.',
  triggerName: 'Attivatore {{index}}',
  unableToRefreshEnterpriseAccount: "Impossibile aggiornare l'account.",
  urlNotFound: "L'URL non corrisponde a nessun percorso supportato.",
};
