/** Anna, Ben and Cleo, and what their phones ring. All times are those of the clocks in Berlin. */
import { expect, type Frame, type Page } from '@playwright/test';
import { MSEC_IN_DAY, MSEC_IN_MINUTE } from '../src/core/constants/alarm.ts';
import { formatDate } from '../src/model/time/texts.ts';
import { getInstant, getWallTime } from '../src/model/time/zones.ts';
import { hasPushToken, openApp, openPhones, press, type House } from './house.ts';

export const BERLIN = 'Europe/Berlin';

const names = ['anna', 'ben', 'cleo'] as const;
const dayOf = (time: number) => Math.floor(getWallTime(time, BERLIN) / MSEC_IN_DAY);

type Ring = { alarmId: string; at: number };
/** By phone: "08:00 Medicine" rings today, "+1 08:00 Medicine" tomorrow. */
type Rings = Record<string, string[]>;

const readHeld = (phone: Frame) =>
  phone.evaluate(() =>
    window.phone.alarms.rings.all().map(({ ring }) => ({ alarmId: ring.alarmId, at: ring.fireDate })),
  );
const takeRung = (phone: Frame) => phone.evaluate(() => window.phone.alarms.rung.splice(0));

/** Gives what opens the apps again that were in front. */
async function layDown(phones: Frame[]): Promise<() => Promise<unknown>> {
  const isInFront = (phone: Frame) => phone.evaluate(() => window.phone.app.state() === 'open');
  const open = await Promise.all(phones.map(isInFront));
  const used = phones.filter((_, index) => open[index]);
  await Promise.all(used.map((phone) => phone.evaluate(() => window.phone.app.home())));
  return () => Promise.all(used.map((phone) => phone.evaluate(() => window.phone.app.open())));
}

/** Opens Anna's app, and waits until it knows who she is. */
export async function openAnnas(phone: Frame, { database }: House): Promise<Frame> {
  const app = await openApp(phone);
  const readTimezone = () => database.read(['userInfos', 'user-anna', 'timezone'], 'backend');
  await expect.poll(readTimezone).toBeTruthy();
  return app;
}

/** Opens their apps. Alarms that nobody answers ring once, and Anna's may be pinned to a time zone. */
export async function openFriends(page: Page, house: House) {
  const settings = names.map((name) => [`user-${name}/autoSnooze`, false]);
  const all = { ...Object.fromEntries(settings), 'user-anna/specifyTimezoneForAlarm': true };
  house.database.write(['userSettings'], all, 'backend');
  const [anna, ben, cleo] = await openPhones(page, house, ...names);
  const phones: Record<string, Frame> = { anna, ben, cleo };

  const now = () => anna.evaluate(() => window.phone.clock.now());
  const describe = (rings: Ring[], today: number): string[] =>
    rings
      .map(({ alarmId, at }) => {
        const name = house.database.read(['alarms', alarmId, 'name'], 'backend');
        return { text: `${formatDate('HH:mm', at, BERLIN)} ${name}`, days: dayOf(at) - today };
      })
      .toSorted((one, other) => one.days - other.days || one.text.localeCompare(other.text))
      .map(({ text, days }) => `${days ? `+${days} ` : ''}${text}`);
  const ask = async (which: string[], read: (phone: Frame) => Promise<Ring[]>, time: number): Promise<Rings> => {
    const ofPhone = async (name: string) => {
      const phone = phones[name];
      return [name, phone ? describe(await read(phone), dayOf(time)) : []];
    };
    return Object.fromEntries(await Promise.all(which.map(ofPhone)));
  };
  const turnTo = (time: number) => anna.evaluate((to) => window.phone.clock.turnTo(to), time);

  await Promise.all([anna, ben, cleo].map((phone) => travel(phone, BERLIN)));
  const [app] = (await Promise.all([anna, ben, cleo].map(openApp))) as [Frame];
  for (const name of ['More', 'Switch to List View']) await press(app, name);
  await expect.poll(() => names.every((name) => hasPushToken(house, name)), { intervals: [50] }).toBe(true);

  return {
    anna,
    ben,
    cleo,
    app,
    /** More phones may join. */
    phones,
    now,
    turnTo,
    /** What these phones hold to ring next, whether or not their apps run. */
    expectHeld: (expected: Rings): Promise<void> =>
      expect.poll(async () => ask(Object.keys(expected), readHeld, await now()), { intervals: [50] }).toEqual(expected),
    /**
     * Turns all clocks to the next time when they show that. Meanwhile nobody has an app in front, so that alarms ring
     * on the phones' own screens. These phones, and no others, have rung since the last turn.
     */
    async turnToNext(clockTime: string, expected: Rings = {}): Promise<void> {
      const [hours = 0, minutes = 0] = clockTime.split(':').map(Number);
      const before = await now();
      const wall = dayOf(before) * MSEC_IN_DAY + (hours * 60 + minutes) * MSEC_IN_MINUTE;
      const today = getInstant(wall, BERLIN);
      const reopen = await layDown(Object.values(phones));
      await turnTo(today > before ? today : getInstant(wall + MSEC_IN_DAY, BERLIN));
      await reopen();
      const rung = await ask(Object.keys(phones), takeRung, before);
      expect(Object.fromEntries(Object.entries(rung).filter(([, rings]) => rings.length > 0))).toEqual(expected);
    },
  };
}

export const travel = (phone: Frame, timezone: string): Promise<void> =>
  phone.evaluate((zone) => window.phone.set({ timezone: zone }), timezone);
