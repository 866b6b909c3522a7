import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../../core/GlobalConfig';
import type { AlarmGroup, AlarmParticipant, AlarmType } from '../../../model/records/alarm';
import { createTestParticipant } from '../../../model/testing/alarms';
import { addContacts, addInvitedContact } from '../../../state/actions/contacts';
import { updateGroup } from '../../../state/actions/groups';
import { addBlockedContacts } from '../../../state/actions/userInfo';
import { configureStore } from '../../../state/store';
import { createMemoryStorage } from '../../../state/testing/memoryStorage';
import { openDialogs } from '../../../ui/dialogs/openDialogs';
import { toasts } from '../../../ui/dialogs/toastList';
import type { RouteParams } from '../../../ui/routes/routeParams';
import { openScreens } from '../../../ui/testing/openScreens';
import { ReorderParticipantsScreen } from './ReorderParticipantsScreen';
import { SelectBackupsScreen } from './SelectBackupsScreen';
import { SelectBuddyAlarmRecipientScreen } from './SelectBuddyAlarmRecipientScreen';
import { SelectGroupAlarmParticipantsScreen } from './SelectGroupAlarmParticipantsScreen';

const person = (name: string) => ({ id: name.toLowerCase(), name, mobileNumber: '' });
const band = {
  id: 'band',
  name: 'The band',
  creator: 'anna',
  lastUpdatedAt: 1,
  members: {
    anna: { ...person('Anna'), order: 3 },
    ben: { ...person('Ben'), order: 1 },
    cleo: { ...person('Cleo'), order: 2 },
  },
};

/** Anna knows Ben and Cleo, has blocked Carl and invited Dora. */
async function open(hasContacts = true) {
  GlobalConfig.uid = 'anna';
  const { store } = configureStore({ storage: createMemoryStorage() });
  const contacts = ['Ben', 'Cleo', 'Carl'].map((name) => ({ ...person(name), source: 'quorel' as const }));
  store.dispatch(addContacts(hasContacts ? contacts : []));
  store.dispatch(addInvitedContact(person('Dora')));
  store.dispatch(addBlockedContacts(['carl']));
  store.dispatch(updateGroup('band', band));
  const stack = await openScreens(store, {
    HomeTabs: null,
    SelectBackupsScreen,
    SelectGroupAlarmParticipantsScreen,
    SelectBuddyAlarmRecipientScreen,
    ReorderParticipantsScreen,
    ChangeGroupMembersConfigScreen: null,
    NewAlarmScreen: null,
  });
  return stack;
}

/** Opens the picker of an alarm. What it hands back is read as the ids of contacts, or the group. */
async function choose(
  given: AlarmParticipant[] = [],
  group: AlarmGroup | null = null,
  alarmType: AlarmType = 'Personal',
) {
  const stack = await open();
  const onSaveBackups = vi.fn<RouteParams['SelectBackupsScreen']['onSaveBackups']>();
  const params = { alarmType, selectedContacts: given, selectedGroup: group, onSaveBackups };
  await act(async () => stack.navigate('SelectBackupsScreen', params));
  const finish = async () => {
    await tap('Next');
    const [contacts = [], chosen] = onSaveBackups.mock.lastCall ?? [];
    return chosen?.name ?? contacts.map(({ id }) => id).join(' ');
  };
  return { stack, onSaveBackups, finish };
}

/** By label or text. Who is chosen stands twice: the row comes last. */
async function tap(...names: string[]): Promise<void> {
  for (const name of names) {
    const [found] = screen.queryAllByLabelText(name).concat(screen.queryAllByText(name).reverse());
    if (!found) throw new Error(`There is no ${name}`);
    await fireEvent.press(found);
  }
}

afterEach(() => {
  GlobalConfig.uid = undefined;
  openDialogs.getItems().forEach(openDialogs.remove);
  toasts.getItems().forEach(toasts.remove);
});

const gone = createTestParticipant('gone', { name: 'Gina Gone', order: 1 });
const carl = createTestParticipant('carl', { name: 'Carl', order: 1 });
const chosenBand = { ...band, members: [createTestParticipant('ben')] };

test.each<[what: string, given: AlarmParticipant[], group: AlarmGroup | null, taps: string[], chosen: string]>([
  ['contacts in the order of the taps', [], null, ['Cleo', 'Ben', 'Dora'], 'cleo ben dora'],
  ['who comes back goes to the end', [], null, ['Cleo', 'Ben', 'Cleo', 'Cleo'], 'ben cleo'],
  ['who is no contact any more stays', [gone], null, ['Ben'], 'gone ben'],
  ['the cross takes anybody out', [gone, carl], null, ['Remove Gina Gone', 'Remove Carl'], ''],
  ['a tap never takes a blocked contact out', [carl], null, ['Carl', 'OK'], 'carl'],
  ['a group stays after "No"', [], chosenBand, ['Ben', 'No'], 'The band'],
  ['a contact takes its place after "Yes"', [], chosenBand, ['Ben', 'Yes'], 'ben'],
  ['the group is given up for a blocked contact, too', [], chosenBand, ['Carl', 'Yes', 'OK'], ''],
  ['contacts stay after "No"', [gone], null, ['Groups', 'The band', 'No'], 'gone'],
  ['a group takes their place after "Yes"', [gone], null, ['Groups', 'The band', 'Yes'], 'The band'],
  ['a second tap gives a group up', [], null, ['Groups', 'The band', 'The band'], ''],
])('%s', async (_, given, group, taps, chosen) => {
  const { finish } = await choose(given, group);
  await tap(...taps);
  expect(openDialogs.getItems()).toHaveLength(0);
  expect(await finish()).toBe(chosen);
});

test('a search goes on among the groups and leaves the chosen ones in sight', async () => {
  await choose([gone]);
  await tap('Search');
  await fireEvent.changeText(screen.getByPlaceholderText('Search'), 'BE');
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  expect(screen.getByText('~Gina')).toBeTruthy();
  await tap('Groups');
  expect(screen.getByText('No groups found')).toBeTruthy();
  await tap('Cancel');
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
});

test('of the members as they are set up only places and states come back', async () => {
  const { stack, onSaveBackups } = await choose([], null, 'Group');
  await tap('Ben', 'Cleo');
  expect(screen.queryByLabelText('Rearrange Participants')).toBeNull(); // all are alerted at once
  await tap('Groups', 'The band', 'Yes', 'Rearrange Participants');
  const params = stack.getCurrentRoute()?.params as RouteParams['ChangeGroupMembersConfigScreen'];
  expect(params.members.map(({ id }) => id)).toEqual(['ben', 'cleo']);
  const ben = { id: 'ben', order: 2, state: 'inactive' as const, name: 'Somebody else' };
  await act(async () => params.updateMembersConfig([ben, { id: 'cleo', order: 1 }]));
  await act(async () => stack.goBack());
  expect(screen.getByText('1 active and 1 inactive participant')).toBeTruthy();
  await tap('Next');
  expect(onSaveBackups.mock.lastCall?.[1]?.members).toMatchObject([
    { id: 'ben', name: 'Ben', order: 2, state: 'inactive' },
    { id: 'cleo', name: 'Cleo', order: 1 },
  ]);
});

test('of a group all who are in it now can be set up, also who came after the alarm was made', async () => {
  const before = [person('Ben'), person('Gina')].map((member, index) => ({ ...member, order: index + 1 }));
  const { stack, onSaveBackups } = await choose([], { id: 'band', name: 'The band', members: before }, 'Group');
  await tap('Rearrange Participants');
  const params = stack.getCurrentRoute()?.params as RouteParams['ChangeGroupMembersConfigScreen'];
  expect(params.members).toMatchObject([
    { id: 'ben', order: 1 },
    { id: 'cleo', state: 'inactive' },
  ]);
  await act(async () =>
    params.updateMembersConfig([
      { id: 'ben', order: 1 },
      { id: 'cleo', order: 2, state: 'active' },
    ]),
  );
  await act(async () => stack.goBack());
  await tap('Next');
  expect(onSaveBackups.mock.lastCall?.[1]?.members).toMatchObject([
    { id: 'ben' },
    { id: 'cleo', name: 'Cleo', order: 2, state: 'active' },
    { id: 'gina' },
  ]);
});

test('contacts of a personal alarm change their turns, or keep them when the user goes back', async () => {
  const { stack, finish } = await choose([gone]);
  expect(screen.queryByLabelText('Rearrange Participants')).toBeNull();
  await tap('Ben', 'Cleo', 'Rearrange Participants', 'Move Cleo up');
  await act(async () => stack.goBack());
  await tap('Rearrange Participants', 'Move Gina Gone down', 'Move Gina Gone down', 'Move Gina Gone down');
  expect(openDialogs.getItems().map(({ title }) => title)).toEqual(["Can't Move Gina Gone Down"]);
  expect(toasts.getItems().at(-1)?.message).toBe('Gina Gone moved to position 3.');
  await tap('OK', 'Edit');
  expect(await finish()).toBe('ben cleo gone');
});

test.each([
  [
    'SelectGroupAlarmParticipantsScreen',
    ['Cleo', 'Ben', 'Next'],
    'Group',
    ['cleo', 'ben'],
    'Add at least one participant to the alarm',
  ],
  ['SelectBuddyAlarmRecipientScreen', ['Carl', 'OK', 'Ben'], 'Recipient', ['ben'], 'Select a recipient for the alarm'],
] as const)('%s leads to the form, and stays below it', async (name, taps, alarmType, people, refusal) => {
  const stack = await open();
  const onClose = vi.fn();
  await act(async () => stack.navigate(name, { alarmCategoryId: 'family', selectedDate: 5, onClose }));
  await tap('Next');
  expect(toasts.getItems().map(({ message }) => message)).toEqual([refusal]);
  await tap(...taps);
  const routes = stack.getRootState()?.routes;
  expect(routes?.map((route) => route.name)).toEqual(['HomeTabs', name, 'NewAlarmScreen']);
  expect(routes?.at(-1)?.params).toMatchObject({
    ...{ alarmType, alarmCategoryId: 'family', selectedDate: 5, onClose },
    selectedContacts: people.map((id) => ({ id })),
  });
});

test('without a contact who uses the app there is nothing to go on with', async () => {
  const stack = await open(false);
  await act(async () => stack.navigate('SelectBuddyAlarmRecipientScreen', { alarmCategoryId: '' }));
  expect(screen.getByRole('checkbox', { name: /Dora/ })).toBeTruthy();
  expect(screen.queryByText('Next')).toBeNull();
});
