/** Incoming calls, whose caller only speaks. */
import { ask } from './dialogs.ts';
import { play, speak } from './sound.ts';

export type Call = { from: string; text: string };

export async function receiveCall(
  { from, text }: Call,
  { volume, language }: { volume: number; language: string },
): Promise<void> {
  const silence = play('call', { volume, loop: true });
  const limit = AbortSignal.timeout(30_000);
  const answer = await ask({ title: from, text: 'Incoming call', buttons: ['Decline', 'Answer'], limit });
  silence();
  if (answer !== 'Answer') return;
  speak(text, language);
  await ask({ title: from, text: `“${text}”`, buttons: ['Hang up'] });
  speechSynthesis.cancel();
}
