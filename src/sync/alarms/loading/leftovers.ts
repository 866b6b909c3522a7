import { get } from 'firebase/database';
import { databaseRef } from '../../../cloud/database';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../../core/constants/analytics';
import { isRecord } from '../../../core/guards';
import { logError } from '../../../core/LogUtils';
import { cancelNotifications, getScheduledAlarmIds } from '../../../device/rings/AlarmManager';
import { isKey, userInfoFieldPath } from '../../../model/paths';
import { findStoredAlarm } from '../../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../../state/store';
import { getUserId } from '../../line/currentUser';
import { isChangedHere } from './changesByRead';
import { lookAtAlarm } from './look';

/** The list only grows, and names alarms that were restored since. Those that this phone does not hold are no matter. */
const lookAtDeletedAlarms = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const list: unknown = (await get(databaseRef(userInfoFieldPath(getUserId(), 'deletedAlarms')))).val();
  const ids = isRecord(list) ? Object.keys(list) : [];
  const held = ids.filter((id) => findStoredAlarm(getState(), id));
  await Promise.all(held.map((id) => dispatch(lookAtAlarm(id))));
};

/**
 * The phone may hold rings of alarms that the store does not, after a crash or because their record could not be read.
 * Only the backend can tell the two apart: as long as it does not answer, they ring.
 */
const lookAtOrphanRings = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const isOrphan = (id: string) => !findStoredAlarm(getState(), id);
  const orphans = (await getScheduledAlarmIds()).filter(isOrphan);
  await Promise.all(orphans.filter(isKey).map((id) => dispatch(lookAtAlarm(id))));
  const gone = orphans.filter((id) => isOrphan(id) && !isChangedHere(getState(), id));
  gone.forEach(cancelNotifications);
  if (gone.length > 0) {
    void logEvent(UserAnalyticsEvents.CANCEL_ORPHAN_ALARM);
  }
};

/** What is still on this phone of alarms that are no more. Once all alarms are loaded: the rest is looked at one by one. */
export const removeLeftovers = (): AsyncAction<Promise<void>> => async (dispatch) => {
  try {
    await dispatch(lookAtDeletedAlarms());
    await dispatch(lookAtOrphanRings());
  } catch (error) {
    logError(error, 'Unable to look for alarms that are no more'); // the next return to the app does it
  }
};
