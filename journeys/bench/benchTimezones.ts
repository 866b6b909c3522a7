/** Choosing the time zone of an alarm among all there are. */
import type { Frame, Locator, Page } from '@playwright/test';
import { measureLetter } from './benchPicker.ts';
import { press, tap, type House } from '../house.ts';

const ROUNDS = 5;

/** Without this setting, the form of a new alarm has no zone. */
export function offerTimezones({ database }: Pick<House, 'database'>): void {
  database.write(['userSettings'], { 'user-anna/specifyTimezoneForAlarm': true }, 'backend');
}

/** From the tap on the form's row until the zones are painted. */
const measureOpening = (formRow: Locator): Promise<number> =>
  formRow.evaluate(async (element) => {
    const nextFrame = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
    const began = performance.now();
    if (element instanceof HTMLElement) element.click();
    while (!document.querySelector('[role=radio]')) await nextFrame();
    await nextFrame();
    return performance.now() - began;
  });

/** Takes an app that shows its alarms. Gives the times of each round. */
export async function benchTimezones(page: Page, app: Frame): Promise<{ openings: number[]; letters: number[] }> {
  const openings: number[] = [];
  const letters: number[] = [];
  const back = () => page.evaluate(() => window.phone.back());
  for (const name of ['New Alarm', 'New Alarm']) await press(app, name);
  await tap(app.getByRole('link', { name: 'Myself' }));
  const formRow = app.getByRole('button', { name: /^Time Zone/ });
  await tap(formRow);
  await press(app, 'OK'); // what a zone does is explained once
  for (let round = 0; round <= ROUNDS; round += 1) {
    if (round > 0) openings.push(await measureOpening(formRow));
    await press(app, 'Search');
    const search = app.getByRole('textbox', { name: 'Search' });
    for (const text of ['n', 'ne', 'new', 'new ']) letters.push(await measureLetter(search, text));
    await app.getByRole('radio', { name: 'New York' }).waitFor();
    while (await app.getByRole('radio').count()) {
      await back(); // the keyboard and the search go first
      await page.waitForTimeout(300);
    }
  }
  for (let page = 0; page < 2; page += 1) await back();
  return { openings, letters };
}
