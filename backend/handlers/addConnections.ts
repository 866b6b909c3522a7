import type { Database } from 'firebase-admin/database';
import {
  connectionPath,
  isKey,
  userGroupPath,
  userInfoFieldPath,
  userPath,
  type UserInfoField,
} from '../../src/model/paths.ts';
import type { StoredConnection } from '../../src/model/records/people.ts';
import { isBranch } from '../tree.ts';
import { peopleOf, readAlarmsWith } from './alarms.ts';
import { failure, malformed, success, type Operation } from './operation.ts';
import { read, readKeys } from './read.ts';

/** Far more than an alarm has: each is connected with every other. */
const MOST_PEOPLE = 200;

/** People who know one another, as far as the user can tell: those of each alarm, each group and each contact. */
async function readCircles(db: Database, uid: string): Promise<string[][]> {
  const readList = (list: UserInfoField): Promise<string[]> => readKeys(db, userInfoFieldPath(uid, list));
  const groups = await readList('groups');
  return [
    ...(await readList('contacts')).map((contact) => [uid, contact]),
    ...(await Promise.all(groups.map((group) => readKeys(db, `${userGroupPath(uid, group)}/members`)))),
    ...(await readAlarmsWith(db, uid)).map(peopleOf),
  ];
}

async function describe(db: Database, uid: string): Promise<StoredConnection | null> {
  const user = await read(db, userPath(uid));
  if (!isBranch(user)) return null;
  const { name, mobileNumber, countryCode } = user;
  return { name: String(name ?? ''), mobileNumber: String(mobileNumber ?? ''), countryCode: String(countryCode ?? '') };
}

/**
 * Makes people known to one another, the caller among them. That hands out numbers, so it takes an alarm, a group or a
 * contact that brings them together; the others are passed over.
 */
export const addConnections: Operation = {
  async run({ uids }, { uid }, { db }) {
    const people = [...new Set(String(uids ?? '').split(','))].filter(isKey);
    if (people.length > MOST_PEOPLE) return malformed();
    if (!people.includes(uid)) return failure('NOT_ALLOWED', 'You are not among these people.');

    const pairs = people.flatMap((one) => people.filter((other) => other !== one).map((other) => ({ one, other })));
    const known = await Promise.all(pairs.map(({ one, other }) => read(db, connectionPath(one, other))));
    const strangers = pairs.filter((_, index) => known[index] === null);
    if (strangers.length === 0) return success(); // as after most changes of an alarm

    const circles = (await readCircles(db, uid)).map((circle) => new Set(circle));
    const users = new Map(await Promise.all(people.map(async (id) => [id, await describe(db, id)] as const)));
    const connected = strangers.filter(
      ({ one, other }) =>
        users.get(one) && users.get(other) && circles.some((circle) => circle.has(one) && circle.has(other)),
    );
    const entries = connected.map(({ one, other }) => [connectionPath(one, other), users.get(other)]);
    await db.ref().update(Object.fromEntries(entries));
    return success();
  },
};
