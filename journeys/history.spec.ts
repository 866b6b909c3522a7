import { expect, type Frame } from '@playwright/test';
import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../src/core/constants/alarm.ts';
import { getOccurrenceTimeString } from '../src/model/alarm/occurrenceKey.ts';
import { createAlarmObject } from '../src/model/alarm/storedForm.ts';
import { createTestAlarm, createTestParticipant } from '../src/model/testing/alarms.ts';
import { formatDate } from '../src/model/time/texts.ts';
import { travel } from './friends.ts';
import { alarmIn, openApp, openPhones, press, test, type House } from './house.ts';

const DAYS = 66;
/** No clock is changed there. */
const ZONE = 'Asia/Tokyo';

const today = Math.floor(Date.now() / MSEC_IN_MINUTE) * MSEC_IN_MINUTE - MSEC_IN_HOUR;
const daysAgo = (days: number): number => today - days * MSEC_IN_DAY;
const nameDay = (days: number): string => formatDate('D MMM', daysAgo(days), ZONE);

/** Anna's, since 66 days ago; today's ring is an hour old. Ben takes part. */
function addMedicine({ database }: House): void {
  const date = daysAgo(DAYS);
  const alarm = createTestAlarm({
    ...{ id: '-medicine', date, firstAlarmDate: date, historyStartDate: date - 1 },
    ...{ creator: 'user-anna', creatorTimezone: ZONE, timezoneSetting: 'explicit' },
    backupContacts: [createTestParticipant('user-ben', { order: 1, responseStatus: 'Accept' })],
  });
  const answer = (days: number, response: string) => [
    `alarmActions/-medicine/alarmAcknowledgements/${getOccurrenceTimeString(daysAgo(days), 0, ZONE)}/user-anna/-k`,
    { timestamp: daysAgo(days) + MSEC_IN_MINUTE, response },
  ];
  const entries = Object.fromEntries([
    ['alarms/-medicine', createAlarmObject(alarm)],
    ['userInfos/user-anna/alarms/-medicine', date],
    ['userInfos/user-ben/backupForAlarms/-medicine', date],
    answer(3, 'Done'),
    answer(40, 'Skip'),
  ]);
  database.write([], JSON.parse(JSON.stringify(entries)), 'backend');
}

async function openHistory(phone: Frame): Promise<Frame> {
  await travel(phone, ZONE);
  const app = await openApp(phone);
  await alarmIn(app, 'Medicine').first().click();
  await press(app, 'More');
  await press(app, 'View Alarm History');
  return app;
}

const rowOf = (app: Frame, days: number) => app.getByRole('button', { name: new RegExp(`^${nameDay(days)}, `) });

/** Scrolls through all rows, which are drawn as they come in sight. */
const readDays = (app: Frame): Promise<string[]> =>
  app.evaluate(async () => {
    const readRows = () =>
      [...document.querySelectorAll('[role=button]')].flatMap(
        ({ ariaLabel }) => /^\d+ \w+(?=, )/.exec(ariaLabel ?? '') ?? [],
      );
    const row = [...document.querySelectorAll('[role=button]')].find(({ ariaLabel }) =>
      /^\d+ \w+, /.test(ariaLabel ?? ''),
    );
    let list = row?.parentElement;
    while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    const days = new Set<string>();
    for (let still = 0; list && still < 30; still += 1) {
      const shown = readRows();
      if (new Set(shown).size < shown.length) throw new Error(`A day stands there twice: ${shown.join()}`);
      if (shown.some((day) => !days.has(day))) still = 0;
      shown.forEach((day) => days.add(day));
      list.scrollTop += 200;
      await new Promise((done) => setTimeout(done, 50));
    }
    return [...days];
  });

test('an alarm keeps its past, page by page, until its creator deletes it', async ({ page, newHouse }) => {
  addMedicine(newHouse);
  const [anna, ben] = await openPhones(page, newHouse, 'anna', 'ben');
  const app = await openHistory(anna);
  await expect(app.getByText('Repeats every day\n29 missed out of last 30')).toBeVisible();
  await expect(rowOf(app, 0)).toHaveCount(0);
  const days = Array.from({ length: DAYS }, (_, index) => nameDay(index + 1));
  expect(await readDays(app)).toEqual(days.slice(0, 30));
  await press(app, 'View more');
  await press(app, 'View more');
  await expect(app.getByText("Don't see complete history?")).toBeVisible();
  await expect(app.getByText(/^Skipped at/)).toBeVisible();
  expect(await readDays(app)).toEqual(days);

  await rowOf(app, 66).click();
  await press(app, 'Mark Alarm as Done');
  await expect(app.getByText(/^Marked done at .* on /)).toBeVisible();

  const bens = await openHistory(ben);
  await expect(bens.getByText(/^Marked done by Anna Berg at/)).toBeVisible();

  await press(app, 'Delete Alarm History');
  await press(app, 'Continue');
  await press(app, 'More');
  await press(app, 'View Alarm History');
  await expect(app.getByText('No alarm history yet')).toBeVisible();
});
