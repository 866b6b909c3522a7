/** How soon a ringtone is heard. */
import type { Frame, Page } from '@playwright/test';

/** Takes an app that shows its tabs. Gives the time from the tap on each ringtone until the phone plays it. */
export async function benchRingtones(phone: Page, app: Frame): Promise<number[]> {
  await app.getByRole('tab', { name: 'Settings' }).click();
  for (const name of ['Sound and Vibration', "Don't Show Again", 'Alarm Ringtone', 'Melody']) {
    await app.getByText(name).click();
  }
  const times = await phone.evaluate(async () => {
    const { sound } = window.phone.modules;
    const { play } = sound;
    const app = document.querySelector<HTMLIFrameElement>('iframe.app')?.contentDocument;
    const found: number[] = [];
    for (const row of [...(app?.querySelectorAll<HTMLElement>('[role=radio]') ?? [])].slice(1, 6)) {
      const began = performance.now();
      await new Promise<void>((heard) => {
        sound.play = async (...source) => {
          const id = await play(...source);
          found.push(performance.now() - began);
          heard();
          return id;
        };
        row.click();
      });
    }
    sound.play = play;
    return found;
  });
  for (let page = 0; page < 2; page += 1) await phone.evaluate(() => window.phone.back());
  return times;
}
