import type { settingsTabTexts as english } from '../en/settingsTab.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTabTexts: Translated<typeof english> = {
  // The tab
  theme: 'Tema',
  chooseTheme: 'Escolher tema',
  appLanguage: 'Idioma do aplicativo',
  rateTheAppSettings: 'Avaliar o aplicativo',
  inviteFriends: 'Compartilhar o aplicativo',
  quorelOnSocialMedia: 'Quorel nas redes sociais',
  ringerSettingsWillApplyToNewAlarms:
    'As alterações nas configurações de som e vibração valem somente para alarmes novos.\n\nNos alarmes existentes, edite o alarme para alterar as configurações de som e vibração dele.',
  dontShowAgain: 'Não mostrar novamente',

  // Sounds to fall asleep by
  sleepTimer: 'Música para dormir',
  sleepMusicTooltip: 'Ouça sons da natureza para relaxar o corpo e a mente. A música para depois da duração definida.',
  sleepTimerTitle: 'Tocar música por',
  play: 'Tocar',
  ongoingSleepTimer: 'Música para dormir tocando',
  restartSleepTimer: 'Você quer parar a música atual e começar outra?',
  stopSleepTimer: 'Você quer parar a música atual?',
  stopSleepMusic: 'Parar música para dormir',

  // Advanced settings
  info: 'Informações',
  graduallyIncreaseVolume: 'Aumentar volume gradualmente',
  graduallyIncreaseVolumeTooltipMessage:
    'Os alarmes começam a tocar baixinho e vão ficando mais altos, até o volume que você definiu para eles.',
  whenEarphoneIsConnected: 'Quando houver fones de ouvido conectados',
  ringOnEarphoneOnly: 'Tocar o alarme só nos fones de ouvido',
  ringOnSpeakerAndEarphone: 'Tocar o alarme no alto-falante e nos fones de ouvido',
  ringOnEarphoneOnlyTooltipTitle: 'Quando houver fones de ouvido conectados',
  ringOnEarphoneOnlyTooltipMessage:
    'Enquanto houver fones de ouvido conectados, os alarmes podem tocar só nos fones ou também no alto-falante do telefone.',
  gestureToDismissAnAlarm: 'Gesto para dispensar um alarme',
  tapGesture: 'Toque',
  slideGesture: 'Deslize',
  gestureOptionsTooltipTitle: 'Gesto para dispensar um alarme',
  gestureOptionsTooltipMessage:
    'O que você faz na tela de bloqueio para dispensar um alarme que toca. Deslizar evita que você o dispense sem querer.',
  ringParticipantAlarmsByDefault: 'Tocar alarmes sem aceitar',
  ringParticipantAlarmsByDefaultTooltipMessage:
    'Os alarmes que outras pessoas adicionam para você tocarão mesmo que você não os tenha aceitado. Eles não tocarão se você os recusar.',
  alwaysRingParticipantAlarmsOn: 'Os alarmes de outras pessoas tocarão, a menos que você os recuse.',
  alwaysRingParticipantAlarmsOff: 'Os alarmes de outras pessoas só tocarão se você os aceitar.',
  specifyTimezoneForAlarm: 'Definir fuso horário dos alarmes',
  specifyTimezoneForAlarmDefaultTooltipMessage:
    'Você pode escolher um fuso horário para cada alarme ao criá-lo ou editá-lo. O alarme tocará na hora desse fuso horário, onde quer que você esteja.',
  notificationSettingsTooltipTitle: 'Suas notificações',
  notificationSettingsTooltipMessage: 'Escolha os tipos de notificação que você quer receber.',
  someNotificationsAreMuted: 'Algumas notificações estão silenciadas',
  allNotificationsEnabled: 'Todas as notificações estão ativadas',

  // Kinds of notices, by the names under which the user's choices are stored
  alarmsfromOthersNotifications: 'Notificações de alarmes como participante',
  alarmsfromOthersNotificationsTooltipMessage:
    'Notificações enviadas quando você é adicionado a um alarme como participante.',
  alarmAcknowledgementNotifications: 'Notificações de respostas a alarmes',
  alarmAcknowledgementNotificationsTooltipMessage:
    'Notificações enviadas quando um participante responde a um alarme do qual você também participa.',
  alarmChatNotifictions: 'Notificações de bate-papo dos alarmes',
  alarmChatNotifictionsTooltipMessage: 'Notificações enviadas para mensagens de bate-papo em um alarme.',
  groupNotifications: 'Notificações de grupos',
  groupNotificationsTooltipMessage:
    'Notificações enviadas quando você é adicionado a um grupo ou removido dele, ou quando outra pessoa é adicionada ou removida.',
  sharedAlarmNotifications: 'Notificações de alarmes compartilhados',
  sharedAlarmNotificationsTooltipMessage:
    'Notificações enviadas:\n  - quando alguém passa a seguir um alarme que você compartilhou por um link\n  - quando um alarme que você segue é alterado',
  quorelWebNotifications: 'Notificações do Quorel Web',
  quorelWebNotificationsTooltipMessage: 'Notificações enviadas a você pelo Quorel Web.',
  systemNotificationsTooltipMessage:
    'Notificações geradas pelo aplicativo em casos como:\n  - quando alarmes são afetados porque um contato mudou de fuso horário\n  - quando um contato convidado se registra no Quorel\n  - quando alarmes são afetados porque alguém excluiu a própria conta',
};
