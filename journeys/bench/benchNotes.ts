/** How soon notes can be written. Only the first opening loads their editor. */
import type { Frame, Page } from '@playwright/test';
import { press, tap } from '../house.ts';

/** From the tap until a letter stands there. Takes an app that shows its alarms. */
export async function benchNotes(page: Page, app: Frame): Promise<number> {
  for (const name of ['New Alarm', 'New Alarm']) await press(app, name);
  await tap(app.getByRole('link', { name: 'Myself' }));
  await app.getByRole('button', { name: 'Edit notes' }).waitFor();
  const time = await app.evaluate(async () => {
    const nextFrame = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
    const findEditor = () => document.querySelector<HTMLElement>('[contenteditable=true]');
    const began = performance.now();
    document.querySelector<HTMLElement>('[aria-label="Edit notes"]')?.click();
    while (!findEditor()) await nextFrame();
    findEditor()?.focus();
    document.execCommand('insertText', false, 'a');
    while (findEditor()?.textContent !== 'a') await nextFrame();
    return performance.now() - began;
  });
  await press(app, 'Next');
  for (let pages = 0; pages < 2; pages += 1) await page.evaluate(() => window.phone.back());
  return time;
}
