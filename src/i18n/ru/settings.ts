import type { settingsTexts as english } from '../en/settings.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTexts: Translated<typeof english> = {
  // Steps for Focus modes and for the app language
  settingFocusInstruction1: 'Перейдите в "Настройки телефона > Фокусирование".',
  settingFocusInstruction2: 'Нажмите на профиль "Не беспокоить".',
  settingFocusInstruction3: 'Нажмите "Приложения" и добавьте Quorel.',
  settingFocusInstruction4: 'Сделайте то же самое для других настроенных профилей Фокусирования.',
  enablingFocusInstruction1: 'Смахните вниз от правого верхнего угла, чтобы открыть Пункт управления.',
  enablingFocusInstruction2: 'Нажмите "Фокусирование".',
  enablingFocusInstruction3: 'Нажмите "Не беспокоить" или другой профиль Фокусирования, который хотите включить.',
  enablingFocusInstruction4: 'Включённый профиль Фокусирования выделен. Чтобы отключить его, нажмите на него ещё раз.',
  androidChangeAppLanguageInstruction1: 'Нажмите кнопку "Открыть настройки приложения" ниже.',
  androidChangeAppLanguageInstruction2: 'Нажмите "Язык" и выберите язык, который хотите использовать в Quorel.',
  androidChangeAppLanguageInstruction3: 'Выбрав язык, вернитесь сюда и нажмите кнопку "Перезапустить" ниже.',
  iosChangeAppLanguageInstruction1:
    'Откройте "Настройки телефона > Основные > Язык и регион". Убедитесь, что нужный вам для Quorel язык есть в списке предпочитаемых языков.',
  iosChangeAppLanguageInstruction2: 'Вернитесь в "Настройки телефона" и нажмите "Quorel" в списке приложений внизу.',
  iosChangeAppLanguageInstruction3: 'Нажмите "Язык" и выберите язык для Quorel. Выбрав язык, вернитесь в приложение',

  // What alarms need of the phone
  requestRequiredPermissions: 'Чтобы подавать сигналы, Quorel нужны следующие разрешения',
  allowDisallowedPermissions: 'Нажмите, чтобы разрешить',
  allowNotifications: 'Разрешить уведомления',
  allowNotificationsDescription: 'Чтобы показывать сигналы, когда они звучат.',
  notificationsAreEnabled: 'Показ уведомлений уже разрешён.',
  disableBatteryOptimization: 'Экономия заряда батареи',
  disableBatteryOptimizationDescription: 'Чтобы Quorel мог работать в фоновом режиме.',
  scheduleExactAlarms: 'Планировать сигналы',
  scheduleExactAlarmsDescription: 'Чтобы сигналы звучали точно в срок.',
  showFullScreenIntents: 'Сигнал на весь экран',
  showFullScreenIntentsDescription: 'Сигнал появится на весь экран, когда телефон заблокирован.',

  // Choosing a picture
  takePhoto: 'Сделать фото',
  chooseFromLibrary: 'Выберите из библиотеки',

  // How alarms sound
  alarmRingtone: 'Мелодия будильника',
  ringtoneDuration: 'Длительность мелодии',
  volume: 'Громкость',
  playRingtone: 'Включить мелодию',
  stopRingtone: 'Остановить мелодию',
  announceAlarmName: 'Произносить название сигнала',
  ttsHelperText:
    'Когда прозвучит сигнал, его название будет произнесено. Чтобы послушать заранее, нажмите кнопку воспроизведения перед названием.',
  pickASong: 'Выбрать музыку с телефона',
  fetchMusicFromPhone: 'Ищем музыку на телефоне.',
  noMusicAlert: 'Музыка не найдена.',
  alarmWillRingWithRandomRingtone: 'Для сигнала будет выбрана случайная мелодия.',
  alarmWillRingWithRandomRingtoneGlobal: 'Для сигналов будет выбираться случайная мелодия.',

  // Ringing while the phone is muted
  criticalAlerts: 'Критические предупреждения',
  criticalAlertsEnabled:
    'Критические предупреждения включены. Сигналы прозвучат, даже если звук телефона выключен или включено Фокусирование.',
  criticalAlertsDisabledShort: 'Сигнал не прозвучит, если звук телефона выключен.',
  criticalAlertsDisabledShortGlobal: 'Сигналы не прозвучат, если звук телефона выключен.',
  allowCriticalAlerts: 'Разрешить критические предупреждения',

  // Snoozing by itself
  autoSnooze: 'Откладывать сигналы автоматически',
  autoSnoozePerAlarm: 'Откладывать сигнал автоматически',
  duration: 'Длительность',
  repeat: 'Повторите',

  // Further texts, by key
  alarmLockScreenNotificationDisabledWarningAndroid:
    'Уведомления о сигналах не появятся на экране блокировки. Нажмите, чтобы исправить.',
  alarmLockScreenNotificationlDisabled:
    'Уведомления о сигналах не появятся на экране блокировки. \n\nНажмите "Включить" и разрешите показывать уведомления о сигналах на экране блокировки.',
  alarmNotificationChannelDisabled:
    'Уведомления о сигналах не будут всплывать на экране. \n\nНажмите "Включить" и разрешите уведомлениям о сигналах всплывать на экране.',
  alarmWillNotRingDueToCriticalAlertsDisabledIos:
    'Сигналы не прозвучат при выключенном звуке телефона, потому что критические предупреждения отключены.\n\nПерейдите в Настройки > Quorel > Уведомления и включите "Критические предупреждения".',
  alarmWillNotRingDueToNotificationsDisabledAndroid:
    'Сигнал не появится на экране, потому что уведомления отключены.\n\nНажмите "Включить", выберите "Уведомления" и разрешите уведомления.',
  alarmWillNotRingDueToNotificationsDisabledIos:
    'Сигналы не прозвучат, потому что уведомления отключены.\n\nПерейдите в Настройки > Quorel > Уведомления и включите "Предупреждения", "Звуки" и "Баннеры".',
  androidChangeAppLanguagePara1:
    'Quorel берёт язык приложения из настроек телефона. Чтобы изменить язык Quorel, выполните следующие шаги:',
  autoSnoozeConfigurationSummary: '{{autoSnoozeDurationLabel}}, {{autoSnoozeCountLabel}}',
  backgroundAppRefreshDisabledPermission:
    'Сигналы могут не прозвучать, потому что у Quorel нет разрешения на фоновое обновление.\n\nНажмите "Включить" и включите "Фоновое обновление приложений".',
  cantAnnounceAlarmTitle: 'Название сигнала не будет произнесено',
  cantDeleteImage: 'Невозможно удалить изображение',
  cantOpenPhotoLibrary: 'Невозможно открыть библиотеку фото',
  cantTakePhoto: 'Невозможно сделать фото',
  cantUploadImage: 'Невозможно загрузить изображение',
  criticalAlertsConfiguration:
    'Сигнал прозвучит с громкостью {{criticalAlertsVolume}}%, даже если звук телефона выключен или включено Фокусирование.',
  criticalAlertsConfigurationGlobal:
    'Сигналы прозвучат с громкостью {{criticalAlertsVolume}}%, даже если звук телефона выключен или включено Фокусирование.',
  criticalAlertsPermissionDenied:
    'Чтобы показывать критические предупреждения, Quorel нужно разрешение телефона. Пожалуйста, включите его в настройках телефона.',
  errorSpeakingAlarmName:
    'Невозможно произнести название сигнала. Пожалуйста, напишите в поддержку: "Настройки > Обратная связь".',
  errorUploadingImageToServer: 'Ошибка загрузки изображения на сервер. Пожалуйста, повторите попытку позже.',
  iosChangeAppLanguagePara1:
    'Quorel берёт язык приложения из настроек телефона. Чтобы изменить язык Quorel, выполните следующие шаги:',
  iosCloseToAllowedNumNotificationsScheduled: {
    zero: 'iOS позволяет приложению запланировать не более 64 уведомлений. Вы использовали их все. Возможно, некоторые сигналы не прозвучат.',
    one: 'iOS позволяет приложению запланировать не более 64 уведомлений. Использовано уведомлений: {{numNotifications}}.',
  },
  noLongerAvailableMusic: 'Файл {{fileName}} больше не доступен. Мелодия заменена на {{defaultRingtoneName}}',
  notificationChannelPopupDisabledWarningAndroid:
    'Уведомления о сигналах не будут всплывать на экране. Нажмите, чтобы исправить.',
  notificationsDisabledAndroid:
    'Уведомления о сигналах не появятся на экране.\n\nНажмите "Включить", выберите "Уведомления" и разрешите уведомления.',
  notificationsDisabledIos:
    'Сигналы не прозвучат, потому что у Quorel нет разрешения показывать уведомления.\n\nПерейдите в Настройки > Quorel > Уведомления и включите "Предупреждения", "Звуки" и "Баннеры".',
  percentVolume: 'Громкость {{volume}}%',
  calendarPurpose: 'Quorel добавляет в ваш календарь сигналы, которые вы выберете.',
  cameraPurpose: 'Quorel делает фото для вашего профиля и сигналов и считывает коды, которые подключают браузер.',
  contactsPurpose:
    'Quorel отправляет имена и номера ваших контактов в свой сервис, который находит тех, кто тоже пользуется Quorel.',
  photosPurpose: 'Quorel показывает изображения, которые вы выберете для профиля и сигналов.',
  permissionDeniedToAccessCalendarAndroid:
    'У Quorel нет разрешения на доступ к календарю.\nПерейдите в Настройки > Приложения > Quorel > Разрешения и разрешите доступ к календарю.',
  permissionDeniedToAccessCalendarIos:
    'У Quorel нет разрешения на доступ к календарю.\nПерейдите в Настройки > Календари и разрешите доступ для Quorel.',
  permissionDeniedToAccessCameraAndroid:
    'У Quorel нет разрешения на доступ к камере.\n\nПерейдите в Настройки > Приложения > Quorel > Разрешения и разрешите доступ к камере.',
  permissionDeniedToAccessCameraIos:
    'У Quorel нет разрешения на доступ к камере. \n\nПерейдите в Настройки > Quorel и разрешите доступ к камере.',
  permissionDeniedToAccessPhotosAndroid:
    'У Quorel нет разрешения на доступ к фото.\n\nПерейдите в "Настройки" > "Приложения" > "Quorel" > "Разрешения" и разрешите доступ к хранилищу.',
  permissionDeniedToAccessPhotosIos:
    'У Quorel нет разрешения на доступ к фото.\n\nПерейдите в Настройки > Quorel и разрешите доступ к фото.',
  earlierPhoneRings:
    'На этом телефоне у Quorel нет нужных разрешений. Пока их нет, сигналы звучат только на прежнем, если вы им ещё пользуетесь. Нажмите, чтобы исправить.',
  earlierPhoneRingsForWrongDate:
    'На этом телефоне неверная дата. Пока вы её не исправите, сигналы звучат только на прежнем, если вы им ещё пользуетесь.',
  storageIsFull: 'Память этого телефона заполнена. Новые изменения могут пропасть. Освободите место, пожалуйста.',
  requiredPermissionsDisabledWarningAndroid: 'У Quorel нет разрешений, нужных для сигналов. Нажмите, чтобы исправить.',
  requiredPermissionsDisabledWarningIos: 'Уведомления отключены. Сигналы не прозвучат. Нажмите, чтобы исправить.',
  ringtoneDurationIsSmall:
    'Чтобы название сигнала было произнесено, мелодия должна длиться не меньше 5 секунд.\n\nПродолжить с этими настройками?',
  soundAndVibrationSummaryString: {
    zero: 'Громкость {{volume}}%, {{ringtoneName}}',
    one: 'Громкость {{volume}}%, {{ringtoneName}}, произносить название',
  },
  soundAndVibrationSummaryStringIos: {
    zero: '{{ringtoneName}}',
    one: 'Критические, громкость {{volume}}%, {{ringtoneName}}',
  },
  storagePermissionDenied: 'Нет доступа к музыке: доступ к хранилищу запрещён.',
  updateParticipantPreReminderDuration:
    'Сейчас невозможно изменить предварительное напоминание. Пожалуйста, повторите попытку чуть позже.',
  unableToUpdateAlarmPreReminderDuration:
    'Сейчас невозможно изменить предварительное напоминание. Пожалуйста, повторите попытку чуть позже.',
  unableToUpdateAlarmRingerSettings:
    'Сейчас невозможно изменить настройки звука. Пожалуйста, повторите попытку чуть позже.',
  unableToUpdateParticipantAlarmRingerSettings:
    'Сейчас невозможно изменить настройки звука. Пожалуйста, повторите попытку чуть позже.',
  unableToUpdateParticipantPreReminderDuration:
    'Сейчас невозможно изменить предварительное напоминание. Пожалуйста, повторите попытку чуть позже.',
};
