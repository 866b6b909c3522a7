import { expect } from '@playwright/test';
import { openApp, openPhones, press, tap, test } from './house.ts';

test('feedback reaches the makers, and all alarms their owner, with a notice of each', async ({ page, newHouse }) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  const app = await openApp(anna);
  await tap(app.getByRole('tab', { name: 'Settings' }));
  await press(app, 'Feedback');
  await app.getByRole('textbox', { name: 'Feedback' }).fill('Louder, please!');
  await app.getByLabel('Your Email Address').fill('anna@example.com');
  await press(app, 'Submit');
  const readTickets = async () => JSON.stringify((await newHouse.services.db.ref('tickets').get()).val());
  await expect.poll(readTickets).toContain('Louder, please!');
  await expect(app.getByLabel('Your Email Address')).toBeHidden();

  await press(app, 'About & Help');
  await press(app, 'Release Notes');
  await expect(app.getByRole('heading', { name: 'currently installed' })).toBeVisible();
  await anna.evaluate(() => window.phone.back());
  await press(app, 'Export Alarm Data');
  await app.getByLabel(/^Provide an email/).fill('anna@example.com');
  for (const name of ['OK', 'OK']) await press(app, name);
  const sent = app.getByText('Alarm data sent to anna@example.com.');
  await expect(sent).toBeVisible();
  await press(app, 'Close');
  await expect(sent).toBeHidden();
  await anna.evaluate(() => window.phone.back());

  await tap(app.getByRole('tab', { name: 'Notifications' }));
  await tap(app.getByText('System Messages').first());
  await expect(app.getByText('We have created ticket #1')).toBeVisible();
  await expect(app.getByText('We have sent your alarm data to anna@example.com')).toBeVisible();
});
