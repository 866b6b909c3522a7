import { afterEach, expect, test, vi } from 'vitest';
import type { Memory } from './memory.ts';
import { openSettings } from './settings.ts';

afterEach(() => void vi.unstubAllGlobals());

function openIn(browser: { language: string; dark: boolean }, stored: Record<string, unknown>) {
  vi.stubGlobal('navigator', { language: browser.language });
  vi.stubGlobal('matchMedia', () => ({ matches: browser.dark }));
  const memory = {
    read: (name, absent) => structuredClone(stored[name] ?? absent),
    write: (name, value) => void (stored[name] = value),
  } as Memory;
  return openSettings(memory, false);
}

test('a phone follows its browser in all that was not changed on the phone itself', () => {
  const stored = {};
  openIn({ language: 'en-US', dark: false }, stored).set({ volume: 0.5, permissions: { CAMERA: 'granted' } });
  const { now } = openIn({ language: 'de-DE', dark: true }, stored);
  expect(now).toMatchObject({ language: 'de-DE', hours24: true, dark: true, volume: 0.5 });
  expect([now.permissions.CAMERA, now.permissions.READ_CONTACTS]).toEqual(['granted', 'denied']);
});

test('a stored time zone that the browser refuses gives way to its own', () => {
  const browser = { language: 'en-US', dark: false };
  const { timezone } = openIn(browser, {}).now;
  expect(openIn(browser, { settings: { timezone: 'Etc/Unknown' } }).now.timezone).toBe(timezone);
});

test('another system comes with its own maker and versions, on a phone that was set before they could be', () => {
  const stored = { settings: { os: 'ios' } };
  const settings = openIn({ language: 'en-US', dark: false }, stored);
  expect(settings.now).toMatchObject({ maker: 'Apple', systemVersion: 18 });
  settings.set({ os: 'android', maker: 'Xiaomi' });
  expect(settings.now).toMatchObject({ maker: 'Xiaomi', model: 'Phone', systemVersion: 34 });
});
