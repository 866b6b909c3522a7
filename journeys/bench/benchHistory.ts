/** The history of an alarm that rings every five minutes: 8,640 occurrences are on its first page. */
import type { Frame, Page } from '@playwright/test';
import { MSEC_IN_DAY, MSEC_IN_MINUTE } from '../../src/core/constants/alarm.ts';
import { createAlarmObject } from '../../src/model/alarm/storedForm.ts';
import { createAlarm } from '../../src/state/bench.ts';
import { alarmIn, press, tap, type House } from '../house.ts';

const ROUNDS = 5;

/** It has just rung, and is gone before it rings again. */
function addAlarm({ database }: Pick<House, 'database'>): () => void {
  const date = Math.floor(Date.now() / MSEC_IN_MINUTE) * MSEC_IN_MINUTE - 60 * MSEC_IN_DAY;
  const times = { date, firstAlarmDate: date, historyStartDate: date - 1 };
  const rule = { repeatType: 'everyMHoursNMinutes', repeat: '0:5' } as const;
  const alarm = createAlarm('-often', { ...times, ...rule, name: 'Often', creator: 'user-anna', backupContacts: [] });
  const listed = 'userInfos/user-anna/alarms/-often';
  database.write([], { 'alarms/-often': createAlarmObject(alarm), [listed]: date }, 'backend');
  const deleted = { 'alarms/-often/isDeleted': true, 'alarms/-often/lastUpdatedAt': Date.now(), [listed]: null };
  return () => database.write([], deleted, 'backend');
}

/** From the tap on the menu's entry until the rows are painted. */
const measureOpening = (app: Frame): Promise<number> =>
  app.evaluate(async () => {
    const nextFrame = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
    const entries = [...document.querySelectorAll<HTMLElement>('[role=menuitem]')];
    const began = performance.now();
    entries.find(({ textContent }) => textContent === 'View Alarm History')?.click();
    while (!document.body.textContent?.includes('Past responses for')) await nextFrame();
    await nextFrame();
    return performance.now() - began;
  });

/** Takes an app that shows its alarms. Gives the time of each round. */
export async function benchHistory(page: Page, app: Frame, house: Pick<House, 'database'>): Promise<number[]> {
  const back = async () => {
    await page.evaluate(() => window.phone.back());
    await page.waitForTimeout(300);
  };
  const removeAlarm = addAlarm(house);
  await tap(alarmIn(app, 'Often').first());
  const openings: number[] = [];
  for (let round = 0; round <= ROUNDS; round += 1) {
    await press(app, 'More');
    await app.getByRole('menuitem', { name: 'View Alarm History' }).waitFor();
    const opening = await measureOpening(app);
    if (round > 0) openings.push(opening); // the first loads the page's code
    await back();
  }
  await back();
  removeAlarm();
  return openings;
}
