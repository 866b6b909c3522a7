import {
  alarmActionsPath,
  alarmFieldPath,
  alarmLinkFieldPath,
  alarmPath,
  conversationPath,
  ownAlarmIndexPath,
  recentlyDeletedAlarmPath,
  typingUsersPath,
  unseenMessagesOfAlarmPath,
  userRecentlyDeletedAlarmPath,
} from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import type { AlarmUpdates, Change, DatabaseUpdate } from './databaseUpdate.ts';
import { createFollowerAlerts, createUpdatesForParentAlarm } from './followers.ts';
import { fill, getParticipantIndexPaths } from './participantPlaces.ts';

function createUpdateForRemovingRecord(alarm: Alarm): DatabaseUpdate {
  if (!alarm.link) {
    return { [alarmPath(alarm.id)]: null };
  }
  // Followers still read the record, and through it learn that the alarm is gone.
  return {
    [alarmFieldPath(alarm.id, 'backups')]: null,
    [alarmFieldPath(alarm.id, 'groupId')]: null,
    [alarmLinkFieldPath(alarm.id, 'deletedByCreator')]: true,
  };
}

function createUpdateForLeavingLists(alarm: Alarm): DatabaseUpdate {
  return fill([ownAlarmIndexPath(alarm.creator, alarm.id), ...getParticipantIndexPaths(alarm)], null);
}

/** Removes an alarm outright, with its chat and its answers. */
export function createFirebaseObjectForDeleteAlarmCore(alarm: Alarm): AlarmUpdates {
  return {
    own: {
      ...createUpdateForRemovingRecord(alarm),
      ...createUpdateForLeavingLists(alarm),
      [conversationPath(alarm.id)]: null,
      [unseenMessagesOfAlarmPath(alarm.id)]: null,
      [typingUsersPath(alarm.id)]: null,
      [alarmActionsPath(alarm.id)]: null,
    },
    others: createUpdatesForParentAlarm(alarm, false),
  };
}

/** Moves an alarm to the recently deleted ones. */
export function createFirebaseObjectForRecentlyDeletedAlarm(
  alarm: Alarm,
  { time }: Pick<Change, 'time'>,
): AlarmUpdates {
  return {
    own: {
      [recentlyDeletedAlarmPath(alarm.id)]: { id: alarm.id, creator: alarm.creator, alarmDeletedTimestamp: time },
      [userRecentlyDeletedAlarmPath(alarm.creator, alarm.id)]: alarm.date,
      ...(alarm.link && { [alarmLinkFieldPath(alarm.id, 'deletedByCreator')]: true }),
      [alarmFieldPath(alarm.id, 'isDeleted')]: true,
      [alarmFieldPath(alarm.id, 'alarmDeletedTimestamp')]: time,
      ...createUpdateForLeavingLists(alarm),
    },
    others: createUpdatesForParentAlarm(alarm, false),
  };
}

/** Quick reminders go for good; every other alarm can be restored for a while. */
export function createFirebaseObjectForDeleteAlarm(alarm: Alarm, change: Pick<Change, 'time'>): AlarmUpdates {
  const { own, others } =
    alarm.creationMode === 'quickAlarm'
      ? createFirebaseObjectForDeleteAlarmCore(alarm)
      : createFirebaseObjectForRecentlyDeletedAlarm(alarm, change);
  return { own, others: [...others, ...createFollowerAlerts('subscribedAlarmDeleted', alarm)] };
}
