/**
 * Gives the app the phone's time and time zone, in place of the computer's: its `Date`, `Intl` and `Temporal.Now`,
 * and with them every library. Timers and animations stay real.
 */
import { getInstant, getOffset, getWallTime } from '../../src/model/time/zones.ts';

export type AppWindow = Window & typeof globalThis;

export type PhoneTime = { now(): number; timezone(): string; language(): string };

type DateMethod = (this: Date, ...args: number[]) => number;
type Methods = Record<string, DateMethod>;

const PARTS = ['FullYear', 'Month', 'Date', 'Day', 'Hours', 'Minutes', 'Seconds', 'Milliseconds'];

/** "2026-12-22" alone means UTC; with a time but no zone a text means the phone's own. */
const MEANS_UTC = /^\d{4}(-\d\d){0,2}$/;
const HAS_ZONE = /(Z|GMT|UTC)\b|:.*[+-]\d\d:?\d\d/i;

export function setTime(app: AppWindow, time: PhoneTime): void {
  setDate(app, time);
  setFormats(app, time);
  setTemporal(app, time);
}

function setDate(app: AppWindow, { now, timezone }: PhoneTime): void {
  const RealDate = app.Date;
  /** A date whose UTC fields are what the phone's clock shows. */
  const wallOf = (date: Date): Date => new RealDate(Number.isNaN(+date) ? NaN : getWallTime(+date, timezone()));
  const instantOf = (wall: number): number => (Number.isNaN(wall) ? NaN : getInstant(wall, timezone()));

  const methods = RealDate.prototype as unknown as Methods;
  for (const part of PARTS) {
    const read = methods[`getUTC${part}`];
    const write = methods[`setUTC${part}`];
    methods[`get${part}`] = function () {
      return read?.call(wallOf(this)) ?? NaN;
    };
    if (!write) continue;
    methods[`set${part}`] = function (...values) {
      return this.setTime(instantOf(write.apply(wallOf(this), values)));
    };
  }

  const offsetOf = (date: Date): string => {
    const minutes = getOffset(+date, timezone()) / 60_000;
    const digits = [Math.trunc(Math.abs(minutes) / 60), Math.abs(minutes) % 60].map((part) =>
      String(part).padStart(2, '0'),
    );
    return `GMT${minutes < 0 ? '-' : '+'}${digits.join('')}`;
  };
  const textsOf = (date: Date): { day: string; time: string } => {
    const [weekday, day, month, year, clock] = wallOf(date).toUTCString().split(/,? /);
    return { day: `${weekday} ${month} ${day} ${year}`, time: `${clock} ${offsetOf(date)} (${timezone()})` };
  };
  const unlessInvalid = (write: (date: Date) => string) =>
    function (this: Date): string {
      return Number.isNaN(+this) ? 'Invalid Date' : write(this);
    };
  Object.assign(RealDate.prototype, {
    getTimezoneOffset(this: Date) {
      return Number.isNaN(+this) ? NaN : -getOffset(+this, timezone()) / 60_000;
    },
    toDateString: unlessInvalid((date) => textsOf(date).day),
    toTimeString: unlessInvalid((date) => textsOf(date).time),
    toString: unlessInvalid((date) => `${textsOf(date).day} ${textsOf(date).time}`),
  });

  const parse = (text: string): number => {
    if (MEANS_UTC.test(text) || HAS_ZONE.test(text)) return RealDate.parse(text);
    return instantOf(RealDate.parse(`${text}${/\dT\d/.test(text) ? 'Z' : ' UTC'}`));
  };
  const readArguments = (args: unknown[]): unknown[] => {
    if (args.length === 0) return [now()];
    if (args.length > 1) return [instantOf(RealDate.UTC(...(args as [number, number])))];
    return typeof args[0] === 'string' ? [parse(args[0])] : args;
  };
  const PhoneDate = new Proxy(RealDate, {
    apply: () => new PhoneDate().toString(),
    construct: (real, args, as) => Reflect.construct(real, readArguments(args), as),
    get: (real, name) => (name === 'now' ? now : name === 'parse' ? parse : Reflect.get(real, name)),
  });
  RealDate.prototype.constructor = PhoneDate;
  app.Date = PhoneDate;
}

type Formats = Intl.DateTimeFormatOptions;
type Locales = Intl.LocalesArgument;

function setFormats(app: AppWindow, { timezone, language }: PhoneTime): void {
  const complete = ([locales, options]: [Locales?, Formats?]): [Locales, Formats] => [
    locales ?? language(),
    { ...options, timeZone: options?.timeZone ?? timezone() },
  ];
  app.Intl.DateTimeFormat = new Proxy(app.Intl.DateTimeFormat, {
    apply: (real, _, args: [Locales?, Formats?]) => Reflect.construct(real, complete(args)),
    construct: (real, args: [Locales?, Formats?], as) => Reflect.construct(real, complete(args), as),
  });
  const { prototype } = app.Date;
  for (const name of ['toLocaleString', 'toLocaleDateString', 'toLocaleTimeString'] as const) {
    const real: (this: Date, locales: Locales, options: Formats) => string = prototype[name];
    prototype[name] = function (this: Date, locales?: Locales, options?: Formats) {
      return real.apply(this, complete([locales, options]));
    };
  }
}

/** Only browsers that have `Temporal` need this: elsewhere it is a library, which asks `Date` and `Intl`. */
function setTemporal({ Temporal }: AppWindow, { now, timezone }: PhoneTime): void {
  if (!Temporal) return;
  const instant = (): Temporal.Instant => Temporal.Instant.fromEpochMilliseconds(now());
  const zoned = (zone: Temporal.TimeZoneLike = timezone()): Temporal.ZonedDateTime =>
    instant().toZonedDateTimeISO(zone);
  Object.assign(Temporal.Now, {
    instant,
    timeZoneId: timezone,
    zonedDateTimeISO: zoned,
    plainDateTimeISO: (zone?: Temporal.TimeZoneLike) => zoned(zone).toPlainDateTime(),
    plainDateISO: (zone?: Temporal.TimeZoneLike) => zoned(zone).toPlainDate(),
    plainTimeISO: (zone?: Temporal.TimeZoneLike) => zoned(zone).toPlainTime(),
  });
}
