import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { GlobalConfig } from '../../core/GlobalConfig';
import { setConnectionStatus } from '../../state/actions/appState';
import { addContacts } from '../../state/actions/contacts';
import { updateGroup } from '../../state/actions/groups';
import { resetProgress } from '../../state/actions/progress';
import type { Store } from '../../state/store';
import { openAnnasStore } from '../../state/testing/annasStore';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import type { RouteParams } from '../../ui/routes/routeParams';
import { openScreens, type OpenStack } from '../../ui/testing/openScreens';
import { tap } from '../../ui/testing/tap';
import { ChangeGroupMembersConfigScreen } from './ChangeGroupMembersConfigScreen';
import { NewGroupScreen } from './NewGroupScreen';
import { SelectMembersScreen } from '../people/SelectMembersScreen';

const updates: object[] = [];
vi.mock('../../cloud/TaskManager', () => ({ addCloudTask: vi.fn(), addHttpsCloudTask: vi.fn() }));
vi.mock('../../cloud/database', async (load) => ({
  ...(await load<object>()),
  updateDatabase: async (update: object) => void updates.push(update),
}));
vi.mock('../../platform/network', () => ({ network: { isConnected: async () => false } }));

let stack: OpenStack;
let store: Store;

beforeEach(async () => {
  store = openAnnasStore();
  const contacts = ['Ben', 'Cleo'].map((name) => ({ id: name, name, mobileNumber: '', source: 'quorel' as const }));
  store.dispatch(addContacts(contacts));
  stack = await openScreens(store, {
    HomeTabs: null,
    NewGroupScreen,
    SelectMembersScreen,
    ChangeGroupMembersConfigScreen,
  });
});

afterEach(() => {
  GlobalConfig.uid = undefined;
  GlobalConfig.store = undefined;
  updates.length = 0;
  vi.mocked(addHttpsCloudTask).mockReset();
  openDialogs.getItems().forEach(openDialogs.remove);
});

const getRoute = () => stack.getCurrentRoute()?.name;
const closeProgress = () => act(async () => void store.dispatch(resetProgress()));

test('a group whose answer was lost is asked for again, and not twice', async () => {
  await act(async () => stack.navigate('NewGroupScreen'));
  await fireEvent.changeText(screen.getByLabelText('Name'), ' ');
  await tap('Save');
  expect(openDialogs.getItems()[0]?.message).toBe('Group name is required.\nAdd at least one member to the group');
  await tap('OK');

  await fireEvent.changeText(screen.getByLabelText('Name'), ' Choir ');
  await tap('Members', 'Cleo', 'Ben', 'Next');
  vi.mocked(addHttpsCloudTask).mockRejectedValueOnce({ status: 'failure', error: 'Out of order' });
  await tap('Save');
  expect(store.getState().progress.message).toBe('Unable to add group. Out of order');
  await closeProgress();
  await tap('Save');
  const groups = vi.mocked(addHttpsCloudTask).mock.calls.filter(([name]) => name === 'addGroup');
  expect(groups).toHaveLength(2);
  expect(groups[0]).toEqual(groups[1]);
  expect(groups[0]?.[1]).toMatchObject({ name: 'Choir', members: [{ id: 'Cleo' }, { id: 'Ben' }] });
  expect(getRoute()).toBe('HomeTabs');
});

const member = (id: string, order: number, state?: 'inactive') => ({ id, name: id, mobileNumber: '', order, state });

async function configure() {
  const members = { Ben: member('Ben', 1), Cleo: member('Cleo', 2), Dora: member('Dora', 3, 'inactive') };
  store.dispatch(updateGroup('us', { id: 'us', name: 'Us', creator: 'anna', lastUpdatedAt: 1, members }));
  const handOver = vi.fn<RouteParams['ChangeGroupMembersConfigScreen']['updateMembersConfig']>();
  await act(async () =>
    stack.navigate('ChangeGroupMembersConfigScreen', {
      ...{ groupId: 'us', alarmType: 'Personal', headerTitle: '', members: Object.values(members) },
      updateMembersConfig: handOver,
    }),
  );
  return handOver;
}
const turn = (name: string, on: boolean) => fireEvent(screen.getByRole('switch', { name }), 'valueChange', on);

test('members change their turns for this alarm, as long as somebody is alerted', async () => {
  const handOver = await configure();
  await turn('Ben', false);
  await turn('Cleo', false);
  await tap('Save');
  expect(openDialogs.getItems()[0]?.message).toBe('At least one participant should be active.');
  await tap('OK');
  await turn('Dora', true);
  await turn('Ben', true);
  await tap('Move Ben up', 'Save');
  expect(handOver.mock.lastCall?.[0].map(({ id, order, state }) => [id, order, state])).toEqual([
    ['Ben', 1, 'active'],
    ['Cleo', 3, 'inactive'],
    ['Dora', 2, 'active'],
  ]);
  expect([getRoute(), updates]).toEqual(['HomeTabs', []]);
});

test.each([
  ['unchanged too', true, 1, 0],
  ['not without a line', false, 0, 1],
])('the order for future alarms is written, %s', async (_, isConnected, written, refused) => {
  const handOver = await configure();
  await act(async () => void store.dispatch(setConnectionStatus(isConnected)));
  await turn('Apply to Future Alarms', true);
  await tap('Save');
  await expect.poll(() => [updates.length, openDialogs.getItems().length]).toEqual([written, refused]);
  expect([handOver.mock.calls.length, getRoute()]).toEqual([0, 'HomeTabs']);
});
