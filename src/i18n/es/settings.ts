import type { settingsTexts as english } from '../en/settings.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTexts: Translated<typeof english> = {
  // Steps for Focus modes and for the app language
  settingFocusInstruction1: 'Ve a "Ajustes del teléfono > Modos de concentración".',
  settingFocusInstruction2: 'Pulsa el modo de concentración "No molestar".',
  settingFocusInstruction3: 'Pulsa "Apps" y añade Quorel.',
  settingFocusInstruction4: 'Haz lo mismo con los demás modos de concentración que hayas configurado.',
  enablingFocusInstruction1:
    'Desliza el dedo hacia abajo desde la esquina superior derecha para abrir el centro de control.',
  enablingFocusInstruction2: 'Pulsa "Concentración".',
  enablingFocusInstruction3: 'Pulsa "No molestar" o el modo de concentración que quieras activar.',
  enablingFocusInstruction4:
    'El modo de concentración activo aparece seleccionado. Púlsalo de nuevo para desactivarlo.',
  androidChangeAppLanguageInstruction1: 'Pulsa el botón "Abrir ajustes de la app" de aquí abajo.',
  androidChangeAppLanguageInstruction2: 'Pulsa "Idioma" y elige el idioma que quieres usar en Quorel.',
  androidChangeAppLanguageInstruction3:
    'Después de elegir el idioma, vuelve aquí y pulsa el botón "Reiniciar app" de abajo.',
  iosChangeAppLanguageInstruction1:
    'Abre "Ajustes del teléfono > General > Idioma y región". Comprueba que el idioma que quieres usar en Quorel esté en la lista de idiomas preferidos.',
  iosChangeAppLanguageInstruction2: 'Vuelve a "Ajustes del teléfono" y pulsa "Quorel" en la lista de apps del final.',
  iosChangeAppLanguageInstruction3:
    'Pulsa "Idioma" y elige el idioma que quieres para Quorel. Después de elegirlo, vuelve a la app',

  // What alarms need of the phone
  requestRequiredPermissions: 'Quorel necesita estos permisos para que las alarmas llamen',
  allowDisallowedPermissions: 'Pulsa para permitir',
  allowNotifications: 'Permitir notificaciones',
  allowNotificationsDescription: 'Para mostrar las alarmas cuando llaman.',
  notificationsAreEnabled: 'Ya has permitido mostrar notificaciones.',
  disableBatteryOptimization: 'Gestionar la optimización de la batería',
  disableBatteryOptimizationDescription: 'Para que Quorel funcione en segundo plano.',
  scheduleExactAlarms: 'Programar alarmas',
  scheduleExactAlarmsDescription: 'Para que las alarmas llamen a la hora exacta.',

  // Choosing a picture
  takePhoto: 'Hacer foto',
  chooseFromLibrary: 'Elegir de la fototeca',

  // How alarms sound
  alarmRingtone: 'Tono de llamada de alarma',
  ringtoneDuration: 'Duración del tono',
  volume: 'Volumen',
  playRingtone: 'Reproducir tono',
  stopRingtone: 'Detener tono',
  announceAlarmName: 'Anunciar el título de la alarma',
  ttsHelperText:
    'El título se anunciará cuando llame la alarma. Pulsa el botón de reproducir que hay delante del título para escuchar una muestra.',
  pickASong: 'Elegir música del teléfono',
  fetchMusicFromPhone: 'Buscando música en el teléfono.',
  noMusicAlert: 'No se han encontrado archivos de música.',
  alarmWillRingWithRandomRingtone: 'Se elegirá un tono de llamada al azar para la alarma.',
  alarmWillRingWithRandomRingtoneGlobal: 'Se elegirá un tono de llamada al azar para las alarmas.',

  // Ringing while the phone is muted
  criticalAlerts: 'Alertas críticas',
  criticalAlertsEnabled:
    'Las alertas críticas están activadas. Las alarmas llamarán aunque el teléfono esté en silencio o con un modo de concentración.',
  criticalAlertsDisabledShort: 'La alarma no llamará si el teléfono está en silencio.',
  criticalAlertsDisabledShortGlobal: 'Las alarmas no llamarán si el teléfono está en silencio.',
  allowCriticalAlerts: 'Permitir alertas críticas',

  // Snoozing by itself
  autoSnooze: 'Posponer alarmas automáticamente',
  autoSnoozePerAlarm: 'Posponer alarma automáticamente',
  duration: 'Duración',
  repeat: 'Repetir',

  // Further texts, by key
  alarmLockScreenNotificationDisabledWarningAndroid:
    'Las notificaciones de alarma no aparecerán en la pantalla de bloqueo. Pulsa para solucionarlo.',
  alarmLockScreenNotificationlDisabled:
    'Las notificaciones de alarma no se mostrarán en la pantalla de bloqueo. \n\nPulsa "Activar" y permite que se muestren en la pantalla de bloqueo.',
  alarmNotificationChannelDisabled:
    'Las notificaciones de alarma no aparecerán sobre la pantalla. \n\nPulsa "Activar" y permite que aparezcan sobre la pantalla.',
  alarmWillNotRingDueToCriticalAlertsDisabledIos:
    'Las alarmas no llamarán con el teléfono en silencio porque las alertas críticas están desactivadas.\n\nVe a Ajustes > Quorel > Notificaciones y activa "Alertas críticas".',
  alarmWillNotRingDueToNotificationsDisabledAndroid:
    'La alarma no aparecerá en la pantalla porque las notificaciones están desactivadas.\n\nPulsa "Activar", elige "Notificaciones" y permite las notificaciones.',
  alarmWillNotRingDueToNotificationsDisabledIos:
    'Las alarmas no llamarán porque las notificaciones están desactivadas.\n\nVe a Ajustes > Quorel > Notificaciones y activa "Alertas", "Sonidos" y "Tiras".',
  androidChangeAppLanguagePara1:
    'Quorel usa el idioma de los ajustes de tu teléfono. Sigue estos pasos para cambiar el idioma de Quorel:',
  autoSnoozeConfigurationSummary: '{{autoSnoozeDurationLabel}}, {{autoSnoozeCountLabel}}',
  backgroundAppRefreshDisabledPermission:
    'Puede que las alarmas no llamen porque Quorel no tiene permiso para actualizarse en segundo plano.\n\nPulsa "Activar" y activa "Actualización en segundo plano".',
  cantAnnounceAlarmTitle: 'El título de la alarma no se anunciará',
  cantDeleteImage: 'No se puede borrar la imagen',
  cantOpenPhotoLibrary: 'No se puede abrir la fototeca',
  cantTakePhoto: 'No se puede hacer la foto',
  cantUploadImage: 'No se puede subir la imagen',
  criticalAlertsConfiguration:
    'La alarma llamará con un volumen del {{criticalAlertsVolume}}% aunque el teléfono esté en silencio o con un modo de concentración.',
  criticalAlertsConfigurationGlobal:
    'Las alarmas llamarán con un volumen del {{criticalAlertsVolume}}% aunque el teléfono esté en silencio o con un modo de concentración.',
  criticalAlertsPermissionDenied:
    'Quorel necesita permiso de tu teléfono para mostrar alertas críticas. Actívalo en los ajustes del teléfono.',
  errorSpeakingAlarmName: 'No se puede leer el título de la alarma. Escríbenos desde "Ajustes > Comentarios".',
  errorUploadingImageToServer: 'Error al subir la imagen al servidor. Inténtalo de nuevo más tarde.',
  iosChangeAppLanguagePara1:
    'Quorel usa el idioma de los ajustes de tu teléfono. Sigue estos pasos para cambiar el idioma de Quorel:',
  iosCloseToAllowedNumNotificationsScheduled: {
    zero: 'iOS permite a cada app programar hasta 64 notificaciones. Las has usado todas. Es posible que se te pase alguna alarma.',
    one: 'iOS permite a cada app programar hasta 64 notificaciones. Has usado {{numNotifications}}.',
  },
  noLongerAvailableMusic:
    '{{fileName}} ya no está disponible. El tono de llamada se ha cambiado a {{defaultRingtoneName}}',
  notificationChannelPopupDisabledWarningAndroid:
    'Las notificaciones de alarma no aparecerán sobre la pantalla. Pulsa para solucionarlo.',
  notificationsDisabledAndroid:
    'Las notificaciones de alarma no aparecerán en la pantalla.\n\nPulsa "Activar", elige "Notificaciones" y permite las notificaciones.',
  notificationsDisabledIos:
    'Las alarmas no llamarán porque Quorel no tiene permiso para mostrar notificaciones.\n\nVe a Ajustes > Quorel > Notificaciones y activa "Alertas", "Sonidos" y "Tiras".',
  calendarPurpose: 'Quorel añade a tu calendario las alarmas que elijas.',
  cameraPurpose: 'Quorel hace fotos para tu perfil y tus alarmas, y lee los códigos que conectan un navegador.',
  contactsPurpose:
    'Quorel envía los nombres y números de tus contactos a su servicio, que encuentra a los que también usan Quorel.',
  photosPurpose: 'Quorel muestra las imágenes que elijas para tu perfil y tus alarmas.',
  permissionDeniedToAccessCalendarAndroid:
    'Quorel no tiene permiso para acceder al calendario.\nVe a Ajustes > Aplicaciones > Quorel > Permisos y permite el acceso al calendario.',
  permissionDeniedToAccessCalendarIos:
    'Quorel no tiene permiso para acceder al calendario.\nVe a Ajustes > Calendarios y permite el acceso a Quorel.',
  permissionDeniedToAccessCameraAndroid:
    'Quorel no tiene permiso para acceder a la cámara.\n\nVe a Ajustes > Aplicaciones > Quorel > Permisos y permite el acceso a la cámara.',
  permissionDeniedToAccessCameraIos:
    'Quorel no tiene permiso para acceder a la cámara. \n\nVe a Ajustes > Quorel y permite el acceso a la cámara.',
  permissionDeniedToAccessPhotosAndroid:
    'Quorel no tiene permiso para acceder a las fotos.\n\nVe a Ajustes > Aplicaciones > Quorel > Permisos y permite el acceso al almacenamiento.',
  permissionDeniedToAccessPhotosIos:
    'Quorel no tiene permiso para acceder a las fotos.\n\nVe a Ajustes > Quorel y permite el acceso a las fotos.',
  earlierPhoneRings:
    'Quorel no tiene permiso para sonar en este teléfono. Mientras tanto, las alarmas solo suenan en el anterior, si aún lo usas. Pulsa para solucionarlo.',
  earlierPhoneRingsForWrongDate:
    'La fecha de este teléfono es incorrecta. Hasta que la corrijas, las alarmas solo suenan en el anterior, si aún lo usas.',
  storageIsFull:
    'El almacenamiento de este teléfono está lleno. Lo que cambies ahora puede perderse. Libera espacio, por favor.',
  requiredPermissionsDisabledWarningAndroid:
    'Quorel no tiene los permisos necesarios para que las alarmas llamen. Pulsa para solucionarlo.',
  requiredPermissionsDisabledWarningIos:
    'Las notificaciones están desactivadas. Las alarmas no llamarán. Pulsa para solucionarlo.',
  ringtoneDurationIsSmall:
    'El tono debe durar al menos 5 segundos para que se anuncie el título de la alarma.\n\n¿Quieres continuar con estos ajustes?',
  soundAndVibrationSummaryString: {
    zero: '{{volume}}% volumen, {{ringtoneName}}',
    one: '{{volume}}% volumen, {{ringtoneName}}, anunciar título',
  },
  soundAndVibrationSummaryStringIos: {
    zero: '{{ringtoneName}}',
    one: 'Crítica, {{volume}}% volumen, {{ringtoneName}}',
  },
  storagePermissionDenied: 'No se puede acceder a los archivos de música porque no hay permiso de almacenamiento.',
  updateParticipantPreReminderDuration:
    'No se puede cambiar la duración del recordatorio previo en este momento. Inténtalo de nuevo en unos instantes.',
  unableToUpdateAlarmPreReminderDuration:
    'No se puede cambiar la duración del recordatorio previo en este momento. Inténtalo de nuevo en unos instantes.',
  unableToUpdateAlarmRingerSettings:
    'No se pueden cambiar los ajustes de sonido en este momento. Inténtalo de nuevo en unos instantes.',
  unableToUpdateParticipantAlarmRingerSettings:
    'No se pueden cambiar los ajustes de sonido en este momento. Inténtalo de nuevo en unos instantes.',
  unableToUpdateParticipantPreReminderDuration:
    'No se puede cambiar la duración del recordatorio previo en este momento. Inténtalo de nuevo en unos instantes.',
};
