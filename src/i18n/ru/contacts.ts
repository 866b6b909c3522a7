import type { contactsTexts as english } from '../en/contacts.ts';
import type { Translated } from '../TextTable.ts';

export const contactsTexts: Translated<typeof english> = {
  // The list
  phoneNumberRequiredContactListHeaderText:
    'Контакты — это люди, которых можно добавлять участниками в свои сигналы.\n\nПожалуйста, зарегистрируйтесь с номером телефона, чтобы увидеть, кто из ваших контактов пользуется Quorel.',
  quorelRequiresAccessToContacts:
    'Контакты — это люди, которых можно добавлять участниками в свои сигналы.\n\nВы можете загрузить их из телефонной книги, разрешив к ней доступ, или добавить по имени и номеру телефона.',
  addContact: 'Добавить контакт',
  fetchingContacts: 'Проверяем, кто из контактов пользуется Quorel',
  over100Contacts: 'Более 100 других контактов',
  dontSeeAllYourContacts: 'Видны не все контакты?',
  groupsMovedToContactsScreen:
    'Группы теперь на этой вкладке. Вы найдёте их вверху, в разделе "Ваши группы". Чтобы создать новую группу, нажмите кнопку "+" справа внизу.',

  // One contact
  quorelContact: 'Добавлен вручную',
  phoneContact: 'Добавлен из телефонной книги',
  mobileNumber: 'Номер телефона',
  groupsInCommon: 'Общие группы',
  deleteContact: 'Удалить контакт',
  confirmDeleteContact: 'Вы не сможете добавлять этого человека в свои сигналы.',
  confirmBlockContactTitle: 'Заблокировать контакт?',
  confirmUnblockContactTitle: 'Разблокировать контакт?',
  deletingContact: 'Удаляем контакт',
  editingContact: 'Изменяем контакт',

  // Invitations
  invite: 'Пригласите',
  inviteAgain: 'Пригласить снова',
};
