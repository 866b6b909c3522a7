/** How soon a new alarm can be filled in. */
import type { Frame, Page } from '@playwright/test';
import { measureLetter } from './benchPicker.ts';
import { press } from '../house.ts';

const ROUNDS = 5;

/** From the tap on the card until the form is painted. */
const measureOpening = (app: Frame): Promise<number> =>
  app.evaluate(async () => {
    const nextFrame = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
    const began = performance.now();
    document.querySelector<HTMLElement>('[role=link][aria-label=Myself]')?.click();
    while (!document.querySelector('[aria-label=Title]')) await nextFrame();
    await nextFrame();
    return performance.now() - began;
  });

/** Takes an app that shows its alarms. Gives the times of each round. */
export async function benchEditor(page: Page, app: Frame): Promise<{ forms: number[]; titleLetters: number[] }> {
  const forms: number[] = [];
  const titleLetters: number[] = [];
  for (const name of ['New Alarm', 'New Alarm']) await press(app, name);
  for (let round = 0; round < ROUNDS; round += 1) {
    await app.getByRole('link', { name: 'Myself' }).waitFor();
    forms.push(await measureOpening(app));
    for (const text of ['P', 'Pi', 'Pil', 'Pill']) {
      titleLetters.push(await measureLetter(app.getByRole('textbox', { name: 'Title' }), text));
    }
    await page.evaluate(() => window.phone.back());
    await app.getByRole('textbox', { name: 'Title' }).waitFor({ state: 'detached' });
  }
  await page.evaluate(() => window.phone.back());
  return { forms, titleLetters };
}
