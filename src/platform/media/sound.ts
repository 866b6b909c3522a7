import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';
import { File, Paths } from 'expo-file-system';
import { Platform, Vibration } from 'react-native';
import { device } from '../device';
import type { SoundService, SoundSource } from '../services';

const isIphone = Platform.OS === 'ios';
const players = new Map<number, AudioPlayer>();
let last = 0;

/** It goes on while the phone is locked. Only these sounds are named in full. */
const isSleepMusic = ({ value }: SoundSource): boolean => value.endsWith('.caf');

/** Built-in sounds are resources of the native project, by their name. */
function addressOf(source: SoundSource): string {
  const { type, value } = source;
  if (type === 'music') return value;
  if (!isIphone) return `android.resource://${device.getPackageId()}/raw/${value}`;
  return new File(Paths.bundle, isSleepMusic(source) ? value : `${value}.caf`).uri;
}

function stop(id: number): void {
  players.get(id)?.remove();
  players.delete(id);
}

export const sound: SoundService = {
  async play(source, { loop, onEnd }) {
    if (isIphone) await setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: isSleepMusic(source) });
    const player = createAudioPlayer(addressOf(source));
    const id = ++last;
    players.set(id, player);
    player.loop = loop;
    player.addListener('playbackStatusUpdate', (status) => {
      if (!status.didJustFinish && !status.error) return;
      stop(id);
      onEnd?.(!status.error);
    });
    player.play();
    return id;
  },
  stop,
  vibrate: (pattern) => Vibration.vibrate([...pattern]),
  stopVibration: () => Vibration.cancel(),
};
