import { ContactSources } from '../../core/constants/people';
import { GlobalConfig } from '../../core/GlobalConfig';
import { isNumber, isOneOf, isText, readEntries, readForm } from '../../core/guards';
import { compareObjectsProperties, getObjectWithId } from '../../core/Utils';
import { readAvatarImages } from '../../model/checks/images';
import { isKey, userInfoFieldPath } from '../../model/paths';
import type { Contact, InvitedContact } from '../../model/records/people';
import {
  addContact,
  addContacts,
  addInvitedContact,
  deleteContact,
  deleteInvitedContact,
  setContactsLastUpdatedAt,
  setTotalNumberOfContacts,
} from '../../state/actions/contacts';
import { batchActions } from '../../state/actions/root';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { followChildren, followValue, readChildren, readFollowed } from '../line/listeners';

const readInvitedContacts = readEntries(readForm<InvitedContact>({ id: isText, name: isText, mobileNumber: isText }));
const readContact = readForm<Contact>({
  id: isKey,
  name: isText,
  mobileNumber: isText,
  source: isOneOf(ContactSources),
  images: { read: readAvatarImages },
});

const isSameContact = (stored: Contact | undefined, given: Contact): boolean =>
  stored !== undefined && compareObjectsProperties(stored, given, ['name', 'mobileNumber', 'source']);

const isSameInvitedContact = (stored: InvitedContact | undefined, given: InvitedContact): boolean =>
  stored !== undefined && compareObjectsProperties(stored, given, ['name', 'mobileNumber']);

/** Reads all contacts at once; those that are gone from the database leave the store. */
const readContacts =
  (uid: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const snapshot = await readFollowed(userInfoFieldPath(uid, 'contacts'));
    if (GlobalConfig.uid !== uid) {
      return;
    }
    const contacts = readChildren(snapshot, readContact);
    const gone = getState().contacts.contacts.filter(({ id }) => !snapshot.hasChild(id));
    dispatch(batchActions(addContacts(contacts), ...gone.map(({ id }) => deleteContact(id))));
  };

/** Who has joined while the app was closed is no longer invited either. */
const followInvitedContacts = (): AsyncAction => (dispatch, getState) => {
  followValue(userInfoFieldPath(getUserId(), 'invitedContacts'), (value) => {
    const invited = Object.values(readInvitedContacts(value) ?? {});
    const stored = getState().contacts.invitedContacts;
    invited
      .filter((contact) => !isSameInvitedContact(getObjectWithId(stored, contact.id), contact))
      .forEach((contact) => dispatch(addInvitedContact(contact)));
    stored.filter(({ id }) => !getObjectWithId(invited, id)).forEach(({ id }) => dispatch(deleteInvitedContact(id)));
  });
};

/** Keeps contacts and invited numbers in the store. Settles once the contacts have been read. */
export const loadContacts = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const uid = getUserId();
  const path = userInfoFieldPath(uid, 'contacts');
  const findContact = (id: string) => getObjectWithId(getState().contacts.contacts, id);

  const takeContact = (value: unknown): void => {
    const contact = readContact(value);
    if (contact && !isSameContact(findContact(contact.id), contact)) {
      dispatch(addContact(contact));
    }
  };

  followChildren(path, { onChanged: takeContact, onRemoved: (id) => dispatch(deleteContact(id)) });
  dispatch(followInvitedContacts());
  followValue(userInfoFieldPath(uid, 'totalNumberOfContacts'), (count) => {
    if (isNumber(count)) {
      dispatch(setTotalNumberOfContacts(count));
    }
  });
  followValue(userInfoFieldPath(uid, 'contactsLastUpdatedAt'), (time) => {
    if (isNumber(time)) {
      dispatch(setContactsLastUpdatedAt(time));
    }
  });

  await dispatch(readContacts(uid));
  if (GlobalConfig.uid !== uid) {
    return;
  }
  followChildren(path, { onAdded: takeContact });
};
