import { Temporal } from 'temporal-polyfill';
import type { AnalyticsEvent } from '../core/constants/analytics.ts';
import { GlobalConfig } from '../core/GlobalConfig.ts';
import { getOwnTimezone } from './time/ownTimezone.ts';

const phoneTimezone = { name: '', readAt: -Infinity };

/** Phones are slow to tell their zone, and a list of alarms asks thousands of times. */
function readPhoneTimezone(): string {
  if (Math.abs(Date.now() - phoneTimezone.readAt) > 1000) {
    phoneTimezone.name = getOwnTimezone(Temporal.Now.timeZoneId(), new Date());
    phoneTimezone.readAt = Date.now();
  }
  return phoneTimezone.name;
}

/**
 * All that the model asks of the world around it. These answers serve the app and the backend. Who knows better puts its
 * own in their place: the client of the backend, what sets the rings, and tests.
 *
 * There are two times, since phones' clocks are wrong now and then. The phone's own, `now`, says when it rings, what is
 * missed and what is today. The backend's, `sharedNow`, stamps and judges whatever phones compare: answers, switches,
 * changes, messages, and what others still ring for. Where the two meet, `time/sharedTime` leads from one to the other.
 */
export const session = {
  now: (): number => Date.now(),
  sharedNow: (): number => session.now() + session.clockDifference(),
  /** By how much the backend's clock is ahead of the phone's. */
  clockDifference: (): number => 0,
  /** Whether the phone knows it, and does not go by that of an earlier run. */
  isClockDifferenceKnown: (): boolean => true,
  /** The phone's present time zone, under its main name in the time-zone database. */
  timezone: readPhoneTimezone,
  /** The person signed in on this phone. */
  userId: (): string | undefined => GlobalConfig.uid,
  /** The user's ring of an alarm, if it does not follow from the alarm as it is by now: one under way stays as it was set. */
  ringUnderWay: (_alarmId: string): { date: number; occurrence: number; timezone?: string | undefined } | undefined =>
    undefined,
  /** "12Hour" or "24Hour". */
  timeFormat: (): string => GlobalConfig.timeFormat ?? GlobalConfig.defaultTimeFormat,
  /** A chance from 0 up to, but not including, 1. */
  random: (): number => Math.random(),
  /** The user's own choices, absent until loaded, and the defaults that stand in for them. */
  settings: (): typeof GlobalConfig => GlobalConfig,
  /** Tells the analytics service of an unexpected state. Silent where there is none, as on the backend. */
  logEvent: (_name: AnalyticsEvent): void => {},
};
