import type { aboutTexts as english } from '../en/about.ts';
import type { Translated } from '../TextTable.ts';

export const aboutTexts: Translated<typeof english> = {
  // Feedback and problem reports
  feedback: 'Comentarios',
  enterFeedback: '¿Cómo podemos mejorar?',
  describeProblem: 'Describe tu problema',
  emailId: 'Tu correo electrónico',
  enterEmailIdForFeedback: 'Para responderte e informarte',
  submit: 'Enviar',
  specifyValidEmailId: 'La dirección de correo no es válida.',
  thanksForFeedback: 'Gracias por ayudarnos a mejorar.',
  updateAppAfterFeedback:
    'Hemos visto que usas una versión antigua de la app. Actualízala para que todo funcione mejor.',

  // About and help
  version: 'Versión',
  updateAvailable: 'Actualización disponible',
  alarmDidntRingHelp: '¡Ayuda! Mi alarma no ha sonado',
  resetAlarms: 'Refrescar alarmas',
  resetAlarmsTooltipMessage:
    'Refresca todas las alarmas si no se comportan como esperas, por ejemplo, si siguen sonando alarmas borradas. Si el problema continúa, cuéntanoslo con "Informar de un problema".',
  resetAlarmsAlert:
    'Se han refrescado todas las alarmas. Si sigues teniendo problemas, escríbenos con "Informar de un problema".',
  usingIosFocus: 'Usar los modos de concentración de iOS',
  onboardingAlarms: 'Alarmas para empezar',
  faq: 'Preguntas frecuentes',
  howtoVideos: 'Vídeos explicativos',
  tervaniTrademark: 'Quorel es una marca registrada de Tervani.',
  licensesHeader:
    'Quorel incluye software con licencia de terceros. Las atribuciones y las licencias están en nuestra página de licencias.',
  showLicenses: '> Licencias de terceros',
  privacyPolicyHeader:
    'Tus datos son tuyos y nunca los vendemos.\n\nTus alarmas las ven las personas que participan en ellas y aquellas a las que envías un enlace.\n\nQuorel lee tu agenda para llenar la pestaña de contactos, para que encuentres a la gente que conoces, y para nada más.\n\nLa cámara y las fotos se usan para las imágenes que eliges para ti, para tus grupos y para tus alarmas, y para leer el código que inicia sesión en un navegador.\n\nCada petición a nuestros servidores lleva la dirección pública de tu teléfono y un identificador único. Los usamos solo para detectar abusos.\n\nEsto es un resumen. Lo encontrarás todo en nuestra política de privacidad:',
  showPrivacyPolicy: '> Política de privacidad',
  termsOfServiceHeader:
    'Al usar Quorel, aceptas sus términos de servicio.\n\nQuorel sirve para alarmas personales y de grupo, para que ni tú ni los tuyos os perdáis nada.\n\nUsa Quorel solo si estás de acuerdo con los términos. Los encontrarás aquí:',
  showTermsOfService: '> Términos de servicio',

  // Taking the alarms along
  getAccountData: 'Exportar datos de alarmas',
  getAccountDataPrompt: 'Indica una dirección de correo y te enviaremos un archivo de texto con todas tus alarmas.',
  sendingAccountData: 'Exportando datos de alarmas...',
  accountDataMailSubject: 'Tus alarmas',
  accountDataMailText: 'El archivo contiene todas tus alarmas.',

  // When alarms do not ring
  troubleshootingHelperText: 'Puede que estos ajustes impidan que las alarmas suenen como esperas. Revísalos.',
  autoStartSetting: 'Inicio automático',
  autoStartSettingHelperText:
    'Si tu teléfono tiene un ajuste de inicio automático, comprueba que esté activado para Quorel.',
  drawOverOtherApps: 'Mostrar sobre otras apps',
  drawOverOtherAppsHelperText: 'Permite que Quorel muestre los avisos de alarma por encima de todo',
  batteryOptimization: 'Optimización de la batería',
  batteryOptimizationHelperText: 'Desactiva la optimización de la batería para Quorel',
  dndAccess: 'Acceso a No molestar',
  dndHelperText: 'Permite que Quorel haga sonar las alarmas cuando el teléfono está en No molestar.',
  getMoreHelpText: '¿Sigues teniendo problemas?',

  // The makers elsewhere
  followQuorelOnSocialMediaDescription:
    'Entérate de las novedades de la app, de cómo usar sus funciones, de lo que está por llegar y de las reseñas más interesantes. Allí también puedes hablar con el equipo de Quorel.',
  likeUsOnFacebook: 'Facebook',
  followUsOnTwitter: 'Twitter',
  followUsOnInstagram: 'Instagram',
  youtube: 'YouTube',
  medium: 'Medium',

  // Releases
  loadingReleaseNotes: 'Cargando las notas de la versión. Comprueba que tienes conexión a Internet.',
  currentRelease: '(instalada)',
};
