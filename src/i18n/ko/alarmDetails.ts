import type { alarmDetailsTexts as english } from '../en/alarmDetails.ts';
import type { Translated } from '../TextTable.ts';

export const alarmDetailsTexts: Translated<typeof english> = {
  date: '날짜',
  time: '시간',
  timeForBuddy: '버디 시간',
  timeForYou: '내 알림 시간',
  title: '제목',
  endDate: '알람 종료일',
  cascadingAlarmInterval: '참가자 알림 간격',
  changeParanthesis: '(변경)',

  participants: '참가자',
  creator: '크리에이터',
  recipient: '수신자',
  notAlerted: '(제외됨)',
  personNotInContacts: '이 사람은 Quorel 연락처에 없습니다.',
  chat: '채팅',

  alarmDone: '알람을 완료했습니다',
  alarmSkipped: '알람을 건너뛰었습니다',
  markAlarmDoneInAdvance: "알람을 미리 '완료'로 표시하시겠습니까?",
  skipAlarmInAdvance: '알람을 미리 건너뛰시겠습니까?',
  stillRingGroupAlarmAfterConfirmingInAdvance:
    '그룹 알람을 미리 확인하고 있습니다. 알람 시간에도 알림을 받으시겠습니까?',
  undo: '실행 취소',
  dismiss: '닫기',
  remove: '제거',
  changeSnoozeDuration: '시간 변경',
  stopSnooze: '스누즈 중지',
  enableAlarm: '알람 활성화',
  disableAlarm: '알람 비활성화',
  acceptAlarm: '알람 수락',
  rejectAlarm: '알람 거절',
  alarmCurrentlyRejected: '이 알람은 현재 거절된 상태입니다',

  viewAlarmHistory: '알람 기록 보기',
  alarmFeedbackHeader:
    '문제를 찾기 위해 이 알람의 정보 일부를 보냅니다. 알람 이름, 메모, 참가자와 같은 개인 데이터는 공유되지 않습니다.',

  calendar: '캘린더',
  durationOfEvent: '일정 길이',
  noCalendarsFound: '기기에 캘린더가 없습니다.',
  alarmSavedToCalendar: '알람을 캘린더에 저장했습니다.',
};
