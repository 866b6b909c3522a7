import { alarmFieldPath, alarmSubscriberPath, userAlertPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import { isSameWhenStored } from '../records/compare.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import type { DatabaseUpdate } from './databaseUpdate.ts';

/** What a follower's alarm takes over. It has its own people, its own sound and its own history. */
function pickWhatIsFollowed(alarm: Alarm): object {
  const { name, notes, alarmPhotoUrl, cascadingAlarmInterval } = alarm;
  const { date, repeatType, repeat, endDate, creatorTimezone } = alarm;
  return {
    ...{ name, notes, alarmPhotoUrl, cascadingAlarmInterval, repeatType, repeat, endDate, creatorTimezone },
    // An edit may store another beginning of an alarm that rings as before.
    ring: repeatType ? getOccurrenceAfter(alarm, session.now()) : date,
  };
}

export function isAlarmEditedForSubscribers(previous: Alarm, edited: Alarm): boolean {
  return !isSameWhenStored(pickWhatIsFollowed(previous), pickWhatIsFollowed(edited));
}

/** A notice for each follower of a shared alarm, under the alarm's id: through it the rules know who may leave it. */
export function createFollowerAlerts(
  type: 'subscribedAlarmEdited' | 'subscribedAlarmDeleted',
  alarm: Alarm,
): DatabaseUpdate[] {
  return Object.entries(alarm.link?.subscribers ?? {}).map(([followerId, subscriberAlarmId]) => {
    const data = { subscriberAlarmId, alarmName: alarm.name, alarmCreatorName: alarm.creatorName };
    return { [userAlertPath(followerId, alarm.id)]: JSON.stringify({ type, data }) };
  });
}

/** Puts the alarm's creator among the followers of the alarm that this one was made from, or takes the creator out. */
export function createUpdatesForParentAlarm(alarm: Alarm, isFollowing: boolean): DatabaseUpdate[] {
  const parentId = alarm.parentLink?.alarmId;
  if (!parentId) {
    return [];
  }
  return [
    {
      [alarmSubscriberPath(parentId, alarm.creator)]: isFollowing ? alarm.id : null,
      [alarmFieldPath(parentId, 'lastUpdatedAt')]: session.sharedNow(),
    },
  ];
}
