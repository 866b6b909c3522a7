import { logEvent } from '../../cloud/FirebaseProxy';
import { AlarmCategories } from '../../core/constants/alarm';
import {
  RingerSettingsEntryPoints,
  UserAnalyticsEventParameters as Parameters,
  UserAnalyticsEvents,
  type AnalyticsParameters,
} from '../../core/constants/analytics';
import { CUSTOM_MUSIC_RINGTONE_NAME } from '../../core/constants/ringing';
import type { RingerSettings } from '../../model/records/ringer';

const counted = ['vibrate', 'volume', 'ringtoneDuration', 'ringOnVibrate', 'announceAlarmName'] as const;

function getChangedParameters(before: RingerSettings, after: RingerSettings): AnalyticsParameters {
  const { type, value } = after.alarmRingtone;
  const changed = counted.filter((name) => before[name] !== after[name]).map((name) => [name, String(after[name])]);
  return {
    ...(value !== before.alarmRingtone.value && {
      [Parameters.RINGTONE]: type === 'inbuilt' ? value : CUSTOM_MUSIC_RINGTONE_NAME,
    }),
    ...Object.fromEntries(changed),
  };
}

const { ALARM, GLOBAL } = RingerSettingsEntryPoints;

/** The user chose how one alarm rings, or all that have no settings of their own. */
export function reportRingerSettings(before: RingerSettings, after: RingerSettings, isGlobal = false): void {
  void logEvent(UserAnalyticsEvents.CHANGE_RINGER_SETTINGS, {
    ...getChangedParameters(before, after),
    ...(!isGlobal && { [Parameters.ALARM_CATEGORY]: AlarmCategories.MY_ALARM }),
    [Parameters.ENTRY_POINT]: isGlobal ? GLOBAL : ALARM,
  });
}
