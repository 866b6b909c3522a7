/** The list of alarms when it is as long as it can get. */
import type { Frame } from '@playwright/test';
import { MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../../src/core/constants/alarm.ts';
import { createAlarmObject } from '../../src/model/alarm/storedForm.ts';
import { createTestParticipant } from '../../src/model/testing/alarms.ts';
import { createAlarm } from '../../src/state/bench.ts';
import type { House } from '../house.ts';

const COUNT = 1000;
const ROUNDS = 9;

/** Half are Anna's own, half Ben's. They ring a quarter of an hour apart, the first of them some hours ago. */
export function addAlarms({ database }: Pick<House, 'database'>, count = COUNT): void {
  const [anna, ben] = ['user-anna', 'user-ben'];
  const first = Math.floor(Date.now() / MSEC_IN_MINUTE) * MSEC_IN_MINUTE - 5 * MSEC_IN_HOUR;
  const values = Array.from({ length: count }, (_, place): [string, unknown][] => {
    const [creator, participant, index] = place % 2 ? [ben, anna, 'backupForAlarms'] : [anna, ben, 'alarms'];
    const id = `-alarm-${place}`;
    const date = first + place * 15 * MSEC_IN_MINUTE;
    const backupContacts = [createTestParticipant(participant, { order: 1, responseStatus: 'Accept' })];
    const alarm = createAlarm(id, { name: `Alarm ${place}`, creator, date, backupContacts });
    return [
      [`alarms/${id}`, createAlarmObject(alarm)],
      [`userInfos/${anna}/${index}/${id}`, date],
    ];
  });
  database.write([], Object.fromEntries(values.flat()), 'backend');
}

type Drawing = { time: number; rows: number };

/**
 * Until a text appears: how long the page had no time for anything else, and how many rows it has drawn. The store
 * gathers changes before it tells the screens, which is left out that way.
 */
const measureDrawing = (app: Frame, text: string): Promise<Drawing> =>
  app.evaluate(
    (expected) =>
      new Promise<Drawing>((done) => {
        const { port1, port2 } = new MessageChannel();
        let idle = performance.now();
        port1.onmessage = () => {
          idle = performance.now();
          port2.postMessage('');
        };
        port2.postMessage('');
        const observer = new MutationObserver((changes) => {
          const began = idle;
          document.body.getBoundingClientRect(); // lays out what was drawn
          const time = performance.now() - began;
          const nodes = changes.flatMap(({ target, addedNodes }) => [target, ...addedNodes]);
          if (!nodes.some((node) => node.textContent?.includes(expected))) return;
          observer.disconnect();
          port1.close();
          const rows = nodes.map((node) =>
            (node instanceof Element ? node : node.parentElement)?.closest('[role=link]'),
          );
          done({ time, rows: new Set(rows.filter(Boolean)).size });
        });
        observer.observe(document.body, { subtree: true, childList: true, characterData: true });
      }),
    text,
  );

/** Scrolls on until no further rows come. Gives the longest time between two frames. */
const measureScrolling = (app: Frame): Promise<number> =>
  app.evaluate(async () => {
    const nextFrame = () => new Promise<number>((done) => requestAnimationFrame(done));
    let list = document.querySelector('[role=switch]')?.parentElement;
    while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    let longest = 0;
    let last = await nextFrame();
    for (let still = 0; list && still < 30; still += 1) {
      const before = list.scrollTop;
      list.scrollTop += 100;
      if (list.scrollTop > before) still = 0;
      const now = await nextFrame();
      longest = Math.max(longest, now - last);
      last = now;
    }
    return longest;
  });

/** Renames an alarm that is in sight. */
async function measureChanges(app: Frame, { database }: Pick<House, 'database'>): Promise<Drawing> {
  const drawings: Drawing[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const name = `Renamed ${round}`;
    const drawing = measureDrawing(app, name);
    database.write(['alarms', '-alarm-18'], { name, lastUpdatedAt: Date.now() }, 'backend');
    drawings.push(await drawing);
  }
  drawings.sort((a, b) => a.time - b.time);
  return drawings[Math.floor(ROUNDS / 2)] ?? { time: NaN, rows: NaN };
}

/** Takes Anna's app, which shows the summary of its alarms. */
export async function benchList(
  app: Frame,
  house: Pick<House, 'database'>,
  report: (name: string, value: string) => void,
): Promise<void> {
  await app.getByText(`${COUNT} alarms`).waitFor();
  await app.waitForTimeout(1000);
  await app.getByRole('button', { name: 'More' }).click();
  const drawing = measureDrawing(app, 'Expired');
  await app.getByText('Switch to List View').click();
  report(`first paint of a list of ${COUNT} alarms`, `${(await drawing).time.toFixed(0)} ms`);
  const { time, rows } = await measureChanges(app, house);
  report(`one changed alarm, rows drawn: ${rows}`, `${time.toFixed(0)} ms`);
  await app.waitForTimeout(1000); // the phone around the app keeps the new rings
  report('longest frame while scrolling through the list', `${(await measureScrolling(app)).toFixed(0)} ms`);
}
