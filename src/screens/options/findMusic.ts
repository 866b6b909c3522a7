import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { AlarmRingtone } from '../../model/records/ringer';
import { modules } from '../../platform/phone';
import { getAudioPermission } from '../../ui/phone/askPermission';
import { dismissProgress, showProgress } from '../../ui/progress';

async function readMusic(): Promise<AlarmRingtone[] | 'refused'> {
  if ((await getAudioPermission()) !== 'granted') {
    void logEvent(UserAnalyticsEvents.STORAGE_PERMISSION_DENIED);
    return 'refused';
  }
  void logEvent(UserAnalyticsEvents.STORAGE_PERMISSION_ALLOWED);
  const files = Object.entries(await modules.AudioManager.getAudioFiles());
  return files
    .map(([label, [duration, value]]) => ({ label, value, duration, type: 'music' as const }))
    .sort((a, b) => a.label.localeCompare(b.label));
}

/** The phone's music by its titles. Where there is none to choose from, the user is told why. */
export async function findMusic(): Promise<AlarmRingtone[]> {
  showProgress('inProgress', I18n.t('fetchMusicFromPhone'));
  const music = await readMusic().catch((error: unknown) => {
    logError(error, 'Unable to fetch data');
    return [];
  });
  if (music === 'refused') {
    showProgress('error', I18n.t('storagePermissionDenied'), true);
    return [];
  }
  void logEvent(UserAnalyticsEvents.PICK_MUSIC);
  if (music.length > 0) {
    dismissProgress();
  } else {
    showProgress('error', I18n.t('noMusicAlert'), true);
  }
  return music;
}
