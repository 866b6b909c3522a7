/** Incoming calls, whose caller only speaks. */
import { ask } from '../screens/dialogs.ts';
import type { Settings } from '../settings.ts';
import { play, speak, stopSpeaking } from '../services/sound.ts';

type Call = { from: string; text: string };

export async function receiveCall({ from, text }: Call, { volume, ringerMode, language }: Settings): Promise<void> {
  const tune = play('call', { volume: ringerMode === 'normal' ? volume : 0, loop: true });
  const limit = AbortSignal.timeout(30_000);
  const answer = await ask({ title: from, text: 'Incoming call', buttons: ['Decline', 'Answer'], limit });
  tune.stop();
  if (answer !== 'Answer') return;
  void speak(text, language).catch(() => {}); // it also stands there
  await ask({ title: from, text: `“${text}”`, buttons: ['Hang up'] });
  stopSpeaking();
}
