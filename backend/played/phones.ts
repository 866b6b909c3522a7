/** The phones that the backend plays: which number, device and push token belong to which name. */
import { randomUUID } from 'node:crypto';
import * as fs from 'node:fs';
import * as path from 'node:path';
import { readJson, writeJson } from '../files.ts';

/** What a scenario says of a phone. `storage` is what the app finds stored when it first runs there. */
export type PhoneDescription = {
  /** In international form: "+12015550101". */
  number: string;
  deviceId: string;
  /** Random unless others know it already. */
  pushToken?: string;
  storage?: Record<string, string>;
  /** What others are called in its phone book, by their numbers. There they all are. */
  phoneBook?: Record<string, string>;
};

export type PlayedPhone = Required<PhoneDescription>;

export type Phones = {
  /** The phone of that name; a name that nobody knows yet becomes a new phone with a number of its own. */
  get(name: string): PlayedPhone;
  /** Names and numbers of all phones but this one. */
  others(name: string): Record<string, string>;
  /** The number in the device, which proves that its owner has it. */
  numberOf(deviceId: string): string | undefined;
  byNumber(number: string): (PlayedPhone & { name: string }) | undefined;
  byPushToken(pushToken: string): (PlayedPhone & { name: string }) | undefined;
};

const digitsOf = (number: string): string => number.replace(/\D/g, '');

/** `described`: the phones of a folder that has none yet. */
export function openPhones(folder: string, described: Record<string, PhoneDescription> = {}): Phones {
  fs.mkdirSync(folder, { recursive: true, mode: 0o700 });
  const file = path.join(folder, 'phones.json');
  const phones = new Map(
    Object.entries(readJson<Record<string, PlayedPhone>>(file, {}, 'Remove it: the phones are made anew.')),
  );

  const add = (name: string, description: PhoneDescription): PlayedPhone => {
    const phone = { storage: {}, phoneBook: {}, pushToken: randomUUID(), ...description };
    phones.set(name, phone);
    return phone;
  };
  const keep = (): void => {
    try {
      writeJson(file, Object.fromEntries(phones));
    } catch (error) {
      console.error('The phones could not be written. A new one is lost if the backend ends now.', error);
    }
  };
  const find = (fits: (phone: PlayedPhone) => boolean): (PlayedPhone & { name: string }) | undefined => {
    const found = [...phones].find(([, phone]) => fits(phone));
    return found && { name: found[0], ...found[1] };
  };
  const byNumber: Phones['byNumber'] = (number) => find((phone) => digitsOf(phone.number) === digitsOf(number));

  const newNumber = (): string => {
    let last = 5550100;
    do last += 1;
    while (byNumber(`+1201${last}`));
    return `+1201${last}`;
  };

  if (!fs.existsSync(file)) {
    for (const [name, description] of Object.entries(described)) add(name, description);
    keep();
  }

  return {
    get(name) {
      const known = phones.get(name);
      if (known) return known;
      const phone = add(name, { number: newNumber(), deviceId: randomUUID() });
      keep();
      return phone;
    },
    others: (name) =>
      Object.fromEntries([...phones].filter(([other]) => other !== name).map(([other, { number }]) => [other, number])),
    numberOf: (deviceId) => find((phone) => phone.deviceId === deviceId)?.number,
    byNumber,
    byPushToken: (pushToken) => find((phone) => phone.pushToken === pushToken),
  };
}
