import { expect, type Frame, type Page } from '@playwright/test';
import { MSEC_IN_DAY } from '../src/core/constants/alarm.ts';
import { makeMedicine } from './forms.ts';
import { BERLIN, openFriends, openAnnas } from './friends.ts';
import { choose, openPhones, press, tap, test } from './house.ts';

/** Draws the month to the left for the next one, to the right for the one before. */
async function swipe(page: Page, app: Frame, to: 'left' | 'right'): Promise<void> {
  const box = await app.getByRole('radiogroup').boundingBox();
  if (!box) throw new Error('There is no month.');
  const [left, right] = [box.x + box.width * 0.2, box.x + box.width * 0.8];
  const y = box.y + box.height / 2;
  await page.mouse.move(to === 'left' ? right : left, y);
  await page.mouse.down();
  await page.mouse.move(to === 'left' ? left : right, y, { steps: 5 });
  await page.mouse.up();
}

test('an alarm gets a new category, and the calendar leads to one for another day and back', async ({
  page,
  newHouse,
}) => {
  const { app, expectHeld, now, turnToNext } = await openFriends(page, newHouse);
  await turnToNext('09:10');
  await makeMedicine(app, []);
  await choose(app, 'Medicine', 'Set Alarm Category');
  await press(app, 'New Category');
  await app.getByLabel('Name').fill('Health');
  await press(app, 'Save');
  await choose(app, 'Medicine', 'Change Alarm Category');
  await expect(app.getByRole('radio', { name: 'Health', checked: true })).toBeVisible();
  await press(app, 'Back');

  await press(app, 'Quorel Calendar');
  const shownDay = app.getByText('Showing alarms for');
  await shownDay.waitFor();
  const today = await shownDay.textContent();
  const month = app.getByRole('heading', { name: /^\w{3} \d{4}$/ });
  const thisMonth = (await month.textContent()) ?? '';
  await swipe(page, app, 'left');
  await expect(month).not.toHaveText(thisMonth);
  await swipe(page, app, 'right');
  await expect(month).toHaveText(thisMonth);
  await expect(shownDay).toHaveText(today ?? '');

  const day = (await now()) + 2 * MSEC_IN_DAY;
  const name = (parts: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat('en-GB', { ...parts, timeZone: BERLIN }).format(day);
  const label = name({ day: 'numeric', month: 'long', year: 'numeric' });
  const dayCell = app.getByRole('radio', { name: new RegExp(`^${label}`) });
  if (!(await dayCell.isVisible())) await press(app, name({ month: 'long' }));
  await tap(dayCell);
  await press(app, 'New Alarm');
  await tap(app.getByRole('link', { name: 'Myself', exact: true }));
  await app.getByLabel('Title').fill('Dentist');
  await press(app, 'Save');
  await expect(app.getByRole('link', { name: 'Dentist' })).toContainText('10:00 AM');
  await expect(shownDay).toBeVisible();
  await expect(dayCell).toBeChecked();
  await expectHeld({ anna: ['10:00 Medicine', '+2 10:00 Dentist'] });

  await tap(app.getByRole('link', { name: 'Dentist' }));
  await press(app, 'Edit');
  await app.getByLabel('Title').fill('Hairdresser');
  await press(app, 'Save');
  await expect(app.getByRole('link', { name: 'Hairdresser' })).toBeVisible();
  await expect(dayCell).toBeChecked();
});

test.describe('under a finger', () => {
  test.use({ hasTouch: true, isMobile: true, viewport: { width: 420, height: 800 } });

  test('swipes turn the month, and never lead back out of the calendar', async ({ page, newHouse }) => {
    const [anna] = await openPhones(page, newHouse, 'anna');
    const app = await openAnnas(anna, newHouse);
    await press(app, 'Quorel Calendar');
    const title = app.getByRole('heading', { name: /^\w{3} \d{4}$/ });
    const finger = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints });
    for (let round = 0; round < 4; round++) {
      const before = (await title.textContent()) ?? '';
      await touch('touchStart', { x: 100, y: 200 });
      for (let x = 125; x <= 300; x += 25) await touch('touchMove', { x, y: 200 });
      await touch('touchEnd');
      await expect(title).not.toHaveText(before);
    }
  });
});
