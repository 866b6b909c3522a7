import type { AvatarImages } from '../../model/records/images.ts';
import type {
  Connection,
  Contact,
  InvitedContact,
  PhoneBookEntry,
  StoredConnection,
} from '../../model/records/people.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { action } from './action.ts';

export const addContact = (contact: Contact) => action(ActionTypes.ADD_CONTACT, { contact });
export const addContacts = (contacts: Contact[]) => action(ActionTypes.ADD_CONTACTS, { contacts });
export const deleteContact = (contactId: string) => action(ActionTypes.DELETE_CONTACT, { contactId });
export const setContactAvatarImages = (contactId: string, images: AvatarImages) =>
  action(ActionTypes.SET_CONTACT_AVATAR_IMAGES, { contactId, images });
export const deleteContactAvatarImages = (contactId: string) =>
  action(ActionTypes.DELETE_CONTACT_AVATAR_IMAGES, { contactId });
export const addInvitedContact = (contact: InvitedContact) => action(ActionTypes.ADD_INVITED_CONTACT, { contact });
export const deleteInvitedContact = (contactId: string) => action(ActionTypes.DELETE_INVITED_CONTACT, { contactId });
export const addPhoneContacts = (phoneContacts: PhoneBookEntry[]) =>
  action(ActionTypes.ADD_PHONE_CONTACTS, { phoneContacts });
export const setTotalNumberOfContacts = (totalNumberOfContacts: number) =>
  action(ActionTypes.SET_TOTAL_NUMBER_OF_CONTACTS, { totalNumberOfContacts });
export const setContactsLastUpdatedAt = (contactsLastUpdatedAt: number) =>
  action(ActionTypes.SET_CONTACTS_LAST_UPDATED_AT, { contactsLastUpdatedAt });

export const addConnection = (id: string, fields: StoredConnection) =>
  action(ActionTypes.ADD_CONNECTION, { id, ...fields });
export const addConnections = (connections: Connection[]) => action(ActionTypes.ADD_CONNECTIONS, { connections });
export const setConnectionAvatarImages = (id: string, images: AvatarImages) =>
  action(ActionTypes.SET_CONNECTION_AVATAR_IMAGES, { id, images });
export const deleteConnectionAvatarImages = (id: string) => action(ActionTypes.DELETE_CONNECTION_AVATAR_IMAGES, { id });
