import { increment } from 'firebase/database';
import { updateDatabase } from '../../cloud/database';
import { conversationMessagePath, unseenMessagesPath } from '../../model/paths';
import { findReaders, getPushesForMessage } from '../../model/pushes/messagePushes';
import { createMessage } from '../../model/writes/message';
import { addNewMessageToAlarmConversation } from '../../state/actions/conversations';
import { readAlarm } from '../alarms/loading/read';
import { tolerateRefusal } from '../alarms/write';
import type { Writer } from '../queue/writer';

const addMessage: Writer<'addMessage'> = (entry) => async (dispatch, getState) => {
  const { alarmId, text } = entry;
  const message = createMessage(entry, getState().userInfo.formattedMobileNumberWithCC);
  const [alarm] = await Promise.all([
    readAlarm(alarmId),
    updateDatabase({ [conversationMessagePath(alarmId, message.id)]: message }),
  ]);
  dispatch(addNewMessageToAlarmConversation(alarmId, message)); // it leaves the queue, from where the chat had it
  if (!alarm) {
    return;
  }
  const counts = findReaders(alarm).map((uid) => [unseenMessagesPath(alarmId, uid), increment(1)]);
  await tolerateRefusal(updateDatabase(Object.fromEntries(counts)), 'Unable to count a message for its readers');
  return { connect: [], pushes: getPushesForMessage(alarm, text) };
};

export const chatWriters = { addMessage };
