import { getAlarmParticipants } from '../../model/alarm/participants.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import type { Group } from '../../model/records/group.ts';
import { createSelector } from './createSelector.ts';
import { groupsSelector } from './groups.ts';
import { isStranger, peopleSelector } from './people.ts';
import { rememberForEach } from './rememberForEach.ts';
import { ownAlarmsSelector, participantAlarmsSelector } from './alarms/storedAlarms.ts';

const getMemberIds = rememberForEach((group: Group) => group.members.map(({ id }) => id));

const getPeopleIds = rememberForEach(({ creator, type, backupGroup, backupContacts, recipient }: Alarm) => [
  creator,
  ...getAlarmParticipants(type, backupGroup, backupContacts, recipient).map(({ id }) => id),
]);

/**
 * Ids of all who share a group or an alarm with the user, and of whom the phone knows only the name stored there. The
 * backend has to connect them with the user. Ask only once contacts and connections are loaded: before, all are here.
 */
export const missingConnectionIdsSelector = createSelector(
  [groupsSelector, ownAlarmsSelector, participantAlarmsSelector, peopleSelector],
  (groups, ownAlarms, participantAlarms, people) => {
    const ids = new Set([
      ...groups.flatMap((group) => getMemberIds(group)),
      ...[...ownAlarms, ...participantAlarms].flatMap((alarm) => getPeopleIds(alarm)),
    ]);
    return [...ids].filter((id) => id && isStranger(id, people));
  },
);
