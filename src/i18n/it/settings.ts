import type { settingsTexts as english } from '../en/settings.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTexts: Translated<typeof english> = {
  // Steps for Focus modes and for the app language
  settingFocusInstruction1: 'Andare in "Impostazioni telefono > Full immersion".',
  settingFocusInstruction2: 'Toccare il profilo "Non disturbare".',
  settingFocusInstruction3: 'Toccare "App" e aggiungere Quorel.',
  settingFocusInstruction4: 'Fare lo stesso per gli altri profili di Full immersion impostati.',
  enablingFocusInstruction1: "Scorrere verso il basso dall'angolo in alto a destra per aprire il Centro di Controllo.",
  enablingFocusInstruction2: 'Toccare Full immersion.',
  enablingFocusInstruction3: 'Toccare Non disturbare o un altro profilo di Full immersion da attivare.',
  enablingFocusInstruction4: 'Il profilo attivo appare selezionato. Toccarlo di nuovo per disattivarlo.',
  androidChangeAppLanguageInstruction1: 'Toccare il pulsante "Apri impostazioni app" qui sotto.',
  androidChangeAppLanguageInstruction2: 'Toccare "Lingua" e selezionare la lingua da usare per Quorel.',
  androidChangeAppLanguageInstruction3:
    'Dopo aver scelto la lingua, tornare qui e toccare il pulsante "Riavvia app" qui sotto.',
  iosChangeAppLanguageInstruction1:
    'Aprire "Impostazioni telefono > Generali > Lingua e zona". Assicurarsi che la lingua da usare per Quorel sia nell\'elenco delle lingue preferite.',
  iosChangeAppLanguageInstruction2:
    'Tornare a "Impostazioni telefono" e toccare "Quorel" nell\'elenco delle app in fondo.',
  iosChangeAppLanguageInstruction3:
    'Toccare "Lingua" e selezionare la lingua da impostare per Quorel. Dopo aver scelto la lingua, tornare all\'app',

  // What alarms need of the phone
  requestRequiredPermissions: 'Per far suonare gli allarmi, Quorel ha bisogno di queste autorizzazioni',
  allowDisallowedPermissions: 'Toccare per consentire',
  allowNotifications: 'Consenti notifiche',
  allowNotificationsDescription: 'Per mostrare gli allarmi quando suonano.',
  notificationsAreEnabled: 'Il permesso di mostrare notifiche è già stato dato.',
  disableBatteryOptimization: 'Gestisci ottimizzazione batteria',
  disableBatteryOptimizationDescription: 'Per lasciare attivo Quorel in background.',
  scheduleExactAlarms: 'Programma allarmi',
  scheduleExactAlarmsDescription: "Per far suonare gli allarmi all'orario esatto.",
  showFullScreenIntents: 'Mostra allarme a schermo intero',
  showFullScreenIntentsDescription: "L'allarme apparirà a schermo intero quando il telefono è bloccato.",

  // Choosing a picture
  takePhoto: 'Scatta foto',
  chooseFromLibrary: 'Scegli dalla libreria',

  // How alarms sound
  alarmRingtone: 'Suoneria di allarme',
  ringtoneDuration: 'Durata suoneria',
  volume: 'Volume',
  playRingtone: 'Riproduci suoneria',
  stopRingtone: 'Ferma suoneria',
  announceAlarmName: 'Annuncia titolo allarme',
  ttsHelperText:
    "Il titolo dell'allarme verrà annunciato quando l'allarme suona. Toccare il pulsante di riproduzione davanti al titolo per ascoltare un'anteprima.",
  pickASong: 'Scegli musica dal telefono',
  fetchMusicFromPhone: 'Ricerca della musica disponibile.',
  noMusicAlert: 'Nessun file musicale trovato.',
  alarmWillRingWithRandomRingtone: "Per l'allarme verrà scelta una suoneria casuale.",
  alarmWillRingWithRandomRingtoneGlobal: 'Per gli allarmi verrà scelta una suoneria casuale.',

  // Ringing while the phone is muted
  criticalAlerts: 'Avvisi critici',
  criticalAlertsEnabled:
    'Gli avvisi critici sono abilitati. Gli allarmi suoneranno anche quando il telefono è in silenzioso o Full immersion è attiva.',
  criticalAlertsDisabledShort: "L'allarme non suonerà quando il telefono è in silenzioso.",
  criticalAlertsDisabledShortGlobal: 'Gli allarmi non suoneranno quando il telefono è in silenzioso.',
  allowCriticalAlerts: 'Consenti avvisi critici',

  // Snoozing by itself
  autoSnooze: 'Sonnecchiare automatico',
  autoSnoozePerAlarm: 'Sonnecchiare automatico',
  duration: 'Durata',
  repeat: 'Ripeti',

  // Further texts, by key
  alarmLockScreenNotificationDisabledWarningAndroid:
    'Le notifiche degli allarmi non appariranno nella schermata di blocco. Toccare per risolvere.',
  alarmLockScreenNotificationlDisabled:
    'Le notifiche degli allarmi non verranno mostrate nella schermata di blocco. \n\nToccare "Abilita" e consentire alle notifiche degli allarmi di apparire nella schermata di blocco.',
  alarmNotificationChannelDisabled:
    'Le notifiche degli allarmi non appariranno in primo piano sullo schermo. \n\nToccare "Abilita" e consentire alle notifiche degli allarmi di apparire in primo piano.',
  alarmWillNotRingDueToCriticalAlertsDisabledIos:
    'Gli allarmi non suoneranno quando il telefono è in silenzioso perché gli avvisi critici sono disabilitati.\n\nAndate in Impostazioni > Quorel > Notifiche e abilitate "Avvisi critici".',
  alarmWillNotRingDueToNotificationsDisabledAndroid:
    'L\'allarme non apparirà sullo schermo perché le notifiche sono disabilitate.\n\nToccare "Abilita", selezionare "Notifiche" e consentire le notifiche.',
  alarmWillNotRingDueToNotificationsDisabledIos:
    'Gli allarmi non suoneranno perché le notifiche sono disabilitate.\n\nAndate in Impostazioni > Quorel > Notifiche e abilitate "Avvisi", "Suoni" e "Banner".',
  androidChangeAppLanguagePara1:
    "Quorel usa la lingua delle impostazioni del telefono. Seguire questi passaggi per cambiare la lingua dell'app per Quorel:",
  autoSnoozeConfigurationSummary: '{{autoSnoozeDurationLabel}}, {{autoSnoozeCountLabel}}',
  backgroundAppRefreshDisabledPermission:
    'Gli allarmi potrebbero non suonare perché Quorel non ha il permesso di aggiornarsi in background.\n\nToccare "Abilita" e abilitare "Aggiornamento app in background".',
  cantAnnounceAlarmTitle: "Il titolo dell'allarme non verrà annunciato",
  cantDeleteImage: "Impossibile eliminare l'immagine",
  cantOpenPhotoLibrary: 'Impossibile aprire la libreria foto',
  cantTakePhoto: 'Impossibile scattare la foto',
  cantUploadImage: "Impossibile caricare l'immagine",
  criticalAlertsConfiguration:
    "L'allarme suonerà con il volume al {{criticalAlertsVolume}}% anche quando il telefono è in silenzioso o Full immersion è attiva.",
  criticalAlertsConfigurationGlobal:
    'Gli allarmi suoneranno con il volume al {{criticalAlertsVolume}}% anche quando il telefono è in silenzioso o Full immersion è attiva.',
  criticalAlertsPermissionDenied:
    'Quorel ha bisogno del permesso del telefono per mostrare avvisi critici. Abilitare questa autorizzazione nelle impostazioni del telefono.',
  errorSpeakingAlarmName:
    'Impossibile leggere il titolo dell\'allarme. Contattare l\'assistenza da "Impostazioni > Feedback".',
  errorUploadingImageToServer: "Errore durante il caricamento dell'immagine sul server. Riprovare più tardi.",
  iosChangeAppLanguagePara1:
    "Quorel usa la lingua delle impostazioni del telefono. Seguire questi passaggi per cambiare la lingua dell'app per Quorel:",
  iosCloseToAllowedNumNotificationsScheduled: {
    zero: "iOS consente a un'app di programmare fino a 64 notifiche. Le hai usate tutte. È possibile che alcuni allarmi non suonino.",
    one: "iOS consente a un'app di programmare fino a 64 notifiche. Ne hai usate {{numNotifications}}.",
  },
  noLongerAvailableMusic: '{{fileName}} non è più disponibile. La nuova suoneria è {{defaultRingtoneName}}',
  notificationChannelPopupDisabledWarningAndroid:
    'Le notifiche degli allarmi non appariranno in primo piano sullo schermo. Toccare per risolvere.',
  notificationsDisabledAndroid:
    'Le notifiche degli allarmi non appariranno sullo schermo.\n\nToccare "Abilita", selezionare "Notifiche" e consentire le notifiche.',
  notificationsDisabledIos:
    'Gli allarmi non suoneranno perché Quorel non ha il permesso di mostrare notifiche.\n\nAndate in Impostazioni > Quorel > Notifiche e abilitate "Avvisi", "Suoni" e "Banner".',
  percentVolume: 'Volume {{volume}}%',
  calendarPurpose: 'Quorel aggiunge al calendario gli allarmi che scegli.',
  cameraPurpose: 'Quorel scatta foto per il profilo e gli allarmi, e legge i codici che collegano un browser.',
  contactsPurpose: 'Quorel invia i nomi e i numeri dei contatti al suo servizio, che trova chi usa già Quorel.',
  photosPurpose: 'Quorel mostra le immagini che scegli per il profilo e gli allarmi.',
  permissionDeniedToAccessCalendarAndroid:
    "Quorel non ha il permesso di accedere al calendario.\nAndate in Impostazioni > Applicazioni > Quorel > Autorizzazioni e consentite l'accesso al calendario.",
  permissionDeniedToAccessCalendarIos:
    "Quorel non ha il permesso di accedere al calendario.\nAndate in Impostazioni > Calendari e consentite l'accesso a Quorel.",
  permissionDeniedToAccessCameraAndroid:
    "Quorel non ha il permesso di accedere alla fotocamera.\n\nAndate in Impostazioni > Applicazioni > Quorel > Autorizzazioni e consentite l'accesso alla fotocamera.",
  permissionDeniedToAccessCameraIos:
    "Quorel non ha il permesso di accedere alla fotocamera. \n\nAndate in Impostazioni > Quorel e consentite l'accesso alla fotocamera.",
  permissionDeniedToAccessPhotosAndroid:
    "Quorel non ha il permesso di accedere alle foto.\n\nAndate in Impostazioni > Applicazioni > Quorel > Autorizzazioni e consentite l'accesso alla memoria.",
  permissionDeniedToAccessPhotosIos:
    "Quorel non ha il permesso di accedere alle foto.\n\nAndate in Impostazioni > Quorel e consentite l'accesso alle foto.",
  earlierPhoneRings:
    'Quorel non è autorizzato a suonare su questo telefono. Nel frattempo gli allarmi suonano solo su quello precedente, se lo usi ancora. Toccare per risolvere.',
  earlierPhoneRingsForWrongDate:
    'La data di questo telefono è sbagliata. Finché non la correggi, gli allarmi suonano solo su quello precedente, se lo usi ancora.',
  storageIsFull:
    'La memoria di questo telefono è piena. Le modifiche che fai ora possono andare perse. Libera dello spazio.',
  requiredPermissionsDisabledWarningAndroid:
    'Quorel non ha le autorizzazioni necessarie per far suonare gli allarmi. Toccare per risolvere.',
  requiredPermissionsDisabledWarningIos:
    'Le notifiche sono disabilitate. Gli allarmi non suoneranno. Toccare per risolvere.',
  ringtoneDurationIsSmall:
    "La suoneria deve durare almeno 5 secondi perché il titolo dell'allarme venga annunciato.\n\nContinuare con queste impostazioni?",
  soundAndVibrationSummaryString: {
    zero: 'Volume {{volume}}%, {{ringtoneName}}',
    one: 'Volume {{volume}}%, {{ringtoneName}}, annuncia titolo',
  },
  soundAndVibrationSummaryStringIos: { zero: '{{ringtoneName}}', one: 'Critico, volume {{volume}}%, {{ringtoneName}}' },
  storagePermissionDenied: 'Impossibile accedere ai file musicali perché il permesso per la memoria è negato.',
  updateParticipantPreReminderDuration:
    'Impossibile aggiornare la durata del promemoria in questo momento. Riprovare tra qualche istante.',
  unableToUpdateAlarmPreReminderDuration:
    'Impossibile aggiornare la durata del promemoria in questo momento. Riprovare tra qualche istante.',
  unableToUpdateAlarmRingerSettings:
    'Impossibile aggiornare le impostazioni della suoneria in questo momento. Riprovare tra qualche istante.',
  unableToUpdateParticipantAlarmRingerSettings:
    'Impossibile aggiornare le impostazioni della suoneria in questo momento. Riprovare tra qualche istante.',
  unableToUpdateParticipantPreReminderDuration:
    'Impossibile aggiornare la durata del promemoria in questo momento. Riprovare tra qualche istante.',
};
