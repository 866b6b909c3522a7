import { expect, type Frame } from '@playwright/test';
import { chooseHour, edit, makeHomework, makeMedicine, makeRehearsal } from './forms.ts';
import { openAnnas, openFriends } from './friends.ts';
import {
  alarmIn,
  deleteAlarm,
  hasPushToken,
  openApp,
  openPhones,
  press,
  tap,
  test,
  turnSwitch,
  turnToRing,
} from './house.ts';

const titleIn = (place: Frame, name: string) => place.getByRole('heading', { name });
const passMinutes = (phone: Frame, minutes: number) =>
  phone.evaluate((time) => window.phone.clock.turnTo(window.phone.clock.now() + time), minutes * 60_000);
/** The alarms that the phone has not got rid of yet, wherever they are shown. */
const ringing = (phone: Frame) =>
  phone.evaluate(() => window.phone.alarms.ringing.all().map(({ ring }) => ring.alarmName));

/** Nothing rings there within the hour: whoever makes an alarm for a friend is reminded 15 minutes after. */
const isLeftAlone = (phone: Frame) =>
  phone.evaluate(() => window.phone.alarms.next() - window.phone.clock.now() > 3600_000);

/** Counts the tunes that the app plays. */
async function listen(phone: Frame): Promise<() => Promise<number>> {
  await phone.evaluate(() => {
    const { sound } = window.phone.modules;
    const { play, stop } = sound;
    const playing = new Set<number>();
    sound.play = async (source, loop) => {
      const id = await play(source, loop);
      if (id !== null) playing.add(id);
      return id;
    };
    sound.stop = (id) => {
      playing.delete(id);
      stop(id);
    };
    Object.assign(window, { playing });
  });
  return () => phone.evaluate(() => (Reflect.get(window, 'playing') as Set<number>).size);
}

test('an answer on one phone changes the open pages of the others', async ({ page, newHouse }) => {
  const { anna, ben, cleo, app, turnToNext } = await openFriends(page, newHouse);
  const [bens, cleos] = [await openApp(ben), await openApp(cleo)];
  await turnToNext('07:15');
  await makeMedicine(app);
  await expect.poll(() => cleo.evaluate(() => window.phone.alarms.rings.all().length)).toBe(1);
  await press(bens, 'Later');
  const invitation = cleos.getByRole('button', { name: 'Later' });
  await expect(invitation).toBeVisible(); // she is asleep

  await turnToRing(anna);
  await expect(app.getByText(', 8:00 AM')).toBeVisible();
  await passMinutes(anna, 15);
  await expect(bens.getByText(', 8:15 AM')).toBeVisible();
  await passMinutes(anna, 15);
  await expect(cleos.getByText(', 8:30 AM')).toBeVisible();
  await expect(invitation).toBeHidden();
  expect(await ringing(cleo)).toEqual(['Medicine']);
  await press(app, 'Done');
  for (const other of [bens, cleos]) {
    await expect(other.getByText('Anna Berg has marked the alarm "Done".')).toBeVisible();
    await expect(other.getByRole('button', { name: 'Snooze' })).toBeHidden();
    await press(other, 'Dismiss');
  }
  await expect(alarmIn(app, 'Medicine')).toBeVisible();
  expect(await ringing(cleo)).toEqual([]);
  await press(cleos, 'Later');

  await makeHomework(app);
  await press(bens, 'Later');
  await turnToRing(ben);
  await expect(titleIn(bens, 'Homework')).toBeVisible();
  await passMinutes(anna, 15);
  await expect(titleIn(app, 'Homework')).toBeVisible();
  await press(bens, 'Skip');
  await expect(app.getByText('Ben Okoro has skipped the alarm.')).toBeVisible();
  await press(app, 'Dismiss');

  await makeRehearsal(app);
  await press(bens, 'Later');
  await turnToRing(anna);
  for (const one of [app, bens, cleos]) await expect(titleIn(one, 'Rehearsal')).toBeVisible();
  await press(app, 'Confirm');
  const hasRehearsal = () =>
    ben.evaluate(() => window.phone.alarms.rings.all().some(({ ring }) => ring.alarmName === 'Rehearsal'));
  await press(bens, 'Decline'); // each answers for themselves, and Ben has never answered the invitation
  await expect(bens.getByText('From now on, Rehearsal will not ring.')).toBeVisible();
  expect(await hasRehearsal()).toBe(false);
  await press(bens, 'ACCEPT');
  await expect.poll(hasRehearsal).toBe(true);
});

test('who declines the next ring of all, and accepts the others, is woken by those', async ({ page, newHouse }) => {
  const [anna, ben] = await openPhones(page, newHouse, 'anna', 'ben');
  const app = await openAnnas(anna, newHouse);
  const bens = await openApp(ben);
  await expect.poll(() => hasPushToken(newHouse, 'ben')).toBe(true);
  await makeRehearsal(app);
  await press(bens, 'Later');
  const readRings = () => ben.evaluate(() => window.phone.alarms.rings.all().map(({ ring }) => ring.fireDate));
  await expect.poll(readRings).toHaveLength(1);
  const [first = 0] = await readRings();
  await tap(alarmIn(bens, 'Rehearsal').first());
  await press(bens, 'Decline');
  await press(bens, 'ACCEPT');
  await expect.poll(readRings).toEqual([first + 24 * 60 * 60_000]);
});

test('no ring is lost, and each falls silent with its page', async ({ page, newHouse }) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(anna, newHouse);
  const countTunes = await listen(anna);
  await makeMedicine(app);
  await makeRehearsal(app);
  await expect.poll(() => anna.evaluate(() => window.phone.alarms.rings.all().length)).toBe(2);
  await tap(alarmIn(app, 'Medicine').first());
  const beneath = app.getByRole('button', { name: 'Edit', exact: true });
  await expect(beneath).toBeVisible();

  await turnToRing(anna);
  const [first = '', second = ''] = await ringing(anna);
  expect([first, second].toSorted()).toEqual(['Medicine', 'Rehearsal']);
  await expect(app.getByRole('button', { name: 'Snooze' })).toBeVisible();
  await expect.poll(countTunes).toBe(1);
  await press(app, 'Snooze');
  await expect.poll(countTunes).toBe(0);
  await anna.evaluate(() => window.phone.back()); // leaves the menu
  expect(await ringing(anna)).toEqual([first, second]);
  await app.getByRole('button', { name: 'Snooze' }).click({ trial: true }); // once the page takes answers
  await anna.evaluate(() => window.phone.back());
  await expect.poll(() => ringing(anna)).toEqual([second]);
  await expect.poll(countTunes).toBe(1);
  await press(app, 'Change');
  await expect(beneath).toBeHidden();
  await expect.poll(countTunes).toBe(0);
  expect(await ringing(anna)).toEqual([]);
  await anna.evaluate(() => window.phone.back());
  await expect(beneath).toBeVisible();

  await passMinutes(anna, 24 * 60);
  await expect(app.getByRole('button', { name: 'Snooze' })).toBeVisible();
  await anna.evaluate(() => window.phone.app.window()?.location.reload()); // as after a crash
  await expect(titleIn(anna, first)).toBeVisible();
  const [again] = await openPhones(page, newHouse, 'anna');
  await expect(titleIn(again, first)).toBeVisible();
  await press(again, 'View');
  const reopened = await openApp(again);
  await expect(titleIn(reopened, first)).toBeVisible();
  expect(await ringing(again)).toEqual([first, second]);
  await again.evaluate(() => window.phone.app.home());
  await expect(titleIn(again, first)).toBeVisible();
  for (const label of [first, second]) await press(again, label === 'Medicine' ? 'Done' : 'Confirm');
  await expect.poll(() => ringing(again)).toEqual([]);

  await openApp(again);
  await passMinutes(again, 24 * 60);
  await expect(reopened.getByRole('button', { name: 'Snooze' })).toBeVisible();
  await passMinutes(again, 3); // nobody answers
  const slots = await again.evaluate(() => window.phone.alarms.rings.all().map(({ slot }) => slot));
  expect(slots.toSorted()).toEqual(['main', 'main', 'snooze', 'snooze']);
  await expect(titleIn(reopened, second)).toBeVisible();
  await passMinutes(again, 8);
  await expect(titleIn(reopened, first)).toBeVisible();
  for (let pages = 0; pages < 2; pages++) {
    await reopened.getByRole('button', { name: 'Snooze' }).last().click({ trial: true });
    await again.evaluate(() => window.phone.back());
  }
  await expect(alarmIn(reopened, 'Medicine').first()).toBeVisible(); // each has only one page
});

test('an alarm that is moved or switched off while it rings asks nothing more, and rings at its new time', async ({
  page,
  newHouse,
}) => {
  const { anna, ben, cleo, app, turnToNext } = await openFriends(page, newHouse);
  const [bens, cleos] = [await openApp(ben), await openApp(cleo)];
  const countTunes = await listen(ben);
  await turnToNext('07:15');
  await makeHomework(app);
  await makeHomework(app, 'Piano', 'Cleo Martin');
  for (const other of [bens, cleos]) await press(other, 'Accept');
  const expectPage = async (place: Frame, name: string, time: string, answer: string) => {
    await expect(titleIn(place, name)).toBeVisible();
    await expect(place.getByText(`, ${time}`)).toBeVisible();
    await expect(place.getByRole('button', { name: answer, exact: true })).toBeVisible();
    await expect(place.getByRole('button', { name: 'Snooze' })).toBeVisible({ visible: answer !== 'Dismiss' });
  };

  await turnToRing(ben);
  await expectPage(bens, 'Homework', '8:00 AM', 'Done');
  await expectPage(cleos, 'Piano', '8:00 AM', 'Done');
  await expect.poll(countTunes).toBe(1);
  await edit(app, 'Homework', () => chooseHour(app, 11));
  await turnSwitch(app, 'Piano', false);
  await press(app, 'Yes');
  await expectPage(bens, 'Homework', '8:00 AM', 'Dismiss');
  await expectPage(cleos, 'Piano', '8:00 AM', 'Dismiss');
  await expect.poll(countTunes).toBe(0);
  for (const one of [ben, cleo]) expect(await ringing(one)).toEqual([]);
  for (const other of [bens, cleos]) await press(other, 'Dismiss');

  await turnToRing(ben);
  await expectPage(bens, 'Homework', '11:00 AM', 'Done');
  await edit(app, 'Homework', () => chooseHour(app, 10));
  await expectPage(bens, 'Homework', '11:00 AM', 'Dismiss');
  await turnToRing(ben);
  await expectPage(bens, 'Homework', '10:00 AM', 'Done'); // the old page was still open
  await press(bens, 'Done');
  await expect.poll(() => isLeftAlone(anna)).toBe(true);
  const countRings = (phone: Frame) => phone.evaluate(() => window.phone.alarms.rung.length);
  expect(await Promise.all([anna, ben, cleo].map(countRings))).toEqual([0, 3, 1]);
});

test('who leaves the app while it rings answers on the phone, and finds in the app what has waited', async ({
  page,
  newHouse,
}) => {
  const { anna, ben, app, turnToNext } = await openFriends(page, newHouse);
  const bens = await openApp(ben);
  const leave = () => ben.evaluate(() => window.phone.app.home());
  const invitation = bens.getByRole('button', { name: 'Later' });
  await turnToNext('07:15');
  await makeHomework(app);
  await expect(invitation).toBeVisible();

  await turnToRing(ben);
  await expect(invitation).toBeHidden();
  await press(bens, 'Snooze');
  await expect(bens.getByText('30 minutes')).toBeVisible();
  await leave();
  await expect(titleIn(ben, 'Homework')).toBeVisible();
  await press(ben, 'View');
  await expect(titleIn(bens, 'Homework')).toBeVisible();
  await expect(bens.getByText('30 minutes')).toBeHidden();
  expect(await ringing(ben)).toEqual(['Homework']);
  await leave();
  await press(ben, 'Snooze');
  await openApp(ben);
  await expect(invitation).toBeVisible();
  await expect(titleIn(bens, 'Homework')).toBeHidden();

  await turnToRing(ben);
  await expect(titleIn(bens, 'Homework')).toBeVisible();
  await leave();
  await press(ben, 'Done');
  await expect.poll(() => isLeftAlone(anna)).toBe(true);
  await openApp(ben);
  await expect(alarmIn(bens, 'Homework').first()).toBeVisible();
  await expect(invitation).toBeHidden(); // who has come needs no invitation

  await makeRehearsal(app);
  await expect(invitation).toBeVisible();
  await deleteAlarm(app, 'Rehearsal');
  await expect(invitation).toBeHidden();
});

test('an alarm rings on while the phone asks its user something', async ({ page, newHouse }) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(anna, newHouse);
  await makeMedicine(app, []);
  await turnToRing(anna);
  await expect(titleIn(app, 'Medicine')).toBeVisible();
  const answer = anna.evaluate(() => window.phone.modules.permissions.request('READ_CONTACTS'));
  await expect(titleIn(anna, 'Medicine')).toBeVisible();
  await press(anna, 'Done');
  await press(anna, "Don't allow");
  await answer;
  await expect(titleIn(app, 'Medicine')).toBeHidden();
});
