import { expect, type Frame, type Locator } from '@playwright/test';
import { makeMedicine } from './forms.ts';
import { openFriends } from './friends.ts';
import { alarmIn, openApp, press, test, type House } from './house.ts';

test.setTimeout(60_000); // three phones each

const setOffline = (phone: Frame, offline: boolean) =>
  phone.evaluate((to) => window.phone.set({ offline: to }), offline);

const openChat = (app: Frame) => press(alarmIn(app, 'Medicine'), 'Alarm Chat');
const fieldIn = (app: Frame): Locator => app.getByRole('textbox', { name: 'Type your message' });
/** What stands in the chat: by whom, and the text with its time. */
const messageIn = (app: Frame, name: string, text: string): Locator =>
  app.getByRole('article', { name, exact: true }).filter({ hasText: text });
/** On the sign of the chat in the list. */
const dotIn = (app: Frame): Locator =>
  alarmIn(app, 'Medicine').getByRole('button', { name: 'Alarm Chat' }).locator('div:has(> svg) + div');

async function write(app: Frame, text: string): Promise<void> {
  await fieldIn(app).fill(text);
  await press(app, 'Send');
}

async function showList(app: Frame): Promise<Frame> {
  for (const name of ['More', 'Switch to List View']) await press(app, name);
  return app;
}

test('friends write to each other about an alarm', async ({ page, newHouse }) => {
  const { anna, ben, cleo, app } = await openFriends(page, newHouse);
  await makeMedicine(app);
  const [bens, cleos] = [await openApp(ben), await openApp(cleo)];
  for (const invited of [bens, cleos]) {
    await press(invited, 'Later');
    await showList(invited);
  }

  await openChat(app);
  await openChat(bens);
  await fieldIn(app).fill('Who has');
  await expect(bens.getByText('Anna Berg is typing...')).toBeVisible();
  await write(app, 'Who has the key?');
  await expect(messageIn(app, 'You', 'Who has the key?')).toBeVisible();
  await expect(messageIn(bens, 'Anna Berg', 'Who has the key?')).toBeVisible();
  await expect(bens.getByText('Anna Berg is typing...')).toBeHidden();

  await expect(cleos.getByRole('button', { name: 'View' })).toBeVisible();
  await cleos.locator('body').click(); // the notice goes
  await expect(dotIn(cleos)).toBeVisible();
  await openChat(cleos);
  await expect(messageIn(cleos, 'Anna Berg', 'Who has the key?')).toBeVisible();
  await press(cleos, 'Back');
  await expect(dotIn(cleos)).toBeHidden();

  // The line dies while Ben writes.
  await setOffline(ben, true);
  await write(bens, 'I do');
  await expect(bens.getByRole('alertdialog', { name: "Can't Send Message" })).toBeVisible();
  await press(bens, 'OK');
  await expect(fieldIn(bens)).toHaveValue('I do');
  await press(bens, 'Back');
  await setOffline(ben, false);
  await openChat(bens);
  await press(bens, 'Send');
  await expect(messageIn(app, 'Ben Okoro', 'I do')).toBeVisible();
  await expect(fieldIn(bens)).toHaveValue('');
  await expect(fieldIn(bens)).toBeFocused();

  // Nobody reads a chat on a phone in a pocket.
  await anna.evaluate(() => window.phone.app.home());
  await write(bens, 'See you');
  await expect(anna.getByText(/See you/)).toBeVisible(); // the phone's own notice
  await anna.evaluate(() => window.phone.app.open());
  await expect(messageIn(app, 'Ben Okoro', 'See you')).toBeVisible();
  await press(app, 'Back');
  await expect(dotIn(app)).toBeHidden();
});

/** Message 1 is the oldest. */
function fillChat({ database }: House, count: number): void {
  const [alarmId] = Object.keys(database.read(['alarms'], 'backend') as object);
  const now = Date.now();
  const messages = Array.from({ length: count }, (_, place) => {
    const id = `-m${String(place + 1).padStart(3, '0')}`;
    const createdAt = now - (count - place) * 60_000;
    return [id, { id, text: `Message ${place + 1}.`, createdAt, userId: 'user-ben', username: 'Ben' }];
  });
  database.write(['conversations', 'alarms', alarmId ?? ''], Object.fromEntries(messages), 'backend');
}

test('earlier messages come page by page, and can be asked for again when the line was dead', async ({
  page,
  newHouse,
}) => {
  const { anna, app } = await openFriends(page, newHouse);
  await makeMedicine(app);
  fillChat(newHouse, 41);
  await openChat(app);
  const message = (place: number) => messageIn(app, 'Ben Okoro', `Message ${place}.`);
  await expect(message(41)).toBeInViewport();

  const earlier = app.getByRole('button', { name: 'Load Earlier Messages' });
  await setOffline(anna, true);
  await earlier.dispatchEvent('click');
  await expect(app.getByRole('alertdialog', { name: "Can't Load Earlier Messages" })).toBeVisible();
  await press(app, 'OK');
  await setOffline(anna, false);
  for (const oldest of [22, 3, 1]) {
    await earlier.or(message(oldest)).first().scrollIntoViewIfNeeded();
    await expect(message(oldest)).toBeVisible();
    if (oldest > 1) await earlier.click();
  }
  await expect(earlier).toBeHidden();
});
