import { expect } from '@playwright/test';
import { edit, makeMedicine } from './forms.ts';
import { openFriends } from './friends.ts';
import { alarmIn, choose, openApp, press, tap, test } from './house.ts';

test('notes and photo look the same to all, the photo even if its form is left without a save', async ({
  page,
  newHouse,
}) => {
  const { anna, ben, app } = await openFriends(page, newHouse);
  await makeMedicine(app, ['Ben Okoro']);
  const notes = app.getByRole('textbox', { name: 'Enter notes for alarm' });
  await edit(app, 'Medicine', async () => {
    await press(app, 'Edit notes');
    await notes.click();
    await press(app, 'Numbered list');
    await page.keyboard.type('Ask ');
    await notes.evaluate((field) => {
      const clipboardData = new DataTransfer();
      clipboardData.setData('text/plain', 'www.pharmacy.org');
      clipboardData.setData('text/html', '<h1>The <a href="http://elsewhere.org">pharmacy</a></h1>');
      field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
    });
    await page.keyboard.press('Enter');
    await press(app, 'Bold');
    await page.keyboard.type('Call 030-123-4567');
    await press(app, 'Next');
  });
  await edit(app, 'Medicine', async () => {
    await press(app, 'Edit notes');
    await expect(notes.locator('ol > li')).toHaveCount(2);
    await press(app, 'Next');
  });

  await choose(app, 'Medicine', 'Edit Alarm');
  for (const name of ['Alarm Photo', 'OK', 'Take Photo']) await press(app, name);
  for (const name of ['Allow', 'Sample picture']) await press(anna, name);
  await expect(app.getByRole('button', { name: 'Alarm Photo' })).toHaveCount(2); // the photo beside its button
  await press(app, 'Back');

  const bens = await openApp(ben);
  await press(bens, 'Later');
  await tap(alarmIn(bens, 'Medicine').first());
  for (const name of ['www.pharmacy.org', '030-123-4567']) {
    await expect(bens.getByRole('link', { name, exact: true })).toHaveCount(1);
  }
  await expect(bens.getByText('2.', { exact: true })).toBeVisible();
  await press(bens, 'Alarm Photo');
  await expect(bens.getByRole('main').getByLabel('Alarm Photo')).toHaveRole('img');
  await press(bens, 'Back');
});
