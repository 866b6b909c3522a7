import { createPush } from '../../model/pushes/notificationInfo';
import type { Push } from '../../model/pushes/push';
import type { PendingAction } from '../../model/records/pendingAction';
import { alarmIdOf, concerns } from '../../state/slices/queueRules';
import type { AsyncAction } from '../../state/store';
import { readArrival } from '../account/signIn';
import { getUserId } from '../line/currentUser';

/** Until this phone may ring, the one that had the account before does. If its app is closed, only a push tells it. */
export const getPushesToEarlierPhone =
  (entry: PendingAction): AsyncAction<Promise<Push[]>> =>
  async (_dispatch, getState) => {
    const alarmId = alarmIdOf(entry);
    if (!alarmId || !concerns(entry, alarmId)) {
      return [];
    }
    // A run in the background sends before it has heard of another phone.
    const isThere = getState().appState.isOnEarlierPhone ?? (await readArrival()) === 'coming';
    return isThere ? [createPush(getUserId(), 'AlarmRingsChangedNotification', { alarmId })] : [];
  };
