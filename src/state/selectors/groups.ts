import { getObjectWithId } from '../../core/Utils.ts';
import type { AlarmGroup } from '../../model/records/alarm.ts';
import type { Group, GroupMember } from '../../model/records/group.ts';
import type { RootState } from '../rootReducer.ts';
import { createSelector } from './createSelector.ts';
import { userIdSelector } from './alarms/moment.ts';
import { NO_RECORD, type NoRecord } from './noRecord.ts';
import { peopleSelector, resolveContactName, type Named } from './people.ts';
import { rememberForEach } from './rememberForEach.ts';
import { sortByName } from './sortByName.ts';

/** A group whose members carry the names that the user knows them by. */
export type NamedGroup = Omit<Group, 'members'> & { members: Named<GroupMember>[] };

export const groupsSelector = (state: RootState) => state.groups.groups;

/** What the group of an alarm is called by now; the alarm keeps the name that it was made with. */
export const groupNameSelector = (
  { groups }: RootState,
  group: Pick<AlarmGroup, 'id' | 'name'> | null,
): string | undefined => (group ? (getObjectWithId(groups.groups, group.id) ?? group).name : undefined);

const withMembers = rememberForEach((group: Group, ...members: Named<GroupMember>[]): NamedGroup => ({
  ...group,
  members,
}));

export const groupListSelector = createSelector([groupsSelector, peopleSelector], (groups, people) =>
  groups.map((group) => withMembers(group, ...group.members.map((member) => resolveContactName(member, people)))),
);

export const sortedGroupListSelector = createSelector([groupListSelector], sortByName);

const withoutMember = rememberForEach((group: NamedGroup, userId: string | undefined): NamedGroup => ({
  ...group,
  members: group.members.filter(({ id }) => id !== userId),
}));

/** The groups that can take part in an alarm: those the user is in, without the user. */
export const sortedGroupListSelectorForAlarmParticipant = createSelector(
  [sortedGroupListSelector, userIdSelector],
  (groups, userId) =>
    groups.filter(({ isRemovedGroup }) => !isRemovedGroup).map((group) => withoutMember(group, userId)),
);

export const makeGroupSelector = () =>
  createSelector(
    [groupListSelector, (_state, { groupId }: { groupId: string }) => groupId],
    (groups, groupId): NamedGroup | NoRecord => getObjectWithId(groups, groupId) ?? NO_RECORD,
  );

export const makeCommonGroupsWithContactSelector = () =>
  createSelector(
    [groupListSelector, (_state, { contactId }: { contactId: string }) => contactId],
    (groups, contactId) => ({
      groupsInCommon: groups.filter(({ members }) => members.some(({ id }) => id === contactId)),
    }),
  );
