import { limits } from '../../core/limits.ts';
import { getActivePeople, getPeople } from '../alarm/participants.ts';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import { createPush, describeWithSender } from './notificationInfo.ts';
import type { Push } from './push.ts';

/** Whoever sees the alarm, but for the signed-in user. Those whom it leaves out may be the ones it is about. */
export function findReaders(alarm: Alarm): string[] {
  const people = getActivePeople(alarm).filter(({ blocked }) => !blocked);
  const ids = new Set([...people.map(({ id }) => id), alarm.creator]);
  return [...ids].filter((id) => id !== session.userId());
}

/** Who hears of a message in the alarm's chat. In a large one only its creator hears of what the others write. */
export function getPushesForMessage(alarm: Alarm, messageText: string): Push[] {
  const isLarge = getPeople(alarm).length > limits.maxNumParticipantsForFullNotifications;
  const isForCreator = isLarge && alarm.creator !== session.userId();
  return (isForCreator ? [alarm.creator] : findReaders(alarm)).map((id) =>
    createPush(id, 'NewAlarmMessage', { ...describeWithSender(alarm), messageText }),
  );
}
