import type { choosingPeopleTexts as english } from '../en/choosingPeople.ts';
import type { Translated } from '../TextTable.ts';

export const choosingPeopleTexts: Translated<typeof english> = {
  // Who can be chosen
  addFromPhoneBook: 'アドレス帳から招待',
  addManualContact: '手動で招待',
  giveAccess: 'アクセスを許可',
  inviteFriendsToInstallQuorel:
    '連絡先とは、アラームの参加者として追加できる人のことです。連絡先は次の方法で招待できます：\n\n1. アドレス帳から招待する\n\n2. 名前と番号を入力して手動で招待する\n\n相手が登録したら、左上の「更新」をタップしてQuorelの連絡先を再読み込みしてください。',
  noContactsWithAppInstalled: '連絡先にQuorelを使っている人はいません。',
  noGroupsCreated: 'まだグループを作成していません。',
  selectMembers: 'メンバーを選択',

  // Participants of an alarm
  selectParticipantsForPersonalAlarm: 'パーソナルアラームの見守り役になってくれるグループまたは人を選択してください。',
  selectParticipantsForGroupAlarm: 'グループの予定に参加するグループまたは人を選択してください。',
  selectedGroupUnselected:
    '参加者には、グループまたは連絡先のどちらかを選択できます。先に選択したグループの選択は解除されます。続行しますか？',
  selectedContactsUnselected:
    '参加者には、グループまたは連絡先のどちらかを選択できます。先に選択した連絡先の選択は解除されます。続行しますか？',
  removeFromSelection: '{{name}} を選択から外す',
  noMembers: 'メンバーなし',

  // Their order
  reorderParticipantsScreenDescription: '参加者には、表示されている順番に通知されます。',
  changeGroupMemberConfigTextForCascadingAlarm: 'アクティブな参加者には、表示されている順番に通知されます。',
  changeGroupMemberConfigTextForSimultaneousAlarm: 'アクティブな参加者にのみ通知されます。',
  useAsDefaultGroupConfiguration: '今後のアラームにも適用',
  active: 'アクティブ',
  moveUp: '{{name}} を上に移動',
  moveDown: '{{name}} を下に移動',

  // A new contact
  newContactInfo:
    '連絡先の名前と電話番号を入力してください。\n\n連絡先に追加できるのは、Quorelに登録しているユーザーだけです。それ以外の人にはSMSで招待が届きます。「設定」タブでQuorelを共有して招待することもできます。',
  contactName: '連絡先の名前',
  enterNameForContact: '連絡先の名前を入力',
  pickCountryForContact: '連絡先の国',
  contactMobileNumber: '連絡先の電話番号',
  enterMobileNumberForContact: '連絡先の電話番号を入力',
  addingContact: '連絡先の追加',

  // A new group
  enterNameAndUploadPhotoForGroup: '下に名前を入力してください。グループの写真も追加できます',
  enterNameForGroup: 'グループの名前を入力',
  members: 'メンバー',
  addAtLeastOneMemberToGroup: 'グループに1人以上のメンバーを追加してください',
  addingGroup: 'グループの追加。',
  noLongerYourContact: '{{name}} はもうQuorelの連絡先にいません。',
};
