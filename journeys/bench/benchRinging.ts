/** How soon a ringing alarm can be answered. */
import type { Page } from '@playwright/test';
import type {} from '../../phone/phone.ts'; // `window.phone`

/** From the ring to its painted page. Takes a phone whose app is in front, and ends there again. */
export const measureRing = (phone: Page): Promise<number> =>
  phone.evaluate(async () => {
    const [held] = window.phone.alarms.rings.all();
    const app = window.phone.app.window();
    if (!held || !app) throw new Error('There is no alarm, or no app to show it.');
    const isShown = () =>
      [...app.document.querySelectorAll('h1')].some((title) => title.textContent === held.ring.alarmName);
    const nextFrame = () => new Promise((done) => app.requestAnimationFrame(() => setTimeout(done)));
    const began = performance.now();
    window.phone.emit('alarmNotificationReceived', held.ring, false);
    while (!isShown()) await nextFrame();
    await nextFrame();
    const time = performance.now() - began;
    await new Promise((done) => setTimeout(done, 1100)); // a page that has just come up takes no key
    window.phone.back();
    while (isShown()) await nextFrame();
    return time;
  });
