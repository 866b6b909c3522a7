import type { Database } from 'firebase-admin/database';
import { ADMIN_ROLE } from '../../../src/core/constants/alarm.ts';
import { cut } from '../../../src/core/texts/StringUtils.ts';
import { hasVisibleText } from '../../../src/core/texts/visibleText.ts';
import { copyGroupFor, type GroupPerson } from '../../../src/model/groups/groupCopy.ts';
import { isKey, userGroupPath, userPath } from '../../../src/model/paths.ts';
import { clock } from '../../clock.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { groupCreatorPath, invitersPath } from '../account/accounts.ts';
import { countForDay } from '../dailyLimit.ts';
import { readOwnName, tellOfGroup } from './groupNotices.ts';
import { failure, idOf, malformed, success, type Operation, type Reply } from '../operation.ts';
import { formatNumber } from '../account/phoneNumber.ts';
import { hasBlocked } from '../messages/pushes.ts';
import { inTurns, read } from '../read.ts';

const LONGEST_TEXT = 1000;
const GROUPS_OF_A_CREATOR_A_DAY = 50;
/** As many as can be made known to one another. */
export const MOST_MEMBERS = 200;

export const textOf = (value: unknown): string => (typeof value === 'string' ? cut(value, LONGEST_TEXT) : '');

/** As others in a group get to know somebody. */
export async function describePerson(db: Database, uid: string): Promise<GroupPerson> {
  const user = await read(db, userPath(uid));
  const { name, mobileNumber, countryCode } = isBranch(user) ? user : {};
  const number = mobileNumber ? formatNumber(`${String(countryCode)}${String(mobileNumber)}`) : '';
  return { id: uid, name: textOf(name), mobileNumber: number };
}

/** As the caller knows them. Nothing when somebody has no usable id. */
export function readMembers(members: unknown): GroupPerson[] | null {
  // Lists arrive as such, or as records by index.
  const list = Array.isArray(members) ? members : isBranch(members) ? Object.values(members) : [];
  const people = new Map<string, GroupPerson>();
  for (const member of list) {
    if (!isBranch(member) || !isKey(member.id)) return null;
    const { id, name, mobileNumber } = member;
    people.set(id, { id, name: textOf(name), mobileNumber: textOf(mobileNumber) });
  }
  return [...people.values()];
}

/** There is such a user, or will be once an invited number is proven. */
const isSomebody = async (db: Database, uid: string): Promise<boolean> =>
  (await read(db, userPath(uid))) !== null || (await read(db, invitersPath(uid))) !== null;

/** Names the first of them who cannot be brought into a group, or not by this user, whom they have blocked. */
export async function refuseMembers(
  services: Services,
  members: GroupPerson[],
  uid: string,
): Promise<Reply | undefined> {
  const refusals = await inTurns(members, async ({ id, name }): Promise<Reply | undefined> => {
    if (!(await isSomebody(services.db, id))) return failure('NOT_ALLOWED', 'noLongerUsesQuorel', { name });
    return (await hasBlocked(services, id, uid)) ? failure('NOT_ALLOWED', 'cannotJoinGroup', { name }) : undefined;
  });
  return refusals.find((refusal) => refusal !== undefined);
}

/** Gives a copy of a new group to everybody in it. Sent again after a lost answer it changes nothing. */
export const addGroup: Operation = {
  async run(data, { uid }, services) {
    const { db } = services;
    const id = idOf(data.groupId);
    const name = textOf(data.name).trim();
    const members = readMembers(data.members)?.filter((member) => member.id !== uid);
    if (!id || !hasVisibleText(name) || !members) return malformed();
    if (members.length === 0 || members.length > MOST_MEMBERS) return malformed();
    const creator = await read(db, groupCreatorPath(id));
    if (creator !== null) {
      return creator === uid ? success() : failure('NOT_ALLOWED', 'There is such a group already.');
    }
    const refusal = await refuseMembers(services, members, uid);
    if (refusal) return refusal;

    if (!(await countForDay(db, `groupsMadeBy/${uid}`, GROUPS_OF_A_CREATOR_A_DAY))) {
      return failure('TOO_MANY_GROUPS', 'enoughForToday');
    }

    const admin: GroupPerson = { ...(await describePerson(db, uid)), role: ADMIN_ROLE };
    const people = [admin, ...members];
    const group = { id, name, creator: uid, lastUpdatedAt: clock.now() };
    const copyFor = (owner: string) => ({ [userGroupPath(owner, id)]: copyGroupFor(owner, group, people) });
    // One by one, since many large copies at once would hold up everybody. The creator's comes last, so that a request
    // that broke off is carried out when it comes again.
    for (const member of members) await db.ref().update(copyFor(member.id));
    await db.ref().update({ ...copyFor(uid), [groupCreatorPath(id)]: uid });
    const names = new Map(
      await inTurns(members, async (member) => [member.id, await readOwnName(db, member)] as const),
    );
    await tellOfGroup(services, { groupId: id, sender: uid }, [...names.keys()], (receiver) => ({
      type: 'memberAddedToGroup',
      data: { name, members: [names.get(receiver) ?? ''], impactedAlarms: [] },
    }));
    return success();
  },
};
