import { logError } from '../core/LogUtils';
import { modules } from '../platform/phone';
import type { SoundSource, Stop } from '../platform/services';
import { sound } from '../platform/media/sound';

type PlayOptions = {
  /** The phone's media volume is set to it, a fraction from 0 to 1. */
  volume?: number;
  loop?: boolean;
  /** It has ended, could not be played, or had to give way to another. Not called for a sound that is stopped. */
  onEnd?: () => void;
};

let giveWay = (): void => {};

/** Plays a sound of the app in place of the last one, if there is such a sound. Gives what stops it, and no other. */
export function playSound(source: SoundSource, { volume, loop = false, onEnd }: PlayOptions = {}): Stop {
  giveWay();
  let isOver = false;
  let id: number | null = null;
  const stop = () => {
    isOver = true;
    if (id !== null) {
      sound.stop(id);
    }
  };
  const end = () => {
    if (!isOver) {
      stop();
      onEnd?.();
    }
  };
  const report = (error: unknown) => logError(error, `Unable to play audio sound ${source.value}`);
  const onEnded = (well: boolean) => {
    if (!well) {
      report(new Error('It broke off'));
    }
    end();
  };
  const play = async () => {
    if (volume !== undefined) {
      await modules.AudioManager.setMediaVolume(volume).catch(report);
    }
    if (isOver) {
      return;
    }
    id = await sound.play(source, { loop, onEnd: onEnded });
    if (id === null) {
      end();
    } else if (isOver) {
      sound.stop(id); // it was still loading at that time
    }
  };
  play().catch((error: unknown) => {
    report(error);
    end();
  });
  giveWay = end;
  return stop;
}
