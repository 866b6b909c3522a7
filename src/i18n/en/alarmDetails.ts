/** The details of an alarm, what can be done there, and its way into the phone's calendar. */
export const alarmDetailsTexts = {
  date: 'Date',
  time: 'Time',
  timeForBuddy: 'Time for Buddy',
  timeForYou: 'Remind me at',
  title: 'Title',
  endDate: 'Alarm End Date',
  cascadingAlarmInterval: 'Time between participant alerts',
  changeParanthesis: '(change)',

  participants: 'Participants',
  creator: 'Creator',
  recipient: 'Recipient',
  notAlerted: '(excluded)',
  personNotInContacts: 'This person is not in your Quorel contacts.',
  chat: 'Chat',

  alarmDone: 'Alarm Marked Done',
  alarmSkipped: 'Alarm Skipped',
  markAlarmDoneInAdvance: 'Mark alarm "Done" early?',
  skipAlarmInAdvance: '"Skip" alarm early?',
  stillRingGroupAlarmAfterConfirmingInAdvance:
    'You are confirming the group alarm in advance.  Do you still want the reminder at the alarm time?',
  undo: 'Undo',
  dismiss: 'Dismiss',
  remove: 'Remove',
  changeSnoozeDuration: 'Change Duration',
  stopSnooze: 'Stop Snooze',
  enableAlarm: 'Enable Alarm',
  disableAlarm: 'Disable Alarm',
  acceptAlarm: 'Accept Alarm',
  rejectAlarm: 'Reject Alarm',
  alarmCurrentlyRejected: 'This alarm is currently rejected',

  viewAlarmHistory: 'View Alarm History',
  alarmFeedbackHeader:
    'You will be sending part of this alarm’s information for debugging purposes. Any personal data such as alarm name, notes, or participants will not be shared.',

  calendar: 'Calendar',
  durationOfEvent: 'Duration of the event',
  noCalendarsFound: 'No calendars found on the device.',
  alarmSavedToCalendar: 'Alarm has been successfuly saved to calendar.',
} as const;
