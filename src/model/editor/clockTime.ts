import { TIMEZONE_SETTINGS } from '../../core/constants/alarm.ts';
import type { Alarm } from '../records/alarm.ts';
import { session } from '../session.ts';
import { getUsableTimezone } from '../time/timezones.ts';
import { keepClockTime } from '../time/zones.ts';
import type { AlarmForm } from './form.ts';

/** When this phone's clock shows what the clocks of `timezone` show at `date`. */
export function showClockTime(date: number, timezone: string): number {
  return keepClockTime(date, timezone, session.timezone());
}

/** When the clocks of `timezone` show what this phone's clock shows at `date`. */
export function readClockTime(date: number, timezone: string): number {
  return keepClockTime(date, session.timezone(), timezone);
}

export function getTimezoneOfAlarm({ creatorTimezone }: Pick<Alarm, 'creatorTimezone'>): string {
  return getUsableTimezone(creatorTimezone);
}

export function getTimezoneOfForm({ timezoneSetting, creatorTimezone }: AlarmForm): string {
  return timezoneSetting === TIMEZONE_SETTINGS.EXPLICIT ? getUsableTimezone(creatorTimezone) : session.timezone();
}

/** The zone that the alarm is to keep; without one it follows the phone. */
export function changeTimezone(form: AlarmForm, timezone?: string): AlarmForm {
  return {
    ...form,
    creatorTimezone: timezone || session.timezone(),
    timezoneSetting: timezone ? TIMEZONE_SETTINGS.EXPLICIT : TIMEZONE_SETTINGS.DEVICE,
  };
}
