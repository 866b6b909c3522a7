import type { pushTexts as english } from '../en/push.ts';
import type { Translated } from '../TextTable.ts';

export const pushTexts: Translated<typeof english> = {
  AddedAsBackupNotification: '{{alarmCreatorName}} が"{{alarmName}}"の参加者にあなたを追加しました。',
  AddedAsParticipantNotification: '{{alarmCreatorName}} がグループアラーム"{{alarmName}}"にあなたを招待しました。',
  AddedAsRecipientNotification: '{{alarmCreatorName}} があなたのためにアラーム"{{alarmName}}"を作成しました。',
  AlarmTimeChangedNotification: '{{alarmCreatorName}} が"{{alarmName}}"の時刻を変更しました。',
  // For the phone alone, which shows no notice without a text
  AlarmRingsChangedNotification: '',
  AlarmNameChangedNotification: '{{alarmCreatorName}} が"{{prevAlarmName}}"の名前を"{{newAlarmName}}"に変更しました。',
  AlarmNotesChangedNotification: '{{alarmCreatorName}} が"{{alarmName}}"のメモを変更しました。',
  RemovedAsBackupNotification: '{{alarmCreatorName}} が"{{alarmName}}"の参加者からあなたを削除しました。',
  RemovedAsParticipantNotification: '{{alarmCreatorName}} がグループアラーム"{{alarmName}}"からあなたを削除しました。',
  RemovedAsRecipientNotification: '{{alarmCreatorName}} のアラーム"{{alarmName}}"の受信者から外れました。',
  ParticipantAlarmAcceptedNotification: '{{participantName}} が"{{alarmName}}"を承諾しました。',
  ParticipantAlarmDeclinedNotification: '{{participantName}} が"{{alarmName}}"を拒否しました。',
  CascadingAlarmAcknowledgedNotification: '{{alarmCreatorName}} が"{{alarmName}}"を完了にしました。',
  CascadingAlarmUnacknowledgedNotification: '{{alarmCreatorName}} が"{{alarmName}}"の完了を取り消しました。',
  PersonalAlarmSkippedNotification: '{{alarmCreatorName}} が"{{alarmName}}"をスキップしました。',
  CascadingAlarmUnskippedNotification: '{{alarmCreatorName}} が"{{alarmName}}"のスキップを取り消しました。',
  RecipientAlarmAcknowledgedNotification: '{{alarmRecipientName}} が"{{alarmName}}"を完了にしました。',
  RecipientAlarmUnacknowledgedNotification: '{{alarmRecipientName}} が"{{alarmName}}"の完了を取り消しました。',
  RecipientAlarmSkippedNotification: '{{alarmRecipientName}} が"{{alarmName}}"をスキップしました。',
  RecipientAlarmUnskippedNotification: '{{alarmRecipientName}} が"{{alarmName}}"のスキップを取り消しました。',
  SimultaneousAlarmInstanceConfirmedNotification: '{{participantName}} が"{{alarmName}}"を確認しました。',
  SimultaneousAlarmInstanceDeclinedNotification: '{{participantName}} が"{{alarmName}}"を拒否しました。',
  NewAlarmMessage: '{{participantName}} ({{alarmName}})：{{messageText}}',
  ParticipantAlarmEnabled: '{{alarmCreatorName}} が"{{alarmName}}"を有効にしました。',
  ParticipantAlarmDisabled: '{{alarmCreatorName}} が"{{alarmName}}"を無効にしました。',
  ParticipantAlarmDeleted: '{{alarmCreatorName}} が"{{alarmName}}"を削除しました。',
  SubscribedAlarmEditedNotification:
    '{{alarmCreatorName}} が、あなたがフォローしているアラーム"{{alarmName}}"を更新しました。',
  SubscribedAlarmDeletedNotification:
    '{{alarmCreatorName}} が、あなたがフォローしているアラーム"{{alarmName}}"を削除しました。',
  AlarmSubscribedNotification: '{{subscriberName}} が"{{alarmName}}"をフォローしています。',
};
