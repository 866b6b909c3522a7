import { expect, test } from 'vitest';
import { setTime, type AppWindow } from './appTime.ts';

const NOW = Date.UTC(2026, 6, 1, 12, 30);
let timezone = 'America/New_York';

/** What a frame has of its own, so that the test's own time stays as it is. */
const app = {
  Date: class extends Date {},
  Intl: { DateTimeFormat: Intl.DateTimeFormat },
  Temporal: { Instant: Temporal.Instant, Now: {} },
} as unknown as AppWindow;
setTime(app, { now: () => NOW, timezone: () => timezone, language: () => 'en-US' });
const { Date: AppDate } = app;

test.each<[string, () => unknown, unknown]>([
  ['now', () => [AppDate.now(), +new AppDate()], [NOW, NOW]],
  ['hours', () => new AppDate().getHours(), 8],
  ['a day that has begun in Greenwich only', () => new AppDate(Date.UTC(2026, 6, 2, 3)).getDate(), 1],
  ['offset', () => new AppDate().getTimezoneOffset(), 240],
  ['fields', () => +new AppDate(2026, 0, 31, 22), Date.UTC(2026, 1, 1, 3)],
  ['a time that the spring change skips', () => +new AppDate(2026, 2, 8, 2, 30), Date.UTC(2026, 2, 8, 7, 30)],
  ['the first of two equal times', () => +new AppDate(2026, 10, 1, 1, 30), Date.UTC(2026, 10, 1, 5, 30)],
  [
    'setting keeps the time of day over a clock change',
    () => new AppDate(2026, 9, 31, 8).setDate(32),
    Date.UTC(2026, 10, 1, 13),
  ],
  ['a text without a zone', () => +new AppDate('2026-07-01T10:00'), Date.UTC(2026, 6, 1, 14)],
  ['a text in words', () => AppDate.parse('Jul 1, 2026 10:00'), Date.UTC(2026, 6, 1, 14)],
  ['a text with a zone', () => +new AppDate('2026-07-01T10:00+02:00'), Date.UTC(2026, 6, 1, 8)],
  ['a day alone means UTC', () => +new AppDate('2026-07-01'), Date.UTC(2026, 6, 1)],
  ['its own text', () => +new AppDate(String(new AppDate(2026, 6, 1))), Date.UTC(2026, 6, 1, 4)],
  ['as text', () => String(new AppDate()), 'Wed Jul 01 2026 08:30:00 GMT-0400 (America/New_York)'],
  ['no date', () => [String(new AppDate('x')), new AppDate(NaN).getHours()], ['Invalid Date', NaN]],
  ['in the reader’s language', () => new AppDate().toLocaleTimeString(), '8:30:00 AM'],
  ['with a zone of its own', () => new AppDate().toLocaleTimeString('de', { timeZone: 'Asia/Kolkata' }), '18:00:00'],
  ['default zone', () => app.Intl.DateTimeFormat().resolvedOptions().timeZone, 'America/New_York'],
  ['Temporal', () => String(app.Temporal.Now.plainTimeISO()), '08:30:00'],
  ['kind', () => [new AppDate() instanceof AppDate, new AppDate().constructor === AppDate], [true, true]],
])('the app has the phone’s time: %s', (_, read, expected) => {
  expect(read()).toEqual(expected);
});

test('a phone that travels shows the new time at once', () => {
  const date = new AppDate();
  timezone = 'Asia/Kolkata';
  expect([date.getHours(), date.getMinutes(), date.getTimezoneOffset()]).toEqual([18, 0, -330]);
  timezone = 'America/New_York';
});
