import type { contactsTexts as english } from '../en/contacts.ts';
import type { Translated } from '../TextTable.ts';

export const contactsTexts: Translated<typeof english> = {
  // The list
  phoneNumberRequiredContactListHeaderText:
    '連絡先とは、アラームの参加者として追加できる人のことです。\n\nQuorelを使っている連絡先を表示するには、電話番号を使って登録してください。',
  quorelRequiresAccessToContacts:
    '連絡先とは、アラームの参加者として追加できる人のことです。\n\n電話帳へのアクセスを許可して取り込むか、名前と電話番号を入力して追加できます。',
  addContact: '連絡先を追加',
  fetchingContacts: 'Quorelを使っている連絡先を確認中',
  over100Contacts: 'その他100人以上の連絡先',
  dontSeeAllYourContacts: '連絡先が一部表示されませんか？',
  groupsMovedToContactsScreen:
    'グループはこのタブに統合されました。上部の「あなたのグループ」にあります。新しいグループを作成するには、右下の「+」ボタンをタップしてください。',

  // One contact
  quorelContact: '手動で追加',
  phoneContact: 'スマートフォンの連絡先から追加',
  mobileNumber: '電話番号',
  groupsInCommon: '共通のグループ',
  deleteContact: '連絡先を削除',
  confirmDeleteContact: 'この人をアラームに追加できなくなります。',
  confirmBlockContactTitle: '連絡先のブロックの確認',
  confirmUnblockContactTitle: '連絡先のブロック解除の確認',
  deletingContact: '連絡先の削除',
  editingContact: '連絡先の編集',

  // Invitations
  invite: '招待',
  inviteAgain: 'もう一度招待',
};
