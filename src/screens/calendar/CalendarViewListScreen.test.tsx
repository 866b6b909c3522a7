import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { colors, getColorForAlarmCategory } from '../../core/colorThemes';
import { GlobalConfig } from '../../core/GlobalConfig';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { formatDate } from '../../model/time/texts';
import { StorageManager } from '../../platform/storage/StorageManager';
import { updateAlarms } from '../../state/actions/alarms';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import { setAlarmCategories, updateAlarmCategoryLocally } from '../../state/actions/userInfo';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import type { ScreenProps } from '../../ui/navigation/stack';
import type { RouteParams } from '../../ui/routes/routeParams';
import { openScreens } from '../../ui/testing/openScreens';
import { CalendarViewListScreen } from './CalendarViewListScreen';

let start: RouteParams['SelectAlarmTypeScreen'];
const NewAlarm = ({ route }: ScreenProps<'SelectAlarmTypeScreen'>) => {
  start = route.params;
  return null;
};

beforeEach(() => {
  GlobalConfig.uid = 'anna';
  setWorld('2026-06-10T14:20+02:00');
});
afterEach(async () => {
  vi.restoreAllMocks();
  await StorageManager.removeData(['hideHourlyAlarms']);
});

const alarm = (name: string, time: string, changes: Partial<Alarm> = {}): Alarm =>
  createTestAlarm({ id: name, name, date: Date.parse(`2026-06-${time}+02:00`), ...changes });

const anna = createTestParticipant('anna', { order: 1 });
const fromBen: Partial<Alarm> = { creator: 'ben', type: 'Group', backupContacts: [anna] };

async function open() {
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(
    updateAlarms([
      alarm('Tea', '01T18:00'),
      alarm('Walk', '01T08:00', { repeatType: 'everyMHoursNMinutes', repeat: '8:00' }),
      alarm('Off', '01T09:00', { status: false }),
      alarm('Dentist', '13T11:00', { repeatType: '', repeat: '' }),
    ]),
  );
  store.dispatch(addBackupAlarm('Band', alarm('Band', '01T20:00', { ...fromBen, responseStatus: 'Accept' })));
  store.dispatch(addBackupAlarm('Choir', alarm('Choir', '01T21:00', { ...fromBen, responseStatus: 'Decline' })));
  const stack = await openScreens(store, { HomeTabs: null, CalendarViewListScreen, SelectAlarmTypeScreen: NewAlarm });
  await act(async () => stack.navigate('CalendarViewListScreen'));
  return { stack, store };
}

const getRows = () => screen.queryAllByText(/^(Tea|Walk|Off|Dentist|Band|Choir)$/).map(({ props }) => props.children);

test('a day lists what rings for the user, and remembers that hourly alarms are left out', async () => {
  const { stack } = await open();
  expect(getRows()).toEqual(['Walk', 'Walk', 'Walk', 'Tea', 'Band']);
  await fireEvent.press(screen.getByLabelText('More'));
  await fireEvent.press(screen.getByText('Hide hourly alarms'));
  expect(getRows()).toEqual(['Tea', 'Band']);
  await act(async () => stack.goBack());
  await act(async () => stack.navigate('CalendarViewListScreen'));
  expect(getRows()).toEqual(['Tea', 'Band']);
  await fireEvent.press(screen.getByLabelText('More'));
  await fireEvent.press(screen.getByText('Show hourly alarms'));
  expect(getRows()).toContain('Walk');
});

test('a pressed day stays when the month turns, and new alarms start there from the time at which they are made', async () => {
  const { stack } = await open();
  await fireEvent.press(screen.getByLabelText(/^13 June 2026/));
  await fireEvent.press(screen.getByLabelText('July'));
  expect(screen.getByText('Jul 2026')).toBeTruthy();
  expect(screen.getByText('Showing alarms for 13 Jun 2026')).toBeTruthy();
  expect(getRows()).toContain('Dentist');
  setWorld('2026-06-10T17:40+02:00');
  await fireEvent.press(screen.getByLabelText('New Alarm'));
  expect(formatDate('D MMM HH:mm', start?.selectedDate ?? 0)).toBe('13 Jun 18:30');
  await act(async () => start?.onClose?.());
  expect(stack.getRootState()?.routes.map(({ name }) => name)).toEqual(['HomeTabs', 'CalendarViewListScreen']);
  expect(screen.getByText('Jul 2026')).toBeTruthy();
});

test('a day has a dot for each category, the first to ring first, and says how many alarms there are', async () => {
  const { store } = await open();
  const getDots = () =>
    screen
      .getByLabelText('13 June 2026, 4 alarms')
      .queryAll(({ props }) => StyleSheet.flatten(props.style)?.width === 8)
      .map(({ props }) => StyleSheet.flatten(props.style).backgroundColor);
  expect(getDots()).toEqual([colors.grey]);
  const category = { color: 'blue', source: 'user' } as const;
  store.dispatch(
    setAlarmCategories({
      music: { ...category, id: 'music', name: 'Music', alarmIds: ['Band'] },
      home: { ...category, id: 'home', name: 'Home', alarmIds: ['Tea'] },
    }),
  );
  const [blue, pink] = (['blue', 'pink'] as const).map((color) => getColorForAlarmCategory('light', color));
  await waitFor(() => expect(getDots()).toEqual([colors.grey, blue, blue]));
  store.dispatch(updateAlarmCategoryLocally('music', { color: 'pink' }));
  await waitFor(() => expect(getDots()).toEqual([colors.grey, blue, pink]));
  await fireEvent.press(screen.getByLabelText('May'));
  expect(screen.getByLabelText('31 May 2026')).toBeTruthy();
});

test('in another time zone the same alarms stand on the days on which they ring there', async () => {
  const { store } = await open();
  expect(screen.getByLabelText('1 June 2026, 3 alarms')).toBeTruthy();
  setWorld('2026-06-10T14:20+02:00', 'anna', 'Asia/Tokyo');
  store.dispatch(setAlarmCategories({})); // any news
  expect(await screen.findByLabelText('1 June 2026, 1 alarm')).toBeTruthy();
});
