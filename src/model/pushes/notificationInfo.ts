import { ACCEPT_ALARM, AlarmCreationModes, REJECT_ALARM } from '../../core/constants/alarm.ts';
import { NotificationTypes } from '../../core/constants/notification.ts';
import type { Alarm } from '../records/alarm.ts';
import { getParticipantAlarmDate } from '../rings/distances.ts';
import { session } from '../session.ts';
import { pushTypes, type Push, type PushKey } from './push.ts';

/* What pushes about an alarm bring along. The order is the receiver's place among those who ring one after another. */

type Data = Omit<Push['userInfo'], 'type'>;

/** Whoever is invited can answer at once, but for an instant alarm, which rings already. */
const BUTTONS = { actionKeys: JSON.stringify([ACCEPT_ALARM, REJECT_ALARM]) };

export function createPush(uid: string, notificationKey: PushKey, data: Data): Push {
  const type = pushTypes[notificationKey];
  const isInvitation =
    type === NotificationTypes.BACKUP_ALARM_ADDED && data.alarmCreationMode !== AlarmCreationModes.INSTANT_ALARM;
  return { uid, notificationKey, userInfo: { type, ...data, ...(isInvitation && BUTTONS) } };
}

export function describeAlarm({ id, type, name, creatorName }: Alarm): Data {
  return { alarmId: id, alarmType: type, alarmName: name, alarmCreatorName: creatorName };
}

/** For what the signed-in user says to others in an alarm. */
export function describeWithSender({ id, name }: Alarm): Data {
  return { alarmId: id, alarmName: name, participantName: session.settings().username };
}

function getOwnDate(alarm: Alarm, order: number | undefined): string {
  return String(getParticipantAlarmDate(alarm, order));
}

/** For an alarm that was enabled, disabled or deleted. */
export function describeAlarmWithDate(alarm: Alarm, order: number | undefined): Data {
  return { ...describeAlarm(alarm), alarmDate: getOwnDate(alarm, order) };
}

export function describeAddedAlarm(alarm: Alarm, order: number | undefined): Data {
  return { ...describeAlarmWithDate(alarm, order), alarmCreationMode: alarm.creationMode ?? 'normalAlarm' };
}

export function describeNewTime(
  edited: Alarm,
  order: number | undefined,
  previous: Alarm,
  previousOrder?: number,
): Data {
  return {
    ...describeAlarm(edited),
    previousAlarmDate: getOwnDate(previous, previousOrder),
    newAlarmDate: getOwnDate(edited, order),
  };
}
