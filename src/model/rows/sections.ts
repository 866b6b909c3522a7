import { AlarmCategories, REJECT_ALARM } from '../../core/constants/alarm.ts';
import { limits } from '../../core/limits.ts';
import type { Alarm } from '../records/alarm.ts';
import { getOwnRingDate } from '../rings/rings.ts';
import { shaveSecondsFromDate } from '../time/days.ts';

/** An alarm of a list, and the occurrence that its row shows. */
export type ShownAlarm = { alarm: Alarm; occurrence: number | undefined };

const TITLES = ['expired', 'upcoming', 'later', 'inactive'] as const;

/** The title is the key of its text. */
type AlarmSection<Shown> = {
  title: (typeof TITLES)[number];
  alarms: Shown[];
  /** Inactive alarms that the section has no room for yet. */
  hiddenCount: number;
};

/** On for the user: somebody else's alarm also has to be wanted. */
export function isActiveForUser({ status, alarmCategory, responseStatus }: Alarm): boolean {
  return status && (alarmCategory === AlarmCategories.MY_ALARM || responseStatus !== REJECT_ALARM);
}

/** When the signed-in user rings for the shown occurrence. */
export function getShownRing({ alarm, occurrence }: ShownAlarm): number | undefined {
  return occurrence === undefined ? undefined : getOwnRingDate(alarm, occurrence);
}

/** An alarm without a time can only be inactive. */
function findTitle(shown: ShownAlarm, now: number): AlarmSection<never>['title'] {
  const ring = getShownRing(shown);
  if (ring === undefined || !isActiveForUser(shown.alarm)) {
    return 'inactive';
  }
  const minutesAhead = shaveSecondsFromDate(ring) - shaveSecondsFromDate(now);
  if (minutesAhead <= 0) {
    return 'expired';
  }
  return minutesAhead <= limits.upcomingAlarmInterval ? 'upcoming' : 'later';
}

/**
 * Alarms in the order in which they matter. They come latest first, and so stay what has passed; what is ahead runs from
 * the next one on. "Upcoming" stands there without alarms when nothing has expired either.
 */
export function sortIntoSections<Shown extends ShownAlarm>(
  alarms: readonly Shown[],
  now: number,
  maxInactive: number,
): AlarmSection<Shown>[] {
  const found: Record<AlarmSection<Shown>['title'], Shown[]> = { expired: [], upcoming: [], later: [], inactive: [] };
  for (const shown of alarms) {
    found[findTitle(shown, now)].push(shown);
  }
  found.upcoming.reverse();
  found.later.reverse();
  const hidden = found.inactive.splice(maxInactive);
  return TITLES.map((title) => ({
    title,
    alarms: found[title],
    hiddenCount: title === 'inactive' ? hidden.length : 0,
  })).filter((section) => section.alarms.length > 0 || (section.title === 'upcoming' && found.expired.length === 0));
}
