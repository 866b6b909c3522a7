import type { settingsTexts as english } from '../en/settings.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTexts: Translated<typeof english> = {
  // Steps for Focus modes and for the app language
  settingFocusInstruction1: 'Gehen Sie zu "Einstellungen des Telefons > Fokus".',
  settingFocusInstruction2: 'Tippen Sie auf das Fokusprofil "Nicht stören".',
  settingFocusInstruction3: 'Tippen Sie auf "Apps" und fügen Sie Quorel hinzu.',
  settingFocusInstruction4: 'Wiederholen Sie das für andere Fokusprofile, die Sie eingerichtet haben.',
  enablingFocusInstruction1: 'Streichen Sie von der rechten oberen Ecke nach unten, um das Kontrollzentrum zu öffnen.',
  enablingFocusInstruction2: 'Tippen Sie auf "Fokus".',
  enablingFocusInstruction3: 'Tippen Sie auf "Nicht stören" oder ein anderes Fokusprofil, das Sie aktivieren möchten.',
  enablingFocusInstruction4:
    'Der derzeit aktive Fokus erscheint ausgewählt. Tippen Sie erneut darauf, um ihn zu deaktivieren.',
  androidChangeAppLanguageInstruction1: 'Tippen Sie unten auf "App-Einstellungen öffnen".',
  androidChangeAppLanguageInstruction2:
    'Tippen Sie auf "Sprache" und wählen Sie die Sprache, die Sie für Quorel verwenden möchten.',
  androidChangeAppLanguageInstruction3: 'Kommen Sie danach hierher zurück und tippen Sie unten auf "App neu starten".',
  iosChangeAppLanguageInstruction1:
    'Öffnen Sie "Einstellungen des Telefons > Allgemein > Sprache & Region". Stellen Sie sicher, dass die Sprache, die Sie für Quorel verwenden möchten, in der Liste der bevorzugten Sprachen steht.',
  iosChangeAppLanguageInstruction2:
    'Gehen Sie zurück zu den Einstellungen des Telefons und tippen Sie unten in der Liste der Apps auf "Quorel".',
  iosChangeAppLanguageInstruction3:
    'Tippen Sie auf "Sprache" und wählen Sie die Sprache für Quorel. Kommen Sie danach in die App zurück',

  // What alarms need of the phone
  requestRequiredPermissions: 'Damit Alarme klingeln, braucht Quorel folgende Berechtigungen',
  allowDisallowedPermissions: 'Zum Zulassen tippen',
  allowNotifications: 'Benachrichtigungen zulassen',
  allowNotificationsDescription: 'Um Alarme anzuzeigen, wenn sie klingeln.',
  notificationsAreEnabled: 'Benachrichtigungen sind bereits erlaubt.',
  disableBatteryOptimization: 'Akku-Optimierung verwalten',
  disableBatteryOptimizationDescription: 'Damit Quorel im Hintergrund laufen kann.',
  scheduleExactAlarms: 'Alarme planen',
  scheduleExactAlarmsDescription: 'Damit Alarme zur genauen Zeit klingeln.',
  showFullScreenIntents: 'Alarm im Vollbild anzeigen',
  showFullScreenIntentsDescription: 'Der Alarm füllt den Bildschirm, wenn das Telefon gesperrt ist.',

  // Choosing a picture
  takePhoto: 'Foto aufnehmen',
  chooseFromLibrary: 'Aus Mediathek wählen',

  // How alarms sound
  alarmRingtone: 'Alarm-Klingelton',
  ringtoneDuration: 'Dauer des Klingeltons',
  volume: 'Lautstärke',
  playRingtone: 'Klingelton abspielen',
  stopRingtone: 'Klingelton stoppen',
  announceAlarmName: 'Alarmtitel ansagen',
  ttsHelperText:
    'Wenn der Alarm klingelt, wird sein Titel angesagt. Tippen Sie auf die Wiedergabetaste vor dem Alarmtitel, um ihn probeweise zu hören.',
  pickASong: 'Musik vom Telefon wählen',
  fetchMusicFromPhone: 'Verfügbare Musik wird gesucht.',
  noMusicAlert: 'Keine Musikdateien gefunden.',
  alarmWillRingWithRandomRingtone: 'Für den Alarm wird ein zufälliger Klingelton gewählt.',
  alarmWillRingWithRandomRingtoneGlobal: 'Für Alarme wird ein zufälliger Klingelton gewählt.',

  // Ringing while the phone is muted
  criticalAlerts: 'Kritische Hinweise',
  criticalAlertsEnabled:
    'Kritische Hinweise sind aktiviert. Alarme klingeln auch, wenn Ihr Telefon stumm geschaltet oder ein Fokus aktiv ist.',
  criticalAlertsDisabledShort: 'Der Alarm klingelt nicht, wenn Ihr Telefon stumm geschaltet ist.',
  criticalAlertsDisabledShortGlobal: 'Alarme klingeln nicht, wenn Ihr Telefon stumm geschaltet ist.',
  allowCriticalAlerts: 'Kritische Hinweise zulassen',

  // Snoozing by itself
  autoSnooze: 'Alarme automatisch schlummern lassen',
  autoSnoozePerAlarm: 'Alarm automatisch schlummern lassen',
  duration: 'Dauer',
  repeat: 'Wiederholen',

  // Further texts, by key
  alarmLockScreenNotificationDisabledWarningAndroid:
    'Benachrichtigungen über Alarme erscheinen nicht auf dem Sperrbildschirm. Tippen Sie, um das zu beheben.',
  alarmLockScreenNotificationlDisabled:
    'Benachrichtigungen über Alarme erscheinen nicht auf dem Sperrbildschirm.\n\nTippen Sie auf "Aktivieren" und erlauben Sie sie auf dem Sperrbildschirm.',
  alarmNotificationChannelDisabled:
    'Benachrichtigungen über Alarme werden nicht eingeblendet.\n\nTippen Sie auf "Aktivieren" und erlauben Sie, dass sie auf dem Bildschirm eingeblendet werden.',
  alarmWillNotRingDueToCriticalAlertsDisabledIos:
    'Alarme klingeln nicht, wenn das Telefon stumm geschaltet ist, weil kritische Hinweise deaktiviert sind.\n\nGehen Sie zu Einstellungen > Quorel > Mitteilungen und aktivieren Sie "Kritische Hinweise".',
  alarmWillNotRingDueToNotificationsDisabledAndroid:
    'Der Alarm erscheint nicht auf dem Bildschirm, weil Benachrichtigungen deaktiviert sind.\n\nTippen Sie auf "Aktivieren", wählen Sie "Benachrichtigungen" und erlauben Sie sie.',
  alarmWillNotRingDueToNotificationsDisabledIos:
    'Alarme klingeln nicht, weil Benachrichtigungen deaktiviert sind.\n\nGehen Sie zu Einstellungen > Quorel > Mitteilungen und aktivieren Sie "Hinweise", "Töne" und "Banner".',
  androidChangeAppLanguagePara1:
    'Quorel übernimmt die Sprache aus den Einstellungen Ihres Telefons. So ändern Sie die Sprache für Quorel:',
  autoSnoozeConfigurationSummary: '{{autoSnoozeDurationLabel}}, {{autoSnoozeCountLabel}}',
  backgroundAppRefreshDisabledPermission:
    'Alarme klingeln möglicherweise nicht, weil Quorel keine Berechtigung für die Hintergrundaktualisierung hat.\n\nTippen Sie auf "Aktivieren" und schalten Sie "Hintergrundaktualisierung" ein.',
  cantAnnounceAlarmTitle: 'Der Alarmtitel wird nicht angesagt',
  cantDeleteImage: 'Bild kann nicht gelöscht werden',
  cantOpenPhotoLibrary: 'Mediathek kann nicht geöffnet werden',
  cantTakePhoto: 'Foto kann nicht aufgenommen werden',
  cantUploadImage: 'Bild kann nicht hochgeladen werden',
  criticalAlertsConfiguration:
    'Der Alarm klingelt mit {{criticalAlertsVolume}} % Lautstärke, auch wenn Ihr Telefon stumm geschaltet oder ein Fokus aktiv ist.',
  criticalAlertsConfigurationGlobal:
    'Alarme klingeln mit {{criticalAlertsVolume}} % Lautstärke, auch wenn Ihr Telefon stumm geschaltet oder ein Fokus aktiv ist.',
  criticalAlertsPermissionDenied:
    'Quorel braucht die Erlaubnis Ihres Telefons, kritische Hinweise anzuzeigen. Bitte aktivieren Sie diese Berechtigung in den Einstellungen Ihres Telefons.',
  errorSpeakingAlarmName:
    'Der Alarmtitel kann nicht angesagt werden. Bitte schreiben Sie uns über "Einstellungen > Rückmeldung".',
  errorUploadingImageToServer: 'Fehler beim Hochladen des Bildes. Bitte versuchen Sie es später erneut.',
  iosChangeAppLanguagePara1:
    'Quorel übernimmt die Sprache aus den Einstellungen Ihres Telefons. So ändern Sie die Sprache für Quorel:',
  iosCloseToAllowedNumNotificationsScheduled: {
    zero: 'iOS erlaubt einer App höchstens 64 geplante Benachrichtigungen. Sie haben alle verbraucht. Möglicherweise verpassen Sie einige Alarme.',
    one: 'iOS erlaubt einer App höchstens 64 geplante Benachrichtigungen. Sie haben davon {{numNotifications}} verbraucht.',
  },
  noLongerAvailableMusic:
    '{{fileName}} ist nicht mehr verfügbar. Der Klingelton wurde geändert in: {{defaultRingtoneName}}',
  notificationChannelPopupDisabledWarningAndroid:
    'Benachrichtigungen über Alarme werden nicht eingeblendet. Tippen Sie, um das zu beheben.',
  notificationsDisabledAndroid:
    'Benachrichtigungen über Alarme erscheinen nicht auf dem Bildschirm.\n\nTippen Sie auf "Aktivieren", wählen Sie "Benachrichtigungen" und erlauben Sie sie.',
  notificationsDisabledIos:
    'Alarme klingeln nicht, weil Quorel keine Berechtigung hat, Benachrichtigungen anzuzeigen.\n\nGehen Sie zu Einstellungen > Quorel > Mitteilungen und aktivieren Sie "Hinweise", "Töne" und "Banner".',
  percentVolume: '{{volume}} % Lautstärke',
  calendarPurpose: 'Quorel trägt die Alarme, die Sie auswählen, in Ihren Kalender ein.',
  cameraPurpose:
    'Quorel nimmt Fotos für Ihr Profil und Ihre Alarme auf und liest die Codes, die einen Browser verbinden.',
  contactsPurpose:
    'Quorel sendet die Namen und Nummern Ihrer Kontakte an seinen Dienst, der diejenigen findet, die ebenfalls Quorel nutzen.',
  photosPurpose: 'Quorel zeigt die Bilder, die Sie für Ihr Profil und Ihre Alarme auswählen.',
  permissionDeniedToAccessCalendarAndroid:
    'Quorel hat keine Berechtigung, auf den Kalender zuzugreifen.\nGehen Sie zu Einstellungen > Apps > Quorel > Berechtigungen und erlauben Sie den Zugriff auf den Kalender.',
  permissionDeniedToAccessCalendarIos:
    'Quorel hat keine Berechtigung, auf den Kalender zuzugreifen.\nGehen Sie zu Einstellungen > Kalender und erlauben Sie Quorel den Zugriff.',
  permissionDeniedToAccessCameraAndroid:
    'Quorel hat keine Berechtigung, auf die Kamera zuzugreifen.\n\nGehen Sie zu Einstellungen > Apps > Quorel > Berechtigungen und erlauben Sie den Zugriff auf die Kamera.',
  permissionDeniedToAccessCameraIos:
    'Quorel hat keine Berechtigung, auf die Kamera zuzugreifen.\n\nGehen Sie zu Einstellungen > Quorel und erlauben Sie den Zugriff auf die Kamera.',
  permissionDeniedToAccessPhotosAndroid:
    'Quorel hat keine Berechtigung, auf Fotos zuzugreifen.\n\nGehen Sie zu Einstellungen > Apps > Quorel > Berechtigungen und erlauben Sie den Zugriff auf den Speicher.',
  permissionDeniedToAccessPhotosIos:
    'Quorel hat keine Berechtigung, auf Fotos zuzugreifen.\n\nGehen Sie zu Einstellungen > Quorel und erlauben Sie den Zugriff auf Fotos.',
  earlierPhoneRings:
    'Quorel darf auf diesem Telefon nicht klingeln. Bis Sie das ändern, klingeln Alarme nur auf Ihrem bisherigen, falls Sie es noch verwenden. Tippen Sie, um das zu beheben.',
  earlierPhoneRingsForWrongDate:
    'Das Datum dieses Telefons ist falsch. Bis Sie es richtig stellen, klingeln Alarme nur auf Ihrem bisherigen, falls Sie es noch verwenden.',
  storageIsFull:
    'Der Speicher dieses Telefons ist voll. Was Sie jetzt ändern, kann verloren gehen. Bitte schaffen Sie Platz.',
  requiredPermissionsDisabledWarningAndroid:
    'Quorel fehlen Berechtigungen, um Alarme klingeln zu lassen. Tippen Sie, um das zu beheben.',
  requiredPermissionsDisabledWarningIos:
    'Benachrichtigungen sind deaktiviert. Alarme klingeln nicht. Tippen Sie, um das zu beheben.',
  ringtoneDurationIsSmall:
    'Damit der Alarmtitel angesagt wird, muss der Klingelton mindestens 5 Sekunden dauern.\n\nMöchten Sie mit diesen Einstellungen fortfahren?',
  soundAndVibrationSummaryString: {
    zero: '{{volume}} % Lautstärke, {{ringtoneName}}',
    one: '{{volume}} % Lautstärke, {{ringtoneName}}, Titel ansagen',
  },
  soundAndVibrationSummaryStringIos: {
    zero: '{{ringtoneName}}',
    one: 'Kritisch, {{volume}} %, {{ringtoneName}}',
  },
  storagePermissionDenied:
    'Auf Musikdateien kann nicht zugegriffen werden, weil die Berechtigung für den Speicher fehlt.',
  updateParticipantPreReminderDuration:
    'Die Dauer der Vorab-Erinnerung kann derzeit nicht geändert werden. Bitte versuchen Sie es gleich noch einmal.',
  unableToUpdateAlarmPreReminderDuration:
    'Die Dauer der Vorab-Erinnerung kann derzeit nicht geändert werden. Bitte versuchen Sie es gleich noch einmal.',
  unableToUpdateAlarmRingerSettings:
    'Die Klingeleinstellungen können derzeit nicht geändert werden. Bitte versuchen Sie es gleich noch einmal.',
  unableToUpdateParticipantAlarmRingerSettings:
    'Die Klingeleinstellungen können derzeit nicht geändert werden. Bitte versuchen Sie es gleich noch einmal.',
  unableToUpdateParticipantPreReminderDuration:
    'Die Dauer der Vorab-Erinnerung kann derzeit nicht geändert werden. Bitte versuchen Sie es gleich noch einmal.',
};
