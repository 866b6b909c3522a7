import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { closeBackend, openPhone, startBackend, type TestBackend, type TestPhone } from '../../../sync/testing/phone';

let server: TestBackend;
let phone: TestPhone;
let getReason: (failure: unknown) => string;

beforeAll(async () => {
  server = await startBackend();
  phone = await openPhone(server);
  ({ getReason } = await import('../../../cloud/getReason'));
});
afterEach(() => vi.unstubAllGlobals());
afterAll(() => closeBackend(server));

const number = { countryCode: '1', mobileNumber: '2015550123', cca2: 'US' };
const signUp = () => phone.store.dispatch(phone.sync.registerWithCode(number, 'request', '1234'));

test('a failed sign-up is blamed on the line only if nobody answered', async () => {
  const reasons: string[] = [];
  const fail = () => signUp().catch((error: unknown) => reasons.push(getReason(error)));
  await fail();
  vi.stubGlobal('fetch', async () => Response.json({ error: { message: 'Out of memory' } }, { status: 500 }));
  await fail();
  vi.stubGlobal('fetch', async () => new Response('<p>Out of order</p>', { status: 500 }));
  await fail();
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  await fail();
  expect(reasons).toEqual([
    'This code is no longer valid. Please ask for a new one.',
    'The backend could not do this. Please try again later.',
    'The backend could not do this. Please try again later.',
    'Device is offline. Make sure that you are connected to the internet and try again.',
  ]);
});
