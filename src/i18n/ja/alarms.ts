import type { alarmsTexts as english } from '../en/alarms.ts';
import type { Translated } from '../TextTable.ts';

export const alarmsTexts: Translated<typeof english> = {
  // Titles of the editors
  newAlarm: '新しいアラーム',
  editAlarm: 'アラームを編集',
  newPersonalAlarm: '新規パーソナルアラーム',
  editPersonalAlarm: 'パーソナルアラームを編集',
  newGroupAlarm: '新規グループアラーム',
  editGroupAlarm: 'グループアラームを編集',
  newRecipientAlarm: '新規仲間アラーム',
  editRecipientAlarm: '仲間アラームを編集',

  // What can be done with an alarm from a list
  markAlarmDone: 'アラームを完了にする',
  skipAlarm: 'アラームをスキップ',
  confirmGroupAlarm: '参加を確認',
  declineGroupAlarm: '参加を拒否',
  snoozeAlarm: 'アラームをスヌーズ',
  duplicateAlarm: 'アラームを複製',
  deleteAlarmQuickAction: 'アラームを削除',
  addPreReminder: '事前リマインダーを追加',
  changeAlarmCategory: 'アラーム カテゴリを変更',
  shareAlarm: 'アラームを共有',
  deleteAlarm: 'アラームを削除しますか？',
  sharedAlarm: '共有アラームを編集',
  confirmRejectAlarm: 'アラームを拒否しますか？',
  confirmDisableAlarm: 'アラームを無効にしますか？',
  confirmDisableGroupAlarm: 'グループアラームを無効にすると、他の参加者のアラームも無効になります。続行しますか？',

  // Too many alarms
  alarmLimitReached: 'アラームの上限に達しました',
  deletePastAlarms: '非アクティブなアラームを削除',
  deleteInactiveAlarms: '非アクティブなアラームを削除',
  deletePastAlarmsTitle: '次の期間より古い非アクティブなアラームを削除',
  aWeek: '1週間',
  aMonth: '1か月',
  allInactiveAlarms: 'すべての非アクティブなアラーム',

  // The summary of the alarm list
  nextFiveAlarms: '次の5つのアラーム',
  missed: '未応答',
  categories: 'カテゴリ',
  newAlarmCategoryTitle: '新しいカテゴリ',

  // Some of the alarms
  viewingAlarmsDueToday: '今日のアラームを表示中',
  noAlarmsDueToday: '今日のアラームはありません',
  viewingAlarmsDueTomorrow: '明日のアラームを表示中',
  noAlarmsDueTomorrow: '明日のアラームはありません',
  viewingAllAlarms: 'すべてのアラームを表示中',
  viewingExpiredAlarms: '期限切れのアラームを表示中',
  noExpiredAlarms: '期限切れのアラームはありません',
  viewingAlertIncidents: 'インシデントを表示中',
  noAlertIncidents: 'インシデントはありません',
  viewingRecentlyDeletedAlarms: '最近削除したアラームを表示中',
  noRecentlyDeletedAlarms: '最近削除したアラームはありません',
  markAlarmsAsComplete: 'アラームを完了にする',
  markAlarmsAsCompleteExplanation:
    '一度だけのアラームは完了になり、「非アクティブ」のアラームに表示されます。\n\n繰り返しのアラームは完了になり、次回に進みます。',
  markedAlarmsAsComplete: { one: '1つのアラームを完了にしました。', other: '{{count}} アラームを完了にしました。' },

  // What can be done with a category
  editAlarmCategory: 'カテゴリを編集',
  deleteAlarmCategory: 'カテゴリを削除',
  editAlarmCategoryColor: '色を編集',
  hideCategory: 'カテゴリを非表示',
  unhideCategory: 'カテゴリを再表示',
  enableAllAlarms: 'すべてのアラームを有効化',
  disableAllAlarms: 'すべてのアラームを無効化',
  deleteAllAlarms: 'すべてのアラームを削除',
  deleteCategoryAlertTitle: 'カテゴリを削除しますか？',
  hideCategoryAlertTitle: 'カテゴリを非表示にしますか？',
  enableAllAlarmsInCategory: 'このカテゴリのすべてのアラームを有効にしますか？',
  disableAllAlarmsInCategory: 'このカテゴリのすべてのアラームを無効にしますか？',

  // Durations
  enterDuration: '時間の長さ',
  chooseDuration: '時間をタップしてください。何度でもタップできます。',
  resetDuration: 'リセット',
  preReminder: '事前リマインダー',
  helperTextForPreReminder: '事前リマインダーを削除するには、上のリセットボタンをタップしてください。',
  specifySnoozeDuration: 'スヌーズの時間を指定',
  specifySnoozeUnit: 'スヌーズの単位を指定',
  snoozeUnit: '単位',
  snoozeUnitMinutes: '分',
  snoozeUnitHours: '時間',
  snoozeUnitDays: '日',
  selectMinutes: '分を選択',
  selectHours: '時間を選択',
  selectDays: '日数を選択',

  // Further texts, by key
  addedAlarmFromVoiceCommand: '{{dateString}} に{{alarmName}} のアラームを追加しました',
  addedTimerFromVoiceCommand: '{{duration}} のタイマーを追加しました',
  ageOutInactiveAlarmsMessage:
    '60日以上非アクティブなアラームが{{count}} 件あります。非アクティブなアラームが多いと、アプリの動作が遅くなることがあります。\n\nこれらのアラームを削除しますか？',
  alarmByCategories: '{{name}} のアラーム',
  alarmCategoryDeleteAllAlarmsPrompt: {
    one: 'このカテゴリには1つのアラームがあります。削除しますか？\n\n参加者になっているアラームは削除されません。',
    other:
      'このカテゴリには{{count}} アラームがあります。削除しますか？\n\n参加者になっているアラームは削除されません。',
  },
  alarmCategorySummary: {
    zero: '{{alarmsSummary}}',
    one: '{{alarmsSummary}} (未応答{{count}})',
    other: '{{alarmsSummary}} (未応答{{count}})',
  },
  alarmCategoryWithSameNameExists: 'この名前のカテゴリはすでにあります。別の名前を指定してください。',
  alarmCurrentlyDisabled: 'このアラームは現在無効になっています',
  alarmDateShouldBeBiggerThanAlarmStartDate: 'アラーム終了日付は、アラームの開始日より後にしてください。',
  restoreDeletedAlarms: '削除したアラームを復元',
  deleteAlarmAlert:
    '削除したアラームは、アラーム一覧のメニューの「最近削除したアラームを表示」にあります。30日間保存されます。',
  adjustingAlarmsAfterTimezoneChange: '別の時間帯に移動したことを検出しました。アラームを調整しています。',
  alarmDoesntExist: 'アラームが存在しません。',
  alarmDoesntHaveNextDate: 'アラームに有効な次の日付がありません。',
  alarmDurationAndroid: 'アラームは{{durationString}} 後に鳴ります。',
  alarmDurationIos: 'アラームは{{durationString}} 後に鳴ります。',
  othersNotToldYet: '他の人には、接続が回復してから通知されます。',
  alarmEndDateSetOnAlarm: 'アラーム終了日付は{{endDateString}} に設定されています。',
  alarmExistsWithDeepLinkMessage: 'このリンクで作成したアラームは、すでにお使いのスマートフォンにあります。',
  alarmExistsWithDeepLinkTitle: 'アラームの重複',
  alarmLinkRelativeToTimezone: '受け取る人の時間帯でアラームを作成',
  alarmNotFound: 'アラームが見つかりません',
  alarmNotFoundMessage:
    'このアラームは最近削除された可能性があります。今後このアラームの通知を受け取らない場合は、「削除」をタップしてください。',
  alarmOverAllowedLimit: {
    zero: '\nアラームの上限である{{limit}} アラームに達しました。\n\n既存のアラームを削除または再利用してください。',
    one: 'アラームの上限である{{limit}} アラームに達しました。\n\n削除または再利用できる非アクティブなアラームが1つあります。',
    other:
      'アラームの上限である{{limit}} アラームに達しました。\n\n削除または再利用できる非アクティブなアラームが{{count}} 件あります。',
  },
  alarmTitleForGoogleVoiceTimerCommand: '{{durationString}} のリマインダー',
  alarmSubscribers: 'アラームのフォロワー',
  allAlarmsAlreadyDisabled: 'このカテゴリのアラームは、すべてすでに無効になっています。',
  allAlarmsAlreadyEnabled: 'このカテゴリのアラームは、すべてすでに有効になっています。',
  alreadySharedAlarmDescription: {
    zero: 'このアラームのフォロワーはいません。\n\nリンクを使って、このアラームをさらに多くの人と共有できます。リンクをタップすると、その人のスマートフォンにこのアラームのコピーが作成されます。',
    one: '{{count}} 人がこのアラームをフォローしています。\n\nリンクを使って、このアラームをさらに多くの人と共有できます。リンクをタップすると、その人のスマートフォンにこのアラームのコピーが作成されます。',
    other:
      '合計{{count}} 人がこのアラームをフォローしています。\n\nリンクを使って、このアラームをさらに多くの人と共有できます。リンクをタップすると、その人のスマートフォンにこのアラームのコピーが作成されます。',
  },
  cannotDuplicateAlarm: 'アラームを複製できない',
  cannotMapRepeatTypeInTheDeviceCalendar:
    'アラームの「繰り返し」の設定がカレンダーに対応していないため、「カレンダーに書き出す」を実行できません。',
  cantDeletePastAlarmsInBulk: '非アクティブなアラームをまとめて削除できない',
  cantExportToCalendar: 'カレンダーに書き出しできない',
  cantRestoreAlarm: 'アラームを復元できない',
  cantRestoreInstantAlarmMessage:
    'インスタントアラームは復元できません。必要な場合は、このアラームのチャットなどの情報を表示できます。このアラームは、削除から30日後に完全に削除されます。',
  cantSaveAlarm: 'アラームを保存できない',
  checklistTasks: '{{name}}',
  confirmDeleteTask: '{{taskName}} を削除しますか？',
  createdAlarmFromDeepLinkMessage: '{{alarmDate}} {{alarmTime}} に"{{alarmName}}"をお知らせします',
  createdAlarmFromDeepLinkTitle: '準備ができました！',
  createdRepeatingAlarmFromDeepLinkMessage: {
    zero: '"{{alarmName}}"をお知らせします。繰り返し：{{repetitionString}}',
    one: '{{alarmDate}} {{alarmTime}} から"{{alarmName}}"をお知らせします。繰り返し：{{repetitionString}}',
  },
  creatingLink: 'リンクの作成。',
  creatorTimeForBuddyAlarm: '{{timeString}} （{{remindMeAfter}}）',
  deepLinkNoLongerValidMessage: 'アラームは作成されませんでした。リンクが古いか、無効な可能性があります。',
  deepLinkNoLongerValidTitle: 'おっと！',
  defaultInstantAlarmTitleForContact: '{{creatorName}} からのアラート',
  defaultInstantAlarmTitleForGroup: '{{creatorName}} からの{{groupName}} アラート',
  deleteCategoryAlertMessage: {
    zero: '',
    one: 'このカテゴリには1つのアラームがあります。このカテゴリを削除すると、そのアラームのカテゴリがリセットされます。',
    other:
      'このカテゴリには{{count}} アラームがあります。このカテゴリを削除すると、それらのアラームのカテゴリがリセットされます。',
  },
  deleteSubscribedAlarm: 'はい、削除します',
  deletedOnDate: '{{alarmDate}} に削除',
  deletePastAlarmsOption: {
    zero: '{{option}} (0 アラーム)',
    one: '{{option}} (1 アラーム)',
    other: '{{option}} ({{count}} アラーム)',
  },
  disabledAlarm: '無効なアラーム：{{name}}',
  disabledAlarmsCount: { one: '1つのアラームを無効にしました。', other: '{{count}} アラームを無効にしました。' },
  editAlarmCategoryColorTitle: '{{name}} の色を編集',
  editingPublishedAlarm: {
    one: '以前リンクで共有したアラームを編集しています。現在、{{count}} 人がこのアラームをフォローしています。\n\nこのアラームを編集すると、変更内容がフォロワーに通知されます。',
    other:
      '以前リンクで共有したアラームを編集しています。現在、合計{{count}} 人がこのアラームをフォローしています。\n\nこのアラームを編集すると、変更内容がフォロワーに通知されます。',
  },
  editingSubscribedAlarm:
    '{{creatorName}} のこのアラームをフォローしています。編集すると、このアラームの更新を受け取れなくなります。',
  enabledAlarmsCount: { one: '1つのアラームを有効にしました。', other: '{{count}} アラームを有効にしました。' },
  enabledAndNotEnabledAlarmsCount: {
    one: '1つのアラームを有効にしました。今後鳴る予定のないアラームは無効のままです。',
    other: '{{count}} アラームを有効にしました。今後鳴る予定のないアラームは無効のままです。',
  },
  eventExportedFromQuorel: '"{{dateString}} {{timeString}} にQuorelから書き出しました。"',
  eventWillEndAt: '予定は{{timeString}} に終了します。',
  groupAlarmDescription:
    'グループアラームは、お出かけやパーティーなど、グループの予定にお使いください。すべての参加者のアラームが同時に鳴り、参加を確認できます。',
  groupAlarmsFeatureDescription:
    'グループアラームは、お出かけやパーティーなど、グループの予定にお使いください。すべての参加者のアラームが同時に鳴り、参加を確認できます。',
  groupAlarmWillRingAtSameTime: 'すべての参加者に{{timeString}} に通知されます。',
  hideCategoryAlertMessage: {
    zero: '今後、このカテゴリは使用できなくなります。',
    one: 'このカテゴリには1つのアラームがあります。このカテゴリを非表示にすると、そのアラームのカテゴリがリセットされます。\n\n今後、このカテゴリは使用できなくなります。',
    other:
      'このカテゴリには{{count}} アラームがあります。このカテゴリを非表示にすると、それらのアラームのカテゴリがリセットされます。\n\n今後、このカテゴリは使用できなくなります。',
  },
  ignoreSubscribedAlarm: 'いいえ、無視します',
  joinedGroupAlarmFromDeepLinkMessage: '{{alarmDate}} {{alarmTime}} に"{{alarmName}}"をお知らせします',
  joinedRepeatingGroupAlarmFromDeepLinkMessage: {
    zero: '"{{alarmName}}"をお知らせします。繰り返し：{{repetitionString}}',
    one: '{{alarmDate}} {{alarmTime}} から"{{alarmName}}"をお知らせします。繰り返し：{{repetitionString}}',
  },
  joinGroupAlarmDeepLinkDescription: 'このリンクをタップして、{{dateString}} のグループの予定に参加してください',
  nMorePastAlarms: { one: '他に1つの非アクティブなアラーム', other: '他に{{count}} 件の非アクティブなアラーム' },
  noNotificationsScheduledAlarmInPast: 'アラームは過去の日時です。通知の予定はありません。',
  nParticipants: { one: '他の参加者1名', other: '他の参加者{{count}} 名' },
  nPeopleFollowingAlarm: {
    zero: 'このアラームのフォロワーはいません。',
    one: '{{count}} 人がこのアラームをフォローしています。',
    other: '合計{{count}} 人がこのアラームをフォローしています。',
  },
  numAlarms: { zero: 'アラームなし', one: '{{count}} アラーム', other: '{{count}} アラーム' },
  numTasks: { zero: 'タスクなし', one: '1 タスク', other: '{{count}} タスク' },
  numTasksWithCompleted: { one: '1 タスク、完了{{completed}}', other: '{{count}} タスク、完了{{completed}}' },
  otherSubscribersCount: {
    one: '連絡先にいないフォロワーが他に1人',
    other: '連絡先にいないフォロワーが他に{{count}} 人',
  },
  personalAlarmDescription:
    'パーソナルアラームは、起床、服薬など、自分の用事にお使いください。参加者を追加することもできます。アラームに気づかなかったときは参加者に通知され、参加者があなたに知らせることができます。アラームを完了にしたときも、参加者に通知されます。',
  personalAlarmsFeatureDescription:
    'パーソナルアラームは、起床、服薬など、自分の用事にお使いください。参加者を追加することもできます。アラームに気づかなかったときは参加者に通知され、参加者があなたに知らせることができます。アラームを完了にしたときも、参加者に通知されます。',
  preReminderShortAlert: '{{duration}} 前の事前リマインダー',
  preReminderTitle: '{{date}} に{{alarmName}}',
  preReminderWillRingAt: 'このアラームの事前リマインダーは\n{{timeString}} に鳴ります。',
  quickAlarmName: {
    zero: '{{minutes}} 分のリマインダー',
    one: '{{hours}} 時間のリマインダー',
    other: '{{hours}} 時間{{minutes}} 分のリマインダー',
  },
  quickAlarmWillRingAt: 'アラームは{{timeString}} に鳴ります。',
  recentlyDeletedAlarmFooterText: 'このアラームは{{alarmDate}} に削除されました',
  respondToOneTimeAlarm: {
    zero: '{{alarmCreatorName}} がアラーム{{alarmName}} の受信者にあなたを追加しました。{{alarmDateString}} {{alarmTimeString}} に通知されます',
    one: '{{alarmCreatorName}} がアラーム{{alarmName}} の参加者にあなたを追加しました。{{alarmDateString}} {{alarmTimeString}} に通知されます',
  },
  respondToRepeatingAlarm: {
    zero: '{{alarmCreatorName}} がアラーム{{alarmName}} の受信者にあなたを追加しました。{{alarmDateString}} {{alarmTimeString}} から通知されます。繰り返し：{{alarmRepetitionString}}',
    one: '{{alarmCreatorName}} がアラーム{{alarmName}} の参加者にあなたを追加しました。{{alarmDateString}} {{alarmTimeString}} から通知されます。繰り返し：{{alarmRepetitionString}}',
  },
  restoreAlarm: 'アラームを復元',
  restoreAlarmConfirmation: 'アラームを復元しますか？',
  selectCascadingInterval:
    'アラームを完了にしないと、最初の参加者にはアラームの時刻から{{firstParticipantDurationString}} 後、2人目の参加者には{{secondParticipantDurationString}} 後というように、順番に通知されます。',
  selectRecipientAlarmInterval: {
    zero: '受信者と同時に通知されます',
    one: '受信者がアラームを「完了」にしないと、アラームの時刻から{{durationString}} 後に通知されます',
    other: '受信者がアラームを「完了」にしないと、アラームの時刻から{{durationString}} 後に通知されます',
  },
  shareAlarmDescription:
    'リンクを使って、このアラームを他の人と共有できます。リンクをタップすると、その人のスマートフォンにこのアラームのコピーが作成され、その人はこのアラームのフォロワーになります。',
  shareLink: 'リンクを共有',
  shareParentAlarmDescription:
    '{{creatorName}} のこのアラームをフォローしています。\n\nリンクを使って、このアラームを他の人と共有することもできます。リンクをタップすると、その人のスマートフォンにこのアラームのコピーが作成され、その人もこのアラームのフォロワーになれます。',
  sharePersonalAlarmDeepLinkDescription: 'このリンクをタップして、{{dateString}} の予定のアラームを作成してください。',
  specifyTimeInFutureForAlarm: '過去の日時にはアラームを設定できません。',
  specifyTimeInFutureForPreReminder: '事前リマインダーが過去の日時になっています。',
  subscribedAlarmDeleted: '{{alarmCreatorName}} が{{alarmName}} を削除しました。あなたのアラームも削除しますか？',
  subscribedAlarmDeletedInAlarmDetails: '{{creatorName}} がアラームを削除しました。\nあなたのアラームも削除しますか？',
  subscribedAlarmEdited: '{{alarmCreatorName}} が{{alarmName}} を更新しました。あなたのアラームも更新しますか？',
  subscribedAlarmEditedInAlarmDetails: '{{creatorName}} がアラームを変更しました。\nあなたのアラームも更新しますか？',
  unableToCreateLink: 'リンクを作成できません。{{error}}',
  unableToDeleteAlarm: '現在、アラームを削除できません。しばらくしてからもう一度お試しください。',
  unableToExportEventToCalendar:
    '予定をカレンダーに書き出しできません。デバイスのカレンダーへのアクセスを許可していることを確認してください。問題が続く場合は、「設定 > フィードバック」からお知らせください。',
  unableToShowQuickActions: '現在、クイック操作を表示できません。しばらくしてからもう一度お試しください。',
  updateSubscribedAlarm: 'はい、更新します',
  viewAlarm: 'アラームを表示',
  youHaveSubscribedToThisAlarm: '{{creatorName}} のこのアラームをフォローしています。',
};
