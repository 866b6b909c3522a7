// oxlint-disable-next-line import/default -- The package is CommonJS: Node finds its exports on the default only.
import rrule, { type Options } from 'rrule';
import { MSEC_IN_DAY, MSEC_IN_MINUTE } from '../core/constants/alarm.ts';
import { findPrevAndNextDates } from './repeat/engine.ts';

/*
 * Looks up the occurrences around a time, each time another one, beside the package "rrule" on the same rules. That
 * one works in UTC only here: with zones it is slower still.
 */

const { RRule } = rrule;

const TIMEZONE = 'America/New_York';
const NOW = Date.UTC(2026, 11, 22);

type Rule = { date: number; repeatType: string; repeat: string; other: Partial<Options> };

function yearsAgo(years: number): number {
  return Date.UTC(2026 - years, 0, 1, 12);
}

/** Microseconds for each call. */
function measure(rounds: number, lookUp: (round: number) => unknown): number {
  const start = performance.now();
  for (let round = 0; round < rounds; round += 1) {
    lookUp(round);
  }
  return ((performance.now() - start) * 1000) / rounds;
}

function report(name: string, ours: number, theirs: number, note = ''): void {
  const numbers = [ours, theirs].map((time) => `${time.toFixed(1).padStart(12)} µs`);
  console.log(`${name.padEnd(40)}${numbers.join('')} ${note}`);
}

type Case = {
  name: string;
  rule: Rule;
  /** Times asked of the other package, and a latest time where the whole span would take it minutes. */
  othersRounds: number;
  othersLatest?: number;
  note?: string;
};

const cases: Case[] = [
  {
    name: 'every minute for 10 years',
    rule: { date: yearsAgo(10), repeatType: 'everyMHoursNMinutes', repeat: '0:1', other: { freq: RRule.MINUTELY } },
    othersRounds: 3,
    othersLatest: yearsAgo(10) + 10 * MSEC_IN_DAY,
    note: '(asked in its first ten days; it slows down with each)',
  },
  {
    name: 'weekly for 20 years',
    rule: {
      date: yearsAgo(20),
      repeatType: 'daysOfWeek',
      repeat: 'every_mon,every_thu',
      other: { freq: RRule.WEEKLY, byweekday: [RRule.MO, RRule.TH] },
    },
    othersRounds: 20,
  },
  {
    name: 'last Friday of every month for 20 years',
    rule: {
      date: Date.UTC(2006, 0, 27, 12),
      repeatType: 'months',
      repeat: 'lastDayOfWeekInMonth:friday',
      other: { freq: RRule.MONTHLY, byweekday: [RRule.FR.nth(-1)] },
    },
    othersRounds: 50,
  },
];

function createOther({ date, other }: Rule) {
  return new RRule({ ...other, dtstart: new Date(date) }, true);
}

function lookUpOurs({ date, repeatType, repeat }: Rule, time: number): unknown {
  return findPrevAndNextDates(time, date, 0, repeatType, repeat, TIMEZONE);
}

/** Young and old alarms of the usual kinds. */
function createMixedRules(): Rule[] {
  const kinds: Omit<Rule, 'date'>[] = [
    { repeatType: 'days', repeat: '1', other: { freq: RRule.DAILY } },
    { repeatType: 'weeks', repeat: '2', other: { freq: RRule.WEEKLY, interval: 2 } },
    { repeatType: 'daysOfWeek', repeat: 'every_tue', other: { freq: RRule.WEEKLY, byweekday: [RRule.TU] } },
    { repeatType: 'monthly', repeat: '', other: { freq: RRule.MONTHLY } },
    { repeatType: 'yearly', repeat: '', other: { freq: RRule.YEARLY } },
  ];
  return Array.from({ length: 100 }, (_, age) =>
    kinds.map((kind) => ({ ...kind, date: NOW - age * 11 * MSEC_IN_DAY - 30 * MSEC_IN_MINUTE })),
  ).flat();
}

export function bench(): void {
  console.log(`${'One lookup'.padEnd(40)}${'Quorel'.padStart(15)}${'rrule'.padStart(15)}`);
  for (const { name, rule, othersRounds, othersLatest = NOW, note } of cases) {
    const ours = measure(20_000, (round) => lookUpOurs(rule, NOW - ((round * 7919) % 500_000) * MSEC_IN_MINUTE));
    const other = createOther(rule);
    const theirs = measure(othersRounds, (round) => {
      const time = new Date(othersLatest - round * MSEC_IN_DAY);
      return [other.before(time, true), other.after(time)];
    });
    report(name, ours, theirs, note);
  }

  const rules = createMixedRules();
  const others = rules.map(createOther);
  const ours = measure(100, (round) => rules.map((rule) => lookUpOurs(rule, NOW + round * MSEC_IN_MINUTE)));
  const theirs = measure(3, (round) => others.map((other) => other.after(new Date(NOW + round * MSEC_IN_MINUTE))));
  report('next ring of one of 500 mixed alarms', ours / rules.length, theirs / rules.length);
}
