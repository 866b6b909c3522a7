import type { Stop } from '../../platform/services';
import type { AsyncAction } from '../../state/store';
import { closeActionBars } from '../../ui/dialogs/noticeBars';
import { resetUnseenMessagesForAlarm } from './unseen';

/** The chat that the user looks at. */
let current: { alarmId: string } | undefined;

export const isCurrentChat = (alarmId: string): boolean => current?.alarmId === alarmId;

/** For as long as a chat is in focus and the app in front: what arrives in it is seen. */
export const enterChat =
  (alarmId: string): AsyncAction<Stop> =>
  (dispatch) => {
    const own = { alarmId };
    current = own;
    closeActionBars(); // one would lie over the field to write in
    dispatch(resetUnseenMessagesForAlarm(alarmId));
    return () => {
      // Of two chats that change places, the new one may come before the old one has gone.
      if (current === own) {
        current = undefined;
      }
    };
  };
