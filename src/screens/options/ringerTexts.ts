import { MSEC_IN_MINUTE } from '../../core/constants/alarm';
import { AutoSnoozeCounts, AutoSnoozeDurations, RingtoneDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import type { RingerSettings } from '../../model/records/ringer';
import { getDurationAsMinutesAndSecondsString, getDurationAsString } from '../../model/time/durations';

/** A value that the user cannot choose here may have come from another release. */
const describe = (duration: number): string =>
  duration % MSEC_IN_MINUTE ? getDurationAsMinutesAndSecondsString(duration) : getDurationAsString(duration);

export const getRingLengthText = (length: number): string =>
  RingtoneDurations.find(({ value }) => value === length)?.label ?? describe(length);

export function getAutoSnoozeText({ autoSnoozeDuration, autoSnoozeCount }: RingerSettings): string {
  const count = phone.os === 'ios' ? 2 : autoSnoozeCount; // iPhones always snooze as often as the system lets them
  return I18n.t('autoSnoozeConfigurationSummary', {
    autoSnoozeDurationLabel:
      AutoSnoozeDurations.find(({ value }) => value === autoSnoozeDuration)?.label ?? describe(autoSnoozeDuration),
    autoSnoozeCountLabel: AutoSnoozeCounts.find(({ value }) => value === count)?.label ?? I18n.t('nTimes', { count }),
  });
}
