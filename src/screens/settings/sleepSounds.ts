import { MSEC_IN_DAY, MSEC_IN_MINUTE } from '../../core/constants/alarm';
import { logError } from '../../core/LogUtils';
import { StorageManager } from '../../platform/storage/StorageManager';

/** Called the same in every language. */
export const sleepSounds = [
  { label: 'Nature', value: 'nature.caf' },
  { label: 'Ocean', value: 'ocean.caf' },
  { label: 'White Noise', value: 'white_noise.caf' },
] as const;

type SleepMusic = { duration: number; musicIndex: number };

const usual: SleepMusic = { duration: 5 * MSEC_IN_MINUTE, musicIndex: 2 };

const isSleepMusic = (value: unknown): value is SleepMusic => {
  const { duration, musicIndex }: Partial<Record<string, unknown>> = Object(value);
  return (
    typeof duration === 'number' &&
    duration > 0 &&
    duration < MSEC_IN_DAY &&
    typeof musicIndex === 'number' &&
    musicIndex in sleepSounds
  );
};

/** What was played last on this phone. */
export async function readSleepMusic(): Promise<SleepMusic> {
  try {
    const { sleepMusicSettings } = await StorageManager.retrieveData(['sleepMusicSettings']);
    const stored: unknown = JSON.parse(sleepMusicSettings ?? 'null');
    return isSleepMusic(stored) ? stored : usual;
  } catch (error) {
    logError(error, 'Unable to read what was played last');
    return usual;
  }
}

export const keepSleepMusic = (music: SleepMusic): Promise<void> =>
  StorageManager.storeData({ sleepMusicSettings: JSON.stringify(music) }).catch((error: unknown) =>
    logError(error, 'Unable to keep what is played'),
  );
