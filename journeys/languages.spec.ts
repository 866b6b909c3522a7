/** The app in other languages. One is made up: each of its texts is the English one with a mark. */
import { expect, type Frame, type Page } from '@playwright/test';
import { en, type TextKey } from '../src/i18n/en.ts';
import { languages } from '../src/i18n/languages.ts';
import type { TextTable } from '../src/i18n/TextTable.ts';
import { openAnnas } from './friends.ts';
import { makeMedicine } from './forms.ts';
import { alarmIn, hasPushToken, openApp, openPhones, press, tap, test, turnToRing } from './house.ts';

const MARK = '※';

const marked: TextTable = JSON.parse(JSON.stringify(en), (_, text) => (typeof text === 'string' ? MARK + text : text));

/** Whoever does not wait for the texts speaks English by then. */
const LATE = 1500;

/** In place of Korean. */
async function makeUp(page: Page): Promise<void> {
  const table = JSON.stringify(marked);
  await page.route('**/src/i18n/ko.ts', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: `export const ko = ${table};` }),
  );
  await page.route('**/web/ko-*.js', async (route) => {
    const response = await route.fetch({
      url: route
        .request()
        .url()
        .replace(/[^/]*\.localhost/, 'localhost'),
    });
    await page.waitForTimeout(LATE);
    const body = (await response.text()).replace(/("ko",\{.*?return )\w+/, (_, start: string) => start + table);
    await route.fulfill({ response, body });
  });
}

/** Words without a mark, but for those of people. */
const findForeign = (app: Frame): Promise<string[]> =>
  app.evaluate((mark) => {
    const found = [...document.querySelectorAll('body *')].flatMap((element) => {
      if (!element.checkVisibility({ visibilityProperty: true })) return [];
      const texts = [...element.childNodes].flatMap((node) =>
        node.nodeType === Node.TEXT_NODE ? [node.nodeValue] : [],
      );
      return [...texts, element.getAttribute('aria-label'), element.getAttribute('placeholder')];
    });
    const isForeign = (text: string | null): text is string => /[A-Za-z]{2}/.test(text ?? '') && !text?.includes(mark);
    return [...new Set(found.filter(isForeign))];
  }, MARK);

/** Names that people gave, or that were stored when the phone spoke another language. */
const OWN = [
  'Quorel',
  'Medicine',
  'Anna Berg',
  'Ben Okoro',
  'Cleo Martin',
  'BO',
  'CM',
  'AB',
  'Birthdays',
  'Home',
  'Work',
];

test('all that people read on the main screens comes from the tables', async ({ page, newHouse }) => {
  await makeUp(page);
  const [anna] = await openPhones(page, newHouse, 'anna');
  await anna.evaluate(() => localStorage.setItem('taskListIntroShown', 'true'));
  await makeMedicine(await openAnnas(anna, newHouse));
  await anna.evaluate(() => window.phone.set({ language: 'ko' }));
  const app = await openAnnas(anna, newHouse);
  await expect(app.locator('html')).toHaveAttribute('lang', 'ko');
  const loaded = await app.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  const ofLanguages = new RegExp(`/(${Object.keys(languages).join('|')})-[^/]*$`);
  expect(loaded.filter((file) => ofLanguages.test(file))).toHaveLength(1);

  const find = (key: TextKey) => {
    const text = String(marked[key]);
    const named = app.getByText(text, { exact: true }).or(app.getByLabel(text, { exact: true }));
    return named.filter({ visible: true }).last();
  };
  /** What is tapped, and what the page says that it opens. */
  const pages: [tapped: TextKey | 'Medicine' | 'back', shown: TextKey][] = [
    ['alarms', 'nextFiveAlarms'],
    ['Medicine', 'participants'],
    ['back', 'nextFiveAlarms'],
    ['checklists', 'addTasksToDefaultChecklist'],
    ['contacts', 'yourGroups'],
    ['yourGroups', 'groups'],
    ['back', 'yourGroups'],
    ['notificationsTab', 'systemNotifications'],
    ['systemNotifications', 'later'],
    ['back', 'systemNotifications'],
    ['settings', 'advancedSettings'],
    ['soundAndVibration', 'dontShowAgain'],
    ['ok', 'ringtoneDuration'],
    ['back', 'advancedSettings'],
    ['advancedSettings', 'whenEarphoneIsConnected'],
    ['notificationSettings', 'groupNotifications'],
    ['back', 'whenEarphoneIsConnected'],
    ['back', 'advancedSettings'],
    ['about', 'faq'],
    ['alarmDidntRingHelp', 'getMoreHelpText'],
    ['back', 'faq'],
    ['back', 'advancedSettings'],
    ['alarms', 'nextFiveAlarms'],
    ['newAlarm', 'quickAlarm'],
    ['newAlarm', 'myself'],
    ['myself', 'backups'],
  ];
  const seen: string[] = [];
  for (const [tapped, shown] of pages) {
    if (tapped === 'back') await anna.evaluate(() => window.phone.back());
    else await tap(tapped === 'Medicine' ? alarmIn(app, tapped) : find(tapped));
    await expect(find(shown)).toBeVisible();
    seen.push(...(await findForeign(app)));
  }
  expect([...new Set(seen)].filter((text) => !OWN.includes(text))).toEqual([]);

  await anna.evaluate(() => window.phone.app.close());
  await turnToRing(anna);
  const answer = anna.locator('#alarm button.done');
  await expect(answer).toHaveText(`${MARK}Done`);
  await anna.evaluate(() => window.phone.set({ language: 'en' }));
  await expect(answer).toHaveText('Done');
});

test('an invitation can be answered after the phone has changed its language', async ({ page, newHouse }) => {
  await makeUp(page);
  const [anna, ben] = await openPhones(page, newHouse, 'anna', 'ben');
  await openApp(ben);
  await expect.poll(() => hasPushToken(newHouse, 'ben')).toBe(true);
  await ben.evaluate(() => {
    window.phone.app.close();
    window.phone.set({ language: 'ko' });
  });
  await makeMedicine(await openAnnas(anna, newHouse), ['Ben Okoro']);
  const notices = ben.locator('#notices');
  await expect(notices.getByRole('button', { name: `${MARK}Accept`, exact: true })).toBeAttached();
  const alert = () => ben.evaluate(() => window.phone.alarms.rings.all()[0]?.ring.shortAlarmAlert);
  await expect.poll(alert).toContain(MARK);

  await ben.evaluate(() => window.phone.set({ language: 'en' }));
  await press(notices, 'Accept');
  const readAnswers = () => JSON.stringify(newHouse.database.read(['alarms'], 'backend'));
  await expect.poll(readAnswers).toContain('"responseStatus":"Accept"');
});
