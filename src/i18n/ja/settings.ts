import type { settingsTexts as english } from '../en/settings.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTexts: Translated<typeof english> = {
  // Steps for Focus modes and for the app language
  settingFocusInstruction1: 'スマートフォンの「設定 > Focus（集中モード）」を開きます。',
  settingFocusInstruction2: '「Do Not Disturb（おやすみモード）」をタップします。',
  settingFocusInstruction3: '「アプリ」をタップし、「Quorel」を追加します。',
  settingFocusInstruction4: '設定している他のFocusでも同じ操作をします。',
  enablingFocusInstruction1: '画面の右上隅から下にスワイプして、コントロールセンターを表示します。',
  enablingFocusInstruction2: '「Focus（集中モード）」をタップします。',
  enablingFocusInstruction3: '「Do Not Disturb（おやすみモード）」など、有効にしたいFocusをタップします。',
  enablingFocusInstruction4: '現在有効なFocusは選択された状態で表示されます。もう一度タップすると無効になります。',
  androidChangeAppLanguageInstruction1: '下の「アプリの設定を開く」ボタンをタップします。',
  androidChangeAppLanguageInstruction2: '「言語」をタップし、Quorelで使用する言語を選択します。',
  androidChangeAppLanguageInstruction3: '言語を選択したら、ここに戻って下の「アプリを再起動」ボタンをタップします。',
  iosChangeAppLanguageInstruction1:
    'スマートフォンの「設定 > 一般 > 言語と地域」を開きます。Quorelで使用する言語が、優先する言語のリストにあることを確認してください。',
  iosChangeAppLanguageInstruction2: '「設定」に戻り、下にあるアプリの一覧で「Quorel」をタップします。',
  iosChangeAppLanguageInstruction3:
    '「言語」をタップし、Quorelに設定する言語を選択します。言語を選択したら、アプリに戻ってください',

  // What alarms need of the phone
  requestRequiredPermissions: 'アラームを鳴らすには、次の許可が必要です',
  allowDisallowedPermissions: 'タップして許可',
  allowNotifications: '通知を許可',
  allowNotificationsDescription: 'アラームが鳴るときに表示するため。',
  notificationsAreEnabled: '通知の表示はすでに許可されています。',
  disableBatteryOptimization: '電池の最適化を管理',
  disableBatteryOptimizationDescription: 'Quorelをバックグラウンドで実行するため。',
  scheduleExactAlarms: 'アラームの設定を許可',
  scheduleExactAlarmsDescription: '正確な時刻にアラームを鳴らすため。',

  // Choosing a picture
  takePhoto: '写真を撮る',
  chooseFromLibrary: 'ライブラリから選択',

  // How alarms sound
  alarmRingtone: 'アラーム着信音',
  ringtoneDuration: '着信音の長さ',
  volume: '音量',
  playRingtone: '着信音を再生',
  stopRingtone: '着信音を停止',
  announceAlarmName: 'タイトルを読み上げる',
  ttsHelperText:
    'アラームが鳴るときに、アラームのタイトルを読み上げます。アラームのタイトルの前にある再生ボタンをタップすると、試聴できます。',
  pickASong: 'スマートフォンの音楽から選択',
  fetchMusicFromPhone: '利用できる音楽を検索中。',
  noMusicAlert: '音楽ファイルが見つかりません。',
  alarmWillRingWithRandomRingtone: 'アラームの着信音はランダムに選ばれます。',
  alarmWillRingWithRandomRingtoneGlobal: 'すべてのアラームの着信音はランダムに選ばれます。',

  // Ringing while the phone is muted
  criticalAlerts: '重大な通知',
  criticalAlertsEnabled:
    '「重大な通知」が有効です。スマートフォンが消音のときやFocusがオンのときも、アラームが鳴ります。',
  criticalAlertsDisabledShort: 'スマートフォンが消音のとき、アラームは鳴りません。',
  criticalAlertsDisabledShortGlobal: 'スマートフォンが消音のとき、アラームは鳴りません。',
  allowCriticalAlerts: '「重大な通知」を許可',

  // Snoozing by itself
  autoSnooze: '自動スヌーズアラーム',
  autoSnoozePerAlarm: 'アラームを自動でスヌーズ',
  duration: '時間の長さ',
  repeat: '繰り返し',

  // Further texts, by key
  alarmLockScreenNotificationDisabledWarningAndroid:
    'アラームの通知がロック画面に表示されません。タップして修正してください。',
  alarmLockScreenNotificationlDisabled:
    'アラームの通知がロック画面に表示されません。\n\n「有効にする」をタップし、ロック画面でのアラームの通知の表示を許可してください。',
  alarmNotificationChannelDisabled:
    'アラームの通知が画面にポップアップ表示されません。\n\n「有効にする」をタップし、アラームの通知のポップアップ表示を許可してください。',
  alarmWillNotRingDueToCriticalAlertsDisabledIos:
    '「重大な通知」が無効のため、スマートフォンが消音のとき、アラームは鳴りません。\n\n「設定 > Quorel > 通知」を開き、「重大な通知」を有効にしてください。',
  alarmWillNotRingDueToNotificationsDisabledAndroid:
    '通知が無効のため、アラームが画面に表示されません。\n\n「有効にする」をタップし、「通知」を選択して、通知を許可してください。',
  alarmWillNotRingDueToNotificationsDisabledIos:
    '通知が無効のため、アラームは鳴りません。\n\n「設定」>「Quorel」>「通知」を開き、「通知」、「サウンド」、「バナー」を有効にしてください。',
  androidChangeAppLanguagePara1:
    'Quorelは、スマートフォンの設定に従ってアプリの言語を選択します。Quorelの言語を変更するには、次の手順に従ってください：',
  autoSnoozeConfigurationSummary: '{{autoSnoozeDurationLabel}} ごとに{{autoSnoozeCountLabel}}',
  backgroundAppRefreshDisabledPermission:
    'Quorelにバックグラウンド更新が許可されていないため、アラームが鳴らない可能性があります。\n\n「有効にする」をタップし、「アプリのバックグラウンド更新」を有効にしてください。',
  cantAnnounceAlarmTitle: 'アラームのタイトルを読み上げできない',
  cantDeleteImage: '画像を削除できない',
  cantOpenPhotoLibrary: '写真ライブラリを開くことができない',
  cantTakePhoto: '写真を撮ることができない',
  cantUploadImage: '画像をアップロードできない',
  criticalAlertsConfiguration:
    'スマートフォンが消音のときやFocusがオンのときも、アラームは{{criticalAlertsVolume}}% の音量で鳴ります。',
  criticalAlertsConfigurationGlobal:
    'スマートフォンが消音のときやFocusがオンのときも、すべてのアラームは{{criticalAlertsVolume}}% の音量で鳴ります。',
  criticalAlertsPermissionDenied:
    '「重大な通知」を表示するには、スマートフォンの許可が必要です。スマートフォンの設定で許可してください。',
  errorSpeakingAlarmName:
    'アラームのタイトルを読み上げることができません。「設定 > フィードバック」からサポートにお問い合わせください。',
  errorUploadingImageToServer: 'サーバーへの画像のアップロード中にエラーが発生しました。後でもう一度お試しください。',
  iosChangeAppLanguagePara1:
    'Quorelは、スマートフォンの設定に従ってアプリの言語を選択します。Quorelの言語を変更するには、次の手順に従ってください：',
  iosCloseToAllowedNumNotificationsScheduled: {
    zero: 'iOSでは、1つのアプリが予定できる通知は64件までです。その上限に達したため、一部のアラームが鳴らない可能性があります。',
    one: 'iOSでは、1つのアプリが予定できる通知は64件までです。そのうち{{numNotifications}} 件を使用しています。',
  },
  noLongerAvailableMusic: '{{fileName}} は使用できなくなりました。着信音を{{defaultRingtoneName}} に変更しました',
  notificationChannelPopupDisabledWarningAndroid:
    'アラームの通知が画面にポップアップ表示されません。タップして修正してください。',
  notificationsDisabledAndroid:
    'アラームの通知が画面に表示されません。\n\n「有効にする」をタップし、「通知」を選択して、通知を許可してください。',
  notificationsDisabledIos:
    'Quorelに通知の表示が許可されていないため、アラームは鳴りません。\n\n「設定」>「Quorel」>「通知」を開き、「通知」、「サウンド」、「バナー」を有効にしてください。',
  calendarPurpose: '選択したアラームをカレンダーに追加します。',
  cameraPurpose: 'プロフィールとアラームの写真を撮影し、ブラウザーを接続するコードを読み取ります。',
  contactsPurpose: 'Quorelを使っている連絡先を見つけるため、連絡先の名前と番号をQuorelのサービスに送信します。',
  photosPurpose: 'プロフィールやアラーム用に選んだ画像を表示します。',
  permissionDeniedToAccessCalendarAndroid:
    'Quorelにはカレンダーへのアクセスが許可されていません。\n「設定 > アプリ > Quorel > 権限」を開き、カレンダーへのアクセスを許可してください。',
  permissionDeniedToAccessCalendarIos:
    'Quorelにはカレンダーへのアクセスが許可されていません。\n「設定＞カレンダー」を開き、Quorelのアクセスを許可してください。',
  permissionDeniedToAccessCameraAndroid:
    'Quorelにはカメラへのアクセスが許可されていません。\n\n「設定 > アプリ > Quorel > 権限」を開き、カメラへのアクセスを許可してください。',
  permissionDeniedToAccessCameraIos:
    'Quorelにはカメラへのアクセスが許可されていません。\n\n「設定＞Quorel」を開き、カメラへのアクセスを許可してください。',
  permissionDeniedToAccessPhotosAndroid:
    'Quorelには写真へのアクセスが許可されていません。\n\n「設定 > アプリ > Quorel > 権限」を開き、ストレージへのアクセスを許可してください。',
  permissionDeniedToAccessPhotosIos:
    'Quorelには写真へのアクセスが許可されていません。\n\n「設定＞Quorel」を開き、写真へのアクセスを許可してください。',
  earlierPhoneRings:
    'このスマートフォンではQuorelに音を鳴らす許可がありません。許可されるまで、アラームは以前のスマートフォンをまだお使いの場合に、そちらでのみ鳴ります。タップして修正してください。',
  earlierPhoneRingsForWrongDate:
    'このスマートフォンの日付が正しくありません。正しく設定されるまで、アラームは以前のスマートフォンをまだお使いの場合に、そちらでのみ鳴ります。',
  storageIsFull:
    'このスマートフォンの空き容量がありません。これからの変更は失われる可能性があります。空き容量を増やしてください。',
  requiredPermissionsDisabledWarningAndroid:
    'アラームを鳴らすために必要な許可がありません。タップして修正してください。',
  requiredPermissionsDisabledWarningIos: '通知が無効です。アラームは鳴りません。タップして修正してください。',
  ringtoneDurationIsSmall:
    'アラームのタイトルを読み上げるには、着信音の長さを5秒以上にする必要があります。\n\nこの設定のまま続行しますか？',
  soundAndVibrationSummaryString: {
    zero: '{{volume}}% 音量、{{ringtoneName}}',
    one: '{{volume}}% 音量、タイトルの読み上げ、{{ringtoneName}}',
  },
  soundAndVibrationSummaryStringIos: {
    zero: '{{ringtoneName}}',
    one: '重大な通知、{{volume}}% 音量、{{ringtoneName}}',
  },
  storagePermissionDenied: 'ストレージへのアクセスが許可されていないため、音楽ファイルを使用できません。',
  updateParticipantPreReminderDuration:
    '現在、事前リマインダーの時間を更新できません。しばらくしてからもう一度お試しください。',
  unableToUpdateAlarmPreReminderDuration:
    '現在、事前リマインダーの時間を更新できません。しばらくしてからもう一度お試しください。',
  unableToUpdateAlarmRingerSettings: '現在、着信音の設定を更新できません。しばらくしてからもう一度お試しください。',
  unableToUpdateParticipantAlarmRingerSettings:
    '現在、着信音の設定を更新できません。しばらくしてからもう一度お試しください。',
  unableToUpdateParticipantPreReminderDuration:
    '現在、事前リマインダーの時間を更新できません。しばらくしてからもう一度お試しください。',
};
