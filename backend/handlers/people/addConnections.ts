import type { Database } from 'firebase-admin/database';
import { getPeople, withoutPeople } from '../../../src/model/alarm/participants.ts';
import { createAlarmObject } from '../../../src/model/alarm/storedForm.ts';
import {
  alarmPath,
  connectionPath,
  connectionsPath,
  isKey,
  userAlertPath,
  userGroupPath,
  userInfoFieldPath,
  type UserInfoField,
} from '../../../src/model/paths.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import type { ServerAlert } from '../../../src/model/records/systemAlert.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import { createFirebaseObjectForDeleteAlarmCore } from '../../../src/model/writes/deleteAlarm.ts';
import { getParticipantIndexPaths } from '../../../src/model/writes/participantPlaces.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { deletedAtPath } from '../account/accounts.ts';
import { peopleOf, readAlarmsWith } from '../alarms/alarms.ts';
import { failure, malformed, success, type Operation } from '../operation.ts';
import { putInOrder } from '../alarms/orderParticipants.ts';
import { tellOfDeletion } from '../messages/pushes.ts';
import { change, inTurns, read, readKeys } from '../read.ts';
import { withNull } from '../account/removeUser.ts';
import { describeChange } from '../account/traces.ts';
import { readDescription } from './updateConnections.ts';

/** Far more than an alarm has: each is connected with every other. */
const MOST_PEOPLE = 200;

/** People who know one another, as far as the user can tell: those of each alarm, each group and each contact. */
async function readCircles(db: Database, uid: string, alarms: Alarm[]): Promise<string[][]> {
  const readList = (list: UserInfoField): Promise<string[]> => readKeys(db, userInfoFieldPath(uid, list));
  const groups = await readList('groups');
  return [
    ...(await readList('contacts')).map((contact) => [uid, contact]),
    ...(await Promise.all(groups.map((group) => readKeys(db, `${userGroupPath(uid, group)}/members`)))),
    ...alarms.map(peopleOf),
  ];
}

function createUpdateForLeaving(alarm: Alarm, gone: string[]): DatabaseUpdate {
  if (alarm.recipient) {
    return createFirebaseObjectForDeleteAlarmCore(alarm).own; // it would ring for nobody
  }
  const after = withoutPeople(alarm, gone);
  const present = getParticipantIndexPaths(after);
  const left = getParticipantIndexPaths(alarm).filter((path) => !present.includes(path));
  return { ...describeChange(alarm, createAlarmObject(after)), ...withNull(left) };
}

/**
 * An alarm may name somebody whose account is gone since it was made: nobody is to wait for that one's turn, and its
 * creator hears that there is one less to count on.
 */
async function closeGaps(services: Services, alarms: Alarm[], people: string[]): Promise<void> {
  const { db } = services;
  const deletions = await inTurns(people, (id) => read(db, deletedAtPath(id)));
  const gone = people.filter((_, index) => deletions[index] !== null);
  const isFor = (alarm: Alarm) => peopleOf(alarm).some((id) => gone.includes(id));
  await inTurns(alarms.filter(isFor), async (alarm) => {
    const left = getPeople(alarm).filter(({ id }) => gone.includes(id));
    const notices = left.map(({ id, name: memberName }): [string, string] => {
      const data = { memberName, impactedAlarmNames: [alarm.name] };
      const alert: ServerAlert = { type: 'memberDeletedAccount', data };
      return [userAlertPath(alarm.creator, `${alarm.id} ${id}`), JSON.stringify(alert)];
    });
    await db.ref().update({ ...createUpdateForLeaving(alarm, gone), ...Object.fromEntries(notices) });
    if (!alarm.recipient) {
      await change(db, alarmPath(alarm.id), (record) => (isBranch(record) ? putInOrder(record) : record));
    }
    await inTurns(left, ({ name }) => tellOfDeletion(services, alarm.creator, name));
  });
}

/**
 * Makes people known to one another, the caller among them. It takes an alarm, a group or a contact that brings them
 * together; the others are passed over.
 */
export const addConnections: Operation = {
  async run({ uids }, { uid }, services) {
    const { db } = services;
    const people = [...new Set(String(uids ?? '').split(','))].filter(isKey);
    if (people.length > MOST_PEOPLE) return malformed();
    if (!people.includes(uid)) return failure('NOT_ALLOWED', 'You are not among these people.');

    const pairs = await inTurns(people, async (one) => {
      const known = new Set([one, ...(await readKeys(db, connectionsPath(one)))]);
      return { one, strangers: people.filter((other) => !known.has(other)) };
    });
    if (pairs.every(({ strangers }) => strangers.length === 0)) return success(); // as after most changes of an alarm

    const alarms = await readAlarmsWith(db, uid);
    await closeGaps(services, alarms, people);
    const circles = (await readCircles(db, uid, alarms)).map((circle) => new Set(circle));
    const descriptions = new Map(await inTurns(people, async (id) => [id, await readDescription(db, id)] as const));
    for (const { one, strangers } of pairs) {
      const around = circles.filter((circle) => circle.has(one));
      const entries = strangers
        .filter((other) => around.some((circle) => circle.has(other)))
        .map((other) => [connectionPath(one, other), descriptions.get(other)?.(one)] as const)
        .filter(([, entry]) => entry);
      if (descriptions.get(one) && entries.length > 0) await db.ref().update(Object.fromEntries(entries));
    }
    return success();
  },
};
