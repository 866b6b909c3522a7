import type { pushTexts as english } from '../en/push.ts';
import type { Translated } from '../TextTable.ts';

export const pushTexts: Translated<typeof english> = {
  AddedAsBackupNotification: '{{alarmCreatorName}} te ha añadido como participante a "{{alarmName}}".',
  AddedAsParticipantNotification: '{{alarmCreatorName}} te ha invitado a la alarma de grupo "{{alarmName}}".',
  AddedAsRecipientNotification: '{{alarmCreatorName}} ha creado la alarma "{{alarmName}}" para ti.',
  AlarmTimeChangedNotification: '{{alarmCreatorName}} ha cambiado la hora de "{{alarmName}}".',
  // For the phone alone, which shows no notice without a text
  AlarmRingsChangedNotification: '',
  AlarmNameChangedNotification:
    '{{alarmCreatorName}} ha cambiado el nombre de "{{prevAlarmName}}" a "{{newAlarmName}}".',
  AlarmNotesChangedNotification: '{{alarmCreatorName}} ha cambiado las notas de "{{alarmName}}".',
  RemovedAsBackupNotification: '{{alarmCreatorName}} te ha quitado como participante de "{{alarmName}}".',
  RemovedAsParticipantNotification: '{{alarmCreatorName}} te ha quitado de la alarma de grupo "{{alarmName}}".',
  RemovedAsRecipientNotification: 'La alarma "{{alarmName}}" de {{alarmCreatorName}} ya no es para ti.',
  ParticipantAlarmAcceptedNotification: '{{participantName}} ha aceptado "{{alarmName}}".',
  ParticipantAlarmDeclinedNotification: '{{participantName}} ha rechazado "{{alarmName}}".',
  CascadingAlarmAcknowledgedNotification: '{{alarmCreatorName}} ha marcado "{{alarmName}}" como Hecho.',
  CascadingAlarmUnacknowledgedNotification: '{{alarmCreatorName}} ha quitado la marca de Hecho a "{{alarmName}}".',
  PersonalAlarmSkippedNotification: '{{alarmCreatorName}} ha saltado "{{alarmName}}".',
  CascadingAlarmUnskippedNotification: '{{alarmCreatorName}} ya no salta "{{alarmName}}".',
  RecipientAlarmAcknowledgedNotification: '{{alarmRecipientName}} ha marcado "{{alarmName}}" como Hecho.',
  RecipientAlarmUnacknowledgedNotification: '{{alarmRecipientName}} ha quitado la marca de Hecho a "{{alarmName}}".',
  RecipientAlarmSkippedNotification: '{{alarmRecipientName}} ha saltado "{{alarmName}}".',
  RecipientAlarmUnskippedNotification: '{{alarmRecipientName}} ya no salta "{{alarmName}}".',
  SimultaneousAlarmInstanceConfirmedNotification: '{{participantName}} ha confirmado "{{alarmName}}".',
  SimultaneousAlarmInstanceDeclinedNotification: '{{participantName}} ha rechazado "{{alarmName}}".',
  NewAlarmMessage: '{{participantName}} ({{alarmName}}): {{messageText}}',
  ParticipantAlarmEnabled: '{{alarmCreatorName}} ha activado "{{alarmName}}".',
  ParticipantAlarmDisabled: '{{alarmCreatorName}} ha desactivado "{{alarmName}}".',
  ParticipantAlarmDeleted: '{{alarmCreatorName}} ha borrado "{{alarmName}}".',
  SubscribedAlarmEditedNotification: '{{alarmCreatorName}} ha actualizado "{{alarmName}}", una alarma que sigues.',
  SubscribedAlarmDeletedNotification: '{{alarmCreatorName}} ha borrado "{{alarmName}}", una alarma que sigues.',
  AlarmSubscribedNotification: '{{subscriberName}} sigue "{{alarmName}}".',
};
