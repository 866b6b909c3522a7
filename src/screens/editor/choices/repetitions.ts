import { RepeatAllDays, RepeatTypes } from '../../../core/constants/alarm';
import type { AlarmRepetition } from '../../../model/records/alarm';
import { readHourlyRepetition } from '../../../model/repeat/repeatStrings';

export const WEEKDAYS = ['every_mon', 'every_tue', 'every_wed', 'every_thu', 'every_fri'] as const;
export const WEEKENDS = ['every_sat', 'every_sun'] as const;

export const isExactly = (chosen: readonly string[], days: readonly string[]): boolean =>
  chosen.length === days.length && days.every((day) => chosen.includes(day));

/** From Sunday on, in whatever order they were chosen. Without a day the alarm rings once. */
export function getRepetitionOnDays(chosen: readonly string[]): AlarmRepetition {
  const days = RepeatAllDays.filter((day) => chosen.includes(day));
  return { repeatType: days.length > 0 ? RepeatTypes.DAYS_OF_WEEK : '', repeat: days.join(',') };
}

/** The window from which the user goes on, with its steps in minutes. Empty if the alarm has none. */
export function getWindowToEdit({ repeatType, repeat }: AlarmRepetition): string {
  if (repeatType === RepeatTypes.EVERY_N_HOURS && repeat) {
    const { startHours, startMins, endHours, endMins, interval, selectedDays } = readHourlyRepetition(repeat);
    return [startHours, startMins, endHours, endMins, interval * 60, selectedDays.join(',')].join(':');
  }
  return repeatType === RepeatTypes.HOURS_AND_MINUTES ? repeat : '';
}
