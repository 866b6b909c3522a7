import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';

export const isInactive = ({ status, creator }: Alarm): boolean => !status && creator === session.userId();

/** One that repeats has no last day: it is as old as its last change. */
export const isInactiveSince = (alarm: Alarm, time: number): boolean =>
  isInactive(alarm) && (alarm.repeatType === '' ? alarm.date : alarm.lastUpdatedAt) < time;
