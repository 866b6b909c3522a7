import { remote } from '../link';
import { on } from '../phone';
import type { PhoneServices, SoundService } from '../services';

const speaker = remote<PhoneServices['sound']>('sound');
const waiting = new Map<number, (well: boolean) => void>();

on('soundEnded', ({ id, well }) => {
  waiting.get(id)?.(well);
  waiting.delete(id);
});

export const sound: SoundService = {
  async play(source, { loop, onEnd }) {
    const id = await speaker.play(source, loop);
    if (id !== null && onEnd) waiting.set(id, onEnd);
    return id;
  },
  stop(id) {
    waiting.delete(id);
    speaker.stop(id);
  },
  vibrate: (pattern) => speaker.vibrate(pattern),
  stopVibration: () => speaker.stopVibration(),
};
