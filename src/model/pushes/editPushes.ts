import { getActivePeople, getPeople } from '../alarm/participants.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import { getWholeOccurrenceAfter } from '../rings/beginning.ts';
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
  { id, order }: AlarmParticipant,
  before?: AlarmParticipant,
): Push[] {
  const now = session.sharedNow();
  const getNextRing = (alarm: Alarm) => ringsAround(alarm, id, now).next?.date;
  // Of an alarm that was off nobody waits for the rest of an occurrence that has begun.
  const firstDate = previous.status ? previous.date : (getWholeOccurrenceAfter(previous, now) ?? previous.date);
  const hasChanged = (...fields: (keyof Alarm)[]) =>
    fields.some((name) => (edited[name] ?? 0) !== (previous[name] ?? 0));
  const isNewTime =
    getNextRing(edited) !== getNextRing({ ...previous, date: firstDate }) || hasChanged('repeatType', 'repeat');
  if (!isNewTime && !hasChanged('endDate', 'creatorTimezone', 'status')) {
    return [];
  }
  const data = describeNewTime(edited, order, previous, before?.order);
  const isWorthAText = isNewTime && data.previousAlarmDate !== data.newAlarmDate;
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

/** A member whom the alarm does not alert hears nothing of it. Whoever is left out or taken in finds it gone, or there. */
function tellOfChange(
  edited: Alarm,
  previous: Alarm,
  participant: AlarmParticipant,
  before?: AlarmParticipant,
): Push[] {
  const { id, order, state } = participant;
  const isLeftOut = state === 'inactive';
  if (isLeftOut !== (before?.state === 'inactive')) {
    const data = describeNewTime(edited, order, previous, before?.order);
    return [createPush(id, 'AlarmRingsChangedNotification', data)];
  }
  return isLeftOut
    ? []
    : [...tellOfNewTime(edited, previous, participant, before), ...tellOfNewTexts(edited, previous, participant)];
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
  const added = getActivePeople(edited).filter(({ id }) => isNewGroup || !before.has(id));
  const removed = getActivePeople(previous).filter((one) => people.every(({ id }) => id !== one.id));
  const kept = people.filter(({ id }) => before.has(id));
  const { id: alarmId, creatorName: alarmCreatorName } = edited;
  return [
    ...tellOfNewAlarm(edited, added),
    ...removed.map(({ id }) =>
      createPush(id, removedKeys[edited.type], { alarmId, alarmCreatorName, alarmName: previous.name }),
    ),
    ...kept.flatMap((participant) => tellOfChange(edited, previous, participant, before.get(participant.id))),
    ...(isAlarmEditedForSubscribers(previous, edited)
      ? tellFollowers(previous, 'SubscribedAlarmEditedNotification')
      : []),
  ];
}
