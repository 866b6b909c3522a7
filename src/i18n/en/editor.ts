/** What the editors of alarms say. */
export const editorTexts = {
  defaultPersonalAlarmName: 'Personal Reminder',
  defaultGroupAlarmName: 'Group Event',
  defaultRecipientAlarmName: 'Buddy Alarm',

  // Choosing what kind of alarm to make
  myself: 'Myself',
  group: 'Group',
  someoneElse: 'Someone Else',
  whatsThis: "What's this?",
  recipientAlarmDescription:
    'Use a buddy alarm to set an alarm for someone else, your “buddy”. You are alerted if your buddy misses the alarm so that you can remind them, and you are notified when they mark it done. The alarm is created in your time zone.',

  // Fields of the form
  timezone: 'Time Zone',
  deviceTimezone: 'Device time zone',
  alarmCategory: 'Alarm Category',
  backups: 'Backups',
  remindMeAfter: 'Remind me',
  preReminderGroupHelperText:
    'This pre-reminder is only for you. Other alarm participants can set their own pre-reminders once they receive the alarm.',
  speakAlarmTitle: 'Speak the title',
  initializingTts: 'Initializing text to speech',
  specifyTimezoneForAlarmMessage:
    'Choose a time zone if the alarm should always ring by the clocks of one place, wherever you are. Otherwise it rings by the time zone of your device.',
  noAlertRecipientIntervalDescription: 'You will not be alerted.',

  // Repetition
  moreOptions: 'More options...',
  everySunday: 'Every Sunday',
  everyMonday: 'Every Monday',
  everyTuesday: 'Every Tuesday',
  everyWednesday: 'Every Wednesday',
  everyThursday: 'Every Thursday',
  everyFriday: 'Every Friday',
  everySaturday: 'Every Saturday',

  // End of a repetition
  chooseAlarmEndDate: 'Choose Alarm End Date',
  noEndDate: 'No End Date',
  next7Days: '7 Days from Today',
  next30Days: '30 Days from Today',
  next12Months: '12 Months from Today',
  next10Years: '10 Years from Today',
  chooseDate: 'Pick a Date...',

  alarmRepetitionAdjustedBasedOnNewDate: 'Alarm repetition has been updated based on the new date.',
  alarmRingMessageForSpecificYear: 'This alarm will only ring in leap years. Do you want to continue?',

  // Why an alarm can't be saved
  noOccurrenceForThisAlarmAsPerEndDate: "End date doesn't allow any occurrences for the alarm.",
  selectAtLeastOneParticipantForGroupAlarm: 'Add at least one participant to the alarm',
  selectRecipientForRecipientAlarm: 'Select a recipient for the alarm',

  // Quick reminder
  remindMeIn: 'Remind me in',
  quickReminderTitle: 'Title (optional)',

  // Instant alarm
  send: 'Send',
  activeParticipants: 'Active Participants',

  // Notes and photo
  editNotes: 'Edit notes',
  enterNotesForAlarm: 'Enter notes for alarm',
  notesTooLong: 'These notes are too long to be saved. Please shorten them by about {{percent}} %.',
  hideKeyboard: 'Show or hide the keyboard',
  bold: 'Bold',
  italic: 'Italic',
  underline: 'Underline',
  bulletList: 'Bullet list',
  numberedList: 'Numbered list',
  alarmPhotoFeatureTitle: 'Alarm Photo',
  alarmPhotoFeatureDescription:
    'Using this feature, you can add a photo to an alarm for quick visual cues such as photo of: a medication, instructions for a task, an item, etc. The photo will be displayed when the alarm rings.',

  // After the save
  quorelUserTip: 'Did you know?',
} as const;
