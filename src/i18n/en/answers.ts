/** What people answered to an alarm, and what its notifications and details say. */
export const answersTexts = {
  // Answers, by the stored words
  Done: 'Done',
  Skip: 'Skip',
  Confirm: 'Confirm',
  Decline: 'Decline',
  Accept: 'Accept',
  done: 'Done',
  skipped: 'Skipped',
  confirmed: 'confirmed',
  declined: 'declined',
  takesPart: 'takes part',

  // How far an alarm has come to somebody
  sent: 'sent',
  delivered: 'delivered',
  seen: 'seen',

  // Alarm notifications; the short ones stand below the name of the alarm
  MyAlarmNotification: "{{alarmName}} - It's time.",
  MyAlarmNotificationShort: "It's time.",
  ParticipantCascadingAlarmNotification: "{{alarmName}} - It's time to remind {{alarmCreatorName}}.",
  ParticipantCascadingAlarmNotificationShort: "It's time to remind {{alarmCreatorName}}.",
  ParticipantSimultaneousAlarmNotification: "{{alarmName}}. It's time to confirm your participation.",
  ParticipantSimultaneousAlarmNotificationShort: "It's time to confirm your participation.",
  InstantAlarmNotification: '{{alarmName}}. Your immediate attention is requested.',
  InstantAlarmNotificationShort: 'Your immediate attention is requested.',
  MyRecipientAlarmNotification: "{{alarmName}} - It's time to remind {{alarmRecipientName}}.",
  MyRecipientAlarmNotificationShort: "It's time to remind {{alarmRecipientName}}.",
  RecipientAlarmNotification: "{{alarmName}} (by {{alarmCreatorName}}) - It's time.",
  RecipientAlarmNotificationShort: "It's time - by {{alarmCreatorName}}.",

  // Below the last notification that an iPhone holds for an alarm
  acknowledgeAlarmToScheduleNextOccurrence:
    'This is the last notification for this alarm. Long press this notification and take an action to schedule the next occurrence of this alarm.',
  lastNotificationForOneTimeAlarm: 'This is the last notification for this alarm.',
  missedAt: 'Missed at {{timeString}}',

  // Past occurrences
  ownAlarmOccurrenceUnacknowledged: 'Not responded',
  participantAlarmOccurrenceUnacknowledged: "{{participantName}} didn't respond",
  alarmOccurrenceDisabled: 'Disabled for this occurrence',
  noActionAvailableForAlarmOccurrence: 'No actions available for this occurrence.',
  computingAlarmHistory: 'Computing summary for alarm history...',
  loadMoreHistory: 'View more',
  dontSeeCompleteHistory: "Don't see complete history?",
  dontSeeCompleteHistoryExplanation:
    'The history of an alarm begins when the alarm is created. How much of it is shown at once depends on the repetition: 30 days for a daily alarm.\n\nIf you change the time or the repetition of an alarm, its history begins anew.',
  deleteAllAlarmHistoryAlertTitle: 'Delete Alarm History',
  deleteAllAlarmHistoryAlertMessage: 'Tap "Continue" to delete history for this alarm. This action can\'t be undone.',

  // Answers of a group
  nConfirmed: '{{count}} confirmed',
  nDeclined: '{{count}} declined',
  nPending: '{{count}} pending',
  everyoneConfirmed: 'Everyone has confirmed',
  everyoneDeclined: 'Everyone has declined',

  // Details of an alarm whose time has passed
  donePersonalAlarmForCreator: 'This alarm expired {{durationString}} ago. The alarm is marked as done.',
  skippedPersonalAlarmForCreator: 'This alarm expired {{durationString}} ago. You have skipped the alarm.',
  acknowledgedPersonalAlarm: 'You marked the alarm "Done" {{durationString}} ago.',
  skippedPersonalAlarm: 'You skipped the alarm {{durationString}} ago.',
  expiredPersonalAlarmForParticipant: 'This alarm expired {{durationString}} ago. Please remind {{creatorName}}.',
  acknowledgedPersonalAlarmForParticipant: '{{creatorName}} marked the alarm "Done" {{durationString}} ago.',
  acknowledgedExpiredPersonalAlarmForParticipant:
    'This alarm expired {{durationString}} ago. {{creatorName}} marked the alarm "Done".',
  expiredGroupAlarm: 'This alarm expired {{durationString}} ago. Please confirm your participation.',
  acknowledgedGroupAlarm: 'You {{acknowledgedAsString}} this alarm {{durationString}} ago.',
  acknowledgedExpiredGroupAlarm: 'This alarm expired {{durationString}} ago. You {{acknowledgedAsString}} this alarm.',
  expiredRecipientAlarm:
    'This alarm expired {{durationString}} ago. Tap "Done" to complete the alarm and notify {{creatorName}}.',
  acknowledgedRecipientAlarm: 'You marked this alarm "Done" {{durationString}} ago.',
  skippedRecipientAlarm: 'You skipped this alarm {{durationString}} ago.',
  acknowledgedExpiredRecipientAlarm: 'This alarm expired {{durationString}} ago. You marked this alarm "Done".',
  skippedExpiredRecipientAlarm: 'This alarm expired {{durationString}} ago. You skipped this alarm.',
  expiredRecipientAlarmForCreator: 'This alarm expired {{durationString}} ago. Please remind {{recipientName}}.',
  acknowledgedRecipientAlarmForCreator: '{{recipientName}} marked the alarm "Done" {{durationString}} ago.',
  acknowledgedExpiredRecipientAlarmForCreator:
    'This alarm expired {{durationString}} ago. {{recipientName}} marked the alarm "Done".',

  // Further texts, by key
  alarmAlreadyConfirmed: "You've already confirmed.",
  alarmAlreadyDeclined: "You've already declined.",
  alarmAlreadyInSnooze: 'You will be reminded in {{durationString}}.',
  alarmIsAccepted: '{{alarmName}} is accepted.',
  alarmIsConfirmed: '{{alarmName}} is confirmed.',
  alarmIsDeclined: '{{alarmName}} is declined.',
  alarmIsMarkedDone: '{{alarmName}} is marked done.',
  alarmIsRejected: '{{alarmName}} is rejected.',
  alarmRejectedByOneAnswer: 'From now on, {{alarmName}} will not ring.',
  alarmIsSkipped: '{{alarmName}} is skipped.',
  alarmIsSnoozed: '{{alarmName}} is snoozed.',
  alarmMarkedDone: '{{name}} has marked the alarm "Done".',
  alarmMarkedSkipped: '{{name}} has skipped the alarm.',
  alarmSummaryForHistory:
    'Past responses for {{alarmName}}.\nRepeats {{alarmRepetitionString}}\n{{previousOccurrencesString}}',
  alarmSummaryForHistoryRepetitionWeb: 'Repeats {{alarmRepetitionString}}',
  alarmSummaryForHistoryWeb: 'Past responses for {{alarmName}}',
  alreadySnoozing: 'Already Snoozing',
  cantDeleteAlarmHistory: "Can't Delete Alarm History",
  creatorIsNotified: '{{creatorName}} is notified.',
  expiredPersonalAlarmForCreator: {
    zero: 'This alarm expired {{durationString}} ago. Tap "Done" to complete the alarm.',
    one: 'This alarm expired {{durationString}} ago. Tap "Done" to complete the alarm and notify participants.',
    other: 'This alarm expired {{durationString}} ago. Tap "Done" to complete the alarm and notify participants.',
  },
  groupAlarmOccurrenceConfirmed: {
    zero: 'Confirmed at {{timeString}}',
    one: 'Confirmed at {{timeString}} on {{dateString}}',
  },
  groupAlarmOccurrenceDeclined: {
    zero: 'Declined at {{timeString}}',
    one: 'Declined at {{timeString}} on {{dateString}}',
  },
  markAlarmDoneInAdvanceMessageOneTimeAlarm: 'The alarm will not ring at {{dateTimeString}} if you mark it "Done" now.',
  markAlarmDoneInAdvanceMessageRepeatingAlarm:
    'The alarm will not ring at {{dateTimeString}} if you mark it "Done" now.',
  markAlarmUndone: 'You marked this alarm ‘Done’ {{durationString}} ago. Undo?',
  markAlarmUnskipped: 'You skipped this alarm {{durationString}} ago. Undo?',
  nMissedOccurrencesOfAlarmInLastNDays: {
    zero: 'No alarm history yet',
    one: '{{missedAlarmOccurrences}} missed out of last {{count}}',
    other: '{{missedAlarmOccurrences}} missed out of last {{count}}',
  },
  ownAlarmOccurrenceDone: {
    zero: 'Marked done at {{timeString}}',
    one: 'Marked done at {{timeString}} on {{dateString}}',
  },
  ownAlarmOccurrenceSkipped: { zero: 'Skipped at {{timeString}}', one: 'Skipped at {{timeString}} on {{dateString}}' },
  participantAlarmOccurrenceDone: {
    zero: 'Marked done by {{participantName}} at {{timeString}}',
    one: 'Marked done by {{participantName}} at {{timeString}} on {{dateString}}',
  },
  participantAlarmOccurrenceSkipped: {
    zero: 'Skipped by {{participantName}} at {{timeString}}',
    one: 'Skipped by {{participantName}} at {{timeString}} on {{dateString}}',
  },
  participantsAreNotified: 'Participants are notified.',
  skipAlarmInAdvanceMessageOneTimeAlarm: 'The alarm will not ring at {{dateTimeString}} if you skip it now.',
  skipAlarmInAdvanceMessageRepeatingAlarm: 'The alarm will not ring at {{dateTimeString}} if you skip it now.',
  skippedExpiredRecipientAlarmForCreator:
    'This alarm expired {{durationString}} ago. {{recipientName}} skipped the alarm.',
  snoozing: '{{timeString}}',
  unableToMarkAlarmDone: 'Unable to mark the alarm as done at this time. Please try again in a few moments.',
  unableToMarkAlarmUndone: 'Unable to mark the alarm as undone at this time. Please try again in a few moments.',
  unableToMarkAlarmUnskipped: 'Unable to mark the alarm as unskipped at this time. Please try again in a few moments.',
  unableToSetAlarmResponse: 'Unable to set your response at this time. Please try again in a few moments.',
  unableToSetGroupAlarmResponse:
    'Unable to {{response}} the group alarm at this time. Please try again in a few moments.',
  unableToSkipAlarm: 'Unable to skip the alarm at this time. Please try again in a few moments.',
  unableToSnoozeAlarm: 'Unable to snooze the alarm.',
  unableToStopSnoozeForAlarm: 'Unable to stop snooze for alarm.',
} as const;
