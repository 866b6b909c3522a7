/** The phone's loudspeaker. Sounds are computed, so there are no files to load. */
import { RANDOM_RINGTONE_VALUE, SILENT_RINGTONE_VALUE } from '../../src/core/constants/ringing.ts';
import { ringtones } from '../../src/core/sounds.ts';

let audio: AudioContext | undefined;
const context = (): AudioContext => (audio ??= new AudioContext());

/** False until somebody has touched the page: browsers keep it silent before. */
export const isAllowed = (): boolean => context().state === 'running';
export const unlock = (): Promise<void> => context().resume();

const SCALE = [523, 587, 659, 784, 880, 1047, 1175, 1319];
const NOTES = 8;
const BEAT = 0.24;

const SILENT = [SILENT_RINGTONE_VALUE, 'no_sound'];
const NO_TUNES = [RANDOM_RINGTONE_VALUE, ...SILENT];

function anyRingtone(): string {
  const names = ringtones.map(({ value }) => value).filter((name) => !NO_TUNES.includes(name));
  return names[Math.floor(Math.random() * names.length)] ?? '';
}

const nameOf = (address: string): string => address.slice(address.lastIndexOf('/') + 1).replace(/\.\w+$/, '');

/** The same name always gives the same tune, wherever its file lies and whatever its kind. */
export function tuneOf(address: string): number[] {
  const file = nameOf(address);
  if (SILENT.includes(file)) return [];
  const name = file === RANDOM_RINGTONE_VALUE ? anyRingtone() : file;
  let seed = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);
  return Array.from({ length: NOTES }, () => {
    seed = (seed * 1103515245 + 12345) >>> 0;
    return SCALE[(seed >>> 16) % SCALE.length] ?? 659;
  });
}

const LULL = 8;
/** What one falls asleep by is no tune but noise: as it is, in waves, or as a wind with a bird that calls twice. */
const lulls: Record<string, (white: number, deep: number, time: number) => number> = {
  white_noise: (white) => 0.15 * white,
  ocean: (_, deep, time) => deep * (0.5 - 0.4 * Math.cos((2 * Math.PI * time) / LULL)),
  nature(_, deep, time) {
    const call = (time % (LULL / 2)) / 0.6;
    const bird =
      call < 1 ? 0.1 * Math.sin(Math.PI * call) * Math.sin(2 * Math.PI * (2400 * time + 9 * Math.sin(60 * time))) : 0;
    return 0.3 * deep + bird;
  },
};

function recordLull(shape: (typeof lulls)[string]): AudioBuffer {
  const { sampleRate } = context();
  const buffer = context().createBuffer(1, sampleRate * LULL, sampleRate);
  let deep = 0;
  const samples = buffer.getChannelData(0);
  for (let at = 0; at < samples.length; at++) {
    const white = 2 * Math.random() - 1;
    deep = (deep + 0.02 * white) / 1.02;
    samples[at] = shape(white, 3.5 * deep, at / sampleRate);
  }
  return buffer;
}

function record(tune: number[]): AudioBuffer {
  const { sampleRate } = context();
  const buffer = context().createBuffer(1, sampleRate * (tune.length * BEAT + 0.8), sampleRate);
  const samples = buffer.getChannelData(0);
  tune.forEach((hertz, index) => {
    const start = Math.floor(index * BEAT * sampleRate);
    for (let at = 0; at < sampleRate * 0.8; at++) {
      const time = at / sampleRate;
      const wave = Math.sin(2 * Math.PI * hertz * time) + 0.4 * Math.sin(4 * Math.PI * hertz * time);
      samples[start + at] = (samples[start + at] ?? 0) + 0.25 * Math.exp(-5 * time) * wave;
    }
  });
  return buffer;
}

type PlayOptions = { volume: number; loop?: boolean; gradually?: boolean; onEnd?: () => void };

export type Playing = { stop(): void; setVolume(volume: number): void };

/** Plays the tune of that name. It becomes audible as soon as sound is allowed. */
export function play(name: string, { volume, loop = false, gradually = false, onEnd }: PlayOptions): Playing {
  const speaker = context();
  const gain = speaker.createGain();
  gain.gain.setValueAtTime(gradually ? volume / 10 : volume, speaker.currentTime);
  if (gradually) gain.gain.linearRampToValueAtTime(volume, speaker.currentTime + 30);
  const lull = lulls[nameOf(name)];
  const buffer = lull ? recordLull(lull) : record(tuneOf(name));
  const source = new AudioBufferSourceNode(speaker, { buffer, loop });
  source.connect(gain).connect(speaker.destination);
  source.onended = () => {
    clearInterval(retry);
    onEnd?.();
  };
  source.start();
  void speaker.resume();
  // A touch in the phone beside this one frees this one too, but nobody says so.
  const retry = setInterval(() => void speaker.resume(), 2000);
  return {
    stop() {
      clearInterval(retry);
      source.onended = null;
      source.stop();
    },
    setVolume: (changed) => void gain.gain.setValueAtTime(changed, speaker.currentTime),
  };
}

export const beep = (volume: number): void => void play('beep_xylo', { volume: volume / 2 });

/** Settles when all is said, or when somebody has stopped it. */
export function speak(text: string, language: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const speech = Object.assign(new SpeechSynthesisUtterance(text), { lang: language });
    speech.onend = () => resolve();
    speech.onerror = ({ error }) =>
      error === 'canceled' || error === 'interrupted'
        ? resolve()
        : reject(new Error(`This browser cannot speak (${error}).`));
    speechSynthesis.speak(speech);
  });
}
export const isSpeaking = (): boolean => speechSynthesis.speaking;
export const stopSpeaking = (): void => speechSynthesis.cancel();

/** Lengths of pause and vibration in turn. Only real phones move; the page shakes for the others. */
export function vibrate(pattern: readonly number[]): void {
  const [pause = 0, ...rest] = pattern;
  // Before the first touch a browser only complains.
  if (navigator.userActivation?.hasBeenActive) setTimeout(() => navigator.vibrate?.(rest), pause);
  document.body.classList.add('shaking');
  setTimeout(() => document.body.classList.remove('shaking'), 900);
}

export function stopVibration(): void {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(0);
}
