import {
  alarmActionsPath,
  alarmFieldPath,
  alarmLinkFieldPath,
  alarmPath,
  alarmSubscriberPath,
  conversationPath,
  ownAlarmIndexPath,
  recentlyDeletedAlarmPath,
  typingUsersPath,
  unseenMessagesOfAlarmPath,
  userAlertPath,
  userRecentlyDeletedAlarmPath,
} from '../paths.ts';
import { createPushKey } from '../pushKey.ts';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';
import { createParticipantIndexUpdate } from './participantPlaces.ts';

/** Takes the signed-in user from the followers of the alarm that this one was made from, if there is one. */
export function createUpdateForLeavingParentAlarm(alarm: Alarm, now = session.now()): DatabaseUpdate {
  const parentId = alarm.parentLink?.alarmId;
  const userId = session.userId();
  if (!parentId || !userId) {
    return {};
  }
  return {
    [alarmSubscriberPath(parentId, userId)]: null,
    [alarmFieldPath(parentId, 'lastUpdatedAt')]: now,
  };
}

function createUpdateForRemovingRecord(alarm: Alarm): DatabaseUpdate {
  if (alarm.link) {
    // Followers still read the record, and through it learn that the alarm is gone.
    return { [alarmFieldPath(alarm.id, 'backups')]: null, [alarmLinkFieldPath(alarm.id, 'deletedByCreator')]: true };
  }
  return { [alarmPath(alarm.id)]: null, ...createUpdateForLeavingParentAlarm(alarm) };
}

/** Adds to `update` what removes an alarm outright, and gives it back. */
export function createFirebaseObjectForDeleteAlarmCore(
  alarm: Alarm,
  update: DatabaseUpdate,
  removeConversation = true,
  removeActions = true,
  removeRecord = false,
): DatabaseUpdate {
  return Object.assign(
    update,
    removeRecord ? { [alarmPath(alarm.id)]: null } : createUpdateForRemovingRecord(alarm),
    { [ownAlarmIndexPath(alarm.creator, alarm.id)]: null },
    createParticipantIndexUpdate(alarm, null),
    removeConversation && {
      [conversationPath(alarm.id)]: null,
      [unseenMessagesOfAlarmPath(alarm.id)]: null,
      [typingUsersPath(alarm.id)]: null,
    },
    removeActions && { [alarmActionsPath(alarm.id)]: null },
  );
}

/** Adds to `update` what moves an alarm to the recently deleted ones, and gives it back. */
export function createFirebaseObjectForRecentlyDeletedAlarm(alarm: Alarm, update: DatabaseUpdate): DatabaseUpdate {
  const now = session.now();
  return Object.assign(
    update,
    {
      [recentlyDeletedAlarmPath(alarm.id)]: { id: alarm.id, creator: alarm.creator, alarmDeletedTimestamp: now },
      [userRecentlyDeletedAlarmPath(alarm.creator, alarm.id)]: alarm.date,
    },
    alarm.link
      ? { [alarmLinkFieldPath(alarm.id, 'deletedByCreator')]: true }
      : createUpdateForLeavingParentAlarm(alarm, now),
    {
      [ownAlarmIndexPath(alarm.creator, alarm.id)]: null,
      [alarmFieldPath(alarm.id, 'isDeleted')]: true,
      [alarmFieldPath(alarm.id, 'alarmDeletedTimestamp')]: now,
    },
    createParticipantIndexUpdate(alarm, null),
  );
}

/** Adds a notice for each follower of a shared alarm to `update`, and gives it back. */
export function addFollowerAlerts(
  type: 'subscribedAlarmEdited' | 'subscribedAlarmDeleted',
  alarm: Alarm,
  update: DatabaseUpdate,
): DatabaseUpdate {
  for (const [followerId, subscriberAlarmId] of Object.entries(alarm.link?.subscribers ?? {})) {
    const data = { subscriberAlarmId, alarmName: alarm.name, alarmCreatorName: alarm.creatorName };
    update[userAlertPath(followerId, createPushKey())] = JSON.stringify({ type, data });
  }
  return update;
}

export function addUserAlertsForDeleteAlarmToFirebaseUpdate(alarm: Alarm, update: DatabaseUpdate): DatabaseUpdate {
  return addFollowerAlerts('subscribedAlarmDeleted', alarm, update);
}

/** Quick reminders go for good; every other alarm can be restored for a while. */
export function createFirebaseObjectForDeleteAlarm(alarm: Alarm, update: DatabaseUpdate = {}): DatabaseUpdate {
  if (alarm.creationMode === 'quickAlarm') {
    createFirebaseObjectForDeleteAlarmCore(alarm, update);
  } else {
    createFirebaseObjectForRecentlyDeletedAlarm(alarm, update);
  }
  return addUserAlertsForDeleteAlarmToFirebaseUpdate(alarm, update);
}

export function createFirebaseObjectForDeleteAllAlarms(alarms: Alarm[]): DatabaseUpdate {
  const update: DatabaseUpdate = {};
  for (const alarm of alarms) {
    createFirebaseObjectForDeleteAlarm(alarm, update);
  }
  return update;
}
