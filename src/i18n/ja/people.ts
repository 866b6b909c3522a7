import type { peopleTexts as english } from '../en/people.ts';
import type { Translated } from '../TextTable.ts';

export const peopleTexts: Translated<typeof english> = {
  accessToContactsPermissionRequiredAndroid:
    'Quorelにはスマートフォンの連絡先へのアクセスが許可されていません。\n\nアクセスを許可すると、スマートフォンの連絡先のうちQuorelを使っている人が、Quorelの連絡先として表示されます。その人たちはアラームの参加者として追加できます。「アクセスを許可」をタップし、「権限」を選択して、「連絡先」を有効にしてください。\n\nQuorelに連絡先を手動で追加することもできます。',
  accessToContactsPermissionRequiredIos:
    'Quorelにはスマートフォンの連絡先へのアクセスが許可されていません。\n\nアクセスを許可すると、スマートフォンの連絡先のうちQuorelを使っている人が、Quorelの連絡先として表示されます。その人たちはアラームの参加者として追加できます。「アクセスを許可」をタップし、「連絡先」を有効にしてください。\n\nQuorelに連絡先を手動で追加することもできます。',
  addingMembers: 'メンバーの追加。',
  addNewMembersToExistingAlarms:
    'このグループには次のアラームがあります：\n\n{{alarmNames}}\n\n新しいメンバーをこれらのアラームに追加しますか？',
  admin: '管理者',
  alarmsInCommon: '共通のアラーム',
  alertContact: 'すぐに通知：{{name}}',
  alertGroup: 'すぐに通知：{{name}}',
  allowed: '許可',
  atleastOneMemberShouldBeActive: 'アクティブな参加者が1人以上必要です。',
  blockContact: '連絡先をブロック',
  blockingContact: '{{name}} をブロック中。',
  cantAddContactToAlarmBecauseBlocked:
    '{{name}} をブロックしています。アラームの参加者として追加するには、ブロックを解除してください。',
  cantAddContactToGroupBecauseBlocked:
    '{{name}} をブロックしています。グループのメンバーとして追加するには、ブロックを解除してください。',
  cantAddNewContact: '新しい連絡先を追加できない',
  cantAddNewGroup: '新しいグループを追加できない',
  cantAddPhoneContactPermissionDenied:
    'Quorelにはスマートフォンの連絡先へのアクセスが許可されていません。連絡先へのアクセスを許可してください。',
  cantBlockContact: '連絡先をブロックできない',
  cantDeleteContact: '連絡先を削除できない',
  cantEditContact: '連絡先を編集できない',
  cantEditContactMobileNumber:
    '電話番号は編集できません。番号を変更するには、連絡先を削除してもう一度追加してください。',
  cantEditGroup: 'グループを編集できない',
  cantLoadEarlierMessages: '以前のメッセージを読み込みできない',
  cantMoveMemberDown: '{{name}} を下に移動できない',
  cantMoveMemberUp: '{{name}} を上に移動できない',
  cantPostMessageToPastAlarm: '非アクティブなアラームにはメッセージを投稿できない',
  cantReloadContacts: '連絡先を再読み込みできない',
  cantSaveGroup: 'グループを保存できない',
  cantSelectContact: '連絡先を選択できない',
  cantSendMessage: 'メッセージを送信できない',
  cantUnblockContact: '連絡先のブロックを解除できない',
  cantUpdateGroupDefaulConfigWhenOffline:
    'デバイスがオフラインのため、変更したグループの設定は今後のアラームに適用されません。',
  changeGroupMemberStateText: {
    zero: '"{{groupName}}"グループのアラームが作成されたとき、あなたに通知できるメンバーを変更します。\n\n許可したメンバーがアラームを作成した場合にのみ、あなたに通知されます。',
    one: '"{{groupName}}"グループのアラームが作成されたとき、{{memberName}} に通知できるメンバーを変更します。\n\n許可したメンバーがアラームを作成した場合にのみ、{{memberName}} に通知されます。',
  },
  changeMemberState: '{{memberName}} に通知できる人を変更',
  changeYourGroupState: 'あなたに通知できる人を変更',
  checkInvalidCountryCode:
    '国番号{{countryCode}} は無効です。国番号が複数ある場合は、該当する国番号だけを残すように編集してください。',
  checkInvalidPhoneNumber: '入力された番号{{mobileNumber}} は無効のようです。',
  confirmBlockContact: '{{name}} からのアラームを受け取らなくなります。続行しますか？',
  confirmDeleteContactTitle: '{{name}} を削除しますか？',
  confirmUnblockContact:
    '{{name}} のブロックを解除すると、ブロックされていたこの人からのアラームも復元されます。続行しますか？',
  contactAdded: '{{name}} をアラームの参加者として追加できるようになりました。',
  contactInvited: '{{name}} にQuorelへの招待をSMSで送信しました。',
  contactNotRegistered:
    '{{contactName}} はまだQuorelをインストールしていません。インストールして電話番号で登録すると、アラームに追加できるようになります。',
  contactsPendingInvitation: { one: '保留中の招待1件', other: '保留中の招待{{count}} 件' },
  createAlarmWithContact: '{{name}} とのアラームを作成',
  createAlarmWithGroup: '{{name}} とのアラームを作成',
  createGroup: 'グループを作成',
  currentlyTypingUsers: {
    one: '{{currentlyTypingUsers}} が入力中...',
    other: '{{currentlyTypingUsers}} の皆さんが入力中...',
  },
  groupLeft: 'グループ{{groupName}} を退会しました。',
  groupName: 'グループ：{{name}}',
  instantAlarmMovedToFabNotice:
    'すぐに誰かに通知するには、画面右下の「+」ボタンをタップしてください。上部のアイコンは今後のバージョンでなくなります。',
  inviteContactMessage:
    '{{contactName}} さん、こんにちは。Quorelを使って、私のアラームやリマインダーに参加してもらえませんか。アプリはこちらからダウンロードできます：{{downloadLink}} この番号で登録して、一緒にアラームを使いましょう。',
  lastActive: '最終アクティブ：{{timestamp}}',
  lastContactsSyncedAt: '最終同期：{{dateString}}',
  invitedContactJoined: '{{name}} がQuorelを使い始めました。',
  leaveGroup: 'グループを退会',
  leaveGroupAlert:
    'グループを退会すると、次のアラームに影響があります：\n\n{{alarmNames}}\n\nそれでもグループを退会しますか？',
  leaveGroupConfirm: 'このグループを退会しますか？',
  leavingGroup: 'グループの退会。',
  loadEarlierMessages: '以前のメッセージを読み込む',
  memberChangedPhoneNumber:
    '{{memberName}} の電話番号が変わりました。今後もアラームに追加できるように、アドレス帳を更新してください。',
  memberDeletedAccount:
    '{{memberName}} がアカウントを削除しました。あなたのアラームやグループの一部に影響がある可能性があります。',
  memberDstChanged: {
    zero: '{{memberName}} の地域で夏時間が終わりました。関連するアラームを更新しました。',
    one: '{{memberName}} の地域で夏時間が始まりました。関連するアラームを更新しました。',
  },
  memberIsFirstParticpant: '{{name}} は最初の参加者です。',
  memberIsLastParticpant: '{{name}} は最後の参加者です。',
  memberLeftGroup:
    '{{memberName}} がグループ{{groupName}} を退会しました。あなたのアラームの一部に影響がある可能性があります。',
  memberMovedToADifferentTimezone:
    '{{memberName}} が別の時間帯に移動しました。あなたのアラームの一部に影響がある可能性があります。',
  memberRemovedFromGroup:
    '{{memberName}} がグループ{{groupName}} から削除されました。あなたのアラームの一部に影響がある可能性があります。',
  membersAddedToGroup: {
    one: '{{memberNames}} がグループ{{groupName}} に追加されました。',
    other: '{{memberNames}} がグループ{{groupName}} に追加されました。',
  },
  memberWithEmailAlreadyAdded: 'このメールアドレスのメンバーはすでに追加されています。',
  memberWithPhoneNumberAlreadyAdded: 'この電話番号のメンバーはすでに追加されています。',
  messagesForAlarm: '{{name}} のメッセージ',
  newAlarmWith: '新しいアラーム：{{name}}',
  newGroupWith: '{{name}} との新しいグループ',
  noContactsWeb: {
    one: 'Quorelを使っている連絡先が見つかりませんでした。連絡先へのアクセスが許可されていないか、連絡先にQuorelを使っている人がいません。連絡先はモバイルアプリから同期できます。\n\nQuorelを使っている連絡先をアラームに追加すると、アプリをさまざまな方法で活用できます',
    other: 'アラームに連絡先を追加するには、モバイルアプリで登録してください。',
  },
  noGroupsWeb: {
    one: 'まだグループを作成していません。',
    other: 'グループを作成してアラームに追加するには、モバイルアプリで登録してください。',
  },
  notice: 'お知らせ',
  numMembersInGroup: 'メンバー：{{count}}',
  noOtherContactsFound: 'アドレス帳の連絡先は全員Quorelを使っています。',
  otherContacts: { one: 'その他の連絡先1人', other: 'その他の連絡先{{count}} 人' },
  participantMovedToPosition: '{{name}} を{{count}} 番目に移動しました。',
  phoneContactsNotSyncedPermissionDenied:
    'Quorelにはスマートフォンの連絡先へのアクセスが許可されていません。スマートフォンの連絡先は同期されません。',
  phoneNumberRequiredGroupListHeaderText:
    'グループとは、Quorelの連絡先の集まりです。グループを使うと、その人たちとのアラームをすばやく作成できます。\n\nQuorelを使っている連絡先を見つけるには、電話番号を使って登録してください。見つかった人をグループに追加できます。',
  quorelContacts: { one: 'Quorelの連絡先1人', other: 'Quorelの連絡先{{count}} 人' },
  quorelRequiresAccessToContactsSelectScreen:
    'Quorelには連絡先へのアクセスが許可されていません。この機能を使うには、連絡先へのアクセスを許可してください。',
  removeGroup: 'グループを削除',
  removeGroupMemberAlert:
    'メンバーを削除すると、次のアラームに影響があります：\n\n{{alarmNames}}\n\nそれでもメンバーを削除しますか？',
  removeMember: '{{memberName}} を削除',
  removeMemberFromGroup: '{{name}} をこのグループから削除しますか？',
  removingMember: 'メンバーの削除。',
  selectedGroupDescription: {
    zero: '{{numActiveMembers}} 名の参加者',
    one: 'アクティブ{{numActiveMembers}} 名、非アクティブ{{numInactiveMembers}} 名の参加者',
    other: 'アクティブ{{numActiveMembers}} 名、非アクティブ{{numInactiveMembers}} 名の参加者',
  },
  sendMessageNotAllowedForPastAlarms: '非アクティブなアラームにはメッセージを送信できません。',
  specifyNameForContact: '連絡先の名前は必須です',
  specifyNameForGroup: 'グループの名前は必須です。',
  specifyValidPhoneNumberForContact: '有効な電話番号が必要です',
  typeYourMessage: 'メッセージを入力',
  unableToAddGroup: 'グループを追加できません。{{error}}',
  unableToAddMembers: 'メンバーを追加できません。{{error}}',
  unableToBlockContact: '連絡先をブロックできません。{{error}}',
  unableToEditGroup: 'グループを編集できません。{{error}}',
  unableToEditGroupName: 'グループ情報を更新できません。しばらくしてからもう一度お試しください。',
  unableToLeaveGroup: 'グループを退会できません。{{error}}',
  unableToRemoveGroup: 'グループを削除できません。{{error}}',
  unableToRemoveMember: 'メンバーを削除できません。{{error}}',
  unableToUnblockContact: '連絡先のブロックを解除できません。{{error}}',
  unableToUploadGroupAvatar: '現在、グループの画像をアップロードできません。後でもう一度お試しください',
  unblockContact: '連絡先のブロックを解除',
  unblockingContact: '{{name}} のブロックを解除し、アラームを復元中。',
  updatingGroupName: 'グループ情報の更新。',
  viewingAlarmsInCommon: '{{name}} と共通のアラーム',
  viewingGroupsInCommon: '{{contactName}} と共通のグループ',
  viewMember: '{{memberName}} を表示',
  whyCreateNewGroup:
    'グループとは、アラームの参加者として追加できる連絡先の集まりです。\n\nまだグループを作成していません。',
  youLeftGroup: 'グループ{{groupName}} を退会しました。あなたのアラームの一部に影響がある可能性があります。',
  youRemovedFromGroup: 'グループ{{groupName}} から削除されました。あなたのアラームの一部に影響がある可能性があります。',
  yourGroups: 'あなたのグループ',
};
