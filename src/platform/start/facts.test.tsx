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
