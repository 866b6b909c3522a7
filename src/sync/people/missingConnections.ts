import { addHttpsCloudTask } from '../../cloud/TaskManager';
import type { Stop } from '../../platform/services';
import { missingConnectionIdsSelector } from '../../state/selectors/missingConnections';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { subscribeToStore } from '../line/subscribeToStore';

/** So many others the backend makes known to the user, and to one another, at once. */
const MOST_AT_ONCE = 199;

/** Asks the backend to make users known to each other. The connections then arrive like any other. */
export const addMisingConnection =
  (...otherUids: string[]): AsyncAction<Promise<unknown>> =>
  async () =>
    addHttpsCloudTask('addConnections', { uids: [getUserId(), ...otherUids].join() });

/** Asks once for everybody whom the store knows only by the name in an alarm or a group, now and as they turn up. */
export const addMissingConnections = (): AsyncAction<Stop> => (dispatch, getState) => {
  const asked = new Set<string>();
  const ask = async (): Promise<void> => {
    const missing = missingConnectionIdsSelector(getState()).filter((uid) => !asked.has(uid));
    missing.forEach((uid) => asked.add(uid));
    for (let first = 0; first < missing.length; first += MOST_AT_ONCE) {
      const some = missing.slice(first, first + MOST_AT_ONCE);
      await dispatch(addMisingConnection(...some)).catch(() => {}); // until then the names in the alarm have to do
    }
  };
  void ask();
  return subscribeToStore(() => void ask());
};
