/** The calendar when the list of alarms is as long as it can get, and a tenth of them ring every half hour. */
import type { Frame } from '@playwright/test';
import { press, type House } from '../house.ts';

const ROUNDS = 6;

const turnMonth = (app: Frame): Promise<number> =>
  app.evaluate(async () => {
    const began = performance.now();
    const heading = [...document.querySelectorAll('[role=heading]')].find((one) => / \d{4}$/.test(one.textContent));
    const before = heading?.textContent;
    heading?.parentElement?.querySelector<HTMLElement>('[role=button]:last-child')?.click();
    await new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
    if (heading?.textContent === before) throw new Error('The month did not turn.');
    return performance.now() - began;
  });

/** From the tap on the arrow until the next month is painted. */
export async function benchCalendar(app: Frame, { database }: Pick<House, 'database'>): Promise<number[]> {
  const changes = { repeatType: 'everyMHoursNMinutes', repeat: '0:30', lastUpdatedAt: Date.now() };
  for (let place = 0; place < 200; place += 2) database.write(['alarms', `-alarm-${place}`], changes, 'backend');
  await app.waitForTimeout(3000); // the phone sets the new rings
  await press(app, 'Quorel Calendar');
  await app.getByText('Showing alarms for').waitFor();
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    times.push(await turnMonth(app));
    await app.waitForTimeout(300);
  }
  return times;
}
