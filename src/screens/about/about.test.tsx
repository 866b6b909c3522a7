import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { phone } from '../../core/phone';
import type { Action } from '../../state/Action';
import { setLatestRelease, setNotificationsEnabled } from '../../state/actions/appState';
import { setUserEmail, setUserMobileNumber } from '../../state/actions/userInfo';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { openScreens } from '../../ui/testing/openScreens';
import { tap } from '../../ui/testing/tap';
import { AboutScreen } from './AboutScreen';
import { PrivacyPolicyScreen, TermsOfServiceScreen, ViewLicensesScreen } from './legalPages';
import { ReleaseNotesScreen } from './ReleaseNotesScreen';
import { TroubleshootingScreen } from './TroubleshootingScreen';

const world = vi.hoisted(() => ({ done: [] as string[], reply: {} as Record<string, unknown> }));
vi.mock('../../cloud/TaskManager', () => ({
  async addHttpsCloudTask(name: string, { email = '' }) {
    world.done.push(`${name} ${email}`.trim());
    if (world.reply.status === 'failure') throw world.reply;
    return world.reply;
  },
}));
vi.mock('../../platform/phone', () => {
  const get = (_: object, name: string) => async () => world.done.push(name);
  return { modules: { DeviceState: new Proxy({}, { get }) }, on: () => () => {} };
});
vi.mock('../../platform/device', () => ({ device: { getBuildNumber: () => 7, getSystemVersion: () => 34 } }));
vi.mock('../../platform/share', () => ({
  share: { openAddress: async (address: string) => world.done.push(address.replace('https://quorel.example', '')) },
}));
vi.mock('../../sync/alarms/loading/refresh', () => ({ refreshAlarms: () => async () => world.done.push('refresh') }));
vi.mock('../../sync/user/userRecord', async (load) => ({
  ...(await load<object>()),
  saveUserEmail: (_uid: string, email: string) => world.done.push(`keep ${email}`),
}));

beforeEach(() => {
  GlobalConfig.uid = 'anna';
  phone.os = 'android';
  Object.assign(world, { done: [], reply: {} });
  openDialogs.getItems().forEach(openDialogs.remove);
});

async function open(name: 'AboutScreen' | 'ReleaseNotesScreen' | 'TroubleshootingScreen', ...changes: Action[]) {
  const { store } = configureStore({ storage: createMemoryStorage() });
  GlobalConfig.store = store;
  changes.forEach(store.dispatch);
  const stack = await openScreens(store, {
    HomeTabs: null,
    AboutScreen,
    ReleaseNotesScreen,
    TroubleshootingScreen,
    WelcomeAlarmsListScreen: null,
    ReportProblemScreen: null,
    RequestPermissionsScreen: null,
  });
  await act(async () => stack.navigate(name));
  return { store, stack };
}

const shows = (label: string): boolean => screen.queryByText(label) !== null;

test.each<[os: typeof phone.os, ringing: string[]]>([
  ['android', ["Help! My alarm didn't ring", 'Refresh Alarms']],
  ['ios', ['Using iOS Focus']],
])('what the page offers on %s', async (os, ringing) => {
  phone.os = os;
  await open('AboutScreen', setLatestRelease(GlobalConfig.release));
  const all = ["Help! My alarm didn't ring", 'Refresh Alarms', 'Using iOS Focus'];
  expect(all.filter(shows)).toEqual(ringing);
  expect(['Change Phone Number', 'Update Available'].filter(shows)).toEqual([]);
  expect(shows(`${GlobalConfig.release} (7)`)).toBe(true);
});

test('the rows of the page lead where they say', async () => {
  const { stack } = await open('AboutScreen', setLatestRelease('99.0.0'), setUserMobileNumber('1701234567', '49'));
  expect(shows('Change Phone Number')).toBe(true);
  await tap('Update Available', 'Refresh Alarms', 'Frequently Asked Questions', 'How-To Videos', 'Privacy Policy');
  expect(world.done).toEqual(['/android', 'refresh', '/faq', '/youtube', '/privacypolicy']);
  expect(openDialogs.getItems()).toHaveLength(1);
  await tap('OK', 'Onboarding Alarms');
  expect(stack.getCurrentRoute()).toMatchObject({ params: { viewFromSettingsScreen: true } });
});

test.each([
  [ViewLicensesScreen, '> Third-Party Licensing', '/thirdpartylicensing'],
  [PrivacyPolicyScreen, '> Privacy Policy', '/privacypolicy'],
  [TermsOfServiceScreen, '> Terms of Service', '/termsofservice'],
])('each legal page leads to the whole text', async (Page, link, address) => {
  const { store } = configureStore({ storage: createMemoryStorage() });
  await render(<Page />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  await tap(link);
  expect(world.done).toEqual([address]);
});

test('an export goes to the address that was confirmed, and tells how it ended', async () => {
  const { store } = await open('AboutScreen', setUserEmail('anna@example.com'));
  const typeAddress = async (email: string) => {
    await fireEvent.changeText(screen.getByLabelText(/^Provide an email/), email);
    await tap('OK');
  };
  await tap('Export Alarm Data');
  await typeAddress('anna@');
  expect(shows('Email address is not valid.')).toBe(true);
  await tap('OK', 'Export Alarm Data');
  await typeAddress('ben@example.com');
  await tap('Change');
  await typeAddress(' cleo@example.com ');
  expect(world.done).toEqual([]);
  await tap('OK');
  expect(world.done).toEqual(['keep cleo@example.com', 'sendAccountBackup cleo@example.com']);
  expect(store.getState().progress).toMatchObject({
    state: 'complete',
    message: 'Alarm data sent to cleo@example.com.',
  });

  world.reply = { status: 'failure', error: 'There is no provider.' };
  await tap('Export Alarm Data');
  await typeAddress('cleo@example.com');
  await tap('OK');
  const message = 'Error exporting alarm data: There is no provider.';
  expect(store.getState().progress).toEqual({ state: 'error', message, closeable: true });
});

test('the notes of all releases, the newest first', async () => {
  const note = (...notes: string[]) => ({ notes });
  const versions = { '8.3.1': note('Old'), '8.4.0': { ...note('New'), date: '2024-07-03' }, '8.10.0': note('Newest') };
  world.reply = { status: 'success', ...versions, '8.2.0': 'damaged', next: note('Soon') };
  await open('ReleaseNotesScreen');
  expect(await screen.findAllByRole('heading')).toHaveLength(3);
  const shown = screen.getAllByText(/^(Old|New|Newest)$/).map(({ children }) => children.join(''));
  expect(shown).toEqual(['Newest', 'New', 'Old']);
  expect(screen.getAllByText(/currently installed/)).toHaveLength(1);
});

test('whoever was not woken is asked for what is missing, and led to each page of the settings', async () => {
  const { stack } = await open('TroubleshootingScreen', setNotificationsEnabled(false));
  await vi.waitFor(() => expect(stack.getCurrentRoute()?.name).toBe('RequestPermissionsScreen'));
  await act(async () => stack.goBack());
  await tap('Auto-start', 'Display over other apps', 'Battery optimization', 'Do Not Disturb Access');
  const pages = ['AppSettings', 'DrawOverOtherAppsSettings', 'BatteryOptimizationSettings', 'DndSettings'];
  expect(world.done).toEqual(pages.map((page) => `open${page}`));
  await tap('Report a Problem');
  expect(stack.getCurrentRoute()?.name).toBe('ReportProblemScreen');
});
