import type { organizationsTexts as english } from '../en/organizations.ts';
import type { Translated } from '../TextTable.ts';

export const organizationsTexts: Translated<typeof english> = {
  alertIncidentAcknowledged: 'Pris en charge par {{memberName}} le {{dateString}}',
  alertIncidentRecovered: 'Rétabli le {{dateString}}',
  assigneeWillBeAlertedAfterDelay: 'La personne désignée sera alertée après {{durationString}}.',
  cantDeleteRotationAssignedToAlerts:
    "La rotation fait partie d'un écouteur. Veuillez retirer l'équipe de l'écouteur avant de supprimer la rotation.\nÉcouteurs : {{alerts}}",
  cantDeleteTeamAssignedToAlerts:
    "L'équipe fait partie d'un écouteur. Veuillez la retirer de l'écouteur avant de la supprimer.\nÉcouteurs : {{alerts}}",
  cantRemoveMemberAssignedToTeamsOrAlerts:
    "Le membre fait partie d'une équipe ou est affecté à un écouteur. Veuillez le retirer de ces équipes et écouteurs avant de le supprimer.\nÉquipes : {{teams}}\nÉcouteurs : {{alerts}}",
  escalationForIncidentsForAlert: "Escalade de l'incident du {{incidentDate}} pour l'écouteur {{alertName}}",
  incidentsForAlert: "Incidents pour l'écouteur {{alertName}}",
  integrateTheAlertInstruction:
    "Consultez les instructions sur {{link}} pour relier l'écouteur à divers outils de surveillance.",
  loggedIntoOrganizationAccount: '(organisation : {{organizationName}}, rôle : {{role}})',
  newIncidentForAlert: "Nouvel incident pour l'écouteur {{alertName}}",
  numIncidents: { zero: 'Aucun incident', one: '{{count}} incident', other: '{{count}} incidents' },
  problemWithCreatingApiKey:
    "Un problème est survenu lors de la création d'une clé API. Veuillez contacter l'assistance technique.",
  problemWithCreatingAuthToken:
    "Un problème est survenu lors de la création d'un jeton d'authentification. Veuillez contacter l'assistance technique.",
  shiftName: 'Équipe {{index}}',
  shiftStartEndTime: '{{startTime}} - {{endTime}}',
  slackVerificationCode: 'Votre code de vérification Slack est {{verificationCode}}.',
  testTheAlertInstruction:
    "Consultez les instructions sur {{link}} pour savoir comment tester l'écouteur que vous venez de créer.",
  triggerName: 'Déclencheur {{index}}',
  unableToRefreshEnterpriseAccount: "Impossible d'actualiser votre compte.",
  urlNotFound: "L'URL ne correspond à aucune route prise en charge.",
};
