import { expect } from '@playwright/test';
import { openApp, openPhones, press, test, turnToRing } from './house.ts';

test('an alarm rings at its own volume above a ringtone that is tried out, also in the background', async ({
  page,
  newHouse,
}) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  const app = await openApp(anna);
  const expectVolume = (volume: number) =>
    expect.poll(() => anna.evaluate(() => window.phone.settings().volume)).toBe(volume);
  const openSound = async () => {
    await app.getByRole('tab', { name: 'Settings' }).dispatchEvent('click');
    for (const name of ['Sound and Vibration', 'OK']) await press(app, name);
    await expect(app.getByRole('slider')).toBeVisible();
  };
  await anna.evaluate(() => window.phone.set({ volume: 0.2 }));
  await openSound();
  await expectVolume(0.8);
  for (const volume of [0.6, 0.4]) {
    await app.getByRole('slider').press('ArrowLeft');
    await expectVolume(volume);
  }
  await press(app, 'Save');
  await expectVolume(0.2);

  await app.getByRole('tab', { name: 'Alarms' }).dispatchEvent('click');
  for (const name of ['New Alarm', 'Quick Reminder', '+ 5m', 'Save']) await press(app, name);
  await expect.poll(() => anna.evaluate(() => window.phone.alarms.rings.all().length)).toBe(1);
  await openSound();
  await app.getByRole('slider').press('ArrowRight');
  await press(app, 'Play Ringtone');
  await expectVolume(0.6);

  await turnToRing(anna);
  await expect(app.getByRole('button', { name: 'Snooze' })).toBeVisible();
  await expectVolume(0.4);
  await anna.evaluate(() => window.phone.app.home());
  expect(await anna.evaluate(() => window.phone.alarms.ringing.all().length)).toBe(1);
  await expectVolume(0.4);
  await press(anna, 'Done');
  await openApp(anna);
  await expectVolume(0.6);
  await anna.evaluate(() => window.phone.back());
  await expectVolume(0.2);
});
