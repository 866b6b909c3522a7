import { get, update } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { AlertDurations } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { readPhoneTimezone } from '../../device/phoneTimezone';
import { userInfoFieldPath, userInfoPath } from '../../model/paths';
import { session } from '../../model/session';
import { getTimezoneOffsetForTimezone } from '../../model/time/timezones';
import {
  addStays,
  findAnswersLeftBehind,
  isOtherTime,
  isTooEarly,
  moveAlarmToTimezone,
} from '../../model/writes/timezone';
import { removeAnswersTo } from '../../state/actions/alarmActions';
import { updateAlarms } from '../../state/actions/alarms';
import { addChangeTimezonePendingAction } from '../../state/actions/pendingActions';
import { batchActions } from '../../state/actions/root';
import type { AsyncAction } from '../../state/store';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { getUserId } from '../line/currentUser';
import { handlePendingActions } from '../queue/outbox';

/**
 * Moves the own alarms that follow the phone, so that they ring at the same time on its clock: here at once, with or
 * without a line, and then for everybody else.
 */
export const followPhoneTimezone = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const timezone = await readPhoneTimezone();
  const time = session.sharedNow();
  const { alarms, stays } = getState().alarms;
  const { alarmAcknowledgements } = getState().alarmActions;
  const moves = alarms
    .flatMap((alarm) => moveAlarmToTimezone(alarm, timezone, time) ?? [])
    .filter((move) => !isTooEarly(move, alarmAcknowledgements, time));
  if (moves.length === 0) {
    return;
  }
  if (moves.some(isOtherTime)) {
    const message = I18n.t('adjustingAlarmsAfterTimezoneChange');
    showTransientAlert({ message, duration: AlertDurations.LONG });
  }
  const leftBehind = moves.flatMap((move) =>
    findAnswersLeftBehind(move, alarmAcknowledgements[move.after.id], stays, time).map(({ occurrenceKey, uid }) =>
      removeAnswersTo(move.after.id, occurrenceKey, uid),
    ),
  );
  const zones = moves.map(({ before: { id, creatorTimezone = timezone } }) => [id, creatorTimezone]);
  dispatch(
    batchActions(
      updateAlarms(moves.map(({ after }) => after)),
      ...leftBehind,
      addChangeTimezonePendingAction({
        timezone,
        stays: addStays(stays, moves, time),
        zonesBefore: Object.fromEntries(zones),
      }),
    ),
  );
  void dispatch(handlePendingActions());
};

/** The backend keeps the zone for alarms that are made without one. */
const storeTimezone = (): AsyncAction<Promise<void>> => async () => {
  const uid = getUserId();
  const timezone = await readPhoneTimezone();
  const read = async (field: 'timezone' | 'timezoneOffset'): Promise<unknown> =>
    (await get(databaseRef(userInfoFieldPath(uid, field)))).val();
  const offset = getTimezoneOffsetForTimezone(timezone);
  const [storedTimezone, storedOffset] = await Promise.all([read('timezone'), read('timezoneOffset')]);
  if (GlobalConfig.uid !== uid || (storedTimezone === timezone && storedOffset === offset)) {
    return;
  }
  await update(databaseRef(userInfoPath(uid)), { timezone, timezoneOffset: offset });
  if (!storedTimezone) {
    await addHttpsCloudTask('updateCreatorTimezoneForAlarms', { uid, timezone });
  }
};

let lastStore: Promise<void> = Promise.resolve();

/** For each start, each return to the app and each change of the phone's zone. */
export const updateTimezoneAndHandleTimezoneChangeIfNeeded =
  (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
    const attempt = (step: Promise<void>) =>
      step.catch((error: unknown) => logError(error, 'Unable to check the time zone')); // the next check does it
    await attempt(dispatch(followPhoneTimezone()));
    if (getState().appState.authenticatedWithFirebase) {
      lastStore = lastStore.then(() => attempt(dispatch(storeTimezone())));
      await lastStore;
    }
  };
