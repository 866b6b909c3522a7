/** Writing to the makers, and what the app tells about itself. */
export const aboutTexts = {
  // Feedback and problem reports
  feedback: 'Feedback',
  enterFeedback: 'How can we improve?',
  describeProblem: 'Describe your problem',
  emailId: 'Your Email Address',
  enterEmailIdForFeedback: 'Used for responding and sharing updates',
  submit: 'Submit',
  specifyValidEmailId: 'Email address is not valid.',
  thanksForFeedback: 'Thank you for helping us improve.',
  updateAppAfterFeedback:
    'We noticed that you are running an older version of the app. Please update for a better experience.',

  // About and help
  version: 'Version',
  updateAvailable: 'Update Available',
  alarmDidntRingHelp: "Help! My alarm didn't ring",
  resetAlarms: 'Refresh Alarms',
  resetAlarmsTooltipMessage:
    'Refresh all alarms if they don\'t behave as expected, for example if deleted alarms still ring. If the problem goes on, please tell us about it using "Report a Problem".',
  resetAlarmsAlert:
    'All alarms have been refreshed. If you continue to have problems, please submit a ticket using "Report a Problem".',
  usingIosFocus: 'Using iOS Focus',
  onboardingAlarms: 'Onboarding Alarms',
  faq: 'Frequently Asked Questions',
  howtoVideos: 'How-To Videos',
  tervaniTrademark: 'Quorel is a trademark of Tervani.',
  licensesHeader:
    'Quorel includes software that is licensed from others. Attributions and licenses are on our licensing page.',
  showLicenses: '> Third-Party Licensing',
  privacyPolicyHeader:
    "Your data is yours, and we never sell it.\n\nYour alarms are seen by the people who take part in them, and by those to whom you send a link.\n\nQuorel reads your phone book to fill the contacts tab, so that you find the people you know, and for nothing else.\n\nCamera and photos are used for the pictures that you choose for yourself, your groups and your alarms, and to read the code that signs in a browser.\n\nEach request to our servers carries your phone's public address and a unique ID. We use them only to detect abuse.\n\nThis is a summary. You find everything in our privacy policy:",
  showPrivacyPolicy: '> Privacy Policy',
  termsOfServiceHeader:
    'By using Quorel, you agree to its terms of service.\n\nQuorel is for personal and group alarms, so that you and the people around you never miss an event.\n\nPlease use Quorel only if you agree to the terms. You find them here:',
  showTermsOfService: '> Terms of Service',

  // Taking the alarms along
  getAccountData: 'Export Alarm Data',
  getAccountDataPrompt: 'Provide an email address where we will send a text file containing all your alarms.',
  sendingAccountData: 'Exporting alarm data...',
  accountDataMailSubject: 'Your alarms',
  accountDataMailText: 'The file holds all your alarms.',

  // When alarms do not ring
  troubleshootingHelperText:
    'The following settings may be preventing alarms from ringing as expected. Please review these settings.',
  autoStartSetting: 'Auto-start',
  autoStartSettingHelperText:
    'If your phone has auto-start setting, please make sure that auto-start is enabled for Quorel.',
  drawOverOtherApps: 'Display over other apps',
  drawOverOtherAppsHelperText: 'Allow Quorel to show alarm alerts on top',
  batteryOptimization: 'Battery optimization',
  batteryOptimizationHelperText: 'Disable battery optimization for Quorel',
  dndAccess: 'Do Not Disturb Access',
  dndHelperText: 'Allow Quorel to ring alarms when your phone is on Do Not Disturb.',
  getMoreHelpText: 'Still having problems?',

  // The makers elsewhere
  followQuorelOnSocialMediaDescription:
    'View exciting news on app updates, feature usage, upcoming features, as well as key app reviews. You can interact there with the Quorel team as well.',
  likeUsOnFacebook: 'Facebook',
  followUsOnTwitter: 'Twitter',
  followUsOnInstagram: 'Instagram',
  youtube: 'YouTube',
  medium: 'Medium',

  // Releases
  loadingReleaseNotes: 'Loading release notes. Please make sure you are connected to the internet.',
  currentRelease: '(currently installed)',
} as const;
