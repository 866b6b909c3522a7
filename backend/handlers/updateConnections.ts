import { success, type Operation } from './operation.ts';

/** Tells everybody who knows the user of a new name. */
export const updateConnections: Operation = {
  async run(_data, { uid }, { db }) {
    const known = (await db.ref(`connections/${uid}`).get()).val() ?? {};
    const entries = await Promise.all(Object.keys(known).map((other) => db.ref(`connections/${other}/${uid}`).get()));
    // The name as it is stored now: of two changes in a row, the first may ask last.
    const name: unknown = (await db.ref(`users/${uid}/name`).get()).val();
    await Promise.all(entries.filter((entry) => entry.exists()).map((entry) => entry.ref.update({ name })));
    return success();
  },
};
