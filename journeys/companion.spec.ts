import { expect } from '@playwright/test';
import { openCompanion } from '../backend/tests/companion.ts';
import config from '../playwright.config.ts';
import { showToCamera } from './camera.ts';
import { openAnnas } from './friends.ts';
import { openPhones, press, tap, test } from './house.ts';

/** Each worker's own, or one phone would read the code that is meant for another's. */
const FILM = `dist/code-${process.env.TEST_PARALLEL_INDEX}.y4m`;
const launchOptions = config.use?.launchOptions;
const camera = [
  '--use-fake-ui-for-media-stream',
  '--use-fake-device-for-media-stream',
  `--use-file-for-fake-video-capture=${FILM}`,
];
test.use({ launchOptions: { ...launchOptions, args: [...(launchOptions?.args ?? []), ...camera] } });

test('Anna signs in a browser by its code, then another one, and logs that out', async ({ page, newHouse }) => {
  const foreign: string[] = [];
  page.on('request', (request) => {
    const { protocol, hostname, href } = new URL(request.url());
    if (protocol.startsWith('http') && !hostname.endsWith('localhost')) foreign.push(href);
  });
  const [first, second] = ['one', 'two'].map((session) => openCompanion(newHouse, session));
  if (!first || !second) throw new Error('No browser was opened.');
  const [anna] = await openPhones(page, newHouse, 'anna');
  await anna.evaluate(() => window.phone.set({ permissions: { CAMERA: 'granted' } }));
  const app = await openAnnas(anna, newHouse);
  await tap(app.getByRole('tab', { name: 'Settings' }));

  showToCamera(FILM, first.code);
  await press(app, 'Quorel Web');
  await first.signIn();
  await expect(app.getByRole('button', { name: 'Quorel Web' })).toBeVisible();
  await press(app, 'Quorel Web');
  await expect(app.getByText('Browser: Browser one')).toBeVisible();

  showToCamera(FILM, second.code);
  await press(app, 'Start a New Session');
  await second.signIn();
  await expect(app.getByText('Browser: Browser two')).toBeVisible();
  await expect.poll(() => first.client.auth.currentUser).toBeNull();

  await press(app, 'Log Out');
  await press(app, 'Yes');
  await expect.poll(() => second.client.auth.currentUser).toBeNull();
  await expect(app.getByRole('tab', { name: 'Settings' })).toBeVisible();
  expect(foreign).toEqual([]);
  await Promise.all([first, second].map(({ client }) => client.close()));
});
