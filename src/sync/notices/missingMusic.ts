import { logEvent } from '../../cloud/FirebaseProxy';
import {
  RingerSettingsEntryPoints,
  UserAnalyticsEventParameters,
  UserAnalyticsEvents,
} from '../../core/constants/analytics';
import { AlertTypes } from '../../core/constants/notification';
import { AlertDurations } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { newUuid } from '../../core/ciphers/uuid';
import type { RingerSettings } from '../../model/records/ringer';
import type { ValueOf } from '../../model/records/valueOf';
import { modules } from '../../platform/phone';
import { addSystemAlerts } from '../../state/actions/userInfo';
import { ringerSettingsSelector } from '../../state/selectors/settings';
import type { AsyncAction } from '../../state/store';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { getAudioPermission } from '../../ui/phone/askPermission';
import { shortenTitle } from '../../ui/texts/HeaderTitle';
import { updateAlarmRingerSettings } from '../alarms/ownRinging';
import { updateGlobalAlarmRingerSettings } from '../user/ringerSettings';

async function isThere(path: string): Promise<boolean> {
  try {
    return await modules.AudioManager.checkIfFileExists(path);
  } catch (error) {
    logError(error, 'Unable to look for a music file');
    return false;
  }
}

type Replacement = { ringerSettings: RingerSettings; message: string };

/** The same settings with a sound that the phone has, and what the user is told; nothing while the music is there. */
async function findReplacement(
  ringerSettings: RingerSettings,
  entryPoint: ValueOf<typeof RingerSettingsEntryPoints>,
): Promise<Replacement | undefined> {
  const { alarmRingtone } = ringerSettings;
  if (alarmRingtone.type !== 'music' || (await isThere(alarmRingtone.value))) {
    return undefined;
  }
  void logEvent(UserAnalyticsEvents.ALARM_RINGTONE_DELETION_DETECTED, {
    [UserAnalyticsEventParameters.ENTRY_POINT]: entryPoint,
  });
  const { defaultAlarmRingtone } = GlobalConfig;
  const message = I18n.t('noLongerAvailableMusic', {
    fileName: shortenTitle(alarmRingtone.label),
    defaultRingtoneName: defaultAlarmRingtone.label,
  });
  return { ringerSettings: { ...ringerSettings, alarmRingtone: defaultAlarmRingtone }, message };
}

/** An alarm whose music has gone from the phone would ring with no sound of the user's choice, or none at all. */
export const replaceMissingMusic = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const found = await findReplacement(ringerSettingsSelector(getState()), RingerSettingsEntryPoints.GLOBAL);
  if (found) {
    dispatch(updateGlobalAlarmRingerSettings(found.ringerSettings));
    dispatch(addSystemAlerts([{ id: newUuid(), type: AlertTypes.RINGTONE_DELETED, message: found.message }]));
  }
};

/** The same for an alarm with music of its own. */
export const replaceMissingMusicOfAlarm =
  (alarmId: string, ringerSettings: RingerSettings): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const found = await findReplacement(ringerSettings, RingerSettingsEntryPoints.ALARM);
    if (found) {
      dispatch(updateAlarmRingerSettings(alarmId, { alarmRingtone: found.ringerSettings.alarmRingtone }));
      showTransientAlert({ message: found.message, duration: AlertDurations.LONG });
    }
  };

/** Alarms that ring with the phone's music need its permission. The user is asked once. */
export const askForMusic = (): AsyncAction => (_dispatch, getState) => {
  const { alarms, backupAlarms } = getState();
  if (
    [...alarms.alarms, ...backupAlarms.alarms].some(
      ({ ringerSettings }) => ringerSettings?.alarmRingtone?.type === 'music',
    )
  ) {
    void getAudioPermission(true);
  }
};
