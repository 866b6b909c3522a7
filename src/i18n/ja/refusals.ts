import type { refusalsTexts as english } from '../en/refusals.ts';
import type { Translated } from '../TextTable.ts';

export const refusalsTexts: Translated<typeof english> = {
  requestNotValid: 'リクエストが有効でないか、有効期限が切れています。',
  unexpectedFailure: 'サーバーで処理できませんでした。後でもう一度お試しください。',
  unknownRelease: 'サーバーがこのバージョンのアプリに対応していません。',
  nobodySignedIn: 'ログインしていません。',
  otherUserSignedIn: '別のユーザーがログインしています。',
  enoughForToday: '今日の上限に達しました。明日もう一度お試しください。',

  // Phone numbers and the codes that prove them
  numberNotValid: 'この電話番号は有効ではありません。',
  numberNotProven: 'この番号はコードで確認する必要があります。',
  numberTaken: 'この番号にはすでにアカウントがあります。',
  numberIsOwn: 'これはあなた自身の電話番号です。',
  numberNotReached: 'この番号の電話につながりません。',
  accountHasNumber: '電話番号を設定できるのは、電話番号のないアカウントだけです。',
  codeUnderway: 'この番号には少し前にコードを送信しました。',
  codeWrong: 'コードが正しくありません。',
  codeGone: 'このコードはもう無効です。新しいコードをリクエストしてください。',
  tooManyCodes: 'コードのリクエストが多すぎます。明日もう一度お試しください。',

  // People, groups and alarms
  notYourContact: 'あなたが追加した連絡先ではありません。',
  noLongerUsesQuorel: '{{name}} はもうQuorelを使っていません。',
  cannotJoinGroup: '{{name}} をこのグループに追加できません。',
  notInGroup: 'あなたはこのグループに入っていません。',
  groupIsFull: 'グループのメンバーは最大{{count}} 人です。',
  onlyAdminsRemoveMembers: 'メンバーを削除できるのは管理者だけです。',
  notInAlarm: 'あなたはこのアラームに参加していません。',

  mailNotSent: 'メールを送信できませんでした。',
};
