import { RANDOM_RINGTONE_VALUE, SILENT_RINGTONE_VALUE } from './constants/ringing.ts';
import { I18n } from './I18n.ts';
import { phone } from './phone.ts';

type Sound = { label: string; value: string; type: 'inbuilt' | 'music'; duration?: number };

const VALUES = [
  RANDOM_RINGTONE_VALUE,
  'beeps',
  'bollywood_nights',
  'gentle_reminder',
  'himalayan_piper',
  'holiday_joy',
  'hollywood_adventure',
  'melody',
  'morning_rooster',
  'morning_sunshine',
  'summer_soft',
  'sweet_sea',
  'old_school_ring',
] as const;

function builtIn(value: (typeof VALUES)[number] | typeof SILENT_RINGTONE_VALUE): Sound {
  return { label: I18n.t(value), value, type: 'inbuilt' };
}

export const ringtones: Sound[] = VALUES.map(builtIn);
if (phone.os === 'ios') {
  ringtones.push(builtIn(SILENT_RINGTONE_VALUE));
}

export const defaultAlarmRingtone = builtIn('summer_soft');

/** Plays, with a short vibration, for news that arrive while the app is open. */
export const defaultNotificationSound: Sound = { label: 'Xylo', value: 'beep_xylo', type: 'inbuilt' };
