import type { homeTexts as english } from '../en/home.ts';
import type { Translated } from '../TextTable.ts';

export const homeTexts: Translated<typeof english> = {
  initializing: '初期化中',
  tryAgain: 'もう一度試す',
  alarms: 'アラーム',
  checklists: 'タスク',
  contacts: '連絡先',
  notificationsTab: '通知',
  settings: '設定',
  back: '戻る',
  search: '検索',
  clearSearch: 'クリア',
  refresh: '更新',
  more: 'その他',
  createNewChecklist: '新しいタスクリスト',

  // Above the alarm list
  alarmsAreMuted: '現在、すべてのアラームがミュートされています。タップして解除してください。',
  yourAlarmsMayNotRingTapToFix: 'アラームが鳴らない可能性があります。タップして修正してください。',
  setNotificationsStyle: '通知スタイルを設定',
  setNotificationsStyleToDetailed: '通知スタイルを「詳細」に設定',
  setBannerStyle: 'バナースタイルを設定',
  setBannerStyleToPersistent: 'バナースタイルを「持続的」に設定',

  // The menu of the alarm list
  switchToListView: 'リスト表示に切り替え',
  switchToSummaryView: '概要表示に切り替え',
  muteAlarms: 'アラームをミュート',
  unmuteAlarms: 'アラームのミュートを解除',
  viewRecentlyDeletedAlarms: '最近削除したアラームを表示',
  alarmsHaveBeenMuted: 'アラームをミュートしました。ミュートを解除するまで鳴りません。',
  alarmsHaveBeenUnmuted: 'アラームのミュートを解除しました。設定どおりに鳴ります。',

  // After an update, a journey or a long absence
  summaryView: '概要表示を試しますか？',
  summaryViewDescription:
    'アラームを期日とカテゴリ別に表示します。\n\n右上の⋮ボタンで、リスト表示に戻すことができます。',
  deviceRestartRequired: 'アプリの再起動が必要です',
  timezoneMismatchDetected:
    '前回Quorelを使用したときとは別の時間帯にいるようです。\n\n新しい時間帯に合わせるために、Quorelを再起動してください。',
  restartApp: 'アプリを再起動',
  userInactiveTitle: 'おかえりなさい！',
  userInactiveMessage: 'しばらくアラームを設定していません。アラームを作成しますか？',
  createAlarm: 'アラームを作成',

  // On an iPhone, once
  criticalAlertsMessageTitle: '消音中でもアラームを鳴らす',
  criticalAlertsMessageDescription:
    'QuorelはiPhoneの「重大な通知」を使って、スマートフォンが消音中でもアラームを鳴らすことができます。\n\nすべてのアラームで有効にしますか？\n\nアラームごとに音の設定で有効にすることもできます。',
  enableCriticalAlertsForAllAlarms: 'はい、すべてのアラームで有効にします',
  selectivelyEnableCriticalAlerts: 'いいえ、個別に有効にします',

  // An alarm from somebody else
  respond: '回答してください',
  today: '今日',
  on: '',
  onWeekdays: '平日',
  onWeekends: '週末',
  createNewAlarmCategory: '右下の+ボタンをタップして、新しいカテゴリを作成してください',
  editAlarmCategoryTitle: 'カテゴリを編集',
  newAlarmCategoryNamePlaceholder: '名前を指定',
  color: '色',
  setValidName: '有効な名前を設定してください',
};
