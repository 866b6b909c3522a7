import {
  getHistoryWindow,
  getPreviousOccurrencesOfAlarmBetweenTime as listOccurrences,
} from '../../../src/model/alarm/history.ts';
import { isTime } from '../../../src/model/checks/times.ts';
import { readAlarmWith } from './alarms.ts';
import { malformed, success, takesNoPart, type Operation } from '../operation.ts';

/** What the missed occurrences of an alarm are counted from: those of one page of its history at most. */
export const getPreviousOccurrencesOfAlarmBetweenTime: Operation = {
  async run({ alarmId, startTime, endTime }, { uid }, { db }) {
    if (!isTime(startTime) || !isTime(endTime)) return malformed();
    const alarm = await readAlarmWith(db, uid, alarmId);
    if (!alarm) return takesNoPart();
    const page = getHistoryWindow(alarm, endTime);
    const window = page && { start: Math.max(page.start, startTime), end: endTime };
    const occurrences = window ? listOccurrences(alarm, window) : [];
    return success(undefined, { alarmOccurrences: JSON.stringify(occurrences) });
  },
};
