import type { pushTexts as english } from '../en/push.ts';
import type { Translated } from '../TextTable.ts';

export const pushTexts: Translated<typeof english> = {
  AddedAsBackupNotification: "{{alarmCreatorName}} 님의 '{{alarmName}}' 알람에 참가자로 추가되었습니다.",
  AddedAsParticipantNotification: "{{alarmCreatorName}} 님이 그룹 알람 '{{alarmName}}'에 초대했습니다.",
  AddedAsRecipientNotification: "{{alarmCreatorName}} 님이 나를 위한 '{{alarmName}}' 알람을 만들었습니다.",
  AlarmTimeChangedNotification: "{{alarmCreatorName}} 님이 '{{alarmName}}' 알람의 시간을 변경했습니다.",
  // For the phone alone, which shows no notice without a text
  AlarmRingsChangedNotification: '',
  AlarmNameChangedNotification:
    "{{alarmCreatorName}} 님이 '{{prevAlarmName}}' 알람의 이름을 변경했습니다: '{{newAlarmName}}'.",
  AlarmNotesChangedNotification: "{{alarmCreatorName}} 님이 '{{alarmName}}' 알람의 메모를 변경했습니다.",
  RemovedAsBackupNotification: "{{alarmCreatorName}} 님의 '{{alarmName}}' 알람 참가자에서 제외되었습니다.",
  RemovedAsParticipantNotification: "{{alarmCreatorName}} 님의 그룹 알람 '{{alarmName}}'에서 제외되었습니다.",
  RemovedAsRecipientNotification: "{{alarmCreatorName}} 님의 '{{alarmName}}' 알람 수신자에서 제외되었습니다.",
  ParticipantAlarmAcceptedNotification: "{{participantName}} 님이 '{{alarmName}}' 알람을 수락했습니다.",
  ParticipantAlarmDeclinedNotification: "{{participantName}} 님이 '{{alarmName}}' 알람을 거절했습니다.",
  CascadingAlarmAcknowledgedNotification: "{{alarmCreatorName}} 님이 '{{alarmName}}' 알람을 완료로 표시했습니다.",
  CascadingAlarmUnacknowledgedNotification:
    "{{alarmCreatorName}} 님이 '{{alarmName}}' 알람의 완료 표시를 취소했습니다.",
  PersonalAlarmSkippedNotification: "{{alarmCreatorName}} 님이 '{{alarmName}}' 알람을 건너뛰었습니다.",
  CascadingAlarmUnskippedNotification: "{{alarmCreatorName}} 님이 '{{alarmName}}' 알람의 건너뛰기를 취소했습니다.",
  RecipientAlarmAcknowledgedNotification: "{{alarmRecipientName}} 님이 '{{alarmName}}' 알람을 완료로 표시했습니다.",
  RecipientAlarmUnacknowledgedNotification:
    "{{alarmRecipientName}} 님이 '{{alarmName}}' 알람의 완료 표시를 취소했습니다.",
  RecipientAlarmSkippedNotification: "{{alarmRecipientName}} 님이 '{{alarmName}}' 알람을 건너뛰었습니다.",
  RecipientAlarmUnskippedNotification: "{{alarmRecipientName}} 님이 '{{alarmName}}' 알람의 건너뛰기를 취소했습니다.",
  SimultaneousAlarmInstanceConfirmedNotification: "{{participantName}} 님이 '{{alarmName}}' 알람을 확인했습니다.",
  SimultaneousAlarmInstanceDeclinedNotification: "{{participantName}} 님이 '{{alarmName}}' 알람을 거절했습니다.",
  NewAlarmMessage: '{{participantName}} ({{alarmName}}): {{messageText}}',
  ParticipantAlarmEnabled: "{{alarmCreatorName}} 님이 '{{alarmName}}' 알람을 활성화했습니다.",
  ParticipantAlarmDisabled: "{{alarmCreatorName}} 님이 '{{alarmName}}' 알람을 비활성화했습니다.",
  ParticipantAlarmDeleted: "{{alarmCreatorName}} 님이 '{{alarmName}}' 알람을 삭제했습니다.",
  SubscribedAlarmEditedNotification: "{{alarmCreatorName}} 님이 팔로우 중인 '{{alarmName}}' 알람을 업데이트했습니다.",
  SubscribedAlarmDeletedNotification: "{{alarmCreatorName}} 님이 팔로우 중인 '{{alarmName}}' 알람을 삭제했습니다.",
  AlarmSubscribedNotification: "{{subscriberName}} 님이 '{{alarmName}}' 알람을 팔로우합니다.",
};
