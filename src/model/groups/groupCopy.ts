import type { GroupMember, StoredGroup } from '../records/group.ts';
import { isActive } from './memberOrder.ts';

/*
 * A member's own copy of a group after the group has changed. Its orders say in which turn the owner's alarms alert the
 * others: active members first, then the inactive ones, the owner last.
 */

export type GroupPerson = Omit<GroupMember, 'order'>;

function numberCopy(owner: string, members: readonly GroupPerson[]): Record<string, GroupMember> {
  const others = members.filter(({ id }) => id !== owner);
  const inTurn = [
    ...others.filter(isActive),
    ...others.filter((member) => !isActive(member)),
    ...members.filter(({ id }) => id === owner),
  ];
  return Object.fromEntries(inTurn.map((member, index) => [member.id, { ...member, order: index + 1 }]));
}

/** What somebody gets who has just come into a group. */
export const copyGroupFor = (
  owner: string,
  group: Omit<StoredGroup, 'members'>,
  people: readonly GroupPerson[],
): StoredGroup => ({ ...group, members: numberCopy(owner, people) });

const listInTurn = ({ members = {} }: StoredGroup): GroupMember[] =>
  Object.values(members).sort((a, b) => a.order - b.order);

/** Who is there already stays as the owner has them. */
export function withMembers(owner: string, copy: StoredGroup, added: readonly GroupPerson[]): StoredGroup {
  const present = listInTurn(copy);
  const missing = added.filter(({ id }) => !present.some((member) => member.id === id));
  return { ...copy, members: numberCopy(owner, [...present, ...missing]) };
}

/** Without a member, and with somebody else as admin if that was the last one. */
export function withoutMember(owner: string, copy: StoredGroup, memberId: string, newAdmin?: string): StoredGroup {
  const rest = listInTurn(copy).filter(({ id }) => id !== memberId);
  const promoted = rest.map((member): GroupPerson => (member.id === newAdmin ? { ...member, role: 'admin' } : member));
  return { ...copy, members: numberCopy(owner, promoted) };
}

/** Who leads the group once the leaver, its last admin, has gone: the first in the leaver's order. */
export function findNewAdmin(leaversCopy: StoredGroup, leaver: string): string | undefined {
  const rest = listInTurn(leaversCopy).filter(({ id }) => id !== leaver);
  return rest.some(({ role }) => role === 'admin') ? undefined : rest[0]?.id;
}

/** The people of a group as somebody new gets to know them: nobody is left out yet. */
export function listPeople(copy: StoredGroup): GroupPerson[] {
  return listInTurn(copy).map(({ order: _order, state: _state, ...person }) => person);
}
