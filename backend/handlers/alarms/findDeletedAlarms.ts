import { alarmPath } from '../../../src/model/paths.ts';
import { idsIn, malformed, success, type Operation } from '../operation.ts';
import { inTurns, read } from '../read.ts';

/** Which of the alarms that a phone still has are there no more. */
export const findDeletedAlarms: Operation = {
  async run({ alarmIds }, _caller, { db }) {
    const asked = idsIn(alarmIds);
    if (!asked) return malformed();
    const creators = await inTurns(asked, (alarmId) => read(db, `${alarmPath(alarmId)}/creator`));
    return success(undefined, { deletedAlarmIds: asked.filter((_, index) => creators[index] === null) });
  },
};
