import { expect, test, vi } from 'vitest';
import { permissions } from './permissions';

const { some } = vi.hoisted(() => ({
  some: async () => ({ granted: true, canAskAgain: true, accessPrivileges: 'limited' }),
}));
vi.mock('expo-contacts', () => ({ getPermissionsAsync: some, requestPermissionsAsync: some }));
vi.mock('expo-image-picker', () => ({
  getCameraPermissionsAsync: some,
  requestCameraPermissionsAsync: some,
  getMediaLibraryPermissionsAsync: some,
  requestMediaLibraryPermissionsAsync: some,
}));
vi.mock('expo-calendar', () => ({}));
vi.mock('expo-notifications', () => ({}));
vi.mock('./phone', () => ({ modules: {} }));

test.each(['contacts', 'photoLibrary'] as const)(
  'whoever shares only some of their %s has not refused',
  async (what) => {
    expect([await permissions.check(what), await permissions.request(what)]).toEqual(['granted', 'granted']);
  },
);
