/** Tells the backend of the phone book, so that it finds who in there uses the app. */
import { logEvent } from '../cloud/FirebaseProxy';
import { addHttpsCloudTask } from '../cloud/TaskManager';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../core/constants/analytics';
import { debug } from '../core/debug';
import { GlobalConfig } from '../core/GlobalConfig';
import { limits } from '../core/limits';
import { logError } from '../core/LogUtils';
import { chooseSync, findGoneNumbers, readPhoneBook } from '../model/phoneBook';
import type { PhoneBookEntry } from '../model/records/people';
import { session } from '../model/session';
import { modules } from '../platform/phone';
import { phoneBook } from '../platform/records/phoneBook';
import type { PhoneBookContact } from '../platform/services';
import { StorageManager } from '../platform/storage/StorageManager';
import { addPhoneContacts } from '../state/actions/contacts';
import type { AsyncAction } from '../state/store';
import { listEntries } from './phoneBookEntries';

/** As many of the phone book's numbers as the store holds. */
const LONGEST_SAMPLE = 200;

async function countBirthdays(contacts: readonly PhoneBookContact[]): Promise<void> {
  const count = contacts.filter(({ hasBirthday, phoneNumbers }) => hasBirthday && phoneNumbers.length > 0).length;
  const { numberOfContactsWithBirthdaySet } = await StorageManager.retrieveData(['numberOfContactsWithBirthdaySet']);
  if (count > 0 && numberOfContactsWithBirthdaySet === null) {
    await StorageManager.storeData({ numberOfContactsWithBirthdaySet: String(count) });
    void logEvent(UserAnalyticsEvents.USER_HAS_BIRTHDAYS_IN_CONTACT_BOOK, {
      [UserAnalyticsEventParameters.NUMBER_OF_CONTACTS]: count,
    });
  }
}

function readSnapshot(text: string | null): PhoneBookEntry[] | null {
  try {
    return text === null ? null : readPhoneBook(JSON.parse(text));
  } catch (error) {
    logError(error, 'Unable to read the phone book as it was sent last');
    return null;
  }
}

const keepSample = (entries: readonly PhoneBookEntry[]) => addPhoneContacts(entries.slice(0, LONGEST_SAMPLE));

type Sent = { type: 'full'; contactTypeToSync: 'all'; contactsData: string } | { type: 'delta'; contactsData: string };

/** What the backend did not take is sent again by the next sync. */
const send =
  (uid: string, sent: Sent, entries: readonly PhoneBookEntry[]): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    try {
      await addHttpsCloudTask('findContacts', { ...sent, uid, version: 2 });
    } catch (error) {
      debug.log(`Unable to sync ${sent.type} contacts`, error);
      return;
    }
    if (GlobalConfig.uid !== uid) {
      return; // for the phone's new user nothing was sent yet
    }
    dispatch(keepSample(entries));
    await StorageManager.storeData({
      numberOfContacts: String(entries.length),
      ...(sent.type === 'full' && { lastFullContactsSyncPerformedAt: String(session.now()) }),
      ...(entries.length <= limits.maxNumberOfContactsToAllowAutoSync && { contactsDataV2: JSON.stringify(entries) }),
    });
  };

const sendAll = (uid: string, entries: readonly PhoneBookEntry[]): AsyncAction<Promise<void>> => {
  void logEvent(UserAnalyticsEvents.FULL_CONTACTS_SYNC);
  return send(uid, { type: 'full', contactTypeToSync: 'all', contactsData: JSON.stringify(entries) }, entries);
};

const sendChange =
  (uid: string, before: PhoneBookEntry[], entries: PhoneBookEntry[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const delta = await modules.DeviceState.getContactsDelta(before, entries);
    const { newContacts = [], deletedContacts: deleted = [] } = delta;
    const { contacts, userInfo } = getState();
    if (newContacts.length + deleted.length === 0) {
      if (contacts.phoneContacts.length === 0) {
        dispatch(keepSample(entries));
      }
      return;
    }
    const deletedContacts = findGoneNumbers(deleted, entries, userInfo);
    const change = { newContacts, deletedContacts, totalNumberOfContacts: entries.length };
    void logEvent(UserAnalyticsEvents.DELTA_CONTACTS_SYNC);
    await dispatch(send(uid, { type: 'delta', contactsData: JSON.stringify(change) }, entries));
  };

/** Sends all of the phone book at first and once a week, else what has changed. `isForced`: also of a very large one. */
export const syncPhoneBook =
  (isForced = false): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const { uid } = GlobalConfig;
    const { numberOfContacts } = await StorageManager.retrieveData(['numberOfContacts']);
    if (!isForced && Number(numberOfContacts) > limits.maxNumberOfContactsToAllowAutoSync) {
      void logEvent(UserAnalyticsEvents.SKIP_CONTACTS_SYNC_DUE_TO_TOO_MANY_CONTACTS);
      return;
    }
    let contacts: PhoneBookContact[];
    try {
      contacts = await phoneBook.getAll();
    } catch (error) {
      logError(error, 'Error accessing contacts');
      return;
    }
    await countBirthdays(contacts);
    const entries = listEntries(contacts);
    const stored = await StorageManager.retrieveData(['contactsDataV2', 'lastFullContactsSyncPerformedAt']);
    if (!uid || GlobalConfig.uid !== uid) {
      return;
    }
    const before = readSnapshot(stored.contactsDataV2);
    const fullAt = Number(stored.lastFullContactsSyncPerformedAt);
    const extent = chooseSync({ count: entries.length, hasSnapshot: before !== null, fullAt, now: session.now() });
    if (before && extent === 'delta') {
      await dispatch(sendChange(uid, before, entries));
      return;
    }
    if (extent === 'renewal') {
      void logEvent(UserAnalyticsEvents.FULL_CONTACTS_SYNC_AFTER_MAX_INTERVAL);
    }
    if (before && entries.length > limits.maxNumberOfContactsToAllowAutoSync) {
      await StorageManager.removeData(['contactsDataV2']);
    }
    await dispatch(sendAll(uid, entries));
  };

/** Where the phone book may not be read, the backend still notes that it was asked. */
export async function syncManualContacts(): Promise<void> {
  void logEvent(UserAnalyticsEvents.FULL_MANUAL_CONTACTS_SYNC);
  try {
    const { uid } = GlobalConfig;
    await addHttpsCloudTask('findContacts', { type: 'full', contactTypeToSync: 'manual', uid, version: 2 });
  } catch (error) {
    debug.log('Unable to sync manual contacts', error);
  }
}
