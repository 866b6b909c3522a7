import { getPeople } from '../alarm/participants.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import { ringsAround } from '../rings/rings.ts';
import { session } from '../session.ts';
import { isAlarmEditedForSubscribers } from '../writes/followers.ts';
import { getPushesForStatus, tellFollowers, tellOfNewAlarm } from './alarmPushes.ts';
import { createPush, describeAlarm, describeNewTime } from './notificationInfo.ts';
import type { Push } from './push.ts';

const removedKeys = {
  Personal: 'RemovedAsBackupNotification',
  Group: 'RemovedAsParticipantNotification',
  Recipient: 'RemovedAsRecipientNotification',
} as const;

/** Phones that are closed ring by what they know: every change of somebody's rings is told, if need be without a text. */
function tellOfNewTime(
  edited: Alarm,
  previous: Alarm,
  { id, order, state }: AlarmParticipant,
  before?: AlarmParticipant,
): Push[] {
  const getNextRing = (alarm: Alarm) => ringsAround(alarm, id, session.now()).next?.date;
  const hasChanged = (...fields: (keyof Alarm)[]) =>
    fields.some((name) => (edited[name] ?? 0) !== (previous[name] ?? 0));
  const isNewTime = getNextRing(edited) !== getNextRing(previous) || hasChanged('repeatType', 'repeat');
  const isSwitched = (state === 'inactive') !== (before?.state === 'inactive'); // a member whom the alarm alerts, or not
  if (!isNewTime && !isSwitched && !hasChanged('endDate', 'creatorTimezone', 'status')) {
    return [];
  }
  const data = describeNewTime(edited, order, previous, before?.order);
  const isWorthAText = isNewTime && !isSwitched && data.previousAlarmDate !== data.newAlarmDate;
  return [createPush(id, isWorthAText ? 'AlarmTimeChangedNotification' : 'AlarmRingsChangedNotification', data)];
}

function tellOfNewTexts(edited: Alarm, previous: Alarm, { id }: AlarmParticipant): Push[] {
  const { alarmName: newAlarmName, ...data } = describeAlarm(edited);
  return [
    ...(edited.name === previous.name
      ? []
      : [createPush(id, 'AlarmNameChangedNotification', { ...data, newAlarmName, prevAlarmName: previous.name })]),
    ...((edited.notes ?? '') === (previous.notes ?? '')
      ? []
      : [createPush(id, 'AlarmNotesChangedNotification', describeAlarm(edited))]),
  ];
}

/** `previous` is the alarm as the participants' phones know it. */
export function getPushesForEditAlarm(edited: Alarm, previous: Alarm): Push[] {
  if (!edited.status) {
    // Its last ring passed before it could be sent: phones that still ring at the old time must stop.
    return previous.status ? getPushesForStatus(previous, false) : [];
  }
  const before = new Map(getPeople(previous).map((participant) => [participant.id, participant]));
  const people = getPeople(edited);
  const isNewGroup = edited.backupGroup && !previous.backupGroup;
  const added = isNewGroup ? people : people.filter(({ id }) => !before.has(id));
  const removed = [...before.keys()].filter((uid) => people.every(({ id }) => id !== uid));
  const kept = people.filter(({ id }) => before.has(id));
  const { id: alarmId, creatorName: alarmCreatorName } = edited;
  return [
    ...tellOfNewAlarm(edited, added),
    ...removed.map((uid) =>
      createPush(uid, removedKeys[edited.type], { alarmId, alarmCreatorName, alarmName: previous.name }),
    ),
    ...kept.flatMap((participant) => [
      ...tellOfNewTime(edited, previous, participant, before.get(participant.id)),
      ...tellOfNewTexts(edited, previous, participant),
    ]),
    ...(isAlarmEditedForSubscribers(previous, edited)
      ? tellFollowers(previous, 'SubscribedAlarmEditedNotification')
      : []),
  ];
}
