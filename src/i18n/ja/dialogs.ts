import type { dialogsTexts as english } from '../en/dialogs.ts';
import type { Translated } from '../TextTable.ts';

export const dialogsTexts: Translated<typeof english> = {
  ok: 'OK',
  cancel: 'キャンセル',
  delete: '削除',
  select: '選択',
  name: '名前',
  save: '保存',
  next: '次へ',
  changesAreLost: '保存していない変更があります。\n\n終了する前に保存しますか？',
  edit: '編集',
  update: '更新',
  continue: '続行',
  notNow: '今はしない',
  goBack: '戻る',
  register: '登録',
  resend: '再送信',
  invited: '招待済み',
  warning: '警告',
  alreadyDone: '完了',
  changeRefused: '"{{name}}"の変更は受け付けられず、他の人には表示されません。内容を確認して、もう一度お試しください。',

  // Times and durations
  chooseHours: '時間を選択',
  chooseMins: '分を選択',
  changeHours: '時間を変更',
  chooseSnoozeInterval: '再通知までの時間',
  chooseDifferentDuration: '別の時間を選択',

  noActionItems: '操作が必要な項目はありません。',
  entityAlarm: 'アラーム',
  entityGroup: 'グループ',
  entityContact: '連絡先',

  // Permissions
  openSettings: '設定を開く',
  enableNotification: '有効にする',
  quorelRequiresAccessToAudioFilesPermission:
    '一部のアラームの着信音に、スマートフォンの音楽が使われています。選択した着信音でアラームを鳴らすには、デバイスの音声ファイルへのアクセスを許可してください。',
  quorelRequiresAccessToContactsPermission:
    'Quorelは連絡先へのアクセスの許可を求めます。この情報は、Quorelを使っている連絡先を見つけるためにサーバーに送信されます。見つかったユーザーは、アラームの参加者として追加できます。',
  autoDetectVerificationCode:
    'SMSメッセージの表示をQuorelに許可すると、確認コードが自動的に検出され、登録が簡単になります。',

  // What needs a phone number
  phoneNumberRequiredParticipantsHeaderText:
    '参加者は、このアラームの見守り役です。あなたがアラームに気づかなかったときに、参加者に通知されます。\n\nこの機能やその他の便利な機能を使うには、電話番号を使って登録してください。',
  phoneNumberRequiredGroupAlarmHeaderText:
    'グループアラームを使うと、グループの人たちにリマインダーを設定できます。\n\nこの機能やその他の便利な機能を使うには、電話番号を使って登録してください。',
  phoneNumberRequiredBuddyAlarmHeaderText:
    '仲間アラームを使うと、友だちや家族がすべきことを忘れないように、アラームを設定できます。\n\nこの機能やその他の便利な機能を使うには、電話番号を使って登録してください。',
};
