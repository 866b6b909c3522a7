/** The alarm list, its rows, and what it says while it is empty. */
export const alarmListTexts = {
  noUpcomingAlarms: 'No upcoming alarms',
  showMore: 'Show More',
  retrievingAlarmsFromServer: 'Retrieving alarms from the server...',
  tapToGetStarted: 'Tap "+" to get started.',
  quickAlarm: 'Quick Reminder',

  noParticipants: 'No Participants',
  noAlertForBuddyAlarm: 'You chose not to be alerted for this alarm.',
  responsePending: 'Your Response?',
  confirmAcceptAlarm: 'Accept Alarm?',
  noAlarmDateSetForAlarm: 'No end date is set for this alarm.',
  change: 'Change',

  firstTimeManagementQuote: '"Lost time is never found again."',
  firstTimeManagementQuoteAuthor: 'Benjamin Franklin',
  secondTimeManagementQuote: '"You may delay, but time will not."',
  secondTimeManagementQuoteAuthor: 'Benjamin Franklin',
  thirdTimeManagementQuote: '"Better three hours too soon than a minute too late."',
  thirdTimeManagementQuoteAuthor: 'William Shakespeare',
  fourthTimeManagementQuote: '"It is not that we have a short time to live, but that we waste a lot of it."',
  fourthTimeManagementQuoteAuthor: 'Seneca',
  fifthTimeManagementQuote: '"Time is the most valuable thing that a man can spend."',
  fifthTimeManagementQuoteAuthor: 'Theophrastus',
  sixthTimeManagementQuote: '"Do not act as if you were going to live ten thousand years."',
  sixthTimeManagementQuoteAuthor: 'Marcus Aurelius',
} as const;
