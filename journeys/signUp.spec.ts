import { expect, type Frame } from '@playwright/test';
import { enterCode, expectAlert, numberField, readCode, sendCode } from './codes.ts';
import { makeMedicine, makeRehearsal, openForm, openRow, turnToHour } from './forms.ts';
import { openAnnas, travel } from './friends.ts';
import { allowRinging, alarmIn, hasPushToken, openApp, openPhones, test, turnToRing } from './house.ts';

const MINUTE = 60_000;

/** The app on a phone that nobody has used it on. */
async function startNewApp(phone: Frame): Promise<Frame> {
  const app = await openApp(phone);
  await press(app, 'Later'); // the permissions
  return app;
}

async function reopenApp(phone: Frame): Promise<Frame> {
  await phone.evaluate(() => window.phone.app.close());
  return openApp(phone);
}

/** As if somebody had removed the app and installed it anew. */
const reinstallApp = (phone: Frame) =>
  phone.evaluate(async () => {
    window.phone.app.close();
    window.phone.modules.AlarmManagerModule.cancelAllAlarms();
    const texts = Object.keys(localStorage).filter((key) => !key.startsWith('phone'));
    for (const key of texts) localStorage.removeItem(key);
    for (const { name } of await indexedDB.databases()) if (name) indexedDB.deleteDatabase(name);
  });

const press = (frame: Frame, name: string) => frame.getByRole('button', { name, exact: true }).click();
const goOffline = (phone: Frame, offline: boolean) =>
  phone.evaluate((to) => window.phone.set({ offline: to }), offline);
const pressBack = (phone: Frame) => phone.evaluate(() => window.phone.back());
const numberOf = (phone: Frame) => phone.evaluate(() => window.phone.number.slice(2)); // all are in the United States
const turnClock = (phone: Frame, by: number) =>
  phone.evaluate((time) => window.phone.clock.turnTo(window.phone.clock.now() + time), by);

const nameField = (app: Frame) => app.getByPlaceholder('Enter your name');
const isHome = (app: Frame) => expect(app.getByRole('tab', { name: 'Alarms' })).toBeVisible();

async function saveName(app: Frame, name: string): Promise<void> {
  await nameField(app).fill(name);
  await press(app, 'Save');
}

/** From the welcome screen to the field for the number, which the phone offers to fill in. */
async function openNumberScreen(phone: Frame, app: Frame, offer = 'None of the above'): Promise<void> {
  await press(app, "I'm a registered user >");
  await press(phone, offer);
}

/** New users are offered some alarms. */
async function skipSuggestions(app: Frame): Promise<void> {
  await expect(app.getByText("Let's get started!")).toBeVisible();
  await press(app, 'Skip');
  await isHome(app);
}

const anotherCode = (code: string): string => (code === '1234' ? '4321' : '1234');

test('without a number, and offline on the way', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'judy');
  await phone.evaluate(() => window.phone.set({ language: 'sv-SE' }));
  const app = await startNewApp(phone);
  await pressBack(phone);
  await goOffline(phone, true);
  await press(app, 'Continue');
  await expectAlert(app, "Can't continue with registration because device is offline.");
  await goOffline(phone, false);
  await press(app, 'Continue');

  await expect(nameField(app)).toBeVisible();
  await pressBack(phone);
  await saveName(app, ' \u200b ');
  await expectAlert(app, 'Name is required.');
  await goOffline(phone, true);
  await saveName(app, ' Judy Holm ');
  await expectAlert(app, 'Device is offline. Make sure that you are connected to the internet and try again.');
  await goOffline(phone, false);
  await press(app, 'Save');
  await skipSuggestions(app);
  await expect.poll(() => JSON.stringify(house.database.root)).toContain('"name":"Judy Holm"');
  await expect.poll(() => JSON.stringify(house.database.root)).toContain('"deviceLocale":"sv-SE"'); // for her pushes
  await isHome(await reopenApp(phone));
});

test('by somebody who taps everything twice', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'rita');
  const app = await startNewApp(phone);
  let accounts = 0;
  page.on('request', (request) => {
    accounts += Number(request.url().endsWith('/createUserWithoutMobileNumberHttps'));
  });
  await app.getByRole('button', { name: 'Continue' }).dblclick();
  await app.getByRole('button', { name: 'Save' }).dblclick();
  await expectAlert(app, 'Name is required.');
  expect(accounts).toBe(1);
});

test('with a new number, whose code the app reads by itself, and a picture', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'kim');
  const app = await startNewApp(phone);
  // A backend that does not know the phones takes nobody's word for a number.
  const refusal = { status: 'failure', errorCode: '28', error: 'Not proven' };
  await page.route('**/registerPreVerifiedUserHttps', (route) => route.fulfill({ json: { result: refusal } }));
  await openNumberScreen(phone, app, await phone.evaluate(() => window.phone.number));
  await press(app, 'OK');
  await expectAlert(app, 'We have created a new account using this phone number.');

  const again = await reopenApp(phone);
  await press(again, 'Profile Image');
  await again.getByText('Choose From Library').click();
  await press(phone, 'Sample picture');
  await expect(again.locator('img')).toBeVisible();
  await saveName(again, 'Kim Sato');
  await expect(again.getByRole('checkbox', { name: 'Wake up', checked: true })).toBeVisible();
  await press(again, 'Save');
  for (const name of ['Wake up', 'Drink water']) await expect(alarmIn(again, name)).toBeVisible();
  await expect.poll(() => JSON.stringify(house.database.root)).toContain('"name":"Kim Sato"');
});

test('with the number that the phone offers, and back again', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'lara');
  const takeOffer = async (app: Frame): Promise<void> => {
    await openNumberScreen(phone, app, await phone.evaluate(() => window.phone.number));
    await expectAlert(app, 'Quorel will use the selected phone number from your Google account.');
    await expectAlert(app, 'We have created a new account using this phone number.');
    await expect(nameField(app)).toBeVisible();
  };
  await takeOffer(await startNewApp(phone));
  await phone.evaluate(() => window.phone.app.close());
  const app = await startNewApp(phone);
  await takeOffer(app); // she has not told her name yet
  await saveName(app, 'Lara');
  await expect(app.getByText("Let's get started!")).toBeVisible();
  await expect(app.getByText(/^Quorel requests permission to access/)).toBeHidden();
  await pressBack(phone);
  await expect(app.getByText(/^Quorel requests permission to access/)).toBeVisible(); // the start goes on

  // The app is installed anew, and the backend knows the phone.
  await reinstallApp(phone);
  const again = await startNewApp(phone);
  await openNumberScreen(phone, again);
  await numberField(again).fill(await numberOf(phone));
  await sendCode(again);
  await expectAlert(again, 'This phone number has previously been verified on this device.');
  await isHome(again);
});

test('with an alarm that is suggested for tomorrow and taken for today', async ({ page, newHouse }) => {
  const [phone] = await openPhones(page, newHouse, 'nora');
  await travel(phone, 'UTC');
  const [week, thursday] = [7 * 24 * 60 * MINUTE, 7.5 * 60 * MINUTE]; // 7:30, counted from the first day of 1970
  const now = await phone.evaluate(() => window.phone.clock.now());
  const start = Math.ceil((now - thursday) / week) * week + thursday;
  await turnClock(phone, start - now);
  const app = await startNewApp(phone);
  await press(app, 'Continue');
  await saveName(app, 'Nora');
  const suggestions = app.getByRole('dialog', { name: "Let's get started!" });
  await expect(suggestions).toBeFocused();
  await suggestions.getByRole('link', { name: '7:00 AM' }).press('Enter');
  await turnToHour(app, 8);
  await press(app, 'Save');
  await expect(alarmIn(app, 'Wake up')).toContainText('8:00 AM');
  expect(JSON.stringify(newHouse.database.root)).not.toContain('shownWelcomeAlarms');
  await turnToRing(phone);
  await expect(app.getByRole('heading', { name: 'Wake up' })).toBeVisible();
  expect(Math.floor((await phone.evaluate(() => window.phone.clock.now())) / MINUTE)).toBe(start / MINUTE + 30);
});

test('with an alarm that rings before the suggestions, then above them', async ({ page, newHouse }) => {
  const [phone] = await openPhones(page, newHouse, 'anna');
  await makeMedicine(await openAnnas(phone, newHouse), []);
  newHouse.database.write(['users', 'user-anna'], { shownWelcomeAlarms: false }, 'backend');
  await phone.evaluate(() => window.phone.app.close());
  await turnToRing(phone);
  await press(phone, 'View');
  const app = await openApp(phone);
  const done = app.getByRole('button', { name: 'Done' });
  const suggestions = app.getByText("Let's get started!");
  await done.click();
  await expect(suggestions).toBeVisible();
  await turnClock(phone, 24 * 60 * MINUTE);
  await done.click();
  await press(app, 'Save');
  await expect(alarmIn(app, 'Drink water').first()).toBeVisible();
});

test('with a number that has an account, which leaves its old phone', async ({ page, house }) => {
  const [old, phone] = await openPhones(page, house, 'cleo', 'mona');
  const oldApp = await openApp(old);
  await isHome(oldApp);
  const app = await startNewApp(phone);
  await openNumberScreen(phone, app);
  await numberField(app).fill(await numberOf(old));
  await sendCode(app);
  await enterCode(app, await readCode(old));
  await expectAlert(app, 'Congratulations, all data has been restored from backup.');
  await app.getByText(/alarms ring only on your previous one/).click();
  await isHome(oldApp);
  await app.getByText('Allow Notifications').click();
  await press(phone, 'Allow');
  await expectAlert(oldApp, 'You have installed Quorel on a different device using the same number.');
});

const ringsOf = (phone: Frame) => phone.evaluate(() => window.phone.alarms.rings.all().length);

/** Up to the moment when the number is proven. */
async function comeBack(app: Frame, old: Frame): Promise<void> {
  await numberField(app).fill(await numberOf(old));
  await sendCode(app);
  await enterCode(app, await readCode(old));
}

test('with a number that has an account, on a phone that is put away before anybody reads on', async ({
  page,
  newHouse,
}) => {
  const [old, phone] = await openPhones(page, newHouse, 'anna', 'mona');
  await makeMedicine(await openAnnas(old, newHouse), []);
  await expect.poll(() => hasPushToken(newHouse, 'anna')).toBe(true);
  await old.evaluate(() => window.phone.app.close());
  expect(await ringsOf(old)).toBe(1);
  await allowRinging(phone);
  const app = await startNewApp(phone);
  await openNumberScreen(phone, app);
  await comeBack(app, old);
  await expect(app.getByText('Congratulations, all data has been restored from backup.')).toBeVisible();
  expect(await ringsOf(phone)).toBe(1);
  await expect(old.getByText('You have installed Quorel on a different device using the same number.')).toBeVisible();
  expect(await ringsOf(old)).toBe(0);
  await expect(alarmIn(await reopenApp(phone), 'Medicine')).toBeVisible();

  await reinstallApp(phone);
  expect(await ringsOf(phone)).toBe(0);
  const again = await startNewApp(phone);
  await openNumberScreen(phone, again);
  await numberField(again).fill(await numberOf(old));
  await sendCode(again);
  await expect(again.getByText('This phone number has previously been verified on this device.')).toBeVisible();
  expect(await ringsOf(phone)).toBe(1);
});

test('with a number that has an account, in an app that is closed before it hears that the code was right', async ({
  page,
  newHouse,
}) => {
  const [old, phone] = await openPhones(page, newHouse, 'anna', 'mona');
  await makeMedicine(await openAnnas(old, newHouse), []);
  await allowRinging(phone);
  const app = await startNewApp(phone);
  await openNumberScreen(phone, app);
  await page.route('**/verifyCodeHttps', async (route) => {
    const { pathname } = new URL(route.request().url());
    const origin = `http://localhost:${newHouse.port}`; // the only name that is known outside the browser
    await route.fetch({ url: origin + pathname, headers: { 'content-type': 'application/json', origin } });
    await phone.evaluate(() => window.phone.app.close());
  });
  await comeBack(app, old);
  await expect.poll(() => phone.evaluate(() => window.phone.app.state())).toBe('closed');
  expect([await ringsOf(old), await ringsOf(phone)]).toEqual([1, 0]);
  await turnToRing(old);
  const countRung = (on: Frame) => on.evaluate(() => window.phone.alarms.rung.length);
  expect([await countRung(old), await ringsOf(old), await ringsOf(phone)]).toEqual([1, 1, 0]); // the next day's

  const again = await startNewApp(phone);
  await openNumberScreen(phone, again);
  await numberField(again).fill(await numberOf(old));
  await sendCode(again);
  await expectAlert(again, 'This phone number has previously been verified on this device.');
  await expect(alarmIn(again, 'Medicine')).toBeVisible();
  await expect.poll(async () => [await ringsOf(old), await ringsOf(phone)]).toEqual([0, 1]);
  await turnToRing(phone);
  expect([await countRung(old), await countRung(phone)]).toEqual([1, 1]);
});

test('with a number that has an account, on an iPhone that first asks whether it may ring', async ({
  page,
  newHouse,
}) => {
  const [old, phone] = await openPhones(page, newHouse, 'anna', 'iris');
  await phone.evaluate(() => window.phone.set({ os: 'ios' }));
  await makeMedicine(await openAnnas(old, newHouse), []);
  const app = await openApp(phone);
  await press(app, "I'm a registered user >");
  await comeBack(app, old);
  await press(phone, 'Allow');
  await expect(app.getByText(/^(Backup Restored|Ring alarms when your phone is muted)$/)).toBeVisible();
  await phone.evaluate(() => window.phone.app.home());
  await turnToRing(phone);
  expect(await phone.evaluate(() => window.phone.alarms.rung.length)).toBe(1);
});

test('with wrong, expired and spoken codes', async ({ page, house }) => {
  const [phone, other] = await openPhones(page, house, 'nils', 'olga');
  const app = await startNewApp(phone);
  await openNumberScreen(phone, app);
  await numberField(app).fill(await numberOf(other));
  await sendCode(app);
  const code = await readCode(other);

  await enterCode(app, anotherCode(code));
  await expectAlert(app, 'Unable to verify code. The code is not right.', 'Close');
  await enterCode(app, anotherCode(code));
  await expectAlert(app, 'Do you want to skip registration and start using the app?', 'No');

  await turnClock(phone, 6 * MINUTE);
  await enterCode(app, code);
  await expectAlert(app, 'Do you want to skip registration and start using the app?', 'No');
  await press(app, 'Resend Code');
  await expect(numberField(app)).toHaveValue(/\d{3} \d{3} \d{4}/);
  await sendCode(app);
  await readCode(other, 2);

  await turnClock(phone, MINUTE / 2);
  await press(app, 'Call Me With the Code');
  await press(other, 'Answer');
  const spoken = await other.getByText('Your code is').textContent();
  await press(app, 'Call Me With the Code');
  await expect(app.getByText('We have resent the code to you.')).toBeVisible();
  await enterCode(app, (spoken ?? '').replace(/\D/g, '').slice(0, 4));
  await expectAlert(app, 'We have created a new account using this phone number.');
});

test('by keyboard', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'uma');
  const app = await startNewApp(phone);
  await openNumberScreen(phone, app);
  const dialog = app.getByRole('dialog'); // from when it takes keys
  const expectAfterLetters = async (country: string) => {
    const row = dialog.getByRole('button', { name: country });
    await expect(row).toBeInViewport();
    await dialog.getByRole('button', { name: 'Z', exact: true }).press('Tab');
    await expect(row).toBeFocused();
  };
  await app.getByRole('button', { name: 'US United States' }).press('Enter');
  await expectAfterLetters('US United States');
  // The owners of journeys' phones want everything to stand still. A list that has slid in keeps a transform.
  const transforms = await dialog.evaluate((list) => {
    const found: string[] = [];
    for (let at: Element | null = list; at; at = at.parentElement) found.push(getComputedStyle(at).transform);
    return found;
  });
  expect(new Set(transforms)).toEqual(new Set(['none']));
  await dialog.getByRole('button', { name: 'G', exact: true }).press('Enter');
  await expectAfterLetters('GA Gabon');
  await page.keyboard.press('Enter');

  await numberField(app).fill('11730123');
  await numberField(app).press('Enter');
  await expect(dialog).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(numberField(app)).toBeFocused();
});

test('offline at each step with a number', async ({ page, house }) => {
  const [phone, other] = await openPhones(page, house, 'pia', 'quin');
  const app = await startNewApp(phone);
  await goOffline(phone, true);
  await openNumberScreen(phone, app);
  await expect(app.getByText('Make sure that you are connected to the internet.')).toBeVisible();
  await goOffline(phone, false);
  await press(app, 'Try Again');

  await numberField(app).fill(await numberOf(other));
  await goOffline(phone, true);
  await press(app, 'Continue');
  await expectAlert(app, "Can't continue with registration because device is offline.");
  await goOffline(phone, false);
  await sendCode(app);

  const code = await readCode(other);
  await goOffline(phone, true);
  await enterCode(app, code);
  await expectAlert(app, "Can't continue with registration because device is offline.");
  await goOffline(phone, false);
  await press(app, 'Continue'); // the code is still there
  await expectAlert(app, 'We have created a new account using this phone number.');
});

test('in the middle of an alarm, which is still there afterwards', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'lena');
  const app = await startNewApp(phone);
  await press(app, 'Continue');
  await saveName(app, 'Lena');
  await skipSuggestions(app);
  await openForm(app, 'Myself');
  await app.getByLabel('Title').fill('Medicine');
  await openRow(app, /^Backups/);
  await press(app, 'Register');
  await press(phone, await phone.evaluate(() => window.phone.number));
  await press(app, 'OK');
  for (const name of ['Later', 'Save', 'Later']) await press(app, name); // without phone book and permissions
  await expect(alarmIn(app, 'Medicine')).toBeVisible();
});

test('later, with a number whose account comes to this phone', async ({ page, newHouse }) => {
  const [old, phone] = await openPhones(page, newHouse, 'anna', 'zoe');
  const oldApp = await openAnnas(old, newHouse);
  await makeRehearsal(oldApp);
  await expect(alarmIn(oldApp, 'Rehearsal')).toBeVisible();
  await allowRinging(phone);
  const app = await startNewApp(phone);
  await press(app, 'Continue');
  await saveName(app, 'Zoe');
  await skipSuggestions(app);
  await openForm(app, 'Myself');
  await app.getByLabel('Title').fill('Medicine');
  for (const name of ['Save', 'Later']) await press(app, name); // without permissions
  await expect(alarmIn(app, 'Medicine')).toBeVisible();
  await app.getByRole('tab', { name: 'Notifications' }).click();
  await app.getByText('System Messages').click();
  await press(app, 'Register Now');
  await press(phone, 'None of the above');
  await numberField(app).fill(await numberOf(old));
  await sendCode(app);
  const code = await readCode(old);
  await enterCode(app, anotherCode(code));
  await expectAlert(app, 'Unable to verify code. The code is not right.', 'Close');
  await enterCode(app, code);
  await expectAlert(app, 'We have merged the two accounts.');
  await expectAlert(oldApp, 'You have installed Quorel on a different device using the same number.');

  const expectBoth = async (run: Frame): Promise<void> => {
    for (const name of ['Medicine', 'Rehearsal']) await expect(alarmIn(run, name)).toBeVisible();
  };
  await press(app, 'Later'); // the phone book, for which the app asks a little later
  await app.getByRole('tab', { name: 'Alarms' }).click();
  await expectBoth(app);
  await expectBoth(await reopenApp(phone));
  expect(await phone.evaluate(() => window.phone.alarms.rings.all().length)).toBe(2);
});
