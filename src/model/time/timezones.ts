import { MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import { logError } from '../../core/LogUtils.ts';
import { session } from '../session.ts';
import { timezones } from './timezoneNames.ts';
import { getOffset, isTimezone } from './zones.ts';

export type TimezoneOption = {
  id: number;
  value: string;
  label: string;
  abbr: string;
};

const abbreviationsByName = new Map(
  timezones.flatMap(({ abbreviations, names }) => names.map((name) => [name, abbreviations] as const)),
);

/** The zone itself if this phone knows it, else the phone's own. */
export function getUsableTimezone(timezone: string | null | undefined): string {
  return timezone && isTimezone(timezone) ? timezone : session.timezone();
}

/** "+05:30" with a colon between, "+0530" without anything. */
export function formatOffset(offset: number, separator: string): string {
  const minutes = Math.abs(Math.round(offset / MSEC_IN_MINUTE));
  const parts = [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0'));
  return (offset < 0 ? '-' : '+') + parts.join(separator);
}

/** "CEST", or digits such as "+0530" and "-03" where people use no letters. */
export function getTimezoneAbbreviation(instant: number, timezone: string): string {
  const offset = getOffset(instant, timezone);
  const abbreviations = abbreviationsByName.get(timezone);
  return abbreviations?.[offset / MSEC_IN_MINUTE] ?? formatOffset(offset, '').replace(/00$/, '');
}

/** "(GMT-05:00) America/New York" */
export function getTimezoneDisplayString(timezone: string): string {
  const offset = formatOffset(getOffset(session.now(), getUsableTimezone(timezone)), ':');
  return I18n.t('timezoneDisplayString', { offset, timezone: timezone.replaceAll('_', ' ') });
}

/** Present offset in minutes, positive west of UTC. */
export function getTimezoneOffsetForTimezone(timezone: string | null | undefined): number {
  if (!timezone) {
    logError(new Error('Timezone string is undefined while computing offset.'), 'Using default timezone string.');
  } else if (!isTimezone(timezone)) {
    const message = `Error while computing offset for timezone string: ${timezone}.`;
    logError(new Error(message), 'Using default timezone string.');
  }
  return 0 - getOffset(session.now(), getUsableTimezone(timezone)) / MSEC_IN_MINUTE;
}

/**
 * Every zone that this phone knows, from the westernmost to the easternmost. Older names are listed, too: an alarm may
 * carry one, and its zone is shown as the chosen one.
 */
export function getAllTimezones(): TimezoneOption[] {
  const now = session.now();
  return timezones
    .flatMap(({ names }) => names)
    .filter(isTimezone)
    .map((value) => ({ value, offset: getOffset(now, value) }))
    .sort((a, b) => a.offset - b.offset || (a.value < b.value ? -1 : 1))
    .map(({ value }, id) => ({
      id,
      value,
      label: getTimezoneDisplayString(value),
      abbr: getTimezoneAbbreviation(now, value),
    }));
}
