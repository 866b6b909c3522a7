import { isText } from '../../../src/core/guards.ts';
import { isStringAnEmailId } from '../../../src/core/texts/StringUtils.ts';

const LONGEST_ADDRESS = 320;

/** One address to which a mail can go, without what was typed around it. */
export const readAddress = (value: unknown): string | null =>
  isText(value) && value.length <= LONGEST_ADDRESS && isStringAnEmailId(value) ? value.trim() : null;
