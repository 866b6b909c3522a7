import { expect, type Frame, type Locator } from '@playwright/test';
import { MSEC_IN_DAY } from '../src/core/constants/alarm.ts';
import { formatDate } from '../src/model/time/texts.ts';
import {
  chooseHour,
  edit,
  makeHomework,
  makeMedicine,
  makeRehearsal,
  openCall,
  openContacts,
  openRow,
} from './forms.ts';
import { BERLIN, openFriends } from './friends.ts';
import { openApp, press, test } from './house.ts';

const noticeOf = (phone: Frame, text: string): Locator => phone.getByRole('listitem').filter({ hasText: text });
const answer = (phone: Frame, text: string, button: string) =>
  noticeOf(phone, text).getByRole('button', { name: button, exact: true }).click();
const goOffline = (phone: Frame, offline: boolean) =>
  phone.evaluate((to) => window.phone.set({ offline: to }), offline);
/** What follows from a notification's button is done. */
const isIdle = (phone: Frame) => expect.poll(() => phone.evaluate(() => window.phone.app.state())).toBe('closed');

const expectNext = (phone: Frame, time: string) =>
  expect
    .poll(async () => formatDate('HH:mm', await phone.evaluate(() => window.phone.alarms.next()), BERLIN))
    .toBe(time);

/** Somebody has moved to an iPhone, and has used the app there. */
async function moveToIphone(phone: Frame): Promise<void> {
  await phone.evaluate(() => window.phone.set({ os: 'ios' }));
  await expect((await openApp(phone)).getByRole('tab', { name: 'Alarms' })).toBeVisible();
  await phone.evaluate(() => window.phone.app.close());
}

test('whoever has an iPhone answers the others’ alarms from its notifications, with and without a line', async ({
  page,
  newHouse,
}) => {
  const { ben, app, turnToNext } = await openFriends(page, newHouse);
  await moveToIphone(ben);
  await turnToNext('07:15');
  await makeMedicine(app);
  await makeRehearsal(app);
  await makeHomework(app);
  await expect(noticeOf(ben, 'Homework')).toBeVisible();
  await answer(ben, 'Rehearsal', 'Decline');
  await isIdle(ben);
  await turnToNext('08:00', {
    anna: ['08:00 Medicine', '08:00 Rehearsal'],
    ben: ['08:00 Homework'],
    cleo: ['08:00 Rehearsal'],
  });

  await goOffline(ben, true);
  await answer(ben, 'Homework', 'Snooze');
  await isIdle(ben);
  await turnToNext('08:10', { ben: ['08:10 Homework'] });
  await goOffline(ben, false);
  await answer(ben, 'Homework', 'Done');
  await isIdle(ben);
  await turnToNext('08:15', { ben: ['08:15 Medicine'] }); // and Anna is not reminded of the homework

  await openContacts(app);
  await openRow(app, /^Ben Okoro/);
  await openCall(app, 'Ben Okoro');
  await app.getByLabel('Title').fill('Come down');
  await press(app, 'Send');
  await expect(noticeOf(ben, 'Come down').first()).toBeVisible();
});

test('a closed iPhone rings for a week and follows what others change, a swiped-away one once it is opened', async ({
  page,
  newHouse,
}) => {
  const { anna, ben, app, now, turnTo, turnToNext } = await openFriends(page, newHouse);
  await moveToIphone(ben);
  await turnToNext('07:15');
  await makeHomework(app);
  /** When Ben's phone rings meanwhile. */
  const passDays = async (days: number): Promise<string[]> => {
    await anna.evaluate(() => window.phone.app.home()); // her reminders come on the phone's own screen
    await turnTo((await now()) + days * MSEC_IN_DAY);
    await openApp(anna);
    const rung = await ben.evaluate(() => window.phone.alarms.rung.splice(0));
    return rung.map(({ at }) => formatDate('HH:mm', at, BERLIN));
  };
  await expectNext(ben, '08:00');
  expect(await passDays(3)).toEqual(['08:00', '08:00', '08:00']);
  await edit(app, 'Homework', () => chooseHour(app, 9));
  await expectNext(ben, '09:00');
  expect(await passDays(2)).toEqual(['09:00', '09:00']);

  await ben.evaluate(() => window.phone.app.swipeAway());
  await edit(app, 'Homework', () => chooseHour(app, 10));
  expect(await passDays(1)).toEqual(['09:00']);
  await openApp(ben);
  await expectNext(ben, '10:00');
  expect(await passDays(1)).toEqual(['10:00']);
});
