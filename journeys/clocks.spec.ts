import { expect } from '@playwright/test';
import { makeMedicine } from './forms.ts';
import { openFriends, travel } from './friends.ts';
import { alarmIn, openApp, press, test, turnSwitch } from './house.ts';

/** By how many hours the clocks of these phones are ahead of all others. */
const wrongClocks = { anna: 0.1, ben: -1, cleo: 48 };

test('phones whose clocks are off agree on what is answered, taken back and switched on again', async ({
  page,
  newHouse,
}) => {
  await page.addInitScript((clocks) => {
    const [, hours = 0] = Object.entries(clocks).find(([name]) => location.hostname.startsWith(`${name}.`)) ?? [];
    const { now } = Date;
    Date.now = () => now() + hours * 3_600_000;
  }, wrongClocks);
  const { app, turnToNext, expectHeld } = await openFriends(page, newHouse);
  await turnToNext('07:15');
  await makeMedicine(app);
  const today = { anna: ['08:00 Medicine'], ben: ['08:15 Medicine'], cleo: ['+2 08:30 Medicine'] };
  const tomorrow = { anna: ['+1 08:00 Medicine'], ben: ['+1 08:15 Medicine'], cleo: ['+2 08:30 Medicine'] };
  await expectHeld(today);
  for (const [buttons, rings] of [
    [['Done', 'OK'], tomorrow],
    [['Undo', 'Yes'], today],
    [['Done', 'OK'], tomorrow],
  ] as const) {
    await alarmIn(app, 'Medicine').click();
    for (const button of buttons) await press(app, button);
    await expectHeld(rings);
  }
  await turnSwitch(app, 'Medicine', false);
  await press(app, 'Yes');
  await expectHeld({ anna: [], ben: [], cleo: [] });
  await turnSwitch(app, 'Medicine', true);
  await expectHeld(today);
});

test('who turns the clock ahead to hear an alarm, and back again, is woken by it all the same', async ({
  page,
  newHouse,
}) => {
  await page.addInitScript(() => {
    const { now } = Date;
    Date.now = () => now() + Number(localStorage.getItem('ahead'));
  });
  const { anna, app, now, turnToNext, expectHeld } = await openFriends(page, newHouse);
  await turnToNext('07:15');
  await makeMedicine(app);
  await expectHeld({ ben: ['08:15 Medicine'] });
  await turnToNext('20:15', { anna: ['08:00 Medicine'], ben: ['08:15 Medicine'], cleo: ['08:30 Medicine'] });

  await anna.evaluate(() => window.phone.app.close());
  const [ring = 0] = await anna.evaluate(() => window.phone.alarms.rings.all().map((held) => held.ring.fireDate));
  const turnAhead = (by: number) => anna.evaluate((ahead) => localStorage.setItem('ahead', String(ahead)), by);
  await turnAhead(ring - (await now()) + 1000);
  await press(anna, 'Done');
  await expectHeld({ anna: ['+1 08:00 Medicine'] }); // by then it is the next day there
  // The phone has moved on by itself: nobody turns the clock back before the app has heard of the answer, too.
  await expect.poll(() => newHouse.database.read(['alarmActions'], 'backend')).toBeTruthy();
  await turnAhead(0);
  await expectHeld({ anna: ['+1 08:00 Medicine'] });
  const reopened = await openApp(anna);
  await expect(alarmIn(reopened, 'Medicine')).toBeVisible();
  await expectHeld({ anna: ['+1 08:00 Medicine'] });
});

test('after a flight an alarm goes by the new clocks, though its ring is slept through with the app in the background', async ({
  page,
  newHouse,
}) => {
  const { anna, app, turnToNext } = await openFriends(page, newHouse);
  await turnToNext('07:15');
  await makeMedicine(app, []);
  await anna.evaluate(() => window.phone.app.home());
  await travel(anna, 'Asia/Tokyo');
  await turnToNext('08:20', { anna: ['08:00 Medicine'] });
  const [ring = 0] = await anna.evaluate(() => window.phone.alarms.rings.all().map((held) => held.ring.fireDate));
  expect(new Date(ring).toLocaleTimeString('en', { timeZone: 'Asia/Tokyo' })).toBe('8:00:00 AM');
});
