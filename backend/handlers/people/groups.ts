/** What members change about their groups. */
import type { Database } from 'firebase-admin/database';
import { ADMIN_ROLE } from '../../../src/core/constants/alarm.ts';
import { hasVisibleText } from '../../../src/core/texts/visibleText.ts';
import { readGroup } from '../../../src/model/checks/group.ts';
import {
  copyGroupFor,
  findNewAdmin,
  listPeople,
  withMembers,
  withoutMember,
  type GroupPerson,
} from '../../../src/model/groups/groupCopy.ts';
import { groupAlarmsIndexPath, removedFromGroupPath, userGroupPath } from '../../../src/model/paths.ts';
import type { StoredGroup } from '../../../src/model/records/group.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import { createDifference } from '../../../src/model/writes/difference.ts';
import { clock } from '../../clock.ts';
import type { Services } from '../../services.ts';
import { thrownOutPath } from '../account/accounts.ts';
import { describePerson, MOST_MEMBERS, readMembers, refuseMembers, textOf } from './addGroup.ts';
import { isWithin } from '../dailyLimit.ts';
import { leaveAlarmsOfGroup, readHosts, readImpactedAlarms } from './groupAlarms.ts';
import { describeRemovedGroup, readOwnName, tellOfGroup } from './groupNotices.ts';
import { failure, idOf, malformed, success, type Operation, type Reply } from '../operation.ts';
import { change, inTurns, read } from '../read.ts';

/** So long may one change take before the next no longer waits for it: the backend may have been stopped over it. */
const LONGEST_CHANGE = 30_000;
const PAUSE = 20;

const lockPath = (groupId: string): string => `groupsInChange/${groupId}`;

/**
 * One change of a group at a time: each copy is written by itself, and two at once could miss each other's people. Gives
 * what ends the turn.
 */
async function waitForTurn(db: Database, groupId: string): Promise<() => Promise<unknown>> {
  const place = lockPath(groupId);
  let began = 0;
  const take = (since: unknown) => {
    began = clock.now();
    return typeof since === 'number' && isWithin(LONGEST_CHANGE, since, began) ? undefined : began;
  };
  while (!(await change(db, place, take)).committed) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
  // A plain removal would cancel the attempts of those who wait. Theirs may be seen here before the database has refused
  // it: kept as it is, it is compared with what is there, and then the own one goes.
  return () => change(db, place, (since) => (since === began ? null : since));
}

async function changeInTurn({ db }: Services, id: unknown, run: (groupId: string) => Promise<Reply>): Promise<Reply> {
  const groupId = idOf(id);
  if (!groupId) return malformed();
  const endTurn = await waitForTurn(db, groupId);
  try {
    return await run(groupId);
  } finally {
    await endTurn();
  }
}

const readCopy = async (db: Database, uid: string, groupId: string): Promise<StoredGroup | undefined> => {
  const copy = readGroup(await read(db, userGroupPath(uid, groupId)));
  return copy?.members?.[uid] ? copy : undefined;
};

const notInGroup = (): Reply => failure('NOT_ALLOWED', 'notInGroup');

type Change = (copy: StoredGroup, groupId: string) => Promise<Reply>;

/** `run` gets the caller's own copy, which says whether the caller is in the group at all. */
const changeGroup = (services: Services, id: unknown, uid: string, run: Change): Promise<Reply> =>
  changeInTurn(services, id, async (groupId) => {
    const copy = await readCopy(services.db, uid, groupId);
    return copy ? await run(copy, groupId) : notInGroup();
  });

const membersOf = ({ members = {} }: StoredGroup): string[] => Object.keys(members);

/** Phones take up a copy only if it has another time. */
const stamp = (copy: StoredGroup): StoredGroup => ({
  ...copy,
  lastUpdatedAt: Math.max(clock.now(), copy.lastUpdatedAt + 1),
});

/** One after the other, since many large copies at once would hold up everybody. What their owners chose in them stays. */
async function changeCopies(
  db: Database,
  groupId: string,
  owners: string[],
  convert: (copy: StoredGroup, owner: string) => StoredGroup,
): Promise<void> {
  for (const owner of owners) {
    await change(db, userGroupPath(owner, groupId), (stored) => {
      const copy = readGroup(stored);
      return copy ? stamp(convert(copy, owner)) : stored;
    });
  }
}

/** `copy`: of a member. The caller's comes last: it tells whether all has been done. */
async function bringIn(services: Services, copy: StoredGroup, groupId: string, added: GroupPerson[], caller: string) {
  const { db } = services;
  const isAdded = (id: string): boolean => added.some((member) => member.id === id);
  const present = membersOf(copy).filter((id) => !isAdded(id));
  if (present.length + added.length > MOST_MEMBERS + 1) {
    return failure('NOT_ALLOWED', 'groupIsFull', { count: MOST_MEMBERS + 1 });
  }
  const people = [...listPeople(copy).filter(({ id }) => !isAdded(id)), ...added];
  const putIn = (newcomer: string): Promise<void> =>
    db.ref().update({
      [userGroupPath(newcomer, groupId)]: copyGroupFor(newcomer, stamp(copy), people),
      [removedFromGroupPath(newcomer, groupId)]: null,
      [thrownOutPath(newcomer, groupId)]: null,
    });
  const tellCopies = (owners: string[]): Promise<void> =>
    changeCopies(db, groupId, owners, (stored, owner) => withMembers(owner, stored, added));
  for (const { id } of added) if (id !== caller) await putIn(id);
  await tellCopies(present.filter((member) => member !== caller));
  await (isAdded(caller) ? putIn(caller) : tellCopies([caller]));

  const members = await inTurns(added, (member) => readOwnName(db, member));
  const receivers = [...present, ...added.map(({ id }) => id)];
  const impacted = await readImpactedAlarms(db, groupId);
  await tellOfGroup(services, { groupId, sender: caller }, receivers, (receiver) => ({
    type: 'memberAddedToGroup',
    data: { name: copy.name, members, impactedAlarms: impacted.get(receiver) ?? [] },
  }));
  return success();
}

/** Whoever has the link of an alarm for the group may come in, as a member who made such an alarm wants it. */
const join = (services: Services, id: unknown, uid: string): Promise<Reply> =>
  changeInTurn(services, id, async (groupId) => {
    const { db } = services;
    if (await readCopy(db, uid, groupId)) return success();
    if ((await read(db, thrownOutPath(uid, groupId))) !== null) return notInGroup();
    const hosts = await readHosts(db, groupId);
    const copies = await inTurns(hosts, (host) => readCopy(db, host, groupId));
    const copy = copies.find((one) => one !== undefined);
    return copy ? await bringIn(services, copy, groupId, [await describePerson(db, uid)], uid) : notInGroup();
  });

/** Any member may bring others in. Asked again after a lost answer it finishes what is missing. */
export const addGroupMembers: Operation = {
  async run({ id, newMembers }, { uid }, services) {
    const members = readMembers(newMembers);
    if (!members) return malformed();
    if (members.length === 1 && members[0]?.id === uid) return await join(services, id, uid);
    return await changeGroup(services, id, uid, async (copy, groupId) => {
      const present = membersOf(copy);
      const added = members.filter((member) => !present.includes(member.id));
      if (added.length === 0) return success();
      const refusal = await refuseMembers(services, added, uid);
      return refusal ?? (await bringIn(services, copy, groupId, added, uid));
    });
  },
};

/** The id stays taken: whoever used it again would get into the alarms that name it. */
const removeGroup = (groupId: string): DatabaseUpdate => ({
  [`groups/${groupId}`]: null,
  [groupAlarmsIndexPath(groupId)]: null,
});

/** What both ways out have in common. `copy`: of the one who goes, or of the admin where that one has none. */
async function takeOut(services: Services, copy: StoredGroup, groupId: string, member: string, sender: string) {
  const { db } = services;
  const others = membersOf(copy).filter((id) => id !== member);
  const isLeaving = sender === member;
  const impacted = await leaveAlarmsOfGroup(db, groupId, member, others);

  const newAdmin = findNewAdmin(copy, member);
  await changeCopies(db, groupId, others, (stored, owner) => withoutMember(owner, stored, member, newAdmin));
  await db.ref().update({
    [userGroupPath(member, groupId)]: null,
    [removedFromGroupPath(member, groupId)]: await describeRemovedGroup(db, stamp(copy), member, isLeaving),
    [thrownOutPath(member, groupId)]: isLeaving ? null : true,
    ...(others.length === 0 && removeGroup(groupId)),
  });

  const { name } = copy;
  const memberName = await readOwnName(db, { id: member, name: copy.members?.[member]?.name ?? '' });
  await tellOfGroup(services, { groupId, sender }, [...others, member], (receiver) => {
    const data = { name, impactedAlarms: impacted.get(receiver) ?? [] };
    if (receiver === member) return { type: isLeaving ? 'leftGroup' : 'removedFromGroup', data };
    return { type: isLeaving ? 'memberLeftGroup' : 'memberRemovedFromGroup', data: { ...data, memberName } };
  });
}

/**
 * Takes the turns of several groups, of a user or of a number. Everybody takes them in the same order, or two could
 * wait for each other for ever.
 */
export async function changeAllInTurn<Result>(
  db: Database,
  ids: string[],
  run: () => Promise<Result>,
): Promise<Result> {
  const [first, ...others] = ids.toSorted();
  if (first === undefined) return run();
  const endTurn = await waitForTurn(db, first);
  try {
    return await changeAllInTurn(db, others, run);
  } finally {
    await endTurn();
  }
}

/** What the others' copies are without a member who is nowhere any more, by their owners. */
export async function createDeparture(db: Database, groupId: string, member: string) {
  const own = await readCopy(db, member, groupId);
  const others = own ? membersOf(own).filter((id) => id !== member) : [];
  const newAdmin = own && findNewAdmin(own, member);
  const changes = await inTurns(others, async (owner): Promise<DatabaseUpdate> => {
    const copy = readGroup(await read(db, userGroupPath(owner, groupId)));
    const place = userGroupPath(owner, groupId);
    return copy ? createDifference(place, copy, stamp(withoutMember(owner, copy, member, newAdmin))) : {};
  });
  const isEmpty = own && others.length === 0;
  const update: DatabaseUpdate = Object.assign({}, ...changes, isEmpty && removeGroup(groupId));
  return { name: own?.name ?? '', others, update };
}

/** Only admins remove others. */
export const removeGroupMember: Operation = {
  run: ({ id, removedMemberId }, { uid }, services) =>
    changeGroup(services, id, uid, async (copy, groupId) => {
      const member = idOf(removedMemberId);
      if (!member || member === uid) return malformed();
      if (copy.members?.[uid]?.role !== ADMIN_ROLE) return failure('NOT_ALLOWED', 'onlyAdminsRemoveMembers');
      const membersCopy = readGroup(await read(services.db, userGroupPath(member, groupId)));
      if (membersCopy ?? copy.members[member]) await takeOut(services, membersCopy ?? copy, groupId, member, uid);
      return success();
    }),
};

export const leaveGroup: Operation = {
  run: ({ id }, { uid }, services) =>
    changeGroup(services, id, uid, async (copy, groupId) => {
      await takeOut(services, copy, groupId, uid, uid);
      return success();
    }),
};

export const editGroupName: Operation = {
  run: ({ id, newName }, { uid }, services) =>
    changeGroup(services, id, uid, async (copy, groupId) => {
      const name = textOf(newName).trim();
      if (!hasVisibleText(name)) return malformed();
      await changeCopies(services.db, groupId, membersOf(copy), (stored) => ({ ...stored, name }));
      return success();
    }),
};
