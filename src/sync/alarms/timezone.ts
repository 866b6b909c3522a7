import { get, update } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { AlertDurations } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { readPhoneTimezone } from '../../device/phoneTimezone';
import { userInfoFieldPath, userInfoPath } from '../../model/paths';
import { getTimezoneOffsetForTimezone } from '../../model/time/timezones';
import { moveAlarmToTimezone } from '../../model/writes/timezone';
import { addChangeTimezonePendingAction } from '../../state/actions/pendingActions';
import type { AsyncAction } from '../../state/store';
import { NavigationUtils } from '../../ui/NavigationUtils';
import { getUserId } from '../line/currentUser';
import { handlePendingActions } from '../queue/outbox';

/** Moves the own alarms that follow the phone, so that they ring at the same time on its clock. */
const handleTimezoneChange =
  (timezone: string, offset: number, previousOffset: number): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const moves = getState().alarms.alarms.flatMap((alarm) => moveAlarmToTimezone(alarm, timezone) ?? []);
    if (moves.length === 0) {
      return;
    }
    const isDstChange = !moves.some(({ isMoved }) => isMoved);
    if (!isDstChange) {
      const message = I18n.t('adjustingAlarmsAfterTimezoneChange');
      NavigationUtils.showTransientAlert({ message, duration: AlertDurations.LONG });
    }
    const participantIds = [...new Set(moves.flatMap((move) => move.participantIds))];
    const dstStart = previousOffset > offset;
    dispatch(addChangeTimezonePendingAction({ timezone, offset, isDstChange, dstStart, participantIds }));
    await dispatch(handlePendingActions());
  };

const checkTimezone = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const uid = getUserId();
  const timezone = await readPhoneTimezone();
  const read = async (field: 'timezone' | 'timezoneOffset'): Promise<unknown> =>
    (await get(databaseRef(userInfoFieldPath(uid, field)))).val();
  const offset = getTimezoneOffsetForTimezone(timezone);
  const [storedTimezone, storedOffset] = await Promise.all([read('timezone'), read('timezoneOffset')]);
  if (GlobalConfig.uid !== uid) {
    return;
  }
  await dispatch(handleTimezoneChange(timezone, offset, Number(storedOffset) || 0));
  if (storedTimezone === timezone && storedOffset === offset) {
    return;
  }
  await update(databaseRef(userInfoPath(uid)), { timezone, timezoneOffset: offset });
  if (!storedTimezone) {
    await addHttpsCloudTask('updateCreatorTimezoneForAlarms', { uid, timezone });
  }
};

let lastCheck: Promise<void> = Promise.resolve();

/** For each start, each return to the app and each change of the phone's zone. One check follows the other. */
export const updateTimezoneAndHandleTimezoneChangeIfNeeded = (): AsyncAction<Promise<void>> => (dispatch, getState) => {
  lastCheck = lastCheck.then(async () => {
    try {
      if (getState().appState.authenticatedWithFirebase) {
        await dispatch(checkTimezone());
      }
    } catch (error) {
      logError(error, 'Unable to check the time zone'); // the next check does it
    }
  });
  return lastCheck;
};
