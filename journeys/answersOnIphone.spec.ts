import { expect, type Frame } from '@playwright/test';
import { makeHomework, makeRehearsal } from './forms.ts';
import { openAnnas } from './friends.ts';
import { hasPushToken, openApp, openPhones, press, tap, test, turnToRing } from './house.ts';

/** Titles and buttons of what lies there. */
const readNotices = (phone: Frame) =>
  phone.evaluate(() =>
    window.phone
      .notices()
      .map(({ title, buttons = [] }) => [title, ...buttons.map((button) => button.title)].join(' ')),
  );
const readTexts = (phone: Frame) => phone.evaluate(() => window.phone.notices().map(({ text }) => text));
const readBadge = (phone: Frame) => phone.evaluate(() => window.phone.iphone.badge.get());

test('an iPhone is answered on its notifications, with the app closed or open, and without a line', async ({
  page,
  newHouse,
}) => {
  const [anna, ben] = await openPhones(page, newHouse, 'anna', 'ben');
  await ben.evaluate(() => window.phone.set({ os: 'ios', permissions: { READ_CONTACTS: 'granted' } }));
  const app = await openAnnas(anna, newHouse);
  await openApp(ben);
  await expect.poll(() => hasPushToken(newHouse, 'ben')).toBe(true);
  await ben.evaluate(() => window.phone.app.close());

  await makeHomework(app);
  await expect.poll(() => readNotices(ben)).toEqual(['Quorel Accept Decline']);
  await expect.poll(() => readBadge(ben)).toBe(1);
  await press(ben, 'Accept');
  await expect.poll(() => readBadge(ben)).toBe(0);
  await anna.evaluate(() => window.phone.app.home());
  await expect.poll(() => ben.evaluate(() => window.phone.app.state())).toBe('closed');

  const ring = 'Homework Done Skip Snooze';
  await turnToRing(ben);
  expect(await readNotices(ben)).toEqual([ring]);
  await press(ben, 'Done');
  await expect.poll(() => readTexts(anna)).toContain('Ben Okoro marked "Homework" as done.');

  await turnToRing(ben);
  await ben.evaluate(() => window.phone.set({ offline: true }));
  await press(ben, 'Skip');
  await expect.poll(() => ben.evaluate(() => window.phone.app.state())).toBe('closed');
  await ben.evaluate(() => window.phone.set({ offline: false }));
  const bens = await openApp(ben);
  await expect.poll(() => readTexts(anna)).toContain('Ben Okoro skipped "Homework".');

  await turnToRing(ben);
  await press(ben, 'Snooze');
  await expect(bens.getByText('Homework is snoozed.')).toBeVisible();
  await press(bens, 'OK');
  for (const shown of [1, 2]) {
    await turnToRing(ben);
    expect(await readNotices(ben)).toEqual(Array(shown).fill(ring)); // it calls again
  }
  await tap(ben.getByText("It's time - by Anna Berg.").first());
  await expect(bens.getByRole('heading', { name: 'Homework' })).toBeVisible();
  await press(bens, 'Done');
  await expect.poll(() => readNotices(ben)).toEqual([]);
});

test('who declines all rings by one answer to a notification reads so', async ({ page, newHouse }) => {
  const [anna, ben] = await openPhones(page, newHouse, 'anna', 'ben');
  await ben.evaluate(() => window.phone.set({ os: 'ios', permissions: { READ_CONTACTS: 'granted' } }));
  const app = await openAnnas(anna, newHouse);
  await openApp(ben);
  await expect.poll(() => hasPushToken(newHouse, 'ben')).toBe(true);
  await ben.evaluate(() => window.phone.app.close());
  await makeRehearsal(app);
  await expect.poll(() => readNotices(ben)).toEqual(['Quorel Accept Decline']);
  await turnToRing(ben);
  await tap(ben.getByRole('button', { name: 'Decline' }).first()); // the latest lies on top
  await expect.poll(() => readTexts(ben)).toContain('From now on, Rehearsal will not ring.');
});
