import { getPhoneDay } from '../../model/time/days';
import { toPhoneTime } from '../../model/time/sharedTime';
import type { ChatViewMessage } from '../../state/selectors/chats';
import { rememberForEach } from '../../state/selectors/rememberForEach';

/** A message in the list, which shows its day above the first message of each. */
export type ChatRow = ChatViewMessage & { isFirstOfDay: boolean };

const createRow = rememberForEach((message: ChatViewMessage, isFirstOfDay: boolean): ChatRow => ({
  ...message,
  isFirstOfDay,
}));

const getDay = ({ createdAt }: ChatViewMessage) => getPhoneDay(toPhoneTime(createdAt.getTime()));

/** Oldest first, as they are read. */
export function getRows(newestFirst: readonly ChatViewMessage[]): ChatRow[] {
  return newestFirst
    .map((message, place) => {
      const before = newestFirst[place + 1];
      return createRow(message, !before || getDay(before) !== getDay(message));
    })
    .reverse();
}
