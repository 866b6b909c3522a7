import type { settingsTexts as english } from '../en/settings.ts';
import type { Translated } from '../TextTable.ts';

export const settingsTexts: Translated<typeof english> = {
  // Steps for Focus modes and for the app language
  settingFocusInstruction1: 'Vá para Configurações do telefone > Foco.',
  settingFocusInstruction2: 'Toque no perfil de Foco "Não Perturbe".',
  settingFocusInstruction3: 'Toque em "Apps" e adicione o Quorel.',
  settingFocusInstruction4: 'Faça o mesmo com os outros perfis de Foco que você configurou.',
  enablingFocusInstruction1: 'Deslize para baixo a partir do canto superior direito para ver a Central de Controle.',
  enablingFocusInstruction2: 'Toque em "Foco".',
  enablingFocusInstruction3: 'Toque em "Não Perturbe" ou em outro perfil de Foco que você queira ativar.',
  enablingFocusInstruction4: 'O Foco ativado aparece selecionado. Toque nele de novo para desativá-lo.',
  androidChangeAppLanguageInstruction1: 'Toque no botão "Abrir configurações do aplicativo" abaixo.',
  androidChangeAppLanguageInstruction2: 'Toque em "Idioma" e selecione o idioma que você quer usar no Quorel.',
  androidChangeAppLanguageInstruction3:
    'Depois de escolher o idioma, volte aqui e toque no botão "Reiniciar aplicativo" abaixo.',
  iosChangeAppLanguageInstruction1:
    'Abra Configurações do telefone > Geral > Idioma e Região. Verifique se o idioma que você quer usar no Quorel está na lista de idiomas preferidos.',
  iosChangeAppLanguageInstruction2:
    'Volte para "Configurações do telefone" e toque em "Quorel" na lista de aplicativos, no fim da tela.',
  iosChangeAppLanguageInstruction3:
    'Toque em "Idioma" e selecione o idioma que você quer usar no Quorel. Volte ao aplicativo depois de escolher o idioma',

  // What alarms need of the phone
  requestRequiredPermissions: 'O Quorel precisa das seguintes permissões para tocar alarmes',
  allowDisallowedPermissions: 'Toque para permitir',
  allowNotifications: 'Permitir notificações',
  allowNotificationsDescription: 'Para mostrar os alarmes quando eles tocam.',
  notificationsAreEnabled: 'A permissão para mostrar notificações já foi dada.',
  disableBatteryOptimization: 'Gerenciar otimização da bateria',
  disableBatteryOptimizationDescription: 'Para permitir que o Quorel funcione em segundo plano.',
  scheduleExactAlarms: 'Programar alarmes',
  scheduleExactAlarmsDescription: 'Para tocar os alarmes na hora exata.',
  showFullScreenIntents: 'Mostrar alarme em tela cheia',
  showFullScreenIntentsDescription: 'O alarme aparecerá em tela cheia quando o telefone estiver bloqueado.',

  // Choosing a picture
  takePhoto: 'Tirar foto',
  chooseFromLibrary: 'Escolher da galeria',

  // How alarms sound
  alarmRingtone: 'Toque de alarme',
  ringtoneDuration: 'Duração do toque',
  volume: 'Volume',
  playRingtone: 'Ouvir toque',
  stopRingtone: 'Parar toque',
  announceAlarmName: 'Anunciar título do alarme',
  ttsHelperText:
    'O título do alarme será anunciado quando o alarme tocar. Para ouvir uma prévia, toque no botão de reprodução ao lado do título do alarme.',
  pickASong: 'Escolher música do celular',
  fetchMusicFromPhone: 'Procurando músicas disponíveis.',
  noMusicAlert: 'Nenhum arquivo de música encontrado.',
  alarmWillRingWithRandomRingtone: 'Um toque aleatório será escolhido para o alarme.',
  alarmWillRingWithRandomRingtoneGlobal: 'Um toque aleatório será escolhido para os alarmes.',

  // Ringing while the phone is muted
  criticalAlerts: 'Alertas críticos',
  criticalAlertsEnabled:
    'Os Alertas críticos estão ativados. Os alarmes tocarão mesmo com o telefone no silencioso ou com um Foco ativado.',
  criticalAlertsDisabledShort: 'O alarme não tocará com o telefone no silencioso.',
  criticalAlertsDisabledShortGlobal: 'Os alarmes não tocarão com o telefone no silencioso.',
  allowCriticalAlerts: 'Permitir Alertas críticos',

  // Snoozing by itself
  autoSnooze: 'Soneca automática dos alarmes',
  autoSnoozePerAlarm: 'Soneca automática do alarme',
  duration: 'Duração',
  repeat: 'Repetir',

  // Further texts, by key
  alarmLockScreenNotificationDisabledWarningAndroid:
    'As notificações dos alarmes não aparecerão na tela de bloqueio. Toque para corrigir.',
  alarmLockScreenNotificationlDisabled:
    'As notificações dos alarmes não aparecerão na tela de bloqueio.\n\nToque em "Enable" (Ativar) e permita que as notificações dos alarmes apareçam na tela de bloqueio.',
  alarmNotificationChannelDisabled:
    'As notificações dos alarmes não aparecerão na tela.\n\nToque em "Enable" (Ativar) e permita que as notificações dos alarmes apareçam na tela.',
  alarmWillNotRingDueToCriticalAlertsDisabledIos:
    'Os alarmes não tocarão com o telefone no silencioso porque os alertas críticos estão desativados.\n\nVá para Configurações > Quorel > Notificações e ative "Alertas críticos".',
  alarmWillNotRingDueToNotificationsDisabledAndroid:
    'O alarme não aparecerá na tela porque as notificações estão desativadas.\n\nToque em "Enable" (Ativar), selecione "Notifications" (Notificações) e permita as notificações.',
  alarmWillNotRingDueToNotificationsDisabledIos:
    'Os alarmes não tocarão porque as notificações estão desativadas.\n\nVá para Configurações > Quorel > Notificações e ative "Alertas", "Sons" e "Banners".',
  androidChangeAppLanguagePara1:
    'O Quorel usa o idioma definido nas configurações do telefone. Siga estes passos para alterar o idioma do aplicativo no Quorel:',
  autoSnoozeConfigurationSummary: '{{autoSnoozeDurationLabel}}, {{autoSnoozeCountLabel}}',
  backgroundAppRefreshDisabledPermission:
    'Os alarmes podem não tocar porque o Quorel não tem permissão para se atualizar em segundo plano.\n\nToque em "Enable" (Ativar) e ative "Background App Refresh" (Atualização em 2º Plano).',
  cantAnnounceAlarmTitle: 'O título do alarme não será anunciado',
  cantDeleteImage: 'Não é possível excluir a imagem',
  cantOpenPhotoLibrary: 'Não é possível abrir a galeria de fotos',
  cantTakePhoto: 'Não é possível tirar a foto',
  cantUploadImage: 'Não é possível enviar a imagem',
  criticalAlertsConfiguration:
    'O alarme tocará com {{criticalAlertsVolume}}% do volume mesmo com o telefone no silencioso ou com um Foco ativado.',
  criticalAlertsConfigurationGlobal:
    'Os alarmes tocarão com {{criticalAlertsVolume}}% do volume mesmo com o telefone no silencioso ou com um Foco ativado.',
  criticalAlertsPermissionDenied:
    'O Quorel precisa da permissão do telefone para mostrar alertas críticos. Ative essa permissão nas configurações do telefone.',
  errorSpeakingAlarmName:
    'Não é possível falar o título do alarme. Escreva para o suporte em "Configurações > Feedback".',
  errorUploadingImageToServer: 'Erro ao enviar a imagem para o servidor. Tente novamente mais tarde.',
  iosChangeAppLanguagePara1:
    'O Quorel usa o idioma definido nas configurações do telefone. Siga estes passos para alterar o idioma do aplicativo no Quorel:',
  iosCloseToAllowedNumNotificationsScheduled: {
    zero: 'O iOS permite que um aplicativo programe até 64 notificações. Você já usou todas elas. É possível que você perca alguns alarmes.',
    one: 'O iOS permite que um aplicativo programe até 64 notificações. Você já usou {{numNotifications}} delas.',
  },
  noLongerAvailableMusic: '{{fileName}} não está mais disponível. O toque foi alterado para {{defaultRingtoneName}}',
  notificationChannelPopupDisabledWarningAndroid:
    'As notificações dos alarmes não aparecerão na tela. Toque para corrigir.',
  notificationsDisabledAndroid:
    'As notificações dos alarmes não aparecerão na tela.\n\nToque em "Enable" (Ativar), selecione "Notifications" (Notificações) e permita as notificações.',
  notificationsDisabledIos:
    'Os alarmes não tocarão porque o Quorel não tem permissão para mostrar notificações.\n\nVá para Configurações > Quorel > Notificações e ative "Alertas", "Sons" e "Banners".',
  percentVolume: '{{volume}}% de volume',
  calendarPurpose: 'O Quorel adiciona ao seu calendário os alarmes que você escolher.',
  cameraPurpose: 'O Quorel tira fotos para seu perfil e seus alarmes e lê os códigos que conectam um navegador.',
  contactsPurpose:
    'Os nomes e números dos seus contatos são enviados ao serviço do Quorel, que encontra quem também usa o aplicativo.',
  photosPurpose: 'O Quorel mostra as imagens que você escolher para seu perfil e seus alarmes.',
  permissionDeniedToAccessCalendarAndroid:
    'O Quorel não tem permissão para acessar o calendário.\nVá para Configurações > Aplicativos > Quorel > Permissões e permita o acesso ao calendário.',
  permissionDeniedToAccessCalendarIos:
    'O Quorel não tem permissão para acessar o calendário.\nVá para Configurações > Calendários e permita o acesso ao Quorel.',
  permissionDeniedToAccessCameraAndroid:
    'Quorel não tem permissão para acessar a câmera.\n\nVá para Configurações > Aplicativos > Quorel > Permissões e permita o acesso à câmera.',
  permissionDeniedToAccessCameraIos:
    'Quorel não tem permissão para acessar a câmera.\n\nVá para Configurações > Quorel e permita o acesso à câmera.',
  permissionDeniedToAccessPhotosAndroid:
    'Quorel não tem permissão para acessar as fotos.\n\nVá para Configurações > Aplicativos > Quorel > Permissões e permita o acesso ao armazenamento.',
  permissionDeniedToAccessPhotosIos:
    'Quorel não tem permissão para acessar as fotos.\n\nVá para Configurações > Quorel e permita o acesso às fotos.',
  earlierPhoneRings:
    'O Quorel não tem permissão para tocar neste telefone. Enquanto isso, os alarmes só tocam no anterior, se você ainda o usa. Toque para corrigir.',
  earlierPhoneRingsForWrongDate:
    'A data deste telefone está errada. Até você corrigi-la, os alarmes só tocam no anterior, se você ainda o usa.',
  storageIsFull:
    'O armazenamento deste telefone está cheio. O que você mudar agora pode se perder. Libere espaço, por favor.',
  requiredPermissionsDisabledWarningAndroid:
    'O Quorel não tem as permissões necessárias para tocar alarmes. Toque para corrigir.',
  requiredPermissionsDisabledWarningIos:
    'As notificações estão desativadas. Os alarmes não tocarão. Toque para corrigir.',
  ringtoneDurationIsSmall:
    'O toque deve durar pelo menos 5 segundos para que o título do alarme seja anunciado.\n\nVocê quer continuar com estas configurações?',
  soundAndVibrationSummaryString: {
    zero: '{{volume}}% de volume, {{ringtoneName}}',
    one: '{{volume}}% de volume, {{ringtoneName}}, anunciar título',
  },
  soundAndVibrationSummaryStringIos: {
    zero: '{{ringtoneName}}',
    one: 'Crítico, {{volume}}% de volume, {{ringtoneName}}',
  },
  storagePermissionDenied:
    'Não é possível acessar os arquivos de música porque a permissão de armazenamento foi negada.',
  updateParticipantPreReminderDuration:
    'Não é possível atualizar a duração do pré-lembrete no momento. Tente novamente em instantes.',
  unableToUpdateAlarmPreReminderDuration:
    'Não é possível atualizar a duração do pré-lembrete no momento. Tente novamente em instantes.',
  unableToUpdateAlarmRingerSettings:
    'Não é possível atualizar as configurações de toque no momento. Tente novamente em instantes.',
  unableToUpdateParticipantAlarmRingerSettings:
    'Não é possível atualizar as configurações de toque no momento. Tente novamente em instantes.',
  unableToUpdateParticipantPreReminderDuration:
    'Não é possível atualizar a duração do pré-lembrete no momento. Tente novamente em instantes.',
};
