/** Registration, profile, account data, feedback. */
export const accountTexts = {
  accountDeleted: 'Your account has been deleted.',
  activeWebSession:
    'You already have an active web session. You can log out of that one or start a new session.\n\nStarting a new session will automatically log you out of the currently active web session.',
  appInstalledUsingSameNumberOnDifferentPhone:
    'You have installed Quorel on a different device using the same number. The app on this device is reset.',
  authenticatingWithServer: 'Connecting...',
  browser: 'Browser: {{name}}',
  cantContinueWithRegistrationWhenOffline: "Can't continue with registration because device is offline.",
  cantContinueWithRegistrationWhenOfflineWithTryAgain:
    "Can't continue with registration because device is offline. Make sure that you are connected to the internet.",
  cantContinueWithUpdatingPhoneNumberWhenOffline: "Can't change the phone number because device is offline.",
  cantEditProfile: "Can't Edit Profile",
  cantSaveProfile: "Can't Save Profile",
  cantSendFeedback: "Can't Submit Feedback",
  cantSendVerificationCode: "Can't Send Verification Code",
  cantSubmitProblem: "Can't Submit Problem",
  changesNeverArrived: 'The last changes to these alarms did not reach your account:\n\n{{alarmNames}}',
  checkingConnection: 'Checking connection',
  closedAt: 'Closed at {{dateTimeString}}',
  confirmWebSessionLogout:
    'This will log you out of your current web session. You can start a new session by scanning the code again.',
  creatingUserProfile: 'Setting up...',
  deleteAccountWarningHeader: 'Warning: This action is irreversible. Deleting your account will:',
  deleteAccountDeleteAlarms: '• Delete all the alarms that you created',
  deleteAccountDeleteRecipientAlarms: '• Delete all the buddy alarms in which you are the recipient',
  deleteAccountRemoveFromGroups: '• Remove you from all the groups',
  deleteAccountWarningFooter:
    'If you are changing phones, then you can just install the app on your new phone and register using the same number. You can remove the app on this phone.\n\nOnce you delete your account, you will not be able to restore it.',
  deletingAccount: 'Deleting your account',
  deletingImageFromServer: 'Deleting image from server',
  deviceAlreadyRegistered: 'This phone number has previously been verified on this device.',
  deviceOs: 'Device: {{name}}',
  errorSendingAccountData: 'Error exporting alarm data: {{error}}',
  existingAccountDataRestored: {
    zero: 'Congratulations, all data has been restored from backup.',
    one: 'Congratulations, all data has been restored from backup.',
    other: 'Congratulations, all data has been restored from backup.',
  },
  getAccountDataConfirmation:
    'Please note that we will be emailing you a text file containing all your alarms at {{email}}.',
  haventReceivedCodeYet: {
    one: "Haven't received the code yet? You can request the code again in 1 second.",
    other: "Haven't received the code yet? You can request the code again in {{count}} seconds.",
  },
  havingTroubleRegisteringMessage:
    'Quorel is unable to verify the code after multiple attempts.\n\nDo you want to skip registration and start using the app?',
  howCanWeImprove: 'We are sorry to see you go. How can we improve?',
  incorrectNumber: 'Incorrect Number?',
  internalErrorDuringRegistration:
    'An internal error occurred during user registration. Please try again after a few minutes',
  internalErrorWhileUpdatingPhoneNumber:
    'An internal error occurred while changing the phone number. Please try again after a few minutes',
  invalidQrCodeScanned: 'Invalid QR code scanned.',
  invalidUid: "This user account doesn't exist anymore. The Quorel app on this device is reset.",
  unknownAccount:
    "Quorel's server doesn't know your account anymore. Your alarms still ring on this phone. Delete them, and begin anew?",
  loggedInUsingEmail: 'Logged in using email {{email}}.',
  loggingOut: 'Logging out.',
  logOut: 'Log Out',
  newTicketReceived:
    'Thanks for writing to us. We have created ticket #{{ticketId}} to track your request.\n\nWe will respond at the email address you provided: {{email}}. If this is not correct, please submit your feedback again with the correct email address.\n\nPlease also add {{helpDeskEmail}} to your email address book to ensure proper delivery of our responses. We will also send a notification here when we have responded to your request.',
  phoneNumberRequired: 'Phone Number Required',
  recaptchaFailed: 'reCAPTCHA verification failed. {{error}}',
  registrationRequired: 'Registration Required',
  responseReceivedForTicket:
    "We have responded to your ticket #{{ticketId}} at: {{email}}. If it's not in your Inbox, please check your spam folders for an email from {{helpDeskEmail}}.",
  scanQrCode: 'Open {{address}} in a browser and scan the QR code shown there.',
  sendingVerificationCode: 'Sending verification code to {{formattedMobileNumber}}.',
  sentAccountBackup:
    "We have sent your alarm data to {{email}}. If it's not in your Inbox, please check your spam folders for an email from {{mailServiceEmail}}.",
  sentAccountData: 'Alarm data sent to {{email}}.',
  shareAppMessage:
    'I get all my things done in a timely manner by creating reminders for them using the Quorel app. Through this app, we can also include each other in our reminders. I recommend downloading this innovative alarm and\u00a0reminder app. {{downloadLink}}',
  specifyEmailId: 'Email address is required.',
  specifyFeedback: 'Feedback is required.',
  specifyProblem: 'Problem description is required.',
  startNewSession: 'Start a New Session',
  typeConfirmationStringToDeleteAccount: 'Type {{confirmationString}} to delete your account',
  unabeToCreateUserProfile: 'Unable to set up an account at this time. Please try again in a few moments.',
  unableToDeleteAccount: 'Unable to delete account. {{error}}',
  unableToRegisterPreVerifiedUser: 'Unable to register pre-verified user.',
  unableToRegisterUserWithoutMobileNumber: 'Unable to perform setup. {{error}}',
  unableToScanCode: 'Unable to scan code',
  unableToScanCodeMessage:
    'There was a problem in scanning the code. Please try again. If you continue to have problems, please send us a feedback from the mobile app using "Settings > Feedback".',
  unableToSendVerificationCode: 'Unable to send verification code. {{error}}',
  unableToUpdatePhoneNumber: 'Unable to change phone number: {{error}}. Please contact support.',
  unableToVerifyCode: 'Unable to verify code. {{error}}',
  updateUnsupportedVersion: 'An updated version of the app is required to continue using Quorel.',
  uploadingImageToServer: 'Uploading image to server.',
  verificationCodeSent: 'Verification code sent to {{formattedMobileNumber}}.',
  verifyNumberCall: 'You will receive a phone call with the verification code at:\n\n{{formattedMobileNumber}}',
  verifyNumberText: 'We will be sending an SMS with the verification code at:\n\n{{formattedMobileNumber}}',
  welcomeUser: 'Welcome {{name}}',
  wrongPassword: 'Wrong password',

  // First steps
  welcomeAlarmsTitle: "Let's get started!",
  welcomeAlarmsMessage: 'Here are some commonly used alarms:',
  welcomeToQuorel: 'Welcome to Quorel',
  appTagline: 'Never Miss Anything',
  agreeToTermsOfServiceAndPrivacyPolicy: "By continuing, you accept Quorel's Terms of Service and Privacy Policy.",
  termsOfService: 'Terms of Service',
  privacyPolicy: 'Privacy Policy',
  usePreviousBackup: "I'm a registered user >",
  enterNameAndUploadPhotoForUser: 'Enter your name below and optionally upload your profile photo',
  enterUserName: 'Enter your name',
  selectSmallerImage: 'Image is larger than 10 MB. Select a smaller image.',

  // Phone number
  confirmCountryCodeAndEnterNumber: 'Please confirm your country code and enter your phone number.',
  confirmCountryCodeAndEnterUpdatedPhoneNumber:
    'Please confirm the country code and enter your new phone number. Your account will be linked to this phone number after you finish verification.',
  enterMobileNumber: 'Enter your phone number',
  verficationCodeInfo: 'You will receive a text message or a phone call with a 4-digit code.',
  carrierChargesMayApply: 'Carrier charges may apply.',
  enterValidMobileNumber: 'Please enter a valid phone number to register.',
  proceedAnyway: 'Proceed anyway',
  editNumber: 'Edit number',
  editCountryCode: 'Edit Country Code',
  phoneNumberAutoFilled: 'Quorel will use the selected phone number from your Google account.',

  phoneNumberUpdated: 'Phone number changed successfully.',
  phoneNumberUpdatedMessage:
    'You can start using the app normally. Please ask your contacts to update your phone number in their address book.',

  // Verification code
  enterVerificationCode: 'Please enter the 4-digit code below:',
  resendCode: 'Resend Code',
  didntGetCodeNewUser:
    "Didn't get the code?\n\nYou can request the code again or skip registration for now. You can register later.",
  didntGetCodeExistingUser:
    "Didn't get the code?\n\nYou can request the code again or cancel registration. You can register later.",
  didntGetCodeUpdatePhoneNumber: "Didn't get the code?\n\nYou can request the code again or try again later.",
  sendCodeOnCall: 'Call Me With the Code',
  sendCodeOnSmsAgain: 'Send Code Again',
  registerLater: 'Skip Registration',
  cancelRegistration: 'Cancel Registration',
  alreadySentCodeAgain:
    'We have resent the code to you. If you are having difficulties getting the code, please skip registration for now and register later.',
  sendingCodeOnCall: 'Calling you with the code.',
  verifyingCode: 'Verifying the code.',
  verificationCompleted: 'Verification Complete',
  existingAccountFound: 'Backup Restored',
  noExistingAccountFound: 'No Backup Found',
  createdNewAccount:
    'This phone number has not been registered with Quorel. We have created a new account using this phone number.',
  accountAlreadyExists: 'Existing Account Found',
  accountsMerged: 'We found an existing account associated with this mobile number. We have merged the two accounts.',
} as const;
