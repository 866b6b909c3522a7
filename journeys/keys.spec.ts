/** For whoever has no finger or no eye for the screen. */
import { expect, type Frame, type Locator } from '@playwright/test';
import { MSEC_IN_HOUR } from '../src/core/constants/alarm.ts';
import { makeMedicine, openForm, openRow, pick, save } from './forms.ts';
import { openAnnas } from './friends.ts';
import { alarmIn, openApp, openPhones, press, tap, test, turnToRing } from './house.ts';

test('with keys alone, from the home screen to an alarm and back to its row each time', async ({ page, newHouse }) => {
  const { keyboard } = page;
  const [phone] = await openPhones(page, newHouse, 'anna');
  const goTo = async (control: Locator): Promise<void> => {
    const isThere = () => control.evaluateAll((found) => found.some((one) => one === document.activeElement));
    for (let stops = 0; stops < 60 && !(await isThere()); stops++) await keyboard.press('Tab');
    await expect(control).toBeFocused();
  };
  const enter = async (control: Locator): Promise<void> => {
    await goTo(control);
    await keyboard.press('Enter');
  };
  // Early in an hour, so that both alarms ring at the same time.
  await phone.evaluate(
    (hour) => window.phone.clock.turnTo(Math.ceil(window.phone.clock.now() / hour) * hour),
    MSEC_IN_HOUR,
  );
  await enter(phone.getByRole('button', { name: 'Quorel' }));
  const app = await openAnnas(phone, newHouse);
  const button = (name: string) => app.getByRole('button', { name, exact: true });
  const heading = (name: string) => app.getByRole('heading', { name });
  const chooseFor = async (row: Locator, entry: string): Promise<void> => {
    await expect(row).toBeFocused();
    await keyboard.press('Shift+F10');
    await enter(app.getByRole('menuitem', { name: entry }));
  };
  await makeMedicine(app, []);
  await enter(button('More'));
  await enter(app.getByRole('menuitem', { name: 'Switch to List View' }));

  await enter(button('New Alarm'));
  await keyboard.press('Escape');
  await expect(button('New Alarm')).toBeFocused();
  await keyboard.press('Enter');
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await expect(heading('Create an alarm for')).toBeFocused();
  await enter(app.getByRole('link', { name: 'Group', exact: true }));
  await goTo(app.getByRole('checkbox', { name: 'Ben Okoro' }));
  await keyboard.press('Space');
  await enter(button('Next'));
  await goTo(app.getByLabel('Title'));
  await keyboard.type('Dinner');
  await enter(button('Save'));
  await expect(button('New Alarm')).toBeFocused();
  await expect(app.getByRole('status').last()).toHaveAttribute('tabindex', '-1'); // the toast

  const dinner = alarmIn(app, 'Dinner');
  await enter(dinner);
  await expect(heading('Dinner')).toBeFocused();
  await enter(button('Back'));
  await chooseFor(dinner, 'Edit Alarm');
  await goTo(app.getByLabel('Title'));
  await keyboard.type('Dinner at eight');
  await enter(button('Save'));
  await expect(dinner).toContainText('Dinner at eight');
  await chooseFor(dinner, 'Confirm Participation');
  await expect(dinner).toContainText('Confirmed');
  await chooseFor(dinner, 'Delete Alarm');
  await enter(button('Yes'));
  await enter(button('OK'));
  await expect(alarmIn(app, 'Medicine')).toBeFocused();
});

test('by ear: who answered what, and what each dialog is about', async ({ page, newHouse }) => {
  const [phone] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(phone, newHouse);
  const title = 'Rehearsal with everybody in the old town hall';
  await openForm(app, 'Group');
  await expect(app.getByRole('checkbox').first()).toHaveAccessibleName(/^Ben Okoro/);
  await pick(app, 'Ben Okoro', 'Cleo Martin');
  for (const row of ['Date', 'Time', 'Repeat']) {
    await app.getByRole('button', { name: new RegExp(`^${row}\\b`) }).click();
    for (const role of ['dialog', 'alertdialog'] as const) await expect(app.getByRole(role)).toHaveAccessibleName(row);
    await page.keyboard.press('Escape');
    await expect(app.getByRole('dialog')).toBeHidden();
  }
  await save(app, title);
  await press(app, 'More');
  await expect(app.getByRole('dialog')).toHaveAccessibleName('More');
  await press(app, 'Switch to List View');
  const people = /Anna Berg, takes part Ben Okoro, Pending Cleo Martin, Pending/;
  await expect(alarmIn(app, title)).toHaveAccessibleName(people);
  await alarmIn(app, title).click();
  await expect(app.getByRole('heading', { name: title })).toBeVisible();
  await expect(app.locator('body')).toMatchAriaSnapshot(`
    - img "Anna Berg, takes part"
    - img "Ben Okoro, Pending"
    - button "Ben Okoro"
    - img "sent"
    - img "Cleo Martin, Pending"
    - button "Cleo Martin"
    - img "sent"
  `);
});

test('panels and searches keep the keyboard', async ({ page, newHouse }) => {
  newHouse.database.write(['userSettings', 'user-anna'], { specifyTimezoneForAlarm: true }, 'backend');
  const [phone] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(phone, newHouse);
  await app.getByRole('button', { name: 'New Alarm' }).press('Enter');
  await app.getByRole('button', { name: 'Quick Reminder' }).press('Enter');
  const panel = app.getByRole('dialog');
  await expect(panel).toBeFocused();
  const durations = panel.getByRole('button', { name: /^\+/ });
  await expect(durations).toHaveText(['+ 1m', '+ 5m', '+ 10m', '+ 15m', '+ 30m', '+ 1h']);
  await tap(durations.first());
  await panel.getByRole('textbox').focus();
  for (const key of ['Tab', 'Shift+Tab']) {
    for (let stops = 0; stops < 20; stops++) {
      await page.keyboard.press(key);
      expect(await panel.evaluate((it) => it.contains(document.activeElement))).toBe(true);
    }
  }
  await panel.getByRole('textbox').focus();
  await page.keyboard.press('Escape');
  await expect(app.getByRole('button', { name: 'New Alarm' })).toBeFocused();

  await openForm(app, 'Myself');
  await openRow(app, /^Time Zone/);
  await press(app, 'OK');
  const first = app.getByRole('radio').first();
  const scroll = async (): Promise<void> => {
    await first.hover();
    await page.mouse.wheel(0, 4000);
    await expect(first).not.toBeInViewport();
  };
  await scroll();
  await press(app, 'Search');
  await page.keyboard.type('america');
  await expect(first).toBeInViewport();
  await scroll();
  await page.keyboard.type('/new');
  await expect(app.getByPlaceholder('Search')).toHaveValue('america/new');
});

test('Escape closes a question and bad news, and a tap beside them does not', async ({ page, newHouse }) => {
  const [phone] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(phone, newHouse);
  await tap(app.getByRole('tab', { name: 'Settings' }));
  await press(app, 'About & Help');
  const close = async (shown: Locator): Promise<void> => {
    await expect(shown).toBeVisible();
    await expect(app.getByRole('dialog')).toBeVisible(); // from when it takes Escape
    await app.locator('body').click({ position: { x: 5, y: 200 } });
    await expect(shown).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(shown).toBeHidden();
  };
  const address = app.getByLabel(/^Provide an email/);
  await press(app, 'Export Alarm Data');
  await address.fill('anna@example.com');
  await close(address);

  await press(app, 'Export Alarm Data');
  await address.fill('anna@example.com');
  await press(app, 'OK');
  await phone.evaluate(() => window.phone.set({ offline: true }));
  await press(app, 'OK');
  await close(app.getByText(/^Error exporting alarm data/));
});

test('a day and a time are chosen with keys, in weeks as the region has them', async ({ page, newHouse }) => {
  const { keyboard } = page;
  const [phone] = await openPhones(page, newHouse, 'anna');
  await phone.evaluate(() => window.phone.set({ language: 'en-GB' }));
  const app = await openAnnas(phone, newHouse);
  await openForm(app, 'Myself');
  await openRow(app, /^Date/);
  const month = app.getByRole('radiogroup');
  await expect(month).toContainText('MonTueWedThuFriSatSun');
  const chosen = month.getByRole('radio', { checked: true });
  const today = await chosen.getAttribute('aria-label');
  await chosen.focus();
  for (const key of ['ArrowDown', 'ArrowRight', 'ArrowLeft']) {
    await keyboard.press(key);
    await expect(chosen).toBeFocused(); // the month may have changed
  }
  await expect(chosen).not.toHaveAccessibleName(today ?? '');
  await keyboard.press('ArrowUp');
  await expect(chosen).toHaveAccessibleName(today ?? '');
  await expect(chosen).toBeFocused();
  await keyboard.press('Tab');
  await expect(app.getByRole('button', { name: 'Cancel' })).toBeFocused();
  await keyboard.press('Escape');

  await openRow(app, /^Time/);
  const minutes = app.getByRole('radiogroup', { name: 'Choose minutes' });
  await minutes.focus();
  const minute = minutes.getByRole('radio', { checked: true });
  for (const [keys, expected] of Object.entries({ '4 5': '45', Home: '00', PageDown: '05', End: '59' })) {
    for (const key of keys.split(' ')) await keyboard.press(key);
    await expect(minute).toHaveText(expected);
  }
});

test('a finger that rests on a row opens one menu, which stays', async ({ page, newHouse }) => {
  const [phone] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(phone, newHouse);
  await makeMedicine(app, []);
  const card = alarmIn(app, 'Medicine');
  await card.click();
  await press(app, 'Back');
  await expect(card).toBeFocused();

  const finger = await page.context().newCDPSession(page);
  const { x, y } = (await card.boundingBox()) ?? { x: 0, y: 0 };
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: x + 40, y: y + 20 }] });
  const menu = app.getByRole('alertdialog');
  await expect(menu).toBeVisible();
  // As phones' browsers do.
  await card.evaluate((it) =>
    it.dispatchEvent(new PointerEvent('contextmenu', { pointerType: 'touch', bubbles: true, cancelable: true })),
  );
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.keyboard.press('Tab');
  await expect(app.getByRole('menuitem').first()).toBeFocused();
  await expect(app.getByRole('dialog')).toBeVisible(); // from when it takes Escape
  await page.keyboard.press('Escape');
  await expect(menu).toBeHidden();
});

/** In which an alarm takes no answers: on a busy machine it would be over before all keys are pressed. */
async function holdFirstSecond(app: Frame): Promise<() => Promise<unknown>> {
  await app.evaluate(() => {
    const { setTimeout: start } = window;
    const hold = (act: () => void, time?: number) =>
      time === 1000 ? addEventListener('secondOver', act, { once: true }) : start(act, time);
    Object.assign(window, { setTimeout: hold });
    addEventListener('secondOver', () => Object.assign(window, { setTimeout: start }), { once: true });
  });
  return () => app.evaluate(() => dispatchEvent(new Event('secondOver')));
}

test('whoever types while an alarm comes up does not answer it, and then goes on typing', async ({
  page,
  newHouse,
}) => {
  const [phone] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(phone, newHouse);
  await makeMedicine(app, []);
  await openForm(app, 'Myself');
  await app.getByLabel('Title').click();
  await page.keyboard.type('Wa');
  const endFirstSecond = await holdFirstSecond(app);
  await turnToRing(phone);
  await expect(app.getByRole('heading', { name: 'Medicine' })).toBeFocused();
  for (const key of ['t', 'Space', 'Enter', 'Tab', 'Space', 'Enter']) await page.keyboard.press(key);
  await endFirstSecond();
  const answer = async (name: string): Promise<void> => {
    const button = app.getByRole('button', { name });
    await button.click({ trial: true }); // once the page takes answers
    await button.press('Enter');
  };
  await answer('Snooze');
  await app.getByRole('menuitem', { name: 'Choose a different duration' }).press('Enter');
  await expect(app.getByRole('dialog', { name: 'Specify snooze duration' })).toBeFocused();
  await page.keyboard.press('Escape');
  await answer('Done');
  await expect(app.getByLabel('Title')).toBeFocused();
  await page.keyboard.type('lk');
  await expect(app.getByLabel('Title')).toHaveValue('Walk');
});

test('of two phones in one window, the one that is used keeps the keyboard', async ({ page, newHouse }) => {
  const [anna, ben] = await openPhones(page, newHouse, 'anna', 'ben');
  const app = await openAnnas(anna, newHouse);
  const bens = await openApp(ben);
  await makeMedicine(app, []);
  await openForm(app, 'Myself');
  await app.getByLabel('Title').click();
  await ben.evaluate(() => window.phone.emit('notificationTapped', { type: 'userInactive', message: 'Hello' }));
  await expect(bens.getByRole('alertdialog')).toBeVisible();
  await page.keyboard.type('Walk');
  await expect(app.getByLabel('Title')).toHaveValue('Walk');
});
