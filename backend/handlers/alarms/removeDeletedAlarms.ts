import { createAlarm } from '../../../src/model/alarm/storedForm.ts';
import { findPhotoPath, mayDeletePhoto } from '../../../src/model/editor/photoFile.ts';
import { alarmPath, isKey, recentlyDeletedAlarmPath, userRecentlyDeletedAlarmPath } from '../../../src/model/paths.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import { createFirebaseObjectForDeleteAlarmCore } from '../../../src/model/writes/deleteAlarm.ts';
import { clock } from '../../clock.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { readAlarms } from './alarms.ts';
import { finishDeletions } from '../account/deleteAccount.ts';
import { inTurns, read } from '../read.ts';
import { createLinkRemoval } from './shortLinks.ts';
import { readLists } from '../account/traces.ts';

const KEPT_FOR = 30 * 24 * 3600_000;

type Store = Pick<Services, 'db' | 'removePicture'>;

/** Whoever has its address could open it for ever. Copies of the alarm and those who follow it still show it. */
async function removePhoto({ db, removePicture }: Store, { id, creator, link, alarmPhotoUrl }: Alarm): Promise<void> {
  const path = findPhotoPath(alarmPhotoUrl);
  if (!path || !alarmPhotoUrl || link) return;
  const own = await readAlarms(db, await readLists(db, creator, ['alarms', 'recentlyDeletedAlarms']));
  if (mayDeletePhoto(alarmPhotoUrl, id, own)) await removePicture(path);
}

/** Its link ends with it. For followers alone a part of the record stays. */
const withoutUnusedLink = ({ link, ...alarm }: Alarm): Alarm =>
  Object.keys(link?.subscribers ?? {}).length > 0 ? { ...alarm, link } : alarm;

async function removeForGood(store: Store, alarmId: string): Promise<void> {
  const { db } = store;
  const record = await read(db, alarmPath(alarmId));
  const leaveList = { [recentlyDeletedAlarmPath(alarmId)]: null };
  if (!isBranch(record) || record.isDeleted !== true) return db.ref().update(leaveList); // restored, or gone already
  const shared = createAlarm(record);
  const alarm = shared && withoutUnusedLink(shared);
  if (alarm) await removePhoto(store, alarm);
  await db.ref().update({
    ...leaveList,
    ...(shared?.link?.url && (await createLinkRemoval(db, alarmId, shared.link.url))),
    ...(isKey(record.creator) && { [userRecentlyDeletedAlarmPath(record.creator, alarmId)]: null }),
    // It left the alarm that it followed when it was deleted: its creator may follow that one anew.
    ...(alarm ? createFirebaseObjectForDeleteAlarmCore(alarm).own : { [alarmPath(alarmId)]: null }),
  });
}

/** What is due once in a while. */
export async function removeWhatIsDeleted(services: Services): Promise<void> {
  await finishDeletions(services);
  await removeDeletedAlarms(services);
}

/** Deleted alarms can be restored for 30 days. */
export async function removeDeletedAlarms(store: Store): Promise<void> {
  const due = store.db
    .ref('recentlyDeletedAlarms')
    .orderByChild('alarmDeletedTimestamp')
    .endAt(clock.now() - KEPT_FOR);
  const alarmIds = Object.keys((await due.get()).val() ?? {});
  await inTurns(alarmIds, (alarmId) =>
    // One that fails must not keep the others.
    removeForGood(store, alarmId).catch((error: unknown) => console.error(`${alarmId} was not removed.`, error)),
  );
}
