import { createAudioPlayer, type AudioPlayer } from 'expo-audio';
import { Platform, Vibration } from 'react-native';
import { device } from './device';
import type { SoundService, SoundSource } from './services';

const players = new Map<number, AudioPlayer>();
let last = 0;

/** Built-in sounds are resources of the native project, by their name. */
function addressOf({ type, value }: SoundSource): string {
  if (type === 'music') return value;
  return Platform.OS === 'ios' ? value : `android.resource://${device.getPackageId()}/raw/${value}`;
}

function stop(id: number): void {
  players.get(id)?.remove();
  players.delete(id);
}

export const sound: SoundService = {
  async play(source, { loop, onEnd }) {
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
