import type { Database } from 'firebase-admin/database';
import { connectionPath, connectionsPath, userInfoFieldPath, userPath } from '../../../src/model/paths.ts';
import type { StoredConnection } from '../../../src/model/records/people.ts';
import { isBranch } from '../../database/tree.ts';
import { success, type Operation } from '../operation.ts';
import { inTurns, read, readKeys } from '../read.ts';

/** What each of the others is told of the user. The number is for those whom the user has as contacts. */
export async function readDescription(
  db: Database,
  uid: string,
): Promise<((reader: string) => StoredConnection) | null> {
  const contacts = new Set(await readKeys(db, userInfoFieldPath(uid, 'contacts')));
  const user = await read(db, userPath(uid));
  if (!isBranch(user)) return null;
  const { name, mobileNumber, countryCode } = user;
  const known = { mobileNumber: String(mobileNumber ?? ''), countryCode: String(countryCode ?? '') };
  const hidden = { mobileNumber: '', countryCode: '' };
  return (reader) => ({ name: String(name ?? ''), ...(contacts.has(reader) ? known : hidden) });
}

/** Tells everybody who knows the user of a new name or number. */
export async function describeToOthers(db: Database, uid: string): Promise<void> {
  const others = await readKeys(db, connectionsPath(uid));
  const entries = await inTurns(others, async (other) => ({
    other,
    entry: await db.ref(connectionPath(other, uid)).get(),
  }));
  // As it is stored now: of two changes in a row, the first may ask last.
  const describe = await readDescription(db, uid);
  if (!describe) return;
  const known = entries.filter(({ entry }) => entry.exists());
  await inTurns(known, ({ other, entry }) => entry.ref.update(describe(other)));
}

export const updateConnections: Operation = {
  async run(_data, { uid }, { db }) {
    await describeToOthers(db, uid);
    return success();
  },
};
