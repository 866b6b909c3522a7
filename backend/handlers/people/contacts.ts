/** What people change about their contacts and invitations. */
import { Errors } from '../../../src/core/constants/account.ts';
import { ContactSources } from '../../../src/core/constants/people.ts';
import { hasVisibleText } from '../../../src/core/texts/visibleText.ts';
import { contactPath, invitedContactPath } from '../../../src/model/paths.ts';
import { isBranch, type Branch } from '../../database/tree.ts';
import { textOf } from './addGroup.ts';
import { failure, idOf, malformed, success, type Operation, type Reason, type Reply } from '../operation.ts';
import { change, read } from '../read.ts';

/** Nothing, or why nobody can be called that. */
export const refuseName = (name: string): Reply | null =>
  hasVisibleText(name) ? null : failure('MALFORMED', 'specifyNameForContact');

type List = {
  pathOf(uid: string, contactId: string): string;
  mayChange(contact: Branch): boolean;
  /** What the user is told of one that is gone, or not to be changed. */
  missing: Reason;
};

/** Names in the phone book are changed there, and who is deleted here would be found again. */
const addedByHand: List = {
  pathOf: contactPath,
  mayChange: ({ source }) => source === ContactSources.QUOREL,
  missing: 'notYourContact',
};

const invited: List = {
  pathOf: invitedContactPath,
  mayChange: () => true,
  missing: Errors.INVITED_CONTACT_DOES_NOT_EXIST,
};

const rename = ({ pathOf, mayChange, missing }: List): Operation => ({
  async run(data, { uid }, { db }) {
    const id = idOf(data.contactId);
    const name = textOf(data.name).trim();
    if (!id) return malformed();
    const refusal = refuseName(name);
    if (refusal) return refusal;
    const { snapshot } = await change(db, pathOf(uid, id), (contact) =>
      isBranch(contact) && mayChange(contact) ? { ...contact, name } : contact,
    );
    const contact: unknown = snapshot.val();
    return isBranch(contact) && mayChange(contact) ? success() : failure('NOT_ALLOWED', missing);
  },
});

/** The user id that an invited number has claimed stays: alarms, groups and others' invitations wait under it. */
const remove = ({ pathOf, mayChange, missing }: List): Operation => ({
  async run({ contactId }, { uid }, { db }) {
    const id = idOf(contactId);
    if (!id) return malformed();
    const contact = await read(db, pathOf(uid, id));
    if (!isBranch(contact) || !mayChange(contact)) return failure('NOT_ALLOWED', missing);
    await db.ref(pathOf(uid, id)).remove();
    return success();
  },
});

export const editQuorelContactName = rename(addedByHand);
export const deleteQuorelContact = remove(addedByHand);
export const editInvitedContactName = rename(invited);
export const deleteInvitedContact = remove(invited);
