import { expect, type Frame } from '@playwright/test';
import { makeHomework, makeMedicine, makeRehearsal } from './forms.ts';
import { openAnnas, openFriends } from './friends.ts';
import { openApp, openPhones, press, test } from './house.ts';

const tab = (app: Frame) => app.getByRole('tab', { name: 'Notifications' });
const nothingNew = (app: Frame) => app.getByText('You have no new notifications.');

test('what the phone no longer allows is told on return, with the way to allow it again', async ({
  page,
  newHouse,
}) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  await anna.evaluate(() => window.phone.set({ permissions: { READ_CONTACTS: 'granted' } }));
  const app = await openAnnas(anna, newHouse);
  await tab(app).click();
  await expect(nothingNew(app)).toBeVisible();
  await anna.evaluate(() => {
    window.phone.app.home();
    window.phone.set({ permissions: { POST_NOTIFICATIONS: 'denied', NO_BATTERY_OPTIMIZATION: 'denied' } });
    window.phone.app.open();
  });
  await expect(tab(app)).toHaveText(/^2/);
  await press(app, 'System Messages 2');
  await press(app, 'Enable');
  await press(anna, 'Allow');
  await expect(app.getByText('Quorel needs your permission to show notifications')).toBeHidden();
  await expect(app.getByText('Quorel needs to run in the background')).toBeVisible();
  await press(app, 'Allow');
  await anna.getByRole('switch').or(anna.getByRole('checkbox')).click();
  await anna.evaluate(() => window.phone.back());
  await expect(nothingNew(app)).toBeVisible();
});

test('an iPhone asks for what alarms lack, and leads to its settings for the rest', async ({ page, newHouse }) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  await anna.evaluate(() => window.phone.set({ os: 'ios', permissions: { READ_CONTACTS: 'granted' } }));
  const app = await openAnnas(anna, newHouse);
  await tab(app).click();
  await expect(nothingNew(app)).toBeVisible();
  const refuse = (answer: 'denied' | 'blocked') =>
    anna.evaluate((critical) => {
      window.phone.app.home();
      window.phone.set({ permissions: { CRITICAL_ALERTS: critical, BACKGROUND_REFRESH: 'denied' } });
      window.phone.app.open();
    }, answer);
  await refuse('denied');
  await expect(tab(app)).toHaveText(/^2/);
  await press(app, 'System Messages 2');
  await press(app, 'Enable Critical Alerts');
  await press(anna, 'Allow');
  await expect(app.getByText('Critical Alerts are disabled')).toBeHidden();
  await press(app, 'Enable');
  await anna.getByLabel('Refresh itself in the background').click();
  await press(anna, 'Close');
  await expect(nothingNew(app)).toBeVisible();

  await refuse('blocked');
  await app.getByRole('tab', { name: 'Alarms' }).click();
  await press(app, "Quorel doesn't have the required permissions to ring alarms. Tap to fix.");
  await press(app, 'Open Settings');
  await anna.getByLabel('Send you critical alerts').selectOption('Allowed');
  await press(anna, 'Close');
  await expect(app.getByText('Tap to fix')).toBeHidden();
});

test('missed alarms of all kinds are marked as complete at once, and the other phone follows', async ({
  page,
  newHouse,
}) => {
  const { anna, ben, app, turnToNext } = await openFriends(page, newHouse);
  for (const phone of [anna, ben]) {
    await phone.evaluate(() => window.phone.set({ permissions: { READ_CONTACTS: 'granted' } }));
  }
  const bens = await openApp(ben);
  const accept = async (place: Frame, name: string) => {
    await expect(place.getByText(`alarm ${name}`)).toBeVisible();
    await press(place.getByRole('alertdialog'), 'Accept');
    await expect(place.getByText(`alarm ${name}`)).toBeHidden();
  };
  await turnToNext('07:15');
  await makeMedicine(app, ['Ben Okoro']);
  await accept(bens, 'Medicine');
  await makeRehearsal(app);
  await accept(bens, 'Rehearsal');
  await makeHomework(app);
  await accept(bens, 'Homework');
  await makeMedicine(bens, ['Anna Berg']);
  await accept(app, 'Medicine');
  await makeHomework(bens, 'Shopping', 'Anna Berg');
  await accept(app, 'Shopping');

  await turnToNext('09:00', {
    anna: ['08:00 Medicine', '08:00 Rehearsal', '08:00 Shopping', '08:15 Homework', '08:15 Medicine'],
    ben: ['08:00 Homework', '08:00 Medicine', '08:00 Rehearsal', '08:15 Medicine', '08:15 Shopping'],
    cleo: ['08:00 Rehearsal'],
  });
  for (const place of [app, bens]) {
    await expect(tab(place)).toHaveText(/^5/);
    await tab(place).click();
  }
  for (const name of ['Missed Alarms 5', 'More', 'Mark alarms as complete', 'Yes']) await press(app, name);
  await expect(nothingNew(app)).toBeVisible();
  await expect(tab(app)).toHaveText(/^\D/);
  await expect(tab(bens)).toHaveText(/^3/); // his own to answer
});
