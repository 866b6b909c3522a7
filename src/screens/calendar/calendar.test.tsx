import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { colors, getColorForAlarmCategory } from '../../core/colorThemes';
import { GlobalConfig } from '../../core/GlobalConfig';
import type { Alarm } from '../../model/records/alarm';
import type { AlarmCategory } from '../../model/records/category';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { updateAlarms } from '../../state/actions/alarms';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import { setAlarmCategories, updateAlarmCategoryLocally } from '../../state/actions/userInfo';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { Overlays } from '../../ui/Overlays';
import type { RouteParams } from '../../ui/routes/routeParams';
import { CalendarViewListScreen } from './CalendarViewListScreen';

const Stack = createNativeStackNavigator<RouteParams>();

beforeEach(() => {
  GlobalConfig.uid = 'anna';
  setWorld('2026-06-10T15:00+02:00');
});
afterEach(() => void vi.restoreAllMocks());

const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);
const once = (name: string, time: string, changes: Partial<Alarm> = {}) =>
  createTestAlarm({ id: name, name, date: at(time), repeatType: '', repeat: '', ...changes });
const category = (id: string, color: AlarmCategory['color'], ...alarmIds: string[]): AlarmCategory => ({
  id,
  name: id,
  color,
  source: 'user',
  alarmIds,
});

async function open(own: Alarm[], others: Alarm[] = []) {
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(updateAlarms(own));
  others.forEach((alarm) => store.dispatch(addBackupAlarm(alarm.id, alarm)));
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="CalendarViewListScreen" component={CalendarViewListScreen} />
        </Stack.Navigator>
      </NavigationContainer>
      <Overlays progress={{ state: '', message: '', closeable: false }} onCloseProgress={() => {}} />
    </Provider>,
  );
  return store;
}

const findDay = (day: number) => screen.getByRole('radio', { name: new RegExp(`^${day} June 2026`) });
const getDots = (day: number) =>
  findDay(day)
    .queryAll(({ props }) => StyleSheet.flatten(props.style)?.width === 8)
    .map(({ props }) => StyleSheet.flatten(props.style).backgroundColor);
const getRows = () => screen.queryAllByText(/^(Tea|Bread|Milk|Call)$/).map(({ props }) => props.children);

test('a day has a dot for each category that rings, the earliest first, and says how many alarms there are', async () => {
  const store = await open([
    once('Tea', '12T08:00'),
    once('Bread', '12T07:00'),
    once('Milk', '12T09:00'),
    once('Call', '12T10:00'),
  ]);
  const [blue, pink] = (['blue', 'pink'] as const).map((color) => getColorForAlarmCategory('light', color));
  expect([getDots(12), getDots(13)]).toEqual([[colors.grey], []]);
  await act(async () => {
    const categories = [category('home', 'blue', 'Tea', 'Call'), category('shop', 'blue', 'Milk')];
    store.dispatch(setAlarmCategories(Object.fromEntries(categories.map((one) => [one.id, one]))));
  });
  await waitFor(() => expect(getDots(12)).toEqual([colors.grey, blue, blue]));
  await act(async () => store.dispatch(updateAlarmCategoryLocally('shop', { color: 'pink' })));
  await waitFor(() => expect(getDots(12)).toEqual([colors.grey, blue, pink]));
  expect([12, 13].map((day) => findDay(day).props['aria-label'] ?? findDay(day).props.accessibilityLabel)).toEqual([
    '12 June 2026, 4 alarms',
    '13 June 2026',
  ]);
});

test('what is off or declined never shows, and what rings all day long only until it is hidden', async () => {
  const often = { repeatType: 'everyMHoursNMinutes', repeat: '6:0', endDate: at('12T23:00') } as const;
  const alarms = [
    once('Tea', '12T08:00'),
    once('Bread', '12T01:00', often),
    once('Milk', '12T09:00', { status: false }),
  ];
  const declined = once('Call', '12T09:00', {
    creator: 'ben',
    responseStatus: 'Decline',
    backupContacts: [createTestParticipant('anna', { order: 1, responseStatus: 'Decline' })],
  });
  await open(alarms, [declined]);
  await fireEvent.press(findDay(12));
  expect(getRows()).toEqual(['Bread', 'Bread', 'Tea', 'Bread', 'Bread']);
  await fireEvent.press(screen.getByLabelText('July'));
  expect(screen.getByText('Showing alarms for 12 Jun 2026')).toBeTruthy();
  expect(getRows()).toHaveLength(5);
  await fireEvent.press(screen.getByLabelText('More'));
  await fireEvent.press(screen.getByText('Hide hourly alarms'));
  expect(getRows()).toEqual(['Tea']);

  await screen.unmount();
  await open(alarms);
  await fireEvent.press(findDay(12));
  expect(getRows()).toEqual(['Tea']);
  await fireEvent.press(findDay(13));
  expect(screen.getByText('No alarms for this day')).toBeTruthy();
});

test("in another time zone others' alarms move to the days on which they ring there", async () => {
  const call = once('Call', '12T23:00', {
    creator: 'ben',
    responseStatus: 'Accept',
    backupContacts: [createTestParticipant('anna', { order: 1, responseStatus: 'Accept' })],
  });
  const store = await open([], [call]);
  expect([getDots(12), getDots(13)]).toEqual([[colors.grey], []]);
  setWorld('2026-06-10T15:00+02:00', 'anna', 'Asia/Tokyo');
  await act(async () => store.dispatch(setAlarmCategories({}))); // any news
  await waitFor(() => expect([getDots(12), getDots(13)]).toEqual([[], [colors.grey]]));
});
