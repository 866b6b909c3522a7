import type { alarmListTexts as english } from '../en/alarmList.ts';
import type { Translated } from '../TextTable.ts';

export const alarmListTexts: Translated<typeof english> = {
  noUpcomingAlarms: '곧 울릴 알람이 없습니다',
  showMore: '더 보기',
  retrievingAlarmsFromServer: '서버에서 알람을 가져오는 중...',
  tapToGetStarted: "시작하려면 '+'를 탭하세요.",
  quickAlarm: '빠른 알림',

  noParticipants: '참가자 없음',
  noAlertForBuddyAlarm: '이 알람에 대한 알림을 받지 않도록 선택하셨습니다.',
  responsePending: '당신의 응답은?',
  confirmAcceptAlarm: '알람을 수락하시겠습니까?',
  noAlarmDateSetForAlarm: '이 알람에는 종료일이 설정되어 있지 않습니다.',
  change: '변경',

  firstTimeManagementQuote: "'잃어버린 시간은 결코 다시 찾을 수 없다.'",
  firstTimeManagementQuoteAuthor: 'Benjamin Franklin',
  secondTimeManagementQuote: "'사람은 미룰 수 있어도 시간은 미루지 않는다.'",
  secondTimeManagementQuoteAuthor: 'Benjamin Franklin',
  thirdTimeManagementQuote: "'1분 늦는 것보다 세 시간 빠른 것이 낫다.'",
  thirdTimeManagementQuoteAuthor: 'William Shakespeare',
  fourthTimeManagementQuote: "'우리에게 시간이 짧은 것이 아니라, 우리가 많은 시간을 낭비하는 것이다.'",
  fourthTimeManagementQuoteAuthor: 'Seneca',
  fifthTimeManagementQuote: "'시간은 사람이 쓸 수 있는 가장 값진 것이다.'",
  fifthTimeManagementQuoteAuthor: 'Theophrastus',
  sixthTimeManagementQuote: "'만 년을 살 것처럼 행동하지 마라.'",
  sixthTimeManagementQuoteAuthor: 'Marcus Aurelius',
  hideHourlyAlarms: '매시간 알람 숨기기',
  noAlarmsForThisDay: '이 날에는 알람이 없습니다',
  showHourlyAlarms: '매시간 알람 표시',
  selectADate: '알람을 보려면 날짜를 선택하세요',
};
