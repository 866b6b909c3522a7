/** The phone's further services: thin, but what they answer is true. Tests may put their own in place of any. */
import type { Events } from '../src/platform/events.ts';
import type { AudioManager, ShortcutItem, ShortcutModule, UserVerificationModule } from '../src/platform/modules.ts';
import type { CalendarEvent, CalendarService, PhoneBookContact, PhoneBookService, PhoneServices, ShareService } from '../src/platform/services.ts';
import { ask } from './dialogs.ts';

import type { Memory } from './memory.ts';
import type { Messages } from './messages.ts';
import type { SettingsStore } from './settings.ts';
import { play, speak, stopVibration, vibrate } from './sound.ts';

const CANCEL = 'Cancel';

/** Title to length and path: the music on this phone, as computed as its ringtones. */
const MUSIC: Record<string, [number, string]> = {
  'Morning walk': [2720, '/music/Morning walk.mp3'],
  'Old harbour': [2720, '/music/Old harbour.mp3'],
  'Paper boats': [2720, '/music/Paper boats.mp3'],
};
const hasMusic = (path: string): boolean => Object.values(MUSIC).some(([, known]) => known === path);

export function makeAudioManager(settings: SettingsStore): AudioManager {
  return {
    getAudioFiles: async () => MUSIC,
    checkIfFileExists: async (path) => hasMusic(path),
    speak: async (text) => speak(text, settings.now.language),
    getMediaVolume: async () => settings.now.volume,
    setMediaVolume: async (volume) => settings.set({ volume }),
  };
}

export function makeSound(settings: SettingsStore, ended: (event: Events['soundEnded']) => void): PhoneServices['sound'] {
  const playing = new Map<number, () => void>();
  let last = 0;
  return {
    async play({ type, value }, loop) {
      if (type === 'music' && !hasMusic(value)) return null;
      const id = ++last;
      const onEnd = (): void => {
        playing.delete(id);
        ended({ id, well: true });
      };
      playing.set(id, play(value, { volume: settings.now.volume, loop, onEnd }));
      return id;
    },
    stop(id) {
      playing.get(id)?.();
      playing.delete(id);
    },
    vibrate,
    stopVibration,
  };
}

export function makeUserVerification(number: string): UserVerificationModule & { isListening(): boolean } {
  let isListening = false;
  return {
    async requestPhoneNumbers() {
      const answer = await ask({ title: 'Continue with', buttons: ['None of the above', number] });
      if (answer !== number) throw new Error('No number was picked.');
      return number;
    },
    startListeningForOtp: () => void (isListening = true),
    stopListeningForOtp: () => void (isListening = false),
    isListening: () => isListening,
  };
}

export function makeShortcuts(memory: Memory) {
  let items = memory.read<ShortcutItem[]>('shortcuts', []);
  let launching: ShortcutItem | null = null;
  const module: ShortcutModule = {
    async popInitialAction() {
      const item = launching;
      launching = null;
      return item;
    },
    setShortcutItems(changed) {
      items = changed;
      memory.write('shortcuts', items);
    },
  };
  return { module, all: () => items, launchWith: (item: ShortcutItem) => void (launching = item) };
}

export function makePhoneBook(memory: Memory, known: Record<string, string>): PhoneBookService & { set(contacts: PhoneBookContact[]): void } {
  const friends = Object.entries(known).map(([name, number]) => newContact({ givenName: name, number, label: 'mobile' }));
  let contacts = memory.read<PhoneBookContact[]>('phoneBook', friends);
  const set = (changed: PhoneBookContact[]): void => {
    contacts = changed;
    memory.write('phoneBook', contacts);
  };
  return {
    set,
    getAll: async () => contacts,
    async openNewContactForm(contact) {
      const text = [contact.displayName, contact.number].join('\n');
      const answer = await ask({ title: 'New contact', text, buttons: [CANCEL, 'Save'] });
      if (answer === 'Save') set([...contacts, newContact(contact)]);
    },
  };
}

const newContact = (contact: { givenName: string; familyName?: string; number: string; label: string }): PhoneBookContact => ({
  givenName: contact.givenName,
  familyName: contact.familyName ?? '',
  middleName: '',
  phoneNumbers: [{ label: contact.label, number: contact.number }],
  hasBirthday: false,
});

export function makeCalendar(memory: Memory, owner: string): CalendarService & { events(): CalendarEvent[] } {
  const common = { type: 'local', source: 'Phone' };
  const calendars = [
    { ...common, id: 'own', title: owner, color: '#039be5', isPrimary: true, allowsModifications: true },
    { ...common, id: 'family', title: 'Family', color: '#00897b', isPrimary: false, allowsModifications: true },
    { ...common, id: 'holidays', title: 'Holidays', color: '#ff9800', isPrimary: false, allowsModifications: false },
  ];
  const events = (): CalendarEvent[] => memory.read('calendar', []);
  return {
    events,
    getCalendars: async () => calendars,
    async saveEvent(event) {
      const chosen = calendars.find(({ id }) => id === event.calendarId);
      if (!chosen?.allowsModifications) throw new Error(`Nothing can be saved in the calendar "${event.calendarId}". "own" and "family" take events.`);
      memory.write('calendar', [...events(), event]);
    },
  };
}

export function makeShare(messages: Messages, friends: Record<string, string>): ShareService {
  const copy = 'Copy';
  return {
    async share({ title, message }) {
      const answer = await ask({ title: title ?? 'Share', text: message, buttons: [CANCEL, copy, ...Object.keys(friends)] });
      const number = friends[answer ?? ''];
      if (number) messages.send(number, message);
      else if (answer === copy) await navigator.clipboard.writeText(message);
      return number !== undefined || answer === copy;
    },
    async openAddress(address) {
      const { protocol, pathname } = new URL(address);
      if (protocol === 'http:' || protocol === 'https:' || protocol === 'mailto:') open(address, '_blank', 'noopener');
      else if (protocol === 'sms:') messages.open(pathname);
      else if (protocol === 'tel:') await ask({ title: pathname, text: 'Nobody answers.', buttons: ['Hang up'] });
      else throw new Error(`The phone cannot open ${address}. It opens http, https, mailto, sms and tel.`);
    },
  };
}

