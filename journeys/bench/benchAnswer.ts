/** How soon an open page follows an answer that was given on another phone. */
import type { Frame, Page } from '@playwright/test';
import type {} from '../../phone/phone.ts'; // `window.phone`
import type { House } from '../house.ts';

type Opened = { page: Page; app: Frame };

const open = async ({ page }: Opened, alarmId: string, type: 'alarm' | 'backupAlarm'): Promise<void> => {
  const tapped = { alarmId, type, eventSource: 'bench' };
  await page.evaluate((alarm) => window.phone.emit('viewAlarmDetailsEvent', alarm, false), tapped);
};

/** Both phones show the alarm. From the tap on "Done", which closes that page, until the other has gone on. */
async function measureAnswer(creator: Opened, participant: Opened, name: string): Promise<number> {
  const done = creator.app.getByRole('button', { name: 'Done', exact: true });
  await done.waitFor();
  await participant.app.getByRole('heading', { name }).last().waitFor();
  const painted = participant.app.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const observer = new MutationObserver(() => {
          if (document.body.innerText.includes('Please remind')) return; // the notification comes at another time
          observer.disconnect();
          requestAnimationFrame(() => setTimeout(() => resolve(Date.now())));
        });
        observer.observe(document.body, { subtree: true, childList: true, characterData: true });
      }),
  );
  const began = await done.evaluate((button) => {
    const now = Date.now();
    if (button instanceof HTMLElement) button.click();
    return now;
  });
  return (await painted) - began;
}

/** Takes Anna's phone and Ben's, whose apps are in front. Gives the time of each answer. */
export async function benchAnswers(
  { database }: Pick<House, 'database'>,
  anna: Opened,
  ben: Opened,
  rounds: number,
): Promise<number[]> {
  const times: number[] = [];
  const places = Array.from({ length: rounds }, (_, round) => round * 2); // every second alarm is Anna's; the first ones have rung
  const index = Object.fromEntries(places.map((place) => [`-alarm-${place}`, 1]));
  database.write(['userInfos', 'user-ben', 'backupForAlarms'], index, 'backend');
  await ben.app.getByText(`${rounds} alarms`).first().waitFor();
  for (const place of places) {
    const alarmId = `-alarm-${place}`;
    await open(anna, alarmId, 'alarm');
    await open(ben, alarmId, 'backupAlarm');
    times.push(await measureAnswer(anna, ben, `Alarm ${place}`));
    await ben.page.evaluate(() => window.phone.back());
    await anna.app.getByRole('tab').first().waitFor();
  }
  return times;
}
