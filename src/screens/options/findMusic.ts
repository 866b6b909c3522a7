import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { AlarmRingtone } from '../../model/records/ringer';
import { modules } from '../../platform/phone';
import { showWhile } from '../../sync/line/withProgress';
import { getAudioPermission } from '../../ui/phone/askPermission';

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
export const findMusic = (): Promise<AlarmRingtone[]> =>
  showWhile(I18n.t('fetchMusicFromPhone'), async (tell) => {
    const music = await readMusic().catch((error: unknown) => {
      logError(error, 'Unable to fetch data');
      return [];
    });
    if (music === 'refused') {
      tell(I18n.t('storagePermissionDenied'));
      return [];
    }
    void logEvent(UserAnalyticsEvents.PICK_MUSIC);
    if (music.length === 0) {
      tell(I18n.t('noMusicAlert'));
    }
    return music;
  });
