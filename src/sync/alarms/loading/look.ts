import isEqual from 'react-fast-compare';
import { AlarmCreationModes } from '../../../core/constants/alarm';
import { logError } from '../../../core/LogUtils';
import { getFirstKeyThatMatters } from '../../../model/alarm/occurrenceKey';
import { createAlarm } from '../../../model/alarm/storedForm';
import { userGroupPath, userPath } from '../../../model/paths';
import type { Alarm } from '../../../model/records/alarm';
import { session } from '../../../model/session';
import { removeDueLook } from '../../../state/actions/alarms';
import { batchActions } from '../../../state/actions/root';
import type { RootState } from '../../../state/rootReducer';
import { findOwnAlarm, findParticipantAlarm } from '../../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../../state/store';
import { getUserId } from '../../line/currentUser';
import { handlePendingActions, sendChangesOf } from '../../queue/outbox';
import { getChangesByRead, isChangedHere } from './changesByRead';
import { markBackupAlarmAsDelivered } from './delivered';
import { latestAnswers, latestStatusChange, readNow, readRecord } from './read';

async function readAll(alarmId: string) {
  const [record, statusChanges] = await Promise.all([readRecord(alarmId), readNow(latestStatusChange(alarmId))]);
  const alarm = createAlarm(record);
  if (!alarm) {
    if (record === null && (await readNow(userPath(getUserId()), true)) === null) {
      throw new Error('The backend has lost this user');
    }
    return { record, isInGroup: true };
  }
  const since = getFirstKeyThatMatters(alarm);
  const group = alarm.backupGroup;
  const [value, ownGroup] = await Promise.all([
    readNow(latestAnswers(alarmId, since), true),
    group && readNow(userGroupPath(getUserId(), group.id), true),
  ]);
  return { record, statusChanges, answers: { since, value }, isInGroup: !group || ownGroup !== null };
}

/** All that says whether something has happened to an alarm. */
const pickStored = (state: RootState, alarmId: string): unknown[] => [
  findOwnAlarm(state, alarmId),
  findParticipantAlarm(state, alarmId),
  state.alarmActions.alarmAcknowledgements[alarmId],
  state.alarmActions.alarmStatusChanges[alarmId],
  state.alarms.dueLooks[alarmId],
];

/**
 * Brings the store in line with what the backend holds of an alarm now, and with it the rings, whether the app is open
 * or not. What the user did with the alarm here is sent first; as long as that cannot be sent it wins. Fails when the
 * backend refuses: then all stays as it is.
 */
export const lookAtAlarm =
  (alarmId: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isPending = () => isChangedHere(getState(), alarmId);
    let stored;
    let read;
    do {
      if (isPending()) {
        await dispatch(sendChangesOf(alarmId));
      }
      if (isPending()) {
        await dispatch(handlePendingActions()); // another change has to go first
      }
      if (isPending()) {
        return;
      }
      stored = pickStored(getState(), alarmId);
      read = await readAll(alarmId);
      // What the phone has heard meanwhile may be newer.
    } while (isPending() || !isEqual(stored, pickStored(getState(), alarmId)));
    const { isInGroup } = read;
    const changes = getChangesByRead(getState(), alarmId, read, () => isInGroup);
    dispatch(batchActions(...changes, removeDueLook(alarmId)));
  };

/** A push may wait for a phone for days, and nobody is to be woken then by what was urgent. */
const INSTANT_LIMIT = 600_000;

/** Whether what a push says of an alarm may be old. The push may have waited, and come twice or after a later one. */
function isOutrun(state: RootState, said: Alarm): boolean {
  const known = findParticipantAlarm(state, said.id);
  return known
    ? known.lastUpdatedAt >= said.lastUpdatedAt
    : said.creationMode === AlarmCreationModes.INSTANT_ALARM && said.date < session.sharedNow() - INSTANT_LIMIT;
}

/**
 * Takes over somebody else's alarm as a push brings it, so that it rings though the backend can't be asked yet. The look
 * that follows puts right what has happened since.
 */
export const takeFromPush =
  (text: string): AsyncAction =>
  (dispatch, getState) => {
    try {
      const record: unknown = JSON.parse(text);
      const alarm = createAlarm(record);
      const isNews = alarm && alarm.creator !== getUserId() && !isChangedHere(getState(), alarm.id);
      if (isNews && !isOutrun(getState(), alarm)) {
        dispatch(batchActions(...getChangesByRead(getState(), alarm.id, { record }, () => true)));
      }
    } catch (error) {
      logError(error, 'Unable to take over an alarm from a push');
    }
  };

/** A phone that was off gets many pushes at once, and each has all due looks taken. One sees what comes meanwhile. */
const underWay = new Map<string, Promise<void>>();

/** Looks at all alarms that are due for it, of earlier runs too, and has their creators see that they came. */
export const lookAtDueAlarms = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const look = async (alarmId: string): Promise<void> => {
    try {
      const end = () => underWay.delete(alarmId);
      const current = underWay.get(alarmId) ?? dispatch(lookAtAlarm(alarmId)).finally(end);
      underWay.set(alarmId, current);
      await current;
    } catch (error) {
      logError(error, 'Unable to look at a changed alarm'); // it stays due
      return;
    }
    const alarm = findParticipantAlarm(getState(), alarmId);
    if (alarm) {
      dispatch(markBackupAlarmAsDelivered(alarm)); // else it does not concern the user any more
    }
  };
  await Promise.all(Object.keys(getState().alarms.dueLooks).map(look));
};
