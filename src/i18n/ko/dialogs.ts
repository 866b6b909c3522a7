import type { dialogsTexts as english } from '../en/dialogs.ts';
import type { Translated } from '../TextTable.ts';

export const dialogsTexts: Translated<typeof english> = {
  ok: '확인',
  cancel: '취소',
  delete: '삭제',
  select: '선택',
  name: '이름',
  save: '저장',
  next: '다음',
  changesAreLost: '저장하지 않은 변경 사항이 있습니다.\n\n나가기 전에 저장하시겠습니까?',
  edit: '편집',
  update: '업데이트',
  continue: '계속',
  notNow: '나중에',
  goBack: '돌아가기',
  register: '등록',
  resend: '다시 보내기',
  invited: '초대됨',
  warning: '경고',
  alreadyDone: '완료',
  changeRefused:
    "'{{name}}'의 변경 사항이 받아들여지지 않아 다른 사람에게 보이지 않습니다. 확인하고 다시 시도해 주세요.",

  // Times and durations
  chooseHours: '시간 선택',
  chooseMins: '분 선택',
  changeHours: '시간 변경',
  chooseSnoozeInterval: '다시 알림까지',
  chooseDifferentDuration: '다른 시간 선택',

  noActionItems: '처리할 항목이 없습니다.',
  entityAlarm: '알람',
  entityGroup: '그룹',
  entityContact: '연락처',

  // Permissions
  openSettings: '설정 열기',
  enableNotification: '사용',
  quorelRequiresAccessToAudioFilesPermission:
    '일부 알람이 휴대폰의 음악을 벨소리로 사용하고 있습니다. 선택한 벨소리로 알람을 울리려면 기기의 오디오 파일 접근 권한을 허용해 주세요.',
  quorelRequiresAccessToContactsPermission:
    'Quorel은 연락처 접근 권한을 요청합니다. 이 정보는 Quorel을 사용하는 연락처를 찾기 위해 서버로 전송됩니다. 찾은 사용자는 알람에 참가자로 추가할 수 있습니다.',
  autoDetectVerificationCode:
    '문자 메시지를 볼 수 있도록 허용하면 Quorel이 인증 코드를 자동으로 인식하여 등록이 간편해집니다.',

  // What needs a phone number
  phoneNumberRequiredParticipantsHeaderText:
    '참가자는 이 알람을 대신 챙겨 주는 사람입니다. 알람을 놓치면 참가자에게 알림이 갑니다.\n\n이 기능과 앱의 다른 멋진 기능을 사용하려면 전화번호로 등록해 주세요.',
  phoneNumberRequiredGroupAlarmHeaderText:
    '그룹 알람으로 여러 사람에게 알림을 설정할 수 있습니다.\n\n이 기능과 앱의 다른 멋진 기능을 사용하려면 전화번호로 등록해 주세요.',
  phoneNumberRequiredBuddyAlarmHeaderText:
    '버디 알람으로 친구와 가족에게 할 일을 알려 주는 알람을 설정할 수 있습니다.\n\n이 기능과 앱의 다른 멋진 기능을 사용하려면 전화번호로 등록해 주세요.',
};
