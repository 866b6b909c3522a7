import type { aboutTexts as english } from '../en/about.ts';
import type { Translated } from '../TextTable.ts';

export const aboutTexts: Translated<typeof english> = {
  // Feedback and problem reports
  feedback: '의견',
  enterFeedback: '어떻게 개선하면 좋겠습니까?',
  describeProblem: '문제를 설명해 주세요',
  emailId: '이메일 주소',
  enterEmailIdForFeedback: '답변과 소식을 보내 드립니다',
  submit: '제출',
  specifyValidEmailId: '이메일 주소가 올바르지 않습니다.',
  thanksForFeedback: '개선에 도움을 주셔서 감사합니다.',
  updateAppAfterFeedback:
    '이전 버전의 앱을 사용 중인 것으로 확인되었습니다. 더 나은 사용을 위해 앱을 업데이트해 주세요.',

  // About and help
  version: '버전',
  updateAvailable: '업데이트 있음',
  alarmDidntRingHelp: '도와주세요! 알람이 울리지 않았습니다',
  resetAlarms: '알람 새로 고침',
  resetAlarmsTooltipMessage:
    "삭제한 알람이 계속 울리는 등 알람이 예상대로 작동하지 않으면 모든 알람을 새로 고치세요. 문제가 계속되면 '문제 신고'로 알려 주세요.",
  resetAlarmsAlert: "모든 알람을 새로 고쳤습니다. 문제가 계속되면 '문제 신고'로 문의해 주세요.",
  usingIosFocus: 'iOS 집중 모드 사용',
  onboardingAlarms: '시작 알람',
  faq: '자주 묻는 질문',
  howtoVideos: '사용 방법 동영상',
  tervaniTrademark: 'Quorel은 Tervani의 상표입니다.',
  licensesHeader:
    'Quorel에는 다른 곳에서 사용 허가를 받은 소프트웨어가 포함되어 있습니다. 저작자 표시와 라이선스는 라이선스 페이지에서 볼 수 있습니다.',
  showLicenses: '> 타사 라이선스',
  privacyPolicyHeader:
    "데이터는 사용자의 것이며, 절대 판매하지 않습니다.\n\n알람은 그 알람에 참가하는 사람과 링크를 받은 사람만 볼 수 있습니다.\n\nQuorel은 '연락처' 탭에 아는 사람을 표시하기 위해서만 전화번호부를 읽습니다.\n\n카메라와 사진은 프로필, 그룹, 알람에 선택한 사진과 브라우저 로그인용 코드를 읽는 데 사용됩니다.\n\n서버로 보내는 모든 요청에는 휴대폰의 공개 주소와 고유 식별자가 포함됩니다. 이 정보는 악용을 감지하는 데만 사용됩니다.\n\n이것은 요약입니다. 전체 내용은 개인정보 처리방침에서 확인하세요:",
  showPrivacyPolicy: '> 개인정보 처리방침',
  termsOfServiceHeader:
    'Quorel을 사용하면 서비스 약관에 동의하는 것입니다.\n\nQuorel은 나와 주변 사람들이 일정을 놓치지 않도록 돕는 개인 및 그룹 알람입니다.\n\n약관에 동의하는 경우에만 Quorel을 사용해 주세요. 약관은 여기에서 확인하세요:',
  showTermsOfService: '> 서비스 약관',

  // Taking the alarms along
  getAccountData: '알람 데이터 내보내기',
  getAccountDataPrompt: '모든 알람이 담긴 텍스트 파일을 받을 이메일 주소를 입력하세요.',
  sendingAccountData: '알람 데이터를 내보내는 중...',
  accountDataMailSubject: '내 알람',
  accountDataMailText: '이 파일에 모든 알람이 들어 있습니다.',

  // When alarms do not ring
  troubleshootingHelperText: '다음 설정 때문에 알람이 예상대로 울리지 않을 수 있습니다. 설정을 확인해 주세요.',
  autoStartSetting: '자동 시작',
  autoStartSettingHelperText: '휴대폰에 자동 시작 설정이 있으면 Quorel의 자동 시작이 켜져 있는지 확인해 주세요.',
  drawOverOtherApps: '다른 앱 위에 표시',
  drawOverOtherAppsHelperText: 'Quorel이 알람을 맨 위에 표시하도록 허용합니다',
  batteryOptimization: '배터리 최적화',
  batteryOptimizationHelperText: 'Quorel에 대한 배터리 최적화를 끕니다',
  dndAccess: '방해 금지 모드 접근',
  dndHelperText: '휴대폰이 방해 금지 모드일 때도 Quorel이 알람을 울리도록 허용합니다.',
  getMoreHelpText: '아직 문제가 있습니까?',

  // The makers elsewhere
  followQuorelOnSocialMediaDescription:
    '앱 업데이트, 기능 사용법, 예정된 기능, 주요 앱 리뷰에 대한 소식을 확인하세요. Quorel 팀과 소통할 수도 있습니다.',
  likeUsOnFacebook: 'Facebook',
  followUsOnTwitter: 'Twitter',
  followUsOnInstagram: 'Instagram',
  youtube: 'YouTube',
  medium: 'Medium',

  // Releases
  loadingReleaseNotes: '릴리스 정보를 불러오는 중입니다. 인터넷에 연결되어 있는지 확인해 주세요.',
  currentRelease: '(현재 설치됨)',
};
