/** Organizations: listeners, incidents, teams, rotations. */
export const organizationsTexts = {
  alertIncidentAcknowledged: 'Acknowledged by {{memberName}} at {{dateString}}',
  alertIncidentRecovered: 'Recovered at {{dateString}}',
  assigneeWillBeAlertedAfterDelay: 'Assignee will be alerted after {{durationString}}.',
  cantDeleteRotationAssignedToAlerts:
    'Rotation is part of a listener. Please remove the team from the listener before deleting.\nListeners: {{alerts}}',
  cantDeleteTeamAssignedToAlerts:
    'Team is part of a listener. Please remove the team from the listener before deleting.\nListeners: {{alerts}}',
  cantRemoveMemberAssignedToTeamsOrAlerts:
    'Member is part of a team or assigned to a listener. Please remove the member from those teams/listeners before deleting.\nTeams: {{teams}}\nListeners: {{alerts}}',
  escalationForIncidentsForAlert: 'Escalation for incident at {{incidentDate}} for listener {{alertName}}',
  incidentsForAlert: 'Incidents for listener {{alertName}}',
  integrateTheAlertInstruction:
    'Check the instructions at {{link}} to integrate the listener with various monitoring tools.',
  loggedIntoOrganizationAccount: '(organization: {{organizationName}}, role: {{role}})',
  newIncidentForAlert: 'New incident for listener {{alertName}}',
  numIncidents: { zero: 'No incidents', one: '{{count}} incident', other: '{{count}} incidents' },
  problemWithCreatingApiKey: 'There was a problem creating an API key. Please contact technical support.',
  problemWithCreatingAuthToken: 'There was a problem creating an auth token. Please contact technical support.',
  shiftName: 'Shift {{index}}',
  shiftStartEndTime: '{{startTime}} - {{endTime}}',
  slackVerificationCode: 'Your Slack Verification Code is {{verificationCode}}.',
  testTheAlertInstruction: 'Check the instructions at {{link}} to know how to test the listener that you just created.',
  triggerName: 'Trigger {{index}}',
  unableToRefreshEnterpriseAccount: 'Unable to refresh your account.',
  urlNotFound: 'URL does not match any supported route.',
} as const;
