/** Buttons, dialogs, pickers and messages that any screen may show. */
export const dialogsTexts = {
  ok: 'OK',
  cancel: 'Cancel',
  delete: 'Delete',
  select: 'Select',
  name: 'Name',
  save: 'Save',
  next: 'Next',
  changesAreLost: 'You have unsaved changes.\n\nDo you want to save before leaving?',
  edit: 'Edit',
  update: 'Update',
  continue: 'Continue',
  notNow: 'Not Now',
  goBack: 'Go Back',
  register: 'Register',
  resend: 'Resend',
  invited: 'Invited',
  warning: 'Warning',
  alreadyDone: 'Done',
  changeRefused: 'Your change to "{{name}}" was not accepted, and others do not see it. Please check it and try again.',

  // Times and durations
  chooseHours: 'Choose hours',
  chooseMins: 'Choose minutes',
  changeHours: 'Change hours',
  chooseSnoozeInterval: 'Remind me again in',
  chooseDifferentDuration: 'Choose a different duration',

  noActionItems: 'No action items.',
  entityAlarm: 'alarm',
  entityGroup: 'group',
  entityContact: 'contact',

  // Permissions
  openSettings: 'Open Settings',
  enableNotification: 'Enable',
  quorelRequiresAccessToAudioFilesPermission:
    'Some alarms are using phone music as their ringtone. Please provide permission to access audio files on your device to ring those alarms with the chosen ringtone.',
  quorelRequiresAccessToContactsPermission:
    'Quorel requests permission to access your contacts. This information is sent to its servers to identify your contacts using Quorel. These users can be added as participants to your alarms.',
  autoDetectVerificationCode:
    'To simplify registration, Quorel can automatically detect the verification code if you allow Quorel to view SMS messages.',

  // What needs a phone number
  phoneNumberRequiredParticipantsHeaderText:
    'Participants act as backups to this alarm. They are reminded if you miss the alarm.\n\nTo use this and many other cool app features, please register using your phone number.',
  phoneNumberRequiredGroupAlarmHeaderText:
    'Group alarm can be used to set a reminder for a group of people.\n\nTo use this and many other cool app features, please register using your phone number.',
  phoneNumberRequiredBuddyAlarmHeaderText:
    'Buddy alarm can be used to set alarms for friends and family to remind them of things that they need to do.\n\nTo use this and many other cool app features, please register using your phone number.',
} as const;
