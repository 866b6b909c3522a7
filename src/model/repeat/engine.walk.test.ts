/*
 * Tests `getPrevAndNextDatesForAnAlarmWrtDateCore` on generated alarms. In each round a maker
 * draws a rule, `walk` lists its occurrences from a drawn start, and 40 times are looked up both
 * in that list and through the engine. One seeded dice feeds the draws one after another, so a
 * failure comes back in the next run, while an added or reordered draw shifts the cases after it.
 */
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import { RepeatAllDays } from '../../core/constants/alarm.ts';
import { getPrevAndNextDatesForAnAlarmWrtDateCore } from './engine.ts';

/*
 * The engine finds the occurrences around a time directly. Here a plain walk goes through every day since the alarm's
 * date instead, on random rules, zones and times, and must come to the same.
 */

const MINUTE = 60_000;
/**
 * Long enough for a yearly rule to come round twice. A question whose next occurrence lies past
 * this range has no answer in the list and is skipped.
 */
const DAYS_WALKED = 800;

/**
 * `repeatType` and `repeat` go to the engine, `rings` and `window` only to the walk, so each maker
 * states its rule twice in independent forms.
 */
type Rule = {
  repeatType: string;
  repeat: string;
  rings: (day: Temporal.PlainDate, first: Temporal.PlainDate) => boolean;
  window?: { start: Temporal.PlainTime; end: Temporal.PlainTime; interval: number };
};

/** Small, fast and the same in every run. */
function createDice(seed: number): (sides: number) => number {
  let state = seed;
  return (sides) => {
    // `Math.imul` can give a negative number. `>>> 0` brings the state into 0 to 2^32 - 1, so the
    // result lies between 0 and `sides - 1`.
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return Math.floor((state / 2 ** 32) * sides);
  };
}

type Dice = ReturnType<typeof createDice>;

/**
 * Counts calendar months and ignores the day: from 31 December 2024 to 1 February 2025 it is 12 +
 * 2 - 12 = 2.
 */
function monthsBetween(first: Temporal.PlainDate, day: Temporal.PlainDate): number {
  return (day.year - first.year) * 12 + day.month - first.month;
}

/**
 * In a month of 31 days this holds from the 25th, as 25 + 7 = 32, but 24 + 7 = 31 is not enough.
 */
const isInLastWeek = (day: Temporal.PlainDate) => day.day + 7 > day.daysInMonth;

const makers: ((dice: Dice) => Rule)[] = [
  (dice) => {
    const { keys, lists } = pickDays(dice);
    return { repeatType: 'daysOfWeek', repeat: keys, rings: lists };
  },
  (dice) => {
    const { keys, lists } = pickDays(dice);
    const isOdd = dice(2) === 1;
    const repeat = `${isOdd ? 'odd' : 'even'}NumberedDays:${keys}`;
    return { repeatType: 'days', repeat, rings: (day) => lists(day) && day.day % 2 === Number(isOdd) };
  },
  (dice) => {
    const n = 1 + dice(9);
    return { repeatType: 'days', repeat: `${n}`, rings: (day, first) => first.until(day).days % n === 0 };
  },
  (dice) => {
    const n = 1 + dice(9);
    return { repeatType: 'weeks', repeat: `${n}`, rings: (day, first) => first.until(day).days % (n * 7) === 0 };
  },
  (dice) => {
    const n = 1 + dice(9);
    // A start on the 31st leaves out shorter months instead of moving to their last day.
    const rings = (day: Temporal.PlainDate, first: Temporal.PlainDate) =>
      day.day === first.day && monthsBetween(first, day) % n === 0;
    return { repeatType: 'months', repeat: `${n}`, rings };
  },
  () => {
    const rings = (day: Temporal.PlainDate, first: Temporal.PlainDate) =>
      day.day === first.day && day.month === first.month;
    return { repeatType: 'yearly', repeat: '', rings };
  },
  () => ({ repeatType: 'months', repeat: 'lastDayOfMonth', rings: (day) => day.day === day.daysInMonth }),
  (dice) => {
    const n = 1 + dice(5);
    // The alarm's own date rings even if it is not the nth such weekday; after it, the rest of its
    // month stays silent. Days 8 to 14 give `Math.ceil(day / 7)` = 2.
    const rings = (day: Temporal.PlainDate, first: Temporal.PlainDate) =>
      day.equals(first) ||
      (day.dayOfWeek === first.dayOfWeek && Math.ceil(day.day / 7) === n && monthsBetween(first, day) > 0);
    return { repeatType: 'months', repeat: `dayOfWeekInMonth:${n}:any`, rings };
  },
  () => {
    const rings = (day: Temporal.PlainDate, first: Temporal.PlainDate) =>
      day.equals(first) || (day.dayOfWeek === first.dayOfWeek && isInLastWeek(day) && monthsBetween(first, day) > 0);
    return { repeatType: 'months', repeat: 'lastDayOfWeekInMonth:any', rings };
  },
  (dice) => {
    const { keys, lists } = pickDays(dice);
    const start = new Temporal.PlainTime(dice(12), dice(60));
    // The latest possible end is 11:59 plus 659 minutes, 22:58, so a window does not run over
    // midnight.
    const end = start.add({ minutes: dice(11 * 60) });
    const interval = 15 + dice(300);
    const repeat = [start.hour, start.minute, end.hour, end.minute, interval, keys].join(':');
    return { repeatType: 'hoursAndMinutes', repeat, rings: lists, window: { start, end, interval } };
  },
];

function pickDays(dice: Dice): { keys: string; lists: (day: Temporal.PlainDate) => boolean } {
  // Equal throws merge, which leaves one to three weekdays and never an empty list.
  const weekdays = new Set([dice(7), dice(7), dice(7)]);
  const keys = RepeatAllDays.filter((_, weekday) => weekdays.has(weekday)).join(',');
  // Temporal counts Monday as 1 and Sunday as 7; the remainder turns Sunday into 0, its index in
  // `RepeatAllDays`.
  return { keys, lists: (day) => weekdays.has(day.dayOfWeek % 7) };
}

function walk(start: Temporal.ZonedDateTime, { rings, window }: Rule): number[] {
  const first = start.toPlainDate();
  const occurrences: number[] = [];
  for (let day = first; first.until(day).days < DAYS_WALKED; day = day.add({ days: 1 })) {
    if (!rings(day, first)) {
      continue;
    }
    // The first day starts at the alarm's own time, which may lie outside the window; later days
    // start with the window.
    const plainTime = window && !day.equals(first) ? window.start : start.toPlainTime();
    // A local time skipped by a clock change moves later by the gap, and one that occurs twice
    // takes its earlier instant. These are Temporal's defaults.
    let ring = day.equals(first) ? start : day.toZonedDateTime({ timeZone: start.timeZoneId, plainTime });
    occurrences.push(ring.epochMilliseconds);
    while (window) {
      // Adding minutes to a zoned time counts elapsed time, so rings keep their distance across a
      // clock change.
      ring = ring.add({ minutes: window.interval });
      const isOver = Temporal.PlainTime.compare(ring.toPlainTime().with({ second: 0 }), window.end) > 0;
      // The time alone is not enough: 23:50 plus 30 minutes is 00:20, which would pass as before
      // the end although it belongs to the next day.
      if (isOver || !ring.toPlainDate().equals(day)) {
        break;
      }
      occurrences.push(ring.epochMilliseconds);
    }
  }
  return occurrences;
}

/**
 * The mix matters: Lord Howe shifts its clocks by half an hour, Kolkata has a half-hour offset and
 * no shifts, and Casablanca changes around Ramadan.
 */
const zones = ['UTC', 'America/New_York', 'Europe/Berlin', 'Asia/Kolkata', 'Australia/Lord_Howe', 'Africa/Casablanca'];

test('the direct computation and a plain walk agree', () => {
  const dice = createDice(20_261_222);
  for (let round = 0; round < 80; round += 1) {
    // Taking the makers in turn gives each kind of rule eight of the 80 rounds.
    const rule = makers[round % makers.length]!(dice);
    const zone = zones[dice(zones.length)]!;
    const start = Temporal.Instant.fromEpochMilliseconds(1.7e12 - (1.7e12 % MINUTE) + dice(1e6) * MINUTE);
    const zonedStart = start.toZonedDateTimeISO(zone);
    const occurrences = walk(zonedStart, rule);

    for (let question = 0; question < 40; question += 1) {
      // Half of the times lie at an occurrence or a minute beside it, where mistakes would be.
      const near = (occurrences[dice(occurrences.length)] ?? 0) + (dice(3) - 1) * MINUTE;
      // Reaches from a day before the start, where no previous occurrence exists, to just under
      // 799 days after it.
      const anywhere = start.epochMilliseconds + (dice(DAYS_WALKED * 1440) - 1440) * MINUTE;
      const time = question % 2 ? near : anywhere;
      // An occurrence at exactly `time` counts as the previous one, so the next must be strictly
      // later.
      const prevDate = occurrences.findLast((occurrence) => occurrence <= time);
      const nextDate = occurrences.find((occurrence) => occurrence > time);
      if (nextDate === undefined) {
        continue; // beyond the walk
      }
      const { repeatType, repeat } = rule;
      const found = getPrevAndNextDatesForAnAlarmWrtDateCore(
        time / MINUTE,
        start.epochMilliseconds,
        0,
        repeatType,
        repeat,
        zone,
      );
      const context = `${repeatType} "${repeat}" from ${zonedStart.toString()} at ${new Date(time).toISOString()}`;
      // `toEqual` treats a missing key like an undefined one, so the engine may leave out
      // `prevDate` before the first occurrence.
      expect(found, context).toEqual({ prevDate, nextDate });
    }
  }
});
