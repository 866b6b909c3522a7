import type { AvatarImages } from '../../model/records/images.ts';
import type { Contact, InvitedContact, PhoneBookEntry } from '../../model/records/people.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { createReducer } from './createReducer.ts';
import { changeAll, removeAll, upsertAll, withChanges } from './records.ts';

export type ContactsState = {
  contacts: Contact[];
  invitedContacts: InvitedContact[];
  /** A sample of the phone book: its first 200 numbers. */
  phoneContacts: PhoneBookEntry[];
  /** As the backend counts them. */
  totalNumberOfContacts: number;
  /** 0 until the contacts were synchronised once. */
  contactsLastUpdatedAt: number;
};

const initialState: ContactsState = {
  contacts: [],
  invitedContacts: [],
  phoneContacts: [],
  totalNumberOfContacts: 0,
  contactsLastUpdatedAt: 0,
};

// What a given contact lacks, such as the picture, stays as it was.
const withContacts = (state: ContactsState, given: Contact[]) =>
  withChanges(state, { contacts: upsertAll(state.contacts, given, withChanges) });

const withImages = (state: ContactsState, contactId: string, images: AvatarImages) =>
  withChanges(state, {
    contacts: changeAll(state.contacts, [contactId], (contact) => withChanges(contact, { images })),
  });

export const contacts = createReducer(initialState, {
  [ActionTypes.ADD_CONTACT]: (state, { payload }) => withContacts(state, [payload.contact]),
  [ActionTypes.ADD_CONTACTS]: (state, { payload }) => withContacts(state, payload.contacts),
  [ActionTypes.DELETE_CONTACT]: (state, { payload }) =>
    withChanges(state, { contacts: removeAll(state.contacts, [payload.contactId]) }),
  [ActionTypes.SET_CONTACT_AVATAR_IMAGES]: (state, { payload }) => withImages(state, payload.contactId, payload.images),
  [ActionTypes.DELETE_CONTACT_AVATAR_IMAGES]: (state, { payload }) => withImages(state, payload.contactId, {}),
  [ActionTypes.ADD_INVITED_CONTACT]: (state, { payload }) =>
    withChanges(state, { invitedContacts: upsertAll(state.invitedContacts, [payload.contact], withChanges) }),
  [ActionTypes.DELETE_INVITED_CONTACT]: (state, { payload }) =>
    withChanges(state, { invitedContacts: removeAll(state.invitedContacts, [payload.contactId]) }),
  [ActionTypes.ADD_PHONE_CONTACTS]: (state, { payload }) => withChanges(state, payload),
  [ActionTypes.SET_TOTAL_NUMBER_OF_CONTACTS]: (state, { payload }) => withChanges(state, payload),
  [ActionTypes.SET_CONTACTS_LAST_UPDATED_AT]: (state, { payload }) => withChanges(state, payload),
});
