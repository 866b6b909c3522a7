import { I18n } from '../../core/I18n';
import { updatePendingConversationMessageForAlarm } from '../../state/actions/conversations';
import type { AsyncAction } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { addMessageToAlarmConversation } from '../../sync/chat/messages';
import { showAlert } from '../../ui/dialogs/alerts';

/** Sends what is typed, and empties the field. Without a line the text stays there. */
export const sendMessage =
  (alarmId: string, isActive: boolean): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!isActive) {
      showAlert(I18n.t('cantSendMessage'), I18n.t('sendMessageNotAllowedForPastAlarms'));
      return false;
    }
    const send = () => {
      // Asked for only now: while the line was looked for, the user may have typed on, or pressed again.
      const text = getState().pendingConversationMessages.alarms[alarmId]?.trim();
      if (!text) {
        return false;
      }
      dispatch(updatePendingConversationMessageForAlarm(alarmId, ''));
      void dispatch(addMessageToAlarmConversation(alarmId, { text }));
      return true;
    };
    return (await dispatch(whenOnline('cantSendMessage', send))) ?? false;
  };
