import { render, waitFor } from '@testing-library/react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../core/GlobalConfig';
import type { ScreenProps } from '../ui/navigation/stack';
import { InitialStartupScreen } from './InitialStartupScreen';

const world = vi.hoisted(() => ({ opened: [] as unknown[], stored: {} as Record<string, string> }));

vi.mock('react-redux', () => ({ useDispatch: () => (operation: () => unknown) => operation() }));
vi.mock('../device/AlarmManager', () => ({ cancelAllNotifications: () => {} }));
vi.mock('../platform/StorageManager', () => ({
  StorageManager: {
    retrieveData: async (keys: string[]) => Object.fromEntries(keys.map((key) => [key, world.stored[key] ?? null])),
  },
}));
vi.mock('../sync/account', () => ({
  openAccount: (_: object, texts: Record<string, string>) => async () => {
    world.stored = texts;
  },
}));
vi.mock('./startUp', () => ({ persistor: { restored: Promise.resolve() } }));
vi.mock('../ui/NavigationUtils', () => ({
  NavigationUtils: {
    resetNavigation: (_: unknown, [route]: { name: string }[]) => world.opened.push(route?.name),
    navigate: (_: unknown, name: string, { uid }: { uid?: string }) => world.opened.push(name, uid),
  },
}));

const { test: isTest, testUser, uid, username, phoneId } = GlobalConfig;
afterEach(() => {
  Object.assign(GlobalConfig, { test: isTest, testUser, uid, username, phoneId });
});

const verified = JSON.stringify({ stage: 'userVerified', data: { uid: 'anna', phoneId: 'p' } });
const elsewhere = JSON.stringify({ stage: 'codeSent', data: { uid: 'anna' } });

test.each([
  ['a known user', { uid: 'anna', username: 'Anna' }, {}, ['HomeTabs'], ['anna', 'Anna']],
  ['nobody', { uid: '' }, {}, ['WelcomeScreen', undefined], []],
  [
    'a verified number without a name',
    { userRegistrationProgress: verified },
    {},
    ['EnterProfileInfoScreen', 'anna'],
    [],
  ],
  ['another stage', { userRegistrationProgress: elsewhere }, {}, ['WelcomeScreen', undefined], []],
  ['the test account', { uid: 'anna', username: 'Anna' }, { test: true, testUser: 'tess' }, ['HomeTabs'], ['tess']],
  [
    'the test account again',
    { uid: 'tess', username: 'T' },
    { test: true, testUser: 'tess' },
    ['HomeTabs'],
    ['tess', 'T'],
  ],
])('a start with %s', async (_, stored, build, opened, user) => {
  Object.assign(world, { opened: [], stored });
  Object.assign(GlobalConfig, build);
  const props: ScreenProps<'InitialStartupScreen'> = Object({ navigation: {} });
  await render(<InitialStartupScreen {...props} />);
  await waitFor(() => expect(world.opened).toEqual(opened));
  expect([GlobalConfig.uid, GlobalConfig.username]).toEqual([user[0], user[1]]);
});
