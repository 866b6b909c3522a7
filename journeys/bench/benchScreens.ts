/** Times of the production build in a real browser, served by a backend of its own. */
import { chromium as browsers, type Frame, type Page } from '@playwright/test';
import { execSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { startHouse } from '../../backend/start.ts';
import type {} from '../../phone/phone.ts'; // `window.phone`
import { chromium, needChromium } from '../../scripts/browser.ts';
import { benchAnswers } from './benchAnswer.ts';
import { benchCalendar } from './benchCalendar.ts';
import { benchLongChat, benchMessages } from './benchChat.ts';
import { benchEditor } from './benchEditor.ts';
import { benchHistory } from './benchHistory.ts';
import { addAlarms, benchList } from './benchList.ts';
import { benchNotes } from './benchNotes.ts';
import { benchContacts, benchInvitations, fillPhoneBook, type Times } from './benchPeople.ts';
import { addContacts, benchPicker } from './benchPicker.ts';
import { measureRing } from './benchRinging.ts';
import { benchRingtones } from './benchRingtones.ts';
import { benchTicks } from './benchTasks.ts';
import { benchTimezones, offerTimezones } from './benchTimezones.ts';

const ROUNDS = 5;
/** In milliseconds: other programs may keep the machine busy, which makes the times worse but ends no bench. */
const PATIENCE = 300_000;

const median = (times: number[]): number => times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] ?? NaN;

const report = (name: string, value: string): void => console.log(`${name.padEnd(52)}${value.padStart(10)}`);

async function openApp(page: Page, usable: string): Promise<{ app: Frame; time: number }> {
  const began = performance.now();
  await page.evaluate(() => window.phone.app.open());
  const app = await (await page.waitForSelector('iframe.app')).contentFrame();
  if (!app) throw new Error('The app did not open.');
  await app.waitForSelector(usable);
  return { app, time: performance.now() - began };
}

/**
 * From the tap on the app's icon to a screen that can be used, with all files already in the browser's cache. The languages
 * take turns: other programs slow them down alike.
 */
async function measureStart<Languages extends string[]>(page: Page, usable: string, ...languages: Languages) {
  const times = languages.map((): number[] => []);
  for (let round = 0; round <= ROUNDS; round += 1) {
    for (const [index, language] of languages.entries()) {
      await page.evaluate((chosen) => window.phone.set({ language: chosen }), language);
      const { time } = await openApp(page, usable);
      if (round > 0) times[index]?.push(time); // the first fills the cache
      await page.evaluate(() => window.phone.app.close());
    }
  }
  return times.map(median) as { [Index in keyof Languages]: number };
}

const measureDownload = (app: Frame): Promise<number> =>
  app.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .reduce((sum, entry) => sum + (entry instanceof PerformanceResourceTiming ? entry.decodedBodySize : 0), 0),
  );

/** From the tap on a tab that was never open to the frame that shows it. */
const measureTabs = (app: Frame): Promise<number[]> =>
  app.evaluate(async () => {
    const nextFrame = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
    const times: number[] = [];
    for (const tab of [...document.querySelectorAll<HTMLElement>('[role=tab]')].slice(1)) {
      const began = performance.now();
      tab.click();
      await nextFrame();
      times.push(performance.now() - began);
    }
    return times;
  });

export async function bench(): Promise<void> {
  needChromium();
  execSync('expo export -p web --output-dir dist/web && node scripts/compress.ts dist/web', { stdio: 'pipe' });
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-'));
  const house = await startHouse({ folder, port: 0, build: 'dist/web', scenario: 'friends' });
  const browser = await browsers.launch({ executablePath: chromium(), args: ['--disable-gpu'] });
  const openPhone = async (name: string): Promise<Page> => {
    const page = await browser.newPage({ viewport: { width: 460, height: 900 } });
    page.setDefaultTimeout(PATIENCE);
    await page.goto(`http://${name}.quorel.localhost:${house.port}`);
    await page.waitForFunction(() => window.phone !== undefined);
    return page;
  };

  offerTimezones(house); // read when the app opens
  const known = await openPhone('anna');
  const [japanese, english] = await measureStart(known, '[role=tab]', 'ja-JP', 'en-US');
  report('first usable screen, signed in', `${english.toFixed(0)} ms`);
  report('the same in Japanese', `${japanese.toFixed(0)} ms`);
  const newcomer = await openPhone('dora');
  report(
    'first usable screen, new user',
    `${(await measureStart(newcomer, '[role=button]', 'en-US'))[0].toFixed(0)} ms`,
  );
  const { app } = await openApp(known, '[role=tab]');
  report('first download', `${((await measureDownload(app)) / 1_000_000).toFixed(2)} MB`);
  await app.evaluate(() => localStorage.setItem('taskListIntroShown', 'true')); // or it would cover the tabs
  report('from a tap on a tab to its first paint', `${median(await measureTabs(app)).toFixed(0)} ms`);
  report('from the tap on a ringtone to its sound', `${median(await benchRingtones(known, app)).toFixed(0)} ms`);

  report('one tick in a list of 500 tasks', `${median(await benchTicks(app, house)).toFixed(0)} ms`);

  await app.getByRole('tab').first().click();
  const { forms, titleLetters } = await benchEditor(known, app);
  report('from the tap on "Myself" to the painted form', `${median(forms).toFixed(0)} ms`);
  report('one letter typed into the title', `${median(titleLetters).toFixed(0)} ms`);
  report('from the first tap on the notes to a letter in them', `${(await benchNotes(known, app)).toFixed(0)} ms`);

  const zones = await benchTimezones(known, app);
  report('first paint of all time zones', `${median(zones.openings).toFixed(0)} ms`);
  report('one letter typed to find a time zone', `${median(zones.letters).toFixed(0)} ms`);

  const histories = await benchHistory(known, app, house);
  report('first history page of an alarm every five minutes', `${median(histories).toFixed(0)} ms`);

  addAlarms(house);
  await benchList(app, house, report);
  await known.waitForFunction(() => window.phone.alarms.rings.all().length > 900);
  const rings: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) rings.push(await measureRing(known));
  report('from a ring to its painted page, 1000 alarms', `${median(rings).toFixed(0)} ms`);

  const anna = { page: known, app };
  const bens = await openPhone('ben');
  const ben = { page: bens, app: (await openApp(bens, '[role=tab]')).app };
  const answers = await benchAnswers(house, anna, ben, ROUNDS);
  report('from an answer to the changed page on another phone', `${median(answers).toFixed(0)} ms`);

  const messages = await benchMessages(anna, ben);
  report('from "Send" to the painted message', `${median(messages.here).toFixed(0)} ms`);
  report('from "Send" to the painted message on another phone', `${median(messages.there).toFixed(0)} ms`);
  const chat = await benchLongChat(anna, house);
  report('opening a chat with 2000 messages', `${median(chat.openings).toFixed(0)} ms`);
  report('one letter typed into it', `${median(chat.letters).toFixed(0)} ms`);

  report('turning the month of the calendar', `${median(await benchCalendar(app, house)).toFixed(0)} ms`);

  addContacts(house);
  await known.evaluate(() => window.phone.app.close());
  const { openings, letters } = await benchPicker(known, (await openApp(known, '[role=tab]')).app);
  report('first paint of 2000 contacts to choose from', `${median(openings).toFixed(0)} ms`);
  report('one letter typed to find some of them', `${median(letters).toFixed(0)} ms`);

  const lists = { contacts: [] as Times[], invitations: [] as Times[] };
  await fillPhoneBook(known);
  for (let round = 0; round < ROUNDS; round += 1) {
    await known.evaluate(() => window.phone.app.close());
    const opened = await openApp(known, '[role=tab]');
    await opened.app.waitForTimeout(2000); // its 1000 alarms are still coming in
    lists.contacts.push(await benchContacts(opened.app));
    lists.invitations.push(await benchInvitations(opened.app));
  }
  for (const [name, times] of Object.entries(lists)) {
    report(`first paint of all ${name}`, `${median(times.map(({ opening }) => opening)).toFixed(0)} ms`);
    report(`one letter typed to search the ${name}`, `${median(times.flatMap((one) => one.letters)).toFixed(0)} ms`);
  }

  await browser.close();
  await house.close();
  fs.rmSync(folder, { recursive: true });
}
