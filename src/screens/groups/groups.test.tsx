import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { GlobalConfig } from '../../core/GlobalConfig';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { updateAlarm } from '../../state/actions/alarms';
import { addContacts } from '../../state/actions/contacts';
import { updateGroup, updateGroupAvatarImages } from '../../state/actions/groups';
import { addBlockedContacts } from '../../state/actions/userInfo';
import type { Store } from '../../state/store';
import { openAnnasStore } from '../../state/testing/annasStore';
import type * as groupChanges from '../../sync/people/groupChanges';
import { updateMemberState } from '../../sync/people/groupChanges';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { toasts } from '../../ui/dialogs/toastList';
import { openScreens, type OpenStack } from '../../ui/testing/openScreens';
import { tap } from '../../ui/testing/tap';
import { ChangeGroupMemberStateScreen } from './ChangeGroupMemberStateScreen';
import { EditGroupAddMembersScreen } from './EditGroupAddMembersScreen';
import { EditGroupNameScreen } from './EditGroupNameScreen';
import { GroupDetailsScreen } from './GroupDetailsScreen';
import { GroupListScreen } from './GroupListScreen';
import { getMemberMenu } from './memberMenu';
import { ShowGroupImageScreen } from './ShowGroupImageScreen';

vi.mock('../../cloud/TaskManager', () => ({ addCloudTask: vi.fn(), addHttpsCloudTask: vi.fn(async () => ({})) }));
vi.mock('../../sync/people/groupChanges', async (load) => ({
  ...(await load<typeof groupChanges>()),
  readMemberStates: async () => [
    { id: 'anna', name: 'Anna', state: 'active' },
    { id: 'Dora', name: 'Dora', state: 'inactive' },
  ],
  updateMemberState: vi.fn(() => () => {}),
}));
vi.mock('../../sync/people/avatars', () => ({ deleteGroupAvatar: () => async () => {} }));
vi.mock('../../platform/network', () => ({ network: { isConnected: async () => true } }));

let stack: OpenStack;
let store: Store;

const member = (name: string, order: number) => ({ id: name, name, mobileNumber: '', order });
const members = [{ ...member('anna', 3), role: 'admin' as const }, member('Ben', 1), member('Dora', 2)];
const toMembers = (list: typeof members | ReturnType<typeof member>[]) =>
  Object.fromEntries(list.map((one) => [one.id, one]));

beforeEach(async () => {
  store = openAnnasStore();
  const contacts = ['Ben', 'Cleo'].map((name) => ({ id: name, name, mobileNumber: '', source: 'quorel' as const }));
  store.dispatch(addContacts(contacts));
  const band = { id: 'band', name: 'Band', creator: 'anna', lastUpdatedAt: 1, members: toMembers(members) };
  store.dispatch(updateGroup('band', band, false));
  const old = { id: 'old', name: 'Old', creator: 'Ben', lastUpdatedAt: 1, state: 'You have left group Old.' };
  store.dispatch(updateGroup('old', old, true));
  stack = await openScreens(store, {
    GroupListScreen,
    GroupDetailsScreen,
    EditGroupNameScreen,
    EditGroupAddMembersScreen,
    ChangeGroupMemberStateScreen,
    ShowGroupImageScreen,
    NewInstantAlarmScreen: null,
  });
});

afterEach(() => {
  GlobalConfig.uid = undefined;
  GlobalConfig.store = undefined;
  vi.mocked(addHttpsCloudTask).mockClear();
  openDialogs.getItems().forEach(openDialogs.remove);
  toasts.getItems().forEach(toasts.remove);
});

const getRoute = () => stack.getCurrentRoute()?.name;
const requests = () => vi.mocked(addHttpsCloudTask).mock.calls.map(([name]) => name);

test.each([
  ['self, admin', { isSelf: true, isContact: true, isAdmin: true }, ['leaveGroup', 'changeYourGroupState']],
  ['self', { isSelf: true, isContact: true, isAdmin: false }, ['leaveGroup']],
  [
    'contact, for an admin',
    { isSelf: false, isContact: true, isAdmin: true },
    ['viewMember', 'removeMember', 'changeMemberState'],
  ],
  ['stranger, for an admin', { isSelf: false, isContact: false, isAdmin: true }, ['removeMember', 'changeMemberState']],
  ['contact', { isSelf: false, isContact: true, isAdmin: false }, ['viewMember']],
  ['stranger', { isSelf: false, isContact: false, isAdmin: false }, []],
])('menu of a member: %s', (_, facts, entries) => {
  expect(getMemberMenu(facts)).toEqual(entries);
});

test('the list tells who is in a group, and why the user is in one no more', async () => {
  expect(screen.getByText('Ben, ~Dora, You')).toBeTruthy();
  await tap('You have left group Old.');
  expect(screen.getByText('Remove Group')).toBeTruthy();
  expect(getRoute()).toBe('GroupListScreen');
});

const rehearsal = createTestAlarm({
  ...{ id: 'a', name: 'Rehearsal', creator: 'anna' },
  backupGroup: { id: 'band', name: 'Band', members: [createTestParticipant('Ben')] },
});
const plan = () => act(async () => void store.dispatch(updateAlarm('a', rehearsal)));

test('whoever leaves reads which alarms that changes, and stays on the page if it fails', async () => {
  await plan();
  await tap('Band', 'Leave Group');
  expect(screen.getByText(/impact the following alarms:\s+Rehearsal\s/)).toBeTruthy();
  vi.mocked(addHttpsCloudTask).mockRejectedValueOnce(new Error('The disk is full'));
  await tap('Yes');
  expect([getRoute(), requests()]).toEqual(['GroupDetailsScreen', ['leaveGroup']]);
  await tap('Leave Group', 'Yes');
  expect(getRoute()).toBe('GroupListScreen');
});

test('the sign at the top tells once where to look instead', async () => {
  const isTold = () => screen.queryByText('Notice') !== null;
  await tap('Band', 'Alert Band');
  expect([isTold(), getRoute()]).toEqual([true, 'GroupDetailsScreen']);
  await tap('OK');
  expect(getRoute()).toBe('NewInstantAlarmScreen');
  await act(async () => stack.goBack());
  await tap('Alert Band');
  expect([isTold(), getRoute()]).toEqual([false, 'NewInstantAlarmScreen']);
});

test('only those are handed over whose right to alert a member has changed', async () => {
  await tap('Band', 'Ben', 'Change who can alert Ben', 'Save');
  expect([getRoute(), vi.mocked(updateMemberState).mock.calls]).toEqual(['GroupDetailsScreen', []]);
  await tap('Ben', 'Change who can alert Ben');
  await fireEvent(screen.getByLabelText('Dora'), 'valueChange', true);
  await tap('Save');
  const changed = [{ id: 'Dora', name: 'Dora', state: 'active' }];
  expect(vi.mocked(updateMemberState).mock.calls).toEqual([['band', 'Ben', changed]]);
});

test('who is blocked is not picked, but can be unblocked on the way', async () => {
  await act(async () => void store.dispatch(addBlockedContacts(['Cleo'])));
  await tap('Band', 'Add Members', 'Cleo');
  expect(screen.getByText('You blocked Cleo. Unblock them to add as a member of the group.')).toBeTruthy();
  vi.mocked(addHttpsCloudTask).mockRejectedValueOnce(new Error('The disk is full'));
  await tap('Unblock Contact', 'Save');
  expect([getRoute(), requests()]).toEqual(['GroupDetailsScreen', ['restoreBlockedAlarms']]);
});

test('the large picture closes once it is deleted', async () => {
  const images = { avatarThumbnailUrl: 'https://quorel.localhost/band.png', avatarThumbnailUpdatedOn: 1 };
  await act(async () => void store.dispatch(updateGroupAvatarImages('band', images)));
  await tap('Band', 'Group Image', 'Edit');
  expect(getRoute()).toBe('ShowGroupImageScreen');
  await tap('Delete');
  expect(getRoute()).toBe('GroupDetailsScreen');
});

test('the question before a removal names the alarms only if the member rings for one of them', async () => {
  const backupGroup = (state: 'active' | 'inactive') => ({
    ...{ id: 'band', name: 'Band' },
    members: [createTestParticipant('Ben', { state })],
  });
  const alarm = createTestAlarm({ id: 'a', name: 'Rehearsal', creator: 'anna', backupGroup: backupGroup('inactive') });
  await act(async () => void store.dispatch(updateAlarm('a', alarm)));
  await tap('Band', 'Ben', 'Remove Ben');
  expect(screen.getByText('Do you want to remove Ben from this group?')).toBeTruthy();
  await tap('No');
  await act(async () => void store.dispatch(updateAlarm('a', { ...alarm, backupGroup: backupGroup('active') })));
  await tap('Ben', 'Remove Ben');
  expect(screen.getByText(/impact the following alarms: Rehearsal /)).toBeTruthy();
  await tap('Yes');
  expect(requests()).toEqual(['removeGroupMember']);
  expect(getRoute()).toBe('GroupDetailsScreen');
});

test('new members stand below the present ones, and nothing is sent without a pick or a name', async () => {
  await tap('Band', 'Add Members');
  expect(
    screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityState ?? props['aria-checked']),
  ).toHaveLength(3);
  await tap('Save');
  expect([getRoute(), requests()]).toEqual(['GroupDetailsScreen', []]);

  await plan();
  await tap('Add Members', 'Cleo', 'Save');
  expect(requests()).toEqual(['addGroupMembers', 'addConnections']);
  expect(screen.getByText(/Rehearsal\s+Do you want to add the new members/)).toBeTruthy();
  await tap('No');

  await tap('Band');
  await fireEvent.changeText(screen.getByDisplayValue('Band'), ' \u200b ');
  await tap('Save');
  expect([getRoute(), screen.getByText('Group name is required.')]).toEqual(['EditGroupNameScreen', expect.anything()]);
});
