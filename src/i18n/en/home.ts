/** The start of the app and the tabs of the home screen. */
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
  refresh: 'Refresh',
  more: 'More',
  createNewChecklist: 'New Task List',
} as const;
