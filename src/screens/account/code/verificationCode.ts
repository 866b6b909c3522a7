import { APP_NAME } from '../../../core/constants/options';

/** One character each; empty where nothing is typed yet. */
export type CodeDigits = readonly [string, string, string, string];

export const NO_DIGITS: CodeDigits = ['', '', '', ''];

export const createCode = (digits: CodeDigits): string => digits.join('');

export const codeFilled = (digits: CodeDigits): boolean => createCode(digits).length === 4;

export function spreadCode(code: string): CodeDigits {
  return [code.charAt(0), code.charAt(1), code.charAt(2), code.charAt(3)];
}

type Typed = {
  digits: CodeDigits;
  /** The box that takes the focus now: null for none, undefined where it stays. */
  nextBox?: number | null;
};

/** What a change of one box does. The first box also takes a whole code at once. */
export function typeDigit(digits: CodeDigits, box: number, text: string): Typed {
  if (box === 0 && text.length > 1) {
    const isCode = text.length === 4 && /^[+-]?\d/.test(text);
    return isCode ? { digits: spreadCode(text), nextBox: 3 } : { digits };
  }
  const [first, second, third, fourth] = digits.map((digit, index) => (index === box ? text : digit));
  const changed: CodeDigits = [first ?? '', second ?? '', third ?? '', fourth ?? ''];
  if (!text) {
    return { digits: changed };
  }
  return { digits: changed, nextBox: box < 3 ? box + 1 : null };
}

/** The code in a text message: null in one that only names the app, undefined in any other. */
export function findCode(message: string): string | null | undefined {
  return message.includes(APP_NAME) ? (/\d{4}/.exec(message)?.[0] ?? null) : undefined;
}
