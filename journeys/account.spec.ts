import { expect, type Frame } from '@playwright/test';
import { enterCode, expectAlert, numberField, readCode, sendCode } from './codes.ts';
import { openForm, openRow, pick } from './forms.ts';
import { openAnnas } from './friends.ts';
import { openApp, openPhones, press, test } from './house.ts';

async function openAbout(app: Frame, row: string): Promise<void> {
  await app.getByRole('tab', { name: 'Settings' }).click();
  await press(app, 'About & Help');
  await press(app, row);
}

test('a new phone number, then no account at all, which a form that counts on its owner hears', async ({
  page,
  newHouse,
}) => {
  const [anna, nils, ben] = await openPhones(page, newHouse, 'anna', 'nils', 'ben');
  const app = await openAnnas(anna, newHouse);
  const number = await nils.evaluate(() => window.phone.number.slice(2));
  await openAbout(app, 'Change Phone Number');
  await expect(app.getByText('Please confirm the country code and enter your new phone number.')).toBeVisible();
  await numberField(app).fill(number);
  await sendCode(app);
  await enterCode(app, '0000');
  await expectAlert(app, 'Unable to change phone number: The code is not right. Please contact support.', 'Close');
  await enterCode(app, await readCode(nils));
  await expectAlert(app, 'You can start using the app normally.');
  await expect(app.getByRole('tab', { name: 'Settings' })).toBeVisible();

  await openAbout(app, 'Delete My Account');
  await expect(app.getByText(`Type ${number} to delete your account`)).toBeVisible();
  await press(app, 'Delete My Account');
  await press(app, 'OK'); // nothing is typed yet
  const confirm = async () => {
    await app.getByPlaceholder(number).fill(`(${number.slice(0, 3)}) ${number.slice(3)}`);
    await press(app, 'Delete My Account');
  };
  const refusal = { status: 'failure', errorCode: '5', error: 'Out of order' };
  await page.route('**/deleteAccountHttps', (route) => route.fulfill({ json: { result: refusal } }), { times: 1 });
  await confirm();
  await expectAlert(app, 'Unable to delete account. Out of order', 'Close');
  await expect(app.getByRole('tab', { name: 'Alarms' })).toBeVisible();

  const bens = await openApp(ben);
  await openForm(bens, 'Myself');
  await openRow(bens, /^Backups/);
  await pick(bens, 'Anna Berg');
  await openAbout(app, 'Delete My Account');
  await confirm();
  await expectAlert(app, 'Your account has been deleted.');
  await expect(app.getByText('Welcome to Quorel')).toBeVisible();
  await expectAlert(bens, 'Anna Berg no longer uses Quorel.');
  await expect(bens.getByRole('button', { name: /^Backups/ })).toContainText('None');
});
