/** What people see, on a small phone with the largest text as well, and where their fingers land. */
import { expect, type Frame, type Page } from '@playwright/test';
import { makeMedicine, makeRehearsal, openForm, openRow, pick, repeatDaily, save } from './forms.ts';
import { openAnnas } from './friends.ts';
import { alarmIn, isFree, openPhones, press, tap, test, turnSwitch, turnToRing, type House } from './house.ts';

const SMALL = { width: 320, height: 480 };

/** A phone whose owner needs the largest text. */
async function openSmall(page: Page, house: House): Promise<{ anna: Frame; app: Frame }> {
  await page.setViewportSize(SMALL);
  const [anna] = await openPhones(page, house, 'anna');
  await anna.evaluate(() => window.phone.set({ fontScale: 2 }));
  return { anna, app: await openAnnas(anna, house) };
}

/** Texts that are cut, and whatever reaches beyond the phone's sides, unless it can be drawn in. */
const findFaults = (app: Frame): Promise<string[]> =>
  app.evaluate(() => {
    const isDrawnSideways = (element: Element | null): boolean =>
      element !== null &&
      (['auto', 'scroll'].includes(getComputedStyle(element).overflowX) || isDrawnSideways(element.parentElement));
    return [...document.querySelectorAll('body *')].flatMap((element) => {
      const { left, right, width } = element.getBoundingClientRect();
      const isText = [...element.childNodes].some(({ nodeType }) => nodeType === Node.TEXT_NODE);
      if (!isText || width === 0 || !element.checkVisibility({ visibilityProperty: true })) return [];
      const { scrollWidth, clientWidth, scrollHeight, clientHeight } = element;
      const isLarger = scrollWidth > clientWidth + 1 || scrollHeight > clientHeight + 1;
      const isCut = isLarger && getComputedStyle(element).overflowX !== 'visible';
      const isBeyond = (left < 0 || right > innerWidth) && !isDrawnSideways(element);
      return isCut || isBeyond ? [element.textContent] : [];
    });
  });

test('on a small phone with the largest text nothing is cut', async ({ page, newHouse }) => {
  const { anna, app } = await openSmall(page, newHouse);
  const expectWhole = async (text: string | RegExp) => {
    await expect(app.getByText(text).first()).toBeVisible();
    expect(await findFaults(app)).toEqual([]);
  };
  const invitation = await app.getByText('Tap "+" to get started.').boundingBox();
  const tabs = await app.getByRole('tablist').boundingBox();
  expect((invitation?.y ?? Infinity) + (invitation?.height ?? 0)).toBeLessThan(tabs?.y ?? 0);
  await makeRehearsal(app);
  await makeMedicine(app);
  await expectWhole('Next 5 Alarms');
  await press(app, 'New Alarm');
  await expectWhole('Quick Reminder');
  await press(app, 'Close');
  for (const name of ['More', 'Switch to List View']) await press(app, name);
  await expectWhole('Upcoming');

  const held = () => anna.evaluate(() => window.phone.alarms.rings.all().map(({ ring }) => ring));
  await expect.poll(async () => (await held()).length).toBe(2);
  const { alarmId } = (await held()).find(({ alarmName }) => alarmName === 'Medicine') ?? { alarmId: '' };
  const link = `https://example.com/${'a-page-without-an-end-'.repeat(5)}`;
  newHouse.database.write(['alarms', alarmId], { notes: link, lastUpdatedAt: Date.now() + 1e9 }, 'backend');
  await tap(alarmIn(app, 'Medicine'));
  await expectWhole(link);
  await expectWhole('Ben Okoro');
  await press(app, 'Chat');
  await app.getByRole('textbox').fill(`${link} ${'Donaudampfschifffahrt'.repeat(5)}`);
  await press(app, 'Send');
  await expectWhole(/Donau/);
  for (let pages = 0; pages < 2; pages++) await press(app, 'Back');

  await tap(app.getByRole('tab', { name: 'Notifications' }));
  await expectWhole('System Messages');
  await openRow(app, /^System Messages/);
  await expectWhole('Allow Access');
  await press(app, 'Back');
  await tap(app.getByRole('tab', { name: 'Settings' }));
  await press(app, 'About & Help');
  await expectWhole('Refresh Alarms');
  await press(app, "Help! My alarm didn't ring");
  await expectWhole('Do Not Disturb Access');
  for (let pages = 0; pages < 2; pages++) await press(app, 'Back');
  await tap(app.getByRole('tab', { name: 'Alarms' }));

  await openForm(app, 'Myself');
  await openRow(app, /^Date/);
  await tap(app.getByRole('radiogroup').locator('..').getByRole('button').last());
  await tap(app.getByRole('radio', { name: /^28 / }));
  await press(app, 'OK');
  await expectWhole(/^\w+, \w+ 28, \d+$/);
  for (let pages = 0; pages < 2; pages++) await anna.evaluate(() => window.phone.back());

  await turnToRing(anna);
  await expectWhole(/^\w+ \d+, \d+:\d+ [AP]M$/);
  const answers = await app.getByRole('button', { name: 'Snooze' }).boundingBox();
  const when = await app.getByText(/^\w+ \d+, \d+:\d+ [AP]M$/).boundingBox();
  expect((when?.y ?? 0) + (when?.height ?? 0)).toBeLessThanOrEqual(answers?.y ?? 0);
});

test('a long title gives way to the buttons beside it', async ({ page, newHouse }) => {
  const { app } = await openSmall(page, newHouse);
  const name = 'Wash the woollen things';
  await openForm(app, 'Myself');
  await save(app, name);
  await tap(alarmIn(app, name).first());
  const title = await app.getByRole('heading', { name }).boundingBox();
  const button = await app.getByRole('button', { name: 'Edit', exact: true }).boundingBox();
  expect(title?.width).toBeGreaterThan(50);
  expect((title?.x ?? 0) + (title?.width ?? 0)).toBeLessThanOrEqual(button?.x ?? 0);
});

test('tiles stay under the finger that taps them', async ({ page, newHouse }) => {
  const { app } = await openSmall(page, newHouse);
  for (const name of ['New Alarm', 'Quick Reminder']) await press(app, name);
  const { x, y, width, height } = (await app.getByRole('button', { name: '+ 5m' }).boundingBox()) ?? {
    x: 0,
    y: 0,
    width: 0,
    height: 0,
  };
  expect(height).toBeLessThan(50); // its label has one line
  for (let taps = 0; taps < 3; taps++) await page.mouse.click(x + width / 2, y + height - 5);
  await expect(app.getByText('15 minutes', { exact: true })).toBeVisible();
  await app.getByRole('button', { name: 'Save' }).click({ trial: true });
});

test('a second tap takes no alarm away that nobody has seen yet', async ({ page, newHouse }) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(anna, newHouse);
  for (const name of ['Medicine', 'Tea', 'Walk']) {
    await openForm(app, 'Myself');
    await repeatDaily(app);
    await save(app, name);
  }
  await expect.poll(() => anna.evaluate(() => window.phone.alarms.rings.all().length)).toBe(3);
  const ringing = () => anna.evaluate(() => window.phone.alarms.ringing.all().length);
  const tapTwice = async (place: Frame, name: string, left: number) => {
    const button = place.getByRole('button', { name }).last();
    await button.click({ trial: true }); // once it can be tapped itself
    // In the page itself: from here a busy machine would take longer than a person.
    await button.evaluate(async (element, rest) => {
      const { alarms } = window.phone ?? window.parent.phone;
      const { x, y } = element.getBoundingClientRect();
      const pause = (time: number) => new Promise((resume) => setTimeout(resume, time));
      const tapThere = () =>
        document.elementFromPoint(x + 20, y + 20)?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
      tapThere();
      while (alarms.ringing.all().length > rest) await pause(10);
      await pause(450);
      tapThere();
      await pause(200);
    }, left);
    expect(await ringing()).toBe(left);
  };
  await turnToRing(anna);
  await app.waitForFunction(() => {
    const isThere = document.body.innerText.includes('Done');
    if (isThere) window.parent.phone.back(); // at once, for the same reason
    return isThere;
  });
  expect(await ringing()).toBe(3);
  await tapTwice(app, 'Done', 2);
  await tapTwice(app, 'Back', 1);
  await press(app, 'Done');
  await anna.evaluate(() => window.phone.app.home());
  await turnToRing(anna);
  await tapTwice(anna, 'Done', 2);
});

test('a passing notice lies over nothing that can be tapped', async ({ page, newHouse }) => {
  const { anna, app } = await openSmall(page, newHouse);
  await makeMedicine(app, []);
  const messages = {
    backupResponded: 'Ben has left the band, and will hear of none of its alarms any more.',
    newAlarmMessage: 'Ben: Who has the key?',
  };
  const expectFree = async (...names: string[]) => {
    for (const [type, message] of Object.entries(messages)) {
      const push = { type, message, alarmId: 'rehearsal', foreground: true };
      await anna.evaluate((data) => window.phone.emit('remoteNotificationReceived', data), push);
      await expect(app.getByText(message)).toBeVisible();
    }
    for (const name of names) {
      const options = { name, exact: true };
      const place = app.getByRole('button', options).or(app.getByRole('tab', options));
      expect(await isFree(place)).toBe(true);
    }
    for (const message of Object.values(messages)) await tap(app.getByText(message));
  };
  await expectFree('New Alarm', 'Tasks');
  await press(app, 'New Alarm');
  await expectFree('New Alarm', 'Quick Reminder', 'Close');
  await press(app, 'Close');
  await tap(alarmIn(app, 'Medicine').first());
  await expectFree('Done', 'Skip');
  for (const name of ['Done', 'OK']) await press(app, name);
  await tap(alarmIn(app, 'Medicine').first());
  await expectFree('Undo');
  expect((await app.getByRole('button', { name: 'Undo' }).boundingBox())?.height).toBeGreaterThanOrEqual(48);
});

test('a notice and a tip that lead to new alarms leave the one alone that is being typed', async ({
  page,
  newHouse,
}) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(anna, newHouse);
  const title = app.getByLabel('Title');
  const saveNext = async (name: string) => {
    await expect(title).toHaveCount(2);
    await title.last().fill(name);
    await tap(app.getByRole('button', { name: 'Save' }).last());
  };
  const buttons = JSON.stringify([{ label: 'Call them all', key: 'createGroupAlarm' }]);
  const tip = { event: 'saveAlarm', status: 'sent', order: 1, message: 'Try a group alarm', buttons };
  newHouse.database.write(['userInfos', 'user-anna', 'userTips', 'group'], tip, 'backend');
  await openForm(app, 'Myself');
  await title.fill('Call the dentist');

  await anna.evaluate(() => window.phone.emit('notificationTapped', { type: 'userInactive', message: 'Hello' }));
  await press(app, 'Create Alarm');
  await tap(app.getByRole('link', { name: 'Myself' }).last());
  await saveNext('Tea');
  await press(app, 'Call them all');
  await pick(app, 'Ben Okoro');
  await saveNext('Lunch');
  await expect(title).toHaveCount(1);
  await expect(title).toHaveValue('Call the dentist');
});

test('midnight turns "Today" into another day, also while nobody touches the phone', async ({ page, newHouse }) => {
  const [anna] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(anna, newHouse);
  await makeMedicine(app, []);
  await turnSwitch(app, 'Medicine', false); // or its ring would change the page
  await press(app, 'Yes');
  const today = app.getByRole('button', { name: /Today/ });
  const before = await today.textContent();
  await anna.evaluate(() => window.phone.clock.turnTo(window.phone.clock.now() + 24 * 3600_000));
  await expect(today).not.toHaveText(before ?? '');

  await openForm(app, 'Myself');
  const date = app.getByRole('button', { name: /^Date/ });
  await expect(date).toHaveText(/Today|Tomorrow/);
  await anna.evaluate(() => window.phone.clock.turnTo(window.phone.clock.now() + 2 * 24 * 3600_000));
  await expect(date).toHaveText(/\d{4}$/);
});
