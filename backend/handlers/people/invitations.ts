import type { Database } from 'firebase-admin/database';
import { ContactSources } from '../../../src/core/constants/people.ts';
import { getText } from '../../../src/core/I18n.ts';
import { contactPath, invitedContactPath } from '../../../src/model/paths.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { contactOwnersPath, invitersPath } from '../account/accounts.ts';
import { pushTo } from '../messages/pushes.ts';
import { inTurns, read, readKeys } from '../read.ts';
import type { SameUser } from '../account/sameUser.ts';

/** Each with the name that they gave to whom they invited. */
type Inviter = { id: string; name: string };

/** Somebody has proven an invited number, `from`'s so far: everybody who invited it has `to` as a contact from now on. */
export async function createContactsOfInviters(
  db: Database,
  { from, to }: SameUser,
): Promise<{ update: DatabaseUpdate; inviters: Inviter[] }> {
  const update: DatabaseUpdate = { [invitersPath(from)]: null };
  const inviters: Inviter[] = [];
  await inTurns(await readKeys(db, invitersPath(from)), async (id) => {
    const place = invitedContactPath(id, from);
    const invited = await read(db, place);
    update[place] = null;
    if (!isBranch(invited) || id === to) return;
    update[contactPath(id, to)] = { ...invited, id: to, source: ContactSources.QUOREL };
    update[`${contactOwnersPath(to)}/${id}`] = true;
    inviters.push({ id, name: String(invited.name ?? '') });
  });
  return { update, inviters };
}

/** Once their invited contact is there. */
export async function tellInviters(services: Services, inviters: Inviter[]): Promise<void> {
  const sent = { type: 'invitedContactJoined', category: '' } as const;
  await inTurns(inviters, ({ id, name }) =>
    pushTo(services, id, sent, (locale) => getText(locale, 'invitedContactJoined', { name })).catch((error: unknown) =>
      console.error('Somebody does not know yet that an invited contact has joined.', error),
    ),
  );
}
