import { ContactSources } from '../../../src/core/constants/people.ts';
import { DOWNLOAD_LINK } from '../../../src/core/constants/options.ts';
import { getText } from '../../../src/core/I18n.ts';
import { cut } from '../../../src/core/texts/StringUtils.ts';
import { newUuid } from '../../../src/core/ciphers/uuid.ts';
import { blockedContactPath, contactPath, invitedContactPath, userFieldPath } from '../../../src/model/paths.ts';
import type { Services } from '../../services.ts';
import { contactOwnersPath, invitersPath } from '../account/accounts.ts';
import { textOf } from './addGroup.ts';
import { refuseName } from './contacts.ts';
import { countForDay } from '../dailyLimit.ts';
import { failure, success, type Operation, type Reply } from '../operation.ts';
import { findOwner, formatNumber, invalidNumber, readPhoneNumber, type PhoneNumber } from '../account/phoneNumber.ts';
import { read, readLocale } from '../read.ts';
import { claimNumber } from '../account/verifyCode.ts';

/** What a message to a stranger quotes of its sender. */
const LONGEST_QUOTED_NAME = 40;

/** Also of numbers that have a user: nobody finds out by trying whose they are. */
const CONTACTS_FROM_A_SENDER_A_DAY = 30;
const INVITATIONS_OF_A_NUMBER_A_DAY = 3;

const tooMany = () => failure('TOO_MANY_CONTACTS', 'enoughForToday');

async function keepContact(uid: string, id: string, name: string, { digits }: PhoneNumber, { db }: Services) {
  // Only contacts of the phone book can be blocked and unblocked: whoever is in there, or is blocked, stays one.
  const isBlocked = (await read(db, blockedContactPath(uid, id))) !== null;
  const known = await read(db, `${contactPath(uid, id)}/source`);
  const { PHONE_ADDRESS_BOOK, QUOREL } = ContactSources;
  const source = isBlocked || known === PHONE_ADDRESS_BOOK ? PHONE_ADDRESS_BOOK : QUOREL;
  const contact = { id, name, mobileNumber: formatNumber(digits), source };
  await db.ref().update({ [contactPath(uid, id)]: contact, [`${contactOwnersPath(id)}/${uid}`]: true });
  return success(true);
}

/** The invitation claims the id of the number's future user, so that alarms and groups can wait under it. */
async function invite(uid: string, name: string, number: PhoneNumber, services: Services): Promise<Reply> {
  const { db, sms } = services;
  const { digits } = number;
  if (!(await countForDay(db, `invitationsOf/${digits}`, INVITATIONS_OF_A_NUMBER_A_DAY))) return tooMany();
  const senderName = cut(String((await read(db, userFieldPath(uid, 'name'))) ?? ''), LONGEST_QUOTED_NAME);
  const text = getText(await readLocale(db, uid), 'invitationTextMessage', { senderName, downloadLink: DOWNLOAD_LINK });
  if (!(await sms(`+${digits}`, text))) return failure('CODE_NOT_SENT', 'numberNotReached');

  const invited = await claimNumber(number, newUuid(), services);
  // Whoever has signed up while the message was on its way would stay invited for ever.
  if (await findOwner(number, db)) return keepContact(uid, invited, name, number, services);
  await db.ref().update({
    [invitedContactPath(uid, invited)]: { id: invited, name, mobileNumber: formatNumber(digits) },
    [`${invitersPath(invited)}/${uid}`]: true,
  });
  return success(false);
}

/** Makes the user of a number a contact of the caller, or invites whoever has it. The result says which. */
export const addContact: Operation = {
  async run(data, { uid }, services) {
    const { db } = services;
    const number = readPhoneNumber(data);
    if (!number) return invalidNumber();
    const name = textOf(data.name);
    const refusal = refuseName(name);
    if (refusal) return refusal;
    if (!(await countForDay(db, `contactsAddedBy/${uid}`, CONTACTS_FROM_A_SENDER_A_DAY))) return tooMany();

    const owner = await findOwner(number, db);
    if (owner === uid) return failure('NOT_ALLOWED', 'numberIsOwn');
    if (owner === null) return invite(uid, name, number, services);
    return keepContact(uid, owner, name, number, services);
  },
};
