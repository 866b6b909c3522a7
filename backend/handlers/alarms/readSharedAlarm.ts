import { alarmPath } from '../../../src/model/paths.ts';
import { isBranch } from '../../database/tree.ts';
import { idOf, malformed, success, type Operation } from '../operation.ts';
import { read } from '../read.ts';

const isNumber = ([field]: [string, unknown]): boolean => /mobileNumber$/i.test(field);

function withoutNumbers(value: unknown): unknown {
  if (!isBranch(value)) return value;
  const fields = Object.entries(value);
  const numbers: unknown[] = fields.filter(isNumber).map(([, number]) => number);
  // Whoever has no name in the creator's phone book is called by the number.
  const hide = (part: unknown): unknown => (numbers.includes(part) ? '' : withoutNumbers(part));
  return Object.fromEntries(fields.filter((field) => !isNumber(field)).map(([field, part]) => [field, hide(part)]));
}

/**
 * An alarm for whoever has its link, and for somebody who was taken out and has to see that: all but telephone numbers,
 * which rules can't hide.
 */
export const readSharedAlarm: Operation = {
  async run(data, _caller, { db }) {
    const alarmId = idOf(data.alarmId);
    return alarmId ? success({ alarm: withoutNumbers(await read(db, alarmPath(alarmId))) }) : malformed();
  },
};
