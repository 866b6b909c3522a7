/** The phone's music, its volume, and the sounds that the app plays. */
import type { Events } from '../../src/platform/events.ts';
import type { AudioManager } from '../../src/platform/modules.ts';
import type { PhoneServices } from '../../src/platform/services.ts';
import type { SettingsStore } from '../settings.ts';
import { play, speak, stopVibration, vibrate, type Playing } from './sound.ts';

/** Title to length and path: the music on this phone, as computed as its ringtones. */
const MUSIC: Record<string, [number, string]> = {
  'Morning walk': [2720, '/music/Morning walk.mp3'],
  'Old harbour': [2720, '/music/Old harbour.mp3'],
  'Paper boats': [2720, '/music/Paper boats.mp3'],
};
const hasMusic = (path: string): boolean => Object.values(MUSIC).some(([, known]) => known === path);

export function makeAudioManager(settings: SettingsStore): AudioManager {
  return {
    getAudioFiles: async () => MUSIC,
    checkIfFileExists: async (path) => hasMusic(path),
    speak: (text) => speak(text, settings.now.language),
    getMediaVolume: async () => settings.now.volume,
    setMediaVolume: async (volume) => settings.set({ volume }),
  };
}

export function makeSound(
  settings: SettingsStore,
  ended: (event: Events['soundEnded']) => void,
): PhoneServices['sound'] & { stopAll(): void } {
  const playing = new Map<number, Playing>();
  let last = 0;
  settings.onChange(({ volume }) => {
    if (volume !== undefined) for (const sound of playing.values()) sound.setVolume(volume);
  });
  const stop = (id: number): void => {
    playing.get(id)?.stop();
    playing.delete(id);
  };
  return {
    async play({ type, value }, loop) {
      if (type === 'music' && !hasMusic(value)) return null;
      const id = ++last;
      const onEnd = (): void => {
        playing.delete(id);
        ended({ id, well: true });
      };
      playing.set(id, play(value, { volume: settings.now.volume, loop, onEnd }));
      return id;
    },
    stop,
    stopAll: () => [...playing.keys()].forEach(stop),
    vibrate,
    stopVibration,
  };
}
