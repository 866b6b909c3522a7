import { expect } from '@playwright/test';
import { makeMedicine, openContacts, openForm, openRow, pick, repeatDaily, save } from './forms.ts';
import { openAnnas, openFriends } from './friends.ts';
import { alarmIn, openApp, openPhones, press, tap, test, turnToRing } from './house.ts';

test('each kind of alarm from the first tap to the ring, and people swapped without a line', async ({
  page,
  newHouse,
}) => {
  const { anna, app, turnToNext, expectHeld } = await openFriends(page, newHouse);
  await turnToNext('07:55'); // new alarms start at half past eight

  await openForm(app, 'Myself');
  await app.getByLabel('Title').fill('Medicine');
  await app.getByRole('button', { name: /^Backups/ }).click(); // a real tap, with the keyboard up
  await pick(app, 'Ben Okoro');
  await repeatDaily(app);
  await save(app, 'Medicine');
  await openForm(app, 'Group');
  await pick(app, 'Ben Okoro', 'Cleo Martin');
  await save(app, 'Rehearsal');
  await openForm(app, 'Someone Else');
  await tap(app.getByRole('checkbox', { name: 'Cleo Martin' }));
  await save(app, 'Homework');
  const rings = {
    anna: ['08:30 Medicine', '08:30 Rehearsal', '08:45 Homework'],
    ben: ['08:30 Rehearsal', '08:45 Medicine'],
    cleo: ['08:30 Homework', '08:30 Rehearsal'],
  };
  await expectHeld(rings);
  await turnToNext('09:00', rings);

  await anna.evaluate(() => window.phone.set({ offline: true }));
  await tap(alarmIn(app, 'Medicine'));
  await press(app, 'Edit');
  await openRow(app, /^Backups/);
  await pick(app, 'Ben Okoro', 'Cleo Martin');
  await save(app, 'Pills');
  await anna.evaluate(() => window.phone.set({ offline: false }));
  await expectHeld({ anna: ['+1 08:30 Pills'], ben: [], cleo: ['+1 08:45 Pills'] });
});

test('a friend who has yet to join is put into an alarm and a group, signs up, and rings', async ({
  page,
  newHouse,
}) => {
  const [anna, dora] = await openPhones(page, newHouse, 'anna', 'dora');
  const app = await openAnnas(anna, newHouse);
  await openContacts(app);
  for (const name of ['Add Contact', 'New Contact']) await press(app, name);
  await app.getByLabel('Contact Name').fill('Dora');
  const number = await dora.evaluate(() => window.phone.number);
  await app.getByPlaceholder('Enter phone number of the contact').fill(number.slice(2)); // in her own country
  await press(app, 'Save');
  await expect(app.getByText('A text message has been sent to Dora')).toBeVisible();
  for (const name of ['Add Contact', 'New Group']) await press(app, name);
  await app.getByLabel('Name').fill('Us');
  await openRow(app, /^Members/);
  await pick(app, 'Dora');
  await press(app, 'Save');
  await tap(app.getByRole('tab', { name: 'Alarms' }));
  await makeMedicine(app, ['Dora']);
  await openForm(app, 'Group');
  await tap(app.getByRole('tab', { name: 'Groups' }));
  await pick(app, 'Us');
  await save(app, 'Rehearsal');

  const doras = await openApp(dora);
  for (const name of ['Later', "I'm a registered user >"]) await press(doras, name);
  await press(dora, number);
  for (const name of ['OK', 'OK']) await press(doras, name);
  await doras.getByPlaceholder('Enter your name').fill('Dora');
  await press(doras, 'Save');
  const readNames = () => dora.evaluate(() => window.phone.alarms.rings.all().map(({ ring }) => ring.alarmName));
  await expect.poll(async () => (await readNames()).toSorted()).toEqual(['Medicine', 'Rehearsal']);
  await turnToRing(dora);
  expect(await dora.evaluate(() => window.phone.alarms.ringing.all().length)).toBe(1);
});
