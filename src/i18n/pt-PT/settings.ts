import type { settingsTexts as english } from '../en/settings.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTexts: Translated<typeof english> = {
  // Steps for Focus modes and for the app language
  settingFocusInstruction1: 'Aceda a Definições do telemóvel > Concentração.',
  settingFocusInstruction2: 'Toque no perfil de Concentração "Não incomodar".',
  settingFocusInstruction3: 'Toque em "Aplicações" e adicione o Quorel.',
  settingFocusInstruction4: 'Faça o mesmo para os outros perfis de Concentração que configurou.',
  enablingFocusInstruction1: 'Deslize para baixo a partir do canto superior direito para ver a Central de controlo.',
  enablingFocusInstruction2: 'Toque em "Concentração".',
  enablingFocusInstruction3: 'Toque em "Não incomodar" ou noutro perfil de Concentração que pretenda ativar.',
  enablingFocusInstruction4: 'A Concentração ativada aparece selecionada. Toque nela novamente para a desativar.',
  androidChangeAppLanguageInstruction1: 'Toque no botão "Abrir definições da aplicação" abaixo.',
  androidChangeAppLanguageInstruction2: 'Toque em "Idioma" e selecione o idioma que pretende utilizar no Quorel.',
  androidChangeAppLanguageInstruction3:
    'Depois de escolher o idioma, volte aqui e toque no botão "Reiniciar aplicação" abaixo.',
  iosChangeAppLanguageInstruction1:
    'Abra Definições do telemóvel > Geral > Idioma e região. Certifique-se de que o idioma que pretende utilizar no Quorel está na lista de idiomas preferidos.',
  iosChangeAppLanguageInstruction2:
    'Volte a "Definições do telemóvel" e toque em "Quorel" na lista de aplicações, ao fundo.',
  iosChangeAppLanguageInstruction3:
    'Toque em "Idioma" e selecione o idioma que pretende definir para o Quorel. Volte à aplicação depois de escolher o idioma',

  // What alarms need of the phone
  requestRequiredPermissions: 'O Quorel precisa das seguintes permissões para tocar alarmes',
  allowDisallowedPermissions: 'Toque para permitir',
  allowNotifications: 'Permitir notificações',
  allowNotificationsDescription: 'Para mostrar os alarmes quando tocam.',
  notificationsAreEnabled: 'A permissão para mostrar notificações já foi dada.',
  disableBatteryOptimization: 'Gerir otimização da bateria',
  disableBatteryOptimizationDescription: 'Para permitir que o Quorel funcione em segundo plano.',
  scheduleExactAlarms: 'Agendar alarmes',
  scheduleExactAlarmsDescription: 'Para tocar os alarmes à hora exata.',
  showFullScreenIntents: 'Mostrar alarme em ecrã inteiro',
  showFullScreenIntentsDescription: 'O alarme aparece em ecrã inteiro quando o telemóvel está bloqueado.',

  // Choosing a picture
  takePhoto: 'Tirar fotografia',
  chooseFromLibrary: 'Escolher da galeria',

  // How alarms sound
  alarmRingtone: 'Toque de alarme',
  ringtoneDuration: 'Duração do toque',
  volume: 'Volume',
  playRingtone: 'Ouvir toque',
  stopRingtone: 'Parar toque',
  announceAlarmName: 'Anunciar título do alarme',
  ttsHelperText:
    'O título do alarme é anunciado quando o alarme toca. Para o ouvir antes, toque no botão de reprodução junto ao título do alarme.',
  pickASong: 'Escolher música do telemóvel',
  fetchMusicFromPhone: 'A procurar música disponível.',
  noMusicAlert: 'Nenhum ficheiro de música encontrado.',
  alarmWillRingWithRandomRingtone: 'Será escolhido um toque aleatório para o alarme.',
  alarmWillRingWithRandomRingtoneGlobal: 'Será escolhido um toque aleatório para os alarmes.',

  // Ringing while the phone is muted
  criticalAlerts: 'Alertas críticos',
  criticalAlertsEnabled:
    'Os Alertas críticos estão ativados. Os alarmes tocam mesmo com o telemóvel em silêncio ou com uma Concentração ativa.',
  criticalAlertsDisabledShort: 'O alarme não toca com o telemóvel em silêncio.',
  criticalAlertsDisabledShortGlobal: 'Os alarmes não tocam com o telemóvel em silêncio.',
  allowCriticalAlerts: 'Permitir Alertas críticos',

  // Snoozing by itself
  autoSnooze: 'Adiar alarmes automaticamente',
  autoSnoozePerAlarm: 'Adiar alarme automaticamente',
  duration: 'Duração',
  repeat: 'Repetir',

  // Further texts, by key
  alarmLockScreenNotificationDisabledWarningAndroid:
    'As notificações dos alarmes não aparecem no ecrã de bloqueio. Toque para corrigir.',
  alarmLockScreenNotificationlDisabled:
    'As notificações dos alarmes não aparecem no ecrã de bloqueio.\n\nToque em "Ativar" e permita que as notificações dos alarmes apareçam no ecrã de bloqueio.',
  alarmNotificationChannelDisabled:
    'As notificações dos alarmes não aparecem no ecrã.\n\nToque em "Ativar" e permita que as notificações dos alarmes apareçam no ecrã.',
  alarmWillNotRingDueToCriticalAlertsDisabledIos:
    'Os alarmes não tocam com o telemóvel em silêncio porque os alertas críticos estão desativados.\n\nAceda a Definições > Quorel > Notificações e ative "Alertas críticos".',
  alarmWillNotRingDueToNotificationsDisabledAndroid:
    'O alarme não aparece no ecrã porque as notificações estão desativadas.\n\nToque em "Ativar", selecione "Notificações" e permita as notificações.',
  alarmWillNotRingDueToNotificationsDisabledIos:
    'Os alarmes não tocam porque as notificações estão desativadas.\n\nAceda a Definições > Quorel > Notificações e ative "Alertas", "Sons" e "Faixas".',
  androidChangeAppLanguagePara1:
    'O Quorel utiliza o idioma das definições do telemóvel. Siga estes passos para alterar o idioma da aplicação Quorel:',
  autoSnoozeConfigurationSummary: '{{autoSnoozeDurationLabel}}, {{autoSnoozeCountLabel}}',
  backgroundAppRefreshDisabledPermission:
    'Os alarmes podem não tocar porque o Quorel não tem permissão para se atualizar em segundo plano.\n\nToque em "Ativar" e ative "Atualização em segundo plano".',
  cantAnnounceAlarmTitle: 'O título do alarme não será anunciado',
  cantDeleteImage: 'Não é possível eliminar a imagem',
  cantOpenPhotoLibrary: 'Não é possível abrir a galeria',
  cantTakePhoto: 'Não é possível tirar a fotografia',
  cantUploadImage: 'Não é possível carregar a imagem',
  criticalAlertsConfiguration:
    'O alarme toca a {{criticalAlertsVolume}}% do volume mesmo com o telemóvel em silêncio ou com uma Concentração ativa.',
  criticalAlertsConfigurationGlobal:
    'Os alarmes tocam a {{criticalAlertsVolume}}% do volume mesmo com o telemóvel em silêncio ou com uma Concentração ativa.',
  criticalAlertsPermissionDenied:
    'O Quorel precisa da permissão do telemóvel para mostrar alertas críticos. Ative esta permissão nas definições do telemóvel.',
  errorSpeakingAlarmName:
    'Não é possível dizer o título do alarme. Contacte o apoio técnico em "Definições > Feedback".',
  errorUploadingImageToServer: 'Erro ao carregar a imagem para o servidor. Tente novamente mais tarde.',
  iosChangeAppLanguagePara1:
    'O Quorel utiliza o idioma das definições do telemóvel. Siga estes passos para alterar o idioma da aplicação Quorel:',
  iosCloseToAllowedNumNotificationsScheduled: {
    zero: 'O iOS permite que uma aplicação agende até 64 notificações. Já as utilizou todas. É possível que perca alguns alarmes.',
    one: 'O iOS permite que uma aplicação agende até 64 notificações. Já utilizou {{numNotifications}} dessas notificações.',
  },
  noLongerAvailableMusic: '{{fileName}} já não está disponível. O toque foi alterado para {{defaultRingtoneName}}',
  notificationChannelPopupDisabledWarningAndroid:
    'As notificações dos alarmes não aparecem no ecrã. Toque para corrigir.',
  notificationsDisabledAndroid:
    'As notificações dos alarmes não aparecem no ecrã.\n\nToque em "Ativar", selecione "Notificações" e permita as notificações.',
  notificationsDisabledIos:
    'Os alarmes não tocam porque o Quorel não tem permissão para mostrar notificações.\n\nAceda a Definições > Quorel > Notificações e ative "Alertas", "Sons" e "Faixas".',
  percentVolume: '{{volume}}% de volume',
  calendarPurpose: 'O Quorel adiciona ao seu calendário os alarmes que escolher.',
  cameraPurpose:
    'O Quorel tira fotografias para o seu perfil e os seus alarmes, e lê os códigos que ligam um navegador.',
  contactsPurpose:
    'Os nomes e números dos seus contactos são enviados para o serviço do Quorel, que encontra quem também o utiliza.',
  photosPurpose: 'O Quorel mostra as imagens que escolher para o seu perfil e os seus alarmes.',
  permissionDeniedToAccessCalendarAndroid:
    'O Quorel não tem permissão para aceder ao calendário.\nAceda a Definições > Aplicações > Quorel > Permissões e permita o acesso ao calendário.',
  permissionDeniedToAccessCalendarIos:
    'O Quorel não tem permissão para aceder ao calendário.\nAceda a Definições > Calendários e permita o acesso ao Quorel.',
  permissionDeniedToAccessCameraAndroid:
    'O Quorel não tem permissão para aceder à câmara.\n\nAceda a Definições > Aplicações > Quorel > Permissões e permita o acesso à câmara.',
  permissionDeniedToAccessCameraIos:
    'O Quorel não tem permissão para aceder à câmara.\n\nAceda a Definições > Quorel e permita o acesso à câmara.',
  permissionDeniedToAccessPhotosAndroid:
    'O Quorel não tem permissão para aceder às fotografias.\n\nAceda a Definições > Aplicações > Quorel > Permissões e permita o acesso ao armazenamento.',
  permissionDeniedToAccessPhotosIos:
    'O Quorel não tem permissão para aceder às fotografias.\n\nAceda a Definições > Quorel e permita o acesso às fotografias.',
  earlierPhoneRings:
    'O Quorel não tem permissão para tocar neste telemóvel. Entretanto, os alarmes só tocam no anterior, se ainda o usar. Toque para corrigir.',
  earlierPhoneRingsForWrongDate:
    'A data deste telemóvel está errada. Até a corrigir, os alarmes só tocam no anterior, se ainda o usar.',
  storageIsFull:
    'O armazenamento deste telemóvel está cheio. O que alterar agora pode perder-se. Liberte espaço, por favor.',
  requiredPermissionsDisabledWarningAndroid:
    'O Quorel não tem as permissões necessárias para tocar alarmes. Toque para corrigir.',
  requiredPermissionsDisabledWarningIos:
    'As notificações estão desativadas. Os alarmes não tocam. Toque para corrigir.',
  ringtoneDurationIsSmall:
    'O toque tem de durar pelo menos 5 segundos para que o título do alarme seja anunciado.\n\nPretende continuar com estas definições?',
  soundAndVibrationSummaryString: {
    zero: '{{volume}}% de volume, {{ringtoneName}}',
    one: '{{volume}}% de volume, {{ringtoneName}}, anunciar título',
  },
  soundAndVibrationSummaryStringIos: {
    zero: '{{ringtoneName}}',
    one: 'Crítico, {{volume}}% de volume, {{ringtoneName}}',
  },
  storagePermissionDenied:
    'Não é possível aceder aos ficheiros de música porque a permissão de armazenamento foi recusada.',
  updateParticipantPreReminderDuration:
    'Não é possível atualizar a duração do pré-aviso neste momento. Tente novamente dentro de momentos.',
  unableToUpdateAlarmPreReminderDuration:
    'Não é possível atualizar a duração do pré-aviso neste momento. Tente novamente dentro de momentos.',
  unableToUpdateAlarmRingerSettings:
    'Não é possível atualizar as definições de toque neste momento. Tente novamente dentro de momentos.',
  unableToUpdateParticipantAlarmRingerSettings:
    'Não é possível atualizar as definições de toque neste momento. Tente novamente dentro de momentos.',
  unableToUpdateParticipantPreReminderDuration:
    'Não é possível atualizar a duração do pré-aviso neste momento. Tente novamente dentro de momentos.',
};
