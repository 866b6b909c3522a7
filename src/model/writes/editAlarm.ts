import { createAlarmObject } from '../alarm/storedForm.ts';
import { alarmActionsPath, alarmFieldPath, alarmPath, alarmStatusChangePath, takenOutPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import type { AlarmUpdates, Change, DatabaseUpdate } from './databaseUpdate.ts';
import { createDifference } from './difference.ts';
import { createFollowerAlerts, createUpdatesForParentAlarm, isAlarmEditedForSubscribers } from './followers.ts';
import { hasAlarmPreviousOccurrencesChanged, mergeEdit } from './mergeEdit.ts';
import { createIndexUpdates, fill, getParticipantIndexPaths } from './participantPlaces.ts';

function createUpdateForLeavingParticipants(alarm: Alarm, earlier: Alarm[]): DatabaseUpdate {
  const present = getParticipantIndexPaths(alarm);
  return fill(
    earlier.flatMap(getParticipantIndexPaths).filter((path) => !present.includes(path)),
    null,
  );
}

/** Its link leads nobody back in whom the creator has taken out. Into a group nobody comes back alone anyway. */
function createUpdateForClosingLink({ id, joinLink, backupContacts }: Alarm, earlier: Alarm[]): DatabaseUpdate {
  const present = backupContacts.map((contact) => contact.id);
  const before = earlier.flatMap((alarm) => alarm.backupContacts.map((contact) => contact.id));
  const gone = before.filter((uid) => !present.includes(uid));
  return joinLink ? Object.fromEntries(gone.map((uid) => [takenOutPath(id, uid), true])) : {};
}

/**
 * Writes what the user changed, and nothing else: `previous` is the alarm that the user had before the edit, `current`
 * the one that the backend holds now, which may be a day later.
 */
export function createFirebaseObjectForEditAlarm(
  edited: Alarm,
  previous: Alarm,
  current: Alarm,
  removeSubscription: boolean,
  { time, key }: Change,
): AlarmUpdates {
  const merged = mergeEdit(edited, previous, current, time);
  const alarm = removeSubscription ? { ...merged, parentLink: null } : merged;
  const index = createIndexUpdates(alarm);
  const isSwitchedOn = edited.status && alarm.status && !(previous.status && current.status);
  return {
    own: {
      ...createDifference(alarmPath(alarm.id), createAlarmObject(current), createAlarmObject(alarm)),
      [alarmFieldPath(alarm.id, 'groupId')]: alarm.backupGroup?.id ?? null, // older records lack it
      [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.sharedNow(),
      // Also where it seems the same: an answer to the old time may switch the alarm off at this moment.
      ...(alarm.date !== current.date && { [alarmFieldPath(alarm.id, 'status')]: alarm.status }),
      ...createUpdateForLeavingParticipants(alarm, [previous, current]),
      ...createUpdateForClosingLink(alarm, [previous, current]),
      ...index.own,
      ...(hasAlarmPreviousOccurrencesChanged(current, alarm, time) && { [alarmActionsPath(alarm.id)]: null }),
    },
    others: [
      ...index.others,
      ...(isSwitchedOn ? [{ [alarmStatusChangePath(alarm.id, key)]: { timestamp: time, status: true } }] : []),
      ...(removeSubscription ? createUpdatesForParentAlarm(previous, false) : []),
      ...(isAlarmEditedForSubscribers(previous, edited)
        ? createFollowerAlerts('subscribedAlarmEdited', { ...previous, link: current.link })
        : []),
    ],
  };
}
