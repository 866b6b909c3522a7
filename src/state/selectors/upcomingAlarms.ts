import { getOccurrenceAfter } from '../../model/rings/occurrences.ts';
import { getTodayDate, getTomorrowDate, isDateToday, isDateTomorrow } from '../../model/time/days.ts';
import { enabledAlarmsSelector } from './alarmLists.ts';
import { createSelector } from './createSelector.ts';
import { enabledCurrentAlarmsSelector } from './currentAlarms.ts';
import type { ListedAlarm } from './listedAlarm.ts';
import { momentSelector } from './moment.ts';
import { rememberForEach } from './rememberForEach.ts';

const LENGTH = 5;

type DatedAlarm = { alarm: ListedAlarm; date: number | undefined };

/** The alarms that have a date, earliest first. */
const sortByDate = (alarms: DatedAlarm[]) =>
  alarms.flatMap(({ alarm, date }) => (date === undefined ? [] : { alarm, date })).sort((a, b) => a.date - b.date);

export const nextFiveAlarmsSelector = createSelector([enabledCurrentAlarmsSelector], (alarms) =>
  sortByDate(alarms.map(({ alarm, nextDate }) => ({ alarm, date: nextDate })))
    .slice(0, LENGTH)
    .map(({ alarm }) => alarm),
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
