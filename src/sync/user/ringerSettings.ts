import { phone } from '../../core/phone';
import * as AlarmManager from '../../device/rings/AlarmManager';
import { pickChanges } from '../../model/records/compare';
import type { RingerSettings } from '../../model/records/ringer';
import { addUpdateGlobalAlarmRingerSettingsSoftPendingAction } from '../../state/actions/pendingActions';
import { setGlobalAlarmRingerSettings } from '../../state/actions/userSettings';
import { mirrorSettings } from '../../state/mirrorSettings';
import { ringerSettingsSelector } from '../../state/selectors/settings';
import type { AsyncAction } from '../../state/store';
import { send } from '../queue/outbox';

function tellAlarmClock(settings: RingerSettings): void {
  AlarmManager.updateRingtonePreferences(settings.alarmRingtone);
  AlarmManager.updateVibratePreferences(settings.vibrate);
  AlarmManager.updateVolumePreferences(settings.volume);
  AlarmManager.updateRingOnVibratePreferences(settings.ringOnVibrate);
  AlarmManager.updateRingtoneDurationPreferences(settings.ringtoneDuration);
  AlarmManager.updateAutoSnoozePreferences(settings.autoSnooze, settings.autoSnoozeDuration, settings.autoSnoozeCount);
  AlarmManager.updateAnnounceAlarmNamePreferences(settings.announceAlarmName);
}

/** How all alarms ring that have no settings of their own. */
export const updateGlobalAlarmRingerSettings =
  (ringerSettings: RingerSettings): AsyncAction =>
  (dispatch, getState) => {
    const changes = pickChanges(ringerSettingsSelector(getState()), ringerSettings);
    mirrorSettings(ringerSettings); // first: the rings that follow from the store read them
    dispatch(setGlobalAlarmRingerSettings(ringerSettings));
    if (phone.os === 'android') {
      tellAlarmClock(ringerSettings);
    }
    dispatch(send(addUpdateGlobalAlarmRingerSettingsSoftPendingAction(changes)));
  };
