import { expect } from '@playwright/test';
import { openForm, openRow, pick, save } from './forms.ts';
import { openFriends, travel } from './friends.ts';
import { press, tap, test } from './house.ts';

test('rules set by hand ring at the times of their previews, also far away', async ({ page, newHouse }) => {
  const { ben, app, turnToNext, expectHeld } = await openFriends(page, newHouse);
  await turnToNext('07:55'); // new alarms start at half past eight
  await travel(ben, 'Asia/Tokyo');

  const makeShared = async (title: string, repeat: () => Promise<void>) => {
    await openForm(app, 'Group');
    await pick(app, 'Ben Okoro');
    await openRow(app, /^Repeat/);
    await repeat();
    await press(app, 'Save');
    await save(app, title);
  };
  const choose = async (frequency: string, ...numbers: [field: string, value: string][]) => {
    await press(app, 'More options...');
    await tap(app.getByRole('radio', { name: frequency }));
    for (const [field, value] of numbers) await app.getByLabel(field, { exact: true }).fill(value);
  };
  await makeShared('Drops', async () => {
    await choose('Hours and Minutes', ['Hours', '2'], ['Minutes', '30']);
    await expect(app.getByText(/starting .*, 8:30 AM\. After that, .*, 11:00 AM; .*, 1:30 PM/)).toBeVisible();
  });
  await makeShared('Pool', () => choose('Days', ['Repeats every day(s)', '3']));
  await makeShared('Bins', () => choose('Weeks', ['Repeats every week(s)', '2']));
  await makeShared('Water', async () => {
    await press(app, 'Hourly');
    const days = app.getByRole('checkbox', { name: /day$/ });
    await expect(days).toHaveCount(7);
    for (const day of await days.all()) await tap(day);
    await expect(app.getByText(/every day at:\s*1\) 8:00 AM\s*2\) 10:30 AM/)).toBeVisible();
  });

  const first = ['08:00 Water', '08:30 Bins', '08:30 Drops', '08:30 Pool'];
  await expectHeld({ anna: first, ben: first });
  await turnToNext('08:45', { anna: first, ben: first });
  const second = ['10:30 Water', '11:00 Drops', '+3 08:30 Pool', '+14 08:30 Bins'];
  await expectHeld({ anna: second, ben: second });
});
