import { isRecord } from '../../core/guards';
import { logError } from '../../core/LogUtils';
import { isKey, userInfoFieldPath } from '../../model/paths';
import { setRecentlyDeletedAlarms } from '../../state/actions/alarms';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { followValue } from '../line/listeners';
import { readAlarm } from './read';

/** Keeps the alarms in the store that the user can still bring back. */
export const loadRecentlyDeletedAlarms = (): AsyncAction => (dispatch, getState) => {
  let latest: object | undefined;

  const readAll = async (ids: string[]): Promise<void> => {
    const own = {};
    latest = own;
    const alarms = (await Promise.all(ids.map((id) => readAlarm(id)))).filter((alarm) => alarm !== undefined);
    if (latest === own) {
      const { pendingActions } = getState().pendingActions;
      const isComingBack = (id: string) =>
        pendingActions.some((entry) => entry.name === 'restoreAlarm' && entry.alarm.id === id);
      dispatch(setRecentlyDeletedAlarms(alarms.filter(({ id }) => !isComingBack(id))));
    }
  };

  followValue(userInfoFieldPath(getUserId(), 'recentlyDeletedAlarms'), (list) => {
    readAll(isRecord(list) ? Object.keys(list).filter(isKey) : []).catch((error: unknown) =>
      logError(error, 'Unable to read the recently deleted alarms'),
    );
  });
};
