import type { Alarm } from '../../model/records/alarm.ts';
import { isMoved } from '../../model/rings/underWay.ts';

/** The backend's record does not say which ring was snoozed. An alarm that was moved has no such ring any more. */
export const keepSnoozedRing = (old: Alarm, given: Alarm): Alarm =>
  old.snoozed && !given.snoozed && !isMoved(old, given) ? { ...given, snoozed: old.snoozed } : given;
