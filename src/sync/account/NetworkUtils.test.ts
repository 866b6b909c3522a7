import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { Dispatch } from '../../state/store';

const world = vi.hoisted(() => ({ isThere: true, isAccepted: true, steps: [] as string[] }));
const { steps } = world;
vi.mock('../../platform/network', () => ({ network: {} }));
vi.mock('../line/line', () => ({
  checkLine: () => async () => {
    await null;
    if (world.isThere) {
      world.steps.push('connected');
    }
    return world.isThere;
  },
}));
vi.mock('../queue/outbox', () => ({ handlePendingActions: () => () => world.steps.push('send what waits') }));
vi.mock('./signIn', () => ({
  signIn: () => async () => {
    await null;
    if (!world.isAccepted) {
      throw new Error('Refused');
    }
    world.steps.push('sign in');
  },
}));
vi.mock('../../ui/NavigationUtils', () => ({
  NavigationUtils: {
    showProgress: (_state: string, message: string) => world.steps.push(message),
    dismissProgress: () => world.steps.push('hide'),
    showAlert: (title: string, message: string) => world.steps.push(`${title}: ${message}`),
  },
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

const dispatch = ((operation: () => unknown) => operation()) as unknown as Dispatch;
const act = (what: string) => steps.push(what);

const CHECK = ['Checking connection', 'connected'];
const SIGN_IN = ['Connecting...', 'sign in'];
const REFUSED = ['hide', 'No: Offline'];

test.each([
  { connected: true, signedIn: true, waits: ['act'] },
  { connected: false, signedIn: false, waits: [...CHECK, ...SIGN_IN, 'hide', 'act'] },
  { connected: false, signedIn: true, waits: [...CHECK, 'hide', 'act'] },
  { connected: true, signedIn: false, waits: [...SIGN_IN, 'hide', 'act'] },
  { connected: false, signedIn: false, isThere: false, waits: ['Checking connection', ...REFUSED] },
  { connected: false, signedIn: true, isThere: false, waits: ['Checking connection', ...REFUSED] },
  { connected: false, signedIn: false, isAccepted: false, waits: [...CHECK, 'Connecting...', ...REFUSED] },
  { connected: true, signedIn: false, isAccepted: false, waits: ['Connecting...', ...REFUSED] },
])('connected $connected, signed in $signedIn: $waits', async ({ connected, signedIn, waits, ...surroundings }) => {
  Object.assign(world, surroundings);
  const done = gate.withConnectAndAuthentication(act, connected, signedIn, 'No', 'Offline', dispatch, 'act');
  expect(steps.includes('act')).toBe(connected && signedIn);
  await done;
  expect(steps).toEqual(waits);

  const silent = waits.filter((step) => step === 'connected' || step === 'sign in');
  steps.length = 0;
  const canUse = await gate.isConnectedAndAuthenticated(connected, signedIn, dispatch);
  expect([canUse, ...steps]).toEqual([waits.includes('act'), ...silent]);

  steps.length = 0;
  gate.withConnectAndAuthenticationOptional(act, connected, signedIn, dispatch, 'act');
  expect(steps).toEqual(['act']);
  const isReached = waits.includes('act') && !(connected && signedIn);
  await vi.waitFor(() => expect(steps).toEqual(['act', ...silent, ...(isReached ? ['send what waits'] : [])]));
});

test('a failure of the action itself is not taken for a missing connection', async () => {
  const fail = () => Promise.reject(new Error('Its own'));
  const done = gate.withConnectAndAuthentication(fail, false, true, 'No', 'Offline', dispatch);
  await expect(done).rejects.toThrow('Its own');
  expect(steps).toEqual([...CHECK, 'hide']);
});
