import { expect, type Frame } from '@playwright/test';
import type { RingRequest } from '../src/platform/modules.ts';
import type { PlannedNotification } from '../src/platform/services.ts';
import { openApp, openPhones, press, test, turnToRing } from './house.ts';

const HOUR = 3600_000;

/** Sets an alarm of that name in so many hours, on the full minute, and answers its time. */
const setAlarm = (phone: Frame, name: string, hours: number): Promise<number> =>
  phone.evaluate(
    ([alarmName, ahead]) => {
      const fireDate = Math.ceil((window.phone.clock.now() + ahead) / 60_000) * 60_000;
      const ring = {
        alarmId: alarmName,
        alarmName,
        type: 'alarm',
        alarmType: 'Personal',
        alarmDate: fireDate,
        fireDate,
      };
      window.phone.modules.AlarmManagerModule.scheduleAlarm(ring as RingRequest);
      return fireDate;
    },
    [name, hours * HOUR] as const,
  );
const turnTo = (phone: Frame, time: number): Promise<void> =>
  phone.evaluate((to) => window.phone.clock.turnTo(to), time);
const rung = (phone: Frame) => phone.evaluate(() => window.phone.alarms.rung);
const stateOf = (phone: Frame) => phone.evaluate(() => window.phone.app.state());

/** The app's own frame, once it has the phone's time and network. */
async function openAppInTokyo(phone: Frame): Promise<Frame> {
  await phone.getByRole('button', { name: 'Quorel' }).click();
  await phone.evaluate(() => window.phone.set({ timezone: 'Asia/Tokyo' }));
  const app = await openApp(phone);
  await expect.poll(() => app.evaluate(() => Intl.DateTimeFormat().resolvedOptions().timeZone)).toBe('Asia/Tokyo');
  return app;
}

test('alarms ring at their minute on both phones, with the app closed', async ({ page, house }) => {
  const [dora, emil] = await openPhones(page, house, 'dora', 'emil');
  const tea = await setAlarm(dora, 'Tea', 1);
  const walk = await setAlarm(emil, 'Walk', 2);
  await turnTo(dora, tea);
  await expect(dora.getByRole('heading', { name: 'Tea' })).toBeVisible();
  await dora.getByRole('button', { name: 'Snooze' }).click();
  await expect(dora.getByRole('dialog')).toBeHidden();

  await turnTo(emil, walk);
  const [first, second] = await rung(dora);
  expect((first?.at ?? 0) - tea).toBeLessThan(5000);
  expect((second?.at ?? 0) - tea - HOUR / 6).toBeLessThan(15_000); // snoozed for ten minutes
  expect((await rung(emil)).map(({ alarmId }) => alarmId)).toEqual(['Walk']);
  await expect(dora.getByText('Missed at')).toBeHidden(); // a new phone has not allowed notifications yet
  await emil.getByRole('button', { name: 'Done' }).click();
  await expect(emil.getByRole('heading', { name: 'Walk' })).toBeHidden();
  expect(await emil.evaluate(() => window.phone.modules.AlarmManagerModule.getScheduledAlarmIds())).toEqual([]);
});

test('a turned clock stops at each ring, also while another alarm rings', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'kim');
  await phone.evaluate(() => window.phone.modules.AlarmManagerModule.updateRingtoneDurationPreferences(600_000));
  const times = [await setAlarm(phone, 'Tea', 1), await setAlarm(phone, 'Walk', 1.1)];
  await turnTo(phone, (times[1] ?? 0) + HOUR);
  const late = (await rung(phone)).map(({ at }, index) => at - (times[index] ?? 0));
  expect(late.map((time) => time >= 0 && time < 5000)).toEqual([true, true]);
});

test('both phones open in a browser that cannot name its time zone', async ({ playwright, launchOptions, house }) => {
  const browser = await playwright.chromium.launch({ ...launchOptions, env: { ...process.env, TZ: 'Foo/Bar' } });
  const phones = await openPhones(await browser.newPage(), house, 'anna', 'ben');
  for (const phone of phones) {
    const app = await openApp(phone);
    await expect(app.getByRole('tab', { name: 'Alarms' })).toBeVisible();
    expect(await phone.evaluate(() => window.phone.settings().timezone)).toBe('Etc/UTC');
  }
  await browser.close();
});

test('two phones in a small window keep their keys, and long words stay inside', async ({ page, house }) => {
  await page.setViewportSize({ width: 720, height: 900 });
  const phones = await openPhones(page, house, 'lea', 'max');
  for (const phone of phones) {
    await expect(phone.getByRole('button', { name: 'Home' })).toBeVisible();
    await phone.evaluate(() => window.phone.sms('+12015550102', 'Aha'.repeat(40)));
    await expect(phone.getByRole('button', { name: 'Dismiss' })).toBeInViewport({ ratio: 1 });
  }
});

test('an alarm goes on ringing after a reload, and no key takes its screen away', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'fay');
  await turnTo(phone, await setAlarm(phone, 'Tea', 1));
  const [again] = await openPhones(page, house, 'fay');
  const alarm = again.getByRole('heading', { name: 'Tea' });
  await expect(alarm).toBeVisible();
  for (let press = 0; press < 4; press++) await alarm.press('Escape'); // a browser insists on closing a dialog
  await expect(alarm).toBeVisible();
});

test('a push wakes the closed app, waits while the phone is offline, and opens the app by a tap', async ({
  page,
  house,
}) => {
  const [phone] = await openPhones(page, house, 'anna');
  const push = async (message: string): Promise<void> => {
    const token = await phone.evaluate(() => window.phone.pushToken);
    expect(house.wire.push(token, { type: 'internalNotification', message })).toBe(true);
  };
  await phone.evaluate(() => window.phone.set({ offline: true }));
  await push('Ben is offline');
  await phone.evaluate(() => window.phone.sms('+12015550102', 'You there?'));
  await expect(phone.getByText('You there?')).toBeVisible();
  await expect(phone.getByText('Ben is offline')).toBeHidden();
  await phone.evaluate(() => window.phone.set({ offline: false }));
  await expect(phone.getByText('Ben is offline')).toBeVisible();
  await expect.poll(() => stateOf(phone)).toBe('closed'); // its work is done
  await phone.getByText('Ben is offline').click();
  expect(await stateOf(phone)).toBe('open');
});

test('two quick clicks answer one notification, not the next one, too', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'nan');
  await phone.evaluate(() => {
    window.phone.set({ os: 'ios', permissions: { POST_NOTIFICATIONS: 'granted' } });
    const { planned } = window.phone.iphone;
    planned.setCategories({ ring: [{ identifier: 'done', title: 'Done' }] });
    const notification = { fireDate: 0, body: "It's time.", category: 'ring', data: {} };
    for (const id of ['Tea', 'Milk']) planned.add({ ...notification, id, title: id } as PlannedNotification);
  });
  await phone.getByRole('button', { name: 'Done' }).first().dblclick();
  expect(await phone.evaluate(() => window.phone.notices().map(({ title }) => title))).toEqual(['Tea']);
});

test('an alarm that somebody asks the phone’s voice assistant for rings, though the app stays closed', async ({
  page,
  newHouse,
}) => {
  const [phone] = await openPhones(page, newHouse, 'anna');
  await phone.evaluate(() => window.phone.set({ offline: true }));
  const ask = (alarm: object): Promise<unknown> =>
    phone.evaluate((asked) => window.phone.app.task('GoogleAssistantActionHandler', { alarm: asked }), alarm);
  const asked = ask({ type: 'timer', length: 600, title: 'Tea' });
  await expect(phone.getByText('Added a timer for 10 minutes')).toBeVisible();
  await asked;
  expect(await stateOf(phone)).toBe('closed');
  await turnToRing(phone);
  await expect(phone.getByRole('heading', { name: 'Tea' })).toBeVisible();
});

test('the app lives in the phone’s time zone and loses the network with it', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'gus');
  const app = await openAppInTokyo(phone);
  expect(await app.evaluate(() => new Date(0).getHours())).toBe(9);

  const ask = () =>
    app.evaluate(() =>
      fetch('/ip').then(
        (answer) => answer.status,
        (error: Error) => error instanceof TypeError,
      ),
    );
  expect(await ask()).toBe(200);
  const lost = await app.evaluateHandle(async () => {
    const line = new WebSocket(`ws://${location.host}/.ws?v=5`);
    await new Promise((open) => (line.onopen = open));
    const closed = new Promise((done) => (line.onclose = done));
    const told = new Promise((done) => addEventListener('offline', done));
    return { both: Promise.all([closed, told]) };
  });
  await phone.evaluate(() => window.phone.set({ offline: true }));
  await lost.evaluate(({ both }) => both.then(() => {}));
  expect(await app.evaluate(() => navigator.onLine)).toBe(false);
  expect(await ask()).toBe(true);
  await phone.evaluate(() => window.phone.set({ offline: false }));
  expect(await ask()).toBe(200);
});

test('the back key closes what lies on top', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'hal');
  await openAppInTokyo(phone);
  const back = () => phone.getByRole('button', { name: 'Back' }).click();
  await phone.evaluate(() => window.phone.modules.DeviceState.openAppSettings());
  await phone.getByRole('button', { name: 'Notifications and quick settings' }).click();
  await expect(phone.getByRole('button', { name: 'Online' })).toBeVisible();
  await back();
  await expect(phone.getByRole('button', { name: 'Online' })).toBeHidden();
  await expect(phone.getByRole('region', { name: 'Quorel' })).toBeVisible();
  await back();
  await expect(phone.getByRole('region', { name: 'Quorel' })).toBeHidden();

  const answer = phone.evaluate(() => window.phone.modules.permissions.request('CAMERA'));
  await expect(phone.getByText('Allow Quorel to take pictures?')).toBeVisible();
  await back();
  expect(await answer).toBe('denied');
  expect(await stateOf(phone)).toBe('open');
});

test('what the app covers is no stop for the keyboard, and the app hears only when it comes and goes', async ({
  page,
  house,
}) => {
  const [phone] = await openPhones(page, house, 'ida');
  const app = await openApp(phone);
  const status = phone.getByRole('button', { name: 'Notifications and quick settings' });
  await status.focus();
  await page.keyboard.press('Tab');
  await expect(phone.locator('iframe.app')).toBeFocused();
  await status.focus();
  for (const key of ['Enter', 'Tab']) await page.keyboard.press(key);
  await expect(phone.getByRole('button', { name: 'Online' })).toBeFocused();

  const told = await app.evaluate(() => {
    const states: unknown[] = [];
    const { phone: around } = window.parent;
    around.connect(window).listen('appState', (state) => void states.push(state));
    around.app.home();
    around.app.open();
    void around.modules.DeviceState.openAppSettings();
    around.app.home();
    return states;
  });
  expect(told).toEqual(['background', 'active', 'background']);

  await phone.evaluate(() => window.phone.app.open());
  await app.getByRole('button').first().focus();
  await phone.evaluate(() => window.phone.modules.DeviceState.openAppSettings());
  await page.keyboard.press('Tab');
  await expect(phone.locator('iframe.app')).not.toBeFocused();
});

test('a refused permission is asked for once more, then never again', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'ida');
  await openAppInTokyo(phone);
  const request = () => phone.evaluate(() => window.phone.modules.permissions.request('READ_CONTACTS'));
  for (const expected of ['denied', 'blocked']) {
    const answer = request();
    await phone.getByRole('button', { name: "Don't allow" }).click();
    expect(await answer).toBe(expected);
  }
  expect(await request()).toBe('blocked');
});

test('a permission of the settings is asked for at once, where the app wants it', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'ivo');
  const isAllowed = () => phone.evaluate(() => window.phone.modules.DeviceState.isIgnoringBatteryOptimizations());
  const asked = phone.evaluate(() => window.phone.modules.DeviceState.openBatteryOptimizationSettings(true));
  expect(await isAllowed()).toBe(false);
  await phone.getByRole('button', { name: 'Allow', exact: true }).click();
  await asked;
  expect(await isAllowed()).toBe(true);
});

test('text messages reach the phone with the number, and the newest window is the phone', async ({
  page,
  context,
  house,
}) => {
  const [anna, ben] = await openPhones(page, house, 'anna', 'ben');
  const number = await ben.evaluate(() => window.phone.number);
  await anna.evaluate((to) => window.phone.modules.DeviceState.sendSms(to, 'Walk at six?'), number);
  await press(anna, 'Send');
  await expect(ben.getByText('Walk at six?')).toBeVisible();

  const tab = await context.newPage();
  await tab.goto(`http://ben.quorel.localhost:${house.port}/`);
  await expect(tab.getByText('Walk at six?')).toBeVisible();
  await expect(ben.getByText("Ben's phone is open in another window.")).toBeVisible();
});

test('sounds end with the app and with the window that plays them', async ({ page, context, house }) => {
  await context.addInitScript(() => {
    const { start, stop } = AudioBufferSourceNode.prototype;
    let playing = 0;
    const show = (change: number) => (document.documentElement.dataset.playing = String((playing += change)));
    AudioBufferSourceNode.prototype.start = function () {
      show(1);
      start.call(this);
    };
    AudioBufferSourceNode.prototype.stop = function () {
      show(-1);
      stop.call(this);
    };
  });
  const [phone] = await openPhones(page, house, 'jan');
  const playing = () => phone.evaluate(() => document.documentElement.dataset.playing);
  await openAppInTokyo(phone);
  await phone.evaluate(() => window.phone.modules.sound.play({ type: 'inbuilt', value: 'melody' }, true));
  expect(await playing()).toBe('1');
  await phone.getByRole('button', { name: 'Close the app' }).click();
  expect(await playing()).toBe('0');

  await turnTo(phone, await setAlarm(phone, 'Tea', 1));
  expect(await playing()).toBe('1');
  const tab = await context.newPage();
  await tab.goto(`http://jan.quorel.localhost:${house.port}/`);
  await expect(tab.getByRole('heading', { name: 'Tea' })).toBeVisible();
  await expect.poll(playing).toBe('0');
});

test('an app that can no longer draw its pages says so, and ends when its user has read it', async ({
  page,
  house,
}) => {
  await page.route('**/App-*.js', (route) => route.fulfill({ contentType: 'text/javascript', body: '' }));
  const [gil] = await openPhones(page, house, 'gil');
  const app = await openApp(gil);
  await expect(app.getByRole('heading', { name: 'Unexpected error occurred' })).toBeVisible();
  await app.getByRole('button', { name: 'Close' }).click();
  await expect.poll(() => stateOf(gil)).toBe('closed');
});
