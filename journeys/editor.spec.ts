import { openFriends } from './friends.ts';
import { openForm, openRow, pick, repeatDaily, save } from './forms.ts';
import { alarmIn, press, test } from './house.ts';

test.setTimeout(60_000); // three phones

test('each kind of alarm from the first tap to the ring, and people swapped without a line', async ({
  page,
  newHouse,
}) => {
  const { anna, app, turnToNext, expectHeld } = await openFriends(page, newHouse);
  await turnToNext('07:55'); // new alarms start at half past eight

  await openForm(app, 'Myself');
  await openRow(app, /^Backups/);
  await pick(app, 'Ben Okoro');
  await repeatDaily(app);
  await save(app, 'Medicine');
  await openForm(app, 'Group');
  await pick(app, 'Ben Okoro', 'Cleo Martin');
  await save(app, 'Rehearsal');
  await openForm(app, 'Someone Else');
  await app.getByRole('checkbox', { name: 'Cleo Martin' }).dispatchEvent('click');
  await save(app, 'Homework');
  const rings = {
    anna: ['08:30 Medicine', '08:30 Rehearsal', '08:45 Homework'],
    ben: ['08:30 Rehearsal', '08:45 Medicine'],
    cleo: ['08:30 Homework', '08:30 Rehearsal'],
  };
  await expectHeld(rings);
  await turnToNext('09:00', rings);

  await anna.evaluate(() => window.phone.set({ offline: true }));
  await alarmIn(app, 'Medicine').dispatchEvent('click');
  await press(app, 'Edit');
  await openRow(app, /^Backups/);
  await pick(app, 'Ben Okoro', 'Cleo Martin');
  await save(app, 'Pills');
  await anna.evaluate(() => window.phone.set({ offline: false }));
  await expectHeld({ anna: ['+1 08:30 Pills'], ben: [], cleo: ['+1 08:45 Pills'] });
});
