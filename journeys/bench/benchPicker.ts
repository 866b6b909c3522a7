/** Choosing who takes part, with as many contacts as anybody has. */
import type { Frame, Locator, Page } from '@playwright/test';
import { press, type House } from '../house.ts';

const COUNT = 2000;
const ROUNDS = 5;

export function addContacts({ database }: Pick<House, 'database'>): void {
  const contacts = Array.from({ length: COUNT }, (_, place) => {
    const id = `contact-${place}`;
    const contact = { id, name: `Contact ${place}`, mobileNumber: `+1201${5_550_000 + place}`, source: 'quorel' };
    return [`userInfos/user-anna/contacts/${id}`, contact];
  });
  database.write([], Object.fromEntries(contacts), 'backend');
}

/** From a tap on the first step's card until the contacts are painted. */
const measureOpening = (app: Frame): Promise<number> =>
  app.evaluate(async () => {
    const nextFrame = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
    const began = performance.now();
    document.querySelector<HTMLElement>('[role=link][aria-label=Group]')?.click();
    while (!document.querySelector('[role=checkbox]')) await nextFrame();
    await nextFrame();
    return performance.now() - began;
  });

/** From the letter until all that it changes is painted. */
export const measureLetter = (textbox: Locator, text: string): Promise<number> =>
  textbox.evaluate(async (field, typed) => {
    const setValue = Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), 'value')?.set;
    const began = performance.now();
    setValue?.call(field, typed);
    field.dispatchEvent(new Event('input', { bubbles: true }));
    await new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
    return performance.now() - began;
  }, text);

/** Gives the times of each round. */
export async function benchPicker(page: Page, app: Frame): Promise<{ openings: number[]; letters: number[] }> {
  const openings: number[] = [];
  const letters: number[] = [];
  for (const name of ['New Alarm', 'New Alarm']) await press(app, name);
  for (let round = 0; round <= ROUNDS; round += 1) {
    await app.getByRole('link', { name: 'Group' }).waitFor();
    const opening = await measureOpening(app);
    await press(app, 'Search');
    const typed: number[] = [];
    const search = app.getByRole('textbox', { name: 'Search' });
    for (const text of ['1', '19', '199', '1999']) typed.push(await measureLetter(search, text));
    await app.getByRole('checkbox', { name: 'Contact 1999' }).waitFor();
    while (!(await app.getByRole('link', { name: 'Group' }).isVisible())) {
      await page.evaluate(() => window.phone.back()); // the keyboard and the search go first
      await page.waitForTimeout(300);
    }
    if (round === 0) continue; // the contacts were still coming in
    openings.push(opening);
    letters.push(...typed);
  }
  return { openings, letters };
}
