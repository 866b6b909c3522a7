import isEqual from 'react-fast-compare';
import { pickChanges } from '../../../model/records/compare';
import type { RingerSettings } from '../../../model/records/ringer';
import type { AsyncAction } from '../../../state/store';
import { updateAlarmRingerSettings } from '../../../sync/alarms/ownRinging';
import { reportRingerSettings } from '../../../widgets/alarmFields/reportRingerSettings';

/** The user chose how somebody else's alarm rings here. */
export const keepRingerSettings =
  (alarmId: string, before: RingerSettings, after: RingerSettings): AsyncAction =>
  (dispatch) => {
    if (isEqual(before, after)) {
      return;
    }
    reportRingerSettings(before, after);
    dispatch(updateAlarmRingerSettings(alarmId, pickChanges(before, after)));
  };
