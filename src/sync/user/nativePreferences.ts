import { GlobalConfig } from '../../core/GlobalConfig';
import * as AlarmManager from '../../device/rings/AlarmManager';
import type { UserSettings } from '../../model/records/user';

/** Tells the phone's alarm clock what the user chose. It keeps what it has for settings that are absent. */
export function setAndroidNativePreferences(settings: Partial<UserSettings>): void {
  const tell = <Value>(value: Value | undefined, update: (value: Value) => void): void => {
    if (value !== undefined) {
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
  tell(settings.ringOnEarphoneOnly, AlarmManager.updateRingOnEarphoneOnlyPreferences);
  tell(settings.gestureToDismissAnAlarm, AlarmManager.updateGestureToDismissAnAlarmPreferences);
  tell(settings.graduallyIncreaseVolume, AlarmManager.updateGraduallyIncreaseVolumePreferences);
  tell(settings.timeFormat, AlarmManager.updateTimeFormatPreferences);
  tell(settings.announceAlarmName, AlarmManager.updateAnnounceAlarmNamePreferences);
  tell(settings.muteAlarms, (isMuted) => (isMuted ? AlarmManager.muteAlarms() : AlarmManager.unmuteAlarms()));
}
