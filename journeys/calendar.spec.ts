import { expect } from '@playwright/test';
import { MSEC_IN_DAY } from '../src/core/constants/alarm.ts';
import { makeMedicine } from './forms.ts';
import { BERLIN, openFriends } from './friends.ts';
import { choose, press, test } from './house.ts';

test.setTimeout(60_000);

test('an alarm gets a new category, and the calendar leads to one for another day and back', async ({
  page,
  newHouse,
}) => {
  const { app, expectHeld, now, turnToNext } = await openFriends(page, newHouse);
  await turnToNext('09:10');
  await makeMedicine(app, []);
  await choose(app, 'Medicine', 'Set Alarm Category');
  await press(app, 'New Category');
  await app.getByLabel('Name').fill('Health');
  await press(app, 'Save');
  await choose(app, 'Medicine', 'Change Alarm Category');
  await expect(app.getByRole('radio', { name: 'Health', checked: true })).toBeVisible();
  await press(app, 'Back');

  await press(app, 'Quorel Calendar');
  await app.getByText('Showing alarms for').waitFor();
  const day = (await now()) + 2 * MSEC_IN_DAY;
  const name = (parts: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat('en-GB', { ...parts, timeZone: BERLIN }).format(day);
  const label = name({ day: 'numeric', month: 'long', year: 'numeric' });
  const dayCell = app.getByRole('radio', { name: label });
  if (!(await dayCell.isVisible())) await press(app, name({ month: 'long' }));
  await dayCell.dispatchEvent('click');
  await press(app, 'New Alarm');
  await app.getByRole('link', { name: 'Myself', exact: true }).dispatchEvent('click');
  await app.getByLabel('Title').fill('Dentist');
  await press(app, 'Save');
  await expect(app.getByRole('link', { name: 'Dentist' })).toContainText('10:00 AM');
  await expect(app.getByText('Showing alarms for')).toBeVisible();
  await expectHeld({ anna: ['10:00 Medicine', '+2 10:00 Dentist'] });
});
