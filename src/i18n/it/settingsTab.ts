import type { settingsTabTexts as english } from '../en/settingsTab.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTabTexts: Translated<typeof english> = {
  // The tab
  theme: 'Tema',
  chooseTheme: 'Scegli tema',
  appLanguage: "Lingua dell'app",
  rateTheAppSettings: 'Valuta questa app',
  inviteFriends: 'Condividi questa app',
  quorelOnSocialMedia: 'Quorel sui social',
  ringerSettingsWillApplyToNewAlarms:
    "Le modifiche alle impostazioni di suono e vibrazione valgono solo per i nuovi allarmi.\n\nPer cambiare suono e vibrazione di un allarme esistente, modificare l'allarme.",
  dontShowAgain: 'Non mostrare più',

  // Sounds to fall asleep by
  sleepTimer: 'Musica per dormire',
  sleepMusicTooltip: 'Suoni della natura per rilassare corpo e mente. La musica si ferma dopo la durata specificata.',
  sleepTimerTitle: 'Riproduci musica per',
  play: 'Riproduci',
  ongoingSleepTimer: 'Musica per dormire in corso',
  restartSleepTimer: "Vuoi fermare la musica attuale e farne partire un'altra?",
  stopSleepTimer: 'Vuoi fermare la musica attuale?',
  stopSleepMusic: 'Ferma musica per dormire',

  // Advanced settings
  info: 'Info',
  graduallyIncreaseVolume: 'Aumenta il volume gradualmente',
  graduallyIncreaseVolumeTooltipMessage: 'Gli allarmi cominciano a suonare piano e aumentano fino al volume impostato.',
  whenEarphoneIsConnected: 'Con gli auricolari collegati',
  ringOnEarphoneOnly: 'Suona solo negli auricolari',
  ringOnSpeakerAndEarphone: 'Suona in altoparlante e auricolari',
  ringOnEarphoneOnlyTooltipTitle: 'Con gli auricolari collegati',
  ringOnEarphoneOnlyTooltipMessage:
    "Quando gli auricolari sono collegati, gli allarmi possono suonare solo negli auricolari o anche dall'altoparlante del telefono.",
  gestureToDismissAnAlarm: 'Gesto per ignorare un allarme',
  tapGesture: 'Tocco',
  slideGesture: 'Scorrimento',
  gestureOptionsTooltipTitle: 'Gesto per ignorare un allarme',
  gestureOptionsTooltipMessage:
    'Il gesto da fare nella schermata di blocco per ignorare un allarme che suona. Lo scorrimento evita di ignorarlo per sbaglio.',
  ringParticipantAlarmsByDefault: 'Suona allarmi non accettati',
  ringParticipantAlarmsByDefaultTooltipMessage:
    'Gli allarmi a cui altri ti aggiungono suoneranno anche se non li hai accettati. Non suoneranno se li declini.',
  alwaysRingParticipantAlarmsOn: 'Gli allarmi degli altri suoneranno a meno che tu non li declini.',
  alwaysRingParticipantAlarmsOff: 'Gli allarmi degli altri non suoneranno finché non li accetti.',
  specifyTimezoneForAlarm: 'Specifica fuso orario per gli allarmi',
  specifyTimezoneForAlarmDefaultTooltipMessage:
    "Si può scegliere un fuso orario per ogni allarme quando lo si crea o modifica. L'allarme suonerà all'ora di quel fuso orario, ovunque ti trovi.",
  notificationSettingsTooltipTitle: 'Impostazioni notifiche',
  notificationSettingsTooltipMessage: 'Scegliere i tipi di notifiche da ricevere.',
  someNotificationsAreMuted: 'Alcune notifiche sono silenziate',
  allNotificationsEnabled: 'Tutte le notifiche sono abilitate',

  // Kinds of notices, by the names under which the user's choices are stored
  alarmsfromOthersNotifications: 'Notifiche degli allarmi altrui',
  alarmsfromOthersNotificationsTooltipMessage:
    'Notifiche inviate quando qualcuno ti aggiunge a un allarme come partecipante.',
  alarmAcknowledgementNotifications: 'Notifiche delle risposte agli allarmi',
  alarmAcknowledgementNotificationsTooltipMessage:
    'Notifiche inviate quando un partecipante risponde a un allarme a cui partecipi anche tu.',
  alarmChatNotifictions: 'Notifiche delle chat degli allarmi',
  alarmChatNotifictionsTooltipMessage: 'Notifiche inviate per i messaggi nella chat di un allarme.',
  groupNotifications: 'Notifiche dei gruppi',
  groupNotificationsTooltipMessage:
    "Notifiche inviate quando qualcuno ti aggiunge a un gruppo o ti rimuove da un gruppo, o quando succede a un'altra persona del gruppo.",
  sharedAlarmNotifications: 'Notifiche degli allarmi condivisi',
  sharedAlarmNotificationsTooltipMessage:
    'Notifiche inviate:\n  - quando qualcuno comincia a seguire un allarme condiviso da te con un link\n  - quando cambia un allarme che segui',
  quorelWebNotifications: 'Notifiche di Quorel Web',
  quorelWebNotificationsTooltipMessage: 'Notifiche inviate da Quorel Web.',
  systemNotificationsTooltipMessage:
    "Notifiche generate dall'app per eventi come:\n  - un contatto cambia fuso orario e alcuni allarmi ne risentono\n  - un contatto invitato si registra su Quorel\n  - qualcuno cancella il proprio account e alcuni allarmi ne risentono",
};
