import { remove } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { unseenMessagesPath } from '../../model/paths';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';

/** The user has seen all messages of the chat. */
export const resetUnseenMessagesForAlarm =
  (alarmId: string): AsyncAction =>
  () => {
    remove(databaseRef(unseenMessagesPath(alarmId, getUserId()))).catch(() => {});
  };
