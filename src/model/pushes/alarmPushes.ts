import { REJECT_ALARM } from '../../core/constants/alarm.ts';
import { getActivePeople } from '../alarm/participants.ts';
import { isAlarmDeleted } from '../alarm/status.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import { getPassedTime } from '../time/sharedTime.ts';
import { hasRingAfter } from '../writes/newTime.ts';
import { createPush, describeAddedAlarm, describeAlarmWithDate } from './notificationInfo.ts';
import type { Push } from './push.ts';

const addedKeys = {
  Personal: 'AddedAsBackupNotification',
  Group: 'AddedAsParticipantNotification',
  Recipient: 'AddedAsRecipientNotification',
} as const;

export function tellOfNewAlarm(alarm: Alarm, participants: AlarmParticipant[]): Push[] {
  return participants.map(({ id, order }) => createPush(id, addedKeys[alarm.type], describeAddedAlarm(alarm, order)));
}

export function tellFollowers(
  alarm: Alarm,
  notificationKey: 'SubscribedAlarmEditedNotification' | 'SubscribedAlarmDeletedNotification',
): Push[] {
  const { name, creatorName, link } = alarm;
  return Object.entries(link?.subscribers ?? {}).map(([uid, subscriberAlarmId]) =>
    createPush(uid, notificationKey, { subscriberAlarmId, alarmName: name, alarmCreatorName: creatorName }),
  );
}

/** The user has a copy of a shared alarm. Whoever has deleted that one has no use for followers. */
export function tellOfFollower({ parentLink, creatorName }: Alarm, shared: Alarm | undefined): Push[] {
  return parentLink && shared && !isAlarmDeleted(shared)
    ? [
        createPush(shared.creator, 'AlarmSubscribedNotification', {
          alarmId: shared.id,
          alarmName: shared.name,
          subscriberName: creatorName,
        }),
      ]
    : [];
}

export function getPeopleWhoTakePart(alarm: Alarm): AlarmParticipant[] {
  return getActivePeople(alarm).filter(({ responseStatus }) => responseStatus !== REJECT_ALARM);
}

/** Nobody hears of an alarm that is off. */
export function getPushesForNewAlarm(alarm: Alarm): Push[] {
  return alarm.status ? tellOfNewAlarm(alarm, getActivePeople(alarm)) : [];
}

export function getPushesForRestoreAlarm(alarm: Alarm): Push[] {
  return tellOfNewAlarm(alarm, getPeopleWhoTakePart(alarm));
}

/** The alarm was switched on or off. */
export function getPushesForStatus(alarm: Alarm, status: boolean): Push[] {
  const key = status ? 'ParticipantAlarmEnabled' : 'ParticipantAlarmDisabled';
  return getPeopleWhoTakePart(alarm).map(({ id, order }) => createPush(id, key, describeAlarmWithDate(alarm, order)));
}

/** Of many alarms deleted at once, only those that would still ring are worth a message. */
export function getPushesForDeleteAlarm(alarm: Alarm, isOneOfMany = false): Push[] {
  if (isOneOfMany && !hasRingAfter(alarm, getPassedTime())) {
    return [];
  }
  const participants = alarm.status ? getPeopleWhoTakePart(alarm) : [];
  return [
    ...participants.map(({ id, order }) =>
      createPush(id, 'ParticipantAlarmDeleted', describeAlarmWithDate(alarm, order)),
    ),
    ...tellFollowers(alarm, 'SubscribedAlarmDeletedNotification'),
  ];
}
