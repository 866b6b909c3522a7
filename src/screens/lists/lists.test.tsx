import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import type { Alarm } from '../../model/records/alarm';
import type { AlarmCategory } from '../../model/records/category';
import { createTestAlarm } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { addAlarmAcknowledgementAction } from '../../state/actions/alarmActions';
import { setExistingAlarmsLoaded, updateAlarms } from '../../state/actions/alarms';
import {
  deleteAlarmCategoryLocally,
  setAlarmCategories,
  updateAlarmCategoryLocally,
} from '../../state/actions/userInfo';
import { missedAlarmsSelector } from '../../state/selectors/alarms/alarmLists';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openScreens } from '../../ui/testing/openScreens';
import { EditAlarmCategoryScreen } from '../categories/EditAlarmCategoryScreen';
import { CategorizedAlarmListScreen } from './CategorizedAlarmListScreen';
import { FilteredAlarmsScreen } from './FilteredAlarmsScreen';

beforeEach(() => {
  GlobalConfig.uid = 'anna';
  setWorld('2026-06-10T15:00+02:00');
});
afterEach(() => void vi.restoreAllMocks());

const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);
const daily = (name: string, time: string): Alarm => createTestAlarm({ id: name, name, date: at(`01T${time}`) });
const home: AlarmCategory = { id: 'home', name: 'Home', color: 'blue', source: 'user', alarmIds: ['Tea'] };

async function open(alarms: Alarm[]) {
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(updateAlarms(alarms));
  store.dispatch(setAlarmCategories({ home }));
  store.dispatch(setExistingAlarmsLoaded());
  const stack = await openScreens(store, {
    HomeTabs: null,
    TodayAlarmsScreen: FilteredAlarmsScreen,
    ExpiredAlarmsScreen: FilteredAlarmsScreen,
    CategorizedAlarmListScreen,
    EditAlarmCategoryScreen,
    SelectAlarmTypeScreen: null,
  });
  const getRoutes = () => stack.getRootState()?.routes.map(({ name }) => name);
  return { store, stack, getRoutes };
}

test('today shows what waits and what is done, and a date only where the ring is of an earlier day', async () => {
  const done = daily('Bread', '08:00');
  const { store, stack } = await open([daily('Tea', '18:00'), done, daily('Milk', '14:00')]);
  store.dispatch(addAlarmAcknowledgementAction(done, at('10T08:00'), 'anna', at('10T08:01'), 'Done'));
  await act(async () => stack.navigate('TodayAlarmsScreen'));
  const texts = screen.getAllByText(/^(Pending|Acknowledged|Tea|Milk|Bread)$/);
  expect(texts.map(({ props }) => props.children)).toEqual(['Pending', 'Tea', 'Milk', 'Acknowledged', 'Bread']);
  expect(screen.getAllByText(/Jun/)).toEqual([screen.getByText(/^6:00.PM.*Jun.9$/)]);
});

test('a search narrows what is shown, not what is marked as complete', async () => {
  const { store, stack } = await open([daily('Tea', '08:00'), daily('Milk', '14:00')]);
  await act(async () => stack.navigate('ExpiredAlarmsScreen'));
  await fireEvent.press(screen.getByLabelText('Search'));
  await fireEvent.changeText(screen.getByPlaceholderText('Search'), 'TEA');
  expect(screen.queryByText('Milk')).toBeNull();
  await fireEvent.press(screen.getByLabelText('More'));
  await fireEvent.press(screen.getByText('Mark alarms as complete'));
  await fireEvent.press(screen.getByText('Yes'));
  expect(missedAlarmsSelector(store.getState())).toEqual([]);
  expect(await screen.findByText('No alarms found')).toBeTruthy();
  await fireEvent.press(screen.getByText('Cancel'));
  expect(await screen.findByText('No expired alarms')).toBeTruthy();
});

test('the page of a category tells of its new name, and closes alone once the category is gone', async () => {
  const { store, stack, getRoutes } = await open([daily('Tea', '08:00')]);
  await act(async () => stack.navigate('CategorizedAlarmListScreen', { id: 'home', name: 'Home' }));
  expect(screen.getByRole('heading', { name: 'Home' })).toBeTruthy();
  await act(async () => store.dispatch(updateAlarmCategoryLocally('home', { name: 'Family' })));
  expect(await screen.findByRole('heading', { name: 'Family Alarms' })).toBeTruthy();
  await act(async () => stack.navigate('SelectAlarmTypeScreen'));
  await act(async () => store.dispatch(deleteAlarmCategoryLocally('home')));
  await vi.waitFor(() => expect(getRoutes()).toEqual(['HomeTabs', 'SelectAlarmTypeScreen']));
  await act(async () => stack.navigate('CategorizedAlarmListScreen', { id: 'home', name: 'Home' }));
  expect(getRoutes()).toEqual(['HomeTabs', 'SelectAlarmTypeScreen']);
});

test('a new name for a category leaves the colour alone that it got elsewhere meanwhile', async () => {
  const { store, stack, getRoutes } = await open([]);
  await act(async () => stack.navigate('CategorizedAlarmListScreen', { id: 'home', name: 'Home' }));
  await fireEvent.press(screen.getByLabelText('More'));
  await fireEvent.press(screen.getByText('Edit Category'));
  await act(async () => store.dispatch(updateAlarmCategoryLocally('home', { color: 'lime' })));
  await fireEvent.changeText(screen.getByDisplayValue('Home'), 'Family');
  await fireEvent.press(screen.getByText('Save'));
  expect(store.getState().userInfo.alarmCategories.home).toMatchObject({ name: 'Family', color: 'lime' });
  expect(store.getState().pendingActions.softPendingActions).toMatchObject([{ alarmCategory: { name: 'Family' } }]);
  expect(getRoutes()).toEqual(['HomeTabs', 'CategorizedAlarmListScreen']);
});
