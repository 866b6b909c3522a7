import { alarmPath } from '../../../src/model/paths.ts';
import { isBranch } from '../../tree.ts';
import { idOf, malformed, success, type Operation } from '../operation.ts';
import { read } from '../read.ts';

const withoutNumbers = (value: unknown): unknown =>
  isBranch(value)
    ? Object.fromEntries(
        Object.entries(value)
          .filter(([field]) => !/mobileNumber$/i.test(field))
          .map(([field, part]) => [field, withoutNumbers(part)]),
      )
    : value;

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
