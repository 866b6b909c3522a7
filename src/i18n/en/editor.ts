/** What the editors of alarms say. */
export const editorTexts = {
  defaultPersonalAlarmName: 'Personal Reminder',
  defaultGroupAlarmName: 'Group Event',
  defaultRecipientAlarmName: 'Buddy Alarm',

  // End of a repetition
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
} as const;
