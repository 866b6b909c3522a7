import { expect, type Frame } from '@playwright/test';
import { MSEC_IN_DAY } from '../src/core/constants/alarm.ts';
import { getDay, getWeekday } from '../src/model/time/calendar.ts';
import { weekdays } from '../src/model/time/names.ts';
import { getOffset, getWallTime } from '../src/model/time/zones.ts';
import {
  callBand,
  chooseHour,
  edit,
  makeHomework,
  makeMedicine,
  makeRehearsal,
  openRow,
  pick,
  pinTo,
} from './forms.ts';
import { BERLIN, openAnnas, openFriends, travel } from './friends.ts';
import { allowRinging, deleteAlarm, openApp, openPhones, press, tap, test, turnSwitch } from './house.ts';

const leaveCleoOut = (app: Frame) =>
  edit(app, 'Medicine', async () => {
    await openRow(app, /^Backups/);
    await pick(app, 'Cleo Martin');
  });
const close = (...phones: Frame[]) =>
  Promise.all(phones.map((phone) => phone.evaluate(() => window.phone.app.close())));
const setOffline = (phone: Frame, offline: boolean) =>
  phone.evaluate((to) => window.phone.set({ offline: to }), offline);

test('each rings at their own time, also past midnight and with closed apps', async ({ page, newHouse }) => {
  const { anna, ben, cleo, app, turnToNext, expectHeld } = await openFriends(page, newHouse);
  await turnToNext('07:15');
  await makeMedicine(app);
  const personal = { anna: ['08:00 Medicine'], ben: ['08:15 Medicine'], cleo: ['08:30 Medicine'] };
  await expectHeld(personal);
  await turnToNext('09:15', personal);
  await deleteAlarm(app, 'Medicine');
  await press(app, 'OK');

  await close(ben);
  await makeRehearsal(app);
  await makeHomework(app);
  const anna10 = ['10:00 Rehearsal', '10:15 Homework'];
  const ben10 = ['10:00 Homework', '10:00 Rehearsal'];
  await expectHeld({ anna: anna10, ben: ben10, cleo: ['10:00 Rehearsal'] });
  await callBand(app, 'Come down');
  for (const place of [ben, await openApp(cleo)]) {
    await expect(place.getByRole('heading', { name: 'Come down' })).toBeVisible();
  }
  await close(anna, ben, cleo);
  await turnToNext('22:45', {
    anna: anna10,
    ben: ['09:15 Come down', ...ben10],
    cleo: ['09:15 Come down', '10:00 Rehearsal'],
  });

  const again = await openApp(anna);
  for (const name of ['Rehearsal', 'Homework', 'Come down']) await deleteAlarm(again, name);
  await makeMedicine(again);
  const night = { anna: ['23:30 Medicine'], ben: ['23:45 Medicine'], cleo: ['+1 00:00 Medicine'] };
  await expectHeld(night);
  await close(anna);
  await turnToNext('22:45', night);
  await turnToNext('22:45', night);
});

test('the first alarm with a friend rings on a phone where the app was never opened', async ({ page, newHouse }) => {
  const [anna, ben] = await openPhones(page, newHouse, 'anna', 'ben');
  await makeMedicine(await openAnnas(anna, newHouse), ['Ben Okoro']);
  await expect.poll(() => ben.evaluate(() => window.phone.alarms.rings.all().length)).toBe(1);
});

test('closed phones follow every change, also what was done offline', async ({ page, newHouse }) => {
  const { anna, ben, cleo, app, now, turnToNext, expectHeld } = await openFriends(page, newHouse);
  await close(ben, cleo);
  await turnToNext('07:15');
  await makeMedicine(app);
  await expectHeld({ anna: ['08:00 Medicine'], ben: ['08:15 Medicine'], cleo: ['08:30 Medicine'] });
  await edit(app, 'Medicine', () => chooseHour(app, 9));
  await expectHeld({ anna: ['09:00 Medicine'], ben: ['09:15 Medicine'], cleo: ['09:30 Medicine'] });
  await leaveCleoOut(app);
  const forTwo = { anna: ['09:00 Medicine'], ben: ['09:15 Medicine'] };
  const silent = { anna: [], ben: [], cleo: [] };
  await expectHeld({ ...silent, ...forTwo });
  await turnSwitch(app, 'Medicine', false);
  await press(app, 'Yes');
  await expectHeld(silent);
  await turnSwitch(app, 'Medicine', true);
  await expectHeld(forTwo);
  await deleteAlarm(app, 'Medicine');
  await press(app, 'OK');
  await expectHeld(silent);
  for (const name of ['More', 'View Recently Deleted Alarms', 'Restore Alarm', 'Yes', 'Back']) await press(app, name);
  await expectHeld(forTwo);

  await turnToNext('09:45', forTwo);
  const tomorrow = weekdays[getWeekday(getDay(getWallTime((await now()) + MSEC_IN_DAY, BERLIN)))];
  await edit(app, 'Medicine', async () => {
    await openRow(app, /^Repeat/);
    await press(app, 'Weekly (select days)');
    await tap(app.getByRole('checkbox', { name: `Every ${tomorrow}` }));
    await press(app, 'Save');
  });
  await expectHeld({ anna: ['+2 09:00 Medicine'], ben: ['+2 09:15 Medicine'], cleo: [] });

  await setOffline(anna, true);
  await makeRehearsal(app);
  await makeHomework(app);
  await edit(app, 'Rehearsal', () => chooseHour(app, 11));
  await close(anna);
  const again = await openApp(anna);
  await turnSwitch(again, 'Homework', false);
  await press(again, 'Yes');
  await deleteAlarm(again, 'Medicine');
  await setOffline(anna, false);
  await expectHeld({ anna: ['11:30 Rehearsal'], ben: ['11:30 Rehearsal'], cleo: ['11:30 Rehearsal'] });

  // An update cannot read what the app has stored, and the phone goes on ringing for it.
  await ben.evaluate(() => localStorage.setItem('reducerVersion', 'earlier'));
  await makeMedicine(again);
  await expectHeld({ ben: ['10:45 Medicine', '11:30 Rehearsal'] });
});

test('a phone without any room goes on making alarms, and rings for them', async ({ page, newHouse }) => {
  const { anna, app, turnToNext, expectHeld } = await openFriends(page, newHouse);
  await turnToNext('07:15');
  await makeHomework(app);
  await close(anna);
  await anna.evaluate(() => {
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        localStorage.setItem(`photo-${size}`, 'x'.repeat(size));
      } catch {
        // a smaller one may fit
      }
    }
  });
  const again = await openApp(anna);
  await makeMedicine(again);
  const held = { anna: ['08:00 Medicine', '08:15 Homework'], ben: ['08:00 Homework', '08:15 Medicine'] };
  await expectHeld(held);
  await close(anna);
  await expect((await openApp(anna)).getByText('Medicine', { exact: true })).toBeVisible();
  await close(anna);
  await turnToNext('09:00', { ...held, cleo: ['08:30 Medicine'] });
});

test('who answers in a dead spot has nobody else woken once the phone has a line again', async ({ page, newHouse }) => {
  const { ben, app, turnToNext, expectHeld } = await openFriends(page, newHouse);
  await close(ben);
  await turnToNext('07:15');
  await makeHomework(app);
  await expectHeld({ anna: ['08:15 Homework'], ben: ['08:00 Homework'] });
  await turnToNext('08:00', { ben: ['08:00 Homework'] });
  await setOffline(ben, true);
  await press(ben, 'Done');
  await expect.poll(() => ben.evaluate(() => window.phone.app.state())).toBe('closed');
  await setOffline(ben, false);
  await turnToNext('09:00');
});

test('alarms go by the clock where their creator is, unless they are pinned to a zone', async ({ page, newHouse }) => {
  const { anna, ben, cleo, app, now, turnTo, turnToNext, expectHeld } = await openFriends(page, newHouse);
  const today = await now();
  const offsetAfter = (days: number) => getOffset(today + days * MSEC_IN_DAY, BERLIN);
  let daysToClockChange = 1;
  while (offsetAfter(daysToClockChange) === offsetAfter(0)) daysToClockChange++;
  await turnTo(today + (daysToClockChange - 2) * MSEC_IN_DAY);
  await turnToNext('07:15');
  await travel(cleo, 'Asia/Tokyo'); // where no clock is changed

  await makeMedicine(app);
  await makeRehearsal(app, () => pinTo(app, 'Berlin'));
  const inBerlin = {
    anna: ['08:00 Medicine', '08:00 Rehearsal'],
    ben: ['08:00 Rehearsal', '08:15 Medicine'],
    cleo: ['08:00 Rehearsal', '08:30 Medicine'],
  };
  await expectHeld(inBerlin);
  await close(ben, cleo);
  for (let day = 0; day < 3; day++) {
    await turnToNext('07:15', inBerlin);
    await anna.evaluate(() => window.phone.app.home());
    await openApp(anna); // which looks at the time zone
  }

  await travel(anna, 'Europe/London');
  const inLondon = {
    anna: ['08:00 Rehearsal', '09:00 Medicine'],
    ben: ['08:00 Rehearsal', '09:15 Medicine'],
    cleo: ['08:00 Rehearsal', '09:30 Medicine'],
  };
  await expectHeld(inLondon);
  await turnToNext('06:15', inLondon);

  await close(anna);
  await setOffline(anna, true);
  await travel(anna, 'Europe/Athens');
  const inAthens = {
    anna: ['07:00 Medicine', '08:00 Rehearsal'],
    ben: ['07:15 Medicine', '08:00 Rehearsal'],
    cleo: ['07:30 Medicine', '08:00 Rehearsal'],
  };
  await expectHeld({ ...inLondon, anna: inAthens.anna }); // the others can't know yet
  await openApp(anna);
  await setOffline(anna, false);
  await expectHeld(inAthens);
  await turnToNext('06:15', inAthens);
});

test('rings go where their owner goes, and a phone that was off learns without a push what was taken from it', async ({
  page,
  context,
  newHouse,
}) => {
  const { phones, cleo, app, turnToNext, expectHeld } = await openFriends(page, newHouse);
  await turnToNext('07:15');
  await makeMedicine(app);
  await makeRehearsal(app);
  const ofCleo = ['08:00 Rehearsal', '08:30 Medicine'];
  await expectHeld({ ben: ['08:00 Rehearsal', '08:15 Medicine'], cleo: ofCleo });

  const otherPage = await context.newPage();
  const [mona] = await openPhones(otherPage, newHouse, 'mona');
  phones.mona = mona;
  await allowRinging(mona); // or the old phone would ring on
  const newApp = await openApp(mona);
  await press(newApp, 'Later');
  await press(newApp, "I'm a registered user >");
  await press(mona, 'None of the above');
  const number = await cleo.evaluate(() => window.phone.number.slice(2));
  await newApp.getByPlaceholder('Enter your phone number').fill(number);
  await press(newApp, 'Continue');
  await press(newApp, 'OK');
  const readCode = () => cleo.evaluate(() => /\d{4}/.exec(window.phone.messages()[0]?.text ?? '')?.[0] ?? '');
  await expect.poll(readCode).not.toBe('');
  await newApp.getByLabel('code below: 1').fill(await readCode());
  await press(newApp, 'Continue');
  await press(newApp, 'OK');
  await expectHeld({ cleo: [], mona: ofCleo });

  await page.bringToFront();
  const oldApp = await openApp(cleo);
  await press(oldApp, 'OK');
  await press(oldApp, 'Continue');
  await oldApp.getByPlaceholder('Enter your name').fill('Nora');
  for (const button of ['Save', 'Skip']) await press(oldApp, button);
  await makeMedicine(oldApp, []);
  await expectHeld({ cleo: ['08:00 Medicine'], mona: ofCleo });

  await otherPage.close();
  newHouse.database.write(['userInfos', 'user-cleo', 'deviceInfo'], { deviceToken: null }, 'backend');
  await leaveCleoOut(app);
  await deleteAlarm(app, 'Rehearsal');
  await press(app, 'OK');
  await expectHeld({ ben: ['08:15 Medicine'] });
  [phones.mona] = await openPhones(await context.newPage(), newHouse, 'mona');
  await openApp(phones.mona);
  await expectHeld({ cleo: ['08:00 Medicine'], mona: [] });
});
