import { expect } from '@playwright/test';
import { openForm, repeatDaily } from './forms.ts';
import { travel } from './friends.ts';
import { alarmIn, openApp, openPhones, press, slide, test, turnToRing } from './house.ts';

for (const [name, dark] of [
  ['ida', false],
  ['jon', true],
] as const) {
  test(`on an iPhone from the first start to the answered alarm, ${dark ? 'in the dark' : 'by day'}`, async ({
    page,
    house,
  }) => {
    const [phone] = await openPhones(page, house, name);
    await phone.evaluate((isDark) => window.phone.set({ os: 'ios', dark: isDark }), dark);
    const app = await openApp(phone);
    await press(app, 'Continue');
    await app.getByPlaceholder('Enter your name').fill('Ida Jones');
    await press(app, 'Save');
    await expect(phone.getByText('send you notifications')).toBeVisible();
    await press(phone, 'Allow');
    await press(app, 'Yes, enable for all alarms');
    await expect(phone.getByText('send you critical alerts')).toBeVisible();
    await press(phone, 'Allow');
    await press(app, 'Skip');
    await expect(app.getByText(/required permissions/)).toBeHidden();

    await openForm(app, 'Myself');
    await repeatDaily(app);
    await app.getByLabel('Title').fill('Pills');
    await press(app, 'Save');
    await press(app, 'Done'); // the advice for iPhones
    await expect(alarmIn(app, 'Pills')).toBeVisible();
    const readRings = () => phone.evaluate(() => window.phone.iphone.planned.next());
    await expect.poll(readRings).toBeLessThan(Infinity);
    await phone.evaluate(() => window.phone.app.close());

    /** As the phone's clock will show it. */
    const readClock = () =>
      phone.evaluate(() => {
        const { alarms, settings } = window.phone;
        return new Date(alarms.next()).toLocaleTimeString('en', { timeZone: settings().timezone });
      });
    const time = await readClock();
    await travel(phone, 'Pacific/Honolulu'); // westwards: no ring is left out on the way
    expect(await readClock()).toBe(time);
    await turnToRing(phone);
    await press(phone, 'Done');
    await expect.poll(() => JSON.stringify(house.database.read(['alarmActions'], 'backend'))).toContain('"Done"');
    const again = await openApp(phone);
    for (const entry of ['More', 'Switch to List View']) await press(again, entry);
    await expect(again.getByText('Upcoming')).toBeVisible();
    await slide(alarmIn(again, 'Pills'), 150);
    await again.getByRole('button', { name: 'Delete' }).click();
    await press(again, 'Yes');
    await expect(alarmIn(again, 'Pills')).toBeHidden();
    await expect.poll(readRings).toBe(Infinity);
  });
}
