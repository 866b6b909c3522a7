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
