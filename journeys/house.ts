/** A backend of its own for each worker: journeys turn its clock. */
import { test as base, type Frame, type Locator, type Page } from '@playwright/test';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { clock } from '../backend/clock.ts';
import { startHouse } from '../backend/start.ts';
import type {} from '../phone/phone.ts'; // `window.phone`

export type House = Awaited<ReturnType<typeof startHouse>>;

async function openHouse(run: (house: House) => Promise<void>): Promise<void> {
  const { turned } = clock;
  clock.turned = 0; // what journeys write into a new house lies as far from now as they mean
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-'));
  const house = await startHouse({ folder, port: 0, build: process.env.BUILD ?? 'dist/web', scenario: 'friends' });
  await run(house);
  await house.close();
  fs.rmSync(folder, { recursive: true });
  clock.turned = turned;
}

export const test = base.extend<{ newHouse: House }, { house: House }>({
  /** Shared by all journeys of a worker: they use different phones. */
  // oxlint-disable-next-line no-empty-pattern -- Playwright reads what a fixture needs from this pattern
  house: [({}, use) => openHouse(use), { scope: 'worker' }],
  /** For journeys that need the friends as they were at first. */
  // oxlint-disable-next-line no-empty-pattern
  newHouse: ({}, use) => openHouse(use),
});

/** Opens phones side by side. Any name that no other journey uses is a new phone. */
export function openPhones<Names extends string[]>(
  page: Page,
  house: { port: number },
  ...names: Names
): Promise<{ [Index in keyof Names]: Frame }>;
export async function openPhones(page: Page, house: { port: number }, ...names: string[]): Promise<Frame[]> {
  await page.goto(`http://quorel.localhost:${house.port}/?phones=${names.join()}`);
  return Promise.all(
    names.map(async (name) => {
      const frame = await (await page.waitForSelector(`iframe[title=${name}]`)).contentFrame();
      if (!frame) throw new Error(`${name}'s phone did not open.`);
      await frame.waitForFunction(() => window.phone !== undefined);
      return frame;
    }),
  );
}

/** Opens the app on that phone. Gives its frame. */
export async function openApp(phone: Frame): Promise<Frame> {
  await phone.evaluate(() => window.phone.app.open());
  const app = await (await phone.waitForSelector('iframe.app')).contentFrame();
  if (!app) throw new Error('The app did not open.');
  return app;
}

/** The panel that covers the app while its user waits. */
const WORK = '//*[@role="alert"]//*[@role="progressbar"]';

/**
 * As a screen reader does it: of quick taps on one place only the first counts. Like a finger it has to wait for work to
 * end, which the app still shows when others have heard of it.
 */
export const tap = (target: Locator): Promise<void> =>
  target.locator(`xpath=self::*[not(${WORK})]`).dispatchEvent('click');

/** Nothing lies over it at this moment. */
export const isFree = (target: Locator): Promise<boolean> =>
  target.evaluate((control) => {
    const { x, y, width, height } = control.getBoundingClientRect();
    return control.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

export function press(place: Frame | Locator, name: string): Promise<void> {
  const options = { name, exact: true };
  return tap(place.getByRole('button', options).or(place.getByRole('menuitem', options)));
}

/** Turns all clocks to the phone's next ring, as soon as it holds one: a closed app may just be setting it. */
export async function turnToRing(phone: Frame): Promise<void> {
  const ring = await phone.waitForFunction(() => {
    const { alarms, iphone } = window.phone;
    const next = Math.min(iphone.planned.next(), ...alarms.rings.all().map(({ ring: { fireDate } }) => fireDate));
    return next < Infinity && next;
  });
  await phone.evaluate((time) => window.phone.clock.turnTo(Number(time)), await ring.jsonValue());
}

/** This person's app has told the backend where pushes reach it. */
export const hasPushToken = ({ database }: Pick<House, 'database'>, name: string): boolean =>
  database.read(['userInfos', `user-${name}`, 'deviceInfo', 'updatedAt'], 'backend') !== null;

/** The row or card of an alarm. */
export const alarmIn = (app: Frame, name: string): Locator => app.getByRole('link', { name });

/** Draws a row to the left. `halfway`: with the finger on it. */
export async function slide(row: Locator, by: number, halfway?: () => Promise<void>): Promise<void> {
  const { x, y, width, height } = (await row.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const { mouse } = row.page();
  const [from, middle] = [x + width - 10, y + height / 2];
  await mouse.move(from, middle);
  // In one go: a finger that rests, be it for a busy machine, opens the row's menu.
  await Promise.all([mouse.down(), mouse.move(from - by / 2, middle, { steps: 3 })]);
  await halfway?.();
  await mouse.move(from - by, middle, { steps: 3 });
  await mouse.up();
}

/** From the menu that a long press on the alarm opens. */
export async function choose(app: Frame, name: string, entry: string): Promise<void> {
  await alarmIn(app, name).click({ delay: 700, position: { x: 40, y: 20 } });
  await press(app, entry);
}

export async function deleteAlarm(app: Frame, name: string): Promise<void> {
  await choose(app, name, 'Delete Alarm');
  await press(app, 'Yes');
}

/** Once the switch shows the other state: screens draw a little later than alarms change. */
export async function turnSwitch(app: Frame, name: string, isOn: boolean): Promise<void> {
  await tap(app.getByRole('switch', { name, checked: !isOn }));
}

/** What no phone rings without. */
export const allowRinging = (phone: Frame): Promise<void> =>
  phone.evaluate(() => window.phone.set({ permissions: { POST_NOTIFICATIONS: 'granted', EXACT_ALARMS: 'granted' } }));
