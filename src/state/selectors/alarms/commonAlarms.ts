import { ParticipantStates } from '../../../core/constants/alarm.ts';
import { getAlarmParticipants } from '../../../model/alarm/participants.ts';
import type { Alarm } from '../../../model/records/alarm.ts';
import type { RootState } from '../../rootReducer.ts';
import { createSelector } from '../createSelector.ts';
import { getCurrentAlarm } from './currentAlarm.ts';
import { listOwnAlarm, listParticipantAlarm } from './listedAlarm.ts';
import { momentSelector } from './moment.ts';
import { ownAlarmsSelector, participantAlarmsSelector } from './storedAlarms.ts';

/** Others' alarms that are on and not over. */
const currentParticipantAlarmsSelector = createSelector([participantAlarmsSelector, momentSelector], (alarms, moment) =>
  alarms.map(listParticipantAlarm).filter((alarm) => alarm.status !== false && !getCurrentAlarm(alarm, moment).isOver),
);

function isActiveParticipant({ type, backupGroup, backupContacts, recipient }: Alarm, contactId: string): boolean {
  const participants = getAlarmParticipants(type, backupGroup, backupContacts, recipient);
  return participants.some(({ id, state }) => id === contactId && state !== ParticipantStates.INACTIVE);
}

const makeAlarmsWithContactSelector = () =>
  createSelector(
    [
      ownAlarmsSelector,
      currentParticipantAlarmsSelector,
      (_state: RootState, { contactId }: { contactId: string }) => contactId,
    ],
    (ownAlarms, participantAlarms, contactId) => [
      ...ownAlarms.filter((alarm) => isActiveParticipant(alarm, contactId)).map(listOwnAlarm),
      ...participantAlarms.filter(({ creator }) => creator === contactId),
    ],
  );

/** The user's alarms in which a contact takes part, and that contact's alarms in which the user does. */
export const makeCommonAlarmsWithContactSelector = () =>
  createSelector([makeAlarmsWithContactSelector()], (alarmsInCommon) => ({ alarmsInCommon }));

const makeAlarmsOfGroupSelector = () =>
  createSelector(
    [
      ownAlarmsSelector,
      currentParticipantAlarmsSelector,
      (_state: RootState, { groupId }: { groupId: string }) => groupId,
    ],
    (ownAlarms, participantAlarms, groupId) => {
      const isOfGroup = ({ backupGroup }: Alarm) => backupGroup?.id === groupId;
      const isActive = ({ state }: Alarm) => state !== ParticipantStates.INACTIVE;
      return [
        ...ownAlarms.filter(isOfGroup).map(listOwnAlarm),
        ...participantAlarms.filter((alarm) => isOfGroup(alarm) && isActive(alarm)),
      ];
    },
  );

export const makeCommonAlarmsWithGroupSelector = () =>
  createSelector([makeAlarmsOfGroupSelector()], (groupAlarms) => ({ groupAlarms }));
