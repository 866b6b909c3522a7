/** How soon friends read each other, and a chat as long as years make it. */
import type { Frame, Page } from '@playwright/test';
import type {} from '../../phone/phone.ts'; // `window.phone`
import { measureLetter } from './benchPicker.ts';
import { press, type House } from '../house.ts';

const ALARM = '-alarm-0'; // Anna's, with Ben
const COUNT = 2000;
const ROUNDS = 7;

type Opened = { page: Page; app: Frame };

const openChat = async ({ page, app }: Opened): Promise<void> => {
  const push = { type: 'newAlarmMessage', message: 'New', alarmId: ALARM };
  await page.evaluate((tapped) => window.phone.emit('notificationTapped', tapped), push);
  await app.getByRole('textbox', { name: 'Type your message' }).waitFor();
};

/** When a message with that text is painted. */
const whenPainted = (app: Frame, text: string): Promise<number> =>
  app.evaluate(
    (expected) =>
      new Promise<number>((resolve) => {
        const observer = new MutationObserver(() => {
          const messages = [...document.querySelectorAll('[role=article]')];
          if (!messages.some(({ textContent }) => textContent.includes(expected))) return;
          observer.disconnect();
          requestAnimationFrame(() => setTimeout(() => resolve(Date.now())));
        });
        observer.observe(document.body, { subtree: true, childList: true, characterData: true });
      }),
    text,
  );

/** From the tap on "Send" until the message is painted: on the own phone and on the other one. */
export async function benchMessages(anna: Opened, ben: Opened): Promise<{ here: number[]; there: number[] }> {
  const here: number[] = [];
  const there: number[] = [];
  await openChat(anna);
  await openChat(ben);
  for (let round = 0; round <= ROUNDS; round += 1) {
    const text = `On my way ${round}.`;
    await anna.app.getByRole('textbox', { name: 'Type your message' }).fill(text);
    const painted = [anna, ben].map(({ app }) => whenPainted(app, text));
    await anna.app.waitForTimeout(300); // what typing has caused is over
    const began = await anna.app.getByRole('button', { name: 'Send' }).evaluate((button) => {
      const now = Date.now();
      if (button instanceof HTMLElement) button.click();
      return now;
    });
    const [own = NaN, other = NaN] = await Promise.all(painted);
    if (round === 0) continue;
    here.push(own - began);
    there.push(other - began);
  }
  await press(anna.app, 'Back');
  await press(ben.app, 'Back');
  return { here, there };
}

function addMessages({ database }: Pick<House, 'database'>): void {
  const messages = Array.from({ length: COUNT }, (_, place) => {
    const id = `-${String(place).padStart(5, '0')}`; // before all that was sent
    const userId = place % 3 ? 'user-ben' : 'user-anna';
    const createdAt = Date.now() - (COUNT - place) * 3_600_000;
    return [id, { id, text: `Message ${place}, ten minutes late.`, createdAt, userId, username: 'Ben' }];
  });
  database.write(['conversations', 'alarms', ALARM], Object.fromEntries(messages), 'backend');
}

/** From the tap on the chat's sign until its newest message is painted. */
const measureOpening = (app: Frame): Promise<number> =>
  app.evaluate(async () => {
    const nextFrame = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
    const isShown = () =>
      [...document.querySelectorAll('[role=article]')].some(
        (message) => message.textContent.includes('On my way') && message.checkVisibility({ opacityProperty: true }),
      );
    const began = performance.now();
    [...document.querySelectorAll<HTMLElement>('[role=button]')].find((it) => it.textContent === 'Chat')?.click();
    while (!isShown()) await nextFrame();
    return performance.now() - began;
  });

/** Holds all messages of a long chat before it measures. */
export async function benchLongChat(
  { page, app }: Opened,
  house: Pick<House, 'database'>,
): Promise<{ openings: number[]; letters: number[] }> {
  addMessages(house);
  const alarm = { alarmId: ALARM, type: 'alarm', eventSource: 'bench' };
  await page.evaluate((tapped) => window.phone.emit('viewAlarmDetailsEvent', tapped, false), alarm);
  await app.getByRole('button', { name: 'Chat', exact: true }).click();
  await app.evaluate(async () => {
    const pause = () => new Promise((done) => setTimeout(done, 10));
    const find = () =>
      [...document.querySelectorAll<HTMLElement>('[role=button]')].find(
        (it) => it.textContent === 'Load Earlier Messages',
      );
    for (let quiet = 0; quiet < 100; quiet += 1) {
      const button = find();
      if (button) quiet = 0;
      button?.click();
      await pause();
    }
  });
  const openings: number[] = [];
  const letters: number[] = [];
  for (let round = 0; round <= ROUNDS; round += 1) {
    await press(app, 'Back');
    await app.getByRole('textbox').waitFor({ state: 'detached' });
    await app.waitForTimeout(300);
    const opening = await measureOpening(app);
    const field = app.getByRole('textbox', { name: 'Type your message' });
    const typed: number[] = [];
    for (const text of ['O', 'On', 'On m', 'On my']) typed.push(await measureLetter(field, text));
    await field.fill('');
    if (round === 0) continue;
    openings.push(opening);
    letters.push(...typed);
  }
  await press(app, 'Back');
  await press(app, 'Back');
  return { openings, letters };
}
