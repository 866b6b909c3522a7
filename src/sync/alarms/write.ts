import { updateDatabase } from '../../cloud/database';
import { logError } from '../../core/LogUtils';
import type { AlarmUpdates } from '../../model/writes/databaseUpdate';
import { isRefusal } from '../line/refusal';

/** A refusal is an answer, and the rest goes on without it. */
export async function tolerateRefusal(request: Promise<unknown>, context: string): Promise<void> {
  try {
    await request;
  } catch (error) {
    if (!(await isRefusal(error))) {
      throw error;
    }
    logError(error, context);
  }
}

/** The records of others may be gone: they are written after the own ones, each by itself. */
export async function writeAlarm({ own, others }: AlarmUpdates): Promise<void> {
  await updateDatabase(own);
  await Promise.all(others.map((update) => tolerateRefusal(updateDatabase(update), 'Unable to write beside an alarm')));
}
