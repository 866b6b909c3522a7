import type { settingsTabTexts as english } from '../en/settingsTab.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTabTexts: Translated<typeof english> = {
  // The tab
  theme: 'Tema',
  chooseTheme: 'Escolher tema',
  appLanguage: 'Idioma da aplicação',
  rateTheAppSettings: 'Avaliar a aplicação',
  inviteFriends: 'Partilhar a aplicação',
  quorelOnSocialMedia: 'Quorel nas redes sociais',
  ringerSettingsWillApplyToNewAlarms:
    'As alterações às definições de som e vibração aplicam-se apenas a novos alarmes.\n\nNos alarmes existentes, edite o alarme para alterar as respetivas definições de som e vibração.',
  dontShowAgain: 'Não mostrar novamente',

  // Sounds to fall asleep by
  sleepTimer: 'Música para dormir',
  sleepMusicTooltip: 'Ouça sons da natureza para relaxar o corpo e a mente. A música para após a duração indicada.',
  sleepTimerTitle: 'Tocar música durante',
  play: 'Tocar',
  ongoingSleepTimer: 'Música para dormir a tocar',
  restartSleepTimer: 'Pretende parar a música atual e iniciar outra?',
  stopSleepTimer: 'Pretende parar a música atual?',
  stopSleepMusic: 'Parar música para dormir',

  // Advanced settings
  info: 'Informações',
  graduallyIncreaseVolume: 'Aumentar volume gradualmente',
  graduallyIncreaseVolumeTooltipMessage:
    'Os alarmes começam a tocar baixinho e vão aumentando, até ao volume que definiu para eles.',
  whenEarphoneIsConnected: 'Com auriculares ligados',
  ringOnEarphoneOnly: 'Tocar o alarme só nos auriculares',
  ringOnSpeakerAndEarphone: 'Tocar o alarme no altifalante e nos auriculares',
  ringOnEarphoneOnlyTooltipTitle: 'Com auriculares ligados',
  ringOnEarphoneOnlyTooltipMessage:
    'Enquanto houver auriculares ligados, os alarmes podem tocar só nos auriculares ou também no altifalante do telemóvel.',
  gestureToDismissAnAlarm: 'Gesto para rejeitar um alarme',
  tapGesture: 'Toque',
  slideGesture: 'Deslize',
  gestureOptionsTooltipTitle: 'Gesto para rejeitar um alarme',
  gestureOptionsTooltipMessage:
    'O que faz no ecrã de bloqueio para rejeitar um alarme que toca. Deslizar evita que o rejeite sem querer.',
  ringParticipantAlarmsByDefault: 'Tocar alarmes sem aceitar',
  ringParticipantAlarmsByDefaultTooltipMessage:
    'Os alarmes que outras pessoas adicionam para si tocam mesmo que não os tenha aceitado. Não tocam se os recusar.',
  alwaysRingParticipantAlarmsOn: 'Os alarmes de outras pessoas tocam, a não ser que os recuse.',
  alwaysRingParticipantAlarmsOff: 'Os alarmes de outras pessoas só tocam se os aceitar.',
  specifyTimezoneForAlarm: 'Indicar fuso horário dos alarmes',
  specifyTimezoneForAlarmDefaultTooltipMessage:
    'Pode escolher um fuso horário para cada alarme ao criá-lo ou editá-lo. O alarme toca à hora desse fuso horário, onde quer que esteja.',
  notificationSettingsTooltipTitle: 'Notificações',
  notificationSettingsTooltipMessage: 'Escolha os tipos de notificações que pretende receber.',
  someNotificationsAreMuted: 'Algumas notificações estão silenciadas',
  allNotificationsEnabled: 'Todas as notificações estão ativadas',

  // Kinds of notices, by the names under which the user's choices are stored
  alarmsfromOthersNotifications: 'Notificações de alarmes como participante',
  alarmsfromOthersNotificationsTooltipMessage:
    'Notificações enviadas quando é adicionado a um alarme como participante.',
  alarmAcknowledgementNotifications: 'Notificações de respostas a alarmes',
  alarmAcknowledgementNotificationsTooltipMessage:
    'Notificações enviadas quando um participante responde a um alarme em que também participa.',
  alarmChatNotifictions: 'Notificações de conversas dos alarmes',
  alarmChatNotifictionsTooltipMessage: 'Notificações enviadas para mensagens na conversa de um alarme.',
  groupNotifications: 'Notificações de grupos',
  groupNotificationsTooltipMessage:
    'Notificações enviadas quando é adicionado a um grupo ou removido dele, ou quando outra pessoa é adicionada ou removida.',
  sharedAlarmNotifications: 'Notificações de alarmes partilhados',
  sharedAlarmNotificationsTooltipMessage:
    'Notificações enviadas:\n  - quando alguém começa a seguir um alarme que partilhou através de uma ligação\n  - quando um alarme que segue é alterado',
  quorelWebNotifications: 'Notificações do Quorel Web',
  quorelWebNotificationsTooltipMessage: 'Notificações que lhe são enviadas a partir do Quorel Web.',
  systemNotificationsTooltipMessage:
    'Notificações geradas pela aplicação em casos como:\n  - quando há alarmes afetados porque um contacto mudou de fuso horário\n  - quando um contacto convidado se regista no Quorel\n  - quando há alarmes afetados porque alguém eliminou a sua conta',
};
