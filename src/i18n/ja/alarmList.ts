import type { alarmListTexts as english } from '../en/alarmList.ts';
import type { Translated } from '../TextTable.ts';

export const alarmListTexts: Translated<typeof english> = {
  noUpcomingAlarms: 'まもなく鳴るアラームはありません',
  showMore: 'もっと見る',
  retrievingAlarmsFromServer: 'サーバーからアラームを取得中...',
  tapToGetStarted: '「+」をタップして始めましょう。',
  quickAlarm: 'リマインダー',

  noParticipants: '参加者なし',
  noAlertForBuddyAlarm: 'このアラームの通知を受け取らない設定です。',
  responsePending: '回答は？',
  confirmAcceptAlarm: 'アラームを承諾しますか？',
  noAlarmDateSetForAlarm: 'このアラームには終了日付が設定されていません。',
  change: '変更',

  firstTimeManagementQuote: '「失われた時間は二度と見つからない。」',
  firstTimeManagementQuoteAuthor: 'Benjamin Franklin',
  secondTimeManagementQuote: '「あなたが遅れても、時間は遅れない。」',
  secondTimeManagementQuoteAuthor: 'Benjamin Franklin',
  thirdTimeManagementQuote: '「1分遅れるより、3時間早いほうがよい。」',
  thirdTimeManagementQuoteAuthor: 'William Shakespeare',
  fourthTimeManagementQuote: '「人生が短いのではない。私たちがその多くを浪費しているのだ。」',
  fourthTimeManagementQuoteAuthor: 'Seneca',
  fifthTimeManagementQuote: '「時間は、人が費やすもののうちで最も価値がある。」',
  fifthTimeManagementQuoteAuthor: 'Theophrastus',
  sixthTimeManagementQuote: '「一万年も生きるかのように行動するな。」',
  sixthTimeManagementQuoteAuthor: 'Marcus Aurelius',
  hideHourlyAlarms: '毎時のアラームを非表示',
  noAlarmsForThisDay: 'この日のアラームはありません',
  selectADate: 'アラームを表示するには日付を選択してください',
};
