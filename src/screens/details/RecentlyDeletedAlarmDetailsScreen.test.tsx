import { act, fireEvent, screen } from '@testing-library/react-native';
import { useSelector } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { setExistingAlarmsLoaded, setRecentlyDeletedAlarms } from '../../state/actions/alarms';
import { setAlarmCategories } from '../../state/actions/userInfo';
import { updateGroup } from '../../state/actions/groups';
import type { RootState } from '../../state/rootReducer';
import { recentlyDeletedAlarmsSelector } from '../../state/selectors/alarms/alarmLists';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { openScreens } from '../../ui/testing/openScreens';
import { UnifiedAlarmList } from '../../widgets/alarmList/UnifiedAlarmList';
import { RecentlyDeletedAlarmDetailsScreen } from './RecentlyDeletedAlarmDetailsScreen';

const line = vi.hoisted(() => ({ isThere: true }));
vi.mock('../../sync/account/reach', () => ({ reachBackend: () => async () => line.isThere }));

const at = (time: string) => Date.parse(`${time}+02:00`);

function DeletedAlarms() {
  const alarms = useSelector((state: RootState) => recentlyDeletedAlarmsSelector(state));
  return <UnifiedAlarmList alarms={alarms} arrangement="flat" noAlarmsMessage="None" />;
}

/** The list, on 10 June at 9:00. Anna's daily medicine at 8:00, with Ben, was deleted the day before. */
async function open(changes: Partial<Alarm> = {}) {
  line.isThere = true;
  setWorld('2026-06-10T09:00+02:00');
  GlobalConfig.uid = 'anna';
  const { store } = configureStore({ storage: createMemoryStorage() });
  const alarm = createTestAlarm({
    date: at('2025-06-01T08:00'),
    backupContacts: [createTestParticipant('ben', { order: 1, responseStatus: 'Decline' })],
    isDeleted: true,
    alarmDeletedTimestamp: at('2026-06-09T17:05'),
    ...changes,
  });
  store.dispatch(setRecentlyDeletedAlarms([alarm]));
  store.dispatch(setExistingAlarmsLoaded());
  store.dispatch(
    setAlarmCategories({ c: { id: 'c', name: 'Health', color: 'pink', source: 'user', alarmIds: [alarm.id] } }),
  );
  const stack = await openScreens(store, {
    RecentlyDeletedAlarmsScreen: DeletedAlarms,
    RecentlyDeletedAlarmDetailsScreen,
    AlarmConversationScreen: null,
    AlarmCategoriesListScreen: null,
  });
  return { store, stack, getOwn: () => store.getState().alarms.alarms };
}
afterEach(async () => {
  GlobalConfig.uid = undefined;
  vi.restoreAllMocks();
  await act(async () => openDialogs.getItems().forEach(openDialogs.remove));
});

const openPage = () => fireEvent.press(screen.getByText('Medicine'));
const restore = async (answer: string) => {
  await fireEvent.press(screen.queryByText('Restore Alarm') ?? screen.getByLabelText('Restore Alarm'));
  await fireEvent.press(screen.getByText(answer));
};

test('a deleted alarm is shown as it was, and nothing of it can be changed', async () => {
  const { stack } = await open();
  expect(screen.getByText(/Sun,\sJun\s1$/)).toBeTruthy();
  expect(screen.getByText('Deleted on 9 Jun 2026, 5:05 PM')).toBeTruthy();
  await openPage();
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual([
    ...['Health', 'Date', 'Sun, Jun 1, 2025', 'Time', '8:00 AM', 'Title', 'Medicine', 'Repeat', 'Every day'],
    ...['Participants', 'Chat', 'You', 'Creator', '~Ben'],
    ...['Restore Alarm', 'This alarm has been deleted on 9 Jun 2026, 5:05 PM', 'Medicine'],
  ]);
  expect(screen.getByLabelText('Ben')).toBeTruthy(); // without an answer
  await fireEvent.press(screen.getByText('Health'));
  expect(stack.getCurrentRoute()?.name).toBe('RecentlyDeletedAlarmDetailsScreen');
  await fireEvent.press(screen.getByText('Chat'));
  expect(stack.getCurrentRoute()).toMatchObject({ name: 'AlarmConversationScreen', params: { status: false } });
});

test('who has left the group of a deleted alarm since does not take part in it any more', async () => {
  const members = ['ben', 'cleo'].map((id, index) => createTestParticipant(id, { order: index + 1 }));
  const { store } = await open({ type: 'Group', backupGroup: { id: 'band', name: 'The band', members } });
  await openPage();
  expect(screen.queryByText('(excluded)')).toBeNull();
  const band = {
    id: 'band',
    name: 'The band',
    creator: 'anna',
    lastUpdatedAt: 1,
    members: { ben: { id: 'ben', name: 'Ben', mobileNumber: '', order: 1 } },
  };
  await act(async () => void store.dispatch(updateGroup('band', band)));
  await screen.findByText('(excluded)');
  expect(screen.getAllByText(/^~|excluded/).map(({ props }) => props.children)).toEqual([
    '~Ben',
    '~Cleo',
    '(excluded)',
  ]);
});

test.each([
  ['row', () => {}],
  ['page', openPage],
])('an alarm restored from its %s is on again at its next time, and the list is in front', async (_, prepare) => {
  const { stack, getOwn } = await open({ status: false, timezoneSetting: 'explicit' });
  await prepare();
  await restore('No');
  expect(getOwn()).toEqual([]);
  await restore('Yes');
  await expect.poll(getOwn).toMatchObject([{ status: true, date: at('2026-06-11T08:00') }]);
  expect(await screen.findByText('None')).toBeTruthy();
  expect(stack.getCurrentRoute()?.name).toBe('RecentlyDeletedAlarmsScreen');
});

test('what cannot be restored stays deleted, and its page stays open', async () => {
  const { getOwn, stack } = await open();
  line.isThere = false;
  await openPage();
  await restore('Yes');
  expect(await screen.findByText("Can't Restore Alarm")).toBeTruthy();
  expect([getOwn(), stack.getCurrentRoute()?.name]).toEqual([[], 'RecentlyDeletedAlarmDetailsScreen']);
});

test('an instant alarm only says why it cannot be restored', async () => {
  await open({ creationMode: 'instantAlarm' });
  await restore('OK');
  expect(screen.queryByText('Restore Alarm?')).toBeNull();
});

test('an alarm restored elsewhere while its page is open leaves a way back', async () => {
  const { store, stack } = await open();
  await openPage();
  await act(async () => store.dispatch(setRecentlyDeletedAlarms([])));
  await fireEvent.press(await screen.findByText('Go Back'));
  expect(stack.getCurrentRoute()?.name).toBe('RecentlyDeletedAlarmsScreen');
});
