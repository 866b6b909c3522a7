import type { Database } from 'firebase-admin/database';
import { createAlarm } from '../../src/model/alarm/storedForm.ts';
import { alarmPath, isKey, recentlyDeletedAlarmPath, userRecentlyDeletedAlarmPath } from '../../src/model/paths.ts';
import { createFirebaseObjectForDeleteAlarmCore } from '../../src/model/writes/deleteAlarm.ts';
import { clock } from '../clock.ts';
import type { Services } from '../services.ts';
import { isBranch } from '../tree.ts';
import { finishDeletions } from './deleteAccount.ts';
import { inTurns, read } from './read.ts';

const KEPT_FOR = 30 * 24 * 3600_000;

async function removeForGood(db: Database, alarmId: string): Promise<void> {
  const record = await read(db, alarmPath(alarmId));
  const leaveList = { [recentlyDeletedAlarmPath(alarmId)]: null };
  if (!isBranch(record) || record.isDeleted !== true) return db.ref().update(leaveList); // restored, or gone already
  const alarm = createAlarm(record);
  await db.ref().update({
    ...leaveList,
    ...(isKey(record.creator) && { [userRecentlyDeletedAlarmPath(record.creator, alarmId)]: null }),
    // It left the alarm that it followed when it was deleted: its creator may follow that one anew.
    ...(alarm ? createFirebaseObjectForDeleteAlarmCore(alarm).own : { [alarmPath(alarmId)]: null }),
  });
}

/** What is due once in a while. */
export async function removeWhatIsDeleted(services: Services): Promise<void> {
  await finishDeletions(services);
  await removeDeletedAlarms(services.db);
}

/** Deleted alarms can be restored for 30 days. */
export async function removeDeletedAlarms(db: Database): Promise<void> {
  const due = db
    .ref('recentlyDeletedAlarms')
    .orderByChild('alarmDeletedTimestamp')
    .endAt(clock.now() - KEPT_FOR);
  const alarmIds = Object.keys((await due.get()).val() ?? {});
  await inTurns(alarmIds, (alarmId) =>
    // One that fails must not keep the others.
    removeForGood(db, alarmId).catch((error: unknown) => console.error(`${alarmId} was not removed.`, error)),
  );
}
