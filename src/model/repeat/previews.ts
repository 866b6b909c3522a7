import { MSEC_IN_HOUR, MSEC_IN_MINUTE, RepeatAllDays } from '../../core/constants/alarm.ts';
import { session } from '../session.ts';
import { getDateTimeWoYearAsString, getTimeAsString } from '../time/texts.ts';
import { createSelectedDaysString } from './dayNames.ts';
import {
  getRepeatOptionsForHourlyRepetition,
  getRepeatOptionsForHoursAndMinutesRepetition,
  type DailyWindow,
} from './repeatStrings.ts';

export type RepetitionPreview = {
  /** The ring times of one day, joined by ", ". */
  previewString: string;
  count: number;
  alarmTimesInDay: string[];
  daysString: string;
};

function createPreview(start: number, end: number, interval: number, selectedDays: string[]): RepetitionPreview {
  const alarmTimesInDay: string[] = [];
  for (let time = start; time <= end; time += interval) {
    alarmTimesInDay.push(getTimeAsString(time));
    if (!(interval > 0)) {
      break;
    }
  }
  return {
    previewString: alarmTimesInDay.join(', '),
    count: alarmTimesInDay.length,
    alarmTimesInDay,
    daysString: createSelectedDaysString(RepeatAllDays.filter((day) => selectedDays.includes(day))),
  };
}

export function createPreviewDataForHourlyRepetition(
  start: number,
  end: number,
  hours: number,
  selectedDays: string[],
): RepetitionPreview {
  return createPreview(start, end, hours * MSEC_IN_HOUR, selectedDays);
}

export function createPreviewDataForHoursAndMinutesRepetition(
  start: number,
  end: number,
  hours: number,
  minutes: number,
  selectedDays: string[],
): RepetitionPreview {
  return createPreview(start, end, hours * MSEC_IN_HOUR + minutes * MSEC_IN_MINUTE, selectedDays);
}

type DayEnd = { endHours: number; endMins: number };

/**
 * Editors store it as the window's end. It must not depend on today's date, or a rule saved on the day of a clock
 * change would end an hour off for good.
 */
function getLastRingOfDay({ startHours, startMins, endHours, endMins }: DailyWindow, interval: number): DayEnd {
  const start = startHours * 60 + startMins;
  const steps = Math.floor((endHours * 60 + endMins - start) / interval);
  const last = interval > 0 && steps > 0 ? start + steps * interval : start;
  return { endHours: Math.floor(last / 60), endMins: last % 60 };
}

export function getLastOccurrenceOfHourlyAlarm(repeat: string): DayEnd {
  const { hours, ...window } = getRepeatOptionsForHourlyRepetition(repeat);
  return getLastRingOfDay(window, hours * 60);
}

export function getLastOccurrenceOfHourAndMinutesAlarm(repeat: string): DayEnd {
  const { minutes, ...window } = getRepeatOptionsForHoursAndMinutesRepetition(repeat);
  return getLastRingOfDay(window, minutes);
}

/** The next rings of an alarm that repeats round the clock. Hours and minutes may come as typed into their fields. */
export function getNextOccurrencesForHoursAndMinutesRepetition(
  firstRing: number,
  hours: number | string,
  minutes: number | string,
  count = 5,
): string[] {
  const interval = Number(hours) * MSEC_IN_HOUR + Number(minutes) * MSEC_IN_MINUTE;
  if (!(interval > 0)) {
    return [];
  }
  const passed = Math.max(0, Math.floor((session.now() - firstRing) / interval) + 1);
  return Array.from({ length: count }, (_, index) =>
    getDateTimeWoYearAsString(firstRing + (passed + index) * interval),
  );
}
