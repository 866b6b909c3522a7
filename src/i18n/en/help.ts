/** Pages that explain settings of the phone. */
export const helpTexts = {
  iosFocusModePara1:
    'Alarms do not ring while the ringer switch of your phone is off, or the ringer volume is 0.\n\nTo keep your phone silent and still be notified by some apps, Apple recommends Focus. Please follow these steps to set it up for Quorel.',
  settingFocus: 'Setting up Focus:',
  enablingFocus: 'Enabling Focus:',
  iosFocusModePara2: 'For more detailed instructions with screenshots, visit {{website}}/ios-focus',
  settingFocusFootNotes:
    'Focus requires iOS 15 or later.\n\nIf you have questions or feedback, please write to us from "Settings > Feedback".',
  openAppSettings: 'Open App Settings',
} as const;
