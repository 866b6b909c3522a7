import type { alarmsTexts as english } from '../en/alarms.ts';
import type { Translated } from '../TextTable.ts';

export const alarmsTexts: Translated<typeof english> = {
  // Titles of the editors
  newAlarm: '새 알람',
  editAlarm: '알람 편집',
  newPersonalAlarm: '새 개인 알람',
  editPersonalAlarm: '개인 알람 편집',
  newGroupAlarm: '새 그룹 알람',
  editGroupAlarm: '그룹 알람 편집',
  newRecipientAlarm: '새 버디 알람',
  editRecipientAlarm: '버디 알람 편집',

  // What can be done with an alarm from a list
  markAlarmDone: '알람을 완료로 표시',
  skipAlarm: '알람 건너뛰기',
  confirmGroupAlarm: '참가 확인',
  declineGroupAlarm: '참가 거절',
  snoozeAlarm: '알람 스누즈',
  duplicateAlarm: '알람 복제',
  deleteAlarmQuickAction: '알람 삭제',
  addPreReminder: '사전 알림 추가',
  changeAlarmCategory: '알람 카테고리 변경',
  shareAlarm: '알람 공유',
  deleteAlarm: '알람을 삭제하시겠습니까?',
  sharedAlarm: '공유 알람 편집',
  confirmRejectAlarm: '알람을 거절하시겠습니까?',
  confirmDisableAlarm: '알람을 비활성화하시겠습니까?',
  confirmDisableGroupAlarm: '그룹 알람을 비활성화하면 다른 참가자의 알람도 비활성화됩니다. 계속하시겠습니까?',

  // Too many alarms
  alarmLimitReached: '알람 한도 도달',
  deletePastAlarms: '비활성 알람 삭제',
  deleteInactiveAlarms: '비활성 알람 삭제',
  deletePastAlarmsTitle: '다음보다 오래된 비활성 알람 삭제',
  aWeek: '1주',
  aMonth: '1개월',
  allInactiveAlarms: '모든 비활성 알람',

  // The summary of the alarm list
  nextFiveAlarms: '다음 5개 알람',
  missed: '부재중',
  categories: '카테고리',
  newAlarmCategoryTitle: '새 카테고리',

  // Some of the alarms
  viewingAlarmsDueToday: '오늘 알람 보는 중',
  noAlarmsDueToday: '오늘은 알람이 없습니다',
  viewingAlarmsDueTomorrow: '내일 알람 보는 중',
  noAlarmsDueTomorrow: '내일은 알람이 없습니다',
  viewingAllAlarms: '모든 알람 보는 중',
  viewingExpiredAlarms: '만료된 알람 보는 중',
  noExpiredAlarms: '만료된 알람이 없습니다',
  viewingAlertIncidents: '인시던트 보는 중',
  noAlertIncidents: '인시던트 없음',
  viewingRecentlyDeletedAlarms: '최근 삭제된 알람 보는 중',
  noRecentlyDeletedAlarms: '최근 삭제된 알람이 없습니다',
  markAlarmsAsComplete: '알람을 완료로 표시',
  markAlarmsAsCompleteExplanation:
    "한 번만 울리는 알람은 완료로 표시되고 '비활성' 알람에 나타납니다.\n\n반복 알람은 완료로 표시되고 다음 회차로 넘어갑니다.",
  markedAlarmsAsComplete: {
    one: '1개의 알람을 완료로 표시했습니다.',
    other: '{{count}} 개의 알람을 완료로 표시했습니다.',
  },

  // What can be done with a category
  editAlarmCategory: '카테고리 편집',
  deleteAlarmCategory: '카테고리 삭제',
  editAlarmCategoryColor: '색상 편집',
  hideCategory: '카테고리 숨기기',
  unhideCategory: '카테고리 숨기기 해제',
  enableAllAlarms: '모든 알람 활성화',
  disableAllAlarms: '모든 알람 비활성화',
  deleteAllAlarms: '모든 알람 삭제',
  deleteCategoryAlertTitle: '카테고리를 삭제하시겠습니까?',
  hideCategoryAlertTitle: '카테고리를 숨기시겠습니까?',
  enableAllAlarmsInCategory: '이 카테고리의 모든 알람을 활성화하시겠습니까?',
  disableAllAlarmsInCategory: '이 카테고리의 모든 알람을 비활성화하시겠습니까?',

  // Durations
  enterDuration: '시간',
  chooseDuration: '시간을 탭하세요. 여러 번 탭할 수 있습니다.',
  resetDuration: '초기화',
  preReminder: '사전 알림',
  helperTextForPreReminder: '사전 알림을 제거하려면 위쪽의 초기화 버튼을 탭하세요.',
  specifySnoozeDuration: '스누즈 시간 지정',
  specifySnoozeUnit: '스누즈 단위 지정',
  snoozeUnit: '단위',
  snoozeUnitMinutes: '분',
  snoozeUnitHours: '시간',
  snoozeUnitDays: '일',
  selectMinutes: '분 선택',
  selectHours: '시간 선택',
  selectDays: '일 선택',

  // Further texts, by key
  addedAlarmFromVoiceCommand: '{{dateString}} 에 울리는 {{alarmName}} 알람을 추가했습니다',
  addedTimerFromVoiceCommand: '{{duration}} 타이머를 추가했습니다',
  ageOutInactiveAlarmsMessage:
    '60일 넘게 비활성 상태인 알람이 {{count}} 개 있습니다. 비활성 알람이 많으면 앱 성능에 영향을 줄 수 있습니다.\n\n이 알람을 삭제하시겠습니까?',
  alarmByCategories: '{{name}} 알람',
  alarmCategoryDeleteAllAlarmsPrompt: {
    one: '이 카테고리에 1개의 알람이 있습니다. 삭제하시겠습니까?\n\n참가자로 추가된 알람은 삭제되지 않습니다.',
    other:
      '이 카테고리에 {{count}} 개의 알람이 있습니다. 삭제하시겠습니까?\n\n참가자로 추가된 알람은 삭제되지 않습니다.',
  },
  alarmCategorySummary: {
    zero: '{{alarmsSummary}}',
    one: '{{alarmsSummary}}, 부재중 {{count}}',
    other: '{{alarmsSummary}}, 부재중 {{count}}',
  },
  alarmCategoryWithSameNameExists: '같은 이름의 카테고리가 이미 있습니다. 다른 이름을 지정해 주세요.',
  alarmCurrentlyDisabled: '이 알람은 현재 비활성화되어 있습니다',
  alarmDateShouldBeBiggerThanAlarmStartDate: '알람 종료일은 알람 시작일보다 뒤여야 합니다.',
  restoreDeletedAlarms: '삭제된 알람 복원',
  deleteAlarmAlert:
    "삭제된 알람은 알람 목록 메뉴의 '최근 삭제된 알람 보기'에서 찾을 수 있습니다. 30일 동안 보관됩니다.",
  adjustingAlarmsAfterTimezoneChange: '다른 시간대로 이동한 것이 감지되었습니다. 알람을 조정하고 있습니다.',
  alarmDoesntExist: '알람이 존재하지 않습니다.',
  alarmDoesntHaveNextDate: '알람에 유효한 다음 날짜가 없습니다.',
  alarmDurationAndroid: '지금부터 {{durationString}} 후에 알람이 울립니다.',
  alarmDurationIos: '지금부터 {{durationString}} 후에 알람이 울립니다.',
  othersNotToldYet: '다른 사람들에게는 인터넷에 다시 연결된 후에 전달됩니다.',
  alarmEndDateSetOnAlarm: '알람 종료일이 {{endDateString}} 로 설정되었습니다.',
  alarmExistsWithDeepLinkMessage: '이 링크로 만든 알람이 이미 휴대폰에 있습니다.',
  alarmExistsWithDeepLinkTitle: '중복 알람',
  alarmLinkRelativeToTimezone: '받는 사람의 시간대로 알람 만들기',
  alarmNotFound: '알람을 찾을 수 없음',
  alarmNotFoundMessage:
    "이 알람은 최근에 삭제되었을 수 있습니다. 이 알람의 알림을 더 이상 받지 않으려면 '제거'를 탭하세요.",
  alarmOverAllowedLimit: {
    zero: '\n알람 한도인 {{limit}} 개에 도달했습니다.\n\n기존 알람을 삭제하거나 다시 사용해 주세요.',
    one: '알람 한도인 {{limit}} 개에 도달했습니다.\n\n삭제하거나 다시 사용할 수 있는 비활성 알람이 1개 있습니다.',
    other:
      '알람 한도인 {{limit}} 개에 도달했습니다.\n\n삭제하거나 다시 사용할 수 있는 비활성 알람이 {{count}} 개 있습니다.',
  },
  alarmTitleForGoogleVoiceTimerCommand: '{{durationString}} 알림',
  alarmSubscribers: '알람 팔로워',
  allAlarmsAlreadyDisabled: '이 카테고리의 모든 알람이 이미 비활성화되어 있습니다.',
  allAlarmsAlreadyEnabled: '이 카테고리의 모든 알람이 이미 활성화되어 있습니다.',
  alreadySharedAlarmDescription: {
    zero: '이 알람의 팔로워가 없습니다.\n\n링크로 더 많은 사람과 이 알람을 공유할 수 있습니다. 링크를 탭하면 그 사람의 휴대폰에 이 알람의 사본이 만들어집니다.',
    one: '{{count}} 명이 이 알람을 팔로우하고 있습니다.\n\n링크로 더 많은 사람과 이 알람을 공유할 수 있습니다. 링크를 탭하면 그 사람의 휴대폰에 이 알람의 사본이 만들어집니다.',
    other:
      '{{count}} 명이 이 알람을 팔로우하고 있습니다.\n\n링크로 더 많은 사람과 이 알람을 공유할 수 있습니다. 링크를 탭하면 그 사람의 휴대폰에 이 알람의 사본이 만들어집니다.',
  },
  cannotDuplicateAlarm: '알람을 복제할 수 없음',
  cannotMapRepeatTypeInTheDeviceCalendar:
    "알람의 '반복' 설정이 캘린더에서 지원되지 않아 '캘린더로 내보내기'를 할 수 없습니다.",
  cantDeletePastAlarmsInBulk: '비활성 알람 일괄 삭제 불가',
  cantExportToCalendar: '캘린더로 내보내기 불가',
  cantRestoreAlarm: '알람을 복원할 수 없음',
  cantRestoreInstantAlarmMessage:
    '인스턴트 알람은 복원할 수 없습니다. 필요하면 이 알람의 채팅과 다른 정보를 볼 수 있습니다. 이 알람은 삭제하고 30일이 지나면 영구적으로 제거됩니다.',
  cantSaveAlarm: '알람을 저장할 수 없음',
  checklistTasks: '{{name}}',
  confirmDeleteTask: '{{taskName}} 을(를) 삭제하시겠습니까?',
  createdAlarmFromDeepLinkMessage: "{{alarmDate}} {{alarmTime}} 에 '{{alarmName}}' 알람이 울립니다",
  createdAlarmFromDeepLinkTitle: '모두 준비되었습니다!',
  createdRepeatingAlarmFromDeepLinkMessage: {
    zero: "{{repetitionString}} '{{alarmName}}' 알람이 울립니다",
    one: "{{alarmDate}} {{alarmTime}} 부터 {{repetitionString}} '{{alarmName}}' 알람이 울립니다",
  },
  creatingLink: '링크를 만드는 중입니다.',
  creatorTimeForBuddyAlarm: '{{timeString}} ({{remindMeAfter}})',
  deepLinkNoLongerValidMessage: '알람이 만들어지지 않았습니다. 오래된 링크이거나 잘못된 링크일 수 있습니다.',
  deepLinkNoLongerValidTitle: '이런!',
  defaultInstantAlarmTitleForContact: '{{creatorName}} 님의 알림',
  defaultInstantAlarmTitleForGroup: '{{creatorName}} 님의 {{groupName}} 알림',
  deleteCategoryAlertMessage: {
    zero: '',
    one: '이 카테고리에 1개의 알람이 있습니다. 이 카테고리를 삭제하면 그 알람의 카테고리가 초기화됩니다.',
    other: '이 카테고리에 {{count}} 개의 알람이 있습니다. 이 카테고리를 삭제하면 그 알람들의 카테고리가 초기화됩니다.',
  },
  deleteSubscribedAlarm: '예, 삭제합니다',
  deletedOnDate: '{{alarmDate}} 에 삭제됨',
  deletePastAlarmsOption: {
    zero: '{{option}} (알람 0개)',
    one: '{{option}} (알람 1개)',
    other: '{{option}} (알람 {{count}} 개)',
  },
  disabledAlarm: '비활성화된 알람 {{name}}',
  disabledAlarmsCount: { one: '1개의 알람이 비활성화되었습니다.', other: '{{count}} 알람을 비활성화합니다.' },
  editAlarmCategoryColorTitle: '{{name}} 색상 편집',
  editingPublishedAlarm: {
    one: '이전에 링크로 공유한 알람을 편집하고 있습니다. 현재 {{count}} 명이 이 알람을 팔로우하고 있습니다.\n\n이 알람을 편집하면 팔로워에게 변경 사항이 통지됩니다.',
    other:
      '이전에 링크로 공유한 알람을 편집하고 있습니다. 현재 {{count}} 명이 이 알람을 팔로우하고 있습니다.\n\n이 알람을 편집하면 팔로워에게 변경 사항이 통지됩니다.',
  },
  editingSubscribedAlarm:
    '{{creatorName}} 님의 이 알람을 팔로우하고 있습니다. 알람을 편집하면 더 이상 이 알람의 업데이트를 받을 수 없습니다.',
  enabledAlarmsCount: { one: '1개의 알람이 활성화되었습니다.', other: '{{count}} 알람을 활성화합니다.' },
  enabledAndNotEnabledAlarmsCount: {
    one: '1개의 알람이 활성화되었습니다. 앞으로 울릴 날이 없는 알람은 비활성화 상태로 유지됩니다.',
    other: '{{count}} 알람을 활성화합니다. 앞으로 울릴 날이 없는 알람은 비활성화 상태로 유지됩니다.',
  },
  eventExportedFromQuorel: "'{{dateString}} {{timeString}} 에 Quorel에서 내보냈습니다.'",
  eventWillEndAt: '일정은 {{timeString}} 에 끝납니다.',
  groupAlarmDescription:
    '그룹 알람은 나들이, 파티 등 함께하는 일정에 사용하세요. 모든 참가자에게 같은 시간에 알람이 울리고, 참가자는 참가 여부를 확인할 수 있습니다.',
  groupAlarmsFeatureDescription:
    '그룹 알람은 나들이, 파티 등 함께하는 일정에 사용하세요. 모든 참가자에게 같은 시간에 알람이 울리고, 참가자는 참가 여부를 확인할 수 있습니다.',
  groupAlarmWillRingAtSameTime: '모든 참가자에게 {{timeString}} 에 알람이 울립니다.',
  hideCategoryAlertMessage: {
    zero: '앞으로 이 카테고리를 사용할 수 없습니다.',
    one: '이 카테고리에 1개의 알람이 있습니다. 이 카테고리를 숨기면 그 알람의 카테고리가 초기화됩니다.\n\n앞으로 이 카테고리를 사용할 수 없습니다.',
    other:
      '이 카테고리에 {{count}} 개의 알람이 있습니다. 이 카테고리를 숨기면 그 알람들의 카테고리가 초기화됩니다.\n\n앞으로 이 카테고리를 사용할 수 없습니다.',
  },
  ignoreSubscribedAlarm: '아니요, 무시합니다',
  joinedGroupAlarmFromDeepLinkMessage: "{{alarmDate}} {{alarmTime}} 에 '{{alarmName}}' 알람이 울립니다",
  joinedRepeatingGroupAlarmFromDeepLinkMessage: {
    zero: "{{repetitionString}} '{{alarmName}}' 알람이 울립니다",
    one: "{{alarmDate}} {{alarmTime}} 부터 {{repetitionString}} '{{alarmName}}' 알람이 울립니다",
  },
  joinGroupAlarmDeepLinkDescription: '{{dateString}} 의 그룹 일정에 참가하려면 이 링크를 탭하세요',
  nMorePastAlarms: { one: '비활성 알람 1개 더', other: '비활성 알람 {{count}} 개 더' },
  noNotificationsScheduledAlarmInPast: '알람 시간이 이미 지났습니다. 예정된 알림이 없습니다.',
  nParticipants: { one: '다른 참가자 1명', other: '다른 참가자 {{count}} 명' },
  nPeopleFollowingAlarm: {
    zero: '이 알람의 팔로워가 없습니다.',
    one: '{{count}} 명이 이 알람을 팔로우하고 있습니다.',
    other: '{{count}} 명이 이 알람을 팔로우하고 있습니다.',
  },
  numAlarms: { zero: '알람 없음', one: '알람 {{count}} 개', other: '알람 {{count}} 개' },
  numTasks: { zero: '할 일 없음', one: '할 일 1개', other: '할 일 {{count}} 개' },
  numTasksWithCompleted: {
    one: '할 일 1개, {{completed}} 개 완료',
    other: '할 일 {{count}} 개, {{completed}} 개 완료',
  },
  otherSubscribersCount: { one: '연락처에 없는 팔로워 1명 더', other: '연락처에 없는 팔로워 {{count}} 명 더' },
  personalAlarmDescription:
    '개인 알람은 기상, 약 복용 등 내 할 일에 사용하세요. 원하면 참가자를 추가할 수 있습니다. 알람을 놓치면 참가자에게 알림이 가므로 참가자가 알려 줄 수 있습니다. 알람을 완료로 표시할 때도 참가자에게 통지됩니다.',
  personalAlarmsFeatureDescription:
    '개인 알람은 기상, 약 복용 등 내 할 일에 사용하세요. 원하면 참가자를 추가할 수 있습니다. 알람을 놓치면 참가자에게 알림이 가므로 참가자가 알려 줄 수 있습니다. 알람을 완료로 표시할 때도 참가자에게 통지됩니다.',
  preReminderShortAlert: '{{duration}} 전 사전 알림',
  preReminderTitle: '{{date}} 에 {{alarmName}}',
  preReminderWillRingAt: '이 알람에는 사전 알림이 있습니다.\n{{timeString}} 에 울립니다.',
  quickAlarmName: {
    zero: '{{minutes}} 분 알림',
    one: '{{hours}} 시간 알림',
    other: '{{hours}} 시간 {{minutes}} 분 알림',
  },
  quickAlarmWillRingAt: '알람이 {{timeString}} 에 울립니다.',
  recentlyDeletedAlarmFooterText: '이 알람은 {{alarmDate}} 에 삭제되었습니다',
  respondToOneTimeAlarm: {
    zero: '{{alarmCreatorName}} 님의 {{alarmName}} 알람 수신자로 추가되었습니다. {{alarmDateString}} {{alarmTimeString}} 에 알람이 울립니다',
    one: '{{alarmCreatorName}} 님의 {{alarmName}} 알람 참가자로 추가되었습니다. {{alarmDateString}} {{alarmTimeString}} 에 알람이 울립니다',
  },
  respondToRepeatingAlarm: {
    zero: '{{alarmCreatorName}} 님의 {{alarmName}} 알람 수신자로 추가되었습니다. {{alarmDateString}} {{alarmTimeString}} 부터 {{alarmRepetitionString}} 알람이 울립니다',
    one: '{{alarmCreatorName}} 님의 {{alarmName}} 알람 참가자로 추가되었습니다. {{alarmDateString}} {{alarmTimeString}} 부터 {{alarmRepetitionString}} 알람이 울립니다',
  },
  restoreAlarm: '알람 복원',
  restoreAlarmConfirmation: '알람을 복원하시겠습니까?',
  selectCascadingInterval:
    '알람을 완료로 표시하지 않으면 첫 번째 참가자에게는 알람 시간에서 {{firstParticipantDurationString}} 후에, 두 번째 참가자에게는 {{secondParticipantDurationString}} 후에 알리는 식으로 차례로 알립니다.',
  selectRecipientAlarmInterval: {
    zero: '수신자와 같은 시간에 알림을 받습니다',
    one: "수신자가 알람을 '완료'로 표시하지 않으면 알람 시간에서 {{durationString}} 후에 알림을 받습니다",
    other: "수신자가 알람을 '완료'로 표시하지 않으면 알람 시간에서 {{durationString}} 후에 알림을 받습니다",
  },
  shareAlarmDescription:
    '링크로 다른 사람과 이 알람을 공유할 수 있습니다. 링크를 탭하면 그 사람의 휴대폰에 이 알람의 사본이 만들어지고, 그 사람은 이 알람을 팔로우하게 됩니다.',
  shareLink: '링크 공유',
  shareParentAlarmDescription:
    '{{creatorName}} 님의 이 알람을 팔로우하고 있습니다.\n\n링크로 다른 사람과 이 알람을 공유할 수도 있습니다. 링크를 탭하면 그 사람의 휴대폰에 이 알람의 사본이 만들어지고, 그 사람도 이 알람을 팔로우할 수 있습니다.',
  sharePersonalAlarmDeepLinkDescription: '{{dateString}} 일정의 알람을 만들려면 이 링크를 탭하세요.',
  showingAlarmsForDate: '{{date}} 알람 표시 중',
  specifyTimeInFutureForAlarm: '이미 지난 시간에는 알람을 설정할 수 없습니다.',
  specifyTimeInFutureForPreReminder: '알람의 사전 알림 시간이 이미 지났습니다.',
  subscribedAlarmDeleted: '{{alarmCreatorName}} 님이 {{alarmName}} 알람을 삭제했습니다. 내 알람도 삭제하시겠습니까?',
  subscribedAlarmDeletedInAlarmDetails: '{{creatorName}} 님이 알람을 삭제했습니다.\n내 알람도 삭제하시겠습니까?',
  subscribedAlarmEdited:
    '{{alarmCreatorName}} 님이 {{alarmName}} 알람을 업데이트했습니다. 내 알람도 업데이트하시겠습니까?',
  subscribedAlarmEditedInAlarmDetails: '{{creatorName}} 님이 알람을 변경했습니다.\n내 알람도 업데이트하시겠습니까?',
  unableToCreateLink: '링크를 만들 수 없습니다. {{error}}',
  unableToDeleteAlarm: '지금은 알람을 삭제할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToExportEventToCalendar:
    "일정을 캘린더로 내보낼 수 없습니다. 기기에서 캘린더 접근 권한을 허용했는지 확인해 주세요. 문제가 계속되면 '설정 > 의견'에서 알려 주세요.",
  unableToShowQuickActions: '지금은 빠른 작업을 표시할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  updateSubscribedAlarm: '예, 업데이트합니다',
  viewAlarm: '알람 보기',
  youHaveSubscribedToThisAlarm: '{{creatorName}} 님의 이 알람을 팔로우하고 있습니다.',
};
