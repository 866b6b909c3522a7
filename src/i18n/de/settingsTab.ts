import type { settingsTabTexts as english } from '../en/settingsTab.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTabTexts: Translated<typeof english> = {
  // The tab
  theme: 'Design',
  chooseTheme: 'Design wählen',
  appLanguage: 'Sprache der App',
  rateTheAppSettings: 'App bewerten',
  inviteFriends: 'App teilen',
  quorelOnSocialMedia: 'Quorel in sozialen Medien',
  ringerSettingsWillApplyToNewAlarms:
    'Ihre Änderungen an Klängen und Vibrationen gelten nur für neue Alarme.\n\nBei vorhandenen Alarmen können Sie Klang und Vibration ändern, indem Sie den Alarm bearbeiten.',
  dontShowAgain: 'Nicht mehr anzeigen',

  // Sounds to fall asleep by
  sleepTimer: 'Einschlafmusik',
  sleepMusicTooltip:
    'Spielt Naturklänge, die Körper und Geist entspannen. Nach der angegebenen Dauer hört die Musik auf.',
  sleepTimerTitle: 'Musik abspielen für',
  play: 'Abspielen',
  ongoingSleepTimer: 'Einschlafmusik läuft',
  restartSleepTimer: 'Möchten Sie die laufende Musik stoppen und neue starten?',
  stopSleepTimer: 'Möchten Sie die laufende Musik stoppen?',
  stopSleepMusic: 'Einschlafmusik stoppen',

  // Advanced settings
  info: 'Info',
  graduallyIncreaseVolume: 'Lautstärke allmählich erhöhen',
  graduallyIncreaseVolumeTooltipMessage:
    'Alarme beginnen leise und werden lauter, bis zu der Lautstärke, die Sie für sie eingestellt haben.',
  whenEarphoneIsConnected: 'Wenn Kopfhörer verbunden sind',
  ringOnEarphoneOnly: 'Nur über Kopfhörer klingeln',
  ringOnSpeakerAndEarphone: 'Über Lautsprecher und Kopfhörer klingeln',
  ringOnEarphoneOnlyTooltipTitle: 'Wenn Kopfhörer verbunden sind',
  ringOnEarphoneOnlyTooltipMessage:
    'Solange Kopfhörer verbunden sind, können Alarme nur über die Kopfhörer klingeln oder auch über den Lautsprecher Ihres Telefons.',
  gestureToDismissAnAlarm: 'Geste zum Beenden eines Alarms',
  tapGesture: 'Tippen',
  slideGesture: 'Schieben',
  gestureOptionsTooltipTitle: 'Geste zum Beenden eines Alarms',
  gestureOptionsTooltipMessage:
    'So beenden Sie auf dem Sperrbildschirm einen Alarm, der klingelt. Durch Schieben beenden Sie ihn nicht aus Versehen.',
  ringParticipantAlarmsByDefault: 'Alarme ohne Zusage klingeln lassen',
  ringParticipantAlarmsByDefaultTooltipMessage:
    'Alarme, die andere für Sie hinzufügen, klingeln auch, wenn Sie sie noch nicht akzeptiert haben. Sie klingeln nicht, wenn Sie sie ablehnen.',
  alwaysRingParticipantAlarmsOn: 'Alarme von anderen klingeln, solange Sie sie nicht ablehnen.',
  alwaysRingParticipantAlarmsOff: 'Alarme von anderen klingeln erst, wenn Sie sie akzeptieren.',
  specifyTimezoneForAlarm: 'Zeitzone für Alarme angeben',
  specifyTimezoneForAlarmDefaultTooltipMessage:
    'Beim Erstellen oder Bearbeiten können Sie für jeden Alarm eine Zeitzone wählen. Der Alarm klingelt dann zur Uhrzeit dieser Zeitzone, egal wo Sie sind.',
  notificationSettingsTooltipTitle: 'Benachrichtigungen',
  notificationSettingsTooltipMessage: 'Wählen Sie, welche Arten von Benachrichtigungen Sie erhalten möchten.',
  someNotificationsAreMuted: 'Einige Benachrichtigungen sind stumm geschaltet',
  allNotificationsEnabled: 'Alle Benachrichtigungen sind aktiviert',

  // Kinds of notices, by the names under which the user's choices are stored
  alarmsfromOthersNotifications: 'Alarme von anderen',
  alarmsfromOthersNotificationsTooltipMessage:
    'Benachrichtigungen, wenn Sie als Teilnehmer zu einem Alarm hinzugefügt werden.',
  alarmAcknowledgementNotifications: 'Antworten auf Alarme',
  alarmAcknowledgementNotificationsTooltipMessage:
    'Benachrichtigungen, wenn ein Teilnehmer auf einen Alarm antwortet, an dem auch Sie teilnehmen.',
  alarmChatNotifictions: 'Alarm-Chat',
  alarmChatNotifictionsTooltipMessage: 'Benachrichtigungen über Chat-Nachrichten zu einem Alarm.',
  groupNotifications: 'Gruppen',
  groupNotificationsTooltipMessage:
    'Benachrichtigungen, wenn Sie zu einer Gruppe hinzugefügt oder aus ihr entfernt werden oder wenn jemand anderes hinzugefügt oder entfernt wird.',
  sharedAlarmNotifications: 'Geteilte Alarme',
  sharedAlarmNotificationsTooltipMessage:
    'Benachrichtigungen:\n  - wenn jemand einem Alarm folgt, den Sie über einen Link geteilt haben\n  - wenn ein Alarm geändert wurde, dem Sie folgen',
  quorelWebNotifications: 'Quorel Web',
  quorelWebNotificationsTooltipMessage: 'Benachrichtigungen, die Quorel Web Ihnen sendet.',
  systemNotificationsTooltipMessage:
    'Benachrichtigungen der App über Ereignisse wie diese:\n  - wenn Alarme betroffen sind, weil ein Kontakt die Zeitzone wechselt\n  - wenn ein eingeladener Kontakt sich bei Quorel registriert\n  - wenn Alarme betroffen sind, weil jemand sein Konto löscht',
};
