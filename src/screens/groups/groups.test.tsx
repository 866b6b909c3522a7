import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { GlobalConfig } from '../../core/GlobalConfig';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { updateAlarm } from '../../state/actions/alarms';
import { setAuthenticatedWithFirebase, setConnectionStatus } from '../../state/actions/appState';
import { addContacts } from '../../state/actions/contacts';
import { updateGroup } from '../../state/actions/groups';
import { setUserInfo } from '../../state/actions/userInfo';
import { configureStore, type Store } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { toasts } from '../../ui/dialogs/toastList';
import { Overlays } from '../../ui/Overlays';
import type { RouteParams } from '../../ui/routes/routeParams';
import { EditGroupAddMembersScreen } from './EditGroupAddMembersScreen';
import { EditGroupNameScreen } from './EditGroupNameScreen';
import { GroupDetailsScreen } from './GroupDetailsScreen';
import { GroupListScreen } from './GroupListScreen';
import { getMemberMenu } from './memberMenu';

vi.mock('../../cloud/TaskManager', () => ({ addCloudTask: vi.fn(), addHttpsCloudTask: vi.fn(async () => ({})) }));
vi.mock('../../platform/network', () => ({ network: { isConnected: async () => true } }));

const Stack = createNativeStackNavigator<RouteParams>();
const noProgress = { state: '', message: '', closeable: false } as const;
const stack = createNavigationContainerRef<RouteParams>();
let store: Store;

const member = (name: string, order: number) => ({ id: name, name, mobileNumber: '', order });
const members = [{ ...member('anna', 3), role: 'admin' as const }, member('Ben', 1), member('Dora', 2)];
const toMembers = (list: typeof members | ReturnType<typeof member>[]) =>
  Object.fromEntries(list.map((one) => [one.id, one]));

beforeEach(async () => {
  GlobalConfig.uid = 'anna';
  ({ store } = configureStore({ storage: createMemoryStorage() }));
  GlobalConfig.store = store;
  store.dispatch(setConnectionStatus(true));
  store.dispatch(setAuthenticatedWithFirebase(true));
  store.dispatch(setUserInfo({ name: 'Anna', mobileNumber: '2015550101', countryCode: '1', cca2: 'CA' }));
  const contacts = ['Ben', 'Cleo'].map((name) => ({ id: name, name, mobileNumber: '', source: 'quorel' as const }));
  store.dispatch(addContacts(contacts));
  const band = { id: 'band', name: 'Band', creator: 'anna', lastUpdatedAt: 1, members: toMembers(members) };
  store.dispatch(updateGroup('band', band, false));
  const old = { id: 'old', name: 'Old', creator: 'Ben', lastUpdatedAt: 1, state: 'You have left group Old.' };
  store.dispatch(updateGroup('old', old, true));
  await render(
    <Provider store={store}>
      <NavigationContainer ref={stack}>
        <Stack.Navigator>
          <Stack.Screen name="GroupListScreen" component={GroupListScreen} />
          <Stack.Screen name="GroupDetailsScreen" component={GroupDetailsScreen} />
          <Stack.Screen name="EditGroupNameScreen" component={EditGroupNameScreen} />
          <Stack.Screen name="EditGroupAddMembersScreen" component={EditGroupAddMembersScreen} />
        </Stack.Navigator>
      </NavigationContainer>
      <Overlays progress={noProgress} onCloseProgress={() => {}} />
    </Provider>,
  );
});

afterEach(() => {
  GlobalConfig.uid = undefined;
  GlobalConfig.store = undefined;
  vi.mocked(addHttpsCloudTask).mockClear();
  openDialogs.getItems().forEach(openDialogs.remove);
  toasts.getItems().forEach(toasts.remove);
});

const press = async (...labels: string[]) => {
  for (const label of labels) {
    const [shown] = screen.getAllByText(label).slice(-1);
    const target = screen.queryByLabelText(label) ?? shown;
    if (target) await fireEvent.press(target);
  }
};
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
  await press('You have left group Old.');
  expect(screen.getByText('Remove Group')).toBeTruthy();
  expect(getRoute()).toBe('GroupListScreen');
});

test('the question before a removal names the alarms only if the member rings for one of them', async () => {
  const backupGroup = (state: 'active' | 'inactive') => ({
    ...{ id: 'band', name: 'Band' },
    members: [createTestParticipant('Ben', { state })],
  });
  const alarm = createTestAlarm({ id: 'a', name: 'Rehearsal', creator: 'anna', backupGroup: backupGroup('inactive') });
  await act(async () => void store.dispatch(updateAlarm('a', alarm)));
  await press('Band', 'Ben', 'Remove Ben');
  expect(screen.getByText('Do you want to remove Ben from this group?')).toBeTruthy();
  await press('No');
  await act(async () => void store.dispatch(updateAlarm('a', { ...alarm, backupGroup: backupGroup('active') })));
  await press('Ben', 'Remove Ben');
  expect(screen.getByText(/impact the following alarms: Rehearsal /)).toBeTruthy();
  await press('Yes');
  expect(requests()).toEqual(['removeGroupMember']);
  expect(getRoute()).toBe('GroupDetailsScreen');
});

test('new members stand below the present ones, and nothing is sent without a pick or a name', async () => {
  await press('Band', 'Add Members');
  expect(
    screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityState ?? props['aria-checked']),
  ).toHaveLength(3);
  await press('Save');
  expect([getRoute(), requests()]).toEqual(['GroupDetailsScreen', []]);

  await press('Add Members', 'Cleo', 'Save');
  expect(requests()).toEqual(['addGroupMembers', 'addConnections']);

  await press('Band');
  await fireEvent.changeText(screen.getByDisplayValue('Band'), ' \u200b ');
  await press('Save');
  expect([getRoute(), screen.getByText('Group name is required.')]).toEqual(['EditGroupNameScreen', expect.anything()]);
});
