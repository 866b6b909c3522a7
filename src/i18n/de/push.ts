import type { pushTexts as english } from '../en/push.ts';
import type { Translated } from '../TextTable.ts';

export const pushTexts: Translated<typeof english> = {
  AddedAsBackupNotification: '{{alarmCreatorName}} hat Sie als Teilnehmer zu "{{alarmName}}" hinzugefügt.',
  AddedAsParticipantNotification: '{{alarmCreatorName}} hat Sie zum Gruppenalarm "{{alarmName}}" eingeladen.',
  AddedAsRecipientNotification: '{{alarmCreatorName}} hat den Alarm "{{alarmName}}" für Sie erstellt.',
  AlarmTimeChangedNotification: '{{alarmCreatorName}} hat die Zeit von "{{alarmName}}" geändert.',
  // For the phone alone, which shows no notice without a text
  AlarmRingsChangedNotification: '',
  AlarmNameChangedNotification: '{{alarmCreatorName}} hat "{{prevAlarmName}}" in "{{newAlarmName}}" umbenannt.',
  AlarmNotesChangedNotification: '{{alarmCreatorName}} hat die Notizen von "{{alarmName}}" geändert.',
  RemovedAsBackupNotification: '{{alarmCreatorName}} hat Sie als Teilnehmer aus "{{alarmName}}" entfernt.',
  RemovedAsParticipantNotification: '{{alarmCreatorName}} hat Sie aus dem Gruppenalarm "{{alarmName}}" entfernt.',
  RemovedAsRecipientNotification: 'Der Alarm "{{alarmName}}" von {{alarmCreatorName}} ist nicht mehr für Sie.',
  ParticipantAlarmAcceptedNotification: '{{participantName}} hat "{{alarmName}}" akzeptiert.',
  ParticipantAlarmDeclinedNotification: '{{participantName}} hat "{{alarmName}}" abgelehnt.',
  CascadingAlarmAcknowledgedNotification: '{{alarmCreatorName}} hat "{{alarmName}}" als erledigt markiert.',
  CascadingAlarmUnacknowledgedNotification: '{{alarmCreatorName}} hat "{{alarmName}}" als unerledigt markiert.',
  PersonalAlarmSkippedNotification: '{{alarmCreatorName}} hat "{{alarmName}}" übersprungen.',
  CascadingAlarmUnskippedNotification:
    '{{alarmCreatorName}} hat das Überspringen von "{{alarmName}}" rückgängig gemacht.',
  RecipientAlarmAcknowledgedNotification: '{{alarmRecipientName}} hat "{{alarmName}}" als erledigt markiert.',
  RecipientAlarmUnacknowledgedNotification: '{{alarmRecipientName}} hat "{{alarmName}}" als unerledigt markiert.',
  RecipientAlarmSkippedNotification: '{{alarmRecipientName}} hat "{{alarmName}}" übersprungen.',
  RecipientAlarmUnskippedNotification:
    '{{alarmRecipientName}} hat das Überspringen von "{{alarmName}}" rückgängig gemacht.',
  SimultaneousAlarmInstanceConfirmedNotification: '{{participantName}} hat die Teilnahme an "{{alarmName}}" bestätigt.',
  SimultaneousAlarmInstanceDeclinedNotification: '{{participantName}} hat die Teilnahme an "{{alarmName}}" abgelehnt.',
  NewAlarmMessage: '{{participantName}} ({{alarmName}}): {{messageText}}',
  ParticipantAlarmEnabled: '{{alarmCreatorName}} hat "{{alarmName}}" aktiviert.',
  ParticipantAlarmDisabled: '{{alarmCreatorName}} hat "{{alarmName}}" deaktiviert.',
  ParticipantAlarmDeleted: '{{alarmCreatorName}} hat "{{alarmName}}" gelöscht.',
  SubscribedAlarmEditedNotification: '{{alarmCreatorName}} hat "{{alarmName}}" geändert, einen Alarm, dem Sie folgen.',
  SubscribedAlarmDeletedNotification: '{{alarmCreatorName}} hat "{{alarmName}}" gelöscht, einen Alarm, dem Sie folgen.',
  AlarmSubscribedNotification: '{{subscriberName}} folgt "{{alarmName}}".',
};
