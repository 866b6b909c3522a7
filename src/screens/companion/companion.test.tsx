import { StackActions, type NavigationAction } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import type { WebSession } from '../../model/webSession';
import type { PermissionStatus } from '../../platform/services';
import { setAuthenticatedWithFirebase } from '../../state/actions/appState';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openScreens } from '../../ui/testing/openScreens';
import { ActiveWebSessionScreen } from './ActiveWebSessionScreen';
import { QrCodeScanScreen } from './QrCodeScanScreen';

type Tell = (isActive: boolean, session: WebSession | null) => void;

const played = vi.hoisted(() => ({
  events: [] as string[],
  codes: [] as string[],
  scan: (_code: string) => {},
  breakCamera: (_reason: string) => {},
  permission: { known: 'granted', answer: 'granted' } as Record<'known' | 'answer', PermissionStatus>,
  /** Nobody follows the session where absent. */
  tell: undefined as Tell | undefined,
  end: async () => true,
}));

vi.mock('../../cloud/FirebaseProxy', async (original) => ({
  ...(await original<object>()),
  logEvent: async (event: string) => played.events.push(event),
}));
vi.mock('../../platform/media/CodeScanner', () => ({
  CodeScanner: ({ onRead, onFailure }: { onRead: () => void; onFailure: () => void }) => {
    Object.assign(played, { scan: onRead, breakCamera: onFailure });
    return null;
  },
}));
vi.mock('../../platform/permissions', () => ({
  permissions: { check: async () => played.permission.known, request: async () => played.permission.answer },
}));
vi.mock('../../sync/account/webCompanion', () => ({
  pairWebCompanion: (code: string) => async () => played.codes.push(code),
  endWebSession: () => () => played.end(),
  followWebSession(tell: Tell) {
    played.tell = tell;
    return () => (played.tell = undefined);
  },
}));

async function open(...added: NavigationAction[]) {
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(setAuthenticatedWithFirebase(true));
  const stack = await openScreens(store, {
    HomeTabs: null,
    QrCodeScanScreen,
    ActiveWebSessionScreen,
    AlarmAlertScreen: null,
  });
  const go = (...actions: NavigationAction[]) => act(async () => actions.forEach((action) => stack.dispatch(action)));
  await go(...added);
  const getNames = () => (stack.getRootState()?.routes ?? []).map(({ name }) => name).slice(1);
  return { store, go, getNames };
}

const SCANNER = 'QrCodeScanScreen';
const PAGE = 'ActiveWebSessionScreen';
const RING = StackActions.push('AlarmAlertScreen');
const page = StackActions.push(PAGE, { activeSession: { browser: 'Old', platform: 'Linux', lastActive: '5 June' } });
const tell = (...args: Parameters<Tell>) => act(async () => played.tell?.(...args));

async function logOut(answer: string): Promise<void> {
  await fireEvent.press(screen.getByText('Log Out'));
  await fireEvent.press(await screen.findByText(answer));
}

beforeEach(() => {
  Object.assign(played, { events: [], codes: [], permission: { known: 'granted', answer: 'granted' } });
  played.end = async () => true;
});

test('the first code closes the scanner, and nothing above it', async () => {
  const { go, getNames } = await open(StackActions.push(SCANNER));
  await go(RING);
  await act(async () => ['one', 'two'].forEach((code) => played.scan(code)));
  expect([played.codes, played.events, getNames()]).toEqual([['one'], ['webLoginQrCodeScanned'], ['AlarmAlertScreen']]);
});

test.each<[known: PermissionStatus, answer: PermissionStatus, isShown: boolean]>([
  ['denied', 'granted', true],
  ['denied', 'blocked', false],
  ['blocked', 'granted', false],
])('with a camera that is %s, then %s, the scanner shows: %s', async (known, answer, isShown) => {
  played.permission = { known, answer };
  await open(StackActions.push(SCANNER));
  expect(screen.queryByText(/scan the QR code/) !== null).toBe(isShown);
  expect(screen.queryByText('Open Settings') !== null).toBe(!isShown);
});

test('a camera that does not work is explained', async () => {
  await open(StackActions.push(SCANNER));
  await act(async () => played.breakCamera('none'));
  expect(screen.getByText('Open Settings')).toBeTruthy();
});

test('the page follows the session, and opens the scanner once it has ended elsewhere', async () => {
  const { store, go, getNames } = await open(page);
  await tell(true, { browser: 'New' });
  await tell(true, null);
  expect(screen.getByText('Browser: New')).toBeTruthy();

  await go(RING);
  await tell(false, null);
  expect(getNames()).toEqual([PAGE, 'AlarmAlertScreen']);
  await go(StackActions.pop());
  expect(getNames()).toEqual([PAGE, SCANNER]);
  await go(StackActions.pop());
  played.tell = undefined; // a sign-in that ends takes the listener away, however soon the next one follows
  for (const isSignedIn of [false, true])
    await act(async () => store.dispatch(setAuthenticatedWithFirebase(isSignedIn)));
  expect(played.tell).toBeDefined();
  await tell(false, null);
  expect(getNames()).toEqual([PAGE]);

  await tell(true, { browser: 'Next' });
  await fireEvent.press(screen.getByText('Start a New Session'));
  await tell(false, null);
  await go(StackActions.pop());
  expect(getNames()).toEqual([PAGE]);
});

test('a log-out closes its own page alone, and no scanner opens', async () => {
  const { go, getNames } = await open(page);
  const { promise, resolve } = Promise.withResolvers<boolean>();
  played.end = () => promise;
  await logOut('No');
  expect(played.tell).toBeDefined();
  await logOut('Yes');
  expect(played.tell).toBeUndefined();
  await go(RING);
  await act(async () => resolve(true));
  expect([getNames(), played.events]).toEqual([['AlarmAlertScreen'], ['webSessionLoggedOutFromApp']]);
});

test('after a log-out that was refused the page goes on', async () => {
  const { getNames } = await open(page);
  played.end = async () => false;
  await logOut('Yes');
  await tell(true, { browser: 'Still there' });
  expect(screen.getByText('Browser: Still there')).toBeTruthy();
  expect([getNames(), played.events]).toEqual([[PAGE], []]);
});
