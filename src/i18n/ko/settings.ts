import type { settingsTexts as english } from '../en/settings.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTexts: Translated<typeof english> = {
  // Steps for Focus modes and for the app language
  settingFocusInstruction1: "휴대폰의 '설정 > 집중 모드'로 이동하세요.",
  settingFocusInstruction2: "'방해금지 모드' 프로필을 탭하세요.",
  settingFocusInstruction3: "'앱'을 탭하고 Quorel을 추가하세요.",
  settingFocusInstruction4: '설정해 둔 다른 집중 모드 프로필에서도 똑같이 하세요.',
  enablingFocusInstruction1: '화면 오른쪽 위 모서리에서 쓸어내려 제어 센터를 여세요.',
  enablingFocusInstruction2: "'집중 모드'를 탭하세요.",
  enablingFocusInstruction3: "'방해금지 모드'나 켜려는 다른 집중 모드 프로필을 탭하세요.",
  enablingFocusInstruction4: '현재 켜진 집중 모드는 선택된 상태로 표시됩니다. 끄려면 다시 탭하세요.',
  androidChangeAppLanguageInstruction1: "아래의 '앱 설정 열기' 버튼을 탭하세요.",
  androidChangeAppLanguageInstruction2: "'언어'를 탭하고 Quorel에 사용할 언어를 선택하세요.",
  androidChangeAppLanguageInstruction3: "언어를 선택한 후 여기로 돌아와 아래의 '앱 다시 시작' 버튼을 탭하세요.",
  iosChangeAppLanguageInstruction1:
    "휴대폰의 '설정 > 일반 > 언어 및 지역'을 여세요. Quorel에 사용할 언어가 선호하는 언어 목록에 있는지 확인하세요.",
  iosChangeAppLanguageInstruction2: "휴대폰의 '설정'으로 돌아가 아래쪽 앱 목록에서 'Quorel'을 탭하세요.",
  iosChangeAppLanguageInstruction3:
    "'언어'를 탭하고 Quorel에 설정할 언어를 선택하세요. 언어를 선택한 후 앱으로 돌아오세요",

  // What alarms need of the phone
  requestRequiredPermissions: '알람을 울리려면 다음 권한이 필요합니다',
  allowDisallowedPermissions: '탭하여 허용',
  allowNotifications: '알림 허용',
  allowNotificationsDescription: '알람이 울릴 때 표시하기 위해 필요합니다.',
  notificationsAreEnabled: '알림 표시 권한이 이미 허용되어 있습니다.',
  disableBatteryOptimization: '배터리 최적화 관리',
  disableBatteryOptimizationDescription: 'Quorel이 백그라운드에서 실행되기 위해 필요합니다.',
  scheduleExactAlarms: '알람 예약',
  scheduleExactAlarmsDescription: '정확한 시간에 알람을 울리기 위해 필요합니다.',
  showFullScreenIntents: '전체 화면에 알람 표시',
  showFullScreenIntentsDescription: '휴대폰이 잠겨 있을 때 알람이 전체 화면에 나타납니다.',

  // Choosing a picture
  takePhoto: '사진 찍기',
  chooseFromLibrary: '보관함에서 선택',

  // How alarms sound
  alarmRingtone: '알람 벨소리',
  ringtoneDuration: '벨소리 지속 시간',
  volume: '볼륨',
  playRingtone: '벨소리 재생',
  stopRingtone: '벨소리 중지',
  announceAlarmName: '알람 제목 읽어 주기',
  ttsHelperText: '알람이 울릴 때 알람 제목을 읽어 줍니다. 알람 제목 앞의 재생 버튼을 탭하면 미리 들을 수 있습니다.',
  pickASong: '휴대폰에서 음악 선택',
  fetchMusicFromPhone: '사용할 수 있는 음악을 찾는 중입니다.',
  noMusicAlert: '음악 파일이 없습니다.',
  alarmWillRingWithRandomRingtone: '알람의 벨소리가 무작위로 선택됩니다.',
  alarmWillRingWithRandomRingtoneGlobal: '모든 알람의 벨소리가 무작위로 선택됩니다.',

  // Ringing while the phone is muted
  criticalAlerts: '중요 알림',
  criticalAlertsEnabled: '중요 알림이 켜져 있습니다. 휴대폰이 무음이거나 집중 모드가 켜져 있어도 알람이 울립니다.',
  criticalAlertsDisabledShort: '휴대폰이 무음이면 알람이 울리지 않습니다.',
  criticalAlertsDisabledShortGlobal: '휴대폰이 무음이면 알람이 울리지 않습니다.',
  allowCriticalAlerts: '중요 알림 허용',

  // Snoozing by itself
  autoSnooze: '자동으로 알람 스누즈',
  autoSnoozePerAlarm: '자동으로 알람 스누즈',
  duration: '시간',
  repeat: '반복',

  // Further texts, by key
  alarmLockScreenNotificationDisabledWarningAndroid: '알람 알림이 잠금 화면에 표시되지 않습니다. 해결하려면 탭하세요.',
  alarmLockScreenNotificationlDisabled:
    "알람 알림이 잠금 화면에 표시되지 않습니다.\n\n'사용'을 탭하고 잠금 화면에 알람 알림이 표시되도록 허용하세요.",
  alarmNotificationChannelDisabled:
    "알람 알림이 화면에 팝업으로 표시되지 않습니다.\n\n'사용'을 탭하고 알람 알림이 화면에 팝업으로 표시되도록 허용하세요.",
  alarmWillNotRingDueToCriticalAlertsDisabledIos:
    "중요 알림이 꺼져 있어 휴대폰이 무음이면 알람이 울리지 않습니다.\n\n설정 > Quorel > 알림으로 이동하여 '중요 알림'을 켜세요.",
  alarmWillNotRingDueToNotificationsDisabledAndroid:
    "알림이 꺼져 있어 알람이 화면에 나타나지 않습니다.\n\n'사용'을 탭하고 '알림'을 선택한 다음 알림을 허용하세요.",
  alarmWillNotRingDueToNotificationsDisabledIos:
    "알림이 꺼져 있어 알람이 울리지 않습니다.\n\n설정 > Quorel > 알림으로 이동하여 '알림', '사운드', '배너'를 켜세요.",
  androidChangeAppLanguagePara1:
    'Quorel은 휴대폰 설정에 따라 앱 언어를 선택합니다. Quorel의 앱 언어를 변경하려면 다음 단계를 따라 주세요:',
  autoSnoozeConfigurationSummary: '{{autoSnoozeDurationLabel}}, {{autoSnoozeCountLabel}}',
  backgroundAppRefreshDisabledPermission:
    'Quorel에 백그라운드 앱 새로 고침 권한이 없어 알람이 울리지 않을 수 있습니다.\n\n"사용"을 탭하고 "백그라운드 앱 새로 고침"을 켜세요.',
  cantAnnounceAlarmTitle: '알람 제목을 읽을 수 없음',
  cantDeleteImage: '이미지를 삭제할 수 없음',
  cantOpenPhotoLibrary: '사진 보관함을 열 수 없음',
  cantTakePhoto: '사진을 찍을 수 없음',
  cantUploadImage: '이미지를 업로드할 수 없음',
  criticalAlertsConfiguration:
    '휴대폰이 무음이거나 집중 모드가 켜져 있어도 알람이 {{criticalAlertsVolume}}% 볼륨으로 울립니다.',
  criticalAlertsConfigurationGlobal:
    '휴대폰이 무음이거나 집중 모드가 켜져 있어도 모든 알람이 {{criticalAlertsVolume}}% 볼륨으로 울립니다.',
  criticalAlertsPermissionDenied:
    '중요 알림을 표시하려면 휴대폰의 권한이 필요합니다. 휴대폰 설정에서 이 권한을 허용해 주세요.',
  errorSpeakingAlarmName: "알람 제목을 읽을 수 없습니다. '설정 > 의견'에서 지원팀에 문의해 주세요.",
  errorUploadingImageToServer: '이미지를 서버에 업로드하는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요.',
  iosChangeAppLanguagePara1:
    'Quorel은 휴대폰 설정에 따라 앱 언어를 선택합니다. Quorel의 앱 언어를 변경하려면 다음 단계를 따라 주세요:',
  iosCloseToAllowedNumNotificationsScheduled: {
    zero: 'iOS에서는 앱 하나가 알림을 64개까지 예약할 수 있습니다. 이 알림을 모두 사용하여 일부 알람을 놓칠 수 있습니다.',
    one: 'iOS에서는 앱 하나가 알림을 64개까지 예약할 수 있습니다. 그중 {{numNotifications}} 개를 사용했습니다.',
  },
  noLongerAvailableMusic:
    '{{fileName}} 파일을 더 이상 사용할 수 없습니다. 벨소리가 {{defaultRingtoneName}} 로 변경되었습니다',
  notificationChannelPopupDisabledWarningAndroid: '알람 알림이 화면에 팝업으로 표시되지 않습니다. 해결하려면 탭하세요.',
  notificationsDisabledAndroid:
    "알람 알림이 화면에 나타나지 않습니다.\n\n'사용'을 탭하고 '알림'을 선택한 다음 알림을 허용하세요.",
  notificationsDisabledIos:
    "Quorel에 알림 표시 권한이 없어 알람이 울리지 않습니다.\n\n설정 > Quorel > 알림으로 이동하여 '알림', '사운드', '배너'를 켜세요.",
  percentVolume: '볼륨 {{volume}}%',
  calendarPurpose: '선택한 알람을 캘린더에 추가합니다.',
  cameraPurpose: '프로필과 알람에 쓸 사진을 찍고, 브라우저를 연결하는 코드를 읽습니다.',
  contactsPurpose: 'Quorel을 사용하는 연락처를 찾기 위해 연락처의 이름과 번호를 Quorel 서비스로 보냅니다.',
  photosPurpose: '프로필과 알람에 쓰려고 선택한 사진을 보여 줍니다.',
  permissionDeniedToAccessCalendarAndroid:
    'Quorel에 캘린더 접근 권한이 없습니다.\n설정 > 앱 > Quorel > 권한으로 이동하여 캘린더 접근을 허용하세요.',
  permissionDeniedToAccessCalendarIos:
    'Quorel에 캘린더 접근 권한이 없습니다.\n설정 > 캘린더로 이동하여 Quorel의 접근을 허용하세요.',
  permissionDeniedToAccessCameraAndroid:
    'Quorel에 카메라 접근 권한이 없습니다.\n\n설정 > 앱 > Quorel > 권한으로 이동하여 카메라 접근을 허용하세요.',
  permissionDeniedToAccessCameraIos:
    'Quorel에 카메라 접근 권한이 없습니다.\n\n설정 > Quorel로 이동하여 카메라 접근을 허용하세요.',
  permissionDeniedToAccessPhotosAndroid:
    'Quorel에 사진 접근 권한이 없습니다.\n\n설정 > 앱 > Quorel > 권한으로 이동하여 저장공간 접근을 허용하세요.',
  permissionDeniedToAccessPhotosIos:
    'Quorel에 사진 접근 권한이 없습니다.\n\n설정 > Quorel로 이동하여 사진 접근을 허용하세요.',
  earlierPhoneRings:
    '이 휴대폰에서는 Quorel에 알람을 울릴 권한이 없습니다. 허용될 때까지 알람은 이전 휴대폰을 아직 사용하는 경우 그곳에서만 울립니다. 해결하려면 탭하세요.',
  earlierPhoneRingsForWrongDate:
    '이 휴대폰의 날짜가 잘못되었습니다. 바로잡을 때까지 알람은 이전 휴대폰을 아직 사용하는 경우 그곳에서만 울립니다.',
  storageIsFull:
    '이 휴대폰의 저장 공간이 가득 찼습니다. 지금 변경하는 내용은 사라질 수 있습니다. 공간을 확보해 주세요.',
  requiredPermissionsDisabledWarningAndroid: 'Quorel에 알람을 울리는 데 필요한 권한이 없습니다. 해결하려면 탭하세요.',
  requiredPermissionsDisabledWarningIos: '알림이 꺼져 있어 알람이 울리지 않습니다. 해결하려면 탭하세요.',
  ringtoneDurationIsSmall:
    '알람 제목을 읽어 주려면 벨소리 지속 시간이 5초 이상이어야 합니다.\n\n이 설정으로 계속하시겠습니까?',
  soundAndVibrationSummaryString: {
    zero: '볼륨 {{volume}}%, {{ringtoneName}}',
    one: '볼륨 {{volume}}%, {{ringtoneName}}, 제목 읽어 주기',
  },
  soundAndVibrationSummaryStringIos: { zero: '{{ringtoneName}}', one: '중요 알림, 볼륨 {{volume}}%, {{ringtoneName}}' },
  storagePermissionDenied: '저장공간 권한이 거부되어 음악 파일에 접근할 수 없습니다.',
  updateParticipantPreReminderDuration: '지금은 사전 알림 시간을 업데이트할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToUpdateAlarmPreReminderDuration: '지금은 사전 알림 시간을 업데이트할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToUpdateAlarmRingerSettings: '지금은 벨소리 설정을 업데이트할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToUpdateParticipantAlarmRingerSettings:
    '지금은 벨소리 설정을 업데이트할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToUpdateParticipantPreReminderDuration:
    '지금은 사전 알림 시간을 업데이트할 수 없습니다. 잠시 후 다시 시도해 주세요.',
};
