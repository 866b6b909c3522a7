import type { noticesTexts as english } from '../en/notices.ts';
import type { Translated } from '../TextTable.ts';

export const noticesTexts: Translated<typeof english> = {
  noNotifications: '새 알림이 없습니다.',

  // Messages of the app
  allowNotificationsToDisplayAlarms: '알람이 울릴 때 알림을 표시하려면 권한이 필요합니다.',
  criticalAlertsDisabled: '중요 알림이 꺼져 있습니다. 휴대폰이 무음이면 알람이 울리지 않습니다.',
  disableBatteryOptimizationMessage: '알람이 확실하게 울리려면 Quorel이 백그라운드에서 실행되어야 합니다.',
  scheduleExactAlarmsMessage: '정확한 시간에 알람을 예약하려면 권한이 필요합니다.',
  youHaveNotRegistered:
    '알람이 백업되지 않고 있습니다.\n\n전화번호로 등록하면 알람을 백업하고 다른 휴대폰에서 복원할 수 있습니다.',
  updatedAppAvailable: '새 버전의 앱이 있습니다.',
  installPendingAppUpdate: '최신 앱 업데이트가 다운로드되어 설치할 준비가 되었습니다.',
  deletePastAlarmsNotificationMessage: '비활성 알람을 삭제하여 다시 사용하세요.',

  // Their buttons
  allow: '허용',
  enableCriticalAlerts: '중요 알림 사용',
  enableAlarmNotificationChannel: '사용',
  enableBackgroundAppRefresh: '사용',
  registerNow: '지금 등록',
  install: '설치',
  viewImpactedGroups: '그룹',
  viewImpactedAlarms: '알람',
  impactedGroups: '영향을 받는 그룹:',
  impactedAlarms: '영향을 받는 알람:',
};
