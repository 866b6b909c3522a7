import type { phoneSetupTexts as english } from '../en/phoneSetup.ts';
import type { Translated } from '../TextTable.ts';

export const phoneSetupTexts: Translated<typeof english> = {
  yourAlarmsMayNotRing: '알람이 울리지 않을 수 있습니다',
  setupAdvice: '{{title}}.\n\n{{instructions}}',

  iosSetupInstructions15AndBelow:
    "알람 알림은 몇 초 후에 사라집니다. 응답할 때까지 화면에 유지하려면:\n\n - 아래의 '설정 열기'를 탭한 다음 '알림'을 탭하세요.\n - '배너 스타일'을 탭하고 '지속적으로'를 선택하세요.\n\n자세한 내용은 {{website}}/setup-ios-15 에서 확인하세요",
  iosSetupInstructions:
    "알람 알림은 몇 초 후에 사라집니다. 응답할 때까지 화면에 유지하려면:\n\n - 아래의 '설정 열기'를 탭한 다음 '알림'을 탭하세요.\n - '배너 스타일'을 탭하고 '지속적으로'를 선택하세요.\n\n자세한 내용은 {{website}}/setup-ios 에서 확인하세요",
  xiaomiSetupInstructions:
    "이 휴대폰은 앱이 자동으로 시작되는 것을 막아 알람이 울리지 않을 수 있습니다. Quorel의 시작을 허용하려면:\n\n - 아래의 '자동 시작 사용'을 탭하세요.\n - 목록에서 Quorel을 찾아 켜세요.\n\n자세한 내용은 {{website}}/setup-mi 에서 확인하세요",
  oppo8AndLowerSetupInstructions:
    "이 휴대폰은 백그라운드 앱을 종료하여 알람이 울리지 않을 수 있습니다. Quorel이 실행되게 하려면:\n\n - 아래의 '자동 시작 사용'을 탭하고 '자동 시작'을 허용하세요.\n - 최근 앱 목록을 열고 Quorel을 아래로 끌어 '잠금'을 탭하세요.\n\n자세한 내용은 {{website}}/setup-oppo-8 에서 확인하세요",
  oppoSetupInstructions:
    "이 휴대폰은 백그라운드 앱을 종료하여 알람이 울리지 않을 수 있습니다. Quorel이 실행되게 하려면:\n\n - 아래의 '자동 시작 사용'을 탭하고 '자동 시작'을 허용하세요.\n - 최근 앱 목록을 열고 Quorel의 메뉴를 탭한 다음 '잠금'을 선택하세요.\n\n자세한 내용은 {{website}}/setup-oppo 에서 확인하세요",
  vivo8AndLowerSetupInstructions:
    "이 휴대폰은 백그라운드 앱을 종료하여 알람이 울리지 않을 수 있습니다. Quorel이 실행되게 하려면:\n\n - 아래의 '자동 시작 사용'을 탭하고 Quorel을 켜세요.\n - 아래의 '배터리 사용량'을 탭한 다음 '높은 백그라운드 전력 소비'를 탭하고 Quorel을 켜세요.\n\n자세한 내용은 {{website}}/setup-vivo-8 에서 확인하세요",
  vivoSetupInstructions:
    "이 휴대폰은 백그라운드 앱을 종료하여 알람이 울리지 않을 수 있습니다. Quorel이 실행되게 하려면:\n\n - '설정 > 앱 > 자동 시작'으로 이동하여 Quorel을 켜세요.\n - '설정 > 배터리 > 백그라운드 전력 소비 관리'로 이동하여 Quorel을 탭하고 '백그라운드 전력 사용 제한 안 함'을 선택하세요.\n\n자세한 내용은 {{website}}/setup-vivo 에서 확인하세요",
  huawei7AndLowerAdditionalSetupInstructions:
    "이 휴대폰은 화면이 꺼지면 앱을 종료하여 알람이 울리지 않을 수 있습니다. Quorel이 실행되게 하려면:\n\n - 아래의 '보호된 앱'을 탭하세요.\n - 목록에서 Quorel을 찾아 켜세요.\n\n자세한 내용은 {{website}}/setup-huawei-7 에서 확인하세요",
  huaweiAdditionalSetupInstructions:
    "이 휴대폰은 실행할 앱을 스스로 결정하여 알람이 울리지 않을 수 있습니다. Quorel이 실행되게 하려면:\n\n - 아래의 '앱 실행 관리'를 탭하세요.\n - 목록에서 Quorel을 찾아 '자동으로 관리'를 끄세요.\n - '자동 실행'과 '백그라운드에서 실행'을 켜세요.\n\n자세한 내용은 {{website}}/setup-huawei 에서 확인하세요",
  meizuSetupInstructions:
    '이 휴대폰은 백그라운드 앱을 종료합니다. Quorel이 알람을 울릴 수 있게 하려면 {{website}}/setup-meizu 의 단계를 따라 주세요',
  tecnoSetupInstructions:
    '이 휴대폰은 백그라운드 앱을 종료합니다. Quorel이 알람을 울릴 수 있게 하려면 {{website}}/setup-tecno 의 단계를 따라 주세요',
  infinixSetupInstructions:
    '이 휴대폰은 백그라운드 앱을 종료합니다. Quorel이 알람을 울릴 수 있게 하려면 {{website}}/setup-infinix 의 단계를 따라 주세요',
  asusSetupInstructions:
    "이 휴대폰은 앱이 자동으로 시작되는 것을 막아 알람이 울리지 않을 수 있습니다. Quorel의 시작을 허용하려면:\n\n - 아래의 '자동 시작 사용'을 탭하세요.\n - '자동 시작 관리자'를 열고 Quorel을 켜세요.\n\n자세한 내용은 {{website}}/setup-asus 에서 확인하세요",
  nokia8AndLowerAdditionalSetupInstructions:
    "이 휴대폰은 백그라운드 앱을 종료하여 알람이 울리지 않을 수 있습니다. Quorel이 자동으로 시작되게 하려면:\n\n - 아래의 '자동 시작 사용'을 탭하세요.\n - 제한하지 않는 앱에 Quorel을 추가하세요.\n\n자세한 내용은 {{website}}/setup-nokia-8 에서 확인하세요",
  nokiaAdditionalSetupInstructions:
    "이 휴대폰은 백그라운드 앱을 제한하여 알람이 울리지 않을 수 있습니다. Quorel이 실행되게 하려면:\n\n - 아래의 '제한된 앱'을 탭하세요.\n - Quorel이 목록에 있으면 제거하세요.\n\n자세한 내용은 {{website}}/setup-nokia 에서 확인하세요",
  samsungAdditionalSetupInstructions:
    "이 휴대폰은 사용하지 않는 앱을 절전 상태로 만들어 알람이 울리지 않을 수 있습니다. Quorel이 절전 상태가 되지 않게 하려면:\n\n - 아래의 '감시 제외 앱'을 탭한 다음 화면 아래쪽의 '감시 제외 앱'을 탭하세요.\n - '앱 추가'를 탭하고 Quorel을 선택하세요.\n\n자세한 내용은 {{website}}/setup-samsung-8 에서 확인하세요",
  samsungAdditionalSetupInstructionsAndroid11AndAbove:
    "이 휴대폰은 알람 알림을 버튼 없이 간단히 표시합니다. 알림을 모두 표시하려면:\n\n - '설정 > 알림 > 알림 팝업 스타일'로 이동하세요.\n - '상세히'를 선택하세요.\n\n자세한 내용은 {{website}}/setup-samsung 에서 확인하세요",
  lenovoSetupInstructions:
    '이 휴대폰은 백그라운드 앱을 종료하여 알람이 울리지 않을 수 있습니다. Quorel이 실행되게 하려면:\n\n - 최근 앱 목록을 여세요.\n - Quorel 옆의 자물쇠를 탭하세요.\n\n자세한 내용은 {{website}}/setup-lenovo 에서 확인하세요',

  // Buttons that open the right page of the phone's settings
  enableAutoStart: '자동 시작 사용',
  batteryUsage: '배터리 사용량',
  enableProtected: '보호된 앱',
  manageAppLaunch: '앱 실행 관리',
  restrictedApps: '제한된 앱',
  unmonitoredApps: '감시 제외 앱',
};
