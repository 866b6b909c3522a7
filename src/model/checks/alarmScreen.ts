import { isRecord } from '../../core/guards.ts';
import { limits } from '../../core/limits.ts';
import { isKey } from '../paths.ts';

type ReportedSnooze = { alarmId: string; start: number; length: number };
type ReportedAnswer = { alarmId: string; occurrence: number; answeredAt: number };

const isTime = (value: number): boolean => Number.isFinite(value) && value > 0;

/** Alarm id to the start of its snooze, or to "start:length". */
export function readReportedSnoozes(value: unknown): ReportedSnooze[] {
  return Object.entries(isRecord(value) ? value : {}).flatMap(([alarmId, text]) => {
    const [start = 0, length = 0] = String(text).split(':').map(Number);
    return isKey(alarmId) && isTime(start)
      ? [{ alarmId, start, length: isTime(length) ? length : limits.defaultSnoozeInterval }]
      : [];
  });
}

/** "alarm id:occurrence" to the time of the answer. */
export function readReportedAnswers(value: unknown): ReportedAnswer[] {
  return Object.entries(isRecord(value) ? value : {}).flatMap(([name, time]) => {
    const end = name.lastIndexOf(':');
    const answer = { alarmId: name.slice(0, end), occurrence: Number(name.slice(end + 1)), answeredAt: Number(time) };
    return isKey(answer.alarmId) && isTime(answer.occurrence) && isTime(answer.answeredAt) ? [answer] : [];
  });
}
