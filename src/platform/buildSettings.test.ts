import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.unstubAllEnvs();
  vi.resetModules();
});

async function readWith(environment: Record<string, string>, production = false) {
  vi.resetModules();
  Object.entries(environment).forEach(([name, value]) => vi.stubEnv(name, value));
  return (await import('./buildSettings')).readBuildSettings(production);
}

test.each([
  ['nothing leaves all to the backend', {}, {}],
  ['a project', { EXPO_PUBLIC_FIREBASE: '{"projectId":"real"}' }, { firebase: { projectId: 'real' } }],
  ['an empty text is none', { EXPO_PUBLIC_WEBSITE: '', EXPO_PUBLIC_CIPHER_KEY: 'key' }, { cipherKey: 'key' }],
  ['a test account', { EXPO_PUBLIC_TEST: 'true', EXPO_PUBLIC_TEST_USER: 'anna' }, { test: true, testUser: 'anna' }],
])('what a build was given: %s', async (_, environment, settings) => {
  expect(await readWith(environment)).toEqual(settings);
});

test('a build for people refuses the test account', async () => {
  await expect(readWith({ EXPO_PUBLIC_TEST: 'true' }, true)).rejects.toThrow('EXPO_PUBLIC_TEST');
});
