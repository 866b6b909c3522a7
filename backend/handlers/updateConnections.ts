import type { Database } from 'firebase-admin/database';
import { connectionPath, connectionsPath, userPath } from '../../src/model/paths.ts';
import { isBranch } from '../tree.ts';
import { success, type Operation } from './operation.ts';
import { read, readKeys } from './read.ts';

/** Tells everybody who knows the user of a new name or number. */
export async function describeToOthers(db: Database, uid: string): Promise<void> {
  const known = await readKeys(db, connectionsPath(uid));
  const entries = await Promise.all(known.map((other) => db.ref(connectionPath(other, uid)).get()));
  // As it is stored now: of two changes in a row, the first may ask last.
  const user = await read(db, userPath(uid));
  const { name = null, mobileNumber, countryCode } = isBranch(user) ? user : {};
  const changes = mobileNumber ? { name, mobileNumber, countryCode } : { name };
  await Promise.all(entries.filter((entry) => entry.exists()).map((entry) => entry.ref.update(changes)));
}

export const updateConnections: Operation = {
  async run(_data, { uid }, { db }) {
    await describeToOthers(db, uid);
    return success();
  },
};
