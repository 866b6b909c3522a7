import {
  alarmFieldPath,
  alarmLinkFieldPath,
  alarmStatusChangePath,
  recentlyDeletedAlarmPath,
  userRecentlyDeletedAlarmPath,
} from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import type { AlarmAcknowledgements } from '../records/alarmActions.ts';
import { session } from '../session.ts';
import { createUpdatesForClearingAnswersAhead } from './alarmStatus.ts';
import type { AlarmUpdates, Change } from './databaseUpdate.ts';
import { createUpdatesForParentAlarm } from './followers.ts';
import { createIndexUpdates } from './participantPlaces.ts';

/**
 * Brings a deleted alarm back at the date that `alarm` has, switched on unless `isOver`. If it was off, answers given in
 * advance must not keep it silent.
 */
export function createFirebaseObjectForRestoreAlarm(
  alarm: Alarm,
  answers: AlarmAcknowledgements | undefined,
  { time, key }: Change,
  isOver = false,
): AlarmUpdates {
  const { id, creator, date, dateString = null, firstAlarmDate = null, endDate = 0, status, link } = alarm;
  const index = createIndexUpdates(alarm);
  return {
    own: {
      [alarmFieldPath(id, 'date')]: date,
      [alarmFieldPath(id, 'dateString')]: dateString,
      [alarmFieldPath(id, 'firstAlarmDate')]: firstAlarmDate,
      [alarmFieldPath(id, 'endDate')]: endDate,
      [alarmFieldPath(id, 'status')]: !isOver,
      [alarmFieldPath(id, 'isDeleted')]: null,
      [alarmFieldPath(id, 'alarmDeletedTimestamp')]: null,
      [alarmFieldPath(id, 'lastUpdatedAt')]: session.sharedNow(),
      [recentlyDeletedAlarmPath(id)]: null,
      [userRecentlyDeletedAlarmPath(creator, id)]: null,
      ...(link && { [alarmLinkFieldPath(id, 'deletedByCreator')]: null }),
      ...index.own,
    },
    others: [
      ...index.others,
      ...(status || isOver
        ? []
        : [
            { [alarmStatusChangePath(id, key)]: { timestamp: time, status: true } },
            ...createUpdatesForClearingAnswersAhead(alarm, answers, time),
          ]),
      ...createUpdatesForParentAlarm(alarm, true),
    ],
  };
}
