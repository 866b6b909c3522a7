import { RANDOM_RINGTONE_VALUE, SILENT_RINGTONE_VALUE } from '../../core/constants/ringing.ts';
import { I18n } from '../../core/I18n.ts';
import { phone } from '../../core/phone.ts';
import { shorten } from '../../core/texts/StringUtils.ts';
import type { Alarm } from '../records/alarm.ts';
import { pickChanges } from '../records/compare.ts';
import type { AlarmRingtone, RingerSettings } from '../records/ringer.ts';
import { session } from '../session.ts';
import { findOwnParticipant } from './participants.ts';

const LONGEST_LABEL = 40;

/** What the user chose for all alarms; defaults stand in for what was never chosen. */
export function getDefaultRingerSettings(): RingerSettings {
  const chosen = session.settings();
  return {
    alarmRingtone: chosen.alarmRingtone || chosen.defaultAlarmRingtone,
    vibrate: chosen.vibrate ?? chosen.defaultVibrate,
    volume: chosen.volume ?? chosen.defaultVolume,
    ringtoneDuration: chosen.ringtoneDuration || chosen.defaultRingtoneDuration,
    autoSnooze: chosen.autoSnooze ?? chosen.defaultAutoSnooze,
    autoSnoozeDuration: chosen.autoSnoozeDuration ?? chosen.defaultAutoSnoozeDuration,
    autoSnoozeCount: chosen.autoSnoozeCount ?? chosen.defaultAutoSnoozeCount,
    ringOnVibrate: chosen.ringOnVibrate ?? chosen.defaultRingOnVibrate,
    announceAlarmName: chosen.announceAlarmName ?? chosen.defaultAnnounceAlarmName,
    criticalAlerts: chosen.criticalAlerts ?? chosen.defaultCriticalAlerts,
    criticalAlertsVolume: chosen.criticalAlertsVolume ?? chosen.defaultCriticalAlertsVolume,
  };
}

export function computeRingerSettings(own?: Partial<RingerSettings>): RingerSettings {
  return { ...getDefaultRingerSettings(), ...own };
}

/** How an alarm rings `there`, with what the user has changed `here` since `before`: another client may know better. */
export const mergeRingerSettings = (
  here: Partial<RingerSettings>,
  before: Partial<RingerSettings> | undefined,
  there: Partial<RingerSettings> | undefined,
): RingerSettings => {
  const chosen = computeRingerSettings(here);
  return { ...chosen, ...there, ...pickChanges(computeRingerSettings(before), chosen) };
};

/** How another user's alarm rings for the signed-in user. */
export function getAlarmParticipantRingerSettings(alarm: Alarm): RingerSettings {
  return computeRingerSettings(findOwnParticipant(alarm)?.ringerSettings);
}

export function getAlarmParticipantPreReminderDuration(alarm: Alarm): number {
  return findOwnParticipant(alarm)?.preReminderDuration || session.settings().defaultPreReminderDuration;
}

/** A built-in one was stored with its name in the language of that moment. */
export const getRingtoneName = ({ label, value }: AlarmRingtone): string =>
  session.settings().ringtones.find((ringtone) => ringtone.value === value)?.label ?? label;

function describeSound({ volume, vibrate, alarmRingtone, announceAlarmName }: RingerSettings): string {
  if (volume > 0) {
    return I18n.t('soundAndVibrationSummaryString', {
      ringtoneName: getRingtoneName(alarmRingtone),
      volume,
      count: announceAlarmName ? 1 : 0,
    });
  }
  return vibrate ? I18n.t('vibrate') : I18n.t('silent');
}

export function getAndroidRingerSettingsLabel(ringerSettings: RingerSettings): string {
  return shorten(describeSound(ringerSettings), LONGEST_LABEL);
}

export function getIosRingerSettingsLabel(ringerSettings: RingerSettings): string {
  const { alarmRingtone, criticalAlerts, criticalAlertsVolume } = ringerSettings;
  return shorten(
    I18n.t('soundAndVibrationSummaryStringIos', {
      ringtoneName: getRingtoneName(alarmRingtone),
      count: criticalAlerts ? 1 : 0,
      volume: criticalAlertsVolume,
    }),
    LONGEST_LABEL,
  );
}

/** As this phone offers the settings. */
export const getRingerSettingsLabel = (ringerSettings: RingerSettings): string =>
  phone.os === 'ios' ? getIosRingerSettingsLabel(ringerSettings) : getAndroidRingerSettingsLabel(ringerSettings);

export function getRandomRingtone(chance = session.random()): AlarmRingtone {
  const { ringtones, defaultAlarmRingtone } = session.settings();
  const sounds = ringtones.filter(({ value }) => value !== RANDOM_RINGTONE_VALUE && value !== SILENT_RINGTONE_VALUE);
  return sounds[Math.floor(chance * sounds.length)] ?? defaultAlarmRingtone;
}
