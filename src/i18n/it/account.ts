import type { accountTexts as english } from '../en/account.ts';
import type { Translated } from '../TextTable.ts';

export const accountTexts: Translated<typeof english> = {
  accountDeleted: 'Il suo account è stato cancellato.',
  activeWebSession:
    'Hai già una sessione web attiva. Puoi chiuderla o iniziarne una nuova.\n\nSe inizi una nuova sessione, quella attiva verrà chiusa automaticamente.',
  appInstalledUsingSameNumberOnDifferentPhone:
    "Hai installato Quorel su un altro dispositivo con lo stesso numero. L'app su questo dispositivo è stata reimpostata.",
  authenticatingWithServer: 'Connessione...',
  browser: 'Browser in uso: {{name}}',
  cantContinueWithRegistrationWhenOffline: 'Impossibile continuare la registrazione perché il dispositivo è offline.',
  cantContinueWithRegistrationWhenOfflineWithTryAgain:
    'Impossibile continuare la registrazione perché il dispositivo è offline. Assicurarsi di essere connessi a Internet.',
  cantContinueWithUpdatingPhoneNumberWhenOffline:
    'Impossibile cambiare il numero di telefono perché il dispositivo è offline.',
  cantEditProfile: 'Impossibile modificare il profilo',
  cantSaveProfile: 'Impossibile salvare il profilo',
  cantSendFeedback: 'Impossibile inviare il feedback',
  cantSendVerificationCode: 'Impossibile inviare il codice di verifica',
  cantSubmitProblem: 'Impossibile inviare il problema',
  changesNeverArrived: 'Le ultime modifiche a questi allarmi non sono arrivate al tuo account:\n\n{{alarmNames}}',
  checkingConnection: 'Verifica della connessione',
  closedAt: 'Chiusa: {{dateTimeString}}',
  confirmWebSessionLogout:
    'La sessione web attuale verrà chiusa. Per iniziarne una nuova, scansionare di nuovo il codice.',
  creatingUserProfile: 'Preparazione...',
  deleteAccountWarningHeader: 'Attenzione: questa azione è irreversibile. Cancellando il tuo account:',
  deleteAccountDeleteAlarms: '• Verranno eliminati tutti gli allarmi creati da te',
  deleteAccountDeleteRecipientAlarms: '• Verranno eliminati tutti gli allarmi compagno di cui sei il destinatario',
  deleteAccountRemoveFromGroups: '• Uscirai da tutti i gruppi',
  deleteAccountWarningFooter:
    "Se stai cambiando telefono, basta installare l'app su quello nuovo e registrarsi con lo stesso numero. Su questo telefono puoi rimuovere l'app.\n\nUna volta cancellato, l'account non si può ripristinare.",
  deletingAccount: "Cancellazione dell'account",
  deletingImageFromServer: "Eliminazione dell'immagine dal server",
  deviceAlreadyRegistered: 'Questo numero di telefono è già stato verificato su questo dispositivo.',
  deviceOs: 'Dispositivo: {{name}}',
  errorSendingAccountData: "Errore durante l'esportazione dei dati degli allarmi: {{error}}",
  existingAccountDataRestored: {
    zero: 'Congratulazioni, tutti i dati sono stati ripristinati dal backup.',
    one: 'Congratulazioni, tutti i dati sono stati ripristinati dal backup.',
    other: 'Congratulazioni, tutti i dati sono stati ripristinati dal backup.',
  },
  getAccountDataConfirmation: 'Invieremo un file di testo con tutti i tuoi allarmi a {{email}}.',
  haventReceivedCodeYet: {
    one: 'Il codice non è ancora arrivato? Puoi richiederlo di nuovo tra 1 secondo.',
    other: 'Il codice non è ancora arrivato? Puoi richiederlo di nuovo tra {{count}} secondi.',
  },
  havingTroubleRegisteringMessage:
    "Quorel non è riuscito a verificare il codice dopo diversi tentativi.\n\nVuoi saltare la registrazione e iniziare a usare l'app?",
  howCanWeImprove: 'Ci dispiace vederla andare via. Come possiamo migliorare?',
  incorrectNumber: 'Numero errato?',
  internalErrorDuringRegistration:
    'Si è verificato un errore interno durante la registrazione. Riprovare tra qualche minuto',
  internalErrorWhileUpdatingPhoneNumber:
    'Si è verificato un errore interno durante il cambio del numero di telefono. Riprovare tra qualche minuto',
  invalidQrCodeScanned: 'Il codice QR scansionato non è valido.',
  invalidUid: "Questo account utente non esiste più. L'applicazione Quorel su questo dispositivo è stata reimpostata.",
  unknownAccount:
    'Il server di Quorel non conosce più il tuo account. I tuoi allarmi suonano ancora su questo telefono. Eliminarli e ricominciare?',
  loggedInUsingEmail: "Accesso effettuato con l'e-mail {{email}}.",
  loggingOut: 'Disconnessione.',
  logOut: 'Esci',
  newTicketReceived:
    "Grazie per averci scritto. Abbiamo creato il ticket n. {{ticketId}} per la tua richiesta.\n\nRisponderemo all'indirizzo e-mail indicato: {{email}}. Se non è corretto, inviare di nuovo il feedback con l'indirizzo giusto.\n\nAggiungere anche {{helpDeskEmail}} alla rubrica e-mail, in modo che le nostre risposte arrivino. Invieremo anche una notifica qui quando avremo risposto.",
  phoneNumberRequired: 'Numero di telefono necessario',
  recaptchaFailed: 'Verifica reCAPTCHA non riuscita. {{error}}',
  registrationRequired: 'Registrazione necessaria',
  responseReceivedForTicket:
    "Abbiamo risposto al ticket n. {{ticketId}} all'indirizzo: {{email}}. Se la risposta non è nella posta in arrivo, cercare nella cartella dello spam un'e-mail di {{helpDeskEmail}}.",
  scanQrCode: 'Aprire {{address}} in un browser e scansionare il codice QR mostrato.',
  sendingVerificationCode: 'Invio del codice di verifica a {{formattedMobileNumber}}.',
  sentAccountBackup:
    "Abbiamo inviato i dati dei tuoi allarmi a {{email}}. Se non sono nella posta in arrivo, cercare nella cartella dello spam un'e-mail di {{mailServiceEmail}}.",
  sentAccountData: 'Dati degli allarmi inviati a {{email}}.',
  shareAppMessage:
    "Faccio tutto in tempo perché creo promemoria con l'app Quorel. Con questa app possiamo anche aggiungerci a vicenda ai nostri promemoria. Ti consiglio di scaricare questa app innovativa per allarmi e promemoria. {{downloadLink}}",
  specifyEmailId: "L'indirizzo e-mail è necessario.",
  specifyFeedback: 'Il feedback è necessario.',
  specifyProblem: 'La descrizione del problema è necessaria.',
  startNewSession: 'Inizia una nuova sessione',
  typeConfirmationStringToDeleteAccount: "Scrivere {{confirmationString}} per cancellare l'account",
  unabeToCreateUserProfile: 'Impossibile creare un account in questo momento. Riprovare tra qualche istante.',
  unableToDeleteAccount: "Impossibile cancellare l'account. {{error}}",
  unableToRegisterPreVerifiedUser: "Impossibile registrare l'utente già verificato.",
  unableToRegisterUserWithoutMobileNumber: 'Impossibile completare la configurazione. {{error}}',
  unableToScanCode: 'Impossibile scansionare il codice',
  unableToScanCodeMessage:
    'Si è verificato un problema durante la scansione del codice. Riprovare. Se il problema continua, scriverci dall\'app sul telefono in "Impostazioni > Feedback".',
  unableToSendVerificationCode: 'Impossibile inviare il codice di verifica. {{error}}',
  unableToUpdatePhoneNumber: "Impossibile cambiare il numero di telefono: {{error}}. Contattare l'assistenza.",
  unableToVerifyCode: 'Impossibile verificare il codice. {{error}}',
  updateUnsupportedVersion: "Per continuare a usare Quorel è necessaria una versione aggiornata dell'app.",
  uploadingImageToServer: "Caricamento dell'immagine sul server.",
  verificationCodeSent: 'Codice di verifica inviato a {{formattedMobileNumber}}.',
  verifyNumberCall: 'Riceverai una telefonata con il codice di verifica al numero:\n\n{{formattedMobileNumber}}',
  verifyNumberText: 'Invieremo un SMS con il codice di verifica al numero:\n\n{{formattedMobileNumber}}',
  welcomeUser: 'Ciao {{name}}',
  wrongPassword: 'Password errata',

  // First steps
  welcomeAlarmsTitle: 'Cominciamo!',
  welcomeAlarmsMessage: 'Ecco alcuni allarmi molto usati:',
  welcomeToQuorel: 'Ti diamo il benvenuto in Quorel',
  appTagline: 'Non perderti nulla',
  agreeToTermsOfServiceAndPrivacyPolicy:
    "Continuando, accetti i Termini di servizio e l'Informativa sulla privacy di Quorel.",
  termsOfService: 'Termini di servizio',
  privacyPolicy: 'Informativa sulla privacy',
  usePreviousBackup: 'Ho già un account >',
  enterNameAndUploadPhotoForUser: 'Inserire qui sotto il nome e, se si vuole, una foto del profilo',
  enterUserName: 'Inserite il vostro nome',
  selectSmallerImage: "L'immagine supera i 10 MB. Selezionare un'immagine più piccola.",

  // Phone number
  confirmCountryCodeAndEnterNumber: 'Confermare il prefisso del paese e inserire il numero di telefono.',
  confirmCountryCodeAndEnterUpdatedPhoneNumber:
    "Confermare il prefisso del paese e inserire il nuovo numero di telefono. Al termine della verifica l'account sarà collegato a questo numero.",
  enterMobileNumber: 'Il tuo numero di telefono',
  verficationCodeInfo: 'Arriverà un SMS o una telefonata con un codice di 4 cifre.',
  carrierChargesMayApply: "L'operatore potrebbe applicare dei costi.",
  enterValidMobileNumber: 'Inserire un numero di telefono valido per registrarsi.',
  proceedAnyway: 'Procedi comunque',
  editNumber: 'Modifica numero',
  editCountryCode: 'Modifica prefisso',
  phoneNumberAutoFilled: 'Quorel userà il numero di telefono selezionato dal tuo account Google.',

  phoneNumberUpdated: 'Numero di telefono cambiato.',
  phoneNumberUpdatedMessage:
    "Puoi usare l'app normalmente. Chiedere ai propri contatti di aggiornare il numero nella rubrica.",

  // Verification code
  enterVerificationCode: 'Inserire qui sotto il codice di 4 cifre:',
  resendCode: 'Invia di nuovo il codice',
  didntGetCodeNewUser:
    'Il codice non è arrivato?\n\nPuoi richiederlo di nuovo o saltare per ora la registrazione e farla più tardi.',
  didntGetCodeExistingUser:
    'Il codice non è arrivato?\n\nPuoi richiederlo di nuovo o annullare la registrazione e farla più tardi.',
  didntGetCodeUpdatePhoneNumber: 'Il codice non è arrivato?\n\nPuoi richiederlo di nuovo o riprovare più tardi.',
  sendCodeOnCall: 'Ricevi il codice per telefono',
  sendCodeOnSmsAgain: 'Invia di nuovo il codice',
  registerLater: 'Salta registrazione',
  cancelRegistration: 'Annulla registrazione',
  alreadySentCodeAgain:
    'Abbiamo inviato di nuovo il codice. Se non arriva, saltare per ora la registrazione e farla più tardi.',
  sendingCodeOnCall: 'Ti stiamo chiamando per darti il codice.',
  verifyingCode: 'Verifica del codice.',
  verificationCompleted: 'Verifica completata',
  existingAccountFound: 'Backup ripristinato',
  noExistingAccountFound: 'Nessun backup trovato',
  createdNewAccount:
    'Questo numero di telefono non era registrato su Quorel. Abbiamo creato un nuovo account con questo numero.',
  accountAlreadyExists: 'Account già esistente',
  accountsMerged: 'Abbiamo trovato un account associato a questo numero di cellulare. Abbiamo unito i due account.',
};
