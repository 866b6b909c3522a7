import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../core/GlobalConfig';
import { phone } from '../core/phone';
import type { Alarm } from '../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../model/testing/alarms';
import { setWorld } from '../model/testing/world';
import { setNotificationsEnabled } from '../state/actions/appState';
import { addBackupAlarm, removeBackupAlarm } from '../state/actions/participantAlarms';
import { configureStore, type Store } from '../state/store';
import { createMemoryStorage } from '../state/testing/memoryStorage';
import { enterChat } from '../sync/chat/currentChat';
import { coverDialogs } from '../ui/dialogs/alarmCover';
import { Overlays } from '../ui/Overlays';
import { noticeBars } from '../ui/dialogs/noticeBars';
import { openDialogs } from '../ui/dialogs/openDialogs';
import { toasts } from '../ui/dialogs/toastList';
import { handleNotification } from './notifications';

vi.mock('./pushes', () => ({ handlePush: () => async () => {} }));
const { beep } = vi.hoisted(() => ({ beep: vi.fn() }));
vi.mock('../device/rings/ringSound', () => ({ playNotificationSound: beep }));
vi.mock('../platform/network', () => ({ network: { isConnected: async () => false } }));

const opened: string[] = [];
const routes: object[] = [];
const stack = {
  dispatch: ({ payload }: { payload?: object }) => void opened.push(Object(payload).name),
  getState: () => Object({ routes }),
};

let store: Store;

/** Ben's phone, with an alarm that Anna has made for him too. It rings for him at 08:15. */
const receive = async (time: string, changes: Partial<Alarm>, push: object): Promise<void> => {
  setWorld(`2026-06-10T${time}+02:00`, 'ben');
  const ben = createTestParticipant('ben', { order: 1 });
  const alarm = createTestAlarm({ backupContacts: [ben], responseStatus: 'Not Responded', ...changes });
  store.dispatch(addBackupAlarm(alarm.id, alarm));
  const whole = { type: 'backupAlarmAdded', alarmId: alarm.id, message: 'From Anna', foreground: true, ...push };
  await store.dispatch(handleNotification(whole, stack));
};
const shown = () => ({
  toasts: toasts.getItems().map(({ message }) => message),
  bars: noticeBars.getItems().map(({ message }) => message),
  dialogs: openDialogs.getItems().map(({ title }) => title),
  opened,
});

beforeEach(() => {
  ({ store } = configureStore({ storage: createMemoryStorage() }));
  GlobalConfig.uid = 'ben';
  opened.length = 0;
  toasts.getItems().forEach((toast) => toasts.remove(toast));
  noticeBars.getItems().forEach((bar) => noticeBars.remove(bar));
  openDialogs.getItems().forEach((dialog) => openDialogs.remove(dialog));
});
afterEach(() => {
  GlobalConfig.uid = undefined;
  vi.restoreAllMocks();
});

const nothing = { toasts: [], bars: [], dialogs: [], opened: [] };
const toast = { ...nothing, toasts: ['From Anna'] };
const page = (name: string) => ({ ...nothing, opened: [name] });

test.each<[what: string, time: string, changes: Partial<Alarm>, push: object, expected: object]>([
  ['an invitation asks', '08:10', {}, {}, { ...nothing, dialogs: ['Respond'] }],
  ['one to an alarm that has passed does not', '08:20', {}, {}, toast],
  ['nor one that was answered', '08:10', { responseStatus: 'Accept' }, {}, toast],
  ['nor one without a text', '08:10', {}, { message: '' }, nothing],
  ['one that was tapped on asks, too', '08:10', {}, { foreground: undefined }, { ...nothing, dialogs: ['Respond'] }],
  ['others say what they have to say', '08:10', {}, { type: 'backupResponded' }, toast],
  ['a type that is not known, too', '08:10', {}, { type: 'fromTomorrow' }, toast],
  ['but not after a tap', '08:10', {}, { type: 'backupResponded', foreground: undefined }, nothing],
  ['a deletion is silent', '08:10', {}, { type: 'participantAlarmDeleted' }, nothing],
  ['a chat message offers the chat', '08:10', {}, { type: 'newAlarmMessage' }, { ...nothing, bars: ['From Anna'] }],
  ['a tap opens it', '08:10', {}, { type: 'newAlarmMessage', foreground: undefined }, page('AlarmConversationScreen')],
  ['a ringing alarm opens its page', '08:20', {}, { type: 'backupAlarm' }, page('BackupAlarmAlertScreen')],
  [
    'a followed alarm opens the own copy',
    '08:10',
    { creator: 'ben' },
    { type: 'subscribedAlarmEdited', subscriberAlarmId: 'alarm-1' },
    page('AlarmDetailsScreen'),
  ],
])('%s', async (_, time, changes, push, expected) => {
  await receive(time, changes, push);
  expect(shown()).toEqual(expected);
});

test('an iPhone beeps by itself', async () => {
  phone.os = 'ios';
  beep.mockClear();
  await receive('08:10', {}, { type: 'backupResponded' });
  phone.os = 'android';
  expect(shown()).toEqual(toast);
  expect(beep).not.toHaveBeenCalled();
});

test.each([
  ['news', {}, 1],
  ['news without a text', { message: '' }, 0],
  ['a deletion', { type: 'participantAlarmDeleted' }, 0],
  ['a tap', { foreground: undefined }, 0],
])('the phone beeps for %s: %o %i times', async (_, push, beeps) => {
  beep.mockClear();
  await receive('08:10', {}, push);
  expect(beep).toHaveBeenCalledTimes(beeps);
});

test('nothing lies above a ringing alarm', async () => {
  coverDialogs();
  await receive('08:10', {}, { type: 'newAlarmMessage' });
  expect(shown()).toMatchObject({ ...toast, dialogs: [undefined] });
});

test('the chat that is open already needs no notice, and no second page after a tap', async () => {
  const leave = store.dispatch(enterChat('alarm-1'));
  await receive('08:10', {}, { type: 'newAlarmMessage' });
  const asked = receive('08:10', {}, { type: 'newAlarmMessage' });
  leave(); // while the backend is asked
  await asked;
  routes.push({ name: 'AlarmConversationScreen', params: { alarmId: 'alarm-1' } });
  await receive('08:10', {}, { type: 'newAlarmMessage', foreground: undefined });
  routes.pop();
  expect(shown()).toEqual(nothing);
});

test('whoever accepts needs the permissions, and the creator sees that it was seen', async () => {
  store.dispatch(setNotificationsEnabled(false));
  await receive('08:10', {}, {});
  const findOwn = () => store.getState().backupAlarms.alarms[0];
  expect(findOwn()?.backupContacts[0]?.seenOn).toBeGreaterThan(0);
  const [invitation] = openDialogs.getItems();
  invitation?.buttons.find(({ text }) => text === 'Accept')?.onPress?.();
  await vi.waitFor(() => expect(opened).toEqual(['RequestPermissionsScreen']));
  expect(findOwn()?.responseStatus).toBe('Accept');
});

test('an open invitation names the time at which the phone will ring by now, and goes with the alarm', async () => {
  await render(
    <Provider store={store}>
      <Overlays progress={{ state: '', message: '', closeable: false }} onCloseProgress={() => {}} />
    </Provider>,
  );
  const people = (...ids: string[]) => ids.map((id, index) => createTestParticipant(id, { order: index + 1 }));
  await act(() => receive('08:10', { backupContacts: people('cleo', 'ben') }, {}));
  screen.getByText(/8:30 AM/);
  const [alarm] = store.getState().backupAlarms.alarms;
  await act(async () => {
    store.dispatch(
      addBackupAlarm('alarm-1', { ...createTestAlarm(), ...alarm, backupContacts: people('ben', 'cleo') }),
    );
  });
  await screen.findByText(/8:15 AM/);
  await act(async () => store.dispatch(removeBackupAlarm('alarm-1')));
  await vi.waitFor(() => expect(openDialogs.getItems()).toEqual([]));
});
