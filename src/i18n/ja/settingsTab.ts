import type { settingsTabTexts as english } from '../en/settingsTab.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTabTexts: Translated<typeof english> = {
  // The tab
  theme: 'テーマ',
  chooseTheme: 'テーマを選択',
  appLanguage: 'アプリの言語',
  rateTheAppSettings: 'アプリを評価',
  inviteFriends: 'アプリを共有',
  quorelOnSocialMedia: 'ソーシャルメディアのQuorel',
  ringerSettingsWillApplyToNewAlarms:
    '音と振動の設定の変更は、新しいアラームにのみ適用されます。\n\n既存のアラームの音と振動の設定は、アラームを編集して変更できます。',
  dontShowAgain: '今後表示しない',

  // Sounds to fall asleep by
  sleepTimer: '睡眠用ミュージック',
  sleepMusicTooltip: '自然の音を流して、心と体をリラックスさせます。指定した時間が過ぎると、音楽は止まります。',
  sleepTimerTitle: '音楽を再生する時間',
  play: '再生',
  ongoingSleepTimer: '睡眠用ミュージックを再生中',
  restartSleepTimer: '現在の音楽を停止して、新しい音楽を再生しますか？',
  stopSleepTimer: '現在の音楽を停止しますか？',
  stopSleepMusic: '睡眠用ミュージックを停止',

  // Advanced settings
  info: '情報',
  graduallyIncreaseVolume: '音量を徐々に上げる',
  graduallyIncreaseVolumeTooltipMessage: 'アラームは小さな音で鳴り始め、設定した音量まで徐々に大きくなります。',
  whenEarphoneIsConnected: 'イヤホン接続時',
  ringOnEarphoneOnly: 'イヤホンでのみ鳴らす',
  ringOnSpeakerAndEarphone: 'スピーカーとイヤホンで鳴らす',
  ringOnEarphoneOnlyTooltipTitle: 'イヤホン接続時',
  ringOnEarphoneOnlyTooltipMessage:
    'イヤホンの接続中は、イヤホンだけでアラームを鳴らすことも、スマートフォンのスピーカーからも鳴らすこともできます。',
  gestureToDismissAnAlarm: 'アラームを止める操作',
  tapGesture: 'タップ',
  slideGesture: 'スライド',
  gestureOptionsTooltipTitle: 'アラームを止める操作',
  gestureOptionsTooltipMessage:
    '鳴っているアラームをロック画面で止めるときの操作です。スライドにすると、誤って止めるのを防げます。',
  ringParticipantAlarmsByDefault: '承諾前でも鳴らす',
  ringParticipantAlarmsByDefaultTooltipMessage:
    '他の人があなたのために追加したアラームは、承諾していなくても鳴ります。拒否した場合は鳴りません。',
  alwaysRingParticipantAlarmsOn: '他の人からのアラームは、拒否しない限り鳴ります。',
  alwaysRingParticipantAlarmsOff: '他の人からのアラームは、承諾しない限り鳴りません。',
  specifyTimezoneForAlarm: 'アラームの時間帯を指定',
  specifyTimezoneForAlarmDefaultTooltipMessage:
    'アラームを作成または編集するときに、アラームごとに時間帯を選択できます。どこにいても、アラームはその時間帯の時刻に鳴ります。',
  notificationSettingsTooltipTitle: '通知の設定',
  notificationSettingsTooltipMessage: '受け取る通知の種類を選択してください。',
  someNotificationsAreMuted: '一部の通知がミュートされています',
  allNotificationsEnabled: 'すべての通知が有効です',

  // Kinds of notices, by the names under which the user's choices are stored
  alarmsfromOthersNotifications: '参加者アラームの通知',
  alarmsfromOthersNotificationsTooltipMessage: 'あなたがアラームの参加者として追加されたときに送信される通知です。',
  alarmAcknowledgementNotifications: 'アラームへの応答の通知',
  alarmAcknowledgementNotificationsTooltipMessage:
    'あなたも参加しているアラームに、参加者が応答したときに送信される通知です。',
  alarmChatNotifictions: 'アラームチャットの通知',
  alarmChatNotifictionsTooltipMessage: 'アラームのチャットメッセージの通知です。',
  groupNotifications: 'グループの通知',
  groupNotificationsTooltipMessage:
    'あなたがグループに追加または削除されたとき、または他の人がグループに追加または削除されたときに送信される通知です。',
  sharedAlarmNotifications: '共有アラームの通知',
  sharedAlarmNotificationsTooltipMessage:
    '次のときに送信される通知です：\n  - あなたがリンクで共有したアラームを誰かがフォローしたとき\n  - あなたがフォローしているアラームが変更されたとき',
  quorelWebNotifications: 'Quorelウェブ通知',
  quorelWebNotificationsTooltipMessage: 'Quorelウェブから送信される通知です。',
  systemNotificationsTooltipMessage:
    '次のようなときにアプリが作成する通知です：\n  - 連絡先の時間帯が変わり、アラームに影響があるとき\n  - 招待した連絡先がQuorelに登録したとき\n  - 誰かがアカウントを削除し、アラームに影響があるとき',
};
