import type { noticesTexts as english } from '../en/notices.ts';
import type { Translated } from '../TextTable.ts';

export const noticesTexts: Translated<typeof english> = {
  noNotifications: '新しい通知はありません。',

  // Messages of the app
  allowNotificationsToDisplayAlarms: 'アラームが鳴るときに通知を表示するには、許可が必要です。',
  criticalAlertsDisabled: '「重大な通知」が無効です。スマートフォンが消音のとき、アラームは鳴りません。',
  disableBatteryOptimizationMessage: 'アラームを確実に鳴らすには、Quorelをバックグラウンドで実行する必要があります。',
  scheduleExactAlarmsMessage: '正確な時刻にアラームを設定するには、許可が必要です。',
  youHaveNotRegistered:
    'アラームはバックアップされていません。\n\n電話番号を使って登録すると、バックアップして別のスマートフォンに復元できます。',
  updatedAppAvailable: 'アプリの新しいバージョンがあります。',
  installPendingAppUpdate: 'アプリの最新の更新がダウンロードされ、インストールの準備ができました。',
  deletePastAlarmsNotificationMessage: '非アクティブなアラームを削除すると、再利用できます。',

  // Their buttons
  allow: '許可',
  enableCriticalAlerts: '「重大な通知」を有効にする',
  enableAlarmNotificationChannel: '有効にする',
  enableBackgroundAppRefresh: '有効にする',
  registerNow: '今すぐ登録',
  install: 'インストール',
  viewImpactedGroups: 'グループ',
  viewImpactedAlarms: 'アラーム',
  impactedGroups: '影響を受けるグループ：',
  impactedAlarms: '影響を受けるアラーム：',
};
