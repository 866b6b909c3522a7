import type { accountTexts as english } from '../en/account.ts';
import type { Translated } from '../TextTable.ts';

export const accountTexts: Translated<typeof english> = {
  accountDeleted: '계정이 삭제되었습니다.',
  activeWebSession:
    '이미 활성화된 웹 세션이 있습니다. 그 세션에서 로그아웃하거나 새 세션을 시작할 수 있습니다.\n\n새 세션을 시작하면 현재 활성화된 웹 세션에서 자동으로 로그아웃됩니다.',
  appInstalledUsingSameNumberOnDifferentPhone:
    '같은 번호로 다른 기기에 Quorel을 설치하셨습니다. 이 기기의 앱은 초기화되었습니다.',
  authenticatingWithServer: '연결 중...',
  browser: '브라우저: {{name}}',
  cantContinueWithRegistrationWhenOffline: '기기가 오프라인 상태여서 등록을 계속할 수 없습니다.',
  cantContinueWithRegistrationWhenOfflineWithTryAgain:
    '기기가 오프라인 상태여서 등록을 계속할 수 없습니다. 인터넷에 연결되어 있는지 확인해 주세요.',
  cantContinueWithUpdatingPhoneNumberWhenOffline: '기기가 오프라인 상태여서 전화번호를 변경할 수 없습니다.',
  cantEditProfile: '프로필을 편집할 수 없음',
  cantSaveProfile: '프로필을 저장할 수 없음',
  cantSendFeedback: '의견을 제출할 수 없음',
  cantSendVerificationCode: '인증 코드를 보낼 수 없음',
  cantSubmitProblem: '문제를 제출할 수 없음',
  changesNeverArrived: '다음 알람의 마지막 변경 사항이 계정에 저장되지 않았습니다:\n\n{{alarmNames}}',
  checkingConnection: '연결을 확인하는 중',
  closedAt: '{{dateTimeString}} 에 종료됨',
  confirmWebSessionLogout: '현재 웹 세션에서 로그아웃됩니다. 코드를 다시 스캔하면 새 세션을 시작할 수 있습니다.',
  creatingUserProfile: '설정 중...',
  deleteAccountWarningHeader: '경고: 이 작업은 되돌릴 수 없습니다. 계정을 삭제하면 다음과 같이 됩니다:',
  deleteAccountDeleteAlarms: '• 직접 만든 모든 알람이 삭제됩니다',
  deleteAccountDeleteRecipientAlarms: '• 수신자로 지정된 모든 버디 알람이 삭제됩니다',
  deleteAccountRemoveFromGroups: '• 모든 그룹에서 제거됩니다',
  deleteAccountWarningFooter:
    '휴대폰을 바꾸는 경우에는 새 휴대폰에 앱을 설치하고 같은 번호로 등록하면 됩니다. 이 휴대폰의 앱은 삭제해도 됩니다.\n\n계정을 삭제하면 복원할 수 없습니다.',
  deletingAccount: '계정을 삭제하는 중',
  deletingImageFromServer: '서버에서 이미지를 삭제하는 중',
  deviceAlreadyRegistered: '이 전화번호는 이 기기에서 이미 인증되었습니다.',
  deviceOs: '기기: {{name}}',
  errorSendingAccountData: '알람 데이터를 내보내는 중 오류가 발생했습니다: {{error}}',
  existingAccountDataRestored: {
    zero: '축하합니다. 모든 데이터가 백업에서 복원되었습니다.',
    one: '축하합니다. 모든 데이터가 백업에서 복원되었습니다.',
    other: '축하합니다. 모든 데이터가 백업에서 복원되었습니다.',
  },
  getAccountDataConfirmation: '모든 알람이 담긴 텍스트 파일을 {{email}} 으로 보내 드립니다.',
  haventReceivedCodeYet: {
    one: '아직 코드를 받지 못하셨습니까? 1초 후에 코드를 다시 요청할 수 있습니다.',
    other: '아직 코드를 받지 못하셨습니까? {{count}} 초 후에 코드를 다시 요청할 수 있습니다.',
  },
  havingTroubleRegisteringMessage:
    '여러 번 시도했지만 코드를 확인할 수 없습니다.\n\n등록을 건너뛰고 앱을 사용하시겠습니까?',
  howCanWeImprove: '떠나신다니 아쉽습니다. 어떻게 개선하면 좋겠습니까?',
  incorrectNumber: '번호가 잘못되었습니까?',
  internalErrorDuringRegistration: '사용자 등록 중 내부 오류가 발생했습니다. 몇 분 후에 다시 시도해 주세요',
  internalErrorWhileUpdatingPhoneNumber: '전화번호 변경 중 내부 오류가 발생했습니다. 몇 분 후에 다시 시도해 주세요',
  invalidQrCodeScanned: '잘못된 QR 코드를 스캔했습니다.',
  invalidUid: '이 사용자 계정은 더 이상 존재하지 않습니다. 이 기기의 Quorel 앱이 초기화되었습니다.',
  unknownAccount:
    'Quorel 서버에서 이 계정을 더 이상 찾을 수 없습니다. 알람은 이 휴대폰에서 계속 울립니다. 알람을 삭제하고 새로 시작할까요?',
  loggedInUsingEmail: '이메일 {{email}}(으)로 로그인했습니다.',
  loggingOut: '로그아웃하는 중입니다.',
  logOut: '로그아웃',
  newTicketReceived:
    '문의해 주셔서 감사합니다. 요청을 처리하기 위해 티켓 #{{ticketId}} 을 만들었습니다.\n\n입력하신 이메일 주소로 답변을 보내 드립니다: {{email}}. 주소가 잘못되었으면 올바른 이메일 주소로 의견을 다시 제출해 주세요.\n\n답변을 제대로 받으시려면 {{helpDeskEmail}} 을 이메일 주소록에 추가해 주세요. 답변을 보낸 후 여기에도 알림을 보내 드립니다.',
  phoneNumberRequired: '전화번호 필요',
  recaptchaFailed: 'reCAPTCHA 인증에 실패했습니다. {{error}}',
  registrationRequired: '등록 필요',
  responseReceivedForTicket:
    '티켓 #{{ticketId}} 에 대한 답변을 다음 주소로 보냈습니다: {{email}}. 받은편지함에 없으면 스팸 폴더에서 {{helpDeskEmail}} 에서 보낸 이메일을 확인해 주세요.',
  scanQrCode: '브라우저에서 {{address}} 을 열고 표시된 QR 코드를 스캔하세요.',
  sendingVerificationCode: '{{formattedMobileNumber}} 으로 인증 코드를 보내는 중입니다.',
  sentAccountBackup:
    '알람 데이터를 {{email}} 으로 보냈습니다. 받은편지함에 없으면 스팸 폴더에서 {{mailServiceEmail}} 에서 보낸 이메일을 확인해 주세요.',
  sentAccountData: '알람 데이터를 {{email}} 으로 보냈습니다.',
  shareAppMessage:
    '저는 Quorel 앱으로 알림을 만들어서 할 일을 제때 끝내고 있어요. 이 앱에서는 서로를 알림에 추가할 수도 있어요. 이 새로운 알람 및 알림 앱을 추천해요. {{downloadLink}}',
  specifyEmailId: '이메일 주소를 입력해야 합니다.',
  specifyFeedback: '의견을 입력해야 합니다.',
  specifyProblem: '문제 설명을 입력해야 합니다.',
  startNewSession: '새 세션 시작',
  typeConfirmationStringToDeleteAccount: '계정을 삭제하려면 {{confirmationString}} 을 입력하세요',
  unabeToCreateUserProfile: '지금은 계정을 설정할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToDeleteAccount: '계정을 삭제할 수 없습니다. {{error}}',
  unableToRegisterPreVerifiedUser: '사전 인증된 사용자를 등록할 수 없습니다.',
  unableToRegisterUserWithoutMobileNumber: '설정할 수 없습니다. {{error}}',
  unableToScanCode: '코드를 스캔할 수 없음',
  unableToScanCodeMessage:
    "코드를 스캔하는 중 문제가 발생했습니다. 다시 시도해 주세요. 문제가 계속되면 모바일 앱의 '설정 > 의견'에서 알려 주세요.",
  unableToSendVerificationCode: '인증 코드를 보낼 수 없습니다. {{error}}',
  unableToUpdatePhoneNumber: '전화번호를 변경할 수 없습니다: {{error}}. 지원팀에 문의해 주세요.',
  unableToVerifyCode: '코드를 확인할 수 없습니다. {{error}}',
  updateUnsupportedVersion: 'Quorel을 계속 사용하려면 앱을 업데이트해야 합니다.',
  uploadingImageToServer: '이미지를 서버에 업로드하는 중입니다.',
  verificationCodeSent: '{{formattedMobileNumber}} 으로 인증 코드를 보냈습니다.',
  verifyNumberCall: '다음 번호로 인증 코드를 알려 드리는 전화를 겁니다:\n\n{{formattedMobileNumber}}',
  verifyNumberText: '다음 번호로 인증 코드를 문자 메시지로 보냅니다:\n\n{{formattedMobileNumber}}',
  welcomeUser: '{{name}} 님, 환영합니다',
  wrongPassword: '잘못된 비밀번호',

  // First steps
  welcomeAlarmsTitle: '시작해 보세요!',
  welcomeAlarmsMessage: '자주 사용하는 알람입니다:',
  welcomeToQuorel: 'Quorel에 오신 것을 환영합니다',
  appTagline: '아무것도 놓치지 마세요',
  agreeToTermsOfServiceAndPrivacyPolicy: '계속하면 Quorel의 서비스 약관과 개인정보 처리방침에 동의하는 것입니다.',
  termsOfService: '서비스 약관',
  privacyPolicy: '개인정보 처리방침',
  usePreviousBackup: '이미 등록한 사용자입니다 >',
  enterNameAndUploadPhotoForUser: '아래에 이름을 입력하세요. 프로필 사진은 선택 사항입니다',
  enterUserName: '이름을 입력하세요',
  selectSmallerImage: '이미지가 10MB보다 큽니다. 더 작은 이미지를 선택하세요.',

  // Phone number
  confirmCountryCodeAndEnterNumber: '국가 번호를 확인하고 전화번호를 입력해 주세요.',
  confirmCountryCodeAndEnterUpdatedPhoneNumber:
    '국가 번호를 확인하고 새 전화번호를 입력해 주세요. 인증을 마치면 계정이 이 전화번호에 연결됩니다.',
  enterMobileNumber: '전화번호를 입력하세요',
  verficationCodeInfo: '4자리 코드를 문자 메시지나 전화로 받게 됩니다.',
  carrierChargesMayApply: '통신사 요금이 부과될 수 있습니다.',
  enterValidMobileNumber: '등록하려면 올바른 전화번호를 입력해 주세요.',
  proceedAnyway: '그래도 계속',
  editNumber: '번호 편집',
  editCountryCode: '국가 번호 편집',
  phoneNumberAutoFilled: 'Quorel은 Google 계정에서 선택한 전화번호를 사용합니다.',

  phoneNumberUpdated: '전화번호가 변경되었습니다.',
  phoneNumberUpdatedMessage:
    '앱을 정상적으로 사용할 수 있습니다. 연락처에 있는 사람들에게 주소록의 전화번호를 업데이트해 달라고 알려 주세요.',

  // Verification code
  enterVerificationCode: '아래에 4자리 코드를 입력해 주세요:',
  resendCode: '코드 다시 보내기',
  didntGetCodeNewUser:
    '코드를 받지 못하셨습니까?\n\n코드를 다시 요청하거나 지금은 등록을 건너뛸 수 있습니다. 나중에 등록할 수 있습니다.',
  didntGetCodeExistingUser:
    '코드를 받지 못하셨습니까?\n\n코드를 다시 요청하거나 등록을 취소할 수 있습니다. 나중에 등록할 수 있습니다.',
  didntGetCodeUpdatePhoneNumber: '코드를 받지 못하셨습니까?\n\n코드를 다시 요청하거나 나중에 다시 시도할 수 있습니다.',
  sendCodeOnCall: '전화로 코드 받기',
  sendCodeOnSmsAgain: '코드 다시 보내기',
  registerLater: '등록 건너뛰기',
  cancelRegistration: '등록 취소',
  alreadySentCodeAgain:
    '코드를 다시 보냈습니다. 코드를 받는 데 문제가 있으면 지금은 등록을 건너뛰고 나중에 등록해 주세요.',
  sendingCodeOnCall: '전화로 코드를 알려 드립니다.',
  verifyingCode: '코드를 확인하는 중입니다.',
  verificationCompleted: '인증 완료',
  existingAccountFound: '백업 복원됨',
  noExistingAccountFound: '백업 없음',
  createdNewAccount: '이 전화번호는 Quorel에 등록되어 있지 않았습니다. 이 전화번호로 새 계정을 만들었습니다.',
  accountAlreadyExists: '기존 계정 발견',
  accountsMerged: '이 전화번호에 연결된 기존 계정을 찾았습니다. 두 계정을 하나로 합쳤습니다.',
};
