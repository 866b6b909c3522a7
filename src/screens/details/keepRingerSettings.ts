import isEqual from 'react-fast-compare';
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
import type { AsyncAction } from '../../state/store';
import { updateAlarmRingerSettings } from '../../sync/alarms/ownRinging';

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

/** The user chose how somebody else's alarm rings here. */
export const keepRingerSettings =
  (alarmId: string, before: RingerSettings, after: RingerSettings): AsyncAction =>
  (dispatch) => {
    if (isEqual(before, after)) {
      return;
    }
    void logEvent(UserAnalyticsEvents.CHANGE_RINGER_SETTINGS, {
      ...getChangedParameters(before, after),
      [Parameters.ALARM_CATEGORY]: AlarmCategories.MY_ALARM,
      [Parameters.ENTRY_POINT]: RingerSettingsEntryPoints.ALARM,
    });
    dispatch(updateAlarmRingerSettings(alarmId, after));
  };
