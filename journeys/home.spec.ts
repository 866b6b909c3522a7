import { expect, type Frame } from '@playwright/test';
import { makeMedicine, makeRehearsal } from './forms.ts';
import { openAnnas, openFriends } from './friends.ts';
import {
  alarmIn,
  choose,
  deleteAlarm,
  openApp,
  openPhones,
  press,
  tap,
  test,
  turnSwitch,
  turnToRing,
} from './house.ts';

const ringing = (phone: Frame) =>
  phone.evaluate(() => window.phone.alarms.ringing.all().map(({ ring }) => ring.alarmName));

test('alarms that ring while the app opens, or the page is loaded anew, wait for their answers', async ({
  page,
  newHouse,
}) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(anna, newHouse);
  await makeMedicine(app);
  await makeRehearsal(app);
  await expect.poll(() => anna.evaluate(() => window.phone.alarms.rings.all().length)).toBe(2);
  await anna.evaluate(() => window.phone.app.close());
  await turnToRing(anna);
  const both = await ringing(anna);
  expect(both.toSorted()).toEqual(['Medicine', 'Rehearsal']);

  const isHome = (phone: Frame) => phone.frameLocator('iframe.app').getByText('Next 5 Alarms');
  await openApp(anna);
  await expect(isHome(anna)).toBeVisible();
  const [again] = await openPhones(page, newHouse, 'anna'); // where the app opens by itself
  await expect(isHome(again)).toBeVisible();
  expect(await ringing(again)).toEqual(both);
  for (const name of both) {
    await expect(again.getByRole('heading', { name })).toBeVisible();
    await again.getByRole('button', { name: name === 'Medicine' ? 'Done' : 'Confirm' }).click();
  }
  const answers = () => JSON.stringify(newHouse.database.read(['alarmActions'], 'backend'));
  await expect.poll(() => ['"Done"', '"Confirm"'].every((answer) => answers().includes(answer))).toBe(true);
});

test('whatever is done from a prompt or a row is right on the other phones', async ({ page, newHouse }) => {
  const { anna, ben, cleo, app, turnToNext, expectHeld } = await openFriends(page, newHouse);
  const appOf = (phone: Frame) => openApp(phone);
  const [bens, cleos] = [await appOf(ben), await appOf(cleo)];
  await turnToNext('07:15');
  await makeMedicine(app);
  const invitation = 'You are added as a participant to alarm Medicine by Anna Berg. You will be alerted at';
  await expect(bens.getByText(`${invitation} 8:15 AM daily starting today`)).toBeVisible();
  await press(bens, 'Decline');
  await expect(cleos.getByText(invitation)).toBeVisible();
  await press(cleos, 'Accept');
  await expectHeld({ anna: ['08:00 Medicine'], ben: [], cleo: ['08:15 Medicine'] });
  await press(bens, 'More');
  await press(bens, 'Switch to List View');
  await turnSwitch(bens, 'Medicine', true);
  await press(bens, 'Yes');
  await expectHeld({ ben: ['08:30 Medicine'], cleo: ['08:15 Medicine'] });

  await turnToNext('08:05', { anna: ['08:00 Medicine'] });
  await choose(app, 'Medicine', 'Snooze Alarm');
  await press(app, '10 minutes');
  await expectHeld({ anna: ['08:15 Medicine', '+1 08:00 Medicine'], cleo: ['08:15 Medicine'] });

  // Without a line from the start on.
  await anna.evaluate(() => window.phone.set({ offline: true }));
  await anna.evaluate(() => window.phone.app.close());
  const offline = await openApp(anna);
  await choose(offline, 'Medicine', 'Mark Alarm as Done');
  await expectHeld({ anna: ['+1 08:00 Medicine'], ben: ['08:30 Medicine'], cleo: ['08:15 Medicine'] });
  await anna.evaluate(() => window.phone.set({ offline: false }));
  await expectHeld({ ben: ['+1 08:30 Medicine'], cleo: ['+1 08:15 Medicine'] });

  await turnSwitch(offline, 'Medicine', false);
  await press(offline, 'Yes');
  await expectHeld({ anna: [], ben: [], cleo: [] });
  await turnSwitch(offline, 'Medicine', true);
  await expectHeld({ cleo: ['+1 08:15 Medicine'] });
  await deleteAlarm(offline, 'Medicine');
  await expectHeld({ anna: [], ben: [], cleo: [] });
});

test('what makes no sense changes nothing, and what comes from outside leaves open pages alone', async ({
  page,
  newHouse,
}) => {
  const [phone] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(phone, newHouse);
  await makeMedicine(app);
  await expect(alarmIn(app, 'Medicine')).toBeVisible();
  const alarmId = await phone.evaluate(() => window.phone.alarms.rings.all()[0]?.ring.alarmId ?? '');
  const look = async () => ({
    stored: JSON.stringify(newHouse.database.read(['alarms'], 'backend')),
    held: await phone.evaluate(() => window.phone.alarms.rings.all()),
  });
  await expect.poll(async () => (await look()).stored).toContain('Medicine');
  const before = await look();
  await phone.evaluate((id) => {
    const events = [
      'viewAlarmDetailsEvent',
      'preReminderNotificationTapped',
      'preReminderNotificationReceived',
    ] as const;
    const pushes = ['remoteNotificationReceived', 'notificationTapped', 'initialNotification'] as const;
    const others = ['newPersonalAlarmEvent', 'quickActionShortcut', 'appUpdateDownloaded'] as const;
    const nonsense = [
      null,
      7,
      '',
      '{',
      '[]',
      {},
      { type: 'alarm', alarmId: `${id}/status` },
      { type: ['x'], alarmId: 1 },
    ];
    for (const event of [...events, ...pushes, ...others]) {
      for (const payload of nonsense) window.phone.emit(event, payload as never);
    }
  }, alarmId);
  await phone.evaluate(() => window.phone.emit('viewAlarmDetailsEvent', { type: 'alarm', alarmId: '-nowhere' }));
  await expect(app.getByText("Alarm doesn't exist.")).toBeVisible();
  expect(await look()).toEqual(before);

  await press(app, 'New Alarm'); // its choices stay open below the pages, and must not take their back key
  await tap(alarmIn(app, 'Medicine'));
  const details = app.getByRole('heading', { name: 'Medicine' });
  await expect(details).toBeVisible();
  await phone.evaluate(
    (id) => window.phone.emit('viewAlarmDetailsEvent', JSON.stringify({ type: 'alarm', alarmId: id })),
    alarmId,
  );
  await phone.evaluate(() => window.phone.emit('quickActionShortcut', { type: 'newPersonalAlarm', title: '' }));
  await expect(app.getByRole('heading', { name: 'New Personal Alarm' })).toBeVisible();
  for (let pages = 0; pages < 2; pages++) await phone.evaluate(() => window.phone.back());
  await expect(details).toBeVisible();
  await phone.evaluate(() => window.phone.back());
  await expect(details).toBeHidden();

  const reminder = { alarmId, title: 'Medicine at 8:00', alertBody: 'It rings in five minutes.' };
  await phone.evaluate((told) => window.phone.emit('preReminderNotificationReceived', told as never), reminder);
  await expect(app.getByText(reminder.alertBody)).toBeVisible();
  await press(app, 'View');
  await expect(details).toBeVisible();

  await phone.evaluate(() => {
    window.phone.app.close();
    window.phone.modules.ShortcutModule.popInitialAction = async () => ({ type: 'newQuickReminder', title: '' });
  });
  await expect((await openApp(phone)).getByText('Remind me in')).toBeVisible();
});

test('what a tapped notification opens the app for is shown, though a phone tells of it but once', async ({
  page,
  newHouse,
}) => {
  const [phone] = await openPhones(page, newHouse, 'anna');
  await phone.evaluate(() => {
    const { emit, modules } = window.phone;
    const push = JSON.stringify({ type: 'userInactive', message: 'Hello' });
    modules.DeviceState.emitPendingAppEvents = async () => void setTimeout(emit, 0, 'initialNotification', push, false);
  });
  const app = await openApp(phone);
  await expect(app.getByRole('alertdialog')).toBeVisible();
});
