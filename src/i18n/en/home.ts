/** The start of the app, the tabs of the home screen, and what the open app says by itself. */
export const homeTexts = {
  initializing: 'Initializing',
  tryAgain: 'Try Again',
  alarms: 'Alarms',
  checklists: 'Tasks',
  contacts: 'Contacts',
  notificationsTab: 'Notifications',
  settings: 'Settings',
  back: 'Back',
  search: 'Search',
  clearSearch: 'Clear',
  refresh: 'Refresh',
  more: 'More',
  createNewChecklist: 'New Task List',

  // Above the alarm list
  alarmsAreMuted: 'All your alarms are currently muted. Tap to unmute.',
  yourAlarmsMayNotRingTapToFix: 'Your alarms may not ring. Tap to fix.',
  setNotificationsStyle: 'Set Notifications Style',
  setNotificationsStyleToDetailed: 'Set Notifications Style to "Detailed"',
  setBannerStyle: 'Set Banner Style',
  setBannerStyleToPersistent: 'Set Banner Style to "Persistent"',

  // The menu of the alarm list
  switchToListView: 'Switch to List View',
  switchToSummaryView: 'Switch to Summary View',
  muteAlarms: 'Mute Alarms',
  unmuteAlarms: 'Unmute Alarms',
  viewRecentlyDeletedAlarms: 'View Recently Deleted Alarms',
  alarmsHaveBeenMuted: 'Your alarms have been muted. They will not ring until you unmute them.',
  alarmsHaveBeenUnmuted: 'Your alarms have been unmuted. They should ring as configured.',

  // After an update, a journey or a long absence
  summaryView: 'Try Summary View?',
  summaryViewDescription:
    'See alarms organised by due dates and categories.\n\nYou can switch back to the list view using the ⋮ button on top-right.',
  deviceRestartRequired: 'App Restart Required',
  timezoneMismatchDetected:
    'Something tells us that you are in a different time zone than the last time you used Quorel.\n\nPlease restart Quorel so that we can adapt to the new time zone.',
  restartApp: 'Restart App',
  userInactiveTitle: 'Welcome back!',
  userInactiveMessage: "You haven't set an alarm for a while. Do you want to create one?",
  createAlarm: 'Create Alarm',

  // On an iPhone, once
  criticalAlertsMessageTitle: 'Ring alarms when your phone is muted',
  criticalAlertsMessageDescription:
    'Quorel can use the Critical Alerts of your iPhone to ring alarms even when your phone is muted.\n\nDo you want to enable them for all alarms?\n\nYou can also enable them for a single alarm in its sound settings.',
  enableCriticalAlertsForAllAlarms: 'Yes, enable for all alarms',
  selectivelyEnableCriticalAlerts: "No, I'll selectively enable",

  // An alarm from somebody else
  respond: 'Respond',
  today: 'today',
  on: 'on',
  onWeekdays: 'on weekdays',
  onWeekends: 'on weekends',
  createNewAlarmCategory: 'Create a new category by tapping the + button on bottom right',
  editAlarmCategoryTitle: 'Edit Category',
  newAlarmCategoryNamePlaceholder: 'Specify a name',
  color: 'Color',
  setValidName: 'Set a valid name',
} as const;
