/** Sound, snooze, notifications and permissions. */
export const settingsTexts = {
  // Steps for Focus modes and for the app language
  settingFocusInstruction1: 'Go to "Phone Settings > Focus".',
  settingFocusInstruction2: 'Tap on "Do Not Disturb" focus profile.',
  settingFocusInstruction3: 'Tap on "Apps" and add Quorel.',
  settingFocusInstruction4: 'Do the same for other Focus profiles that you set up.',
  enablingFocusInstruction1: 'Swipe down from top right edge to view the Control Center.',
  enablingFocusInstruction2: 'Tap on Focus.',
  enablingFocusInstruction3: 'Tap on Do Not Disturb or any other Focus profile that you want to enable.',
  enablingFocusInstruction4: 'Currently enabled Focus appears to be selected. You can tap on it again to disable it.',
  androidChangeAppLanguageInstruction1: 'Tap on "Open App Settings" button below.',
  androidChangeAppLanguageInstruction2: 'Tap on "Language" and select the language that you want to use for Quorel.',
  androidChangeAppLanguageInstruction3:
    'After picking the language, come back here and click on the “Restart App” button below.',
  iosChangeAppLanguageInstruction1:
    'Open “Phone Settings > General > Language & Region”. Make sure that the language that you want to use for Quorel is present in the list of preferred languages.',
  iosChangeAppLanguageInstruction2:
    'Go back to “Phone Settings" and tap on "Quorel" in the list of apps at the bottom.',
  iosChangeAppLanguageInstruction3:
    'Tap on “Language" and select the language that you want to set for Quorel. Come back to the app after picking the language',

  // What alarms need of the phone
  requestRequiredPermissions: 'Quorel requires the following permissions to ring alarms',
  allowDisallowedPermissions: 'Tap to allow',
  allowNotifications: 'Allow Notifications',
  allowNotificationsDescription: 'To display alarms when they ring.',
  notificationsAreEnabled: 'Permission to show notifications is already allowed.',
  disableBatteryOptimization: 'Manage Battery Optimization',
  disableBatteryOptimizationDescription: 'To allow Quorel to run in the background.',
  scheduleExactAlarms: 'Schedule Alarms',
  scheduleExactAlarmsDescription: 'To ring alarms at the exact time.',
  showFullScreenIntents: 'Show Alarm on Full Screen',
  showFullScreenIntentsDescription: 'Alarm wil appear on full screen when phone is locked.',

  // Choosing a picture
  takePhoto: 'Take Photo',
  chooseFromLibrary: 'Choose From Library',

  // How alarms sound
  alarmRingtone: 'Alarm Ringtone',
  ringtoneDuration: 'Ringtone Duration',
  volume: 'Volume',
  playRingtone: 'Play Ringtone',
  stopRingtone: 'Stop Ringtone',
  announceAlarmName: 'Announce Alarm Title',
  ttsHelperText:
    'The alarm title will be announced when the alarm rings. You can tap on the play button in front of the alarm title to hear a preview.',
  pickASong: 'Pick music from phone',
  fetchMusicFromPhone: 'Finding available music.',
  noMusicAlert: 'No music files found.',
  alarmWillRingWithRandomRingtone: 'A random ringtone will be chosen for the alarm.',
  alarmWillRingWithRandomRingtoneGlobal: 'A random ringtone will be chosen for alarms.',

  // Ringing while the phone is muted
  criticalAlerts: 'Critical Alerts',
  criticalAlertsEnabled:
    'Critical Alerts are enabled. Alarms will ring even when your phone is muted or a Focus is on.',
  criticalAlertsDisabledShort: 'Alarm will not ring when your phone is muted.',
  criticalAlertsDisabledShortGlobal: 'Alarms will not ring when your phone is muted.',
  allowCriticalAlerts: 'Allow Critical Alerts',

  // Snoozing by itself
  autoSnooze: 'Snooze Alarms Automatically',
  autoSnoozePerAlarm: 'Snooze Alarm Automatically',
  duration: 'Duration',
  repeat: 'Repeat',

  // Further texts, by key
  alarmLockScreenNotificationDisabledWarningAndroid:
    'Alarm notifications will not appear on the lock screen. Tap to fix.',
  alarmLockScreenNotificationlDisabled:
    'Alarm notifications will not show on the lock screen. \n\nTap "Enable", and allow the alarm notifications to show on the lock screen.',
  alarmNotificationChannelDisabled:
    'Alarm notifications will not pop up on the screen. \n\nTap "Enable", and allow the alarm notifications to pop up on the screen.',
  alarmWillNotRingDueToCriticalAlertsDisabledIos:
    'Alarms will not ring when phone is muted because critical alerts are disabled.\n\nGo to Settings > Quorel > Notifications and enable "Critical Alerts".',
  alarmWillNotRingDueToNotificationsDisabledAndroid:
    'The alarm will not appear on the screen because notifications are disabled.\n\nTap "Enable", select "Notifications" and allow notifications.',
  alarmWillNotRingDueToNotificationsDisabledIos:
    'Alarms will not ring because notifications are disabled.\n\nGo to Settings > Quorel > Notifications and enable "Alerts", "Sounds", and "Banners".',
  androidChangeAppLanguagePara1:
    'Quorel picks the app language from your phone settings. Please follow these steps to change the app language for Quorel:',
  autoSnoozeConfigurationSummary: '{{autoSnoozeDurationLabel}}, {{autoSnoozeCountLabel}}',
  backgroundAppRefreshDisabledPermission:
    'Alarms may not ring because Quorel doesn\'t have permission to perform background app refresh.\n\nTap "Enable", and enable "Background App Refresh".',
  cantAnnounceAlarmTitle: "Alarm title won't be announced",
  cantDeleteImage: "Can't Delete Image",
  cantOpenPhotoLibrary: "Can't Open Photo Library",
  cantTakePhoto: "Can't Take Photo",
  cantUploadImage: "Can't Upload Image",
  criticalAlertsConfiguration:
    'Alarm will ring at {{criticalAlertsVolume}}% volume even when your phone is muted or a Focus is on.',
  criticalAlertsConfigurationGlobal:
    'Alarms will ring at {{criticalAlertsVolume}}% volume even when your phone is muted or a Focus is on.',
  criticalAlertsPermissionDenied:
    'Quorel requires permission from your phone to show critical alerts. Please enable this permission in your phone settings.',
  errorSpeakingAlarmName: 'Unable to speak the alarm title. Please contact support from "Settings > Feedback".',
  errorUploadingImageToServer: 'Error uploading image to server. Please try again later.',
  iosChangeAppLanguagePara1:
    'Quorel picks the app language from your phone settings. Please follow these steps to change the app language for Quorel:',
  iosCloseToAllowedNumNotificationsScheduled: {
    zero: 'iOS allows an app to schedule upto 64 notifications. You have used up all of those notifications. It is possible that you may miss some alarms.',
    one: 'iOS allows an app to schedule upto 64 notifications. You have used up {{numNotifications}} of those notifications.',
  },
  noLongerAvailableMusic: '{{fileName}} is no longer available. Ringtone has been changed to {{defaultRingtoneName}}',
  notificationChannelPopupDisabledWarningAndroid: 'Alarm notifications will not pop up on the screen. Tap to fix.',
  notificationsDisabledAndroid:
    'Alarm notifications will not appear on the screen.\n\nTap "Enable", select "Notifications" and allow notifications.',
  notificationsDisabledIos:
    'Alarms will not ring because Quorel doesn\'t have permission to show notifications.\n\nGo to Settings > Quorel > Notifications and enable "Alerts", "Sounds", and "Banners".',
  percentVolume: '{{volume}}% volume',
  calendarPurpose: 'Quorel adds the alarms that you choose to your calendar.',
  cameraPurpose: 'Quorel takes photos for your profile and your alarms, and reads the codes that connect a browser.',
  contactsPurpose:
    'Quorel sends the names and numbers of your contacts to its service, which finds those who use Quorel, too.',
  photosPurpose: 'Quorel shows the pictures that you choose for your profile and your alarms.',
  permissionDeniedToAccessCalendarAndroid:
    "Quorel doesn't have permission to access calendar.\nGo to Settings > Apps > Quorel > Permissions and allow access to Calendar.",
  permissionDeniedToAccessCalendarIos:
    "Quorel doesn't have permission to access calendar.\nGo to Settings > Calendars and allow access to Quorel.",
  permissionDeniedToAccessCameraAndroid:
    "Quorel doesn't have permission to access camera.\n\nGo to Settings > Apps > Quorel > Permissions and allow access to camera.",
  permissionDeniedToAccessCameraIos:
    "Quorel doesn't have permission to access camera. \n\nGo to Settings > Quorel and allow access to camera.",
  permissionDeniedToAccessPhotosAndroid:
    "Quorel doesn't have permission to access photos.\n\nGo to Settings > Apps > Quorel > Permissions and allow access to storage.",
  permissionDeniedToAccessPhotosIos:
    "Quorel doesn't have permission to access photos.\n\nGo to Settings > Quorel and allow access to photos.",
  earlierPhoneRings:
    "Quorel isn't allowed to ring on this phone. Until it is, alarms ring only on your previous one, if you still use it. Tap to fix.",
  earlierPhoneRingsForWrongDate:
    'The date of this phone is wrong. Until you set it right, alarms ring only on your previous one, if you still use it.',
  storageIsFull: "This phone's storage is full. What you change now may be lost. Please free up some space.",
  requiredPermissionsDisabledWarningAndroid: "Quorel doesn't have the required permissions to ring alarms. Tap to fix.",
  requiredPermissionsDisabledWarningIos: 'Notifications are disabled. Alarms will not ring. Tap to fix.',
  ringtoneDurationIsSmall:
    'Ringtone duration should be at least 5 seconds for the alarm title to be announced.\n\nDo you want to continue with these settings?',
  soundAndVibrationSummaryString: {
    zero: '{{volume}}% volume, {{ringtoneName}}',
    one: '{{volume}}% volume, {{ringtoneName}}, Announce Title',
  },
  soundAndVibrationSummaryStringIos: {
    zero: '{{ringtoneName}}',
    one: 'Critical, {{volume}}% volume, {{ringtoneName}}',
  },
  storagePermissionDenied: "Can't access music files because storage permission is denied.",
  updateParticipantPreReminderDuration:
    'Unable to update pre-reminder duration at this time. Please try again in a few moments.',
  unableToUpdateAlarmPreReminderDuration:
    'Unable to update pre reminder duratioon at this time. Please try again in a few moments.',
  unableToUpdateAlarmRingerSettings:
    'Unable to update ringer settings at this time. Please try again in a few moments.',
  unableToUpdateParticipantAlarmRingerSettings:
    'Unable to update ringer settings at this time. Please try again in a few moments.',
  unableToUpdateParticipantPreReminderDuration:
    'Unable to update pre-reminder duration at this time. Please try again in a few moments.',
} as const;
