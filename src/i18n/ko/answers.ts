import type { answersTexts as english } from '../en/answers.ts';
import type { Translated } from '../TextTable.ts';

export const answersTexts: Translated<typeof english> = {
  // Answers, by the stored words
  Done: '완료',
  Skip: '건너뛰기',
  Confirm: '확인',
  Decline: '거절',
  Accept: '수락',
  done: '완료',
  skipped: '건너뛰기',
  confirmed: '확인됨',
  declined: '거부됨',
  takesPart: '참가',

  // How far an alarm has come to somebody
  sent: '보냄',
  delivered: '전달됨',
  seen: '읽음',

  // Alarm notifications; the short ones stand below the name of the alarm
  MyAlarmNotification: '{{alarmName}} - 시간이 되었습니다.',
  MyAlarmNotificationShort: '시간이 되었습니다.',
  ParticipantCascadingAlarmNotification: '{{alarmName}} - {{alarmCreatorName}} 님에게 알려 줄 시간입니다.',
  ParticipantCascadingAlarmNotificationShort: '{{alarmCreatorName}} 님에게 알려 줄 시간입니다.',
  ParticipantSimultaneousAlarmNotification: '{{alarmName}}. 참가를 확인할 시간입니다.',
  ParticipantSimultaneousAlarmNotificationShort: '참가를 확인할 시간입니다.',
  InstantAlarmNotification: '{{alarmName}}. 지금 바로 확인해 주세요.',
  InstantAlarmNotificationShort: '지금 바로 확인해 주세요.',
  MyRecipientAlarmNotification: '{{alarmName}} - {{alarmRecipientName}} 님에게 알려 줄 시간입니다.',
  MyRecipientAlarmNotificationShort: '{{alarmRecipientName}} 님에게 알려 줄 시간입니다.',
  RecipientAlarmNotification: '{{alarmName}} ({{alarmCreatorName}} 님) - 시간이 되었습니다.',
  RecipientAlarmNotificationShort: '시간이 되었습니다 - {{alarmCreatorName}} 님.',

  // Below the last notification that an iPhone holds for an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    '이 알람의 마지막 알림입니다. 이 알림을 길게 눌러 동작을 선택하면 다음 알람이 예약됩니다.',
  lastNotificationForOneTimeAlarm: '이 알람의 마지막 알림입니다.',
  missedAt: '{{timeString}} 에 놓침',

  // Past occurrences
  ownAlarmOccurrenceUnacknowledged: '응답하지 않음',
  participantAlarmOccurrenceUnacknowledged: '{{participantName}} 님이 응답하지 않았습니다',
  alarmOccurrenceDisabled: '이번 회차에는 비활성화됨',
  noActionAvailableForAlarmOccurrence: '이번 회차에 할 수 있는 작업이 없습니다.',
  computingAlarmHistory: '알람 기록 요약을 만드는 중...',
  loadMoreHistory: '더 보기',
  dontSeeCompleteHistory: '기록이 모두 보이지 않습니까?',
  dontSeeCompleteHistoryExplanation:
    '알람 기록은 알람을 만든 때부터 시작됩니다. 한 번에 표시되는 기간은 반복에 따라 다르며, 매일 울리는 알람은 30일입니다.\n\n알람의 시간이나 반복을 변경하면 기록이 새로 시작됩니다.',
  deleteAllAlarmHistoryAlertTitle: '알람 기록 삭제',
  deleteAllAlarmHistoryAlertMessage: "이 알람의 기록을 삭제하려면 '계속'을 탭하세요. 이 작업은 되돌릴 수 없습니다.",

  // Answers of a group
  nConfirmed: '확인 {{count}}',
  nDeclined: '거절 {{count}}',
  nPending: '대기 {{count}}',
  everyoneConfirmed: '모두 확인했습니다',
  everyoneDeclined: '모두 거절했습니다',

  // Details of an alarm whose time has passed
  donePersonalAlarmForCreator: '이 알람은 {{durationString}} 전에 만료되었습니다. 알람이 완료로 표시되었습니다.',
  skippedPersonalAlarmForCreator: '이 알람은 {{durationString}} 전에 만료되었습니다. 알람을 건너뛰셨습니다.',
  acknowledgedPersonalAlarm: "{{durationString}} 전에 알람을 '완료'로 표시하셨습니다.",
  skippedPersonalAlarm: '{{durationString}} 전에 알람을 건너뛰셨습니다.',
  expiredPersonalAlarmForParticipant:
    '이 알람은 {{durationString}} 전에 만료되었습니다. {{creatorName}} 님에게 알려 주세요.',
  acknowledgedPersonalAlarmForParticipant: "{{creatorName}} 님이 {{durationString}} 전에 알람을 '완료'로 표시했습니다.",
  acknowledgedExpiredPersonalAlarmForParticipant:
    "이 알람은 {{durationString}} 전에 만료되었습니다. {{creatorName}} 님이 알람을 '완료'로 표시했습니다.",
  expiredGroupAlarm: '이 알람은 {{durationString}} 전에 만료되었습니다. 참가 여부를 확인해 주세요.',
  acknowledgedGroupAlarm: '{{durationString}} 전에 이 알람에 응답하셨습니다: {{acknowledgedAsString}}.',
  acknowledgedExpiredGroupAlarm: '이 알람은 {{durationString}} 전에 만료되었습니다. 내 응답: {{acknowledgedAsString}}.',
  expiredRecipientAlarm:
    "이 알람은 {{durationString}} 전에 만료되었습니다. 알람을 완료하고 {{creatorName}} 님에게 알리려면 '완료'를 탭하세요.",
  acknowledgedRecipientAlarm: "{{durationString}} 전에 이 알람을 '완료'로 표시하셨습니다.",
  skippedRecipientAlarm: '{{durationString}} 전에 이 알람을 건너뛰셨습니다.',
  acknowledgedExpiredRecipientAlarm:
    "이 알람은 {{durationString}} 전에 만료되었습니다. 이 알람을 '완료'로 표시하셨습니다.",
  skippedExpiredRecipientAlarm: '이 알람은 {{durationString}} 전에 만료되었습니다. 이 알람을 건너뛰셨습니다.',
  expiredRecipientAlarmForCreator:
    '이 알람은 {{durationString}} 전에 만료되었습니다. {{recipientName}} 님에게 알려 주세요.',
  acknowledgedRecipientAlarmForCreator: "{{recipientName}} 님이 {{durationString}} 전에 알람을 '완료'로 표시했습니다.",
  acknowledgedExpiredRecipientAlarmForCreator:
    "이 알람은 {{durationString}} 전에 만료되었습니다. {{recipientName}} 님이 알람을 '완료'로 표시했습니다.",

  // Further texts, by key
  alarmAlreadyConfirmed: '이미 확인하셨습니다.',
  alarmAlreadyDeclined: '이미 거절하셨습니다.',
  alarmAlreadyInSnooze: '{{durationString}} 후에 다시 알려 드립니다.',
  alarmIsAccepted: '{{alarmName}} 알람을 수락했습니다.',
  alarmIsConfirmed: '{{alarmName}} 알람을 확인했습니다.',
  alarmIsDeclined: '{{alarmName}} 알람을 거절했습니다.',
  alarmIsMarkedDone: '{{alarmName}} 알람을 완료로 표시했습니다.',
  alarmIsRejected: '{{alarmName}} 알람을 거절했습니다.',
  alarmRejectedByOneAnswer: '앞으로 {{alarmName}} 알람은 울리지 않습니다.',
  alarmIsSkipped: '{{alarmName}} 알람을 건너뛰었습니다.',
  alarmIsSnoozed: '{{alarmName}} 알람을 스누즈했습니다.',
  alarmMarkedDone: "{{name}} 님이 알람을 '완료'로 표시했습니다.",
  alarmMarkedSkipped: '{{name}} 님이 알람을 건너뛰었습니다.',
  alarmSummaryForHistory:
    '{{alarmName}} 의 지난 응답입니다.\n반복: {{alarmRepetitionString}}\n{{previousOccurrencesString}}',
  alarmSummaryForHistoryRepetitionWeb: '반복: {{alarmRepetitionString}}',
  alarmSummaryForHistoryWeb: '{{alarmName}} 의 지난 응답',
  alreadySnoozing: '이미 스누즈 중',
  cantDeleteAlarmHistory: '알람 기록 삭제 불가',
  creatorIsNotified: '{{creatorName}} 님에게 알림을 보냅니다.',
  expiredPersonalAlarmForCreator: {
    zero: "이 알람은 {{durationString}} 전에 만료되었습니다. 알람을 완료하려면 '완료'를 탭하세요.",
    one: "이 알람은 {{durationString}} 전에 만료되었습니다. 알람을 완료하고 참가자에게 알리려면 '완료'를 탭하세요.",
    other: "이 알람은 {{durationString}} 전에 만료되었습니다. 알람을 완료하고 참가자에게 알리려면 '완료'를 탭하세요.",
  },
  groupAlarmOccurrenceConfirmed: { zero: '{{timeString}} 에 확인됨', one: '{{dateString}} {{timeString}} 에 확인됨' },
  groupAlarmOccurrenceDeclined: { zero: '{{timeString}} 에 거부됨', one: '{{dateString}} {{timeString}} 에 거부됨' },
  markAlarmDoneInAdvanceMessageOneTimeAlarm: "지금 '완료'로 표시하면 {{dateTimeString}} 에 알람이 울리지 않습니다.",
  markAlarmDoneInAdvanceMessageRepeatingAlarm: "지금 '완료'로 표시하면 {{dateTimeString}} 에 알람이 울리지 않습니다.",
  markAlarmUndone: "{{durationString}} 전에 이 알람을 '완료'로 표시하셨습니다. 취소하시겠습니까?",
  markAlarmUnskipped: '{{durationString}} 전에 이 알람을 건너뛰셨습니다. 취소하시겠습니까?',
  nMissedOccurrencesOfAlarmInLastNDays: {
    zero: '아직 알람 기록이 없습니다',
    one: '지난 {{count}} 회 중 {{missedAlarmOccurrences}} 회 놓침',
    other: '지난 {{count}} 회 중 {{missedAlarmOccurrences}} 회 놓침',
  },
  ownAlarmOccurrenceDone: {
    zero: '{{timeString}} 에 완료로 표시됨',
    one: '{{dateString}} {{timeString}} 에 완료로 표시됨',
  },
  ownAlarmOccurrenceSkipped: { zero: '{{timeString}} 에 건너뜀', one: '{{dateString}} {{timeString}} 에 건너뜀' },
  participantAlarmOccurrenceDone: {
    zero: '{{participantName}} 님이 {{timeString}} 에 완료로 표시함',
    one: '{{participantName}} 님이 {{dateString}} {{timeString}} 에 완료로 표시함',
  },
  participantAlarmOccurrenceSkipped: {
    zero: '{{participantName}} 님이 {{timeString}} 에 건너뜀',
    one: '{{participantName}} 님이 {{dateString}} {{timeString}} 에 건너뜀',
  },
  participantsAreNotified: '참가자에게 알림을 보냅니다.',
  skipAlarmInAdvanceMessageOneTimeAlarm: '지금 건너뛰면 {{dateTimeString}} 에 알람이 울리지 않습니다.',
  skipAlarmInAdvanceMessageRepeatingAlarm: '지금 건너뛰면 {{dateTimeString}} 에 알람이 울리지 않습니다.',
  skippedExpiredRecipientAlarmForCreator:
    '이 알람은 {{durationString}} 전에 만료되었습니다. {{recipientName}} 님이 알람을 건너뛰었습니다.',
  snoozing: '{{timeString}}',
  unableToMarkAlarmDone: '지금은 알람을 완료로 표시할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToMarkAlarmUndone: '지금은 알람 완료를 취소할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToMarkAlarmUnskipped: '지금은 알람 건너뛰기를 취소할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToSetAlarmResponse: '지금은 응답을 설정할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToSetGroupAlarmResponse: '지금은 그룹 알람을 {{response}} 할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToSkipAlarm: '지금은 알람을 건너뛸 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToSnoozeAlarm: '알람을 스누즈할 수 없습니다.',
  unableToStopSnoozeForAlarm: '알람의 스누즈를 중지할 수 없습니다.',
};
