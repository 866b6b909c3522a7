import type { settingsTexts as english } from '../en/settings.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTexts: Translated<typeof english> = {
  // Steps for Focus modes and for the app language
  settingFocusInstruction1: 'Allez dans "Réglages du téléphone > Concentration".',
  settingFocusInstruction2: 'Appuyez sur le mode de concentration "Ne pas déranger".',
  settingFocusInstruction3: 'Appuyez sur "Apps" et ajoutez Quorel.',
  settingFocusInstruction4: 'Faites de même pour les autres modes de concentration que vous avez configurés.',
  enablingFocusInstruction1: 'Balayez vers le bas depuis le coin supérieur droit pour afficher le Centre de contrôle.',
  enablingFocusInstruction2: 'Appuyez sur Concentration.',
  enablingFocusInstruction3:
    'Appuyez sur Ne pas déranger ou sur tout autre mode de concentration que vous voulez activer.',
  enablingFocusInstruction4:
    'Le mode de concentration activé apparaît comme sélectionné. Appuyez de nouveau dessus pour le désactiver.',
  androidChangeAppLanguageInstruction1: 'Appuyez sur le bouton "Ouvrir les réglages de l\'app" ci-dessous.',
  androidChangeAppLanguageInstruction2:
    'Appuyez sur "Langue" et sélectionnez la langue que vous voulez utiliser pour Quorel.',
  androidChangeAppLanguageInstruction3:
    'Après avoir choisi la langue, revenez ici et cliquez sur le bouton "Redémarrer l\'application" ci-dessous.',
  iosChangeAppLanguageInstruction1:
    'Ouvrez "Réglages du téléphone > Général > Langue et région". Assurez-vous que la langue que vous voulez utiliser pour Quorel figure dans la liste des langues préférées.',
  iosChangeAppLanguageInstruction2:
    'Revenez aux "Réglages du téléphone" et appuyez sur "Quorel" dans la liste des apps en bas.',
  iosChangeAppLanguageInstruction3:
    'Appuyez sur "Langue" et sélectionnez la langue que vous voulez définir pour Quorel. Revenez à l\'application après avoir choisi la langue',

  // What alarms need of the phone
  requestRequiredPermissions: 'Quorel a besoin des permissions suivantes pour faire sonner les alarmes',
  allowDisallowedPermissions: 'Appuyez pour autoriser',
  allowNotifications: 'Autoriser les notifications',
  allowNotificationsDescription: 'Pour afficher les alarmes quand elles sonnent.',
  notificationsAreEnabled: "L'affichage des notifications est déjà autorisé.",
  disableBatteryOptimization: "Gérer l'optimisation de la batterie",
  disableBatteryOptimizationDescription: 'Pour permettre à Quorel de fonctionner en arrière-plan.',
  scheduleExactAlarms: 'Programmer les alarmes',
  scheduleExactAlarmsDescription: "Pour faire sonner les alarmes à l'heure exacte.",

  // Choosing a picture
  takePhoto: 'Prendre une photo',
  chooseFromLibrary: 'Choisir dans la photothèque',

  // How alarms sound
  alarmRingtone: "Sonnerie d'alarme",
  ringtoneDuration: 'Durée de la sonnerie',
  volume: 'Volume',
  playRingtone: 'Écouter la sonnerie',
  stopRingtone: 'Arrêter la sonnerie',
  announceAlarmName: "Annoncer le titre de l'alarme",
  ttsHelperText:
    "Le titre de l'alarme sera annoncé quand l'alarme sonne. Appuyez sur le bouton de lecture devant le titre pour en écouter un aperçu.",
  pickASong: 'Choisir une musique du téléphone',
  fetchMusicFromPhone: 'Recherche de la musique disponible.',
  noMusicAlert: 'Aucun fichier de musique trouvé.',
  alarmWillRingWithRandomRingtone: "Une sonnerie aléatoire sera choisie pour l'alarme.",
  alarmWillRingWithRandomRingtoneGlobal: 'Une sonnerie aléatoire sera choisie pour les alarmes.',

  // Ringing while the phone is muted
  criticalAlerts: 'Alertes critiques',
  criticalAlertsEnabled:
    "Les alertes critiques sont activées. Les alarmes sonneront même quand votre téléphone est en silencieux ou qu'un mode de concentration est activé.",
  criticalAlertsDisabledShort: "L'alarme ne sonnera pas quand votre téléphone est en silencieux.",
  criticalAlertsDisabledShortGlobal: 'Les alarmes ne sonneront pas quand votre téléphone est en silencieux.',
  allowCriticalAlerts: 'Autoriser les alertes critiques',

  // Snoozing by itself
  autoSnooze: 'Rétarder les alarmes automatiquement',
  autoSnoozePerAlarm: "Rétarder l'alarme automatiquement",
  duration: 'Durée',
  repeat: 'Répéter',

  // Further texts, by key
  alarmLockScreenNotificationDisabledWarningAndroid:
    "Les notifications d'alarme n'apparaîtront pas sur l'écran de verrouillage. Appuyez pour corriger.",
  alarmLockScreenNotificationlDisabled:
    "Les notifications d'alarme ne s'afficheront pas sur l'écran de verrouillage. \n\nAppuyez sur \"Activer\" et autorisez les notifications d'alarme à s'afficher sur l'écran de verrouillage.",
  alarmNotificationChannelDisabled:
    "Les notifications d'alarme ne surgiront pas à l'écran. \n\nAppuyez sur \"Activer\" et autorisez les notifications d'alarme à surgir à l'écran.",
  alarmWillNotRingDueToCriticalAlertsDisabledIos:
    'Les alarmes ne sonneront pas quand le téléphone est en silencieux car les alertes critiques sont désactivées.\n\nAllez dans Réglages > Quorel > Notifications et activez "Alertes critiques".',
  alarmWillNotRingDueToNotificationsDisabledAndroid:
    'L\'alarme n\'apparaîtra pas à l\'écran car les notifications sont désactivées.\n\nAppuyez sur "Activer", sélectionnez "Notifications" et autorisez les notifications.',
  alarmWillNotRingDueToNotificationsDisabledIos:
    'Les alarmes ne sonneront pas car les notifications sont désactivées.\n\nAllez dans Réglages > Quorel > Notifications et activez "Alertes", "Sons" et "Bannières".',
  androidChangeAppLanguagePara1:
    'Quorel reprend la langue des réglages de votre téléphone. Veuillez suivre ces étapes pour changer la langue de Quorel :',
  autoSnoozeConfigurationSummary: '{{autoSnoozeDurationLabel}}, {{autoSnoozeCountLabel}}',
  backgroundAppRefreshDisabledPermission:
    'Les alarmes pourraient ne pas sonner car Quorel n\'a pas la permission de s\'actualiser en arrière-plan.\n\nAppuyez sur "Activer", puis activez "Actualisation en arrière-plan".',
  cantAnnounceAlarmTitle: "Impossible d'annoncer le titre de l'alarme",
  cantDeleteImage: "Impossible de supprimer l'image",
  cantOpenPhotoLibrary: "Impossible d'ouvrir la photothèque",
  cantTakePhoto: 'Impossible de prendre une photo',
  cantUploadImage: "Impossible d'envoyer l'image",
  criticalAlertsConfiguration:
    "L'alarme sonnera à {{criticalAlertsVolume}}% du volume même quand votre téléphone est en silencieux ou qu'un mode de concentration est activé.",
  criticalAlertsConfigurationGlobal:
    "Les alarmes sonneront à {{criticalAlertsVolume}}% du volume même quand votre téléphone est en silencieux ou qu'un mode de concentration est activé.",
  criticalAlertsPermissionDenied:
    "Quorel a besoin de la permission de votre téléphone pour afficher des alertes critiques. Veuillez l'accorder dans les réglages de votre téléphone.",
  errorSpeakingAlarmName:
    "Impossible d'annoncer le titre de l'alarme. Veuillez contacter l'assistance depuis \"Réglages > Retour d'information\".",
  errorUploadingImageToServer: "Erreur lors de l'envoi de l'image au serveur. Veuillez réessayer plus tard.",
  iosChangeAppLanguagePara1:
    'Quorel reprend la langue des réglages de votre téléphone. Veuillez suivre ces étapes pour changer la langue de Quorel :',
  iosCloseToAllowedNumNotificationsScheduled: {
    zero: "iOS permet à une application de programmer jusqu'à 64 notifications. Vous les avez toutes utilisées. Il est possible que vous manquiez certaines alarmes.",
    one: "iOS permet à une application de programmer jusqu'à 64 notifications. Vous en avez utilisé {{numNotifications}}.",
  },
  noLongerAvailableMusic: "{{fileName}} n'est plus disponible. La sonnerie a été remplacée par {{defaultRingtoneName}}",
  notificationChannelPopupDisabledWarningAndroid:
    "Les notifications d'alarme ne surgiront pas à l'écran. Appuyez pour corriger.",
  notificationsDisabledAndroid:
    'Les notifications d\'alarme n\'apparaîtront pas à l\'écran.\n\nAppuyez sur "Activer", sélectionnez "Notifications" et autorisez les notifications.',
  notificationsDisabledIos:
    'Les alarmes ne sonneront pas car Quorel n\'a pas la permission d\'afficher des notifications.\n\nAllez dans Réglages > Quorel > Notifications et activez "Alertes", "Sons" et "Bannières".',
  calendarPurpose: 'Quorel ajoute à votre calendrier les alarmes que vous choisissez.',
  cameraPurpose:
    'Quorel prend des photos pour votre profil et vos alarmes, et lit les codes qui connectent un navigateur.',
  contactsPurpose:
    'Quorel envoie les noms et numéros de vos contacts à son service, qui trouve ceux qui utilisent aussi Quorel.',
  photosPurpose: 'Quorel affiche les images que vous choisissez pour votre profil et vos alarmes.',
  permissionDeniedToAccessCalendarAndroid:
    "Quorel n'a pas la permission d'accéder au calendrier.\nAllez dans Réglages > Apps > Quorel > Permissions et autorisez l'accès au calendrier.",
  permissionDeniedToAccessCalendarIos:
    "Quorel n'a pas la permission d'accéder au calendrier.\nAllez dans Réglages > Calendriers et autorisez l'accès à Quorel.",
  permissionDeniedToAccessCameraAndroid:
    "Quorel n'a pas la permission d'accéder à l'appareil photo.\n\nAllez dans Réglages > Apps > Quorel > Permissions et autorisez l'accès à l'appareil photo.",
  permissionDeniedToAccessCameraIos:
    "Quorel n'a pas la permission d'accéder à l'appareil photo. \n\nAllez dans Réglages > Quorel et autorisez l'accès à l'appareil photo.",
  permissionDeniedToAccessPhotosAndroid:
    "Quorel n'a pas la permission d'accéder aux photos.\n\nAllez dans Réglages > Apps > Quorel > Permissions et autorisez l'accès au stockage.",
  permissionDeniedToAccessPhotosIos:
    "Quorel n'a pas la permission d'accéder aux photos.\n\nAllez dans Réglages > Quorel et autorisez l'accès aux photos.",
  earlierPhoneRings:
    "Quorel n'est pas autorisé à sonner sur ce téléphone. En attendant, les alarmes ne sonnent que sur l'ancien, si vous l'utilisez encore. Appuyez pour corriger.",
  earlierPhoneRingsForWrongDate:
    "La date de ce téléphone est fausse. Tant que vous ne la corrigez pas, les alarmes ne sonnent que sur l'ancien, si vous l'utilisez encore.",
  storageIsFull:
    "Le stockage de ce téléphone est plein. Vos modifications peuvent être perdues. Veuillez libérer de l'espace.",
  requiredPermissionsDisabledWarningAndroid:
    "Quorel n'a pas les permissions nécessaires pour faire sonner les alarmes. Appuyez pour corriger.",
  requiredPermissionsDisabledWarningIos:
    'Les notifications sont désactivées. Les alarmes ne sonneront pas. Appuyez pour corriger.',
  ringtoneDurationIsSmall:
    "La sonnerie doit durer au moins 5 secondes pour que le titre de l'alarme soit annoncé.\n\nVoulez-vous continuer avec ces réglages ?",
  soundAndVibrationSummaryString: {
    zero: '{{volume}}% volume, {{ringtoneName}}',
    one: '{{volume}}% volume, {{ringtoneName}}, Annoncer le titre',
  },
  soundAndVibrationSummaryStringIos: {
    zero: '{{ringtoneName}}',
    one: 'Critique, {{volume}}% volume, {{ringtoneName}}',
  },
  storagePermissionDenied: "Impossible d'accéder aux fichiers de musique car l'accès au stockage est refusé.",
  updateParticipantPreReminderDuration:
    'Impossible de mettre à jour la durée du pré-rappel pour le moment. Veuillez réessayer dans quelques instants.',
  unableToUpdateAlarmPreReminderDuration:
    'Impossible de mettre à jour la durée du pré-rappel pour le moment. Veuillez réessayer dans quelques instants.',
  unableToUpdateAlarmRingerSettings:
    'Impossible de mettre à jour les réglages de sonnerie pour le moment. Veuillez réessayer dans quelques instants.',
  unableToUpdateParticipantAlarmRingerSettings:
    'Impossible de mettre à jour les réglages de sonnerie pour le moment. Veuillez réessayer dans quelques instants.',
  unableToUpdateParticipantPreReminderDuration:
    'Impossible de mettre à jour la durée du pré-rappel pour le moment. Veuillez réessayer dans quelques instants.',
};
