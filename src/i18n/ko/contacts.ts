import type { contactsTexts as english } from '../en/contacts.ts';
import type { Translated } from '../TextTable.ts';

export const contactsTexts: Translated<typeof english> = {
  // The list
  phoneNumberRequiredContactListHeaderText:
    '연락처는 알람에 참가자로 추가할 수 있는 사람입니다.\n\nQuorel을 사용하는 연락처를 보려면 전화번호로 등록해 주세요.',
  quorelRequiresAccessToContacts:
    '연락처는 알람에 참가자로 추가할 수 있는 사람입니다.\n\n접근을 허용하여 전화번호부에서 가져오거나 이름과 전화번호로 추가할 수 있습니다.',
  addContact: '연락처 추가',
  fetchingContacts: 'Quorel을 사용하는 연락처를 확인하는 중',
  over100Contacts: '다른 연락처 100명 이상',
  dontSeeAllYourContacts: '연락처가 모두 보이지 않습니까?',
  groupsMovedToContactsScreen:
    "그룹이 이 탭으로 통합되었습니다. 위쪽의 '내 그룹'에서 찾을 수 있습니다. 새 그룹을 만들려면 오른쪽 아래의 '+' 버튼을 탭하세요.",

  // One contact
  quorelContact: '직접 추가함',
  phoneContact: '휴대폰 연락처에서 추가함',
  mobileNumber: '전화번호',
  groupsInCommon: '공통 그룹',
  deleteContact: '연락처 제거',
  confirmDeleteContact: '이 사람을 알람에 추가할 수 없게 됩니다.',
  confirmBlockContactTitle: '연락처 차단 확인',
  confirmUnblockContactTitle: '연락처 차단 해제 확인',
  deletingContact: '연락처를 제거하는 중',
  editingContact: '연락처를 편집하는 중',

  // Invitations
  invite: '초대',
  inviteAgain: '다시 초대',
};
