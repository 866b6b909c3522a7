/** What blocking somebody does to that person's alarms. Phones are silent by their own list of the blocked. */
import { AlarmCreationModes } from '../../../src/core/constants/alarm.ts';
import { createAlarm } from '../../../src/model/alarm/storedForm.ts';
import { alarmPath } from '../../../src/model/paths.ts';
import { tellOfNewPlaces } from '../../../src/model/pushes/answerPushes.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import { clock } from '../../clock.ts';
import type { Services } from '../../services.ts';
import { isBranch, type Branch } from '../../database/tree.ts';
import { readAlarmsWith } from '../alarms/alarms.ts';
import { idOf, malformed, success, type Operation } from '../operation.ts';
import { listsIn, putInOrder, timeAfter } from '../alarms/orderParticipants.ts';
import { pushTo } from '../messages/pushes.ts';
import { change, inTurns } from '../read.ts';

function findEntry(record: Branch, uid: string): Branch | undefined {
  const entries = [record.recipient, ...listsIn(record.backups).map((list) => isBranch(list) && list[uid])];
  return entries.filter(isBranch).find(({ id }) => id === uid);
}

/** The same record when the participant's entry says so already. */
function mark(before: Branch, uid: string, isBlocked: boolean): object {
  const record = structuredClone(before);
  const entry = findEntry(record, uid);
  if (!entry) return before;
  const isLate = !isBlocked && record.creationMode === AlarmCreationModes.INSTANT_ALARM && !entry.deliveredOn;
  if (Boolean(entry.blocked) === isBlocked && !isLate) return before;
  if (isBlocked) entry.blocked = true;
  else delete entry.blocked;
  // Or it would ring as soon as the phone hears of it, long after it was meant to.
  if (isLate) entry.deliveredOn = clock.now();
  record.lastUpdatedAt = timeAfter(before.lastUpdatedAt);
  return record.type === 'Personal' ? putInOrder(record) : record;
}

/** Who has blocked the creator does not ring, so that the others in line ring earlier. Closed phones must hear of that. */
export async function markAsBlocked(services: Services, alarm: Alarm, uid: string, isBlocked: boolean): Promise<void> {
  const { snapshot } = await change(services.db, alarmPath(alarm.id), (record) =>
    isBranch(record) ? mark(record, uid, isBlocked) : record,
  );
  const changed = createAlarm(snapshot.val());
  if (changed?.type !== 'Personal' || !changed.status) return;
  const pushes = tellOfNewPlaces(changed, alarm).filter((push) => push.uid !== uid);
  await Promise.all(pushes.map((push) => pushTo(services, push.uid, { ...push.userInfo, category: '' }, () => '')));
}

const markAll = (isBlocked: boolean): Operation => ({
  async run({ contactId }, { uid }, services) {
    const creator = idOf(contactId);
    if (!creator || creator === uid) return malformed();
    const alarms = await readAlarmsWith(services.db, uid);
    const theirs = alarms.filter((alarm) => alarm.creator === creator);
    await inTurns(theirs, (alarm) => markAsBlocked(services, alarm, uid, isBlocked));
    return success();
  },
});

export const blockExistingAlarms = markAll(true);
export const restoreBlockedAlarms = markAll(false);
