import type { Database } from 'firebase-admin/database';
import { ContactSources } from '../../src/core/constants/people.ts';
import { contactPath, invitedContactPath } from '../../src/model/paths.ts';
import type { DatabaseUpdate } from '../../src/model/writes/databaseUpdate.ts';
import { isBranch } from '../tree.ts';
import { contactOwnersPath, invitersPath } from './accounts.ts';
import { read, readKeys } from './read.ts';
import type { SameUser } from './sameUser.ts';

/** Somebody has proven an invited number, `from`'s so far: everybody who invited it has `to` as a contact from now on. */
export async function createContactsOfInviters(db: Database, { from, to }: SameUser): Promise<DatabaseUpdate> {
  const inviters = await readKeys(db, invitersPath(from));
  const changes = await Promise.all(
    inviters.map(async (inviter): Promise<DatabaseUpdate> => {
      const place = invitedContactPath(inviter, from);
      const invited = await read(db, place);
      const isContact = isBranch(invited) && inviter !== to;
      const contact = isContact && { ...invited, id: to, source: ContactSources.QUOREL };
      const known = contact && { [contactPath(inviter, to)]: contact, [`${contactOwnersPath(to)}/${inviter}`]: true };
      return { [place]: null, ...known };
    }),
  );
  return Object.assign({ [invitersPath(from)]: null }, ...changes);
}
