import { expect } from '@playwright/test';
import { openForm } from './forms.ts';
import { alarmIn, isFree, openApp, openPhones, press, tap, test } from './house.ts';

const mayNotRing = 'Your alarms may not ring';
const ofMakers = [
  { name: 'anna', maker: 'vivo', title: mayNotRing, summary: `${mayNotRing}. Tap to fix.`, button: 'Battery Usage' },
  { name: 'ben', maker: 'OPPO', title: mayNotRing, summary: `${mayNotRing}. Tap to fix.`, button: 'Enable Autostart' },
  {
    name: 'cleo',
    maker: 'samsung',
    title: 'Set Notifications Style',
    summary: 'Set Notifications Style to "Detailed"',
    byShortcut: true,
  },
];

for (const { name, maker, title, summary, button, byShortcut } of ofMakers) {
  test(`a phone by ${maker} advises with the first alarm, and after an update, until all is done`, async ({
    page,
    newHouse,
  }) => {
    const [phone] = await openPhones(page, newHouse, name);
    await phone.evaluate((by) => window.phone.set({ maker: by }), maker);
    const app = await openApp(phone);
    if (byShortcut) {
      await phone.evaluate(() => window.phone.emit('quickActionShortcut', { type: 'newPersonalAlarm', title: '' }));
    } else await openForm(app, 'Myself');
    await app.getByLabel('Title').fill('Tea');
    await app.waitForFunction(() => localStorage.getItem('additionalSetupInstructions')); // nobody types so fast
    await press(app, 'Save');
    await expect(app.getByText(title, { exact: true })).toBeVisible();
    await expect(app.getByText(/^Alarm set for/)).toBeVisible();
    for (const answer of ['Done', 'Later'])
      expect(await isFree(app.getByRole('button', { name: answer, exact: true }))).toBe(true);
    if (button) {
      await press(app, button);
      await expect(phone.getByRole('region', { name: maker === 'vivo' ? maker : 'Quorel' })).toBeVisible();
      await phone.getByRole('button', { name: 'Close', exact: true }).click();
    }
    await press(app, 'Later');

    await app.evaluate(() => localStorage.setItem('reducerVersion', 'older'));
    await phone.evaluate(() => window.phone.app.close());
    const updated = await openApp(phone);
    await tap(updated.getByText(summary));
    await press(updated, 'Done');
    await expect(updated.getByText(summary)).toBeHidden();
    await phone.evaluate(() => window.phone.app.close());
    const later = await openApp(phone);
    await expect(alarmIn(later, 'Tea').first()).toBeVisible();
    await expect(later.getByText(summary)).toBeHidden();
  });
}

test('what the phone’s settings forbid is said when its owner comes back to the app', async ({ page, newHouse }) => {
  const [phone] = await openPhones(page, newHouse, 'anna');
  const app = await openApp(phone);
  const warning = app.getByText("Quorel doesn't have the required permissions to ring alarms");
  await expect(app.getByRole('tab', { name: 'Alarms' })).toBeVisible();
  const choose = async (isAllowed: boolean) => {
    await expect(warning).toBeVisible({ visible: !isAllowed });
    await phone.getByRole('button', { name: 'Home', exact: true }).click();
    await phone.getByRole('button', { name: 'Settings', exact: true }).last().click();
    await phone.getByLabel('Ring alarms at the exact time').click();
    await phone.getByRole('button', { name: 'Close', exact: true }).click();
    await openApp(phone);
  };
  await choose(true);
  await choose(false);
  await expect(warning).toBeHidden();
});
