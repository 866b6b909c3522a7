import { getOccurrenceAfter } from '../../../model/rings/occurrences.ts';
import type { Ring } from '../../../model/rings/rings.ts';
import { getTodayDate, getTomorrowDate, isDateToday, isDateTomorrow } from '../../../model/time/days.ts';
import { enabledAlarmsSelector } from './alarmLists.ts';
import { createSelector } from '../createSelector.ts';
import type { CurrentAlarm } from './currentAlarm.ts';
import { enabledCurrentAlarmsSelector } from './currentAlarms.ts';
import type { ListedAlarm } from './listedAlarm.ts';
import { momentSelector } from './moment.ts';
import { rememberForEach } from '../rememberForEach.ts';

const LENGTH = 5;

type DatedAlarm = { alarm: ListedAlarm; date: number | undefined };

/** The alarms that have a date, earliest first. */
const sortByDate = (alarms: DatedAlarm[]) =>
  alarms.flatMap(({ alarm, date }) => (date === undefined ? [] : { alarm, date })).sort((a, b) => a.date - b.date);

type AwaitedAlarm = CurrentAlarm & { comingRing: Ring };
const isAwaited = (current: CurrentAlarm): current is AwaitedAlarm => current.comingRing !== undefined;

/** The next alarms of the user, in the order of their creators' times. */
export const nextFiveAlarmsSelector = createSelector([enabledCurrentAlarmsSelector], (alarms) =>
  alarms
    .filter(isAwaited)
    .sort((a, b) => a.comingRing.occurrence - b.comingRing.occurrence)
    .slice(0, LENGTH),
);

const setDate = rememberForEach((alarm: ListedAlarm, date: number): ListedAlarm => ({ ...alarm, date }));

/**
 * The next alarms to ring on this phone, leaving out occurrences answered in advance. The `date` of each is the
 * occurrence that it rings for, in its creator's time as always.
 */
export const nextFiveAlarmsThatShouldRingSelector = createSelector([enabledCurrentAlarmsSelector], (alarms) =>
  alarms
    .flatMap(({ alarm, nextRing }) => (nextRing ? { alarm, nextRing } : []))
    .sort((a, b) => a.nextRing.date - b.nextRing.date)
    .slice(0, LENGTH)
    .map(({ alarm, nextRing }) => setDate(alarm, nextRing.occurrence)),
);

/** An alarm at midnight belongs to the day that begins. */
const findFirstDate = (alarm: ListedAlarm, startOfDay: number) => getOccurrenceAfter(alarm, startOfDay - 1);
const findFirstDateToday = rememberForEach(findFirstDate);
const findFirstDateTomorrow = rememberForEach(findFirstDate);

/** Also alarms that have rung today. */
export const todayAlarmsSelector = createSelector([enabledAlarmsSelector, momentSelector], (alarms) => {
  const today = getTodayDate();
  return alarms.filter((alarm) => {
    const date = findFirstDateToday(alarm, today);
    return date !== undefined && isDateToday(date);
  });
});

export const tomorrowAlarmsSelector = createSelector([enabledAlarmsSelector, momentSelector], (alarms) => {
  const tomorrow = getTomorrowDate();
  return sortByDate(alarms.map((alarm) => ({ alarm, date: findFirstDateTomorrow(alarm, tomorrow) })))
    .filter(({ date }) => isDateTomorrow(date))
    .map(({ alarm }) => alarm);
});
