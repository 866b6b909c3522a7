import type { choosingPeopleTexts as english } from '../en/choosingPeople.ts';
import type { Translated } from '../TextTable.ts';

export const choosingPeopleTexts: Translated<typeof english> = {
  // Who can be chosen
  addFromPhoneBook: 'Пригласить из адресной книги',
  addManualContact: 'Пригласить вручную',
  giveAccess: 'Разрешить доступ',
  inviteFriendsToInstallQuorel:
    'Контакты — это люди, которых можно добавлять участниками в свои сигналы. Их можно пригласить:\n\n1. Из адресной книги\n\n2. Вручную, указав имя и номер.\n\nКогда они зарегистрируются, нажмите "Обновить" слева вверху, чтобы загрузить контакты Quorel заново.',
  noContactsWithAppInstalled: 'Никто из ваших контактов не пользуется Quorel.',
  noGroupsCreated: 'Вы ещё не создали ни одной группы.',
  selectMembers: 'Выберите участников',

  // Participants of an alarm
  selectParticipantsForPersonalAlarm: 'Выберите группу или людей, которые подстрахуют вас в личном сигнале.',
  selectParticipantsForGroupAlarm: 'Выберите группу или людей для общего дела.',
  selectedGroupUnselected:
    'Участниками могут быть либо группа, либо отдельные контакты. Выбор группы будет снят. Продолжить?',
  selectedContactsUnselected:
    'Участниками могут быть либо группа, либо отдельные контакты. Выбор контактов будет снят. Продолжить?',
  removeFromSelection: 'Убрать: {{name}}',
  noMembers: 'Нет участников',

  // Their order
  reorderParticipantsScreenDescription: 'Участники получат оповещения в показанном порядке.',
  changeGroupMemberConfigTextForCascadingAlarm: 'Активные участники получат оповещения в показанном порядке.',
  changeGroupMemberConfigTextForSimultaneousAlarm: 'Оповещения получат только активные участники.',
  useAsDefaultGroupConfiguration: 'Применять к будущим сигналам',
  active: 'Активные',
  moveUp: 'Переместить выше: {{name}}',
  moveDown: 'Переместить ниже: {{name}}',

  // A new contact
  newContactInfo:
    'Пожалуйста, укажите имя и номер телефона контакта.\n\nДобавить можно только зарегистрированных пользователей Quorel. Остальные получат приглашение по SMS. Приглашать людей можно и на вкладке "Настройки", поделившись приложением Quorel.',
  contactName: 'Имя контакта',
  enterNameForContact: 'Введите имя контакта',
  pickCountryForContact: 'Страна контакта',
  contactMobileNumber: 'Номер телефона контакта',
  enterMobileNumberForContact: 'Введите номер телефона',
  addingContact: 'Добавляем контакт',

  // A new group
  enterNameAndUploadPhotoForGroup: 'Введите название и при желании добавьте фото группы',
  enterNameForGroup: 'Введите название группы',
  members: 'Члены',
  addAtLeastOneMemberToGroup: 'Добавьте в группу хотя бы одного участника',
  addingGroup: 'Добавляем группу.',
  noLongerYourContact: '{{name}} больше нет в ваших контактах Quorel.',
};
