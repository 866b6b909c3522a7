import type { organizationsTexts as english } from '../en/organizations.ts';
import type { Translated } from '../TextTable.ts';

export const organizationsTexts: Translated<typeof english> = {
  alertIncidentAcknowledged: 'Bestätigt von {{memberName}} am {{dateString}}',
  alertIncidentRecovered: 'Behoben am {{dateString}}',
  assigneeWillBeAlertedAfterDelay: 'Alarmierung der zuständigen Person nach: {{durationString}}.',
  cantDeleteRotationAssignedToAlerts:
    'Der Dienstplan gehört zu einem Listener. Bitte entfernen Sie das Team aus dem Listener, bevor Sie ihn löschen.\nListener: {{alerts}}',
  cantDeleteTeamAssignedToAlerts:
    'Das Team gehört zu einem Listener. Bitte entfernen Sie das Team aus dem Listener, bevor Sie es löschen.\nListener: {{alerts}}',
  cantRemoveMemberAssignedToTeamsOrAlerts:
    'Das Mitglied gehört zu einem Team oder ist einem Listener zugewiesen. Bitte entfernen Sie es dort, bevor Sie es löschen.\nTeams: {{teams}}\nListener: {{alerts}}',
  escalationForIncidentsForAlert: 'Eskalation für den Vorfall am {{incidentDate}} beim Listener {{alertName}}',
  incidentsForAlert: 'Vorfälle beim Listener {{alertName}}',
  integrateTheAlertInstruction:
    'Wie Sie den Listener mit verschiedenen Überwachungswerkzeugen verbinden, lesen Sie unter {{link}}.',
  loggedIntoOrganizationAccount: '(Organisation: {{organizationName}}, Rolle: {{role}})',
  newIncidentForAlert: 'Neuer Vorfall beim Listener {{alertName}}',
  numIncidents: { zero: 'Keine Vorfälle', one: '{{count}} Vorfall', other: '{{count}} Vorfälle' },
  problemWithCreatingApiKey:
    'Beim Erstellen eines API-Schlüssels gab es ein Problem. Bitte wenden Sie sich an den technischen Support.',
  problemWithCreatingAuthToken:
    'Beim Erstellen eines Zugangstokens gab es ein Problem. Bitte wenden Sie sich an den technischen Support.',
  shiftName: 'Schicht {{index}}',
  shiftStartEndTime: '{{startTime}} - {{endTime}}',
  slackVerificationCode: 'Ihr Slack-Bestätigungscode ist {{verificationCode}}.',
  testTheAlertInstruction: 'Wie Sie den soeben erstellten Listener testen, lesen Sie unter {{link}}.',
  triggerName: 'Auslöser {{index}}',
  unableToRefreshEnterpriseAccount: 'Ihr Konto kann nicht aktualisiert werden.',
  urlNotFound: 'Die Adresse führt zu keiner bekannten Seite.',
};
