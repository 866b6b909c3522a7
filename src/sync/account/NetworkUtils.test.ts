import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { initialState } from '../../state/rootReducer';
import type { AsyncAction } from '../../state/store';

const world = vi.hoisted(() => ({ isThere: true, isAccepted: true, steps: [] as string[] }));
const { steps } = world;
vi.mock('../../platform/network', () => ({ network: {} }));
vi.mock('../../cloud/FirebaseProxy', () => ({ auth: () => ({ currentUser: {} }) }));
vi.mock('../line/line', () => ({
  checkLine: () => async () => {
    await null;
    if (world.isThere) {
      world.steps.push('connected');
    }
    return world.isThere;
  },
}));
vi.mock('./signIn', () => ({
  authenticateUser: () => async () => {
    await null;
    if (!world.isAccepted) {
      throw new Error('Refused');
    }
    world.steps.push('sign in');
  },
}));
vi.mock('../../ui/progress', () => ({
  showProgress: (_state: string, message: string) => world.steps.push(message),
  dismissProgress: () => world.steps.push('hide'),
}));
vi.mock('../../ui/dialogs/alerts', () => ({
  showAlert: (title: string, message: string) => world.steps.push(`${title}: ${message}`),
}));

let gate: typeof import('./NetworkUtils') & typeof import('./reach');
beforeAll(async () => {
  vi.resetModules();
  gate = { ...(await import('./NetworkUtils')), ...(await import('./reach')) };
});
beforeEach(() => {
  steps.length = 0;
  Object.assign(world, { isThere: true, isAccepted: true });
});
afterAll(() => {
  vi.resetModules();
});

const CHECK = ['Checking connection', 'connected'];
const SIGN_IN = ['Connecting...', 'sign in'];
const REFUSED = ['hide', expect.stringMatching(/^Can't Add New Group: Device is offline/)];

/** Runs operations on a store that knows so much. */
const createDispatch = (isConnected: boolean, authenticatedWithFirebase: boolean) => {
  const appState = { ...initialState.appState, isConnected, authenticatedWithFirebase };
  const dispatch = <Result>(operation: AsyncAction<Result>): Result =>
    operation(dispatch as never, () => ({ ...initialState, appState }));
  return dispatch;
};

test.each([
  { connected: true, signedIn: true, waits: ['act'] },
  { connected: true, signedIn: true, isFresh: true, waits: [...CHECK, 'hide', 'act'] },
  { connected: false, signedIn: false, waits: [...CHECK, ...SIGN_IN, 'hide', 'act'] },
  { connected: false, signedIn: true, waits: [...CHECK, 'hide', 'act'] },
  { connected: true, signedIn: false, waits: [...SIGN_IN, 'hide', 'act'] },
  { connected: false, signedIn: false, isThere: false, waits: ['Checking connection', ...REFUSED] },
  { connected: false, signedIn: true, isThere: false, waits: ['Checking connection', ...REFUSED] },
  { connected: false, signedIn: false, isAccepted: false, waits: [...CHECK, 'Connecting...', ...REFUSED] },
  { connected: true, signedIn: false, isAccepted: false, waits: ['Connecting...', ...REFUSED] },
])(
  'connected $connected, signed in $signedIn: $waits',
  async ({ connected, signedIn, waits, isFresh = false, ...surroundings }) => {
    Object.assign(world, surroundings);
    const dispatch = createDispatch(connected, signedIn);
    const canUse = waits.includes('act');
    const done = dispatch(gate.whenOnline('cantAddNewGroup', () => steps.push('act') > 0, { isFresh }));
    expect(steps.includes('act')).toBe(connected && signedIn && !isFresh);
    expect(await done).toBe(canUse || undefined);
    expect(steps).toEqual(waits);

    steps.length = 0;
    expect(await dispatch(gate.reachBackend({ isFresh }))).toBe(canUse);
    expect(steps).toEqual(waits.filter((step) => step === 'connected' || step === 'sign in'));
  },
);

test('a failure of the work itself is not taken for a missing line', async () => {
  const fail = () => Promise.reject(new Error('Its own'));
  const done = createDispatch(false, true)(gate.whenOnline('cantAddNewGroup', fail));
  await expect(done).rejects.toThrow('Its own');
  expect(steps).toEqual([...CHECK, 'hide']);
});
