/** Deletes an account for good, with all that others have of it. */
import type { Database } from 'firebase-admin/database';
import { AlertTypes } from '../../../src/core/constants/notification.ts';
import {
  alarmActionsPath,
  alarmPath,
  conversationPath,
  recentlyDeletedAlarmPath,
  typingUsersPath,
  unseenMessagesOfAlarmPath,
  userInfoFieldPath,
} from '../../../src/model/paths.ts';
import { omit } from '../../../src/model/records/omit.ts';
import { clock } from '../../clock.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { accountPath, deletedAtPath, numberOwnerPath } from './accounts.ts';
import { changeAllInTurn } from '../people/groups.ts';
import { success, type Operation } from '../operation.ts';
import { putInOrder } from '../alarms/orderParticipants.ts';
import { readNumbersOf } from './phoneNumber.ts';
import { pushTo, readDeviceTokens, reportUntold, sayFarewell, tellOfDeletion } from '../messages/pushes.ts';
import { change, inTurns, read, readKeys } from '../read.ts';
import { createRemoval, withNull, type Rest } from './removeUser.ts';

/**
 * Accounts that are marked as deleted, and of which something is still there: true as long as their records are, then
 * the rest as JSON.
 */
const UNFINISHED = 'accountsInDeletion';
const unfinishedPath = (uid: string): string => `${UNFINISHED}/${uid}`;

async function removeRecords(db: Database, uid: string): Promise<void> {
  const groupIds = await readKeys(db, userInfoFieldPath(uid, 'groups'));
  await changeAllInTurn(db, groupIds, async () => {
    const { update, rest } = await createRemoval(db, uid, groupIds);
    const [deletedAt, signInsSince] = [
      await read(db, deletedAtPath(uid)),
      await read(db, `${accountPath(uid)}/signInsSince`),
    ];
    const mark = { [accountPath(uid)]: { deletedAt, signInsSince }, [unfinishedPath(uid)]: JSON.stringify(rest) };
    await db.ref().update({ ...update, ...mark });
  });
}

/** Thousands of places in one update would hold up everybody. Without their alarm they mean nothing to any phone. */
async function removeRest(db: Database, { alarmIds, changedIds, lists }: Rest): Promise<void> {
  const places = [
    alarmActionsPath,
    conversationPath,
    unseenMessagesOfAlarmPath,
    typingUsersPath,
    recentlyDeletedAlarmPath,
  ];
  await inTurns(alarmIds, (id) => db.ref().update(withNull(places.map((pathOf) => pathOf(id)))));
  await inTurns(lists, (list) =>
    change(db, list, (entries) => (isBranch(entries) ? omit(entries, alarmIds) : entries)),
  );
  // As they are by now: others may have gone at the same time. Of one that its creator removed just before it was changed
  // here something is left, by which phones would ring on.
  await inTurns(changedIds, (id) =>
    change(db, alarmPath(id), (record) => {
      if (!isBranch(record)) return record;
      return record.creator === undefined ? null : putInOrder(record);
    }),
  );
}

async function tellPhones(services: Services, { looks, told, memberName }: Rest): Promise<void> {
  await inTurns(looks, ({ person, creatorId }) => {
    const sent = { type: AlertTypes.CREATOR_TIMEZONE_CHANGED, creatorId, category: '' };
    return pushTo(services, person, sent, () => '').catch(reportUntold);
  });
  await inTurns(told, (person) => tellOfDeletion(services, person, memberName));
}

async function goOn(services: Services, uid: string): Promise<void> {
  const { db, endSignIns } = services;
  if ((await read(db, unfinishedPath(uid))) === true) {
    await endSignIns(uid); // a change still on its way would make an alarm anew that rings for others
    await removeRecords(db, uid);
  }
  const rest = await read(db, unfinishedPath(uid));
  if (typeof rest !== 'string') return; // another call has done it all
  const parsed: Rest = { told: [], memberName: '', ...JSON.parse(rest) }; // an earlier release told nobody
  await removeRest(db, parsed);
  await tellPhones(services, parsed);
  await db.ref(unfinishedPath(uid)).set(JSON.stringify({ ...parsed, looks: [], told: [] })); // files can fail for long
  await inTurns(parsed.pictures, services.removePicture);
  await db.ref(unfinishedPath(uid)).remove();
}

/** Goes on where it broke off. One call at a time, or the others would be told twice. */
const finishDeletion = (services: Services, uid: string): Promise<void> =>
  changeAllInTurn(services.db, [uid], () => goOn(services, uid));

const report = (uid: string) => (error: unknown) =>
  console.error(`The account ${uid} is not deleted altogether. That is done later.`, error);

export async function finishDeletions(services: Services): Promise<void> {
  for (const uid of await readKeys(services.db, UNFINISHED)) {
    await finishDeletion(services, uid).catch(report(uid));
  }
}

/** Once it is marked there is no way back: whatever fails then is done later. */
export const deleteAccount: Operation = {
  async run(_data, { uid }, services) {
    const { db } = services;
    const deviceTokens = await readDeviceTokens(db, uid);
    const numbers = (await readNumbersOf(db, uid)).map(numberOwnerPath); // or signing up anew would lead back here
    await db.ref().update({ [deletedAtPath(uid)]: clock.now(), [unfinishedPath(uid)]: true, ...withNull(numbers) });
    await finishDeletion(services, uid).catch(report(uid));
    await Promise.all(deviceTokens.map((token) => sayFarewell(services, token))); // the app may have been closed meanwhile
    return success();
  },
};
