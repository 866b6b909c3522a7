import type { settingsTabTexts as english } from '../en/settingsTab.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTabTexts: Translated<typeof english> = {
  // The tab
  theme: '테마',
  chooseTheme: '테마 선택',
  appLanguage: '앱 언어',
  rateTheAppSettings: '앱 평가하기',
  inviteFriends: '앱 공유하기',
  quorelOnSocialMedia: '소셜 미디어의 Quorel',
  ringerSettingsWillApplyToNewAlarms:
    '소리 및 진동 설정의 변경 사항은 새 알람에만 적용됩니다.\n\n기존 알람은 알람을 편집하여 소리 및 진동 설정을 변경할 수 있습니다.',
  dontShowAgain: '다시 표시 안 함',

  // Sounds to fall asleep by
  sleepTimer: '수면 음악',
  sleepMusicTooltip: '자연의 소리를 재생하여 몸과 마음을 편안하게 하세요. 지정한 시간이 지나면 음악이 멈춥니다.',
  sleepTimerTitle: '음악 재생 시간',
  play: '재생',
  ongoingSleepTimer: '수면 음악 재생 중',
  restartSleepTimer: '현재 음악을 멈추고 새 음악을 시작하시겠습니까?',
  stopSleepTimer: '현재 음악을 멈추시겠습니까?',
  stopSleepMusic: '수면 음악 중지',

  // Advanced settings
  info: '정보',
  graduallyIncreaseVolume: '볼륨 점점 높이기',
  graduallyIncreaseVolumeTooltipMessage: '알람이 작은 소리로 시작해 설정한 볼륨까지 점점 커집니다.',
  whenEarphoneIsConnected: '이어폰 연결 시',
  ringOnEarphoneOnly: '이어폰에서만 알람 울리기',
  ringOnSpeakerAndEarphone: '스피커와 이어폰에서 알람 울리기',
  ringOnEarphoneOnlyTooltipTitle: '이어폰 연결 시',
  ringOnEarphoneOnlyTooltipMessage:
    '이어폰이 연결되어 있는 동안 알람을 이어폰에서만 울리거나 휴대폰 스피커에서도 울리게 할 수 있습니다.',
  gestureToDismissAnAlarm: '알람을 끄는 동작',
  tapGesture: '탭',
  slideGesture: '밀기',
  gestureOptionsTooltipTitle: '알람을 끄는 동작',
  gestureOptionsTooltipMessage:
    '잠금 화면에서 울리는 알람을 끄는 동작입니다. 밀기를 선택하면 실수로 끄는 것을 막을 수 있습니다.',
  ringParticipantAlarmsByDefault: '수락하지 않아도 알람 울리기',
  ringParticipantAlarmsByDefaultTooltipMessage:
    '다른 사람이 추가한 알람은 수락하지 않아도 울립니다. 거절하면 울리지 않습니다.',
  alwaysRingParticipantAlarmsOn: '다른 사람의 알람은 거절하지 않는 한 울립니다.',
  alwaysRingParticipantAlarmsOff: '다른 사람의 알람은 수락해야 울립니다.',
  specifyTimezoneForAlarm: '알람 시간대 지정',
  specifyTimezoneForAlarmDefaultTooltipMessage:
    '알람을 만들거나 편집할 때 알람마다 시간대를 선택할 수 있습니다. 어디에 있든 알람은 그 시간대의 시간에 울립니다.',
  notificationSettingsTooltipTitle: '알림 설정',
  notificationSettingsTooltipMessage: '받고 싶은 알림의 종류를 선택하세요.',
  someNotificationsAreMuted: '일부 알림이 음소거되어 있습니다',
  allNotificationsEnabled: '모든 알림이 켜져 있습니다',

  // Kinds of notices, by the names under which the user's choices are stored
  alarmsfromOthersNotifications: '참가자 알람 알림',
  alarmsfromOthersNotificationsTooltipMessage: '알람에 참가자로 추가될 때 보내는 알림입니다.',
  alarmAcknowledgementNotifications: '알람 응답 알림',
  alarmAcknowledgementNotificationsTooltipMessage: '함께 참가하는 알람에 다른 참가자가 응답할 때 보내는 알림입니다.',
  alarmChatNotifictions: '알람 채팅 알림',
  alarmChatNotifictionsTooltipMessage: '알람의 채팅 메시지에 대한 알림입니다.',
  groupNotifications: '그룹 알림',
  groupNotificationsTooltipMessage:
    '그룹에 추가되거나 제거될 때, 또는 다른 사람이 그룹에 추가되거나 제거될 때 보내는 알림입니다.',
  sharedAlarmNotifications: '공유 알람 알림',
  sharedAlarmNotificationsTooltipMessage:
    '다음과 같은 경우에 보내는 알림입니다:\n  - 링크로 공유한 알람을 누군가 팔로우할 때\n  - 팔로우하는 알람이 변경되었을 때',
  quorelWebNotifications: 'Quorel 웹 알림',
  quorelWebNotificationsTooltipMessage: 'Quorel 웹에서 보내는 알림입니다.',
  systemNotificationsTooltipMessage:
    '다음과 같은 경우에 앱이 만드는 알림입니다:\n  - 연락처의 시간대가 바뀌어 알람이 영향을 받을 때\n  - 초대한 연락처가 Quorel에 등록할 때\n  - 누군가 계정을 삭제하여 알람이 영향을 받을 때',
};
