import { debug } from './debug.ts';
import { I18n } from './I18n.ts';
import { logError } from './LogUtils.ts';
import { phone } from './phone.ts';

type WithId = { id: unknown };

export function getIndexOfObjectWithId(objects: readonly WithId[] | null | undefined, id: unknown): number {
  if (!objects) {
    logError(new Error('Received undefined objects in Utils.getIndexOfObjectWithId'));
    return -1;
  }
  return objects.findIndex((object) => object.id === id);
}

export function getObjectWithId<T extends WithId>(
  objects: readonly T[] | null | undefined,
  id: unknown,
): T | undefined {
  if (!objects) {
    logError(new Error('Received undefined objects in Utils.getObjectWithId'));
    return undefined;
  }
  return objects.find((object) => object.id === id);
}

export function sanitizePhoneNumber(text: string): string {
  return text.replace(/[^0-9]/g, '');
}

export function compareTexts(a: string, b: string): -1 | 0 | 1 {
  if (a === b) {
    return 0;
  }
  return a < b ? -1 : 1;
}

export function alphabeticallyCompareObjsBasedOnAPropCI<Name extends string>(
  a: Record<Name, string>,
  b: Record<Name, string>,
  name: Name,
): -1 | 0 | 1 {
  return compareTexts(a[name].toLowerCase(), b[name].toLowerCase());
}

export function alphabeticallyCompareObjsBasedOnAPropCS<Name extends string>(
  a: Record<Name, string>,
  b: Record<Name, string>,
  name: Name,
): -1 | 0 | 1 {
  return compareTexts(a[name], b[name]);
}

/** Those whose name holds the text, whatever the case. All of them, and the same list, without a text. */
export function findByName<Item extends { name: string }>(items: readonly Item[], text = ''): readonly Item[] {
  const wanted = text.toLowerCase();
  return wanted ? items.filter(({ name }) => name.toLowerCase().includes(wanted)) : items;
}

export function compareObjectsProperties<T extends object>(a: T, b: T, names: readonly (keyof T)[]): boolean {
  return names.every((name) => a[name] === b[name]);
}

export function printObjectsPropertiesThatAreDifferent<T extends object>(
  a: T,
  b: T,
  names: readonly (keyof T & string)[],
): void {
  for (const name of names) {
    if (a[name] !== b[name]) {
      debug.log(`${name}: ${String(a[name])} - ${String(b[name])}`);
    }
  }
}

type PhoneBookName = { givenName?: string | null; middleName?: string | null; familyName?: string | null };

export function createContactName({ givenName, middleName, familyName }: PhoneBookName): string {
  return [givenName, middleName, familyName].filter(Boolean).join(' ');
}

export function convertNumberToAtLeastTwoDigitsString(number: number): string {
  return number <= 9 ? `0${number}` : String(number);
}

/** "3rd" in English. In other languages the texts add to the number what belongs there. */
export function getNumberWithOrdinal(number: number): string {
  if (I18n.textLanguage() !== 'en') {
    return String(number);
  }
  const lastTwoDigits = number % 100;
  if (lastTwoDigits >= 11 && lastTwoDigits <= 13) {
    return `${number}th`;
  }
  return number + (['th', 'st', 'nd', 'rd'][number % 10] ?? 'th');
}

/** Both ends included. */
export function getRandomInteger(min = 1, max = 100): number {
  return min + Math.floor(Math.random() * (max - min + 1));
}

/** Lets a text be searched for literally in a pattern. */
export function escapeRegExp(text: string): string {
  return text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
}

export function makeCancelablePromise<T>(given: Promise<T>): { promise: Promise<T>; cancel(): void } {
  let isCanceled = false;
  const promise = new Promise<T>((resolve, reject) => {
    given.then(
      (value) => (isCanceled ? reject({ isCanceled }) : resolve(value)),
      (error) => reject(isCanceled ? { isCanceled } : error),
    );
  });
  return {
    promise,
    cancel() {
      isCanceled = true;
    },
  };
}

export function waitForTime(milliseconds: number): Promise<void> {
  return new Promise((resolve) => {
    setTimeout(resolve, milliseconds);
  });
}

/** Of equal ones, the later. The list must not be empty. */
export function objArrayMax<Name extends string, T extends Record<Name, number>>(objects: readonly T[], name: Name): T {
  return objects.reduce((best, object) => (object[name] >= best[name] ? object : best));
}

/** Of equal ones, the later. The list must not be empty. */
export function objArrayMin<Name extends string, T extends Record<Name, number>>(objects: readonly T[], name: Name): T {
  return objects.reduce((best, object) => (object[name] <= best[name] ? object : best));
}

/** Phones of these makers keep apps from starting by themselves until the user allows it. */
export function doesPhoneHaveAutostartSetting(maker: string): boolean {
  const name = maker.toLowerCase();
  return (name.includes('xiaomi') && !name.includes('mi a1')) || /vivo|huawei|oppo/.test(name);
}

export function getDeviceStringForAutostartDevice(maker: string): string {
  const name = maker.toLowerCase();
  return ['Xiaomi', 'Vivo', 'Huawei', 'Oppo'].find((known) => name.includes(known.toLowerCase())) ?? 'Android';
}

export function getSetupInstructionsLinkForDevice(maker: string): string {
  const name = maker.toLowerCase();
  const pages = { xiaomi: 'setup-mi', vivo: 'setup-vivo', oppo: 'setup-oppo' };
  const page = Object.entries(pages).find(([known]) => name.includes(known))?.[1] ?? 'setup-android';
  return `${phone.build.website}/${page}`;
}

/** Whether an iPhone has the notched screen whose window is 812 or 896 points high (or wide, when turned). */
export function isIphoneX(window: { width: number; height: number }): boolean {
  return phone.os === 'ios' && [window.width, window.height].some((side) => side === 812 || side === 896);
}

/** Tells a phone or tablet by what its browser says of itself. The app itself runs in none and gives nothing. */
export function isMobileDevice(userAgent?: string): boolean {
  if (!userAgent) {
    return false;
  }
  return (
    /(tablet|ipad|playbook|silk)|(android(?!.*mobi))/i.test(userAgent) ||
    /Mobile|Android|iP(hone|od)|IEMobile|BlackBerry|Kindle|Silk-Accelerated|(hpw|web)OS|Opera M(obi|ini)/.test(
      userAgent,
    )
  );
}
