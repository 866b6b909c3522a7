import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { phone } from '../../core/phone';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { setExistingAlarmsLoaded, updateAlarms } from '../../state/actions/alarms';
import { setConnectionStatus } from '../../state/actions/appState';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import { allAlarmsSelector } from '../../state/selectors/alarms/alarmLists';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { toasts } from '../../ui/dialogs/toastList';
import { Overlays } from '../../ui/Overlays';
import { Theme } from '../../ui/theme';
import { UnifiedAlarmList } from './UnifiedAlarmList';

const drawn = vi.hoisted(() => vi.fn());
vi.mock('../alarmRows/useTileStyle', () => ({ useTileStyle: drawn }));

beforeEach(() => {
  GlobalConfig.uid = 'anna';
  setWorld('2026-06-10T09:00+02:00');
});
afterEach(async () => {
  vi.restoreAllMocks();
  await act(async () => {
    openDialogs.getItems().forEach(openDialogs.remove);
    toasts.getItems().forEach(toasts.remove);
  });
});

const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);
const once = (id: string, changes: Partial<Alarm> = {}): Alarm =>
  createTestAlarm({ id, name: id, repeatType: '', repeat: '', date: at('10T10:00'), ...changes });

async function open(alarms: Alarm[]) {
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(updateAlarms(alarms.filter(({ creator }) => creator === 'anna')));
  alarms
    .filter(({ creator }) => creator !== 'anna')
    .forEach((alarm) => store.dispatch(addBackupAlarm(alarm.id, alarm)));
  const draw = (searchText = '', colorScheme: 'light' | 'dark' = 'light') => (
    <Provider store={store}>
      <Theme colorScheme={colorScheme}>
        <NavigationContainer>
          <UnifiedAlarmList alarms={allAlarmsSelector(store.getState())} searchText={searchText} />
        </NavigationContainer>
      </Theme>
      <Overlays progress={{ state: '', message: '', closeable: false }} onCloseProgress={() => {}} />
    </Provider>
  );
  await render(draw());
  return { store, show: (...how: Parameters<typeof draw>) => screen.rerender(draw(...how)) };
}

test('one changed alarm draws one row anew, another colour scheme all of them', async () => {
  const { store, show } = await open([once('a'), once('b'), once('c')]);
  drawn.mockClear();
  await act(async () => store.dispatch(updateAlarms([once('b', { name: 'Changed' }), once('c', { notes: 'Unseen' })])));
  await show();
  expect(screen.getByText('Changed')).toBeTruthy();
  expect(drawn).toHaveBeenCalledTimes(1);
  await show('', 'dark');
  expect(drawn).toHaveBeenCalledTimes(4);
});

test('a search counts and pages what it finds, and keeps how much was shown', async () => {
  const off = (name: string, count: number) =>
    Array.from({ length: count }, (_, place) => once(`${name} ${place}`, { status: false }));
  const { show } = await open([...off('Tea', 7), ...off('Bread', 3)]);
  expect(screen.getByText('5 more inactive alarms')).toBeTruthy();
  await show('TEA');
  expect(screen.getByText('2 more inactive alarms')).toBeTruthy();
  await fireEvent.press(screen.getByText('Show More'));
  expect(screen.queryByText(/more inactive/)).toBeNull();
  await show('nothing');
  await show();
  expect(screen.queryByText(/more inactive/)).toBeNull();
});

test('an empty list speaks of no alarms only once it is known that there are none', async () => {
  const { store, show } = await open([]);
  await show('tea');
  expect(screen.getByText('Retrieving alarms from the server...')).toBeTruthy();
  store.dispatch(setConnectionStatus(false));
  expect(await screen.findByText(/^Device is offline/)).toBeTruthy();
  store.dispatch(setExistingAlarmsLoaded());
  expect(await screen.findByText('No alarms found')).toBeTruthy();
  await show();
  expect(screen.getByText('Tap "+" to get started.')).toBeTruthy();
});

test("somebody's alarm that the user has left goes from the store, but not before it is known who the user is", async () => {
  const left = once('left', {
    creator: 'ben',
    responseStatus: 'Accept',
    backupContacts: [createTestParticipant('cleo')],
  });
  const countAfter = async (userId: string | undefined) => {
    setWorld('2026-06-10T09:00+02:00', userId);
    const { store } = await open([left]);
    return store.getState().backupAlarms.alarms.length;
  };
  expect([await countAfter('anna'), await countAfter('')]).toEqual([0, 1]);
});

const buddyIs = (responseStatus: 'Accept' | 'Decline'): Partial<Alarm> => ({
  type: 'Group',
  backupContacts: [createTestParticipant('ben', { responseStatus })],
});

test.each<[string, Partial<Alarm>, string]>([
  ['an alarm', {}, 'Disable Alarm?'],
  ['a group alarm for others', buddyIs('Accept'), 'Disabling the group alarm will also'],
  ['a group alarm that all have declined', buddyIs('Decline'), 'Disable Alarm?'],
])('switching off %s asks first, and the switch stays until the answer', async (_, alarm, question) => {
  const { store } = await open([once('a', alarm)]);
  const isOn = () => store.getState().alarms.alarms[0]?.status;
  await fireEvent(screen.getByRole('switch'), 'valueChange', false);
  expect(screen.getByText(new RegExp(question.replace('?', '\\?')))).toBeTruthy();
  expect([isOn(), screen.getByRole('switch').props.value]).toEqual([true, true]);
  await fireEvent.press(screen.getByText('Yes'));
  expect(isOn()).toBe(false);
});

const daily = { date: at('01T08:00'), repeatType: 'days', repeat: '1' } as const;

test.each<[string, Partial<Alarm>, number, string | undefined]>([
  ['still to come', {}, at('10T10:00'), undefined],
  ['that has passed', { date: at('01T08:00') }, at('11T08:00'), undefined],
  ['with an end ahead', { ...daily, endDate: at('20T08:00') }, at('11T08:00'), 'Alarm end date is set to'],
  ['with an end behind', { ...daily, endDate: at('02T08:00') }, at('11T08:00'), 'No end date is set'],
  ['that used to repeat until an end', { endDate: at('20T08:00') }, at('10T10:00'), undefined],
])('switching on an alarm %s', async (_, changes, date, notice) => {
  const { store } = await open([once('a', { status: false, ...changes })]);
  await fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(store.getState().alarms.alarms[0]).toMatchObject({ status: true, date });
  expect(screen.queryAllByText(/end date is set/).map(({ props }) => String(props.children))).toEqual(
    notice ? [expect.stringContaining(notice)] : [],
  );
});

test("an iPhone's screen reader offers what a long press does", async () => {
  Object.assign(phone, { os: 'ios' });
  await open([once('a')]);
  await fireEvent(screen.getByRole('link'), 'accessibilityAction', { nativeEvent: { actionName: 'longpress' } });
  Object.assign(phone, { os: 'android' });
  expect(screen.getByText('Mark Alarm as Done')).toBeTruthy();
});
