import { addHttpsCloudTask } from '../../cloud/TaskManager';
import type { Stop } from '../../platform/services';
import { missingConnectionIdsSelector } from '../../state/selectors/missingConnections';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { subscribeToStore } from '../line/subscribeToStore';

/** Asks the backend to make two users known to each other. The connection then arrives like any other. */
export const addMisingConnection =
  (otherUid: string): AsyncAction<Promise<unknown>> =>
  () =>
    addHttpsCloudTask('addConnections', { uids: `${getUserId()},${otherUid}` });

/** Asks once for everybody whom the store knows only by the name in an alarm or a group, now and as they turn up. */
export const addMissingConnections = (): AsyncAction<Stop> => (dispatch, getState) => {
  const asked = new Set<string>();
  const ask = (): void => {
    for (const uid of missingConnectionIdsSelector(getState())) {
      if (!asked.has(uid)) {
        asked.add(uid);
        dispatch(addMisingConnection(uid)).catch(() => {}); // until then the name in the alarm has to do
      }
    }
  };
  ask();
  return subscribeToStore(ask);
};
