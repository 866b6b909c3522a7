import type { settingsTabTexts as english } from '../en/settingsTab.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTabTexts: Translated<typeof english> = {
  // The tab
  theme: 'Тема',
  chooseTheme: 'Выберите тему',
  appLanguage: 'Язык приложения',
  rateTheAppSettings: 'Оценить приложение',
  inviteFriends: 'Поделиться приложением',
  quorelOnSocialMedia: 'Quorel в соцсетях',
  ringerSettingsWillApplyToNewAlarms:
    'Изменения звука и вибрации действуют только для новых сигналов.\n\nЧтобы изменить звук и вибрацию существующего сигнала, откройте его для редактирования.',
  dontShowAgain: 'Больше не показывать',

  // Sounds to fall asleep by
  sleepTimer: 'Музыка для сна',
  sleepMusicTooltip: 'Включите звуки природы, чтобы расслабиться. Музыка остановится через заданное время.',
  sleepTimerTitle: 'Играть музыку',
  play: 'Играть',
  ongoingSleepTimer: 'Играет музыка для сна',
  restartSleepTimer: 'Остановить эту музыку и включить новую?',
  stopSleepTimer: 'Остановить музыку?',
  stopSleepMusic: 'Остановить музыку для сна',

  // Advanced settings
  info: 'Информация',
  graduallyIncreaseVolume: 'Постепенно увеличивать громкость',
  graduallyIncreaseVolumeTooltipMessage:
    'Сигналы начинают звучать тихо и становятся громче, пока не достигнут заданной вами громкости.',
  whenEarphoneIsConnected: 'Когда подключены наушники',
  ringOnEarphoneOnly: 'Сигнал только в наушниках',
  ringOnSpeakerAndEarphone: 'Сигнал в динамике и наушниках',
  ringOnEarphoneOnlyTooltipTitle: 'Когда подключены наушники',
  ringOnEarphoneOnlyTooltipMessage:
    'Когда подключены наушники, сигналы могут звучать только в них или ещё и в динамике телефона.',
  gestureToDismissAnAlarm: 'Жест для выключения сигнала',
  tapGesture: 'Нажатие',
  slideGesture: 'Сдвиг',
  gestureOptionsTooltipTitle: 'Жест для выключения сигнала',
  gestureOptionsTooltipMessage:
    'Как выключить звучащий сигнал на экране блокировки. Сдвиг не даст выключить его случайно.',
  ringParticipantAlarmsByDefault: 'Звонок тревоги без принятия',
  ringParticipantAlarmsByDefaultTooltipMessage:
    'Сигналы, которые ставят вам другие, прозвучат, даже если вы их не приняли. Если вы их отклоните, они не прозвучат.',
  alwaysRingParticipantAlarmsOn: 'Сигналы от других прозвучат, если вы их не отклоните.',
  alwaysRingParticipantAlarmsOff: 'Сигналы от других не прозвучат, пока вы их не примете.',
  specifyTimezoneForAlarm: 'Указывать часовой пояс сигналов',
  specifyTimezoneForAlarmDefaultTooltipMessage:
    'Создавая или изменяя сигнал, вы можете выбрать для него часовой пояс. Сигнал прозвучит по времени этого пояса, где бы вы ни были.',
  notificationSettingsTooltipTitle: 'Настройки уведомлений',
  notificationSettingsTooltipMessage: 'Выберите, какие уведомления вы хотите получать.',
  someNotificationsAreMuted: 'Некоторые уведомления отключены',
  allNotificationsEnabled: 'Все уведомления включены',

  // Kinds of notices, by the names under which the user's choices are stored
  alarmsfromOthersNotifications: 'Уведомления об участии в сигналах',
  alarmsfromOthersNotificationsTooltipMessage: 'Приходят, когда вас добавляют участником в сигнал.',
  alarmAcknowledgementNotifications: 'Уведомления об ответах на сигналы',
  alarmAcknowledgementNotificationsTooltipMessage:
    'Приходят, когда участник отвечает на сигнал, в котором участвуете и вы.',
  alarmChatNotifictions: 'Уведомления чата сигналов',
  alarmChatNotifictionsTooltipMessage: 'Приходят о сообщениях в чате сигнала.',
  groupNotifications: 'Уведомления групп',
  groupNotificationsTooltipMessage: 'Приходят, когда вас или кого-то другого добавляют в группу или удаляют из неё.',
  sharedAlarmNotifications: 'Уведомления об общих сигналах',
  sharedAlarmNotificationsTooltipMessage:
    'Приходят:\n  - когда кто-то подписывается на сигнал, которым вы поделились по ссылке\n  - когда изменился сигнал, на который вы подписаны',
  quorelWebNotifications: 'Уведомления Quorel Web',
  quorelWebNotificationsTooltipMessage: 'Уведомления, которые приходят вам из Quorel Web.',
  systemNotificationsTooltipMessage:
    'Уведомления, которые создаёт приложение, например:\n  - когда контакт сменил часовой пояс и это затронуло сигналы\n  - когда приглашённый контакт зарегистрировался в Quorel\n  - когда кто-то удалил свой аккаунт и это затронуло сигналы',
};
