import type { Events } from './events';
import { link, remote } from './link';
import type { Modules } from './modules';

export const modules: Modules = {
  AlarmManagerModule: remote('AlarmManagerModule'),
  DeviceState: remote('DeviceState'),
  AudioManager: remote('AudioManager'),
  UserVerificationModule: remote('UserVerificationModule'),
  ShortcutModule: remote('ShortcutModule'),
  AppUpdateModule: remote('AppUpdateModule'),
  CriticalAlertModule: remote('CriticalAlertModule'),
};

export const now = (): number => link.now();

/** The user sees the app; false while a background task runs without screens. */
export const isInFront = (): boolean => link.isInFront();

export const on = <Event extends keyof Events>(
  event: Event,
  listener: (payload: Events[Event]) => unknown,
): (() => void) => link.listen(event, (payload) => listener(structuredClone(payload) as Events[Event]));

export const task = (name: string, run: (data: unknown) => Promise<unknown>): void => link.task(name, run);

export const shown = (): Promise<void> => link.shown();

/** Screen readers choose their voice by it, and browsers the form of Chinese and Japanese signs. */
export function nameLanguage(language: string): void {
  const { documentElement } = document;
  documentElement.lang = language;
  // Lines of Korean end between words. Browsers would end them after any syllable, as in Japanese.
  documentElement.style.wordBreak = language === 'ko' ? 'keep-all' : '';
}
