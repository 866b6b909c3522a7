import { expect } from '@playwright/test';
import { openApp, openPhones, press, tap, test, turnToRing } from './house.ts';

test('an alarm rings at its own volume above a ringtone that is tried out, also in the background', async ({
  page,
  newHouse,
}) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  const app = await openApp(anna);
  const expectVolume = (volume: number) =>
    expect.poll(() => anna.evaluate(() => window.phone.settings().volume)).toBe(volume);
  const openSound = async () => {
    await tap(app.getByRole('tab', { name: 'Settings' }));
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

  await tap(app.getByRole('tab', { name: 'Alarms' }));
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

test('an iPhone plays music for the time that was chosen last, unless something else sounds', async ({
  page,
  newHouse,
}) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  await anna.evaluate(() => {
    window.phone.set({ os: 'ios', permissions: { READ_CONTACTS: 'granted' } });
    const { sound } = window.phone.modules;
    const { play, stop } = sound;
    const heard = new Map<number, string>();
    Object.assign(window, { heard });
    sound.play = async (source, loop) => {
      const id = await play(source, loop);
      if (id !== null) heard.set(id, source.value);
      return id;
    };
    sound.stop = (id) => {
      heard.delete(id);
      stop(id);
    };
  });
  const expectHeard = (...names: string[]) =>
    expect
      .poll(() => anna.evaluate(() => [...(Reflect.get(window, 'heard') as Map<number, string>).values()]))
      .toEqual(names);
  const pass = (minutes: number) =>
    anna.evaluate((count) => window.phone.clock.turnTo(window.phone.clock.now() + count * 60_000), minutes);
  const app = await openApp(anna);
  await tap(app.getByRole('tab', { name: 'Settings' }));
  const open = () => tap(app.getByRole('link', { name: 'Sleep Music', exact: true }));
  const ongoing = app.getByText('Sleep Music Ongoing');

  await open();
  await expect(app.getByRole('tab', { name: 'White Noise', selected: true })).toBeVisible();
  await press(app, 'Play');
  await expectHeard('white_noise.caf');
  await pass(4);
  await open();
  await press(app, 'Yes');
  await expectHeard();
  await tap(app.getByRole('tab', { name: 'Ocean' }));
  await press(app, '+ 1m');
  await press(app, 'Play');
  await pass(4);
  await page.waitForTimeout(1500); // the first start would end it now
  await expectHeard('ocean.caf');
  await pass(2);
  await expectHeard();
  await expect(ongoing).toBeHidden();

  await open();
  await expect(app.getByText('6 minutes')).toBeVisible();
  await press(app, 'Play');
  await expect(ongoing).toBeVisible();
  for (const name of ['Sound and Vibration', 'OK', 'Alarm Ringtone Summer Soft']) await press(app, name);
  await tap(app.getByRole('radio', { name: 'Beeps' }));
  await expectHeard('beeps');
  await press(app, 'Back');
  await expect(app.getByRole('radio')).toHaveCount(0);
  await press(app, 'Back');
  await expect(ongoing).toBeHidden();
});
