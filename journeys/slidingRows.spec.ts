import { expect } from '@playwright/test';
import { addAlarms } from './bench/benchList.ts';
import { openAnnas } from './friends.ts';
import { alarmIn, openPhones, press, slide, test } from './house.ts';

test("an iPhone's rows slide and uncover what is done most", async ({ page, newHouse }) => {
  addAlarms(newHouse, 12); // all rang hours ago
  const [phone] = await openPhones(page, newHouse, 'anna');
  await phone.evaluate(() => window.phone.set({ os: 'ios', permissions: { READ_CONTACTS: 'granted' } }));
  const app = await openAnnas(phone, newHouse);
  for (const name of ['More', 'Switch to List View']) await press(app, name);
  const [annas, bens] = [alarmIn(app, 'Alarm 10'), alarmIn(app, 'Alarm 11')];
  const buttons = app.getByRole('button', { name: /^(Done|Snooze|Delete)$/ });
  const menu = app.getByRole('menuitem');

  await slide(annas, 60);
  await expect(buttons).toHaveCount(0);
  await slide(annas, 150, async () => {
    newHouse.database.write(['alarms', '-alarm-10'], { name: 'Alarm 10!', lastUpdatedAt: Date.now() }, 'backend');
    await expect(alarmIn(app, 'Alarm 10!')).toBeVisible();
  });
  await expect(buttons).toHaveText(['Done', 'Snooze']);
  await slide(bens, 150);
  await expect(buttons).toHaveText(['Snooze']);

  await app.getByRole('button', { name: 'More' }).last().click();
  await expect(menu).toHaveText([/^Skip/, /^Snooze/, /^Set/, /^Export/, 'Cancel']);
  await press(app, 'Cancel');
  await expect(buttons).toHaveCount(0);

  await slide(annas, 150);
  await expect(buttons).toHaveCount(2);
  // The list stands still until the row has left the finger.
  await expect(async () => {
    await page.mouse.wheel(0, 50);
    await expect(buttons).toHaveCount(0, { timeout: 500 });
  }).toPass();

  await slide(annas, 150);
  await press(app, 'Done');
  await expect(buttons).toHaveCount(0);
  const readAnswers = () => newHouse.database.read(['alarmActions'], 'backend');
  await expect.poll(() => JSON.stringify(readAnswers())).toContain('"Done"');
});
