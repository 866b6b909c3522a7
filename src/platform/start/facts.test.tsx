import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { phone } from '../../core/phone';
import { createRequestCipher, readRequestCipher } from '../../core/ciphers/requestCipher';
import { newUuid } from '../../core/ciphers/uuid';

vi.mock('expo-localization', () => ({ getLocales: () => [], getCalendars: () => [{ firstWeekday: 2 }] }));
vi.mock('expo-crypto', () => ({ getRandomValues: (bytes: Uint8Array) => bytes.fill(7) }));

const knownBefore = { ...phone };
const nodeCrypto = Object.getOwnPropertyDescriptor(globalThis, 'crypto') ?? {};
beforeEach(() => void Reflect.deleteProperty(globalThis, 'crypto'));
afterEach(() => {
  Object.defineProperty(globalThis, 'crypto', nodeCrypto);
  Object.assign(phone, knownBefore);
});

test('ids and calls to the backend can be made on phones, whose script engine has no crypto', async () => {
  await import('./facts');
  expect(newUuid()).toBe('07070707-0707-4707-8707-070707070707');
  expect(readRequestCipher(createRequestCipher('phone-1', 'key', 0), 'key', 0)).toBe('phone-1');
});

test("failures reach the phone's own recorder", async () => {
  vi.resetModules();
  const recordError = vi.fn();
  vi.doMock('react-native', () => ({
    Appearance: { getColorScheme: () => 'light' },
    NativeModules: { CrashRecorderModule: { recordError } },
    PixelRatio: { getFontScale: () => 1 },
    Platform: { OS: 'android' },
  }));
  await import('./facts');
  const { logError } = await import('../../core/LogUtils');
  logError(new TypeError('x is undefined'));
  expect(recordError.mock.calls).toEqual([['TypeError: x is undefined', expect.stringContaining('facts.test')]]);
});
