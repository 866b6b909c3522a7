import { expect, type Frame } from '@playwright/test';
import { makeMedicine } from './forms.ts';
import { openAnnas } from './friends.ts';
import { alarmIn, choose, openApp, openPhones, press, test } from './house.ts';

const readRings = (phone: Frame) =>
  phone.evaluate(() => window.phone.alarms.rings.all().map(({ ring }) => `${ring.alarmName} ${ring.fireDate}`));

test('Anna shares an alarm, and the link in her message starts the app of Ben, who follows it', async ({
  page,
  newHouse,
}) => {
  const [anna, ben] = await openPhones(page, newHouse, 'anna', 'ben');
  const annas = await openAnnas(anna, newHouse);
  await makeMedicine(annas, []);
  await choose(annas, 'Medicine', 'Share Alarm');
  await press(annas, 'Share Link');
  await press(anna, 'Ben');

  await expect.poll(() => ben.evaluate(() => window.phone.messages().length)).toBe(1);
  const link = await ben.evaluate(() => window.phone.messages()[0]?.text ?? '');
  await press(ben, 'Messages');
  await ben.getByRole('button', { name: link }).click();
  await press(ben, link);
  const bens = await openApp(ben);
  await press(bens, 'View Alarm');
  await expect(bens.getByText('You are following this alarm from Anna Berg.')).toBeVisible();
  expect(await readRings(ben)).toEqual(await readRings(anna));

  await alarmIn(annas, 'Medicine').click();
  await press(annas, '1 person is following this alarm.');
  await expect(annas.getByRole('dialog').getByText('Ben Okoro')).toBeVisible();

  // The same link, from a text in the app.
  await ben.evaluate((address) => window.phone.modules.share.openAddress(address), link);
  await expect(bens.getByText('Duplicate Alarm')).toBeVisible();
});
