import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { GlobalConfig } from '../../core/GlobalConfig';
import { StorageManager } from '../../platform/storage/StorageManager';
import { setConnectionStatus } from '../../state/actions/appState';
import {
  addContacts,
  addInvitedContact,
  addPhoneContacts,
  deleteContact,
  setContactsLastUpdatedAt,
} from '../../state/actions/contacts';
import { updateGroup } from '../../state/actions/groups';
import type { Store } from '../../state/store';
import { openAnnasStore } from '../../state/testing/annasStore';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { openScreens, type OpenStack } from '../../ui/testing/openScreens';
import { ContactDetailsScreen } from './ContactDetailsScreen';
import { ContactListScreen } from './ContactListScreen';
import { describeContacts } from './describeContacts';
import { EditContactNameScreen } from './EditContactNameScreen';
import { InvitedContactDetailsScreen } from './InvitedContactDetailsScreen';

const refreshed: string[] = [];
vi.mock('../../cloud/TaskManager', () => ({ addCloudTask: vi.fn(), addHttpsCloudTask: vi.fn() }));
vi.mock('../../platform/network', () => ({ network: { isConnected: async () => false } }));
vi.mock('../../device/ContactUtils', async (load) => ({
  ...(await load<object>()),
  refreshContacts: (from: string) => async () => void refreshed.push(from),
}));

let stack: OpenStack;
let store: Store;

const byHand = (name: string) => ({ id: name, name, mobileNumber: `+1${name}`, source: 'quorel' as const });
const invited = (name: string) => ({ id: name, name, mobileNumber: `+1${name}` });

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: 1_000_000 });
  store = openAnnasStore();
});

afterEach(async () => {
  vi.useRealTimers();
  GlobalConfig.uid = undefined;
  GlobalConfig.store = undefined;
  refreshed.length = 0;
  openDialogs.getItems().forEach(openDialogs.remove);
  vi.mocked(addHttpsCloudTask).mockReset();
  await StorageManager.removeData(['groupsMovedToContactsScreenAlertShown']);
});

const open = async () => {
  stack = await openScreens(store, {
    HomeTabs: ContactListScreen,
    ContactDetailsScreen,
    EditContactNameScreen,
    InvitedContactDetailsScreen,
    AlertWithImageTextAndButtonsScreen: null,
  });
};
const getRoute = () => stack.getCurrentRoute()?.name;
const press = async (label: string) => fireEvent.press(screen.queryByLabelText(label) ?? screen.getByText(label));

test('contacts are looked for once in a minute of rest, wherever the user asks for it', async () => {
  store.dispatch(addContacts([byHand('Ben')]));
  await open();
  const fromHeader = () => act(async () => GlobalConfig.eventEmitter.emit('refreshContactList'));
  await fromHeader();
  vi.setSystemTime(1_050_000);
  await press('Refresh');
  vi.setSystemTime(1_100_000); // less than a minute after the one that was dropped
  await fromHeader();
  expect(refreshed).toEqual(['navigationBarButton']);
  vi.setSystemTime(1_160_000);
  await press('Refresh');
  expect(refreshed).toEqual(['navigationBarButton', 'footerButton']);
});

test('a search finds names by any part, and says when nobody can be found yet', async () => {
  store.dispatch(addContacts([byHand('Zoe'), byHand('ben')]));
  store.dispatch(addInvitedContact(invited('Abe')));
  const entry = { givenName: 'Eve', middleName: '', familyName: '', phoneNumberLabel: '' };
  const numbers = Array.from({ length: 101 }, (_, place) => ({ ...entry, phoneNumber: String(place) }));
  store.dispatch(addPhoneContacts(numbers));
  await open();
  const listed = () => screen.getAllByText(/^(Zoe|ben|Abe)$/).map(({ props }) => props.children);
  expect(listed()).toEqual(['ben', 'Zoe', 'Abe']);
  expect(screen.getByText('Over 100 other contacts')).toBeTruthy();
  await act(async () => void store.dispatch(addPhoneContacts(numbers.slice(1))));
  expect(await screen.findByText('100 other contacts')).toBeTruthy();

  await act(async () => GlobalConfig.eventEmitter.emit('toggleContactListSearchBar'));
  const search = (text: string) => fireEvent.changeText(screen.getByLabelText('Search'), text);
  await search('BE');
  expect(listed()).toEqual(['ben', 'Abe']);
  expect(screen.queryByText('100 other contacts')).toBeNull();
  await search('x');
  expect(screen.getByText('Checking which contacts are using Quorel')).toBeTruthy();
  await act(async () => void store.dispatch(setContactsLastUpdatedAt(1)));
  expect(await screen.findByText('No contacts found')).toBeTruthy();
});

test('who has groups is told once where they are now', async () => {
  store.dispatch(updateGroup('band', { id: 'band', name: 'Band', creator: 'anna', members: {}, lastUpdatedAt: 1 }));
  await open();
  await vi.waitUntil(() => getRoute() === 'AlertWithImageTextAndButtonsScreen');
  await screen.unmount();
  await open();
  await act(() => new Promise((done) => setTimeout(done, 50)));
  expect(getRoute()).toBe('HomeTabs');
});

test('who is gone from the backend leaves without an error, and no page turns into "not found" on the way out', async () => {
  store.dispatch(addContacts([byHand('Ben')]));
  store.dispatch(addInvitedContact(invited('Dora')));
  await open();
  await act(async () => stack.navigate('InvitedContactDetailsScreen', { contactId: 'Dora', contactName: 'Dora' }));
  vi.mocked(addHttpsCloudTask).mockRejectedValueOnce({ status: 'failure', error: "Invited contact doesn't exist" });
  await press('Remove Contact');
  expect(getRoute()).toBe('HomeTabs');
  expect(store.getState().contacts.invitedContacts).toEqual([]);
  expect(store.getState().progress.state).not.toBe('error');

  await act(async () => stack.navigate('ContactDetailsScreen', { contactId: 'Ben' }));
  const told = new Promise<void>((done) => void store.subscribe(done)); // screens hear of changes a little later
  store.dispatch(deleteContact('Ben'));
  await act(() => told);
  expect(screen.getByText('Added manually')).toBeTruthy();
  await act(async () => stack.navigate('ContactDetailsScreen', { contactId: 'Nobody' }));
  expect(screen.getByText(/unable to find the selected contact/)).toBeTruthy();
});

test.each([
  ['EditContactNameScreen', { contactId: 'Ben', currentContactName: 'Ben' }],
  ['InvitedContactDetailsScreen', { contactId: 'Ben', contactName: 'Ben' }],
])('a name that is typed without a line stays on its page: %s', async (page, params) => {
  store.dispatch(addInvitedContact(invited('Ben')));
  store.dispatch(setConnectionStatus(false));
  await open();
  await act(async () => stack.dispatch(StackActions.push(page, params)));
  await fireEvent.changeText(screen.getByDisplayValue('Ben'), 'Benny');
  await press('Save');
  await expect.poll(() => openDialogs.getItems().length).toBe(1);
  await act(async () => {});
  expect(getRoute()).toBe(page);
  expect(screen.getByDisplayValue('Benny')).toBeTruthy();
});

const contact = { id: '', name: '' };
const invitation = { ...contact, invitationPending: true };
test.each([
  [[contact, contact, contact], undefined, "3 Quorel contacts\nDon't see all your contacts?"],
  [[invitation, invitation], undefined, "2 pending invitations\nDon't see all your contacts?"],
  [[contact, invitation], 1, /^1 Quorel contact, 1 pending invitation\nLast synced at .+1970.+\nDon't see/],
])('the line below %j', (listed, lastSync, text) => {
  expect(describeContacts(listed, lastSync)).toEqual(typeof text === 'string' ? text : expect.stringMatching(text));
});
