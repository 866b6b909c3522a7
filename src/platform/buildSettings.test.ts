import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.unstubAllEnvs();
  vi.resetModules();
});

function give(environment: Record<string, string>): void {
  vi.resetModules();
  Object.entries(environment).forEach(([name, value]) => vi.stubEnv(name, value));
}

/** As the bundler does it before anything else. */
async function build(environment: Record<string, string>): Promise<void> {
  give(environment);
  (await import('../../app.config')).default({ config: {} });
}

const project = { apiKey: 'a', appId: '1', databaseURL: 'https://one', projectId: 'one', storageBucket: 'one' };

test.each([
  ['nothing leaves all to the backend', {}, {}],
  ['a project', { EXPO_PUBLIC_FIREBASE: JSON.stringify(project) }, { firebase: project }],
  ['an empty text is none', { EXPO_PUBLIC_WEBSITE: '', EXPO_PUBLIC_CIPHER_KEY: 'key' }, { cipherKey: 'key' }],
  ['a test account', { EXPO_PUBLIC_TEST: 'true', EXPO_PUBLIC_TEST_USER: 'anna' }, { test: true, testUser: 'anna' }],
])('what a build was given: %s', async (_, environment, settings) => {
  give(environment);
  expect((await import('./buildSettings')).readBuildSettings()).toEqual(settings);
});

test('a build for people refuses the test account', async () => {
  await expect(build({ EXPO_PUBLIC_TEST: 'true', NODE_ENV: 'production' })).rejects.toThrow('EXPO_PUBLIC_TEST');
});

test.each([
  ['on several lines, of which a build gets the first', '{'],
  ['without quotes, as the console shows it', '{apiKey: "a", appId: "1"}'],
  ['copied before there was a database', JSON.stringify({ ...project, databaseURL: undefined })],
])('a configuration %s is named with what is expected', async (_, found) => {
  const said = `EXPO_PUBLIC_FIREBASE can't be read.\nFound: ${found}\nExpected, on one line: {"apiKey":`;
  await expect(build({ EXPO_PUBLIC_FIREBASE: found })).rejects.toThrow(said);
});
