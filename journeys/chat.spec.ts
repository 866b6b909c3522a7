import { expect, type Frame, type Locator } from '@playwright/test';
import { makeMedicine } from './forms.ts';
import { openFriends } from './friends.ts';
import { alarmIn, isFree, openApp, press, test, type House } from './house.ts';

const setOffline = (phone: Frame, offline: boolean) =>
  phone.evaluate((to) => window.phone.set({ offline: to }), offline);

const openChat = (app: Frame) => press(alarmIn(app, 'Medicine'), 'Alarm Chat');
const fieldIn = (app: Frame): Locator => app.getByRole('textbox', { name: 'Type your message' });
/** What stands in the chat: by whom, and the text with its time. */
const messageIn = (app: Frame, name: string, text: string): Locator =>
  app.getByRole('article', { name, exact: true }).filter({ hasText: text });
/** On the sign of the chat in the list. */
const dotIn = (app: Frame): Locator => app.locator('[aria-label="Alarm Chat"] div:has(> svg) + div'); // also while a notice lies above

async function write(app: Frame, text: string): Promise<void> {
  await fieldIn(app).fill(text);
  await press(app, 'Send');
}

/** The home of somebody who was just asked to take part. */
async function showList(phone: Frame): Promise<Frame> {
  const app = await openApp(phone);
  for (const name of ['Later', 'More', 'Switch to List View']) await press(app, name);
  return app;
}

test('friends write to each other about an alarm', async ({ page, newHouse }) => {
  const { anna, ben, cleo, app } = await openFriends(page, newHouse);
  await makeMedicine(app);
  const bens = await showList(ben);
  const cleos = await showList(cleo);

  await openChat(app);
  await openChat(bens);
  await fieldIn(app).fill('Who has');
  await expect(bens.getByText('Anna Berg is typing...')).toBeVisible();
  await write(app, 'Who has the key?');
  await expect(messageIn(app, 'You', 'Who has the key?')).toBeVisible();
  await expect(messageIn(bens, 'Anna Berg', 'Who has the key?')).toBeVisible();
  await expect(bens.getByText('Anna Berg is typing...')).toBeHidden();

  await expect(dotIn(cleos)).toBeVisible();
  expect(await isFree(cleos.getByRole('button', { name: 'Search' }))).toBe(true); // the notice lies over itself only
  await press(cleos, 'VIEW');
  await expect(messageIn(cleos, 'Anna Berg', 'Who has the key?')).toBeVisible();
  await press(cleos, 'Back');
  await expect(dotIn(cleos)).toBeHidden();

  await fieldIn(bens).fill('I');
  await expect(app.getByText('Ben Okoro is typing...')).toBeVisible();
  await press(bens, 'Back');
  await expect(app.getByText('Ben Okoro is typing...')).toBeHidden({ timeout: 3000 }); // at once, not after a while
  await openChat(bens);
  await expect(fieldIn(bens)).toHaveValue('I');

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
  await expect(app.getByRole('status').filter({ hasText: 'Ben Okoro: I do' })).toBeAttached(); // read out
  await expect(fieldIn(bens)).toHaveValue('');
  await expect(fieldIn(bens)).toBeFocused();

  // Nobody reads a chat on a phone in a pocket.
  await anna.evaluate(() => window.phone.app.home());
  await write(bens, 'See you');
  const countUnseen = () => newHouse.database.read(['conversations', 'unseenMessages'], 'backend');
  await expect.poll(async () => JSON.stringify(countUnseen())).toContain('"user-anna":1');
  await anna.evaluate(() => window.phone.app.open());
  await expect(messageIn(app, 'Ben Okoro', 'See you')).toBeVisible();

  await fieldIn(bens).fill('And');
  await expect(app.getByText('Ben Okoro is typing...')).toBeVisible();
  await ben.evaluate(() => window.phone.app.close());
  await expect(app.getByText('Ben Okoro is typing...')).toBeHidden();
  await press(app, 'Back');
  await expect(dotIn(app)).toBeHidden();
});

const findAlarm = ({ database }: House): string => Object.keys(database.read(['alarms'], 'backend') as object).join();

/** Message 1 is the oldest. */
function fillChat(house: House, count: number): void {
  const now = Date.now();
  const messages = Array.from({ length: count }, (_, place) => {
    const id = `-m${String(place + 1).padStart(3, '0')}`;
    const userId = place === 9 ? 'user-anna' : 'user-ben';
    const createdAt = now - (count - place) * 60_000;
    return [id, { id, text: `Message ${place + 1}.`, createdAt, userId, username: 'Ben' }];
  });
  house.database.write(['conversations', 'alarms', findAlarm(house)], Object.fromEntries(messages), 'backend');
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
  await press(app, 'Load Earlier Messages');
  await expect(app.getByRole('alertdialog', { name: "Can't Load Earlier Messages" })).toBeVisible();
  await press(app, 'OK');
  await setOffline(anna, false);
  for (const oldest of [22, 3]) {
    await earlier.scrollIntoViewIfNeeded();
    await expect(message(oldest)).toBeVisible();
    await press(app, 'Load Earlier Messages');
    await expect(message(oldest - 1)).toBeAttached();
    await expect(message(oldest)).toBeInViewport(); // where the reader was
  }
  await message(1).scrollIntoViewIfNeeded();
  await expect(earlier).toBeHidden();
  await write(app, 'Thank you');
  await expect(messageIn(app, 'You', 'Thank you')).toBeInViewport();
});

test('a chat that was open above itself leaves the one below as it should be', async ({ page, newHouse }) => {
  const { anna, app } = await openFriends(page, newHouse);
  await makeMedicine(app);
  const alarmId = findAlarm(newHouse);
  await openChat(app);
  await anna.evaluate((id) => window.phone.emit('viewAlarmDetailsEvent', { alarmId: id, type: 'alarm' }), alarmId);
  await press(app, 'Chat');
  await fieldIn(app).fill('Later');
  await press(app, 'Back');
  await press(app, 'Back');
  await expect(fieldIn(app)).toHaveValue('Later');
  const { database } = newHouse;
  const unseen = ['conversations', 'unseenMessages', alarmId];
  database.write(unseen, { 'user-anna': 1 }, 'backend');
  database.write(['conversations', 'currentlyTyping', alarmId], { 'user-ben': true }, 'backend');
  await expect(app.getByText('Ben Okoro is typing...')).toBeVisible();
  await expect.poll(() => database.read(unseen, 'backend')).toBeNull();
});
