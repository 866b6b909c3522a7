/** Alarms: lists, editors, categories, checklists, links. */
export const alarmsTexts = {
  // Titles of the editors
  newAlarm: 'New Alarm',
  editAlarm: 'Edit Alarm',
  newPersonalAlarm: 'New Personal Alarm',
  editPersonalAlarm: 'Edit Personal Alarm',
  newGroupAlarm: 'New Group Alarm',
  editGroupAlarm: 'Edit Group Alarm',
  newRecipientAlarm: 'New Buddy Alarm',
  editRecipientAlarm: 'Edit Buddy Alarm',

  // What can be done with an alarm from a list
  markAlarmDone: 'Mark Alarm as Done',
  skipAlarm: 'Skip Alarm',
  confirmGroupAlarm: 'Confirm Participation',
  declineGroupAlarm: 'Decline Participation',
  snoozeAlarm: 'Snooze Alarm',
  duplicateAlarm: 'Duplicate Alarm',
  deleteAlarmQuickAction: 'Delete Alarm',
  addPreReminder: 'Add Pre-Reminder',
  changeAlarmCategory: 'Change Alarm Category',
  shareAlarm: 'Share Alarm',
  deleteAlarm: 'Delete Alarm?',
  sharedAlarm: 'Edit Shared Alarm',
  confirmRejectAlarm: 'Decline Alarm?',
  confirmDisableAlarm: 'Disable Alarm?',
  confirmDisableGroupAlarm: 'Disabling the group alarm will also disable the alarm for other participants. Proceed?',

  // Too many alarms
  alarmLimitReached: 'Alarm Limit Reached',
  deletePastAlarms: 'Delete Inactive Alarms',
  deleteInactiveAlarms: 'Delete Inactive Alarms',
  deletePastAlarmsTitle: 'Delete inactive alarms older than',
  aWeek: 'A Week',
  aMonth: 'A Month',
  allInactiveAlarms: 'All Inactive Alarms',

  // The summary of the alarm list
  nextFiveAlarms: 'Next 5 Alarms',
  missed: 'Missed',
  categories: 'Categories',
  newAlarmCategoryTitle: 'New Category',

  // Some of the alarms
  viewingAlarmsDueToday: 'Viewing alarms due today',
  noAlarmsDueToday: 'No alarms due today',
  viewingAlarmsDueTomorrow: 'Viewing alarms due tomorrow',
  noAlarmsDueTomorrow: 'No alarms due tomorrow',
  viewingAllAlarms: 'Viewing All Alarms',
  viewingExpiredAlarms: 'Viewing Expired Alarms',
  noExpiredAlarms: 'No expired alarms',
  viewingAlertIncidents: 'Viewing Incidents',
  noAlertIncidents: 'No incidents',
  viewingRecentlyDeletedAlarms: 'Viewing Recently Deleted Alarms',
  noRecentlyDeletedAlarms: 'No recently deleted alarms',
  markAlarmsAsComplete: 'Mark alarms as complete',
  markAlarmsAsCompleteExplanation:
    'One time alarms will be marked as complete and will appear in the "Inactive" alarms section.\n\nRepeating alarms will be marked as complete and will be moved to the next occurrence.',
  markedAlarmsAsComplete: { one: '1 alarm marked as complete.', other: '{{count}} alarms marked as complete.' },

  // What can be done with a category
  editAlarmCategory: 'Edit Category',
  deleteAlarmCategory: 'Delete Category',
  editAlarmCategoryColor: 'Edit Color',
  hideCategory: 'Hide Category',
  unhideCategory: 'Unhide Category',
  enableAllAlarms: 'Enable all alarms',
  disableAllAlarms: 'Disable all alarms',
  deleteAllAlarms: 'Delete all alarms',
  deleteCategoryAlertTitle: 'Delete Category?',
  hideCategoryAlertTitle: 'Hide Category?',
  enableAllAlarmsInCategory: 'Enable all alarms in this category?',
  disableAllAlarmsInCategory: 'Disable all alarms in this category?',

  // Durations
  enterDuration: 'Duration',
  chooseDuration: 'Tap a duration. You can tap multiple times.',
  resetDuration: 'Reset',
  preReminder: 'Pre-Reminder',
  helperTextForPreReminder: 'Tap the reset button on top to remove the pre-reminder.',
  specifySnoozeDuration: 'Specify snooze duration',
  specifySnoozeUnit: 'Specify snooze unit',
  snoozeUnit: 'Unit',
  snoozeUnitMinutes: 'Minutes',
  snoozeUnitHours: 'Hours',
  snoozeUnitDays: 'Days',
  selectMinutes: 'Select minutes',
  selectHours: 'Select hours',
  selectDays: 'Select days',

  // Further texts, by key
  addedAlarmFromVoiceCommand: 'Added an alarm for {{alarmName}} at {{dateString}}',
  addedTimerFromVoiceCommand: 'Added a timer for {{duration}}',
  ageOutInactiveAlarmsMessage:
    'You have {{count}} alarms which have been inactive for more than 60 days. Having a lot of inactive alarms may affect the performance of the app.\n\nDo you want to delete these alarms?',
  alarmByCategories: '{{name}} Alarms',
  alarmCategoryDeleteAllAlarmsPrompt: {
    one: '1 alarm belongs to this category. Do you want to delete it?\n\nNote that participant alarms are not deleted.',
    other:
      '{{count}} alarms belong to this category. Do you want to delete them?\n\nNote that participant alarms are not deleted.',
  },
  alarmCategorySummary: {
    zero: '{{alarmsSummary}}',
    one: '{{alarmsSummary}}, {{count}} missed',
    other: '{{alarmsSummary}}, {{count}} missed',
  },
  alarmCategoryWithSameNameExists: 'A category with this name already exists. Please specify a different name.',
  alarmCurrentlyDisabled: 'This alarm is currently disabled',
  alarmDateShouldBeBiggerThanAlarmStartDate: 'Alarm end date should be after alarm start date.',
  restoreDeletedAlarms: 'Restore Deleted Alarms',
  deleteAlarmAlert:
    'You can find deleted alarms under "View Recently Deleted Alarms" in the menu of the alarm list. They are kept for 30 days.',
  adjustingAlarmsAfterTimezoneChange:
    'We have detected that you have moved to a different time zone. We are adjusting your alarms.',
  alarmDoesntExist: "Alarm doesn't exist.",
  alarmDoesntHaveNextDate: "Alarm doesn't have a valid next date.",
  alarmDurationAndroid: 'Alarm set for {{durationString}} from now.',
  alarmDurationIos: 'Alarm set for {{durationString}} from now.',
  othersNotToldYet: 'Others will only know of it once there is a connection again.',
  alarmEndDateSetOnAlarm: 'Alarm end date is set to {{endDateString}}.',
  alarmExistsWithDeepLinkMessage: 'An alarm created using this link already exists on your phone.',
  alarmExistsWithDeepLinkTitle: 'Duplicate Alarm',
  alarmLinkRelativeToTimezone: 'Create alarm in receiver’s time zone',
  alarmNotFound: 'Alarm Not Found',
  alarmNotFoundMessage:
    'This alarm may have been recently deleted. Tap on "Remove" to disable further notifications for this alarm.',
  alarmOverAllowedLimit: {
    zero: '\nYou have reached your alarm limit of {{limit}} alarms.\n\nPlease delete or reuse an existing alarm.',
    one: 'You have reached your alarm limit of {{limit}} alarms.\n\nYou have 1 inactive alarm that you can delete or reuse.',
    other:
      'You have reached your alarm limit of {{limit}} alarms.\n\nYou have {{count}} inactive alarms that you can delete or reuse.',
  },
  alarmTitleForGoogleVoiceTimerCommand: '{{durationString}} reminder',
  alarmSubscribers: 'Alarm Followers',
  allAlarmsAlreadyDisabled: 'All alarms in this category are already disabled.',
  allAlarmsAlreadyEnabled: 'All alarms in this category are already enabled.',
  alreadySharedAlarmDescription: {
    zero: "You don't have any followers for this alarm.\n\nYou can continue to share this alarm with more people using a link. When they tap on the link, a copy of this alarm will be created on their phone.",
    one: '{{count}} person is following this alarm.\n\nYou can continue to share this alarm with more people using a link. When they tap on the link, a copy of this alarm will be created on their phone.',
    other:
      '{{count}} people are following this alarm.\n\nYou can continue to share this alarm with more people using a link. When they tap on the link, a copy of this alarm will be created on their phone.',
  },
  cannotDuplicateAlarm: "Can't Duplicate Alarm",
  cannotMapRepeatTypeInTheDeviceCalendar:
    'Unable to "Export to Calendar" because your alarm\'s "Repeat" setting is not supported by the calendar.',
  cantDeletePastAlarmsInBulk: "Can't Delete Inactive Alarms in Bulk",
  cantExportToCalendar: "Can't Export to Calendar",
  cantRestoreAlarm: "Can't Restore Alarm",
  cantRestoreInstantAlarmMessage:
    "Instant alarms can't be restored. You can view chat and other information for this alarm if needed. This alarm will be permanently removed after 30 days since deletion.",
  cantSaveAlarm: "Can't Save Alarm",
  checklistTasks: '{{name}}',
  confirmDeleteTask: 'Delete {{taskName}}?',
  createdAlarmFromDeepLinkMessage: 'You will be reminded of "{{alarmName}}" at {{alarmTime}} on {{alarmDate}}',
  createdAlarmFromDeepLinkTitle: 'You are all set!',
  createdRepeatingAlarmFromDeepLinkMessage: {
    zero: 'You will be reminded of "{{alarmName}}" {{repetitionString}}',
    one: 'You will be reminded of "{{alarmName}}" {{repetitionString}} at {{alarmTime}} starting {{alarmDate}}',
  },
  creatingLink: 'Creating link.',
  creatorTimeForBuddyAlarm: '{{timeString}} ({{remindMeAfter}})',
  deepLinkNoLongerValidMessage: 'Alarm was not created. It may be an old link or an invalid link.',
  deepLinkNoLongerValidTitle: 'Oops!',
  defaultInstantAlarmTitleForContact: 'Alert from {{creatorName}}',
  defaultInstantAlarmTitleForGroup: '{{groupName}} Alert from {{creatorName}}',
  deleteCategoryAlertMessage: {
    zero: '',
    one: '1 alarm belongs to this category. Deleting this category will reset the category on that alarm.',
    other: '{{count}} alarms belong to this category. Deleting this category will reset the category on those alarms.',
  },
  deleteSubscribedAlarm: 'Yes, delete',
  deletedOnDate: 'Deleted on {{alarmDate}}',
  deletePastAlarmsOption: {
    zero: '{{option}} (0 alarms)',
    one: '{{option}} (1 alarm)',
    other: '{{option}} ({{count}} alarms)',
  },
  disabledAlarm: 'Disabled alarm {{name}}',
  disabledAlarmsCount: { one: '1 alarm disabled.', other: '{{count}} alarms disabled.' },
  editAlarmCategoryColorTitle: 'Edit Color for {{name}}',
  editingPublishedAlarm: {
    one: 'You are editing an alarm that you have shared earlier using a link. {{count}} person is currently following this alarm.\n\nWhen you make any edits to this alarm, they will be notified about the changes.',
    other:
      'You are editing an alarm that you have shared earlier using a link. {{count}} people are currently following this alarm.\n\nWhen you make any edits to this alarm, they will be notified about the changes.',
  },
  editingSubscribedAlarm:
    'You are following this alarm from {{creatorName}}. You will not receive any updates for this alarm after you edit the alarm.',
  enabledAlarmsCount: { one: '1 alarm enabled.', other: '{{count}} alarms enabled.' },
  enabledAndNotEnabledAlarmsCount: {
    one: '1 alarm enabled. Alarms without future occurences remain disabled.',
    other: '{{count}} alarms enabled. Alarms without future occurences remain disabled.',
  },
  eventExportedFromQuorel: '"Exported from Quorel on {{dateString}} at {{timeString}}."',
  eventWillEndAt: 'Event will end at {{timeString}}.',
  groupAlarmDescription:
    'Use a group alarm for group activities such as outings, parties, or any other event. Alarm goes off at the same time for all the participants and they can confirm their participation.',
  groupAlarmsFeatureDescription:
    'Use a group alarm for group activities such as outings, parties, or any other event. Alarm goes off at the same time for all the participants and they can confirm their participation.',
  groupAlarmWillRingAtSameTime: 'All participants will be alerted at {{timeString}}.',
  hideCategoryAlertMessage: {
    zero: 'You will not be able to use this category in future.',
    one: '1 alarm belongs to this category. Hiding this category will reset the category on that alarm.\n  \nYou will not be able to use this category in future.',
    other:
      '{{count}} alarms belong to this category. Hiding this category will reset the category on those alarms.\n  \nYou will not be able to use this category in future.',
  },
  ignoreSubscribedAlarm: 'No, ignore',
  joinedGroupAlarmFromDeepLinkMessage: 'You will be reminded of "{{alarmName}}" at {{alarmTime}} on {{alarmDate}}',
  joinedRepeatingGroupAlarmFromDeepLinkMessage: {
    zero: 'You will be reminded of "{{alarmName}}" {{repetitionString}}',
    one: 'You will be reminded of "{{alarmName}}" {{repetitionString}} at {{alarmTime}} starting {{alarmDate}}',
  },
  joinGroupAlarmDeepLinkDescription: 'Tap on this link to join this group event at {{dateString}}',
  nMorePastAlarms: { one: '1 more inactive alarm', other: '{{count}} more inactive alarms' },
  noNotificationsScheduledAlarmInPast: 'Alarm is in the past. No notifications are scheduled.',
  nParticipants: { one: '1 other participant', other: '{{count}} other participants' },
  nPeopleFollowingAlarm: {
    zero: "You don't have any followers for this alarm.",
    one: '{{count}} person is following this alarm.',
    other: '{{count}} people are following this alarm.',
  },
  numAlarms: { zero: 'No alarms', one: '{{count}} alarm', other: '{{count}} alarms' },
  numTasks: { zero: 'No tasks', one: '1 task', other: '{{count}} tasks' },
  numTasksWithCompleted: { one: '1 task, {{completed}} completed', other: '{{count}} tasks, {{completed}} completed' },
  otherSubscribersCount: {
    one: '1 more follower not in your contacts',
    other: '{{count}} more followers not in your contacts',
  },
  personalAlarmDescription:
    'Use a personal alarm for waking up, taking medication, or any other task for yourself. You can optionally add participants who are alerted if you miss an alarm so that they can remind you. The participants are also notified when you mark the alarm done.',
  personalAlarmsFeatureDescription:
    'Use a personal alarm for waking up, taking medication, or any other task for yourself. You can optionally add participants who are alerted if you miss an alarm so that they can remind you. The participants are also notified when you mark the alarm done.',
  preReminderShortAlert: '{{duration}} Pre-Reminder',
  preReminderTitle: '{{alarmName}} at {{date}}',
  preReminderWillRingAt: 'A pre-reminder for this alarm will ring \nat {{timeString}}.',
  quickAlarmName: {
    zero: '{{minutes}} min reminder',
    one: '{{hours}} hour reminder',
    other: '{{hours}} hour {{minutes}} min reminder',
  },
  quickAlarmWillRingAt: 'The alarm will ring at {{timeString}}.',
  recentlyDeletedAlarmFooterText: 'This alarm has been deleted on {{alarmDate}}',
  respondToOneTimeAlarm: {
    zero: 'You are added as a recipient to alarm {{alarmName}} by {{alarmCreatorName}}. You will be alerted at {{alarmTimeString}} {{alarmDateString}}',
    one: 'You are added as a participant to alarm {{alarmName}} by {{alarmCreatorName}}. You will be alerted at {{alarmTimeString}} {{alarmDateString}}',
  },
  respondToRepeatingAlarm: {
    zero: 'You are added as a recipient to alarm {{alarmName}} by {{alarmCreatorName}}. You will be alerted at {{alarmTimeString}} {{alarmRepetitionString}} starting {{alarmDateString}}',
    one: 'You are added as a participant to alarm {{alarmName}} by {{alarmCreatorName}}. You will be alerted at {{alarmTimeString}} {{alarmRepetitionString}} starting {{alarmDateString}}',
  },
  restoreAlarm: 'Restore Alarm',
  restoreAlarmConfirmation: 'Restore Alarm?',
  selectCascadingInterval:
    "The first participant will be alerted {{firstParticipantDurationString}} after the alarm time, the second participants will be alerted {{secondParticipantDurationString}} after the alarm time and so on if you don't mark the alarm as done.",
  selectRecipientAlarmInterval: {
    zero: 'You will be alerted at the same time as the recipient',
    one: "You will be alerted {{durationString}} after the alarm time if the recipient doesn't mark the alarm 'Done'",
    other: "You will be alerted {{durationString}} after the alarm time if the recipient doesn't mark the alarm 'Done'",
  },
  shareAlarmDescription:
    'You can share this alarm with others using a link. When they tap on the link, a copy of this alarm is created on their phone and they start to follow this alarm.',
  shareLink: 'Share Link',
  shareParentAlarmDescription:
    'You are following this alarm from {{creatorName}}.\n\nYou can also share this alarm with others using a link. When they tap on the link, a copy of this alarm is created on their phone and they can also start to follow this alarm.',
  sharePersonalAlarmDeepLinkDescription: 'Tap on this link to create an alarm for this event at {{dateString}}.',
  showingAlarmsForDate: 'Showing alarms for {{date}}',
  specifyTimeInFutureForAlarm: "Alarm can't be in the past.",
  specifyTimeInFutureForPreReminder: 'Pre-reminder for alarm is in the past.',
  subscribedAlarmDeleted: '{{alarmCreatorName}} has deleted {{alarmName}}. Do you want to delete your alarm?',
  subscribedAlarmDeletedInAlarmDetails: '{{creatorName}} has deleted their alarm.\nDelete your alarm?',
  subscribedAlarmEdited: '{{alarmCreatorName}} has updated {{alarmName}}. Do you want to update your alarm?',
  subscribedAlarmEditedInAlarmDetails: '{{creatorName}} has changed their alarm.\nUpdate your alarm?',
  unableToCreateLink: 'Unable to create the link. {{error}}',
  unableToDeleteAlarm: 'Unable to delete alarm at this time. Please try again in a few moments.',
  unableToExportEventToCalendar:
    'Unable to export event to the calendar. Please make sure that you have given permission to access calendar on the device. Send us a feedback using "Settings > Feedback" if the problem persists.',
  unableToShowQuickActions: 'Unable to show quick actions at this time. Please try again in a few moments.',
  updateSubscribedAlarm: 'Yes, update',
  viewAlarm: 'View Alarm',
  youHaveSubscribedToThisAlarm: 'You are following this alarm from {{creatorName}}.',
} as const;
