import { ParticipantStates } from '../../../core/constants/alarm.ts';
import { getObjectWithId } from '../../../core/Utils.ts';
import { changeParticipants } from '../../../model/alarm/participants.ts';
import type { Alarm, AlarmParticipant } from '../../../model/records/alarm.ts';
import type { Group } from '../../../model/records/group.ts';
import type { RootState } from '../../rootReducer.ts';
import { createSelector } from '../createSelector.ts';
import { rememberForEach } from '../rememberForEach.ts';

export const ownAlarmsSelector = (state: RootState) => state.alarms.alarms;

/** Alarms of others in which the user takes part. */
export const participantAlarmsSelector = (state: RootState) => state.backupAlarms.alarms;

const leaveOutFormerMembers = rememberForEach((alarm: Alarm, { members }: Group): Alarm => {
  const isPresent = ({ id }: AlarmParticipant) => getObjectWithId(members, id) !== undefined;
  return changeParticipants(alarm, (one) => (isPresent(one) ? one : { ...one, state: ParticipantStates.INACTIVE }));
});

/** The phone does not hear who has left a deleted alarm by leaving its group. */
export const deletedAlarmsSelector = createSelector(
  [(state) => state.alarms.recentlyDeletedAlarms, (state) => state.groups.groups],
  (alarms, groups) =>
    alarms.map((alarm) => {
      const group = getObjectWithId(groups, alarm.backupGroup?.id);
      return group ? leaveOutFormerMembers(alarm, group) : alarm;
    }),
);
