import { createAlarm } from '../../model/alarm/storedForm';
import { alarmActionsPath, alarmPath, userGroupPath } from '../../model/paths';
import { batchActions } from '../../state/actions/root';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { handlePendingActions } from '../queue/outbox';
import { getChangesByRead, isChangedHere } from './changesByRead';
import { readNow } from './read';

async function readAll(alarmId: string) {
  const [record, actions] = await Promise.all([readNow(alarmPath(alarmId)), readNow(alarmActionsPath(alarmId))]);
  const group = createAlarm(record)?.backupGroup;
  const isInGroup = !group || (await readNow(userGroupPath(getUserId(), group.id))) !== null;
  return { record, actions, isInGroup };
}

/**
 * Brings the store in line with what the backend holds of an alarm now, and with it the rings, whether the app is open
 * or not. What the user did with the alarm here is sent first; as long as that cannot be sent it wins. Fails when the
 * backend refuses: then all stays as it is.
 */
export const lookAtAlarm =
  (alarmId: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isPending = () => isChangedHere(getState(), alarmId);
    let read;
    do {
      if (isPending()) {
        await dispatch(handlePendingActions());
      }
      if (isPending()) {
        return;
      }
      read = await readAll(alarmId);
    } while (isPending());
    const { isInGroup } = read;
    const changes = getChangesByRead(getState(), alarmId, read, () => isInGroup);
    if (changes.length > 0) {
      dispatch(batchActions(...changes));
    }
  };
