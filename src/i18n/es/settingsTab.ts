import type { settingsTabTexts as english } from '../en/settingsTab.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTabTexts: Translated<typeof english> = {
  // The tab
  theme: 'Tema',
  chooseTheme: 'Elegir tema',
  appLanguage: 'Idioma de la app',
  rateTheAppSettings: 'Valorar la app',
  inviteFriends: 'Compartir la app',
  quorelOnSocialMedia: 'Quorel en las redes',
  ringerSettingsWillApplyToNewAlarms:
    'Los cambios en los ajustes de sonido y vibración solo se aplican a las alarmas nuevas.\n\nPara cambiar el sonido y la vibración de una alarma que ya existe, edítala.',
  dontShowAgain: 'No volver a mostrar',

  // Sounds to fall asleep by
  sleepTimer: 'Música para dormir',
  sleepMusicTooltip:
    'Pon sonidos de la naturaleza para relajar cuerpo y mente. La música se detiene cuando pasa el tiempo elegido.',
  sleepTimerTitle: 'Poner música durante',
  play: 'Reproducir',
  ongoingSleepTimer: 'Música para dormir en marcha',
  restartSleepTimer: '¿Quieres detener la música actual y poner otra?',
  stopSleepTimer: '¿Quieres detener la música actual?',
  stopSleepMusic: 'Detener la música para dormir',

  // Advanced settings
  info: 'Información',
  graduallyIncreaseVolume: 'Subir el volumen poco a poco',
  graduallyIncreaseVolumeTooltipMessage:
    'Las alarmas empiezan a llamar bajito y van subiendo hasta el volumen que les hayas puesto.',
  whenEarphoneIsConnected: 'Con auriculares conectados',
  ringOnEarphoneOnly: 'Llamar solo en los auriculares',
  ringOnSpeakerAndEarphone: 'Llamar en el altavoz y en los auriculares',
  ringOnEarphoneOnlyTooltipTitle: 'Con auriculares conectados',
  ringOnEarphoneOnlyTooltipMessage:
    'Si hay auriculares conectados, las alarmas pueden llamar solo en ellos o también en el altavoz del teléfono.',
  gestureToDismissAnAlarm: 'Gesto para descartar una alarma',
  tapGesture: 'Pulsar',
  slideGesture: 'Deslizar',
  gestureOptionsTooltipTitle: 'Gesto para descartar una alarma',
  gestureOptionsTooltipMessage:
    'Lo que haces en la pantalla de bloqueo para descartar una alarma que llama. Deslizar evita que la descartes sin querer.',
  ringParticipantAlarmsByDefault: 'Hacer sonar alarmas sin aceptar',
  ringParticipantAlarmsByDefaultTooltipMessage:
    'Las alarmas en las que otros te añaden llamarán aunque no las hayas aceptado. No llamarán si las rechazas.',
  alwaysRingParticipantAlarmsOn: 'Las alarmas de otros llamarán salvo que las rechaces.',
  alwaysRingParticipantAlarmsOff: 'Las alarmas de otros no llamarán hasta que las aceptes.',
  specifyTimezoneForAlarm: 'Elegir el huso horario de las alarmas',
  specifyTimezoneForAlarmDefaultTooltipMessage:
    'Puedes elegir un huso horario para cada alarma al crearla o editarla. La alarma llamará a la hora de ese huso horario, estés donde estés.',
  notificationSettingsTooltipTitle: 'Ajustes de notificaciones',
  notificationSettingsTooltipMessage: 'Elige qué tipos de notificaciones quieres recibir.',
  someNotificationsAreMuted: 'Algunas notificaciones están silenciadas',
  allNotificationsEnabled: 'Todas las notificaciones están activadas',

  // Kinds of notices, by the names under which the user's choices are stored
  alarmsfromOthersNotifications: 'Notificaciones de alarmas de otros',
  alarmsfromOthersNotificationsTooltipMessage:
    'Notificaciones que recibes cuando te añaden a una alarma como participante.',
  alarmAcknowledgementNotifications: 'Notificaciones de respuestas a alarmas',
  alarmAcknowledgementNotificationsTooltipMessage:
    'Notificaciones que recibes cuando un participante responde a una alarma en la que tú también participas.',
  alarmChatNotifictions: 'Notificaciones de chats de alarmas',
  alarmChatNotifictionsTooltipMessage: 'Notificaciones de los mensajes del chat de una alarma.',
  groupNotifications: 'Notificaciones de grupos',
  groupNotificationsTooltipMessage:
    'Notificaciones que recibes cuando te añaden a un grupo o te quitan de él, o cuando eso le pasa a otra persona del grupo.',
  sharedAlarmNotifications: 'Notificaciones de alarmas compartidas',
  sharedAlarmNotificationsTooltipMessage:
    'Notificaciones que recibes:\n  - cuando alguien empieza a seguir una alarma que compartiste con un enlace\n  - cuando cambia una alarma que sigues',
  quorelWebNotifications: 'Notificaciones de Quorel Web',
  quorelWebNotificationsTooltipMessage: 'Notificaciones que recibes de Quorel Web.',
  systemNotificationsTooltipMessage:
    'Notificaciones de la app sobre hechos como estos:\n  - un contacto cambia de huso horario y afecta a tus alarmas\n  - un contacto al que has invitado se registra en Quorel\n  - alguien borra su cuenta y afecta a tus alarmas',
};
