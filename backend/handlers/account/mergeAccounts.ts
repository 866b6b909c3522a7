/** Makes one account of two, once both have turned out to be the same person's. */
import type { Database } from 'firebase-admin/database';
import { createAlarmObject } from '../../../src/model/alarm/storedForm.ts';
import {
  alarmActionsPath,
  checklistPath,
  connectionsPath,
  conversationPath,
  recentlyDeletedAlarmPath,
  typingUsersPath,
  unseenMessagesOfAlarmPath,
  userInfoFieldPath,
  userInfoPath,
  userPath,
  userSettingsPath,
  type UserInfoField,
} from '../../../src/model/paths.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import { omit } from '../../../src/model/records/omit.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import { createDifference } from '../../../src/model/writes/difference.ts';
import { accountPath, contactOwnersPath, groupCreatorPath, invitersPath } from './accounts.ts';
import { createPictureRemoval } from '../people/pictureStamps.ts';
import { inTurns, read } from '../read.ts';
import { join, joinUsersOfAlarm, replaceUser, type SameUser } from './sameUser.ts';
import { describeChange, findTraces, readLists, treeOf, type Tree } from './traces.ts';

/** What a user keeps. The rest describes the phone and the profile, where the account that stays has its own. */
const KEPT: readonly UserInfoField[] = [
  'alarms',
  'backupForAlarms',
  'recentlyDeletedAlarms',
  'groups',
  'removedFromGroups',
  'contacts',
  'invitedContacts',
  'blockedContacts',
  'alerts',
  'alarmCategories',
  'checklists',
];
/** Where others keep something of a user. */
const KEPT_BY_OTHERS: readonly UserInfoField[] = ['groups', 'removedFromGroups', 'contacts', 'blockedContacts'];

function changeAlarm(alarm: Alarm, same: SameUser, alarms: ReadonlyMap<string, Alarm>): DatabaseUpdate {
  return describeChange(alarm, replaceUser(createAlarmObject(joinUsersOfAlarm(alarm, same, alarms)), same));
}

/** Both users began with the same few categories, which are to be there once. */
function joinCategories(own: Tree, others: Tree): unknown {
  const findSame = (name: unknown): string | undefined =>
    Object.keys(others).find((id) => treeOf(others[id]).name === name && !treeOf(others[id]).disabled);
  const entries = Object.entries(own).map(([id, category]) => {
    const { name, alarmIds } = treeOf(category);
    const known = findSame(name);
    return known === undefined ? [id, category] : [known, { alarmIds }];
  });
  return join(Object.fromEntries(entries), others);
}

/** What the account that stays keeps from now on. */
function joinInfos(own: Tree, others: Tree, same: SameUser): Tree {
  const kept = Object.fromEntries(KEPT.map((field) => [field, own[field] ?? null]));
  const joined = treeOf(replaceUser(join(kept, others), same));
  const without = (field: UserInfoField, ids: string[]): Tree => omit(treeOf(joined[field]), ids);
  return {
    ...joined,
    alarmCategories: joinCategories(treeOf(own.alarmCategories), treeOf(others.alarmCategories)),
    backupForAlarms: without('backupForAlarms', Object.keys(treeOf(joined.alarms))),
    contacts: without('contacts', [same.to]),
    blockedContacts: without('blockedContacts', [same.to]),
  };
}

/** The one write after which all of `from` is `to`'s, and `from` stands nowhere. */
export async function createMerge(db: Database, same: SameUser): Promise<DatabaseUpdate> {
  const { from, to } = same;
  const { people, alarms } = await findTraces(db, from, [to]);
  const byId = new Map(alarms.map((alarm) => [alarm.id, alarm]));

  const merge: DatabaseUpdate = {};
  const change = async (path: string, convert: (before: unknown) => unknown): Promise<void> => {
    const before = await read(db, path);
    Object.assign(merge, createDifference(path, before, convert(before)));
  };
  const replaceIn = async (...paths: string[]): Promise<void> => {
    for (const path of paths) await change(path, (before) => replaceUser(before, same));
  };

  const infos = treeOf(await read(db, userInfoPath(from)));
  const connections = treeOf(await read(db, connectionsPath(from)));
  const hasDefaultChecklist = (
    await Promise.all((await readLists(db, to, ['checklists'])).map((id) => read(db, checklistPath(id))))
  ).some((checklist) => treeOf(checklist).isDefault);

  await inTurns(alarms, (alarm) => {
    Object.assign(merge, changeAlarm(alarm, same, byId));
    const { id } = alarm;
    return replaceIn(
      alarmActionsPath(id),
      recentlyDeletedAlarmPath(id),
      conversationPath(id),
      unseenMessagesOfAlarmPath(id),
      typingUsersPath(id),
    );
  });
  await inTurns(Object.keys(treeOf(infos.checklists)), (id) =>
    change(checklistPath(id), (before) => ({
      ...treeOf(replaceUser(before, same)),
      ...(hasDefaultChecklist && { isDefault: null }), // only one is shown as such
    })),
  );
  await inTurns(
    people.filter((person) => person !== to),
    (person) => replaceIn(connectionsPath(person), ...KEPT_BY_OTHERS.map((field) => userInfoFieldPath(person, field))),
  );
  await replaceIn(...Object.keys(treeOf(infos.invitedContacts)).map(invitersPath));
  await replaceIn(...Object.keys(treeOf(infos.contacts)).map(contactOwnersPath));
  await replaceIn(
    ...Object.keys({ ...treeOf(infos.groups), ...treeOf(infos.removedFromGroups) }).map(groupCreatorPath),
  );
  await change(userInfoPath(to), (before) => joinInfos(infos, treeOf(before), same));
  await change(connectionsPath(to), (before) => omit(treeOf(join(connections, before)), [from, to]));
  const own = [accountPath, userPath, userInfoPath, userSettingsPath, connectionsPath];
  return {
    ...merge,
    ...(await createPictureRemoval(db, from)),
    ...Object.fromEntries(own.map((pathOf) => [pathOf(from), null])),
  };
}
