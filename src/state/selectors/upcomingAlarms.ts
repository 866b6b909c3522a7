import { getNextRingDateForAlarm } from '../../model/alarm/currentOccurrence.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import { getOccurrenceAfter } from '../../model/rings/occurrences.ts';
import { session } from '../../model/session.ts';
import { getTodayDate, getTomorrowDate, isDateToday, isDateTomorrow } from '../../model/time/days.ts';
import { enabledAlarmsSelector } from './alarmLists.ts';
import { createSelector } from './createSelector.ts';
import type { ListedAlarm } from './listedAlarm.ts';
import { momentSelector, rememberForNow, type Moment } from './moment.ts';
import { rememberForEach } from './rememberForEach.ts';

const LENGTH = 5;

type GetDate = (alarm: Alarm, moment: Moment) => number | undefined;

const getNextDate: GetDate = rememberForNow((alarm) => getOccurrenceAfter(alarm, session.now()));
const getNextRingDate: GetDate = rememberForNow(getNextRingDateForAlarm);

// An alarm at midnight belongs to the day that begins.
const getFirstDateToday: GetDate = rememberForNow((alarm) => getOccurrenceAfter(alarm, getTodayDate() - 1));
const getFirstDateTomorrow: GetDate = rememberForNow((alarm) => getOccurrenceAfter(alarm, getTomorrowDate() - 1));

/** The alarms that have such a date, earliest first. */
function sortByDate(alarms: ListedAlarm[], moment: Moment, getDate: GetDate): { alarm: ListedAlarm; date: number }[] {
  const withDates = alarms.flatMap((alarm) => {
    const date = getDate(alarm, moment);
    return date === undefined ? [] : { alarm, date };
  });
  return withDates.sort((a, b) => a.date - b.date);
}

export const nextFiveAlarmsSelector = createSelector([enabledAlarmsSelector, momentSelector], (alarms, moment) =>
  sortByDate(alarms, moment, getNextDate)
    .slice(0, LENGTH)
    .map(({ alarm }) => alarm),
);

const setDate = rememberForEach((alarm: ListedAlarm, date: number): ListedAlarm => ({ ...alarm, date }));

/** The next alarms to ring, leaving out occurrences answered in advance. Each has its next ring as `date`. */
export const nextFiveAlarmsThatShouldRingSelector = createSelector(
  [enabledAlarmsSelector, momentSelector],
  (alarms, moment) =>
    sortByDate(alarms, moment, getNextRingDate)
      .slice(0, LENGTH)
      .map(({ alarm, date }) => setDate(alarm, date)),
);

/** Also alarms that have rung today. */
export const todayAlarmsSelector = createSelector([enabledAlarmsSelector, momentSelector], (alarms, moment) =>
  alarms.filter((alarm) => {
    const date = getFirstDateToday(alarm, moment);
    return date !== undefined && isDateToday(date);
  }),
);

export const tomorrowAlarmsSelector = createSelector([enabledAlarmsSelector, momentSelector], (alarms, moment) =>
  sortByDate(alarms, moment, getFirstDateTomorrow)
    .filter(({ date }) => isDateTomorrow(date))
    .map(({ alarm }) => alarm),
);
