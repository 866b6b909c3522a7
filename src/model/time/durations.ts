import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import { session } from '../session.ts';

/** 400 years of the calendar have as many days and months. */
const DAYS_IN_400_YEARS = 146_097;
const MONTHS_IN_400_YEARS = 4800;

/** The parts of a duration that are not zero, largest first: "1 month", "2 hours". Seconds are dropped. */
function getDurationParts(duration: number): string[] {
  const allDays = Math.floor(duration / MSEC_IN_DAY);
  const allMonths = Math.floor((allDays * MONTHS_IN_400_YEARS) / DAYS_IN_400_YEARS);
  const parts = [
    ['numYears', Math.floor(allMonths / 12)],
    ['numMonths', allMonths % 12],
    ['numDays', allDays - Math.ceil((allMonths * DAYS_IN_400_YEARS) / MONTHS_IN_400_YEARS)],
    ['hours', Math.floor(duration / MSEC_IN_HOUR) % 24],
    ['minutes', Math.floor(duration / MSEC_IN_MINUTE) % 60],
  ] as const;
  return parts.filter(([, count]) => count > 0).map(([key, count]) => I18n.t(key, { count }));
}

export function getDurationAsString(duration: number, zeroText = I18n.t('lessThanMinute')): string {
  return getDurationParts(duration).join(' ') || zeroText;
}

/** Between now and a time before or after. */
export function getDurationTillDateAsString(instant: number): string {
  return getDurationAsString(Math.abs(instant - session.now()));
}

/** As above, but only its largest part. */
export function getShortDurationTillDateAsString(instant: number): string {
  return getDurationParts(Math.abs(instant - session.now()))[0] ?? I18n.t('fewSeconds');
}

/** For the length of sounds: "2 min 5 sec". */
export function getDurationAsMinutesAndSecondsString(duration: number): string {
  if (!duration) {
    return I18n.t('unknown');
  }
  if (duration >= MSEC_IN_HOUR) {
    return I18n.t('longerThanAnHour');
  }
  const minutes = Math.floor(duration / MSEC_IN_MINUTE);
  const seconds = I18n.t('secondsSmall', { count: Math.floor(duration / 1000) % 60 });
  return minutes ? `${I18n.t('minutesSmall', { count: minutes })} ${seconds}` : seconds;
}
