import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { requestRequiredPermissions } from '../../device/PermissionManager';
import { createList } from '../../ui/dialogs/createList';
import type { ScreenProps } from '../../ui/navigation/stack';
import { finishRequestingPermissionsAndAddTask } from '../../ui/phone/permissionRequests';
import { RequestPermissionsScreen } from './RequestPermissionsScreen';

type Props = ScreenProps<'RequestPermissionsScreen'>;

const phone = {
  version: 34,
  allowed: new Set<string>(),
  notifications: 'denied',
  opened: [''],
  returnToApp: () => {},
};
vi.mock('../../ui/frames/pageFoot', () => ({ usePageFoot: () => ({}) }));
vi.mock('../../platform/device', () => ({ device: { getSystemVersion: () => phone.version } }));
vi.mock('../../platform/permissions', () => ({
  permissions: { check: async () => 'denied', request: async () => phone.notifications },
}));
vi.mock('../../platform/phone', () => {
  const isAllowed = (name: string) => async () => phone.allowed.has(name);
  const DeviceState = {
    areNotificationsEnabled: isAllowed('Allow Notifications'),
    isIgnoringBatteryOptimizations: isAllowed('Manage Battery Optimization'),
    canScheduleExactAlarm: isAllowed('Schedule Alarms'),
    canShowFullScreenIntents: isAllowed('Show Alarm on Full Screen'),
    openNotificationSettings: async () => phone.opened.push('notifications'),
    openBatteryOptimizationSettings: async () => phone.opened.push('battery'),
  };
  const on = (_event: string, listener: () => void) => {
    phone.returnToApp = listener;
    return () => {};
  };
  return { modules: { DeviceState }, on };
});

// The navigator, as far as this screen needs it.
const navigation: Props['navigation'] = Object({});
const stack = createList<Props['route']>();
vi.mock('../../ui/navigation/stack', async (original) => ({
  ...(await original<object>()),
  push: (_: unknown, name: Props['route']['name'], params: Props['route']['params']) =>
    stack.add({ key: `${name} ${Math.random()}`, name, params }),
  removeRoute: (_: unknown, key: string) =>
    stack
      .getItems()
      .filter((route) => route.key === key)
      .forEach(stack.remove),
}));
const App = () =>
  stack.useItems().map((route) => <RequestPermissionsScreen key={route.key} navigation={navigation} route={route} />);

const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve)));
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await settle();
};
const titles = ['Allow Notifications', 'Manage Battery Optimization', 'Schedule Alarms', 'Show Alarm on Full Screen'];
const shownTitles = () => titles.filter((title) => screen.queryByText(title));

/** Opens the screen and tells when whoever asked for it may go on. */
async function request() {
  const goOn = vi.fn();
  void requestRequiredPermissions(navigation).then(goOn);
  await settle();
  return goOn;
}

beforeEach(async () => {
  Object.assign(phone, { version: 34, allowed: new Set(), notifications: 'denied', opened: [] });
  await render(<App />);
});

test('one dialog at a time, and everybody who waits goes on however the screen closes', async () => {
  const finishContactsPrompt = await finishRequestingPermissionsAndAddTask();
  const goOn = [await request(), await request()];
  expect(stack.getItems()).toHaveLength(0);

  finishContactsPrompt();
  await settle();
  expect(stack.getItems()).toHaveLength(1);
  await press('Later');
  expect(goOn.map((told) => told.mock.calls.length)).toEqual([1, 0]);

  expect(stack.getItems()).toHaveLength(1);
  await act(() => stack.getItems().forEach(stack.remove)); // the back key
  await settle();
  expect(goOn.map((told) => told.mock.calls.length)).toEqual([1, 1]);
});

test('shows what is missing on this version of Android, and goes once nothing is', async () => {
  phone.version = 29;
  const goOn = await request();
  expect(shownTitles()).toEqual(['Allow Notifications', 'Schedule Alarms']);

  phone.allowed.add('Schedule Alarms');
  phone.returnToApp();
  await settle();
  expect(shownTitles()).toEqual(['Allow Notifications']);
  expect(goOn).not.toHaveBeenCalled();

  phone.allowed.add('Allow Notifications');
  phone.returnToApp();
  await settle();
  expect(stack.getItems()).toHaveLength(0);
  expect(goOn).toHaveBeenCalledOnce();
});

test.each([
  ['refused this time', 'denied', []],
  ['refused for good: only the settings help', 'blocked', ['notifications']],
])('notifications %s', async (_what, answer, opened) => {
  phone.notifications = answer;
  await request();
  await press('Allow Notifications');
  expect(phone.opened).toEqual(opened);
  expect(shownTitles()).toEqual(titles);
  await press('Later');
});
