import { now } from '../platform/phone';
import type { SoundSource, Stop } from '../platform/services';
import { createList } from '../ui/dialogs/createList';
import { playSound } from './SoundManager';

/** Holds what plays, if anything does: it goes on after the page that started it has closed. */
const playing = createList<{ stop: Stop }>();

export const useIsSleepMusicOn = (): boolean => playing.useItems().length > 0;

export const stopSleepMusic = (): void => playing.getItems().forEach(({ stop }) => stop());

/** Plays so long, unless something else sounds before: an alarm, or the preview of a ringtone. */
export function playSleepMusic(source: SoundSource, duration: number): void {
  const end = now() + duration;
  const forget = () => {
    clearInterval(waiting);
    playing.remove(music);
  };
  const stopSound = playSound(source, { volume: 0.4, loop: true, onEnd: forget });
  const music = {
    stop() {
      forget();
      stopSound();
    },
  };
  const waiting = setInterval(() => now() >= end && music.stop(), 1000);
  playing.add(music);
}
