import type { settingsTabTexts as english } from '../en/settingsTab.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTabTexts: Translated<typeof english> = {
  // The tab
  theme: 'Thème',
  chooseTheme: 'Choisir un thème',
  appLanguage: "Langue de l'application",
  rateTheAppSettings: 'Noter cette application',
  inviteFriends: 'Partager cette application',
  quorelOnSocialMedia: 'Quorel sur les réseaux sociaux',
  ringerSettingsWillApplyToNewAlarms:
    "Les modifications des réglages de son et de vibration ne s'appliqueront qu'aux nouvelles alarmes.\n\nPour une alarme existante, vous pouvez la modifier pour changer ses réglages de son et de vibration.",
  dontShowAgain: 'Ne plus afficher',

  // Sounds to fall asleep by
  sleepTimer: 'Musique pour dormir',
  sleepMusicTooltip:
    "Écoutez des sons naturels pour détendre votre corps et votre esprit. La musique s'arrête après la durée indiquée.",
  sleepTimerTitle: 'Jouer la musique pendant',
  play: 'Lire',
  ongoingSleepTimer: 'Musique pour dormir en cours',
  restartSleepTimer: 'Voulez-vous arrêter la musique en cours et en lancer une nouvelle ?',
  stopSleepTimer: 'Voulez-vous arrêter la musique en cours ?',
  stopSleepMusic: 'Arrêter la musique pour dormir',

  // Advanced settings
  info: 'Info',
  graduallyIncreaseVolume: 'Augmenter progressivement le volume',
  graduallyIncreaseVolumeTooltipMessage:
    "Les alarmes commencent à sonner doucement, puis de plus en plus fort, jusqu'au volume que vous avez défini pour elles.",
  whenEarphoneIsConnected: 'Quand des écouteurs sont branchés',
  ringOnEarphoneOnly: 'Sonner dans les écouteurs seulement',
  ringOnSpeakerAndEarphone: 'Sonner sur le haut-parleur et dans les écouteurs',
  ringOnEarphoneOnlyTooltipTitle: 'Quand des écouteurs sont branchés',
  ringOnEarphoneOnlyTooltipMessage:
    'Quand des écouteurs sont branchés, les alarmes peuvent sonner dans les écouteurs seulement, ou aussi sur le haut-parleur de votre téléphone.',
  gestureToDismissAnAlarm: 'Geste pour arrêter une alarme',
  tapGesture: 'Toucher',
  slideGesture: 'Glisser',
  gestureOptionsTooltipTitle: 'Geste pour arrêter une alarme',
  gestureOptionsTooltipMessage:
    "Ce que vous faites sur l'écran de verrouillage pour arrêter une alarme qui sonne. Glisser évite de l'arrêter par accident.",
  ringParticipantAlarmsByDefault: 'Faire sonner les alarmes sans accepter',
  ringParticipantAlarmsByDefaultTooltipMessage:
    "Les alarmes que d'autres ajoutent pour vous sonneront même si vous ne les avez pas acceptées. Elles ne sonneront pas si vous les refusez.",
  alwaysRingParticipantAlarmsOn: 'Les alarmes des autres sonneront sauf si vous les refusez.',
  alwaysRingParticipantAlarmsOff: 'Les alarmes des autres ne sonneront que si vous les acceptez.',
  specifyTimezoneForAlarm: 'Préciser le fuseau horaire des alarmes',
  specifyTimezoneForAlarmDefaultTooltipMessage:
    "Vous pouvez choisir un fuseau horaire pour chaque alarme quand vous la créez ou la modifiez. L'alarme sonnera à l'heure de ce fuseau horaire, où que vous soyez.",
  notificationSettingsTooltipTitle: 'Réglages des notifications',
  notificationSettingsTooltipMessage: 'Choisissez les types de notifications que vous voulez recevoir.',
  someNotificationsAreMuted: 'Certaines notifications sont muettes',
  allNotificationsEnabled: 'Toutes les notifications sont activées',

  // Kinds of notices, by the names under which the user's choices are stored
  alarmsfromOthersNotifications: "Notifications d'alarmes des participants",
  alarmsfromOthersNotificationsTooltipMessage:
    'Notifications envoyées quand vous êtes ajouté à une alarme comme participant.',
  alarmAcknowledgementNotifications: 'Notifications de réponse aux alarmes',
  alarmAcknowledgementNotificationsTooltipMessage:
    'Notifications envoyées quand un participant répond à une alarme à laquelle vous participez aussi.',
  alarmChatNotifictions: "Notifications de discussion d'alarme",
  alarmChatNotifictionsTooltipMessage: "Notifications envoyées pour les messages de discussion d'une alarme.",
  groupNotifications: 'Notifications de groupe',
  groupNotificationsTooltipMessage:
    "Notifications envoyées quand vous êtes ajouté à un groupe ou retiré d'un groupe, ou quand quelqu'un d'autre est ajouté à un groupe ou en est retiré.",
  sharedAlarmNotifications: "Notifications d'alarmes partagées",
  sharedAlarmNotificationsTooltipMessage:
    "Notifications envoyées :\n  - quand quelqu'un commence à suivre une alarme que vous avez partagée à l'aide d'un lien\n  - quand une alarme que vous suivez a été modifiée",
  quorelWebNotifications: 'Notifications Web Quorel',
  quorelWebNotificationsTooltipMessage: 'Notifications qui vous sont envoyées depuis Quorel Web.',
  systemNotificationsTooltipMessage:
    "Notifications créées par l'application pour des événements tels que :\n  - des alarmes touchées par le changement de fuseau horaire d'un contact\n  - l'inscription dans Quorel d'un contact invité\n  - des alarmes touchées par la suppression d'un compte",
};
