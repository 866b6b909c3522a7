import type { ConversationMessage } from '../records/conversation.ts';
import type { PendingActionOf } from '../records/pendingAction.ts';
import { session } from '../session.ts';

/** The message that waits in the queue, as all others will see it. */
export const createMessage = (
  { key, time, text }: PendingActionOf<'addMessage'>,
  mobileNumber: string,
): ConversationMessage => ({
  id: key,
  text,
  createdAt: time,
  userId: session.userId() ?? '',
  username: session.settings().username ?? '',
  mobileNumber,
});
