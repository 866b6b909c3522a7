import type { peopleTexts as english } from '../en/people.ts';
import type { Translated } from '../TextTable.ts';

export const peopleTexts: Translated<typeof english> = {
  accessToContactsPermissionRequiredAndroid:
    'У Quorel нет разрешения на доступ к контактам телефона.\n\nКогда вы разрешите доступ, люди из ваших контактов, которые пользуются Quorel, появятся среди контактов Quorel. Их можно добавлять участниками в сигналы. Нажмите "Разрешить доступ", выберите "Разрешения" и включите "Контакты".\n\nВы также можете добавлять контакты в Quorel вручную.',
  accessToContactsPermissionRequiredIos:
    'У Quorel нет разрешения на доступ к контактам телефона.\n\nКогда вы разрешите доступ, люди из ваших контактов, которые пользуются Quorel, появятся среди контактов Quorel. Их можно добавлять участниками в сигналы. Нажмите "Разрешить доступ" и включите "Контакты".\n\nВы также можете добавлять контакты в Quorel вручную.',
  addingMembers: 'Добавляем участников.',
  addNewMembersToExistingAlarms:
    'У вас есть сигналы с этой группой:\n\n{{alarmNames}}\n    \nДобавить в них новых участников?',
  admin: 'Админ',
  alarmsInCommon: 'Общие сигналы',
  alertContact: 'Оповестить: {{name}}',
  alertGroup: 'Оповестить: {{name}}',
  allowed: 'Разрешено',
  atleastOneMemberShouldBeActive: 'Хотя бы один участник должен быть активным.',
  blockContact: 'Заблокировать контакт',
  blockingContact: 'Блокируем: {{name}}.',
  cantAddContactToAlarmBecauseBlocked:
    'Вы заблокировали контакт {{name}}. Разблокируйте его, чтобы добавить участником сигнала.',
  cantAddContactToGroupBecauseBlocked: 'Вы заблокировали контакт {{name}}. Разблокируйте его, чтобы добавить в группу.',
  cantAddNewContact: 'Невозможно добавить контакт',
  cantAddNewGroup: 'Невозможно добавить группу',
  cantAddPhoneContactPermissionDenied:
    'У Quorel нет разрешения на доступ к контактам телефона. Разрешите доступ к контактам.',
  cantBlockContact: 'Невозможно заблокировать контакт',
  cantDeleteContact: 'Невозможно удалить контакт',
  cantEditContact: 'Невозможно изменить контакт',
  cantEditContactMobileNumber:
    'Номер телефона изменить нельзя. Чтобы указать другой номер, удалите контакт и добавьте его снова.',
  cantEditGroup: 'Невозможно изменить группу',
  cantLoadEarlierMessages: 'Невозможно загрузить более ранние сообщения',
  cantMoveMemberDown: 'Невозможно переместить ниже: {{name}}',
  cantMoveMemberUp: 'Невозможно переместить выше: {{name}}',
  cantPostMessageToPastAlarm: 'Невозможно написать в чат неактивного сигнала',
  cantReloadContacts: 'Невозможно обновить контакты',
  cantSaveGroup: 'Невозможно сохранить группу',
  cantSelectContact: 'Невозможно выбрать контакт',
  cantSendMessage: 'Невозможно отправить сообщение',
  cantUnblockContact: 'Невозможно разблокировать контакт',
  cantUpdateGroupDefaulConfigWhenOffline:
    'Изменённые настройки группы не будут применяться к будущим сигналам: устройство не в сети.',
  changeGroupMemberStateText: {
    zero: 'Выберите, кто из участников может оповещать вас, создавая сигнал для группы "{{groupName}}".\n\nВы получите оповещение, только если сигнал создан разрешённым участником.',
    one: 'Выберите, чьи сигналы для группы "{{groupName}}" получает {{memberName}}.\n\n{{memberName}} получит оповещение, только если сигнал создан разрешённым участником.',
  },
  changeMemberState: 'Чьи сигналы получает {{memberName}}',
  changeYourGroupState: 'Чьи сигналы вы получаете',
  checkInvalidCountryCode:
    'Указан неверный код страны: {{countryCode}}. Если кодов несколько, оставьте в поле только нужный.',
  checkInvalidPhoneNumber: 'Похоже, вы ввели неверный номер: {{mobileNumber}}.',
  confirmBlockContact: '{{name}} больше не сможет отправлять вам сигналы. Продолжить?',
  confirmDeleteContactTitle: 'Удалить контакт {{name}}?',
  confirmUnblockContact: 'Если разблокировать контакт {{name}}, его заблокированные сигналы тоже вернутся. Продолжить?',
  contactAdded: 'Отлично! Теперь {{name}} может быть участником ваших сигналов.',
  contactInvited: '{{name}} получит SMS с приглашением в Quorel.',
  contactNotRegistered:
    '{{contactName}} ещё не пользуется Quorel. Вы сможете добавить этот контакт в сигналы после его регистрации с номером телефона.',
  contactsPendingInvitation: { one: '1 приглашение без ответа', other: 'приглашений без ответа: {{count}}' },
  createAlarmWithContact: 'Создать сигнал: {{name}}',
  createAlarmWithGroup: 'Создать сигнал: {{name}}',
  createGroup: 'Создать группу',
  currentlyTypingUsers: { one: '{{currentlyTypingUsers}} печатает...', other: '{{currentlyTypingUsers}} печатают...' },
  groupLeft: 'Вы вышли из группы {{groupName}}.',
  groupName: 'Группа: {{name}}',
  instantAlarmMovedToFabNotice:
    'Чтобы сразу кого-то оповестить, нажмите кнопку "+" справа внизу. Значок вверху исчезнет в одной из следующих версий.',
  inviteContactMessage:
    'Привет, {{contactName}}! Хочу добавить тебя в свои сигналы и напоминания в Quorel. Скачай приложение: {{downloadLink}}. Зарегистрируйся с этим номером, и будем делиться сигналами.',
  lastActive: 'Последняя активность: {{timestamp}}',
  lastContactsSyncedAt: 'Последняя синхронизация: {{dateString}}',
  leaveGroup: 'Выйти из группы',
  leaveGroupAlert:
    'Если вы выйдете из группы, это затронет следующие сигналы:\n\n{{alarmNames}}\n\nВсё равно выйти из группы?',
  leaveGroupConfirm: 'Выйти из этой группы?',
  leavingGroup: 'Выходим из группы.',
  loadEarlierMessages: 'Загрузить более ранние сообщения',
  memberChangedPhoneNumber:
    '{{memberName}}: новый номер телефона. Обновите адресную книгу, чтобы и дальше добавлять этот контакт в свои сигналы.',
  memberDeletedAccount: '{{memberName}}: аккаунт удалён. Это могло затронуть некоторые ваши сигналы и группы.',
  memberDstChanged: {
    zero: '{{memberName}}: летнее время закончилось. Соответствующие сигналы обновлены.',
    one: '{{memberName}}: началось летнее время. Соответствующие сигналы обновлены.',
  },
  memberIsFirstParticpant: '{{name}} уже на первом месте.',
  memberIsLastParticpant: '{{name}} уже на последнем месте.',
  memberLeftGroup: '{{memberName}} больше не в группе {{groupName}}. Это могло затронуть некоторые ваши сигналы.',
  memberMovedToADifferentTimezone:
    '{{memberName}} теперь в другом часовом поясе. Это могло затронуть некоторые ваши сигналы.',
  memberRemovedFromGroup:
    'Из группы {{groupName}} удалён участник: {{memberName}}. Это могло затронуть некоторые ваши сигналы.',
  membersAddedToGroup: {
    one: '{{memberNames}} теперь в группе {{groupName}}.',
    other: '{{memberNames}} теперь в группе {{groupName}}.',
  },
  memberWithEmailAlreadyAdded: 'Участник с этим адресом эл. почты уже добавлен.',
  memberWithPhoneNumberAlreadyAdded: 'Участник с этим номером телефона уже добавлен.',
  messagesForAlarm: 'Сообщения: {{name}}',
  newAlarmWith: 'Новый сигнал: {{name}}',
  newGroupWith: 'Новая группа: {{name}}',
  noContactsWeb: {
    one: 'Мы не нашли контактов, которые пользуются Quorel. Либо у нас нет доступа к вашим контактам, либо никто из них не пользуется Quorel. Контакты можно синхронизировать в мобильном приложении.\n\nДобавляйте контакты Quorel в свои сигналы, чтобы получить от приложения больше пользы',
    other: 'Пожалуйста, зарегистрируйтесь в мобильном приложении, чтобы добавлять контакты в свои сигналы.',
  },
  noGroupsWeb: {
    one: 'Вы ещё не создали ни одной группы.',
    other: 'Пожалуйста, зарегистрируйтесь в мобильном приложении, чтобы создавать группы и добавлять их в сигналы.',
  },
  notice: 'Обратите внимание',
  numMembersInGroup: 'Члены: {{count}}',
  noOtherContactsFound: 'Все контакты из вашей адресной книги пользуются Quorel.',
  otherContacts: { one: '1 другой контакт', other: 'другие контакты: {{count}}' },
  participantMovedToPosition: '{{name}} теперь на месте {{count}}.',
  phoneContactsNotSyncedPermissionDenied:
    'У Quorel нет разрешения на доступ к контактам телефона. Они не будут синхронизироваться.',
  phoneNumberRequiredGroupListHeaderText:
    'Группа — это несколько контактов Quorel, с которыми можно быстро создавать сигналы.\n\nПожалуйста, зарегистрируйтесь с номером телефона, чтобы найти контакты, которые пользуются Quorel. Их можно добавлять в группы.',
  quorelContacts: { one: '1 контакт Quorel', other: 'Контакты Quorel: {{count}}' },
  quorelRequiresAccessToContactsSelectScreen:
    'У Quorel нет разрешения на доступ к контактам. Пожалуйста, разрешите доступ, если хотите использовать эту возможность.',
  removeGroup: 'Удалить группу',
  removeGroupMemberAlert:
    'Если удалить участника, это затронет следующие сигналы:\n\n{{alarmNames}}\n\nВсё равно удалить участника?',
  removeMember: 'Удалить: {{memberName}}',
  removeMemberFromGroup: 'Удалить из этой группы: {{name}}?',
  removingMember: 'Удаляем участника.',
  selectedGroupDescription: {
    zero: 'Участников: {{numActiveMembers}}',
    one: 'Участников: активных {{numActiveMembers}}, неактивных {{numInactiveMembers}}',
    other: 'Участников: активных {{numActiveMembers}}, неактивных {{numInactiveMembers}}',
  },
  sendMessageNotAllowedForPastAlarms: 'В чат неактивных сигналов нельзя отправлять сообщения.',
  specifyNameForContact: 'Укажите имя контакта',
  specifyNameForGroup: 'Укажите название группы.',
  specifyValidPhoneNumberForContact: 'Укажите действительный номер телефона',
  typeYourMessage: 'Введите сообщение',
  unableToAddGroup: 'Невозможно добавить группу. {{error}}',
  unableToAddMembers: 'Невозможно добавить участников. {{error}}',
  unableToBlockContact: 'Невозможно заблокировать контакт. {{error}}',
  unableToEditGroup: 'Невозможно изменить группу. {{error}}',
  unableToEditGroupName: 'Невозможно обновить сведения о группе. Пожалуйста, повторите попытку позже.',
  unableToLeaveGroup: 'Невозможно выйти из группы. {{error}}',
  unableToRemoveGroup: 'Невозможно удалить группу. {{error}}',
  unableToRemoveMember: 'Невозможно удалить участника. {{error}}',
  unableToUnblockContact: 'Невозможно разблокировать контакт. {{error}}',
  unableToUploadGroupAvatar: 'Сейчас невозможно загрузить фото группы. Пожалуйста, повторите попытку позже',
  unblockContact: 'Разблокировать контакт',
  unblockingContact: 'Разблокируем контакт {{name}} и восстанавливаем сигналы.',
  updatingGroupName: 'Обновляем сведения о группе.',
  viewingAlarmsInCommon: 'Общие сигналы: {{name}}',
  viewingGroupsInCommon: 'Общие группы: {{contactName}}',
  viewMember: 'Посмотреть: {{memberName}}',
  whyCreateNewGroup:
    'Группы — это наборы контактов, которые можно добавлять участниками в свои сигналы.\n\nВы ещё не создали ни одной группы.',
  youLeftGroup: 'Вы вышли из группы {{groupName}}. Это могло затронуть некоторые ваши сигналы.',
  youRemovedFromGroup: 'Вас удалили из группы {{groupName}}. Это могло затронуть некоторые ваши сигналы.',
  yourGroups: 'Ваши группы',
};
