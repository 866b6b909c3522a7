import type { alarmDetailsTexts as english } from '../en/alarmDetails.ts';
import type { Translated } from '../TextTable.ts';

export const alarmDetailsTexts: Translated<typeof english> = {
  date: '日付',
  time: '時間',
  timeForBuddy: '仲間の時間',
  timeForYou: '自分への通知',
  title: 'タイトル',
  endDate: 'アラーム終了日付',
  cascadingAlarmInterval: '参加者への通知の間隔',
  changeParanthesis: '（変更）',

  participants: '参加者',
  creator: 'クリエイター',
  recipient: '受信者',
  notAlerted: '（対象外）',
  personNotInContacts: 'この人はQuorelの連絡先にいません。',
  chat: 'チャット',

  alarmDone: 'アラームを完了しました',
  alarmSkipped: 'アラームをスキップしました',
  markAlarmDoneInAdvance: 'アラームを早めに「完了」にしますか？',
  skipAlarmInAdvance: 'アラームを早めに「スキップ」しますか？',
  stillRingGroupAlarmAfterConfirmingInAdvance:
    'グループアラームを事前に確認しようとしています。アラームの時刻にもお知らせしますか？',
  undo: '元に戻す',
  dismiss: '閉じる',
  remove: '削除',
  changeSnoozeDuration: '時間を変更',
  stopSnooze: 'スヌーズを停止',
  enableAlarm: 'アラームを有効化',
  disableAlarm: 'アラームを無効化',
  acceptAlarm: 'アラームを承諾',
  rejectAlarm: 'アラームを拒否',
  alarmCurrentlyRejected: 'このアラームは現在拒否されています',

  viewAlarmHistory: 'アラーム履歴を表示',
  alarmFeedbackHeader:
    '問題の調査のため、このアラームの情報の一部が送信されます。アラームの名前、メモ、参加者などの個人データは共有されません。',

  calendar: 'カレンダー',
  durationOfEvent: '予定の長さ',
  noCalendarsFound: 'デバイスにカレンダーが見つかりません。',
  alarmSavedToCalendar: 'アラームをカレンダーに保存しました。',
};
