import type { accountTexts as english } from '../en/account.ts';
import type { Translated } from '../TextTable.ts';

export const accountTexts: Translated<typeof english> = {
  accountDeleted: 'アカウントを削除しました。',
  activeWebSession:
    '有効なウェブセッションがすでにあります。そのセッションからログアウトするか、新しいセッションを開始できます。\n\n新しいセッションを開始すると、現在のウェブセッションから自動的にログアウトします。',
  appInstalledUsingSameNumberOnDifferentPhone:
    '同じ番号を使って別のデバイスにQuorelがインストールされました。このデバイスのアプリはリセットされました。',
  authenticatingWithServer: '接続中...',
  browser: 'ブラウザー：{{name}}',
  cantContinueWithRegistrationWhenOffline: 'デバイスがオフラインのため、登録を続行できません。',
  cantContinueWithRegistrationWhenOfflineWithTryAgain:
    'デバイスがオフラインのため、登録を続行できません。インターネットに接続していることを確認してください。',
  cantContinueWithUpdatingPhoneNumberWhenOffline: 'デバイスがオフラインのため、電話番号を変更できません。',
  cantEditProfile: 'プロフィールを編集できない',
  cantSaveProfile: 'プロフィールを保存できない',
  cantSendFeedback: 'フィードバックを送信できない',
  cantSendVerificationCode: '確認コードを送信できない',
  cantSubmitProblem: '問題の報告を送信できない',
  changesNeverArrived: '次のアラームの最後の変更は、アカウントに保存されませんでした：\n\n{{alarmNames}}',
  checkingConnection: '接続を確認中',
  closedAt: '{{dateTimeString}} に終了',
  confirmWebSessionLogout:
    '現在のウェブセッションからログアウトします。もう一度コードをスキャンすると、新しいセッションを開始できます。',
  creatingUserProfile: '設定...',
  deleteAccountWarningHeader: '警告：この操作は元に戻せません。アカウントを削除すると、次のようになります：',
  deleteAccountDeleteAlarms: '- あなたが作成したすべてのアラームが削除されます',
  deleteAccountDeleteRecipientAlarms: '- あなたが受信者になっているすべての仲間アラームが削除されます',
  deleteAccountRemoveFromGroups: '- すべてのグループからあなたが削除されます',
  deleteAccountWarningFooter:
    '機種変更の場合は、新しいスマートフォンにアプリをインストールし、同じ番号で登録するだけで済みます。このスマートフォンのアプリは削除してかまいません。\n\nアカウントを一度削除すると、復元することはできません。',
  deletingAccount: 'アカウントの削除',
  deletingImageFromServer: 'サーバーから画像を削除',
  deviceAlreadyRegistered: 'この電話番号は、このデバイスですでに確認されています。',
  deviceOs: 'デバイス：{{name}}',
  errorSendingAccountData: 'アラームデータの書き出し中にエラーが発生しました：{{error}}',
  existingAccountDataRestored: {
    zero: 'おめでとうございます。すべてのデータがバックアップから復元されました。',
    one: 'おめでとうございます。すべてのデータがバックアップから復元されました。',
    other: 'おめでとうございます。すべてのデータがバックアップから復元されました。',
  },
  getAccountDataConfirmation: 'すべてのアラームを記載したテキストファイルを{{email}} にメールでお送りします。',
  haventReceivedCodeYet: {
    one: 'コードが届きませんか？1秒後にもう一度コードをリクエストできます。',
    other: 'コードが届きませんか？{{count}} 秒後にもう一度コードをリクエストできます。',
  },
  havingTroubleRegisteringMessage:
    '何度か試しましたが、コードを確認できませんでした。\n\n登録をスキップしてアプリの使用を開始しますか？',
  howCanWeImprove: 'ご利用をおやめになるのは残念です。どのように改善できますか？',
  incorrectNumber: '番号が違いますか？',
  internalErrorDuringRegistration: 'ユーザー登録中に内部エラーが発生しました。数分後にもう一度お試しください',
  internalErrorWhileUpdatingPhoneNumber: '電話番号の変更中に内部エラーが発生しました。数分後にもう一度お試しください',
  invalidQrCodeScanned: '無効なQRコードがスキャンされました。',
  invalidUid: 'このユーザーアカウントはもう存在しません。このデバイスのQuorelアプリはリセットされました。',
  unknownAccount:
    'Quorelのサーバーにこのアカウントが見つかりません。アラームはこのスマートフォンで引き続き鳴ります。アラームを削除して最初から始めますか？',
  loggedInUsingEmail: 'メールアドレス{{email}} でログインしています。',
  loggingOut: 'ログアウト中。',
  logOut: 'ログアウト',
  newTicketReceived:
    'お問い合わせいただきありがとうございます。ご依頼の管理用にチケット#{{ticketId}} を作成しました。\n\nご入力いただいたメールアドレスに返信します：{{email}} 。正しくない場合は、正しいメールアドレスでもう一度フィードバックを送信してください。\n\n返信が確実に届くように、{{helpDeskEmail}} をメールのアドレス帳に追加してください。返信した際は、ここにも通知をお送りします。',
  phoneNumberRequired: '電話番号が必要です',
  recaptchaFailed: 'reCAPTCHAの確認に失敗しました。{{error}}',
  registrationRequired: '登録が必要です',
  responseReceivedForTicket:
    'チケット#{{ticketId}} への返信を次のアドレスにお送りしました：{{email}} 。受信トレイにない場合は、迷惑メールフォルダーに{{helpDeskEmail}} からのメールがないかご確認ください。',
  scanQrCode: 'ブラウザーで{{address}} を開き、表示されたQRコードをスキャンしてください。',
  sendingVerificationCode: '{{formattedMobileNumber}} に確認コードを送信中。',
  sentAccountBackup:
    'アラームデータを{{email}} にお送りしました。受信トレイにない場合は、迷惑メールフォルダーに{{mailServiceEmail}} からのメールがないかご確認ください。',
  sentAccountData: 'アラームデータを{{email}} に送信しました。',
  shareAppMessage:
    'Quorelアプリでリマインダーを作って、やることをすべて時間どおりに済ませています。お互いをリマインダーに追加することもできます。とても便利なアラーム＆リマインダーアプリなので、ぜひダウンロードしてみてください。{{downloadLink}}',
  specifyEmailId: 'メールアドレスは必須です。',
  specifyFeedback: 'フィードバックは必須です。',
  specifyProblem: '問題の説明は必須です。',
  startNewSession: '新しいセッションを開始',
  typeConfirmationStringToDeleteAccount: 'アカウントを削除するには、{{confirmationString}} と入力してください',
  unabeToCreateUserProfile: '現在、アカウントを設定できません。しばらくしてからもう一度お試しください。',
  unableToDeleteAccount: 'アカウントを削除できません。{{error}}',
  unableToRegisterPreVerifiedUser: '確認済みのユーザーを登録できません。',
  unableToRegisterUserWithoutMobileNumber: '設定を実行できません。{{error}}',
  unableToScanCode: 'コードをスキャンできない',
  unableToScanCodeMessage:
    'コードのスキャン中に問題が発生しました。もう一度お試しください。問題が続く場合は、モバイルアプリの「設定 > フィードバック」からお知らせください。',
  unableToSendVerificationCode: '確認コードを送信できません。{{error}}',
  unableToUpdatePhoneNumber: '電話番号を変更できません：{{error}} 。サポートにお問い合わせください。',
  unableToVerifyCode: 'コードを確認できません。{{error}}',
  updateUnsupportedVersion: 'Quorelを引き続き使用するには、アプリの更新が必要です。',
  uploadingImageToServer: 'サーバーに画像をアップロード中。',
  verificationCodeSent: '{{formattedMobileNumber}} に確認コードを送信しました。',
  verifyNumberText: '確認コードを記載したSMSを次の番号にお送りします：\n\n{{formattedMobileNumber}}',
  welcomeUser: 'ようこそ、{{name}} さん',
  wrongPassword: 'パスワードが違います',

  // First steps
  welcomeAlarmsTitle: '始めましょう！',
  welcomeAlarmsMessage: 'よく使われるアラームの例：',
  welcomeToQuorel: 'Quorelへようこそ',
  appTagline: 'もう何も逃さない',
  agreeToTermsOfServiceAndPrivacyPolicy: '続行すると、Quorelの利用規約とプライバシーポリシーに同意したことになります。',
  termsOfService: '利用規約',
  privacyPolicy: 'プライバシーポリシー',
  usePreviousBackup: '登録済みの方はこちら >',
  enterNameAndUploadPhotoForUser: '下に名前を入力してください。プロフィール写真も追加できます',
  enterUserName: '名前を入力',
  selectSmallerImage: '画像が10MBを超えています。もっと小さい画像を選択してください。',

  // Phone number
  confirmCountryCodeAndEnterNumber: '国番号を確認し、電話番号を入力してください。',
  confirmCountryCodeAndEnterUpdatedPhoneNumber:
    '国番号を確認し、新しい電話番号を入力してください。確認が完了すると、アカウントがこの電話番号に関連付けられます。',
  enterMobileNumber: '電話番号を入力',
  verficationCodeInfo: '4桁のコードがSMSまたは電話で届きます。',
  carrierChargesMayApply: '通信料がかかる場合があります。',
  enterValidMobileNumber: '登録するには、有効な電話番号を入力してください。',
  proceedAnyway: 'このまま続行',
  editNumber: '番号を編集',
  editCountryCode: '国番号を編集',
  phoneNumberAutoFilled: 'Googleアカウントから選択した電話番号を使用します。',

  phoneNumberUpdated: '電話番号を変更しました。',
  phoneNumberUpdatedMessage:
    'アプリを通常どおりご利用いただけます。連絡先の方々に、アドレス帳のあなたの電話番号を更新するようお伝えください。',

  // Verification code
  enterVerificationCode: '4桁のコードを下に入力してください：',
  resendCode: 'コードを再送信',
  didntGetCodeNewUser:
    'コードが届きませんか？\n\nもう一度コードをリクエストするか、今は登録をスキップできます。後から登録することもできます。',
  didntGetCodeExistingUser:
    'コードが届きませんか？\n\nもう一度コードをリクエストするか、登録をキャンセルできます。後から登録することもできます。',
  didntGetCodeUpdatePhoneNumber:
    'コードが届きませんか？\n\nもう一度コードをリクエストするか、後でもう一度お試しください。',
  sendCodeOnCall: '電話でコードを受け取る',
  sendCodeOnSmsAgain: 'コードをもう一度送信',
  registerLater: '登録をスキップ',
  cancelRegistration: '登録をキャンセル',
  alreadySentCodeAgain: 'コードを再送信しました。コードが届かない場合は、今は登録をスキップし、後で登録してください。',
  sendingCodeOnCall: '電話でコードをお知らせします。',
  verifyingCode: 'コードを確認中。',
  verificationCompleted: '確認完了',
  existingAccountFound: 'バックアップを復元しました',
  noExistingAccountFound: 'バックアップが見つかりません',
  createdNewAccount: 'この電話番号はQuorelに登録されていませんでした。この電話番号で新しいアカウントを作成しました。',
  accountAlreadyExists: '既存のアカウントが見つかりました',
  accountsMerged: 'この電話番号に関連付けられた既存のアカウントが見つかったため、2つのアカウントを統合しました。',
};
