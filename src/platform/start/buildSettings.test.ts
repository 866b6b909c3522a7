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
async function build(environment: Record<string, string>) {
  give(environment);
  return (await import('../../../app.config')).default({ config: { android: { package: 'app' } } });
}

const project = { apiKey: 'a', appId: '1', databaseURL: 'https://one', projectId: 'one', storageBucket: 'one' };

test.each([
  ['nothing leaves all to the backend', {}, {}],
  [
    'a project',
    { EXPO_PUBLIC_FIREBASE: JSON.stringify(project) },
    { firebase: project, dynamicLinkDomain: 'https://us-central1-one.cloudfunctions.net/openLink' },
  ],
  ['an empty text is none', { EXPO_PUBLIC_WEBSITE: '', EXPO_PUBLIC_CIPHER_KEY: 'key' }, { cipherKey: 'key' }],
  ['a test account', { EXPO_PUBLIC_TEST: 'true', EXPO_PUBLIC_TEST_USER: 'anna' }, { test: true, testUser: 'anna' }],
])('what a build was given: %s', async (_, environment, settings) => {
  give(environment);
  expect((await import('./buildSettings')).readBuildSettings()).toEqual(settings);
});

test('phones open the app with the links of its domain', async () => {
  const { android, ios } = await build({ EXPO_PUBLIC_DYNAMIC_LINK_DOMAIN: 'https://go.quorel.example/a' });
  expect(android?.package).toBe('app');
  expect(android?.intentFilters?.[0]?.data).toEqual({ scheme: 'https', host: 'go.quorel.example', pathPrefix: '/a/' });
  expect(ios?.associatedDomains).toEqual(['applinks:go.quorel.example']);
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
