export const DEEP_LINK_COMMANDS = {
  NEW_ALARM: 'newAlarm',
  SUBSCRIBE_TO_ALARM: 'subscribeToAlarm',
  JOIN_ALARM: 'joinAlarm',
} as const;

export const APP_ICON_QUICK_ACTION_TYPES = {
  NEW_PERSONAL_ALARM: 'newPersonalAlarm',
  NEW_QUICK_REMINDER: 'newQuickReminder',
} as const;
