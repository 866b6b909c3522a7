import { expect, type Frame } from '@playwright/test';
import { openAnnas } from './friends.ts';
import { openApp, openPhones, press, tap, test } from './house.ts';

/** What is drawn as in the light, also on pages below the one on top: white grounds, dark veils and dark texts. */
const findLight = (app: Frame): Promise<string[]> =>
  app.evaluate(() =>
    [...document.querySelectorAll('body *')].flatMap((element) => {
      const { backgroundColor, color } = getComputedStyle(element);
      const isText = [...element.childNodes].some(({ nodeType }) => nodeType === Node.TEXT_NODE);
      const isLight =
        ['rgb(255, 255, 255)', 'rgba(0, 0, 0, 0.53)'].includes(backgroundColor) ||
        (isText && color === 'rgb(33, 33, 33)');
      return isLight ? [element.textContent] : [];
    }),
  );

test('a new theme repaints every open page, and is there at the next start', async ({ page, newHouse }) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  await anna.evaluate(() => localStorage.setItem('taskListIntroShown', 'true'));
  const app = await openAnnas(anna, newHouse);
  const expectDark = (isDark: boolean) => expect.poll(async () => (await findLight(app)).length === 0).toBe(isDark);
  for (const tab of await app.getByRole('tab').all()) await tap(tab);
  await press(app, 'Advanced Settings');
  await tap(app.getByRole('link', { name: 'Notification Settings' }));
  await press(app, 'Group Notifications: Info');
  await expect(app.getByRole('dialog')).toBeVisible();
  await expectDark(false);
  await anna.evaluate(() => window.phone.set({ dark: true }));
  await expectDark(true);

  for (let pages = 0; pages < 3; pages++) await anna.evaluate(() => window.phone.back());
  for (const name of ['Theme Use Device Setting', 'Light']) await press(app, name);
  await expectDark(false);
  for (const name of ['Theme Light', 'Dark']) await press(app, name);
  await expectDark(true);
  await anna.evaluate(() => window.phone.set({ dark: false }));
  await anna.evaluate(() => window.phone.app.close());
  const again = await openApp(anna);
  await tap(again.getByRole('tab', { name: 'Settings' }));
  await expect(again.getByRole('button', { name: 'Theme Dark' })).toBeVisible();
  expect(await findLight(again)).toEqual([]);
});
