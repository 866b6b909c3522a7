import { isRecord } from '../../../core/guards';
import { logError } from '../../../core/LogUtils';
import { isKey, userInfoFieldPath } from '../../../model/paths';
import type { Alarm } from '../../../model/records/alarm';
import type { Stop } from '../../../platform/services';
import { setRecentlyDeletedAlarms } from '../../../state/actions/alarms';
import type { AsyncAction } from '../../../state/store';
import { getUserId } from '../../line/currentUser';
import { followValue } from '../../line/listeners';
import { subscribeToStore } from '../../line/subscribeToStore';
import { postponeReads } from '../../queue/postponed';
import { isChangedHere } from './changesByRead';
import { readAlarm } from './read';

/** Keeps the alarms in the store that the user can still bring back. Each is read once, unless it was back meanwhile. */
export const loadRecentlyDeletedAlarms = (): AsyncAction<Stop> => (dispatch, getState) => {
  let list: Record<string, unknown> = {};
  const reads = new Map<string, Promise<Alarm | undefined>>();
  let latest: object | undefined;

  const read = (id: string): Promise<Alarm | undefined> => {
    const alarm = reads.get(id) ?? readAlarm(id);
    reads.set(id, alarm);
    return alarm;
  };
  const getWaiting = (name: 'restoreAlarm' | 'deleteAlarm'): string[] =>
    getState().pendingActions.pendingActions.flatMap((entry) => (entry.name === name ? entry.alarm.id : []));
  const readAll = async (): Promise<void> => {
    const own = {};
    latest = own;
    const alarms = (await Promise.all(Object.keys(list).filter(isKey).map(read))).filter(
      (alarm) => alarm !== undefined,
    );
    if (latest === own) {
      const [restored, deleted] = [new Set(getWaiting('restoreAlarm')), new Set(getWaiting('deleteAlarm'))];
      const here = getState().alarms.recentlyDeletedAlarms.filter(({ id }) => deleted.has(id));
      const others = alarms.filter(({ id }) => !restored.has(id) && !deleted.has(id));
      dispatch(setRecentlyDeletedAlarms([...others, ...here]));
    }
  };
  const update = (): void => {
    readAll().catch((error: unknown) => {
      reads.clear();
      logError(error, 'Unable to read the recently deleted alarms');
    });
  };

  // One that is deleted again before the backend knew that it was back never leaves the list.
  const postponed = postponeReads(
    (id) => isChangedHere(getState(), id),
    (id) => {
      reads.delete(id);
      update();
    },
  );
  const stop = subscribeToStore(() => getWaiting('restoreAlarm').forEach(postponed.add));
  followValue(userInfoFieldPath(getUserId(), 'recentlyDeletedAlarms'), (value) => {
    const before = list;
    list = isRecord(value) ? value : {};
    Object.keys(before)
      .filter((id) => before[id] !== list[id])
      .forEach((id) => reads.delete(id));
    update();
  });
  return () => {
    stop();
    postponed.stop();
  };
};
