import { runTransaction } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { isNumber } from '../../core/guards';
import { unseenMessagesPath } from '../../model/paths';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';

/** The user has seen all messages that were counted so far. Over a dead line this arrives late, and others may have come. */
export const resetUnseenMessagesForAlarm =
  (alarmId: string): AsyncAction =>
  (_dispatch, getState) => {
    const seen = getState().conversations.alarms[alarmId]?.unseenMessages ?? 0;
    const reset = (count: unknown) => (isNumber(count) && count > seen ? undefined : null);
    runTransaction(databaseRef(unseenMessagesPath(alarmId, getUserId())), reset).catch(() => {});
  };
