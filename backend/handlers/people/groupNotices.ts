import type { Database } from 'firebase-admin/database';
import { getText } from '../../../src/core/I18n.ts';
import { userFieldPath, userInfoFieldPath, userPath } from '../../../src/model/paths.ts';
import type { StoredGroup } from '../../../src/model/records/group.ts';
import { describeGroupChange, type GroupAlert } from '../../../src/model/texts/systemAlerts.ts';
import type { Services } from '../../services.ts';
import { maySpeak, pushTo } from '../messages/pushes.ts';
import { inTurns, read, readLocale } from '../read.ts';

/** What is left of a group for somebody who is in it no more: the lists show why. */
export async function describeRemovedGroup(
  db: Database,
  { id, name, creator, lastUpdatedAt }: StoredGroup,
  member: string,
  hasLeft: boolean,
): Promise<StoredGroup> {
  const text = hasLeft ? 'groupLeft' : 'youRemovedFromGroup';
  return { id, name, creator, lastUpdatedAt, state: getText(await readLocale(db, member), text, { groupName: name }) };
}

/** In notices people are called as they call themselves: what others call them is nobody else's business. */
export const readOwnName = async (db: Database, { id, name }: { id: string; name: string }): Promise<string> =>
  String((await read(db, userFieldPath(id, 'name'))) || name);

const reportUntold = (error: unknown): void => console.error('Somebody was not told of a change of a group.', error);

/** A notice for when the app is next opened, and a push, by which closed phones look at the alarms of the group. */
export async function tellOfGroup(
  services: Services,
  { groupId, sender }: { groupId: string; sender: string },
  receivers: string[],
  describe: (receiver: string) => GroupAlert,
): Promise<void> {
  const tell = async (receiver: string): Promise<void> => {
    if ((await read(services.db, userPath(receiver))) === null) return; // invited, and not there yet
    const alert = describe(receiver);
    const isTold = receiver === sender || (await maySpeak(services.db, receiver, sender));
    if (isTold) await services.db.ref(userInfoFieldPath(receiver, 'alerts')).push(JSON.stringify(alert));
    await pushTo(services, receiver, { type: alert.type, groupId, category: '' }, (locale) =>
      isTold ? describeGroupChange(alert, locale) : '',
    );
  };
  // The group has changed already, and whoever comes next must hear of it.
  await inTurns(receivers, (receiver) => tell(receiver).catch(reportUntold));
}
