import type { accountTexts as english } from '../en/account.ts';
import type { Translated } from '../TextTable.ts';

export const accountTexts: Translated<typeof english> = {
  accountDeleted: 'Ihr Konto wurde gelöscht.',
  activeWebSession:
    'Sie haben bereits eine aktive Websitzung. Sie können sich dort abmelden oder eine neue Sitzung beginnen.\n\nWenn Sie eine neue Sitzung beginnen, werden Sie von der derzeit aktiven automatisch abgemeldet.',
  appInstalledUsingSameNumberOnDifferentPhone:
    'Sie haben Quorel mit derselben Nummer auf einem anderen Gerät installiert. Die App auf diesem Gerät wurde zurückgesetzt.',
  authenticatingWithServer: 'Verbindung wird hergestellt ...',
  browser: 'Browser: {{name}}',
  cantContinueWithRegistrationWhenOffline:
    'Die Registrierung kann nicht fortgesetzt werden, weil das Gerät offline ist.',
  cantContinueWithRegistrationWhenOfflineWithTryAgain:
    'Die Registrierung kann nicht fortgesetzt werden, weil das Gerät offline ist. Stellen Sie sicher, dass Sie mit dem Internet verbunden sind.',
  cantContinueWithUpdatingPhoneNumberWhenOffline:
    'Die Telefonnummer kann nicht geändert werden, weil das Gerät offline ist.',
  cantEditProfile: 'Profil kann nicht bearbeitet werden',
  cantSaveProfile: 'Profil kann nicht gespeichert werden',
  cantSendFeedback: 'Rückmeldung kann nicht gesendet werden',
  cantSendVerificationCode: 'Bestätigungscode kann nicht gesendet werden',
  cantSubmitProblem: 'Problem kann nicht gemeldet werden',
  changesNeverArrived:
    'Die letzten Änderungen an diesen Alarmen sind nicht in Ihrem Konto angekommen:\n\n{{alarmNames}}',
  checkingConnection: 'Verbindung wird geprüft',
  closedAt: 'Geschlossen um {{dateTimeString}}',
  confirmWebSessionLogout:
    'Damit melden Sie sich von Ihrer derzeitigen Websitzung ab. Sie können eine neue Sitzung beginnen, indem Sie den Code erneut scannen.',
  creatingUserProfile: 'Wird eingerichtet ...',
  deleteAccountWarningHeader:
    'Warnung: Dieser Vorgang kann nicht rückgängig gemacht werden. Wenn Sie Ihr Konto löschen, geschieht Folgendes:',
  deleteAccountDeleteAlarms: '- Alle Alarme, die Sie erstellt haben, werden gelöscht',
  deleteAccountDeleteRecipientAlarms: '- Alle Alarme für Freunde, deren Empfänger Sie sind, werden gelöscht',
  deleteAccountRemoveFromGroups: '- Sie werden aus allen Gruppen entfernt',
  deleteAccountWarningFooter:
    'Wenn Sie das Telefon wechseln, können Sie die App einfach auf Ihrem neuen Telefon installieren und sich mit derselben Nummer registrieren. Auf diesem Telefon können Sie die App entfernen.\n\nEin gelöschtes Konto lässt sich nicht wiederherstellen.',
  deletingAccount: 'Ihr Konto wird gelöscht',
  deletingImageFromServer: 'Bild wird vom Server gelöscht',
  deviceAlreadyRegistered: 'Diese Telefonnummer wurde auf diesem Gerät schon einmal bestätigt.',
  deviceOs: 'Gerät: {{name}}',
  errorSendingAccountData: 'Fehler beim Exportieren der Alarmdaten: {{error}}',
  existingAccountDataRestored: {
    zero: 'Glückwunsch, alle Daten wurden aus der Sicherung wiederhergestellt.',
    one: 'Glückwunsch, alle Daten wurden aus der Sicherung wiederhergestellt.',
    other: 'Glückwunsch, alle Daten wurden aus der Sicherung wiederhergestellt.',
  },
  getAccountDataConfirmation: 'Wir senden eine Textdatei mit allen Ihren Alarmen an {{email}}.',
  haventReceivedCodeYet: {
    one: 'Noch keinen Code erhalten? Sie können ihn in 1 Sekunde erneut anfordern.',
    other: 'Noch keinen Code erhalten? Sie können ihn in {{count}} Sekunden erneut anfordern.',
  },
  havingTroubleRegisteringMessage:
    'Quorel konnte den Code nach mehreren Versuchen nicht bestätigen.\n\nMöchten Sie die Registrierung überspringen und die App jetzt verwenden?',
  howCanWeImprove: 'Schade, dass Sie gehen. Was können wir besser machen?',
  incorrectNumber: 'Falsche Nummer?',
  internalErrorDuringRegistration:
    'Bei der Registrierung ist ein interner Fehler aufgetreten. Bitte versuchen Sie es in einigen Minuten erneut',
  internalErrorWhileUpdatingPhoneNumber:
    'Beim Ändern der Telefonnummer ist ein interner Fehler aufgetreten. Bitte versuchen Sie es in einigen Minuten erneut',
  invalidQrCodeScanned: 'Der gescannte QR-Code ist ungültig.',
  invalidUid: 'Dieses Benutzerkonto gibt es nicht mehr. Die Quorel-App auf diesem Gerät wurde zurückgesetzt.',
  unknownAccount:
    'Der Server von Quorel kennt Ihr Konto nicht mehr. Ihre Alarme klingeln auf diesem Telefon weiter. Löschen und neu beginnen?',
  loggedInUsingEmail: 'Angemeldet mit der E-Mail-Adresse {{email}}.',
  loggingOut: 'Sie werden abgemeldet.',
  logOut: 'Abmelden',
  newTicketReceived:
    'Danke, dass Sie uns geschrieben haben. Ihre Anfrage hat die Nummer #{{ticketId}}.\n\nWir antworten an die E-Mail-Adresse, die Sie angegeben haben: {{email}}. Wenn sie nicht stimmt, senden Sie Ihre Nachricht bitte noch einmal mit der richtigen Adresse.\n\nNehmen Sie bitte auch {{helpDeskEmail}} in Ihr Adressbuch auf, damit unsere Antwort Sie sicher erreicht. Sobald wir geantwortet haben, erhalten Sie außerdem hier eine Benachrichtigung.',
  phoneNumberRequired: 'Telefonnummer erforderlich',
  recaptchaFailed: 'Die reCAPTCHA-Prüfung ist fehlgeschlagen. {{error}}',
  registrationRequired: 'Registrierung erforderlich',
  responseReceivedForTicket:
    'Wir haben Ihre Anfrage #{{ticketId}} beantwortet: {{email}}. Wenn Sie im Posteingang nichts finden, suchen Sie bitte im Spam-Ordner nach einer E-Mail von {{helpDeskEmail}}.',
  scanQrCode: 'Öffnen Sie {{address}} in einem Browser und scannen Sie den QR-Code, der dort erscheint.',
  sendingVerificationCode: 'Bestätigungscode wird an {{formattedMobileNumber}} gesendet.',
  sentAccountBackup:
    'Wir haben Ihre Alarmdaten an {{email}} gesendet. Wenn Sie im Posteingang nichts finden, suchen Sie bitte im Spam-Ordner nach einer E-Mail von {{mailServiceEmail}}.',
  sentAccountData: 'Alarmdaten an {{email}} gesendet.',
  shareAppMessage:
    'Ich erledige alles rechtzeitig, weil ich mir mit der Quorel-App Erinnerungen dafür setze. In dieser App können wir uns auch gegenseitig in unsere Erinnerungen einbeziehen. Ich empfehle dir diese neuartige App für Alarme und Erinnerungen. {{downloadLink}}',
  specifyEmailId: 'Die E-Mail-Adresse fehlt.',
  specifyFeedback: 'Die Rückmeldung fehlt.',
  specifyProblem: 'Die Beschreibung des Problems fehlt.',
  startNewSession: 'Neue Sitzung beginnen',
  typeConfirmationStringToDeleteAccount: 'Geben Sie {{confirmationString}} ein, um Ihr Konto zu löschen',
  unabeToCreateUserProfile:
    'Das Konto kann derzeit nicht eingerichtet werden. Bitte versuchen Sie es gleich noch einmal.',
  unableToDeleteAccount: 'Das Konto kann nicht gelöscht werden. {{error}}',
  unableToRegisterPreVerifiedUser: 'Der bereits bestätigte Benutzer kann nicht registriert werden.',
  unableToRegisterUserWithoutMobileNumber: 'Die Einrichtung ist fehlgeschlagen. {{error}}',
  unableToScanCode: 'Code kann nicht gescannt werden',
  unableToScanCodeMessage:
    'Beim Scannen des Codes gab es ein Problem. Bitte versuchen Sie es erneut. Wenn Sie weiterhin Probleme haben, schreiben Sie uns bitte in der App über "Einstellungen > Rückmeldung".',
  unableToSendVerificationCode: 'Der Bestätigungscode kann nicht gesendet werden. {{error}}',
  unableToUpdatePhoneNumber: 'Die Telefonnummer kann nicht geändert werden: {{error}}. Bitte wenden Sie sich an uns.',
  unableToVerifyCode: 'Der Code kann nicht geprüft werden. {{error}}',
  updateUnsupportedVersion: 'Um Quorel weiter zu verwenden, brauchen Sie eine neuere Version der App.',
  uploadingImageToServer: 'Bild wird auf den Server geladen.',
  verificationCodeSent: 'Bestätigungscode an {{formattedMobileNumber}} gesendet.',
  verifyNumberCall: 'Sie erhalten einen Anruf mit dem Bestätigungscode unter:\n\n{{formattedMobileNumber}}',
  verifyNumberText: 'Wir senden eine SMS mit dem Bestätigungscode an:\n\n{{formattedMobileNumber}}',
  welcomeUser: 'Willkommen, {{name}}',
  wrongPassword: 'Falsches Passwort',

  // First steps
  welcomeAlarmsTitle: "Los geht's!",
  welcomeAlarmsMessage: 'Hier sind einige häufig verwendete Alarme:',
  welcomeToQuorel: 'Willkommen bei Quorel',
  appTagline: 'Nie mehr etwas verpassen',
  agreeToTermsOfServiceAndPrivacyPolicy:
    'Wenn Sie fortfahren, akzeptieren Sie die Nutzungsbedingungen und die Datenschutzerklärung von Quorel.',
  termsOfService: 'Nutzungsbedingungen',
  privacyPolicy: 'Datenschutzerklärung',
  usePreviousBackup: 'Ich bin schon registriert >',
  enterNameAndUploadPhotoForUser:
    'Geben Sie unten Ihren Namen ein und laden Sie, wenn Sie möchten, ein Profilfoto hoch',
  enterUserName: 'Ihr Name',
  selectSmallerImage: 'Das Bild ist größer als 10 MB. Wählen Sie ein kleineres Bild.',

  // Phone number
  confirmCountryCodeAndEnterNumber: 'Bitte bestätigen Sie Ihre Landesvorwahl und geben Sie Ihre Telefonnummer ein.',
  confirmCountryCodeAndEnterUpdatedPhoneNumber:
    'Bitte bestätigen Sie die Landesvorwahl und geben Sie Ihre neue Telefonnummer ein. Nach der Bestätigung wird Ihr Konto mit dieser Telefonnummer verknüpft.',
  enterMobileNumber: 'Ihre Telefonnummer',
  verficationCodeInfo: 'Sie erhalten eine SMS oder einen Anruf mit einem vierstelligen Code.',
  carrierChargesMayApply: 'Es können Gebühren Ihres Anbieters anfallen.',
  enterValidMobileNumber: 'Bitte geben Sie eine gültige Telefonnummer ein, um sich zu registrieren.',
  proceedAnyway: 'Trotzdem fortfahren',
  editNumber: 'Nummer bearbeiten',
  editCountryCode: 'Landesvorwahl bearbeiten',
  phoneNumberAutoFilled: 'Quorel verwendet die ausgewählte Telefonnummer aus Ihrem Google-Konto.',

  phoneNumberUpdated: 'Die Telefonnummer wurde geändert.',
  phoneNumberUpdatedMessage:
    'Sie können die App wie gewohnt verwenden. Bitten Sie Ihre Kontakte, Ihre Telefonnummer in ihrem Adressbuch zu ändern.',

  // Verification code
  enterVerificationCode: 'Bitte geben Sie unten den vierstelligen Code ein:',
  resendCode: 'Code erneut senden',
  didntGetCodeNewUser:
    'Keinen Code erhalten?\n\nSie können den Code erneut anfordern oder die Registrierung vorerst überspringen. Sie können sich später registrieren.',
  didntGetCodeExistingUser:
    'Keinen Code erhalten?\n\nSie können den Code erneut anfordern oder die Registrierung abbrechen. Sie können sich später registrieren.',
  didntGetCodeUpdatePhoneNumber:
    'Keinen Code erhalten?\n\nSie können den Code erneut anfordern oder es später noch einmal versuchen.',
  sendCodeOnCall: 'Code per Anruf erhalten',
  sendCodeOnSmsAgain: 'Code erneut senden',
  registerLater: 'Registrierung überspringen',
  cancelRegistration: 'Registrierung abbrechen',
  alreadySentCodeAgain:
    'Wir haben Ihnen den Code erneut gesendet. Wenn er nicht ankommt, überspringen Sie bitte vorerst die Registrierung und registrieren Sie sich später.',
  sendingCodeOnCall: 'Sie werden angerufen und erhalten den Code.',
  verifyingCode: 'Code wird geprüft.',
  verificationCompleted: 'Bestätigung abgeschlossen',
  existingAccountFound: 'Sicherung wiederhergestellt',
  noExistingAccountFound: 'Keine Sicherung gefunden',
  createdNewAccount:
    'Diese Telefonnummer war noch nicht bei Quorel registriert. Wir haben ein neues Konto mit dieser Telefonnummer erstellt.',
  accountAlreadyExists: 'Vorhandenes Konto gefunden',
  accountsMerged:
    'Wir haben ein Konto gefunden, das zu dieser Telefonnummer gehört. Die beiden Konten wurden zusammengeführt.',
};
