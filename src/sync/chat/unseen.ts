import { runTransaction } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { isNumber } from '../../core/guards';
import { unseenMessagesPath } from '../../model/paths';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';

/** The client gives such a change up with the line over which it was sent, be it dead by then. */
const isLineLost = (error: unknown): boolean => error instanceof Error && error.message === 'disconnect';

/** The user has seen all messages that were counted so far. Over a dead line this arrives late, and others may have come. */
export const resetUnseenMessagesForAlarm =
  (alarmId: string): AsyncAction =>
  (_dispatch, getState) => {
    const place = databaseRef(unseenMessagesPath(alarmId, getUserId()));
    const seen = getState().conversations.alarms[alarmId]?.unseenMessages ?? 0;
    const reset = (count: unknown) => (isNumber(count) && count > seen ? undefined : null);
    const send = (): Promise<unknown> =>
      runTransaction(place, reset).catch((error: unknown) => (isLineLost(error) ? send() : undefined));
    void send();
  };
