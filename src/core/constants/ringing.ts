export const RANDOM_RINGTONE_VALUE = 'random';
export const SILENT_RINGTONE_VALUE = 'silent';

/** Reported in place of the name of a music file. */
export const CUSTOM_MUSIC_RINGTONE_NAME = 'Custom Music';

export const VibrationPatterns = {
  /** The wait before the first vibration, then lengths of vibration and pause in turn. */
  ALARM_ANDROID: [0, 500, 1500, 500, 1500, 500, 1500, 500, 1500, 500, 1500, 500, 1500, 500, 1500, 500],
  /** Pauses between vibrations of the platform's own length. */
  ALARM_IOS: [600, 600, 1200, 600, 600, 1200, 600, 600, 1200, 600, 600, 1200, 600, 600, 1200],
} as const;

export const AndroidRingerModes = {
  RINGER_MODE_SILENT: 0,
  RINGER_MODE_VIBRATE: 1,
  RINGER_MODE_NORMAL: 2,
} as const;
