import { connectionPath, connectionsPath, userFieldPath } from '../../src/model/paths.ts';
import { success, type Operation } from './operation.ts';
import { read } from './read.ts';

/** Tells everybody who knows the user of a new name. */
export const updateConnections: Operation = {
  async run(_data, { uid }, { db }) {
    const known = (await read(db, connectionsPath(uid))) ?? {};
    const entries = await Promise.all(Object.keys(known).map((other) => db.ref(connectionPath(other, uid)).get()));
    // The name as it is stored now: of two changes in a row, the first may ask last.
    const name = await read(db, userFieldPath(uid, 'name'));
    await Promise.all(entries.filter((entry) => entry.exists()).map((entry) => entry.ref.update({ name })));
    return success();
  },
};
