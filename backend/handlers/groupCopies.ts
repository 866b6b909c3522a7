import type { GroupMember, StoredGroup } from '../../src/model/records/group.ts';

export type GroupPerson = Omit<GroupMember, 'order'>;

/**
 * A member's own copy of a group. Its orders say in which turn the member's alarms alert the others, so the member comes
 * last.
 */
export function copyGroupFor(owner: string, group: Omit<StoredGroup, 'members'>, people: GroupPerson[]): StoredGroup {
  const inOrder = [...people.filter(({ id }) => id !== owner), ...people.filter(({ id }) => id === owner)];
  const members = inOrder.map((person, index) => [person.id, { ...person, order: index + 1 }]);
  return { ...group, members: Object.fromEntries(members) };
}
