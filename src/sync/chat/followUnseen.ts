import { isNumber } from '../../core/guards';
import { unseenMessagesPath } from '../../model/paths';
import { updateUnseenMessagesForAlarm } from '../../state/actions/conversations';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { followValue } from '../line/listeners';
import { isCurrentChat } from './currentChat';
import { resetUnseenMessagesForAlarm } from './unseen';

export const followUnseenMessages =
  (alarmId: string): AsyncAction =>
  (dispatch, getState) =>
    followValue(unseenMessagesPath(alarmId, getUserId()), (value) => {
      const count = isNumber(value) ? value : 0;
      if (count !== (getState().conversations.alarms[alarmId]?.unseenMessages ?? 0)) {
        dispatch(updateUnseenMessagesForAlarm(alarmId, count));
      }
      if (count > 0 && isCurrentChat(alarmId)) {
        // Not at once: the client breaks at a transaction that begins while it gives up the one before.
        queueMicrotask(() => dispatch(resetUnseenMessagesForAlarm(alarmId)));
      }
    });
