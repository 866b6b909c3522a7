import type { accountTexts as english } from '../en/account.ts';
import type { Translated } from '../TextTable.ts';

export const accountTexts: Translated<typeof english> = {
  accountDeleted: 'Tu cuenta se ha borrado.',
  activeWebSession:
    'Ya tienes una sesión web activa. Puedes cerrarla o iniciar una nueva.\n\nSi inicias una sesión nueva, la que está activa se cerrará automáticamente.',
  appInstalledUsingSameNumberOnDifferentPhone:
    'Has instalado Quorel en otro dispositivo con el mismo número. La app de este dispositivo se ha restablecido.',
  authenticatingWithServer: 'Conectando...',
  browser: 'Navegador: {{name}}',
  cantContinueWithRegistrationWhenOffline:
    'No se puede continuar con el registro porque el dispositivo no tiene conexión.',
  cantContinueWithRegistrationWhenOfflineWithTryAgain:
    'No se puede continuar con el registro porque el dispositivo no tiene conexión. Comprueba que estás conectado a Internet.',
  cantContinueWithUpdatingPhoneNumberWhenOffline:
    'No se puede cambiar el número de teléfono porque el dispositivo no tiene conexión.',
  cantEditProfile: 'No se puede editar el perfil',
  cantSaveProfile: 'No se puede guardar el perfil',
  cantSendFeedback: 'No se pueden enviar los comentarios',
  cantSendVerificationCode: 'No se puede enviar el código de verificación',
  cantSubmitProblem: 'No se puede enviar el problema',
  changesNeverArrived: 'Los últimos cambios en estas alarmas no han llegado a tu cuenta:\n\n{{alarmNames}}',
  checkingConnection: 'Comprobando la conexión',
  closedAt: 'Cerrada: {{dateTimeString}}',
  confirmWebSessionLogout: 'Se cerrará tu sesión web actual. Puedes iniciar una nueva escaneando otra vez el código.',
  creatingUserProfile: 'Preparando...',
  deleteAccountWarningHeader: 'Atención: esta acción no se puede deshacer. Si borras tu cuenta:',
  deleteAccountDeleteAlarms: '- Se borrarán todas las alarmas que has creado',
  deleteAccountDeleteRecipientAlarms: '- Se borrarán todas las alarmas para amigos de las que eres destinatario',
  deleteAccountRemoveFromGroups: '- Saldrás de todos los grupos',
  deleteAccountWarningFooter:
    'Si vas a cambiar de teléfono, basta con instalar la app en el nuevo y registrarte con el mismo número. En este teléfono puedes eliminar la app.\n\nUna vez borrada, tu cuenta no se puede recuperar.',
  deletingAccount: 'Borrando tu cuenta',
  deletingImageFromServer: 'Borrando la imagen del servidor',
  deviceAlreadyRegistered: 'Este número de teléfono ya se verificó antes en este dispositivo.',
  deviceOs: 'Dispositivo: {{name}}',
  errorSendingAccountData: 'Error al exportar los datos de alarmas: {{error}}',
  existingAccountDataRestored: {
    zero: 'Enhorabuena, todos los datos se han restaurado de la copia de seguridad.',
    one: 'Enhorabuena, todos los datos se han restaurado de la copia de seguridad.',
    other: 'Enhorabuena, todos los datos se han restaurado de la copia de seguridad.',
  },
  getAccountDataConfirmation: 'Te enviaremos un archivo de texto con todas tus alarmas a {{email}}.',
  haventReceivedCodeYet: {
    one: '¿Aún no has recibido el código? Puedes volver a pedirlo en 1 segundo.',
    other: '¿Aún no has recibido el código? Puedes volver a pedirlo en {{count}} segundos.',
  },
  havingTroubleRegisteringMessage:
    'Quorel no ha podido verificar el código tras varios intentos.\n\n¿Quieres omitir el registro y empezar a usar la app?',
  howCanWeImprove: 'Sentimos que te vayas. ¿Cómo podemos mejorar?',
  incorrectNumber: '¿Número incorrecto?',
  internalErrorDuringRegistration:
    'Se ha producido un error interno durante el registro. Inténtalo de nuevo en unos minutos',
  internalErrorWhileUpdatingPhoneNumber:
    'Se ha producido un error interno al cambiar el número de teléfono. Inténtalo de nuevo en unos minutos',
  invalidQrCodeScanned: 'El código QR escaneado no es válido.',
  invalidUid: 'Esta cuenta de usuario ya no existe. La app Quorel de este dispositivo se ha restablecido.',
  unknownAccount:
    'El servidor de Quorel ya no conoce tu cuenta. Tus alarmas siguen sonando en este teléfono. ¿Borrarlas y empezar de nuevo?',
  loggedInUsingEmail: 'Sesión iniciada con el correo {{email}}.',
  loggingOut: 'Cerrando la sesión.',
  logOut: 'Cerrar sesión',
  newTicketReceived:
    'Gracias por escribirnos. Hemos creado la consulta n.º {{ticketId}} para tu petición.\n\nTe responderemos al correo que nos has indicado: {{email}}. Si no es correcto, vuelve a enviar tus comentarios con la dirección correcta.\n\nAñade también {{helpDeskEmail}} a tus contactos de correo para que te lleguen nuestras respuestas. Además, te avisaremos aquí cuando hayamos respondido.',
  phoneNumberRequired: 'Se necesita un número de teléfono',
  recaptchaFailed: 'La verificación de reCAPTCHA ha fallado. {{error}}',
  registrationRequired: 'Hay que registrarse',
  responseReceivedForTicket:
    'Hemos respondido a tu consulta n.º {{ticketId}} en: {{email}}. Si no está en la bandeja de entrada, busca en la carpeta de correo no deseado un mensaje de {{helpDeskEmail}}.',
  scanQrCode: 'Abre {{address}} en un navegador y escanea el código QR que aparece allí.',
  sendingVerificationCode: 'Enviando el código de verificación a {{formattedMobileNumber}}.',
  sentAccountBackup:
    'Hemos enviado los datos de tus alarmas a {{email}}. Si no están en la bandeja de entrada, busca en la carpeta de correo no deseado un mensaje de {{mailServiceEmail}}.',
  sentAccountData: 'Datos de alarmas enviados a {{email}}.',
  shareAppMessage:
    'Hago todas mis cosas a tiempo porque me pongo recordatorios con la app Quorel. Además, con ella podemos incluirnos el uno al otro en nuestros recordatorios. Te recomiendo que descargues esta innovadora app de alarmas y recordatorios. {{downloadLink}}',
  specifyEmailId: 'Falta la dirección de correo.',
  specifyFeedback: 'Faltan tus comentarios.',
  specifyProblem: 'Falta la descripción del problema.',
  startNewSession: 'Iniciar una sesión nueva',
  typeConfirmationStringToDeleteAccount: 'Escribe {{confirmationString}} para borrar tu cuenta',
  unabeToCreateUserProfile: 'No se puede crear una cuenta en este momento. Inténtalo de nuevo en unos instantes.',
  unableToDeleteAccount: 'No se puede borrar la cuenta. {{error}}',
  unableToRegisterPreVerifiedUser: 'No se puede registrar al usuario verificado anteriormente.',
  unableToRegisterUserWithoutMobileNumber: 'No se puede completar la configuración. {{error}}',
  unableToScanCode: 'No se puede escanear el código',
  unableToScanCodeMessage:
    'Ha habido un problema al escanear el código. Inténtalo de nuevo. Si el problema continúa, escríbenos desde la app del móvil en "Ajustes > Comentarios".',
  unableToSendVerificationCode: 'No se puede enviar el código de verificación. {{error}}',
  unableToUpdatePhoneNumber:
    'No se puede cambiar el número de teléfono: {{error}}. Ponte en contacto con el servicio de asistencia.',
  unableToVerifyCode: 'No se puede verificar el código. {{error}}',
  updateUnsupportedVersion: 'Para seguir usando Quorel hay que actualizar la app.',
  uploadingImageToServer: 'Subiendo la imagen al servidor.',
  verificationCodeSent: 'Código de verificación enviado a {{formattedMobileNumber}}.',
  verifyNumberText: 'Te enviaremos un SMS con el código de verificación a:\n\n{{formattedMobileNumber}}',
  welcomeUser: 'Te damos la bienvenida, {{name}}',
  wrongPassword: 'Contraseña incorrecta',

  // First steps
  welcomeAlarmsTitle: '¡Empecemos!',
  welcomeAlarmsMessage: 'Estas son algunas alarmas habituales:',
  welcomeToQuorel: 'Te damos la bienvenida a Quorel',
  appTagline: 'No te pierdas nada',
  agreeToTermsOfServiceAndPrivacyPolicy:
    'Al continuar, aceptas los Términos de servicio y la Política de privacidad de Quorel.',
  termsOfService: 'Términos de servicio',
  privacyPolicy: 'Política de privacidad',
  usePreviousBackup: 'Ya tengo una cuenta >',
  enterNameAndUploadPhotoForUser: 'Escribe tu nombre y, si quieres, sube una foto de perfil',
  enterUserName: 'Escribe tu nombre',
  selectSmallerImage: 'La imagen ocupa más de 10 MB. Elige una más pequeña.',

  // Phone number
  confirmCountryCodeAndEnterNumber: 'Confirma el prefijo de tu país y escribe tu número de teléfono.',
  confirmCountryCodeAndEnterUpdatedPhoneNumber:
    'Confirma el prefijo del país y escribe tu nuevo número de teléfono. Tu cuenta quedará vinculada a este número cuando termines la verificación.',
  enterMobileNumber: 'Tu número de teléfono',
  verficationCodeInfo: 'Recibirás un mensaje de texto o una llamada con un código de 4 cifras.',
  carrierChargesMayApply: 'Tu operador puede cobrarte el mensaje.',
  enterValidMobileNumber: 'Escribe un número de teléfono válido para registrarte.',
  proceedAnyway: 'Continuar de todos modos',
  editNumber: 'Editar número',
  editCountryCode: 'Editar prefijo del país',
  phoneNumberAutoFilled: 'Quorel usará el número de teléfono elegido de tu cuenta de Google.',

  phoneNumberUpdated: 'El número de teléfono se ha cambiado.',
  phoneNumberUpdatedMessage:
    'Puedes usar la app con normalidad. Pide a tus contactos que actualicen tu número en su agenda.',

  // Verification code
  enterVerificationCode: 'Escribe aquí el código de 4 cifras:',
  resendCode: 'Reenviar código',
  didntGetCodeNewUser:
    '¿No has recibido el código?\n\nPuedes volver a pedirlo u omitir el registro por ahora. Podrás registrarte más tarde.',
  didntGetCodeExistingUser:
    '¿No has recibido el código?\n\nPuedes volver a pedirlo o cancelar el registro. Podrás registrarte más tarde.',
  didntGetCodeUpdatePhoneNumber: '¿No has recibido el código?\n\nPuedes volver a pedirlo o intentarlo más tarde.',
  sendCodeOnCall: 'Recibir el código por llamada',
  sendCodeOnSmsAgain: 'Enviar el código de nuevo',
  registerLater: 'Omitir registro',
  cancelRegistration: 'Cancelar registro',
  alreadySentCodeAgain:
    'Te hemos vuelto a enviar el código. Si no te llega, omite el registro por ahora y regístrate más tarde.',
  sendingCodeOnCall: 'Te estamos llamando para darte el código.',
  verifyingCode: 'Verificando el código.',
  verificationCompleted: 'Verificación completada',
  existingAccountFound: 'Copia de seguridad restaurada',
  noExistingAccountFound: 'No hay copia de seguridad',
  createdNewAccount: 'Este número de teléfono no estaba registrado en Quorel. Hemos creado una cuenta nueva con él.',
  accountAlreadyExists: 'Ya existe una cuenta',
  accountsMerged: 'Hemos encontrado una cuenta asociada a este número de móvil. Hemos unido las dos cuentas.',
};
