import { createContactName } from '../../core/Utils.ts';
import type { Contact, InvitedContact, PhoneBookEntry } from '../../model/records/people.ts';
import type { RootState } from '../rootReducer.ts';
import { createSelector } from './createSelector.ts';
import { contactsSelector, peopleSelector, storedContactsSelector } from './people.ts';
import { rememberForEach } from './rememberForEach.ts';
import { sortByName } from './sortByName.ts';

const invitedContactsSelector = (state: RootState) => state.contacts.invitedContacts;

const listContact = rememberForEach((contact: Contact, blocked: boolean) => ({ ...contact, blocked }));
const listInvitedContact = rememberForEach((contact: InvitedContact) => ({ ...contact, invitationPending: true }));

export const contactListSelector = createSelector(
  [contactsSelector, (state) => state.userInfo.blockedContacts],
  (contacts, blockedContacts) => contacts.map((contact) => listContact(contact, blockedContacts.includes(contact.id))),
);

export const invitedContactListSelector = createSelector([invitedContactsSelector], (contacts) =>
  contacts.map((contact) => listInvitedContact(contact)),
);

/** Contacts by name, then invited contacts by name. */
export const sortedContactListSelector = createSelector(
  [contactListSelector, invitedContactListSelector],
  (contacts, invitedContacts) => [...sortByName(contacts), ...sortByName(invitedContacts)],
);

/** Of these numbers of the phone book those that can still be invited. */
export const makeOtherContactsSelector = () =>
  createSelector(
    [(_state, entries: readonly PhoneBookEntry[]) => entries, storedContactsSelector, invitedContactsSelector],
    (entries, contacts, invitedContacts) => {
      const taken = new Set([...contacts, ...invitedContacts].map(({ mobileNumber }) => mobileNumber));
      const others = entries.filter(({ phoneNumber }) => !taken.has(phoneNumber));
      return sortByName(
        others.map((entry) => ({
          name: createContactName(entry),
          mobileNumber: entry.phoneNumber,
          label: entry.phoneNumberLabel,
        })),
      );
    },
  );

const selectOtherContacts = makeOtherContactsSelector();

export const sortedOtherContactListSelector = (state: RootState) =>
  selectOtherContacts(state, state.contacts.phoneContacts);

const makeThumbnailUrlSelector = () =>
  createSelector(
    [peopleSelector, (state) => state.userInfo.images, (_state, { id }: { id: string }) => id],
    ({ user, contacts, connections }, userImages, id) =>
      connections.get(id)?.images?.avatarThumbnailUrl ||
      contacts.get(id)?.images?.avatarThumbnailUrl ||
      (id === user.id ? userImages?.avatarThumbnailUrl : undefined),
  );

/** The picture of a person, as the source of an image. */
export const makeContactThumbnailSelector = () =>
  createSelector([makeThumbnailUrlSelector()], (uri) => (uri ? { uri } : undefined));
