import { createPushKey } from '../pushKey.ts';
import type { GroupMember } from '../records/group.ts';

/** A group as it is asked for. Its creator is not among the members. */
export type NewGroup = {
  groupId: string;
  name: string;
  members: Pick<GroupMember, 'id' | 'name' | 'mobileNumber'>[];
};

const describe = ({ name, members }: Omit<NewGroup, 'groupId'>) => [name, ...members.map(({ id }) => id)].join('/');

/**
 * `sent`: what the form asked for before. Asked for again unchanged it is the same group, of which the backend makes one
 * even if its first answer was lost; a changed form makes a new one, or its changes would be lost.
 */
export function createNewGroup(name: string, members: NewGroup['members'], sent?: NewGroup): NewGroup {
  const group = {
    name: name.trim(),
    members: members.map(({ id, name: memberName, mobileNumber }) => ({ id, name: memberName, mobileNumber })),
  };
  return sent && describe(sent) === describe(group) ? sent : { ...group, groupId: createPushKey() };
}
