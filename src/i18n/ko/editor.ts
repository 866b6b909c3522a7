import type { editorTexts as english } from '../en/editor.ts';
import type { Translated } from '../TextTable.ts';

export const editorTexts: Translated<typeof english> = {
  defaultPersonalAlarmName: '개인 알림',
  defaultGroupAlarmName: '그룹 이벤트',
  defaultRecipientAlarmName: '버디 알람',

  // Choosing what kind of alarm to make
  myself: '나',
  group: '그룹',
  someoneElse: '다른 사람',
  whatsThis: '이것은 무엇입니까?',
  recipientAlarmDescription:
    "버디 알람은 다른 사람, 즉 '버디'를 위해 알람을 설정할 때 사용하세요. 버디가 알람을 놓치면 알려 줄 수 있도록 알림을 받고, 버디가 완료로 표시할 때도 알림을 받습니다. 알람은 만든 사람의 시간대로 만들어집니다.",

  // Fields of the form
  timezone: '시간대',
  deviceTimezone: '기기 시간대',
  alarmCategory: '알람 카테고리',
  backups: '대신 챙겨 줄 사람',
  remindMeAfter: '나에게 알림',
  preReminderGroupHelperText:
    '이 사전 알림은 나에게만 울립니다. 다른 참가자는 알람을 받은 후 각자 사전 알림을 설정할 수 있습니다.',
  speakAlarmTitle: '제목 읽어 주기',
  initializingTts: '음성 변환을 준비하는 중',
  specifyTimezoneForAlarmMessage:
    '어디에 있든 항상 한 장소의 시간에 맞춰 알람을 울리려면 시간대를 선택하세요. 선택하지 않으면 기기의 시간대에 맞춰 울립니다.',
  noAlertRecipientIntervalDescription: '알림을 받지 않습니다.',

  // Repetition
  moreOptions: '더 많은 옵션...',
  everySunday: '매주 일요일',
  everyMonday: '매주 월요일',
  everyTuesday: '매주 화요일',
  everyWednesday: '매주 수요일',
  everyThursday: '매주 목요일',
  everyFriday: '매주 금요일',
  everySaturday: '매주 토요일',

  // End of a repetition
  chooseAlarmEndDate: '알람 종료일 선택',
  noEndDate: '종료일 없음',
  next7Days: '오늘부터 7일',
  next30Days: '오늘부터 30일',
  next12Months: '오늘부터 12개월',
  next10Years: '오늘부터 10년',
  chooseDate: '날짜 선택...',

  alarmRepetitionAdjustedBasedOnNewDate: '새 날짜에 맞춰 알람 반복이 업데이트되었습니다.',
  alarmRingMessageForSpecificYear: '이 알람은 윤년에만 울립니다. 계속하시겠습니까?',

  // Why an alarm can't be saved
  noOccurrenceForThisAlarmAsPerEndDate: '이 종료일로는 알람이 한 번도 울리지 않습니다.',
  selectAtLeastOneParticipantForGroupAlarm: '알람에 참가자를 한 명 이상 추가하세요',
  selectRecipientForRecipientAlarm: '알람의 수신자를 선택하세요',

  // Quick reminder
  remindMeIn: '알림까지 남은 시간',
  quickReminderTitle: '제목 (선택 사항)',

  // Instant alarm
  send: '보내기',
  activeParticipants: '활성 참가자',

  // Notes and photo
  editNotes: '메모 편집',
  enterNotesForAlarm: '알람 메모를 입력하세요',
  notesTooLong: '메모가 너무 길어서 저장할 수 없습니다. 약 {{percent}}% 줄여 주세요.',
  hideKeyboard: '키보드 표시 또는 숨기기',
  bold: '굵게',
  italic: '기울임꼴',
  underline: '밑줄',
  bulletList: '글머리 기호 목록',
  numberedList: '번호 목록',
  alarmPhotoFeatureTitle: '알람 사진',
  alarmPhotoFeatureDescription:
    '이 기능으로 약, 작업 방법, 물건 등의 사진을 알람에 추가하여 한눈에 알아볼 수 있습니다. 사진은 알람이 울릴 때 표시됩니다.',

  // After the save
  quorelUserTip: '알고 계셨습니까?',
};
