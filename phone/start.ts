/** What the backend knows of this phone and of the build. */
import type { BuildSettings } from '../src/core/phone.ts';

export type PhoneStart = {
  build: Partial<BuildSettings>;
  turned: number;
  phone: {
    number: string;
    deviceId: string;
    pushToken: string;
    storage: Record<string, string>;
    phoneBook?: Record<string, string>;
  };
  /** Names and numbers of the other phones. */
  others: Record<string, string>;
};

export async function askBackend(): Promise<PhoneStart> {
  const answer = await fetch('/phone/settings');
  if (!answer.ok) throw new Error(await answer.text());
  return answer.json();
}

const capitalise = (name: string): string => name.charAt(0).toUpperCase() + name.slice(1);

export const pageName = document.documentElement.dataset.name ?? '';
export const ownerName = capitalise(pageName);
export const friendsOf = ({ others }: PhoneStart): Record<string, string> =>
  Object.fromEntries(Object.entries(others).map(([name, number]) => [capitalise(name), number]));
