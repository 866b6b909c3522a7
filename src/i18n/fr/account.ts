import type { accountTexts as english } from '../en/account.ts';
import type { Translated } from '../TextTable.ts';

export const accountTexts: Translated<typeof english> = {
  accountDeleted: 'Votre compte a été supprimé.',
  activeWebSession:
    'Vous avez déjà une session Web active. Vous pouvez la fermer ou démarrer une nouvelle session.\n\nSi vous démarrez une nouvelle session, vous serez automatiquement déconnecté de la session Web active.',
  appInstalledUsingSameNumberOnDifferentPhone:
    "Vous avez installé Quorel sur un autre appareil avec le même numéro. L'application est réinitialisée sur cet appareil.",
  authenticatingWithServer: 'Connexion...',
  browser: 'Navigateur : {{name}}',
  cantContinueWithRegistrationWhenOffline: "Impossible de poursuivre l'inscription car l'appareil est hors ligne.",
  cantContinueWithRegistrationWhenOfflineWithTryAgain:
    "Impossible de poursuivre l'inscription car l'appareil est hors ligne. Assurez-vous que vous êtes connecté à Internet.",
  cantContinueWithUpdatingPhoneNumberWhenOffline:
    "Impossible de changer le numéro de téléphone car l'appareil est hors ligne.",
  cantEditProfile: 'Impossible de modifier le profil',
  cantSaveProfile: 'Impossible de sauvegarder le profil',
  cantSendFeedback: "Impossible d'envoyer le retour d'information",
  cantSendVerificationCode: "Impossible d'envoyer le code de vérification",
  cantSubmitProblem: 'Impossible de signaler le problème',
  changesNeverArrived:
    "Les dernières modifications de ces alarmes n'ont pas été enregistrées dans votre compte :\n\n{{alarmNames}}",
  checkingConnection: 'Vérification de la connexion',
  closedAt: 'Fermé le {{dateTimeString}}',
  confirmWebSessionLogout:
    'Vous serez déconnecté de votre session Web actuelle. Vous pourrez démarrer une nouvelle session en scannant de nouveau le code.',
  creatingUserProfile: 'Configuration...',
  deleteAccountWarningHeader: 'Attention : cette action est irréversible. Supprimer votre compte va :',
  deleteAccountDeleteAlarms: '- Supprimer toutes les alarmes que vous avez créées',
  deleteAccountDeleteRecipientAlarms: '- Supprimer toutes les alarmes ami dont vous êtes le destinataire',
  deleteAccountRemoveFromGroups: '- Vous retirer de tous les groupes',
  deleteAccountWarningFooter:
    "Si vous changez de téléphone, il suffit d'installer l'application sur votre nouveau téléphone et de vous inscrire avec le même numéro. Vous pouvez ensuite retirer l'application de ce téléphone.\n\nUne fois votre compte supprimé, vous ne pourrez plus le restaurer.",
  deletingAccount: 'Suppression de votre compte',
  deletingImageFromServer: "Suppression de l'image du serveur",
  deviceAlreadyRegistered: 'Ce numéro de téléphone a déjà été vérifié sur cet appareil.',
  deviceOs: 'Appareil : {{name}}',
  errorSendingAccountData: "Erreur lors de l'exportation des données d'alarme : {{error}}",
  existingAccountDataRestored: {
    zero: 'Félicitations, toutes les données ont été restaurées à partir de la sauvegarde.',
    one: 'Félicitations, toutes les données ont été restaurées à partir de la sauvegarde.',
    other: 'Félicitations, toutes les données ont été restaurées à partir de la sauvegarde.',
  },
  getAccountDataConfirmation:
    'Veuillez noter que nous allons envoyer un fichier texte avec toutes vos alarmes à {{email}}.',
  haventReceivedCodeYet: {
    one: "Vous n'avez pas encore reçu le code ? Vous pourrez le redemander dans 1 seconde.",
    other: "Vous n'avez pas encore reçu le code ? Vous pourrez le redemander dans {{count}} secondes.",
  },
  havingTroubleRegisteringMessage:
    "Quorel n'a pas pu vérifier le code après plusieurs essais.\n\nVoulez-vous ignorer l'inscription et commencer à utiliser l'application ?",
  howCanWeImprove: 'Nous sommes désolés de vous voir partir. Comment pouvons-nous nous améliorer ?',
  incorrectNumber: 'Numéro incorrect ?',
  internalErrorDuringRegistration:
    "Une erreur interne s'est produite lors de l'inscription. Veuillez réessayer dans quelques minutes",
  internalErrorWhileUpdatingPhoneNumber:
    "Une erreur interne s'est produite lors du changement du numéro de téléphone. Veuillez réessayer dans quelques minutes",
  invalidQrCodeScanned: "Le code QR scanné n'est pas valide.",
  invalidUid: "Ce compte n'existe plus. L'application Quorel est réinitialisée sur cet appareil.",
  unknownAccount:
    'Le serveur de Quorel ne connaît plus votre compte. Vos alarmes sonnent encore sur ce téléphone. Les supprimer et recommencer ?',
  loggedInUsingEmail: "Connecté avec l'adresse e-mail {{email}}.",
  loggingOut: 'Déconnexion.',
  logOut: 'Se déconnecter',
  newTicketReceived:
    "Merci de nous avoir écrit. Nous avons créé le ticket n° {{ticketId}} pour suivre votre demande.\n\nNous vous répondrons à l'adresse e-mail que vous avez indiquée : {{email}}. Si elle n'est pas correcte, veuillez renvoyer votre message avec la bonne adresse.\n\nVeuillez aussi ajouter {{helpDeskEmail}} à votre carnet d'adresses pour bien recevoir nos réponses. Nous enverrons également une notification ici quand nous aurons répondu à votre demande.",
  phoneNumberRequired: 'Numéro de téléphone requis',
  recaptchaFailed: 'La vérification reCAPTCHA a échoué. {{error}}',
  registrationRequired: 'Inscription requise',
  responseReceivedForTicket:
    "Nous avons répondu à votre ticket n° {{ticketId}} à l'adresse : {{email}}. Si la réponse n'est pas dans votre boîte de réception, veuillez chercher un e-mail de {{helpDeskEmail}} dans vos courriers indésirables.",
  scanQrCode: "Ouvrez {{address}} dans un navigateur et scannez le code QR qui s'y affiche.",
  sendingVerificationCode: 'Envoi du code de vérification au {{formattedMobileNumber}}.',
  sentAccountBackup:
    "Nous avons envoyé vos données d'alarme à {{email}}. Si elles ne sont pas dans votre boîte de réception, veuillez chercher un e-mail de {{mailServiceEmail}} dans vos courriers indésirables.",
  sentAccountData: "Données d'alarme envoyées à {{email}}.",
  shareAppMessage:
    "Je fais tout à temps grâce aux rappels que je crée avec l'application Quorel. Elle permet aussi de nous inclure les uns les autres dans nos rappels. Je vous recommande de télécharger cette application innovante d'alarmes et de rappels. {{downloadLink}}",
  specifyEmailId: "L'adresse e-mail est requise.",
  specifyFeedback: "Le retour d'information est requis.",
  specifyProblem: 'La description du problème est requise.',
  startNewSession: 'Démarrer une nouvelle session',
  typeConfirmationStringToDeleteAccount: 'Tapez {{confirmationString}} pour supprimer votre compte',
  unabeToCreateUserProfile: 'Impossible de créer un compte pour le moment. Veuillez réessayer dans quelques instants.',
  unableToDeleteAccount: 'Impossible de supprimer le compte. {{error}}',
  unableToRegisterPreVerifiedUser: "Impossible d'inscrire l'utilisateur déjà vérifié.",
  unableToRegisterUserWithoutMobileNumber: "Impossible d'effectuer la configuration. {{error}}",
  unableToScanCode: 'Impossible de scanner le code',
  unableToScanCodeMessage:
    'Un problème est survenu lors du scan du code. Veuillez réessayer. Si vous rencontrez encore des problèmes, veuillez nous écrire depuis l\'application mobile avec "Réglages > Retour d\'information".',
  unableToSendVerificationCode: "Impossible d'envoyer le code de vérification. {{error}}",
  unableToUpdatePhoneNumber:
    "Impossible de changer le numéro de téléphone : {{error}}. Veuillez contacter l'assistance.",
  unableToVerifyCode: 'Impossible de vérifier le code. {{error}}',
  updateUnsupportedVersion:
    "Une version plus récente de l'application est nécessaire pour continuer à utiliser Quorel.",
  uploadingImageToServer: "Envoi de l'image au serveur.",
  verificationCodeSent: 'Code de vérification envoyé au {{formattedMobileNumber}}.',
  verifyNumberText: 'Nous allons envoyer le code par SMS au :\n\n{{formattedMobileNumber}}',
  welcomeUser: 'Bienvenue {{name}}',
  wrongPassword: 'Mot de passe incorrect',

  // First steps
  welcomeAlarmsTitle: "C'est parti !",
  welcomeAlarmsMessage: 'Voici quelques alarmes souvent utilisées :',
  welcomeToQuorel: 'Bienvenue dans Quorel',
  appTagline: 'Ne manquez plus rien',
  agreeToTermsOfServiceAndPrivacyPolicy:
    "En continuant, vous acceptez les Conditions d'utilisation et la Politique de confidentialité de Quorel.",
  termsOfService: "Conditions d'utilisation",
  privacyPolicy: 'Politique de confidentialité',
  usePreviousBackup: "J'ai déjà un compte >",
  enterNameAndUploadPhotoForUser: 'Entrez votre nom ci-dessous et, si vous le souhaitez, ajoutez votre photo de profil',
  enterUserName: 'Entrez votre nom',
  selectSmallerImage: "L'image dépasse 10 Mo. Sélectionnez une image plus petite.",

  // Phone number
  confirmCountryCodeAndEnterNumber: "Veuillez confirmer l'indicatif de votre pays et entrer votre numéro de téléphone.",
  confirmCountryCodeAndEnterUpdatedPhoneNumber:
    "Veuillez confirmer l'indicatif du pays et entrer votre nouveau numéro de téléphone. Votre compte sera lié à ce numéro une fois la vérification terminée.",
  enterMobileNumber: 'Entrez votre numéro',
  verficationCodeInfo: 'Vous recevrez un SMS ou un appel avec un code à 4 chiffres.',
  carrierChargesMayApply: "Des frais d'opérateur peuvent s'appliquer.",
  enterValidMobileNumber: 'Veuillez entrer un numéro de téléphone valide pour vous inscrire.',
  proceedAnyway: 'Continuer quand même',
  editNumber: 'Modifier le numéro',
  editCountryCode: "Modifier l'indicatif",
  phoneNumberAutoFilled: 'Quorel utilisera le numéro de téléphone sélectionné de votre compte Google.',

  phoneNumberUpdated: 'Le numéro de téléphone a été changé.',
  phoneNumberUpdatedMessage:
    "Vous pouvez utiliser l'application normalement. Veuillez demander à vos contacts de mettre à jour votre numéro dans leur carnet d'adresses.",

  // Verification code
  enterVerificationCode: 'Veuillez entrer le code à 4 chiffres ci-dessous :',
  resendCode: 'Renvoyer le code',
  didntGetCodeNewUser:
    "Vous n'avez pas reçu le code ?\n\nVous pouvez redemander le code ou ignorer l'inscription pour l'instant. Vous pourrez vous inscrire plus tard.",
  didntGetCodeExistingUser:
    "Vous n'avez pas reçu le code ?\n\nVous pouvez redemander le code ou annuler l'inscription. Vous pourrez vous inscrire plus tard.",
  didntGetCodeUpdatePhoneNumber:
    "Vous n'avez pas reçu le code ?\n\nVous pouvez redemander le code ou réessayer plus tard.",
  sendCodeOnCall: "M'appeler avec le code",
  sendCodeOnSmsAgain: 'Envoyer de nouveau le code',
  registerLater: "Ignorer l'inscription",
  cancelRegistration: "Annuler l'inscription",
  alreadySentCodeAgain:
    "Nous vous avons renvoyé le code. Si vous avez du mal à le recevoir, veuillez ignorer l'inscription pour l'instant et vous inscrire plus tard.",
  sendingCodeOnCall: 'Nous vous appelons avec le code.',
  verifyingCode: 'Vérification du code.',
  verificationCompleted: 'Vérification terminée',
  existingAccountFound: 'Sauvegarde restaurée',
  noExistingAccountFound: 'Aucune sauvegarde trouvée',
  createdNewAccount:
    "Ce numéro de téléphone n'est pas encore inscrit dans Quorel. Nous avons créé un nouveau compte avec ce numéro.",
  accountAlreadyExists: 'Compte existant trouvé',
  accountsMerged:
    'Nous avons trouvé un compte existant lié à ce numéro de téléphone. Nous avons fusionné les deux comptes.',
};
