import type { choosingPeopleTexts as english } from '../en/choosingPeople.ts';
import type { Translated } from '../TextTable.ts';

export const choosingPeopleTexts: Translated<typeof english> = {
  // Who can be chosen
  addFromPhoneBook: '주소록에서 초대',
  addManualContact: '직접 초대',
  giveAccess: '접근 허용',
  inviteFriendsToInstallQuorel:
    "연락처는 알람에 참가자로 추가할 수 있는 사람입니다. 다음 방법으로 연락처를 초대할 수 있습니다:\n\n1. 주소록에서 초대하기\n\n2. 이름과 번호를 직접 입력하기\n\n초대한 사람이 등록하면 왼쪽 위의 '새로 고침'을 탭하여 Quorel 연락처를 다시 불러오세요.",
  noContactsWithAppInstalled: '연락처에 Quorel을 사용하는 사람이 없습니다.',
  noGroupsCreated: '아직 만든 그룹이 없습니다.',
  selectMembers: '멤버 선택',

  // Participants of an alarm
  selectParticipantsForPersonalAlarm: '개인 알람을 대신 챙겨 줄 그룹이나 사람을 선택하세요.',
  selectParticipantsForGroupAlarm: '함께할 그룹이나 사람을 선택하세요.',
  selectedGroupUnselected:
    '참가자로 그룹이나 연락처 중 하나만 선택할 수 있습니다. 이전에 선택한 그룹은 선택 해제됩니다. 계속하시겠습니까?',
  selectedContactsUnselected:
    '참가자로 그룹이나 연락처 중 하나만 선택할 수 있습니다. 이전에 선택한 연락처는 선택 해제됩니다. 계속하시겠습니까?',
  removeFromSelection: '{{name}} 제거',
  noMembers: '멤버 없음',

  // Their order
  reorderParticipantsScreenDescription: '표시된 순서대로 참가자에게 알립니다.',
  changeGroupMemberConfigTextForCascadingAlarm: '활성 참가자에게 표시된 순서대로 알립니다.',
  changeGroupMemberConfigTextForSimultaneousAlarm: '활성 참가자에게만 알립니다.',
  useAsDefaultGroupConfiguration: '앞으로의 알람에 적용',
  active: '활성',
  moveUp: '{{name}} 위로 이동',
  moveDown: '{{name}} 아래로 이동',

  // A new contact
  newContactInfo:
    "연락처의 이름과 전화번호를 입력해 주세요.\n\n등록된 Quorel 사용자만 연락처로 추가할 수 있습니다. 다른 사람은 문자 메시지로 초대됩니다. '설정' 탭에서 Quorel을 공유하여 초대할 수도 있습니다.",
  contactName: '연락처 이름',
  enterNameForContact: '연락처 이름을 입력하세요',
  pickCountryForContact: '연락처 국가',
  contactMobileNumber: '연락처 전화번호',
  enterMobileNumberForContact: '연락처 전화번호를 입력하세요',
  addingContact: '연락처를 추가하는 중',

  // A new group
  enterNameAndUploadPhotoForGroup: '아래에 이름을 입력하세요. 그룹 사진은 선택 사항입니다',
  enterNameForGroup: '그룹 이름을 입력하세요',
  members: '회원',
  addAtLeastOneMemberToGroup: '그룹에 멤버를 한 명 이상 추가하세요',
  addingGroup: '그룹을 추가하는 중입니다.',
  noLongerYourContact: '{{name}} 님은 더 이상 Quorel 연락처에 없습니다.',
};
