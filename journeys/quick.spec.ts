import { expect, type Frame } from '@playwright/test';
import { openBand, openCall, openRow } from './forms.ts';
import { openFriends } from './friends.ts';
import { openApp, press, tap, test, turnToRing } from './house.ts';

test('a quick reminder rings once its time is over, an instant alarm at once and only for active members', async ({
  page,
  newHouse,
}) => {
  const { anna, ben, cleo, app } = await openFriends(page, newHouse);
  const titleIn = (place: Frame, name: string) => place.getByRole('heading', { name, exact: true });
  for (const name of ['New Alarm', 'Quick Reminder', '+ 5m', 'Save']) await press(app, name);
  await expect.poll(() => anna.evaluate(() => window.phone.alarms.rings.all().length)).toBe(1);
  await turnToRing(anna);
  await expect(titleIn(app, '5 min reminder')).toBeVisible();
  await press(app, 'Done');

  await openBand(app);
  await openCall(app, 'The band');
  await openRow(app, /^Participants/);
  await tap(app.getByRole('switch', { name: 'Cleo Martin' }));
  await press(app, 'Save');
  await press(app, 'Send');
  const [bens, cleos] = [await openApp(ben), await openApp(cleo)];
  await expect(titleIn(bens, 'The band Alert from Anna Berg')).toBeVisible();
  for (const name of ['Back', 'Back']) await press(app, name);
  await openRow(app, /^Cleo Martin/);
  await openCall(app, 'Cleo Martin');
  await press(app, 'Send');
  await expect(titleIn(cleos, 'Alert from Anna Berg')).toBeVisible(); // the first would still be there
  for (const name of ['Snooze', '10 minutes']) await press(cleos, name);
  await expect(titleIn(cleos, 'Alert from Anna Berg')).toBeHidden();
  await turnToRing(cleo);
  await expect(titleIn(cleos, 'Alert from Anna Berg')).toBeVisible();
});
