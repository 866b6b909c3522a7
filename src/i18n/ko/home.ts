import type { homeTexts as english } from '../en/home.ts';
import type { Translated } from '../TextTable.ts';

export const homeTexts: Translated<typeof english> = {
  initializing: '초기화하는 중',
  tryAgain: '다시 시도',
  alarms: '알람',
  checklists: '할 일',
  contacts: '연락처',
  notificationsTab: '알림',
  settings: '설정',
  back: '뒤로',
  search: '검색',
  clearSearch: '지우기',
  refresh: '새로 고침',
  more: '더 보기',
  createNewChecklist: '새 할 일 목록',

  // Above the alarm list
  alarmsAreMuted: '현재 모든 알람이 음소거되어 있습니다. 해제하려면 탭하세요.',
  yourAlarmsMayNotRingTapToFix: '알람이 울리지 않을 수 있습니다. 해결하려면 탭하세요.',
  setNotificationsStyle: '알림 스타일 설정',
  setNotificationsStyleToDetailed: "알림 스타일을 '상세히'로 설정",
  setBannerStyle: '배너 스타일 설정',
  setBannerStyleToPersistent: "배너 스타일을 '지속적으로'로 설정",

  // The menu of the alarm list
  switchToListView: '목록 보기로 전환',
  switchToSummaryView: '요약 보기로 전환',
  muteAlarms: '알람 음소거',
  unmuteAlarms: '알람 음소거 해제',
  viewRecentlyDeletedAlarms: '최근 삭제된 알람 보기',
  alarmsHaveBeenMuted: '알람이 음소거되었습니다. 음소거를 해제할 때까지 울리지 않습니다.',
  alarmsHaveBeenUnmuted: '알람 음소거가 해제되었습니다. 설정한 대로 울립니다.',

  // After an update, a journey or a long absence
  summaryView: '요약 보기를 사용해 보시겠습니까?',
  summaryViewDescription:
    '날짜와 카테고리별로 정리된 알람을 보세요.\n\n오른쪽 위의 ⋮ 버튼으로 목록 보기로 돌아갈 수 있습니다.',
  deviceRestartRequired: '앱을 다시 시작해야 함',
  timezoneMismatchDetected:
    '마지막으로 Quorel을 사용했을 때와 다른 시간대에 있는 것 같습니다.\n\n새 시간대에 맞출 수 있도록 Quorel을 다시 시작해 주세요.',
  restartApp: '앱 다시 시작',
  userInactiveTitle: '다시 오신 것을 환영합니다!',
  userInactiveMessage: '한동안 알람을 설정하지 않으셨습니다. 알람을 만드시겠습니까?',
  createAlarm: '알람 만들기',

  // On an iPhone, once
  criticalAlertsMessageTitle: '무음일 때도 알람 울리기',
  criticalAlertsMessageDescription:
    'Quorel은 iPhone의 중요 알림을 사용하여 휴대폰이 무음일 때도 알람을 울릴 수 있습니다.\n\n모든 알람에 사용하시겠습니까?\n\n알람별로 소리 설정에서 사용할 수도 있습니다.',
  enableCriticalAlertsForAllAlarms: '예, 모든 알람에 사용합니다',
  selectivelyEnableCriticalAlerts: '아니요, 선택하여 사용합니다',

  // An alarm from somebody else
  respond: '응답해 주세요',
  today: '오늘',
  on: '',
  onWeekdays: '평일',
  onWeekends: '주말',
  createNewAlarmCategory: '오른쪽 아래의 + 버튼을 탭하여 새 카테고리를 만드세요',
  editAlarmCategoryTitle: '카테고리 편집',
  newAlarmCategoryNamePlaceholder: '이름을 지정하세요',
  color: '색상',
  setValidName: '올바른 이름을 설정하세요',
};
