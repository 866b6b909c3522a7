import { GlobalConfig } from '../../core/GlobalConfig';
import * as AlarmManager from '../../device/AlarmManager';
import type { UserSettings } from '../../model/records/user';

/**
 * Tells the phone's alarm clock what the user chose. It keeps what it has for most settings that are absent, off or 0.
 * Two of them would leave the next user of a phone without a sound, and are told when they are off, too.
 */
export function setAndroidNativePreferences(settings: Partial<UserSettings>): void {
  const tell = <Value>(value: Value | undefined, update: (value: Value) => void): void => {
    if (value) {
      update(value);
    }
  };
  tell(settings.vibrate, AlarmManager.updateVibratePreferences);
  tell(settings.volume, AlarmManager.updateVolumePreferences);
  tell(settings.alarmRingtone, AlarmManager.updateRingtonePreferences);
  tell(settings.ringOnVibrate, AlarmManager.updateRingOnVibratePreferences);
  tell(settings.ringtoneDuration, AlarmManager.updateRingtoneDurationPreferences);
  tell(settings.autoSnooze, (autoSnooze) =>
    AlarmManager.updateAutoSnoozePreferences(
      autoSnooze,
      settings.autoSnoozeDuration || GlobalConfig.defaultAutoSnoozeDuration,
      settings.autoSnoozeCount || GlobalConfig.defaultAutoSnoozeCount,
    ),
  );
  AlarmManager.updateRingOnEarphoneOnlyPreferences(settings.ringOnEarphoneOnly ?? false);
  tell(settings.gestureToDismissAnAlarm, AlarmManager.updateGestureToDismissAnAlarmPreferences);
  if (settings.graduallyIncreaseVolume !== undefined) {
    AlarmManager.updateGraduallyIncreaseVolumePreferences(settings.graduallyIncreaseVolume);
  }
  tell(settings.timeFormat, AlarmManager.updateTimeFormatPreferences);
  tell(settings.announceAlarmName, AlarmManager.updateAnnounceAlarmNamePreferences);
  tell(settings.muteAlarms, AlarmManager.muteAlarms);
}

/** What one user chose must not keep the next one's alarms silent. */
export function resetNativePreferences(): void {
  AlarmManager.unmuteAlarms();
  AlarmManager.updateRingOnEarphoneOnlyPreferences(GlobalConfig.defaultRingOnEarphoneOnly);
  AlarmManager.updateGraduallyIncreaseVolumePreferences(GlobalConfig.defaultGraduallyIncreaseVolume);
}
