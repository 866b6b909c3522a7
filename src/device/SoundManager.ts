import { logError } from '../core/LogUtils';
import { modules } from '../platform/phone';
import type { SoundSource, Stop } from '../platform/services';
import { sound } from '../platform/sound';

type PlayOptions = {
  /** The phone's media volume is set to it, a fraction from 0 to 1. */
  volume?: number;
  loop?: boolean;
  /** Not called for a sound that is stopped or fails. */
  onEnd?: () => void;
};

let stopLast: Stop = () => {};

/** Plays a sound of the app in place of the last one, if there is such a sound. Gives what stops it, and no other. */
export function playSound(source: SoundSource, { volume, loop = false, onEnd }: PlayOptions = {}): Stop {
  stopLast();
  let isStopped = false;
  let id: number | null = null;
  const stop = () => {
    isStopped = true;
    if (id !== null) {
      sound.stop(id);
    }
  };
  const report = (error: unknown) => logError(error, `Unable to play audio sound ${source.value}`);
  const play = async () => {
    if (volume !== undefined) {
      await modules.AudioManager.setMediaVolume(volume).catch(report);
    }
    if (!isStopped) {
      id = await sound.play(source, { loop, onEnd: (well) => (well ? onEnd?.() : report(new Error('It broke off'))) });
    }
    if (isStopped) {
      stop(); // it was still loading at that time
    }
  };
  play().catch(report);
  stopLast = stop;
  return stop;
}
