import type { answersTexts as english } from '../en/answers.ts';
import type { Translated } from '../TextTable.ts';

export const answersTexts: Translated<typeof english> = {
  // Answers, by the stored words
  Done: '完了',
  Skip: 'スキップ',
  Confirm: '確認',
  Decline: '拒否',
  Accept: '承諾',
  done: '完了',
  skipped: 'スキップ',
  confirmed: '確認',
  declined: '拒否',
  takesPart: '参加',

  // How far an alarm has come to somebody
  sent: '送信済み',
  delivered: '配信済み',
  seen: '既読',

  // Alarm notifications; the short ones stand below the name of the alarm
  MyAlarmNotification: '{{alarmName}} - 時間だ。',
  MyAlarmNotificationShort: '時間だ。',
  ParticipantCascadingAlarmNotification: '{{alarmName}} - {{alarmCreatorName}} に知らせる時間だ。',
  ParticipantCascadingAlarmNotificationShort: '{{alarmCreatorName}} に知らせる時間だ。',
  ParticipantSimultaneousAlarmNotification: '{{alarmName}} - 参加を確認する時間だ。',
  ParticipantSimultaneousAlarmNotificationShort: '参加を確認する時間だ。',
  InstantAlarmNotification: '{{alarmName}} - 至急確認が必要。',
  InstantAlarmNotificationShort: '至急確認が必要。',
  MyRecipientAlarmNotification: '{{alarmName}} - {{alarmRecipientName}} に知らせる時間だ。',
  MyRecipientAlarmNotificationShort: '{{alarmRecipientName}} に知らせる時間だ。',
  RecipientAlarmNotification: '{{alarmName}} ({{alarmCreatorName}} より) - 時間だ。',
  RecipientAlarmNotificationShort: '時間だ - {{alarmCreatorName}} より。',

  // Below the last notification that an iPhone holds for an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    'このアラームの最後の通知です。次回のアラームを予定するには、この通知を長押しして操作を選んでください。',
  lastNotificationForOneTimeAlarm: 'このアラームの最後の通知です。',
  missedAt: '{{timeString}} のアラームに未応答',

  // Past occurrences
  ownAlarmOccurrenceUnacknowledged: '応答なし',
  participantAlarmOccurrenceUnacknowledged: '{{participantName}} は応答しませんでした',
  alarmOccurrenceDisabled: 'この回は無効',
  noActionAvailableForAlarmOccurrence: 'この回にできる操作はありません。',
  computingAlarmHistory: 'アラーム履歴の概要を作成中...',
  loadMoreHistory: 'もっと見る',
  dontSeeCompleteHistory: '履歴の一部が表示されませんか？',
  dontSeeCompleteHistoryExplanation:
    'アラームの履歴は、アラームを作成したときから始まります。一度に表示される期間は繰り返しによって異なり、毎日のアラームでは30日間です。\n\nアラームの時刻や繰り返しを変更すると、履歴は新しく始まります。',
  deleteAllAlarmHistoryAlertTitle: 'アラーム履歴を削除',
  deleteAllAlarmHistoryAlertMessage:
    'このアラームの履歴を削除するには、「続行」をタップしてください。この操作は元に戻せません。',

  // Answers of a group
  nConfirmed: '確認{{count}} 人',
  nDeclined: '拒否{{count}} 人',
  nPending: '未回答{{count}} 人',
  everyoneConfirmed: '全員が確認しました',
  everyoneDeclined: '全員が拒否しました',

  // Details of an alarm whose time has passed
  donePersonalAlarmForCreator:
    'このアラームは{{durationString}} 前に期限切れになりました。アラームは完了になっています。',
  skippedPersonalAlarmForCreator:
    'このアラームは{{durationString}} 前に期限切れになりました。アラームはスキップされています。',
  acknowledgedPersonalAlarm: '{{durationString}} 前にアラームを「完了」にしました。',
  skippedPersonalAlarm: '{{durationString}} 前にアラームをスキップしました。',
  expiredPersonalAlarmForParticipant:
    'このアラームは{{durationString}} 前に期限切れになりました。{{creatorName}} に知らせてください。',
  acknowledgedPersonalAlarmForParticipant: '{{creatorName}} が{{durationString}} 前にアラームを「完了」にしました。',
  acknowledgedExpiredPersonalAlarmForParticipant:
    'このアラームは{{durationString}} 前に期限切れになりました。{{creatorName}} がアラームを「完了」にしました。',
  expiredGroupAlarm: 'このアラームは{{durationString}} 前に期限切れになりました。参加を確認してください。',
  acknowledgedGroupAlarm: '{{durationString}} 前にこのアラームを{{acknowledgedAsString}} しました。',
  acknowledgedExpiredGroupAlarm:
    'このアラームは{{durationString}} 前に期限切れになりました。このアラームを{{acknowledgedAsString}} しました。',
  expiredRecipientAlarm:
    'このアラームは{{durationString}} 前に期限切れになりました。「完了」をタップすると、アラームが完了し、{{creatorName}} に通知されます。',
  acknowledgedRecipientAlarm: '{{durationString}} 前にこのアラームを「完了」にしました。',
  skippedRecipientAlarm: '{{durationString}} 前にこのアラームをスキップしました。',
  acknowledgedExpiredRecipientAlarm:
    'このアラームは{{durationString}} 前に期限切れになりました。このアラームを「完了」にしました。',
  skippedExpiredRecipientAlarm:
    'このアラームは{{durationString}} 前に期限切れになりました。このアラームをスキップしました。',
  expiredRecipientAlarmForCreator:
    'このアラームは{{durationString}} 前に期限切れになりました。{{recipientName}} に知らせてください。',
  acknowledgedRecipientAlarmForCreator: '{{recipientName}} が{{durationString}} 前にアラームを「完了」にしました。',
  acknowledgedExpiredRecipientAlarmForCreator:
    'このアラームは{{durationString}} 前に期限切れになりました。{{recipientName}} がアラームを「完了」にしました。',

  // Further texts, by key
  alarmAlreadyConfirmed: 'すでに確認しています。',
  alarmAlreadyDeclined: 'すでに拒否しています。',
  alarmAlreadyInSnooze: '{{durationString}} 後にお知らせします。',
  alarmIsAccepted: '{{alarmName}} を承諾しました。',
  alarmIsConfirmed: '{{alarmName}} を確認しました。',
  alarmIsDeclined: '{{alarmName}} を拒否しました。',
  alarmIsMarkedDone: '{{alarmName}} を完了にしました。',
  alarmIsRejected: '{{alarmName}} を拒否しました。',
  alarmRejectedByOneAnswer: '今後、{{alarmName}} は鳴りません。',
  alarmIsSkipped: '{{alarmName}} をスキップしました。',
  alarmIsSnoozed: '{{alarmName}} をスヌーズしました。',
  alarmMarkedDone: '{{name}} がアラームを「完了」にしました。',
  alarmMarkedSkipped: '{{name}} がアラームをスキップしました。',
  alarmSummaryForHistory:
    '{{alarmName}} の過去の応答。\n繰り返し：{{alarmRepetitionString}}\n{{previousOccurrencesString}}',
  alarmSummaryForHistoryRepetitionWeb: '繰り返し：{{alarmRepetitionString}}',
  alarmSummaryForHistoryWeb: '{{alarmName}} の過去の応答',
  alreadySnoozing: 'すでにスヌーズ中',
  cantDeleteAlarmHistory: 'アラーム履歴を削除できない',
  creatorIsNotified: '{{creatorName}} に通知されます。',
  expiredPersonalAlarmForCreator: {
    zero: 'このアラームは{{durationString}} 前に期限切れになりました。「完了」をタップすると、アラームが完了します。',
    one: 'このアラームは{{durationString}} 前に期限切れになりました。「完了」をタップすると、アラームが完了し、参加者に通知されます。',
    other:
      'このアラームは{{durationString}} 前に期限切れになりました。「完了」をタップすると、アラームが完了し、参加者に通知されます。',
  },
  groupAlarmOccurrenceConfirmed: { zero: '{{timeString}} に確認', one: '{{dateString}} {{timeString}} に確認' },
  groupAlarmOccurrenceDeclined: { zero: '{{timeString}} に拒否', one: '{{dateString}} {{timeString}} に拒否' },
  markAlarmDoneInAdvanceMessageOneTimeAlarm: '今「完了」をマークすると、{{dateTimeString}} にアラームは鳴りません。',
  markAlarmDoneInAdvanceMessageRepeatingAlarm: '今「完了」をマークすると、{{dateTimeString}} にアラームは鳴りません。',
  markAlarmUndone: '{{durationString}} 前にこのアラームを「完了」にしました。元に戻しますか？',
  markAlarmUnskipped: '{{durationString}} 前にこのアラームをスキップしました。元に戻しますか？',
  nMissedOccurrencesOfAlarmInLastNDays: {
    zero: 'アラーム履歴はまだありません',
    one: '過去{{count}} 回のうち{{missedAlarmOccurrences}} 回未応答',
    other: '過去{{count}} 回のうち{{missedAlarmOccurrences}} 回未応答',
  },
  ownAlarmOccurrenceDone: { zero: '{{timeString}} に完了', one: '{{dateString}} {{timeString}} に完了' },
  ownAlarmOccurrenceSkipped: { zero: '{{timeString}} にスキップ', one: '{{dateString}} {{timeString}} にスキップ' },
  participantAlarmOccurrenceDone: {
    zero: '{{participantName}} が{{timeString}} に完了',
    one: '{{participantName}} が{{dateString}} {{timeString}} に完了',
  },
  participantAlarmOccurrenceSkipped: {
    zero: '{{participantName}} が{{timeString}} にスキップ',
    one: '{{participantName}} が{{dateString}} {{timeString}} にスキップ',
  },
  participantsAreNotified: '参加者に通知されます。',
  skipAlarmInAdvanceMessageOneTimeAlarm: '今スキップすると、{{dateTimeString}} にアラームは鳴りません。',
  skipAlarmInAdvanceMessageRepeatingAlarm: '今スキップすると、{{dateTimeString}} にアラームは鳴りません。',
  skippedExpiredRecipientAlarmForCreator:
    'このアラームは{{durationString}} 前に期限切れになりました。{{recipientName}} がアラームをスキップしました。',
  snoozing: '{{timeString}}',
  unableToMarkAlarmDone: '現在、アラームを完了にできません。しばらくしてからもう一度お試しください。',
  unableToMarkAlarmUndone: '現在、アラームの完了を取り消すことができません。しばらくしてからもう一度お試しください。',
  unableToMarkAlarmUnskipped:
    '現在、アラームのスキップを取り消すことができません。しばらくしてからもう一度お試しください。',
  unableToSetAlarmResponse: '現在、回答を設定できません。しばらくしてからもう一度お試しください。',
  unableToSetGroupAlarmResponse:
    '現在、グループアラームを{{response}} できません。しばらくしてからもう一度お試しください。',
  unableToSkipAlarm: '現在、アラームをスキップできません。しばらくしてからもう一度お試しください。',
  unableToSnoozeAlarm: 'アラームをスヌーズできません。',
  unableToStopSnoozeForAlarm: 'アラームのスヌーズを停止できません。',
};
